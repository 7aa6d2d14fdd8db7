import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { getHeroPortrait } from '@/components/heroes/heroPortraits';
import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { HEROES } from '@/data/heroes';
import { getPlaceByNtoId } from '@/data/myths/places';
import type { HistoryEvent, NTOContent, RelatedPerson } from '@/data/sites/pages/types';
import { addQuotationMarks } from '@/rules/addQuotationMarks';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { CardTitle } from './CardTitle';
import { ComingSoonCard } from './ComingSoonCard';

type Props = {
  siteId: number;
  content?: NTOContent;
  openChapter: number | null;
  onChapter: (index: number) => void;
};

/** The site's history in chapters, of which one can be open, and the people related to it. */
export function HistoryPanel({ siteId, content, openChapter, onChapter }: Props) {
  const t = useLanguageStore((state) => state.t.nto);
  if (!content) return <ComingSoonCard icon="menu-book" text={t.historyComingSoon} />;
  const { history, relatedPeople } = content;
  return (
    <View style={styles.panel}>
      <View>
        {history.map((event, index) => (
          <Chapter
            key={event.title}
            event={event}
            isOpen={index === openChapter}
            isLast={index === history.length - 1}
            onPress={() => onChapter(index)}
            testID={`chapter-${index}`}
          />
        ))}
      </View>
      {relatedPeople.length > 0 && (
        <Card style={styles.people}>
          <CardTitle text={t.relatedPeople} />
          {relatedPeople.map((person) => (
            <Person key={person.name} person={person} />
          ))}
        </Card>
      )}
      <LegendLink siteId={siteId} />
    </View>
  );
}

type ChapterProps = {
  event: HistoryEvent;
  isOpen: boolean;
  isLast: boolean;
  onPress: () => void;
  testID: string;
};

function Chapter({ event, isOpen, isLast, onPress, testID }: ChapterProps) {
  const tc = useTc();
  return (
    <PressableOpacity
      onPress={onPress}
      accessibilityState={{ expanded: isOpen }}
      testID={testID}
      style={styles.chapter}
    >
      <View style={styles.line}>
        <View style={[styles.dot, isOpen && styles.openDot]}>
          <Icon name={event.icon} size={20} color={isOpen ? colors.white : colors.gold} />
        </View>
        {!isLast && <View style={styles.connector} />}
      </View>
      <Card style={[styles.box, isOpen ? styles.openBox : styles.closedBox]}>
        {event.year && (
          <Text variant="labelStrong" color={colors.goldDark}>
            {tc(event.year)}
          </Text>
        )}
        <Text variant="name">{tc(event.title)}</Text>
        {isOpen && <Text style={{ marginTop: space.xs }}>{tc(event.text)}</Text>}
      </Card>
    </PressableOpacity>
  );
}

function Person({ person }: { person: RelatedPerson }) {
  const tc = useTc();
  const locale = useLanguageStore((state) => state.locale);
  const { name, role, quote, connection } = person;
  const hero = HEROES.find(({ nameBg }) => nameBg === name);
  return (
    <View style={styles.person}>
      <View style={styles.face} aria-hidden>
        {hero ? (
          <Picture source={getHeroPortrait(hero.slug, 160)} style={styles.portrait} />
        ) : (
          <Text variant="heading" fixedFontSize color={colors.goldLight} accessibilityRole="none">
            {tc(name).charAt(0)}
          </Text>
        )}
      </View>
      <View style={{ flex: 1 }}>
        <Text variant="name">{tc(name)}</Text>
        <Text variant="sub" color={colors.text2}>
          {tc(role)}
        </Text>
        {quote && <Text style={styles.quote}>{addQuotationMarks(tc(quote), locale)}</Text>}
        <Text variant="sub" style={{ marginTop: space.xs }}>
          {tc(connection)}
        </Text>
      </View>
    </View>
  );
}

function LegendLink({ siteId }: { siteId: number }) {
  const t = useLanguageStore((state) => state.t.nto);
  const tc = useTc();
  const place = getPlaceByNtoId(siteId);
  if (!place) return null;
  return (
    <Card
      variant="myth"
      onPress={() => router.push(`/myth/place/${place.slug}`)}
      testID="legend"
      style={styles.legend}
    >
      <Icon name="auto-fix-high" size={26} color={colors.myth.icon} />
      <View style={{ flex: 1 }}>
        <Text variant="name" color={colors.myth.title}>
          {t.mythAndLegend}
        </Text>
        <Text variant="sub" color={colors.myth.text}>
          {tc(place.teaserBg ?? place.descriptionBg)}
        </Text>
      </View>
      <Icon name="chevron-right" size={24} color={colors.myth.icon} />
    </Card>
  );
}

const styles = StyleSheet.create({
  panel: { gap: space.m },
  chapter: { flexDirection: 'row', gap: space.m },
  line: { alignItems: 'center', paddingTop: space.m },
  dot: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.goldDark,
    borderRadius: 20,
    backgroundColor: colors.ink,
  },
  openDot: { backgroundColor: colors.goldDark, borderColor: colors.gold },
  connector: { flex: 1, width: 2, marginBottom: -space.m, backgroundColor: colors.goldDark },
  box: { flex: 1, marginBottom: space.s, paddingHorizontal: space.l },
  openBox: { borderColor: colors.gold, borderBottomColor: colors.gold },
  closedBox: { opacity: 0.9 },
  people: { padding: space.l, gap: space.l },
  person: { flexDirection: 'row', gap: space.m },
  face: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.gold,
    borderRadius: radius.round,
    backgroundColor: colors.oak,
  },
  portrait: { width: 52, height: 52, borderRadius: 26 },
  quote: { fontStyle: 'italic', marginTop: space.xs },
  legend: { flexDirection: 'row', alignItems: 'center', gap: space.m, padding: space.l },
});
