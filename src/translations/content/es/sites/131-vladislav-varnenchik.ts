import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El 10 de noviembre de 1444, el rey Vladislao III Jagellón, de veinte años, galopa hacia el campamento del sultán en Varna y no vuelve. Su mausoleo está metido en un túmulo tracio, en medio de un parque tranquilo, y en él yace un caballero de piedra sobre una tumba vacía: el cuerpo del rey nunca apareció. En el museo de al lado hay armaduras, banderas y un mapa de la batalla que explica por qué estrecho margen se perdió.',
    workingHours: '10:00–17:00 (mar–dom)',
    admission: '6 leva (3 €)',
    tips: 'Sube a los dos túmulos: la batalla se entiende mejor desde arriba. El parque tiene sombra y es agradable para los niños, y cada otoño se conmemora el combate.',
  },
  content: {
    heroSubtitle: 'El parque guarda a un caballero sin tumba',
    fullDescription:
      'Dos soberanos, una gran llanura y un día que decide el destino de los Balcanes. Hoy en el mismo sitio crecen árboles, y los niños trepan a los túmulos de hierba para ver más lejos. En el museo las espadas parecen demasiado pesadas para una persona. Las llevaban chicos apenas mayores que los que hoy acaban el instituto.',
    history: [
      {
        title: 'Una campaña hacia el mar',
        year: 'Otoño de 1444',
        text: 'Un ejército de polacos, húngaros, checos, búlgaros y muchos pueblos más sale hacia Varna. Espera barcos y ayuda. En lugar de eso se entera de que el sultán Murad II ya ha cruzado los estrechos con un ejército inmenso.',
      },
      {
        title: 'El rey no espera',
        year: '10 de noviembre de 1444',
        text: 'La batalla está indecisa. Juan Hunyadi, con su experiencia, aconseja mantener la formación, pero Vladislao ve la tienda del sultán y lleva a sus caballeros derecho hacia ella. Cae su caballo y después cae él.',
      },
      {
        title: 'El rey que dicen que se salvó',
        text: 'Su cuerpo no aparece, aunque cuentan que habría sido fácil reconocerlo: el rey tenía seis dedos en un pie. Por Europa corre el rumor de que vive y se esconde como ermitaño en una isla lejana. A la gente le resulta más fácil creer en una leyenda que en un trono vacío.',
      },
      {
        title: 'Una tumba en un túmulo tracio',
        text: 'Los vecinos de Varna construyen un mausoleo simbólico y lo encajan en un túmulo funerario mucho más antiguo. Así, un noble tracio cuyo nombre no sabemos recibe por vecino a un rey polaco.',
      },
      {
        title: 'Enemigos en la misma vitrina',
        text: 'En el museo hay armaduras, armas y banderas relacionadas con los dos ejércitos. En la sala están tranquilas, una al lado de la otra. A veces la historia consigue reconciliar a la gente, aunque sea con unos siglos de retraso.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vladislao III Jagellón',
        role: 'Rey de Polonia y Hungría (1424–1444)',
        connection: 'Muere junto a estos túmulos. Por eso la historia lo llama Varnenchik, “el de Varna”.',
      },
      {
        name: 'Juan Hunyadi',
        role: 'General húngaro (s. XV)',
        connection: 'Dirige la campaña junto al rey y logra sacar a parte del ejército tras la derrota.',
      },
    ],
    nearbySites: [
      { name: 'El mausoleo', distance: '0 m', description: 'Un caballero de piedra en el viejo túmulo' },
      { name: 'El museo de la batalla', distance: '100 m', description: 'Yelmos, espadas y un mapa grande' },
    ],
    nearbyAttractions: [
      { distance: '4,9 km', description: 'Un oro más viejo que todos los reyes' },
      { distance: '5,8 km', description: 'Los baños públicos de Odesos' },
      { distance: '19 km', description: 'Columnas de piedra en medio de la arena' },
    ],
    restaurants: [
      { name: 'Fonda “Un yelmo de sopa”', description: 'Cuenco grande, nada de hierro' },
      { name: 'Restaurante “La intendencia del rey”', description: 'Asado, pan y verduras' },
      { name: 'Café “Túmulo con nata”', description: 'Café bajo los árboles' },
      {
        name: 'Hotel “El caballero se quitó las botas”',
        distance: '1,2 km',
        description: 'Camas blandas después de una larga campaña',
      },
    ],
    mission: {
      title: 'Misión: la decisión del rey',
      description: 'Recorre el campo y decide qué habrías aconsejado tú.',
      tasks: [
        { text: 'Busca al caballero de piedra del túmulo y adivina por su cara cuántos años tiene' },
        { text: 'Fotografía el mausoleo de Vladislao' },
        { text: 'Mira el mapa de la batalla y señala de dónde salen los caballeros' },
        {
          text: 'Responde: ¿cuántos años tiene el rey?',
          quizQuestion: '¿Cuántos años tiene el rey Vladislao en la batalla de Varna?',
          quizAnswer: 'Veinte',
          quizHint: 'Dos veces diez.',
        },
      ],
      reward: { badge: 'Escudo leal', title: 'Caballero de Varna' },
    },
    funFact:
      'El apodo polaco Warneńczyk quiere decir “de Varna”. Vladislao solo pasa unos días junto a la ciudad, y se queda con ese nombre para siempre.',
    quiz: { answers: ['Doce', '', 'Treinta y cinco', 'Cincuenta'] },
  },
  gallery: [
    { caption: 'El mausoleo del rey Vladislao, encajado en un túmulo tracio' },
    { caption: 'Un caballo blanco en el campo de hierba donde cayó el rey' },
    { caption: 'Una bandera de la sala en la que los dos ejércitos están en paz' },
  ],
};
