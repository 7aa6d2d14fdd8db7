import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El antiguo cuartel de Pleven tiene veinticuatro salas, y en ellas cabe todo el norte de Bulgaria, de los dientes de mamut a la guerra. Impresionan sobre todo las del asedio de 1877, cuando Osmán Bajá defiende la ciudad casi cinco meses. Junto a los sables y los mapas hay también cosas corrientes: cartas, pipas, cantimploras de soldado. El largo pasillo es un paseo por diez mil años.',
    admission: '6 leva (3 €) / 3 leva (1,50 €) escolares',
  },
  content: {
    heroSubtitle: 'Un cuartel tomado por los mamuts',
    fullDescription:
      'El edificio del museo de Pleven se construyó para soldados, y se nota en el pasillo: largo, recto y listo para pasar revista. Ahora forman en él dientes de mamut, mosaicos romanos, fusiles de haiducos y arcones de ajuar. Veinticuatro salas son muchas y nadie espera que las recuerdes. Elige tres cosas que salvarías de una inundación y míralas bien.',
    history: [
      {
        title: 'Colmillos junto al Danubio',
        year: 'Edad de Hielo',
        text: 'En la comarca de Pleven pastan los mamuts mientras el clima se lo permite. Después dejan muelas tan grandes como el zapato de un gigante. Los niños suelen preguntar cómo se las lavaban. Los conservadores todavía no tienen respuesta.',
      },
      {
        title: 'Una comedia en el suelo',
        year: 'Siglo III',
        text: 'En la rica ciudad romana de Ulpia Oescus, alguien encarga un mosaico con una escena de teatro. La obra, de Menandro, se ha perdido, y por eso las piedrecitas del suelo son una de las pocas cosas que quedan de ella.',
      },
      {
        title: 'Soldados con escoba',
        year: 'Años 1880',
        text: 'Tras la Liberación, mientras la ciudad sigue hablando del general Skóbelev y de su caballo blanco, se levanta un gran cuartel para el joven ejército búlgaro. Recuerda órdenes, botas y un pasillo que huele a alubias. Ninguno de aquellos soldados sospechaba que en el lugar de su cama habría un día una vitrina.',
      },
      {
        title: 'Aficionados con palas',
        text: 'Maestros y vecinos fundan una sociedad arqueológica. Excavan junto a la antigua calzada romana, dibujan, describen y se pelean por cada asa de barro. De su pasión nace el museo.',
      },
      {
        title: 'Nuevo destino',
        text: 'El museo se instala en el cuartel y por primera vez lo coloca todo en un solo sitio. Las armas vuelven al edificio, pero ya nadie las reparte.',
      },
    ],
    relatedPeople: [
      {
        name: 'Anastas Hinov',
        role: 'Comerciante y revolucionario (s. XIX)',
        connection: 'Es uno de los primeros a los que Levski inicia en el comité secreto de Pleven, en 1869.',
      },
      {
        name: 'Menandro',
        role: 'Dramaturgo griego (s. IV–III a. C.)',
        connection: 'Una escena de una comedia suya, hoy perdida, ha quedado en el mosaico de Ulpia Oescus.',
      },
    ],
    nearbySites: [
      { name: 'La sala del asedio', distance: '0 m', description: 'Mapas, sables y una ciudad con hambre' },
      { name: 'El mosaico de Oescus', description: 'Una comedia contada con piedrecitas' },
    ],
    nearbyAttractions: [
      { distance: '750 m', description: 'Un templo callado en memoria de los soldados' },
      { distance: '1,5 km', description: 'La batalla que te rodea' },
      { name: 'Parque Kaylaka', distance: '4 km', description: 'Rocas, lagos y sombra fresca' },
    ],
    restaurants: [
      {
        name: 'Restaurante “Parte de mediodía”',
        description: 'Sopa de alubias como les gusta a los soldados',
      },
      { name: 'Fonda “El mamut pidió la baja”', description: 'Guiso de carne al vino y raciones grandes' },
      { name: 'Café “Permiso de salida”', description: 'Café sin recuento nocturno' },
      {
        name: 'Hotel “La sala veinticinco”',
        distance: '450 m',
        description: 'La única en la que se permite dormir',
      },
    ],
    mission: {
      title: 'Misión: tres cosas de un pasillo',
      description: 'Elige qué salvarías de diez mil años.',
      tasks: [
        { text: 'Encuentra una muela de mamut y compárala con tu palma a través del cristal' },
        { text: 'Fotografía el edificio del museo por fuera' },
        { text: 'Elige tres piezas y explica por qué las salvarías' },
        {
          text: 'Responde: ¿para quién se construyó el edificio?',
          quizQuestion: '¿Qué era el edificio antes de ser museo?',
          quizAnswer: 'Un cuartel',
          quizHint: 'Allí los soldados duermen, aprenden y friegan el suelo.',
        },
      ],
      reward: { badge: 'Cronista de Pleven', title: 'Soldado raso del museo' },
    },
    funFact:
      'El mosaico de Ulpia Oescus muestra una escena de una obra cuyo texto se ha perdido. Es como guardar el cartel de una película que ya nadie puede ver.',
    quiz: { answers: ['Un hospital', '', 'Una estación', 'Una escuela'] },
  },
  gallery: [
    { caption: 'El viejo cuartel, convertido en museo de Pleven' },
    { caption: 'Columnas como las de la rica ciudad romana de Ulpia Oescus' },
    { caption: 'Monedas romanas de las ciudades del Danubio' },
  ],
};
