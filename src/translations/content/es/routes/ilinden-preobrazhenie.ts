import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Tras los pasos de los insurrectos de 1903: de los bosques de Strandzha a las ciudades del Pirin.',
  outcome:
    'Para el otoño de 1903 el levantamiento está aplastado. Han quemado cerca de doscientos pueblos, y unas treinta mil personas buscan refugio en la Bulgaria libre. Pero en Strandzha queda el recuerdo de las tres semanas en las que la gente elige su propio gobierno y reparte la sal a partes iguales.',
  stages: [
    {
      title: 'Petrova Niva — el hogar del levantamiento',
      subtitle: '28–30 de junio de 1903',
      description:
        'En esta pradera de Strandzha los delegados de la región de Adrianópolis deciden que el levantamiento estalle en la Transfiguración. Se reúnen armados, prestan juramento y eligen para dirigirlos a Mihail Gerdzhikov, Lazar Madzharov y Stamat Ikonomov. Cada verano vuelven a encenderse aquí hogueras, y la gente escucha la gaita hasta tarde.',
      keyFacts: [
        'El levantamiento de Strandzha empieza el 6 de agosto según el calendario antiguo',
        'En la pradera hay una capilla y un osario',
        'La fiesta se celebra todos los veranos',
        'El himno de Strandzha, “Ya sale la luna clara”, se canta todavía',
      ],
      interactiveIdeas: [
        'Escena en AR: el juramento de Petrova Niva',
        'Una gaita junto al fuego: escucha el himno de Strandzha',
      ],
    },
    {
      title: 'Malko Tarnovo — la República de Strandzha',
      subtitle: 'Tres semanas de libertad',
      description:
        'Malko Tarnovo es el corazón de la Strandzha búlgara. En agosto de 1903 los pueblos de alrededor se quedan sin el poder del sultán y durante casi tres semanas deciden ellos quién vigila, quién muele la harina y quién enseña a los niños. Más tarde los historiadores llaman a aquel tiempo la República de Strandzha.',
      keyFacts: [
        'Las decisiones importantes se toman en asambleas de todos',
        'Las reservas de comida y de sal son comunes',
        'Tras la derrota miles de personas huyen por la frontera',
        'El museo enseña también el santuario tracio de Mishkova Niva',
      ],
      interactiveIdeas: [
        'Línea del tiempo: veinte días de república',
        'Estás en el consejo: ¿cómo repartirás la sal?',
      ],
    },
    {
      title: 'Tsarevo — la costa de la esperanza',
      subtitle: 'La antigua Vasiliko',
      description:
        'En 1903 Tsarevo se llama Vasiliko y es un pueblo de pescadores bajo poder otomano. Los insurrectos bajan de la montaña y por poco tiempo lo ocupan, y el mar les parece una puerta abierta a la ayuda. La ayuda no llega. En el museo quedan las barcas, las redes y los relatos de los refugiados.',
      keyFacts: [
        'La ciudad acoge a muchos búlgaros expulsados de su tierra',
        'El nombre de Tsarevo lo recibe en 1934',
        'El museo habla también de la vida de los pescadores',
        'De la costa a Petrova Niva se viaja entre robledales centenarios',
      ],
      interactiveIdeas: ['Carta de un refugiado de Vasiliko'],
    },
    {
      title: 'Gotse Delchev — la memoria del apóstol',
      subtitle: 'Gotse Delchev, 1872–1903',
      description:
        'La ciudad lleva el nombre del hombre que prepara el levantamiento y muere tres meses antes. Gotse Delchev es maestro y organizador, y cree que el mundo es un campo donde los pueblos compiten en cultura. El museo guarda también el recuerdo del viejo Nevrokop, con sus oficios.',
      keyFacts: [
        'Nace en Kukush el 4 de febrero de 1872',
        'Muere junto al pueblo de Banitsa el 4 de mayo de 1903',
        'Hasta 1951 la ciudad se llama Nevrokop',
        'Junto a la ciudad están los restos de la romana Nicópolis ad Nestum',
      ],
      interactiveIdeas: ['La voz de Gotse Delchev', 'Sigue el camino del correo'],
    },
    {
      title: 'Sandanski — la ciudad de Yane',
      subtitle: 'La antigua Sveti Vrach',
      description:
        'La ciudad lleva el nombre de Yane Sandanski, el voivoda al que llaman el Zar del Pirin. En 1903 él y los suyos actúan en la montaña que domina el valle. Pero la parada te lleva mucho más atrás: bajo tus pies está el suelo de mosaico de una iglesia episcopal de los primeros siglos del cristianismo.',
      keyFacts: [
        'Yane Sandanski nace en el pueblo de Vlahi en 1872',
        'Antes de 1949 la ciudad se llama Sveti Vrach',
        'El voivoda está enterrado junto al monasterio de Rozhen',
        'La basílica es parte de todo un conjunto de edificios',
      ],
      interactiveIdeas: ['Yane habla del Pirin'],
    },
    {
      subtitle: 'El museo sobre los mosaicos',
      description:
        'Los voivodas pasan y se van, y las piedras del Struma se quedan. En el museo conocerás a los habitantes de la ciudad antigua, esculpidos en sus propias lápidas: artesanos, madres, niños. También ellos tuvieron preocupaciones y fiestas, y su deseo era sencillo: que alguien los recordara por su nombre.',
      keyFacts: [
        'Los mosaicos del museo aparecieron en este mismo sitio',
        'Muchas de las inscripciones están en griego',
      ],
    },
    {
      subtitle: 'Gorna Dzhumaya, 1902',
      description:
        'Un año antes de Ilinden, en el otoño de 1902, se alza la comarca de Gorna Dzhumaya. Así se llama entonces Blagoevgrad, en la misma frontera con el Principado. El levantamiento es sofocado, pero demuestra que la tierra ya arde. El museo ordena banderas, armas y fotos de hombres de las partidas con caras muy serias.',
      keyFacts: [
        'El levantamiento de 1902 dura unos dos meses',
        'Gorna Dzhumaya queda en Bulgaria tras la guerra de 1912',
        'El nombre actual de la ciudad es de 1950',
        'El museo tiene también una rica colección de ciencias naturales',
      ],
      interactiveIdeas: ['Reconoce al voivoda por la foto'],
    },
    {
      title: 'Varosha — el Renacimiento nacional, vivo',
      subtitle: 'Las casas viejas de Gorna Dzhumaya',
      description:
        'Varosha es el barrio búlgaro de Gorna Dzhumaya. Por este empedrado pasan maestros, comerciantes y conjurados, y la campana de la iglesia de la Presentación de la Virgen reúne a la misma gente para rezar y para las asambleas. Los patios guardan todavía sombra, fuentes e historias, si llamas con educación.',
      keyFacts: [
        'La iglesia de la Presentación de la Virgen es de 1844',
        'De aquí es Georgi Izmirliev, el Macedonio, héroe de 1876',
        'Parte de las casas son hoy galerías y talleres',
        'Al centro de la ciudad se llega en pocos minutos a pie',
      ],
      interactiveIdeas: ['Los sonidos del barrio en 1903'],
    },
  ],
};
