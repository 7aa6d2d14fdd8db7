import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El mayor planetario de Bulgaria está bajo una cúpula de Smolyan, y en él sale un cielo con miles de estrellas. El presentador da la vuelta al tiempo, enseña las constelaciones que verás fuera esta noche y hace girar la Tierra hasta que todos se agarran al asiento. Abre en los años setenta del siglo XX, y los niños siguen saliendo callados. La montaña alrededor es oscura, y el cielo de verdad es una digna segunda sesión.',
    workingHours: 'Sesiones: lun–sáb 15:00, dom 11:00 y 15:00',
    admission: '6 leva (3 €)',
    tips: 'Mira la hora de la sesión y ven diez minutos antes: una vez empezada no se entra. Por la noche sal de la ciudad y busca las constelaciones que te han enseñado.',
  },
  content: {
    heroSubtitle: 'Noche con horario, a las tres de la tarde',
    fullDescription:
      'En Smolyan la noche empieza a la hora anunciada. Se cierra la puerta, se apagan las luces y bajo la cúpula salen miles de estrellas. El presentador señala la Polar, hace girar el cielo con un botón y en un minuto pasa una noche entera. Fuera sigue siendo de día, y tú sales con los ojos entornados y preguntas que por la mañana no se te habían ocurrido.',
    history: [
      {
        title: 'Un cielo para gente sin reloj',
        year: 'Hace milenios',
        text: 'Los pastores del Ródope saben por las estrellas cuándo llega el alba y hacia dónde queda su casa. La Osa Mayor les sirve de reloj.',
      },
      {
        title: 'Una cúpula para una montaña',
        text: 'Smolyan recibe un planetario. Durante casi medio siglo una máquina de muchos objetivos, hecha en la ciudad alemana de Jena, dibuja las estrellas en el techo. Hoy está jubilada y recibe a las visitas en el vestíbulo.',
      },
      {
        title: 'Generaciones con la cabeza levantada',
        year: 'Las décadas siguientes',
        text: 'Abuelas y abuelos llevan a sus nietos a ver las mismas estrellas giratorias que miraban de niños. Se cambian los asientos, se renuevan los relatos, y solo queda el silencio del primer segundo.',
      },
      {
        title: 'Los deberes están fuera',
        year: 'Hoy',
        text: 'Después de la proyección el presentador chiva qué se verá esta noche. Basta con salir más allá de las farolas de la ciudad.',
      },
    ],
    relatedPeople: [
      {
        name: 'Los presentadores del planetario',
        role: 'Astrónomos con linterna',
        connection:
          'Enseñan las constelaciones en directo y contestan a niños que siempre preguntan qué había antes del principio.',
      },
    ],
    nearbySites: [
      {
        name: 'La sala de las estrellas',
        distance: '0 m',
        description: 'Butacas cómodas y miles de lucecitas',
      },
      { distance: '250 m', description: 'Gaitas, máscaras y alfombras del Ródope' },
    ],
    nearbyAttractions: [
      { distance: '18 km', description: 'Un telescopio de verdad para un cielo de verdad' },
      { distance: '8 km', description: 'Un balcón para cantores y puestas de sol' },
      {
        name: 'Los lagos de Smolyan',
        distance: '6 km',
        description: 'Agua entre píceas y rocas desprendidas',
      },
    ],
    restaurants: [
      {
        name: 'Restaurante “Marte vino por el patatnik”',
        distance: '200 m',
        description: 'Pastel de patata crujiente y ensalada',
      },
      { name: 'Fonda “Las alubias de Perseo”', description: 'Alubias de Smilyan en puchero de barro' },
      { name: 'Pastelería “Un anillo para un dónut”', description: 'Dónuts calientes que no vuelan' },
      {
        name: 'Hotel “La Vía Láctea al baño”',
        distance: '400 m',
        description: 'Habitaciones tranquilas con estrellas en el techo',
      },
    ],
    mission: {
      title: 'Misión: deberes de cielo',
      description: 'Encuentra una constelación dentro y otra vez fuera.',
      tasks: [
        { text: 'Busca en el vestíbulo la vieja máquina de estrellas y cuenta al menos diez de sus ojos' },
        { text: 'Fotografía por fuera el edificio o la cúpula' },
        { text: 'Recuerda una constelación y dibújala con puntos en un papel' },
        {
          text: 'Responde: ¿qué planeta tiene los anillos más famosos?',
          quizQuestion: '¿Qué planeta es conocido por sus grandes anillos?',
          quizAnswer: 'Saturno',
          quizHint: 'En inglés, el sábado lleva su nombre.',
        },
      ],
      reward: { badge: 'Galaxia de bolsillo', title: 'Guía de estrellas' },
    },
    funFact:
      'La estrella polar no es la más brillante del cielo. Es famosa porque casi no se mueve, mientras las demás dan vueltas a su alrededor.',
    quiz: { answers: ['Marte', 'Venus', 'Mercurio'] },
  },
  gallery: [
    { caption: 'El planetario de Smolyan bajo las estrellas de verdad' },
    { caption: 'Un telescopio para la noche de después de la proyección' },
    { caption: 'Los pastores leían la hora en la Osa Mayor, encima del rebaño' },
  ],
};
