import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { useLargeType } from '@/components/ui/useLargeType';
import { colors, radius } from '@/theme';
import { fill } from '@/translations/fill';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { Dashes } from './Dashes';

/** A card like a museum ticket in two parts, which stand one above the other when the text is large. */
export function Ticket({ minutes }: { minutes: number }) {
  const t = useLanguageStore((state) => state.t.place);
  const isLarge = useLargeType();
  return (
    <View style={{ flexDirection: isLarge ? 'column' : 'row' }}>
      <View style={[styles.stub, { flex: isLarge ? undefined : 11 }]}>
        <Icon name="emoji-events" />
        <Text kind="name" style={{ flexShrink: 1 }}>
          {t.nationalSite}
        </Text>
      </View>
      <View style={[styles.stub, { flex: isLarge ? undefined : 14 }]}>
        {!isLarge && <Dashes color={colors.edge} style={styles.tear} />}
        <Icon name="schedule" size={20} color={colors.text2} />
        <Text kind="subStrong" color={colors.text2} style={{ flexShrink: 1 }}>
          {fill(t.viewingTime, { minutes }).replace(`${minutes} `, `${minutes}\u00a0`)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stub: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 68,
    paddingHorizontal: 10,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: colors.line,
    borderBottomWidth: 3,
    borderBottomColor: colors.edge,
    borderRadius: radius.card,
    backgroundColor: colors.paper,
  },
  tear: { position: 'absolute', left: -2, top: 13, bottom: 11 },
});
