import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La célebre gota de Troyan aparece cuando el esmalte chorrea por la vasija húmeda y el alfarero lo deja hacer. El museo de Troyan explica este oficio y una decena más: alfarería, talla, forja, tejido, curtido. Las piezas están colocadas de modo que se ve el camino del pegote de barro al cántaro de boda. Algunos platos viejos parecen hechos la semana pasada.',
    admission: '3 leva (1,50 €)',
    tips: 'Compra un cuenco en un taller de la ciudad y no en un puesto: los alfareros firman por debajo. El museo está en la plaza principal, junto al río.',
  },
  content: {
    heroSubtitle: 'La ciudad que dejó caer la gota',
    fullDescription:
      'El dibujo de Troyan es un error que gustó a todos: el esmalte chorrea, el alfarero no lo para y el cuenco sale más bonito. En el museo verás cómo el barro, la madera, la lana y el hierro pasan por unas manos y salen convertidos en cosas. Fíjate en las manos de las fotos. Son la herramienta más antigua de aquí.',
    history: [
      {
        title: 'Barro junto al río',
        year: 'Siglo XVIII',
        text: 'Alrededor de Troyan hay buena tierra, bosques para los hornos y camino a los mercados. Los alfareros llegan a ser tantos que cada barrio tiene su propio dibujo.',
      },
      {
        title: 'Platos envueltos en paja',
        year: 'Siglos XIX–XX',
        text: 'Los artesanos salen a las ferias. Sus vasijas viajan en carro por caminos de montaña y sobreviven más a menudo de lo que la gente cree.',
      },
      {
        title: 'Antes de que los tiren',
        year: 'Desde 1962',
        text: 'La ciudad recoge hornos, telares y martillos antes de que alguien los tire. Unos cuantos talleres siguen todavía donde se acaba la vitrina.',
      },
    ],
    relatedPeople: [
      {
        name: 'El alfarero de Troyan',
        role: 'Maestro de la gota',
        connection: 'Firmaba por debajo, donde nadie mira mientras come.',
      },
    ],
    nearbySites: [
      {
        name: 'Los talleres de alfarería',
        distance: '500 m',
        description: 'A veces te dejan darle al torno',
      },
      { name: 'El río Beli Osam', distance: '100 m', description: 'De él salen el agua y también el barro' },
    ],
    nearbyAttractions: [
      { distance: '9 km', description: 'Tallas y pinturas murales al pie de la montaña' },
      { description: 'Osos que no muerden' },
    ],
    restaurants: [
      {
        name: 'Fonda “El cuenco firmado”',
        description: 'Kapama (guiso de carnes y chucrut) en cazuela de barro',
      },
      {
        name: 'Mehana “La ciruela se las da de rakia”',
        distance: '200 m',
        description: 'Salchichas de Troyan',
      },
      { name: 'Café “Esmalte de caramelo”', description: 'Aquí la gota es dulce' },
      {
        name: 'Hotel “El torno paró a dormir”',
        distance: '450 m',
        description: 'Pequeño, tranquilo y con tazas gruesas',
      },
    ],
    mission: {
      title: 'Misión: aprendices a la obra',
      description: 'Aquí los errores se cuecen y se vuelven adornos.',
      tasks: [
        { text: 'Encuentra la vasija más pequeña y la más grande' },
        { text: 'Fotografía el adorno que chorrea' },
        { text: 'Imita con las manos el movimiento del torno hasta que alguien adivine el oficio' },
        {
          text: 'Di cómo se llama el dibujo',
          quizQuestion: '¿Cómo se llama el famoso adorno de Troyan?',
          quizAnswer: 'La gota',
          quizHint: 'También sale del grifo.',
        },
      ],
      reward: { badge: 'Aprendiz de manos limpias', title: 'Amistad con el barro' },
    },
    funFact:
      'El esmalte se funde a más de novecientos grados. Ningún alfarero sabe con exactitud dónde se parará la gota. Por eso no hay dos cuencos de Troyan iguales, aunque sean de la misma vajilla.',
    quiz: { answers: ['', 'La red', 'La ola', 'La espina de pescado'] },
  },
  gallery: [
    { caption: 'Un plato con la gota de Troyan en el museo de artesanía' },
    { caption: 'Una jarra con un esmalte que elige su propio camino' },
    { caption: 'Un telar que conoce todas las manos de la familia' },
  ],
};
