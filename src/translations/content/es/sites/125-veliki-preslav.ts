import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El zar Simeón traslada la capital a Veliki Preslav y se propone hacer sombra a Constantinopla. Los palacios se visten de mármol y cerámica pintada, y los hombres de letras escriben aquí con el alfabeto que aún hoy usan los búlgaros. Entre el verde se distinguen puertas, muros, calles e iglesias, y en el museo brillan las joyas de oro de una mujer de la corte.',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'La ciudad donde las letras son reyes',
    fullDescription:
      'Veliki Preslav se construye para dejar pasmados a los invitados. El forastero cruza una puerta tras otra, ve mármol, oro y cerámica pintada y, al final, al zar con collar y cinturón de oro. Pero la mayor riqueza está en las mesas de los hombres de letras. Aquí se traduce, se discute y se compone en búlgaro antiguo. De los muros de piedra queda poco; con aquellas letras se sigue escribiendo.',
    history: [
      {
        title: 'Zar nuevo, capital nueva',
        text: 'El joven Simeón sube al trono, y la capital se traslada de Pliska. Ha estudiado en Constantinopla, conoce los libros griegos y se enfada con razón porque los bizantinos suben los impuestos a los comerciantes búlgaros.',
      },
      {
        title: 'Una ciudad con andamios',
        year: 'Siglo X',
        text: 'Los canteros usan caliza blanca, y los alfareros cubren las paredes de placas de colores. Por debajo de todo va la red de agua. Quien viene de provincias se marcha con la boca abierta y cuenta en el pueblo que ha visto un milagro.',
      },
      {
        text: 'Los hombres de letras traducen del griego y escriben obras propias: sobre cómo está hecho el mundo, sobre las letras, sobre cómo se compone un buen verso. El nombre de “Siglo de Oro” llega más tarde, pero el trabajo se hace entonces, a la luz de una vela.',
      },
      {
        title: 'El emperador ante las murallas',
        text: 'Juan Tzimisces asedia Preslav, y el palacio arde. El zar Boris II y su familia caen prisioneros, y la corona se la llevan a Constantinopla. La que fue capital se gobierna ya desde lejos.',
      },
      {
        title: 'Oro entre las viñas',
        text: 'Durante el trabajo en una viña cercana a Preslav brilla algo de oro. Una tras otra salen joyas con esmalte, tan finas que los orfebres de hoy las miran con lupa. Alguien las enterró a toda prisa y nunca volvió.',
      },
    ],
    relatedPeople: [
      {
        role: 'Soberano de Bulgaria (864–927)',
        connection:
          'Hace de Preslav su capital y, entre campaña y campaña, escribe, traduce y encarga libros.',
      },
      {
        role: 'Escritor (s. IX–X)',
        connection:
          'Describe en el “Hexamerón” cómo se queda mudo el campesino ante los palacios de Preslav.',
      },
      {
        name: 'Constantino de Preslav',
        role: 'Escritor y obispo (s. IX–X)',
        connection:
          'Es el autor de la “Oración alfabética”, en la que cada línea empieza por la letra siguiente.',
      },
    ],
    nearbySites: [
      {
        name: 'El museo arqueológico',
        distance: '1 km',
        description: 'Un tesoro de oro y un icono de cerámica',
      },
      { distance: '650 m', description: 'Un círculo de columnas en el que entra el sol entero' },
    ],
    nearbyAttractions: [
      { distance: '38 km', description: 'El jinete de la roca con el que empieza el Estado' },
      { distance: '50 km', description: 'La capital anterior, en medio del campo' },
      {
        name: 'Patleyna',
        distance: '3 km',
        description: 'Un bosque y un monasterio donde se pintaba sobre barro',
      },
    ],
    restaurants: [
      {
        name: 'Fonda “Alfabeto con queso”',
        description: 'Asado de cordero por la A, banitsa (hojaldre de queso) por la B y así sucesivamente',
      },
      {
        name: 'Mehana “Azulejo del zar”',
        distance: '2 km',
        description: 'Asado en barro y salsa casera de pimientos',
      },
      { name: 'Pastelería “Letra de azúcar”', description: 'Galletas que se leen' },
      {
        name: 'Hotel “El escriba aún no duerme”',
        distance: '1,5 km',
        description: 'Lámparas de mesa y almohadas blandas',
      },
    ],
    mission: {
      title: 'Misión: el alfabeto del zar',
      description: 'Encuentra lo que queda de la ciudad y lo que queda de sus libros.',
      tasks: [
        { text: 'Cruza una de las puertas de la muralla de la Ciudad Interior' },
        { text: 'Fotografía un muro o una puerta de la capital' },
        { text: 'Inventa una frase con palabras que empiecen por A, B, C y D, justo en ese orden' },
        {
          text: 'Responde: ¿qué zar hace de Preslav la capital de los libros?',
          quizQuestion: '¿Qué zar búlgaro reina en el Siglo de Oro?',
          quizAnswer: 'Simeón',
          quizHint: 'Los bizantinos le dan estudios en Constantinopla y luego se arrepienten.',
        },
      ],
      reward: { badge: 'Siglo de Oro', title: 'Gente de letras de Simeón' },
    },
    funFact:
      'El famoso icono de san Teodoro está compuesto de una veintena de placas de barro. Su cara es un rompecabezas de más de mil años.',
    quiz: { answers: ['Kaloyan', 'Samuel', 'Iván Shishman'] },
  },
  gallery: [
    { caption: 'Una puerta de piedra y columnas de la capital del zar Simeón' },
    { caption: 'Una joya de oro como las que una viña esconde durante siglos' },
    { caption: 'Un libro del Siglo de Oro, escrito a la luz de una vela' },
    { caption: 'El rostro de un santo: con imágenes así deja Preslav pasmados a sus huéspedes' },
  ],
};
