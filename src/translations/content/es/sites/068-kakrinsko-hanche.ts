import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En la pequeña posada de Kakrina, a finales de diciembre de 1872, los gendarmes otomanos detienen a Vasil Levski. Pasa aquí la noche, de camino desde Lovech, y al amanecer la casa está rodeada. La posada se ha vuelto a levantar sobre los viejos cimientos, con sus techos bajos y su hogar, y al lado hay un monumento. Si hubo un traidor y quién fue, los historiadores lo discuten todavía.',
    admission: '3–4 leva (1,50–2 €) / visita guiada 10 leva (5 €)',
    tips: 'Ponte en el umbral y mira hacia la cerca: por allí intentó escapar. Kakrina está a unos 20 minutos en coche de Lovech; combínala con el museo de Levski.',
  },
  content: {
    heroSubtitle: 'El invierno en que se cerró la puerta',
    fullDescription:
      'Una casita de techo bajo se alza junto a la carretera, en el pueblo de Kakrina. Una mañana de invierno de 1872 la rodean los gendarmes otomanos, y para Vasil Levski la libertad termina a pocos pasos de la puerta. Quién delató su camino se discute aún, así que entra sin prisa por señalar un culpable. Mira el hogar, el umbral bajo y el campo de fuera. Notarás qué poco le faltó.',
    history: [
      {
        title: 'El comité se queda sin guardián',
        year: 'Otoño de 1872',
        text: 'Tras el asalto a un correo otomano cerca de Arabakonak, las autoridades detienen a decenas de personas. Algunas hablan. Levski recibe cartas en las que le piden que empiece el levantamiento de inmediato. Se niega, porque la gente aún no está preparada, y parte a salvar los documentos.',
      },
      {
        title: 'Una noche en la posada',
        year: '26 de diciembre de 1872',
        text: 'Con un compañero de viaje, Levski sale de Lovech hacia Tarnovo. En la albarda del caballo va cosido el archivo del comité. Por la noche se detiene en casa de uno de los suyos. La posada está cerca del camino, pero también del bosque. Nadie sabe que al amanecer el patio estará lleno de guardias.',
      },
      {
        title: 'La cerca',
        year: '27 de diciembre de 1872',
        text: 'Al amanecer la posada está rodeada. Levski dispara y echa a correr. Cuentan que lo detuvo la cerca. Lo golpean en la cabeza y lo atan. Los gendarmes llevan una descripción, pero aún se preguntan quién es ese hombre y adónde hay que llevarlo.',
      },
      {
        title: 'El último camino',
        year: 'Enero–febrero de 1873',
        text: 'Lo llevan a Tarnovo y después a Sofía, donde responde a los jueces con calma y carga con toda la culpa. Lo ahorcan en las afueras de la ciudad. El Apóstol no tiene una tumba a la que ir.',
      },
      {
        title: 'Una casa para recordar',
        text: 'La posada se ha levantado de nuevo sobre los viejos cimientos, para que las habitaciones estén en su sitio. Al lado hay un monumento. Quien viene aquí suele quedarse más de lo que pensaba y habla en voz baja.',
      },
    ],
    relatedPeople: [
      {
        role: 'Apóstol de la libertad (1837–1873)',
        connection: 'En la posada pasa su última noche en libertad.',
      },
      {
        name: 'Hristo Tsonev, el Latino',
        role: 'Posadero y compañero de lucha',
        connection: 'Lleva la posada y acoge al Apóstol. Lo detienen con él.',
      },
      {
        name: 'Nikola Tsvyatkov',
        role: 'Correo del comité',
        connection: 'Viaja con Levski desde Lovech y lo apresan en el mismo lugar.',
      },
    ],
    nearbySites: [
      {
        name: 'El hogar',
        distance: '0 m',
        description: 'El cuarto en el que los huéspedes esperaban la mañana',
      },
      {
        name: 'El monumento del patio',
        distance: '50 m',
        description: 'Una figura de piedra y muchas flores frescas',
      },
    ],
    nearbyAttractions: [
      { distance: '19 km', description: 'Objetos y cartas del Apóstol, en Lovech' },
      { distance: '16 km', description: 'Ventanas de roca que dan al cielo' },
      { distance: '23 km', description: 'Cascadas verdeazules en medio del bosque' },
    ],
    restaurants: [
      {
        name: 'Fonda “El hogar callado”',
        distance: '1,5 km',
        description: 'Sopa y pan casero para viajeros',
      },
      { name: 'Salón de té “El viejo camino”', description: 'Tila y una ventana al campo' },
      {
        name: 'Casa rural “Senda nevada”',
        distance: '2 km',
        description: 'Cuatro habitaciones y mucho silencio',
      },
      {
        name: 'Hotel “La ventana de la mañana”',
        distance: '17 km',
        description: 'Un hotel tranquilo en Lovech, cerca del río',
      },
    ],
    mission: {
      title: 'Misión: la noche antes de la mañana',
      description: 'Recorre los últimos pasos de Levski en libertad.',
      tasks: [
        { text: 'Entra en la posada y busca el lugar del hogar' },
        { text: 'Fotografía la posada por fuera' },
        { text: 'Ponte junto a la cerca por la que Levski intentó escapar y guarda un minuto de silencio' },
        {
          text: 'Responde: ¿en qué mes apresan a Levski?',
          quizQuestion: '¿En qué mes apresan a Levski en la posada de Kakrina?',
          quizAnswer: 'Diciembre',
          quizHint: 'El último del año.',
        },
      ],
      reward: { title: 'Compañía silenciosa' },
    },
    funFact:
      'El convoy sale hacia Tarnovo sin saber a quién lleva. Para los guardias es solo un desconocido herido, y hasta llegar a la ciudad no comprenden que han atrapado al Apóstol.',
    quiz: { answers: ['', 'Julio', 'Octubre', 'Marzo'] },
  },
  gallery: [
    { caption: 'La posada de Kakrina en una noche de invierno' },
    { caption: 'Un hogar junto al que se detiene un viajero cansado' },
    { caption: 'Un árbol desnudo junto al camino, vacío al amanecer' },
  ],
};
