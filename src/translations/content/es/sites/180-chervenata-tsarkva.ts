import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La Iglesia Roja de Perushtitsa es una ruina, pero sus arcos de ladrillo aún se alzan catorce metros sobre las viñas. Se construyó a finales del siglo V o principios del VI, en forma de trébol de cuatro hojas, algo poco frecuente en los Balcanes. En sus paredes hubo pinturas en dos capas, de las que solo quedan huellas pálidas. Al anochecer el ladrillo absorbe el sol y su nombre ya no necesita explicación.',
    workingHours: 'Todo el año (de día)',
    admission: '3 leva (1,50 €)',
    tips: 'Ponte en el centro y mira hacia la cúpula que falta. Alrededor hay bodegas de mavrud que reciben visitas si llamas antes.',
  },
  content: {
    heroSubtitle: 'Un trébol de ladrillo entre las viñas',
    fullDescription:
      'En medio del campo, junto a Perushtitsa, hay unos arcos tan altos que los gorriones parecen en ellos el punto de una i. Es la Iglesia Roja: un templo en forma de trébol de cuatro hojas que lleva mil quinientos años despidiéndose de sus ladrillos muy despacio. No tiene techo. A cambio, el cielo entra libremente y al atardecer se pone rojo del todo.',
    history: [
      {
        title: 'Un plano con círculos',
        year: 'Siglos V–VI',
        text: 'Los constructores no quieren la típica iglesia alargada. Colocan cuatro semicírculos alrededor de una cúpula y lo rodean todo con un pasillo. Templos así se encuentran en las ciudades más grandes, y este está en medio del campo.',
      },
      {
        title: 'Donde paran los peregrinos',
        year: 'Siglo VI',
        text: 'Junto al templo hay un baptisterio y una capilla, así que aquí venía mucha gente. Quizá se guardaba una reliquia, quizá simplemente era bonito.',
      },
      {
        title: 'Una pintura sobre otra',
        year: 'Hasta el siglo XIV',
        text: 'El interior se pintó al menos dos veces. Hoy de los ángeles y los santos quedan manchas pálidas, pero los restauradores los reconocen como una abuela reconoce a su nieto por la nuca.',
      },
      {
        title: 'Una cúpula de cielo',
        year: 'Hoy',
        text: 'Los muros se refuerzan, y el campo de alrededor se limpia. Por la tarde la sombra de los arcos se alarga sobre la hierba y, durante un rato, la iglesia parece entera.',
      },
    ],
    relatedPeople: [
      {
        name: 'El constructor del compás',
        role: 'Constructor desconocido (s. V–VI)',
        connection: 'No sabemos su nombre, pero sabemos que amaba el círculo y que calculaba de maravilla.',
      },
    ],
    nearbySites: [
      { name: 'El arco del este', distance: '0 m', description: 'Catorce metros de ladrillo y valor' },
      {
        name: 'El campo que rodea el templo',
        distance: '50 m',
        description: 'Grillos, tomillo y un cielo ancho',
      },
    ],
    nearbyAttractions: [
      { distance: '2,4 km', description: 'La ciudad que no se rindió' },
      { distance: '22 km', description: 'Constructores con jerga secreta' },
      { distance: '24 km', description: 'Un templo más grande, esta vez con suelo' },
    ],
    restaurants: [
      {
        name: 'Restaurante “El arco aguanta sin nosotros”',
        distance: '2 km',
        description: 'Cordero, pimientos y pan casero',
      },
      { name: 'Fonda “Suerte de cuatro hojas”', description: 'Espinacas de cuatro maneras' },
      { name: 'Café “Atardecer según horario”', description: 'Café frío y ladrillos calientes' },
      {
        name: 'Casa rural “Un racimo bajo el alféizar”',
        distance: '3 km',
        description: 'Camas entre viñedos',
      },
    ],
    mission: {
      title: 'Misión: la cuarta hoja',
      description: 'Vuelve a montar la iglesia, pero solo con la imaginación.',
      tasks: [
        { text: 'Ponte en el centro y gira despacio hasta ver los cuatro lados' },
        { text: 'Fotografía los altos arcos de ladrillo' },
        { text: 'Traza con tus pasos un gran trébol en la hierba de fuera' },
        {
          text: 'Responde: ¿cuántas hojas tiene el trébol del templo?',
          quizQuestion: '¿Cuántas hojas tiene el trébol al que se parece el plano de la Iglesia Roja?',
          quizAnswer: 'Cuatro',
          quizHint: 'Es justo el trébol que da suerte.',
        },
      ],
      reward: { badge: 'Ladrillo con atardecer', title: 'Trébol de Perushtitsa' },
    },
    funFact:
      'Los ladrillos son cuadrados y planos, como galletas grandes, y el mortero que los une es casi igual de grueso. Está claro que la receta es buena, si la tarta sigue en pie desde el siglo VI.',
    quiz: { answers: ['Dos', 'Tres', '', 'Cinco'] },
  },
  gallery: [
    { caption: 'La Iglesia Roja de Perushtitsa al atardecer' },
    { caption: 'Un santo como aquellos cuyos rostros palidecen en las paredes' },
    { caption: 'Los viñedos que rodean el templo, cargados al final del verano' },
  ],
};
