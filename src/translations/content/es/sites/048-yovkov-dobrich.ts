import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Yordan Yóvkov llega a Dobruja como maestro y lleva la llanura dentro hasta su último cuento. Su casa memorial de Dobrich guarda manuscritos, cartas, objetos queridos y fotos de las personas de las que salieron sus personajes. En las paredes hay fragmentos que conviene leer en voz alta. Tras la visita, el carro de Sali Yashar parece pasar bajo la ventana con las ruedas cantando.',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'La llanura que aprendió a contar',
    fullDescription:
      'Yordan Yóvkov nació en la montaña, pero Dobruja lo embruja. Aquí se hace maestro y aquí conoce a posaderas, molineros, carreteros y caballos con carácter. En su casa memorial se entra como en un cuento tranquilo: cartas, un tintero, unas cuantas fotos y mucha luz. Lee un fragmento en voz alta. No te dé vergüenza, es lo que se hace.',
    history: [
      {
        title: 'El maestro de Zheravna',
        year: 'c. 1904',
        text: 'El joven Yóvkov llega a los pueblos de Dobruja a enseñar a los niños. Por las noches escucha a carreteros y posaderos, y lo que oye le dará para cuentos hasta el final de su vida.',
      },
      {
        title: 'La guerra y la rosa',
        text: 'El escritor es oficial y ve el frente de cerca. Después, en sus cuentos casi no hay odio. Incluso donde hay fusiles, siempre hay alguien que cuida una flor.',
      },
      {
        title: 'Una casa de palabras',
        text: 'Dobrich le hace al escritor una casa como nunca la tuvo: amplia, tranquila, con sus palabras en las paredes.',
      },
    ],
    relatedPeople: [
      { role: 'Escritor (1880–1937)', connection: 'Dobruja le da la llanura; él le da el alma.' },
    ],
    nearbySites: [
      { distance: '200 m', description: 'Cuadros con mucho cielo' },
      {
        name: 'El viejo Dobrich',
        distance: '400 m',
        description: 'Una calle de talleres donde todavía se martilla y se corta',
      },
    ],
    nearbyAttractions: [
      { distance: '39 km', description: 'Cactus, rosas y paseos de piedra' },
      { description: 'Una reina que también se enamoró de esta tierra' },
    ],
    restaurants: [
      { name: 'Fonda “Serafim deja el abrigo”', description: 'Sopa caliente para todo el que entre' },
      {
        name: 'Mehana “Shibil soltó el fusil”',
        distance: '300 m',
        description: 'Cordero y charla en voz baja',
      },
      { name: 'Café “La golondrina blanca”', description: 'Mesas pequeñas junto a la ventana' },
      {
        name: 'Hotel “La última parada del carro”',
        distance: '600 m',
        description: 'Habitaciones tranquilas y una vieja biblioteca',
      },
    ],
    mission: {
      title: 'Misión: veladas en la posada',
      description: 'Siempre hay alguien que cuenta. Hoy te toca a ti.',
      tasks: [
        { text: 'Lee en voz alta una frase de la pared' },
        { text: 'Fotografía un objeto con el que escribía Yóvkov' },
        { text: 'Inventa un nombre de caballo que le hubiera gustado al escritor' },
        {
          text: 'Adivina qué suena en el carro',
          quizQuestion: '¿Por qué se hicieron famosos los carros de Sali Yashar?',
          quizAnswer: 'Por el canto de las ruedas',
          quizHint: 'Se oye en cuanto echa a andar.',
        },
      ],
      reward: { badge: 'Con oído para la posada de Antimovo', title: 'Fiel a la golondrina blanca' },
    },
    funFact:
      'En su libro “Si pudieran hablar”, los protagonistas son los caballos, bueyes, perros y pájaros de una hacienda. También salen personas, pero allí lo más importante se dice sin palabras.',
    quiz: { answers: ['Por los caballos veloces', 'Por los flecos de oro', 'Por los toldos rojos'] },
  },
  gallery: [
    { caption: 'Una casa blanca entre los trigales, que Yóvkov llama mar' },
    { caption: 'La golondrina blanca del cuento “Por el alambre”' },
    { caption: 'Un escritorio donde las palabras se copian a mano' },
    { caption: 'Un caballo de Dobruja, héroe de más de un cuento' },
  ],
};
