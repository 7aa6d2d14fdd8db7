import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Catorce paradas entre murallas, torres y puertas: del Danubio al Ródope y de Kaliakra al Belasitsa.',
  outcome: 'Artefacto “Escudo del Defensor”',
  stages: [
    {
      title: 'Tsarevets',
      subtitle: 'Capital de 1185 a 1393',
      description:
        'El Yantra rodea la colina casi por todos los lados y hace la mitad del trabajo de los centinelas. El resto lo acaban las murallas. Detrás viven durante dos siglos zares, patriarcas, artesanos y prisioneros con corona.',
      keyFacts: [
        'La Torre de Balduino lleva el nombre de un emperador latino prisionero',
        'La iglesia patriarcal está en el punto más alto',
        'La última defensa la dirige el patriarca Eutimio',
        'Tarnovo cae el 17 de julio de 1393 tras un asedio de tres meses',
      ],
      interactiveIdeas: ['AR: las murallas en toda su altura', 'La voz del patriarca Eutimio'],
    },
    {
      title: 'Baba Vida',
      subtitle: 'El castillo junto al Danubio',
      description:
        'Baba Vida está en la misma orilla, con foso, torres y patio interior, como los dibujan en los cuentos. Es el castillo medieval mejor conservado de Bulgaria. Desde aquí, el zar Iván Sratsimir gobierna el reino de Vidin.',
      keyFacts: [
        'Bajo las murallas hay restos de la Bononia romana',
        'Según la leyenda, la construye Vida, hija de un boyardo',
        'El foso se llenaba antes con agua del Danubio',
        'Dentro se hace teatro al aire libre',
      ],
      interactiveIdeas: ['Levanta el puente levadizo', 'Modelo 3D de la fortaleza'],
    },
    {
      subtitle: 'La iglesia sobre el abismo',
      description:
        'Una iglesia de dos pisos se agarra al borde de la roca, como si fuera a echar a volar sobre el Asenitsa. La fortaleza abre y cierra el camino de Tracia al Ródope, por eso la quieren todos: bizantinos, cruzados y búlgaros.',
      keyFacts: [
        'En 1231 Iván Asen II la refuerza y deja una inscripción',
        'La iglesia se llama la Virgen de Petrich',
        'Se conserva casi entera desde la Edad Media',
        'Asenovgrad lleva el nombre del zar Iván Asen II',
      ],
      interactiveIdeas: ['Lee la inscripción de Iván Asen II'],
    },
    {
      subtitle: 'La torre que sobrevive',
      description:
        'Los meandros del Cherni Lom guardan toda una ciudad de piedra, con iglesias, talleres, calles y una torre que sigue tan alta como era. De ella aprenden los restauradores cómo es una torre búlgara del siglo XIV.',
      keyFacts: [
        'Según su modelo se reconstruye la Torre de Balduino',
        'La ciudad es sede de un metropolita',
        'Un pasadizo oculto lleva al agua durante los asedios',
        'Cherven cae bajo el poder otomano en 1388',
      ],
      interactiveIdeas: ['AR: las calles de Cherven, llenas de gente'],
    },
    {
      title: 'Ovech',
      subtitle: 'La meseta sobre Provadia',
      description:
        'Arriba se llega por escalones tallados en la roca o por un largo puente de madera sobre el barranco. La meseta es tan escarpada que la propia naturaleza construyó casi todas las murallas.',
      keyFacts: [
        'El pozo de la fortaleza tiene cerca de 80 m de hondo',
        'En 1388 los otomanos toman Ovech',
        'Junto a Provadia está también la ciudad prehistórica de Solnitsata',
        'Desde el borde de la meseta se ve toda la ciudad como en la palma de la mano',
      ],
      interactiveIdeas: ['Baja al pozo en el cubo'],
    },
    {
      subtitle: 'El baluarte de Dobrotitsa',
      description:
        'El cabo se clava en el mar como un barco de piedra. En el siglo XIV gobierna aquí el déspota Dobrotitsa, que da nombre a Dobruja, y sus naves salen contra la mismísima Génova.',
      keyFacts: [
        'La leyenda habla de cuarenta muchachas con las trenzas atadas',
        'Junto al cabo gana una batalla el almirante Ushakov en 1791',
        'Las rocas bajan al mar casi a plomo',
        'En una de las cuevas hay un pequeño museo',
      ],
      interactiveIdeas: ['La leyenda de las cuarenta muchachas'],
    },
    {
      title: 'Tsepina',
      subtitle: 'La fortaleza del déspota Slav',
      description:
        'Tsepina se alza sola sobre el campo de Dorkovo. A principios del siglo XIII se hace fuerte aquí el déspota Alexis Slav, sobrino de los Asen, y gobierna el Ródope casi como un zar antes de trasladar su capital a Melnik.',
      keyFacts: [
        'La cumbre está a 1.136 m de altitud',
        'Grandes aljibes de obra guardan agua para el asedio',
        'Han aparecido placas de mármol con los apóstoles Pedro y Pablo',
        'El sendero de subida pasa por un pinar',
      ],
      interactiveIdeas: ['Corte en 3D de los aljibes'],
    },
    {
      title: 'Peristera',
      subtitle: 'La paloma de la colina',
      description:
        'Su nombre significa paloma, y sus muros son de cuando el imperio se protege de las incursiones del norte. La fortaleza está reconstruida, y desde ella tienes delante toda la ciudad de Peshtera.',
      keyFacts: [
        'Se construye en la Antigüedad tardía',
        'La colina se llama también Sveta Petka',
        'En el patio se conservan un aljibe y una iglesia',
      ],
      interactiveIdeas: ['AR: de guardia en la torre norte'],
    },
    {
      title: 'Ustra',
      subtitle: 'A mil metros en el Ródope',
      description:
        'A Ustra se va por el bosque, hasta que de repente te salen al paso unos muros más altos que una casa de dos pisos. Desde aquí los centinelas ven los caminos del Ródope oriental y cada nube de polvo que se levanta en ellos.',
      keyFacts: [
        'La fortaleza es de las que están a mayor altura en Bulgaria',
        'Los muros llegan en algunos sitios a siete u ocho metros',
        'Al pie de la roca está el pueblo de Ustren',
      ],
      interactiveIdeas: ['Panorama desde la muralla de Ustra'],
    },
    {
      subtitle: '29 de julio de 1014',
      description:
        'Aquí, al pie del Belasitsa, los bizantinos rodean al ejército búlgaro por la montaña. Basilio II manda cegar a miles de prisioneros, y a cada cien les deja uno con un solo ojo para que los guíe. El zar Samuel no sobrevive a lo que ve.',
      keyFacts: [
        'Samuel muere el 6 de octubre de 1014',
        'Hoy en el parque hay un museo y un monumento al zar',
        'Los terraplenes defensivos cierran el valle del Strumeshnitsa',
        'Basilio II queda en la historia como Matabúlgaros',
      ],
      interactiveIdeas: ['Línea del tiempo de la batalla', 'Final: el artefacto “Escudo del Defensor”'],
    },
    {
      subtitle: 'Reserva museo',
      description:
        'Arbanasi mira a Tsarevets de frente. Tras la caída de la capital, la vida se muda a esta colina, detrás de muros gruesos y portones pesados, y la riqueza se esconde dentro: en las tallas y en las pinturas.',
      keyFacts: [
        'La iglesia de la Natividad está pintada del suelo al techo',
        'Los comerciantes de Arbanasi llegan mucho más allá del imperio',
      ],
    },
    {
      subtitle: 'La capital de los zares',
      description:
        'Las murallas de Tsarevets enseñan dónde estaba la capital; el museo, cómo se vivía en ella. Desde las vitrinas hablan sellos, monedas, joyas y copas de las que alguien bebió de verdad.',
      keyFacts: [
        'El relato empieza en la prehistoria',
        'Son ricos los hallazgos de la ciudad romana de Nicópolis ad Istrum',
      ],
    },
    {
      title: 'Fortaleza de Belogradchik',
      subtitle: 'Entre las rocas',
      description:
        'Los romanos son los primeros en notar que aquí las murallas ya están hechas: solo falta cerrar los huecos entre las rocas. Más tarde el zar Iván Sratsimir amplía la fortaleza, y los otomanos le dan el aspecto de hoy.',
      keyFacts: [
        'La parte más alta está rodeada de rocas de decenas de metros',
        'Las rocas tienen nombre: la Madona, el Jinete, el Oso',
        'Los últimos combates de aquí son del siglo XIX',
      ],
    },
    {
      subtitle: 'La ciudad de roca',
      description:
        'Perperikon es una roca convertida en ciudad. Calles, escalones, salas y altares están tallados, no construidos. Los tracios llegan primero, y luego romanos, bizantinos y búlgaros sencillamente siguen excavando.',
      keyFacts: [
        'El lugar está habitado desde hace milenios',
        'En lo alto hay una torre medieval',
        'Cerca corre el río Perpereshka',
      ],
    },
  ],
};
