import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El viejo Nesebar es toda una ciudad sobre una península rocosa, unida a tierra por una franja estrecha. La Menebria tracia, la Mesembria griega, una fortaleza bizantina, un puerto búlgaro: cada uno construyó sobre el anterior. Hay tantas iglesias que la tradición les calcula cuarenta. La de Cristo Pantocrátor, con sus ladrillos rojos y sus cuencos verdes en la fachada, es de las más bonitas. La ciudad está en la lista de la UNESCO desde 1983.',
    workingHours: 'Todo el año',
    admission: 'Gratis (iglesias y museo con entrada)',
    tips: 'Ven antes de las diez de la mañana o después de la puesta de sol, cuando las calles están vacías. No te pierdas la antigua catedral de Santa Sofía: no tiene techo, pero sí el mejor cielo.',
  },
  content: {
    heroSubtitle: 'Una península llena de iglesias y gaviotas',
    fullDescription:
      'El viejo Nesebar es tan pequeño que lo recorres en media hora, y tan antiguo que una vida no basta para verlo. Hay una iglesia en cada esquina, de rayas como calcetines de punto: una fila de piedra, una de ladrillo, una de cuencos verdes. Entre ellas se secan redes y crecen higueras, y los gatos conocen a todos los turistas por el olor a pescado.',
    history: [
      {
        title: 'Marineros en busca de puerto',
        year: 'Siglo VI a. C.',
        text: 'Unos colonos griegos llegan al poblado tracio de la roca y deciden que no hay sitio mejor. Construyen murallas, templos y dos puertos, para resguardarse del viento sople de donde sople.',
      },
      {
        title: 'El kan Krum y el fuego secreto',
        text: 'Los búlgaros toman la poderosa fortaleza bizantina. En los almacenes encuentran el famoso “fuego griego” y los tubos de cobre con los que se dispara. Pero falta la receta, y sin ella hasta el arma más terrible es solo un montón de tubos.',
      },
      {
        title: 'Los albañiles del rojo y el blanco',
        year: 'Siglos XIII–XIV',
        text: 'La ciudad se enriquece con el comercio, y toda familia acomodada quiere dejar una iglesia. Los albañiles convierten las fachadas en un juego: arcos, soles, tableros de ajedrez. Por eso aquí hasta la iglesia más pequeña parece vestida de fiesta.',
      },
      {
        title: 'Los caballeros del conde Amadeo',
        text: 'El conde Amadeo VI de Saboya viene con una flota y le quita Nesebar al zar Iván Alejandro. No lo conserva mucho: se lo cede al emperador bizantino, que es primo suyo.',
      },
      {
        title: 'Una casa con sitio para la barca',
        text: 'El casco antiguo pasa a ser patrimonio mundial. Las casas de madera de los pescadores, con planta baja de piedra para las barcas y piso saliente para las personas, quedan protegidas junto con las iglesias.',
      },
    ],
    relatedPeople: [
      {
        role: 'Soberano de Bulgaria (803–814)',
        connection: 'Toma la ciudad en 812 y la hace por primera vez parte del Estado búlgaro.',
      },
      {
        name: 'El conde Amadeo VI de Saboya',
        role: 'Caballero y jefe militar (1334–1383)',
        connection:
          'Su flota conquista Nesebar en 1366, y las cuentas de la expedición aún dicen hoy lo que costó.',
      },
    ],
    nearbySites: [
      {
        name: 'La iglesia de Cristo Pantocrátor',
        distance: '150 m',
        description: 'Busca los cuencos verdes de la fachada',
      },
      {
        name: 'La antigua sede metropolitana',
        distance: '300 m',
        description: 'En lugar de cúpula tiene cielo',
      },
    ],
    nearbyAttractions: [
      { name: 'El molino de viento', description: 'Está en el istmo y recibe a todo el mundo' },
      { distance: '18 km', description: 'Aves rosas y blancas en agua salada' },
      { description: 'Allí el mar se convierte en sal' },
    ],
    restaurants: [
      { name: 'Restaurante “La caballa se cree gaviota”', description: 'Pescado que no tiene prisa' },
      { name: 'Fonda “El cuenco del albañil”', description: 'Mejillones con arroz y limón' },
      { name: 'Pastelería “Cuarenta cucharillas”', description: 'Una por cada iglesia' },
      {
        name: 'Casa rural “La higuera se asoma”',
        distance: '250 m',
        description: 'Un piso de madera sobre una calle tranquila',
      },
      {
        name: 'Hotel “Una ola en el alféizar”',
        distance: '1,5 km',
        description: 'Desayuno con vistas a la península',
      },
    ],
    mission: {
      title: 'Misión: el cuenco verde',
      description: 'Lee los muros del casco antiguo como un libro con dibujos.',
      tasks: [
        { text: 'Encuentra una iglesia que alterne piedra y ladrillo y cuenta los arcos de una pared' },
        { text: 'Fotografía la fachada de Cristo Pantocrátor' },
        { text: 'Cuenta las iglesias por las que pasas: ¿llegarás a diez?' },
        {
          text: 'Responde: ¿cómo llaman a la ciudad los antiguos griegos?',
          quizQuestion: '¿Cómo se llama Nesebar en la Antigüedad?',
          quizAnswer: 'Mesembria',
          quizHint: 'Empieza por “Me” y suena casi como Nesebar.',
        },
      ],
      reward: { badge: 'Fachada de colores', title: 'Ciudadano de Mesembria' },
    },
    funFact:
      'Hace más de dos milenios, la ciudad ya acuña sus propias monedas. En unas hay un casco de guerra; en otras, una rueda de cuatro radios.',
    quiz: { answers: ['', 'Odesos', 'Anquíalo'] },
  },
  gallery: [
    { caption: 'El viejo Nesebar sobre su península rocosa' },
    { caption: 'El molino de viento de madera, en el camino al casco antiguo' },
    { caption: 'Una casa de pescadores: piedra para las barcas, madera para la gente' },
    { caption: 'Una fila de piedra, una de ladrillo: la pared de fiesta de una vieja iglesia' },
  ],
};
