import { Modal, ScrollView, StyleSheet, View } from 'react-native';

import { LARGE_CARD_SIZE } from '@/components/cards/cardSizes';
import { Icon } from '@/components/ui/Icon';
import { AsyncContent } from '@/components/ui/AsyncContent';
import { Picture } from '@/components/ui/Picture';
import { IconButton } from '@/components/ui/IconButton';
import { Text } from '@/components/ui/Text';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { getOwnEntry } from '@/data/getOwnEntry';
import type { MythCard } from '@/data/myths/cards';
import { cdnImage } from '@/services/media';
import { colors, maxContentWidth, radius, space } from '@/theme';
import { loadMythCardStories } from '@/translations/loadContent';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** The legend behind a myth card. */
export function MythCardStory({ card, onClose }: { card: MythCard; onClose: () => void }) {
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const stories = useAsyncData(loadMythCardStories);
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose} statusBarTranslucent>
      <View style={styles.veil} testID="myth-story" accessibilityViewIsModal>
        <View style={styles.panel}>
          <ScrollView contentContainerStyle={styles.body}>
            <Picture source={cdnImage(card.image!, 720)} style={styles.picture} />
            <Text variant="title" center color={colors.cream}>
              {tc(card.name)}
            </Text>
            <AsyncContent data={stories}>
              {(all) => (
                <View style={styles.legend}>
                  <Icon name="menu-book" color={colors.myth.icon} />
                  <Text style={{ flex: 1 }}>{tc(getOwnEntry(all, card.id)) ?? t.cards.mythNoLore}</Text>
                </View>
              )}
            </AsyncContent>
          </ScrollView>
          <View style={styles.close}>
            <IconButton
              icon="close"
              label={t.common.close}
              onPress={onClose}
              backgroundColor={colors.oak}
              testID="story-close"
            />
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.m,
    backgroundColor: 'rgba(13, 10, 26, 0.95)',
  },
  panel: {
    width: '100%',
    maxWidth: maxContentWidth.narrow,
    maxHeight: '88%',
    borderWidth: 1,
    borderColor: colors.myth.edge,
    borderRadius: radius.dialog,
    backgroundColor: '#1A1330',
    overflow: 'hidden',
  },
  body: { alignItems: 'center', gap: space.l, padding: space.xl },
  picture: {
    width: Math.round(LARGE_CARD_SIZE.width * 0.77),
    height: Math.round(LARGE_CARD_SIZE.width * 0.77 * 1.5),
    borderRadius: radius.card,
  },
  legend: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: space.m,
    padding: space.l,
    borderRadius: radius.card,
    backgroundColor: colors.myth.ground,
  },
  close: { position: 'absolute', top: space.m, right: space.m },
});
