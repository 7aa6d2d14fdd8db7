import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Des soldats qui creusent une tranchée près de Kazanlak, en 1944, percent la terre et voient un cavalier peint. C’est ainsi que paraît au jour le tombeau de la fin du IVe siècle avant J.-C., avec la peinture hellénistique la mieux conservée des Balkans. Sur la coupole, un homme et une femme se tiennent la main à leur dernier banquet, et des chars galopent au-dessus de leurs têtes sans atteindre le but. L’original est gardé à température constante et s’ouvre rarement, on a donc construit à côté une copie exacte où l’on entre sans gêne. L’UNESCO l’inscrit sur sa liste en 1979.',
    workingHours: '09:00–17:00 (tous les jours)',
    admission: '6 leva (3 €). L’original ouvre rarement, avec un billet à part.',
    tips: 'Regarde les mains du couple : leur geste est plus beau que l’or. Dans la Vallée des rois thraces, alentour, il y a d’autres tombeaux, dont Goliama Kosmatka, celui de Seuthès III, à environ 10 km.',
  },
  content: {
    heroSubtitle: 'Une noce et un adieu sous la même coupole',
    fullDescription:
      'La pièce la plus célèbre de Kazanlak est plus petite qu’une chambre d’enfant. Sous sa coupole ronde, un noble thrace et sa femme sont assis face à face, main dans la main, et des servantes, des musiciennes et des chevaux viennent vers eux. Le peintre n’a employé que quelques couleurs, mais les visages sont vivants après vingt-trois siècles. Dans la copie exacte, près de l’original, tu peux rester aussi longtemps que tu veux.',
  },
};
