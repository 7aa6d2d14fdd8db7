import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cactus más altos que una persona crecen al aire libre sobre el mar de Balchik, como si alguien se hubiera equivocado de continente. El jardín es de la Universidad de Sofía y existe desde 1955 en las terrazas que rodean el palacio de la reina María. Tiene más de tres mil especies de plantas, paseos de rosas, un jardín acuático y viejos árboles traídos de tierras lejanas. En mayo florecen los tulipanes y los lirios, y en otoño los paseos se vuelven de oro.',
    workingHours: '08:00–20:00 (verano), 08:30–17:00 (invierno)',
    admission: 'Incluida en la entrada del Palacio',
  },
  content: {
    heroSubtitle: 'Cactus con mejores vistas que las nuestras',
    fullDescription:
      'Aquí puedes cruzar cuatro continentes sin enseñar el pasaporte. México está en la terraza soleada, China a la sombra, y el Mediterráneo perfuma las escaleras. Los letreros llevan nombres en latín, pero las plantas no se enfadan si las llamas “esa de la cola”. Eso sí, al cactus no le preguntes con el dedo.',
  },
};
