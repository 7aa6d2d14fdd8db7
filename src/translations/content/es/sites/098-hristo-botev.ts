import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Hristo Bótev nace en Kalofer, en la familia del maestro Botyo, un padre severo y uno de los hombres más cultos de la ciudad. El museo abarca la casa, la escuela y el parque con el monumento, donde cada 2 de junio se reúnen miles de personas. Entre los objetos están el reloj de bolsillo del poeta, fotos del exilio y hojas con su letra. Su madre Ivanka, que sabía cientos de canciones, tiene un lugar propio.',
    admission: '5 leva (2,50 €)',
    tips: 'Lee “A mi madre” en el patio antes de entrar. Kalofer es también ciudad de encajes: pregunta dónde los hacen con bolillos.',
  },
  content: {
    heroSubtitle: 'La ciudad del maestro severo y su hijo indomable',
    fullDescription:
      'Kalofer es pequeño y está al pie de los peñascos más altos del Balcán. Aquí Hristo Bótev aprende a leer con su padre, hace diabluras con los amigos y escucha las canciones de su madre. Se va a los diecinueve años y no vuelve más. La casa es modesta, el monumento es enorme, y entre los dos hay un parque donde el 2 de junio las sirenas lo paran todo.',
    history: [
      {
        title: 'El hijo del maestro',
        text: 'Hristo es el mayor de los muchos hijos de Botyo Petkov e Ivanka. Nace en Navidad, según el calendario antiguo, cuando la casa huele a pan de fiesta. Su padre da clase en la escuela de Kalofer, traduce libros y no soporta la pereza.',
      },
      {
        title: 'El primer poema',
        text: 'Petko Slaveykov publica en su periódico “A mi madre”. Debajo no hay nombre. Pronto tampoco está el autor en Kalofer: después de un discurso atrevido ante sus vecinos, lo mandan lejos para que no le pase nada.',
      },
      {
        title: 'Redactor, maestro, fugitivo',
        text: 'En Rumanía, Bótev saca periódicos, da clases, pasa hambre y se pelea con media emigración. Escribe de noche, a la luz de una vela. Sus poemas son pocos, pero en ellos no sobra ni un verso.',
      },
      {
        title: 'El vapor y la montaña',
        year: 'Mayo de 1876',
        text: 'Unas doscientas personas suben al “Radetzky” como hortelanos y bajan en Kozloduy como partida. Unos días después matan a su voivoda en la sierra de Vratsa. Aún no ha cumplido los veintinueve.',
      },
      {
        title: 'Una ciudad sobre la ceniza',
        year: 'De 1877 a hoy',
        text: 'Durante la guerra Kalofer arde casi por completo. La gente vuelve, levanta casas, hace encaje para dar de comer a sus hijos y reconstruye el hogar del poeta. El museo reúne lo que amigos y parientes lograron esconder.',
      },
    ],
    relatedPeople: [
      {
        role: 'Poeta y revolucionario (1848–1876)',
        connection: 'Crece en Kalofer y ve su ciudad natal por última vez a los diecinueve años.',
      },
      {
        name: 'Botyo Petkov',
        role: 'Maestro y hombre de letras (1815–1869)',
        connection:
          'El padre del poeta da fama a la escuela de Kalofer y envía alumnos a estudiar al extranjero.',
      },
      {
        name: 'Ivanka Boteva',
        role: 'Madre del poeta (1823–1911)',
        connection:
          'Canta canciones populares que su hijo recuerda toda la vida. Lo sobrevive treinta y cinco años.',
      },
    ],
    nearbySites: [
      {
        name: 'El monumento a Bótev',
        distance: '100 m',
        description: 'El poeta mira a la montaña, y tú, hacia arriba',
      },
      {
        name: 'La vieja escuela',
        distance: '250 m',
        description: 'Pupitres, pizarra y el severo espíritu de Botyo',
      },
    ],
    nearbyAttractions: [
      { distance: '19 km', description: 'La casa de un amigo del mismo valle' },
      { distance: '15 km', description: 'El agua cae de las rocas bajo el pico Bótev' },
      {
        name: 'Byala Reka',
        distance: '5 km',
        description: 'Un sendero con puentecitos sobre agua rápida de montaña',
      },
    ],
    restaurants: [
      { name: 'Fonda “Un dos del maestro”', description: 'Dos kebapches y ninguna excusa' },
      { name: 'Mehana “La ración de Kalifer”', description: 'Guiso de haiducos para toda una cuadrilla' },
      { name: 'Café “Bolillos y azúcar”', description: 'Dulce blanco sobre mantel de encaje' },
      {
        name: 'Casa rural “Un cuaderno con tinta”',
        distance: '400 m',
        description: 'Escritorio de madera en cada habitación',
      },
      {
        name: 'Hotel “El Balcán por la ventana”',
        distance: '900 m',
        description: 'El mejor cuadro es gratis',
      },
    ],
    mission: {
      title: 'Misión: un verso en el bolsillo',
      description: 'Conoce al chico antes de que se convierta en monumento.',
      tasks: [
        { text: 'Encuentra la imprenta en la que se tiraba un periódico de Bótev' },
        { text: 'Fotografía el gran monumento a Bótev' },
        { text: 'Elige cuatro versos de Bótev y léelos en voz alta en el parque' },
        {
          text: 'Responde: ¿en qué trabaja el padre de Bótev?',
          quizQuestion: '¿Cuál es la profesión del padre de Hristo Bótev?',
          quizHint: 'Se pasa el día escribiendo con tiza.',
        },
      ],
      reward: { badge: 'Verso de Kalofer', title: 'Compañero del poeta' },
    },
    funFact:
      'El único libro con versos de Bótev que se publica en vida suya es de 1875. Todos sus poemas son unos veinte: justos para aprendérselos en un verano.',
    quiz: { answers: ['Comerciante', 'Haiduco', 'Sacerdote'] },
  },
  gallery: [
    { caption: 'El museo de Hristo Bótev en su Kalofer natal' },
    { caption: 'El monumento al poeta sobre los tejados de Kalofer' },
    { caption: 'La casa de la galería de madera en la que crece Bótev' },
    { caption: 'Encaje de Kalofer, fino como una telaraña' },
    { caption: 'Un pupitre de los tiempos del maestro Botyo Petkov' },
    { caption: 'Stara Planina detrás de las últimas casas de la ciudad' },
  ],
};
