import { lazy, Suspense, useState, type ComponentType } from 'react';
import { View } from 'react-native';

import { colors } from '@/theme';

type Game = typeof import('./lateScreens');

let game: Game | undefined;

export const loadGame = async (): Promise<Game> => (game ??= await import('./lateScreens'));

/** A screen of the game for its route. The splash has fetched it by the time somebody gets there. */
export function late(name: keyof Game) {
  const Screen = lazy(async () => ({ default: (await loadGame())[name] as ComponentType }));
  return function LateScreen() {
    // What is there shows at once: React lets no empty page go before a third of a second.
    const [Ready] = useState(() => game?.[name] as ComponentType | undefined);
    if (Ready) return <Ready />;
    return (
      <Suspense fallback={<View style={{ flex: 1, backgroundColor: colors.parchment }} />}>
        <Screen />
      </Suspense>
    );
  };
}
