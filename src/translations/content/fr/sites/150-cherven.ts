import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La tour à trois étages de Tcherven est presque intacte depuis le XIVe siècle, et c’est d’après elle qu’on a restauré d’autres tours bulgares. La forteresse occupe un rocher entouré par le Tcherni Lom et fut une ville riche, avec un métropolite, des forges et des rues de pierre. Après 1388, la vie descend peu à peu dans le village d’aujourd’hui. La montée par les marches est longue, mais à chaque pause il y a une nouvelle vue.',
    workingHours: '09:00–18:00 (avril–octobre)',
    admission: '4 leva (2 €)',
    tips: 'Prends de l’eau et un chapeau, il n’y a pas d’ombre en haut. Avec Ivanovo et Bassarbovo, cela fait une magnifique journée dans la vallée du Roussenski Lom.',
  },
  content: {
    heroSubtitle: 'Une ville de pierre au-dessus des méandres du Lom',
    fullDescription:
      'Les marches de Tcherven sont nombreuses, et chacune a son avis sur ta forme. Mais en haut t’attend toute une ville sans toits : des rues larges comme un âne chargé, des fondations d’églises, un palais et une tour, la seule à avoir refusé de tomber. Sous le rocher, le Tcherni Lom fait méandre sur méandre. Tu comprends pourquoi boyards et évêques ont choisi de vivre en hauteur, et pourquoi l’eau leur coûtait si cher.',
  },
};
