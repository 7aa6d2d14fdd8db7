import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Karlovo e bogat încă dinainte de Eliberare, iar muzeul lui e așezat într-o școală veche, construită din banii câștigați cu găitanul. Aici vezi cum lâna se făcea un șnur negru și subțire care tivea hainele din tot imperiul. Lângă mașinile de împletit sunt cazane pentru ulei de trandafiri, vase de aramă și costume din Valea Trandafirilor. O încăpere e despre 1877, cea mai grea vară a orașului.',
    admission: '3 leve (1,50 €)',
    tips: 'Muzeul Levski e la vreo zece minute de mers. Întreabă de găitanul din Karlovo și cum o singură mașină a înlocuit zeci de mâini.',
  },
  content: {
    heroSubtitle: 'Un șnur negru care îmbracă un imperiu',
    fullDescription:
      'Găitanul e subțire, negru și la prima vedere plictisitor, până afli că a construit jumătate din Karlovo. Cu el se tiveau haine din Bosnia până în Anatolia. Mașinile țăcăneau lângă râu, negustorii numărau baloturi, iar din bani ridicau case și școli. Muzeul adună șnurul, trandafirii și vara după care orașul tace multă vreme.',
  },
};
