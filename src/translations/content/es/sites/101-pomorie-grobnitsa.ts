import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El túmulo funerario de las afueras de Pomorie esconde una sala que parece una enorme seta de piedra. En medio se alza una columna hueca, y la bóveda se abre desde ella como un paraguas y baja hasta la pared redonda. La tumba es de época romana, seguramente de los siglos II–III, y no se conoce otra igual en los Balcanes. Se llega por un largo pasillo de obra que te lleva del campo al corazón del túmulo.',
    admission: '4 leva (2 €)',
    tips: 'El túmulo está unos kilómetros al oeste de la ciudad, junto a la carretera de Burgas. Dentro hace fresco y hay poca luz: espera un minuto a que se acostumbren los ojos.',
  },
  content: {
    heroSubtitle: 'Un árbol de piedra bajo un túmulo de hierba',
    fullDescription:
      'Por fuera es un montecillo en medio del campo por el que los coches pasan sin frenar. Por dentro, el pasillo te lleva a una sala redonda, y en su centro crece una columna que se derrama en el techo como un árbol de una sola copa. No sabemos a quién se le ocurrió. Seguro que tardó mucho en explicárselo a los albañiles.',
  },
};
