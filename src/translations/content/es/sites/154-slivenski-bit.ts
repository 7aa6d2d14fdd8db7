import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Los maestros de Sliven que hacen fusiles y tejen paño de lana vivían en casas como esta. Bajo el alero ancho hay un taller, una despensa, una sala con bancos y cojines y una galería con vistas a las Piedras Azules. Las cosas están ordenadas por estaciones y costumbres, así que la visita recorre un año entero de la vida de la familia. Se ve bien también cómo la ciudad artesana pasa a ser la primera ciudad fabril del país.',
    admission: '3 leva / 1,50 leva estudiantes',
    tips: 'La fábrica textil de Dobri Zhelyazkov está a un corto paseo. Para el final deja el telesilla a Karandila, si el tiempo está claro.',
  },
  content: {
    heroSubtitle: 'Una casa donde se teje y se forja',
    fullDescription:
      'Sliven es ciudad de haiducos y artesanos, y en casa los dos se quitan los zapatos. Esta casa enseña la otra cara de las leyendas: quién amasa el pan, quién mece al niño, dónde se secan las hierbas y qué se hace si no llega el paño. Pasas de la habitación de invierno a la galería y notas cómo toda la casa giraba con el año.',
  },
};
