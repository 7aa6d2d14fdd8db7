import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El río Erma ha cortado la roca junto a Tran por un sitio tan estrecho que las dos paredes casi se tocan. La puerta de piedra se alza decenas de metros sobre el agua, y por encima cruza un puentecito desde el que se ve directamente el fondo. El sendero sigue junto al río y luego hacia la cresta, con bancos y miradores por el camino. En primavera el agua ruge; en agosto susurra.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'El sendero entero tiene 13 km y lleva casi todo el día, pero a la puerta se llega en pocos minutos. En los puentecitos lleva a los niños de la mano.',
  },
  content: {
    heroSubtitle: 'El pequeño río que corta la roca',
    fullDescription:
      'El Erma es manso y no muy grande, pero junto a Tran se planta frente a una montaña de caliza y gana. Entre las paredes verticales queda una rendija por la que pasan el agua, el viento y tú, por puentecitos de madera y un túnel corto en la roca. Lo mejor es por la mañana, cuando el sol solo ha llegado a lo alto de una de las paredes.',
    history: [
      {
        title: 'El agua contra la roca',
        text: 'Durante millones de años el río excava la caliza, grano a grano. La roca no se rinde de golpe: en algunos sitios aún se ven pozas redondas, perforadas por piedras que el agua hacía girar como una broca.',
      },
      {
        title: 'Los albañiles de la comarca de Tran',
        year: 'Siglo XIX',
        text: 'La tierra aquí es escasa, así que los hombres se van a trabajar fuera como albañiles. Los constructores de Tran levantan casas por toda la península, y en primavera vuelven con dinero, herramientas e historias contadas en una lengua secreta del oficio.',
      },
      {
        title: 'La frontera se mueve',
        text: 'Después de la Primera Guerra Mundial, una frontera nueva separa pueblos, campos y parientes. El Erma no hace caso: entra y sale del país como siempre. Pero la gente todavía habla de los encuentros a través de la alambrada.',
      },
      {
        title: 'El desfiladero, protegido',
        text: 'El lugar se declara monumento natural. En las paredes verticales, donde nadie puede poner el pie, crecen flores raras, y en las grietas anidan aviones roqueros y vencejos.',
      },
      {
        title: 'Un sendero sobre el agua',
        year: 'Hoy',
        text: 'Un sendero señalizado pasa por el mismo desfiladero y luego sube a un mirador que lo domina. Abajo te sientes una hormiga; arriba, un valiente. Lleva calzado que no resbale y las manos libres.',
      },
    ],
    relatedPeople: [
      {
        name: 'Konstantin Jireček',
        role: 'Historiador y viajero (1854–1918)',
        connection: 'Recorre el joven principado libreta en mano y describe también la comarca de Tran.',
      },
    ],
    nearbySites: [
      { name: 'El túnel del sendero', distance: '0 m', description: 'Corto, oscuro y perfecto para el eco' },
      {
        name: 'El mirador sobre el desfiladero',
        distance: '600 m',
        description: 'Desde aquí el río es fino como un hilo',
      },
    ],
    nearbyAttractions: [
      { name: 'La ciudad de Tran', distance: '3 km', description: 'Una ciudad pequeña con gran carácter' },
      { name: 'El pico Ruy', distance: '10 km', description: 'Una cresta pedregosa en la misma frontera' },
    ],
    restaurants: [
      { name: 'Fonda “La tortuga corredora”', description: 'Banitsa (hojaldre de queso) de Tran y yogur' },
      {
        name: 'Asador “El eco ha pedido otra”',
        distance: '400 m',
        description: 'Te sientas una vez, oyes dos',
      },
      { name: 'Café “Una taza en la cuerda”', description: 'Un café antes del sendero' },
      { name: 'Hotel “La liebre con maleta”', description: 'Unas cuantas habitaciones en el centro de Tran' },
      { name: 'Casa rural “La tía Niebla”', distance: '5 km', description: 'Patio, frutales y silencio' },
    ],
    mission: {
      title: 'Misión: por la puerta de piedra',
      description: 'Sigue al río allí donde es más fuerte que la montaña.',
      tasks: [
        { text: 'Cruza el puentecito y oye cómo cambia la voz del agua' },
        { text: 'Fotografía las rocas verticales del desfiladero' },
        { text: 'Entra en el túnel y prueba el eco' },
        { text: 'Fotografía el río apretado entre las dos paredes' },
        {
          text: 'Responde: ¿en qué país nace el Erma?',
          quizQuestion: '¿En qué país nace el río Erma?',
          quizAnswer: 'Serbia',
          quizHint: 'La frontera con él está a solo unos kilómetros de aquí.',
        },
      ],
      reward: { badge: 'Amigo del Erma', title: 'Vencedor del cañón' },
    },
    funFact:
      'El escritor Aleko Konstantínov vio el desfiladero y exclamó: “¿Cómo? ¿Esto es Suiza?”. Y es verdad que al Erma le gusta el extranjero: cruza la frontera dos veces y vuelve al sitio del que vino.',
    quiz: { answers: ['', 'Albania', 'Grecia', 'Rumanía'] },
  },
  gallery: [
    { caption: 'El desfiladero del Erma entre las rocas rojas de Tran' },
    { caption: 'Un puente colgante muy por encima del estrecho río' },
    { caption: 'Las rocas verticales entre las que apenas pasa el camino' },
    { caption: 'La puerta de roca del Erma, vista desde el agua' },
  ],
};
