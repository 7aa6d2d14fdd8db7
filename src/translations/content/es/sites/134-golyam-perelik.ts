import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El Golyam Perelik, con sus 2.191 metros, es el techo del Ródope y una de las pocas cumbres que no se entregan del todo. En lo más alto hay una instalación militar, así que los excursionistas paran un poco por debajo. La vista no pierde nada: bosques suaves, praderas y filas de montañas hasta el Egeo. Las laderas son redondeadas y largas, buenas para andar tranquilo y coger arándanos.',
    workingHours: 'Todo el año (verano para excursiones)',
    admission: 'Gratis',
    tips: 'Sal del refugio Perelik y sigue las marcas sin cruzar las vallas. En invierno la ruta es buena para raquetas de nieve.',
  },
  content: {
    heroSubtitle: 'Un techo que no deja pisar la coronilla',
    fullDescription:
      'El Golyam Perelik es el pico más alto del Ródope y el que menos presume de ello. No tiene punta afilada ni crestas dentadas, solo un largo lomo verde hasta los 2.191 metros. En la misma coronilla hay una instalación militar, así que el excursionista para más abajo y mira desde allí. No pierde nada. Las lomas se suceden hasta Grecia, y de los prados sube un olor a tomillo y a bocadillo olvidado.',
  },
};
