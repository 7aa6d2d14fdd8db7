import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stepan Hindliyan comercia con la India y se construye una casa cuyas paredes hablan de viajes. Venecia, Constantinopla y otros puertos lejanos están pintados en las habitaciones, y en el salón hay una fuente de mármol que un día daba agua de rosas. La casa, en el casco antiguo, es de la primera mitad del siglo XIX y una de las pocas con verdadero baño propio. El techo del salón es una estrella.',
    admission: '6 leva (3 €)',
    tips: 'Ponte junto a la fuente e imagina las rosas. La entrada combinada para varias casas del casco antiguo sale mejor que las sueltas.',
  },
  content: {
    heroSubtitle: 'Una fuente de agua de rosas en el salón',
    fullDescription:
      'El comerciante Stepan Hindliyan navegó hasta la India y quería acordarse todos los días. Por eso en su casa hay ciudades en las paredes, una fuente de mármol de la que goteaba agua de rosas y un baño de suelo caliente. Las habitaciones huelen a cera y a madera vieja. En cuanto cruzas el umbral, dejas de visitar y empiezas a elegir dónde te tomarías el té.',
    history: [
      {
        title: 'Una casa para un hombre con maletas',
        text: 'Los Hindliyan vuelven de mercados lejanos y levantan una casa en la mejor parte de Plovdiv. El patio está cubierto de guijarros, y la puerta se cierra de modo que la calle se quede fuera.',
      },
      {
        title: 'Moko, Mavrudi y el mundo',
        year: 'Siglo XIX',
        text: 'Dos artistas de Chirpan pintan las habitaciones durante meses. En las paredes aparecen columnas, flores y ciudades con barcos. La mayoría las pintan sin haberlas visto. El viajero se las contó bien.',
      },
      {
        title: 'Lujo con vapor',
        text: 'Un baño en casa es una rareza. Aquí tiene cúpula, mármol y calor bajo el suelo, como les gustaba también a los romanos.',
      },
      {
        title: 'Las habitaciones esperan visitas',
        text: 'La casa se hace museo. Los restauradores recuperan las pinturas, y los muebles de la época de los dueños ocupan sus rincones.',
      },
    ],
    relatedPeople: [
      {
        name: 'Stepan Hindliyan',
        role: 'Comerciante (s. XIX)',
        connection:
          'Viajaba y comerciaba nada menos que hasta la India. Su apodo se hizo nombre de la casa, y sus viajes, adorno de las paredes.',
      },
      {
        name: 'Moko y Mavrudi',
        role: 'Pintores de Chirpan',
        connection: 'Cubren las habitaciones de ciudades, flores y columnas que solo existen en la pintura.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'Empedrado, aleros y más puertas bonitas' },
      {
        name: 'La casa de Balabanov',
        distance: '0 m',
        description: 'Una vecina con exposiciones y conciertos',
      },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'El tejado más ondulado de la ciudad' },
      { distance: '350 m', description: 'Mármol, asientos en orden y vistas' },
      { name: 'Nebet Tepe', distance: '400 m', description: 'La colina en la que empieza la ciudad' },
    ],
    restaurants: [
      { name: 'Restaurante “Un camello en el recibidor”', description: 'Cordero con arroz, pasas y canela' },
      { name: 'Fonda “Una maleta de especias”', description: 'Guisos que no piden visado' },
      {
        name: 'Pastelería “Una gota de la fuente”',
        description: 'Delicias turcas de rosa en bandejita de plata',
      },
      {
        name: 'Hotel “Mármol caliente”',
        distance: '300 m',
        description: 'Empedrado bajo la ventana, zapatillas bajo la cama',
      },
      {
        name: 'Casa rural “La India, a la vuelta de la esquina”',
        distance: '500 m',
        description: 'Cojines de colores y un patinillo',
      },
    ],
    mission: {
      title: 'Misión: la maleta de Hindliyan',
      description: 'Da la vuelta al mundo sin salir de una casa.',
      tasks: [
        { text: 'Encuentra una ciudad pintada con barcos y ponle nombre' },
        { text: 'Fotografía la casa desde el patio' },
        { text: 'Encuentra el baño y descubre por dónde entra la luz' },
        {
          text: 'Responde: ¿qué agua manaba de la fuente del salón?',
          quizQuestion: '¿Qué agua perfumada manaba de la fuente de la casa Hindliyan?',
          quizAnswer: 'De rosas',
          quizHint: 'Huele a la flor que da fama al valle vecino.',
        },
      ],
      reward: { badge: 'Fuente de rosas', title: 'Invitado del viajero' },
    },
    funFact:
      'El apellido Hindliyan viene de la palabra turca para la India. Imagínate que te llamaran como tus últimas vacaciones.',
    quiz: { answers: ['De lavanda', 'De naranja', 'De tilo'] },
  },
  gallery: [
    { caption: 'La casa de Hindliyan en una calle empedrada de Plovdiv' },
    { caption: 'Los bancos bajos con cojines en el salón del viajero' },
    { caption: 'La puerta que deja la calle fuera' },
  ],
};
