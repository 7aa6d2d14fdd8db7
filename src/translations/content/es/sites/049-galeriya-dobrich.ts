import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La galería de Dobrich tiene una debilidad poco común: el papel. Aquí no solo sirve para dibujar, es también material de esculturas, libros objeto y habitaciones enteras, creadas por artistas de muchos países. A su lado hay cuadros de Zlatyu Boyadzhiev, de Vladimir Dimitrov – el Maestro y de los pintores de Dobruja, que dedican al cielo tres cuartos del lienzo porque la llanura se lo permite.',
    workingHours: '09:00–17:00 (lun–vie)',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Cuando el papel se hace piedra',
    fullDescription:
      'Aquí una hoja de papel puede pesar como un armario, brillar, respirar o colgar del techo. La galería de Dobrich reúne obras de papel de todo el mundo y consigue sorprenderte con algo que tienes en la mano todos los días. En la otra planta, los pintores de Dobruja pintan cielo. Abajo les queda un poco de campo.',
    history: [
      {
        title: 'La ciudad reúne cuadros',
        text: 'La galería empieza en 1963 con unas cincuenta obras. En menos de veinte años pasan de setecientas y las dos salas se quedan pequeñas. La salva el antiguo juzgado, que justo entonces anda buscando trabajo.',
      },
      {
        title: 'La llanura posa',
        text: 'Los pintores vienen a Dobruja por la luz. Pintan la siega, los caballos y un horizonte que no se acaba en el marco.',
      },
      {
        title: 'La sala de papel',
        year: 'Finales del siglo XX',
        text: 'Artistas de muchos países envían libros-objeto, vestidos y paisajes de papel. El museo aprende a protegerlos de su peor enemigo, el día húmedo.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vladimir Dimitrov – el Maestro',
        role: 'Pintor (1882–1960)',
        connection:
          'Un cuadro suyo cuelga aquí. La cara que hay en él está más tranquila que los visitantes.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'El escritor de esta misma llanura' },
      {
        name: 'El parque municipal',
        distance: '500 m',
        description: 'Sombra, bancos y gente jugando al ajedrez',
      },
    ],
    nearbyAttractions: [
      { distance: '40 km', description: 'Flores de verdad, que también posan' },
      { distance: '65 km', description: 'Allí la llanura se acaba en el mar' },
    ],
    restaurants: [
      { name: 'Fonda “Bodegón con queso”', description: 'La comida se come antes de que la pinten' },
      { name: 'Bistró “Hoja en blanco, plato lleno”', description: 'Carta corta, buena sopa' },
      { name: 'Café “Acuarela con leche”', description: 'Las manchas de las mesas son a propósito' },
      {
        name: 'Hotel “Firma abajo a la derecha”',
        distance: '350 m',
        description: 'Habitaciones luminosas en una calle tranquila',
      },
    ],
    mission: {
      title: 'Misión: detective de papel',
      description: 'Tocar está prohibido. Asombrarse está permitido cuanto quieras.',
      tasks: [
        { text: 'Encuentra una obra que parezca pesada y sea de papel' },
        { text: 'Fotografía un cuadro en el que el cielo ocupe más de la mitad' },
        { text: 'Dobla algo con tu entrada y regálalo' },
        {
          text: 'Di qué material las ha hecho famosas',
          quizQuestion: '¿De qué están hechas las esculturas más insólitas de la galería?',
          quizAnswer: 'De papel',
          quizHint: 'Lo tienes en las manos cuando lees.',
        },
      ],
      reward: { badge: 'Maestría en el doblez', title: 'Devoción por la hoja en blanco' },
    },
    funFact:
      'El edificio se construyó como juzgado, y en el sótano siguen diez celdas de detenidos. Hoy arriba cuelga arte, y los únicos que se quedan hasta el cierre, por voluntad propia, son los visitantes.',
    quiz: { answers: ['', 'De paja', 'De cera', 'De sal marina'] },
  },
  gallery: [
    { caption: 'El edificio de la Galería de Arte de Dobrich' },
    { caption: 'Un lienzo con las colinas y la luz de Dobruja' },
    { caption: 'Un libro de papel hecho a mano: arte que respira' },
  ],
};
