import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En la colina de Sveta Petka, sobre la ciudad de Peshtera, vuelve a alzarse Peristera, una fortaleza de los siglos IV–VI cuyo nombre significa “paloma”. Guardaba el camino de Tracia al Ródope y el trigo de toda la comarca: han aparecido almacenes con enormes tinajas de barro. Parte de los muros y las torres está reconstruida, y una pasarela de madera da casi la vuelta entera. De noche la colina se ilumina y la ciudad se duerme debajo.',
    workingHours: 'Todo el año',
    admission: 'El precio actual está en peshtera.bg',
    tips: 'La subida desde la ciudad lleva unos 15 minutos. Ven a última hora de la tarde por las vistas, y antes visita la cueva Snezhanka, a pocos kilómetros.',
  },
  content: {
    heroSubtitle: 'Una paloma de piedra sobre los tejados',
    fullDescription:
      'Peristera se ve desde toda la ciudad de Peshtera, y seguramente también la vigila. La fortaleza está reconstruida a medias, lo justo para subirte al muro e imaginar la otra mitad. Dentro hay almacenes con tinajas, una iglesia y un depósito de agua. Cualquier niño entiende enseguida lo que guarda la fortaleza: primero a la gente, después el pan.',
    history: [
      {
        title: 'Una colina con vieja fama',
        year: 'Antes de la fortaleza',
        text: 'Ya los tracios aprecian la colina, desde la que se ve todo el valle. Dejan restos de hogueras y vasijas. Un sitio alto se defiende con facilidad y se olvida con dificultad.',
      },
      {
        title: 'Un imperio de ladrillo',
        year: 'Siglos IV–VI',
        text: 'Las incursiones del norte son cada vez más frecuentes, y la gente busca muros gruesos. Los emperadores construyen fortalezas como una red, a un día de camino una de otra. Peristera es un nudo de esa red.',
      },
      {
        title: 'El almacén salva la ciudad',
        year: 'Siglo VI',
        text: 'En grandes tinajas de barro se guardan trigo, alubias y vino. En algunas cabría escondido un adulto. En un asedio importan más que las espadas, porque un guerrero con hambre solo defiende la cocina.',
      },
      {
        title: 'Santa Petka en la colina',
        year: 'Edad Media',
        text: 'Cuando la fortaleza queda abandonada, el lugar no se queda solo. La gente lo dedica a santa Petka y sigue viniendo. Todavía hoy unos dan a la colina el nombre de la santa, y otros, el de la paloma.',
      },
      {
        title: 'Vuelve media fortaleza',
        year: 'Años 2010',
        text: 'Los arqueólogos sacan a la luz la fortaleza, y los constructores levantan parte de las murallas y las torres. De noche la colina brilla. Los turistas suben por las vistas y bajan tomándose un poco más en serio un tarro de alubias.',
      },
    ],
    relatedPeople: [
      {
        name: 'Justiniano I',
        role: 'Emperador bizantino (482–565)',
        connection:
          'Construye y refuerza fortalezas por toda la península en los tiempos en que Peristera es más fuerte.',
      },
    ],
    nearbySites: [
      { name: 'Los almacenes de tinajas', distance: '0 m', description: 'La cocina de los sitiados' },
      {
        name: 'El depósito de agua',
        distance: '50 m',
        description: 'Enlucido para que no se escape ni una gota',
      },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'Un cuento blanco bajo tierra' },
      { distance: '7 km', description: 'Las herramientas de unos albañiles errantes' },
      { distance: '16 km', description: 'La iglesia callada de Batak' },
    ],
    restaurants: [
      {
        name: 'Fonda “La tinaja hasta los topes”',
        distance: '800 m',
        description: 'Alubias, salchicha y pan de horno',
      },
      {
        name: 'Mehana “La paloma mensajera”',
        distance: '1 km',
        description: 'Estofado de correos con entrega rápida',
      },
      { name: 'Café “Una pluma en la mesa”', description: 'Café con vistas hacia arriba' },
      {
        name: 'Casa rural “Saetera con cortina”',
        distance: '700 m',
        description: 'Habitaciones frente a la fortaleza iluminada',
      },
    ],
    mission: {
      title: 'Misión: provisiones para un asedio',
      description: 'Comprueba si aguantarías una semana en la fortaleza.',
      tasks: [
        { text: 'Encuentra en el punto más alto la piedra que parece una paloma' },
        { text: 'Fotografía una torre o una muralla de la fortaleza' },
        { text: 'Encuentra las tinajas y decide qué tres alimentos meterías en ellas' },
        {
          text: 'Responde: ¿qué significa “Peristera”?',
          quizQuestion: '¿Qué significa el nombre griego de la fortaleza de Peristera?',
          quizAnswer: 'Paloma',
          quizHint: 'Vuela y a veces lleva cartas.',
        },
      ],
      reward: { badge: 'Paloma de piedra', title: 'Intendente de asedios' },
    },
    funFact:
      'El depósito de agua de la fortaleza está enlucido con un mortero mezclado con ladrillo machacado. Los romanos sabían que así la pared no deja pasar el agua, y los constructores que vinieron después no inventaron en siglos una receta mejor.',
    quiz: { answers: ['Cuco', 'Águila', 'Golondrina'] },
  },
  gallery: [
    { caption: 'La fortaleza de Peristera sobre la ciudad de Peshtera' },
    { caption: 'Vasija de barro para las provisiones con las que se resiste un asedio' },
    { caption: 'Una torre reconstruida desde la que se ve todo el valle' },
  ],
};
