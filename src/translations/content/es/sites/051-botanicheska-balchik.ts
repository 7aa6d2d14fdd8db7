import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cactus más altos que una persona crecen al aire libre sobre el mar de Balchik, como si alguien se hubiera equivocado de continente. El jardín es de la Universidad de Sofía y existe desde 1955 en las terrazas que rodean el palacio de la reina María. Tiene más de tres mil especies de plantas, paseos de rosas, un jardín acuático y viejos árboles traídos de tierras lejanas. En mayo florecen los tulipanes y los lirios, y en otoño los paseos se vuelven de oro.',
    workingHours: '08:00–20:00 (verano), 08:30–17:00 (invierno)',
    admission: 'Incluida en la entrada del Palacio',
  },
  content: {
    heroSubtitle: 'Cactus con mejores vistas que las nuestras',
    fullDescription:
      'Aquí puedes cruzar cuatro continentes sin enseñar el pasaporte. México está en la terraza soleada, China a la sombra, y el Mediterráneo perfuma las escaleras. Los letreros llevan nombres en latín, pero las plantas no se enfadan si las llamas “esa de la cola”. Eso sí, al cactus no le preguntes con el dedo.',
    history: [
      {
        title: 'Primero llegan las rosas',
        year: 'Años 1920',
        text: 'Cuando la reina María arregla su casa de verano, las terrazas se plantan de azucenas, rosas y árboles. Los jardineros convierten una costa seca en habitaciones verdes con fuentes y sombra.',
      },
      {
        title: 'Universidad al aire libre',
        text: 'El académico Daki Yordanov crea aquí un jardín botánico de la Universidad de Sofía. A los científicos les hace falta una costa templada donde las plantas del sur pasen el invierno.',
      },
      {
        title: 'La cuadrilla de las espinas',
        text: 'La colección de cactus crece hasta ser una de las mayores de Europa al aire libre. Hay bolas, velas y cojines en los que nadie se sentaría.',
      },
      {
        title: 'El árbol de los fósiles',
        text: 'Los científicos conocen la metasecuoya primero por sus huellas en la piedra y la dan por extinguida. Después, en China, descubren árboles vivos. En Balchik crecen parientes suyos, suaves, verdes y en claro desacuerdo con el diagnóstico.',
      },
      {
        title: 'Trabajo para cuatro estaciones',
        year: 'Hoy',
        text: 'Los jardineros podan, trasplantan, cuentan semillas y las intercambian con colegas de todo el mundo. Las abejas hacen el resto. Cuál es el mes más bonito depende de a cuál de ellos le preguntes.',
      },
    ],
    relatedPeople: [
      {
        name: 'Daki Yordanov',
        role: 'Botánico (1893–1978)',
        connection:
          'Crea el jardín y convence a los demás de que en la costa de Balchik cabe el mundo entero.',
      },
      {
        name: 'La reina María',
        role: 'Reina de Rumanía (1875–1938)',
        connection: 'Los primeros jardines de las terrazas son suyos.',
      },
    ],
    nearbySites: [
      { name: 'Los cactus', distance: '100 m', description: 'Se miran con los ojos, no con las manos' },
      {
        name: 'Las tinajas de barro',
        distance: '200 m',
        description: 'En cada una podría esconderse un niño',
      },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'La villa del minarete' },
      { distance: '21 km', description: 'La ciudad de los tesoros y las caracolas' },
      { distance: '23 km', description: 'Ermitaños en medio del bosque' },
    ],
    restaurants: [
      { name: 'Restaurante “El nenúfar a dieta”', description: 'Ensaladas en las que se come todo' },
      { name: 'Pastelería “Espina con vainilla”', description: 'Dulces tiernos por dentro' },
      { name: 'Salón de té “La abeja escribe un diario”', description: 'Infusión de tila y tomillo' },
      {
        name: 'Casa rural “La regadera habla en sueños”',
        distance: '550 m',
        description: 'Un patio con muchas macetas',
      },
    ],
    mission: {
      title: 'Misión: cuatro continentes a pie',
      description: 'Encuentra a los viajeros que nunca han andado.',
      tasks: [
        { text: 'Elige tres plantas y lee de dónde vienen' },
        { text: 'Fotografía un cactus grande' },
        { text: 'Busca una flor que huela y adivina a qué se parece, sin arrancarla' },
        {
          text: 'Responde: ¿qué planta tiene espinas en lugar de hojas?',
          quizQuestion: '¿Qué planta del jardín tiene espinas en lugar de hojas y guarda agua en el tallo?',
          quizAnswer: 'El cactus',
          quizHint: 'En las películas de vaqueros crece al borde del camino.',
        },
      ],
      reward: { badge: 'Pasaporte verde', title: 'Amistad con los cactus' },
    },
    funFact:
      'Las espinas del cactus son sus hojas. Así pierde menos agua y se defiende de los animales hambrientos.',
    quiz: { answers: ['El loto', '', 'La hiedra', 'La campanilla de invierno'] },
  },
  gallery: [
    { caption: 'Cactus al aire libre cerca de Balchik' },
    { caption: 'Una rosa que ha invitado a todas las abejas' },
    { caption: 'Nenúfares en el tranquilo estanque del jardín' },
  ],
};
