import { KeyboardAvoidingView, Modal, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, column, fade, radius, space } from '@/theme';

import { Card } from './Card';

type Props = {
  /** The phone's back button, and for sheets a tap beside them. */
  onClose: () => void;
  children: React.ReactNode;
  testID?: string;
};

type DialogProps = Props & {
  /** On oak, for what follows a celebration. */
  dark?: boolean;
  /** A tap beside it closes it too. */
  closesBeside?: boolean;
};

/**
 * A question in the middle of the screen. Mount it only while it shows: in a browser, dialogs lie above each
 * other in the order in which they were mounted.
 */
export function Dialog({ onClose, children, dark, closesBeside, testID }: DialogProps) {
  return (
    <Modal transparent animationType="fade" onRequestClose={onClose} statusBarTranslucent>
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.veil, styles.centre]}
        testID={testID}
        accessibilityViewIsModal
      >
        {closesBeside && <Beside onPress={onClose} />}
        <Card prize look={dark ? 'dark' : 'paper'} style={styles.dialog}>
          {/* In large type, or above the keyboard, there may be more than the screen holds. */}
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            {children}
          </ScrollView>
        </Card>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const Beside = ({ onPress }: { onPress: () => void }) => (
  <Pressable style={StyleSheet.absoluteFill} onPress={onPress} aria-hidden importantForAccessibility="no" />
);

/** A paper sheet that comes up from below; its button lies near the thumb. */
export function Sheet({ onClose, children, testID }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose} statusBarTranslucent>
      <View style={[styles.veil, styles.bottom]} testID={testID} accessibilityViewIsModal>
        <Beside onPress={onClose} />
        <View style={[styles.sheet, { paddingBottom: bottom + space.l }]}>{children}</View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, backgroundColor: fade(colors.ink, 0.72) },
  centre: { alignItems: 'center', justifyContent: 'center', padding: space.xl },
  bottom: { justifyContent: 'flex-end', alignItems: 'center' },
  dialog: { width: '100%', maxWidth: 360, maxHeight: '100%', padding: 0 },
  content: { padding: space.xl, gap: space.m },
  sheet: {
    width: '100%',
    maxWidth: column.wide,
    maxHeight: '90%',
    padding: space.xl,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    borderTopWidth: 2,
    borderTopColor: colors.gold,
    backgroundColor: colors.paper,
  },
});
