import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { RoundButton } from '@/components/ui/RoundButton';
import { Text } from '@/components/ui/Text';
import { PLANNER_CATEGORY_ICONS, PLANNER_TRANSPORTS, type TransportKey } from '@/data/trips/options';
import type { TripStop } from '@/rules/tripPlan';
import { leadTo } from '@/services/phone/directions';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useWording } from '@/translations/useWording';
import { useTc } from '@/translations/useTc';

/** The rest of the advice and of the prices waits on the site's page. */
const firstSentence = (text: string) => /^.*?[.!?。](?=\s|$)/.exec(text)?.[0] ?? text;
/** Hours such as 09:00–17:00 stay on one line. */
const inShort = (text: string | undefined) =>
  text &&
  firstSentence(text)
    .replace(/[.。]$/, '')
    .replace(/(\d–)(?=\d)/g, '$1\u2060');

type Props = {
  stop: TripStop;
  number: number;
  /** Of the day, as on the map. */
  color: string;
  transport: TransportKey;
  isFirst: boolean;
  isLast: boolean;
  /** Lunch. */
  children?: React.ReactNode;
};

/** Time, way and name are read from the driver's seat; the rest waits below in small type. */
export function StopRow({ stop, number, color, transport, isFirst, isLast, children }: Props) {
  const { tripPlanner: t, ntoMap } = useLanguageStore((state) => state.t);
  const tc = useTc();
  const { distance } = useWording();
  const { site, arrivalTime, visitMinutes, distFromPrev, travelMinutes, admission, workingHours, tips } =
    stop;
  const facts = [
    tc(site.city),
    `${visitMinutes} ${t.minSightseeing}`,
    inShort(tc(admission)),
    inShort(tc(workingHours)),
  ];
  return (
    <View>
      <Press style={styles.stop} onPress={() => router.push(`/nto/${site.id}`)} testID={`stop-${site.id}`}>
        <View style={styles.track}>
          {!isLast && <View style={[styles.thread, { backgroundColor: color }]} />}
          <View style={[styles.number, { backgroundColor: color }]}>
            <Text kind="strong" color={colors.white} fixed>
              {number}
            </Text>
          </View>
        </View>
        <View style={{ flex: 1 }}>
          <View style={styles.when}>
            <Text kind="title" style={styles.time} accessibilityRole="none">
              {arrivalTime}
            </Text>
            {!isFirst && (
              <View style={styles.leg}>
                <Icon
                  name={PLANNER_TRANSPORTS.find(({ key }) => key === transport)!.icon}
                  size={20}
                  color={colors.text2}
                />
                <Text kind="strong" color={colors.oak}>
                  {`${distance(distFromPrev * 1000)} • ${travelMinutes} ${t.min}`}
                </Text>
              </View>
            )}
          </View>
          <View style={styles.line}>
            <Icon name={PLANNER_CATEGORY_ICONS[site.category]} />
            <Text kind="heading" numberOfLines={1} style={styles.name}>
              {tc(site.name)}
            </Text>
            <Icon name="chevron-right" size={24} color={colors.text2} />
          </View>
          <Text kind="sub" color={colors.text2}>
            {facts.filter(Boolean).join(' • ')}
          </Text>
          {tips && (
            <View style={styles.tip}>
              <Icon name="lightbulb" size={18} color={colors.goldDark} />
              <Text kind="sub" style={{ flex: 1 }}>
                {firstSentence(tc(tips))}
              </Text>
            </View>
          )}
          {children}
        </View>
      </Press>
      <View style={styles.go}>
        <RoundButton
          icon="navigation"
          label={`${ntoMap.navigateTo}: ${tc(site.name)}`}
          onPress={() => leadTo(site)}
          color={colors.madder}
          ground={colors.paperDim}
          testID={`lead-to-${site.id}`}
        />
      </View>
    </View>
  );
}

const GO_WIDTH = 52;

const styles = StyleSheet.create({
  stop: { flexDirection: 'row', gap: space.m, padding: space.m, paddingRight: space.s },
  track: { width: 30, alignItems: 'center' },
  thread: { position: 'absolute', top: 20, bottom: -28, width: 3, opacity: 0.45 },
  number: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  when: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.m,
    minHeight: 40,
    marginRight: GO_WIDTH,
  },
  time: { fontSize: 30, lineHeight: 34, fontVariant: ['lining-nums', 'tabular-nums'] },
  leg: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flex: 1, fontSize: 20, lineHeight: 26 },
  tip: { flexDirection: 'row', gap: space.s, marginTop: space.xs },
  go: { position: 'absolute', top: space.m, right: space.m },
});
