import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBackOrHome } from '@/components/shell/goBackOrHome';
import type { IconName } from '@/components/ui/Icon';
import { RoundButton } from '@/components/ui/RoundButton';
import { Text } from '@/components/ui/Text';
import { fade, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { MoodIcon } from './MoodIcon';
import type { Mood } from './moods';

export const BAR_BUTTON = 44;

type Props = { mood: Mood; icon?: IconName; badge: string; right?: React.ReactNode };

/** The top bar over the camera picture: a close button, a badge and an optional element on the right. */
export function CameraBar({ mood, icon = 'view-in-ar', badge, right }: Props) {
  const { top } = useSafeAreaInsets();
  const close = useLanguageStore((state) => state.t.common.close);
  return (
    <View style={[styles.bar, { top: top + space.s }]}>
      <RoundButton
        icon="close"
        label={close}
        onPress={goBackOrHome}
        size={BAR_BUTTON}
        ground={mood.plaque}
        color={mood.light}
        testID="ar-close"
      />
      <Badge mood={mood}>
        <MoodIcon icon={icon} mood={mood} />
        <Text kind="subStrong" color={mood.light} numberOfLines={1} style={{ flexShrink: 1 }}>
          {badge}
        </Text>
      </Badge>
      {right ?? <View style={{ width: BAR_BUTTON }} />}
    </View>
  );
}

export const Badge = ({ mood, children }: { mood: Mood; children: React.ReactNode }) => (
  <View style={[styles.badge, { backgroundColor: mood.badge, borderColor: fade(mood.accent, 0.376) }]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: space.l,
    right: space.l,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.s,
  },
  badge: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: space.m,
    borderRadius: 18,
    borderWidth: 1.5,
  },
});
