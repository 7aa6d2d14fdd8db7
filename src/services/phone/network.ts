/** True when the state of the connection is unknown. */
export async function isConnected(): Promise<boolean> {
  try {
    const { getNetworkStateAsync } = await import('expo-network');
    return (await getNetworkStateAsync()).isConnected ?? true;
  } catch {
    return true;
  }
}
