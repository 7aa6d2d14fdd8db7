import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vasil Levski se naște la Karlovo pe 18 iulie 1837, într-o casă mică, cu viță și cerdac de lemn. Odăile sunt modeste: vatră, masă joasă, vase de aramă și atelierul în care tatăl lui, boiangiu, amesteca vopsele. În paraclisul de lângă muzeu se păstrează o șuviță din părul lui. Apostolul lipsește din odăile astea cu anii, dar aici se înțelege cel mai ușor de unde și-a luat răbdarea.',
    admission: '6 leve (3 €)',
    tips: 'Intră întâi în casa în care s-a născut, apoi în sala cu documente. Muzeul de istorie și casele vechi din Karlovo sunt la câteva minute de mers.',
  },
  content: {
    heroSubtitle: 'Casa joasă a unui om mare',
    fullDescription:
      'Te aștepți ca locul unde s-a născut Apostolul să fie mai mare. Dar casa e joasă, cu cerdac, boiangerie și o curte în care cinci copii cu greu s-ar fi ascuns. Muzeul de lângă ea povestește tot drumul: de la rasa de diacon la spânzurătoarea din Sofia. Iar în paraclis se păstrează o șuviță de păr, tăiată în ziua în care Levski hotărăște că nu va rămâne călugăr.',
  },
};
