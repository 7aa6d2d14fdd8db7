import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Catorce paradas por la costa y cerca de ella: tracios, marineros, mosaicos, pelícanos y sal en cada curva.',
  outcome: 'Título “Lobo de Mar”',
  stages: [
    {
      subtitle: 'Santuario tracio',
      description:
        'Enormes piedras yacen en el bosque, sobre el mar, como si alguien las hubiera colocado y se hubiera olvidado de decir por qué. Una parece una cama, otra se apoya solo en dos puntos y la tercera da la hora en cuanto sale el sol.',
      keyFacts: [
        'Los arqueólogos trabajan aquí desde principios de nuestro siglo',
        'Las piedras más grandes pesan decenas de toneladas',
        'Antes el lugar estaba dentro de un coto de caza cerrado',
        'Cerca está la desembocadura del Ropotamo',
      ],
      interactiveIdeas: ['AR: amanecer entre las piedras', 'Coloca las piedras'],
    },
    {
      subtitle: 'El río de los nenúfares blancos',
      description:
        'La barca va despacio, porque no hay adónde correr. A los dos lados cuelgan lianas, en los troncos toman el sol las tortugas, y en Arkutino los nenúfares abren sus flores por la mañana.',
      keyFacts: [
        'El Ropotamo nace en Strandzha y desemboca en el mar',
        'En los bosques del río hay trepadoras como en una selva',
        'Frente a la costa está la isla de Santo Tomás, cubierta de cactus',
        'La reserva protege también a los pigargos',
      ],
      interactiveIdeas: ['Los sonidos del río', 'Test: ¿quién vive en Arkutino?'],
    },
    {
      title: 'Museo Arqueológico — Sozopol',
      subtitle: 'Apolonia Póntica',
      description:
        'Antes de Sozopol está aquí Apolonia, una ciudad de navegantes griegos con una enorme estatua de bronce de Apolo. Los romanos se la llevan como trofeo, pero las ánforas, las anclas y los vasos pintados se quedan en el fondo y en la tierra hasta que el museo los recoge.',
      keyFacts: [
        'La ciudad se funda a finales del s. VII a. C.',
        'La estatua de Apolo medía unos trece metros',
        'Las anclas de piedra son de las piezas más antiguas',
        'En la isla cercana aparecieron reliquias que se atribuyen a san Juan Bautista',
      ],
      interactiveIdeas: ['Bucea a por un ánfora'],
    },
    {
      subtitle: 'La ciudad de las cuarenta iglesias',
      description:
        'Nesebar es una península donde casi cada paso lleva de un siglo a otro. La tradición le da cuarenta iglesias. Cuéntalas, si puedes: unas no tienen techo, otras no tienen muros, y una está al final, junto a las mismas olas.',
      keyFacts: [
        'Su antiguo nombre es Mesembria',
        'Está en la lista de la UNESCO desde 1983',
        'La iglesia de Cristo Pantocrátor está adornada con filas de ladrillo rojo',
        'La une a la costa un istmo estrecho',
      ],
      interactiveIdeas: ['AR: la iglesia de Santa Sofía con techo', 'Encuentra el viejo molino de viento'],
    },
    {
      subtitle: 'El oficio blanco de Pomorie',
      description:
        'El museo está en medio de unas salinas de verdad, y su pieza más importante se renueva cada verano. En primavera se suelta agua de mar en las balsas, para el otoño se ha secado y en el fondo queda lo blanco.',
      keyFacts: [
        'Anquíalo saca sal ya en la Antigüedad',
        'Las vagonetas de delante del museo transportaban sal',
        'Los salineros recogen la sal con rastrillos de madera',
        'El museo es el único de este tipo en Bulgaria',
      ],
      interactiveIdeas: ['Haz sal en un minuto'],
    },
    {
      subtitle: 'El cruce de las aves',
      description:
        'El lago es más salado que el mar, y por eso está lleno de vida a la que le gusta justo eso: crustáceos diminutos, algas y aves que han volado hasta aquí para comérselos. Por encima pasa la gran ruta del cielo, la Vía Póntica.',
      keyFacts: [
        'Sobre el lago se han observado más de 250 especies de aves',
        'La cigüeñuela camina por el agua con largas patas rosadas',
        'Los charranes patinegros anidan en islotes artificiales',
        'El barro negro del lago se usa para curar',
      ],
      interactiveIdeas: ['Reconoce el ave por la voz'],
    },
    {
      title: 'Poda',
      subtitle: 'Pelícanos junto a Burgas',
      description:
        'Los coches vuelan hacia la playa, y a unos metros de la carretera los cormoranes anidan en viejos postes de la luz y los pelícanos ceñudos dormitan en el agua baja. Desde la terraza los miras por el telescopio sin molestarlos.',
      keyFacts: [
        'Poda es parte de los lagos de Burgas',
        'El centro abre en 1998',
        'La espátula anida aquí en colonia',
        'Cuando más movimiento hay es en la migración de otoño',
      ],
      interactiveIdeas: ['Llena el cuaderno del joven ornitólogo'],
    },
    {
      subtitle: 'El torpedero “Drazki”',
      description:
        'En el patio, apoyado en tierra firme, hay un pequeño barco de guerra con mucha suerte. En noviembre de 1912 el “Drazki” se cuela en la oscuridad y alcanza a un crucero mucho mayor, el “Hamidiye”.',
      keyFacts: [
        'El crucero es alcanzado la noche del 20 al 21 de noviembre de 1912',
        'El museo guarda anclas, cañones y cartas de navegación',
        'En las salas hay maquetas de barcos famosos',
        'Al lado está también el yate “Kor Karoli”',
      ],
      interactiveIdeas: ['Estás en el puente del “Drazki”', 'Modelo 3D del barco'],
    },
    {
      title: 'Termas romanas — Varna',
      subtitle: 'Los baños de Odesos',
      description:
        'Quien quiera entender qué ciudad era Odesos, que entre en sus baños. Los muros aún tienen varios pisos de altura, y bajo el suelo se ve cómo el aire caliente calentaba el mármol bajo los pies descalzos.',
      keyFacts: [
        'Se construyen hacia finales del siglo II',
        'Ocupan unos siete mil metros cuadrados',
        'El mayor edificio público antiguo de Bulgaria',
        'Había salas de agua fría, templada y caliente',
      ],
      interactiveIdeas: ['AR: las termas, llenas de vapor y de gente'],
    },
    {
      subtitle: 'Celdas en la roca',
      description:
        'Los monjes del siglo XIII eligen habitación con vistas: celdas excavadas en la roca blanca, sobre el bosque. El nombre “Aladzha” significa abigarrado, por las pinturas, de las que hoy solo quedan insinuaciones.',
      keyFacts: [
        'La roca mide unos cuarenta metros de alto',
        'Las estancias están en dos niveles',
        'Cerca hay también viviendas en cuevas más antiguas: las catacumbas',
        'La tradición habla del fantasma de un monje guardián',
      ],
      interactiveIdeas: ['El monje guardián cuenta'],
    },
    {
      subtitle: '10 de noviembre de 1444',
      description:
        'El rey de Polonia y Hungría tiene veinte años cuando marcha contra el sultán cerca de Varna. La batalla aún no está decidida cuando Vladislao se lanza contra los jenízaros y muere. Hoy el parque es tranquilo y nadie tiene prisa.',
      keyFacts: [
        'Su aliado es Juan Hunyadi',
        'Tras la batalla llaman al rey “el de Varna”',
        'El mausoleo es simbólico y está metido en un túmulo tracio',
        'En el museo hay armaduras y armas de caballeros',
      ],
      interactiveIdeas: ['Línea del tiempo de la batalla'],
    },
    {
      title: 'Museo de los Mosaicos — Devnya',
      subtitle: 'El rostro de Medusa',
      description:
        'Medusa te mira directamente a los ojos, y parece que de verdad te quedas de piedra un minuto. Miles de piedrecitas forman su rostro en el suelo de una casa rica de Marcianópolis, justo donde el museo lo encontró.',
      keyFacts: [
        'Los mosaicos son de época romana tardía',
        'La ciudad antigua lleva el nombre de la hermana del emperador Trajano',
        'En otro mosaico un águila se lleva al joven Ganimedes',
        'Junto a Devnya brotan caudalosos manantiales kársticos',
      ],
      interactiveIdeas: ['Monta el mosaico'],
    },
    {
      title: 'El Palacio — Balchik',
      subtitle: 'El nido tranquilo de la reina María',
      description:
        'La reina María de Rumanía viene a ver la costa y después vuelve durante años. Construye una villa blanca con minarete, una capilla, puentecitos y fuentes, y la llama “El nido tranquilo”. Su banco real sigue mirando al mar.',
      keyFacts: [
        'El palacio se construye en los años veinte y treinta del siglo XX',
        'En él se juntan motivos búlgaros, moriscos y bizantinos',
        'La capilla se llama “Stella Maris”',
        'En el patio hay un trono de piedra',
      ],
      interactiveIdeas: ['Un paseo con la reina María'],
    },
    {
      title: 'Jardín Botánico — Balchik',
      subtitle: 'Cactus con vistas al mar',
      description:
        'Entre los muros y paseos del palacio crecen varios miles de especies de plantas. Los vecinos más espinosos son los cactus: tantos que su colección es de las mayores de Europa al aire libre.',
      keyFacts: [
        'El jardín se crea en 1955',
        'Lo funda el académico Daki Yordanov',
        'Entre los árboles raros está el ginkgo, contemporáneo de los dinosaurios',
        'En primavera florecen aquí miles de tulipanes',
      ],
      interactiveIdeas: ['¿Qué cactus eres tú?', 'Final: el título “Lobo de Mar”'],
    },
  ],
};
