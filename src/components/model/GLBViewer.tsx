import { lazy, Suspense, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { Star } from '@/components/ui/States';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import type { Sound } from '@/services/sound/sound.types';
import { colors, fade } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { ModelGuard } from './ModelGuard';
import { useAmbience } from './useAmbience';
import { useModelAddress } from './useModelAddress';
import { fingersOn, newView } from './view';

const Scene = lazy(() => import('./scenes').then((all) => ({ default: all.ModelScene })));

const SHOWCASE = '#1A1008';
const FAILED = '#888888';

/** All viewers show the same side of their models: turning one turns every one. */
const sharedViewState = newView();

export interface GLBViewerProps {
  /** The address of a model, from `cdnUrl`. */
  remoteUri?: string;
  /** A model that ships with the app, where there is no address. */
  asset?: number;
  size?: number;
  /** Turns by itself, and again two seconds after the last finger has left. */
  autoRotate?: boolean;
  /** "transparent" shows what lies behind. */
  backgroundColor?: string;
  showGodRays?: boolean;
  showFire?: boolean;
  audio?: Sound;
  audioLoop?: boolean;
  /** Paints what has no texture. */
  tint?: string;
  /** How far away the eye begins. The model is 2 large. */
  initialZoom?: number;
  /** Stands in where 3D cannot be shown: without a network, or on an old phone. */
  picture?: PictureProps['source'];
  /** What a screen reader says. */
  label?: string;
}

/** A square showcase with one thing in it. A finger turns it, two bring it nearer. */
export function GLBViewer(props: GLBViewerProps) {
  const { size = 290, picture, label } = props;
  return (
    <ModelGuard key={props.remoteUri} instead={<Instead size={size} picture={picture} label={label} />}>
      <Showcase {...props} size={size} />
    </ModelGuard>
  );
}

function Showcase({
  remoteUri,
  asset,
  size,
  autoRotate = true,
  backgroundColor = SHOWCASE,
  showGodRays = false,
  showFire = false,
  audio,
  audioLoop,
  tint,
  initialZoom = 4,
  label,
}: GLBViewerProps & { size: number }) {
  const uri = useModelAddress(remoteUri, asset);
  const [ready, setReady] = useState<string>();
  const turns = !useReducedMotion() && autoRotate;
  useEffect(() => {
    Object.assign(sharedViewState, newView(initialZoom), { autoRotate: turns });
  }, [turns, initialZoom]);
  const fingers = useMemo(
    () => fingersOn(sharedViewState, { nearest: 1.5, farthest: 10, turnsAgain: () => turns }),
    [turns],
  );
  useAmbience(audio, { loop: audioLoop, volume: 0.8 });
  return (
    <View
      {...fingers}
      accessible
      accessibilityRole="image"
      accessibilityLabel={label}
      testID="model"
      style={[styles.case, { width: size, height: size, backgroundColor }]}
    >
      {uri && (
        <Suspense fallback={null}>
          <Scene
            uri={uri}
            view={sharedViewState}
            tint={tint}
            showGodRays={showGodRays}
            showFire={showFire}
            onReady={() => setReady(uri)}
          />
        </Suspense>
      )}
      {(!uri || ready !== uri) && (
        <View style={styles.waiting} pointerEvents="none" testID="model-loading">
          <Star size={Math.min(56, size / 3)} />
        </View>
      )}
    </View>
  );
}

function Instead({ size, picture, label }: { size: number } & Pick<GLBViewerProps, 'picture' | 'label'>) {
  const text = useLanguageStore((state) => state.t.ar.modelFailed);
  return (
    <View style={[styles.instead, { width: size, height: size }]} testID="model-failed">
      {picture && <Picture source={picture} label={label} fit="contain" style={StyleSheet.absoluteFill} />}
      <Text kind="label" center color={picture ? colors.cream : FAILED} style={!!picture && styles.caption}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  case: {
    borderWidth: 2,
    borderColor: colors.fresh,
    borderRadius: 16,
    overflow: 'hidden',
    // Else a pinch enlarges the whole page in a browser.
    touchAction: 'none',
  },
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  instead: { alignItems: 'center', justifyContent: 'center' },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    // Below, a page may have a button.
    top: 0,
    padding: 4,
    backgroundColor: fade(colors.ink, 0.7),
  },
});
