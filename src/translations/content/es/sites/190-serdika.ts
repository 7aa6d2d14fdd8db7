import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '“Sérdica es mi Roma”: así, según la tradición, hablaba el emperador Constantino el Grande de la ciudad que hay bajo el centro de Sofía. Entre el metro y los ministerios caminas por una auténtica calle romana, con losas, canales, casas, baños y mosaicos de los siglos IV–VI. Se ve también cómo la gente de la Edad Media usó las mismas piedras. Por encima hay cúpulas de cristal, autobuses y gente con prisa.',
    workingHours: 'Todo el año (parte al aire libre)',
    admission: 'Gratis',
    tips: 'Entra por el paso subterráneo de la estación de metro Serdika: la parte abierta se ve a cualquier hora. San Jorge y Sveta Nedelya están a dos minutos.',
  },
  content: {
    heroSubtitle: 'Roma, a dos paradas de metro',
    fullDescription:
      'Si pierdes el metro en la estación Serdika, no te enfades: te espera una ciudad de hace dieciséis siglos. Entre las escaleras mecánicas hay una calle de losas enormes, casas con calefacción en el suelo y un mosaico que pisó alguien con unas sandalias seguramente muy limpias. Arriba, unos edificios con columnas custodian a gente importante. Abajo ya nadie tiene prisa.',
    history: [
      {
        title: 'Los serdi y el agua caliente',
        year: 'I milenio a. C.',
        text: 'La tribu tracia de los serdi elige un campo con manantiales minerales, y su nombre se queda en la ciudad. Cuando llegan los romanos, encuentran ya caliente lo más importante para unas buenas termas.',
      },
      {
        title: 'Un edicto para respirar',
        year: 'Año 311',
        text: 'El emperador Galerio, que hasta entonces persigue a los cristianos, permite su fe. El edicto se relaciona con Sérdica. Dos años antes del célebre Edicto de Milán, aquí alguien decide que rezar no es un delito.',
      },
      {
        title: 'La favorita de Constantino',
        year: 'Siglo IV',
        text: 'Constantino el Grande se aloja a menudo en la ciudad. Cuentan que la llamaba “mi Roma”. Luego, pese a todo, elige el Bósforo, y Sérdica tiene la oportunidad de convertirse en Sofía.',
      },
      {
        title: 'El metro excava, sale la historia',
        text: 'Los que construyen el metro topan con barrios enteros. Los arqueólogos trabajan día y noche, y los trenes los esperan. Hoy, camino del andén, pasas junto a una auténtica calle romana.',
      },
    ],
    relatedPeople: [
      {
        name: 'Constantino el Grande',
        role: 'Emperador romano (c. 272–337)',
        connection: 'Le gusta Sérdica y gobierna desde aquí un tiempo, antes de fundar su nueva capital.',
      },
      {
        name: 'El emperador Galerio',
        role: 'Soberano romano (murió en 311)',
        connection: 'Se relaciona con Sérdica su edicto, el que da a los cristianos derecho a rezar.',
      },
    ],
    nearbySites: [
      {
        name: 'La calle romana principal',
        distance: '0 m',
        description: 'Losas para carros y zapatillas infantiles',
      },
      { distance: '100 m', description: 'Una rotonda de ladrillo detrás de la Presidencia' },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'Una iglesia en una vieja encrucijada' },
      { distance: '400 m', description: 'Estrellas de seis puntas bajo una gran cúpula' },
      {
        name: 'Los baños minerales',
        distance: '350 m',
        description: 'El Museo de Sofía y fuentes de agua caliente',
      },
    ],
    restaurants: [
      { name: 'Restaurante “El tren a Roma llega tarde”', description: 'Pasta, pan redondo y sopa del día' },
      {
        name: 'Fonda “Una sandalia en el andén”',
        description: 'Tarator (sopa fría de yogur y pepino) en tres minutos',
      },
      {
        name: 'Café “La escalera mecánica baja al siglo cuarto”',
        description: 'Café para entre dos estaciones',
      },
      {
        name: 'Hotel “El decumano, segunda planta”',
        description: 'Centro, cortinas y dos mil años de silencio',
      },
    ],
    mission: {
      title: 'Misión: un billete para el año 311',
      description: 'Cruza la ciudad por su antigua calle.',
      tasks: [
        { text: 'Busca una losa romana más grande que tú cuando te sientas' },
        { text: 'Fotografía los restos de Sérdica al aire libre o bajo el cristal' },
        { text: 'Descubre un punto desde el que veas a la vez algo romano y algo de este siglo' },
        {
          text: 'Responde: ¿qué tribu dio nombre a la ciudad?',
          quizQuestion: '¿Qué tribu tracia dio nombre a Sérdica?',
          quizAnswer: 'Los serdi',
          quizHint: 'Quítale al nombre de la ciudad las dos últimas letras.',
        },
      ],
      reward: { badge: 'Sandalia de Sérdica', title: 'De viaje entre siglos' },
    },
    funFact:
      'Bajo los suelos de las casas ricas pasaba aire caliente. Sofía tenía calefacción mucho antes de tener recibos de la calefacción.',
    quiz: { answers: ['', 'Los odrisios', 'Los bessi', 'Los getas'] },
  },
  gallery: [
    { caption: 'Las calles de Sérdica, conservadas bajo la Sofía de hoy' },
    { caption: 'Un mosaico de una casa rica que pisó Roma' },
    { caption: 'El manantial caliente por el que la ciudad está justo aquí' },
  ],
};
