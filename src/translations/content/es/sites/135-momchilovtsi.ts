import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Momchilovtsi construye su iglesia de los Santos Constantino y Elena en la primera mitad del siglo XIX, con todo el pueblo llevando piedras a la espalda. Por dentro la calientan unos iconos pintados para gente que pasa medio año con las ovejas. El pueblo está alto, en pleno Ródope, es soleado y famoso por sus centenarios, y los bancos de delante de la iglesia rara vez están vacíos.',
    admission: 'Gratis',
    tips: 'Si está cerrada, llama a la puerta de al lado o pregunta en el ayuntamiento. Prueba el yogur, el orgullo del pueblo.',
  },
  content: {
    heroSubtitle: 'Una iglesia en el lado soleado de la cuesta',
    fullDescription:
      'Momchilovtsi mira al sur y tiene tanto sol que hasta los gatos escogen pared. En el centro está la iglesia de los Santos Constantino y Elena, construida por gente que cargaba piedras a la espalda después del trabajo. Por fuera es tranquila; por dentro resplandece de iconos. En el banco, alguna abuela te preguntará de quién eres. La respuesta importa, porque aquí la memoria llega a nueve generaciones.',
    history: [
      {
        title: 'Un pueblo lejos del camino',
        year: 'Siglos XVII–XVIII',
        text: 'La gente se instala en lo alto, donde es difícil que te encuentren y aún más difícil que te hagan marchar. Las casas se agarran a la cuesta, y los rebaños, a la cresta.',
      },
      {
        title: 'Piedra después de cenar',
        year: 'Primera mitad del siglo XIX',
        text: 'El pueblo decide tener iglesia propia. Los hombres cargan piedras; las mujeres, arena y agua. Hunden el templo en la tierra: cuentan que no podía ser más alto que un hombre a caballo.',
      },
      {
        title: 'Santos para gente de montaña',
        year: 'Siglo XIX',
        text: 'Constantino y Elena están con la cruz entre los dos, majestuosos y un poco serios. Cerca está también san Modesto, un invitado poco frecuente en las iglesias búlgaras. Protege a los pastores, y por eso está pintado con ovejas.',
      },
      {
        title: 'El nombre llega hasta China',
        year: 'Siglo XXI',
        text: 'En la lejana China empiezan a vender un lácteo con el nombre de Momchilovtsi. Desde entonces sube al pueblo gente con cámaras para ver de dónde viene.',
      },
    ],
    relatedPeople: [
      {
        name: 'Los centenarios de Momchilovtsi',
        role: 'Gente con muchos cumpleaños',
        connection:
          'El pueblo tiene fama de longevo. Pregúntales el secreto, y cada uno te contará otro distinto.',
      },
    ],
    nearbySites: [
      {
        name: 'El icono de san Modesto',
        distance: '0 m',
        description: 'El protector de los rebaños, pintado con ovejas',
      },
      {
        name: 'La colección etnográfica',
        distance: '200 m',
        description: 'Cunas, mantas y secretos de cocina',
      },
    ],
    nearbyAttractions: [
      { distance: '6,4 km', description: 'Aquí la noche es horario de trabajo' },
      { distance: '11 km', description: 'Una torre sobre el pinar' },
      { distance: '14 km', description: 'Una cueva sin embarrarse los pantalones' },
    ],
    restaurants: [
      {
        name: 'Fonda “¿Y tú de quién eres?”',
        distance: '150 m',
        description: 'Yogur en un cuenco donde la cuchara se tiene en pie',
      },
      {
        name: 'Mehana “Generación número nueve”',
        description: 'Cordero asado entero y alubias para toda la familia',
      },
      { name: 'Pastelería “Gato al sol”', description: 'Hojaldre de leche y mermelada azul' },
      {
        name: 'Casa rural “Sol hasta las seis menos cinco”',
        distance: '300 m',
        description: 'Balcón al sur y una manta pesada',
      },
    ],
    mission: {
      title: 'Misión: ¿y tú de quién eres?',
      description: 'Te preguntarán de quién eres. Prepara la respuesta.',
      tasks: [
        { text: 'Saluda a alguien y entérate de cuál es el mejor sitio para ver ponerse el sol' },
        { text: 'Fotografía la iglesia por fuera' },
        { text: 'Busca el icono de Constantino y Elena y mira qué sujetan entre los dos' },
        {
          text: 'Responde: ¿por qué lácteo es famoso el pueblo?',
          quizQuestion: '¿Por qué producto lácteo es famoso Momchilovtsi?',
          quizAnswer: 'Yogur',
          quizHint: 'Se espesa si lo dejas al calor y no lo remueves.',
        },
      ],
      reward: { badge: 'Amistad con Momchilovtsi', title: 'De fuera, pero en el banco' },
    },
    funFact:
      'En China mucha gente conoce Momchilovtsi sin haber oído hablar de la vecina Smolyan. No lo encuentran en el atlas, sino en el desayuno.',
    quiz: { answers: ['Mantequilla', '', 'Queso de oveja', 'Requesón'] },
  },
  gallery: [
    { caption: 'La iglesia de los Santos Constantino y Elena sobre Momchilovtsi' },
    { caption: 'El iconostasio de madera que da calor a la tranquila iglesia' },
    { caption: 'Casas bien agarradas a la soleada ladera del Ródope' },
    { caption: 'Un traje de fiesta de la colección del pueblo' },
  ],
};
