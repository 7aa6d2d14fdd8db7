import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '5-1': {
    text: 'Mayo empieza con cigüeñas en las chimeneas y dientes de león en los prados. Quien los sopla todos a la vez pide un deseo.',
    cta: 'Elige una pradera',
  },
  '5-2': {
    text: 'Tal día como hoy, en 1876, Todor Kableshkov escribe la carta del levantamiento y la firma con sangre.',
    cta: 'Visita la casa de Kableshkov',
  },
  '5-3': {
    text: 'La maestra Rayna, de veinte años, cosió la bandera del levantamiento en un mes, más o menos. Bordó un león y “Libertad o muerte”.',
    cta: 'Visita la casa de Rayna',
  },
  '5-4': {
    text: '¿Sabías que la asamblea de Oborishte iba a celebrarse en Panagyurishte? La llevaron al bosque para que nadie la oyera.',
    cta: 'Visita Oborishte',
  },
  '5-5': {
    text: 'Mañana es San Jorge. Esta noche se cogen hierbas con rocío, y el columpio espera ya en la rama más fuerte.',
    cta: 'Prepara el viaje',
  },
  '5-6': {
    text: 'Es San Jorge. Te columpias por la salud, te pesas en la romana y comes cordero. Mejor en ese orden.',
    cta: 'Elige un sitio de fiesta',
  },
  '5-7': {
    text: 'Nesebar tuvo unas cuarenta iglesias. Y a toda la península se le da la vuelta en media hora.',
    cta: 'Visita Nesebar',
  },
  '5-8': {
    text: 'El rocío de mayo se recogía con un paño. Las muchachas se lavaban la cara con él y aseguraban que servía más que una crema.',
    cta: 'Madruga y sal',
  },
  '5-9': {
    text: 'Hoy es el Día de Europa. Bulgaria entra en la Unión Europea en 2007 y le trae un tercer alfabeto: el cirílico.',
    cta: 'Elige un sitio de frontera',
  },
  '5-10': {
    text: '¿Sabías que el cabo Kaliakra guarda la leyenda de cuarenta muchachas que se trenzaron juntas el pelo para saltar a la vez?',
    cta: 'Visita Kaliakra',
  },
  '5-11': {
    text: 'Hoy la Iglesia honra a Cirilo y Metodio. Las escuelas y el alfabeto tendrán su fiesta dentro de trece días.',
    cta: 'Visita la iglesia de Burgas',
  },
  '5-12': {
    text: 'La rosa se coge al alba, mientras el rocío guarda su aroma. A mediodía el campo de Kazanlak ya solo huele a sol.',
    cta: 'Visita el Museo de la Rosa',
  },
  '5-13': {
    text: '¿Sabías que los grandes cactus de Balchik pasan el invierno a cubierto? Cada primavera los jardineros los sacan en brazos.',
    cta: 'Visita el jardín',
  },
  '5-14': {
    text: 'La quesería de la montaña abre cuando las ovejas suben. El queso huele entonces a tomillo.',
    cta: 'Busca dónde comer bien',
  },
  '5-15': {
    text: 'La reina María de Rumanía construyó en Balchik una villa con minarete y, muy cerca, una capilla.',
    cta: 'Visita el Palacio',
  },
  '5-16': {
    text: 'Las ranas de Poda, junto a Burgas, cantan más fuerte que los camiones de la carretera. Y aquí se han visto más de 250 especies de aves.',
    cta: 'Visita Poda',
  },
  '5-17': {
    text: '¿Sabías que el teatro antiguo de Plovdiv se sigue llenando? En las mismas gradas de mármol se sentaban los romanos.',
    cta: 'Visita el teatro',
  },
  '5-18': {
    text: 'Hoy es la fiesta de los museos. Muchos tienen las luces encendidas hasta tarde, y te cuentan también lo que no pone en el cartel.',
    cta: 'Elige un museo',
  },
  '5-19': {
    text: 'Los pájaros de los mosaicos de la Basílica Episcopal de Filipópolis son más de cien.',
    cta: 'Visita la basílica',
  },
  '5-20': {
    text: 'Las ortigas del patio van a la sopa, y la acedera, a las hojas rellenas. En Bulgaria, la primavera lo primero que se hace es comérsela.',
  },
  '5-21': {
    text: 'Hoy es San Constantino y Santa Elena. Pero los nestinari de Strandzha guardan la fecha antigua y no pisan las brasas hasta el 3 de junio.',
    cta: 'Visita Strandzha',
  },
  '5-22': {
    text: '¿Sabías que las galerías de Bozhentsi se construyeron para atrapar el sol? En ellas se secaban ciruelas y nacían noticias.',
    cta: 'Visita Bozhentsi',
  },
  '5-23': {
    text: 'Mañana las calles se llenarán de alumnos y coronas de flores. Las coronas se trenzan esta noche, en el patio, con todo lo que haya florecido.',
    cta: 'Encuentra una flor para la corona',
  },
  '5-24': {
    text: 'Hoy Bulgaria celebra sus letras. Pocos países tienen un día festivo dedicado a un alfabeto.',
    cta: 'Conoce a san Clemente',
  },
  '5-25': {
    text: 'Las campanas del parque cercano a Sofía son de más de cien países. Puedes tocar casi todas.',
    cta: 'Mira las campanas',
  },
  '5-26': {
    text: 'Los nenúfares del Ropotamo se abren por la mañana y se recogen por la tarde. La barca los rodea, no los despierta.',
    cta: 'Visita el Ropotamo',
  },
  '5-27': {
    text: 'Tal día como hoy, en 927, muere el zar Simeón. Deja libros, un Preslav digno de reyes y una época que se llama Siglo de Oro.',
    cta: 'Visita Preslav',
  },
  '5-28': {
    text: 'El tilo aún no ha florecido, pero el saúco ya huele. De sus flores sale un sirope que dura hasta el otoño.',
    cta: 'Elige un paseo verde',
  },
  '5-29': {
    text: 'Tal día como hoy, en 1876, Bótev y doscientos hombres vestidos de hortelanos toman el barco “Radetzky”.',
    cta: 'Visita el barco',
  },
  '5-30': {
    text: '¿Sabías que las rocas rojas de la bahía de Bolata caen directamente al agua turquesa?',
    cta: 'Visita Bolata',
  },
  '5-31': {
    text: 'Tomillo, melisa, hipérico: el té búlgaro crece junto al sendero. Coge un tallo, deja la raíz.',
    cta: 'Encuentra un sendero con hierbas',
  },
};
