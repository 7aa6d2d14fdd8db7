import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '4-1': {
    text: 'Tal día como hoy, en 1972, Gabrovo abre la Casa del Humor. La fecha no es broma, aunque todos se reían.',
    cta: 'Visita la Casa del Humor',
  },
  '4-2': {
    text: 'Los de Gabrovo cortaban la cola a sus gatos para cerrar antes la puerta y que no se enfriara la habitación.',
    cta: 'Descubre algo gracioso',
  },
  '4-3': {
    text: 'Tal día como hoy, en 1879, Sofía pasa a ser la capital. Vivían entonces en ella unas doce mil personas.',
    cta: 'Visita la iglesia de Santa Sofía',
  },
  '4-4': {
    text: 'El sábado de Lázaro las muchachas se adornan el pelo con flores y cantan de casa en casa. Los dueños les dan huevos para Pascua.',
    cta: 'Elige un pueblo para pasear',
  },
  '4-5': {
    text: '¿Sabías que en la cueva de Yagodina la gente se casa bajo tierra? Dentro hay también una sala para bodas.',
    cta: 'Visita la cueva',
  },
  '4-6': {
    text: 'El Domingo de Ramos es el santo de todos los que tienen nombre de flor o de árbol: de Varban y Yavor a Margarita y Violeta.',
    cta: 'Elige un sitio con flores',
  },
  '4-7': {
    text: 'Cerca de Velingrad brotan decenas de manantiales calientes. Pero el mayor de la ciudad, Kleptuza, es frío.',
    cta: 'Visita el museo de Velingrad',
  },
  '4-8': {
    text: 'El huevo rojo de Pascua se guarda hasta la siguiente. Se confiaba en él más que en la cerradura.',
    cta: 'Descubre una iglesia antigua',
  },
  '4-9': {
    text: '¿Sabías que Rozhen tiene el mayor telescopio del país? Su espejo mide nada menos que dos metros de ancho.',
    cta: 'Visita el observatorio',
  },
  '4-10': {
    text: 'Tal día como hoy, en 1979, despega Georgi Ivanov, el primer búlgaro en el espacio. Le falló el motor; él, no.',
    cta: 'Visita el planetario',
  },
  '4-11': {
    text: 'El kozunak, el bollo de Pascua, se amasa mucho rato y en caliente. Si la masa se rompe en hebras, la abuela está contenta.',
    cta: 'Busca dónde comer bien',
  },
  '4-12': {
    text: 'En el Panorama de Pleven la pintura sigue en trincheras de verdad y no se nota dónde acaba.',
    cta: 'Visita el Panorama',
  },
  '4-13': {
    text: 'Las águilas y los buitres del Ródope oriental casi no baten las alas. Esperan a que el aire caliente los levante.',
    cta: 'Visita la casa de los buitres',
  },
  '4-14': {
    text: 'Tal día como hoy, en 1205, el zar Kaloyan derrota a los caballeros en Adrianópolis y captura al mismísimo emperador Balduino.',
    cta: 'Conoce al zar Kaloyan',
  },
  '4-15': {
    text: '¿Sabías que la torre de la fortaleza de Cherven se conserva casi entera? A partir de ella se reconstruyó la Torre de Balduino.',
    cta: 'Visita Cherven',
  },
  '4-16': {
    text: 'Hoy los juristas celebran la Constitución de Tarnovo de 1879. Prohibía la esclavitud y también los títulos.',
    cta: 'Mira dónde se aprobó',
  },
  '4-17': {
    text: 'El kilim de Chiprovtsi es igual por los dos lados. Su dibujo favorito es de triángulos.',
    cta: 'Visita el monasterio de Chiprovtsi',
  },
  '4-18': {
    text: 'Hoy es el día de los monumentos. Unos miden treinta metros de alto, y otros son una fuente con un solo nombre.',
    cta: 'Elige un monumento',
  },
  '4-19': {
    text: 'En 1876, el último refugio de la Perushtitsa sublevada es una iglesia de muros gruesos. El asedio dura varios días.',
    cta: 'Visita el museo de Perushtitsa',
  },
  '4-20': {
    text: 'El 20 de abril de 1876, según el calendario antiguo, estalla el levantamiento en Koprivshtitsa. El primer disparo suena en un puentecito.',
    cta: 'Visita Koprivshtitsa',
  },
  '4-21': {
    text: 'Los insurrectos vaciaban troncos de cerezo para hacer cañones, los ceñían con aros y les metían dentro un tubo de alambique.',
    cta: 'Visita el museo de Klisura',
  },
  '4-22': {
    text: 'Hoy es el Día de la Tierra. Hazle un regalo: vuelve del paseo con una bolsita más de las que llevabas.',
    cta: 'Elige un paseo limpio',
  },
  '4-23': {
    text: '¿Sabías que en Koprivshtitsa, Sopot y Kalofer las letras se aprendían en arena fina? El error se borraba con la palma.',
    cta: 'Visita el viejo convento',
  },
  '4-24': {
    text: 'Tal día como hoy, en 1877, Rusia declara la guerra al Imperio otomano. En las filas marchan también voluntarios búlgaros.',
    cta: 'Visita el museo de Pleven',
  },
  '4-25': {
    text: 'El día de San Marcos no se uncen bueyes. Krali Marko, dicen, duerme aún en una cueva y espera a que lo llamen.',
    cta: 'Encuentra sus huellas',
  },
  '4-26': {
    text: 'Justo en medio de Bulgaria hay un prado. El centro geográfico está en Uzana, más arriba de Gabrovo.',
    cta: 'Visita Uzana',
  },
  '4-27': {
    text: 'El tulipán del Ródope se llama justo así y florece en las rocas. Se mira, no se corta.',
    cta: 'Pon rumbo al Ródope',
  },
  '4-28': {
    text: '¿Sabías que en el Museo de la Educación de Gabrovo los pupitres aún tienen agujeros para los tinteros?',
    cta: 'Visita el museo',
  },
  '4-29': {
    text: 'El castaño de delante del monasterio y el plátano de la plaza recuerdan más que el libro de texto. Y no preguntan fechas.',
    cta: 'Descubre un árbol viejo',
  },
  '4-30': {
    text: 'El puente de Ardino tiene más de quinientos años. Dicen que el diablo dejó en él su pisada.',
    cta: 'Visita el Puente del Diablo',
  },
};
