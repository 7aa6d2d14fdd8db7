import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Los vecinos de Varna pasan cada día junto a unos muros altos como una casa de seis pisos: lo que queda de las termas de Odesos. Construidas a finales del siglo II, estuvieron entre los mayores baños públicos de todo el Imperio romano. Todavía se reconocen los vestuarios, las piscinas calientes y frías y, bajo los suelos, los hornos y conductos por los que pasaba el aire caliente. Aquí la gente se bañaba, discutía, cerraba tratos y chismorreaba.',
    workingHours: '10:00–17:00 (mar–dom)',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'Muros viejos, hechos a la espuma y al cotilleo',
    fullDescription:
      'Entras, dejas la ropa, cruzas la sala fresca, luego la caliente y al final saltas a la fría. Así se bañaban en Odesos hace dieciocho siglos, y nadie tenía prisa por volver a casa, porque en casa no había baño. Del edificio asoman muros enormes, pero lo más inteligente está abajo: los hornos de los que salía el calor.',
    history: [
      {
        title: 'Un baño para toda una ciudad',
        year: 'Finales del siglo II',
        text: 'Los romanos construyen unas termas del tamaño de un pequeño barrio. Por dentro brillan mármoles, estatuas y mosaicos. El pobre y el rico usan la misma piscina, aunque el rico tenga quien le lleve la toalla.',
      },
      {
        title: 'El agua sale cara',
        year: 'Siglo III',
        text: 'Se queman miles de troncos para que los suelos estén calientes, y el gasto le pesa a la ciudad. Al cabo de unas generaciones los grandes baños se paran, y la gente se construye otros más pequeños.',
      },
      {
        title: 'Los ladrillos cambian de dirección',
        text: 'El edificio abandonado se convierte en cantera. Los vecinos de Varna sacan de allí piedra y ladrillo para casas e iglesias. Por eso un trozo de las termas puede esconderse en la pared más normal de cualquiera.',
      },
      {
        title: 'Los arqueólogos dejan entrar la luz',
        text: 'Durante mucho tiempo llaman Torre Romana a una ruina alta. Las excavaciones demuestran que no es una torre, sino la esquina de unos baños enormes. Luego aparecen las salas, los canales y las entradas del servicio.',
      },
      {
        title: 'Un verano entre columnas',
        year: 'Hoy',
        text: 'Ya no se baña nadie, pero en las noches cálidas a veces suena música aquí. La acústica es buena: la probaron miles de romanos cantando en el baño.',
      },
    ],
    relatedPeople: [
      {
        name: 'El emperador Septimio Severo',
        role: 'Soberano de Roma (193–211)',
        connection: 'De su época son las monedas que ayudan a fechar las termas.',
      },
      {
        name: 'Karel Škorpil',
        role: 'Arqueólogo (1859–1944)',
        connection: 'Estudia las ruinas cuando solo una parte de ellas asoma aún entre las casas.',
      },
    ],
    nearbySites: [
      {
        name: 'La sala de las piscinas calientes',
        distance: '50 m',
        description: 'Busca los agujeros por donde pasaba el aire',
      },
      {
        name: 'La iglesia de la Virgen',
        distance: '30 m',
        description: 'Un templo pequeño junto a los muros enormes',
      },
    ],
    nearbyAttractions: [
      { distance: '300 m', description: 'Un barco de guerra en el jardín' },
      { distance: '1,1 km', description: 'Estatuas y lámparas de Odesos' },
      { distance: '16 km', description: 'Celdas sin un solo baño' },
    ],
    restaurants: [
      {
        name: 'Restaurante “La toalla del senador”',
        description: 'Cocina ligera después de una historia pesada',
      },
      { name: 'Panadería “El suelo caliente”', description: 'Panecillos directos del horno' },
      { name: 'Café “El jabón calla”', description: 'Café con mucha espuma' },
      {
        name: 'Hotel “Odesos en albornoz”',
        distance: '350 m',
        description: 'El agua caliente está incluida',
      },
    ],
    mission: {
      title: 'Misión: un romano en los baños',
      description: 'Recorre las termas en el orden correcto.',
      tasks: [
        { text: 'Busca los pilares sobre los que descansaba el suelo caliente' },
        { text: 'Fotografía el muro más alto de las termas' },
        { text: 'Elige una sala y adivina si era caliente o fría' },
        {
          text: 'Responde: ¿qué pasaba por debajo de los suelos?',
          quizQuestion: '¿Qué pasaba por debajo de los suelos de las termas romanas para calentarlos?',
          quizAnswer: 'Aire caliente',
          quizHint: 'Es lo que levanta los globos en el cielo.',
        },
      ],
      reward: { badge: 'Limpieza romana', title: 'Ciudadanía de Odesos' },
    },
    funFact:
      'Los romanos no tenían un jabón como el nuestro. Se untaban de aceite y lo raspaban con una cuchara curva de metal, junto con todo el polvo del día.',
    quiz: { answers: ['', 'Agua fría', 'Arena caliente', 'Plomo fundido'] },
  },
  gallery: [
    { caption: 'Los altos muros de las termas romanas de Varna' },
    { caption: 'Los muretes entre los que pasaba el aire caliente' },
    { caption: 'Un frasco de aceite: sin él nadie entraba en los baños' },
    { caption: 'Columnas de mármol entre las que paseaba Odesos' },
  ],
};
