import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sobre Aytos se alzan unas rocas en las que la gente ve desde hace mucho a tres hermanos petrificados hombro con hombro. La tradición cuenta que de día luchaban por los débiles y al anochecer se convertían en piedra para que nadie los encontrara. El propio nombre de la ciudad viene de la palabra griega que significa águila, y desde las rocas se entiende por qué: el cielo rara vez está vacío.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'La subida desde el parque Slaveeva Reka es corta pero empinada. Abajo hay paseos con sombra y un complejo etnográfico con oficios.',
  },
  content: {
    heroSubtitle: 'Tres hermanos al borde del Balcán',
    fullDescription:
      'En un día claro, la vista se escapa desde las rocas de Aytos por el campo hasta el mar. Las tres figuras de piedra están en el borde y parecen discutir quién lo vio primero. Debajo está el parque, con su sombra y su río; encima planean los pájaros. Y alrededor crece el genger, un arbusto espinoso, orgullo de la ciudad.',
    history: [
      {
        title: 'Fuego bajo tierra',
        year: 'Hace decenas de millones de años',
        text: 'Entonces aquí había volcanes. La lava se enfría, se agrieta en bloques, y el tiempo se lleva todo lo que es más blando. Quedan estas rocas erguidas que de lejos parecen gente con capucha.',
      },
      {
        title: 'La fortaleza de las águilas',
        year: 'Antigüedad y Edad Media',
        text: 'Sobre el camino al mar hay una fortaleza llamada Aetos. Los centinelas miran a la llanura y al paso que tienen a la espalda.',
      },
      {
        title: 'Tres que no se rindieron',
        text: 'De día los hermanos luchaban por los débiles y de noche se volvían de piedra para que nadie los encontrara. Donde ponían el pie, la roca se hundía. A esas huellas redondas todavía hoy las llaman los Calderos.',
      },
      {
        title: 'Un espino en flor',
        year: 'Cada primavera',
        text: 'El genger florece en cojincitos rosas llenos de pinchos. En Bulgaria crece en pocos sitios, y en Aytos están orgullosos de él. Eso sí, nadie regala un ramo, y con razón.',
      },
    ],
    relatedPeople: [
      {
        name: 'Filip Kutev',
        role: 'Compositor (1903–1982)',
        connection:
          'Nace en Aytos. Crea el conjunto con el que la canción popular búlgara da la vuelta al mundo.',
      },
    ],
    nearbySites: [
      { name: 'Los Tres Hermanos', distance: '0 m', description: 'Míralos desde el mirador, no de cerca' },
      {
        name: 'El río Slaveeva Reka',
        distance: '900 m',
        description: 'Un parque de sombras espesas y puentes pequeños',
      },
    ],
    nearbyAttractions: [
      {
        name: 'El complejo etnográfico Genger',
        distance: '1 km',
        description: 'Martillitos, telares y patios con artesanos',
      },
      { distance: '46 km', description: 'Las aves que vuelan sobre tu cabeza se posan allí' },
      { distance: '40 km', description: 'Dos cruces sobre la ciudad del mar' },
    ],
    restaurants: [
      { name: 'Mehana “El águila es vegetariana”', description: 'Pimientos asados y queso de aquí al lado' },
      { name: 'Asador “El cuarto hermano llegó tarde”', description: 'Por eso su ración está libre' },
      { name: 'Pastelería “El pastelito con pinchos”', description: 'Los pinchos son de chocolate' },
      {
        name: 'Casa rural “El ruiseñor desafina”',
        distance: '1,2 km',
        description: 'Pero solo antes de las seis de la mañana',
      },
    ],
    mission: {
      title: 'Misión: el cuarto hermano',
      description: 'Sube a las rocas y ocupa el sitio vacío de la fila, a una distancia segura.',
      tasks: [
        { text: 'Encuentra a los tres hermanos y decide cuál es el mayor' },
        { text: 'Fotografía el grupo de piedra desde el sendero' },
        { text: 'Encuentra un “caldero”: un hueco redondo en la roca, como la huella de un gigante' },
        {
          text: 'Responde: ¿qué ave se esconde en el nombre?',
          quizQuestion: '¿El nombre de qué ave se esconde en Aytos?',
          quizAnswer: 'Un águila',
          quizHint: 'Es grande, rapaz y hace el nido en lo alto.',
        },
      ],
      reward: { badge: 'Hombro de piedra', title: 'El cuarto de Aytos' },
    },
    funFact:
      'El nombre de la ciudad es griego, su orgullo tiene espinas y sus tres vecinos más conocidos son de piedra. Aquí no ha habido nunca un día aburrido.',
    quiz: { answers: ['Un halcón', '', 'Una cigüeña', 'Un cuervo'] },
  },
  gallery: [
    { caption: 'Los Tres Hermanos, guardianes de piedra de Aytos' },
    { caption: 'Un muro de la vieja fortaleza sobre el camino al mar' },
    { caption: 'El ave rapaz que da a Aytos su nombre de águila' },
  ],
};
