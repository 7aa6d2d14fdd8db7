import { ScrollView, StyleSheet } from 'react-native';

import { Disc } from '@/components/ui/Disc';
import { EntryRow } from '@/components/ui/EntryRow';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { colors, radius, space, touch } from '@/theme';

type Props = { icon: IconName; label: string; onPress: () => void; color?: string; testID?: string };

export const TestButton = ({ icon, label, color, ...pressing }: Props) => (
  <EntryRow
    sign={<Disc icon={icon} color={color} square size={40} />}
    name={label}
    wraps
    end={<Icon name="play-arrow" color={colors.text2} />}
    {...pressing}
  />
);

type ChipRowProps = {
  options: readonly string[];
  chosen: number;
  onChoose: (index: number) => void;
  /** Each chip adds its index to it. */
  testID: string;
};

/** Options for the button above. */
export const ChipRow = ({ options, chosen, onChoose, testID }: ChipRowProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    accessibilityRole="radiogroup"
    contentContainerStyle={{ gap: space.s }}
  >
    {options.map((option, index) => (
      <Press
        key={option}
        accessibilityRole="radio"
        accessibilityState={{ checked: index === chosen }}
        onPress={() => onChoose(index)}
        testID={`${testID}-${index}`}
        style={[styles.chip, index === chosen && styles.chosen]}
      >
        <Text kind="subStrong" color={index === chosen ? colors.goldLight : colors.text2}>
          {option}
        </Text>
      </Press>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  chip: {
    minHeight: touch,
    minWidth: touch,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.chip,
    backgroundColor: colors.paper,
  },
  chosen: { backgroundColor: colors.oak, borderColor: colors.gold },
});
