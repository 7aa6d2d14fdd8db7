import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lovech es la capital de un Estado invisible, ideado y construido por Vasil Levski. De aquí salen las cartas, los estatutos y los correos de los comités, y el museo del barrio de Varosha guarda su sable y los documentos con los que unía a cientos de personas en una misma causa. Impresiona sobre todo la juventud: el Apóstol tiene treinta y pocos años cuando planea la libertad para todas las religiones y todos los pueblos.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'La capital secreta tras los portones de madera',
    fullDescription:
      'Si en 1871 un gendarme otomano hubiera parado a un vecino de Lovech para preguntarle “¿Dónde está la capital?”, él habría dicho “En Constantinopla” y se habría sonreído por dentro. Aquí, tras los portones de Varosha, Vasil Levski organiza un Estado de personas que todavía no existe. El museo guarda su sable, su ropa y su letra. Fíjate en la letra. Es menuda, apretada, y ni una sola está ahí para lucirse.',
    history: [
      {
        title: 'Un comité bajo el alero',
        text: 'En su segundo viaje, Levski reúne a unos vecinos de Lovech en una habitación y les toma juramento. No hay lista en la pared ni bandera. Hay un hombre que recuerda los nombres, y gente que sabe callar.',
      },
      {
        title: 'Reglas para todos',
        text: 'Levski escribe unos estatutos: quién paga qué, quién obedece a quién y qué le pasa al que traiciona. También pone reglas para él mismo. La verdadera novedad es que al jefe se lo puede castigar igual que a los demás.',
      },
      {
        title: 'Un puente con techo',
        text: 'El maestro Kolyu Ficheto construye sobre el Osam un puente de madera con tiendas. Bajo ese mismo techo la gente hace la compra y se susurra las noticias sobre el Apóstol, que ya no está. El puente de hoy repite su idea.',
      },
      {
        title: 'La guerra en casa',
        text: 'La ciudad se libera, se pierde y se vuelve a liberar, y los vecinos lo pagan caro. Parte de las cartas y los objetos de Levski se salva porque gente corriente los esconde en paredes, edredones y desvanes.',
      },
      {
        title: 'Un museo en el barrio',
        year: 'Años 1950',
        text: 'En Varosha se abre un museo dedicado al Apóstol. Más tarde recibe un edificio mayor, pero el lugar es el mismo: a pocos pasos de las casas donde durmió. Sus dueños no pudieron contarle a nadie durante mucho tiempo que había estado allí.',
      },
    ],
    relatedPeople: [
      {
        role: 'Apóstol de la libertad (1837–1873)',
        quote: '“¿¿¿¿Pueblo????”',
        connection:
          'Hace de Lovech el centro de su red. La palabra con los cuatro interrogantes es de su libreta de bolsillo.',
      },
      {
        name: 'Velichka Hashnova',
        role: 'Correo del comité (s. XIX)',
        connection: 'Esconde al Apóstol y lleva sus cartas sin despertar sospechas.',
      },
      {
        name: 'Nikola Sirkov',
        role: 'Compañero de Levski (s. XIX)',
        connection:
          'Es en su casa donde Levski se aloja más a menudo. No es grande, pero para un escondite siempre hay sitio.',
      },
    ],
    nearbySites: [
      {
        name: 'El viejo barrio de Varosha',
        distance: '0 m',
        description: 'Aleros rojos, patios y escaleras estrechas',
      },
      {
        name: 'La fortaleza de Lovech',
        distance: '400 m',
        description: 'Es empinado, pero cada curva merece la pena',
      },
    ],
    nearbyAttractions: [
      {
        name: 'Puente Cubierto',
        distance: '600 m',
        description: 'La única calle de Bulgaria sobre un río con techo y escaparates',
      },
      { distance: '19 km', description: 'La posada de la última noche en libertad' },
      { distance: '24 km', description: 'Una cueva enorme con agujeros en el techo' },
    ],
    restaurants: [
      { name: 'Fonda “El baúl de doble fondo”', description: 'Debajo de las alubias hay más alubias' },
      {
        name: 'Mehana “Diez piastras y una reverencia”',
        description: 'Guiso de Lovech con una cuenta que cuadra',
      },
      { name: 'Pastelería “Firma de crema”', description: 'Merengues, pasteles de crema y sellos de azúcar' },
      {
        name: 'Casa rural “Nombre falso”',
        distance: '200 m',
        description: 'También se admiten reservas con seudónimo',
      },
      {
        name: 'Hotel “Un alero sobre el Osam”',
        distance: '700 m',
        description: 'Habitaciones tranquilas que dan al río',
      },
    ],
    mission: {
      title: 'Misión: la clave del Apóstol',
      description: 'Sé por una hora persona de confianza.',
      tasks: [
        { text: 'Mira las vitrinas y encuentra un arma que perteneció a Levski' },
        { text: 'Fotografía una calle de Varosha o el monumento a Levski' },
        { text: 'Invéntate un seudónimo secreto y susúrraselo a una sola persona' },
        {
          text: 'Responde: ¿con qué seudónimo firma Levski?',
          quizQuestion: '¿Con qué seudónimo secreto firma Vasil Levski?',
          quizAnswer: 'Aslan Dervishoglu',
          quizHint: 'La primera palabra significa “león” en turco.',
        },
      ],
      reward: { badge: 'Correo de Lovech', title: 'Parte de la red' },
    },
    funFact:
      'En turco, “aslan” quiere decir “león”, y Levski viene de la palabra búlgara para león. El Apóstol esconde su apodo en el propio seudónimo, justo delante de las narices de quienes lo buscan.',
    quiz: { answers: ['Chardafon el Grande', '', '', 'Panayot Hitov'] },
  },
  gallery: [
    { caption: 'El Puente Cubierto, por el que Lovech cruza el río sin mojarse' },
    { caption: 'El monumento a Vasil Levski sobre la ciudad' },
    { caption: 'Los estatutos de la organización secreta, escritos para gente libre' },
  ],
};
