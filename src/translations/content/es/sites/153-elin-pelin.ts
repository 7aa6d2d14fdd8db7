import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Elin Pelin nace en Baylovo y llena sus cuentos de gente a la que conoce por su nombre. La casa museo es modesta, con un patio, un granero y la habitación donde el maestro Dimitar Ivanov escribe sus primeras historias. Las puertas bajas y el viejo pupitre hacen que los mayores se agachen y que los niños pregunten por Pizho y Pendo. Alrededor está el mismo campo en el que ríen y lloran sus personajes.',
    admission: '2 leva (1 €) / 1 lev (0,50 €) estudiantes',
    tips: 'Llévate “Yan Bibiyan” para los niños y lee un capítulo en el banco del patio. El pueblo está a unos 50 km de Sofía.',
  },
  content: {
    heroSubtitle: 'Un pueblo donde los personajes se sientan a tu lado',
    fullDescription:
      'En Baylovo hay un granero, una habitación baja y un campo que te suena aunque vengas por primera vez. Lo has leído. Aquí nació Elin Pelin, que sabía hacer reír a una persona con una palabra y entristecerla con la siguiente. La casa es pequeña, y por eso mismo puedes imaginar cómo todo lo que se oía junto a la estufa iba directo al cuaderno.',
    history: [
      {
        title: 'Un niño que se hace el dormido',
        text: 'Dimitar es el undécimo hijo de Iván Stoyanov. Por la noche los mayores cuentan historias y los niños, en teoría, duermen. Uno de ellos recuerda cada palabra, y también quién se calló y cuándo.',
      },
      {
        title: 'Maestro en su pueblo natal',
        text: 'Dimitar es muy joven cuando da clase en Baylovo. Los alumnos aprenden las letras, y él, cómo habla cada uno de sus padres. Más tarde los vecinos se reconocerán en sus cuentos, sin confesarlo.',
      },
      {
        title: 'Un seudónimo con canción dentro',
        text: 'El joven autor saca su firma de una canción popular: “Elin pelin, verde pelin”. El pelin es el ajenjo, una hierba amarga; qué es “elin” lo preguntó a campesinos y a sabios. No lo sabía nadie.',
      },
      {
        title: 'El chico del amigo diablillo',
        text: 'Se publica “Yan Bibiyan”, la novela de un desobediente que se va con el diablillo Fyut. Los niños quieren una continuación y la consiguen: la siguiente vez Yan Bibiyan está en la Luna. Desde entonces nadie de Baylovo ha llegado allí más rápido.',
      },
      {
        title: 'Un museo de umbral bajo',
        text: 'En el patio y las habitaciones hay objetos, libros y fotos. Las puertas son bajas: los mayores se agachan, y los niños pasan derechos y con mirada de triunfo.',
      },
    ],
    relatedPeople: [
      {
        role: 'Escritor (1877–1949)',
        connection:
          'Nace en Baylovo como Dimitar Ivanov Stoyanov. El campo, la gente y el habla de aquí entran en sus cuentos.',
      },
    ],
    nearbySites: [
      { name: 'El patio del granero', distance: '0 m', description: 'Aquí puede empezar cualquier cuento' },
      {
        name: 'Las cuevas de Baylovo',
        distance: '3 km',
        description: 'Pinturas rupestres más antiguas que cualquier libro',
      },
    ],
    nearbyAttractions: [
      { distance: '37 km', description: 'Una pradera en el bosque con un gran juramento' },
      { distance: '44 km', description: 'El callado osario de unos hombres de Bótev' },
      { distance: '46 km', description: 'Copas de oro con cabezas de animales' },
    ],
    restaurants: [
      {
        name: 'Fonda “El campesino de la libreta”',
        distance: '200 m',
        description: 'Ensalada shopska y alubias al horno',
      },
      { name: 'Asador “Bajo la parra del monasterio”', description: 'Cerdo, cebolla y humor fino' },
      { name: 'Café “Fyut toma limonada”', description: 'Limonada que no hace trastadas' },
      { name: 'Casa rural “Un grillo en el tintero”', description: 'Estufa, libros y umbral de madera' },
    ],
    mission: {
      title: 'Misión: un personaje sin cuento',
      description: 'Encuentra a alguien sobre quien nadie haya escrito todavía.',
      tasks: [
        { text: 'Encuentra en el museo un objeto que podría salir en un cuento' },
        { text: 'Fotografía la casa o el patio' },
        { text: 'Di en una frase qué haría Yan Bibiyan en este lugar' },
        {
          text: 'Responde: ¿de qué diablillo es amigo Yan Bibiyan?',
          quizQuestion: '¿Cómo se llama el diablillo amigo de Yan Bibiyan?',
          quizAnswer: 'Fyut',
          quizHint: 'Cuatro letras y un sonido como de despegue rápido.',
        },
      ],
      reward: { badge: 'Pupitre de primera fila', title: 'Amigo de Yan Bibiyan' },
    },
    funFact:
      'A Elin Pelin le gustaban la caza y la pesca, y podía pasarse horas callado junto al agua. Para un escritor eso es horario de trabajo, pero cuesta explicárselo a los vecinos.',
    quiz: { answers: ['', '', 'Mirilaylay'] },
  },
  gallery: [
    { caption: 'La casa baja de Baylovo en la que nació Elin Pelin' },
    { caption: 'El hogar junto al que los niños fingen dormir y escuchan' },
    { caption: 'Un caballo al borde del campo, como salido de un cuento' },
  ],
};
