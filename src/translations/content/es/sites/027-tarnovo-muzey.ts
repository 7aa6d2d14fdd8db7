import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Aquí la vieja Tarnovgrad se cuenta con las cosas de la gente que vivió en ella. Cuencos de barro con pájaros pintados, anillos con sello, monedas de los Asen y trozos de pintura de iglesias desaparecidas devuelven el bullicio de la capital mejor que cualquier fecha. La historia arranca en la prehistoria y pasa por la romana Nicópolis ad Istrum hasta llegar a los zares, los monjes y los artesanos de las dos colinas del Yantra.',
    workingHours: '10:00–18:00 (mar–dom)',
    admission: '6 leva (3 €), 2 leva (1 €) escolares',
    tips: 'Visita el museo antes que Tsarevets y la fortaleza te parecerá habitada. Al lado está también el edificio de la Asamblea Constituyente.',
  },
  content: {
    heroSubtitle: 'La capital, reunida en vitrinas',
    fullDescription:
      'Las fortalezas enseñan dónde vivían los zares; el museo, qué llevaban en los bolsillos. Entre los hallazgos hay llaves, dados, peines, cucharas y un cuenco con un pájaro pintado que lleva setecientos años mirando con cara de ofendido. Tras una hora aquí, el nombre de Tarnovgrad deja de ser una lección y se convierte en una dirección.',
    history: [
      {
        title: 'El oro de Hotnitsa',
        year: 'V milenio a. C.',
        text: 'Cerca de aquí, en el pueblo de Hotnitsa, los arqueólogos descubren espirales y plaquitas de oro casi tan antiguas como las de Varna. Su dueño vivía en una casa de barro y ramas, pero tenía buen gusto.',
      },
      {
        title: 'Trajano lo celebra con una ciudad',
        year: 'Siglo II',
        text: 'Tras vencer a los dacios, el emperador Trajano funda Nicópolis ad Istrum. Las calles son rectas, el teatro es de piedra y las estatuas llevan unos rizos primorosos. Muchos hallazgos de allí están aquí.',
      },
      {
        title: 'Una capital de artesanos',
        year: 'Siglos XII–XIV',
        text: 'Los alfareros de Tarnovo pintan pájaros, flores y fieras fantásticas bajo un vidriado brillante. Herreros, orfebres y hombres de letras tienen trabajo para todo el imperio, y los comerciantes traen monedas de media Europa.',
      },
      {
        title: 'El preso sin nombre',
        year: 'Finales de 1872',
        text: 'Los gendarmes otomanos llevan a Tarnovo a un hombre capturado cerca de Kakrina. Solo aquí se dan cuenta de que es Vasil Levski, al que buscan desde hace años. De aquí sale el Apóstol hacia Sofía en su último viaje.',
      },
      {
        title: 'El anillo habla',
        text: 'Junto a la iglesia de los Cuarenta Mártires aparece la tumba de un hombre alto con un anillo de oro. En él hay una inscripción: “Anillo de Kaloyan”. Si es el del propio zar lo discuten los historiadores hasta hoy.',
      },
    ],
    relatedPeople: [
      {
        role: 'Soberano de Bulgaria (1197–1207)',
        connection: 'A él le atribuyen el pesado anillo de oro con sello que se encontró en la ciudad.',
      },
      {
        name: 'El emperador Trajano',
        role: 'Soberano de Roma (98–117)',
        connection: 'Funda Nicópolis ad Istrum, de donde vienen muchas de las piezas romanas.',
      },
    ],
    nearbySites: [
      { name: 'La cerámica esgrafiada', distance: '0 m', description: 'Busca el pájaro ofendido' },
      {
        name: 'La calle de los artesanos, Samovodska Charshia',
        distance: '700 m',
        description: 'Oficios bajo viejos miradores',
      },
    ],
    nearbyAttractions: [
      { distance: '100 m', description: 'La sala de la primera Constitución búlgara' },
      { distance: '1 km', description: 'Columnas de piedra con palabras de zares' },
      { distance: '1,1 km', description: 'Ahora ya sabes quién vivía arriba' },
    ],
    restaurants: [
      { name: 'Mehana “La vitrina come musaca”', description: 'Guisos caseros cerca del museo' },
      { name: 'Café “El anillo del azucarero”', description: 'Café con sello' },
      { name: 'Pastelería “El pájaro vidriado”', description: 'Tartas pequeñas, adorno de artista' },
      {
        name: 'Hotel “Los Asen, tercer piso”',
        distance: '400 m',
        description: 'Vistas a las casas empinadas',
      },
    ],
    mission: {
      title: 'Misión: dirección, Tarnovgrad',
      description: 'Conoce la ciudad por las cosas que su gente tuvo en la mano.',
      tasks: [
        { text: 'Encuentra una vasija con un animal pintado y adivina cuál es' },
        { text: 'Fotografía la entrada del museo' },
        { text: 'Encuentra un objeto como alguno que tengas en casa' },
        {
          text: 'Responde: ¿de qué metal es el anillo de Kaloyan?',
          quizQuestion: '¿De qué metal es el famoso anillo de Kaloyan?',
          quizAnswer: 'Oro',
          quizHint: 'Reluce y no se oxida.',
        },
      ],
      reward: { badge: 'Sello del zar', title: 'Ciudadano de Tarnovgrad' },
    },
    funFact:
      'El anillo de Kaloyan pesa más de sesenta gramos, como un huevo de gallina. Está visto que sellar cartas era también un ejercicio físico.',
    quiz: { answers: ['Plata', 'Bronce', '', 'Hierro'] },
  },
  gallery: [
    { caption: 'El anillo de oro con el nombre de Kaloyan' },
    { caption: 'Una jarra vidriada de los alfareros de la capital, Tarnovo' },
    { caption: 'Columnas de Nicópolis ad Istrum, la ciudad de Trajano' },
  ],
};
