import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Unas semanas de la primavera de 1876: de la asamblea secreta de Oborishte a las cenizas de Perushtitsa y Batak.',
  outcome:
    'El levantamiento es aplastado con crueldad, pero la noticia de Batak da la vuelta al mundo. Periodistas, científicos y escritores empiezan a hablar de los búlgaros, y un año después Rusia declara la guerra al Imperio otomano. El 3 de marzo de 1878 se firma en San Stefano la paz que restablece el Estado búlgaro.',
  stages: [
    {
      title: 'Oborishte — la asamblea secreta',
      subtitle: '14–16 de abril de 1876',
      description:
        'Más de sesenta delegados se reúnen en un valle boscoso cerca de Panagyurishte. Llegan por separado, por senderos secretos, y deciden durante tres días, a cielo abierto, si levantar al pueblo. La respuesta es “sí”.',
      keyFacts: [
        'El levantamiento se fija para el 1 de mayo de 1876',
        'El pope Gruyo Banski bendice el juramento',
        'Entre los participantes está Zahari Stoyanov, el futuro cronista del levantamiento',
        'Muchos llaman a la reunión la primera asamblea nacional búlgara',
      ],
      interactiveIdeas: ['Escena en AR: el juramento de Oborishte', 'La voz de Zahari Stoyanov'],
    },
    {
      title: 'Koprivshtitsa — el comienzo',
      subtitle: '20 de abril de 1876',
      description:
        'Los gendarmes otomanos llegan a detener a Todor Kableshkov, y el levantamiento estalla antes del día acordado. De aquí sale la “Carta Sangrienta”: unas líneas para Panagyurishte que no dejan tiempo para dudar.',
      keyFacts: [
        'Todor Kableshkov tiene solo 25 años',
        'La carta lleva una señal de sangre, de ahí su nombre',
        'El Puente del Primer Disparo guarda el recuerdo de aquel tiro',
        'Según el calendario nuevo, el día se celebra el 2 de mayo',
      ],
      interactiveIdeas: [
        'La “Carta Sangrienta”, leída en voz alta',
        'Modelo 3D del Puente del Primer Disparo',
      ],
    },
    {
      title: 'Panagyurishte — el centro del levantamiento',
      subtitle: 'IV Distrito Revolucionario',
      description:
        'En cuanto llega la carta de Koprivshtitsa, Georgi Benkovski pone en pie a la ciudad. Durante diez días Panagyurishte vive como capital de una Bulgaria libre, con gobierno provisional propio y guardias en las alturas.',
      keyFacts: [
        'Panagyurishte es el centro del IV Distrito Revolucionario',
        'Aquí reúne Benkovski a la Banda Volante',
        'El 22 de abril se bendice la bandera del levantamiento',
        'Junto a la ciudad aparece en 1949 el tesoro de oro de Panagyurishte',
      ],
      interactiveIdeas: ['Línea del tiempo: los diez días de Panagyurishte'],
    },
    {
      description:
        'En esta casa vive Rayna Popgeorgieva, maestra de veinte años. Le encargan una bandera y ella cose un león que pisa una media luna, con las palabras “Libertad o muerte”. Luego la pasea a caballo por la ciudad, y la gente la llama princesa.',
      keyFacts: [
        'Su nombre completo es Rayna Popgeorgieva Futekova',
        'Tras el levantamiento pasa por la cárcel y la tortura',
        'Más tarde estudia para comadrona en Moscú',
        'En 1901 hace también copias de la bandera',
      ],
    },
    {
      subtitle: 'La pequeña ciudad de las aguas termales',
      description:
        'En Strelcha búlgaros y turcos son vecinos, por eso en abril de 1876 el frente pasa entre los propios patios. El museo habla de aquellos días y también de los túmulos tracios que rodean la ciudad.',
      keyFacts: [
        'En su ayuda acuden insurrectos de Panagyurishte',
        'Tras los combates, gran parte del pueblo queda en cenizas',
        'Junto a la ciudad está el túmulo tracio de Zhaba',
        'Hoy Strelcha es conocida por sus rosas y sus aguas calientes',
      ],
    },
    {
      title: 'Klisura — la ciudad quemada',
      subtitle: 'Uno de los centros del levantamiento',
      description:
        'Los vecinos de Klisura cavan trincheras en la colina de Zli Dol y suben allí cañones vaciados en madera de cerezo. El 26 de abril la ciudad ya arde. Iván Vázov convierte aquellos días en algunas de las páginas más fuertes de “Bajo el yugo”.',
      keyFacts: [
        '',
        'Los cañones son de cerezo, ceñidos con aros de hierro',
        'Borimechka, el de “Bajo el yugo”, tiene un modelo real de Klisura',
        'La ciudad la reconstruyen los supervivientes después de la Liberación',
      ],
    },
    {
      title: 'Bratsigovo — la resistencia',
      subtitle: 'Maestros de obras en la barricada',
      description:
        'Los constructores de Bratsigovo levantan puentes, iglesias y casas por todo el país. En abril de 1876 fortifican su propia ciudad y la defienden más de una semana.',
      keyFacts: [
        'Al frente está Vasil Petleshkov',
        'Torturado, carga con todo y no delata a nadie',
        'Los antepasados de muchos de ellos vienen de la comarca de Kostur',
        'La escuela de construcción de Bratsigovo deja huella en todo el país',
      ],
    },
    {
      title: 'Perushtitsa — la última resistencia',
      subtitle: 'El combate por la iglesia',
      description:
        'Los vecinos de Perushtitsa se encierran en la iglesia del Arcángel Miguel y rechazan un asalto tras otro. Cuando los cañones perforan los muros, Kocho Chestimenski elige morir con su familia antes que rendirse.',
      keyFacts: [
        'A los defensores los guía el maestro Petar Bonev',
        'La iglesia sigue en pie con las heridas del asedio',
        'Vázov dedica a Perushtitsa la oda “Kocho”',
        'Junto a la ciudad está también la Iglesia Roja, de la Antigüedad tardía',
      ],
      interactiveIdeas: ['Un relato desde los muros de la iglesia', 'Modelo 3D de la iglesia sitiada'],
    },
    {
      title: 'Batak — la tragedia',
      subtitle: 'El nombre que estremece a Europa',
      description:
        'El museo es silencioso, y así debe ser. Aquí están los nombres, los objetos y los recuerdos de un pueblo de montaña casi borrado en unos días. Los reportajes sobre Batak hacen que Europa hable de los búlgaros.',
      keyFacts: [
        'El estadounidense Januarius MacGahan describe lo que ve en el “Daily News”',
        'Los muertos son miles, entre ellos muchas mujeres y niños',
        'El voivoda de los insurrectos de Batak es Petar Goranov',
        'Batak lo vuelven a levantar los supervivientes',
      ],
      interactiveIdeas: ['Línea del tiempo: la noticia de Batak da la vuelta al mundo'],
    },
    {
      title: 'Iglesia de Sveta Nedelya',
      subtitle: 'El último refugio',
      description:
        'Los vecinos de Batak construyen su iglesia en 1813 en solo 75 días. En mayo de 1876 cientos de personas buscan salvarse en ella. Hoy es museo y osario, y se entra en silencio.',
      keyFacts: [
        'Los sitiados cavan el suelo con las manos para llegar al agua',
        'En los muros se ven todavía las marcas de las balas',
        'En el osario descansan los caídos de Batak',
        'En 2011 los mártires de Batak son proclamados santos',
      ],
    },
    {
      subtitle: 'Apoyo a los insurrectos',
      description:
        'La ciudad de Peshtera está entre Batak y Bratsigovo, y sus conjurados ayudan a los vecinos alzados. La parada de hoy es la cueva Snezhanka, junto a la ciudad: pequeña, blanca y descubierta nada menos que en 1961.',
      keyFacts: [
        '',
        'El nombre viene de una formación blanca que parece Blancanieves',
        'El recorrido subterráneo mide unos 145 m',
        'Dentro hace fresco también en verano',
      ],
    },
    {
      subtitle: 'El final del ferrocarril',
      description:
        'En 1876 los raíles de Constantinopla acaban en Belovo. Cuando la Banda Volante llega hasta aquí, se le unen también unos dálmatas venidos a construir el ferrocarril. Sobre la ciudad esperan los muros de una basílica paleocristiana.',
      keyFacts: [
        'Entre los dálmatas están Stefo e Iván Shutich',
        'La basílica se construyó hace unos quince siglos',
        'Sus arcos de ladrillo siguen en pie, aunque el techo hace mucho que no existe',
      ],
    },
    {
      subtitle: 'El paso de la Puerta de Trajano',
      description:
        'Quien domina este paso domina el camino entre Sofía y Plovdiv. Lo saben los romanos, lo sabe Samuel, que en 986 derrota aquí al emperador Basilio II, y lo saben los insurrectos de 1876.',
      keyFacts: [
        'La fortaleza de Stenos guarda el paso ya desde la Antigüedad tardía',
        'La batalla de Samuel es el 17 de agosto de 986',
        'El nombre del paso recuerda al emperador Trajano',
      ],
    },
    {
      subtitle: 'El último camino de Benkovski',
      description:
        'Tras la derrota, Benkovski busca camino hacia el norte por la sierra de Teteven. El 12 de mayo (24 de mayo en el calendario actual), cerca de Ribaritsa, cae en una emboscada y muere. El museo de Teteven habla de la ciudad y de sus años rebeldes.',
      keyFacts: [
        'El lugar de la emboscada se llama Kostina',
        'Benkovski tiene apenas treinta y dos años',
        'Zahari Stoyanov sobrevive y lo describe todo en sus “Notas”',
        'El pastor que los delata queda en la memoria como el abuelo Valyo',
      ],
    },
    {
      title: 'Lovech — el centro revolucionario',
      subtitle: 'Aquí teje Levski su red',
      description:
        'Las raíces del levantamiento son más viejas que 1876. Ya a principios de la década, Levski hace de Lovech el corazón de su organización secreta. Las ciudades que recorre desde aquí darán después gente para abril.',
      keyFacts: [
        'El museo de Vasil Levski está en el barrio de Varosha',
        'En él se guardan armas del Apóstol',
        'El comité de Lovech dirige los demás del país',
        'Al museo lleva el viejo empedrado al pie de la fortaleza',
      ],
    },
  ],
};
