import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '8-1': {
    text: 'De hoy al día doce, los viejos miraban el tiempo: cada día enseña un mes del año que viene.',
    cta: 'Elige la próxima parada',
  },
  '8-2': {
    text: 'Tal día como hoy, en 1903, empieza en Macedonia el levantamiento de Ilinden. Sus canciones aún se cantan.',
    cta: 'Descubre un camino de insurrectos',
  },
  '8-3': {
    text: '¿Sabías que en Begliktash el sol pasa por un agujero en la piedra? Ocurre al amanecer del día más largo del año.',
    cta: 'Visita Begliktash',
  },
  '8-4': {
    text: 'Las caracolas rapana del mar Negro llegaron en los barcos del Lejano Oriente. Hoy nos las comemos con mantequilla y limón.',
    cta: 'Busca dónde comer bien',
  },
  '8-5': {
    text: 'En el río de piedra de los Puentes Dorados se buscaba oro. El agua sigue borboteando bajo las piedras.',
    cta: 'Visita los Puentes Dorados',
  },
  '8-6': {
    text: 'Es la Transfiguración. Hasta hoy no se comen las primeras uvas: se llevan a la iglesia y se reparten entre los vecinos.',
    cta: 'Descubre una tierra de vino',
  },
  '8-7': {
    text: '¿Sabías que el monasterio de Troyan y los alfareros son vecinos? El dibujo de los cuencos se llama “gota”.',
    cta: 'Visita el monasterio de Troyan',
  },
  '8-8': {
    text: 'En pleno verano el cielo se desgranará. Las perseidas caen más que nunca dentro de unas noches, y los deseos son gratis.',
    cta: 'Encuentra un cielo oscuro',
  },
  '8-9': {
    text: 'Zheravna tiene en agosto un festival al que solo se entra con traje tradicional. Los móviles se quedan en la bolsa.',
    cta: 'Visita Zheravna',
  },
  '8-10': {
    text: 'La lyutenitsa, la crema de pimientos, se remueve con una cuchara de madera larga como el brazo. La corta solo la usan los novatos.',
  },
  '8-11': {
    text: 'Esta noche túmbate en una manta y mira hacia el nordeste. Cada estrella fugaz es una mota más pequeña que un guisante.',
  },
  '8-12': {
    text: '¿Sabías que en la cueva de Devetashka se rodó una película de Hollywood? En junio y julio vuelven a mandar los murciélagos.',
    cta: 'Visita la cueva de Devetashka',
  },
  '8-13': {
    text: 'El maíz se asa en las brasas y se sala con la mano mojada. Huele hasta en el aparcamiento.',
  },
  '8-14': {
    text: 'Esta noche se reúnen cientos de peregrinos en Bachkovo. El monasterio no cierra hasta la mañana.',
    cta: 'Visita Bachkovo',
  },
  '8-15': {
    text: 'Tal día como hoy, en 718, los árabes renuncian a Constantinopla. La ayudó el ejército del kan Tervel.',
    cta: 'Descubre algo antiguo',
  },
  '8-16': {
    text: '¿Sabías que el dragón de las canciones no echa fuego, sino que se enamora? Robaba beldades y se las llevaba a las peñas.',
    cta: 'Pon rumbo a la tierra del dragón',
  },
  '8-17': {
    text: 'Tal día como hoy, en 986, Samuel pone en fuga al emperador Basilio II en la Puerta de Trajano.',
    cta: 'Visita la Puerta de Trajano',
  },
  '8-18': {
    text: 'San Juan de Rila vivió años en un árbol hueco y en una cueva. Hoy la gente se cuela por su estrecha salida.',
    cta: 'Visita el monasterio de Rila',
  },
  '8-19': {
    text: 'Tal día como hoy, en 1903, se levanta Strandzha. Su república libre duró una veintena de días.',
    cta: 'Visita Petrova Niva',
  },
  '8-20': {
    text: 'Tal día como hoy, en 917, el zar Simeón gana junto al río Aheloy una de las mayores batallas de su tiempo.',
    cta: 'Conoce al zar Simeón',
  },
  '8-21': {
    text: '¿Sabías que los voluntarios de Shipka se quedaron sin balas y tiraban piedras? Así aguantaron el paso.',
    cta: 'Visita el pico Shipka',
  },
  '8-22': { text: 'El ayran se bebe de la espuma hacia abajo. Si te queda bigote, es que es auténtico.' },
  '8-23': {
    text: 'Hoy es el día decisivo de Shipka en 1877. A la cumbre se sube por casi novecientos peldaños: cuéntalos en voz alta.',
  },
  '8-24': {
    text: 'En 1924 la catedral de San Alejandro Nevski se consagró durante tres días seguidos. Tiene tres altares, uno por día.',
    cta: 'Visita el templo',
  },
  '8-25': {
    text: '¿Sabías que Uhlovitsa, en el Ródope, está llena de “corales” de piedra? A ellos se baja por escalones empinados.',
    cta: 'Visita Uhlovitsa',
  },
  '8-26': {
    text: 'Tal día como hoy, en 1934, se inaugura el Monumento a la Libertad de Shipka. El dinero lo puso la gente, céntimo a céntimo.',
    cta: 'Visita el monumento',
  },
  '8-27': {
    text: 'Según el calendario antiguo, tal día como hoy, en 1895, Aleko lleva a trescientas personas al Cherni Vrah. “Toda una feria”, escribió después.',
    cta: 'Visita el Cherni Vrah',
  },
  '8-28': {
    text: 'En Trigrad el río entra en la Garganta del Diablo y un largo tramo no lo ha recorrido nadie con él.',
    cta: 'Visita la Garganta del Diablo',
  },
  '8-29': {
    text: 'Hoy no se comen frutas rojas. El día de la degollación de san Juan, hasta el tomate descansa.',
  },
  '8-30': {
    text: '¿Sabías que desde la Fortaleza de Asen se ve cómo la montaña se abre a la llanura? Por eso era una llave.',
    cta: 'Visita la Fortaleza de Asen',
  },
  '8-31': {
    text: 'Último día de agosto. Mañana el mar será más tranquilo, más cálido y más tuyo.',
    cta: 'Elige un sitio junto al mar',
  },
};
