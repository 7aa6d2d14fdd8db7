import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Ocho paradas del bosque de los haiducos a la orilla del Danubio: tras los pasos de Bótev, Levski y los rebeldes de 1876.',
  outcome: 'Título “Rebelde”',
  stages: [
    {
      title: 'Kalofer — la tierra natal de Bótev',
      subtitle: 'Hristo Botev, 1848',
      description:
        'La tradición cuenta que Kalofer lo fundó un haiduco, el voivoda Kalifer. Su hijo más famoso también sale con una partida. En la casa donde creció Hristo Bótev entiendes qué corto fue el camino del pupitre a la leyenda.',
      keyFacts: [
        'Bótev nace el día de Navidad según el calendario antiguo',
        'Su padre, Botyo Petkov, es uno de los maestros más conocidos de su tiempo',
        'A los 19 años Bótev pronuncia un discurso encendido en Kalofer',
        'Sale con su partida a los 28 años',
      ],
      interactiveIdeas: ['Bótev lee “Al despedirse”', 'Test: ¿qué estrofa es de Bótev?'],
    },
    {
      title: 'Panagyurishte — el cuartel general del levantamiento',
      subtitle: 'El lugar donde nace la idea',
      description:
        'El cuartel general está en Panagyurishte, pero la decisión viene de este valle boscoso. Los delegados viajan de noche, y vecinos armados de Panagyurishte vigilan a su alrededor. Hoy en Oborishte solo suena el arroyo.',
      keyFacts: [
        'La asamblea dura tres días de abril de 1876',
        'Benkovski exige plenos poderes para dirigir el levantamiento, y los recibe',
        'Uno de los delegados revela la decisión a las autoridades',
        'El paraje está en Sredna Gora, cerca de Panagyurishte',
      ],
      interactiveIdeas: ['Panorama en AR: la pradera la noche de la reunión'],
    },
    {
      title: 'Oborishte — la decisión de alzarse',
      subtitle: 'Del juramento a la bandera',
      description:
        'La decisión de Oborishte necesita una bandera. Benkovski se la encarga a la joven maestra Rayna, y ella la cose en esta casa. Días después el león ya ondea sobre Panagyurishte, y lo lleva la misma mano que lo cosió.',
      keyFacts: [
        'Junto al león están las palabras “Libertad o muerte”',
        'Rayna lleva la bandera a caballo, al frente del desfile',
        'Su padre, el sacerdote Georgi Futekov, muere tras la derrota',
        'La casa es hoy un museo',
      ],
      interactiveIdeas: ['Mira de cerca la bandera en 3D'],
    },
    {
      title: 'Koprivshtitsa — el comienzo',
      subtitle: '20 de abril de 1876',
      description:
        'Los gendarmes otomanos llaman a la puerta para detener a Todor Kableshkov. En vez de huir, lleva a la gente hacia el konak. Antes de anochecer Koprivshtitsa es libre, y el correo con la “Carta Sangrienta” hace rato que galopa hacia Panagyurishte.',
      keyFacts: [
        'El levantamiento estalla once días antes de la fecha fijada',
        'En la casa de Kableshkov está hoy el museo que visitas',
        'Kableshkov muere prisionero sin haber cumplido los 26 años',
        'Entre los jefes de la ciudad está también Nayden Popstoyanov',
      ],
      interactiveIdeas: ['Galopa con la carta hasta Panagyurishte'],
    },
    {
      title: 'Sopot — la patria de Vázov',
      subtitle: 'La casa paterna de Vázov',
      description:
        'Iván Vázov nace aquí en 1850, sobre el bullicioso mercado de Sopot. De niño escucha historias de haiducos y revolucionarios, y de escritor nos las devuelve a todos. La Byala Cherkva de “Bajo el yugo” es su Sopot.',
      keyFacts: [
        '“Bajo el yugo” se escribe en el exilio, lejos de Sopot',
        'La casa se reconstruye tras el incendio de la ciudad',
        'En ella nacen también sus hermanos, los generales Georgi y Vladimir',
        'El convento de monjas de la novela está a pocos minutos a pie',
      ],
      interactiveIdeas: ['Un fragmento de “Bajo el yugo”, leído en el patio'],
    },
    {
      title: 'Karlovo — Levski y Bótev',
      subtitle: 'El invierno en el viejo molino',
      description:
        'Levski nace en Karlovo y Bótev en la vecina Kalofer, pero se hacen amigos lejos de aquí. En el invierno de 1868 comparten un molino abandonado cerca de Bucarest, con hambre, ateridos y llenos de canciones.',
      keyFacts: [
        'Bótev escribe que su amigo Levski es “un carácter nunca visto”',
        'Tras la muerte del Apóstol le dedica un poema',
        'Los dos van por caminos distintos hacia la misma meta',
        'El museo guarda la casa natal de Levski',
      ],
      interactiveIdeas: ['La conversación en el molino'],
    },
    {
      title: 'Okolchitsa — la última batalla',
      subtitle: '1 de junio de 1876',
      description:
        'La partida de Bótev aguanta en las peñas de Vratsa todo el día. Al anochecer, cuando el combate se apaga, una bala alcanza al voivoda. Hoy llevan su nombre picos, calles y escuelas, y aquí la gente viene a estar callada.',
      keyFacts: [
        'Según el calendario antiguo, el día es el 20 de mayo',
        'El lugar exacto de su muerte aún se discute',
        'El 2 de junio, a mediodía, las sirenas detienen a la gente en todo el país',
        'De Kozloduy hasta aquí se hace una marcha todos los años',
      ],
      interactiveIdeas: ['Escena en AR: el último campamento de la partida'],
    },
    {
      title: 'Kozloduy — el desembarco',
      subtitle: '17 (29) de mayo de 1876',
      description:
        'Al vapor “Radetzky” suben unos hortelanos con cajones. Cerca de Kozloduy los hortelanos sacan uniformes y fusiles, y Bótev obliga al capitán a parar en la orilla búlgara. Bajan, besan la tierra y marchan hacia el Balcán.',
      keyFacts: [
        'El capitán del vapor es Dagobert Engländer',
        'Los hombres de la partida son unos doscientos',
        'El “Radetzky” de hoy se reconstruyó con monedas reunidas por escolares',
        'La canción “El manso y blanco Danubio” tiene letra de Iván Vázov',
      ],
      interactiveIdeas: ['Sube a cubierta en 3D', 'Final: el título “Rebelde”'],
    },
  ],
};
