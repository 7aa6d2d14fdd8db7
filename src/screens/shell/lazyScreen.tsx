import { lazy, Suspense, useState, type ComponentType } from 'react';
import { View } from 'react-native';

import { colors } from '@/theme';

type GameScreens = typeof import('./gameScreens');

let loadedScreens: GameScreens | undefined;

export const loadGameScreens = async (): Promise<GameScreens> =>
  (loadedScreens ??= await import('./gameScreens'));

/** A route component for a screen of the game. The splash screen has usually loaded it before the route opens. */
export function lazyScreen(name: keyof GameScreens) {
  const Screen = lazy(async () => ({ default: (await loadGameScreens())[name] as ComponentType }));
  return function LateScreen() {
    // A loaded screen skips Suspense: React keeps a fallback for at least 300 ms.
    const [LoadedScreen] = useState(() => loadedScreens?.[name] as ComponentType | undefined);
    if (LoadedScreen) return <LoadedScreen />;
    return (
      <Suspense fallback={<View style={{ flex: 1, backgroundColor: colors.parchment }} />}>
        <Screen />
      </Suspense>
    );
  };
}
