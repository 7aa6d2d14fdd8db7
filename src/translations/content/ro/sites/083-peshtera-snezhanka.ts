import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cea mai mică dintre peșterile vestite din Rodopi e și cea mai gingașă: formele ei albe seamănă cu o zăpadă care nu se topește. Snejanka, adică Albă-ca-Zăpada, e descoperită în 1961 lângă orașul Peshtera și are doar 145 de metri. În Sala Mare stă chiar ea, iar în jur imaginația găsește repede și piticii. Tavanul și pereții sclipesc la fiecare pas făcut cu lampa.',
    workingHours: '10:00–18:00 (vara), 10:00–16:00 (iarna)',
    admission: '4 leve (2 €)',
    tips: 'De la parcare până la intrare urci vreo 15 minute pe o alee umbrită. Înăuntru sunt 9 grade, așa că ia geci și pentru copii.',
  },
  content: {
    heroSubtitle: 'O iarnă lungă de o sută patruzeci și cinci de metri',
    fullDescription:
      'În fotografii, peștera Snejanka pare uriașă, dar de fapt e cât un tren. În schimb e împodobită ca de sărbătoare: draperii albe, coloane subțiri, forme ca de zahăr și pereți întregi care sclipesc. Una dintre ele seamănă cu o fată în rochie lungă. Piticii ți-i alegi tu. Afară poate fi august, înăuntru e mereu vremea potrivită pentru o geacă.',
  },
};
