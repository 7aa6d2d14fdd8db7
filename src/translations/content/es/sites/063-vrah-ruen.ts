import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El Ruen es el pico más alto de la sierra de Osogovo y está justo en la frontera con Macedonia del Norte. Desde sus 2.251 metros se ven Rila, Pirin, Vitosha y lejanas cumbres macedonias. La cresta es redondeada y de hierba, fácil de andar, pero expuesta al viento y a la niebla, que llegan rápido. En julio hay en las laderas arándanos suficientes para llegar tarde a comer.',
    workingHours: 'Todo el año (verano para la subida)',
    admission: 'Gratis',
    tips: 'Sal del refugio Osogovo o del paraje Trite Buki. Lleva el documento de identidad, porque la cresta sigue la frontera.',
  },
  content: {
    heroSubtitle: 'Una cumbre, dos orillas del cielo',
    fullDescription:
      'El Ruen no se enseña enseguida. El camino pasa por bosques, luego por enebros y luego por algo que tomas por la cumbre y no lo es. Al final la montaña se acaba y empieza un cielo de dos países. La hierba es igual a los dos lados y el viento no tiene papeles. Tú lleva los tuyos. Y mete algo de abrigo, porque Osogovo se fabrica el tiempo a su gusto.',
  },
};
