/** Whether the phone has a connection. Unknown, or a question that fails, counts as yes. */
export async function isConnected(): Promise<boolean> {
  try {
    const { getNetworkStateAsync } = await import('expo-network');
    return (await getNetworkStateAsync()).isConnected ?? true;
  } catch {
    return true;
  }
}
