import { Text } from '@/components/ui/Text';
import { colors } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Tells that the venues below are invented examples, so that nobody drives there. */
export function ExamplesLine() {
  const text = useLanguageStore((state) => state.t.restaurant.examples);
  return (
    <Text kind="sub" color={colors.oak} center testID="examples">
      {text}
    </Text>
  );
}
