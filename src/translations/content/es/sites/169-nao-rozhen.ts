import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El mayor observatorio de Bulgaria mira el cielo desde casi 1.760 metros de altitud, lejos de las luces de las ciudades. El telescopio de dos metros de Rozhen funciona desde 1981 y ha ayudado a descubrir asteroides con nombre búlgaro. Los visitantes ven la cúpula, el espejo y a la gente para la que la noche es jornada laboral. Tras una hora aquí, las estrellas ya no parecen puestas al azar.',
    workingHours: 'Charlas: junio–septiembre (todos los días), octubre–mayo (sáb–dom)',
    admission: '4 leva (2 €)',
    tips: 'Se entra con charla, así que pregunta antes cuándo es la siguiente. Arriba hace fresco hasta en julio, lleva chaqueta.',
  },
  content: {
    heroSubtitle: 'Gente que desayuna por la noche',
    fullDescription:
      'En Rozhen el día es para dormir, y el trabajo empieza en cuanto salen las estrellas. Se abre la cúpula, y el espejo de dos metros recoge una luz que partió antes de que hubiera teléfonos y, a veces, antes de que hubiera personas. Los visitantes vienen de día y ven la enorme máquina en reposo. Entonces puedes preguntarlo todo. Los astrónomos están acostumbrados a las preguntas sin fin.',
    history: [
      {
        title: 'Se busca oscuridad',
        year: 'Años 1960',
        text: 'Los científicos recorren las montañas en busca de un sitio con aire limpio, muchas noches despejadas y pocas lámparas. Gana el Ródope. Estrellas hay en todas partes, pero no en todas se ven.',
      },
      {
        title: 'Un espejo en la curva',
        year: 'Años 1970',
        text: 'El telescopio viaja por piezas en carreteras de montaña. Lo más valioso es el gran espejo, que no puede llevarse ni un arañazo.',
      },
      {
        title: 'Se abre la cúpula',
        year: '13 de marzo de 1981',
        text: 'El observatorio empieza a funcionar oficialmente. El telescopio de dos metros es el mayor del sudeste de Europa en su época. Los astrónomos pueden ya mirar galaxias, en vez de solo leer sobre ellas.',
      },
      {
        title: 'Plovdiv entre los planetas',
        year: 'Años 1980',
        text: 'Vladimir Shkodrov y Violeta Ivanova descubren asteroides y les ponen nombres búlgaros. Así, alrededor del Sol giran Plovdiv, Rozhen y otras palabras conocidas.',
      },
    ],
    relatedPeople: [
      {
        name: 'Violeta Ivanova',
        role: 'Astrónoma',
        connection: 'Descubre en Rozhen muchos asteroides y reparte nombres búlgaros por el sistema solar.',
      },
      {
        name: 'Vladimir Shkodrov',
        role: 'Astrónomo (1930–2010)',
        connection: 'Trabaja en Rozhen y es codescubridor de asteroides observados desde aquí.',
      },
    ],
    nearbySites: [
      { name: 'El telescopio de dos metros', distance: '0 m', description: 'Un espejo para luz muy antigua' },
      {
        name: 'El bosque que rodea las cúpulas',
        distance: '100 m',
        description: 'Abetos que de noche cuidan la oscuridad',
      },
    ],
    nearbyAttractions: [
      { distance: '6,4 km', description: 'Un pueblo soleado con un yogur famoso' },
      { distance: '7,8 km', description: 'De las estrellas, directamente bajo tierra' },
      {
        name: 'Las praderas de Rozhen',
        distance: '5 km',
        description: 'Una gran fiesta popular, cordero asado y cien gaitas',
      },
    ],
    restaurants: [
      { name: 'Fonda “Cena para desayunar”', description: 'Huevos, queso y sopa de cordero' },
      { name: 'Asador “Asteroide con cebolla”', description: 'Albóndigas redondas de órbita incierta' },
      { name: 'Salón de té “Año luz”', description: 'Aquí nadie tiene prisa por traerte la cuenta' },
      {
        name: 'Casa rural “Las persianas son para los astrónomos”',
        distance: '6 km',
        description: 'Cortinas negras y desayuno tarde',
      },
    ],
    mission: {
      title: 'Misión: luz con muchos años',
      description: 'Mira atrás en el tiempo sin volverte.',
      tasks: [
        { text: 'Escucha la charla y haz una pregunta sobre las estrellas' },
        { text: 'Fotografía una cúpula del observatorio' },
        { text: 'Encuentra el punto más oscuro del horizonte y piensa por dónde llegará la noche' },
        {
          text: 'Responde: ¿cuántos metros mide el espejo del telescopio grande?',
          quizQuestion: '¿Cuántos metros de diámetro tiene el espejo del mayor telescopio de Rozhen?',
          quizHint: 'Lo que mide un jugador de baloncesto muy alto.',
        },
      ],
      reward: { badge: 'Asteroide de Rozhen', title: 'Turno de noche' },
    },
    funFact:
      'Cuando miras la galaxia de Andrómeda, ves una luz de unos dos millones y medio de años. La foto es antigua, pero llega recién hecha.',
    quiz: { answers: ['', '', '', 'Medio'] },
  },
  gallery: [
    { caption: 'Las cúpulas del observatorio de Rozhen bajo las estrellas' },
    { caption: 'De día las cúpulas duermen, y los bosques de alrededor están despiertos' },
    { caption: 'Ovejas en las praderas de Rozhen, famosas por su fiesta' },
  ],
};
