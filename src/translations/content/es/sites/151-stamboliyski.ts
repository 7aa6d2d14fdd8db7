import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Entre jardines, junto a Slavovitsa, está la villa donde Aleksandar Stamboliyski escribe, discute y descansa de la capital. El hijo de campesinos llega a primer ministro y saca adelante unas leyes sobre la tierra y el trabajo de las que aún se habla. En junio de 1923, tras el golpe de Estado, lo capturan en su comarca natal y lo matan. La casa guarda su despacho, su biblioteca y sus cosas, y desde el porche se ve el campo en el que pensaba.',
    workingHours: '08:00–16:30 (lun–vie)',
    admission: '2 leva (1 €) / 1 lev (0,50 €) reducida',
  },
  content: {
    heroSubtitle: 'Un primer ministro con azada',
    fullDescription:
      'Entre frutales, junto a Slavovitsa, hay una villa donde se decidía la mitad de la política del país. Aleksandar Stamboliyski venía aquí a escribir, a cavar y a reñir con las abejas. En junio de 1923 su último camino pasa otra vez por estos lugares. Desde el porche se ve el campo. Ese fue su discurso más largo.',
    history: [
      {
        title: 'Palabras que se leen con el dedo',
        text: 'El chico del campo estudia en Sadovo y en Pleven, y después también en Alemania. En el periódico “Zemedelsko Zname”, la Bandera Agraria, escribe de manera que lo entiendan también quienes leen siguiendo la línea con el dedo.',
      },
      {
        title: 'Tierra para gente sin tierra',
        text: 'Llega a primer ministro tras una guerra perdida. Limita las grandes propiedades y reparte tierra a gente que hasta entonces araba la ajena. Los comerciantes y los oficiales no se lo perdonan.',
      },
      {
        title: 'El último camino a casa',
        text: 'Tras el golpe de Estado del 9 de junio se esconde en su tierra natal. Lo capturan, y el 14 de junio lo matan con crueldad. Tenía cuarenta y cuatro años. Sus restos descansan cerca, en un osario conmemorativo.',
      },
    ],
    relatedPeople: [
      {
        name: 'Aleksandar Stamboliyski',
        role: 'Político (1879–1923)',
        connection: 'Tenía la lengua afilada, la voz fuerte y un jardín para el que no encontraba tiempo.',
      },
    ],
    nearbySites: [
      {
        name: 'El jardín de la villa',
        distance: '0 m',
        description: 'Un banco, frutales y abejas sin partido',
      },
      { name: 'El despacho', description: 'El escritorio es justo tan grande como hace falta' },
    ],
    nearbyAttractions: [
      { distance: '15 km', description: 'La vieja puerta de Tracia' },
      { distance: '18 km', description: 'Arcos de ladrillo en medio del campo' },
    ],
    restaurants: [
      { name: 'Fonda “Dimisión después del postre”', description: 'Tomates que recuerdan la tierra' },
      { name: 'Mehana “La azada descansa”', distance: '600 m', description: 'Cerdo con puerros' },
      { name: 'Café “Sesión extraordinaria”', description: 'Mesas bajo el nogal' },
      {
        name: 'Casa rural “La siesta del ministro”',
        distance: '1,5 km',
        description: 'Se aprueba por unanimidad desayunar más tarde',
      },
    ],
    mission: {
      title: 'Misión: un discurso sin micrófono',
      description: 'Bastan cinco frases si son tuyas.',
      tasks: [
        { text: 'Sube al porche y promete algo que puedas cumplir' },
        { text: 'Fotografía la villa entre las ramas' },
        { text: 'Adivina qué árbol del jardín es el más viejo' },
        {
          text: 'Di qué votos buscaba él',
          quizQuestion: '¿De qué profesión son los votantes de Stamboliyski?',
          quizAnswer: 'Agricultores',
          quizHint: 'Madrugan y miran al cielo.',
        },
      ],
      reward: { badge: 'Orador del porche', title: 'Diputado por una tarde' },
    },
    funFact:
      'En su época, los jóvenes empiezan a trabajar obligatoriamente unos meses para la sociedad. Hacen caminos, limpian bosques y plantan árboles. Algunos de aquellos pinos dan hoy la sombra más espesa de la comarca.',
    quiz: { answers: ['Artesanos', 'Mineros', '', 'Ferroviarios'] },
  },
  gallery: [
    { caption: 'La villa de Stamboliyski entre los viñedos de Slavovitsa' },
    { caption: 'La mesa de trabajo: aquí los discursos se escribían para gente con azada' },
    { caption: 'Un girasol del campo que se ve desde el porche' },
  ],
};
