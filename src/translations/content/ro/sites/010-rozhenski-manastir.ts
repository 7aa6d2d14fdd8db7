import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Mănăstirea Rojen e cea mai mare din Pirin și stă singură pe o înălțime verde, printre piramidele de nisip. Rădăcinile ei sunt în Evul Mediu, iar înfățișarea de azi vine după incendii și după multă încăpățânare în a o ridica la loc. Biserica Nașterea Maicii Domnului păstrează o catapeteasmă sculptată, sticlă colorată și o icoană a Maicii Domnului socotită făcătoare de minuni. În curte, o viță bătrână face umbră.',
    admission: 'Gratuit',
    tips: 'Spre Melnik duce o potecă printre piramide, cam două ore de mers. Lângă mănăstire e și mormântul lui Iane Sandanski.',
  },
  content: {
    heroSubtitle: 'O mănăstire printre turnuri de nisip',
    fullDescription:
      'Drumul șerpuiește printre lame de nisip și se oprește dintr-odată la o poartă cu viță-de-vie. Mănăstirea Rojen e o cetate mică cu o curte mare: cerdacuri de lemn, umbră și o bancă pe care nimeni nu stă doar un minut. Călugării au ales bine: destul de departe de Melnik ca să fie liniște și destul de aproape ca vinul lui să ajungă până aici.',
  },
};
