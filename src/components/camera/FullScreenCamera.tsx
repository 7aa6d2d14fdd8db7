import { CameraView, type CameraType } from 'expo-camera';
import { useRef, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button, TextButton } from '@/components/ui/Button';
import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { colors, withOpacity, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { choosePictureSize } from './choosePictureSize';
import { useCameraAccess } from './useCameraAccess';

type Props = {
  facing?: CameraType;
  quality: number;
  onCapture: (uri: string) => void;
  /** Called when no photo could be taken. The camera stays open. */
  onFail?: () => void;
  onClose: () => void;
  /** Drawn over the camera image. */
  children?: React.ReactNode;
  /** At the left and right of the shutter button. */
  left?: React.ReactNode;
  right?: React.ReactNode;
  /** Below the shutter button. */
  hint?: string;
};

/** A full-screen camera. Mount it only while it is open. */
export function FullScreenCamera({ onClose, ...camera }: Props) {
  const access = useCameraAccess();
  return (
    <Modal animationType="slide" onRequestClose={onClose} statusBarTranslucent>
      <View style={styles.background} testID="camera" accessibilityViewIsModal>
        {access.isGranted && <LiveCamera {...camera} />}
        {access.isGranted === false && <PermissionRequest {...access} onClose={onClose} />}
      </View>
    </Modal>
  );
}

type PermissionProps = Pick<ReturnType<typeof useCameraAccess>, 'ask' | 'refused'> & Pick<Props, 'onClose'>;

function PermissionRequest({ ask, refused, onClose }: PermissionProps) {
  const t = useLanguageStore((state) => state.t.camera);
  return (
    <View style={styles.permission}>
      <Icon name="photo-camera" size={72} color={colors.gold} />
      <Text variant="heading" center color={colors.cream}>
        {t.permissionNeeded}
      </Text>
      {refused ? (
        <>
          <Text center color={colors.cream2}>
            {refused.text}
          </Text>
          {refused.action && <Button title={refused.action} onPress={refused.onAction} />}
        </>
      ) : (
        <Button title={t.allowCamera} onPress={ask} testID="allow-camera" />
      )}
      <TextButton title={t.cancel} color={colors.cream2} onPress={onClose} testID="camera-cancel" />
    </View>
  );
}

type LiveProps = Omit<Props, 'onClose'>;

function LiveCamera({ facing = 'back', quality, onCapture, onFail, children, left, right, hint }: LiveProps) {
  const { bottom } = useSafeAreaInsets();
  const camera = useRef<CameraView>(null);
  const isBusy = useRef(false);
  const [isReady, setReady] = useState(false);
  const [isCapturing, setCapturing] = useState(false);
  const [size, setSize] = useState<string>();

  const prepare = async () => {
    setReady(true);
    // A smaller photo is sent faster. If the sizes are unknown, the camera uses its own default.
    const sizes = await camera.current?.getAvailablePictureSizesAsync().catch(() => []);
    setSize(choosePictureSize(sizes ?? []));
  };

  const capture = async () => {
    if (!isReady || isBusy.current) return;
    isBusy.current = true;
    setCapturing(true);
    try {
      const photo = await camera.current?.takePictureAsync({ quality, imageType: 'jpg' });
      if (photo?.uri) onCapture(photo.uri);
      else onFail?.();
    } catch (error) {
      console.warn('Camera capture error:', error);
      onFail?.();
    } finally {
      isBusy.current = false;
      setCapturing(false);
    }
  };

  return (
    <>
      <CameraView
        ref={camera}
        facing={facing}
        pictureSize={size}
        onCameraReady={() => void prepare()}
        style={StyleSheet.absoluteFill}
      />
      {children}
      <View style={[styles.bar, { paddingBottom: bottom + space.l }]}>
        <View style={styles.controls}>
          <View style={styles.side}>{left}</View>
          <PressableOpacity
            label={hint}
            disabled={isCapturing}
            onPress={() => void capture()}
            testID="capture"
            style={[styles.shutter, isCapturing && { borderColor: colors.gold }]}
          >
            <View style={styles.shutterCenter} />
          </PressableOpacity>
          <View style={styles.side}>{right}</View>
        </View>
        {hint && (
          <Text variant="sub" center color={colors.cream}>
            {hint}
          </Text>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, backgroundColor: '#000' },
  permission: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: space.l, padding: space.xxl },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: space.m,
    paddingTop: space.l,
    paddingHorizontal: space.l,
    backgroundColor: withOpacity(colors.ink, 0.6),
  },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  side: { width: 56, alignItems: 'center' },
  shutter: {
    width: 76,
    height: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: colors.white,
    borderRadius: 38,
  },
  shutterCenter: { width: 58, height: 58, borderRadius: 29, backgroundColor: colors.white },
});
