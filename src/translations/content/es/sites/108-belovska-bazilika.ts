import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sobre Golyamo Belovo, en una loma con vistas al Ródope, están los arcos de ladrillo de una iglesia del siglo VI. Fue una gran basílica de tres naves, construida en tiempos del emperador Justiniano, cuando el valle estaba lleno de pueblos y fortalezas. El techo hace mucho que no existe, pero los arcos aún sostienen el cielo. Poca gente la conoce, y por eso su silencio se ha conservado casi tan bien como sus muros.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'Arcos que solo sostienen cielo',
    fullDescription:
      'Sobre Belovo hay una iglesia sin techo, sin puerta y sin multitudes. Quedan los altos arcos de ladrillo, por los que pasan nubes, escarabajos y, de vez en cuando, algún viajero curioso. La basílica de Belovo tiene unos quince siglos y no hace nada por impresionar a nadie. Eso es justo lo que funciona. Siéntate en la hierba y oirás pasar el tren allá abajo.',
    history: [
      {
        title: 'Grandes tiempos para un valle pequeño',
        year: 'Siglo VI',
        text: 'Cuando el emperador Justiniano construye por todo su imperio, también en esta comarca se levanta un gran templo. Tres naves, bóvedas de ladrillo, muros blancos. Los pueblos de alrededor son más que hoy.',
      },
      {
        title: 'El techo se va',
        year: 'Siglo XVII',
        text: 'El templo vive más que el imperio que lo construyó. Según la tradición, no lo destruyen hasta el siglo XVII. Pero los albañiles se esmeraron con los arcos, y ellos se quedan solos.',
      },
      {
        title: 'Pastores bajo la bóveda',
        text: 'Para los pastores, la ruina es sombra y punto de referencia. Pero la colina lleva el nombre de Sveti Spas, es decir, del Salvador, y la vieja iglesia sigue siendo iglesia, aunque sin techo.',
      },
      {
        title: 'Final de los raíles',
        text: 'El ferrocarril de Constantinopla llega a Belovo y se queda parado allí durante años. Medio siglo después vienen también los arqueólogos. Las excavaciones de 1924 las paga el estadounidense Thomas Whittemore, que más tarde descubrirá los mosaicos de Santa Sofía en Estambul.',
      },
      {
        title: 'En silencio también hoy',
        year: 'Hoy',
        text: 'No hay taquilla, ni recuerdos, ni cola para la foto. El camino de subida es corto. No te subas a los muros: hasta un ladrillo de quince siglos puede cansarse justamente hoy.',
      },
    ],
    relatedPeople: [
      {
        name: 'Justiniano I',
        role: 'Emperador bizantino (482–565)',
        connection:
          'En su época se construyen en estas tierras muchas iglesias y fortalezas, y la basílica es una de ellas.',
      },
    ],
    nearbySites: [
      { name: 'Los arcos de ladrillo', distance: '0 m', description: 'Ventanas a las nubes' },
      { name: 'La pradera', description: 'Hierba, mariposas y silencio' },
    ],
    nearbyAttractions: [
      { distance: '27 km', description: 'Un paso en el que pierde un emperador' },
      { distance: '20 km', description: 'La fortaleza del déspota testarudo' },
      {
        name: 'La estación de Belovo',
        distance: '4 km',
        description: 'Aquí acababa antes el ferrocarril de Constantinopla',
      },
    ],
    restaurants: [
      { name: 'Fonda “Última estación”', description: 'Sopa de ortigas y trucha asada' },
      { name: 'Asador “Las tres naves”', description: 'Kebapche, albóndiga y salchicha' },
      { name: 'Café “Una nube bajo el arco”', description: 'Café frío a la sombra' },
      {
        name: 'Casa rural “Un ladrillo por almohada”',
        distance: '3 km',
        description: 'Camas blandas, a pesar del nombre',
      },
    ],
    mission: {
      title: 'Misión: un templo con el cielo por cúpula',
      description: 'Construye en la imaginación lo que falta.',
      tasks: [
        { text: 'Ponte debajo de un arco y mira el cielo a través de él' },
        { text: 'Fotografía los arcos de ladrillo' },
        { text: 'Averigua dónde estaba el altar: busca la pared curva del este' },
        {
          text: 'Responde: ¿de qué son los arcos?',
          quizQuestion: '¿De qué material son los arcos de la basílica de Belovo?',
          quizAnswer: 'Ladrillo',
          quizHint: 'Se hace de barro y se cuece en un horno.',
        },
      ],
      reward: { badge: 'Guardián de los arcos', title: 'Maestro del cielo' },
    },
    funFact:
      'La mayoría de las basílicas antiguas reciben a la gente por una gran puerta al oeste. Esta no la tiene: se entraba por los lados, por dos puertas, una al norte y otra al sur.',
    quiz: { answers: ['Mármol', 'Madera', '', 'Piedra de río'] },
  },
  gallery: [
    { caption: 'Los arcos de ladrillo de la antigua basílica sobre Belovo' },
    { caption: 'Cimientos en la hierba: esto es lo que queda de los muros' },
    { caption: 'Una cierva con su cría en el bosque que guarda las ruinas' },
  ],
};
