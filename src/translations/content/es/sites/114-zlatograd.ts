import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Zlatograd es la ciudad más meridional del país, y en su barrio viejo los oficios no se exhiben: trabajan. Un benefactor local ha recuperado una veintena de casas, tiendas y talleres: el sastre de trajes tradicionales, el alfarero, el herrero, el orfebre. En el café, la cafetera de cobre gira en arena caliente, y junto al río el molino todavía puede moler harina. Las callejuelas son cortas, pero recorrerlas lleva toda una tarde.',
    admission: '4 leva (2 €)',
    tips: 'La entrada de un día vale para los museos del complejo. Deja tiempo para un café en la arena con dulce blanco.',
  },
  content: {
    heroSubtitle: 'Café en arena caliente, al lado de la frontera',
    fullDescription:
      'Por la mañana Zlatograd suena así: martillo, rueca, agua y el roce suave de una cafetera en la arena caliente. Las casas son blancas, con galerías de madera, y el río pasa cerca para que se oiga el molino. La ciudad más meridional de Bulgaria no tiene prisa por ir a ninguna parte. De todos modos, más allá solo hay una cuesta y Grecia.',
    history: [
      {
        title: 'Una ciudad entre caravanas',
        year: 'Tiempos antiguos',
        text: 'Comerciantes con mulas pasan hacia el Egeo y dejan aquí monedas, noticias y la necesidad de herraduras nuevas. Por eso los oficios se colocan uno junto a otro, tal como los busca un viajero.',
      },
      {
        title: 'El oro entra en el nombre',
        text: 'La ciudad se ha llamado Belovidovo y Daradere. Después pasa a ser Zlatograd, “ciudad de oro”. El oro era casi siempre plateado, de mineral de plomo, pero así suena bastante mejor.',
      },
      {
        title: 'Abajo, hacia el mineral',
        text: 'Los mineros bajan a las galerías, y arriba las tiendas se van cerrando en silencio. Un alfarero jubilado recuerda aún cómo se hace girar el barro, pero ya no tiene a quién enseñárselo.',
      },
      {
        title: 'Un hombre, muchos martillos',
        text: 'Aleksandar Mitushev reconstruye las casas viejas y les devuelve a sus artesanos. Al principio la gente viene a ver qué ha salido de aquello. Después cada cual se acuerda de que su madre teje.',
      },
    ],
    relatedPeople: [
      {
        name: 'Aleksandar Mitushev',
        role: 'Benefactor de Zlatograd',
        connection: 'Crea el complejo etnográfico y da a los viejos oficios dirección y horario.',
      },
      {
        name: 'El voivoda Delyo',
        role: 'Haiduco (s. XVII–XVIII)',
        connection:
          'Es de Belovidovo, la Zlatograd de hoy. La tradición dice que las balas no podían con él, y su canción viaja hacia las estrellas.',
      },
    ],
    nearbySites: [
      { name: 'El café sobre arena', distance: '0 m', description: 'La cafetera se mueve más que tú' },
      { name: 'El viejo molino de agua', distance: '100 m', description: 'Agua, piedra y harina blanca' },
    ],
    nearbyAttractions: [
      { distance: '19 km', description: 'Una torre escondida entre árboles' },
      { distance: '24 km', description: 'Un jardín de cristales en una ciudad de mineros' },
      { distance: '35 km', description: 'Un arco de piedra construido con terquedad de albañil' },
    ],
    restaurants: [
      {
        name: 'Mehana “La bala se negó”',
        distance: '150 m',
        description: 'Cordero, legumbres y una olla a fuego lento',
      },
      { name: 'Fonda “Una herradura bajo la ensalada”', description: 'Hojaldre klin, patatnik y guindillas' },
      { name: 'Café “Arena sin mar”', description: 'Café hecho en arena y dulce blanco de cuchara' },
      {
        name: 'Casa rural “La manta más al sur”',
        distance: '250 m',
        description: 'Techos de madera y sol temprano',
      },
    ],
    mission: {
      title: 'Misión: siete oficios y un café',
      description: 'Encuentra manos que recuerdan.',
      tasks: [
        { text: 'Busca a dos artesanos y compara a qué huelen sus talleres' },
        { text: 'Fotografía una casa antigua con galería de madera' },
        { text: 'Dile “buen trabajo” a un artesano y pregúntale de quién aprendió' },
        {
          text: 'Responde: ¿qué calienta la cafetera?',
          quizQuestion:
            '¿Qué calienta las cafeteras en el café de la vieja calle de los artesanos de Zlatograd?',
          quizAnswer: 'Arena caliente',
          quizHint: 'Con su prima fría se hacen castillos junto al mar.',
        },
      ],
      reward: { badge: 'Buen trabajo', title: 'Aprendiz de Zlatograd' },
    },
    funFact:
      'El café sobre arena no hierve hasta que lo decide quien lo hace. La arena calienta la cafetera por todos los lados, y un ojo con experiencia reconoce el último segundo por el borde de la espuma.',
    quiz: { answers: ['', 'Brasas', 'Ceniza caliente', 'Una piedra al rojo'] },
  },
  gallery: [
    { caption: 'Casas blancas y cafeteras en la calle de los artesanos de Zlatograd' },
    { caption: 'Cafeteras de cobre enterradas hasta la cintura en arena caliente' },
    { caption: 'El viejo molino de agua, que sigue charlando con el río' },
    { caption: 'Un telar en uno de los talleres reconstruidos' },
  ],
};
