import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stepan Hindliyan comercia con la India y se construye una casa cuyas paredes hablan de viajes. Venecia, Constantinopla y otros puertos lejanos están pintados en las habitaciones, y en el salón hay una fuente de mármol que un día daba agua de rosas. La casa, en el casco antiguo, es de la primera mitad del siglo XIX y una de las pocas con verdadero baño propio. El techo del salón es una estrella.',
    admission: '6 leva (3 €)',
    tips: 'Ponte junto a la fuente e imagina las rosas. La entrada combinada para varias casas del casco antiguo sale mejor que las sueltas.',
  },
  content: {
    heroSubtitle: 'Una fuente de agua de rosas en el salón',
    fullDescription:
      'El comerciante Stepan Hindliyan navegó hasta la India y quería acordarse todos los días. Por eso en su casa hay ciudades en las paredes, una fuente de mármol de la que goteaba agua de rosas y un baño de suelo caliente. Las habitaciones huelen a cera y a madera vieja. En cuanto cruzas el umbral, dejas de visitar y empiezas a elegir dónde te tomarías el té.',
  },
};
