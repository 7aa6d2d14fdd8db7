import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dos tallistas de Tryavna apuestan a ver quién hace el techo más bonito, y durante seis meses cada uno trabaja solo en su habitación. El maestro tallista Dimitar Oshanetsa y su oficial Iván Bochukovetsa trabajan en la casa de Daskalov desde el día de San Jorge hasta el de San Demetrio de 1808. Sus soles siguen brillando sobre los visitantes, y cuál es más hermoso lo decide cada uno. Junto a ellos hay herramientas, iconostasios e iconos de los pintores de Tryavna.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Soles tallados con un cincel fino',
    fullDescription:
      'En Tryavna hasta el techo merece que te tumbes en el suelo. La casa del comerciante Daskalov guarda dos soles de madera y, a su alrededor, la historia de una ciudad que enviaba constructores y tallistas a todas partes. Mira los compases, los cinceles y los colores en conchas de mejillón, e imagina el silencio que hace falta para tallar una hoja tan fina como las de verdad.',
    history: [
      {
        title: 'Iconos a lomos de caballo',
        year: 'Siglo XVIII',
        text: 'Los pintores de iconos de Tryavna viajan con iconos ya hechos en las alforjas y pinceles en la faja. Se regatea en el patio de la iglesia, y a veces la cara del santo se parece sospechosamente al donante.',
      },
      {
        title: 'Los artesanos se agremian',
        text: 'Constructores y tallistas fundan su propio gremio, con reglas, caja y fiesta. El aprendiz empieza por la escoba, luego viene el cepillo y solo al cabo de años, la gubia. El trabajo mal hecho se paga con multa.',
      },
      {
        title: 'Seis meses de silencio',
        text: 'La casa de Daskalov es el escenario del duelo más callado de Bulgaria. Los dos rivales no se dicen una mala palabra, solo tallan. El resultado está sobre tu cabeza, y el juez eres tú.',
      },
      {
        title: 'Un bosque dentro del templo',
        year: 'Siglo XIX',
        text: 'Los iconostasios de Tryavna, con rosas, pájaros y uvas, llegan a iglesias a cientos de kilómetros. Las piezas grandes se montan sin prisa, y los pajaritos más menudos se esconden donde solo los encuentran los niños.',
      },
      {
        title: 'La casa abre sus puertas',
        text: 'La casa se convierte en museo del oficio que dio fama a la ciudad. En Tryavna sigue habiendo una escuela donde los adolescentes aprenden a tallar, y a veces se les ven las virutas en los zapatos.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimitar Oshanetsa',
        role: 'Maestro tallista (s. XIX)',
        connection: 'Suyo es uno de los dos soles de esta casa.',
      },
      {
        name: 'Papa Vitan',
        role: 'Pintor de iconos y sacerdote (s. XVIII–XIX)',
        connection: 'De su familia salen generaciones de pintores de iconos de Tryavna.',
      },
    ],
    nearbySites: [
      { name: 'La torre del reloj', distance: '250 m', description: 'Por la noche canta una canción' },
      { name: 'La escuela antigua', description: 'Un aula con pupitres de arena' },
    ],
    nearbyAttractions: [
      { distance: '7,2 km', description: 'Una aldea bajo pesados tejados de piedra' },
      { distance: '14 km', description: 'Una cueva con inquilinos muy antiguos' },
      { distance: '18 km', description: 'Los oficios que mueve el río' },
    ],
    restaurants: [
      { name: 'Mehana “La viruta en la sopa”', description: 'Solo en el nombre, palabra' },
      { name: 'Fonda “Gubia y cuchara”', description: 'Alubias al horno en puchero de barro' },
      { name: 'Café “El sol de madera”', description: 'Café bajo un techo tallado' },
      {
        name: 'Casa rural “El lobo de aglomerado”',
        distance: '400 m',
        description: 'Camas de madera de verdad',
      },
    ],
    mission: {
      title: 'Misión: juez de dos soles',
      description: 'Resuelve una disputa que espera desde hace más de doscientos años.',
      tasks: [
        { text: 'Mira bien los dos soles y elige el tuyo' },
        { text: 'Fotografía por fuera la casa donde brillan dos soles' },
        { text: 'Encuentra un pájaro escondido en la talla' },
        {
          text: 'Responde: ¿qué hay tallado en los dos techos?',
          quizQuestion: '¿Qué tallaron los dos artesanos en los techos de la casa de Daskalov?',
          quizAnswer: 'Un sol',
          quizHint: 'Sal en un día despejado y levanta la vista.',
        },
      ],
      reward: { badge: 'Juez imparcial', title: 'Oficial del sol' },
    },
    funFact:
      'La apuesta se cierra el día de San Jorge, mientras los invitados aún alaban la casa nueva. ¿Quién ganó? Hay versiones. Mira los dos techos antes de creerte que alguno perdió.',
    quiz: { answers: ['Un león', '', 'Un racimo de uvas', 'Un águila'] },
  },
  gallery: [
    { caption: 'Un sol tallado en un techo de Tryavna' },
    { caption: 'Iconostasio con rosas, pájaros y uvas de madera' },
    { caption: 'Alacena tallada en la sala del comerciante Daskalov' },
  ],
};
