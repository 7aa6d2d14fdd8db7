import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Batak es un nombre que en 1876 se oye en todas las capitales de Europa. El museo lo cuenta sin gritos: cómo se alza un pueblo trabajador del Ródope, cómo matan a miles de sus vecinos y cómo los reportajes del estadounidense Januarius MacGahan sacuden la conciencia del mundo. Fotos, objetos y listas de nombres llenan las salas. Aquí se habla bajo y después se calla mucho rato.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'El nombre que el mundo no olvidó',
    fullDescription:
      'Batak es un pueblo de montaña de leñadores y constructores cuyo nombre ocupa en 1876 las primeras páginas de Europa. El museo habla de la gente antes y después de aquella primavera: cómo vivía, por qué se alzó y cómo los supervivientes volvieron a construirlo todo. La visita es dura, pero necesaria. Con niños, ve despacio y responde con sinceridad a sus preguntas.',
    history: [
      {
        title: 'Un pueblo de leñadores y constructores',
        year: 'Siglo XIX',
        text: 'La gente de Batak vive del bosque. Corta tablas, construye puentes y casas y lleva madera hasta Tracia. Tiene una buena escuela, una gran iglesia de piedra y el aplomo de quien sabe hacerlo todo con las manos.',
      },
      {
        year: 'Abril de 1876',
        text: 'El pueblo se alza junto con los demás del cuarto distrito revolucionario. Lo dirigen el voivoda Petar Goranov y los notables del lugar. Durante unos días Batak es libre, pone centinelas en las colinas y espera una ayuda que no llega.',
      },
      {
        title: 'Iglesia de Sveta Nedelya',
        year: 'Mayo de 1876',
        text: 'Las tropas irregulares otomanas, los bashibozuk, rodean el pueblo. El último refugio de cientos de personas es la iglesia de piedra, cuyos muros aguantan mucho, pero no hasta el final. Hoy está a unos minutos del museo, y en ella no hacen falta palabras.',
      },
      {
        title: 'El mundo se entera',
        year: 'Verano de 1876',
        text: 'Periodistas y diplomáticos llegan a Batak y describen lo que han visto. Los periódicos reproducen sus relatos, miles de personas salen a las plazas en Inglaterra, y Europa empieza a preguntar por qué los búlgaros no tienen Estado propio.',
      },
      {
        title: 'La vida que vino después',
        year: 'Hoy',
        text: 'Los supervivientes vuelven y construyen de nuevo. En el museo, junto a las armas y las banderas, hay sierras, trajes y cunas, porque la memoria de Batak es también la de quienes eligieron quedarse y vivir.',
      },
    ],
    relatedPeople: [
      {
        name: 'Petar Goranov',
        role: 'Voivoda del Batak sublevado',
        connection: 'Organiza la defensa del pueblo en abril y mayo de 1876.',
      },
      {
        name: 'Januarius MacGahan',
        role: 'Periodista estadounidense (1844–1878)',
        quote: '“Desde mi carta de ayer me he hartado de horrores”.',
        connection: 'Llega a Batak en el verano de 1876, y sus reportajes dan la vuelta al mundo.',
      },
      {
        name: 'Eugene Schuyler',
        role: 'Diplomático estadounidense (1840–1890)',
        connection:
          'Investiga los hechos sobre el terreno, y su informe confirma lo escrito por los periodistas.',
      },
      {
        role: 'Escritor (1850–1921)',
        quote: '“Soy de Batak, señor. ¿Conoce usted Batak?”',
        connection: 'Cuenta la tragedia con la voz de un niño que se ha quedado solo.',
      },
    ],
    nearbySites: [
      { distance: '150 m', description: 'El último refugio de la gente de Batak' },
      { distance: '900 m', description: 'Monumento a insurrectos y partisanos' },
    ],
    nearbyAttractions: [
      {
        name: 'El embalse de Batak',
        distance: '7 km',
        description: 'Bahías tranquilas en medio de un pinar',
      },
      { distance: '12 km', description: 'Una cueva pequeña y blanca cerca de Peshtera' },
      { distance: '15 km', description: 'La fortaleza con nombre de paloma' },
      { distance: '22 km', description: 'La ciudad de los constructores' },
      {
        name: 'El embalse Golyam Beglik',
        distance: '25 km',
        description: 'Un lago de montaña del color del cielo',
      },
    ],
    restaurants: [
      {
        name: 'Fonda “La barca que espera”',
        description: 'Pescado y patatnik (pastel de patata) junto al agua',
      },
      { name: 'Mehana “El sombrero de musgo”', description: 'Hojaldre klin con arroz y setas del bosque' },
      { name: 'Asador “Sombra para todos”', description: 'Mesas bajo los abetos' },
      { name: 'Pastelería “Un puñado de arándanos y una nube”', description: 'Dulce de frutos del bosque' },
      {
        name: 'Hotel “Niebla con balcón”',
        distance: '8 km',
        description: 'Vistas al embalse cuando levanta la niebla',
      },
      {
        name: 'Casa rural “Siete abetos y un columpio”',
        distance: '500 m',
        description: 'Patio con vistas a la montaña',
      },
      { name: 'Hotel “Piña e hijo”', distance: '6 km', description: 'Habitaciones en medio de un pinar' },
    ],
    mission: {
      title: 'Misión: la voz de Batak',
      description: 'Escucha la historia hasta el final y cuéntasela a alguien más.',
      tasks: [
        { text: 'Entra en el museo y lee al menos cinco de los nombres de los muertos' },
        { text: 'Fotografía el viejo cañón del museo' },
        { text: 'Haz a pie el camino del museo a la iglesia de Sveta Nedelya' },
        {
          text: 'Responde: ¿qué periodista cuenta al mundo lo de Batak?',
          quizQuestion: '¿Qué periodista describe lo que ha visto en Batak para el periódico “Daily News”?',
          quizAnswer: 'MacGahan',
          quizHint: 'Es estadounidense, y su apellido empieza por “Mac”.',
        },
      ],
      reward: { badge: 'Una voz por Batak' },
    },
    funFact:
      'La noticia de Batak llega también a un estudiante en Inglaterra: Oscar Wilde. Escribe un soneto por los cristianos asesinados en Bulgaria, años antes de ser famoso en todo el mundo.',
    quiz: { answers: ['Gladstone', 'Schuyler', 'Garibaldi'] },
  },
  gallery: [
    { caption: 'Un viejo cañón de los tiempos del levantamiento' },
    { caption: 'El vestíbulo del museo, primer paso hacia el relato' },
    { caption: 'Banderas de los insurrectos en la segunda planta' },
    { caption: 'Panel sobre el Levantamiento de Abril en Batak' },
    { caption: 'Una estatua y una vitrina con objetos de la gente de Batak' },
    { caption: 'Tajo y hacha de los tiempos del levantamiento' },
  ],
};
