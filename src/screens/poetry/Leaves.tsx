import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Star } from '@/components/ui/States';
import { Text } from '@/components/ui/Text';
import type { Poem } from '@/data/poems/catalogue';
import { splitPoemText, verseSize } from '@/rules/poemText';
import { colors, faces, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** The piece in its gold frame, and on a leaf of its own what is told about it. */
export function Leaves({ text, poem }: { text: string; poem: Poem }) {
  const t = useLanguageStore((state) => state.t.poetry);
  const isProse = poem.type === 'prose';
  const { piece, about } = splitPoemText(text, isProse);
  return (
    <>
      <Card style={styles.leaf} testID="poem-text">
        <View pointerEvents="none" style={styles.frame} />
        <Title text={t.fullText} />
        {isProse ? <Prose paragraphs={piece} /> : <Verse stanzas={piece} color={poem.color} />}
        <View style={{ alignItems: 'center' }}>
          <Star size={20} still />
        </View>
      </Card>
      {about.length > 0 && (
        <Card style={styles.leaf} testID="about-poem">
          <Title text={t.aboutWork} />
          <Prose paragraphs={about} />
        </Card>
      )}
    </>
  );
}

const Prose = ({ paragraphs }: { paragraphs: readonly string[] }) =>
  paragraphs.map((paragraph, index) => <Text key={index}>{paragraph}</Text>);

/** Lines that stay lines: on a narrow phone the letters grow smaller before a line turns. */
function Verse({ stanzas, color }: { stanzas: readonly string[]; color: string }) {
  const [width, setWidth] = useState(0);
  const fontSize = verseSize(stanzas, width);
  const size = { fontSize, lineHeight: Math.round(fontSize * 1.5) };
  const [first = '', ...rest] = stanzas;
  return (
    <View
      style={[{ gap: space.l }, width === 0 && { opacity: 0 }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <First stanza={first} color={color} size={size} />
      {rest.map((stanza, index) => (
        <Text key={index} kind="verse" center style={size}>
          {stanza}
        </Text>
      ))}
    </View>
  );
}

type Size = { fontSize: number; lineHeight: number };

/** The first letter stands out. Phones would cut it off in a line as low as the others. */
function First({ stanza, color, size }: { stanza: string; color: string; size: Size }) {
  const [line = '', ...lines] = stanza.split('\n');
  const hasInitial = /^[A-Za-zΑ-ωА-я]/.test(line);
  if (!hasInitial) {
    return (
      <Text kind="verse" center style={size}>
        {stanza}
      </Text>
    );
  }
  return (
    <View>
      <Text kind="verse" center style={[styles.first, { fontSize: size.fontSize }]}>
        <Text style={[styles.initial, { color }]}>{line[0]}</Text>
        {line.slice(1)}
      </Text>
      {lines.length > 0 && (
        <Text kind="verse" center style={size}>
          {lines.join('\n')}
        </Text>
      )}
    </View>
  );
}

const Title = ({ text }: { text: string }) => (
  <View style={styles.title}>
    <View style={styles.rule} />
    <Text kind="name" color={colors.madder}>
      {text}
    </Text>
    <View style={styles.rule} />
  </View>
);

const styles = StyleSheet.create({
  leaf: { gap: space.l, paddingVertical: space.xl, paddingHorizontal: space.l },
  frame: {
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
  rule: { width: 36, height: 2, backgroundColor: colors.gold },
  // Its letters sit low in it, so the next line comes closer.
  first: { lineHeight: 46, marginBottom: -6 },
  initial: { fontFamily: faces.black, fontSize: 38, lineHeight: 46 },
});
