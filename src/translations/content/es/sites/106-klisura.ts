import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Klisura arde en los últimos días de abril de 1876, y por eso casi todo lo que hay en su museo se salvó de las cenizas o lo devolvió gente que lo guardaba en secreto. Aquí se habla de Borimechka, el que luchó con un oso, del cañón de cerezo y de la larga columna de refugiados hacia Koprivshtitsa. En las salas está también la campana que anunció el levantamiento el 20 de abril. Alrededor está el Valle de las Rosas, y en mayo huele toda la ciudad.',
    admission: '3 leva (1,50 €)',
    tips: 'Sube al paraje de Zli Dol, desde donde se defendían los insurrectos. La recogida de la rosa va de finales de mayo a mediados de junio: ven temprano por la mañana.',
  },
  content: {
    heroSubtitle: 'Un cañón de cerezo y aroma de rosa',
    fullDescription:
      'En Klisura dos cosas se hacen con paciencia: la esencia de rosas y la historia. En la primavera de 1876 la ciudad cambia los alambiques por trincheras y sube a la colina de Zli Dol unos cañones vaciados en troncos de cerezo. La libertad dura días, y el incendio se lleva casi todo. El museo guarda lo que quedó en la tierra, en arcones ajenos y en los relatos. Si subes a la colina, ves las dos cosas: las viejas trincheras y las hileras de rosales.',
    history: [
      {
        title: 'Roseros y pañeros',
        year: 'Siglo XIX',
        text: 'La gente de Klisura destila rosas, teje y comercia. En las callejuelas curvas hay buenas casas y una escuela, y en las tabernas se lee el periódico en voz alta. A primera vista nadie tiene motivos para arriesgarse.',
      },
      {
        title: 'Una ciudad con centinelas',
        year: 'Abril de 1876',
        text: 'Tras la noticia de Koprivshtitsa, Klisura se alza. Izan una bandera, cavan trincheras y eligen quién hará guardia. El primer disparo de un cañón de cerezo levanta más ruido que daño, pero la gente respira: ¡truena!',
      },
      {
        title: 'El día del fuego',
        year: '26 de abril de 1876',
        text: 'Tosun Bey ataca con miles de bashibozuk, las tropas irregulares, y la defensa cae. Los vecinos huyen hacia Koprivshtitsa por la fría Sredna Gora. Caminan de noche, con los niños en brazos.',
      },
      {
        title: 'Una novela en lugar de monumento',
        text: 'En “Bajo el yugo”, Vázov manda a sus héroes precisamente a esta colina. El Borimechka del libro tiene un modelo real de Klisura. Los lectores lo conocen mejor que a muchos generales.',
      },
      {
        title: 'Rosas otra vez',
        year: 'Hoy',
        text: 'Los supervivientes vuelven, construyen y plantan de nuevo los rosales. El museo está entre casas más jóvenes que sus propias historias. En mayo, de madrugada, los recolectores pasan junto a las mismas colinas con los delantales llenos.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikola Karadzhov',
        role: 'Jefe del levantamiento en Klisura',
        connection: 'Encabeza el comité secreto y la defensa de la ciudad.',
      },
      {
        name: 'Iván Tankov, Borimechka',
        role: 'Insurrecto de Klisura',
        connection: 'El forzudo de Klisura al que Vázov convierte en personaje de “Bajo el yugo”.',
      },
    ],
    nearbySites: [
      { name: 'El cañón de cerezo', distance: '0 m', description: 'Madera, hierro y mucha esperanza' },
      {
        name: 'La colina de Zli Dol',
        distance: '1,5 km',
        description: 'Las trincheras de los defensores y vistas a la ciudad',
      },
    ],
    nearbyAttractions: [
      { distance: '13 km', description: 'El camino por el que huye la gente de Klisura acaba aquí' },
      { distance: '34 km', description: 'La ciudad del escritor que los describe' },
      {
        name: 'Los campos de rosas',
        distance: '2 km',
        description: 'Hileras rosas en mayo, verdes el resto del tiempo',
      },
    ],
    restaurants: [
      { name: 'Fonda “Una rosa en el bolsillo”', description: 'Sopa de cordero y arroz con leche' },
      { name: 'Mehana “Ración de oso”', description: 'Para gente con el apetito de Borimechka' },
      { name: 'Pastelería “Diez gotas de esencia”', description: 'Dulce de rosas y barquillos crujientes' },
      {
        name: 'Casa rural “El alambique se enfrió”',
        distance: '300 m',
        description: 'Un patio con rosas y un viejo columpio',
      },
    ],
    mission: {
      title: 'Misión: los guardianes de Zli Dol',
      description: 'Mira la ciudad desde la colina desde la que la defendieron.',
      tasks: [
        { text: 'Encuentra el cañón de cerezo y cuenta los aros de hierro' },
        { text: 'Fotografía el museo o un monumento al levantamiento en Klisura' },
        { text: 'Encuentra la campana que llama a Klisura el 20 de abril' },
        {
          text: 'Responde: ¿de qué árbol son los cañones?',
          quizQuestion: '¿De qué árbol son los cañones de los insurrectos de Klisura?',
          quizAnswer: 'De cerezo',
          quizHint: 'Los niños se cuelgan sus frutos también de pendientes.',
        },
      ],
      reward: { badge: 'Centinela de Zli Dol', title: 'Rosa de Klisura' },
    },
    funFact:
      'Para un kilo de esencia de rosas hacen falta más de tres toneladas de flores. Por eso los recolectores se levantan antes que el sol: con el calor, el aroma se va.',
    quiz: { answers: ['', 'De roble', 'De pino', 'De nogal'] },
  },
  gallery: [
    { caption: 'El museo de Klisura, la ciudad de las rosas' },
    { caption: 'Un alambique en el que las rosas se convierten en esencia' },
    { caption: 'Una rosa de madrugada, antes de la recogida' },
  ],
};
