import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Unos soldados que cavan una trinchera junto a Kazanlak en 1944 perforan la tierra y ven un jinete pintado. Así sale a la luz la tumba de finales del siglo IV antes de Cristo, con la pintura helenística mejor conservada de los Balcanes. En la cúpula un hombre y una mujer se cogen de la mano en su último banquete, y unos carros galopan sobre sus cabezas sin llegar a la meta. El original se guarda a temperatura constante y rara vez se abre, por eso al lado se construyó una copia exacta en la que se entra sin reparo. La UNESCO la incluye en su lista en 1979.',
    workingHours: '09:00–17:00 (todos los días)',
    admission: '6 leva (3 €). El original se abre pocas veces y con entrada aparte.',
    tips: 'Mira las manos de la pareja: su gesto es más hermoso que el oro. En el Valle de los Reyes Tracios, alrededor, hay más tumbas, entre ellas Golyama Kosmatka, la de Seutes III, a unos 10 km.',
  },
  content: {
    heroSubtitle: 'Una boda y un adiós bajo la misma cúpula',
    fullDescription:
      'La habitación más famosa de Kazanlak es más pequeña que la de un niño. Bajo su cúpula redonda, un noble tracio y su mujer están sentados frente a frente, cogidos de la mano, y sirvientas, músicas y caballos van hacia ellos. El pintor solo usó unos pocos colores, pero los rostros siguen vivos al cabo de veintitrés siglos. En la copia exacta, junto al original, puedes quedarte todo lo que quieras.',
    history: [
      {
        title: 'Una casa para un último viaje',
        year: 'Siglo IV a. C.',
        text: 'Los albañiles colocan los ladrillos de modo que cada círculo sea más estrecho que el anterior, hasta que el cielo se cierra. Después llega el pintor. Trabaja sobre el enlucido húmedo y no tiene derecho a equivocarse.',
      },
      {
        title: 'El túmulo calla',
        text: 'La tumba se cubre de tierra, y encima crece la hierba. Los ladrones encuentran de todos modos el camino hasta el oro, pero los colores no se roban. Los pastores llevan sus rebaños por la colina y no sospechan que bajo sus pies tocan unas músicas.',
      },
      {
        title: 'La pala da con un ladrillo',
        year: '19 de abril de 1944',
        text: 'Unos soldados cavan por necesidades de guerra en la colina de Tyulbeto. Uno se asoma al agujero con un farol y se cruza con la mirada de un hombre pintado. En plena guerra, científicos y pintores corren a salvar el enlucido.',
      },
      {
        title: 'La gemela',
        text: 'El aliento de los visitantes daña los viejos colores, así que cerca se construye una copia del mismo tamaño. Los pintores repiten cada figura y, con ella, también cada grieta.',
      },
      {
        title: 'Un valle con mil túmulos',
        year: 'Hoy',
        text: 'Alrededor de Kazanlak se levantan tantos túmulos tracios que la gente llama al lugar el Valle de los Reyes. Muchas aún no se han abierto. Cuando vayas en coche, fíjate en los montículos redondos entre los sembrados.',
      },
    ],
    relatedPeople: [
      {
        name: 'Seutes III',
        role: 'Rey tracio (s. IV–III a. C.)',
        connection:
          'Está enterrado en otro túmulo, a unos diez kilómetros de aquí. No se sabe para quién se hizo esta tumba: probablemente vivieron en su época.',
      },
      {
        name: 'Georgi Kitov',
        role: 'Arqueólogo (1943–2008)',
        connection:
          'Estudia durante años los túmulos del valle, y en 2004 descubre no lejos de aquí la tumba del propio Seutes III.',
      },
    ],
    nearbySites: [
      {
        name: 'La copia de la tumba',
        distance: '50 m',
        description: 'Las mismas figuras, pero con derecho a quedarte mirando',
      },
      { name: 'El parque Tyulbeto', distance: '0 m', description: 'La colina bajo la que estaba el secreto' },
    ],
    nearbyAttractions: [
      { distance: '350 m', description: 'Alambiques de cobre, rosas y un aroma que se queda en la ropa' },
      {
        name: 'La tumba de Golyama Kosmatka',
        distance: '10 km',
        description: 'Puertas de mármol y un largo pasillo hacia un rey',
      },
      {
        name: 'Embalse de Koprinka',
        distance: '9 km',
        description: 'Bajo su agua está la capital de Seutes',
      },
    ],
    restaurants: [
      { name: 'Restaurante “Granada para dos”', description: 'Mesa tracia sin discursos fúnebres' },
      { name: 'Fonda “La rueda del carro”', description: 'Asados y cremas cerca del parque' },
      { name: 'Pastelería “Polvo de rosa”', description: 'Helado de color pétalo' },
      {
        name: 'Hotel “El criado silencioso”',
        distance: '600 m',
        description: 'Un desayuno que llega justo a tiempo',
      },
      {
        name: 'Casa rural “Túmulo con chimenea”',
        distance: '1,5 km',
        description: 'Tejado bajo, patio grande y grillos',
      },
    ],
    mission: {
      title: 'Misión: invitados a la mesa',
      description: 'Entra en un banquete que dura más de veintitrés siglos.',
      tasks: [
        { text: 'Ponte bajo la cúpula de la copia y busca a los dos que se cogen de la mano' },
        { text: 'Fotografía la entrada de la tumba o de su copia' },
        { text: 'Busca a la mujer que lleva fruta y adivina al menos una' },
        {
          text: 'Responde: ¿qué corre en lo más alto de la cúpula?',
          quizQuestion: '¿Qué da vueltas a la carrera en lo más alto de la cúpula de la tumba?',
          quizAnswer: 'Carros',
          quizHint: 'Tienen dos ruedas y dos caballos cada uno.',
        },
      ],
      reward: { badge: 'Con sitio en la mesa', title: 'Amistad con los tracios' },
    },
    funFact:
      'Los carros de la cúpula se persiguen en círculo, así que ninguno es el primero ni el último. La carrera continúa desde el siglo IV a. C.',
    quiz: { answers: ['Barcas', 'Corredores', '', 'Elefantes'] },
  },
  gallery: [
    { caption: 'La cúpula pintada de la tumba de Kazanlak' },
    { caption: 'Un túmulo tracio en el Valle de los Reyes' },
    { caption: 'Caballos como los que van en círculo bajo la cúpula' },
  ],
};
