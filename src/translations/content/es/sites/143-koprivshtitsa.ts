import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Koprivshtitsa es toda una ciudad en colores: azul, ocre, teja y guinda, y entre los muros corre el Topolnitsa. Casi cuatrocientos edificios son monumentos culturales, la mayoría del siglo XIX, y muchos siguen habitados. Aquí están las casas museo de Kableshkov, Karavelov, Benkovski, Debelyánov, Oslekov y Lyutov. En el puentecito de piedra donde suena el primer disparo de abril de 1876, los niños siempre preguntan si daba miedo.',
    workingHours: 'Todo el año',
    admission: 'Gratis (casas museo con entrada)',
    tips: 'Una entrada conjunta sale mejor que seis sueltas. Ven entre semana o quédate a dormir: por la noche la ciudad se queda casi sola.',
  },
  content: {
    heroSubtitle: 'Casas azules junto a un río valiente',
    fullDescription:
      'Koprivshtitsa se puede recorrer por colores: el azul de los Lyutov, el ocre de los muros, el guinda de los portones. También por los puentes que saltan el Topolnitsa y sus arroyos. O puedes sencillamente seguir a algún gato. Tarde o temprano todos los caminos pasan junto al puente donde un fusil dice, en abril de 1876, que se acabó la espera.',
    history: [
      {
        title: 'Pastores con cuentas lejanas',
        year: 'Hasta el siglo XVIII',
        text: 'En Koprivshtitsa crían enormes rebaños y van a comerciar hasta Constantinopla y Egipto. Vuelven con dinero, telas y ganas de que su casa se vea desde la loma de enfrente.',
      },
      {
        title: 'Tres veces desde el principio',
        text: 'Cuadrillas de bandidos asaltan y queman el pueblo varias veces. La gente vuelve, arregla las fuentes y levanta otra vez las paredes. Por eso casi todo lo que ves es del siglo XIX.',
      },
      {
        title: 'Un fusil en el puente',
        year: '20 de abril de 1876',
        text: 'El levantamiento estalla antes de lo acordado. En el puentecito de piedra sobre el Byala Reka, Georgi Tihanek es el primero en disparar. Tocan las campanas, las mujeres cosen banderas y la ciudad es libre por poco tiempo.',
      },
      {
        title: 'El niño que volverá',
        text: 'Nace Dimcho Debelyánov. Vive lejos de aquí y sueña con la casa paterna, con el patio callado y con una madre en el umbral. Su poema se lo sabe de memoria también gente que nunca ha venido.',
      },
      {
        title: 'Canciones hasta la última loma',
        year: 'Desde 1965',
        text: 'Cada pocos años Koprivshtitsa reúne a cantantes y músicos de todo el país. Los escenarios están en los prados de arriba, y las gaitas se oyen ya desde la estación, que, por cierto, queda a unos kilómetros.',
      },
    ],
    relatedPeople: [
      {
        role: 'Escritor y revolucionario (c. 1834–1879)',
        connection:
          'Nace en Koprivshtitsa. En “Búlgaros de los viejos tiempos” se ríe de gente a la que está claro que conocía bien.',
      },
      {
        role: 'Poeta (1887–1916)',
        quote: '“Volver a la casa paterna…”',
        connection:
          'Su casa es un museo. Sobre su tumba, en el patio de la iglesia, una madre de piedra espera a que vuelva.',
      },
      {
        role: 'Revolucionario (1843–1876)',
        connection:
          'Nace aquí y lleva al combate a la Banda Volante. Su monumento a caballo mira la ciudad desde arriba.',
      },
    ],
    nearbySites: [
      { distance: '150 m', description: 'La casa del hombre que empezó antes de tiempo' },
      {
        name: 'El Puente del Primer Disparo',
        distance: '400 m',
        description: 'Un puente corto con una larga historia',
      },
    ],
    nearbyAttractions: [
      { distance: '13 km', description: 'El vecino que se alza el mismo día' },
      { distance: '20 km', description: 'Rosas, leones y un viejo túmulo' },
      { name: 'Pico Bogdan', distance: '10 km', description: 'El más alto de Sredna Gora, 1.604 metros' },
    ],
    restaurants: [
      {
        name: 'Mehana “El portón de color guinda”',
        distance: '200 m',
        description: 'Banitsa (hojaldre de queso) de Koprivshtitsa y guiso',
      },
      { name: 'Fonda “El gato guía”', description: 'Alubias, salchicha y guindilla' },
      { name: 'Asador “El Topolnitsa chisporrotea”', description: 'Mesas al borde mismo del agua' },
      { name: 'Pastelería “Azul como los Lyutov”', description: 'Tarta de arándanos sobre el empedrado' },
      {
        name: 'Casa rural “Los tres geranios de Rada”',
        distance: '250 m',
        description: 'Banco con cojines, galería de madera y edredones pesados',
      },
      {
        name: 'Hotel “Un arcón para los sueños”',
        distance: '500 m',
        description: 'Madera vieja y colchones recién estrenados',
      },
    ],
    mission: {
      title: 'Misión: por los colores de una ciudad',
      description: 'Reúne una paleta sin sacar la pintura.',
      tasks: [
        { text: 'Busca casas de cuatro colores distintos y elige la tuya' },
        { text: 'Fotografía el Puente del Primer Disparo' },
        { text: 'Lee en voz alta un verso de Debelyánov, aunque sea bajito' },
        {
          text: 'Responde: ¿qué río pasa por Koprivshtitsa?',
          quizQuestion: '¿Qué río pasa por Koprivshtitsa?',
          quizAnswer: 'El Topolnitsa',
          quizHint: 'En su nombre se esconde un árbol alto, el álamo, que en búlgaro es “topola”.',
        },
      ],
      reward: { badge: 'Los colores de Koprivshtitsa', title: 'De Koprivshtitsa en el corazón' },
    },
    funFact:
      'La fachada de la casa Oslekov se apoya en columnas de ciprés traídas de lejos. Una casa que viaja antes de que la construyan.',
    quiz: { answers: ['El Maritsa', '', 'El Yantra', 'El Vit'] },
  },
  gallery: [
    { caption: 'Las casas de colores de Koprivshtitsa junto al puente de piedra' },
    { caption: 'El puente donde suena el primer fusil del levantamiento' },
    { caption: 'Un portón pesado en un muro de piedra: detrás hay un mundo entero' },
    { caption: 'Banco corrido y cojines en casa de un comerciante de Koprivshtitsa' },
  ],
};
