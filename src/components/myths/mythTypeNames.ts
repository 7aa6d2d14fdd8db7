import type { CreatureType } from '@/data/myths/creatures';
import type { ItemType } from '@/data/myths/items';
import type { Dictionary } from '@/translations/useLanguageStore';

export const getItemTypeName = (type: ItemType, { myths }: Dictionary): string =>
  ({
    weapon: myths.itemWeapon,
    amulet: myths.itemAmulet,
    potion: myths.itemPotion,
    relic: myths.itemRelic,
    garment: myths.itemGarment,
    instrument: myths.itemInstrument,
  })[type];

export const getCreatureTypeName = (type: CreatureType, { myths }: Dictionary): string =>
  ({
    zmey: myths.typeZmey,
    lamya: myths.typeLamya,
    samodiva: myths.typeSamodiva,
    karakondjul: myths.typeKarakondjul,
    talasam: myths.typeTalasam,
    vampir: myths.typeVampir,
    yuda: myths.typeYuda,
    other: myths.typeOther,
  })[type];
