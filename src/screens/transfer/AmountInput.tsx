import { Image, StyleSheet, TextInput, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { PostageStampFrame } from '@/components/ui/PostageStampFrame';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { TRANSFER_MAX, TRANSFER_MIN } from '@/data/digitalRewards';
import { colors, space, titleTextStyles } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useFormatters } from '@/translations/useFormatters';

const SUGGESTED_AMOUNTS = [100, 250, 500, 1000];

type Props = { text: string; onChange: (text: string) => void; balance: number };

/** The number of points, which the player types or chooses from four amounts. */
export function AmountInput({ text, onChange, balance }: Props) {
  const t = useLanguageStore((state) => state.t.transfer);
  const { formatInteger, formatLabel } = useFormatters();
  const amount = Number(text);
  const warnings = [
    amount > 0 && amount < TRANSFER_MIN && formatLabel(t.minPoints, TRANSFER_MIN),
    amount > TRANSFER_MAX && formatLabel(t.maxPoints, formatInteger(TRANSFER_MAX)),
    amount > balance && t.insufficientBalance,
  ].filter((warning) => warning !== false);
  return (
    <>
      <View style={styles.inputRow}>
        <Icon name="monetization-on" size={30} color={colors.goldDark} />
        <TextInput
          value={text}
          onChangeText={(typed) => onChange(typed.replace(/\D/g, ''))}
          placeholder={`${TRANSFER_MIN}–${formatInteger(TRANSFER_MAX)}`}
          placeholderTextColor={colors.placeholder}
          accessibilityLabel={t.enterAmount}
          inputMode="numeric"
          maxLength={5}
          style={[titleTextStyles.display, styles.input]}
          testID="amount"
        />
      </View>
      {warnings.map((warning) => (
        <Text key={warning} variant="subStrong" color={colors.red} accessibilityLiveRegion="polite">
          {warning}
        </Text>
      ))}
      <View style={styles.stamps} accessibilityRole="radiogroup">
        {SUGGESTED_AMOUNTS.map((value) => {
          const isChosen = value === amount;
          return (
            <PressableOpacity
              key={value}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              onPress={() => onChange(String(value))}
              testID={`amount-${value}`}
              style={[{ flex: 1 }, isChosen && styles.pressedDown]}
            >
              <PostageStampFrame
                color={isChosen ? colors.madder : colors.field}
                borderColor={isChosen ? colors.errorText : colors.edge}
                style={styles.stamp}
              >
                <Image
                  source={require('../../../assets/images/star.webp')}
                  style={[styles.star, isChosen && { tintColor: colors.goldLight }]}
                />
                <Text variant="rowNumber" fixedFontSize color={isChosen ? colors.white : colors.ink}>
                  {value}
                </Text>
              </PostageStampFrame>
            </PressableOpacity>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  inputRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    borderBottomWidth: 2,
    borderBottomColor: colors.oak,
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 52,
    padding: 0,
    color: colors.ink,
    lineHeight: undefined,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  stamps: { flexDirection: 'row', gap: space.s },
  stamp: { minHeight: 76, alignItems: 'center', justifyContent: 'center', gap: 2 },
  pressedDown: { transform: [{ translateY: 2 }] },
  star: { width: 24, height: 24 },
});
