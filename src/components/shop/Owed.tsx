import { Text } from '@/components/ui/Text';
import { agreeing } from '@/rules/wording';
import { useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useShopStore } from '@/stores/useShopStore';
import { colors, space } from '@/theme';
import { fill } from '@/translations/fill';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useWording } from '@/translations/useWording';

/** Explains that new points first pay a debt. A debt arises when the same points were spent on two phones. */
export function Owed() {
  useNTOVisitStore((state) => state.totalXP);
  useAuthStore((state) => state.user);
  const debt = useShopStore((state) => state.getDebt());
  const { shop, transfer } = useLanguageStore((state) => state.t);
  const locale = useLanguageStore((state) => state.locale);
  const { grouped } = useWording();
  if (!debt) return null;
  const points = fill(agreeing(transfer.points, debt, locale), { points: grouped(debt) });
  return (
    <Text kind="subStrong" color={colors.madder} center style={{ marginBottom: space.s }} testID="owed">
      {fill(shop.owed, { points })}
    </Text>
  );
}
