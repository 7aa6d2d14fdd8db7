import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '“Troeruchitsa”, la de las tres manos, llaman al icono milagroso por el que la gente viene desde hace siglos al monasterio de Troyan. Es el mayor de Stara Planina y el tercero del país, y su iglesia la pinta Zahari Zograf a finales de los años cuarenta del siglo XIX. El pintor se permite retratarse también a sí mismo. En un cuartito los monjes esconden a Levski, que funda un comité en las propias celdas.',
    admission: 'Gratis (aparcamiento: 2 leva, 1 €)',
    tips: 'Busca el autorretrato de Zahari Zograf junto a la ventana, y el Juicio Final por fuera. En Oreshak, al lado, hay una exposición de artesanía.',
  },
  content: {
    heroSubtitle: 'El monasterio de la tercera mano',
    fullDescription:
      'El monasterio de Troyan es alegre de aspecto y serio de alma. Por fuera, sus muros están llenos de pinturas de colores: santos, animales y diablos con muchísimo trabajo. Dentro arde una lamparilla ante un icono en el que la Virgen tiene tres manos. Los monjes cultivan ciruelos, reciben visitas y en su día escondieron a revolucionarios.',
    history: [
      {
        title: 'Un regalo de paso',
        year: 'Siglo XVII',
        text: 'La tradición habla de un monje que salió del Monte Athos con un icono hacia Valaquia. Paró a dormir donde el ermitaño, junto al río, y por la mañana el caballo se negó a seguir. El icono se quedó, y a su alrededor creció el monasterio.',
      },
      {
        title: 'Una cúpula sin arquitecto',
        text: 'El maestro Konstantin, de Peshtera, levanta la iglesia principal con franjas alternas de piedra y ladrillo. No dibuja planos como en la escuela: mide con cuerda y a ojo. La cúpula sigue justo donde él la dejó.',
      },
      {
        title: 'El hombre de los pinceles',
        text: 'Zahari Zograf pinta la iglesia por dentro y por fuera. Pinta el Juicio Final, las edades del hombre como una rueda y, por último, a sí mismo. En aquellos tiempos los pintores casi nunca firman. Él deja la cara entera.',
      },
      {
        title: 'Un comité con hábito',
        text: 'Vasil Levski, que también ha sido monje, encuentra aquí a gente de su misma idea. El abad, que se pasa el día bendiciendo, por la noche presta juramento en un comité secreto. El armario de una de las celdas tiene doble fondo y una puerta para emergencias.',
      },
      {
        title: 'Campanas y ciruelos',
        year: 'Hoy',
        text: 'El monasterio sigue vivo. En agosto, por la Asunción, el patio se llena de gente de toda la comarca. El resto del tiempo te recibirán unos gatos, una fuente y un monje con un buen manojo de llaves.',
      },
    ],
    relatedPeople: [
      {
        name: 'Zahari Zograf',
        role: 'Pintor (1810–1853)',
        connection:
          'Las pinturas murales están entre sus obras más maduras. Su autorretrato mira a la gente que entra.',
      },
      {
        name: 'El abad Macario',
        role: 'Monje y revolucionario (s. XIX)',
        connection: 'Encabeza el comité secreto de los monjes y esconde a Levski.',
      },
      {
        name: 'El patriarca Máximo',
        role: 'Patriarca búlgaro (1914–2012)',
        connection: 'De muchacho llega al monasterio, y por deseo suyo aquí está también su tumba.',
      },
    ],
    nearbySites: [
      {
        name: 'La celda del escondite',
        distance: '0 m',
        description: 'Un viejo armario con un secreto tras las tablas',
      },
      { name: 'Las pinturas de fuera', description: 'Un relato en imágenes para quien no tiene prisa' },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'Un oso, un águila y mariposas a pocos minutos de camino' },
      { distance: '9 km', description: 'Pucheros y dibujos que parecen gotas' },
      {
        name: 'Oreshak',
        distance: '4 km',
        description: 'Un pueblo con exposición de artesanía y muchos ciruelos',
      },
    ],
    restaurants: [
      { name: 'Fonda “La ciruela con estatutos”', description: 'Trucha y dulce de ciruela junto al río' },
      { name: 'Mehana “La gota de Troyan”', description: 'Asado en plato de barro de colores' },
      {
        name: 'Salón de té “La tercera mano sujeta la taza”',
        description: 'Hierbas del Balcán y miel casera',
      },
      {
        name: 'Hotel “El río habla en sueños”',
        distance: '1 km',
        description: 'Mantas, madera y el rumor del Cherni Osam',
      },
      { name: 'Casa rural “El patio de los ciruelos”', description: 'Un columpio bajo el árbol más viejo' },
    ],
    mission: {
      title: 'Misión: la puerta del armario',
      description: 'Separa el trabajo del monje del trabajo del conspirador, si puedes.',
      tasks: [
        { text: 'Busca la rueda de la vida entre las pinturas de fuera y señala en ella tu edad' },
        { text: 'Fotografía la iglesia pintada por fuera' },
        { text: 'Ponte junto a la celda donde se escondió Levski y encuentra el escondite' },
        {
          text: 'Responde: ¿qué pintor decora la iglesia?',
          quizQuestion: '¿Qué pintor decora la iglesia principal y se pinta a sí mismo en ella?',
          quizHint:
            'Su apellido es la vieja palabra para “pintor de iconos” y empieza por la misma letra que su nombre.',
        },
      ],
      reward: { title: 'Mensajero secreto' },
    },
    funFact:
      'En uno de los muros de fuera la vida está pintada como una rueda. El hombre sube, se sienta en lo más alto, fuerte y orgulloso, y luego baja, mientras el día y la noche hacen girar la rueda sin parar.',
    quiz: { answers: ['', 'Stanislav Dospevski', 'Hristo Tsokev', 'Toma Vishanov'] },
  },
  gallery: [
    { caption: 'El monasterio de Troyan con su iglesia pintada' },
    { caption: 'Una cúpula de la iglesia que pintó Zahari Zograf' },
    { caption: 'El icono que, según la tradición, no quiere marcharse' },
  ],
};
