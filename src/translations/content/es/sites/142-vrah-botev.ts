import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El pico Bótev es el punto más alto de Stara Planina, y en un día claro la vista va de la llanura del Danubio a Rila y el Ródope. Su antiguo nombre es Yumrukchal; el nuevo lo lleva desde 1950. A 2.376 metros hay una estación meteorológica cuyo personal pasa el invierno en las nubes, y una torre que se ve desde toda Tracia. Bajo los cortados del sur cae la cascada Raysko Praskalo.',
    workingHours: 'Todo el año (junio–septiembre para la subida)',
    admission: 'Gratis',
    tips: 'Desde el refugio Ray hay unas 3 horas por una ladera empinada, con tramos asegurados. La niebla llega en minutos: sigue las marcas de invierno y no vayas por tu cuenta.',
  },
  content: {
    heroSubtitle: 'Un pico con dos caras y una antena',
    fullDescription:
      'El pico Bótev mide 2.376 metros y tiene la costumbre de desaparecer en una nube justo cuando sacas el bocadillo. Pero con tiempo claro recibes media Bulgaria de una vez: la llanura hasta el Danubio por un lado, Tracia y el Ródope por el otro. Por el norte la ladera es de hierba y paciente; por el sur las paredes caen a plomo. Luego vuelve la niebla y la antena se queda otra vez sola.',
    history: [
      {
        title: 'El rey quiere verlo todo',
        year: '181 a. C.',
        text: 'Filipo V de Macedonia sube al Hemo porque ha oído que desde arriba se ven dos mares, el Danubio y los Alpes. Baja tras la niebla y el frío. Para que la gente no se ría, no dice lo que no ha visto. Puede que fuera justo aquí.',
      },
      {
        title: 'Un observador en lo blanco',
        year: 'Años 1940',
        text: 'En la cima se construye una estación meteorológica. La mayor parte de los días del año sus ventanas dan a la niebla. Eso no quiere decir que no haya nada que apuntar: la niebla también se mide.',
      },
      {
        title: 'El Yumrukchal pasa a ser Bótev',
        text: 'El nombre antiguo describe el pico como un puño. El nuevo es el del poeta de Kalofer, que creció abajo, al pie de la montaña. Poca gente tiene un monumento de dos mil metros de roca.',
      },
      {
        title: 'La antena con mejores vistas',
        text: 'Se construye una torre de televisión, y la imagen sale desde la cima hacia una enorme parte del país. Mientras las familias ven los dibujos animados al calor de la estufa, los técnicos pican el hielo de la puerta.',
      },
    ],
    relatedPeople: [
      {
        role: 'Poeta y revolucionario (1848–1876)',
        connection: 'Nace al pie de la montaña, en Kalofer. Desde 1950 el pico lleva su nombre.',
      },
      {
        name: 'Filipo V de Macedonia',
        role: 'Rey (238–179 a. C.)',
        connection:
          'El historiador romano Tito Livio describe su difícil subida al Hemo. Qué pico era exactamente, aún se discute.',
      },
    ],
    nearbySites: [
      { distance: '1,4 km', description: 'El agua que salta de las paredes del sur' },
      { name: 'La torre de televisión', distance: '0 m', description: 'Se ve hasta desde Plovdiv' },
    ],
    nearbyAttractions: [
      { distance: '17 km', description: 'La ciudad natal del poeta' },
      { distance: '16 km', description: 'Cordones y rosas al pie de la montaña' },
      { name: 'La reserva Dzhendema', distance: '2 km', description: 'Cortados, hayas y poca gente' },
    ],
    restaurants: [
      {
        name: 'Fonda “El rey no vio nada”',
        distance: '14 km',
        description: 'Sopa para gente que no ha visto nada',
      },
      { name: 'Asador “La antena capta kebapches”', description: 'Una ración de amplia cobertura' },
      { name: 'Salón de té “Un puño en el bolsillo”', description: 'Té caliente para dedos fríos' },
      {
        name: 'Refugio “El despertador roto”',
        distance: '3 km',
        description: 'Literas y un amanecer que no espera',
      },
    ],
    mission: {
      title: 'Misión: el rey y la niebla',
      description: 'Ve más que Filipo de Macedonia.',
      tasks: [
        { text: 'Antes de salir, mira con los tuyos la previsión y las marcas del sendero' },
        { text: 'Fotografía la torre o el letrero de la cima' },
        { text: 'Encuentra hacia dónde está el Danubio y hacia dónde el Ródope' },
        {
          text: 'Responde: ¿cuál es el nombre antiguo del pico?',
          quizQuestion: '¿Cómo se llamaba el pico Bótev hasta 1950?',
          quizAnswer: 'Yumrukchal',
          quizHint: 'Su primera parte, “yumruk”, es una mano cerrada.',
        },
      ],
      reward: { badge: 'Verso de montaña' },
    },
    funFact:
      'Este pico se ve desde tantos sitios que la gente de abajo lo usa de pronóstico: si lleva sombrero, coge el paraguas.',
    quiz: { answers: ['', 'Eltepe', 'Chumerna'] },
  },
  gallery: [
    { caption: 'La estación del pico Bótev sobre un mar de nubes' },
    { caption: 'Las paredes del sur caen de golpe hacia el bosque' },
    { caption: 'Un ciervo en el bosque al pie del pico, adonde la niebla llega primero' },
  ],
};
