import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El mundo ha sobrevivido porque se ha reído: con esta frase recibe a sus visitantes la Casa del Humor desde el 1 de abril de 1972. Los de Gabrovo cuentan que les cortan la cola a los gatos para cerrar antes la puerta y ahorrar calor, y han hecho de su tacañería un arte. En las salas hay caricaturas, máscaras, carteles y chistes de todo el mundo, y los niños pueden tocar, trepar y sacarles la lengua a los espejos ¡sin que nadie les riña!',
    admission: '6 leva (3 €) / visita guiada 10 leva (5 €)',
    tips: 'En mayo la ciudad celebra su carnaval: si andas cerca, quédate, porque todo Gabrovo sale a la calle disfrazado.',
  },
  content: {
    heroSubtitle: 'Un museo donde lo correcto es reírse',
    fullDescription:
      'La Casa del Humor está en una antigua fábrica de curtidos, pero desde 1972 aquí solo se trabaja la risa. El símbolo de la ciudad es un gato sin cola, aquí los espejos mienten y de los letreros tampoco conviene fiarse a ciegas. Los niños tienen salas para tocar. Los mayores entienden por fin a qué han venido.',
    history: [
      {
        title: 'Los chistes de los vecinos',
        year: 'Siglo XIX',
        text: 'Gabrovo exporta telas, cuchillos y cueros. Los vecinos le tienen envidia y se inventan chistes. La ciudad, en vez de enfadarse, empieza a coleccionarlos y a contarlos mejor.',
      },
      {
        title: 'Inauguración en el día de las bromas',
        text: 'La Casa abre sus puertas en una antigua fábrica de curtidos el 1 de abril, el día búlgaro de las inocentadas. Los invitados dudan un rato de si la invitación va en serio, y luego se quedan hasta la noche.',
      },
      {
        title: 'La ciudad se pone cabezudos',
        year: 'Cada primavera',
        text: 'En mayo las calles se llenan de máscaras, cabezudos y políticos de cartón. La regla más importante es reírse primero de uno mismo.',
      },
    ],
    relatedPeople: [
      {
        name: 'Stefan Fartunov',
        role: 'Fundador de la Casa',
        connection: 'Convence a toda una ciudad de que la broma merece un museo, y lo consigue.',
      },
    ],
    nearbySites: [
      { distance: '1 km', description: 'El sitio donde por reírte te echaban de clase' },
      {
        name: 'La estatua de Charlie Chaplin',
        distance: '50 m',
        description: 'Te mira como si le hubieras quitado el sombrero',
      },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Lo gracioso del agua es que trabaja gratis' },
      { distance: '20 km', description: 'El centro del país, sin bromas' },
    ],
    restaurants: [
      { name: 'Fonda “Paga el gato”', description: 'Raciones que, al menos aquí, nadie ha recortado' },
      {
        name: 'Mehana “Media cerilla”',
        distance: '300 m',
        description: 'Las albóndigas, en cambio, van enteras',
      },
      { name: 'Café “El azúcar va aparte”', description: 'No es verdad. Están de broma' },
      {
        name: 'Hotel “El reloj parado”',
        distance: '500 m',
        description: 'Nadie tiene prisa, ni siquiera el ascensor',
      },
    ],
    mission: {
      title: 'Misión: una falta muy seria',
      description: 'Está prohibido salir con peor cara de la que traías.',
      tasks: [
        { text: 'Cuéntale un chiste a alguien que no conozcas' },
        { text: 'Fotografía la pieza más divertida y ponte como ella' },
        { text: 'Aguanta medio minuto con cara seria ante un espejo deformante' },
        {
          text: 'Di qué animal tiene la cola corta',
          quizQuestion: '¿Con qué animal bromea Gabrovo desde hace siglos?',
          quizAnswer: 'Con el gato',
          quizHint: 'Tiene siete vidas y una cola de menos.',
        },
      ],
      reward: { badge: 'Ciudadanía de honor de Gabrovo', title: 'Solo ahorra en penas' },
    },
    funFact:
      'En el museo vive un gato de clavos y alambre que pesa unos trescientos kilos. El escultor eligió el material más barato que aguantara, como haría cualquier gabrovense. Eso sí, la cola está entera.',
    quiz: { answers: ['Con el burro', '', 'Con el caballo', 'Con el ganso'] },
  },
  gallery: [
    { caption: 'La Casa del Humor de Gabrovo y su gato' },
    { caption: 'El gato de Gabrovo, que ahorra hasta en cola' },
    { caption: 'Una máscara para el carnaval en el que Gabrovo se ríe de sí misma' },
  ],
};
