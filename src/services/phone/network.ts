/** Calls `onChange` when the phone goes offline or online, until the returned function is called. */
export function watchNetwork(onChange: () => void): () => void {
  const subscription = import('expo-network')
    .then(({ addNetworkStateListener }) => addNetworkStateListener(onChange))
    .catch(() => undefined);
  return () => void subscription.then((listener) => listener?.remove());
}

/** True when the state of the connection is unknown. */
export async function isConnected(): Promise<boolean> {
  try {
    const { getNetworkStateAsync } = await import('expo-network');
    return (await getNetworkStateAsync()).isConnected ?? true;
  } catch {
    return true;
  }
}
