import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El torpedero “Drazki” está hoy en tierra, delante del museo, pero en noviembre de 1912 se acerca a oscuras al crucero otomano “Hamidiye” y lo alcanza con un torpedo. En el jardín hay anclas, cañones y el yate “Kor Karoli”, con el que Georgi Georgiev da la vuelta al mundo en solitario. Dentro, las salas hablan de los marinos con banderas, maquetas de barcos y diarios de travesías lejanas.',
    workingHours: 'Mié–dom 10:00–18:00 (lun–mar cerrado)',
    admission: '10 leva (5 €) / 5 leva (2,50 €) estudiantes',
    tips: 'Sube a la cubierta del “Drazki” y mira qué poco sitio tenía la tripulación. El museo está en el Jardín Marítimo y se combina bien con un paseo junto al mar.',
  },
  content: {
    heroSubtitle: 'Los barcos que guardan el Jardín Marítimo',
    fullDescription:
      'En el Jardín Marítimo, entre paseos y helados, un barco de guerra ha parado para siempre. Lo rodean anclas más pesadas que un coche, minas con cuernecillos y un periscopio por el que las gaviotas parecen muy sospechosas. Sube a cubierta y agacha la cabeza: los marineros no eran bajos, es que el barco es estrecho.',
    history: [
      {
        title: 'Una flota de unos pocos vapores',
        text: 'El nuevo Estado búlgaro recibe sus primeros barcos de guerra en el Danubio. Los marineros aprenden sobre la marcha, y las órdenes aún suenan con acento ruso. El mar llega unos años después.',
      },
      {
        title: 'Un torpedo en la oscuridad',
        year: '21 de noviembre de 1912',
        text: 'Cuatro barquitos salen de Varna contra un gran crucero. El “Drazki” es el que más se acerca, dispara y acierta. El “Hamidiye” llega a duras penas a Constantinopla con la proa en el agua, y el bloqueo de la costa se afloja.',
      },
      {
        title: 'Un camarote para los recuerdos',
        text: 'Oficiales de marina reúnen banderas, mapas e instrumentos para que no se pierdan. La pequeña colección crece y con los años se hace museo. Los objetos más pesados se quedan en el patio: no hay puerta para ellos, así de sencillo.',
      },
      {
        title: 'El “Drazki” en seco',
        text: 'Sacan el barco a la orilla y lo colocan sobre un pedestal. Desde entonces, varias generaciones de niños han girado un timón imaginario en su cubierta.',
      },
      {
        title: 'Solo alrededor de la Tierra',
        text: 'Georgi Georgiev da la vuelta al mundo en el yate “Kor Karoli” en poco más de doscientos días. Come de latas, habla con el viento y regresa a La Habana, justo de donde salió.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimitar Dobrev',
        role: 'Oficial de marina (1868–1944)',
        connection: 'Manda la escuadrilla de torpederos la noche del ataque.',
      },
      {
        name: 'Georgi Georgiev',
        role: 'Navegante (1930–1980)',
        connection:
          'El primer búlgaro que da la vuelta al mundo solo en un yate. El barco está delante del museo.',
      },
    ],
    nearbySites: [
      { name: 'El torpedero “Drazki”', distance: '0 m', description: 'Míralo desde la proa' },
      { name: 'El Jardín Marítimo', description: 'Sombra desde el puerto hasta la playa' },
    ],
    nearbyAttractions: [
      { distance: '300 m', description: 'A los romanos también les gustaba el agua' },
      { distance: '1,3 km', description: 'El oro más antiguo' },
      { distance: '15 km', description: 'Celdas en la roca blanca' },
    ],
    restaurants: [
      { name: 'Restaurante “El torpedo de masa”', description: 'Bollos de acción rápida' },
      { name: 'Fonda “El contramaestre echaba la sal”', description: 'Sopa de pescado por orden superior' },
      { name: 'Pastelería “Helado a bordo”', description: 'Se derrite a diez nudos' },
      {
        name: 'Hotel “La hamaca del almirante”',
        distance: '600 m',
        description: 'Las camas, eso sí, son normales',
      },
    ],
    mission: {
      title: 'Misión: guardia de noche',
      description: 'Descubre cómo vence un barco pequeño a uno grande.',
      tasks: [
        { text: 'Encuentra el “Drazki” y adivina por dónde salía el torpedo' },
        { text: 'Fotografía el torpedero de frente' },
        { text: 'Encuentra el ancla más grande y compara su altura con la tuya' },
        {
          text: 'Responde: ¿cómo se llama el yate del patio?',
          quizQuestion: '¿Con qué yate da Georgi Georgiev la vuelta al mundo?',
          quizAnswer: 'Kor Karoli',
          quizHint: 'Dos palabras, y las dos empiezan por K.',
        },
      ],
      reward: { badge: 'Guardia de noche', title: 'Práctico del jardín' },
    },
    funFact:
      'El barco de delante del museo tiene un secreto. La mayor parte es en realidad el “Strogi”, su hermano gemelo, que participó en el mismo ataque y después tomó el nombre de su compañero más famoso.',
    quiz: { answers: ['', 'Vega', '', 'Pobit Kamak'] },
  },
  gallery: [
    { caption: 'El torpedero “Drazki” en tierra, delante del museo' },
    { caption: 'Un ancla de barco en el patio: demasiado pesada para una vitrina' },
    { caption: 'El catalejo con el que los marineros vigilan el horizonte' },
    { caption: 'Un yate a toda vela: así se da la vuelta al mundo en solitario' },
  ],
};
