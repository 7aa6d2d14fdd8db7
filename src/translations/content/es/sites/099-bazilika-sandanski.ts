import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Debajo del Sandanski actual hay una ciudad antigua con obispo, columnatas y suelos de mosaico. La basílica episcopal se construye y se reforma entre los siglos IV y VI: un patio con fuente, columnas de mármol y, bajo los pies, alfombras de piedra con pájaros, trenzas y cruces. Todo está en el centro de la ciudad, entre bloques de pisos, y por eso mismo sorprende.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Mosaicos entre los bloques de hoy',
    fullDescription:
      'Las columnas están en el centro de Sandanski, y en los balcones de al lado se secan toallas. Así es una ciudad que nunca se ha ido. La basílica episcopal es de cuando el cristianismo ya construye sin miedo: un patio ancho, mármol, agua y un suelo que se cruza como un jardín.',
    history: [
      {
        title: 'Una gran ciudad junto al Struma',
        year: 'Siglos IV–V',
        text: 'La ciudad antigua de aquí se llamaba probablemente Parthicópolis. Tiene fuentes termales, comerciantes y cristianos suficientes para llenar varias iglesias. El obispo vive junto a la más imponente de ellas.',
      },
      {
        title: 'Un patio como preludio',
        year: 'Siglos V–VI',
        text: 'Antes de entrar en el templo, la gente pasa por un patio con columnas. El agua murmura, el viajero se lava y se quita parte del día de los hombros. El lugar todavía hace que los grupos ruidosos hablen más bajo.',
      },
      {
        title: 'Un jardín bajo los pies',
        text: 'Los mosaístas colocan piedrecitas en forma de cruces, círculos, plantas y pájaros. Los colores son mejores que los de muchas alfombras. Basta alejarse unos pasos y los trocitos se vuelven imagen.',
      },
      {
        title: 'La ciudad calla',
        year: 'Finales del siglo VI',
        text: 'Los ataques y la destrucción ponen fin a la gran vida antigua. La gente vuelve a usar las piedras, y sobre la iglesia se amontonan tierra y casas nuevas. Los mosaicos se quedan abajo, como una carta sin destinatario.',
      },
      {
        title: 'Trabajo de cepillito',
        text: 'Los arqueólogos empiezan a sacar a la luz el conjunto en medio de una ciudad viva. Cada calle esconde algo debajo. Aquí, cavar para una tubería es a veces un trabajo muy lento.',
      },
    ],
    relatedPeople: [
      {
        name: 'Los santos médicos Cosme y Damián',
        role: 'Médicos y santos (s. III–IV)',
        connection:
          'Se los venera como sanadores que no cobraban. Por eso la ciudad llevó mucho tiempo el nombre de Sveti Vrach, el Santo Médico.',
      },
    ],
    nearbySites: [
      {
        name: 'El patio de las columnas',
        distance: '50 m',
        description: 'Cuenta las bases que siguen en pie',
      },
      { name: 'El suelo de mosaico', description: 'Busca un pájaro entre las piedrecitas' },
    ],
    nearbyAttractions: [
      { description: 'Espartaco y otro mosaico' },
      { distance: '14 km', description: 'Una ciudad que ha encogido' },
      { distance: '16 km', description: 'Tierra caliente como el té' },
    ],
    restaurants: [
      { name: 'Restaurante “La tesela encajó”', description: 'Ensalada de cinco colores' },
      { name: 'Pastelería “Cruz de canela”', description: 'Bizcocho, no piedra antigua' },
      { name: 'Café “El balcón del obispo”', description: 'Café con vistas al centro' },
      {
        name: 'Hotel “El sueño mineral”',
        distance: '600 m',
        description: 'Agua caliente y habitaciones tranquilas',
      },
    ],
    mission: {
      title: 'Misión: un jardín de piedrecitas',
      description: 'Encuentra la ciudad antigua entre los balcones de hoy.',
      tasks: [
        { text: 'Encuentra la base de una columna y adivina cómo era de gruesa' },
        { text: 'Fotografía las columnas o los mosaicos de la basílica' },
        { text: 'Elige una forma del mosaico y dibújala en el aire con el dedo' },
        {
          text: 'Responde: ¿de qué se hace un mosaico?',
          quizQuestion: '¿De qué están hechas las imágenes de colores del suelo de la basílica?',
          quizAnswer: 'Piedrecitas',
          quizHint: 'Son pequeñas, duras y se meten en los zapatos.',
        },
      ],
      reward: { badge: 'Tesela de color', title: 'Invitado del obispo' },
    },
    funFact:
      'Las fuentes termales de Sandanski atraen a los enfermos ya en la Antigüedad. Sveti Vrach, el Santo Médico, el antiguo nombre de la ciudad, recuerda a dos médicos que no cobraban.',
    quiz: { answers: ['Cuentas de cristal', 'Conchas marinas', '', 'Placas de barro'] },
  },
  gallery: [
    { caption: 'La basílica paleocristiana de Sandanski' },
    { caption: 'Columnas entre las que los antiguos entraban a rezar' },
    { caption: 'Un mosaico con pájaros, como los que adornan las primeras iglesias' },
  ],
};
