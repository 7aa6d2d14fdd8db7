import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En las rocas blancas del Rusenski Lom, monjes y pintores dejaron una de las galerías más vivas del siglo XIV. La iglesia de Ivanovo es una cueva natural, a decenas de metros sobre el río, pintada con figuras que se mueven, lloran y se vuelven. El zar Iván Alejandro está entre los donantes. El Patrimonio Mundial la acoge en 1979; las golondrinas, mucho antes.',
    workingHours: 'Abril–noviembre: 09:00–18:00, invierno: cerrado',
    admission: '5 leva (2,50 €)',
    tips: 'A la iglesia se sube por unos escalones en 10 minutos, más o menos. Se entra en grupos pequeños, y en invierno el sendero puede estar cerrado.',
  },
  content: {
    heroSubtitle: 'Una cueva donde los santos corren',
    fullDescription:
      'Las iglesias rupestres de Ivanovo no tienen ni una pared recta, y está claro que a los pintores les gustó. Sus figuras se inclinan, discuten, dan la espalda; una hasta duerme. Las pintó en el siglo XIV gente que había visto lo mejor de su tiempo. La ventana da al Rusenski Lom, abajo se oyen ranas, y el techo es tan bajo que los ángeles te hablan casi al oído.',
    history: [
      {
        title: 'El monje Joaquín busca silencio',
        year: 'Hacia 1220',
        text: 'Con unos pocos discípulos excava una iglesia en la roca, sobre el río. Su fama llega a la capital, y el zar Iván Asen II viene a conocer al ermitaño. Deja oro para que la obra continúe.',
      },
      {
        title: 'De la celda al trono del patriarca',
        text: 'Bulgaria vuelve a tener patriarca, y es el mismo Joaquín. El hombre que eligió la cueva más escondida vive ya en la ciudad más ruidosa del reino.',
      },
      {
        title: 'El pintor que nadie conoce',
        year: 'Siglo XIV',
        text: 'Un pintor desconocido decora la iglesia de la Virgen. Le gustan la arquitectura, el movimiento y los sentimientos fuertes. En la pared está también el donante, Iván Alejandro, que ofrece la iglesia con las dos manos.',
      },
      {
        title: 'La roca olvida a la gente',
        year: 'Siglos XV–XVIII',
        text: 'Las celdas se van vaciando una a una. Los terremotos arrancan pedazos enteros de la orilla y se llevan escaleras y paredes. Se salva aquello a lo que cuesta llegar.',
      },
      {
        title: 'Dirección mundial',
        text: 'Las pinturas entran en la lista de la UNESCO. Los restauradores empiezan una larga batalla contra la humedad, las grietas y las inscripciones de visitantes que no cayeron en traer un cuaderno.',
      },
    ],
    relatedPeople: [
      {
        name: 'El patriarca Joaquín I',
        role: 'Clérigo (murió en 1246)',
        connection:
          'Funda aquí un monasterio rupestre y más tarde es el primer patriarca de Tarnovo tras la restauración del patriarcado.',
      },
      {
        name: 'El zar Iván Alejandro',
        role: 'Soberano (reina de 1331 a 1371)',
        connection: 'Su retrato de donante está en la iglesia cuyas pinturas protege hoy el mundo entero.',
      },
    ],
    nearbySites: [
      {
        name: 'La iglesia de la Virgen',
        distance: '0 m',
        description: 'Pinturas sobre paredes sin esquinas',
      },
      {
        name: 'Las curvas del Rusenski Lom',
        distance: '200 m',
        description: 'El río rodea las rocas sin discutir',
      },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Monjes que aún viven en la roca' },
      { description: 'Una torre y calles sobre el cañón' },
    ],
    restaurants: [
      {
        name: 'Mehana “El techo es bajo”',
        distance: '3 km',
        description: 'Sopa de cordero y ensalada verde',
      },
      { name: 'Fonda “El Lom hace una curva”', description: 'Pescado a la sartén y salsa de pimientos' },
      {
        name: 'Café “Una golondrina bajo la bóveda”',
        description: 'Ayran (yogur batido con agua), agua y sitio para las piernas',
      },
      { name: 'Casa rural “Caliza y almohada”', description: 'Patio con albaricoqueros y ranas a coro' },
    ],
    mission: {
      title: 'Misión: un ángel al alcance de la mano',
      description: 'Mira de cerca, respira suave y no toques nada.',
      tasks: [
        { text: 'Sube las escaleras y escucha cuándo el río se vuelve más callado que los pájaros' },
        { text: 'Fotografía por fuera las rocas con los huecos' },
        { text: 'Busca una pintura en la que alguien tenga prisa y enseña su postura' },
        {
          text: 'Responde: ¿qué río corre bajo las iglesias?',
          quizQuestion: '¿Cómo se llama el río que corre bajo las iglesias rupestres de Ivanovo?',
          quizAnswer: 'El Rusenski Lom',
          quizHint: 'Empieza por el nombre de la ciudad más grande de los alrededores.',
        },
      ],
      reward: { badge: 'Luz en la roca', title: 'Discípulo de Joaquín' },
    },
    funFact:
      'En una de las escenas el apóstol Pedro niega a su maestro y luego llora. Por figuras tan vivas como esas, los estudiosos creen que el pintor conocía el arte más nuevo de Constantinopla.',
    quiz: { answers: ['El Yantra', '', 'El Osam', 'El Danubio'] },
  },
  gallery: [
    { caption: 'Las iglesias rupestres de Ivanovo sobre el Rusenski Lom' },
    { caption: 'Una escena del Evangelio pintada sobre la roca desigual' },
    { caption: 'Nenúfares en las curvas tranquilas bajo las celdas de la roca' },
  ],
};
