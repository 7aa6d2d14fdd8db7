import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El túmulo funerario de las afueras de Pomorie esconde una sala que parece una enorme seta de piedra. En medio se alza una columna hueca, y la bóveda se abre desde ella como un paraguas y baja hasta la pared redonda. La tumba es de época romana, seguramente de los siglos II–III, y no se conoce otra igual en los Balcanes. Se llega por un largo pasillo de obra que te lleva del campo al corazón del túmulo.',
    admission: '4 leva (2 €)',
    tips: 'El túmulo está unos kilómetros al oeste de la ciudad, junto a la carretera de Burgas. Dentro hace fresco y hay poca luz: espera un minuto a que se acostumbren los ojos.',
  },
  content: {
    heroSubtitle: 'Un árbol de piedra bajo un túmulo de hierba',
    fullDescription:
      'Por fuera es un montecillo en medio del campo por el que los coches pasan sin frenar. Por dentro, el pasillo te lleva a una sala redonda, y en su centro crece una columna que se derrama en el techo como un árbol de una sola copa. No sabemos a quién se le ocurrió. Seguro que tardó mucho en explicárselo a los albañiles.',
    history: [
      {
        title: 'La última casa de una familia rica',
        year: 'Siglos II–III',
        text: 'Cerca de la ciudad romana de Anquíalo, alguien encarga una tumba distinta de todas las de alrededor. Piedra, ladrillo y mortero se colocan en círculo, y encima se levanta un túmulo de tierra. El nombre de la familia no ha llegado hasta nosotros.',
      },
      {
        title: 'El albañil del ladrillo curvo',
        text: 'La bóveda no se apoya sin más en la columna: se abre desde ella y baja hasta la pared. Cada hilera tiene que sostener a la siguiente. Si has hecho torres con cubos, sabes lo difícil que es conseguir que el techo obedezca.',
      },
      {
        title: 'Una habitación donde nadie está solo',
        text: 'En la pared redonda hay cinco nichos. Probablemente guardaban las urnas con las cenizas de los familiares y ofrendas para ellos. En vez de tumbas separadas, la familia se hizo una sola habitación común.',
      },
      {
        title: 'Refugio y secreto',
        year: 'Los siglos siguientes',
        text: 'La tumba se ha abierto, saqueado y usado para las cosas más diversas. Pero la columna aguanta. La gente olvida quién la construyó, y la hierba de arriba sigue creciendo.',
      },
      {
        title: 'Luz en el pasillo',
        text: 'Los arqueólogos estudian y refuerzan la construcción y después la abren a las visitas. Ahora recorres el pasillo sin antorcha y ves la bóveda hasta el último ladrillo.',
      },
    ],
    relatedPeople: [
      {
        name: 'El arquitecto desconocido',
        role: 'Constructor de época romana (s. II–III)',
        connection: 'Inventa una bóveda que los ingenieros admiran todavía hoy.',
      },
    ],
    nearbySites: [
      {
        name: 'La sala de la cúpula',
        distance: '25 m',
        description: 'Da la vuelta a la columna y mira hacia arriba',
      },
      { name: 'El túmulo', distance: '0 m', description: 'Desde fuera nadie lo adivinaría' },
    ],
    nearbyAttractions: [
      { distance: '3,5 km', description: 'Montoncitos blancos de sol y mar' },
      { distance: '3,7 km', description: 'Aves en un espejo salado' },
      { distance: '20 km', description: 'Una ciudad con una iglesia en cada curva' },
    ],
    restaurants: [
      {
        name: 'Fonda “La seta de piedra”',
        description: 'También las hay de verdad, salteadas en mantequilla',
      },
      { name: 'Asador “El túmulo huele a kebapche”', description: 'Solo alrededor, no dentro' },
      { name: 'Café “Paraguas sin lluvia”', description: 'Café frío junto a la carretera' },
      {
        name: 'Hotel “Anquíalo bajo el edredón”',
        distance: '4 km',
        description: 'Aire de mar después del subterráneo',
      },
    ],
    mission: {
      title: 'Misión: bajo el paraguas de piedra',
      description: 'Entra en el túmulo y averigua qué lo sostiene.',
      tasks: [
        { text: 'Recorre el pasillo y cuenta tus pasos' },
        { text: 'Fotografía por fuera la entrada del túmulo' },
        { text: 'Da la vuelta a la columna y encuentra todos los nichos de la pared' },
        {
          text: 'Responde: ¿qué sostiene la bóveda en el centro?',
          quizQuestion: '¿Qué sostiene la bóveda en el centro de la tumba de Pomorie?',
          quizAnswer: 'Una columna',
          quizHint: 'Los templos de Grecia tienen muchas.',
        },
      ],
      reward: { badge: 'Paraguas de piedra', title: 'Amigo del túmulo' },
    },
    funFact:
      'La columna central es hueca y ancha como un cuartito. Por su pared interior subía una escalera de piedra en espiral hasta lo alto del túmulo. Quién subía por ella y para qué no lo dejó escrito nadie.',
    quiz: { answers: ['', 'La estatua de un dios', 'Una viga de madera', 'Cuatro arcos'] },
  },
  gallery: [
    { caption: 'La cúpula de la tumba antigua de Pomorie' },
    { caption: 'El túmulo que esconde la sala de piedra desde el camino' },
    { caption: 'Una vasija de barro como las que se dejaban en los nichos de recuerdo' },
  ],
};
