import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Tras los altos muros de Arbanasi se esconden algunas de las casas e iglesias más ricas de los siglos XVI–XVIII. Los comerciantes del pueblo vendían ganado, seda y pieles hasta en Venecia y Rusia, y se hacían casas como fortalezas, con rejas, escondites y portones forrados de hierro. Por fuera, la iglesia de la Natividad parece un pajar; por dentro, las pinturas cubren cada pared y cada bóveda con miles de figuras.',
    workingHours: 'Todo el año',
    admission: 'Gratis (casas e iglesias con entrada)',
    tips: 'Entra al menos en la iglesia de la Natividad y en la casa de Konstantsaliev. El pueblo está a unos 4 km de Veliko Tarnovo, y desde sus últimas casas se ve todo Tsarevets.',
  },
  content: {
    heroSubtitle: 'Altos muros tras los que huele a rosas',
    fullDescription:
      'Desde la calle, Arbanasi calla: piedra, puerta, más piedra. El verdadero pueblo empieza dentro, con las fuentes, los techos tallados y los jardines. Los comerciantes de aquí sabían que la riqueza está más segura cuando no se ve. Hasta las iglesias son bajas y sencillas por fuera, y dentro no sabes adónde mirar primero.',
    history: [
      {
        title: 'Un regalo del sultán',
        text: 'La aldea de Arbanasi aparece en un documento con el que Solimán el Magnífico se la da a Rüstem Bajá, su futuro yerno. Para los vecinos resulta ser una buena noticia: pagan menos impuestos y pueden comerciar con más libertad.',
      },
      {
        title: 'Pieles, seda y caminos largos',
        year: 'Siglo XVII',
        text: 'Las caravanas de Arbanasi llegan a Italia, Hungría y Rusia. Vuelven con telas, libros y costumbres nuevas. Por eso en unas casas hay una habitación solo para escribir, y en otras, un baño propio.',
      },
      {
        title: 'La iglesia que crece con las pinturas',
        text: 'La Natividad la pintan distintas manos durante casi cien años. Entre los miles de figuras está la Rueda de la Vida: el joven sube, el hombre maduro está en lo más alto, el viejo baja. Nadie consigue pararla.',
      },
      {
        title: 'Las noches de los kardzhalíes',
        text: 'Bandas de salteadores atacan la aldea y la queman. Muchas familias se marchan y no vuelven. En las casas que quedaron en pie, las rejas y las puertas forradas de hierro aún enseñan de qué se protegía la gente.',
      },
      {
        title: 'Llama donde haya letrero',
        text: 'Las mejores casas e iglesias se han restaurado y están abiertas a las visitas. En las demás vive gente, así que no todas las puertas esconden un museo. Detrás de algunas solo se está haciendo dulce de rosas.',
      },
    ],
    relatedPeople: [
      {
        name: 'Rüstem Bajá',
        role: 'Gran visir (s. XVI)',
        connection:
          'Recibe la aldea del sultán y con eso, sin querer, ayuda a sus comerciantes a hacerse ricos.',
      },
      {
        name: 'La familia Konstantsaliev',
        role: 'Comerciantes (s. XVII–XIX)',
        connection:
          'Su casa es de las más grandes de la aldea y enseña cómo vive una familia rica de Arbanasi.',
      },
    ],
    nearbySites: [
      {
        name: 'La iglesia de la Natividad',
        distance: '400 m',
        description: 'Sencilla por fuera, infinita por dentro',
      },
      {
        name: 'La casa de los Konstantsaliev',
        distance: '350 m',
        description: 'Una habitación para cada momento del día',
      },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'Más pinturas bajo un techo de madera' },
      { distance: '2,9 km', description: 'La colina de los zares, enfrente' },
      { distance: '2,8 km', description: 'La fortaleza de los boyardos' },
    ],
    restaurants: [
      { name: 'Mehana “La puerta tiene oídos”', description: 'Cordero con arroz y espinacas' },
      { name: 'Fonda “Siete llaves para la despensa”', description: 'Asados en horno de barro' },
      { name: 'Pastelería “El buñuelo de seda”', description: 'Ligeros, con dulce de rosas' },
      {
        name: 'Casa rural “La rosa tras la tapia”',
        distance: '250 m',
        description: 'Un patio que no se ve desde fuera',
      },
    ],
    mission: {
      title: 'Misión: lo que esconde la puerta',
      description: 'Encuentra la diferencia entre la calle y la casa.',
      tasks: [
        { text: 'Recorre el patio de una casa museo y averigua cómo se cerraba la puerta' },
        { text: 'Fotografía una tapia de piedra con puerta de madera' },
        { text: 'Entra en una iglesia pintada y busca una escena que puedas contar sin palabras' },
        {
          text: 'Responde: ¿qué forma tiene la pintura de la vida humana?',
          quizQuestion: '¿Qué forma tiene la famosa pintura de la vida humana en la iglesia de la Natividad?',
          quizAnswer: 'Una rueda',
          quizHint: 'Un carro también lleva al menos dos.',
        },
      ],
      reward: { badge: 'Llavero de Arbanasi', title: 'Invitado tras la puerta alta' },
    },
    funFact:
      'El nombre de la aldea viene de la antigua palabra para los albaneses. Pero durante mucho tiempo sus comerciantes llevaban las cuentas en griego, cantaban en búlgaro y regateaban en todas las lenguas.',
    quiz: { answers: ['Una escalera', '', 'Un árbol', 'Un barco'] },
  },
  gallery: [
    { caption: 'Una casa de Arbanasi tras su alta tapia de piedra' },
    { caption: 'La pesada puerta tras la que empieza el verdadero Arbanasi' },
    { caption: 'La Natividad pintada en la pared de la iglesia' },
    { caption: 'Un banco bajo con cojines en la casa de un comerciante' },
  ],
};
