import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bansko tiene su propia escuela de pintura, y su historia se reúne en el antiguo metoquio (casa dependiente de un monasterio) de Rila. La empieza Toma Vishanov, apodado el Moler, que trae de Viena colores ligeros y rostros vivos. Siguen el oficio su hijo Dimitar y su nieto Simeón. Sus iconos son suaves, casi caseros: los santos te miran como vecinos.',
    admission: '3 leva (1,50 €)',
    tips: 'También hay obras de los Moler en la iglesia de la Santísima Trinidad: está muy cerca y es la continuación natural del paseo.',
  },
  content: {
    heroSubtitle: 'Tres generaciones con una sola paleta',
    fullDescription:
      'En la antigua casa del monasterio de Rila se reúnen los iconos de la Escuela de Bansko. Los santos tienen las mejillas sonrosadas, las manos suaves y unos ojos que te siguen con simpatía. La escuela es cosa de familia: abuelo, hijo y nieto se pasan los colores y, con ellos, el valor de pintar a su manera.',
    history: [
      {
        title: 'Un monasterio en plena ciudad',
        year: 'Siglo XVIII',
        text: 'El edificio es un metoquio, la casa donde se alojan los enviados del monasterio de Rila. Aquí reciben a peregrinos, enseñan a los niños y reúnen donativos. El patio sigue siendo tranquilo como el de un monasterio, aunque las tiendas están a la vuelta de la esquina.',
      },
      {
        title: 'Toma vuelve de Viena',
        text: 'El joven Toma Vishanov trae de Europa luz, aire y colores pastel. A muchos las novedades les parecen demasiadas. Pero el apodo de Moler se queda, y sus hijos ya lo llevan como apellido.',
      },
      {
        title: 'El hijo encuentra el término medio',
        year: 'Siglo XIX',
        text: 'Dimitar Molerov une el atrevimiento de su padre a lo que la gente está acostumbrada a ver en una iglesia. Sus iconos son cálidos, claros y muy buscados: en Bansko, en Rila y mucho más allá de la montaña.',
      },
      {
        title: 'El nieto termina el cuadro',
        text: 'Simeón Molerov sigue con el oficio y pinta en decenas de iglesias. Alrededor de la familia se forman también otros pintores, y el nombre de Escuela de Bansko empieza a significar una mano que se reconoce de lejos.',
      },
      {
        title: 'Los iconos, juntos otra vez',
        year: 'Hoy',
        text: 'La exposición reúne obras que, de otro modo, seguirían dispersas por altares y celdas. Ponte primero lejos y luego muy cerca: de lejos ves al santo; de cerca, la mano del pintor.',
      },
    ],
    relatedPeople: [
      {
        name: 'Toma Vishanov, el Moler',
        role: 'Fundador de la escuela (s. XVIII–XIX)',
        connection:
          'Estudia en Viena y trae a Bansko una nueva manera de pintar. Con él empieza todo lo que hay en esta exposición.',
      },
      {
        name: 'Dimitar Molerov',
        role: 'Pintor de iconos (s. XIX)',
        connection:
          'Hijo de Toma. Pinta los iconos de la iglesia de la Santísima Trinidad y murales en el monasterio de Rila.',
      },
      {
        name: 'Simeón Molerov',
        connection: 'Nieto del fundador. Hay iconos suyos en iglesias de todo el valle del Mesta.',
      },
      {
        name: 'Mihalko Golev',
        connection:
          'No es de la familia Moler, pero sí de la misma escuela, y muestra lo lejos que llega su influencia.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'Aquí nace Neófito de Rila' },
      { description: 'El hogar de un poeta maquinista' },
      { distance: '150 m', description: 'Los iconos de los Moler en su verdadero sitio' },
    ],
    nearbyAttractions: [
      {
        name: 'Las tiendas de los artesanos',
        distance: '200 m',
        description: 'Tallas de madera, lana y cencerros',
      },
      { distance: '20 km', description: 'Pinturas murales siglo y medio más antiguas que la escuela' },
    ],
    restaurants: [
      { name: 'Mehana “La lamia coja”', description: 'Salchicha sudzhuk a la brasa y un patio tranquilo' },
      { name: 'Restaurante “Tormenta y media”', description: 'Mesa grande para grupos grandes' },
      { name: 'Café “Espuma de samodiva”', description: 'A dos pasos de la exposición' },
      { name: 'Pastelería “Nube con canela”', description: 'Pastel de nueces y limonada' },
      {
        name: 'Hotel “Las siete mantas”',
        distance: '250 m',
        description: 'Calle tranquila y habitaciones cálidas',
      },
      {
        name: 'Hotel “Nube de alquiler”',
        distance: '650 m',
        description: 'Un balcón grande frente a la Todorka',
      },
    ],
    mission: {
      title: 'Misión: el ojo del pintor de iconos',
      description: 'Aprende a reconocer una escuela por sus caras.',
      tasks: [
        { text: 'Elige un icono y míralo un minuto entero, sin prisa' },
        { text: 'Fotografía la entrada o el patio del antiguo metoquio' },
        { text: 'Encuentra dos iconos con la misma sonrisa' },
        {
          text: 'Responde: ¿quién funda la Escuela de Bansko?',
          quizQuestion: '¿Quién da comienzo a la Escuela de Bansko de pintura?',
          quizAnswer: 'Toma Vishanov',
          quizHint: 'Lo llaman también el Moler.',
        },
      ],
      reward: { badge: 'Paleta de Bansko' },
    },
    funFact:
      'El principio viene de Viena: un joven de Bansko estudia allí y vuelve con unos iconos tan claros e insólitos que sus vecinos lo apodan el Moler, de la palabra alemana que significa pintor.',
    quiz: { answers: ['Stanislav Dospevski', '', 'Dimitar Zograf', 'Zahari Zograf'] },
  },
  gallery: [
    { caption: 'El antiguo metoquio del monasterio de Rila en Bansko' },
    { caption: 'Icono de la Virgen, obra de los maestros de Bansko' },
    { caption: 'San Jorge a lomos de un caballo blanco, icono del siglo XIX' },
    { caption: 'Pinceles y colores de un pintor de iconos sobre una mesa de madera' },
    { caption: 'El tranquilo patio del metoquio, con su galería de madera' },
    { caption: 'La puerta en arco de la exposición de iconos' },
  ],
};
