import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Tumbas, santuarios y ciudades de roca de más de dos milenios. Los tracios no dejan libros: hablan la piedra y el oro.',
  outcome: 'Desbloquea artefactos tracios',
  stages: [
    {
      title: 'La tumba de Kazanlak',
      subtitle: 'Pinturas murales de finales del s. IV a.C.',
      description:
        'En una pequeña sala redonda un hombre y una mujer se cogen de la mano en un banquete de despedida, y sobre ellos vuelan unos carros. Los colores tienen veintitrés siglos. El original se guarda con rigor, y los visitantes entran en una copia exacta.',
      keyFacts: [
        'La descubren por casualidad unos soldados en 1944',
        'Está en la lista de la UNESCO desde 1979',
        'La sala redonda mide poco más de tres metros de alto',
        'En el valle de Kazanlak hay más de mil túmulos tracios',
      ],
      interactiveIdeas: ['Mira la cúpula en 3D', 'Escucha el galope de los carros'],
    },
    {
      title: 'Perperikon — la ciudad de los dioses',
      subtitle: 'La ciudad tallada en la roca',
      description:
        'En Perperikon la roca es muralla, escalera y trono. Muchos buscan aquí el famoso santuario de Dioniso, donde los sacerdotes echaban vino al fuego y leían el futuro en la altura de la llama.',
      keyFacts: [
        'Según los autores antiguos, también Alejandro Magno recibe una profecía',
        'Entre los hallazgos hay altares y aljibes de piedra',
        'Las excavaciones van unidas al nombre del profesor Nikolay Ovcharov',
        'Más tarde hay en el mismo sitio una iglesia y una fortaleza',
      ],
      interactiveIdeas: ['Echa vino al fuego y lee la señal'],
    },
    {
      title: 'Tatul — el templo de Orfeo',
      subtitle: 'Una tumba a cielo abierto',
      description:
        'En lo alto de la roca hay tallado un sarcófago que mira al amanecer. Dicen que aquí yace Orfeo. No hay pruebas, pero si te pones junto a la piedra a primera hora entiendes por qué la leyenda eligió precisamente este sitio.',
      keyFacts: [
        'El santuario está junto al pueblo de Tatul',
        'En la roca hay escalones, nichos y canales',
        'En época helenística lo rodean recios muros',
        'Los hallazgos más antiguos llegan a la Edad del Bronce',
      ],
      interactiveIdeas: ['La canción de Orfeo al amanecer'],
    },
    {
      title: 'Belintash — el mapa de las estrellas',
      subtitle: 'Señales en una meseta de piedra',
      description:
        'Belintash es una roca llana sobre el abismo, sembrada de hoyos, canales y círculos. Algunos ven en ellos un mapa de las estrellas; otros, recipientes para líquidos de ofrenda. Nadie ha encontrado la clave, así que cada visitante tiene derecho a su propia teoría.',
      keyFacts: [
        'La meseta mide unos trescientos metros de largo',
        'Está a más de 1.200 m de altitud',
        'Se relaciona con el dios tracio Sabacio',
        'Arriba se llega por un sendero de bosque y una escalera de metal',
      ],
      interactiveIdeas: ['AR: los hoyos y las estrellas sobre ellos'],
    },
    {
      title: 'La tumba tracia de Strelcha',
      subtitle: 's. V–IV a.C.',
      description:
        'Cuando cerca de Strelcha entierran a un soberano tracio, por el mar ya van y vienen barcos griegos. Por eso el rastro te lleva a Varna, a los hallazgos tracios y al tesoro de oro más antiguo del mundo.',
      keyFacts: [
        'El oro de la necrópolis de Varna tiene más de seis mil años',
        'La necrópolis se descubre por casualidad en 1972',
        'El túmulo tracio de Strelcha se llama Zhaba, “Rana”',
        'El museo está en un antiguo instituto femenino',
      ],
      interactiveIdeas: ['El oro de Varna en 3D'],
    },
    {
      subtitle: 'S. II — La Tracia romana',
      description:
        'Las gradas de mármol miran al Ródope, y en casi diecinueve siglos nadie ha inventado un decorado mejor. Hoy aquí se cantan óperas, y en los asientos aún se leen los nombres de los barrios de la ciudad.',
      keyFacts: [
        'En el teatro caben varios miles de espectadores',
        'Se descubre bajo los escombros en el siglo pasado',
        'Las inscripciones enseñan quién se sentaba dónde',
      ],
    },
    {
      subtitle: 'S. IV–VI',
      description:
        'En medio de la ciudad actual están los mosaicos de un templo episcopal de cuando el cristianismo acaba de salir a la luz. Los dioses antiguos aún no se han olvidado, y por el suelo ya se pasean pájaros de piedrecitas de colores.',
      keyFacts: [
        'Los mosaicos llevan figuras geométricas, pájaros y plantas',
        'La ciudad antigua de aquí se identifica con Parthicópolis',
      ],
    },
    {
      subtitle: 'Hallazgos tracios',
      description:
        'El museo enseña quién vivió a orillas del Struma antes que nosotros: tracios, griegos, romanos. Lo más cercano son las lápidas: familias esculpidas codo con codo, con sus nombres, para que las saludes.',
      keyFacts: [
        'Entre las piezas hay placas votivas del Jinete Tracio',
        'Parte de los mosaicos se ve en el mismo sitio donde aparecieron',
      ],
    },
    {
      title: 'Antigua tumba de cúpula — Pomorie',
      subtitle: 'S. II–III',
      description:
        'Por fuera es un simple túmulo, pero dentro un largo pasillo sale a una sala redonda con una columna como una enorme seta de piedra. La columna es hueca, la bóveda se dobla hacia ella, y en los Balcanes no hay otra tumba igual.',
      keyFacts: [
        'El pasillo mide unos veintidós metros',
        'La sala tiene nichos para urnas',
        'Se construyó de piedra y ladrillo al modo romano',
      ],
    },
  ],
};
