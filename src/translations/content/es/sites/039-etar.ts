import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En Etar el agua hace casi todo el trabajo: teje, afila, muele, mueve tornos y lava alfombras. Lazar Donkov reúne aquí los oficios de la comarca de Gabrovo y en 1964 abre un museo donde los artesanos no son figuras de cera, sino gente viva. En los talleres se forjan cuchillos, se funden campanillas y se tornea barro, y del horno sale olor a simid, el pan de garbanzo. Ante la gran rueda hidráulica se callan hasta los niños más ruidosos.',
    workingHours: '09:00–18:00 (verano), 09:00–16:30 (invierno)',
    admission: '8 leva (4 €) / familiar 16 leva (8 €)',
    tips: 'Llévate un gallito de caramelo y tómate un café hecho en la arena. Ven entre semana por la mañana: los artesanos tienen más tiempo para charlar y a veces te dejan el martillo.',
  },
  content: {
    heroSubtitle: 'Un río con más de un oficio',
    fullDescription:
      'El Sivek es un río pequeño, pero en toda la comarca de Gabrovo nadie trabaja más que él. En Etar mueve piedras de molino, golpea con los mazos, lava alfombras y trenza cordones, y luego sigue río abajo sin pedir sueldo. Recorre la calle de los artesanos siguiendo tu nariz: aquí cuero, allí madera, y esa cola de ahí es la del pan.',
    history: [
      {
        title: 'El Balcán no da trigo',
        text: 'La tierra de Gabrovo es empinada y tacaña, así que la gente se fía de sus manos. Los ríos ponen la fuerza, y las caravanas reparten cuchillos, cordones y pucheros por todo el Imperio otomano.',
      },
      {
        title: 'El hombre que coleccionaba molinos',
        year: 'Años 1950',
        text: 'Las fábricas desplazan a los viejos talleres, que empiezan a pudrirse. Lazar Donkov recorre los pueblos, mide, dibuja y convence a los artesanos de que le cuenten cómo se hace exactamente una rueda para que no se pare.',
      },
      {
        title: 'El museo echa a girar',
        text: 'Se ponen en marcha los primeros ingenios y el agua entra en los canales. Los mazos empiezan a retumbar y los visitantes comprenden que en este museo no hace falta guardar silencio.',
      },
      {
        title: 'La calle de los artesanos crece',
        text: 'Junto al río se construyen casas según el modelo de viejos edificios de Gabrovo: miradores volados, tienda abajo y vida arriba. Cada una tiene su oficio, así que la calle nunca huele igual en dos puertas.',
      },
      {
        title: 'El oficio busca aprendices',
        year: 'Hoy',
        text: 'Los niños vienen a tornear, tejer y amasar barro. Cada otoño se reúnen aquí artesanos de muchos lugares y se enseñan unos a otros lo que, según dicen, ya nadie sabe hacer.',
      },
    ],
    relatedPeople: [
      {
        name: 'Lazar Donkov',
        role: 'Creador del museo (1908–1976)',
        connection:
          'Recorre el Balcán en busca de viejos talleres y encuentra la manera no solo de enseñarlos, sino de hacerlos trabajar.',
      },
    ],
    nearbySites: [
      {
        name: 'Los talleres junto al agua',
        distance: '0 m',
        description: 'Tornos, batanes y máquinas de trenzar',
      },
      {
        name: 'La calle de los artesanos',
        distance: '200 m',
        description: 'Una calle que huele a panecillos simid',
      },
    ],
    nearbyAttractions: [
      { distance: '10 km', description: 'La escuela que pagaron los comerciantes' },
      { distance: '11 km', description: 'El gato de Gabrovo ya viene sin cola' },
      { distance: '8,8 km', description: 'El monumento sobre el puerto de montaña' },
    ],
    restaurants: [
      { name: 'Mehana “La rueda tiene hambre”', description: 'Gachas de maíz y queso del Balcán' },
      { name: 'Asador “El mazo descansa los domingos”', description: 'Jugoso, rápido y ruidoso' },
      { name: 'Panadería “La cola del pan”', description: 'Avanza, aunque despacio' },
      { name: 'Casa rural “El Sivek te arrulla”', distance: '600 m', description: 'Una ventana al río' },
    ],
    mission: {
      title: 'Misión: aprendiz por un día',
      description: 'Averigua qué artesano usa las manos y cuál, el río.',
      tasks: [
        { text: 'Sigue un canal de agua desde el río hasta la máquina que mueve' },
        { text: 'Fotografía una rueda hidráulica en marcha' },
        { text: 'Pregúntale a un artesano qué es lo más difícil de su oficio' },
        {
          text: 'Responde: ¿qué fuerza mueve las máquinas?',
          quizQuestion: '¿Qué mueve las máquinas en los talleres de Etar?',
          quizAnswer: 'El agua',
          quizHint: 'Presta oído: suena a lo largo de toda la calle.',
        },
      ],
      reward: { badge: 'Aprendiz con futuro', title: 'Oficial del río' },
    },
    funFact:
      'La lavadora de agua de Etar lava de verdad. Las alfombras giran en un remolino de agua rápida, y en lugar de detergente se usa paciencia.',
    quiz: { answers: ['El vapor', 'La electricidad', 'El viento'] },
  },
  gallery: [
    { caption: 'El molino de Etar, que mueve el pequeño Sivek' },
    { caption: 'Un telar en el que la alfombra crece fila a fila' },
    { caption: 'Una jarra de barro recién salida de las manos del alfarero' },
    { caption: 'Casa con mirador volado en la calle de los oficios' },
  ],
};
