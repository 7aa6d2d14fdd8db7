import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Entre paredes de roca, donde se juntan dos ríos, el monasterio de Dryanovo no se ve hasta que llegas a él. En la primavera de 1876, la partida del pope Hariton y Bacho Kiro resiste nueve días tras sus muros frente a un ejército regular con cañones. El monasterio arde hasta los cimientos y se vuelve a levantar, y los huesos de los caídos descansan en el patio. Hoy se oye sobre todo el río.',
    admission: 'Gratis',
    tips: 'La cueva de Bacho Kiro está a pocos minutos a pie por el paseo del río. Los días de fiesta ven temprano: el aparcamiento se llena enseguida.',
  },
  content: {
    heroSubtitle: 'Nueve días tras el muro del monasterio',
    fullDescription:
      'Aquí las rocas están tan juntas que el día empieza tarde y acaba pronto. En esta angostura el monasterio fue refugio de monjes, de hombres de letras y, al final, de unos doscientos insurrectos. Ven por la sombra y el río, pero guarda un rato para el museo: los nombres de la pared son de maestros, artesanos y alumnos.',
    history: [
      {
        title: 'Un monasterio del tiempo de los Asen',
        year: 'Siglos XII–XIV',
        text: 'El primer monasterio nace más arriba en el desfiladero, cuando Tarnovo es la capital. Está dedicado al arcángel Miguel. Lo destruyen y lo trasladan más de una vez, pero siempre se queda junto al mismo río.',
      },
      {
        title: 'El último traslado',
        text: 'El monasterio se levanta en el lugar de hoy, y la gente de la comarca lleva piedras, comida y dinero. Durante unas décadas es un lugar tranquilo para la oración y para reuniones que nadie debe oír.',
      },
      {
        title: 'La partida del pope Hariton',
        year: 'Del 29 de abril al 7 de mayo de 1876',
        text: 'Los insurrectos entran en el monasterio a esperar ayuda, pero la lluvia, la tropa y los cañones llegan antes. Rechazan la invitación a rendirse. Al noveno día la puerta cae y los edificios arden.',
      },
      {
        title: 'Memoria en el patio',
        text: 'Ante el monasterio reconstruido se alza un monumento con los nombres de los caídos. Sus huesos descansan debajo. Aquí la gente se descubre sin que nadie se lo pida.',
      },
      {
        title: 'El río sigue',
        year: 'Hoy',
        text: 'En primavera las rocas gotean, y a lo largo de la senda florecen las lilas silvestres. Los monjes reciben a peregrinos; el museo, a escolares, y unos y otros suelen salir más callados.',
      },
    ],
    relatedPeople: [
      {
        name: 'El pope Hariton',
        role: 'Sacerdote y voivoda (1835–1876)',
        connection: 'Manda la partida que se encierra tras estos muros, y aquí muere.',
      },
      {
        name: 'Bacho Kiro Petrov',
        role: 'Maestro y poeta (1835–1876)',
        connection:
          'Trae una compañía de su comarca. Sobrevive al combate, pero lo apresan y lo condenan a muerte en Tarnovo.',
      },
    ],
    nearbySites: [
      {
        name: 'El monumento a los insurrectos',
        distance: '0 m',
        description: 'Nombres que se leen despacio',
      },
      {
        name: 'El museo del monasterio',
        distance: '50 m',
        description: 'Una bandera, armas y objetos personales',
      },
    ],
    nearbyAttractions: [
      { distance: '500 m', description: 'La cueva lleva el nombre del maestro insurrecto' },
      { distance: '6,4 km', description: 'La casa del constructor que levantó puentes e iglesias' },
      { distance: '12 km', description: 'Una tranquila aldea de comerciantes' },
    ],
    restaurants: [
      { name: 'Fonda “A la sombra de la roca”', description: 'Trucha y pan casero' },
      { name: 'Mehana “Los dos ríos”', description: 'Sopa caliente después del paseo' },
      { name: 'Salón de té “La lila silvestre”', description: 'Tila junto al agua' },
      {
        name: 'Casa rural “El desfiladero callado”',
        distance: '900 m',
        description: 'De noche solo habla el río',
      },
    ],
    mission: {
      title: 'Misión: los nombres del noveno día',
      description: 'Cruza el patio con respeto y recuerda al menos a una persona.',
      tasks: [
        { text: 'Busca el monumento del patio y lee tres nombres' },
        { text: 'Fotografía el monasterio con las rocas encima' },
        { text: 'Quédate un minuto en silencio junto al monumento' },
        {
          text: 'Responde: ¿cuántos días resisten los insurrectos?',
          quizQuestion: '¿Cuántos días defienden los insurrectos el monasterio de Dryanovo en 1876?',
          quizAnswer: 'Nueve',
          quizHint: 'Uno menos que los dedos de tus dos manos.',
        },
      ],
      reward: { badge: 'Memoria del desfiladero', title: 'Guardián de los nueve días' },
    },
    funFact:
      'A Bacho Kiro le gustaba viajar y llegó hasta Constantinopla y Belgrado. Después describía en verso lo que había visto, para que viajaran con él también los que nunca habían salido del pueblo.',
    quiz: { answers: ['Tres', 'Quince', '', 'Veinte'] },
  },
  gallery: [
    { caption: 'El monasterio de Dryanovo entre las rocas blancas del desfiladero' },
    { caption: 'El monumento a los insurrectos que no se rinden' },
    { caption: 'Un puentecito sobre el río en la senda del desfiladero' },
  ],
};
