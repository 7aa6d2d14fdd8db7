import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El 20 de abril de 1876 sale de Koprivshtitsa una carta sellada con sangre, y con ella empieza el Levantamiento de Abril. Todor Kableshkov la escribe a los veinticinco años, y la casa donde creció es una de las más hermosas de la ciudad. La galería redondeada, el salón simétrico y los techos tallados son de 1845. Las armas y los documentos de las vitrinas recuerdan que esta belleza se abandonó por voluntad propia.',
    admission: '6 leva (3 €)',
    tips: 'Lee en voz alta la copia de la Carta Sangrienta. Luego pasa por el Puente del Primer Disparo, a pocos minutos de la casa.',
  },
  content: {
    heroSubtitle: 'La casa donde empieza un abril',
    fullDescription:
      'La casa de Todor Kableshkov es una de las más bonitas de Koprivshtitsa: fachada curva, habitaciones redondas, techos tallados. En una casa así se podría vivir tranquilo. Pero el joven dueño elige otra cosa, y el 20 de abril de 1876 la historia echa a andar desde esta puerta. Dentro verás sus dos mundos: el salón y las armas.',
    history: [
      {
        title: 'Una casa para un rico comerciante',
        text: 'La construye un maestro de obras que ha visto Plovdiv y no teme las líneas curvas. Los Kableshkov son gente acomodada, comercian y mandan a sus hijos a buenas escuelas. En 1851 nace en la familia Todor.',
      },
      {
        year: '20 de abril de 1876',
        text: 'Los gendarmes otomanos vienen a detener a Kableshkov. Él y sus compañeros no esperan al uno de mayo: atacan el konak (sede del poder otomano) y liberan la ciudad. Suenan las campanas, la gente se abraza en los puentes, y un jinete lleva ya la noticia a Panagyurishte.',
      },
      {
        title: 'Unos días de libertad',
        year: 'Abril–mayo de 1876',
        text: 'Koprivshtitsa se gobierna y se defiende sola. Cuando se acerca el ejército, un gran rescate salva la ciudad de la ruina completa. Kableshkov se retira a la montaña, lo capturan y muere preso en Gabrovo.',
      },
      {
        title: 'La mesa sigue puesta',
        text: 'La casa se restaura y se abre a las visitas. En la planta baja se cuenta el levantamiento; en la de arriba, la vida de antes. Lo más triste está justo arriba: todo está colocado como si los dueños fueran a volver para cenar.',
      },
      {
        title: 'Piérdete una hora',
        year: 'Hoy',
        text: 'Toda la vieja Koprivshtitsa está protegida. Casas azules, rojas y amarillas, fuentes de piedra y puertas tras las que aún vive gente. Deja el coche, ponte calzado cómodo y echa a andar sin mapa.',
      },
    ],
    relatedPeople: [
      {
        role: 'Revolucionario (1851–1876)',
        quote: '“Seguid nuestro ejemplo también en Panagyurishte”.',
        connection:
          'Nace en esta casa. Las palabras son de la carta con la que anuncia que el levantamiento ha empezado.',
      },
      {
        role: 'Revolucionario (1843–1876)',
        quote: '“En el corazón del tirano he abierto una herida tan cruel que no sanará jamás”.',
        connection:
          'También él es de Koprivshtitsa. Recibe la carta de Kableshkov en Panagyurishte y levanta la ciudad en menos de una hora.',
      },
      {
        name: 'Nayden Popstoyanov',
        role: 'Maestro y compañero de Kableshkov',
        connection:
          'Es uno de los jefes de la Koprivshtitsa sublevada y se va con Kableshkov por la montaña.',
      },
    ],
    nearbyAttractions: [
      {
        name: 'El Puente del Primer Disparo',
        distance: '600 m',
        description: 'Un pequeño puente de piedra con un gran recuerdo',
      },
      { distance: '100 m', description: 'Más casas museo a unos minutos a pie' },
      {
        name: 'La casa de Dimcho Debelyánov',
        distance: '300 m',
        description: 'El hogar del poeta y su patio tranquilo',
      },
    ],
    restaurants: [
      { name: 'Mehana “Empedrado y medio”', description: 'Gachas de maíz con queso blanco y mantequilla' },
      { name: 'Fonda “El segundo gallo”', description: 'El primero siempre llega tarde' },
      { name: 'Pastelería “El calcetín caliente”', description: 'Cacao después de un paseo por la nieve' },
      {
        name: 'Casa rural “Un portón con carácter”',
        distance: '250 m',
        description: 'Se abre al tercer intento',
      },
      {
        name: 'Hotel “Ocho ventanas redondas”',
        distance: '400 m',
        description: 'Cuéntalas antes de dormirte',
      },
    ],
    mission: {
      title: 'Misión: la noticia a Panagyurishte',
      description: 'Sigue a la carta que no puede esperar.',
      tasks: [
        { text: 'Entra en la casa y encuentra la habitación de las armas' },
        { text: 'Fotografía la fachada curva de la casa de Kableshkov' },
        { text: 'Llega a pie al Puente del Primer Disparo y crúzalo' },
        {
          text: 'Responde: ¿cómo se llama la carta de Kableshkov?',
          quizQuestion:
            '¿Cómo se llama la carta con la que Kableshkov avisa a Panagyurishte del levantamiento?',
          quizAnswer: '“La Carta Sangrienta”',
          quizHint: 'El nombre viene de la señal con la que está sellada.',
        },
      ],
      reward: { badge: 'Correo de abril' },
    },
    funFact:
      'Antes del levantamiento, Kableshkov trabaja de telegrafista en el ferrocarril. El hombre que levanta Koprivshtitsa sabe muy bien lo que vale una noticia rápida.',
    quiz: { answers: ['“La Carta Secreta”', '', '“La Última Carta”', '“La Carta de Fuego”'] },
  },
  gallery: [
    { caption: 'La casa de Todor Kableshkov en Koprivshtitsa' },
    { caption: 'Un sol tallado sobre la sala de las visitas' },
    { caption: 'Un puente de piedra como el del primer disparo' },
  ],
};
