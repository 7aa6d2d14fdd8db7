import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, Modal, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, DOUBLE_TAP_MS, maxContentWidth, withOpacity, radius, space } from '@/theme';

import { Card } from './Card';

type Props = {
  /** Called by the back button of the phone and by a tap on the backdrop, if that closes it. */
  onClose: () => void;
  children: React.ReactNode;
  testID?: string;
};

type DialogProps = Props & {
  dark?: boolean;
  /** A tap outside the dialog closes it. */
  closeOnBackdropPress?: boolean;
};

/**
 * A modal card in the middle of the screen. Mount it only while it is open: a browser stacks dialogs in the order in
 * which they were mounted.
 */
export function Dialog({ onClose, children, dark, closeOnBackdropPress, testID }: DialogProps) {
  return (
    <Modal transparent animationType="fade" onRequestClose={onClose} statusBarTranslucent>
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.backdrop, styles.center]}
        testID={testID}
        accessibilityViewIsModal
      >
        {closeOnBackdropPress && <BackdropButton onPress={onClose} />}
        <Card goldFrame variant={dark ? 'dark' : 'paper'} style={styles.dialog}>
          {/* With large text or an open keyboard the content may be higher than the screen. */}
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            {children}
          </ScrollView>
        </Card>
      </KeyboardAvoidingView>
    </Modal>
  );
}

function BackdropButton({ onPress }: { onPress: () => void }) {
  // The second tap of a double tap, on the button that opened the dialog, must not close it.
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Pressable
      style={StyleSheet.absoluteFill}
      onPress={onPress}
      disabled={!isReady}
      aria-hidden
      importantForAccessibility="no"
    />
  );
}

/** A modal sheet that slides up from the bottom. A tap on the backdrop closes it. */
export function BottomSheet({ onClose, children, testID }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose} statusBarTranslucent>
      <View style={[styles.backdrop, styles.bottom]} testID={testID} accessibilityViewIsModal>
        <BackdropButton onPress={onClose} />
        <View style={[styles.sheet, { paddingBottom: bottom + space.l }]}>{children}</View>
      </View>
    </Modal>
  );
}

/** For two buttons at the foot of a dialog. They stand one above the other when a row is too narrow for them. */
export const dialogButtonStyles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  button: { flexGrow: 1, minWidth: '45%', paddingHorizontal: space.s },
});

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: withOpacity(colors.ink, 0.72) },
  center: { alignItems: 'center', justifyContent: 'center', padding: space.xl },
  bottom: { justifyContent: 'flex-end', alignItems: 'center' },
  dialog: { width: '100%', maxWidth: 360, maxHeight: '100%', padding: 0 },
  content: { padding: space.xl, gap: space.m },
  sheet: {
    width: '100%',
    maxWidth: maxContentWidth.wide,
    maxHeight: '90%',
    padding: space.xl,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    borderTopWidth: 2,
    borderTopColor: colors.gold,
    backgroundColor: colors.paper,
  },
});
