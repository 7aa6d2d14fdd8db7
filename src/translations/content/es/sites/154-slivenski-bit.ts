import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Los artesanos de Sliven que hacen fusiles y tejen paño de lana vivían en casas como esta. Bajo el alero ancho hay un taller, una despensa, una sala con bancos y cojines y una galería con vistas a las Piedras Azules. Las cosas están ordenadas por estaciones y costumbres, así que la visita recorre un año entero de la vida de la familia. Se ve bien también cómo la ciudad artesana pasa a ser la primera ciudad fabril del país.',
    admission: '3 leva (1,50 €) / 1,50 leva (0,75 €) estudiantes',
    tips: 'La fábrica textil de Dobri Zhelyazkov está a un corto paseo. Para el final deja el telesilla a Karandila, si el tiempo está claro.',
  },
  content: {
    heroSubtitle: 'Una casa donde se teje y se forja',
    fullDescription:
      'Sliven es ciudad de haiducos y artesanos, y en casa los dos se quitan los zapatos. Esta casa enseña la otra cara de las leyendas: quién amasa el pan, quién mece al niño, dónde se secan las hierbas y qué se hace si no llega el paño. Pasas de la habitación de invierno a la galería y notas cómo toda la casa giraba con el año.',
    history: [
      {
        title: 'Un sitio para el trabajo y las visitas',
        year: 'Siglo XIX',
        text: 'Abajo están la despensa y el oficio; arriba vive la gente. La sala de visitas es la más bonita y la menos usada. En ella se entra con calcetines limpios y la espalda recta.',
      },
      {
        title: 'Dobri Zhelyazkov desmonta el prodigio',
        year: 'Años 1830',
        text: 'Un artesano de Sliven aprende de lo que ve en Rusia y trae a casa planos y piezas de máquinas. Hace telas más baratas y más lisas. Así empieza la primera fábrica textil en tierras búlgaras.',
      },
      {
        title: 'Una ciudad con sirena',
        text: 'Las máquinas piden gente, la gente pide escuelas y el río mueve ruedas. Lo que hasta entonces la abuela tejía en casa empieza a salir por kilómetros. Pero por la noche se seguían calentando junto al hogar.',
      },
      {
        title: 'La casa sigue en orden',
        text: 'La vieja casa se hace museo. En ella se ven la mesa baja, la cuna y las vasijas. Todo está en su sitio, solo que la madre ya no pregunta por qué llegas tarde.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dobri Zhelyazkov',
        role: 'Fabricante (1800–1865)',
        connection: 'Convierte el oficio de Sliven en industria y abre la primera fábrica textil.',
      },
    ],
    nearbySites: [
      {
        name: 'La sala de visitas',
        distance: '0 m',
        description: 'Un banco con cojines ante el que todos se portan bien',
      },
      {
        name: 'El museo de la industria textil',
        distance: '600 m',
        description: 'Aquí la lana aprende a darse prisa',
      },
    ],
    nearbyAttractions: [
      { distance: '27 km', description: 'Un pueblo de madera en la montaña' },
      {
        name: 'Las Piedras Azules',
        distance: '5 km',
        description: 'Rocas, telesilla y una gran llanura abajo',
      },
      { distance: '48 km', description: 'Una iglesia a la que abrazó el río' },
    ],
    restaurants: [
      {
        name: 'Fonda “El paño encogió”',
        distance: '250 m',
        description: 'Arroz con menudillos de cordero a la manera de Sliven y pimientos asados',
      },
      { name: 'Restaurante “El haiduco de camisa limpia”', description: 'Cordero con cebolleta' },
      { name: 'Pastelería “Lana y azúcar”', description: 'Dulces blancos que no pican' },
      {
        name: 'Hotel “El quinto canto del gallo”',
        distance: '500 m',
        description: 'Camas grandes en el centro',
      },
    ],
    mission: {
      title: 'Misión: un año bajo un mismo techo',
      description: 'Encuentra todas las estaciones en cuatro habitaciones.',
      tasks: [
        { text: 'Encuentra un objeto para el invierno y otro para el verano' },
        { text: 'Fotografía la galería o la fachada' },
        { text: 'Encuentra algo que hoy en casa hace una máquina' },
        {
          text: 'Responde: ¿quién abre la primera fábrica textil?',
          quizQuestion: '¿Qué vecino de Sliven abre la primera fábrica textil en tierras búlgaras?',
          quizHint: 'Su apellido viene de la palabra búlgara para el hierro, “zhelyazo”.',
        },
      ],
      reward: { badge: 'Hilo de Sliven', title: 'Maestro de la vida de antes' },
    },
    funFact:
      'El sultán da a Dobri Zhelyazkov un permiso especial para su fábrica. Dicho de otro modo, el primer fabricante búlgaro tenía en el cajón el papel más importante de todos.',
    quiz: { answers: ['Evlogi Georgiev'] },
  },
  gallery: [
    { caption: 'El telar ante la casa museo del viejo Sliven' },
    { caption: 'Una mesa baja puesta de fiesta en la sala de visitas' },
    { caption: 'Una casa con galería para el verano y un cuarto caliente para el invierno' },
  ],
};
