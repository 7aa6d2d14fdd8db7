import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La Todorka se alza justo encima de Bansko, y los esquiadores bajan por sus laderas sin saber que tiene su propia leyenda. Cuentan de una muchacha que prefirió la montaña a la desgracia y dio nombre al pico. Mide 2.746 m, es más tranquilo que su vecino Vihren, y desde la cresta se ven lagos a los dos lados.',
    workingHours: 'Todo el año (verano para la subida)',
    admission: 'Telesilla: 20 leva (10 €) ida y vuelta',
    tips: 'El acceso más corto es por la zona de esquí, cuando funciona el telesilla. El último tramo va por canchales, así que lleva calzado de suela dura.',
  },
  content: {
    heroSubtitle: 'Una muchacha con vestido de granito',
    fullDescription:
      'El Vihren es el vecino blanco y la Todorka, la gris: aquí acaba el mármol y empieza el granito. Desde los hoteles de Bansko es la primera que ves, con pistas en la falda y piedras en los hombros. Mide 2.746 metros. Arriba no hay telesilla ni quiosco, solo viento y dos laguitos que los lugareños llaman sus ojos.',
  },
};
