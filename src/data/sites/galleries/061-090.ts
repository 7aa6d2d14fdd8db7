import type { GalleryRows } from './rows';

export const rows: GalleryRows = {
  85: [
    ['1-top-oradie.webp', 'Старо оръдие от времето на въстанието'],
    ['2-foaye-muzej.webp', 'Фоайето на музея – първата крачка към разказа'],
    ['3-vtori-etaj-znamena.webp', 'Знамена на въстаниците на втория етаж'],
    ['4-pano-vastanie.webp', 'Пано за Априлското въстание в Батак'],
    ['5-statua-vitrina.webp', 'Статуя и витрина с вещи на батачани'],
    ['6-dano-sekiri.webp', 'Дръвник и секири от времето на въстанието'],
  ],
};
