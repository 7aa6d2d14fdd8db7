import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Soldații care sapă o tranșee lângă Kazanlâk, în 1944, străpung pământul și văd un călăreț pictat. Așa iese la lumină mormântul de la sfârșitul secolului al IV-lea înainte de Hristos, cu cea mai bine păstrată pictură elenistică din Balcani. Pe cupolă, un bărbat și o femeie se țin de mână la ultimul lor ospăț, iar deasupra capetelor le gonesc care de luptă, fără să ajungă la țintă. Originalul e ținut la temperatură constantă și se deschide rar, de aceea lângă el e construită o copie exactă, în care intri fără grijă. UNESCO îl primește în lista sa în 1979.',
    workingHours: '09:00–17:00 (zilnic)',
    admission: '6 leve (3 €). Originalul se deschide rar, cu bilet separat.',
    tips: 'Uită-te la mâinile perechii: gestul lor e mai frumos decât aurul. În jur, în Valea Regilor Traci, mai sunt morminte, printre ele Goliama Kosmatka al lui Seuthes al III-lea, la vreo 10 km.',
  },
  content: {
    heroSubtitle: 'Nuntă și rămas-bun sub aceeași cupolă',
    fullDescription:
      'Cea mai vestită cameră din Kazanlâk e mai mică decât una de copii. Sub cupola ei rotundă, un nobil trac și soția lui stau față în față, ținându-se de mână, iar spre ei vin slujnice, muzicanți și cai. Pictorul a lucrat doar cu câteva culori, dar chipurile sunt vii și după douăzeci și trei de veacuri. În copia exactă de lângă original poți rămâne cât vrei.',
  },
};
