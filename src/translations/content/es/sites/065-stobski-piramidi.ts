import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Las Pirámides de Stob las han construido la arena, la arcilla y la lluvia, y cada tormenta sigue con la obra. Las columnas puntiagudas sobre el pueblo de Stob llegan a los doce metros, y muchas llevan sombreros de piedra que las protegen del agua. Se llaman las Torres, los Cerros, las Chimeneas de las Samodivas, y la leyenda habla de los invitados a una boda, petrificados por un beso prohibido.',
    workingHours: 'Todo el año',
    admission: '3 leva (1,50 €)',
    tips: 'El sendero sale de la iglesia del pueblo y sube unos 30 minutos. Por la tarde la luz las vuelve naranjas. No pises las columnas, que se desmoronan.',
  },
  content: {
    heroSubtitle: 'Torres de arcilla con sombrero de piedra',
    fullDescription:
      'Sobre el pueblo de Stob, la tierra decidió ponerse a construir. La lluvia se lleva la tierra blanda, pero donde una piedra la cubre como un gorro queda una columna alta. Así nacen las Pirámides de Stob: rojas, amarillas y un poco distintas después de cada lluvia. El sendero es corto y empinado, y al final las tienes justo enfrente. Lleva a los niños de la mano y mira las pirámides sin tocarlas.',
    history: [
      {
        title: 'Receta de una pirámide',
        year: 'Miles de años',
        text: 'Coge una ladera de arcilla y grava. Añade una lluvia torrencial y deja secar. La piedra de arriba hace de paraguas, y la arcilla que tapa sigue firme. Si la piedra se cae, la columna también se va.',
      },
      {
        title: 'La boda que no se marcha',
        year: 'Tradición',
        text: 'En el pueblo hablan de un padrino que besó a la novia delante de todos. Los invitados se quedaron de piedra allí mismo, con los músicos y todo. Por eso aquí se buscan caras. Cuanto más miras, más parientes encuentras.',
      },
      {
        title: 'Una fortaleza en la colina de al lado',
        year: 'Siglo XI',
        text: 'Ya en la Edad Media, Stob es el nombre de un pueblo fortificado que guarda el camino del río Rilska. De él quedan hoy unos pocos muros. Las pirámides tienen mejor constructor: viene con cada tormenta.',
      },
      {
        title: 'Aquí no se entra con pala',
        text: 'Las pirámides quedan bajo protección. Desde entonces nadie cava ni saca piedra de ellas. Los únicos que aún tienen derecho a cambiar el paisaje son el agua, el viento y el tiempo.',
      },
      {
        title: 'De vuelta a Rila',
        year: 'Hoy',
        text: 'El sendero sale del pueblo y en media hora te deja en el borde. Lo mejor es al final de la tarde, cuando el sol baja y la arcilla roja empieza a brillar. Después de la lluvia el camino resbala, así que espera a que se seque.',
      },
    ],
    relatedPeople: [
      {
        name: 'Konstantin Jireček',
        role: 'Historiador y viajero (1854–1918)',
        connection:
          'Pasa por el valle del Rilska camino del monasterio y lo describe en sus relatos de viaje.',
      },
    ],
    nearbySites: [
      { name: 'Las torres', distance: '0 m', description: 'Columnas delgadas que parecen invitados' },
      {
        name: 'El cenador frente a las pirámides',
        distance: '50 m',
        description: 'Sombra y las mejores vistas',
      },
    ],
    nearbyAttractions: [
      { distance: '25 km', description: 'El mismo río arriba, hasta los arcos a rayas' },
      { distance: '12 km', description: 'Empedrado y casas de dos pisos en Blagoevgrad' },
      { name: 'El río Rilska', distance: '2 km', description: 'Poco profundo, rápido y muy frío' },
    ],
    restaurants: [
      { name: 'Fonda “Invita el padrino”', description: 'Todos somos invitados, pero sin besos' },
      { name: 'Asador “Sombrero a la brasa”', distance: '3 km', description: 'Albóndigas a fuego vivo' },
      { name: 'Pastelería “Puchero de crema”', description: 'Flan de color pirámide' },
      { name: 'Casa rural “El invitado en calcetines”', description: 'Habitaciones para toda la parentela' },
    ],
    mission: {
      title: 'Misión: una invitación de boda',
      description: 'Descubre a los parientes que están aquí de pie desde tiempo inmemorial.',
      tasks: [
        { text: 'Llega por el sendero hasta el mirador y quédate en el lado seguro de la valla' },
        { text: 'Fotografía al menos una columna con sombrero de piedra' },
        { text: 'Elige tres columnas que parezcan personas y preséntalas entre ellas' },
        {
          text: 'Responde: ¿qué protege a las pirámides?',
          quizQuestion: '¿Qué protege a las Pirámides de Stob de la lluvia?',
          quizAnswer: 'Sombreros de piedra',
          quizHint: 'Cada columna tiene uno.',
        },
      ],
      reward: { badge: 'Convidado de piedra', title: 'Buen ojo para la arcilla' },
    },
    funFact:
      'Las piedras de los sombreros son viajeras. Las arrastraron unos ríos que salían de los glaciares de Rila, y solo después la lluvia empezó a esculpir la ladera debajo de ellas.',
    quiz: { answers: ['', 'Raíces gruesas', 'Una capa de cera', 'Musgo espeso'] },
  },
  gallery: [
    { caption: 'Las Pirámides de Stob, obra de la lluvia y del tiempo' },
    { caption: 'Gorros de piedra sobre la arcilla con el último sol' },
    { caption: 'Los pocos muros que quedan del Stob medieval' },
  ],
};
