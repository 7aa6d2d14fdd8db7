import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El emperador bizantino Basilio II se salva por los pelos en este paso el 17 de agosto de 986, derrotado por las tropas de Samuel. La fortaleza que lo domina, llamada Stenos, guardaba la frontera entre Tracia e Iliria ya desde época romana. Quedan gruesos muros de ladrillo y piedra, una entrada y torres cubiertas de maleza. La autopista pasa muy cerca, pero arriba solo se oye el bosque.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'El paso que asustó a un emperador',
    fullDescription:
      'La autopista deja atrás la Puerta de Trajano en un minuto; en otro tiempo los ejércitos perdían aquí días, caballos y confianza. La fortaleza está escondida en el bosque, un poco por encima de la carretera: gruesos muros de ladrillo y piedra, una puerta entre la maleza, unos peldaños. Alrededor hay tanto silencio que cuesta imaginar a todo un ejército imperial presa del pánico. Luego sopla el viento y resulta más fácil.',
    history: [
      {
        title: 'Una puerta entre dos mundos',
        year: 'Siglos IV–VI',
        text: 'Los romanos ponen una fortaleza donde la montaña se estrecha. A un lado está Tracia; al otro, el camino a Sofía y a Occidente. Por el agua bajan por un túnel subterráneo de sesenta pasos que llega hasta un manantial escondido.',
      },
      {
        title: 'Un camino con nombre de emperador',
        year: 'Edad Media',
        text: 'Nadie está seguro de que Trajano pisara justo este lugar, pero su nombre suena bien y se queda. La gente olvidó hace mucho al emperador, y la puerta sigue a su nombre.',
      },
      {
        title: 'La noche confusa',
        year: '16 de agosto de 986',
        text: 'Basilio II no consigue tomar Sofía y emprende la vuelta. De noche, en su campamento, una estrella fugaz asusta a los soldados. La crónica dice que brilló sobre ellos y se apagó junto a las tiendas.',
      },
      {
        title: 'Samuel espera en el paso',
        year: '17 de agosto de 986',
        text: 'En lo más estrecho, los búlgaros atacan por los dos lados. La caballería no puede dar la vuelta, los carros taponan el camino, el emperador se salva con unos pocos. El joven Basilio recordará ese día toda la vida y se vengará veintiocho años después.',
      },
      {
        title: 'Caballeros en el bosque',
        text: 'Unos cruzados camino de Jerusalén cruzan el mismo paso y también tienen sus disgustos. Les cierran el camino con troncos y guardias.',
      },
    ],
    relatedPeople: [
      {
        name: 'Samuel',
        role: 'Soberano búlgaro († 1014)',
        connection: 'Manda el ejército que derrota a los bizantinos en el paso.',
      },
      {
        name: 'Basilio II',
        role: 'Emperador bizantino (958–1025)',
        connection: 'Sale vivo de la batalla con mucha suerte. Después pasa media vida en guerra con Samuel.',
      },
      {
        name: 'León el Diácono',
        role: 'Cronista bizantino (s. X)',
        connection: 'Estaba en el ejército derrotado y cuenta la huida como quien todavía jadea.',
      },
    ],
    nearbySites: [
      {
        name: 'La fortaleza de Stenos',
        distance: '0 m',
        description: 'Muros de ladrillo y piedra entre los árboles',
      },
      {
        name: 'La puerta que da al camino',
        distance: '50 m',
        description: 'Un sitio para aduaneros con capas gruesas',
      },
    ],
    nearbyAttractions: [
      { distance: '27 km', description: 'Arcos de ladrillo sobre el valle del Maritsa' },
      { distance: '16 km', description: 'La casa de un hombre que ama la tierra' },
      { name: 'La cascada de Kostenets', distance: '23 km', description: 'Agua fría y sombra en Rila' },
    ],
    restaurants: [
      {
        name: 'Fonda “Autopista sin salida”',
        distance: '4 km',
        description: 'Sopa para gente que no tiene prisa',
      },
      {
        name: 'Mehana “Samuel pagó la cuenta”',
        distance: '8 km',
        description: 'Cordero asado para toda una cuadrilla',
      },
      { name: 'Café “Imperio en pausa”', description: 'Café y agua antes de la última curva' },
      { name: 'Hotel “Una manta para el cronista”', description: 'Muros gruesos entre tú y los camiones' },
    ],
    mission: {
      title: 'Misión: emboscada en el bosque',
      description: 'Averigua por qué un desfiladero pequeño puede vencer a un gran ejército.',
      tasks: [
        { text: 'Llega a la fortaleza y encuentra el muro más grueso' },
        { text: 'Fotografía las murallas de la fortaleza' },
        { text: 'Mira a tu alrededor y señala desde dónde vigilarías el paso' },
        {
          text: 'Responde: ¿qué soberano derrota aquí a los bizantinos?',
          quizQuestion: '¿Qué soberano búlgaro derrota a los bizantinos en el paso en 986?',
          quizHint: 'También lleva su nombre una fortaleza cerca de Petrich.',
        },
      ],
      reward: { title: 'Centinela del paso' },
    },
    funFact:
      'Después de la batalla, un poeta de Constantinopla escribió un poema de puro desconcierto: ¿cómo es posible que las flechas búlgaras venzan a las lanzas de los romanos?',
    quiz: { answers: ['Krum', 'Kaloyan', 'Boris'] },
  },
  gallery: [
    { caption: 'Los restos de la Puerta de Trajano en el paso de montaña' },
    { caption: 'Un casco como los que llevan los guerreros en la Edad Media' },
    { caption: 'El paso boscoso en el que los ejércitos pierden el camino' },
  ],
};
