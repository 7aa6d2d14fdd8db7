import type { NamesOf } from '../names';

export const heroes: NamesOf<'heroes'> = {
  heroes: {
    orpheus: { nameBg: 'Orfeo', titleBg: 'El cantor de Tracia' },
    asparuh: { nameBg: 'Kan Asparuh', titleBg: 'El fundador de Bulgaria', epochBg: 'Primer Imperio búlgaro' },
    krum: { nameBg: 'Kan Krum', titleBg: 'El legislador' },
    simeon: { nameBg: 'Zar Simeón el Grande' },
    samuil: { nameBg: 'Zar Samuel', titleBg: 'El luchador por la independencia' },
    'asen-petar': {
      nameBg: 'Asen y Pedro',
      titleBg: 'Los restauradores de Bulgaria',
      epochBg: 'Segundo Imperio búlgaro',
    },
    kaloyan: { nameBg: 'Zar Kaloyan', titleBg: 'El vencedor de los cruzados' },
    'ivan-asen': { nameBg: 'Zar Iván Asen II', titleBg: 'El soberano más poderoso' },
    'ivan-shishman': {
      nameBg: 'Zar Iván Shishman',
      titleBg: 'El último defensor de Tarnovo',
      places: [{}, { cityBg: 'Nikopol' }],
    },
    paisiy: {
      nameBg: 'Paisio de Hilendar',
      titleBg: 'El que despertó al pueblo',
      epochBg: 'Renacimiento Nacional Búlgaro',
    },
    rakovski: { nameBg: 'Georgi Rakovski', titleBg: 'El primer estratega', places: [{ cityBg: 'Kotel' }] },
    levski: { nameBg: 'Vasil Levski', titleBg: 'El apóstol de la libertad' },
    botev: { nameBg: 'Hristo Bótev', titleBg: 'El poeta revolucionario' },
    vazov: {
      nameBg: 'Iván Vázov',
      titleBg: 'El patriarca de la literatura',
      epochBg: 'Después de la Liberación',
    },
    stambolov: { nameBg: 'Stefan Stambolov', titleBg: 'El canciller de hierro' },
    kableshkov: { nameBg: 'Todor Kableshkov', titleBg: 'El autor de la Carta Sangrienta' },
    rayna: { nameBg: 'Rayna Knyaginya', titleBg: 'La abanderada' },
    kliment: {
      nameBg: 'San Clemente de Ohrid',
      titleBg: 'El educador del pueblo',
      places: [{}, {}, { cityBg: 'Ohrid' }, { cityBg: 'Devol' }],
    },
    neofit: { nameBg: 'Neófito de Rila', titleBg: 'El maestro de Bulgaria' },
    konstantinov: { nameBg: 'Aleko Konstantínov', titleBg: 'El Afortunado' },
    jovkov: {
      nameBg: 'Yordan Yóvkov',
      titleBg: 'El narrador de Dobruja',
      epochBg: 'Literatura búlgara del siglo XX',
    },
    benkovski: { nameBg: 'Georgi Benkovski', titleBg: 'El líder de la Banda Volante' },
    volov: { nameBg: 'Panayot Volov', titleBg: 'El apóstol del levantamiento' },
    'zahari-stoyanov': {
      nameBg: 'Zahari Stoyanov',
      titleBg: 'El cronista de los levantamientos',
      places: [{ cityBg: 'Medven' }],
    },
  },
  epochs: {
    orpheus: { period: 'Siglo XII a. C.' },
    paisiy: { period: 'Siglos XVIII–XIX' },
    vazov: { period: '1878–siglo XX' },
    jovkov: { period: 'Siglo XX' },
  },
  quotes: {
    orpheus: '“Intenté soportarlo, no lo negaré: venció el amor”.',
    paisiy: '“¡Búlgaro, no te engañes: conoce tu linaje y tu lengua!”',
    levski: '“El tiempo está en nosotros y nosotros estamos en el tiempo”.',
    botev: '“Quien cae luchando por la libertad no muere”.',
    vazov: '“¡Querida patria, qué hermosa eres!”',
    stambolov: '“¡No queremos riquezas, no queremos dinero!”',
    konstantinov: '“¡Personas diferentes, ideales diferentes!”',
    jovkov: '“¡Dios mío, cuánta pena hay en este mundo, Dios mío!”',
    benkovski: '“¡Mi meta ya está cumplida!”',
  },
  challenges: {
    levski: [
      { text: 'Fotografía un monumento a Levski en tu ciudad' },
      { text: 'Lee la biografía de Levski en la aplicación' },
      { text: 'Fotografía la posada de Kakrina, cerca de Lovech' },
    ],
    botev: [
      { text: 'Fotografía un monumento a Bótev con una flor al lado' },
      { text: 'Escucha “Hadzhi Dimitar” en la sección de poesía' },
      { text: 'Fotografía la cruz de piedra del monte Okolchitsa' },
    ],
    vazov: [
      { text: 'Fotografía la casa natal de Vázov en Sopot' },
      { text: 'Escucha los versos de Vázov sobre el niño de Batak' },
      { text: 'Fotografía un libro de Vázov con una montaña al fondo' },
    ],
    kableshkov: [
      { text: 'Fotografía la casa de Kableshkov en Koprivshtitsa' },
      { text: 'Lee la Carta Sangrienta en la sección de poesía' },
      { text: 'Fotografía el puente donde sonó el primer disparo' },
    ],
    rayna: [
      { text: 'Fotografía una bandera o un escudo con un león' },
      { text: 'Escucha la canción sobre la bandera de Rayna Knyaginya' },
      { text: 'Fotografía la casa de Rayna Knyaginya en Panagyurishte' },
    ],
    paisiy: [
      { text: 'Fotografía un monumento a Paisio de Hilendar' },
      { text: 'Lee el prólogo de Paisio a su historia' },
      { text: 'Fotografía las palabras “Conoce tu linaje y tu lengua” escritas de tu puño y letra' },
    ],
    stambolov: [
      { text: 'Fotografía el puente de Stambolov en Veliko Tarnovo' },
      { text: 'Lee los versos de Stambolov, el joven rebelde' },
      { text: 'Fotografía un tren en alguna estación búlgara' },
    ],
    asparuh: [
      { text: 'Fotografía los viejos muros de piedra de Pliska' },
      { text: 'Lee la biografía de Asparuh en la aplicación' },
      { text: 'Fotografía un caballo digno de la caballería del kan' },
    ],
    kaloyan: [
      { text: 'Fotografía la Torre de Balduino en Tsarevets' },
      { text: 'Descubre por qué a Kaloyan lo llamaban Matarromanos' },
      { text: 'Fotografía un yelmo, un escudo o una espada de caballero' },
    ],
    'ivan-asen': [
      { text: 'Fotografía la iglesia de los Cuarenta Mártires, a orillas del Yantra' },
      { text: 'Descubre cómo venció Iván Asen II en Klokotnitsa' },
      { text: 'Fotografía el mar: el reino de Iván Asen llegaba a tres' },
    ],
    krum: [
      { text: 'Fotografía el Jinete de Madara' },
      { text: 'Descubre qué prohibían las leyes de Krum' },
      { text: 'Fotografía una vid que sobrevivió a la ley de Krum' },
    ],
    simeon: [
      { text: 'Fotografía la Iglesia Redonda de Veliki Preslav' },
      { text: 'Descubre por qué llamamos Siglo de Oro a la época de Simeón' },
      { text: 'Fotografía una cerámica pintada digna del palacio de un zar' },
    ],
    orpheus: [
      { text: 'Fotografía las rocas de la garganta de Trigrad' },
      { text: 'Lee la leyenda de Orfeo y Eurídice' },
      { text: 'Fotografía la ciudad rupestre de Perperikon' },
    ],
    samuil: [
      { text: 'Fotografía el monumento al zar Samuel en su fortaleza' },
      { text: 'Descubre qué pasó en Belasitsa en 1014' },
      { text: 'Fotografía la sierra de Belasitsa de modo que se vea la cresta' },
    ],
    'asen-petar': [
      { text: 'Fotografía los cuatro jinetes del monumento a los Asen' },
      { text: 'Descubre cómo empieza el levantamiento de Asen y Pedro' },
      { text: 'Fotografía la iglesia de San Demetrio en Veliko Tarnovo' },
    ],
    'ivan-shishman': [
      { text: 'Fotografía la puerta de Tsarevets' },
      { text: 'Escucha la canción sobre el ejército de Iván Shishman' },
      { text: 'Fotografía la fortaleza de Baba Vida, junto al Danubio' },
    ],
    rakovski: [
      { text: 'Fotografía un monumento a Rakovski' },
      { text: 'Lee el fragmento de “Viajero del bosque” en la aplicación' },
      { text: 'Fotografía un sendero de bosque por el que pasaría un haiduco' },
    ],
    konstantinov: [
      { text: 'Fotografía la casa de Aleko en Svishtov' },
      { text: 'Lee el fragmento de “A Chicago y de vuelta” en la aplicación' },
      { text: 'Fotografía tu mochila en lo alto de la montaña' },
    ],
    kliment: [
      { text: 'Fotografía una letra glagolítica, dondequiera que la encuentres' },
      { text: 'Lee el elogio de Clemente en la aplicación' },
      { text: 'Fotografía tu nombre escrito en glagolítico' },
    ],
    neofit: [
      { text: 'Fotografía el museo “Neófito de Rila” en Bansko' },
      { text: 'Descubre cómo enseñaba Neófito el mundo entero dentro del aula' },
      { text: 'Fotografía un globo terráqueo con Bulgaria hacia ti' },
    ],
    jovkov: [
      { text: 'Fotografía la casa memorial de Yóvkov en Dobrich' },
      { text: 'Lee el fragmento de “Por el alambre” en la aplicación' },
      { text: 'Fotografía pájaros posados en un cable' },
    ],
    volov: [
      { text: 'Fotografía un monumento a participantes en el Levantamiento de Abril' },
      { text: 'Descubre a quién cede Volov el mando' },
      { text: 'Fotografía el Yantra, el río del último camino de Volov' },
    ],
    benkovski: [
      { text: 'Fotografía a Benkovski a caballo, en lo alto de Koprivshtitsa' },
      { text: 'Descubre por qué la partida de Benkovski se llama la Banda Volante' },
      { text: 'Fotografía el monumento del paraje de Oborishte' },
    ],
    'zahari-stoyanov': [
      { text: 'Fotografía un cañón de madera de cerezo' },
      { text: 'Lee la biografía de Zahari Stoyanov en la aplicación' },
      { text: 'Fotografía tu relato escrito de este viaje' },
    ],
  },
};
