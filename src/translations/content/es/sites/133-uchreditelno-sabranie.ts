import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En este edificio se aprueba el 16 de abril de 1879 la Constitución de Tarnovo, una de las más liberales de su tiempo. Lo irónico es que Kolyu Ficheto lo construye en 1872 como konak (sede del poder otomano). En la sala grande los asientos de los diputados están como entonces, y casi se oyen sus discusiones, que duraron dos meses. Las otras plantas cuentan el Renacimiento nacional en Tarnovo y las ciudades de alrededor.',
    admission: '6 leva (3 €)',
    tips: 'Siéntate un minuto en la sala y lee unos artículos de la constitución. Baja después por la calle Gurko, que está a dos pasos.',
  },
  content: {
    heroSubtitle: 'Dos meses de discusiones y un Estado',
    fullDescription:
      'Imagina una clase de más de doscientas personas donde todas quieren hablar. Hay obispos, maestros, comerciantes y antiguos rebeldes. Ninguno ha montado nunca un Estado. En el invierno de 1879 se sientan en esta sala y escriben reglas para todos, incluido el príncipe, al que aún no han elegido. Discuten, se enfadan y vuelven a sentarse en su sitio. Dos meses después, el Estado tiene su ley.',
    history: [
      {
        title: 'El konak de un constructor búlgaro',
        text: 'Kolyu Ficheto construye el gran edificio para el gobernador turco. Los despachos son amplios, y la fachada mira al río. Cinco años después el gobernador ya no está, y las sillas hacen falta para otra cosa.',
      },
      {
        title: 'La primera campanilla',
        year: '10 de febrero de 1879',
        text: 'Los diputados llegan en trineo, a caballo y a pie. Discuten si habrá una cámara alta, cuánto poder tendrá el príncipe y quién podrá votar. Los secretarios escriben hasta que se les hielan los dedos.',
      },
      {
        title: '¿La capital? ¡Sofía!',
        text: 'Tarnovo espera seguir siendo la capital, como en tiempos de los zares. El historiador Marin Drinov propone Sofía, para que quede cerca de todos los búlgaros de los Balcanes. Los anfitriones se tragan la ofensa y sirven la comida.',
      },
      {
        title: 'Las firmas',
        year: '16 de abril de 1879',
        text: 'Hecho: todos son iguales ante la ley, la prensa es libre, y el esclavo que pise tierra búlgara pasa a ser un hombre libre. Para su época es atrevido, hasta en Estados mucho más viejos.',
      },
      {
        title: 'Un incendio y un segundo comienzo',
        text: 'El fuego destruye el edificio, pero la ciudad guarda los planos en la memoria y lo vuelve a levantar. Desde 1985 es un museo. La sala está otra vez llena de sillas, y solo falta el orden del día.',
      },
    ],
    relatedPeople: [
      {
        name: 'El exarca Antim I',
        role: 'Clérigo (1816–1888)',
        connection:
          'Preside la asamblea. Antes ha estado preso por no callar sobre el Levantamiento de Abril.',
      },
      {
        name: 'Petko Slaveykov',
        role: 'Poeta y diputado (1827–1895)',
        connection:
          'Una de las lenguas más afiladas de la sala. Defiende las leyes sencillas y las libertades anchas.',
      },
      {
        name: 'Marin Drinov',
        role: 'Historiador (1838–1906)',
        connection: 'Propone Sofía como capital y con eso cambia el mapa del país.',
      },
    ],
    nearbySites: [
      {
        name: 'La sala de los diputados',
        distance: '0 m',
        description: 'Filas de sillas y un gran silencio después del gran ruido',
      },
      {
        name: 'El monumento a la Madre Bulgaria',
        distance: '300 m',
        description: 'La plaza donde queda todo el mundo',
      },
    ],
    nearbyAttractions: [
      { distance: '100 m', description: 'Las vitrinas de la vieja capital, justo a tu lado' },
      { distance: '1 km', description: 'Las columnas que recuerdan a los kanes' },
      { description: 'Aquí se gobernaba sin Parlamento' },
    ],
    restaurants: [
      { name: 'Restaurante “Punto primero: sopa”', description: 'Aprobada por unanimidad' },
      { name: 'Fonda “La oposición pide sal”', description: 'Dos puntos de vista y una sola carta' },
      {
        name: 'Café “Receso entre dos sesiones”',
        description: 'El café es fuerte; las conversaciones, también',
      },
      {
        name: 'Hotel “Mandato hasta el desayuno”',
        distance: '350 m',
        description: 'Habitaciones con vistas a la curva del Yantra',
      },
    ],
    mission: {
      title: 'Misión: un escaño por una hora',
      description: 'Siéntate en la historia, levanta la mano y di lo que piensas.',
      tasks: [
        { text: 'Busca la sala y elige desde qué silla te oiría todo el Parlamento' },
        { text: 'Fotografía el edificio por fuera' },
        { text: 'Propón una ley familiar y sométela a votación a mano alzada' },
        {
          text: 'Responde: ¿qué aprueban los diputados?',
          quizQuestion: '¿Cómo se llama la ley principal, aprobada aquí el 16 de abril de 1879?',
          quizAnswer: 'Constitución',
          quizHint: 'Empieza por “C”, y todas las demás leyes la obedecen.',
        },
      ],
      reward: { badge: 'Mano levantada', title: 'Escaño con buenas ideas' },
    },
    funFact:
      'Las actas de las discusiones se conservan. En ellas hay interrupciones, bromas e insultos, así que el primer Parlamento búlgaro suena sorprendentemente familiar.',
    quiz: { answers: ['Manifiesto', 'Tratado', 'Firmán'] },
  },
  gallery: [
    { caption: 'El edificio de Tarnovo en el que nace la Constitución' },
    { caption: 'Un libro con las leyes ante las que todos son iguales' },
    { caption: 'Una imprenta: las nuevas leyes la hacen libre' },
    { caption: 'Las casas de la ciudad vieja, en fila sobre el Yantra' },
  ],
};
