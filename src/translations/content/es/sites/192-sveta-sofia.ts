import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La capital de Bulgaria lleva el nombre de esta iglesia de ladrillo, modesta y más antigua que casi todo lo que la rodea. Santa Sofía se construye en el siglo VI sobre templos aún más viejos, y debajo está la necrópolis de Sérdica, con tumbas pintadas de jardines del paraíso. Su campana cuelga de un árbol. Junto al muro arde la llama del Soldado Desconocido, y en el jardincillo de detrás descansa Iván Vázov bajo una gran piedra.',
    admission: 'Gratis (nivel subterráneo: 6 leva, 3 €)',
    tips: 'Baja al nivel subterráneo, que la mayoría de la gente no conoce. La catedral de San Alejandro Nevski está justo enfrente.',
  },
  content: {
    heroSubtitle: 'La iglesia que da nombre a una capital',
    fullDescription:
      'No tiene cúpulas doradas ni campanario alto, y la campana le cuelga de un árbol. Santa Sofía puede permitirse la modestia, porque toda una ciudad lleva su nombre. Dentro, las bóvedas de ladrillo son altas y están casi desnudas. Pero bajo el suelo hay otro mundo: tumbas, mosaicos y huellas de templos más antiguos. Baja con paso suave, allí la gente duerme desde hace mucho.',
    history: [
      {
        title: 'Una iglesia fuera de las murallas',
        year: 'Siglo IV',
        text: 'Sérdica entierra a su gente fuera de las puertas. Entre las tumbas los cristianos construyen una pequeña iglesia con un jardín de mosaico en el suelo. No sobrevive, pero el lugar no se olvida.',
      },
      {
        title: 'Ladrillos para siglos',
        year: 'Siglo VI',
        text: 'Tras varias iglesias anteriores se levanta aquí una gran basílica en forma de cruz. Sus muros son tan gruesos que después la protegerán mejor que cualquier decreto.',
      },
      {
        title: 'El nombre cruza la calle',
        year: 'Siglo XIV',
        text: 'La gente llama a la ciudad, cada vez más, como a la iglesia: Sofía. “Sredets” se va quedando en los viejos documentos. En griego el nombre significa “sabiduría”, que es un buen comienzo y una gran obligación.',
      },
      {
        title: 'Dos terremotos deciden',
        year: 'Siglo XIX',
        text: 'La iglesia se convierte en mezquita, pero unos fuertes temblores tiran el minarete. La gente abandona el edificio. Más tarde, desde su tejado, los bomberos vigilan por si sale humo en algún sitio.',
      },
      {
        title: 'Fuego junto al muro',
        text: 'En el lado sur se enciende la llama eterna del Soldado Desconocido. Los dos leones de piedra de al lado guardan silencio, aunque la plaza esté llena.',
      },
    ],
    relatedPeople: [
      {
        role: 'Escritor (1850–1921)',
        connection:
          'Está enterrado en el jardincillo de detrás de la iglesia. Sobre su tumba hay una gran piedra de Vitosha.',
      },
    ],
    nearbySites: [
      { name: 'La necrópolis subterránea', distance: '0 m', description: 'Tumbas pintadas bajo el altar' },
      {
        name: 'El monumento al Soldado Desconocido',
        distance: '20 m',
        description: 'Fuego, leones y un poco de silencio',
      },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'El vecino dorado de enfrente' },
      { distance: '950 m', description: 'Un templo sin esquinas' },
      { distance: '1 km', description: 'La ciudad antes de su nombre' },
    ],
    restaurants: [
      {
        name: 'Restaurante “Sabiduría en raciones”',
        distance: '300 m',
        description: 'Ternera cocida y ensalada de remolacha',
      },
      { name: 'Fonda “Sredets e hijos”', description: 'Sopa de albondiguillas sin política' },
      { name: 'Café “Una campana en la rama”', description: 'Chocolate caliente con vistas al árbol' },
      {
        name: 'Hotel “Bajo el castaño de la plaza”',
        distance: '500 m',
        description: 'Paredes gruesas y un portero amable',
      },
    ],
    mission: {
      title: 'Misión: el nombre de la ciudad',
      description: 'Descubre por qué la capital no se llama Sredets.',
      tasks: [
        { text: 'Busca el árbol del que cuelga la campana' },
        { text: 'Fotografía la fachada de ladrillo' },
        {
          text: 'Descubre los leones de piedra junto a la llama eterna y quédate un rato en silencio con ellos',
        },
        {
          text: 'Responde: ¿qué significa “Sofía” en griego?',
          quizQuestion: '¿Qué significa la palabra griega “Sofía”?',
          quizAnswer: 'Sabiduría',
          quizHint: 'Crece con la edad, pero no en todos.',
        },
      ],
      reward: { badge: 'Ladrillo sabio', title: 'En el bautizo de la capital' },
    },
    funFact:
      'Mucha gente cree que la ciudad se llama así por santa Sofía, la madre de tres mártires. Pero la iglesia está dedicada a la Sabiduría de Dios, es decir, a una palabra y no a una mujer.',
    quiz: { answers: ['Fe', 'Luz', '', 'Esperanza'] },
  },
  gallery: [
    { caption: 'La basílica de ladrillo que dio su nombre a Sofía' },
    { caption: 'Un león de piedra junto al fuego del Soldado Desconocido' },
    { caption: 'Una tumba de piedra de la ciudad de los muertos bajo la iglesia' },
  ],
};
