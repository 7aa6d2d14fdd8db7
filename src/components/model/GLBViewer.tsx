import { lazy, Suspense, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { StarSpinner } from '@/components/ui/LoadingAndEmptyState';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import type { Sound } from '@/services/sound/soundEffects.types';
import { colors, withOpacity } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { ModelErrorBoundary } from './ModelErrorBoundary';
import { useBackgroundSound } from './useBackgroundSound';
import { useModelUri } from './useModelUri';
import { createModelTouchHandlers, createModelViewState } from './modelViewState';

const Scene = lazy(() => import('./scenes').then((scenes) => ({ default: scenes.ModelScene })));

const BACKGROUND_COLOR = '#1A1008';
const ERROR_TEXT_COLOR = '#888888';

/** Shared by all viewers, so that rotating one model rotates all of them. */
const sharedViewState = createModelViewState();

export interface GLBViewerProps {
  /** The URL of a model, from `cdnUrl`. */
  remoteUri?: string;
  /** A model that is bundled with the app, used without `remoteUri`. */
  asset?: number;
  size?: number;
  /** Rotates the model, and resumes two seconds after the last touch. */
  autoRotate?: boolean;
  backgroundColor?: string;
  showGodRays?: boolean;
  showFire?: boolean;
  audio?: Sound;
  audioLoop?: boolean;
  /** The color of parts without a texture. */
  tint?: string;
  /** The camera's distance at the start. The largest side of the model has a length of 2. */
  initialZoom?: number;
  /** Shown when the model cannot be displayed, for example offline or on an old phone. */
  picture?: PictureProps['source'];
  /** The text for screen readers. */
  label?: string;
}

/** A square view of a 3D model. Dragging rotates it, pinching zooms. */
export function GLBViewer(props: GLBViewerProps) {
  const { size = 290, picture, label } = props;
  return (
    <ModelErrorBoundary
      key={props.remoteUri}
      instead={<ModelFallback size={size} picture={picture} label={label} />}
    >
      <ModelFrame {...props} size={size} />
    </ModelErrorBoundary>
  );
}

function ModelFrame({
  remoteUri,
  asset,
  size,
  autoRotate = true,
  backgroundColor = BACKGROUND_COLOR,
  showGodRays = false,
  showFire = false,
  audio,
  audioLoop,
  tint,
  initialZoom = 4,
  label,
}: GLBViewerProps & { size: number }) {
  const uri = useModelUri(remoteUri, asset);
  const [readyUri, setReadyUri] = useState<string>();
  const shouldAutoRotate = !useReducedMotion() && autoRotate;
  useEffect(() => {
    Object.assign(sharedViewState, createModelViewState(initialZoom), { autoRotate: shouldAutoRotate });
  }, [shouldAutoRotate, initialZoom]);
  const touchHandlers = useMemo(
    () =>
      createModelTouchHandlers(sharedViewState, {
        minZoom: 1.5,
        maxZoom: 10,
        shouldAutoRotate: () => shouldAutoRotate,
      }),
    [shouldAutoRotate],
  );
  useBackgroundSound(audio, { loop: audioLoop, volume: 0.8 });
  return (
    <View
      {...touchHandlers}
      accessible
      accessibilityRole="image"
      accessibilityLabel={label}
      testID="model"
      style={[styles.frame, { width: size, height: size, backgroundColor }]}
    >
      {uri && (
        <Suspense fallback={null}>
          <Scene
            uri={uri}
            view={sharedViewState}
            tint={tint}
            showGodRays={showGodRays}
            showFire={showFire}
            onReady={() => setReadyUri(uri)}
          />
        </Suspense>
      )}
      {(!uri || readyUri !== uri) && (
        <View style={styles.loading} pointerEvents="none" testID="model-loading">
          <StarSpinner size={Math.min(56, size / 3)} />
        </View>
      )}
    </View>
  );
}

function ModelFallback({
  size,
  picture,
  label,
}: { size: number } & Pick<GLBViewerProps, 'picture' | 'label'>) {
  const text = useLanguageStore((state) => state.t.ar.modelFailed);
  return (
    <View style={[styles.fallback, { width: size, height: size }]} testID="model-failed">
      {picture && <Picture source={picture} label={label} fit="contain" style={StyleSheet.absoluteFill} />}
      <Text
        variant="label"
        center
        color={picture ? colors.cream : ERROR_TEXT_COLOR}
        style={!!picture && styles.caption}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    borderWidth: 2,
    borderColor: colors.newLabel,
    borderRadius: 16,
    overflow: 'hidden',
    // Otherwise browsers zoom the whole page on a pinch.
    touchAction: 'none',
  },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  fallback: { alignItems: 'center', justifyContent: 'center' },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    // At the top, because some screens have a button at the bottom.
    top: 0,
    padding: 4,
    backgroundColor: withOpacity(colors.ink, 0.7),
  },
});
