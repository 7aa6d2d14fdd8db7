import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La pequeña iglesia de Dobarsko se pinta en 1614 y está dedicada a los santos guerreros Teodoro Tirón y Teodoro Estratelates. Por fuera es baja y modesta; por dentro no queda un palmo vacío: cientos de rostros con unos colores que aguantan desde hace cuatro siglos. Lo que más preguntas despierta es el resplandor que rodea a Cristo, parecido a un cohete. La tradición une el pueblo a los soldados cegados de Samuel, que se lavaron los ojos en su manantial.',
    admission: '2 leva (1 €)',
    tips: 'Haz fotos sin flash, que daña las pinturas. Si la puerta está cerrada, pregunta en el pueblo: la llave suele andar cerca.',
  },
  content: {
    heroSubtitle: 'Un cielo de 1614 en una iglesia baja',
    fullDescription:
      'Agacha la cabeza para entrar, luego levántala y olvídate de bajarla. En esta iglesia hablan todas las paredes: santos a caballo, banquetes, milagros, tormentas. Los pintores no firmaron, pero dejaron cientos de rostros. Tienen los ojos tan vivos que, sin querer, te dan ganas de decir “Buenos días”.',
    history: [
      {
        title: 'Soldados sin luz',
        text: 'La tradición local trae a Dobarsko a una parte de los soldados cegados de Samuel. Se lavaron los ojos en el manantial, junto a la iglesia de hoy, y algunos recobraron la vista. El agua sigue corriendo, y la gente bebe antes de entrar.',
      },
      {
        title: 'Los cantores de las gadulkas',
        text: 'Durante siglos salen del pueblo músicos ciegos que recorren ferias y monasterios. Tienen su propia hermandad, aprendices y una lengua secreta. Con sus canciones viajan también las noticias de las que no se habla en voz alta.',
      },
      {
        title: 'La luz nace dentro',
        text: 'Unos pintores desconocidos cubren la iglesia de imágenes desde el suelo hasta el techo. Por fuera es baja y parece de lo más modesta. Por dentro, los colores son una respuesta azul, dorada y roja a los tiempos difíciles.',
      },
      {
        title: 'Jabón, paciencia y buenas manos',
        text: 'Los restauradores limpian las pinturas del hollín de miles de velas. De la oscuridad sale un Cristo envuelto en una luz de puntas afiladas, y más de uno se queda boquiabierto: igualito que una nave espacial.',
      },
      {
        title: 'Las abuelas cantan a dos voces',
        year: 'Hoy',
        text: 'Las abuelas de Dobarsko son famosas por su antiguo canto a dos voces. Si tienes la suerte de oírlas, entenderás que los cantores ciegos sí dejaron herederos.',
      },
    ],
    relatedPeople: [
      {
        name: 'Los cantores ciegos de Dobarsko',
        role: 'Músicos ambulantes (hasta el s. XX)',
        connection:
          'Llevan las canciones del pueblo por toda la península y enseñan ellos mismos a los que vienen detrás.',
      },
      {
        name: 'Los pintores desconocidos',
        role: 'Artistas (s. XVII)',
        connection: 'Pintan la iglesia en 1614. En lugar de firma nos han dejado un cielo entero.',
      },
    ],
    nearbySites: [
      { name: 'El manantial milagroso', distance: '0 m', description: 'Agua fría con una larga historia' },
      {
        name: 'Las casas antiguas',
        distance: '100 m',
        description: 'Piedra, madera y bancos delante de las puertas',
      },
    ],
    nearbyAttractions: [
      {
        name: 'La cascada Shtrokaloto',
        distance: '4 km',
        description: 'Un paseo por el bosque, encima del pueblo',
      },
      { distance: '20 km', description: 'La gran iglesia de Bansko' },
      { description: 'La casa de un poeta' },
    ],
    restaurants: [
      { name: 'Mehana “La gadulka sorbe la sopa”', description: 'Hojaldre de verduras y yogur' },
      { name: 'Fonda “El sexto sentido”', description: 'Adivina la especia con los ojos cerrados' },
      { name: 'Salón de té “Dos voces”', description: 'Té de la montaña y cuentos' },
      {
        name: 'Casa rural “La octava de la abuela”',
        distance: '200 m',
        description: 'Desayuno con canción, si lo pides',
      },
    ],
    mission: {
      title: 'Misión: el cohete de 1614',
      description: 'Entra en silencio y encuentra la pintura por la que todos discuten.',
      tasks: [
        { text: 'Cierra los ojos un minuto junto al manantial y enumera lo que oyes' },
        { text: 'Fotografía la iglesia por fuera' },
        { text: 'Descubre un santo a caballo y di de qué color es el caballo' },
        {
          text: 'Responde: ¿qué parece el resplandor que rodea a Cristo?',
          quizQuestion:
            '¿Qué parece, según muchos, el resplandor que rodea a Cristo en la Transfiguración de Dobarsko?',
          quizAnswer: 'Un cohete',
          quizHint: 'Vuela más alto que un avión.',
        },
      ],
      reward: { badge: 'Fresco espacial', title: 'Oyente de los cantores ciegos' },
    },
    funFact:
      'La tradición cuenta que aquí se instalaron soldados cegados del zar Samuel y que se lavaban los ojos en el manantial del pueblo. Más tarde el lugar se hace famoso por sus cantores ciegos.',
    quiz: { answers: ['Una campana', '', 'Una corona', 'Una barca'] },
  },
  gallery: [
    { caption: 'La iglesia de Dobarsko: pequeña por fuera, infinita por dentro' },
    { caption: 'Los muros de piedra y la puerta baja de la iglesia' },
    { caption: 'La Transfiguración, con el resplandor que parece un cohete' },
    { caption: 'Los santos guerreros Teodoro Tirón y Teodoro Estratelates' },
    { caption: 'La Natividad, pintura mural de 1614' },
    { caption: 'El manantial de los soldados cegados de Samuel' },
  ],
};
