import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sobre Batak, dos historias de resistencia se reúnen en una colina: la de los insurrectos de abril de 1876 y la de los partisanos del destacamento Anton Ivanov, del invierno de 1944. El memorial es de la época en que la memoria se construía a gran escala, para que se viera de lejos, y mira a la montaña donde unos y otros buscaron salvarse. Desde arriba se ve toda la ciudad, con sus tejados y el bosque detrás.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Sube después del museo y de la iglesia, cuando te haga falta aire. Hasta el embalse de Batak hay unos 10 km, y allí hay sitios para comer.',
  },
  content: {
    heroSubtitle: 'Dos recuerdos en una colina',
    fullDescription:
      'Sobre Batak hay un sitio desde el que la ciudad cabe en la palma de la mano, y la historia no. El memorial está dedicado a la gente de abril de 1876 y a los partisanos del invierno de 1944. La piedra es pesada, el viento es rápido. No corras a decidir lo que piensas. Siéntate y mira los tejados.',
    history: [
      {
        title: 'Abril sobre Batak',
        text: 'Batak se alza y lo paga más caro que casi cualquier otra ciudad. La noticia de lo ocurrido da la vuelta al mundo, porque hay extranjeros que lo ven y lo escriben.',
      },
      {
        title: 'El invierno en la montaña',
        text: 'El destacamento Anton Ivanov se esconde en los bosques de Batak. El frío, el hambre y el cerco acaban con él. Sobreviven muy pocos.',
      },
      {
        title: 'Dos épocas en una escalinata',
        year: '1978',
        text: 'El memorial se inaugura cien años después de la Liberación y habla la lengua de su tiempo, grande y fuerte. La gente sigue leyéndolo de maneras distintas. Eso también es parte de la memoria.',
      },
    ],
    relatedPeople: [
      {
        name: 'La gente de Batak',
        role: 'Varias generaciones',
        connection: 'Su memoria no cabe en un solo nombre.',
      },
    ],
    nearbySites: [
      { distance: '900 m', description: 'El relato con nombres y caras' },
      { description: 'La iglesia cuyas paredes no se han vuelto a pintar' },
    ],
    nearbyAttractions: [
      {
        name: 'El embalse de Batak',
        distance: '10 km',
        description: 'Un agua ancha después de la que se respira mejor',
      },
      { description: 'Una cueva blanca con nombre de cuento' },
    ],
    restaurants: [
      { name: 'Fonda “Primavera tardía”', description: 'Patatas, queso y pan caliente' },
      {
        name: 'Mehana “El pino guarda del viento”',
        distance: '700 m',
        description: 'Cordero y zumo de arándanos',
      },
      { name: 'Salón de té “Silencio, el bosque escucha”', description: 'Té de tomillo' },
      {
        name: 'Casa rural “Una ventana y una manta”',
        distance: '1 km',
        description: 'Estufa de leña y noches blancas',
      },
    ],
    mission: {
      title: 'Misión: una mirada desde arriba',
      description: 'Aquí no compite nadie. Basta con que te quedes un poco.',
      tasks: [
        { text: 'Encuentra desde aquí la iglesia de Sveta Nedelya' },
        { text: 'Fotografía el memorial con la montaña detrás' },
        { text: 'Calla hasta que oigas tres sonidos distintos' },
        {
          text: 'Di dónde buscaron salvación los unos y los otros',
          quizQuestion: '¿Dónde buscan salvación tanto los insurrectos de 1876 como los partisanos de 1944?',
          quizAnswer: 'En la montaña',
          quizHint: 'Es verde en verano y blanca en invierno.',
        },
      ],
      reward: { badge: 'Testigo de la colina', title: 'Alguien que se detuvo' },
    },
    funFact:
      'En invierno los partisanos caminaban por nieve profunda pisando todos en la misma huella. Así sus perseguidores no podían saber cuántos habían pasado.',
    quiz: { answers: ['En los monasterios', '', 'Al otro lado del Danubio', 'En las grandes ciudades'] },
  },
  gallery: [
    { caption: 'El memorial sobre Batak al amanecer' },
    { caption: 'Los tejados de Batak, que caben en la palma de la mano' },
    { caption: 'El bosque en invierno, donde se escondían los hombres del destacamento' },
  ],
};
