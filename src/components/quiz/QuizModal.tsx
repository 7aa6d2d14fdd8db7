import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ParchmentBackground } from '@/components/ui/ParchmentBackground';
import { IconButton } from '@/components/ui/IconButton';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

type Props = {
  /** At the left of the title, such as an icon. */
  icon: React.ReactNode;
  title: string;
  onClose: () => void;
  children: React.ReactNode;
  testID?: string;
};

const BACKGROUND = '#140C08';

/** A full-screen quiz. The phone's back button does nothing, because each question can be answered only once. */
export function QuizModal({ icon, title, onClose, children, testID }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const close = useLanguageStore((state) => state.t.common.close);
  return (
    <Modal animationType="fade" onRequestClose={() => undefined} statusBarTranslucent>
      <View style={styles.background} testID={testID} accessibilityViewIsModal>
        <View style={[StyleSheet.absoluteFill, { opacity: 0.3 }]}>
          <ParchmentBackground />
        </View>
        <ScrollView
          contentContainerStyle={[
            styles.page,
            { paddingTop: top + space.l, paddingBottom: bottom + space.l },
          ]}
        >
          <View style={styles.column}>
            <View style={styles.header}>
              {icon}
              <Text variant="name" numberOfLines={1} color={colors.cream} style={{ flex: 1 }}>
                {title}
              </Text>
              <IconButton icon="close" label={close} onPress={onClose} testID="quiz-close" />
            </View>
            {children}
          </View>
        </ScrollView>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, backgroundColor: BACKGROUND },
  page: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', paddingHorizontal: space.l },
  column: { width: '100%', maxWidth: 400, gap: space.l },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.m },
});
