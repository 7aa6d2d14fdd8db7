import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Unos soldados que cavan una trinchera junto a Kazanlak en 1944 perforan la tierra y ven un jinete pintado. Así sale a la luz la tumba de finales del siglo IV antes de Cristo, con la pintura helenística mejor conservada de los Balcanes. En la cúpula un hombre y una mujer se cogen de la mano en su último banquete, y unos carros galopan sobre sus cabezas sin llegar a la meta. El original se guarda a temperatura constante y rara vez se abre, por eso al lado se construyó una copia exacta en la que se entra sin reparo. La UNESCO la incluye en su lista en 1979.',
    workingHours: '09:00–17:00 (todos los días)',
    admission: '6 leva (3 €). El original se abre pocas veces y con entrada aparte.',
    tips: 'Mira las manos de la pareja: su gesto es más hermoso que el oro. En el Valle de los Reyes Tracios, alrededor, hay más tumbas, entre ellas Golyama Kosmatka, la de Seutes III, a unos 10 km.',
  },
  content: {
    heroSubtitle: 'Una boda y un adiós bajo la misma cúpula',
    fullDescription:
      'La habitación más famosa de Kazanlak es más pequeña que la de un niño. Bajo su cúpula redonda, un noble tracio y su mujer están sentados frente a frente, cogidos de la mano, y sirvientas, músicas y caballos van hacia ellos. El pintor solo usó unos pocos colores, pero los rostros siguen vivos al cabo de veintitrés siglos. En la copia exacta, junto al original, puedes quedarte todo lo que quieras.',
  },
};
