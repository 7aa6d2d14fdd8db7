import { Modal, ScrollView, StyleSheet, View } from 'react-native';

import { CARD } from '@/components/cards/sizes';
import { Icon } from '@/components/ui/Icon';
import { Loaded } from '@/components/ui/Loaded';
import { Picture } from '@/components/ui/Picture';
import { RoundButton } from '@/components/ui/RoundButton';
import { Text } from '@/components/ui/Text';
import { useLoaded } from '@/components/ui/useLoaded';
import { entry } from '@/data/entry';
import type { MythCard } from '@/data/myths/cards';
import { cdnImage } from '@/services/media';
import { colors, column, radius, space } from '@/theme';
import { loadMythCardStories } from '@/translations/stories';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** The legend behind a myth card. */
export function MythStory({ card, onClose }: { card: MythCard; onClose: () => void }) {
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const stories = useLoaded(loadMythCardStories);
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose} statusBarTranslucent>
      <View style={styles.veil} testID="myth-story" accessibilityViewIsModal>
        <View style={styles.panel}>
          <ScrollView contentContainerStyle={styles.body}>
            <Picture source={cdnImage(card.image!, 720)} style={styles.picture} />
            <Text kind="title" center color={colors.cream}>
              {tc(card.name)}
            </Text>
            <Loaded of={stories}>
              {(all) => (
                <View style={styles.legend}>
                  <Icon name="menu-book" color={colors.myth.icon} />
                  <Text style={{ flex: 1 }}>{tc(entry(all, card.id)) ?? t.cards.mythNoLore}</Text>
                </View>
              )}
            </Loaded>
          </ScrollView>
          <View style={styles.close}>
            <RoundButton
              icon="close"
              label={t.common.close}
              onPress={onClose}
              ground={colors.oak}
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
    maxWidth: column.narrow,
    maxHeight: '88%',
    borderWidth: 1,
    borderColor: colors.myth.edge,
    borderRadius: radius.dialog,
    backgroundColor: '#1A1330',
    overflow: 'hidden',
  },
  body: { alignItems: 'center', gap: space.l, padding: space.xl },
  picture: {
    width: Math.round(CARD.width * 0.77),
    height: Math.round(CARD.width * 0.77 * 1.5),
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
