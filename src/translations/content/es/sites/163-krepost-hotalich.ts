import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En una loma boscosa junto a Sevlievo está Hotalich, una ciudad medieval que el bosque casi se había tragado. Los arqueólogos descubren murallas, iglesias, talleres y cientos de tumbas con joyas, señal de que aquí vivía gente acomodada. Parte de los muros se ha recrecido para que se vea la escala. Pero lo que más se siente es el silencio sobre el valle del Rositsa.',
    workingHours: 'Todo el año',
    admission: '2 leva (1 €)',
    tips: 'El último tramo se hace a pie por el bosque, una media hora. Hay pocas señales, así que descarga antes el mapa en el móvil.',
  },
  content: {
    heroSubtitle: 'La ciudad que devolvió el bosque',
    fullDescription:
      'La última media hora hasta Hotalich se camina. El bosque abre aquí un muro, allí una escalera, más allá una iglesia sin techo. Aquí hubo herreros, alfareros y mujeres con pendientes más bonitos que los nuestros. Después los árboles se hicieron cargo de todo. Hoy oirás un pájaro carpintero donde estaba el mercado.',
    history: [
      {
        title: 'Un puesto sobre el Rositsa',
        year: 'Siglos V–VI',
        text: 'Los primeros muros son de la Antigüedad tardía. Desde aquí se ve quién viene por el valle y si trae mercancía o problemas.',
      },
      {
        title: 'La ciudad de los artesanos',
        year: 'Siglos XII–XIV',
        text: 'Tras la muralla trabajan hornos y martillos. Las joyas de las tumbas muestran que en las fiestas las mujeres llevaban varios pendientes a la vez.',
      },
      {
        title: 'Entra el bosque',
        year: 'Después del siglo XIV',
        text: 'La ciudad se vacía y la gente baja al valle, y las hayas suben a lo alto. Durante siglos solo los pastores saben que debajo del musgo hay muros.',
      },
    ],
    relatedPeople: [
      {
        name: 'El orfebre de Hotalich',
        role: 'Artesano sin nombre',
        connection: 'Trabajaba a la luz de una vela de sebo, con una vista que hoy le envidiarían.',
      },
    ],
    nearbySites: [
      { name: 'Las iglesias sin techo', distance: '50 m', description: 'Una para casi cada barrio' },
      { name: 'El hayedo', distance: '0 m', description: 'Paredes de corteza, más viejas que la entrada' },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'Las joyas de la fortaleza están aquí, a cubierto' },
      { distance: '21 km', description: 'Una posada con una noche muy dura' },
    ],
    restaurants: [
      {
        name: 'Fonda “El voivoda olvidó el escudo”',
        distance: '4 km',
        description: 'Sopa para gente de montaña',
      },
      { name: 'Mehana “Un pendiente en la masa”', description: 'Pan con sorpresa. Cuidado con los dientes' },
      { name: 'Salón de té “El musgo no lleva reloj”', description: 'Infusión de hierbas en la ciudad' },
      { name: 'Casa rural “El haya se mudó”', description: 'Noche oscura y muchas estrellas' },
    ],
    mission: {
      title: 'Misión: habitante número dos mil',
      description: 'La ciudad busca a alguien que le dé una vuelta sin asediarla.',
      tasks: [
        { text: 'Ponte donde estaba la puerta y anuncia buenas intenciones' },
        { text: 'Fotografía un muro por el que crezca un árbol' },
        { text: 'Encuentra una piedra que claramente fue un umbral' },
        {
          text: 'Di qué llevaban las mujeres en las orejas',
          quizQuestion: '¿Qué encuentran los arqueólogos en las tumbas de Hotalich?',
          quizAnswer: 'Joyas',
          quizHint: 'Tintinean un poco y brillan.',
        },
      ],
      reward: { badge: 'Ciudadano del bosque', title: 'Guardia del Rositsa' },
    },
    funFact:
      'Los muros de Hotalich se repararon muchas veces, y a cada albañil se le nota la mano. De cerca las hileras hablan: uno ponía piedras grandes, otro rellenaba con grava y un tercero tenía claramente prisa por comer.',
    quiz: { answers: ['Juguetes de barro', '', 'Cascos romanos', 'Libros antiguos'] },
  },
  gallery: [
    { caption: 'Los muros de Hotalich en el bosque de otoño' },
    { caption: 'Una iglesia sin techo en la que solo entran las hojas' },
    { caption: 'Los árboles que guardaron los muros durante siglos' },
  ],
};
