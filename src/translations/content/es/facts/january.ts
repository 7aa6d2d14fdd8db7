import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '1-1': {
    text: 'Hoy los niños felicitan el año dando golpecitos con una vara de cornejo. El cornejo florece el primero y por eso trae salud para todo el año.',
    cta: 'Elige tu primer sitio',
  },
  '1-2': {
    text: 'Hasta la Epifanía son los Días Sucios. Los viejos creían que de noche rondaban los caminos los karakondjuls.',
    cta: 'Descubre un camino seguro',
  },
  '1-3': {
    text: '¿Sabías que la torre de Hrelyo, en el monasterio de Rila, es cinco siglos más vieja que la iglesia de al lado?',
    cta: 'Visita el monasterio de Rila',
  },
  '1-4': {
    text: 'Tal día como hoy, en 1878, las tropas del general Gurko entran en Sofía y la ciudad es libre.',
    cta: 'Visita la iglesia conmemorativa',
  },
  '1-5': {
    text: 'La víspera de la Epifanía se abre el cielo, decían los viejos. Quien lo ve puede pedir una cosa.',
    cta: 'Descubre un sitio con mucho cielo',
  },
  '1-6': {
    text: 'Tal día como hoy, en 1848, nace Hristo Bótev. En Kalofer los hombres bailan un horo en el Tundzha helado.',
    cta: 'Visita la casa de Bótev',
  },
  '1-7': {
    text: 'Hoy es el día de San Juan de invierno. En muchos sitios bañan a los que celebran su santo con agua de la fuente, por mucho frío que haga.',
    cta: 'Elige la próxima parada',
  },
  '1-8': {
    text: 'Los bailarines de las paredes de la Magura están pintados con estiércol de murciélago.',
    cta: 'Visita la cueva Magura',
  },
  '1-9': {
    text: 'Tal día como hoy, en 1878, acaban en Sheynovo los combates por el paso de Shipka.',
    cta: 'Visita el pico Shipka',
  },
  '1-10': {
    text: 'Los búlgaros mueven la cabeza de lado a lado para decir “sí” y asienten para decir “no”. Los viajeros llevan siglos confundiéndose.',
    cta: 'Descubre más',
  },
  '1-11': {
    text: 'Los bordados van en los bordes de la camisa porque por ahí, decían las abuelas, puede colarse el mal.',
    cta: 'Descubre un museo con bordados',
  },
  '1-12': {
    text: 'Stara Planina se llama también el Balcán, y ha dado su nombre a toda la península.',
    cta: 'Descubre los sitios de montaña',
  },
  '1-13': {
    text: 'Tal día como hoy, en 1863, nace en Svishtov Aleko Konstantínov, el padre de Bai Ganyo y del senderismo búlgaro.',
    cta: 'Visita la casa de Aleko',
  },
  '1-14': {
    text: 'Según el calendario antiguo, hoy es Año Nuevo. En los pueblos de Pernik los survakari, con pesados cencerros, ahuyentan el mal toda la noche.',
    cta: 'Elige un paseo de invierno',
  },
  '1-15': {
    text: '¿Sabías que el tesoro de oro más antiguo del mundo apareció en Varna al cavar una zanja para un cable?',
    cta: 'Mira el oro de Varna',
  },
  '1-16': {
    text: 'Tal día como hoy, en 1878, los jinetes del capitán Burago entran en Plovdiv. Eran solo unos sesenta.',
    cta: 'Recorre el casco antiguo',
  },
  '1-17': {
    text: 'Es San Antonio: en algunas comarcas no cuecen alubias para no enfadar a la viruela, y reparten panes con miel.',
    cta: 'Busca dónde comer bien',
  },
  '1-18': {
    text: 'El día de San Atanasio el santo sale a la montaña en camisa de seda y grita: “¡Vete, invierno; ven, verano!”.',
    cta: 'Pon rumbo a la montaña',
  },
  '1-19': {
    text: 'En Bulgaria hay más de seiscientas fuentes minerales. En algunas se bañaban los romanos antes que nosotros.',
    cta: 'Descubre un sitio calentito',
  },
  '1-20': {
    text: 'Hoy la Iglesia honra al patriarca Eutimio. En 1393 se queda con su gente en la Tarnovo conquistada.',
    cta: 'Visita la fortaleza de Tsarevets',
  },
  '1-21': {
    text: 'Es el día de las parteras. Antes las madres jóvenes llevaban a la abuela que las había asistido jabón, una toalla y un pan caliente.',
    cta: 'Elige un paseo en familia',
  },
  '1-22': {
    text: 'Para un kilo de esencia de rosas hacen falta más de tres toneladas de flor, cogida antes del mediodía.',
    cta: 'Visita el Museo de la Rosa',
  },
  '1-23': {
    text: 'La primera cartilla búlgara, de 1824, se llama la Cartilla del Pez porque en la última página hay una ballena.',
    cta: 'Descubre una escuela antigua',
  },
  '1-24': {
    text: '¿Sabías que en la cueva de Devetashka invernan decenas de miles de murciélagos? Ahora mismo duermen cabeza abajo.',
    cta: 'Visita la cueva de Devetashka',
  },
  '1-25': {
    text: 'En 1895 unas trescientas personas salen con Aleko hacia el Cherni Vrah. Así empieza el senderismo búlgaro.',
    cta: 'Elige tu cumbre',
  },
  '1-26': {
    text: 'El Jinete de Madara está tallado a 23 metros de altura y lleva trece siglos cabalgando por la roca.',
    cta: 'Mira el Jinete de Madara',
  },
  '1-27': {
    text: 'El cirílico es el tercer alfabeto oficial de la Unión Europea. También lo verás en los billetes de euro.',
    cta: 'Descubre un libro antiguo',
  },
  '1-28': {
    text: 'John Atanasoff, uno de los padres del ordenador, es hijo de un búlgaro del pueblo de Boyadzhik, cerca de Yambol.',
    cta: 'Descubre algo inteligente',
  },
  '1-29': {
    text: 'En el Ródope las gaitas kaba gaida suenan juntas de cien en cien. Dicen que entonces la montaña también canta.',
    cta: 'Escucha el Ródope',
  },
  '1-30': {
    text: 'En 1905 el estudiante Stamen Grigorov descubre quién cuaja la leche: una bacteria que lleva el nombre de Bulgaria.',
  },
  '1-31': {
    text: 'A finales de enero Pernik se llena de miles de máscaras y cencerros. El festival Surva despierta la primavera.',
    cta: 'Elige una aventura de invierno',
  },
};
