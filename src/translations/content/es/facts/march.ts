import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '3-1': {
    text: 'Hoy es Baba Marta. La martenitsa no se compra para uno mismo: regalas una, recibes otra y esperas a la primera cigüeña.',
    cta: 'Sal a buscar una cigüeña',
  },
  '3-2': {
    text: 'Baba Marta estaba enfadada con sus hermanos, que se habían bebido su vino. Por eso hoy el tiempo cambia tres veces.',
    cta: 'Abrígate y sal',
  },
  '3-3': {
    text: 'Tal día como hoy, en 1878, se firma en San Stefano la paz con la que Bulgaria vuelve al mapa.',
    cta: 'Visita el Monumento a la Libertad',
  },
  '3-4': {
    text: '¿Sabías que el museo de Devnya está construido alrededor de una villa romana, para que los mosaicos sigan en su sitio?',
    cta: 'Mira los mosaicos',
  },
  '3-5': {
    text: 'Los viejos elegían un día de marzo. Como saliera ese día, así les saldría el año. ¿Es hoy el tuyo?',
    cta: 'Elige tu día',
  },
  '3-6': {
    text: 'En Shiroka Laka los kukeri salen a principios de marzo. Llaman a la fiesta lunes de perros, aunque sea domingo.',
    cta: 'Visita Shiroka Laka',
  },
  '3-7': {
    text: 'El agua de las cascadas de Krushuna va dejando piedra. Cada año crecen sus peldaños.',
    cta: 'Visita las cascadas',
  },
  '3-8': {
    text: 'Hoy se regalan flores. Las maestras reciben tantas que por la noche se llevan a casa un jardín entero.',
    cta: 'Elige un sitio con jardín',
  },
  '3-9': {
    text: 'Tal día como hoy, en 1230, Iván Asen II vence en Klokotnitsa y da las gracias con la iglesia de los Cuarenta Mártires.',
    cta: 'Visita la iglesia',
  },
  '3-10': {
    text: 'Tal día como hoy, en 1943, los trenes para los judíos búlgaros se quedan vacíos. Dimitar Peshev es uno de los salvadores.',
    cta: 'Visita la casa de Peshev',
  },
  '3-11': {
    text: 'En marzo de 1870 el sultán firma a favor de una Iglesia búlgara propia. La disputa por ella había durado décadas.',
    cta: 'Descubre una iglesia del Renacimiento nacional',
  },
  '3-12': {
    text: '¿Sabías que Nicópolis ad Istrum bebía agua de un manantial a más de veinte kilómetros?',
    cta: 'Visita la ciudad romana',
  },
  '3-13': {
    text: 'La campanilla de invierno no espera a que se derrita la nieve. Sus hojas tienen la punta dura y con ella agujerean la costra de hielo.',
    cta: 'Busca campanillas de invierno',
  },
  '3-14': {
    text: 'El terraplén exterior de Pliska rodeaba más de veinte kilómetros cuadrados. Dentro cabían rebaños enteros.',
    cta: 'Visita Pliska',
  },
  '3-15': {
    text: 'Los albañiles de Bratsigovo tenían un idioma secreto. El dueño de la casa no entendía de qué se reían.',
    cta: 'Visita Bratsigovo',
  },
  '3-16': {
    text: '¿Sabías que hace mil años el emperador Basilio II esperó ocho meses enteros ante Vidin antes de entrar?',
    cta: 'Visita Baba Vida',
  },
  '3-17': {
    text: 'El día de San Alejo el cálido los apicultores abren las colmenas tras el invierno, y en las casas se come pan con miel.',
    cta: 'Busca dónde comer bien',
  },
  '3-18': {
    text: 'En las iglesias rupestres de Ivanovo la gente de las paredes se vuelve, se abraza y susurra como si estuviera viva.',
    cta: 'Mira las pinturas',
  },
  '3-19': {
    text: '¿Sabías que en una iglesia de Arbanasi hay pintadas más de tres mil figuras? Y por fuera parece un granero.',
    cta: 'Visita Arbanasi',
  },
  '3-20': {
    text: 'El día y la noche se igualan. De aquí a San Juan cada paseo puede ser un poco más largo que el de ayer.',
    cta: 'Elige un paseo largo',
  },
  '3-21': {
    text: 'Los tracios recibían al sol desde altas rocas. En Belintash aún se ven en la piedra sus copas y canales tallados.',
    cta: 'Visita Belintash',
  },
  '3-22': {
    text: 'Ya es primavera. Por la Anunciación, decían las abuelas, también las samodivas vuelven del fin del mundo a los manantiales.',
    cta: 'Encuentra un manantial',
  },
  '3-23': {
    text: 'Hasta 1950 el pico Bótev se llamaba Yumrukchal. El nombre significa algo así como puño.',
    cta: 'Visita el pico Bótev',
  },
  '3-24': {
    text: 'La víspera de la Anunciación los dueños hacían sonar cacerolas por el patio para que huyeran las serpientes. Los vecinos tampoco dormían.',
    cta: 'Sal con valor',
  },
  '3-25': {
    text: 'En la Anunciación canta el cuco por primera vez. Lleva dinero en el bolsillo y lo tendrás todo el año.',
    cta: 'Escucha el bosque',
  },
  '3-26': {
    text: 'Tal día como hoy, en 1913, las tropas búlgaras toman la fortaleza de Adrianópolis, que pasaba por inexpugnable.',
    cta: 'Descubre una fortaleza',
  },
  '3-27': {
    text: '¿Sabías que el teatro antiguo de Plovdiv estuvo escondido bajo tierra hasta que un corrimiento lo delató?',
    cta: 'Visita el teatro',
  },
  '3-28': {
    text: 'Las martenitsas atadas a los árboles brillan como flor de cerezo. Los jardineros las cuentan; los pájaros se las llevan para el nido.',
    cta: 'Vuelve con una martenitsa',
  },
  '3-29': {
    text: 'El monasterio de Zemen esconde entre sus santos a la mujer de un soberano, vestida a la última moda del siglo XIV.',
    cta: 'Visita el monasterio de Zemen',
  },
  '3-30': {
    text: 'El primer tranvía de Sofía sale el día de Año Nuevo de 1901, adornado con flores en pleno invierno.',
    cta: 'Pasea por Sofía',
  },
  '3-31': {
    text: 'Baba Marta le pidió prestados a Abril tres días y los llenó de nieve. Por eso la chaqueta aún no se guarda.',
    cta: 'Coge la chaqueta y sal',
  },
};
