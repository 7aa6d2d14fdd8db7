import { Image } from 'react-native';

import { GuestPreview } from '@/components/account/GuestPreview';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function ShopGuestPreview() {
  const t = useLanguageStore((state) => state.t.shop);
  return (
    <GuestPreview name={t.boosters} subtitle={t.boostersHint}>
      <Image
        source={require('../../../assets/images/shop/booster-x2.webp')}
        style={{ width: 150, height: 150 }}
      />
    </GuestPreview>
  );
}
