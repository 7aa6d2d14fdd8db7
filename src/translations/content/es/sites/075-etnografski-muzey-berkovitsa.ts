import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En una casa de mediados del siglo XIX, Berkovitsa conserva la mesa, el hogar, las alfombras y la artesa como si los dueños hubieran salido al mercado. La ciudad fue famosa por su cerámica, y la vitrina de vasijas amarillas, verdes y marrones lo demuestra. También se notan las mañas de la tierra fría que hay al pie del Kom: alfombras gruesas, puertas bajas, arcones pesados. La galería mira de frente al Balcán, que decide el tiempo y el carácter de la gente.',
    admission: '3 leva (1,50 €)',
    tips: 'En una calle cercana está la casa donde vivió Iván Vázov. Combina los dos museos y compra dulce de frambuesa: la comarca es famosa por sus frambuesas.',
  },
  content: {
    heroSubtitle: 'La casa que huele a frambuesas',
    fullDescription:
      'La casa de Berkovitsa está hecha para el frío: alfombras gruesas, puertas bajas y un hogar en torno al que se reúne toda la historia. En los estantes lucen las vasijas amarillas y verdes que dieron fama a la ciudad. Los dueños parecen haber salido solo al mercado. Si oyes pasos en la galería, seguramente son los tuyos.',
    history: [
      {
        title: 'Ciudad de alfareros',
        text: 'Los alfareros de Berkovitsa cubren sus vasijas de vidriados alegres, para que el cuenco brille hasta en el invierno más gris. Su género llega nada menos que a Vidin y a Niš.',
      },
      {
        title: 'Una casa con galería',
        year: 'Mediados del siglo XIX',
        text: 'El dueño construye con vistas al Kom. La montaña decide cuándo se siega, cuándo se lava y cuándo se aplaza la boda.',
      },
      {
        title: 'Una puerta al pasado',
        text: 'La casa se hace museo. Se lavan las alfombras, se saca brillo a los calderos y las habitaciones se colocan como estaban en invierno, cuando toda la familia se reunía en torno al hogar.',
      },
    ],
    relatedPeople: [
      {
        name: 'El ama de casa de Berkovitsa',
        role: 'Guardiana del hogar (s. XIX)',
        connection: 'Se sabía los dibujos de memoria, y ninguno estaba en papel.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'El juez que se hizo poeta de “Gramada”' },
      { name: 'La torre del reloj', distance: '300 m', description: 'Todavía recuerda que es hora de comer' },
    ],
    nearbyAttractions: [
      { distance: '12 km', description: 'El pico del que sale el largo camino al mar' },
      {
        name: 'Los bosques bajo el Kom',
        distance: '6 km',
        description: 'Abetos, arroyos y frambuesas en las orillas',
      },
    ],
    restaurants: [
      {
        name: 'Fonda “Un terrón en el puchero”',
        description: 'Kapama (guiso de carnes y chucrut) y pan caliente',
      },
      {
        name: 'Asador “El sombrero del Kom”',
        description: 'Pleskavitsa, la hamburguesa de la sierra, con vistas a las nubes',
      },
      {
        name: 'Pastelería “Frambuesa hasta las orejas”',
        description: 'Te preguntan cuántos trozos, no si quieres',
      },
      {
        name: 'Casa rural “La alfombra me arropa”',
        distance: '250 m',
        description: 'Mantas que pesan más que la maleta',
      },
    ],
    mission: {
      title: 'Misión: visita nocturna',
      description: 'Agachas la cabeza, entras y dices cómo te llamas.',
      tasks: [
        { text: 'Pasa por la puerta más baja sin darte un golpe' },
        { text: 'Fotografía una vasija de colores de Berkovitsa' },
        { text: 'Resuelve el misterio del baño: ¿de dónde sale el agua caliente si no hay grifo?' },
        {
          text: 'Di qué se recoge al pie del Kom',
          quizQuestion: '¿Por qué dulce fruto del bosque es famosa Berkovitsa?',
          quizAnswer: 'La frambuesa',
          quizHint: 'Es roja y por dentro está hueca, como un gorrito.',
        },
      ],
      reward: { badge: 'Invitado de la galería', title: 'Pariente por una noche' },
    },
    funFact:
      'La casa tiene un baño con agua caliente y ni un solo grifo. Hay dos tinajas de barro empotradas en la pared, y al otro lado arde el fogón de la cocina: mientras hierve la comida, el agua se calienta sola.',
    quiz: { answers: ['El higo', '', 'La granada', 'La mora'] },
  },
  gallery: [
    { caption: 'La vieja casa de Berkovitsa con sus vasijas de colores' },
    { caption: 'El hogar que calienta la casa durante el largo invierno' },
    { caption: 'Un plato de fiesta con vidriado de Berkovitsa' },
  ],
};
