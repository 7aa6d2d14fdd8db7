import { Text } from '@/components/ui/Text';
import { pluralize } from '@/rules/textFormat';
import { useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useShopStore } from '@/stores/useShopStore';
import { colors, space } from '@/theme';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useFormatters } from '@/translations/useFormatters';

/** Explains that new points first pay a debt. A debt arises when the same points were spent on two phones. */
export function PointsDebtNotice() {
  useNTOVisitStore((state) => state.totalXP);
  useAuthStore((state) => state.user);
  const debt = useShopStore((state) => state.getDebt());
  const { shop, transfer } = useLanguageStore((state) => state.t);
  const locale = useLanguageStore((state) => state.locale);
  const { formatInteger } = useFormatters();
  if (!debt) return null;
  const points = fillPlaceholders(pluralize(transfer.points, debt, locale), { points: formatInteger(debt) });
  return (
    <Text variant="subStrong" color={colors.madder} center style={{ marginBottom: space.s }} testID="owed">
      {fillPlaceholders(shop.owed, { points })}
    </Text>
  );
}
