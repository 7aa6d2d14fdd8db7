import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El 7 de diciembre de 1909 nace en esta casa Nikola Vaptsarov, el poeta que escribe sobre máquinas, el mar y la gente corriente. Las habitaciones conservan la vida diaria de su familia, y las cartas, fotos y objetos personales siguen sus pasos hasta su fusilamiento en Sofía, en julio de 1942. Sus últimos versos, escritos en las horas antes del final, se leen aquí despacio.',
    workingHours: '09:00–13:00, 14:00–17:00 (lun–dom)',
    admission: '3 leva (1,50 €) / 2 leva (1 €) reducida',
    tips: 'El museo de Neófito de Rila y la casa de Velyan están a pocos minutos a pie: los tres caben en una mañana.',
  },
  content: {
    heroSubtitle: 'El poeta que cree en el ser humano',
    fullDescription:
      'En esta casa de piedra, en el corazón de Bansko, nace Nikola Vaptsarov. Aquí un voivoda (jefe de una partida) y una maestra crían a un niño que más tarde trabajará entre las máquinas de una fábrica y escribirá de ellas como si estuvieran vivas. El hogar, las alfombras y el patio tranquilo son los mismos de los que partió. De aquí se suele salir con ganas de abrir un libro.',
    history: [
      {
        title: 'El hijo del voivoda y la maestra',
        text: 'Nikola nace el 7 de diciembre de 1909. Su padre, Yonko Vaptsarov, es un antiguo voivoda y cuenta historias de la montaña; su madre, Elena, lee en voz alta por las noches junto al hogar. Entre los invitados de la casa está también el poeta Peyo Yávorov.',
      },
      {
        title: 'Escuela naval para un montañés',
        text: 'El padre quiere que su hijo tenga un oficio y lo manda a la Escuela de Máquinas de Varna. Nikola estudia para mecánico naval, navega hasta puertos lejanos y lleva en la maleta, junto a las herramientas, un cuaderno de versos.',
      },
      {
        title: 'Junto al fuego de las máquinas',
        year: 'Años 1930',
        text: 'En vez de un barco le toca una fábrica de papel cerca de Kocherinovo, primero de fogonero y luego de mecánico. Allí monta una compañía de teatro con los obreros y escucha cómo hablan los motores y la gente que los rodea.',
      },
      {
        title: 'Un solo libro en vida',
        text: 'Se publica “Canciones del motor”, un libro delgado en el que se oyen palancas, trenes y una fe a prueba de balas. Entonces casi nadie se fija en él. Más tarde se lo aprende de memoria un país entero.',
      },
      {
        title: 'Los últimos versos',
        year: '23 de julio de 1942',
        text: 'Condenan a Vaptsarov por participar en la resistencia y lo fusilan esa misma noche. En sus últimas horas escribe unas líneas sobre la lucha y un poema de despedida para su mujer. Los dos han llegado hasta nosotros.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikola Vaptsarov',
        role: 'Poeta (1909–1942)',
        quote: '“Aquí estoy: respiro, trabajo, vivo y escribo versos, tal como sé”.',
        connection: 'Nace en esta casa y pasa en ella su infancia.',
      },
      {
        name: 'Elena Vaptsarova',
        role: 'Maestra, madre del poeta',
        connection:
          'Le enseña a leer y guarda sus manuscritos. Gracias a ella, muchos de los objetos de las habitaciones son los auténticos.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'Los iconos de los pintores de Bansko' },
      { distance: '150 m', description: 'La iglesia del campanario alto' },
      { distance: '200 m', description: 'La casa natal del sabio de los libros' },
      { distance: '300 m', description: 'La casa de las paredes pintadas' },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'El techo de mármol del Pirin' },
      { name: 'El pino de Baykushev', distance: '15 km', description: 'Un árbol de más de mil años' },
      {
        name: 'El tren de vía estrecha',
        distance: '1 km',
        description: 'El trenecito que resopla por el Ródope',
      },
    ],
    restaurants: [
      {
        name: 'Mehana “La lamia coja”',
        description: 'Kapama (guiso de carnes y chucrut) y cuentos junto al fuego',
      },
      { name: 'Mehana “La cuchara del dragón”', description: 'Guisos de Bansko en puchero de barro' },
      { name: 'Fonda “Los tres espectros”', description: 'Una sopa que calienta hasta a los fantasmas' },
      { name: 'Café “Espuma de samodiva”', description: 'Café hecho en arena y dulce blanco de cuchara' },
      { name: 'Pastelería “Nube con canela”', description: 'Hojaldre de calabaza como el de casa' },
      {
        name: 'Hotel “El gorro dormido”',
        distance: '250 m',
        description: 'Techos de madera y mantas gordas',
      },
      {
        name: 'Hotel “Nube de alquiler”',
        distance: '600 m',
        description: 'Habitaciones con vistas al Pirin',
      },
    ],
    mission: {
      title: 'Misión: la voz de los motores',
      description: 'Descubre de dónde sale el poeta y qué lleva consigo.',
      tasks: [
        { text: 'Escucha una máquina cualquiera e inventa un verso en el que hable ella' },
        { text: 'Fotografía la fachada de piedra de la casa' },
        { text: 'Busca un poema de Vaptsarov y lee en voz alta al menos cuatro versos' },
        {
          text: 'Responde: ¿cuál es el único libro de poemas del poeta?',
          quizQuestion: '¿Cómo se titula el único libro de poemas que Nikola Vaptsarov publica en vida?',
          quizAnswer: '“Canciones del motor”',
          quizHint: 'El título huele a aceite de máquina.',
        },
      ],
      reward: { badge: 'Canción del motor', title: 'Amigo del poeta' },
    },
    funFact:
      'Un chico de Bansko, en plena montaña, estudia para mecánico naval en Varna. En 1932 navega en el vapor “Burgas” hasta Chipre, Egipto y Oriente Próximo, y después el mar vuelve en sus versos.',
    quiz: {
      answers: ['“¡Que haya día!”', '', '“Viento de primavera”', '“Tras las sombras de las nubes”'],
    },
  },
  gallery: [
    { caption: 'La fachada de piedra de la casa natal de Nikola Vaptsarov' },
    { caption: 'Habitación con hogar y alfombras tejidas a mano' },
    { caption: 'La galería sobre el patio: flores, sombra y silencio' },
    { caption: 'La casa desde la calle: muros gruesos y ventanas pequeñas' },
    { caption: 'Un telar en la habitación de trabajo de la casa' },
    { caption: 'Junto al hogar, vasijas de cobre y una mesa baja' },
  ],
};
