import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Nueve vasijas de oro puro salen de la arcilla en Panagyurishte el 8 de diciembre de 1949. Los hermanos Deykov cavaban para una fábrica de tejas y al principio tomaron el hallazgo por latón. Es la vajilla de vino de un soberano tracio, con ritones en forma de cabezas de animales y más de seis kilos de peso en total. El museo enseña el tesoro y su historia y, al lado, el cañón de cerezo y las salas de los insurrectos.',
    admission: '6 leva (3 €) / visita guiada 10 leva (5 €)',
    tips: 'El original viaja a menudo por el mundo: pregunta si está en casa. Busca en los ritones los agujeritos por los que salía el vino.',
  },
  content: {
    heroSubtitle: 'Nueve copas de oro y un cañón de cerezo',
    fullDescription:
      'En Panagyurishte las cosas más valiosas las encontró o las hizo gente corriente. La vajilla de oro de un soberano tracio sale de debajo de los picos de tres hermanos. El cañón de cerezo lo vaciaron artesanos del lugar que nunca habían fabricado un arma. El museo los expone casi juntos, y uno empieza a preguntarse cuál de los dos brilla más.',
    history: [
      {
        title: 'Vino para un rey y para sus invitados',
        year: 'Siglos IV–III a. C.',
        text: 'Un orfebre desconocido hace nueve recipientes: un ánfora, un plato y cabezas de mujeres y animales en las que se bebe. El ánfora tiene dos agujeros en la base, para que dos personas se juren lealtad mientras beben juntas.',
      },
      {
        title: 'Diez días de libertad',
        year: 'Abril–mayo de 1876',
        text: 'En Panagyurishte tocan las campanas, se reúne un gobierno provisional y una maestra ondea una bandera. Los artesanos vacían troncos de cerezo para hacer cañones. Después llega el ejército, y la ciudad arde.',
      },
      {
        title: 'Hermanos con picos',
        year: '8 de diciembre de 1949',
        text: 'Pavel, Petko y Mihail Deykov cavan arcilla para la fábrica. El pico da con algo amarillo, y los tres creen que es un viejo instrumento de latón. Lo lavan en un charco. Resulta que han lavado seis kilos de oro.',
      },
      {
        title: 'Un tesoro con equipaje',
        year: 'Siglos XX–XXI',
        text: 'Los nueve recipientes dan la vuelta al mundo, y se forman colas en Tokio, París y Nueva York. Cuando vuelven, los guardan en una sala aparte de puerta gruesa. En Panagyurishte los reciben como a los parientes del extranjero.',
      },
      {
        title: 'Memoria a dos pasos',
        year: 'Hoy',
        text: 'Junto al oro está el relato del levantamiento: armas, sellos, ropa y nombres. Lo primero impresiona; lo segundo se queda. Por eso, antes de irte, recorre las salas en los dos sentidos.',
      },
    ],
    relatedPeople: [
      {
        name: 'Los hermanos Deykov',
        role: 'Obreros',
        connection: 'Pavel, Petko y Mihail encuentran el tesoro y lo entregan en vez de esconderlo.',
      },
      {
        name: 'Pavel Bobekov',
        role: 'Jefe militar del levantamiento (1852–1877)',
        connection:
          'Un maestro que manda la defensa de la ciudad. Sobrevive a los combates, pero muere joven en el exilio.',
      },
    ],
    nearbySites: [
      {
        name: 'La sala del tesoro',
        distance: '0 m',
        description: 'Nueve recipientes en una habitación oscura',
      },
      {
        name: 'La casa Tutev',
        distance: '200 m',
        description: 'Aquí se proclama el levantamiento en voz alta',
      },
    ],
    nearbyAttractions: [
      { description: 'Aguja, hilo y una bandera' },
      { distance: '9 km', description: 'El bosque en el que se decidió todo' },
      { distance: '15 km', description: 'Rosas y agua caliente después de mucha historia' },
    ],
    restaurants: [
      {
        name: 'Restaurante “Charco de oro”',
        description: 'Guiso de carne de Panagyurishte en un plato sencillo',
      },
      { name: 'Fonda “El cañón no truena”', description: 'Sopa de setas y cerezas de postre' },
      { name: 'Pastelería “Ánfora con dos agujeros”', description: 'Copa de helado para dos con pajitas' },
      { name: 'Hotel “Nueve llaves”', distance: '300 m', description: 'Ocho habitaciones y un misterio' },
      {
        name: 'Casa rural “Tronco de cerezo”',
        distance: '500 m',
        description: 'Muebles de madera y ninguna arma',
      },
    ],
    mission: {
      title: 'Misión: oro y cerezo',
      description: 'Descubre dos tesoros hechos en fuegos distintos.',
      tasks: [
        { text: 'Busca entre los recipientes una cabeza de carnero y otra de ciervo' },
        { text: 'Fotografía el edificio del museo o un monumento del centro' },
        { text: 'Busca el pequeño cañón y explícale a alguien por qué le pusieron aros de hierro' },
        {
          text: 'Responde: ¿cuántos recipientes tiene el tesoro?',
          quizQuestion: '¿De cuántos recipientes de oro consta el tesoro de Panagyurishte?',
          quizAnswer: 'Nueve',
          quizHint: 'Uno menos que los dedos de tus manos.',
        },
      ],
      reward: { title: 'Amistad con los artesanos' },
    },
    funFact:
      'En el plato de oro hay, dispuestas en círculos, veinticuatro bellotas y setenta y dos cabezas de hombre. Todas están hechas a mano, y cuanto más cerca del centro, más pequeñas se vuelven.',
    quiz: { answers: ['Tres', 'Doce', '', 'Veintisiete'] },
  },
  gallery: [
    { caption: 'Un ritón de oro del tesoro de Panagyurishte' },
    { caption: 'El ánfora de oro de la que beben dos para jurarse lealtad' },
    { caption: 'Un cañón con ruedas de la sala del Levantamiento de Abril' },
    { caption: 'Una bandera con un león: la ondea una maestra' },
  ],
};
