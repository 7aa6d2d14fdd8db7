import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Las paredes de esta casa las pintó un artista enamorado. El tallista Velyan Ognev llega a Bansko para decorar la iglesia de la Santísima Trinidad y, según la tradición, recibe la casa en agradecimiento. En la Habitación Azul pinta para su mujer ciudades, columnas y flores que ella nunca ha visto. Por fuera sigue siendo una casa fortificada de Bansko del siglo XVIII, con muros gruesos y escondite.',
    admission: '3 leva (1,50 €)',
    tips: 'Mira también el techo de la Habitación Azul. Después ve a la Santísima Trinidad y reconocerás la misma mano en la talla del iconostasio.',
  },
  content: {
    heroSubtitle: 'Casa fortaleza con cielo pintado',
    fullDescription:
      'Por fuera, la casa de Velyan es seria: muros gruesos, ventanas pequeñas, portón pesado. Por dentro, las paredes parecen esfumarse: el maestro Velyan Ognev, tallista y pintor de iconos, las cubre de columnas, pájaros y ciudades como Bansko no ha visto jamás. Así es también la época: precavida con la calle y generosa con los suyos.',
    history: [
      {
        title: 'Muros para tiempos revueltos',
        year: 'Siglo XVIII',
        text: 'Las casas de Bansko de esta época son pequeñas fortalezas. La planta baja, de piedra, protege la mercancía y a la gente; las ventanas llevan rejas, y el escondite tiene salida propia. La vida bulle arriba, en la galería de madera.',
      },
      {
        title: 'El tallista de la tierra de Debar',
        year: 'Siglo XIX',
        text: 'Velyan Ognev viene de una comarca famosa por sus tallistas para trabajar en la nueva iglesia. La ciudad le gusta, él le gusta a la ciudad, y así un trabajo temporal se convierte en una vida.',
      },
      {
        title: 'La habitación donde siempre es verano',
        text: 'En la mejor habitación pinta cortinas que no se corren y ventanas que no se abren. Según la tradición, se la regaló a su mujer. Los colores son minerales, y por eso aún brillan.',
      },
      {
        title: 'Una casa como las de antes',
        text: 'Todo gira en torno al hogar: se cocina, se teje, se recibe y se duerme. Los armarios empotrados esconden las mantas durante el día, y la mesa baja reúne a toda la familia en el suelo, a la misma altura.',
      },
      {
        title: 'La casa recibe visitas',
        year: 'Hoy',
        text: 'La casa es museo y monumento cultural. El mejor momento es la mañana, cuando el sol llega a las pinturas y, durante unos minutos, lo pintado y lo real no se distinguen.',
      },
    ],
    relatedPeople: [
      {
        name: 'Velyan Ognev',
        role: 'Tallista y pintor de iconos (s. XIX)',
        connection:
          'Vive en esta casa y la decora con sus propias manos. Suya es también la talla de la iglesia de la Santísima Trinidad.',
      },
      {
        name: 'Dimitar Molerov',
        role: 'Pintor de iconos de Bansko (s. XIX)',
        connection:
          'Trabaja junto a Velyan en la iglesia. Los dos discuten, a pincel y a gubia, qué adorna mejor.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'La casa del maestro del globo terráqueo' },
      { distance: '150 m', description: 'Aquí está la talla del maestro Velyan' },
      { distance: '200 m', description: 'Iconos de sus vecinos de oficio' },
    ],
    nearbyAttractions: [
      { name: 'Las viejas calles de Bansko', distance: '0 m', description: 'Tapias altas, piedra y fuentes' },
      { name: 'El río Glazne', distance: '500 m', description: 'El agua fría viene directa del Pirin' },
      { distance: '20 km', description: 'Una iglesia pequeña con un gran enigma en la pared' },
    ],
    restaurants: [
      { name: 'Mehana “La cuchara del dragón”', description: 'Kapama con la receta de alguna abuela' },
      { name: 'Fonda “Los tres espectros”', description: 'Mesas bajo una vieja parra' },
      { name: 'Pastelería “Nube con canela”', description: 'Dulce de arándanos con un vaso de agua' },
      { name: 'Café “Espuma de samodiva”', description: 'Chocolate caliente para dedos fríos' },
      {
        name: 'Hotel “El gorro dormido”',
        distance: '400 m',
        description: 'Habitaciones con suelo que huele a pino',
      },
      { name: 'Hotel “El bostezo del oso”', distance: '700 m', description: 'El desayuno dura hasta tarde' },
    ],
    mission: {
      title: 'Misión: el secreto de las paredes',
      description: 'Averigua qué es de verdad y qué está pintado.',
      tasks: [
        { text: 'Entra en la habitación pintada y cuenta las columnas dibujadas' },
        { text: 'Fotografía la puerta o la tapia de piedra de la casa' },
        { text: 'Encuentra el sitio donde la familia se escondía en caso de peligro' },
        {
          text: 'Responde: ¿de qué color es la famosa habitación?',
          quizQuestion: '¿Qué color da nombre a la habitación más famosa de la casa de Velyan?',
          quizAnswer: 'Azul',
          quizHint: 'Mira hacia arriba en un día despejado.',
        },
      ],
      reward: { badge: 'Pincel de maestro', title: 'Invitado del maestro Velyan' },
    },
    funFact:
      'En las paredes hay columnas, cortinas y ciudades enteras que nunca han existido. Cuentan que Velyan decoró la habitación por amor a su mujer.',
    quiz: { answers: ['Dorado', 'Rosa', '', 'Verde'] },
  },
  gallery: [
    { caption: 'La casa de Velyan tal como la ve la calle' },
    { caption: 'La pesada puerta de madera que da al patio' },
    { caption: 'Columnas y pájaros pintados en las paredes' },
    { caption: 'Hogar con vasijas de cobre en la habitación grande' },
    { caption: 'Armarios tallados del suelo al techo' },
    { caption: 'El patio de piedra a primera hora de la mañana' },
  ],
};
