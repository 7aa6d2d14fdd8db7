import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vestita picătură de Troian se naște când smalțul curge pe vasul ud, iar meșterul îl lasă în drumul lui. Muzeul din Troian te lămurește despre asta și despre încă vreo zece meșteșuguri: olărit, sculptură în lemn, fierărie, țesut, pielărie. Lucrurile sunt așezate așa încât să vezi drumul de la bulgărele de lut la ulciorul de nuntă. Unele farfurii vechi parcă sunt făcute săptămâna trecută.',
    admission: '3 leve (1,50 €)',
    tips: 'Cumpără un castron dintr-un atelier din oraș, nu de la tarabă: meșterii semnează dedesubt. Muzeul e în piața mare, lângă râu.',
  },
  content: {
    heroSubtitle: 'Orașul care a lăsat picătura să cadă',
    fullDescription:
      'Modelul de Troian e o greșeală de care s-au îndrăgostit toți: smalțul curge, meșterul nu-l oprește și castronul iese mai frumos. La muzeu vezi cum lutul, lemnul, lâna și fierul trec prin mâinile cuiva și ies lucruri. Uită-te la mâinile din fotografii. Sunt cea mai veche unealtă de aici.',
  },
};
