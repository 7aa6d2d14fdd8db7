import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Nikola Fichev, de Dryanovo, a quien todos conocen como Kolyu Ficheto, construye puentes e iglesias sin haber estudiado con un arquitecto. El museo enseña maquetas del puente de Byala, de iglesias y campanarios, y explica sus trucos con modelos móviles. El más famoso es la columnilla giratoria: si deja de girar, es que el muro se ha movido. En la ciudad está también la casa de Lafchiev, montada casi toda en madera y sin clavos.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'El constructor que enseñaba a bailar a la piedra',
    fullDescription:
      'Kolyu Ficheto queda huérfano pronto, aprende de otros constructores y a los treinta y pocos ya construye por su cuenta. Iglesias, campanarios, posadas y puentes, y muchos siguen trabajando. En el museo de su Dryanovo natal puedes tocar los modelos y decirte “ajá”. Después, fuera, mirarás los puentes de otra manera.',
    history: [
      {
        title: 'El niño del martillo',
        year: 'c. 1800',
        text: 'Nikola Fichev nace en Dryanovo, ciudad de albañiles. Con diez años ya pasa piedras; con diecisiete las coloca mejor que su maestro.',
      },
      {
        title: 'El puente de Byala',
        text: 'Catorce arcos de piedra cruzan el Yantra, adornados con un cisne, un león, un grifo y una ninfa. Antes de poner la primera piedra, el maestro hizo el puente en cera para calcular cuánto costaría.',
      },
      {
        title: 'Tiendas sobre el río',
        text: 'En Lovech, Ficheto hace un puente cubierto con tiendas encima. La ciudad ya puede cruzar el Osam y hacer la compra a la vez, sin mojarse.',
      },
    ],
    relatedPeople: [
      {
        name: 'Kolyu Ficheto',
        role: 'Maestro constructor (c. 1800–1881)',
        connection:
          'A los treinta y seis años lo reconocen como maestro de obras, y desde entonces todos lo llaman usta Kolyu, el maestro Kolyu.',
      },
    ],
    nearbySites: [
      { distance: '6,4 km', description: 'Un monasterio donde los insurrectos resistieron nueve días' },
      { name: 'La casa de Lafchiev', distance: '200 m', description: 'Madera ensamblada casi sin clavos' },
    ],
    nearbyAttractions: [
      { distance: '6,8 km', description: 'La gente también vivía bajo tierra' },
      { distance: '16 km', description: 'Tejados de losas y silencio' },
    ],
    restaurants: [
      { name: 'Fonda “La plomada no miente”', description: 'Cazuela de barro medida a ojo' },
      { name: 'Mehana “Andamios y hojas rellenas”', distance: '150 m', description: 'Raciones de albañil' },
      { name: 'Café “La columnilla da vueltas”', description: 'La tarta también' },
      {
        name: 'Casa rural “La siesta del albañil”',
        distance: '400 m',
        description: 'Habitaciones con vigas que tienen memoria',
      },
    ],
    mission: {
      title: 'Misión: el secreto de la columnilla',
      description: 'El maestro no explica. Enseña una vez y espera.',
      tasks: [
        { text: 'Haz girar la columnilla de una maqueta y comprueba si el museo se tiene en pie' },
        { text: 'Fotografía la maqueta de un puente y cuenta sus arcos' },
        { text: 'Construye una torre con tres cosas que lleves en los bolsillos' },
        {
          text: 'Di qué hace la columnilla cuando todo va bien',
          quizQuestion: '¿Qué hace la famosa columnilla de Kolyu Ficheto mientras el edificio está firme?',
          quizAnswer: 'Gira',
          quizHint: 'Lo mismo que una peonza.',
        },
      ],
      reward: { badge: 'Aprendiz de Ficheto', title: 'Firme como un puente' },
    },
    funFact:
      'Cuando un funcionario otomano le preguntó cuánto costaría el puente de Byala, el maestro pidió varias veces menos que los ingenieros extranjeros. Y a la pregunta de con qué respondía, contestó: con mi cabeza. El puente se hizo y la cabeza siguió en su sitio.',
    quiz: { answers: ['Se queda quieta', 'Chirría', '', 'Se inclina'] },
  },
  gallery: [
    { caption: 'Una casa y un puente: dos cosas que Ficheto construye para siglos' },
    { caption: 'Arcos de piedra bajo los que el río pasa sin prisa' },
    { caption: 'El puente cubierto de Lovech, con tiendas sobre el agua' },
    { caption: 'Un campanario como los que Ficheto levanta por todo el país' },
  ],
};
