import type { NamesOf } from '../names';

export const badges: NamesOf<'badges'> = {
  badges: {
    'h-orpheus-1': { nameBg: 'Alumno de Orfeo', descBg: 'Visita 1 lugar de Orfeo' },
    'h-orpheus-2': { nameBg: 'Cantor', descBg: 'Visita 3 lugares de Orfeo' },
    'h-orpheus-3': {
      nameBg: 'Místico',
      descBg: 'Fotografía los riscos de la garganta de Trigrad (+ visita 4 lugares)',
    },
    'h-orpheus-4': { nameBg: 'Sacerdote', descBg: 'Lee la leyenda de Orfeo y Eurídice (+ visita 5 lugares)' },
    'h-orpheus-5': {
      nameBg: 'Leyenda de Orfeo',
      descBg: 'Fotografía la ciudad rupestre de Perperikon (+ visita 6 lugares)',
    },
    'h-levski-1': { nameBg: 'Alumno de Levski', descBg: 'Visita 1 lugar de Levski' },
    'h-levski-2': { nameBg: 'Seguidor', descBg: 'Visita 4 lugares de Levski' },
    'h-levski-3': {
      nameBg: 'Revolucionario',
      descBg: 'Fotografía un monumento a Levski en tu ciudad (+ visita 6 lugares)',
    },
    'h-levski-4': {
      nameBg: 'Apóstol',
      descBg: 'Lee la biografía de Levski en la aplicación (+ visita 8 lugares)',
    },
    'h-levski-5': {
      nameBg: 'Leyenda de Levski',
      descBg: 'Fotografía la posada de Kakrina, cerca de Lovech (+ visita 10 lugares)',
    },
    'h-botev-1': { nameBg: 'Alumno de Bótev', descBg: 'Visita 1 lugar de Bótev' },
    'h-botev-2': { nameBg: 'Poeta', descBg: 'Visita 4 lugares de Bótev' },
    'h-botev-3': { descBg: 'Fotografía un monumento a Bótev con una flor al lado (+ visita 5 lugares)' },
    'h-botev-4': { descBg: 'Escucha “Hadzhi Dimitar” en la sección de poesía (+ visita 7 lugares)' },
    'h-botev-5': {
      nameBg: 'Leyenda de Bótev',
      descBg: 'Fotografía la cruz de piedra del monte Okolchitsa (+ visita 8 lugares)',
    },
    'h-vazov-1': { nameBg: 'Alumno de Vázov', descBg: 'Visita 1 lugar de Vázov' },
    'h-vazov-2': { nameBg: 'Lector', descBg: 'Visita 4 lugares de Vázov' },
    'h-vazov-3': {
      nameBg: 'Literato',
      descBg: 'Fotografía la casa natal de Vázov en Sopot (+ visita 6 lugares)',
    },
    'h-vazov-4': {
      nameBg: 'Patriarca',
      descBg: 'Escucha los versos de Vázov sobre el niño de Batak (+ visita 8 lugares)',
    },
    'h-vazov-5': {
      nameBg: 'Leyenda de Vázov',
      descBg: 'Fotografía un libro de Vázov con una montaña al fondo (+ visita 9 lugares)',
    },
    'h-kableshkov-1': { nameBg: 'Alumno de Kableshkov', descBg: 'Visita 1 lugar de Kableshkov' },
    'h-kableshkov-2': { descBg: 'Visita 2 lugares de Kableshkov' },
    'h-kableshkov-3': {
      nameBg: 'Líder',
      descBg: 'Fotografía la casa de Kableshkov en Koprivshtitsa (+ visita 3 lugares)',
    },
    'h-kableshkov-4': { descBg: 'Lee la Carta Sangrienta en la sección de poesía (+ visita 4 lugares)' },
    'h-kableshkov-5': {
      nameBg: 'Leyenda de Kableshkov',
      descBg: 'Fotografía el puente donde sonó el primer disparo (+ visita 5 lugares)',
    },
    'h-rayna-1': { nameBg: 'Alumno de Rayna', descBg: 'Visita 1 lugar de Rayna Knyaginya' },
    'h-rayna-2': { nameBg: 'Abanderado', descBg: 'Visita 2 lugares de Rayna Knyaginya' },
    'h-rayna-3': {
      nameBg: 'Heroína',
      descBg: 'Fotografía una bandera o un escudo con un león (+ visita 3 lugares)',
    },
    'h-rayna-4': {
      nameBg: 'Knyaginya',
      descBg: 'Escucha la canción de la bandera de Rayna Knyaginya (+ visita 4 lugares)',
    },
    'h-rayna-5': {
      nameBg: 'Leyenda de Rayna',
      descBg: 'Fotografía la casa de Rayna Knyaginya en Panagyurishte (+ visita 5 lugares)',
    },
    'h-paisiy-1': { nameBg: 'Alumno de Paisio', descBg: 'Visita 1 lugar de Paisio' },
    'h-paisiy-2': { nameBg: 'Erudito', descBg: 'Visita 2 lugares de Paisio' },
    'h-paisiy-3': {
      nameBg: 'Ilustrador',
      descBg: 'Fotografía un monumento a Paisio de Hilendar (+ visita 3 lugares)',
    },
    'h-paisiy-4': {
      nameBg: 'El que despertó al pueblo',
      descBg: 'Lee el prólogo de Paisio a su historia (+ visita 4 lugares)',
    },
    'h-paisiy-5': {
      nameBg: 'Leyenda de Paisio',
      descBg:
        'Fotografía las palabras “Conoce tu linaje y tu lengua” escritas de tu puño y letra (+ visita 5 lugares)',
    },
    'h-stambolov-1': { nameBg: 'Alumno de Stambolov', descBg: 'Visita 1 lugar de Stambolov' },
    'h-stambolov-2': { nameBg: 'Político', descBg: 'Visita 2 lugares de Stambolov' },
    'h-stambolov-3': {
      nameBg: 'Primer ministro',
      descBg: 'Fotografía el puente de Stambolov en Veliko Tarnovo (+ visita 3 lugares)',
    },
    'h-stambolov-4': {
      nameBg: 'Constructor',
      descBg: 'Lee los versos del joven rebelde Stambolov (+ visita 4 lugares)',
    },
    'h-stambolov-5': {
      nameBg: 'Leyenda de Stambolov',
      descBg: 'Fotografía un tren en una estación búlgara (+ visita 5 lugares)',
    },
    'h-asparuh-1': { nameBg: 'Alumno de Asparuh', descBg: 'Visita 1 lugar de Asparuh' },
    'h-asparuh-2': { nameBg: 'Guerrero', descBg: 'Visita 2 lugares de Asparuh' },
    'h-asparuh-3': {
      nameBg: 'Fundador',
      descBg: 'Fotografía los viejos muros de piedra de Pliska (+ visita 3 lugares)',
    },
    'h-asparuh-4': { descBg: 'Lee la biografía de Asparuh en la aplicación (+ visita 4 lugares)' },
    'h-asparuh-5': {
      nameBg: 'Leyenda de Asparuh',
      descBg: 'Fotografía un caballo digno de la caballería del kan (+ visita 5 lugares)',
    },
    'h-kaloyan-1': { nameBg: 'Alumno de Kaloyan', descBg: 'Visita 1 lugar de Kaloyan' },
    'h-kaloyan-2': { nameBg: 'Matarromanos', descBg: 'Visita 2 lugares de Kaloyan' },
    'h-kaloyan-3': { descBg: 'Fotografía la Torre de Balduino en Tsarevets (+ visita 3 lugares)' },
    'h-kaloyan-4': {
      nameBg: 'Soberano',
      descBg: 'Averigua por qué llamaban a Kaloyan el Matarromanos (+ visita 4 lugares)',
    },
    'h-kaloyan-5': {
      nameBg: 'Leyenda de Kaloyan',
      descBg: 'Fotografía un yelmo, un escudo o una espada de caballero (+ visita 5 lugares)',
    },
    'h-ivan-asen-1': { nameBg: 'Alumno de Asen', descBg: 'Visita 1 lugar de Iván Asen' },
    'h-ivan-asen-2': { descBg: 'Visita 2 lugares de Iván Asen' },
    'h-ivan-asen-3': {
      descBg: 'Fotografía la iglesia de los Cuarenta Mártires junto al Yantra (+ visita 3 lugares)',
    },
    'h-ivan-asen-4': { descBg: 'Averigua cómo venció Iván Asen II en Klokotnitsa (+ visita 4 lugares)' },
    'h-ivan-asen-5': {
      nameBg: 'Leyenda de Asen',
      descBg: 'Fotografía el mar: el reino de Iván Asen llegaba a tres (+ visita 5 lugares)',
    },
    'h-krum-1': { nameBg: 'Alumno de Krum', descBg: 'Visita 1 lugar de Krum' },
    'h-krum-2': { descBg: 'Visita 2 lugares de Krum' },
    'h-krum-3': { nameBg: 'Legislador', descBg: 'Fotografía el Jinete de Madara (+ visita 3 lugares)' },
    'h-krum-4': { descBg: 'Averigua qué prohibían las leyes de Krum (+ visita 4 lugares)' },
    'h-krum-5': {
      nameBg: 'Leyenda de Krum',
      descBg: 'Fotografía una vid que sobrevivió a la ley de Krum (+ visita 5 lugares)',
    },
    'h-simeon-1': { nameBg: 'Alumno de Simeón', descBg: 'Visita 1 lugar de Simeón' },
    'h-simeon-2': { descBg: 'Visita 2 lugares de Simeón' },
    'h-simeon-3': {
      nameBg: 'Diplomático',
      descBg: 'Fotografía la Iglesia Redonda de Veliki Preslav (+ visita 3 lugares)',
    },
    'h-simeon-4': {
      descBg: 'Averigua por qué la época de Simeón se llama Siglo de Oro (+ visita 4 lugares)',
    },
    'h-simeon-5': {
      nameBg: 'Leyenda de Simeón',
      descBg: 'Fotografía cerámica pintada digna de un palacio real (+ visita 5 lugares)',
    },
    'h-samuil-1': { nameBg: 'Alumno de Samuel', descBg: 'Visita 1 lugar de Samuel' },
    'h-samuil-2': { nameBg: 'Voivoda', descBg: 'Visita 2 lugares de Samuel' },
    'h-samuil-3': {
      nameBg: 'Defensor',
      descBg: 'Fotografía el monumento al zar Samuel junto a su fortaleza (+ visita 3 lugares)',
    },
    'h-samuil-4': { descBg: 'Averigua qué ocurrió en Belasitsa en 1014 (+ visita 4 lugares)' },
    'h-samuil-5': {
      nameBg: 'Leyenda de Samuel',
      descBg: 'Fotografía el Belasitsa de modo que se vea su cresta (+ visita 5 lugares)',
    },
    'h-asen-petar-1': { nameBg: 'Alumno de Asen y Pedro', descBg: 'Visita 1 lugar de Asen y Pedro' },
    'h-asen-petar-2': { descBg: 'Visita 2 lugares de Asen y Pedro' },
    'h-asen-petar-3': {
      descBg: 'Fotografía los cuatro jinetes del monumento a los Asen (+ visita 3 lugares)',
    },
    'h-asen-petar-4': {
      descBg: 'Averigua cómo empezó el levantamiento de Asen y Pedro (+ visita 4 lugares)',
    },
    'h-asen-petar-5': {
      nameBg: 'Leyenda de Asen y Pedro',
      descBg: 'Fotografía la iglesia de San Demetrio en Veliko Tarnovo (+ visita 5 lugares)',
    },
    'h-ivan-shishman-1': { nameBg: 'Alumno de Shishman', descBg: 'Visita 1 lugar de Iván Shishman' },
    'h-ivan-shishman-2': { descBg: 'Visita 2 lugares de Iván Shishman' },
    'h-ivan-shishman-3': {
      nameBg: 'Vasallo',
      descBg: 'Fotografía la puerta de Tsarevets (+ visita 3 lugares)',
    },
    'h-ivan-shishman-4': { descBg: 'Escucha la canción del ejército de Iván Shishman (+ visita 4 lugares)' },
    'h-ivan-shishman-5': {
      nameBg: 'Leyenda de Shishman',
      descBg: 'Fotografía la fortaleza de Baba Vida junto al Danubio (+ visita 5 lugares)',
    },
    'h-rakovski-1': { nameBg: 'Alumno de Rakovski', descBg: 'Visita 1 lugar de Rakovski' },
    'h-rakovski-2': { nameBg: 'Miembro de la partida', descBg: 'Visita 2 lugares de Rakovski' },
    'h-rakovski-3': { descBg: 'Fotografía un monumento a Rakovski (+ visita 3 lugares)' },
    'h-rakovski-4': {
      nameBg: 'Ideólogo',
      descBg: 'Lee el fragmento de “Viajero del bosque” en la aplicación (+ visita 4 lugares)',
    },
    'h-rakovski-5': {
      nameBg: 'Leyenda de Rakovski',
      descBg: 'Fotografía un sendero de bosque propio de un haiduco (+ visita 5 lugares)',
    },
    'h-konstantinov-1': { nameBg: 'Alumno de Aleko', descBg: 'Visita 1 lugar de Aleko' },
    'h-konstantinov-2': { descBg: 'Visita 2 lugares de Aleko' },
    'h-konstantinov-3': {
      nameBg: 'Satírico',
      descBg: 'Fotografía la casa de Aleko en Svishtov (+ visita 3 lugares)',
    },
    'h-konstantinov-4': {
      descBg: 'Lee el fragmento de “A Chicago y de vuelta” en la aplicación (+ visita 4 lugares)',
    },
    'h-konstantinov-5': {
      nameBg: 'Leyenda de Aleko',
      descBg: 'Fotografía tu mochila en lo alto de la montaña (+ visita 5 lugares)',
    },
    'h-kliment-1': { nameBg: 'Alumno de Clemente', descBg: 'Visita 1 lugar de Clemente' },
    'h-kliment-2': { descBg: 'Visita 2 lugares de Clemente' },
    'h-kliment-3': {
      nameBg: 'Maestro de escuela',
      descBg: 'Fotografía una letra glagolítica, dondequiera que la encuentres (+ visita 3 lugares)',
    },
    'h-kliment-4': { descBg: 'Lee el panegírico de Clemente en la aplicación (+ visita 4 lugares)' },
    'h-kliment-5': {
      nameBg: 'Leyenda de Clemente',
      descBg: 'Fotografía tu nombre escrito en glagolítico (+ visita 5 lugares)',
    },
    'h-neofit-1': { nameBg: 'Alumno de Neófito', descBg: 'Visita 1 lugar de Neófito de Rila' },
    'h-neofit-2': { nameBg: 'Gramático', descBg: 'Visita 2 lugares de Neófito de Rila' },
    'h-neofit-3': { descBg: 'Fotografía el museo de Neófito de Rila en Bansko (+ visita 3 lugares)' },
    'h-neofit-4': {
      descBg: 'Averigua cómo enseñaba Neófito el mundo entero en el aula (+ visita 4 lugares)',
    },
    'h-neofit-5': {
      nameBg: 'Leyenda de Neófito',
      descBg: 'Fotografía un globo terráqueo con Bulgaria hacia ti (+ visita 5 lugares)',
    },
    'h-jovkov-1': { nameBg: 'Alumno de Yóvkov', descBg: 'Visita 1 lugar de Yóvkov' },
    'h-jovkov-2': { nameBg: 'Narrador', descBg: 'Visita 3 lugares de Yóvkov' },
    'h-jovkov-3': {
      nameBg: 'Escritor',
      descBg: 'Fotografía la casa conmemorativa de Yóvkov en Dobrich (+ visita 4 lugares)',
    },
    'h-jovkov-4': {
      nameBg: 'Maestro consumado',
      descBg: 'Lee el fragmento de “Por el alambre” en la aplicación (+ visita 5 lugares)',
    },
    'h-jovkov-5': {
      nameBg: 'Leyenda de Yóvkov',
      descBg: 'Fotografía unos pájaros posados en un cable (+ visita 6 lugares)',
    },
    'h-volov-1': { nameBg: 'Alumno de Volov', descBg: 'Visita 1 lugar de Volov' },
    'h-volov-2': { descBg: 'Visita 2 lugares de Volov' },
    'h-volov-3': {
      descBg: 'Fotografía un monumento a combatientes del Levantamiento de Abril (+ visita 3 lugares)',
    },
    'h-volov-4': { descBg: 'Averigua a quién cedió Volov el mando (+ visita 4 lugares)' },
    'h-volov-5': {
      nameBg: 'Leyenda de Volov',
      descBg: 'Fotografía el Yantra, el río del último viaje de Volov (+ visita 5 lugares)',
    },
    'h-benkovski-1': { nameBg: 'Alumno de Benkovski', descBg: 'Visita 1 lugar de Benkovski' },
    'h-benkovski-2': { nameBg: 'Jinete', descBg: 'Visita 2 lugares de Benkovski' },
    'h-benkovski-3': { descBg: 'Fotografía a Benkovski a caballo sobre Koprivshtitsa (+ visita 3 lugares)' },
    'h-benkovski-4': {
      nameBg: 'El Volador',
      descBg: 'Averigua por qué llamaban Volante a la banda de Benkovski (+ visita 4 lugares)',
    },
    'h-benkovski-5': {
      nameBg: 'Leyenda de Benkovski',
      descBg: 'Fotografía el monumento de Oborishte (+ visita 5 lugares)',
    },
    'h-zahari-stoyanov-1': { nameBg: 'Alumno de Zahari', descBg: 'Visita 1 lugar de Zahari Stoyanov' },
    'h-zahari-stoyanov-2': { descBg: 'Visita 2 lugares de Zahari Stoyanov' },
    'h-zahari-stoyanov-3': {
      nameBg: 'Cronista',
      descBg: 'Fotografía un cañón de cerezo (+ visita 3 lugares)',
    },
    'h-zahari-stoyanov-4': {
      descBg: 'Lee la biografía de Zahari Stoyanov en la aplicación (+ visita 4 lugares)',
    },
    'h-zahari-stoyanov-5': {
      nameBg: 'Leyenda de Zahari',
      descBg: 'Fotografía tu propio relato escrito de este viaje (+ visita 5 lugares)',
    },
    'v-1': { nameBg: 'Primer sello', descBg: 'Visita tu primer lugar' },
    'v-10': { nameBg: 'Curioso', descBg: 'Visita 10 lugares' },
    'v-30': { descBg: 'Visita 30 lugares' },
    'v-75': { descBg: 'Visita 75 lugares' },
    'v-100': { nameBg: 'Veterano', descBg: 'Visita 100 lugares' },
    'v-170': { descBg: 'Visita 170 lugares' },
    'v-200': { nameBg: 'Colección completa', descBg: 'Visita 200 lugares' },
    'r-rodopi': { nameBg: 'Guardián del Ródope', descBg: 'Visita los 25 sitios del Ródope' },
    'r-stara': { nameBg: 'Corazón del Balcán', descBg: 'Visita los 20 sitios de Stara Planina' },
    'r-trakia': { nameBg: 'Heredero tracio', descBg: 'Visita los 47 sitios de Tracia' },
    'r-dobrudzha': { nameBg: 'Guardián de Dobruja', descBg: 'Visita los 8 sitios de Dobruja' },
    'r-dunav': { nameBg: 'Explorador del Danubio', descBg: 'Visita los 8 sitios del Danubio' },
    'r-strandzha': { nameBg: 'Centinela de Strandzha', descBg: 'Visita los 13 sitios de Strandzha' },
    'r-rila': { nameBg: 'Señor de Rila', descBg: 'Visita los 3 sitios de Rila' },
    'r-pirin': { nameBg: 'Guardián del Pirin', descBg: 'Visita los 12 sitios de Pirin' },
    'r-sofia': { nameBg: 'Cronista de Sofía', descBg: 'Visita los 19 sitios de Sofía' },
    'r-makedonia': { nameBg: 'Centinela de Macedonia', descBg: 'Visita los 8 sitios de Macedonia' },
    'r-cherno': { nameBg: 'Señor del mar', descBg: 'Visita los 8 sitios del mar Negro' },
    'r-sredna': { nameBg: 'Guardián de Sredna Gora', descBg: 'Visita los 11 sitios de Sredna Gora' },
    'p-1000': { nameBg: '1.000 puntos', descBg: 'Reúne 1.000 puntos' },
    'p-3500': { nameBg: '3.500 puntos', descBg: 'Reúne 3.500 puntos' },
    'p-7000': { nameBg: '7.000 puntos', descBg: 'Reúne 7.000 puntos' },
    'p-13000': { nameBg: '13.000 puntos', descBg: 'Reúne 13.000 puntos' },
    'p-20000': { nameBg: '20.000 puntos', descBg: 'Reúne 20.000 puntos' },
    'p-50000': { nameBg: '50.000 puntos', descBg: 'Reúne 50.000 puntos' },
    'site-shipka': {
      nameBg: 'Defensor de Shipka',
      descBg: 'Visita el Monumento a la Libertad del pico Shipka',
    },
    'site-rila': {
      nameBg: 'Peregrino de Rila',
      descBg: 'Visita el monasterio de Rila — patrimonio de la UNESCO',
    },
    'site-troyan': {
      nameBg: 'Devoto de Troyan',
      descBg: 'Visita el monasterio de Troyan — el tercero más grande de Bulgaria',
    },
    'site-bachkovo': {
      nameBg: 'Peregrino de Bachkovo',
      descBg: 'Visita el monasterio de Bachkovo — el segundo más grande de Bulgaria',
    },
    'site-dryanovo': {
      nameBg: 'Defensor de Dryanovo',
      descBg: 'Visita el monasterio de Dryanovo — fortaleza del Levantamiento de Abril',
    },
    'site-rozhen': {
      nameBg: 'Caminante de Rozhen',
      descBg: 'Visita el monasterio de Rozhen — el más grande del Pirin',
    },
    'site-preobrazhenski': {
      nameBg: 'San Juan Bautista',
      descBg: 'Visita el monasterio de San Juan Bautista',
    },
    'site-ivanovo': {
      nameBg: 'Andariego de Ivanovo',
      descBg: 'Visita las iglesias rupestres de Ivanovo — patrimonio de la UNESCO',
    },
    'site-basarbovo': {
      nameBg: 'Ermitaño de Basarbovo',
      descBg: 'Visita el monasterio rupestre de San Demetrio de Basarbovo',
    },
    'site-aladja': {
      nameBg: 'Misterio de Aladzha',
      descBg: 'Visita el monasterio rupestre de Aladzha, cerca de Varna',
    },
    'site-glozhene': {
      nameBg: 'Escalador de Glozhene',
      descBg: 'Visita el monasterio de Glozhene de San Jorge',
    },
    'site-cherepish': {
      nameBg: 'Laico de Cherepish',
      descBg: 'Visita el monasterio de Cherepish de la Dormición',
    },
    'site-chiprovtsi': { nameBg: 'Rebelde de Chiprovtsi', descBg: 'Visita el monasterio de Chiprovtsi' },
    'site-zemen': {
      nameBg: 'Cronista de Zemen',
      descBg: 'Visita el monasterio de Zemen de San Juan el Teólogo',
    },
    'site-kuklen': {
      nameBg: 'Sanador de Kuklen',
      descBg: 'Visita el monasterio de Kuklen de los Santos Cosme y Damián',
    },
    'site-nevski': {
      nameBg: 'Peregrino de Nevski',
      descBg: 'Visita la catedral de San Alejandro Nevski en Sofía',
    },
    'site-sv-nedelya': { nameBg: 'Devoto de Sofía', descBg: 'Visita la iglesia de Sveta Nedelya en Sofía' },
    'site-rotonda': {
      nameBg: 'Rastreador romano',
      descBg: 'Visita la rotonda de San Jorge — el edificio más antiguo de Sofía',
    },
    'site-sv-sofia': {
      nameBg: 'Protector de Sérdica',
      descBg: 'Visita la iglesia de Santa Sofía — dio nombre a la capital',
    },
    'site-40-martyrs': {
      nameBg: 'Cronista real',
      descBg: 'Visita la iglesia de los Cuarenta Mártires — aquí se proclamó la independencia',
    },
    'site-arbanasi': {
      nameBg: 'Iconógrafo de Arbanasi',
      descBg: 'Visita la iglesia del Arcángel Miguel en Arbanasi',
    },
    'site-dobarsko': {
      nameBg: 'Místico de Dobarsko',
      descBg: 'Visita la iglesia de Dobarsko y sus misteriosos frescos',
    },
    'site-red-church': {
      nameBg: 'Cruzado rojo',
      descBg: 'Visita la Iglesia Roja — basílica paleocristiana del s. V',
    },
    'site-basilica': {
      nameBg: 'Arqueólogo de Filipópolis',
      descBg: 'Visita la basílica episcopal de Filipópolis',
    },
    'site-pliska': { nameBg: 'Erudito de Pliska', descBg: 'Visita la Gran Basílica de Pliska' },
    'site-golden-church': {
      nameBg: 'Orfebre de Preslav',
      descBg: 'Visita la Iglesia Redonda (Dorada) de Preslav',
    },
    'site-momchilovtsi': {
      nameBg: 'Creyente del Ródope',
      descBg: 'Visita la iglesia de Constantino y Elena en Momchilovtsi',
    },
    'site-sunken': {
      nameBg: 'Caminante sumergido',
      descBg: 'Visita la iglesia sumergida del embalse de Zhrebchevo',
    },
    'monastery-5': { nameBg: 'Peregrino novato', descBg: 'Visita 5 monasterios o iglesias' },
    'monastery-10': { nameBg: 'Viajero piadoso', descBg: 'Visita 10 monasterios o iglesias' },
    'monastery-20': { nameBg: 'Guía espiritual', descBg: 'Visita 20 monasterios o iglesias' },
    'monastery-master': {
      nameBg: 'Peregrino sagrado',
      descBg: 'Visita los 36 monasterios e iglesias del mapa — ¡una hazaña legendaria!',
    },
    'site-batak': {
      nameBg: 'La masacre de Batak',
      descBg: 'Visita la iglesia histórica de Sveta Nedelya en Batak — memorial de las víctimas de 1876',
    },
    's-dawn': {
      nameBg: 'El Despierto',
      descBg: 'Insignia secreta',
      hintBg: 'Quien viaja temprano ve más... Prueba entre las 8 y las 9 de la mañana.',
    },
    's-rain': {
      nameBg: 'La primera chispa',
      hintBg: 'Todo viaje empieza con un pequeño paso. Completa tu primera misión.',
    },
    's-photo': {
      nameBg: 'Cazador de recuerdos',
      hintBg: 'El objetivo es tu mejor compañero. Completa 5 tareas de foto.',
    },
    's-quiz': {
      nameBg: 'Guardián del saber',
      hintBg: '¡Saber es poder! Responde bien a 5 preguntas de las misiones de los sitios.',
    },
    's-speed': {
      nameBg: 'Conquistador de caminos',
      hintBg: 'Un día, muchos lugares... Visita 5 sitios en un solo día.',
    },
    's-week': {
      nameBg: 'Caminante de la semana',
      hintBg: 'La constancia tiene premio. Explora en 7 días distintos.',
    },
    's-all-heroes': {
      nameBg: 'La llave de Bulgaria',
      hintBg: 'Solo quien conoce de verdad la historia descubre a todos los héroes...',
    },
    's-easter': {
      nameBg: 'El tesoro escondido',
      hintBg: 'Algunos secretos esperan con paciencia a que los encuentren...',
    },
  },
  types: {
    hero: { labelBg: 'Héroes' },
    visit: { labelBg: 'Sitios' },
    region: { labelBg: 'Regiones' },
    points: { labelBg: 'Puntos' },
    secret: { labelBg: 'Secretas' },
  },
  rarities: {
    uncommon: { labelBg: 'Poco común' },
  },
};
