import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pazardzhik es desde hace siglos ciudad de ferias, y su museo está ordenado como un buen mercado: un poco de todo y siempre con historia. Las figurillas prehistóricas de los montículos cercanos tienen miles de años, y a su lado hay bridas tracias, cotas de malla y género de las tiendas. El museo se funda ya en 1911 y es de los más antiguos del país. Su colección etnográfica está en una casa cercana de fachada pintada.',
    admission: '4 leva (2 €)',
    tips: 'No te pierdas la exposición etnográfica en la casa de Nikolaki Hristovich, una de las más bonitas de la ciudad.',
  },
  content: {
    heroSubtitle: 'Un mercado abierto desde hace ocho mil años',
    fullDescription:
      'El nombre de la ciudad significa “pequeño mercado”, y el museo se porta como tal. Junto a una diosa de barro hay una brida, una balanza, un delantal tejido y una cota de malla. Cada fila es un puesto distinto, solo que nadie grita y no se puede regatear. Elige una cosa y quédate con ella. Te contará el resto.',
    history: [
      {
        title: 'A orillas del Maritsa',
        year: 'Hace 8.000 años',
        text: 'Los primeros agricultores construyen casas de estacas y barro. Las casas ardían, y luego la gente construía otra vez encima. Así nacen los montículos que hoy ves desde el tren.',
      },
      {
        title: 'La feria',
        year: 'Siglos XV–XIX',
        text: 'La ciudad está en el camino a Constantinopla, y la gente para. Se vende arroz, hierro, pieles y noticias. Las noticias son las que llegan más lejos. También llega lejos Konstantín Velíchkov, un chico de aquí que acaba siendo escritor, pintor y ministro.',
      },
      {
        title: 'Uno de los primeros museos',
        text: 'Maestros y vecinos empiezan a recoger antigüedades de los campos y los desvanes. Así consigue Pazardzhik uno de los museos más tempranos del país.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikolaki Hristovich',
        role: 'Comerciante y donante (s. XIX)',
        connection: 'Se construye una casa con tal fachada que hoy la propia casa es pieza de museo.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'La casa pintada por dentro' },
      { description: 'Un jardín de nogal dentro de una iglesia' },
      {
        name: 'La casa de Nikolaki Hristovich',
        distance: '300 m',
        description: 'Una fachada amarillenta que sonríe',
      },
    ],
    nearbyAttractions: [{ distance: '45 km', description: 'La pradera donde se decide el levantamiento' }],
    restaurants: [
      { name: 'Fonda “El mercado pequeño es grande”', description: 'Guisos con arroz de la llanura' },
      {
        name: 'Asador “La cota de malla me aprieta”',
        distance: '200 m',
        description: 'Almuerzo para caballeros en reposo',
      },
      { name: 'Café “Diosa de barro, taza de porcelana”', description: 'Un dulce sin peinado' },
      {
        name: 'Hotel “El último puesto”',
        distance: '500 m',
        description: 'Cierran las persianas, no la puerta',
      },
    ],
    mission: {
      title: 'Misión: de compras sin dinero',
      description: 'Puedes elegir una sola cosa. Llevártela, no.',
      tasks: [
        { text: 'Elige un objeto y explica por qué alguien daría una oveja por él' },
        { text: 'Fotografía una figurilla prehistórica' },
        { text: 'Encuentra dos objetos separados por al menos mil años' },
        {
          text: 'Traduce el antiguo nombre de la ciudad',
          quizQuestion: '¿Qué significa el nombre “Tatar Pazardzhik”?',
          quizAnswer: 'Pequeño mercado tártaro',
          quizHint: 'Un mercado, solo que en diminutivo.',
        },
      ],
      reward: { badge: 'Comerciante de maravillas', title: 'Cliente de hace ocho milenios' },
    },
    funFact:
      'Las figurillas prehistóricas muchas veces no tienen cara, pero sí peinado, cinturón y ropa de colores. Hace ocho milenios la moda ya era importante, y los rasgos podían esperar.',
    quiz: { answers: ['Gran torre tártara', '', 'Puente de los tártaros', 'Río tártaro'] },
  },
  gallery: [
    { caption: 'Casco de un guerrero en las vitrinas del museo de Pazardzhik' },
    { caption: 'Delantal tejido de los pueblos de la llanura tracia' },
    { caption: 'Vasija de barro hecha mucho antes que la ciudad y su mercado' },
  ],
};
