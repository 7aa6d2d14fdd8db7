import { Text } from '@/components/ui/Text';
import { colors } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Stands above invented venues, so that nobody drives to one. */
export function ExamplesLine() {
  const text = useLanguageStore((state) => state.t.restaurant.examples);
  return (
    <Text kind="sub" color={colors.oak} center testID="examples">
      {text}
    </Text>
  );
}
