import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';

/** Where a model lies: at its address, else where the phone has put the one that came with the app. */
export function useModelAddress(remoteUri?: string, asset?: number): string | undefined {
  const [packed, setPacked] = useState<string>();
  useEffect(() => {
    if (remoteUri || !asset) return;
    let here = true;
    const file = Asset.fromModule(asset);
    file.downloadAsync().then(
      () => here && setPacked(file.localUri ?? file.uri),
      (error: unknown) => console.warn('Packed model:', error),
    );
    return () => {
      here = false;
    };
  }, [remoteUri, asset]);
  return remoteUri ?? packed;
}
