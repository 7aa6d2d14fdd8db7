import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Varosha es el antiguo barrio búlgaro de Blagoevgrad, con empedrado, galerías de madera y patios tranquilos junto al río Bistritsa. En el centro está la iglesia de la Presentación de la Virgen, de 1844, con su fachada de colores y su iconostasio tallado. Alrededor, las casas del Renacimiento nacional se aprietan como en una foto de familia y hoy dan techo a colecciones y talleres.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'La ciudad vieja, a espaldas de la nueva',
    fullDescription:
      'Cruzas un puente, doblas la esquina y el ruido de Blagoevgrad se convierte de pronto en el hilo de agua de una fuente. Varosha es el viejo barrio búlgaro: paredes blancas, pisos que asoman sobre la calle y puertas tras las que alguien puede estar afilando, pintando o simplemente tomando café.',
    history: [
      {
        title: 'Un barrio con puertecitas secretas',
        text: 'Los artesanos búlgaros se instalan unos cerca de otros a orillas del Bistritsa. Los patios tienen puertas pequeñas que dan a los vecinos. En los malos momentos son una salida; los domingos, el camino más corto a la mermelada.',
      },
      {
        title: 'La iglesia del vestido de colores',
        text: 'La iglesia de la Presentación de la Virgen recibe una fachada pintada como pocas. Dentro te espera una talla en la que trabajan las mejores manos de la comarca. Los niños encuentran primero los pájaros pintados.',
      },
      {
        title: 'El muchacho de Varosha',
        text: 'Georgi Izmirliev deja la escuela militar y se marcha al Levantamiento de Abril. Lo apresan y lo condenan a muerte en Gorna Oryahovitsa. En su casa natal se sigue hablando de él.',
      },
      {
        title: 'Las puertas que se salvaron',
        text: 'Alrededor de Varosha crecen edificios altos, pero las casas viejas se restauran y se reúnen en un conjunto. A veces lo mejor que puede hacer una ciudad es no tocar.',
      },
      {
        title: 'Pintores en el vecindario',
        year: 'Hoy',
        text: 'En las casas hay galerías, colecciones y pequeños talleres. Por la noche las farolas colorean las paredes blancas, y los estudiantes de toda la ciudad demuestran que un barrio antiguo también puede trasnochar.',
      },
    ],
    relatedPeople: [
      {
        name: 'Georgi Izmirliev, el Macedonio',
        role: 'Revolucionario (1851–1876)',
        connection:
          'Nace en Varosha. Participa en la preparación del Levantamiento de Abril en la comarca de Tarnovo.',
      },
    ],
    nearbySites: [
      {
        name: 'La iglesia de la Presentación de la Virgen',
        distance: '50 m',
        description: 'Una fachada pintada como una fiesta',
      },
      { name: 'La casa de Georgi Izmirliev', distance: '100 m', description: 'La infancia de un insurrecto' },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'Objetos de todo el valle' },
      { distance: '12 km', description: 'Torres que construyó la lluvia' },
      { distance: '31 km', description: 'Arcos, pinturas murales y montaña' },
    ],
    restaurants: [
      { name: 'Mehana “El empedrado tiene dientes”', description: 'Pimientos fritos y queso de la casa' },
      { name: 'Fonda “La vecina se asoma”', description: 'Lo que hayan cocinado hoy' },
      { name: 'Café “El patio de los tres gatos”', description: 'Café bajo la parra' },
      {
        name: 'Casa rural “La puertecita de la mermelada”',
        description: 'Galería de madera y mantel blanco',
      },
    ],
    mission: {
      title: 'Misión: por las puertecitas de Varosha',
      description: 'Monta el barrio con puertas, ventanas y colores.',
      tasks: [
        { text: 'Busca tres puertas de madera distintas y elige la que parezca más vieja' },
        { text: 'Fotografía una casa antigua de Varosha' },
        { text: 'Encuentra una flor o un pájaro pintados en la fachada de la iglesia' },
        {
          text: 'Responde: ¿de dónde viene la palabra “varosha”?',
          quizQuestion:
            '¿De qué lengua sale la palabra “varosha”, con la que se llama a los barrios viejos de las ciudades?',
          quizAnswer: 'Del húngaro',
          quizHint: 'La capital de ese país es Budapest.',
        },
      ],
      reward: { badge: 'Puertecita al pasado', title: 'Vecindad de Varosha' },
    },
    funFact:
      'En Varosha nace Georgi Izmirliev, el Macedonio. Con veinticinco años ya está entre los jefes del Levantamiento de Abril en la comarca de Tarnovo.',
    quiz: { answers: ['Del francés', '', 'Del italiano', 'Del árabe'] },
  },
  gallery: [
    { caption: 'La iglesia de colores en el corazón del viejo barrio de Varosha' },
    { caption: 'La puerta de un patio donde no entra el ruido de la ciudad' },
    { caption: 'Talla, oro e iconos en la iglesia de la Presentación de la Virgen' },
  ],
};
