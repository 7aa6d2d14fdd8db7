import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Loveci e capitala unui stat nevăzut, născocit și construit de Vasil Levski. De aici pleacă scrisorile, statutul și curierii comitetelor, iar muzeul din cartierul Varoșa îi păstrează sabia și documentele cu care lega sute de oameni într-o singură cauză. Cel mai tare simți tinerețea: Apostolul are treizeci și ceva de ani când plănuiește libertate pentru toate credințele și toate popoarele.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Capitala secretă de după porțile de lemn',
    fullDescription:
      'Dacă un jandarm otoman l-ar fi oprit în 1871 pe un om din Loveci cu întrebarea „Care e capitala?”, acela ar fi zis „Constantinopol” și ar fi zâmbit în sinea lui. Aici, după porțile din Varoșa, Vasil Levski pune la cale un stat de oameni care nu există încă. Muzeul îi păstrează sabia, hainele și scrisul. Uită-te la scris. E mărunt, strâns și nicio literă nu e de paradă.',
  },
};
