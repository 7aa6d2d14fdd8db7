import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Alrededor del Jinete de Madara hay todo un mundo que los que tienen prisa se pierden. Bajo las rocas está la Gran Cueva, donde los tracios veneraban a las ninfas, y cerca se distinguen una villa romana, un templo pagano, iglesias y celdas de ermitaños. Por unas escaleras de piedra empinadas se sale a la meseta, y allí están los muros de una fortaleza y la vista hasta Pliska. La acústica de la cueva es magnífica y a veces hay conciertos.',
    admission: 'Con la entrada del Jinete de Madara',
  },
  content: {
    heroSubtitle: 'La roca en la que todos rezan',
    fullDescription:
      'La mayoría hace una foto al Jinete de Madara y se va. Quédate. A pocos minutos a pie está la Gran Cueva, donde los tracios buscaban ninfas, los romanos tenían una finca al lado y los búlgaros hacían sacrificios al dios del cielo. Luego vienen los monjes y excavan celdas.',
  },
};
