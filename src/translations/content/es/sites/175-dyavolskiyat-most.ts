import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Tres arcos de piedra saltan el Arda cerca de Ardino desde principios del siglo XVI y todavía no se han movido. El puente mide 56 m de largo, y el arco mayor se alza casi doce metros sobre el agua. Cuentan que el constructor terminó la obra de su padre emparedando la sombra de su amada; otra tradición ve en la piedra la pisada del mismísimo diablo. A mediodía el reflejo cierra el arco en un círculo completo.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Desde Ardino hay unos 10 km, los últimos por una pista estrecha de tierra. Junto al puente el río es poco profundo y bueno para mojarse los pies: lleva calzado de repuesto.',
  },
  content: {
    heroSubtitle: 'Un arco que a mediodía se vuelve círculo',
    fullDescription:
      'El puente sobre el Arda tiene medio milenio y no usa barandilla. El río le hace de espejo: con el agua en calma, los tres arcos se cierran en círculos. Unos aseguran que en la piedra hay una pisada del diablo. Otros buscan la sombra que emparedó el constructor. Todos bajan a chapotear.',
    history: [
      {
        title: 'Un camino para caravanas',
        year: 'Principios del siglo XVI',
        text: 'El sultán Selim I ordena levantar un puente en el camino entre la costa del Egeo y la Alta Tracia. Lo cruzan caravanas de caballos y burros, y su pretil de piedra mide solo doce centímetros.',
      },
      {
        title: 'Sin clavos y sin hierro',
        year: 'Siglo XVI',
        text: 'Las piedras son cuñas que se sostienen solas. La de más arriba, la clave, aguanta a todas las demás simplemente porque no quiere caerse.',
      },
      {
        title: 'La pisada',
        year: 'Hoy',
        text: 'La gente de aquí te enseñará un hueco para el que el diablo aún no ha dado explicación. El puente es monumento cultural, y el diablo calla.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimitar de Nedelino',
        role: 'Maestro constructor de la tradición',
        connection: 'Termina el puente de su padre. Su nombre solo ha quedado en los cuentos; el puente, no.',
      },
    ],
    nearbySites: [
      {
        name: 'Los bajos del río, junto al puente',
        distance: '50 m',
        description: 'Helados hasta el tobillo, alegres hasta la rodilla',
      },
      {
        name: 'La pisada del diablo',
        distance: '0 m',
        description: 'Pregunta a alguien de aquí; sin ayuda cuesta encontrarla',
      },
    ],
    nearbyAttractions: [
      { distance: '24 km', description: 'Una fortaleza en el cielo' },
      { distance: '27 km', description: 'Un museo con unos arcos que hasta el puente envidiaría' },
    ],
    restaurants: [
      { name: 'Fonda “El diablo olvidó el zapato”', distance: '8 km', description: 'Cordero asado entero' },
      { name: 'Mehana “La clave del arco”', description: 'Sin ella, el menú se cae' },
      { name: 'Salón de té “Sombra con miel”', description: 'Té de montaña y tortitas' },
      {
        name: 'Casa rural “Silencio, el puente duerme”',
        distance: '9 km',
        description: 'El Arda arrulla gratis',
      },
    ],
    mission: {
      title: 'Misión: el hilo del constructor',
      description: 'Cuida de tu sombra. Aquí tienen experiencia con ellas.',
      tasks: [
        { text: 'Cruza por el mismo centro del puente sin hacer sombra a nadie' },
        { text: 'Fotografía un arco y su reflejo' },
        { text: 'Encuentra la clave del arco más grande' },
        {
          text: 'Di qué emparedó el constructor',
          quizQuestion: 'Según la tradición, ¿qué emparedó el constructor en el puente?',
          quizAnswer: 'La sombra de su amada',
          quizHint: 'La tienes cuando hace sol.',
        },
      ],
      reward: { badge: 'Al otro lado y sin sombra', title: 'Amigo del Arda' },
    },
    funFact:
      'Los albañiles creían que, si medías con un hilo la sombra de alguien y emparedabas el hilo, el edificio no se caería. Por eso la gente pasaba deprisa por las obras y procuraba no tener el sol a la espalda.',
    quiz: { answers: ['Una moneda de oro', 'Una honda y una piedra', 'Los cuernos de un carnero'] },
  },
  gallery: [
    { caption: 'El Puente del Diablo sobre el Arda en una tarde tranquila' },
    { caption: 'Con el agua en calma, los arcos y sus reflejos se hacen círculos' },
    { caption: 'Un caballo en el viejo camino: por el puente solo pasaban los valientes' },
  ],
};
