import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La pequeña Uhlovitsa, sobre Mogilitsa, guarda corales de piedra que crecen hacia arriba, de lado y por donde se les ocurre. La cueva es corta, pero al fondo tiene una cascada de piedra blanca inmóvil y unos laguitos que se llenan en primavera. A la entrada se sube por una escalera metálica empinada que ya es una aventura. El nombre viene seguramente de los búhos que la habitaron.',
    workingHours: '10:00–17:00 (verano), 10:00–15:00 (invierno)',
    admission: '5 leva (2,50 €)',
    tips: 'No subas con bolsos ni carritos: la escalera pide las manos libres. En Mogilitsa está también el konak de Agush, una gran hacienda del siglo XIX.',
  },
  content: {
    heroSubtitle: 'Un arrecife de coral sin un solo pez',
    fullDescription:
      'A Uhlovitsa subes por una escalera y luego bajas hasta los corales. No son de verdad, pero nadie se ha acordado de decírselo: se entrelazan como un arrecife sobre el que en cualquier momento pasará un pez. Al final espera una cascada blanca de piedra que se paró hace milenios y aún no ha seguido. La cueva es pequeña, pero no deja sitio libre para aburrirse.',
  },
};
