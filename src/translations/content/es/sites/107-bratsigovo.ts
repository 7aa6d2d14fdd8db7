import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Unos maestros de obras de la comarca de Kostur se instalan en Bratsigovo en el siglo XVIII y construyen iglesias, puentes y casas por toda Tracia. El museo guarda sus herramientas y palabras de la jerga secreta con la que se reconocían en las obras. La otra mitad del relato es de abril de 1876, cuando Bratsigovo resiste más de una semana al mando de Vasil Petleshkov. Él carga con toda la culpa para salvar a los demás.',
    admission: '4 leva (2 €) / 2 leva (1 €) reducida / visita guiada 10 leva (5 €)',
  },
  content: {
    heroSubtitle: 'Constructores con un idioma secreto',
    fullDescription:
      'Los constructores de Bratsigovo podían levantar un puente, un campanario y una casa sin alzar la voz, porque hablaban un idioma que nadie más entendía. El museo guarda sierras, tableros de dibujo y palabras de aquella jerga. Luego el relato pasa a abril de 1876, cuando las mismas manos fortifican su propia ciudad. Resulta que los constructores saben también cuándo no hay que ceder.',
    history: [
      {
        title: 'Los que vinieron de Kostur',
        year: 'Siglo XVIII',
        text: 'Albañiles y carpinteros llegan desde lo que hoy es el norte de Grecia con familias, martillos y canciones. Les gustan la piedra y el agua. Se quedan, y pronto en Tracia no se levanta ningún edificio serio sin alguien de Bratsigovo.',
      },
      {
        title: 'Cómo se susurra en una obra',
        year: 'Siglo XIX',
        text: 'Los albañiles llaman al pan, al dinero y al señor con palabras inventadas. Así pueden acordar el precio mientras el cliente está entre ellos y asiente.',
      },
      {
        title: 'Una ciudad con barricadas',
        year: 'Abril–mayo de 1876',
        text: 'Bratsigovo se alza y resiste más de una semana. Las fortificaciones las hace gente que entiende de muros. Los ataques se rechazan hasta que llega el ejército regular.',
      },
      {
        title: 'El hombre que cargó con la culpa',
        year: 'Mayo de 1876',
        text: 'Torturan a Vasil Petleshkov para que delate a los conspiradores. Él dice que no hay más culpables. Muere de sus heridas, y cientos de personas siguen vivas gracias a esa mentira.',
      },
      {
        title: 'Martillos en el perchero',
        year: 'Hoy',
        text: 'Las herramientas brillan de tanto uso, y en los mangos se nota el sitio del pulgar. Fuera siguen en pie casas de anchos aleros construidas por las mismas manos. Fíjate en las esquinas: están rectas, y sin láser.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vasil Petleshkov',
        role: 'Jefe del levantamiento (1845–1876)',
        connection: 'Dirige la defensa de Bratsigovo y carga él solo con toda la culpa.',
      },
    ],
    nearbySites: [
      {
        name: 'Las herramientas de los constructores',
        distance: '0 m',
        description: 'Sierras, cepillos y mangos alisados',
      },
      {
        name: 'La iglesia de San Juan Bautista',
        distance: '200 m',
        description: 'Trabajo sólido para la propia ciudad',
      },
    ],
    nearbyAttractions: [
      { distance: '7 km', description: 'Una fortaleza con nombre de paloma' },
      { distance: '10 km', description: 'Una cueva blanca con una vecina de cuento' },
      { distance: '20 km', description: 'Una ciudad que también lucha hasta el final' },
    ],
    restaurants: [
      { name: 'Fonda “Plomada y caldo”', description: 'Sopa colocada por capas' },
      { name: 'Mehana “El albañil mide a ojo”', description: 'Raciones grandes sin unidad de medida' },
      { name: 'Pastelería “Una sierra para la tarta”', description: 'Trozos rectos, palabra de honor' },
      {
        name: 'Casa rural “Ángulo recto”',
        distance: '300 m',
        description: 'Techos de madera y camas a nivel',
      },
    ],
    mission: {
      title: 'Misión: habla como los albañiles',
      description: 'Aprende cómo se construye, se protege y se calla.',
      tasks: [
        { text: 'Encuentra en el museo una herramienta que se siga usando hoy' },
        { text: 'Fotografía una casa antigua o la iglesia de Bratsigovo' },
        { text: 'Inventa tres palabras secretas e intenta pedir la comida con ellas' },
        {
          text: 'Responde: ¿cuál es el oficio de la gente de Bratsigovo?',
          quizQuestion: '¿Qué son de oficio los famosos artesanos de Bratsigovo?',
          quizAnswer: 'Constructores',
          quizHint: 'Tras ellos quedan casas, puentes e iglesias.',
        },
      ],
      reward: { title: 'Guardián de la jerga secreta' },
    },
    funFact:
      'La jerga secreta tenía unas setecientas palabras. Dos albañiles podían comentar lo rico que era el cliente mientras él los invitaba a rakia (aguardiente de fruta).',
    quiz: { answers: ['Pescadores', '', 'Orfebres', 'Barqueros'] },
  },
  gallery: [
    { caption: 'Bratsigovo, la ciudad de los maestros constructores' },
    { caption: 'Un campanario levantado por albañiles de Bratsigovo' },
    { caption: 'Una casa de ancho alero, construida para los bisnietos' },
  ],
};
