import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El 6 de septiembre de 1885, el Principado de Bulgaria y Rumelia Oriental se unen casi sin un disparo, y Plovdiv está en el centro de todo. El museo histórico cuenta la Unificación en el edificio donde se reunía la Asamblea Regional. Telegramas, banderas y retratos muestran lo valiente y lo arriesgada que fue la decisión. Entre los héroes, casi cada visitante reconoce el nombre de su propia calle.',
    workingHours: '10:00–17:00 (mar–dom)',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'El día en que dos se hacen uno',
    fullDescription:
      'Entre 1878 y 1885 vas de Sofía a Plovdiv y a medio camino cruzas una frontera, aunque a los dos lados las abuelas hacen la misma banitsa (hojaldre de queso). El museo histórico cuenta cómo se acaba aquello: con telegramas, unos cuantos jinetes, un gobernador al que despiertan y muchos sombreros al aire. El edificio se construyó para el parlamento de Rumelia Oriental. Lo último importante que oyó fue que ese Estado ya no existía.',
    history: [
      {
        title: 'Una frontera por el medio',
        text: 'Las grandes potencias dividen a los búlgaros recién liberados. El norte pasa a ser principado; Tracia, una región con nombre raro y signo ajeno en los sellos. La gente lo pronuncia, suspira y sigue casándose a través de la frontera.',
      },
      {
        title: 'Un parlamento de Italia',
        year: 'Años 1880',
        text: 'El arquitecto Pietro Montani proyecta una sala para los diputados de la región. En ella se habla búlgaro, griego y turco. Pero las discusiones más largas son siempre por lo mismo: ¿hasta cuándo seremos dos Estados?',
      },
      {
        title: '¡Despertad al gobernador!',
        year: '6 de septiembre de 1885',
        text: 'Al amanecer, insurrectos y soldados rodean el konak (sede del poder otomano). El gobernador Gavril Krastevich dice que él también es búlgaro y no se resiste. A mediodía, Rumelia ya es pasado.',
      },
      {
        title: 'Un príncipe en el tren',
        year: 'Septiembre de 1885',
        text: 'El príncipe Alejandro de Battenberg acepta la Unificación entre dudas y llega a Plovdiv entre flores. Poco después ataca la vecina Serbia, y el joven ejército tiene que defender la nueva frontera. Se las arregla.',
      },
      {
        title: 'Una sala para los recuerdos',
        year: 'Hoy',
        text: 'En el edificio están las banderas, las fotos y los objetos de la gente de aquella noche. El 6 de septiembre la ciudad lo celebra con conciertos y fuegos artificiales. Si ese día estás aquí, trae un sombrero para lanzarlo al aire.',
      },
    ],
    relatedPeople: [
      {
        role: 'Escritor y revolucionario (1850–1889)',
        connection: 'Encabeza el comité secreto que prepara la Unificación.',
      },
      {
        name: 'Prodan Tishkov, Chardafon el Grande',
        role: 'Revolucionario (1860–1906)',
        connection: 'Lleva a los insurrectos de Golyamo Konare a Plovdiv. Su apodo ya suena a título.',
      },
      {
        name: 'Gavril Krastevich',
        role: 'Último gobernador de Rumelia Oriental (1817–1898)',
        connection: 'Podría llamar a tropas extranjeras, pero no lo hace y cede su puesto.',
      },
    ],
    nearbySites: [
      { name: 'La sala de la Unificación', distance: '0 m', description: 'Banderas y gente con bigote' },
      { name: 'Plaza Saedinenie', distance: '50 m', description: 'Un lugar para citas y para salvas' },
    ],
    nearbyAttractions: [
      { distance: '350 m', description: 'Empedrado, aleros y tres colinas' },
      { distance: '450 m', description: 'Kukeri y gaitas tras una fachada curva' },
      { distance: '550 m', description: 'Gradas de mármol bajo la calle principal' },
    ],
    restaurants: [
      {
        name: 'Restaurante “Pasaporte de Rumelia”',
        description: 'Platos de los dos lados de la antigua frontera',
      },
      { name: 'Fonda “Se enfrió el telegrama”', description: 'Menú del día para mensajeros con prisa' },
      { name: 'Pastelería “Dos en uno”', description: 'Tarta de chocolate con crema de vainilla' },
      { name: 'Hotel “El gobernador duerme”', description: 'Mañanas tranquilas y cortinas gruesas' },
    ],
    mission: {
      title: 'Misión: telegrama a Sofía',
      description: 'Da la noticia antes de que alguien se te adelante.',
      tasks: [
        { text: 'Encuentra en un mapa la frontera entre el Principado de Bulgaria y Rumelia Oriental' },
        { text: 'Fotografía el edificio del museo' },
        { text: 'Redacta un telegrama sobre la Unificación que no pase de siete palabras' },
        {
          text: 'Responde: ¿qué celebran los búlgaros el 6 de septiembre?',
          quizQuestion: '¿Qué fiesta es el 6 de septiembre?',
          quizAnswer: 'La Unificación',
          quizHint: 'La palabra significa que dos partes se hacen una.',
        },
      ],
      reward: { badge: 'Unificador', title: 'Mensajero de Plovdiv' },
    },
    funFact:
      'Con los insurrectos entra en Plovdiv también la maestra Nedyalka Shileva, sable en mano. Desde entonces la llaman la princesa de la Unificación.',
    quiz: { answers: ['La Independencia', 'La Liberación', '', 'El día de las letras'] },
  },
  gallery: [
    { caption: 'El edificio donde se reunía la asamblea de Rumelia Oriental' },
    { caption: 'Una bandera de los días en que desaparece la frontera' },
    { caption: 'Una campana que anuncia la Unificación' },
  ],
};
