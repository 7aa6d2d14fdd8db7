import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La galería de Dobrich tiene una debilidad poco común: el papel. Aquí no solo sirve para dibujar, es también material de esculturas, libros objeto y habitaciones enteras, creadas por artistas de muchos países. A su lado hay cuadros de Zlatyu Boyadzhiev, de Vladimir Dimitrov – el Maestro y de los pintores de Dobruja, que dedican al cielo tres cuartos del lienzo porque la llanura se lo permite.',
    workingHours: '09:00–17:00 (lun–vie)',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Cuando el papel se hace piedra',
    fullDescription:
      'Aquí una hoja de papel puede pesar como un armario, brillar, respirar o colgar del techo. La galería de Dobrich reúne obras de papel de todo el mundo y consigue sorprenderte con algo que tienes en la mano todos los días. En la otra planta, los pintores de Dobruja pintan cielo. Abajo les queda un poco de campo.',
  },
};
