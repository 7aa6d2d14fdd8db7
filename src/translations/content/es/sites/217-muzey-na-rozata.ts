import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El Museo de la Rosa huele ya desde la puerta, y no es perfume, sino vasijas centenarias de esencia de rosas. Para un kilo de esencia hacen falta más de tres toneladas de flor, cogida a mano antes de que suba el sol. Se ven los alambiques de cobre, los konkumi, los recipientes en los que la esencia viajaba a París, y el laboratorio donde se descubría la falsa. Las fotos de la recogida muestran a familias enteras en los rosales, y en el parque de delante florecen decenas de variedades. La esencia de Kazanlak sigue entrando en los perfumes más caros del mundo.',
    workingHours: 'Todos los días 09:00–17:00. En mayo y junio cierra más tarde.',
    admission: '6 leva (3 €). Visita guiada: 10 leva (5 €).',
    tips: 'Ven a finales de mayo o principios de junio: es la Fiesta de la Rosa, pero también cuando más gente hay. Pasea por el Rosarium y prueba el dulce de rosas.',
  },
  content: {
    heroSubtitle: 'Tres toneladas de pétalos en un frasquito',
    fullDescription:
      'La rosa se coge al alba, con los dedos fríos y espinas en las mangas, porque en cuanto aprieta el sol el aroma se va volando. El museo de Kazanlak habla de ese trabajo con prisas: cestas, alambiques de cobre, frasquitos y gente que reconocía la esencia auténtica con solo olerla. Fuera está el Rosarium. Si vienes en mayo, sigue tu nariz.',
    history: [
      {
        title: 'Una rosa busca valle',
        year: 'Siglo XVII',
        text: 'La rosa de la esencia llega de oriente y encuentra entre el Balcán y Sredna Gora todo lo que necesita: rocío, tierra ligera e inviernos suaves. Se queda para siempre.',
      },
      {
        title: 'Gotas para París',
        year: 'Siglo XIX',
        text: 'Los comerciantes de Kazanlak mandan la esencia a Europa en recipientes de metal sellados con cera. El camino es largo, y la mercancía vale lo que una casa. Por eso el guardia duerme con un solo ojo.',
      },
      {
        title: 'La ciudad celebra una flor',
        text: 'En Kazanlak se celebra la primera fiesta de la rosa. Hay flores, buenas obras y gente con su mejor ropa. Más de un siglo después sigue habiendo reina, pero el trabajo también sigue empezando a las cinco de la mañana.',
      },
      {
        title: 'Un científico entre espinas',
        text: 'Konstantin Malkov crea un campo experimental de rosas. Estudia qué planta da más esencia, cuándo se recoge y cómo se reconoce el fraude.',
      },
      {
        title: 'Una exposición que huele',
        text: 'Se abre una colección dedicada a la rosa, que más tarde se muda a un edificio nuevo en el parque. Uno de los recipientes de esencia se llenó por última vez en 1947 y todavía huele.',
      },
    ],
    relatedPeople: [
      {
        name: 'Konstantin Malkov',
        role: 'Agrónomo',
        connection: 'Pone en marcha el estudio científico de la rosa de la esencia en Kazanlak.',
      },
      {
        name: 'Las recolectoras de rosas',
        role: 'La gente del turno más temprano',
        connection: 'Recogen flor a flor antes del mediodía. Sin sus manos no hay esencia ni hay fiesta.',
      },
    ],
    nearbySites: [
      {
        name: 'El Rosarium',
        distance: '0 m',
        description: 'Rosas de muchos países, cada una con su carácter',
      },
      { distance: '350 m', description: 'Caballos pintados bajo un túmulo tracio' },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'Cúpulas entre las laderas verdes' },
      { distance: '38 km', description: 'Una plaza romana con conciertos' },
    ],
    restaurants: [
      {
        name: 'Restaurante “Una espina en el tenedor”',
        description: 'Cordero, ensalada verde y nada de color rosa',
      },
      {
        name: 'Fonda “Alambique sin humo”',
        distance: '300 m',
        description: 'Platos caseros junto al parque',
      },
      { name: 'Pastelería “Las cinco de la mañana”', description: 'Mermelada de rosas y caras de sueño' },
      { name: 'Café “Decide la nariz”', description: 'Limonada con una gota de sorpresa' },
      { name: 'Hotel “Un pétalo bajo la puerta”', distance: '700 m', description: 'Ventanas al valle' },
    ],
    mission: {
      title: 'Misión: la nariz del comerciante',
      description: 'Reconoce la rosa con los ojos cerrados.',
      tasks: [
        { text: 'Busca un alambique de cobre y sigue el camino del vapor con el dedo en el aire' },
        { text: 'Fotografía una rosa o un rosal sin arrancar nada' },
        { text: 'Huele tres cosas y ordénalas de la más suave a la más fuerte' },
        {
          text: 'Responde: ¿a qué hora se recoge la rosa?',
          quizQuestion: '¿En qué momento del día se recoge la rosa de la esencia?',
          quizAnswer: 'Por la mañana',
          quizHint: 'Antes de que apriete el sol y de que mucha gente haya desayunado.',
        },
      ],
      reward: { badge: 'Gota de rosa', title: 'Recolección sin espinas' },
    },
    funFact:
      'Para un gramo de esencia hacen falta más de mil flores. Por eso los antiguos comerciantes contaban las gotas y no los frascos.',
    quiz: { answers: ['A mediodía', 'Por la tarde', 'A medianoche'] },
  },
  gallery: [
    { caption: 'El alambique de cobre del museo entre hileras de rosas' },
    { caption: 'Una rosa cogida antes de que apriete el sol' },
    { caption: 'Un traje para la fiesta de la rosa, que también elige reina' },
  ],
};
