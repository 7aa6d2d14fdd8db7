import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sobre viejos cimientos junto al Arda, en Kardzhali, vuelve a haber misa en el monasterio de San Juan Bautista. La iglesia es de la Alta Edad Media y fue durante mucho tiempo la sede del obispo de la región de Ahridos. En las excavaciones apareció la tumba de un clérigo enterrado con una vestidura bordada en hilo de oro, un hallazgo muy poco frecuente. Parte de las pinturas y los muros antiguos quedan a la vista, para que se sepa hasta dónde llega el pasado.',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'Un viejo monasterio en medio de la ciudad nueva',
    fullDescription:
      'Kardzhali crece alrededor del monasterio con bloques, coches y tiendas. Pero detrás del muro el paso se frena solo. Aquí están algunas de las piedras cristianas más antiguas del Ródope oriental, y junto a los muros descansan los clérigos que un día cuidaron de toda la región. La iglesia de hoy se alza justo sobre su recuerdo.',
    history: [
      {
        title: 'Los primeros muros junto al Arda',
        year: 'Siglos IX–X',
        text: 'A la orilla del río aparece un gran templo cristiano. A su alrededor crece un monasterio que los viajeros ven desde el valle. Las piedras vienen de la montaña, y parte de los constructores, probablemente, de lejos.',
      },
      {
        title: 'La casa del obispo',
        year: 'Siglos XI–XIV',
        text: 'El monasterio se convierte en el centro espiritual de la región de Ahridos. Aquí se escriben cartas, se resuelven pleitos y se recibe a los enviados. Para la gente de los alrededores el obispo es maestro y también juez.',
      },
      {
        title: 'Silencio después de las guerras',
        year: 'Siglo XIV',
        text: 'En los años turbulentos de la conquista otomana el monasterio queda abandonado. La tierra va cubriendo poco a poco sus muros. Los del lugar siguen sabiendo que el sitio es sagrado, aunque ya no se vea por qué.',
      },
      {
        title: 'Hilos de oro bajo tierra',
        year: 'Años 1980',
        text: 'Los arqueólogos estudian las tumbas que hay junto a la iglesia y encuentran restos de una vestidura eclesiástica bordada. La tela ha sobrevivido siglos. Para los especialistas, un hallazgo así es una auténtica fiesta.',
      },
      {
        title: 'Vuelve la campana',
        text: 'La iglesia se reconstruye y acoge de nuevo a los fieles. Los viejos muros que se han dejado a la vista ayudan a adivinar dónde acaba la Edad Media. Por la tarde las velas alumbran lo antiguo y lo nuevo.',
      },
    ],
    relatedPeople: [
      {
        name: 'San Juan Bautista',
        role: 'Profeta bíblico',
        connection: 'El monasterio está dedicado a él, al hombre que bautiza a Cristo en el río Jordán.',
      },
      {
        name: 'El obispo de la vestidura bordada',
        role: 'Clérigo (Edad Media)',
        connection:
          'Está enterrado aquí con ropas de ceremonia. Su nombre no lo sabemos, pero sí que lo respetaban.',
      },
    ],
    nearbySites: [
      { name: 'Los viejos muros', distance: '0 m', description: 'Adivina qué parte es original' },
      {
        name: 'La orilla del Arda',
        distance: '600 m',
        description: 'El agua se acuerda también del primer templo',
      },
    ],
    nearbyAttractions: [
      { distance: '1,6 km', description: 'La historia de toda la montaña' },
      { distance: '2,5 km', description: 'Un cortejo de boda en piedra junto al camino' },
      { distance: '14 km', description: 'La ciudad tallada en la roca' },
    ],
    restaurants: [
      { name: 'Fonda “El Arda sirve el agua”', description: 'Lentejas, pimientos y pan caliente' },
      { name: 'Café “El paso lento”', description: 'Té y sombra de ciudad' },
      { name: 'Panadería “Sésamo para el adiós”', description: 'Rosquillas de pan de Kardzhali' },
      {
        name: 'Hotel “La campana, después de las ocho”',
        distance: '800 m',
        description: 'La mañana empieza sin ruido',
      },
    ],
    mission: {
      title: 'Misión: el hilo de oro',
      description: 'Descubre cómo lo antiguo y lo nuevo viven bajo un mismo techo.',
      tasks: [
        { text: 'Busca un punto donde un muro viejo se convierte en uno nuevo' },
        { text: 'Fotografía por fuera la iglesia del monasterio' },
        { text: 'Quédate un minuto en el patio y escucha qué sonido viene de la ciudad y cuál del jardín' },
        {
          text: 'Responde: ¿a quién bautiza Juan Bautista?',
          quizQuestion: '¿A quién bautiza san Juan Bautista en el río Jordán?',
          quizAnswer: 'A Cristo',
          quizHint: 'Por su cumpleaños adornamos un abeto.',
        },
      ],
      reward: { badge: 'Hilo de oro', title: 'Guardián del patio tranquilo' },
    },
    funFact:
      'En búlgaro, a san Juan Bautista lo llaman el Precursor, el que va por delante. Lleva ese nombre porque fue el primero en decirle a la gente que Cristo venía.',
    quiz: { answers: ['A Moisés', 'A Juan el Evangelista', 'A Lázaro'] },
  },
  gallery: [
    { caption: 'La iglesia de piedra de San Juan Bautista, junto al Arda' },
    { caption: 'Muros viejos dejados a la vista, que dibujan el templo antiguo' },
    { caption: 'Velas de la tarde en el silencio tras el muro del monasterio' },
  ],
};
