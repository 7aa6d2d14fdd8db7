import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { cdnImage } from '@/services/media';
import { colors, withOpacity, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { VICTORY_PALETTE } from '../tables/victory';
import { GoldDivider } from './GoldDivider';
import { ItalicText } from './ItalicText';

const LEVSKI = cdnImage('assets/images/heroes/levski.webp');
const SAMUIL = cdnImage('assets/images/heroes/samuil.webp');

/** A story for players who have visited every site. */
export function SecretStory() {
  const t = useLanguageStore((state) => state.t.victory);
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.section}>
      <GoldDivider color={withOpacity(colors.oak, 0.3)} />
      <Text variant="labelStrong" color={VICTORY_PALETTE.inkDark} style={styles.label}>
        {t.secretStory}
      </Text>
      <Card style={styles.levski}>
        <Picture source={LEVSKI} style={styles.portrait} />
        <View style={{ flex: 1, gap: space.xs }}>
          <ItalicText style={styles.left}>{t.levskiQuote}</ItalicText>
          <Text variant="sub" color={colors.text2}>
            {t.levskiAuthor}
          </Text>
        </View>
      </Card>
      {isOpen ? <Story /> : <UnlockButton onOpen={() => setOpen(true)} />}
    </View>
  );
}

function UnlockButton({ onOpen }: { onOpen: () => void }) {
  const t = useLanguageStore((state) => state.t.victory);
  return (
    <PressableOpacity onPress={onOpen} style={styles.unlock} testID="unlock-secret">
      <View style={styles.ring}>
        <Icon name="lock-open" size={28} color={colors.gold} />
      </View>
      <Text variant="heading" center>
        {t.unlockSecret}
      </Text>
      <Text variant="sub" center color={colors.text2}>
        {t.rewardForExplorers}
      </Text>
    </PressableOpacity>
  );
}

function Story() {
  const t = useLanguageStore((state) => state.t.victory);
  return (
    <Card goldFrame style={styles.story} testID="secret-story">
      <Picture source={SAMUIL} style={styles.samuil} />
      <Text variant="title" center color={colors.oak}>
        {t.secretTitle}
      </Text>
      <GoldDivider />
      {[t.secretP1, t.secretP2, t.secretP3, t.secretP4].map(renderParagraph)}
      <View style={styles.quote}>
        <View style={styles.bar} />
        <ItalicText style={styles.left}>{t.secretHighlight}</ItalicText>
        <Text variant="sub" color={colors.text2}>
          {t.secretHighlightAuthor}
        </Text>
      </View>
      {[t.secretP5, t.secretP6].map(renderParagraph)}
      <View style={styles.final}>
        <Icon name="auto-awesome" size={24} color={colors.gold} />
        <Text variant="name" color={colors.cream} style={{ flex: 1 }}>
          {t.secretFinal}
        </Text>
      </View>
      <GoldDivider color={withOpacity(colors.oak, 0.3)} />
      <Text variant="label" center color={colors.text2} style={{ fontStyle: 'italic' }}>
        {t.secretFootnote}
      </Text>
    </Card>
  );
}

const renderParagraph = (text: string) => (
  <Text key={text} color={VICTORY_PALETTE.inkDark} style={{ alignSelf: 'stretch' }}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  section: { alignSelf: 'stretch', alignItems: 'center', gap: space.m },
  label: { letterSpacing: 2, textTransform: 'uppercase' },
  left: { textAlign: 'left' },
  levski: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: space.m },
  portrait: { width: 60, height: 80, borderRadius: radius.chip },
  unlock: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: space.s,
    padding: space.l,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.gold,
    borderRadius: radius.card,
    backgroundColor: withOpacity(colors.paper, 0.7),
  },
  ring: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.gold,
    borderRadius: 28,
    backgroundColor: colors.oak,
  },
  story: { alignSelf: 'stretch', alignItems: 'center', gap: space.m },
  samuil: { width: 90, height: 90, borderRadius: 45, borderWidth: 3, borderColor: colors.gold },
  quote: { alignSelf: 'stretch', gap: space.xs, paddingLeft: space.l, paddingVertical: space.xs },
  bar: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 4, backgroundColor: colors.gold },
  final: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    borderRadius: radius.card,
    backgroundColor: colors.oak,
  },
});
