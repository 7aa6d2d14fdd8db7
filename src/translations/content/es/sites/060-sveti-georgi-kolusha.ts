import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'San Jorge, en el barrio de Kolusha, se construyó hace unos mil años y es la iglesia más antigua de Kyustendil. La cúpula es pequeña, los muros son de ladrillo y piedra, y bajo las pinturas del Renacimiento nacional quedan otras mucho más antiguas. La tradición dice que aquí está enterrado el zar Miguel Shishman, caído en la batalla de Velbazhd en 1330. Su patio es uno de los lugares más tranquilos de la ciudad.',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'El vecino milenario de Kolusha',
    fullDescription:
      'En el barrio de Kolusha, entre patios con cerezos y coches aparcados, hay una iglesia de unos mil años. San Jorge es baja y redondeada, con bóvedas cruzadas y ladrillos que cambian de color después de la lluvia. Sus pinturas más antiguas están tan pálidas que hay que esperarlas un poco. Dentro no caben más de una veintena de personas. Justo las que hacen falta para oír suspirar a una.',
    history: [
      {
        title: 'Una iglesia junto a las aguas calientes',
        year: 'Siglos X–XI',
        text: 'Los constructores levantan una cruz con cúpula de ladrillo y piedra dispuestos en franjas. La ciudad vive de los caminos y del agua caliente. El templo queda un poco apartado del ruido, en lo tranquilo.',
      },
      {
        title: 'La batalla de Velbazhd',
        year: '28 de julio de 1330',
        text: 'El zar Miguel Shishman y el rey serbio Esteban Dečanski se enfrentan cerca de aquí. El zar cae herido de muerte. Según la tradición, está enterrado en esta iglesia; los historiadores discuten con la tradición y también entre ellos.',
      },
      {
        title: 'La ciudad de Constantino',
        year: 'Siglo XIV',
        text: 'La comarca pasa a manos de Constantino Dragaš, cuya hija Elena será emperatriz de Bizancio. Uno de los hijos de ella es el último emperador de Constantinopla. Así, una callejuela de Kolusha lleva hasta el final de todo un imperio.',
      },
      {
        title: 'Una cúpula hecha por otras manos',
        year: 'Siglo XIX',
        text: 'La iglesia queda abandonada y una parte se derrumba. Después de la Liberación, los vecinos de Kyustendil vuelven a levantarla, y los pintores cubren paredes nuevas sobre las viejas. En algunos puntos las dos épocas se asoman la una por detrás de la otra.',
      },
      {
        title: 'Una misa tranquila',
        year: 'Hoy',
        text: 'La iglesia sigue abierta al culto, y el día de San Jorge el patio se llena de gente. El resto del tiempo es de los gatos y de unos cuantos vecinos que conocen cada grieta de las paredes.',
      },
    ],
    relatedPeople: [
      {
        name: 'El zar Miguel Shishman',
        role: 'Soberano búlgaro († 1330)',
        connection: 'Cae en la batalla de Velbazhd. La tradición señala San Jorge como su tumba.',
      },
      {
        name: 'Constantino Dragaš',
        role: 'Señor de la comarca († 1395)',
        connection: 'Gobierna desde Velbazhd. De su nombre nacerá más tarde el de Kyustendil.',
      },
    ],
    nearbySites: [
      {
        name: 'Las pinturas antiguas',
        distance: '0 m',
        description: 'Figuras pálidas bajo colores más nuevos',
      },
      { name: 'El patio del banco', description: 'Sombra, una fuente y noticias del barrio' },
    ],
    nearbyAttractions: [
      { distance: '2 km', description: 'Pautalia, sus dioses y sus monedas' },
      { description: 'Manzanas y muchachas sobre lienzo' },
      {
        name: 'Hisarlaka',
        distance: '3 km',
        description: 'Una fortaleza y un bosque con vistas a la ciudad',
      },
    ],
    restaurants: [
      { name: 'Fonda “El diácono hace la compra”', description: 'Pollo con arroz y cerezas de Kyustendil' },
      { name: 'Mehana “Silencio de barrio”', description: 'Queso en puchero y vino de la casa' },
      { name: 'Café “La llave la tiene la abuela”', description: 'Si está cerrado, pregunta enfrente' },
      {
        name: 'Casa rural “Mil años y desayuno”',
        distance: '400 m',
        description: 'Patio con cerezos y pájaros madrugadores',
      },
    ],
    mission: {
      title: 'Misión: capas de pintura',
      description: 'Descubre tres siglos en una misma pared.',
      tasks: [
        { text: 'Da la vuelta a la iglesia y encuentra hileras de ladrillo y de piedra' },
        { text: 'Fotografía la cúpula por fuera' },
        { text: 'Entra en silencio y busca un punto donde dos pinturas se solapan' },
        {
          text: 'Responde: ¿cómo se llama la ciudad en la Edad Media?',
          quizQuestion: '¿Cómo se llama Kyustendil en la Edad Media?',
          quizAnswer: 'Velbazhd',
          quizHint: 'Se llama igual que la batalla en la que muere el zar.',
        },
      ],
      reward: { badge: 'Guardia de Velbazhd', title: 'Amistad con Kolusha' },
    },
    funFact:
      'El nombre actual de la ciudad viene de su señor, Constantino Dragaš. “La tierra de Constantino” se repite tanto tiempo y tan deprisa que acaba en Kyustendil.',
    quiz: { answers: ['', 'Boruy', 'Sredets', 'Drastar'] },
  },
  gallery: [
    { caption: 'San Jorge en Kolusha: mil años de ladrillo y piedra' },
    { caption: 'El santo a caballo que da nombre a la iglesia' },
    { caption: 'Un árbol de Kolusha al final de la primavera' },
  ],
};
