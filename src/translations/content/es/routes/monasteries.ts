import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Nueve lugares sagrados, con paredes pintadas, iconos milagrosos y patios donde el tiempo va más despacio.',
  outcome: 'Título “Peregrino”',
  stages: [
    {
      title: 'Monasterio de Rila',
      subtitle: 'El santuario de Juan de Rila',
      description:
        'El ermitaño Juan de Rila huye de la fama y ella lo sigue. Junto a su celda de roca surge un monasterio que durante siglos alimenta a los búlgaros con libros, iconos y fe. Sus reliquias están en la iglesia principal.',
      keyFacts: [
        'Fundado en el siglo X',
        'La torre de Hrelyo, de 1335, es el edificio más antiguo del patio',
        'Tras el incendio de 1833, toda Bulgaria ayuda a levantarlo de nuevo',
        'La Cruz de Rafael lleva cientos de figurillas talladas en madera',
      ],
      interactiveIdeas: ['AR: el patio antes y después del incendio', 'La Cruz de Rafael en 3D'],
    },
    {
      subtitle: 's. XI',
      description:
        'Gregorio Pakurianos, general al servicio de Bizancio, funda el monasterio en 1083 para monjes georgianos. Las inscripciones georgianas aún comparten las paredes con las griegas y las búlgaras.',
      keyFacts: [
        'El icono de la Virgen lleva una cubierta de plata del siglo XIV',
        'Zahari Zograf se pinta a sí mismo entre los murales',
        'El osario guarda pinturas de los primeros siglos del monasterio',
        'El refectorio se pinta entero en el siglo XVII',
      ],
      interactiveIdeas: ['Encuentra el autorretrato de Zahari Zograf'],
    },
    {
      subtitle: 'El tercero más grande de Bulgaria',
      description:
        'Sobre el río Cherni Osam, Zahari Zograf pinta la iglesia por dentro y por fuera. En la pared exterior el diablo tira de la manga a los pecadores, que se parecen sospechosamente a los ricos de la época.',
      keyFacts: [
        'La iglesia principal es de 1835',
        'El monasterio guarda el icono milagroso de la Virgen de las Tres Manos',
        'En una de las celdas se escondía Vasil Levski',
      ],
      interactiveIdeas: ['¿Qué pecador va adónde? Test sobre la pintura mural'],
    },
    {
      subtitle: 'Un nido de águilas sobre Glozhene',
      description:
        'Los muros blancos están al borde de una peña y desde la carretera parecen inalcanzables. La tradición habla del príncipe de Kiev Georgi Glozh, que trae consigo un icono de san Jorge, y es el propio icono el que elige este sitio.',
      keyFacts: [
        'Se supone que el monasterio es del siglo XIII',
        'Un terremoto derriba en 1913 la iglesia antigua',
        'Vasil Levski encuentra aquí un escondite',
        'Desde la terraza se ven el valle del Vit y el Balcán',
      ],
      interactiveIdeas: ['Panorama desde la terraza del monasterio'],
    },
    {
      description:
        'Del monasterio junto al Struma ha sobrevivido una pequeña iglesia cúbica y, en ella, una de las maravillas de la pintura búlgara. Los artistas del siglo XIV pintan los rostros sin adornarlos, casi con dureza, como si conocieran a la gente del mercado.',
      keyFacts: [
        'La iglesia está dedicada a san Juan el Teólogo',
        'En la pared está pintado el déspota Deyan con su familia',
        'En la pintura se ve cómo se forjan los clavos de la Crucifixión',
        'Hoy el monasterio es museo',
      ],
      interactiveIdeas: ['Mira la pintura con lupa'],
    },
    {
      subtitle: 'S. XII',
      description:
        'Las rocas están tan cerca del monasterio que el eco contesta a la tabla que llama a rezar. En abril de 1876 se encierra aquí la partida del pope Hariton y Bacho Kiro, y resiste nueve días frente a un enemigo muchas veces más fuerte.',
      keyFacts: [
        'La tradición atribuye su fundación a Asen y Pedro',
        'El monasterio ha sido destruido y levantado más de una vez',
        'Un monumento en el patio honra a los caídos de la partida',
        'A pocos minutos a pie está la cueva de Bacho Kiro',
      ],
      interactiveIdeas: ['Línea del tiempo: los nueve días'],
    },
    {
      title: 'Monasterio de Rozhen',
      description:
        'Tras las pirámides de arena de Melnik se esconde un patio con una parra vieja como los cuentos y una iglesia de vidrieras de colores. El origen del monasterio se pierde hacia finales del siglo XII, y sus pinturas se hicieron a lo largo de varios siglos.',
      keyFacts: [
        'Está dedicado a la Natividad de la Virgen',
        'El icono de la Virgen se venera como milagroso',
        'Cerca está la tumba de Yane Sandanski',
        'El iconostasio tallado es de los más finos de Bulgaria',
      ],
      interactiveIdeas: ['La luz a través de los cristales de colores: mírala en AR'],
    },
    {
      title: 'Monasterio de la Transfiguración',
      subtitle: 'San Juan Bautista de Kardzhali',
      description:
        'Esta parada te lleva a Kardzhali, al monasterio de San Juan Bautista. Bajo la iglesia nueva están los cimientos de una sede episcopal de la Edad Media. En las excavaciones los arqueólogos encuentran la tumba de un clérigo con vestiduras bordadas en oro.',
      keyFacts: [
        'El monasterio existe del siglo IX al XIV',
        'Aquí estaba la sede del obispo de Ahridos',
        'La iglesia se ha reconstruido sobre los viejos cimientos',
      ],
      interactiveIdeas: ['3D: la iglesia a través de los siglos'],
    },
    {
      title: 'Iglesia de la Santísima Trinidad — Bansko',
      subtitle: 'S. XVIII',
      description:
        'En el siglo XVIII los de Bansko salen con caravanas por Europa y se enriquecen. En 1835 levantan una iglesia que no tienen ni las grandes ciudades. Sus artistas aprenden el oficio lejos, y después Bansko tiene su propia escuela de pintura.',
      keyFacts: [
        'La iglesia se construye con los donativos y el trabajo de los vecinos',
        'La torre del reloj mide 30 m',
        'El iconostasio es obra del maestro Velyan Ognev',
        'Durante mucho tiempo es la iglesia más grande de las tierras búlgaras',
      ],
      interactiveIdeas: ['Sube al campanario en AR', 'Final: el título “Peregrino”'],
    },
  ],
};
