import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cel mai mare observator din Bulgaria privește cerul de la aproape 1.760 de metri, departe de luminile orașelor. Telescopul de doi metri de la Rojen lucrează din 1981 și a ajutat la descoperirea unor asteroizi cu nume bulgărești. Vizitatorii văd cupola, oglinda și pe oamenii pentru care noaptea e zi de lucru. După o oră aici, stelele nu mai par așezate la întâmplare.',
    workingHours: 'Prezentări: iunie–septembrie (zilnic), octombrie–mai (sâm–dum)',
    admission: '4 leve (2 €)',
    tips: 'Se intră doar cu prezentare, așa că întreabă întâi când e următoarea. Sus e răcoare și în iulie, ia o geacă.',
  },
  content: {
    heroSubtitle: 'Oameni care iau micul dejun seara',
    fullDescription:
      'La Rojen, ziua e pentru dormit, iar treaba începe când răsar stelele. Cupola se deschide, oglinda de doi metri strânge lumină pornită înainte să existe telefoane, iar uneori și înainte să existe oameni. Vizitatorii vin pe lumină și văd mașinăria uriașă odihnindu-se. Atunci poți întreba orice. Astronomii sunt obișnuiți cu întrebări fără sfârșit.',
  },
};
