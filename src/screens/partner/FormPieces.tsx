import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { BUSINESS_TYPES } from '@/data/venues/businessTypes';
import { LODGING_TYPES } from '@/rules/venues';
import { colors, radius, space, touch } from '@/theme';

/** The database refuses longer texts. */
export const LONGEST = {
  name: 100,
  city: 60,
  address: 200,
  description: 1000,
  discount: 500,
  website: 300,
  phone: 40,
};

type LabelledProps = { label: string; hint?: string; children: React.ReactNode };

/** A form field with a label above it, which stays visible when the placeholder is gone. */
export const Labelled = ({ label, hint, children }: LabelledProps) => (
  <View style={{ gap: 6 }}>
    {/* The no-break space keeps the asterisk on the line of the last word. */}
    <Text kind="strong">{label.replace(/ \*$/, '\u00a0*')}</Text>
    {hint && (
      <Text kind="sub" color={colors.text2}>
        {hint}
      </Text>
    )}
    {children}
  </View>
);

type StepsProps = { at: number; of: number };

export const Steps = ({ at, of }: StepsProps) => (
  <View style={styles.steps} aria-hidden>
    {Array.from({ length: of }, (_, index) => (
      <View key={index} style={[styles.step, index < at && { backgroundColor: colors.gold }]} />
    ))}
  </View>
);

type TypesProps = { chosen: string; onChoose: (type: string) => void; gold?: boolean };

/** Chooses the type of a business. A lodging sees only the types of lodgings, a restaurant only those of restaurants. */
export function TypeChips({ chosen, onChoose, gold }: TypesProps) {
  const isLodging = LODGING_TYPES.has(chosen);
  const types = BUSINESS_TYPES.filter(({ key }) => LODGING_TYPES.has(key) === isLodging);
  return (
    <View style={styles.chips} accessibilityRole="radiogroup">
      {types.map(({ key, label, icon }) => (
        <Choice
          key={key}
          icon={icon}
          text={label}
          on={key === chosen}
          gold={gold}
          onPress={() => onChoose(key)}
          testID={`type-${key}`}
        />
      ))}
    </View>
  );
}

type ChoiceProps = {
  icon?: IconName;
  text: string;
  on: boolean;
  gold?: boolean;
  wide?: boolean;
  onPress: () => void;
  testID?: string;
};

export function Choice({ icon, text, on, gold, wide, onPress, testID }: ChoiceProps) {
  const chosenColor = gold ? colors.white : colors.goldLight;
  const textColor = on ? chosenColor : colors.ink;
  return (
    <Press
      accessibilityRole="radio"
      accessibilityState={{ checked: on }}
      onPress={onPress}
      testID={testID}
      style={[styles.choice, wide && styles.wide, on && (gold ? styles.chosenGold : styles.chosen)]}
    >
      {icon && <Icon name={icon} size={20} color={on ? chosenColor : colors.text2} />}
      <Text kind="subStrong" color={textColor}>
        {text}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', alignSelf: 'center', gap: 6 },
  step: {
    width: 56,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colors.goldEdge,
    backgroundColor: colors.paper,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  choice: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: radius.input,
    borderWidth: 1.5,
    borderColor: colors.edge,
    backgroundColor: colors.field,
  },
  wide: { flexGrow: 1, flexBasis: 80 },
  chosen: { backgroundColor: colors.oak, borderColor: colors.oak },
  // The lighter gold has too little contrast with white text.
  chosenGold: { backgroundColor: colors.goldDark, borderColor: colors.goldDark },
});
