import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La iglesia más grande de Burgas está dedicada a los santos hermanos Cirilo y Metodio y se construye entre el siglo XIX y el XX. Los planos son del arquitecto italiano Ricardo Toscani, que da a la joven ciudad portuaria un templo de cúpula alta, visible también desde el mar. Entra en un día de sol: las vidrieras dejan en el suelo unas manchas de color que avanzan despacio hacia el altar.',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'La cúpula que los marineros conocen',
    fullDescription:
      'En el centro de Burgas las calles son rectas y el aire huele a mar y a café. Luego cruzas la pesada puerta y la ciudad se queda fuera. Arriba del todo la luz entra por la cúpula, y las columnas llevan los ojos hasta el altar. La iglesia lleva el nombre de dos hermanos que convierten los sonidos en letras.',
    history: [
      {
        title: 'Letras para una voz nueva',
        year: 'Siglo IX',
        text: 'Cirilo y Metodio crean un alfabeto para que los eslavos puedan leer en una lengua que entienden. Sus discípulos encuentran un hogar en Bulgaria. Mil años después, una ciudad joven elige a los hermanos como patronos.',
      },
      {
        title: 'Llega el tren',
        text: 'El ferrocarril alcanza Burgas, el comercio crece y cada barco trae gente nueva. En la vieja iglesia ya no caben. La ciudad decide construir no solo para sí misma, sino también para sus nietos.',
      },
      {
        title: 'Doce años de andamios',
        text: 'Ricardo Toscani, italiano de nacimiento y burgasí de oficio, dibuja la alta iglesia. El dinero no siempre llega a tiempo, así que las obras se paran y vuelven a arrancar.',
      },
      {
        title: 'Una fiesta con flores y tinta',
        year: 'El 24 de mayo',
        text: 'El día de las letras se reúnen aquí alumnos, maestros y músicos. El icono de los dos hermanos se adorna con flores. Por un día, hasta los de primero de primaria pueden sentirse herederos de algo grande.',
      },
      {
        title: 'Silencio junto a la calle peatonal',
        year: 'Hoy',
        text: 'Turistas, marineros y gente con bolsas de la compra entran un minuto. Las velas arden unas al lado de otras sin preguntar quién ha venido para cuánto tiempo.',
      },
    ],
    relatedPeople: [
      {
        role: 'Creadores de la escritura eslava (s. IX)',
        connection: 'La iglesia lleva sus nombres y los celebra cada año el día de su fiesta.',
      },
      {
        name: 'Ricardo Toscani',
        role: 'Arquitecto (s. XIX–XX)',
        connection:
          'Un italiano que deja en Burgas sus mejores edificios. Suya es también la estación de tren.',
      },
    ],
    nearbySites: [
      { name: 'El iconostasio', distance: '0 m', description: 'Mira qué dos personajes llevan un libro' },
      { name: 'La peatonal Aleksandrovska', distance: '200 m', description: 'Gente, música y helados' },
    ],
    nearbyAttractions: [
      { name: 'El Jardín Marítimo', distance: '1 km', description: 'Sombra hasta la misma playa' },
      { distance: '7,4 km', description: 'Las aves también tienen su ciudad' },
      { distance: '20 km', description: 'Cristales blancos junto al lago' },
    ],
    restaurants: [
      { name: 'Restaurante “El boquerón del puerto”', description: 'Crujiente y en perfecta formación' },
      { name: 'Pastelería “Glagolítico con crema”', description: 'Galletas en forma de letras' },
      { name: 'Café “El rincón de Ricardo”', description: 'Café italiano, conversación de Burgas' },
      {
        name: 'Hotel “La cúpula da las buenas noches”',
        distance: '350 m',
        description: 'Tranquilo, aunque está en el centro',
      },
    ],
    mission: {
      title: 'Misión: los hermanos de las letras',
      description: 'Encuentra a dos maestros entre la luz de la iglesia.',
      tasks: [
        { text: 'Busca una imagen de los hermanos y mira qué llevan en las manos' },
        { text: 'Fotografía la iglesia por fuera, con su cúpula' },
        { text: 'Inventa una letra para un sonido que no tenga la suya y dibújala en el aire' },
        {
          text: 'Responde: ¿cómo se llama el alfabeto que crea Cirilo?',
          quizQuestion: '¿Cómo se llama el alfabeto que crea san Cirilo?',
          quizAnswer: 'Glagolítico',
          quizHint: 'Empieza igual que “gladiador”.',
        },
      ],
      reward: { badge: 'Primera letra', title: 'Alumno de los hermanos' },
    },
    funFact:
      'El alfabeto cirílico, el que usan hoy los búlgaros, lleva el nombre de Cirilo, pero lo más probable es que lo crearan sus discípulos en Bulgaria. A veces son los alumnos quienes hacen el mejor regalo.',
    quiz: { answers: ['Cirílico', '', 'Latino', 'Rúnico'] },
  },
  gallery: [
    { caption: 'La iglesia de los Santos Cirilo y Metodio, en el centro de Burgas' },
    { caption: 'Las cúpulas de la catedral sobre los árboles de la ciudad' },
    { caption: 'Las puertas de la iglesia, que dan a la placita' },
    { caption: 'Una vidriera de colores por la que entra la mañana' },
    { caption: 'Velas ante el icono de los santos hermanos' },
    { caption: 'La catedral de noche, bajo las luces de la ciudad' },
  ],
};
