import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Hasta 1951 Gotse Delchev se llama Nevrokop, y el museo recuerda la ciudad con los dos nombres. El relato empieza en la romana Nicópolis ad Nestum, cuyas ruinas están a pocos kilómetros, y llega a las ferias, los oficios y las luchas por la libertad de finales del siglo XIX. Tienen un lugar propio las campanillas y los cencerros: por su sonido reconocían los pastores su rebaño en la niebla.',
    admission: '3 leva (1,50 €)',
    tips: 'Sigue hasta las ruinas de Nicópolis ad Nestum, en Garmen, a unos diez minutos en coche. Desde allí la carretera lleva a Leshten y Kovachevitsa.',
  },
  content: {
    heroSubtitle: 'Ciudad de cencerros, ferias y dos nombres',
    fullDescription:
      'Una oveja con un buen cencerro no puede sorprender a nadie. En el museo de Gotse Delchev sabrás por qué los pastores elegían los sonidos como para una orquesta y verás de dónde salía el bullicio de la famosa feria de Nevrokop. Entre el cobre, las telas y las fotos está la gente que no solo quería comerciar, también ser libre.',
    history: [
      {
        title: 'La ciudad de la victoria junto al Mesta',
        year: 'Siglo II',
        text: 'El emperador Trajano funda Nicópolis ad Nestum junto al camino del Egeo. Dentro de las murallas hay calles, termas y casas ricas. Las ruinas están a solo unos kilómetros y siguen dando trabajo a los arqueólogos.',
      },
      {
        title: 'La feria se oye de lejos',
        text: 'A Nevrokop llegan comerciantes de ciudades lejanas. Huele a cuero, a pimentón y a cuchillos nuevos, y los cencerros se eligen de oído. Quienes los hacen tienen calle propia, y suena de la mañana a la noche.',
      },
      {
        title: 'El maestro de la cartera pesada',
        text: 'Gotse Delchev recorre los pueblos, organiza partidas y convence a la gente de que se prepare. Muere cerca del pueblo de Banitsa poco antes de Ilinden. No nació aquí, pero décadas después la ciudad toma su nombre.',
      },
      {
        title: 'Los cencerros callan un momento',
        year: 'Octubre de 1912',
        text: 'La guerra de los Balcanes trae la libertad a Nevrokop. Insurrectos y soldados entran por las calles, y la gente los recibe con pan y banderas.',
      },
      {
        title: 'Un nombre nuevo en el mapa viejo',
        text: 'Nevrokop pasa a llamarse Gotse Delchev. Algunos feriantes con experiencia siguen diciendo sin más: “Estoy en Nevrokop”. En el museo pueden enseñarte por qué las dos respuestas son correctas.',
      },
    ],
    relatedPeople: [
      {
        role: 'Revolucionario (1872–1903)',
        quote: '“Yo entiendo el mundo únicamente como un campo en el que los pueblos compiten en cultura”.',
        connection: 'La ciudad lleva su nombre. Recorre esta comarca y prepara a la gente para la lucha.',
      },
      {
        name: 'El emperador Trajano',
        role: 'Soberano de Roma (98–117)',
        connection: 'Funda la ciudad antigua cuyos hallazgos están en el museo.',
      },
    ],
    nearbySites: [
      {
        name: 'La sala de los cencerros',
        distance: '0 m',
        description: 'Adivina cuál es para la oveja más grande',
      },
      { name: 'El casco antiguo', distance: '200 m', description: 'Calles de artesanos y puertas pesadas' },
    ],
    nearbyAttractions: [
      { name: 'Nicópolis ad Nestum', distance: '9 km', description: 'Una ciudad romana junto a Garmen' },
      { distance: '14 km', description: 'Casas de piedra con vistas al Pirin' },
    ],
    restaurants: [
      { name: 'Mehana “La oveja lleva el ritmo”', description: 'Alubias al horno y yogur' },
      { name: 'Fonda “El cencerro antes de la sopa”', description: 'Lo haces sonar y te sientas' },
      { name: 'Pastelería “Se acabó la feria”', description: 'Delicias turcas de consuelo' },
      {
        name: 'Casa rural “Niebla en do mayor”',
        distance: '350 m',
        description: 'Te despiertan con partitura',
      },
    ],
    mission: {
      title: 'Misión: un rebaño en la niebla',
      description: 'Encuentra la ciudad con los oídos antes de verla con los ojos.',
      tasks: [
        { text: 'Busca los cencerros y elige el que oirías desde más lejos' },
        { text: 'Fotografía el edificio del museo' },
        { text: 'Encuentra un objeto que comprarías en la vieja feria' },
        {
          text: 'Responde: ¿en qué reconoce el pastor a su rebaño en la niebla?',
          quizQuestion: '¿En qué reconocen los pastores a su rebaño cuando hay niebla espesa?',
          quizAnswer: 'En los cencerros',
          quizHint: 'Los más pequeños cuelgan también de los trineos de Navidad.',
        },
      ],
      reward: { badge: 'Cencerro de Nevrokop', title: 'Maestría del sonido suave' },
    },
    funFact:
      'Un buen cencerrero hace una orquesta entera. El pastor reparte voces distintas por el rebaño y lo escucha como el capitán escucha su motor.',
    quiz: { answers: ['En el olor', 'En el color', 'En la luz'] },
  },
  gallery: [
    { caption: 'Casas antiguas en el casco viejo de Gotse Delchev' },
    { caption: 'Tres cencerros con tres voces: así se ordena un rebaño' },
    { caption: 'Un rebaño en la niebla de la mañana, que el pastor reconoce por el sonido' },
    { caption: 'Las ruinas de la Nicópolis ad Nestum romana, junto a Garmen' },
  ],
};
