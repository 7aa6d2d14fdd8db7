import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Un edificio de piedra posado al borde de un acantilado sobre el Iskar es desde hace décadas la casa de los espeleólogos búlgaros. La Casa Nacional de la Espeleología, en Karlukovo, lleva el nombre de Petar Tranteev, uno de los padres de la espeleología en el país. En los alrededores hay cientos de cuevas y simas, y la más famosa, Prohodna, mira al cielo con dos ojos abiertos. Aquí aprenden a bajar por la cuerda tanto niños como profesores.',
    admission: '2 leva (1 €)',
  },
  content: {
    heroSubtitle: 'Una casa al borde de la oscuridad',
    fullDescription:
      'La Casa Nacional de la Espeleología está sobre una peña del Iskar y ha reunido más botas embarradas que ninguna otra casa del país. Aquí viene gente que, en un hermoso día de sol, prefiere meterse bajo tierra. Hablan tan tranquilos de cuerdas, lagos y simas mientras tú buscas la barandilla. Sal a la terraza. Debajo tienes el río y, alrededor, una montaña agujereada como un queso.',
    history: [
      {
        title: 'El Iskar hace agujeros',
        year: 'Millones de años',
        text: 'El río corta la caliza y baja cada vez más, y las viejas corrientes subterráneas se quedan en seco. Así aparecen cientos de cuevas alrededor de Karlukovo. Unas ya tienen nombre; otras esperan todavía a que alguien las descubra.',
      },
      {
        title: 'Los primeros con farol',
        year: 'Años 1920',
        text: 'Científicos y aficionados entran en las cuevas con lámparas de carburo, escalas caseras y bocadillos. Buscan escarabajos sin ojos, huesos y galerías que sigan. Muchas veces solo encuentran barro, pero no lo cuentan como derrota.',
      },
      {
        title: 'Una casa para botas',
        text: 'Los espeleólogos se construyen una base justo encima de las peñas donde entrenan. La piedra de las paredes es la misma en la que se meten. Más tarde la casa toma el nombre de Petar Tranteev, uno de los más activos.',
      },
      {
        title: 'Una cuerda para principiantes',
        year: 'Hoy',
        text: 'Aquí se dan cursos de espeleología. Primero se aprenden los nudos, luego la confianza y al final el descenso. Quien no quiera colgarse puede mirar fotos y tomar té con la misma dignidad.',
      },
    ],
    relatedPeople: [
      {
        name: 'Petar Tranteev',
        role: 'Espeleólogo y explorador',
        connection: 'Uno de los que levantan la espeleología búlgara. La casa lleva su nombre.',
      },
      {
        name: 'Iván Buresh',
        role: 'Zoólogo (1885–1980)',
        connection:
          'Busca a los pequeños habitantes de las cuevas búlgaras y descubre especies que solo viven en ellas.',
      },
    ],
    nearbySites: [
      { name: 'La terraza sobre el Iskar', distance: '0 m', description: 'Mucho aire y el río allá abajo' },
      {
        name: 'La corona de peñas',
        distance: '100 m',
        description: 'Aquí se aprende a bajar con cuerda bajo la mirada de un instructor',
      },
    ],
    nearbyAttractions: [
      { distance: '950 m', description: 'Un techo natural con dos ojos abiertos' },
      { distance: '24 km', description: 'Salas subterráneas con lámparas y barandilla' },
      {
        name: 'Geoparque Iskar–Panega',
        distance: '8 km',
        description: 'Una senda entre el agua y las peñas calizas',
      },
    ],
    restaurants: [
      {
        name: 'Fonda “La lámpara de carburo”',
        distance: '2 km',
        description: 'Una musaca que da luz de puro caliente',
      },
      {
        name: 'Asador “El nudo aguanta”',
        distance: '3 km',
        description: 'Kebapches (rollitos de carne a la parrilla) en un paquete bien atado',
      },
      { name: 'Salón de té “El escarabajo sin gafas”', description: 'Té, ajedrez e historias de cuevas' },
      {
        name: 'Casa rural “Barro hasta la rodilla”',
        description: 'Manguera en el patio y sábanas limpias arriba',
      },
    ],
    mission: {
      title: 'Misión: ¿dónde está mi linterna?',
      description: 'Conoce a la gente que viaja hacia abajo.',
      tasks: [
        { text: 'Busca en la casa una foto o un plano de una cueva y señala la entrada' },
        { text: 'Fotografía la casa y las peñas que tiene debajo' },
        { text: 'Mira desde la terraza y encuentra al menos un agujero en las peñas de enfrente' },
        {
          text: 'Responde: ¿cómo llaman a los agujeros de Prohodna?',
          quizQuestion: '¿Cómo llaman a los dos agujeros del techo de la cercana cueva Prohodna?',
          quizHint: 'Miran desde arriba y nunca parpadean.',
        },
      ],
      reward: { badge: 'Visita de las cuevas', title: 'Amistad con la oscuridad' },
    },
    funFact:
      'La entrada grande de Prohodna mide unos 45 m de alto, como un bloque de quince pisos. Hay valientes que saltan desde allí con una cuerda elástica.',
    quiz: { answers: ['', 'Las narices del dragón', 'Los dos pozos', 'Las ventanas de la luna'] },
  },
  gallery: [
    { caption: 'La Casa de la Espeleología de Karlukovo, con murciélagos por vecinos' },
    { caption: 'Una lámpara de espeleólogo bajo los dos ojos de Prohodna' },
    { caption: 'Peñas calizas en las que el río abre cuevas' },
  ],
};
