import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La primera cueva de Bulgaria acondicionada para visitantes lleva el nombre del maestro e insurrecto Bacho Kiro. Mide más de tres kilómetros y medio, y el recorrido pasa por pasillos estrechos y salas de una altura inesperada. Su verdadera fama es otra: un diente y unos huesos hallados junto a la entrada demuestran que gente como nosotros vivió aquí hace más de 45.000 años, de la más antigua de Europa.',
    workingHours: '09:00–18:00 (verano), 10:00–16:00 (invierno)',
    admission: '5 leva (2,50 €) / menores de 7 años gratis',
    tips: 'El recorrido corto sirve también para niños pequeños. Lleva algo de abrigo: dentro hace fresco y los escalones están húmedos.',
  },
  content: {
    heroSubtitle: 'Aquí alguien llevaba un diente de oso al cuello',
    fullDescription:
      'Hace cuarenta y cinco mil años, la entrada de esta cueva era una casa estupenda: agua cerca, suelo seco y vistas a toda la caza del desfiladero. La gente hacía cuchillas, curtía pieles y se fabricaba adornos, como todo el que quiere tener buen aspecto. El resto es un largo laberinto de piedra.',
  },
};
