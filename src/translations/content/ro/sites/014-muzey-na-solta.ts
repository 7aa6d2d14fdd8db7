import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La Pomorie, sarea se naște din soare, vânt și răbdare, iar muzeul acesta îți arată cum. E chiar lângă lac, unde încă lucrează bazinele puțin adânci în care apa mării se îngroașă după vechiul obicei din Anhialo. Înăuntru sunt unelte, documente și fotografii cu sărari, iar afară, vagonete de lemn și grămăjoare albe, de pipăit și de gustat.',
    workingHours: '09:00–19:00 (vara), 08:00–16:00 (iarna)',
    admission: '5 leve (2,50 €) / 2 leve (1 €) copii',
  },
  content: {
    heroSubtitle: 'Marea trece, sarea rămâne',
    fullDescription:
      'Un pumn de apă de mare pare gol. Lasă-l la soare și pe fund rămâne o urmă albă: asta e toată taina orașului Pomorie. Muzeul arată cum a trăit orașul din taina asta mii de ani: cu greble de lemn, bazine puțin adânci, un vânt tăcut și oameni care recunosc ploaia după miros.',
  },
};
