import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { StarSpinner } from '@/components/ui/LoadingAndEmptyState';
import { Text } from '@/components/ui/Text';
import type { Poem } from '@/data/poems/catalogue';
import { splitPoemText, getVerseFontSize } from '@/rules/poemText';
import { colors, fontFamilies, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** The text of a poem, and a second card with the text about it. */
export function PoemTextCards({ text, poem }: { text: string; poem: Poem }) {
  const t = useLanguageStore((state) => state.t.poetry);
  const isProse = poem.type === 'prose';
  const { piece, about } = splitPoemText(text, isProse);
  return (
    <>
      <Card style={styles.card} testID="poem-text">
        <View pointerEvents="none" style={styles.innerFrame} />
        <CardTitle text={t.fullText} />
        {isProse ? <Prose paragraphs={piece} /> : <Verse stanzas={piece} color={poem.color} />}
        <View style={{ alignItems: 'center' }}>
          <StarSpinner size={20} paused />
        </View>
      </Card>
      {about.length > 0 && (
        <Card style={styles.card} testID="about-poem">
          <CardTitle text={t.aboutWork} />
          <Prose paragraphs={about} />
        </Card>
      )}
    </>
  );
}

const Prose = ({ paragraphs }: { paragraphs: readonly string[] }) =>
  paragraphs.map((paragraph, index) => <Text key={index}>{paragraph}</Text>);

/** On narrow screens the text is smaller, so that the lines of the poem do not wrap. */
function Verse({ stanzas, color }: { stanzas: readonly string[]; color: string }) {
  const [width, setWidth] = useState(0);
  const fontSize = getVerseFontSize(stanzas, width);
  const textSize = { fontSize, lineHeight: Math.round(fontSize * 1.5) };
  const [firstStanza = '', ...otherStanzas] = stanzas;
  return (
    <View
      style={[{ gap: space.l }, width === 0 && { opacity: 0 }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <FirstStanza stanza={firstStanza} color={color} size={textSize} />
      {otherStanzas.map((stanza, index) => (
        <Text key={index} variant="verse" center style={textSize}>
          {stanza}
        </Text>
      ))}
    </View>
  );
}

type TextSize = { fontSize: number; lineHeight: number };

/** The first letter is larger. Phones would cut it off in a line as low as the others. */
function FirstStanza({ stanza, color, size }: { stanza: string; color: string; size: TextSize }) {
  const [firstLine = '', ...otherLines] = stanza.split('\n');
  const startsWithLetter = /^[A-Za-zΑ-ωА-я]/.test(firstLine);
  if (!startsWithLetter) {
    return (
      <Text variant="verse" center style={size}>
        {stanza}
      </Text>
    );
  }
  return (
    <View>
      <Text variant="verse" center style={[styles.firstLine, { fontSize: size.fontSize }]}>
        <Text style={[styles.initial, { color }]}>{firstLine[0]}</Text>
        {firstLine.slice(1)}
      </Text>
      {otherLines.length > 0 && (
        <Text variant="verse" center style={size}>
          {otherLines.join('\n')}
        </Text>
      )}
    </View>
  );
}

const CardTitle = ({ text }: { text: string }) => (
  <View style={styles.title}>
    <View style={styles.titleLine} />
    <Text variant="name" color={colors.madder}>
      {text}
    </Text>
    <View style={styles.titleLine} />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: space.l, paddingVertical: space.xl, paddingHorizontal: space.l },
  innerFrame: {
    position: 'absolute',
    top: 5,
    left: 5,
    right: 5,
    bottom: 5,
    borderWidth: 1,
    borderColor: colors.gold,
    borderRadius: radius.card - 4,
  },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.m },
  titleLine: { width: 36, height: 2, backgroundColor: colors.gold },
  // The text is at the bottom of this high line, so the next line moves up.
  firstLine: { lineHeight: 46, marginBottom: -6 },
  initial: { fontFamily: fontFamilies.black, fontSize: 38, lineHeight: 46 },
});
