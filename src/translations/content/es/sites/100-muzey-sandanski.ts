import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El museo de Sandanski está construido encima de su mayor hallazgo: una basílica paleocristiana con suelo de mosaico. Los mosaicos se miran en el mismo sitio donde los mosaístas los colocaron hace quince siglos. Alrededor hay lápidas de mármol con rostros, nombres y familias enteras del Struma Medio, la tierra de la tribu tracia de los maidos, con la que se relaciona también a Espartaco.',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Bajo el museo duerme toda una iglesia',
    fullDescription:
      'Normalmente los museos buscan sitio para sus mosaicos. Aquí pasó al revés: los mosaicos ya estaban en su lugar y el museo fue a buscarlos. Mientras los miras desde arriba, a tu alrededor te miran desde las losas de mármol las familias del Struma. Sus nombres están grabados con esmero, como si quisieran que los leyeras precisamente tú.',
    history: [
      {
        title: 'La tierra de los maidos',
        year: 'I milenio a. C.',
        text: 'La tribu tracia de los maidos vive en el Struma Medio y tiene fama de guerrera y valiente. La montaña les sirve de casa, de almacén y de puerta que se cierra con facilidad ante los ejércitos ajenos.',
      },
      {
        title: 'Uno contra Roma',
        year: '73–71 a. C.',
        text: 'El gladiador Espartaco encabeza en Italia una gran rebelión de esclavos. Los autores antiguos lo llaman tracio, y muchos lo relacionan con los maidos. Nunca vuelve a casa, pero su casa lo recuerda.',
      },
      {
        title: 'Familias de mármol',
        year: 'Siglos II–III',
        text: 'Vecinos ricos y no tan ricos encargan lápidas con retratos. Padre, madre e hijos se colocan uno junto a otro, como si les hicieran una foto. A precio más asequible, las caras salen a veces casi iguales.',
      },
      {
        title: 'Un mosaico para los primeros cristianos',
        year: 'Siglos IV–VI',
        text: 'El suelo de la gran basílica está cubierto de pájaros, peces y figuras, y en medio de todo el constructor presume en griego. ¿Quieres saber quién levantó este magnífico edificio? El obispo Juan, hombre sensato y sabio.',
      },
      {
        title: 'Un edificio a medida',
        text: 'Cuando aparece la iglesia, deciden conservarla en su sitio y construir el museo encima. Así la pieza más pesada llega la primera, y todas las demás se adaptan a ella.',
      },
    ],
    relatedPeople: [
      {
        name: 'Espartaco',
        role: 'Gladiador y jefe de una rebelión (s. I a. C.)',
        connection: 'Se lo tiene por un tracio de la tribu de los maidos, que vivía en el Struma Medio.',
      },
    ],
    nearbySites: [
      { name: 'El suelo de mosaico', distance: '0 m', description: 'Míralo desde arriba y después de lado' },
      {
        name: 'El monumento a Espartaco',
        distance: '1 km',
        description: 'Un gladiador a la entrada de la ciudad',
      },
    ],
    nearbyAttractions: [
      { distance: '50 m', description: 'Mármol en medio de la ciudad viva' },
      { distance: '17 km', description: 'Un monasterio junto a las pirámides de arena' },
      { distance: '14 km', description: 'Un comerciante, una bodega y cristales de colores' },
    ],
    restaurants: [
      { name: 'Restaurante “Espartaco come con tenedor”', description: 'Guisos para gente fuerte' },
      { name: 'Fonda “La tía de mármol”', description: 'Ensalada y cordero casero' },
      { name: 'Café “Retrato de familia”', description: 'Tarta para tres' },
      { name: 'Hotel “El tracio se va al spa”', distance: '700 m', description: 'Sin espadas en la piscina' },
    ],
    mission: {
      title: 'Misión: caras del Struma',
      description: 'Encuentra a la gente que todavía quiere conocerte.',
      tasks: [
        { text: 'Encuentra una familia en una lápida y cuenta las caras' },
        { text: 'Fotografía la entrada del museo' },
        { text: 'Encuentra en el mosaico la inscripción con la que presume el obispo Juan' },
        {
          text: 'Responde: ¿qué gladiador se relaciona con esta tierra?',
          quizQuestion: '¿Qué gladiador se rebela contra Roma y se relaciona con esta tierra?',
          quizHint: 'Hay equipos de fútbol que llevan su nombre.',
        },
      ],
      reward: { badge: 'Saludo de mármol', title: 'Amigo de los maidos' },
    },
    funFact:
      'En muchas de las lápidas hay un jinete que parece cabalgar hacia la eternidad. Los tracios lo veneran como héroe, y la piedra le da el galope más largo posible.',
    quiz: { answers: ['César', 'Aníbal', 'Aquiles'] },
  },
  gallery: [
    { caption: 'Espartaco, el gladiador que quiso la libertad' },
    { caption: 'Una lápida de mármol desde la que los antiguos aún nos miran' },
    { caption: 'Ánfora de una casa rica del valle del Struma' },
  ],
};
