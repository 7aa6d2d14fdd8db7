import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La Skaklya de Vratsa cae del borde del Balcán justo sobre la ciudad, y cuando lleva mucha agua se ve ya desde las calles. Mide más de cien metros y es de las cascadas más altas del país, pero su agua solo viene de visita: con el deshielo y tras las lluvias fuertes. En los meses secos queda una roca mojada con rayas oscuras que enseñan su camino. El sendero pasa por un hayedo y escaleras, junto a los cortados que adoran los escaladores, y acaba en un mirador sobre toda la llanura.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Ven entre marzo y mayo, cuando más agua hay. El sendero empieza a las afueras de la ciudad, es empinado y lleva unas dos horas de subida, así que coge bastones y algo de abrigo.',
  },
  content: {
    heroSubtitle: 'Una cascada de visita, no de alquiler',
    fullDescription:
      'Skaklya viene cuando quiere. Con el deshielo, su cinta blanca se ve hasta desde la plaza de Vratsa; en agosto solo queda un recuerdo mojado en la roca. El sendero te sube por un hayedo hasta unas escaleras y una terraza con una llanura entera. Si no está el agua, las vistas al menos no se evaporan.',
    history: [
      {
        title: 'El borde del Balcán',
        year: 'Millones de años',
        text: 'La meseta caliza sobre Vratsa se acaba en un cortado alto como un edificio de treinta pisos. El arroyo llega al borde y solo le queda una cosa: saltar.',
      },
      {
        title: 'El camino del poeta',
        year: 'Siglo XIX',
        text: 'Escritores y poetas pasan bajo las peñas de Vratsa y se las llevan en sus relatos de viaje. Eso sí, una rima para “Skaklya” cuesta encontrarla.',
      },
      {
        title: 'Escaleras hasta el borde',
        year: 'Siglo XXI',
        text: 'Las escaleras de madera y las barandillas hacen la cuesta accesible, pero no llana. Hay bancos por el camino, y desde cada uno la ciudad parece más pequeña.',
      },
    ],
    relatedPeople: [
      {
        name: 'Los escaladores de Vratsa',
        role: 'Gente de roca caliza',
        connection:
          'Aprenden a escalar en las paredes que caen sobre la ciudad. La cascada es una vecina que no siempre está en casa.',
      },
    ],
    nearbySites: [
      { name: 'El hayedo', distance: '300 m', description: 'Con sombra hasta mediodía, dorado en octubre' },
      {
        name: 'El mirador de arriba',
        distance: '1 km',
        description: 'Toda la llanura del Danubio a tus pies',
      },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'Un tesoro de plata hallado en un jardín' },
      { distance: '9 km', description: 'Una cueva con carámbanos' },
      { distance: '6 km', description: 'El final del camino de Bótev' },
    ],
    restaurants: [
      {
        name: 'Fonda “El río llega tarde”',
        distance: '2 km',
        description: 'Pimientos asados con queso y pan redondo',
      },
      { name: 'Asador “El kebapche vertical”', description: 'Repone fuerzas para la bajada' },
      { name: 'Café “Salpicaduras en las gafas”', description: 'Chocolate caliente' },
      {
        name: 'Hotel “Una ventana al salto”',
        distance: '2,5 km',
        description: 'En marzo te duermes con la cascada',
      },
    ],
    mission: {
      title: 'Misión: cita con el impuntual',
      description: 'La cascada no confirma la hora. Tú sube de todos modos.',
      tasks: [
        { text: 'Encuentra en la roca la huella oscura del agua' },
        { text: 'Fotografía la cascada o el camino por el que cae' },
        { text: 'Descansa tres veces y mira cada vez hacia el lado contrario' },
        {
          text: 'Di cuándo hay más agua',
          quizQuestion: '¿Cuándo lleva más agua la Skaklya de Vratsa?',
          quizAnswer: 'En primavera',
          quizHint: 'Es cuando la nieve de arriba se rinde.',
        },
      ],
      reward: { badge: 'Puntual con el impuntual', title: 'Con el sombrero mojado' },
    },
    funFact:
      'En los inviernos duros la cascada se hiela de arriba abajo, y los escaladores suben por ella con piolets. Hay pocos sitios en los que se pueda escalar un río.',
    quiz: { answers: ['En agosto', 'En San Juan', 'Solo de noche'] },
  },
  gallery: [
    { caption: 'Skaklya, la fina cinta blanca sobre Vratsa' },
    { caption: 'El hayedo por el que sube el sendero' },
    { caption: 'En otoño el agua vuelve con las primeras lluvias' },
  ],
};
