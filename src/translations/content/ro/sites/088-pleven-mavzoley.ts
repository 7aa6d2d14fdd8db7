import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Paraclisul din centrul orașului Pleven e o mulțumire de piatră pentru cei căzuți aici în 1877. În criptă se odihnesc oasele unor ostași ruși și români, cei mai mulți fără nume. E construit între 1903 și 1907, cu donații din toată țara. Picturile sunt calde și vii, iar jos, lângă sarcofag, e răcoare și liniște deplină.',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Liniște în mijlocul pieței mari',
    fullDescription:
      'Mausoleul e mic pentru piața lui și tocmai de aceea nu poți trece pe lângă el. Dungi roșii și albe, o intrare întunecată, câteva trepte în jos și dintr-odată orașul amuțește. Aici se odihnesc oasele unor soldați căzuți în luptele pentru Plevna din 1877, departe de casele lor. Intră fără grabă, chiar dacă ai doar cinci minute.',
  },
};
