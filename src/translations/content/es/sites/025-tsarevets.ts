import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sobre los meandros del Yantra, Tsarevets guarda la capital del Segundo Imperio búlgaro de 1185 a 1393. La entrada principal cruza un puente estrecho y tres puertas, y sube hacia el palacio, las casas de los boyardos y la iglesia patriarcal de la cima. Las murallas vuelven a estar en pie, y la iglesia se pinta en los años ochenta del siglo XX con unas figuras duras y oscuras de las que los visitantes aún discuten. La Torre de Balduino recuerda al emperador latino que acabó sus días en Tarnovo.',
    workingHours: '08:00–19:00 (verano), 09:00–17:00 (invierno)',
    admission: '15 leva (7,50 €) / 5 leva (2,50 €) estudiantes',
    tips: 'Llega hasta la Roca de las Ejecuciones, en el extremo norte: desde allí se ve mejor que en ningún sitio lo empinada que es la caída al río. Algunas noches la fortaleza se ilumina con el espectáculo Sonido y Luz.',
  },
  content: {
    heroSubtitle: 'La colina desde la que se gobierna un imperio',
    fullDescription:
      'Sube a pie y entenderás por qué Tsarevets es un hueso duro de roer: el río lo tiene abrazado y el único camino cómodo pasa por tres puertas. Detrás hubo un palacio, iglesias, talleres y cientos de casas colocadas en la ladera como el público de un teatro. Hoy en las calles crece la hierba, pero los cimientos aún enseñan quién era vecino de quién.',
    history: [
      {
        title: 'Dos hermanos levantan Tarnovo',
        text: 'Pedro y Asen proclaman el fin del poder bizantino ante el pueblo reunido junto a la nueva iglesia de San Demetrio. La pequeña fortificación de la colina de enfrente se convierte en capital, y los dos hermanos, en fundadores de una dinastía.',
      },
      {
        title: 'Un emperador de invitado',
        text: 'El zar Kaloyan derrota a los caballeros en Adrianópolis y lleva a Tarnovo al emperador latino Balduino. El prisionero había salido a conquistar ciudades ajenas y ahora mira una de ellas por una estrecha saetera.',
      },
      {
        title: 'Vuelve el patriarca',
        text: 'Con el zar Iván Asen II, la Iglesia búlgara vuelve a tener patriarca propio. Su casa está en el punto más alto, así que cada noche toda la ciudad ve la luz de sus ventanas.',
      },
      {
        title: 'El último día de la capital',
        year: '17 de julio de 1393',
        text: 'Tras tres meses de asedio, las tropas otomanas entran en la ciudad. El zar Iván Shishman está lejos, junto a Nikopol, y al frente de la defensa queda el patriarca Eutimio. Él sobrevive y parte al destierro con muchos de los vecinos de Tarnovo.',
      },
      {
        title: 'La colina recupera su silueta',
        text: 'Por el 1300 aniversario del Estado búlgaro se reconstruyen las murallas, las puertas y la iglesia de la cima. Los arqueólogos han excavado aquí durante décadas, y parte de lo que encontraron se ve en los museos de la ciudad.',
      },
    ],
    relatedPeople: [
      {
        role: 'Soberano de 1218 a 1241',
        quote: '“Salí a la guerra en Romania y derroté al ejército griego”.',
        connection:
          'Desde aquí gobierna un Estado que llega a tres mares. Las palabras son de su columna en la iglesia de los Cuarenta Mártires, al pie de la colina.',
      },
      {
        role: 'Hombre de letras y último patriarca de Tarnovo (s. XIV)',
        connection: 'Vive y escribe en la colina, y en 1393 dirige su defensa en lugar del zar.',
      },
    ],
    nearbySites: [
      {
        name: 'La Torre de Balduino',
        distance: '400 m',
        description: 'Reconstruida según el modelo de la torre de Cherven',
      },
      {
        name: 'La iglesia patriarcal',
        distance: '300 m',
        description: 'Por fuera, medieval; por dentro, inesperada',
      },
    ],
    nearbyAttractions: [
      { distance: '350 m', description: 'Las inscripciones de los zares están al pie de la colina' },
      { distance: '700 m', description: 'La colina de los boyardos, al otro lado del río' },
      { distance: '2,9 km', description: 'Desde allí se ve Tsarevets entero' },
    ],
    restaurants: [
      { name: 'Mehana “El puente levadizo llega tarde”', description: 'Pan caliente y un cocinero paciente' },
      { name: 'Fonda “Las tres puertas y la sopa”', description: 'Cada puerta es un plato' },
      { name: 'Café “La boyarda sin corona”', description: 'Té y vistas a las murallas' },
      {
        name: 'Hotel “El Yantra bajo la cama”',
        distance: '900 m',
        description: 'Habitaciones sobre el meandro del río',
      },
    ],
    mission: {
      title: 'Misión: tres puertas hasta la cima',
      description: 'Entra en la capital como entraban los embajadores.',
      tasks: [
        { text: 'Cruza el puente de piedra y cuenta las puertas hasta llegar a la plaza' },
        { text: 'Fotografía la Torre de Balduino' },
        { text: 'Encuentra los cimientos de una casa antigua y adivina dónde estaba la puerta' },
        {
          text: 'Responde: ¿qué emperador estuvo preso aquí?',
          quizQuestion: '¿Qué emperador prisionero da nombre a una torre de Tsarevets?',
          quizAnswer: 'Balduino',
          quizHint: 'La torre del extremo sur lleva su nombre.',
        },
      ],
      reward: { badge: 'Centinela de las tres puertas', title: 'Boyardo de Tsarevets' },
    },
    funFact:
      'Nadie sabe cómo murió exactamente el prisionero. Veinte años después aparece en Flandes un hombre que dice ser el emperador desaparecido, y muchos le creen.',
    quiz: { answers: ['', 'Federico', 'Justiniano', 'Nicéforo'] },
  },
  gallery: [
    { caption: 'La colina de Tsarevets en el abrazo del Yantra' },
    { caption: 'Una puerta de la fortaleza en el único camino cómodo hacia arriba' },
    { caption: 'La Torre de Balduino, que lleva el nombre del emperador prisionero' },
  ],
};
