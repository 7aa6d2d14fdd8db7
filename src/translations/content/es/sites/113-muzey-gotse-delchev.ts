import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Hasta 1951 Gotse Delchev se llama Nevrokop, y el museo recuerda la ciudad con los dos nombres. El relato empieza en la romana Nicópolis ad Nestum, cuyas ruinas están a pocos kilómetros, y llega a las ferias, los oficios y las luchas por la libertad de finales del siglo XIX. Tienen un lugar propio las campanillas y los cencerros: por su sonido reconocían los pastores su rebaño en la niebla.',
    admission: '3 leva (1,50 €)',
    tips: 'Sigue hasta las ruinas de Nicópolis ad Nestum, en Garmen, a unos diez minutos en coche. Desde allí la carretera lleva a Leshten y Kovachevitsa.',
  },
  content: {
    heroSubtitle: 'Ciudad de cencerros, ferias y dos nombres',
    fullDescription:
      'Una oveja con un buen cencerro no puede sorprender a nadie. En el museo de Gotse Delchev sabrás por qué los pastores elegían los sonidos como para una orquesta y verás de dónde salía el bullicio de la famosa feria de Nevrokop. Entre el cobre, las telas y las fotos está la gente que no solo quería comerciar, también ser libre.',
  },
};
