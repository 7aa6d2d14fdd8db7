import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Arena que se hace pasar por catedral',
    fullDescription:
      'Unas parecen torres, otras, setas gigantes, y una es un camello sin ninguna duda, siempre que la mires desde la derecha. Las pirámides de Melnik son de arena, arcilla y grava, pero se alzan hasta cien metros. Nadie las construyó, y cada lluvia las termina. Lo mejor es verlas a última hora de la tarde, cuando las laderas se encienden en amarillo.',
    history: [
      {
        title: 'El fondo de un lago',
        year: 'Hace millones de años',
        text: 'Los ríos arrastran arena y guijarros del Pirin y los amontonan en un ancho valle. Capa sobre capa y sin ninguna prisa. Si te fijas en las paredes verás las franjas, como en una tarta de muchos pisos.',
      },
      {
        title: 'La lluvia coge el cincel',
        text: 'El agua encuentra el punto blando y empieza a tallar. Donde hay encima una capa más dura, esta protege la arena como un paraguas. Entre las pirámides quedan barrancos secos de paredes verticales.',
      },
      {
        title: 'Una fortaleza de arena',
        year: 'Siglo XIII',
        text: 'El déspota Alexis Slav elige Melnik como capital. Las peñas lo protegen por tres lados y le ahorran bastante albañilería. En la colina sobre la ciudad se ven todavía restos de su baluarte.',
      },
      {
        title: 'Protegidas de nosotros',
        text: 'Las pirámides se declaran monumento natural. La prohibición es sencilla: no trepes y no caves. La arena se desmorona hasta por su propio peso.',
      },
    ],
    relatedPeople: [
      {
        name: 'Alexis Slav',
        role: 'Déspota y señor de Melnik (s. XIII)',
        connection: 'Sobrino del zar Kaloyan. Gobierna sus tierras entre estas paredes de arena.',
      },
      {
        name: 'Yane Sandanski',
        role: 'Voivoda (1872–1915)',
        connection: 'Lo matan en el Pirin y está enterrado junto al monasterio de Rozhen.',
      },
    ],
    nearbySites: [
      {
        name: 'El sendero de Rozhen a Melnik',
        distance: '100 m',
        description: 'Por la cresta entre las torres de arena, solo con tiempo seco',
      },
      { name: 'El barranco seco', distance: '1 km', description: 'Una calle con arena en vez de adoquines' },
    ],
    nearbyAttractions: [
      { distance: '500 m', description: 'Un monasterio callado al borde de la arena' },
      { distance: '3,4 km', description: 'La bodega más grande de la ciudad más pequeña' },
      { distance: '91 km', description: 'Las otras pirámides, las del sombrero' },
    ],
    restaurants: [
      {
        name: 'Mehana “La grava estaba crujiente”',
        description: 'Verduras a la plancha de barro, sin grava de verdad',
      },
      { name: 'Fonda “El camello de la derecha”', description: 'Salchicha de Melnik y pan casero' },
      { name: 'Salón de té “Bizcocho de arena”', description: 'Solo se desmorona el postre' },
      {
        name: 'Casa rural “La lluvia trabaja de noche”',
        distance: '600 m',
        description: 'Desde la cama la oyes gotear',
      },
    ],
    mission: {
      title: 'Misión: el escultor sin manos',
      description: 'Encuentra lo que ha fabricado la lluvia mientras nadie miraba.',
      tasks: [
        { text: 'Descubre una pirámide que parezca un animal y enséñasela a los demás' },
        { text: 'Fotografía la pirámide más alta que veas' },
        { text: 'Cuenta las franjas de colores de una pared sin tocarla' },
        {
          text: 'Responde: ¿de qué son las pirámides?',
          quizQuestion: '¿De qué están hechas las pirámides de Melnik, además de arcilla y grava?',
          quizAnswer: 'Arena',
          quizHint: 'En la playa haces con ella castillos.',
        },
      ],
      reward: { badge: 'Castillo de arena', title: 'Oficial de la lluvia' },
    },
    funFact:
      'Si comparas una foto antigua con las vistas de hoy, algunas cumbres faltan y otras han aparecido. La exposición se renueva sola, solo que una vez cada varias generaciones.',
    quiz: { answers: ['', 'Lava', 'Mármol', 'Sal'] },
  },
  gallery: [
    { caption: 'Las pirámides de Melnik sobre las viñas, en el oro de la tarde' },
    { caption: 'Un tonel de Melnik, donde la arena mantiene fresco el vino' },
    { caption: 'Una casa blanca de Melnik apoyada en las paredes de arena' },
  ],
};
