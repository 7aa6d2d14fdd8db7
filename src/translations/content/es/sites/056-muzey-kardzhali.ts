import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El edificio del museo de Kardzhali se construyó para escuela religiosa musulmana y parece el palacio de un cuento oriental. En la primera planta están los hallazgos de Perperikon y Tatul; en la segunda, cristales, ágatas y fósiles del Ródope oriental; y en la tercera, trajes, joyas de boda y calderos. En el patio hay lápidas de piedra y sombra. Pocos museos enseñan tan claro cuánta gente distinta vive en una misma montaña.',
    workingHours: '09:00–17:00 (mar–dom)',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Un palacio que nunca llegó a ser escuela',
    fullDescription:
      'Con sus arcos y sus torres, el museo de Kardzhali parece un sitio del que va a salir un visir. Se construyó para escuela religiosa, pero allí nunca sonó un timbre. En lugar de alumnos viven en él cristales, máscaras, joyas de oro y vasijas de barro de las ciudades de roca de los alrededores. Ve de abajo arriba, como crece la montaña.',
    history: [
      {
        title: 'Una escuela sin timbre',
        year: 'Años veinte del siglo XX',
        text: 'Los musulmanes de la ciudad reúnen dinero para una madrasa. Mientras se acaba el edificio cambian los tiempos, y las aulas se quedan vacías.',
      },
      {
        title: 'El museo se muda',
        year: 'Segunda mitad del siglo XX',
        text: 'Arqueólogos, etnógrafos y geólogos se reparten los pisos. Así, en un mismo edificio se encuentran tracios, novias y cristales más viejos que todos ellos.',
      },
      {
        title: 'Noticias de las rocas',
        year: 'Desde 2000',
        text: 'Las excavaciones de Perperikon y Tatul mandan aquí un hallazgo tras otro. Las vitrinas tienen que apretarse para hacerles sitio.',
      },
    ],
    relatedPeople: [
      {
        name: 'Aleksandr Pomerántsev',
        role: 'Arquitecto (1849–1918)',
        connection:
          'Se cree que de su mesa de dibujo salen tanto estos arcos como las cúpulas de Alejandro Nevski.',
      },
    ],
    nearbySites: [
      { distance: '1,5 km', description: 'Un monasterio hallado en una excavación' },
      {
        name: 'El patio de las inscripciones',
        distance: '0 m',
        description: 'Sombra y cartas talladas para la eternidad',
      },
    ],
    nearbyAttractions: [
      { distance: '14 km', description: 'La ciudad de roca de la que viene medio museo' },
      { distance: '3 km', description: 'Una boda de piedra' },
      { name: 'Embalse de Kardzhali', distance: '6 km', description: 'Agua larga entre colinas' },
    ],
    restaurants: [
      { name: 'Fonda “El visir espera la ensalada”', description: 'Tortitas con miel y queso' },
      {
        name: 'Restaurante “El tercer piso tiene hambre”',
        distance: '350 m',
        description: 'Hojaldre klin del Ródope, después de los cristales',
      },
      { name: 'Café “Amatista con delicias turcas”', description: 'Café turco hecho sobre arena' },
      {
        name: 'Hotel “La llave está bajo el arco”',
        distance: '500 m',
        description: 'Un sitio tranquilo cerca del río',
      },
    ],
    mission: {
      title: 'Misión: clase para todos',
      description: 'Timbre no hubo nunca. Hazlo sonar tú en tu cabeza.',
      tasks: [
        { text: 'Elige un cristal e invéntale un nombre de planeta' },
        { text: 'Fotografía los arcos de la fachada' },
        { text: 'Busca dos trajes de comunidades distintas y descubre qué los hace parientes' },
        {
          text: 'Di qué tenía que haber sido este edificio',
          quizQuestion: '¿Para qué se construyó el edificio del museo?',
          quizAnswer: 'Para escuela religiosa',
          quizHint: 'Allí hay pupitres.',
        },
      ],
      reward: { badge: 'Aprendiz del visir', title: 'Buscador de piedras' },
    },
    funFact:
      'El proyecto del edificio se atribuye al arquitecto Aleksandr Pomerántsev. El mismo que dibujó la catedral de Alejandro Nevski en Sofía. Compara los arcos: se reconocerán como primos.',
    quiz: { answers: ['Para estación de tren', 'Para hospital', '', 'Para palacio del sultán'] },
  },
  gallery: [
    { caption: 'El museo de Kardzhali, una escuela donde no suena el timbre' },
    { caption: 'Un cristal de la montaña, más viejo que todas las demás piezas' },
    { caption: 'Traje de fiesta de una novia del Ródope oriental' },
  ],
};
