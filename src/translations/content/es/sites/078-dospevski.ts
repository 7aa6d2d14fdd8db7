import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stanislav Dospevski estudia pintura en Rusia y se instala en Pazardzhik para pintar a personas vivas, no solo a santos. En los años sesenta del siglo XIX decora él mismo su casa: en las paredes hay vistas de ciudades y en los techos, guirnaldas. Al lado cuelgan retratos de su hermana Domnika, de amigos y de él mismo. Por sus vínculos con los revolucionarios muere en una cárcel de Constantinopla poco antes de la Liberación.',
    workingHours: '09:00–17:00 (lun–vie)',
    admission: '4 leva (2 €)',
    tips: 'Busca el retrato de Domnika Lambreva y su vestido, que dice mucho de la época. La catedral, con iconos suyos, está a pocos minutos a pie.',
  },
  content: {
    heroSubtitle: 'El pintor que pintó también las paredes',
    fullDescription:
      'Stanislav Dospevski vuelve de San Petersburgo con un diploma y encuentra un cliente que nunca le dice que no: su propia casa. En las paredes hay ciudades, en los techos guirnaldas y, entre unas y otras, te mira gente vestida para su primera foto. Solo que no había foto. Solo estaba él.',
    history: [
      {
        title: 'Samokov, Moscú, San Petersburgo',
        text: 'De niño muele colores en el taller de su padre; luego estudia pintura académica en Rusia. Vuelve con una habilidad nueva: hacer que alguien te mire desde el lienzo.',
      },
      {
        title: 'La casa pintada',
        text: 'Unos constructores de Bratsigovo levantan la casa según su plano, y las paredes las pinta él mismo. Constantinopla, Odesa y San Petersburgo se mudan al salón. Alquiler no pagan.',
      },
      {
        title: 'La cárcel de Constantinopla',
        text: 'Ayuda a los insurrectos y lo detienen. Muere en la cárcel muy poco antes de la libertad. Sus retratos sí llegan a verla.',
      },
    ],
    relatedPeople: [
      {
        name: 'Stanislav Dospevski',
        role: 'Pintor (1823–1878)',
        connection: 'Demuestra que también una maestra con un vestido sencillo merece un marco dorado.',
      },
      {
        name: 'Domnika Lambreva',
        role: 'Hermana del pintor',
        connection: 'Está en el famoso retrato con tanta dignidad que, sin querer, enderezas la espalda.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'Iconos suyos en un jardín de madera' },
      { distance: '100 m', description: 'Un mercado de milenios' },
    ],
    nearbyAttractions: [
      {
        name: 'La isla del Maritsa',
        distance: '1 km',
        description: 'Un parque donde el río se divide de pura curiosidad',
      },
      { distance: '23 km', description: 'La fortaleza de la paloma' },
    ],
    restaurants: [
      { name: 'Fonda “Paleta de pimientos”', description: 'Cuatro colores en un solo plato' },
      { name: 'Bistró “Primero posa, luego come”', description: 'Sopa y luz tranquila' },
      { name: 'Café “El marco va aparte”', description: 'Café ante retratos muy serios' },
      {
        name: 'Hotel “Techo con guirnalda”',
        distance: '400 m',
        description: 'Da gusto tumbarse boca arriba',
      },
    ],
    mission: {
      title: 'Misión: no te muevas, que pinto',
      description: '¿Posar o pintar? Tendrás que probar las dos cosas.',
      tasks: [
        { text: 'Colócate como alguien de un retrato y quédate así veinte segundos' },
        { text: 'Fotografía un adorno pintado en la pared o en el techo' },
        { text: 'Encuentra en la pared Odesa, Constantinopla y San Petersburgo y decide adónde irías' },
        {
          text: 'Di a quién pintaba, además de a los santos',
          quizQuestion: '¿Qué pinta Dospevski además de santos, algo raro en su época?',
          quizAnswer: 'Retratos de personas vivas',
          quizHint: 'Respiran.',
        },
      ],
      reward: { badge: 'Modelo con paciencia', title: 'Pincel de la familia' },
    },
    funFact:
      'Dospevski viene de toda una familia de pintores. Su padre es Dimitar Zograf, y su tío, Zahari Zograf. Las cenas familiares acabarían seguramente con pintura en el mantel.',
    quiz: { answers: ['Batallas navales', 'Caricaturas', 'Animales'] },
  },
  gallery: [
    { caption: 'La casa de Stanislav Dospevski en Pazardzhik' },
    { caption: 'Un retrato en el caballete, con una cara que parece respirar' },
    { caption: 'Los colores de un pintor que creció entre pintores de iconos' },
  ],
};
