import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El iconostasio de la iglesia de la Virgen, en Pazardzhik, parece un jardín recortado a cuchillo. Los tallistas de Debar sacaron del nogal racimos, pájaros, ángeles y escenas bíblicas enteras con figuras del tamaño de una palma. La iglesia se termina en 1837; por fuera es de piedra severa y guarda toda su belleza para dentro. Parte de los iconos los pintó Stanislav Dospevski.',
    admission: 'Gratis',
    tips: 'Ponte de lado para ver lo honda que es la talla. Busca el baile de Salomé: va vestida como una muchacha de la comarca.',
  },
  content: {
    heroSubtitle: 'Un bosquecillo de nogal abierto a cincel',
    fullDescription:
      'Por fuera, la iglesia es una casa de piedra reservada, baja y severa. Abre la puerta y entrarás en un jardín de madera. Cuelgan racimos, picotean pájaros, se asoman ángeles y, en medio de todo, la hija de un rey baila con ropa del Renacimiento nacional búlgaro. Los tallistas le dedicaron años. Dale tú al menos un cuarto de hora.',
    history: [
      {
        title: 'Una iglesia en una piel de buey',
        year: 'Antes de 1837',
        text: 'Según la tradición, el gobernador permitió una iglesia del tamaño de una piel de buey. La gente cortó la piel en tiras finas y rodeó con ellas todo el terreno. Después hundió la iglesia en la tierra, para que no sobresaliera por encima de la mezquita.',
      },
      {
        title: 'La luz del nogal',
        year: 'Siglo XIX',
        text: 'Tallistas de la comarca de Debar cortan el iconostasio pieza a pieza. Si te pones de lado, la madera cobra de pronto profundidad y las figuras se despegan del fondo.',
      },
      {
        title: 'Los iconos nuevos',
        year: 'Mediados del siglo XIX',
        text: 'Stanislav Dospevski pinta santos con caras de gente que te encontrarías en el mercado. Estudió en Rusia, y los rostros de sus iconos tienen sombras, mejillas y carácter.',
      },
    ],
    relatedPeople: [
      {
        name: 'Makri Negriev',
        role: 'Tallista de la comarca de Debar (s. XIX)',
        connection:
          'Su nombre se une a las escenas de madera de aquí. Su cuchillo contaba más rápido que una pluma.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'La casa del pintor que hizo estas caras' },
      { distance: '100 m', description: 'La historia de toda la ciudad' },
    ],
    nearbyAttractions: [
      {
        name: 'El parque de la Isla',
        distance: '1 km',
        description: 'Sombra con manchas de luz junto al Maritsa',
      },
      { distance: '23 km', description: 'Murallas sobre la ciudad de Peshtera' },
    ],
    restaurants: [
      {
        name: 'Fonda “Madera de nogal, cuchara de palo”',
        description: 'Lo de vigilia y lo de fiesta, en sartenes distintas',
      },
      {
        name: 'Mehana “El racimo no se toca”',
        distance: '250 m',
        description: 'Pinchos de carne, y uvas de postre',
      },
      { name: 'Café “Viruta de vainilla”', description: 'Un bizcocho del que no queda nada' },
      {
        name: 'Hotel “El campanario silencioso”',
        distance: '400 m',
        description: 'No te despierta antes de lo necesario',
      },
    ],
    mission: {
      title: 'Misión: jardín sin jardinero',
      description: 'Nada crece y todo está en flor.',
      tasks: [
        { text: 'Descubre un pájaro que picotee una fruta' },
        { text: 'Fotografía la talla de lado, para que se vea lo honda que es' },
        { text: 'Si la talla fuera tuya, ¿qué animal esconderías aquí? Busca si está' },
        {
          text: 'Averigua quién baila',
          quizQuestion: '¿Qué bailarina de la Biblia va vestida como una muchacha de la comarca?',
          quizAnswer: 'Salomé',
          quizHint: 'El rey Herodes se arrepiente mucho de haberla mirado.',
        },
      ],
      reward: { badge: 'Jardinero del nogal', title: 'Entendido en gubias y hojas' },
    },
    funFact:
      'El jardín de madera costó unos setenta mil grosh. La ciudad no tenía tanto dinero y pidió un préstamo. La deuda se pagó hace mucho, y las uvas siguen colgando.',
    quiz: { answers: ['', 'Rut', 'Ester', 'Rebeca'] },
  },
  gallery: [
    { caption: 'La iglesia de la Virgen en Pazardzhik' },
    { caption: 'El jardín de madera de los tallistas de Debar' },
    { caption: 'La Virgen con el Niño, patrona de la iglesia' },
  ],
};
