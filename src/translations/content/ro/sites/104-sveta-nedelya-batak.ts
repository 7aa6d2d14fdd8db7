import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Biserica Sveta Nedelya din Batak e ultimul adăpost al oamenilor din sat, în mai 1876. Zidurile ei de piatră rezistă zile la rând, iar cei dinăuntru sapă pământul cu mâinile, ca să găsească apă pentru copii. Pe pereți se văd și azi urme de gloanțe. E construită în 1813, în doar șaptezeci și cinci de zile, iar din 2011 cei căzuți aici sunt cinstiți ca sfinți.',
    admission: 'Cu bilet de la Muzeul de Istorie',
    tips: 'E mormânt și biserică în același timp, așa că telefoanele rămân în buzunar. Copiilor mai mici spune-le povestea dinainte, în cuvinte simple.',
  },
  content: {
    heroSubtitle: 'Acolo unde se vorbește din ochi',
    fullDescription:
      'Biserica Sveta Nedelya din Batak e mormântul celor care și-au căutat adăpost în ea în mai 1876. Se intră pe o ușă joasă și se iese încet. Înăuntru nu e nevoie de povestitor: pereții, găurile de gloanțe și osuarul ajung. Dacă ai copii cu tine, vorbiți afară, pe bancă. Spune-le adevărul în cuvinte simple, apoi spune-le că morții sunt ținuți minte pe nume.',
  },
};
