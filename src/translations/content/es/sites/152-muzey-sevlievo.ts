import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sevlievo guarda su historia en la vieja escuela de Hadzhi Stoyan, construida en los años cuarenta del siglo XIX. Bajo sus vigas gruesas hay hallazgos de la fortaleza de Hotalich, herramientas de artesanos y recuerdos del levantamiento, que la comarca paga con decenas de ahorcados y desterrados. También se ve bien cómo una ciudad de curtidores y cultivadores de calabazas se convierte en ciudad de fábricas.',
    admission: '3 leva / 1,50 leva reducida',
    tips: 'La torre del reloj es del siglo XVIII y está a pocos minutos a pie. Si vas a la fortaleza de Hotalich, pregunta en el museo: saben qué camino está seco.',
  },
  content: {
    heroSubtitle: 'Una escuela que aún no ha tocado la campana',
    fullDescription:
      'El museo de Sevlievo ocupa la vieja escuela de Hadzhi Stoyan, con vigas gruesas como búfalos. La ciudad fue maestra en pieles y calabazas, y después en grifos y lavabos, y no ve en ello contradicción alguna. Aquí encontrarás una joya medieval al lado de un fusil de rebelde. Pregunta en el museo cuál de las dos cosas es más peligrosa.',
  },
};
