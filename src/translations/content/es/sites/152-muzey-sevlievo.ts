import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sevlievo guarda su historia en la vieja escuela de Hadzhi Stoyan, construida en los años cuarenta del siglo XIX. Bajo sus vigas gruesas hay hallazgos de la fortaleza de Hotalich, herramientas de artesanos y recuerdos del levantamiento, que la comarca paga con decenas de ahorcados y desterrados. También se ve bien cómo una ciudad de curtidores y cultivadores de calabazas se convierte en ciudad de fábricas.',
    admission: '3 leva (1,50 €) / 1,50 leva (0,75 €) reducida',
    tips: 'La torre del reloj es del siglo XVIII y está a pocos minutos a pie. Si vas a la fortaleza de Hotalich, pregunta en el museo: saben qué camino está seco.',
  },
  content: {
    heroSubtitle: 'Una escuela donde nunca toca la última campana',
    fullDescription:
      'El museo de Sevlievo ocupa la vieja escuela de Hadzhi Stoyan, con vigas gruesas como búfalos. La ciudad fue experta en pieles y calabazas, y después en grifos y lavabos, y no ve en ello contradicción alguna. Aquí encontrarás una joya medieval al lado de un fusil de rebelde. Pregunta en el museo cuál de las dos cosas es más peligrosa.',
    history: [
      {
        title: 'El zapatero da parte de su patio',
        year: 'Años 40 del siglo XIX',
        text: 'Hadzhi Stoyan empieza de zapatero, se hace rico y levanta la escuela con su dinero y en su propio terreno. Sobre la entrada este sigue todavía la inscripción de piedra de 1844.',
      },
      {
        title: 'Un sello con león del tamaño de una moneda',
        text: 'El comité de Sevlievo se encarga un sello de latón con un león rampante. Después del levantamiento ahorcan a su jefe, Stefan Peshev, y a varios compañeros. El sello se salvó y se guarda en el museo.',
      },
      {
        title: 'La ciudad fabrica',
        text: 'De las pieles curtidas, Sevlievo pasa al latón y a la porcelana. Si en algún lugar del mundo abres un grifo, puede que sea de aquí.',
      },
    ],
    relatedPeople: [
      {
        name: 'Hadzhi Stoyan Nikolov',
        role: 'Comerciante y donante (s. XIX)',
        connection: 'No deja a la ciudad un palacio, sino pupitres.',
      },
    ],
    nearbySites: [
      {
        name: 'La torre del reloj',
        distance: '200 m',
        description: 'Levantada en el siglo XVIII y puntual según el humor',
      },
      {
        name: 'El puente de piedra sobre el Rositsa',
        distance: '300 m',
        description: 'Obra de Kolyu Ficheto',
      },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'Una ciudad medieval en el bosque' },
      { distance: '30 km', description: 'Escalones de color turquesa' },
    ],
    restaurants: [
      { name: 'Fonda “La calabaza pide la palabra”', description: 'Crema de calabaza y plancha de barro' },
      {
        name: 'Mehana “Piel y huesos, pero sin huesos”',
        distance: '250 m',
        description: 'Kapama (guiso de carnes y chucrut)',
      },
      { name: 'Pastelería “El décimo hojaldre de calabaza”', description: 'Nueve ya se los han comido' },
      {
        name: 'Hotel “El grifo no gotea”',
        distance: '400 m',
        description: 'Compruébalo. De verdad que no gotea',
      },
    ],
    mission: {
      title: 'Misión: la clase de Hadzhi Stoyan',
      description: 'Los pupitres ya no están. Atención se sigue pidiendo.',
      tasks: [
        { text: 'Encuentra la inscripción sobre la entrada este y descifra su año' },
        { text: 'Fotografía la fachada de la vieja escuela' },
        { text: 'Descubre un objeto llegado de Hotalich y di quién pudo llevarlo' },
        {
          text: 'Di qué hortaliza es la celebridad del lugar',
          quizQuestion: '¿Qué hortaliza de otoño es la broma preferida de Sevlievo?',
          quizAnswer: 'La calabaza',
          quizHint: 'En Halloween brilla por dentro.',
        },
      ],
      reward: { badge: 'Alumno de Hadzhi Stoyan', title: 'Peso aprobado' },
    },
    funFact:
      'En la fiesta de la calabaza de Sevlievo se pesan gigantes que no caben en un maletero. Al final todo acaba en hojaldre de calabaza.',
    quiz: { answers: ['La cebolla', 'La coliflor', 'El nabo'] },
  },
  gallery: [
    { caption: 'La vieja escuela y la torre del reloj de Sevlievo' },
    { caption: 'El puente de piedra sobre el Rositsa, con sus anchos arcos' },
    { caption: 'Un cajón de arena de cuando la escuela ahorraba papel' },
  ],
};
