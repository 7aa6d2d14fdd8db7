/*
 * Supplies the Spanish wording for a set of figures from Bulgarian history and legend, as one
 * constant lookup table with no functions and no mutable logic. A caller indexes the table by a
 * figure's key and receives a record holding a short biography, a list of facts and, where
 * present, a quote. The keys are Latin-letter identifiers and not display text, so the Spanish
 * form of a name appears only inside the strings. The imported type is used purely for checking
 * and is erased at compile time, so the module pulls in nothing at run time through that import.
 */
import type { VoiceTexts } from '../language';

/**
 * Keys are typed as plain strings, so the compiler catches neither a misspelled key nor a missing
 * figure; a lookup such as texts['asen'] yields undefined at run time because the entry is
 * 'asen-petar', and hyphenated keys must stay quoted. Readonly blocks reassigning entries at
 * compile time only, does not reach into the records by itself, and freezes nothing. Code that
 * shows a quote must cope with its absence: vazov has a bio and facts but no quote. Each facts
 * list holds four sentences, though a plain string array would not enforce that. Inner quotation
 * marks are curly, so they need no escaping within single-quoted strings.
 */
export const texts: Readonly<Record<string, VoiceTexts>> = {
  orpheus: {
    bio: 'Orfeo es el cantor legendario de la antigua Tracia; cuentan que amansaba a las fieras con su lira y que bajó vivo al mundo subterráneo.',
    facts: [
      'Con su canto detiene los ríos y calma a los animales salvajes.',
      'Navega con los argonautas en busca del vellocino de oro y acalla las voces de las sirenas.',
      'Baja al reino de Hades para recuperar a su amada Eurídice, pero se vuelve demasiado pronto.',
      'Su lira brilla en el cielo como constelación, y su estrella más luminosa es Vega.',
    ],
    quote: 'Canta bajito y la montaña te responderá.',
  },
  asparuh: {
    bio: 'El kan Asparuh es el soberano que en 681 afianzó el Estado búlgaro junto al Danubio.',
    facts: [
      'Es hijo del kan Kubrat, soberano de la Antigua Gran Bulgaria.',
      'En 680 derrota al ejército del emperador Constantino IV en el Onglos.',
      'En 681 Bizancio firma la paz con él y reconoce a Bulgaria.',
      'Se alía con las tribus eslavas, que guardan los pasos del Balcán.',
    ],
    quote: 'Quien guarda los pasos guarda también su hogar.',
  },
  krum: {
    bio: 'El kan Krum gobernó Bulgaria a comienzos del siglo IX, duplicó sus tierras y, según la tradición, dio las primeras leyes iguales para todos.',
    facts: [
      'En 809 toma Sérdica, la actual Sofía.',
      'El 26 de julio de 811 vence al emperador Nicéforo I en el paso de Varbitsa.',
      'La tradición le atribuye leyes contra el robo, la mentira y la embriaguez.',
      'Con él, Bulgaria limita con el imperio de Carlomagno.',
    ],
    quote: 'La ley es la misma para el boyardo y para el pastor.',
  },
  simeon: {
    bio: 'El zar Simeón el Grande gobernó Bulgaria de 893 a 927, la época que llamamos Siglo de Oro de las letras búlgaras.',
    facts: [
      'Estudia en Constantinopla y lee los libros griegos en el original.',
      'Traslada la capital a Preslav y construye allí la Iglesia Dorada.',
      'El 20 de agosto de 917 derrota al ejército bizantino junto al río Aheloy.',
      'Reúne a su alrededor a escritores como Juan el Exarca y Chernorizets Hrabar.',
    ],
    quote: 'La abeja saca miel de muchas flores, y el sabio, sabiduría de muchos libros.',
  },
  samuil: {
    bio: 'Durante casi cuatro décadas el zar Samuel defendió el Primer Imperio búlgaro frente al emperador Basilio II.',
    facts: [
      'Es el menor de los cuatro hijos del comes Nikola.',
      'En 986 vence a Basilio II en el paso de la Puerta de Trajano.',
      'Tras la batalla de Klyuch, en 1014, el emperador manda cegar a sus soldados prisioneros.',
      'En 993 deja una inscripción en piedra en memoria de sus padres y de su hermano.',
    ],
    quote: 'Yo, Samuel, siervo de Dios, pongo esta memoria para mi padre, mi madre y mi hermano.',
  },
  'asen-petar': {
    bio: 'Los hermanos Asen y Pedro encabezaron en 1185, en Tarnovo, la rebelión que devolvió a Bulgaria su reino.',
    facts: [
      'Anuncian la rebelión al consagrar la iglesia de San Demetrio en Tarnovo.',
      'En 1190 aplastan al ejército del emperador Isaac II Ángelo en un paso del Balcán.',
      'Hacen de Tarnovo la capital del Segundo Imperio búlgaro.',
      'Su lucha la continúa el hermano menor, Kaloyan.',
    ],
    quote: 'San Demetrio vino con nosotros para que no estuviéramos solos.',
  },
  kaloyan: {
    bio: 'El zar Kaloyan gobernó de 1197 a 1207, recuperó Varna y capturó al emperador latino Balduino.',
    facts: [
      'Es el hermano menor de Asen y Pedro; de joven fue rehén en Constantinopla y escapó.',
      'En 1204 un enviado del papa lo corona en Tarnovo.',
      'El 14 de abril de 1205 vence cerca de Adrianópolis a los caballeros de la Cuarta Cruzada.',
      'Se hace llamar Matarromanos, en respuesta a Basilio II Matabúlgaros.',
    ],
    quote: 'Yo recuperé la tierra de mis abuelos; vosotros tomasteis una ciudad que nunca fue vuestra.',
  },
  'ivan-asen': {
    bio: 'El zar Iván Asen II gobernó de 1218 a 1241 e hizo de Bulgaria el Estado más fuerte de los Balcanes.',
    facts: [
      'El 9 de marzo de 1230 vence a Teodoro Comneno en Klokotnitsa.',
      'Tras la batalla deja que los soldados prisioneros vuelvan a sus casas.',
      'En 1235 restablece el Patriarcado búlgaro.',
      'Acuña las primeras monedas de oro búlgaras.',
    ],
    quote: 'Yo, Iván Asen, levanté desde los cimientos esta venerable iglesia.',
  },
  'ivan-shishman': {
    bio: 'El zar Iván Shishman gobernó en Tarnovo de 1371 a 1395 y fue el último soberano del reino de Tarnovo.',
    facts: [
      'Es hijo del zar Iván Alejandro y de la zarina Sara-Teodora.',
      'En 1393, mientras él está en Nikopol, Tarnovo cae tras tres meses de asedio.',
      'Concede al Monasterio de Rila una carta que todavía se conserva.',
      'En las canciones populares su ejército parte al amanecer hacia la llanura de Sofía.',
    ],
    quote: 'La fortaleza cayó, pero su nombre quedó en las canciones.',
  },
  paisiy: {
    bio: 'Paisio de Hilendar es el monje que en 1762 terminó la “Historia eslavo-búlgara” y despertó el orgullo de un pueblo sometido.',
    facts: [
      'Nació en 1722 en la diócesis de Samokov.',
      'Reúne datos durante dos años y llega hasta Sremski Karlovci.',
      'Termina su libro en el monasterio de Zograf, en el monte Athos.',
      'La primera copia conocida la hace Sofronio de Vratsa en Kotel, en 1765.',
    ],
    quote: '¡Oh, insensato! ¿Por qué te avergüenzas de llamarte búlgaro?',
  },
  rakovski: {
    bio: 'Georgi Rakovski, nacido en Kotel, fue el revolucionario, escritor y periodista que dio a la lucha su primer plan, sus leyes y su uniforme.',
    facts: [
      'En 1862 crea en Belgrado la Primera Legión Búlgara.',
      'Publica los periódicos “Diario búlgaro” y “El cisne del Danubio”.',
      'Escribe el poema “Viajero del bosque”, uno de los primeros sobre los haiducos.',
      'Redacta normas para las partidas, para que la lucha sea común y ordenada.',
    ],
    quote: 'La libertad pide un plan, una bandera y buenos zapatos.',
  },
  levski: {
    bio: 'Vasil Levski, nacido en Karlovo en 1837, creó los comités secretos con los que los búlgaros prepararon su propia libertad.',
    facts: [
      'Levanta la Organización Revolucionaria Interna, con comités en decenas de ciudades y pueblos.',
      'Sueña con una “república pura y sagrada” en la que todos los pueblos sean iguales ante la ley.',
      'Apunta en una libreta cada moneda que gasta del dinero del pueblo.',
      'Lo ahorcaron cerca de Sofía el 18 de febrero de 1873, sin que delatara a sus compañeros.',
    ],
    quote: 'Si gano, gana todo un pueblo; si pierdo, solo me pierdo a mí.',
  },
  botev: {
    bio: 'Hristo Bótev, nacido en Kalofer en 1848, es el poeta y jefe que cruzó el Danubio con unos doscientos hombres en mayo de 1876.',
    facts: [
      'Solo escribe unos veinte poemas, pero todos se recuerdan.',
      'Publica los periódicos “Palabra de los emigrantes búlgaros”, “Despertador” y “Bandera”.',
      'El 29 de mayo de 1876 toma el vapor austriaco “Radetzky” y desembarca en Kozloduy.',
      'Cae en el último combate de su partida, en las montañas de Vratsa.',
    ],
    quote: 'Quien cae luchando por la libertad no muere.',
  },
  vazov: {
    bio: 'Iván Vázov, nacido en Sopot en 1850, es el autor de “Bajo el yugo” y el patriarca de la literatura búlgara.',
    facts: [
      'Su novela “Bajo el yugo” se ha traducido a decenas de idiomas.',
      'En “La epopeya de los olvidados” devuelve la vida a Levski, a Paisio y a los voluntarios de Shipka.',
      'Recorre el país a pie y describe Rila, el Ródope y el Balcán.',
      'De 1897 a 1899 es ministro de Educación.',
    ],
  },
  stambolov: {
    bio: 'Stefan Stambolov, nacido en Tarnovo en 1854, fue revolucionario, poeta y un primer ministro que gobernó el joven Estado con mano firme.',
    facts: [
      'A los treinta años ya preside la Asamblea Nacional.',
      'En 1886 encabeza la resistencia al golpe de Estado y hace volver al príncipe Alejandro de Battenberg.',
      'Es primer ministro de 1887 a 1894.',
      'Con él, en 1892, se inaugura en Plovdiv la primera exposición búlgara.',
    ],
    quote: '¡No queremos riquezas, no queremos dinero: queremos libertad, los derechos del hombre!',
  },
  kableshkov: {
    bio: 'Todor Kableshkov, nacido en Koprivshtitsa en 1851, proclamó el Levantamiento de Abril y escribió la Carta Sangrienta.',
    facts: [
      'El 20 de abril de 1876, según el calendario antiguo, encabeza a los rebeldes de Koprivshtitsa.',
      'Al pie de su carta a Panagyurishte traza una cruz con sangre.',
      'Estudia en Constantinopla y habla francés y turco.',
      'Trabaja como jefe de estación en Belovo y aprovecha el cargo para el comité.',
    ],
    quote:
      'Si vosotros, hermanos, habéis sido verdaderos patriotas y apóstoles de la libertad, ¡seguid nuestro ejemplo!',
  },
  rayna: {
    bio: 'Rayna Popgeorgieva, llamada Knyaginya, la Princesa, es la maestra de Panagyurishte que cosió y alzó la bandera del Levantamiento de Abril.',
    facts: [
      'Cose la bandera a los veinte años, en menos de un mes.',
      'En la tela verde borda un león dorado y las palabras “Libertad o muerte”.',
      'Tras el levantamiento soporta cárcel y torturas, pero no reniega de la causa.',
      'Estudia en Moscú y después trabaja de comadrona en Sofía.',
    ],
    quote: 'La bandera pesaba, pero yo la llevé en alto.',
  },
  kliment: {
    bio: 'San Clemente de Ohrid, discípulo de Cirilo y Metodio, fundó a finales del siglo IX una escuela famosa en las tierras búlgaras del suroeste.',
    facts: [
      'En siete años enseña a unos tres mil quinientos alumnos.',
      'En 893 se convierte en el primer obispo de Bulgaria que oficia en lengua eslava.',
      'Escribe sermones y elogios que también entiende la gente sencilla.',
      'Funda un monasterio en Ohrid, donde está enterrado.',
    ],
    quote: 'Aprende las letras, hijo, y nunca estarás solo.',
  },
  neofit: {
    bio: 'Neófito de Rila, monje y maestro, dirigió la primera escuela búlgara moderna en Gabrovo y escribió la primera gramática búlgara.',
    facts: [
      'En enero de 1835 es el primer maestro de la nueva escuela de Gabrovo.',
      'Ese mismo año publica su “Gramática búlgara”.',
      'Traduce el Nuevo Testamento al búlgaro hablado.',
      'Hace el primer globo terráqueo escolar con nombres en búlgaro.',
    ],
    quote: 'Siéntate a mi lado. Hoy vamos a aprender a leer.',
  },
  konstantinov: {
    bio: 'Aleko Konstantínov, nacido en Svishtov en 1863, es el autor de “Bai Ganyo” y el hombre con quien empezó el excursionismo en Bulgaria.',
    facts: [
      'El 27 de agosto de 1895 lleva a unas trescientas personas al Cherni Vrah.',
      'Viaja a la exposición de Chicago y cuenta el camino en “A Chicago y de vuelta”.',
      'Con Bai Ganyo hace que los búlgaros se rían de sí mismos.',
      'Firma como “el Afortunado”, aunque casi nunca tiene dinero.',
    ],
    quote: '¡Personas diferentes, ideales diferentes!',
  },
  jovkov: {
    bio: 'Yordan Yóvkov, nacido en Zheravna en 1880, escribió cuentos serenos sobre la gente de Dobruja y del Balcán.',
    facts: [
      'Es maestro en pueblos de Dobruja, de donde salen muchos de sus personajes.',
      'Escribe “Leyendas de Stara Planina”, “Veladas en la posada de Antimovo” y “Si pudieran hablar”.',
      'También escribe para el teatro: “Albena”, “Boryana” y “El millonario”.',
      'Pasa por varias guerras y escribe sobre los soldados sin odio.',
    ],
    quote: '¡Dios mío, cuánta pena hay en este mundo!',
  },
  benkovski: {
    bio: 'Georgi Benkovski, nacido en Koprivshtitsa como Gavril Hlatev, dirigió la Banda Volante en el Levantamiento de Abril.',
    facts: [
      'Toma su nombre del pasaporte del emigrante polaco Anton Benkowski.',
      'Lo eligen jefe principal del levantamiento en la comarca de Panagyurishte.',
      'Reúne una partida a caballo de unos doscientos hombres y recorre los pueblos sublevados.',
      'Cae en las montañas de Teteven en mayo de 1876, traicionado por un guía.',
    ],
    quote: '¡Mi meta ya está cumplida! En el corazón del tirano he abierto una herida cruel.',
  },
  volov: {
    bio: 'Panayot Volov, nacido en Shumen en 1850, fue el apóstol principal del Cuarto Distrito Revolucionario en el Levantamiento de Abril.',
    facts: [
      'Estudia en Nikoláiev y vuelve a Shumen como maestro y presidente del comité.',
      'Cede el mando a Benkovski para que no haya discordia.',
      'Participa en la preparación de la asamblea de Oborishte.',
      'Muere a los veintiséis años en las aguas del Yantra, cerca de Byala.',
    ],
    quote: 'Lo importante es la causa, no quién va delante.',
  },
  'zahari-stoyanov': {
    bio: 'Zahari Stoyanov, nacido en Medven en 1850, fue pastor, rebelde y el escritor que contó el Levantamiento de Abril.',
    facts: [
      'Cuida ovejas y luego cose ropa en Ruse, donde entra en el comité revolucionario.',
      'En 1876 está en la asamblea de Oborishte y cabalga con la Banda Volante.',
      'Escribe “Notas sobre las insurrecciones búlgaras” y el primer libro sobre la vida de Levski.',
      'En 1885 encabeza el comité secreto que prepara la Unificación.',
    ],
    quote: 'Apúntalo mientras lo recuerdes. Lo olvidado muere por segunda vez.',
  },
};
