import { Image } from 'react-native';

import { Glimpse } from '@/components/account/Glimpse';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function ShopGlimpse() {
  const t = useLanguageStore((state) => state.t.shop);
  return (
    <Glimpse name={t.boosters} line={t.boostersHint}>
      <Image
        source={require('../../../assets/images/shop/booster-x2.webp')}
        style={{ width: 150, height: 150 }}
      />
    </Glimpse>
  );
}
