import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Los Puentes Dorados son un río de piedra que corre sin moverse en medio de Vitosha. Enormes bloques redondeados bajan por la ladera más de dos kilómetros, y el verdadero río, el Vladayska, se oye en algún lugar debajo. Los pulió una larga erosión, y no un glaciar, como se creía, y el color dorado se lo dan los líquenes amarillos. Dicen también que aquí se lavaban arenas de oro. Desde Sofía se llega en media hora, y por eso mismo los domingos está aquí media ciudad, con banitsa, termos y niños que saltan de piedra en piedra.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Ven temprano o entre semana: hay poco sitio para aparcar. Salta solo por piedras secas y con calzado firme. De aquí salen senderos al Cherni Vrah y al refugio Aleko, a unas 2–3 horas de marcha.',
  },
  content: {
    heroSubtitle: 'Aquí no hay puentes, y el oro crece',
    fullDescription:
      'Delante de ti baja un río de piedras grandes como neveras, ovejas y elefantes pequeños. No se mueve. El agua de verdad corre por debajo y se oye si todos se callan un momento. El oro está en los líquenes que brillan en los lomos redondos. Esto es Vitosha para principiantes: bosque, fresco, muchos niños y una pregunta: ¿quién los ha colocado así?',
    history: [
      {
        title: 'Una montaña que se enfrió por dentro',
        year: 'Hace millones de años',
        text: 'Muy por debajo de la superficie se enfría el magma y se hace roca dura. Después se lava todo lo que tiene encima, y el corazón de Vitosha sale a la luz. Por fuera es una montaña, pero nació como una masa de volcán que no llegó a estallar.',
      },
      {
        title: 'Cómo redondear un elefante',
        year: 'Miles de inviernos',
        text: 'El agua entra en las grietas, se hiela y las ensancha. Los cantos se desmoronan, y los núcleos se vuelven redondos. Las lluvias fuertes se llevan la arena y dejan las piedras. Aquí no trabajó ningún glaciar, aunque durante mucho tiempo fue el sospechoso.',
      },
      {
        title: 'Gente con bandejas',
        year: 'Tiempos antiguos',
        text: 'En el río Vladayska había escamas de oro, y la gente las buscaba con paciencia y los pies mojados. Unos sacan de ahí el nombre; otros, de los líquenes. Ricos no se recuerdan, pero resfriados seguro que hubo.',
      },
      {
        title: 'El parque que empieza en el tranvía',
        text: 'Vitosha se convierte en el primer parque natural de los Balcanes. Los sofiotas reciben algo que pocas capitales tienen: un bosque al que se llega con billete urbano y un bocadillo.',
      },
    ],
    relatedPeople: [
      {
        name: 'El sofiota del termo',
        role: 'Montañero de domingo',
        connection:
          'Llega a las diez, dice “qué aire más bueno” y abre la fiambrera de las albóndigas. Sin él el paisaje no está completo.',
      },
    ],
    nearbySites: [
      { name: 'El río Vladayska', distance: '0 m', description: 'Se oye bajo las piedras antes de verse' },
      { name: 'El bosque de píceas', distance: '50 m', description: 'Sombra, ardillas y senderos blandos' },
    ],
    nearbyAttractions: [
      { distance: '6,9 km', description: 'El refugio de un Afortunado' },
      { distance: '8 km', description: 'El punto más alto sobre la capital' },
      { name: 'El arboreto', distance: '4 km', description: 'Árboles y flores de montaña con su cartelito' },
    ],
    restaurants: [
      {
        name: 'Fonda “Un elefante en el bosque”',
        distance: '150 m',
        description: 'Sopa de callos, banitsa (hojaldre de queso) y ayran',
      },
      { name: 'Asador “La piedra guarda mesa”', description: 'Salchichas junto al río de piedra' },
      { name: 'Salón de té “El liquen amarillo”', description: 'Té de Mursala y mekitsi con miel' },
      {
        name: 'Refugio “El termo sigue caliente”',
        distance: '2 km',
        description: 'Una noche en el bosque con la ciudad al alcance de la mano',
      },
    ],
    mission: {
      title: 'Misión: elefantes, ovejas y neveras',
      description: 'Encuentra un animal que lleva miles de años haciéndose el de piedra.',
      tasks: [
        { text: 'Párate junto al río de piedra y escucha si hay agua' },
        { text: 'Fotografía el río de piedra desde el sendero' },
        { text: 'Busca una piedra que parezca un animal y ponle nombre' },
        {
          text: 'Responde: ¿qué río corre bajo las piedras?',
          quizQuestion: '¿Qué río corre bajo las piedras de los Puentes Dorados?',
          quizAnswer: 'El Vladayska',
          quizHint: 'Se llama como el pueblo de Vladaya.',
        },
      ],
      reward: { badge: 'Elefante de piedra', title: 'Domador de piedras' },
    },
    funFact:
      'Las manchas verdeamarillas de las rocas son líquenes: un hongo y un alga que viven juntos. Crecen menos de un milímetro al año, así que pisa a su lado y no encima.',
    quiz: { answers: ['El Iskar', 'El Perlovska', 'El Maritsa'] },
  },
  gallery: [
    { caption: 'El río de piedra de los Puentes Dorados, en Vitosha' },
    { caption: 'Píceas junto a las piedras, que guardan el fresco hasta en agosto' },
    { caption: 'El río de piedra en medio de la nieve, inmóvil en cualquier época' },
  ],
};
