import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';

/** The URI of a model: `remoteUri`, or the local file of a bundled asset. */
export function useModelUri(remoteUri?: string, asset?: number): string | undefined {
  const [assetUri, setAssetUri] = useState<string>();
  useEffect(() => {
    if (remoteUri || !asset) return;
    let isMounted = true;
    const file = Asset.fromModule(asset);
    file.downloadAsync().then(
      () => isMounted && setAssetUri(file.localUri ?? file.uri),
      (error: unknown) => console.warn('Bundled model:', error),
    );
    return () => {
      isMounted = false;
    };
  }, [remoteUri, asset]);
  return remoteUri ?? assetUri;
}
