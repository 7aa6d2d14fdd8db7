import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Leshten es un pequeño pueblo del Ródope con tejados de piedra y unas vistas al Pirin por las que la gente viene de lejos. Las casas se han salvado una a una y hoy reciben huéspedes. La iglesia de Santa Paraskeva es de la primera mitad del siglo XIX, y un poco apartada está la redondeada Casa de Barro, como hecha por un niño con un montón de barro muy grande.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Deja el coche a la entrada del pueblo: las calles son estrechas y empinadas. Kovachevitsa está a unos 8 km por la misma carretera y merece el desvío.',
  },
  content: {
    heroSubtitle: 'Un pueblo que se enciende casa a casa',
    fullDescription:
      'En Leshten no hay nada por lo que correr: la calle mayor se recorre en cinco minutos si no te paras, y te pararás. Losas de piedra en los tejados, portones de madera, una parra, un gato. El siglo pasado la gente baja a las ciudades y las ventanas se apagan. Luego alguien enciende una lámpara en la primera casa arreglada, otro en la de al lado, y el pueblo decide quedarse.',
    history: [
      {
        title: 'Casas de lo que hay',
        year: 'Siglo XIX',
        text: 'Abajo se construye con piedra; arriba, con madera y adobe, y encima de todo se ponen losas pesadas. No porque esté de moda, sino porque la montaña da justo eso. Ahora viene gente del otro lado del mundo a fotografiarlo.',
      },
      {
        title: 'Una iglesia para la santa del viernes',
        year: 'Primera mitad del siglo XIX',
        text: 'El pueblo levanta un templo a santa Paraskeva, a la que la gente llama Petka. Por fuera es modesto; por dentro tiene techo de madera y un iconostasio tallado. Los artesanos no firmaron.',
      },
      {
        title: 'Las ventanas se apagan',
        text: 'Los jóvenes se van a trabajar, la escuela cierra, la maleza entra sin invitación. En un momento dado, los vecinos que reciben aquí el invierno son menos que los dedos de las manos.',
      },
      {
        title: 'Leshten se despierta',
        year: 'Desde los años 90',
        text: 'Las viejas casas empiezan a repararse con losas y vigas de verdad y abren para huéspedes. Un poco fuera del pueblo brota además una nueva del todo: redonda, de barro y paja. Parece una seta que ha leído un libro de arquitectura.',
      },
    ],
    relatedPeople: [
      {
        name: 'Santa Paraskeva',
        role: 'Santa, llamada también Petka',
        connection:
          'A ella está dedicada la vieja iglesia del pueblo. La gente la tiene por protectora de las mujeres y de las labores de la casa.',
      },
    ],
    nearbySites: [
      {
        name: 'La iglesia de Santa Paraskeva',
        distance: '100 m',
        description: 'Techo de madera y frescas losas de piedra',
      },
      { name: 'La Casa de Barro', distance: '500 m', description: 'No tiene ni una sola esquina' },
    ],
    nearbyAttractions: [
      {
        name: 'Kovachevitsa',
        distance: '8 km',
        description: 'Casas altas que se dan la mano con los aleros',
      },
      { distance: '14 km', description: 'Los cencerros y las ferias de la vieja Nevrokop' },
      { name: 'El río Mesta', distance: '6 km', description: 'Serpentea entre el Pirin y el Ródope' },
    ],
    restaurants: [
      {
        name: 'Mehana “La sartén se sabe el camino”',
        description: 'Patatnik (pastel de patata) de corteza crujiente',
      },
      {
        name: 'Fonda “Lentejas, por excepción”',
        description: '“Leshta” es lenteja: en Leshten no pueden faltar',
      },
      { name: 'Café “El Pirin en la silla de enfrente”', description: 'Dulce de higos verdes' },
      { name: 'Casa rural “Losa a losa”', distance: '150 m', description: 'Muros gruesos y sueño largo' },
      {
        name: 'Casa rural “Sin televisor, con grillos”',
        distance: '250 m',
        description: 'El programa de noche empieza cuando oscurece',
      },
    ],
    mission: {
      title: 'Misión: un día de farolero',
      description: 'Da una vuelta al pueblo y averigua qué ventana se encendió primero.',
      tasks: [
        { text: 'Encuentra tres puertas distintas y elige a cuál llamarías' },
        { text: 'Fotografía un tejado de piedra con la montaña detrás' },
        { text: 'Siéntate un minuto sin hablar y cuenta cuántos sonidos distintos oyes' },
        {
          text: 'Responde: ¿de qué es la casa redonda?',
          quizQuestion: '¿De qué material está hecha la casa redondeada que hay junto a Leshten?',
          quizAnswer: 'Barro',
          quizHint: 'Con él se hacen también los pucheros.',
        },
      ],
      reward: { badge: 'Ventana encendida', title: 'Vecino de Leshten' },
    },
    funFact:
      'Las losas de piedra de uno de estos tejados pesan como varios coches. Por eso primero se eligen las vigas y después el color de las cortinas.',
    quiz: { answers: ['Cristal', '', 'Mármol', 'Metal'] },
  },
  gallery: [
    { caption: 'La casa de barro de Leshten al atardecer, sobre el Mesta' },
    { caption: 'La modesta iglesia de Santa Paraskeva, al borde del pueblo' },
    { caption: 'Un hogar encendido en una de las casas reparadas' },
  ],
};
