import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El monasterio de Rozhen es el mayor del Pirin y se alza solo en una loma verde, entre pirámides de arena. Sus raíces están en la Edad Media; su aspecto de hoy, en los incendios y en la terquedad de volver a construir. La iglesia de la Natividad de la Virgen guarda un iconostasio tallado, vidrieras y un icono de la Virgen que tienen por milagroso. En el patio da sombra una vieja parra.',
    admission: 'Gratis',
    tips: 'A Melnik lleva un sendero entre las pirámides, unas dos horas a pie. Junto al monasterio está también la tumba de Yane Sandanski.',
  },
  content: {
    heroSubtitle: 'Un monasterio entre torres de arena',
    fullDescription:
      'La carretera serpentea entre agujas de arena y de pronto se para ante una puerta con parra. El monasterio de Rozhen es una pequeña fortaleza con un gran patio: galerías de madera, sombras, un banco en el que nadie se queda solo un minuto. Los monjes eligieron bien: lo bastante lejos de Melnik para tener silencio y lo bastante cerca para que llegue su vino.',
    history: [
      {
        title: 'Los ermitaños sobre Melnik',
        year: 'Siglo XIII',
        text: 'En la Edad Media, Melnik es una ciudad poderosa, y la montaña de encima está llena de ermitaños y pequeños templos. Aquí echa raíces un monasterio; de sus primeros edificios solo quedan piedras sueltas en los muros posteriores.',
      },
      {
        title: 'Caras tras el humo de las velas',
        text: 'La iglesia recibe sus pinturas murales y, con el tiempo, también el refectorio. Una parte se conserva hasta hoy, aunque los colores han respirado humo, humedad y cuatrocientos años de velas. Mira despacio: las caras van saliendo una a una.',
      },
      {
        title: 'Un incendio y décadas de obras',
        year: 'Siglos XVII–XVIII',
        text: 'El fuego se traga las celdas, la biblioteca y muchos manuscritos. El monasterio reúne donativos durante décadas, y hacia 1732 está entero otra vez. Los artesanos de entonces dejan la talla y las galerías que ves desde el patio.',
      },
      {
        title: 'El icono viajero',
        text: 'Yakov de Melnik pinta una copia de la Virgen milagrosa de Athos. En la gran fiesta de septiembre la gente la saca en procesión, y ella pasa entre la multitud como quien visita a sus conocidos.',
      },
      {
        title: 'El voivoda se queda cerca',
        text: 'Yane Sandanski es asesinado en el camino de montaña a Nevrokop. Lo entierran junto a la iglesia que hay al pie del monasterio, construida poco antes con su ayuda. Los peregrinos se detienen primero en una puerta y luego en la otra.',
      },
    ],
    relatedPeople: [
      {
        name: 'Yane Sandanski',
        role: 'Voivoda (1872–1915)',
        connection:
          'Ayuda a construir la iglesia de los Santos Cirilo y Metodio, al pie del monasterio. Allí, a unos minutos cuesta abajo, está también su tumba.',
      },
      {
        name: 'Yakov de Melnik',
        role: 'Pintor de iconos (s. XVIII)',
        connection:
          'Suyo es el famoso icono de la Virgen, ante el que todavía hoy se encienden más velas que ante ningún otro.',
      },
    ],
    nearbySites: [
      {
        name: 'La parra del patio',
        distance: '0 m',
        description: 'Gruesa como un árbol y con un banco debajo',
      },
      {
        name: 'La tumba de Yane Sandanski',
        distance: '300 m',
        description: 'Junto a la pequeña iglesia al pie del monasterio',
      },
    ],
    nearbyAttractions: [
      { distance: '500 m', description: 'Torres de arena que la lluvia hace y deshace' },
      { distance: '3,5 km', description: 'Fotos del gran Melnik de otros tiempos' },
      { distance: '3,4 km', description: 'La casa con la bodega en la colina' },
    ],
    restaurants: [
      { name: 'Mehana “La pirámide se desmigaja”', description: 'Sopa, pimientos y sombra' },
      { name: 'Fonda “La uva guarda silencio”', description: 'Queso casero y miel' },
      { name: 'Salón de té “Susurro de montaña”', description: 'Hierbas del Pirin en taza grande' },
      {
        name: 'Casa rural “La galería de los grillos”',
        distance: '1 km',
        description: 'Hay concierto todas las noches',
      },
    ],
    mission: {
      title: 'Misión: luz a través del cristal de colores',
      description: 'Cruza la puerta y deja que los ojos se acostumbren al silencio.',
      tasks: [
        { text: 'Da una vuelta al patio y encuentra la parra más vieja' },
        { text: 'Fotografía las galerías de madera del monasterio' },
        { text: 'Quédate en silencio en la iglesia y cuenta los colores de las ventanas' },
        {
          text: 'Responde: ¿qué voivoda descansa cerca de aquí?',
          quizQuestion: '¿Qué voivoda está enterrado junto al monasterio de Rozhen?',
          quizHint: 'Toda una ciudad al pie del Pirin lleva su apellido.',
        },
      ],
      reward: { badge: 'Peregrino del Pirin', title: 'Amigo del silencio' },
    },
    funFact:
      'Los cristales de colores de la iglesia son una rareza para un monasterio búlgaro de aquella época. Quédate un minuto cuando haga sol y verás las manchas de luz arrastrarse por el suelo.',
    quiz: { answers: ['', '', '', 'Hristo Chernopeev'] },
  },
  gallery: [
    { caption: 'El monasterio de Rozhen, con sus galerías de madera sobre el patio' },
    { caption: 'Los cristales de colores con los que el sol pinta en el suelo' },
    { caption: 'El icono de la Virgen, pintado según un modelo de Athos' },
    { caption: 'La iglesia al pie del monasterio, junto a la que descansa Yane Sandanski' },
  ],
};
