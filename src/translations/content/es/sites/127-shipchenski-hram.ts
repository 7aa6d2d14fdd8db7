import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Las cúpulas doradas de la iglesia de Shipka se ven desde todo el valle de Kazanlak, como velas encendidas en el bosque. Se construye en memoria de los caídos en la guerra ruso-turca y se consagra en 1902. Las campanas se fundieron con los casquillos recogidos en los campos de batalla, y la más pesada pesa casi doce toneladas. En la cripta están los sarcófagos de soldados cuyos nombres figuran también en las paredes.',
    admission: '4 leva (2 €)',
    tips: 'Da la vuelta por fuera: la fachada es distinta por cada lado. El pico con el Monumento a la Libertad está a unos 20 minutos en coche, cuesta arriba.',
  },
  content: {
    heroSubtitle: 'Campanas que un día tronaron',
    fullDescription:
      'En el bosque, sobre la ciudad de Shipka, brillan cinco cúpulas doradas, como si alguien se hubiera dejado allí un cuento. Pero la iglesia de la Natividad no se construyó de adorno. Guarda los nombres de miles de soldados muertos en la guerra ruso-turca y los huesos de parte de ellos. Sus campanas se fundieron con casquillos recogidos en el campo de batalla. Ahora el mismo metal llama a la gente en vez de ahuyentarla.',
    history: [
      {
        title: 'La idea de una madre',
        text: 'Olga Skóbeleva es la madre del célebre general y ayuda a huérfanos y heridos después de la guerra. Propone levantar una iglesia al pie del puerto y reúne donativos. La matan antes de que pueda ver una sola de sus piedras.',
      },
      {
        title: 'Cúpulas de Moscú bajo el Balcán',
        text: 'Para el proyecto de Antoni Tomishko se reúnen artesanos de Bulgaria y de Rusia. Las cúpulas van doradas, y los muros, ceñidos de franjas de colores y arcos, como se construía en Moscú en el siglo XVII.',
      },
      {
        title: 'Voces de casquillos',
        text: 'Tras los combates quedan montañas de metal. Parte de los casquillos se recoge, se refunde y se convierte en campanas. La mayor pesa casi doce toneladas. Cuando suena, se le unen los cristales de todo el pueblo.',
      },
      {
        title: 'Veinticinco años después del combate',
        year: '27 de septiembre de 1902',
        text: 'A la consagración vienen generales, voluntarios búlgaros y viudas de los dos países. Los veteranos suben por el mismo camino por el que un día llevaron agua y proyectiles, solo que ahora van despacio.',
      },
      {
        title: 'El silencio de abajo',
        year: 'Hoy',
        text: 'En la cripta están los sarcófagos de los soldados. En las losas de mármol hay escritos regimientos y nombres. Elige una línea y léela hasta el final, sin saltarte nada.',
      },
    ],
    relatedPeople: [
      {
        name: 'Olga Skóbeleva',
        role: 'Benefactora (1823–1880)',
        connection:
          'Suya es la idea de la iglesia. Muere cerca de Plovdiv mientras ayuda a las víctimas de la guerra.',
      },
      {
        name: 'Nikolái Ignátiev',
        role: 'Diplomático (1832–1908)',
        connection: 'El conde Ignátiev preside el comité que reúne el dinero y lleva la obra hasta el final.',
      },
      {
        name: 'Antoni Tomishko',
        role: 'Arquitecto (1851–1900)',
        connection: 'Proyecta la iglesia al estilo de los antiguos templos rusos.',
      },
    ],
    nearbySites: [
      { name: 'La cripta', distance: '0 m', description: 'Los nombres de los caídos sobre mármol' },
      { name: 'El campanario', description: 'Diecisiete voces, una de ellas muy gorda' },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'La cumbre en la que se decide la batalla' },
      { distance: '15 km', description: 'Una pareja tracia cogida de la mano' },
      { distance: '8 km', description: 'El círculo de hormigón de la cumbre de enfrente' },
    ],
    restaurants: [
      {
        name: 'Fonda “Sopa rosa”',
        distance: '800 m',
        description: 'Sopa de leche y pimientos asados al pie del Balcán',
      },
      {
        name: 'Mehana “La ración número diecisiete”',
        description: 'Cordero asado entero y ensalada para una mesa larga',
      },
      {
        name: 'Pastelería “Cinco cucharitas de oro”',
        description: 'Kadaif (fideos dulces con almíbar) del color de las cúpulas',
      },
      {
        name: 'Casa rural “La campana calla hasta las ocho”',
        distance: '700 m',
        description: 'Un patio con rosas y vistas a la iglesia',
      },
    ],
    mission: {
      title: 'Misión: diecisiete voces',
      description: 'Escucha lo que dice una iglesia hecha con metal de guerra.',
      tasks: [
        { text: 'Busca una losa de mármol y lee en voz alta un nombre' },
        { text: 'Fotografía las cúpulas doradas' },
        {
          text: 'Da la vuelta a la iglesia por fuera y encuentra al menos tres adornos distintos en la fachada',
        },
        {
          text: 'Responde: ¿de qué están fundidas las campanas?',
          quizQuestion: '¿De qué están fundidas las campanas de la iglesia de la Natividad?',
          quizAnswer: 'Casquillos',
          quizHint: 'Son lo que queda de los cartuchos y proyectiles tras una batalla.',
        },
      ],
      reward: { title: 'Guardián de las voces' },
    },
    funFact:
      'La iglesia lleva el nombre de la Navidad porque la última batalla de Shipka se libra en los días navideños de 1877, según el calendario antiguo.',
    quiz: { answers: ['Monedas', '', 'Herraduras', 'Sables'] },
  },
  gallery: [
    { caption: 'Las cúpulas doradas de la iglesia sobre la ciudad de Shipka' },
    { caption: 'Una campana fundida con los casquillos del campo de batalla' },
    { caption: 'Un sarcófago de la cripta donde descansan los soldados' },
    { caption: 'El iconostasio tallado brilla en la penumbra de la iglesia' },
  ],
};
