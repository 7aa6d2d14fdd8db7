import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '2-1': {
    text: 'Es San Trifón, el de los viñadores. Se cortan tres sarmientos de la vid y se riega la raíz con vino.',
    cta: 'Descubre una tierra de vino',
  },
  '2-2': {
    text: 'La Candelaria se llama aquí “el Encuentro”. Hoy, decían los viejos, el invierno y el verano se cruzan en el camino y se disputan el tiempo.',
    cta: 'Elige la próxima parada',
  },
  '2-3': {
    text: 'En las fiestas del lobo las mujeres ataban las tijeras, para que también la boca del lobo se quedara cerrada.',
    cta: 'Sal sin miedo',
  },
  '2-4': {
    text: '¿Sabías que la mayoría de los Siete Lagos de Rila se llaman por su forma? Hay una Lágrima, un Ojo y un Riñón.',
    cta: 'Visita los Siete Lagos',
  },
  '2-5': {
    text: 'El primer tren de estas tierras sale en 1866, entre Ruse y Varna.',
    cta: 'Elige la próxima parada',
  },
  '2-6': {
    text: 'La primera revista búlgara, “Lyuboslovie”, sale en 1844, y no en Bulgaria, sino en Esmirna.',
    cta: 'Descubre una casa del Renacimiento nacional',
  },
  '2-7': {
    text: 'Levski pasaba junto a los gendarmes otomanos unas veces de comerciante y otras de monje, y nadie le conocía la cara.',
    cta: 'Conoce a Levski',
  },
  '2-8': {
    text: 'La tumba de Kazanlak la descubrieron en 1944 unos soldados que cavaban un refugio.',
    cta: 'Visita la tumba de Kazanlak',
  },
  '2-9': {
    text: 'Una canción del Ródope viaja fuera del sistema solar: “Izlel e Delyo haydutin” vuela con la “Voyager”.',
    cta: 'Descubre su tierra',
  },
  '2-10': {
    text: 'El día de San Caralampio, en Blagoevgrad, unas velas en tarros de miel arden en forma de cruz de fuego. Es la fiesta de los apicultores.',
    cta: 'Recorre el barrio de Varosha',
  },
  '2-11': {
    text: 'Hoy es San Blas, la fiesta de los bueyes. Sus dueños les daban el primer trozo de pan caliente y un día de descanso.',
    cta: 'Elige un paseo por el campo',
  },
  '2-12': {
    text: 'En febrero de 1854 nace en Tarnovo Stefan Stambolov: poeta, rebelde y primer ministro de mano de hierro.',
    cta: 'Conoce a Stambolov',
  },
  '2-13': {
    text: 'Hace más de doscientos millones de años, las rocas de Belogradchik eran arena y grava. Hoy entre ellas están la Madona y el Jinete.',
    cta: 'Mira las rocas',
  },
  '2-14': {
    text: 'Según el calendario antiguo, hoy es San Trifón. En algunos pueblos celebran la vid dos veces, por si acaso.',
  },
  '2-15': {
    text: 'Según el calendario antiguo, hoy es la Candelaria. En los Balcanes dicen que, si el oso ve su sombra, vuelve a acostarse.',
    cta: 'Elige un paseo de invierno',
  },
  '2-16': {
    text: 'También las cigüeñas creen en Baba Marta: las primeras vuelven antes de que la nieve se haya derretido en todas partes.',
    cta: 'Elige un sitio con aves',
  },
  '2-17': {
    text: '¿Sabías que en las galerías subterráneas de Pernik los visitantes bajan adonde los mineros sacaban carbón?',
    cta: 'Baja a las galerías',
  },
  '2-18': {
    text: 'Tal día como hoy, en 1873, ahorcan a Vasil Levski en las afueras de Sofía. Su tumba no se ha encontrado, pero tiene monumentos en casi todas las ciudades.',
    cta: 'Visita su casa natal',
  },
  '2-19': {
    text: 'Hoy mucha gente lleva flores a Levski. Dos generaciones han discutido la fecha: ¿el 18 o el 19? Se merece los dos.',
    cta: 'Conoce al Apóstol',
  },
  '2-20': {
    text: 'Los bordados se leían como una carta: en el delantal se veía de qué pueblo era la muchacha y si estaba prometida.',
    cta: 'Descubre un museo con bordados',
  },
  '2-21': {
    text: 'Las setas de piedra de Kardzhali son más altas que una persona. El sombrero es verde y el pie, rosado.',
    cta: 'Mira las setas de piedra',
  },
  '2-22': {
    text: 'Tal día como hoy, en 1879, se reúnen en Tarnovo los diputados que escribirán la primera constitución búlgara.',
    cta: 'Visita la sala',
  },
  '2-23': {
    text: 'El último domingo antes de la Cuaresma los niños atrapan sin manos un trozo de halva atado a un hilo. El más rápido se lleva también el hilo.',
    cta: 'Busca dónde comer bien',
  },
  '2-24': {
    text: 'Los kukeri saltan alto para que también el trigo crezca alto. El traje con los cencerros pesa como un niño, y a veces más.',
    cta: 'Elige un pueblo con kukeri',
  },
  '2-25': {
    text: '¿Sabías que el viejo Sozopol empieza siendo Apolonia, una ciudad con una estatua de Apolo de trece metros?',
    cta: 'Visita el museo de Sozopol',
  },
  '2-26': {
    text: 'La primera revista búlgara para niños sale ya antes de la Liberación. Se llama “La abejita”.',
  },
  '2-27': {
    text: 'Tryavna tiene un techo con un sol, tallado por una apuesta entre un maestro y su aprendiz en seis meses.',
    cta: 'Mira las tallas de Tryavna',
  },
  '2-28': {
    text: 'Baba Marta ya está en la puerta. Trenza rojo y blanco: el rojo es sangre y vida; el blanco, un camino largo y el pelo cano.',
    cta: 'Elige tu primer camino de marzo',
  },
  '2-29': {
    text: 'Hoy es un día que llega una vez cada cuatro años. Prométete un sitio al que aún no hayas llegado.',
    cta: 'Elige un sitio poco común',
  },
};
