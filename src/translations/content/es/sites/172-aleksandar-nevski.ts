import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Las cúpulas doradas de San Alejandro Nevski son un gracias a los caídos por la libertad de Bulgaria y la señal por la que todos reconocen Sofía. Las obras, según el proyecto de Aleksandr Pomerántsev, terminan en 1912, y dentro caben unas cinco mil personas. Tiene tres altares de mármol y ónice, y la campana mayor pesa cerca de doce toneladas. En la cripta está una de las colecciones de iconos más ricas del mundo ortodoxo.',
    workingHours: '07:00–19:00, cripta: 10:00–17:30 (mar–dom)',
    admission: 'Gratis (cripta: 6 leva, 3 €)',
    tips: 'Entra el sábado a vísperas, cuando canta el coro. La cripta tiene entrada aparte, a la izquierda de la principal, y merece una visita para ella sola.',
  },
  content: {
    heroSubtitle: 'Las cúpulas doradas sobre los adoquines amarillos',
    fullDescription:
      'La catedral de San Alejandro Nevski está hecha para verse de lejos, pero lo mejor empieza cuando los ojos se acostumbran a la penumbra. Mármol de varios países, velas encendidas y una cúpula enorme desde la que te mira Dios Sabaoth. El templo es un gracias a los caídos en la guerra ruso-turca, construido por un pueblo que acababa de aprender otra vez a ser un Estado.',
    history: [
      {
        title: 'Un gracias anterior a la capital',
        text: 'En Tarnovo los diputados escriben la primera Constitución y deciden levantar un templo a los libertadores. Piensan hacerlo allí, en la vieja capital. Después la capital pasa a ser Sofía, y la promesa se muda con ella.',
      },
      {
        title: 'Una piedra para empezar',
        text: 'El príncipe Alejandro de Battenberg pone la primera piedra en una loma vacía a las afueras de la ciudad. El dinero se reúne despacio, los planos cambian, y durante muchos años solo hay cimientos. Las obras de verdad no arrancan hasta 1904.',
      },
      {
        title: 'Artistas y canteros de muchos países',
        text: 'El arquitecto ruso Aleksandr Pomerántsev reúne bajo un mismo techo a artistas búlgaros, rusos y checos. El mármol viene de Italia; el ónice, de Brasil, y todo lo colocan canteros de manos agrietadas.',
      },
      {
        title: 'Un nombre cambiado y devuelto',
        text: 'Durante la Primera Guerra Mundial, Bulgaria y Rusia son enemigas, y por poco tiempo el templo se dedica a los santos Cirilo y Metodio. Después vuelve el nombre de Nevski, y en 1924 la catedral se consagra solemnemente.',
      },
      {
        title: 'Mil años bajo el suelo',
        text: 'En la cripta se abre un museo de iconos. Baja las escaleras y verás rostros pintados desde el siglo IX. Unos son de cerámica, otros están oscurecidos por las velas, y un par de ellos te siguen con la mirada cuando pasas.',
      },
    ],
    relatedPeople: [
      {
        name: 'Aleksandr Pomerántsev',
        role: 'Arquitecto (1849–1918)',
        connection:
          'Proyecta la catedral y la ve terminada. En Moscú es también autor de las famosas galerías comerciales de la Plaza Roja.',
      },
      {
        name: 'Anton Mitov',
        role: 'Pintor (1862–1930)',
        connection:
          'Es uno de los principales autores de las pinturas murales, y él mismo pinta gran parte del templo.',
      },
      {
        name: 'Boris Hristov',
        role: 'Cantante de ópera (1914–1993)',
        connection:
          'Antes de que lo aplaudan los mayores escenarios, canta en coros de Sofía. Años después graba música sacra en la catedral.',
      },
    ],
    nearbySites: [
      {
        name: 'El museo de la cripta',
        distance: '0 m',
        description: 'Iconos de todo el país, en silencio y al fresco',
      },
      { distance: '200 m', description: 'La modesta iglesia de ladrillo que da nombre a la ciudad' },
    ],
    nearbyAttractions: [
      {
        name: 'La plaza de la Asamblea Nacional',
        distance: '300 m',
        description: 'El Zar Libertador a caballo, justo enfrente de los diputados',
      },
      { distance: '1 km', description: 'El edificio más antiguo de Sofía, escondido en un patio interior' },
      {
        name: 'El jardín de Boris',
        distance: '1,5 km',
        description: 'Paseos, un estanque con nenúfares y ardillas que no temen a la gente',
      },
    ],
    restaurants: [
      {
        name: 'Restaurante “El adoquín amarillo”',
        description: 'Ensalada shopska y sopa de cordero en el centro de la ciudad',
      },
      { name: 'Fonda “Alubias capitales”', description: 'Comida para diputados y alumnos con hambre' },
      { name: 'Pastelería “Cúpulas con crema”', description: 'Pastelitos colocados en círculo perfecto' },
      { name: 'Café “Doce campanadas”', description: 'Un té que no debe enfriarse' },
      { name: 'Hotel “Ónice de Brasil”', distance: '400 m', description: 'Techos altos y cortinas gruesas' },
    ],
    mission: {
      title: 'Misión: la luz bajo la cúpula',
      description: 'Aprende a mirar hacia arriba sin tropezar.',
      tasks: [
        { text: 'Entra en silencio, ponte bajo la gran cúpula y espera a que se te acostumbren los ojos' },
        { text: 'Fotografía por fuera las cúpulas doradas' },
        { text: 'Encuentra el trono de mármol hecho para el zar' },
        {
          text: 'Responde: ¿cuántos altares tiene la catedral?',
          quizQuestion: '¿Cuántos altares hay en la catedral de San Alejandro Nevski?',
          quizAnswer: 'Tres',
          quizHint: 'Tantos como colores tiene la bandera búlgara.',
        },
      ],
      reward: { badge: 'La cúpula dorada', title: 'Invitado de la catedral' },
    },
    funFact:
      'Las campanas son doce, y la más pequeña pesa diez kilos, como dos gatos. La más grande pesa más de mil veces más.',
    quiz: { answers: ['', 'Uno', 'Cinco', 'Doce'] },
  },
  gallery: [
    { caption: 'Las cúpulas doradas de San Alejandro Nevski' },
    { caption: 'La gran cúpula vista desde abajo' },
    { caption: 'Un icono de la Virgen: la cripta está llena de ellos' },
    { caption: 'Una campana cuya voz se oye en toda Sofía' },
  ],
};
