import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { NightTitle } from './NightCard';
import { NIGHT } from './night';

type Props = {
  text: string;
  /** Closes the page, as a seal does. */
  children?: React.ReactNode;
};

/** The legend lies on paper, the only light page in the night, and opens with a large letter. */
export function LegendPage({ text, children }: Props) {
  const title = useLanguageStore((state) => state.t.myths.legend);
  const [first = '', ...paragraphs] = text.split('\n\n');
  const letter = /^\p{P}*./u.exec(first)?.[0] ?? '';
  return (
    <View style={styles.page} testID="legend">
      <View style={styles.hairline} />
      <NightTitle icon="auto-fix-high" text={title} color={NIGHT.purple} />
      <Text style={styles.tale}>
        <Text kind="brand" color={NIGHT.purple} style={styles.letter}>
          {letter}
        </Text>
        {first.slice(letter.length)}
      </Text>
      {paragraphs.map((paragraph) => (
        <Text key={paragraph} style={[styles.tale, { marginTop: space.m }]}>
          {paragraph}
        </Text>
      ))}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    padding: space.xl,
    borderRadius: 4,
    borderBottomWidth: 4,
    borderBottomColor: colors.myth.edge,
    backgroundColor: colors.myth.ground,
  },
  hairline: {
    position: 'absolute',
    top: 6,
    left: 6,
    right: 6,
    bottom: 6,
    borderWidth: 1,
    borderColor: colors.myth.edge,
  },
  tale: { fontStyle: 'italic', fontSize: 17, lineHeight: 27 },
  letter: { fontStyle: 'normal', fontSize: 46, lineHeight: 46 },
});
