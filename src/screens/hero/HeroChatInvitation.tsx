import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import type { Hero } from '@/data/heroes';
import { HERO_QUOTES } from '@/data/heroes/quotes';
import { joinTexts, fixBulgarianPrepositions } from '@/rules/textFormat';
import { useHeroStore } from '@/stores/useHeroStore';
import { colors, withOpacity, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** A quotation of the hero, and a button that looks like a text field and opens the chat. */
export function HeroChatInvitation({ hero, isUnlocked }: { hero: Hero; isUnlocked: boolean }) {
  const t = useLanguageStore((state) => state.t.heroDetail);
  const tc = useTc();
  const quote = HERO_QUOTES[hero.slug];
  const openChat = () => {
    void useHeroStore.getState().markReached('asked', hero.slug);
    router.push({ pathname: '/(tabs)/chat', params: { hero: hero.slug } });
  };
  return (
    <View style={{ gap: space.s }}>
      {quote && (
        <View style={styles.bubble} testID="quote">
          {isUnlocked && <View style={styles.tail} />}
          <Icon name="format-quote" size={28} color={colors.gold} />
          <Text variant="verse" center color={colors.goldLight} style={styles.quote}>
            {isUnlocked ? tc(quote) : '„???"'}
          </Text>
        </View>
      )}
      <PressableOpacity onPress={openChat} style={styles.answer} testID="ask-hero">
        <Text variant="strong" color={colors.text2} style={{ flex: 1 }}>
          {fixBulgarianPrepositions(joinTexts(t.chatWith, tc(hero.nameBg), t.askAboutHistory))}
        </Text>
        <IconWithBackground icon="chat" color={colors.ink} backgroundColor={colors.gold} />
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    alignItems: 'center',
    padding: space.l,
    paddingTop: space.m,
    borderRadius: radius.card,
    borderWidth: 1,
    borderColor: withOpacity(colors.gold, 0.5),
    backgroundColor: colors.oak,
  },
  tail: {
    position: 'absolute',
    top: -9,
    width: 16,
    height: 16,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: withOpacity(colors.gold, 0.5),
    backgroundColor: colors.oak,
    transform: [{ rotate: '45deg' }],
  },
  quote: { fontSize: 23 },
  answer: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingLeft: space.xl,
    paddingRight: space.s,
    paddingVertical: space.s,
    borderRadius: 30,
    borderWidth: 1.5,
    borderBottomWidth: 4,
    borderColor: colors.gold,
    borderBottomColor: colors.goldEdge,
    backgroundColor: colors.cream,
  },
});
