import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Junto a Belene, en la orilla del Danubio, los romanos tenían un pequeño fuerte con aduana llamado Dimum. Aquí se pagaban impuestos por todo lo que cruzaba la frontera, y los funcionarios anotaban las mercancías con no menos celo que los de hoy. Las excavaciones sacan muros, sellos y monedas de gente llegada de todo el imperio. Sobre los muros crece la hierba, y enfrente empieza la isla de Persin con sus aves.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'La parte excavada se recorre en un cuarto de hora. Combínala con el parque natural Persina, donde en primavera anidan los pelícanos ceñudos.',
  },
  content: {
    heroSubtitle: 'Una aduana en la que aún se para',
    fullDescription:
      'En la orilla del Danubio, en Belene, el funcionario de Roma contaba ánforas, esclavos, miel y trigo. Todas las barcas pagaban. Ahora el arancel es solo un poco de atención: un muro bajo, un suelo de piedra, vistas a una isla con pelícanos. En un cuarto de hora lo recorres todo. Después seguirás con ganas de mirar el agua.',
    history: [
      {
        title: 'La tribu de los dimenses',
        year: 'Antes de Roma',
        text: 'En la orilla vive una gente cuyo nombre quedará en el de la fortaleza. Pescan, llevan los caballos a pastar y conocen cada vado.',
      },
      {
        title: 'Frontera del imperio',
        year: 'Siglos I–IV',
        text: 'Un destacamento a caballo guarda la aduana. Por ella entran mercancías caras para el ejército, y el trigo de la llanura sale hacia el resto del mundo. Los funcionarios apuntan lo uno y lo otro.',
      },
      {
        title: 'Palas y pelícanos',
        year: 'Siglo XXI',
        text: 'Las excavaciones sacan a la luz muros, sellos y monedas de lugares lejanos. Enfrente, en la isla de Persin, vuelven los pelícanos ceñudos. Ellos no declaran su pescado.',
      },
    ],
    relatedPeople: [
      {
        name: 'El aduanero de Dimum',
        role: 'Funcionario de Roma',
        connection: 'Su letra no se ha conservado. Su desconfianza, seguro que sí.',
      },
    ],
    nearbySites: [
      { name: 'La muralla del fuerte', distance: '0 m', description: 'Muro bajo, cargo alto' },
      { name: 'La isla de Persin', distance: '1 km', description: 'Pantanos, aves y senderos prohibidos' },
    ],
    nearbyAttractions: [
      { distance: '23 km', description: 'La casa del Afortunado' },
      {
        name: 'La orilla del Danubio',
        distance: '200 m',
        description: 'Los bancos de arena cambian de sitio',
      },
    ],
    restaurants: [
      { name: 'Fonda “Nada que declarar”', description: 'Lucioperca frita hasta dorarse' },
      { name: 'Mehana “Aduana con guindilla”', distance: '600 m', description: 'Sopa del Danubio' },
      { name: 'Café “Un sello en la espuma”', description: 'Fuerte, corto, romano' },
      {
        name: 'Hotel “El pelícano con equipaje”',
        description: 'Habitaciones al río y una larga puesta de sol',
      },
    ],
    mission: {
      title: 'Misión: ¿algo que declarar?',
      description: 'Abre la mochila. El imperio quiere saber.',
      tasks: [
        { text: 'Anuncia por qué mercancía cobrarías aduana' },
        { text: 'Fotografía el muro con el Danubio' },
        { text: 'Encuentra un ave que cruce la frontera sin pagar' },
        {
          text: 'Di por qué se pagaba aquí',
          quizQuestion: '¿Qué recaudaban los funcionarios romanos en Dimum?',
          quizAnswer: 'Aranceles por las mercancías',
          quizHint: 'Los hay todavía en los aeropuertos.',
        },
      ],
      reward: { badge: 'Contrabandista honrado', title: 'Escribano de la frontera' },
    },
    funFact:
      'Por cada mercancía, el comerciante pagaba una parte de su precio. Por eso algunas barcas viajaban de noche, sin farol y con un pasajero muy callado. El contrabando es casi tan antiguo como la aduana.',
    quiz: {
      answers: ['Agua para los baños romanos', 'Caballos para el ejército', '', 'Pescado para el palacio'],
    },
  },
  gallery: [
    { caption: 'Los restos del fuerte de Dimum sobre la orilla del Danubio' },
    { caption: 'Un pelícano de la isla de Persin, invitado que no paga aduana' },
    { caption: 'Un ánfora: el aduanero contaba cada una que bajaba a la orilla' },
    { caption: 'Una barca en el Danubio, frontera de un imperio' },
  ],
};
