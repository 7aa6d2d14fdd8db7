import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Page } from '@/components/ui/Page';
import { Text } from '@/components/ui/Text';
import { PARTNER_POLICY, POLICY_CLOSING, type PolicySection } from '@/data/partnerPolicy';
import { PUBLISHER_NAME } from '@/services/settings';
import { colors, radius, space } from '@/theme';

import { WARNING_TEXT_COLOR } from './partnerPortal';

export const BusinessPolicy = () => (
  <Page title="Политика за партньори" back="back" contentStyle={styles.page} testID="partner-policy">
    <Text variant="name" center>
      Хотели, Ресторанти и Заведения
    </Text>
    {PARTNER_POLICY.map((section) => (
      <Section key={section.heading} {...section} />
    ))}
    <Card style={styles.closing}>
      <View style={styles.bar} />
      <Text style={{ fontStyle: 'italic' }}>{POLICY_CLOSING}</Text>
    </Card>
    <Text variant="sub" color={colors.text2} center>
      {`© ${PUBLISHER_NAME}. Всички права запазени.`}
    </Text>
  </Page>
);

/** The marker of lists of forbidden things. */
const FORBIDDEN_MARKER = '🚫  ';

const NOTE_COLORS = {
  'bar-chart': { text: colors.goldDark, background: colors.fact.ground, border: colors.fact.edge },
  warning: { text: WARNING_TEXT_COLOR, background: '#FDEBD8', border: colors.discount },
  error: { text: colors.errorText, background: colors.errorBackground, border: colors.red },
};

function Section({ heading, text, notes = [], marker, items = [] }: PolicySection) {
  // The last note stands below the list, the others above it.
  const lastNote = notes.at(-1);
  return (
    <Card style={styles.section}>
      <Text variant="heading" color={colors.goldDark}>
        {heading}
      </Text>
      <Text>{text}</Text>
      {notes.slice(0, -1).map((note) => (
        <Note key={note.icon} {...note} />
      ))}
      {items.map((item) => (
        <View key={item} style={styles.item}>
          <Text>{marker}</Text>
          <Text color={marker === FORBIDDEN_MARKER ? colors.errorText : colors.text2} style={{ flex: 1 }}>
            {item}
          </Text>
        </View>
      ))}
      {lastNote && <Note {...lastNote} />}
    </Card>
  );
}

function Note({ icon, text }: { icon: keyof typeof NOTE_COLORS; text: string }) {
  const noteColors = NOTE_COLORS[icon];
  return (
    <View style={[styles.note, { backgroundColor: noteColors.background, borderColor: noteColors.border }]}>
      <Icon name={icon} size={24} color={noteColors.text} />
      <Text variant="subStrong" color={noteColors.text} style={{ flex: 1 }}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: space.m, gap: space.m },
  section: { padding: space.l, gap: space.m },
  item: { flexDirection: 'row', paddingLeft: space.s },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    borderWidth: 1,
    borderRadius: radius.input,
  },
  closing: { padding: space.l, paddingLeft: space.xxl, overflow: 'hidden' },
  // Not a left border, because a border follows the round corners.
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 5, backgroundColor: colors.gold },
});
