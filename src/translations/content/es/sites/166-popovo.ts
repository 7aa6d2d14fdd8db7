import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Junto a Popovo los romanos construyeron una fortaleza de torres altas, y el museo de la ciudad empieza por ahí. Se la conoce como Kovachevsko Kale y ha dado monedas, armas, joyas y herramientas de varios siglos. Siguen los trajes de los kapantsi, el grupo tradicional de la comarca, y de los recién llegados, los oficios y unas salas de principios del siglo XX, cuando el ferrocarril cambia la ciudad.',
    workingHours: 'Lun–vie 09:00–18:00, Sáb–dom 10:00–18:00',
    admission: '5,87 leva (3 €) / 3,91 leva (2 €) reducida / menores de 7 años gratis',
    tips: 'Combina el museo con Kovachevsko Kale, a unos 6 km de la ciudad: parte de los muros y las torres está reconstruida. Ven entre semana, que es cuando hay quien te lo cuente.',
  },
  content: {
    heroSubtitle: 'Una fortaleza, un tren y un delantal bordado',
    fullDescription:
      'Popovo debe mucho a una estación, pero su historia no empieza en el andén. En los alrededores los romanos levantaron una fortaleza de torres gruesas, y las mujeres de los kapantsi llevaban delantales en los que casi ningún dibujo se repite. El museo reúne las dos cosas. Al salir entiendes por qué algunas ciudades no vienen en el libro de texto: están demasiado ocupadas viviendo.',
    history: [
      {
        title: 'Torres junto a un viejo camino',
        year: 'Siglo IV',
        text: 'Los romanos construyen una ciudad fortificada donde hoy está Kovachevets. Guardan su camino y sus almacenes. La gente de alrededor trae trigo, y pronto la fortaleza es un sitio donde, además de vigilar, se puede comprar.',
      },
      {
        title: 'Kapantsi y otros vecinos',
        text: 'En estas tierras viven los kapantsi, conocidos por sus trajes de colores y sus propias costumbres. Poco a poco llega gente de la montaña y de otros lugares. En el mercado se regatea en cinco hablas y se llega a un acuerdo en una.',
      },
      {
        title: 'La ciudad se vuelve hacia los raíles',
        text: 'El ferrocarril entre Sofía y Varna pasa por Popovo. Los comerciantes ya no preguntan si el camino está embarrado, sino cuándo pasa el tren. Junto a la vía aparecen almacenes, molinos y restaurantes.',
      },
      {
        title: 'La pala llega a la torre',
        year: 'Siglos XX–XXI',
        text: 'Los arqueólogos estudian Kovachevsko Kale y encuentran monedas, armas, herramientas y joyas. Parte de los muros está reconstruida.',
      },
    ],
    relatedPeople: [
      {
        name: 'Los kapantsi',
        role: 'Gente de las comarcas de Razgrad y Popovo',
        connection:
          'Conservan danzas, bordados y costumbres. Parte de su ropa antigua se puede ver en el museo.',
      },
    ],
    nearbySites: [
      {
        name: 'Los trajes de los kapantsi',
        distance: '0 m',
        description: 'Un dibujo que pide una mirada paciente',
      },
      { name: 'La estación', distance: '800 m', description: 'El sitio del que sale la ciudad nueva' },
    ],
    nearbyAttractions: [
      { name: 'Kovachevsko Kale', distance: '6 km', description: 'Torres reconstruidas en medio del campo' },
      { distance: '46 km', description: 'Una ciudad de piedra y de boyardos' },
      { distance: '57 km', description: 'Pinturas en la roca' },
    ],
    restaurants: [
      {
        name: 'Fonda “Vía cuatro”',
        distance: '400 m',
        description: 'Estofado, guiso de verduras y almuerzo rápido',
      },
      { name: 'Mehana “La torre estornudó”', description: 'Pimientos fritos y crema de queso con yogur' },
      { name: 'Pastelería “Delantal con glaseado”', description: 'Galletas de colores de punta a punta' },
      {
        name: 'Hotel “Traqueteo a lo lejos”',
        distance: '700 m',
        description: 'Buenas ventanas y la estación al lado',
      },
    ],
    mission: {
      title: 'Misión: tren al siglo IV',
      description: 'Encuentra cosas que llegaron sin billete.',
      tasks: [
        { text: 'Encuentra una moneda o una herramienta romana y decide para qué te serviría' },
        { text: 'Fotografía el edificio del museo' },
        { text: 'Elige un bordado de un traje y recuerda tres de sus colores' },
        {
          text: 'Responde: ¿cómo se llama la fortaleza que hay junto a la ciudad?',
          quizQuestion: '¿Cómo se llama la fortaleza romana que hay cerca de Popovo?',
          quizAnswer: 'Kovachevsko Kale',
          quizHint: 'La primera palabra viene de “kovach”, que en búlgaro es herrero.',
        },
      ],
      reward: { badge: 'Dibujo de los kapantsi', title: 'Viajero de Popovo' },
    },
    funFact:
      'La palabra “kale” significa fortaleza en turco. Por eso en Bulgaria hay kales también donde nadie recuerda ni la batalla ni al vencedor.',
    quiz: { answers: ['Ovech', '', '', 'Kaleto'] },
  },
  gallery: [
    { caption: 'Una olla con monedas del museo de Popovo' },
    { caption: 'Un traje de los kapantsi con dibujos que casi no se repiten' },
    { caption: 'Los muros de Kovachevsko Kale, levantados por los romanos' },
  ],
};
