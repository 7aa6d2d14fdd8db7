import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Rocas, cuevas, lagos y cumbres: catorce lugares en los que la naturaleza ha trabajado millones de años.',
  outcome: 'Título “Explorador de la Naturaleza”',
  stages: [
    {
      title: 'Las rocas de Belogradchik',
      subtitle: 'Los gigantes de piedra',
      description:
        'El viento y el agua esculpieron estas rocas rojas durante tanto tiempo que la gente les pone nombre como a los vecinos: Adán y Eva, la Madona, el Jinete. Lo mejor es verlas al atardecer, cuando el sol las enciende de lado.',
      keyFacts: [
        'Las rocas tienen más de doscientos millones de años',
        'El color rojo viene de los óxidos de hierro',
        'La franja de rocas mide unos treinta kilómetros',
        'Entre ellas se esconde una fortaleza ya desde época romana',
      ],
      interactiveIdeas: ['Test: reconoce la roca por su sombra'],
    },
    {
      subtitle: 'Siete ojos azules',
      description:
        'Los glaciares se van, y en Rila quedan siete lagos colocados como peldaños. Los nombres lo dicen todo: la Lágrima es el más transparente, el Ojo, el más profundo, y el Riñón parece un riñón.',
      keyFacts: [
        'El lago más alto está a 2.535 m',
        'El Ojo tiene más de treinta y siete metros de profundidad',
        'El de mayor superficie es el Gemelo',
        'En agosto se baila la paneuritmia junto a los lagos',
      ],
      interactiveIdeas: ['Panorama de los siete lagos'],
    },
    {
      subtitle: 'El arco de mármol del Ródope',
      description:
        'Aquí hubo una cueva. Se cae el techo, el río se lleva los escombros y quedan dos puentes de mármol bajo los que cabría un edificio de varios pisos. La tradición habla de un dragón que vivía entre ellos.',
      keyFacts: [
        'El puente grande mide unos 45 m de alto',
        'Están a unos 1.450 m de altitud',
        'El río sigue corriendo bajo la bóveda de piedra',
        'Las rocas son parte del macizo de mármol del Ródope',
      ],
      interactiveIdeas: ['AR: la cueva antes de hundirse'],
    },
    {
      title: 'Cueva de Devetashka',
      subtitle: 'Una catedral con ventanas al cielo',
      description:
        'Entras y hablas en susurros sin que nadie te lo pida. Sobre tu cabeza hay siete aberturas por las que la luz cae en haces hasta el suelo, y arriba, en lo oscuro, duermen miles de murciélagos.',
      keyFacts: [
        'La entrada mide unos 35 m de ancho y unos 30 m de alto',
        'Aquí vivió gente ya en la Edad de Piedra',
        'En junio y julio la cueva descansa por las crías de murciélago',
        'Aquí se rodó una escena de “Los mercenarios 2”',
      ],
      interactiveIdeas: ['La luz de la cueva a lo largo del día'],
    },
    {
      title: 'Las Piedras Clavadas',
      subtitle: 'El bosque de piedra de Varna',
      description:
        'Están en la arena como columnas de un templo que nadie construyó. Los científicos discuten desde hace mucho cómo se formaron, y los niños lo resuelven antes: gigantes. Al anochecer sus sombras son el doble de largas que las propias piedras.',
      keyFacts: [
        'Las columnas tienen unos cincuenta millones de años',
        'Las más altas llegan a varios metros',
        'La mayoría son huecas y están llenas de arena',
        'Aquí crecen hierbas hechas a la arena y la sequía',
      ],
      interactiveIdeas: ['Constrúyete un templo de columnas de piedra'],
    },
    {
      subtitle: '2.914 m — Pirin',
      description:
        'El Vihren es de mármol, y por eso brilla hasta cuando la nieve se ha ido. Desde el refugio Vihren se tarda unas tres horas, y arriba el Pirin parece una ola parada justo antes de romper.',
      keyFacts: [
        'El segundo pico más alto de Bulgaria',
        'El tercero más alto de la península balcánica',
        'En el parque nacional crece el pino centenario de Baykushev',
        'Por las rocas se ven edelweiss y rebecos',
      ],
      interactiveIdeas: ['Modelo 3D del pico de mármol'],
    },
    {
      title: 'Las Pirámides de Stob',
      subtitle: 'Una boda de piedra sobre Stob',
      description:
        'La lluvia dibuja estas pirámides y cada primavera las corrige. La leyenda es de una boda: el padrino besó a la novia, y de la vergüenza se petrificaron todos: invitados, músicos y caballos.',
      keyFacts: [
        'Los “sombreros” de piedra protegen de la lluvia la arcilla de debajo',
        'Su color va del amarillo al rojo',
        'El sendero sale del borde del pueblo',
        'Los colores son más vivos con el sol bajo',
      ],
      interactiveIdeas: ['Reconoce a los invitados por la silueta'],
    },
    {
      description:
        'Hace miles de años alguien pintó en esta pared mujeres que bailan, cazadores y soles, y en vez de pintura usó guano de murciélago. Los dibujos aún se leen como un cómic al que solo le falta la última página.',
      keyFacts: [
        'Los dibujos son más de setecientos',
        'Entre ellos hay algo parecido a un calendario solar',
        'La cueva mide unos dos kilómetros y medio',
        'En una de las galerías madura vino',
      ],
      interactiveIdeas: ['Descifra el calendario solar'],
    },
    {
      subtitle: 'Setenta metros sobre el mar',
      description:
        'La estepa se acaba de golpe. Bajo tus pies hay rocas rojas y mar, y al pie de ellas a veces pasan delfines. En primavera y otoño vuelan por aquí miles de aves para las que el cabo es una señal de tráfico.',
      keyFacts: [
        'La reserva protege tierra y fondo marino',
        'En las rocas anida el cormorán moñudo',
        'Las peonías florecen en mayo',
        'Cerca está la bahía de Bolata, con su playa de arena',
      ],
      interactiveIdeas: ['Escucha el mar bajo el cabo'],
    },
    {
      subtitle: 'Un pequeño cañón junto a la frontera',
      description:
        'El Erma es un río mansísimo hasta que llega a las rocas. Allí se cuela por una grieta tan estrecha que el cielo se vuelve cinta. El sendero va por puentecitos y por un túnel sobre el agua.',
      keyFacts: [
        'Las paredes del desfiladero pasan de los cien metros',
        'Está declarado monumento natural',
        'El río nace en Serbia, pasa por Tran y vuelve allí',
      ],
      interactiveIdeas: ['Cruza el túnel en AR'],
    },
    {
      subtitle: 'El cuento de hielo',
      description:
        'La primera sala de Ledenika se llena de hielo cuando fuera ya hay flores. Luego vienen la Sala de Conciertos y el laguito en el que se moja la mano y se pide un deseo. Solo uno.',
      keyFacts: [
        'El hielo está más bonito a finales del invierno y principios de la primavera',
        'La cueva está a unos 830 m de altitud',
        'En la Gran Sala caben cientos de oyentes',
      ],
    },
    {
      subtitle: 'La más antigua de Europa',
      description:
        'Aquí los científicos descubren restos de algunos de los primeros humanos de nuestra especie que pisaron Europa, hace unos 45.000 años. Llevaban collares de dientes de oso, así que también les gustaba adornarse.',
      keyFacts: [
        'Lleva el nombre de Bacho Kiro, que participó en el Levantamiento de Abril',
        'Las galerías pasan de los tres kilómetros',
        'El monasterio está a pocos minutos a pie',
      ],
    },
    {
      subtitle: 'Un laberinto subterráneo',
      description:
        'Los dos hermanos Sayu y Seyo se esconden aquí de sus perseguidores y dan nombre a la cueva. Sus cinco salas son tan ricas en estalactitas que en un sitio la gente canta solo para oír cómo le contesta la piedra.',
      keyFacts: [
        'La cueva mide unos 200 m',
        'En la cueva se han encontrado monedas romanas',
        'Está habitada ya en la Antigüedad',
      ],
    },
    {
      subtitle: '2.016 m — Stara Planina',
      description:
        'En el Kom empieza la travesía de montaña más larga de Bulgaria: por la cresta hasta el cabo Emine, en el mar. Iván Vázov, entonces juez en Berkovitsa, sube aquí y después cuenta la vista en verso.',
      keyFacts: [
        'La travesía Kom–Emine pasa de los seiscientos kilómetros',
        'Vázov le dedica el poema “En el Kom”',
        'Con buen tiempo se ven Rila y la llanura del Danubio',
      ],
    },
  ],
};
