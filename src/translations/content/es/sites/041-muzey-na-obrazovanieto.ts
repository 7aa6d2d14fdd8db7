import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En Gabrovo abre en 1835 la primera escuela laica búlgara, donde los niños se enseñan unos a otros. El museo está en el edificio de su heredera, el instituto Aprilov, y empieza por la caja de arena y el puntero para llegar al pupitre con tintero y los primeros ordenadores. Los mayores encuentran aquí su propia aula, y los niños, la prueba de que siempre ha habido deberes.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'El recreo más largo del país',
    fullDescription:
      'En el instituto Aprilov el timbre suena ya para los visitantes. Empiezas por un cajoncito de arena donde los de primero escribían con el dedo y llegas a pupitres con tintero y a un aula como la que recuerdan tus padres. Aquí tu abuela puede tomarte la lección. Prepara una excusa para los deberes.',
    history: [
      {
        title: 'Un regalo de comerciantes',
        text: 'Vasil Aprilov y otros gabrovenses de Odesa y Bucarest pagan una escuela nueva. En ella se estudia en búlgaro, y no solo oraciones. En unos diez años, decenas de ciudades abren una escuela igual.',
      },
      {
        title: 'Un edificio para pasos silenciosos',
        text: 'La escuela se convierte en el primer instituto búlgaro. El edificio tarda muchos años en construirse y es tan serio que los alumnos aún bajan la voz de los zapatos por sus pasillos.',
      },
      {
        title: 'Un museo de pupitres',
        year: 'Desde 1973',
        text: 'Cartillas, globos terráqueos, uniformes y boletines de notas encuentran su casa. Lo más valioso son los cuadernos: dentro siguen las faltas, corregidas en rojo.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vasil Aprilov',
        role: 'Comerciante y donante (1789–1847)',
        connection:
          'Empieza a leer sobre los búlgaros siendo ya adulto y convierte sus ganancias en una escuela.',
      },
      {
        role: 'Maestro y hombre de letras (c. 1793–1881)',
        connection:
          'El primer maestro de aquí. Escribe una gramática y tablas, porque sencillamente no hay libros de texto.',
      },
    ],
    nearbySites: [
      { distance: '1 km', description: 'La próxima clase es de risa' },
      {
        name: 'El monumento a Aprilov',
        distance: '100 m',
        description: 'El donante sigue mirando hacia su escuela',
      },
    ],
    nearbyAttractions: [
      { distance: '10 km', description: 'Oficios que se aprenden con las manos' },
      { distance: '11 km', description: 'Una aldea donde el silencio es asignatura' },
    ],
    restaurants: [
      { name: 'Fonda “El recreo largo”', description: 'Sopa, segundo y ningún examen' },
      {
        name: 'Bar “A quinta hora, banitsa”',
        distance: '200 m',
        description: 'Hojaldre de queso caliente hasta el mediodía',
      },
      { name: 'Café “El borrón de tinta”', description: 'Café negro como un tintero' },
      { name: 'Hotel “Sin deberes”', distance: '700 m', description: 'El desayuno no empieza a las ocho' },
    ],
    mission: {
      title: 'Misión: otra vez en primero',
      description: 'Entra, siéntate y pórtate mejor que la última vez.',
      tasks: [
        { text: 'Escribe tu nombre con el dedo en el aire, como si fuera arena' },
        { text: 'Fotografía el pupitre más antiguo en el que cabrías' },
        { text: 'Háblale a alguien del maestro o la maestra que recuerdas' },
        {
          text: 'Examen: ¿en qué escribían los de primero?',
          quizQuestion: '¿En qué escribían los alumnos más pequeños antes de ganarse el papel?',
          quizAnswer: 'En un cajón de arena',
          quizHint: 'Hoy hacen lo mismo, pero en la playa.',
        },
      ],
      reward: { badge: 'Sobresaliente en recuerdos', title: 'Responsable de clase' },
    },
    funFact:
      'En la primera escuela de enseñanza mutua, un solo maestro se las arreglaba con un centenar de niños. El secreto era sencillo: los mayores enseñaban a los pequeños. Así cada uno aprendía la lección dos veces, una como alumno y otra como maestro.',
    quiz: { answers: ['', 'En cera', 'En tablillas de barro', 'En corteza de abedul'] },
  },
  gallery: [
    { caption: 'El instituto Aprilov, donde estudia Bulgaria entera' },
    { caption: 'El cajón de arena en el que los de primero escriben con el dedo' },
    { caption: 'Un ábaco de bolas de madera: un ordenador sin teclas' },
    { caption: 'Viejos pupitres que aún guardan manchas de tinta' },
  ],
};
