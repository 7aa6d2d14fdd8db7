import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Figuras de piedra rosadas y blancas están en la ladera de Zimzelen como un cortejo de boda detenido en mitad de la canción. Es toba volcánica, depositada bajo un mar antiguo y modelada por el viento y la lluvia. La leyenda es más corta: un joven, una novia hermosa y un suegro que envidió a su hijo cuando el viento le levantó el velo a ella. El cielo se enfureció y los convirtió a todos en piedra. Del charco que hay junto a la novia dicen que son sus lágrimas.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'El lugar está unos 5 km al este de Kardzhali, y el sendero es corto. Antes del ocaso la piedra se vuelve casi roja, y entonces las fotos salen solas.',
  },
  content: {
    heroSubtitle: 'Aquí la boda se paró en pleno baile',
    fullDescription:
      'Una novia con velo, el suegro, el padrino y toda una fila de invitados esperan en la ladera de Zimzelen, y ni uno se sienta. La Boda de Piedra es rosada con el calor y casi roja al anochecer. Busca a la novia: delante se le forma un charco. Dicen que son lágrimas; los geólogos aseguran que es un hoyo. Sea como sea, no se seca deprisa.',
    history: [
      {
        title: 'Mar y ceniza',
        year: 'Hace unos 40 millones de años',
        text: 'Los volcanes echan ceniza al agua, y la ceniza se asienta como una masa. Después el mar se marcha sin recoger lo que ha ensuciado.',
      },
      {
        title: 'El velo',
        year: 'Tradición',
        text: 'El viento levantó el velo, y el suegro envidió por un instante a su hijo. El cielo los convirtió en piedra a todos menos al novio, y él pidió hacerse piedra a su lado.',
      },
      {
        title: 'El viento escultor',
        year: 'Y también ahora',
        text: 'Cada invierno el hielo le arranca un granito de arena al vestido. La fiesta cambia, solo que despacio, y nadie se va.',
      },
    ],
    relatedPeople: [
      {
        name: 'La novia',
        role: 'Heroína de piedra',
        connection: 'Los fotógrafos la adoran, y ella mira a otro lado.',
      },
    ],
    nearbySites: [
      {
        name: 'El charco de la novia',
        distance: '0 m',
        description: 'Prueba primero con la vista y luego con el dedo',
      },
      {
        name: 'La meseta sobre las figuras',
        distance: '200 m',
        description: 'Desde arriba los invitados parecen aún más despistados',
      },
    ],
    nearbyAttractions: [
      { distance: '2,5 km', description: 'Un monasterio hallado bajo los sembrados' },
      { distance: '3 km', description: 'Cristales y pendientes de oro' },
      { distance: '11 km', description: 'Una ciudad de roca con vistas' },
    ],
    restaurants: [
      { name: 'Fonda “La tarta se endureció”', distance: '4 km', description: 'Sopa de boda' },
      { name: 'Restaurante “El padrino aún no ha pagado”', description: 'Cordero de fiesta' },
      { name: 'Café “Un terrón de azúcar, un terrón de toba”', description: 'No los confundas' },
      { name: 'Hotel “El novio puede esperar”', description: 'Habitaciones con balcón a las colinas' },
    ],
    mission: {
      title: 'Misión: invitado con retraso',
      description: 'Entra sin ruido. Todavía nadie ha dicho “sí, quiero”.',
      tasks: [
        { text: 'Encuentra a la novia sin preguntar' },
        { text: 'Fotografía el cortejo de boda de piedra' },
        { text: 'Ponte en un sitio libre y quédate de piedra mientras te hacen la foto' },
        {
          text: 'Di qué levantó el velo',
          quizQuestion: '¿Qué levanta el velo de la novia en la tradición?',
          quizAnswer: 'Un viento fuerte',
          quizHint: 'Mueve también las hojas de los árboles.',
        },
      ],
      reward: { badge: 'Padrino de piedra', title: 'Convidado sin regalo' },
    },
    funFact:
      'La roca es ceniza volcánica endurecida bajo un mar antiguo. Es tan porosa que un trozo pesa sorprendentemente poco, y el rosa le viene del hierro.',
    quiz: { answers: ['Una lluvia torrencial', '', 'Un invitado curioso', 'Un pope enfadado'] },
  },
  gallery: [
    { caption: 'La Boda de Piedra al amanecer, cerca de Zimzelen' },
    { caption: 'Al caer la tarde, a los invitados se les suben los colores' },
    { caption: 'Un vestido de novia: así se imaginan el suyo' },
  ],
};
