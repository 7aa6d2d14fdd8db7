import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { MythInfoTitle } from './MythInfoCard';
import { MYTH_COLORS } from './mythColors';

type Props = {
  text: string;
  /** Shown below the text. */
  children?: React.ReactNode;
};

/** The text of a legend on a light background, with a large first letter. */
export function LegendText({ text, children }: Props) {
  const title = useLanguageStore((state) => state.t.myths.legend);
  const [firstParagraph = '', ...paragraphs] = text.split('\n\n');
  const firstLetter = /^\p{P}*./u.exec(firstParagraph)?.[0] ?? '';
  return (
    <View style={styles.page} testID="legend">
      <View style={styles.innerBorder} />
      <MythInfoTitle icon="auto-fix-high" text={title} color={MYTH_COLORS.purple} />
      <Text style={styles.tale}>
        <Text variant="brand" color={MYTH_COLORS.purple} style={styles.letter}>
          {firstLetter}
        </Text>
        {firstParagraph.slice(firstLetter.length)}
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
  innerBorder: {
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
