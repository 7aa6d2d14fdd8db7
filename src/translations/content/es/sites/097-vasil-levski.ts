import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vasil Levski nace en Karlovo el 18 de julio de 1837, en una casita con parra y galería de madera. Las habitaciones son modestas: un hogar, una mesa baja, vasijas de cobre y el taller donde su padre, tintorero, mezclaba colores. En la capilla junto al museo se guarda un mechón de su pelo. El Apóstol pasó años lejos de estas habitaciones, pero es aquí donde mejor se entiende de dónde sacó la paciencia.',
    admission: '6 leva (3 €)',
    tips: 'Entra primero en la casa natal y después en la sala de los documentos. El museo histórico y las casas antiguas de Karlovo están a unos minutos a pie.',
  },
  content: {
    heroSubtitle: 'La casa baja de un hombre grande',
    fullDescription:
      'Uno espera que la casa natal del Apóstol sea más grande. Pero es baja, con galería, taller de tintorero y un patio donde cinco niños difícilmente podrían esconderse. El museo de al lado cuenta todo el camino, de la sotana de diácono a la horca de Sofía. Y en la capilla se guarda un mechón de pelo, cortado el día en que Levski decide que no seguirá siendo monje.',
  },
};
