import { StyleSheet, TextInput, View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { colors, fontFamilies, radius, space } from '@/theme';

import { ChoiceChip } from './BusinessFormParts';

const MAX_PERCENT = 50;
const SUGGESTED_PERCENTS = ['5', '10', '15', '20', '25', '30'];

type Props = { value: string; onChange: (value: string) => void };

/** The discount in percent, in a frame like a coupon. It may be empty while the partner types. */
export function DiscountField({ value, onChange }: Props) {
  const handleChangeText = (text: string) => {
    const digits = text.replace(/\D/g, '');
    if (Number(digits) <= MAX_PERCENT) onChange(digits);
  };
  return (
    <View style={{ gap: space.s }}>
      <View style={styles.coupon}>
        <View style={[styles.notch, { left: -13 }]} />
        <View style={[styles.notch, { right: -13 }]} />
        <TextInput
          value={value}
          onChangeText={handleChangeText}
          placeholder="10"
          placeholderTextColor={colors.edge}
          keyboardType="number-pad"
          maxLength={2}
          maxFontSizeMultiplier={1.2}
          accessibilityLabel="Процент отстъпка"
          style={styles.percent}
          testID="discount"
        />
        <Text variant="display" color={colors.madder}>
          %
        </Text>
      </View>
      <View style={styles.suggestions} accessibilityRole="radiogroup">
        {SUGGESTED_PERCENTS.map((percent) => (
          <ChoiceChip
            key={percent}
            growsWithRow
            text={`${percent}%`}
            isChosen={percent === value}
            onPress={() => onChange(percent)}
            testID={`discount-${percent}`}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  coupon: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    paddingVertical: space.s,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.madder,
    borderRadius: radius.input,
    backgroundColor: colors.fact.ground,
  },
  notch: {
    position: 'absolute',
    top: '50%',
    width: 24,
    height: 24,
    marginTop: -12,
    borderRadius: 12,
    backgroundColor: colors.paper,
  },
  percent: {
    width: 84,
    paddingVertical: 0,
    textAlign: 'right',
    fontFamily: fontFamilies.extraBold,
    fontSize: 52,
    fontVariant: ['lining-nums'],
    color: colors.madder,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  suggestions: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
});
