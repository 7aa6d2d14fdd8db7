import { Text } from '@/components/ui/Text';
import { colors } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Tells that the venues below are invented examples, so that nobody drives there. */
export function ExampleVenuesNotice() {
  const text = useLanguageStore((state) => state.t.restaurant.examples);
  return (
    <Text variant="sub" color={colors.oak} center testID="examples">
      {text}
    </Text>
  );
}
