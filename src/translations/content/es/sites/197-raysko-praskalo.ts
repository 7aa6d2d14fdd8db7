import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Un paraíso con la ducha más ruidosa de la montaña',
    fullDescription:
      'Bajo las paredes del sur del pico Botev, el agua llega al borde de la roca y sencillamente sigue. Cae más de ciento veinte metros, se deshace en un arco y salpica a quien presumía de no haber sudado. Raysko Praskalo, el Surtidor del Paraíso, es la cascada permanente más alta de Bulgaria. A su lado están el refugio Ray, “Paraíso”, y la reserva Dzhendema, que quiere decir “Infierno”. Elige mesa.',
  },
};
