import { lazy, Suspense, type ComponentType } from 'react';
import { View } from 'react-native';

import { colors } from '@/theme';

type Game = typeof import('./lateScreens');

export const loadGame = (): Promise<Game> => import('./lateScreens');

/** A screen of the game for its route. The splash has fetched it by the time somebody gets there. */
export function late(name: keyof Game) {
  const Screen = lazy(async () => ({ default: (await loadGame())[name] as ComponentType }));
  return function LateScreen() {
    return (
      <Suspense fallback={<View style={{ flex: 1, backgroundColor: colors.parchment }} />}>
        <Screen />
      </Suspense>
    );
  };
}
