import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, column, fade, radius, space } from '@/theme';

import { Card } from './Card';

type Props = {
  /** The phone's back button, and for sheets a tap beside them. */
  onClose: () => void;
  children: React.ReactNode;
  /** On oak, for what follows a celebration. */
  dark?: boolean;
  testID?: string;
};

/**
 * A question in the middle of the screen. Mount it only while it shows: in a browser, dialogs lie above each
 * other in the order in which they were mounted.
 */
export function Dialog({ onClose, children, dark, testID }: Props) {
  return (
    <Modal transparent animationType="fade" onRequestClose={onClose} statusBarTranslucent>
      <View style={[styles.veil, styles.centre]} testID={testID} accessibilityViewIsModal>
        <Card prize look={dark ? 'dark' : 'paper'} style={styles.dialog}>
          {children}
        </Card>
      </View>
    </Modal>
  );
}

/** A paper sheet that comes up from below; its button lies near the thumb. */
export function Sheet({ onClose, children, testID }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose} statusBarTranslucent>
      <View style={[styles.veil, styles.bottom]} testID={testID} accessibilityViewIsModal>
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={onClose}
          aria-hidden
          importantForAccessibility="no"
        />
        <View style={[styles.sheet, { paddingBottom: bottom + space.l }]}>{children}</View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, backgroundColor: fade(colors.ink, 0.72) },
  centre: { alignItems: 'center', justifyContent: 'center', padding: space.xl },
  bottom: { justifyContent: 'flex-end', alignItems: 'center' },
  dialog: { width: '100%', maxWidth: 360, padding: space.xl, gap: space.m },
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
