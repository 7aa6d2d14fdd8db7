import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El Museo de la Rosa huele ya desde la puerta, y no es perfume, sino vasijas centenarias de esencia de rosas. Para un kilo de esencia hacen falta más de tres toneladas de flor, cogida a mano antes de que suba el sol. Se ven los alambiques de cobre, los konkumi, los recipientes en los que la esencia viajaba a París, y el laboratorio donde se descubría la falsa. Las fotos de la recogida muestran a familias enteras en los rosales, y en el parque de delante florecen decenas de variedades. La esencia de Kazanlak sigue entrando en los perfumes más caros del mundo.',
    workingHours: 'Todos los días 09:00–17:00. En mayo y junio cierra más tarde.',
    admission: '6 leva (3 €). Visita guiada: 10 leva.',
    tips: 'Ven a finales de mayo o principios de junio: es la Fiesta de la Rosa, pero también cuando más gente hay. Pasea por el Rosarium y prueba el dulce de rosas.',
  },
  content: {
    heroSubtitle: 'Tres toneladas de pétalos en un frasquito',
    fullDescription:
      'La rosa se coge al alba, con los dedos fríos y espinas en las mangas, porque en cuanto aprieta el sol el aroma se va volando. El museo de Kazanlak habla de ese trabajo con prisas: cestas, alambiques de cobre, frasquitos y gente que reconocía la esencia auténtica con solo olerla. Fuera está el Rosarium. Si vienes en mayo, sigue tu nariz.',
  },
};
