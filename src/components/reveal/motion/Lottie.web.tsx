import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Lottie as LottieType } from './Lottie.types';

/** The web version of lottie-react-native fetches its player from a public server, so browsers get lottie-web. */
export const Lottie = (({ source, speed }) => {
  const host = useRef<View>(null);
  useEffect(() => {
    let stop: () => void = () => undefined;
    let isMounted = true;
    void import('lottie-web/build/player/lottie_light').then(
      ({ default: player }) => {
        if (!isMounted) return;
        const playing = player.loadAnimation({
          container: host.current as unknown as Element,
          // The player changes the document that it is given.
          animationData: structuredClone(source),
          renderer: 'svg',
        });
        playing.setSpeed(speed);
        stop = () => playing.destroy();
      },
      // Without a network only this effect is missing.
      () => undefined,
    );
    return () => {
      isMounted = false;
      stop();
    };
  }, [source, speed]);
  return <View ref={host} style={StyleSheet.absoluteFill} />;
}) satisfies LottieType;
