import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vasil Levski nace en Karlovo el 18 de julio de 1837, en una casita con parra y galería de madera. Las habitaciones son modestas: un hogar, una mesa baja, vasijas de cobre y el taller donde su padre, tintorero, mezclaba colores. En la capilla junto al museo se guarda un mechón de su pelo. El Apóstol pasó años lejos de estas habitaciones, pero es aquí donde mejor se entiende de dónde sacó la paciencia.',
    admission: '6 leva (3 €)',
    tips: 'Entra primero en la casa natal y después en la sala de los documentos. El museo histórico y las casas antiguas de Karlovo están a unos minutos a pie.',
  },
  content: {
    heroSubtitle: 'La casa baja de un hombre grande',
    fullDescription:
      'Uno espera que la casa natal del Apóstol sea más grande. Pero es baja, con galería, taller de tintorero y un patio donde cinco niños difícilmente podrían esconderse. El museo de al lado cuenta todo el camino, de la sotana de diácono a la horca de Sofía. Y en la capilla se guarda un mechón de pelo, cortado el día en que Levski decide que no seguirá siendo monje.',
    history: [
      {
        title: 'El hijo del tintorero',
        text: 'Vasil nace el 18 de julio de 1837. Su padre, Iván, tiñe cordones, pero enferma y muere cuando los hijos son aún pequeños. El chico se va con su tío, estudia para sacerdote, y muchos están seguros de que su futuro ya está decidido.',
      },
      {
        title: 'De la celda al camino',
        text: 'El diácono Ignatiy parte hacia Belgrado y entra en la legión de Rakovski. Allí, un salto del que todos hablan le da el nombre de Levski, de león. Unos años después llega a su gran idea: la libertad hay que prepararla desde dentro, pueblo a pueblo.',
      },
      {
        title: 'Una república pura y sagrada',
        text: 'Levski recorre el país solo, disfrazado, con papeles falsos y la cuenta exacta de cada céntimo gastado. Deja tras de sí a cientos de iniciados y el sueño de un Estado donde todos sean iguales, sea cual sea su fe y su pueblo.',
      },
    ],
    relatedPeople: [
      {
        role: 'Apóstol de la libertad (1837–1873)',
        quote: '“Si gano, gana todo un pueblo; si pierdo, solo me pierdo a mí”.',
        connection: 'Nace en esta casa y vuelve a Karlovo en secreto mientras lo buscan por todo el país.',
      },
      {
        role: 'Poeta y revolucionario (1848–1876)',
        quote: '“Mi amigo Levski, con el que vivo, es un carácter nunca visto”.',
        connection: 'Nace en la vecina Kalofer. Los dos pasan juntos un invierno cerca de Bucarest.',
      },
    ],
    nearbySites: [
      { distance: '450 m', description: 'La rosa, el cordón trenzado y el viejo Karlovo' },
      {
        name: 'La capilla de Todos los Santos Búlgaros',
        distance: '0 m',
        description: 'Aquí se guarda un mechón del pelo de Levski',
      },
    ],
    nearbyAttractions: [
      { name: 'Cascada Suchurum', distance: '2 km', description: 'Fresco a la salida de la ciudad' },
      { distance: '6 km', description: 'La casa de Vázov en la vecina Sopot' },
    ],
    restaurants: [
      {
        name: 'Fonda “El león de mermelada”',
        distance: '350 m',
        description: 'Guisos caseros bajo la parra',
      },
      { name: 'Mehana “Cordón y medio”', description: 'Guiso de carne de Karlovo en vasija de barro' },
      { name: 'Asador “El Balcán tiene hambre”', description: 'Raciones como para después de una caminata' },
      { name: 'Café “La rosa con bigote”', description: 'Dulce de rosas y limonada' },
      {
        name: 'Hotel “La lavandería de las nubes”',
        distance: '800 m',
        description: 'Sábanas limpias y Stara Planina enfrente',
      },
      {
        name: 'Casa rural “Tres nogales y un columpio”',
        description: 'Patio para los niños y sombra para los demás',
      },
    ],
    mission: {
      title: 'Misión: la libretita del Apóstol',
      description: 'Comprueba qué poco necesitó para hacer tanto.',
      tasks: [
        { text: 'Encuentra en la pared el armario tras el que se escondía el Apóstol' },
        { text: 'Fotografía la casa natal de Levski' },
        { text: 'Entra en la capilla y descubre dónde se guarda el mechón de pelo' },
        {
          text: 'Responde: ¿cómo se llama la madre de Levski?',
          quizQuestion: '¿Cómo se llama la madre de Vasil Levski?',
          quizAnswer: 'Gina',
          quizHint: 'Su nombre tiene cuatro letras y empieza por G.',
        },
      ],
      reward: { badge: 'Persona de confianza', title: 'Correo del Apóstol' },
    },
    funFact:
      'Levski tiene una voz tan bonita que, siendo diácono, llena la iglesia de gente que viene solo a oírlo. Se conservan también canciones copiadas de su puño y letra.',
    quiz: { answers: ['Tonka', 'Ivanka', 'Rayna'] },
  },
  gallery: [
    { caption: 'La casa natal de Vasil Levski en Karlovo' },
    { caption: 'El monumento al Apóstol con el león a su lado' },
    { caption: 'La galería bajo la que jugaban cinco niños' },
    { caption: 'El taller de tintorero del padre, Iván Kunchev' },
    { caption: 'La capilla de Todos los Santos Búlgaros, junto al museo' },
    { caption: 'La habitación del hogar, corazón de la casita' },
  ],
};
