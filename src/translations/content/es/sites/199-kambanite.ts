import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Cien países, ordenados por su tañido',
    fullDescription:
      'En una colina junto a Sofía cuelgan campanas de todo el mundo: gordas, finas, graciosas, solemnes, una casi como una olla, otra como un tulipán. Las enviaron países que no siempre se entienden entre sí. Pero aquí sale una conversación. Cuatro altas columnas de hormigón las reúnen, el viento pasa entre ellas y los niños corren de Japón a Brasil en ocho segundos.',
  },
};
