import type { LoreTexts } from '../language';

export const texts: LoreTexts = {
  orpheus: {
    abilityBg: '“Cuando la lira canta, hasta la piedra escucha”',
    loreBg:
      'En cuanto Orfeo tocaba la lira, los ríos frenaban y los lobos se tumbaban junto a los corderos. Por amor a Eurídice bajó vivo al reino de los muertos y conmovió hasta a Hades. Se volvió demasiado pronto y la perdió para siempre. Hoy es la voz del Ródope y de toda canción cantada de corazón.',
  },
  evridika: {
    abilityBg: '“No mires atrás, estoy detrás de ti…”',
    loreBg:
      'Eurídice era una ninfa del bosque y la novia más feliz del Ródope. Una serpiente la mordió en la hierba y su risa se apagó. Orfeo casi la sacó de la oscuridad, pero se volvió y la perdió para siempre. Desde entonces sabemos que el amor pide también confianza.',
  },
  dionysus: {
    abilityBg: '“Hay uva para todos, la pena no se queda”',
    loreBg:
      'Dioniso vagaba por el mundo con una corona de hiedra y una ruidosa pandilla de sátiros. Enseñó a la gente a plantar viñas, a cantar y a olvidar un rato sus penas. En las montañas de Tracia sus sacerdotes adivinaban el futuro en la llama viva. Hoy revive en cada vendimia alegre.',
  },
  'sevt-iii': {
    abilityBg: '“El rey pasa, la ciudad lleva su nombre”',
    loreBg:
      'Seutes III construyó Seutópolis, una ciudad con torres y palacio. No se asustó ni de los herederos de Alejandro Magno. Lo enterraron con una corona de oro de hojas de roble. Su cabeza de bronce sigue mirando con severidad.',
  },
  'bonus-orpheus': {
    abilityBg: '“Siete cuerdas abren cualquier puerta”',
    loreBg:
      'Hermes hizo la primera lira con el caparazón de una tortuga. Con ella Orfeo amansó fieras, tormentas y al guardián de los muertos. Cuando murió, los dioses la subieron a las estrellas. Búscala allá arriba en una noche clara de verano.',
  },
  asparuh: {
    abilityBg: '“Aquí estará Bulgaria”',
    loreBg:
      'Asparuh cruzó el Danubio con su pueblo y se hizo fuerte entre los pantanos del Onglos. Allí venció al mismísimo emperador, y en 681 Bizancio reconoció su Estado. Según la tradición, cayó en combate por sus fronteras. Con él empieza la larga historia de Bulgaria.',
  },
  kubrat: {
    abilityBg: '“Manteneos juntos y nadie os doblegará”',
    loreBg:
      'Kubrat unió a los búlgaros en las estepas del mar Negro. Al despedirse enseñó a sus hijos lo fuerte que es el haz y lo débil que es una sola vara. Ellos se dispersaron igualmente. Hoy su lección es el lema de Bulgaria.',
  },
  tervel: {
    abilityBg: '“Cuando el vecino está en apuros, el caballo ya está ensillado”',
    loreBg:
      'Tervel ayudó al emperador Justiniano a recuperar el trono y recibió el título de césar. Años después los búlgaros atacaron a los árabes ante Constantinopla. La ciudad sitiada se salvó. Hoy nos recuerda que el grande ayuda a tiempo.',
  },
  'pliska-founding': {
    abilityBg: '“Primero el terraplén, luego la casa, luego el Estado”',
    loreBg:
      'En medio del campo, cerca de la actual Shumen, los búlgaros rodearon su primera capital con un largo terraplén. Detrás crecieron palacios, baños y talleres. La quemaban y ellos volvían a construirla. De esta cuna sale el Estado.',
  },
  'bonus-asparuh': {
    abilityBg: '“El hogar está donde se paran los carros”',
    loreBg:
      'Todo un pueblo se puso en camino con caballos, rebaños y cunas. Unos llegaron al Volga, y la gente de Asparuh se detuvo junto al Danubio. Allí se instaló al lado de los eslavos. Hoy todos nosotros seguimos ese camino.',
  },
  krum: {
    abilityBg: '“La ley llega hasta el umbral más alto”',
    loreBg:
      'Krum tomó Sérdica y aplastó al emperador Nicéforo I en un paso de montaña. Después se ocupó de algo más difícil y dio al Estado leyes comunes. Según ellas, el ladrón respondía de sus actos y el pobre recibía ayuda. Su nombre significa hoy justicia severa.',
  },
  'nikifor-rival': {
    abilityBg: '“Entrar fue fácil. ¿Cómo se sale?”',
    loreBg:
      'Nicéforo I sabía llenar el tesoro mejor que mandar un ejército. Saqueó Pliska y no quiso oír las palabras de paz de Krum. A la vuelta cayó en una trampa peor de lo que esperaba. Y su historia enseña lo cara que sale la codicia.',
  },
  omurtag: {
    abilityBg: '“El hombre, por bien que viva, muere y nace otro”',
    loreBg:
      'Omurtag firmó una larga paz y se puso a construir palacios, fortalezas y templos. Mandaba grabar sus hechos en columnas de piedra. Una de ellas sigue en pie en una iglesia de Tarnovo. Así nos habla todavía, directamente desde la piedra.',
  },
  'krumovi-zakoni': {
    abilityBg: '“Si acusas, demuéstralo”',
    loreBg:
      'La tradición recuerda unas cuantas reglas severas: quien calumnia responde, y quien roba no queda oculto. Las viñas se arrancaron por culpa de la borrachera. Al pobre se le daba lo bastante para ponerse en pie. Por eso las llamamos nuestra primera lección de justicia.',
  },
  'bonus-krum': {
    abilityBg: '“Ni con alas habrían escapado”',
    loreBg:
      'Mientras el ejército de Nicéforo se arrastraba con su botín, los búlgaros cerraron el paso con un muro de madera. Atacaron al amanecer del 26 de julio. Del campamento imperial se salvaron pocos. Desde entonces sabemos que la montaña es una aliada fiel.',
  },
  simeon: {
    abilityBg: '“Los libros hacen la capital más alta que las torres”',
    loreBg:
      'Simeón estudió en Constantinopla y volvió enamorado de los libros. Vencía al mismo imperio cuyos autores leía por las noches. Con él Preslav se llenó de iglesias, oro y traductores. Así recordamos la Bulgaria de su tiempo: fuerte y sabia.',
  },
  'kiril-metodiy': {
    abilityBg: '“Escuchad, eslavos, la palabra que alimenta las almas”',
    loreBg:
      'Cirilo inventó las letras y Metodio lo ayudó a convertirlas en libros. Discutieron con los hombres más sabios de Venecia y Roma y defendieron el derecho de cada pueblo a leer en su lengua. Expulsaron a sus discípulos, pero no al alfabeto. Cada 24 de mayo les damos las gracias con canciones.',
  },
  'joan-ekzarh': {
    abilityBg: '“Lo que he visto no se puede contar. Ve y míralo tú”',
    loreBg:
      'Juan el Exarca traducía libros difíciles de modo que los entendiera cualquier búlgaro. En el “Hexamerón” describió cómo está ordenado el mundo, de las estrellas a los peces. Nos dejó también el retrato más vivo de Preslav. De él aprendemos que el saber ama las palabras claras.',
  },
  'chernorizets-hrabar': {
    abilityBg: '“Leíamos con rayas y muescas, y ahora tenemos letras”',
    loreBg:
      'Nadie sabe cómo se llamaba de verdad este monje. Se enfrentó a quienes afirmaban que solo el griego era digno de los libros. Les respondió breve, con ingenio y con sentido del humor. Su nombre aún significa valor para defender lo propio.',
  },
  pokrastvane: {
    abilityBg: '“Una fe nueva, una lengua común, un solo pueblo”',
    loreBg:
      'Boris adoptó la nueva fe en un año de hambre, guerra y negociaciones difíciles. No todos estuvieron de acuerdo, y algunos boyardos se alzaron contra él. Con el tiempo, eslavos y protobúlgaros empezaron a rezar juntos. Hoy vemos en esta elección el nacimiento de un pueblo.',
  },
  'preslavska-kultura': {
    abilityBg: '“Una veintena de azulejos, una mirada”',
    loreBg:
      'Un ceramista de Patleyna pintó a san Teodoro en pequeños azulejos de barro y los coció en el horno. Pasaron mil años rotos bajo tierra. Los arqueólogos los ordenaron como un mosaico. Ahora el santo nos mira con los ojos más famosos de Preslav.',
  },
  'bonus-simeon': {
    abilityBg: '“¡Escribe, construye, canta!”',
    loreBg:
      'En la capital bullían las obras, y en los monasterios rasgueaban las plumas. En unas décadas los búlgaros tradujeron y escribieron bibliotecas enteras. Los artesanos cubrían las iglesias de cerámica de colores y oro. Todavía hoy llamamos “siglo de oro” a toda época que valora el saber.',
  },
  samuil: {
    abilityBg: '“Mientras haya una fortaleza, hay Bulgaria”',
    loreBg:
      'Las tierras del este ya habían caído, pero Samuel siguió luchando desde el oeste. Durante décadas frenó al ejército más fuerte de su tiempo. Su corazón no resistió al ver a sus soldados cegados. Su nombre quedó como señal de tesón y lealtad.',
  },
  'vasiliy-ii': {
    abilityBg: '“La paciencia toma más fortalezas que la espada”',
    loreBg:
      'Basilio II llegó a emperador de niño y después gobernó casi medio siglo. No le gustaban los banquetes ni las joyas, sino los campamentos. Conquistó Bulgaria, pero respetó su iglesia y sus costumbres. Su historia recuerda lo cara que paga la gente una guerra larga.',
  },
  'gavril-radomir': {
    abilityBg: '“¡Agárrate a mí, padre!”',
    loreBg:
      'En Belasitsa, Gavril Radomir subió a su padre a su caballo y lo sacó del cerco. Era alto, fuerte y no conocía el miedo. Reinó solo un año, más o menos, antes de morir a manos de su primo. Así lo recordamos: el hijo que no abandonó a su padre.',
  },
  'nikola-kavhan': {
    abilityBg: '“La puerta estaba abierta, así que salí”',
    loreBg:
      'Nikulitsa era pequeño de estatura, pero su fortaleza de Servia resultó un hueso duro. El emperador lo capturó y lo cubrió de honores. Él se escapó y volvió al lado de Samuel. El pequeño voivoda demuestra que la lealtad no se mide en centímetros.',
  },
  'bitkata-pri-belasitsa': {
    abilityBg: '“El muro aguantó. Lo traicionó el sendero”',
    loreBg:
      'Los búlgaros cerraron el desfiladero de Klyuch con fosos y terraplenes. Los enemigos los rodearon por un sendero empinado y atacaron por la espalda. Basilio II mandó cegar a los prisioneros. En Klyuch la gente todavía se calla y recuerda lo que cuesta la guerra.',
  },
  'bonus-samuil': {
    abilityBg: '“El imperio cayó, la lengua quedó”',
    loreBg:
      'Tras largas guerras, Basilio II entró en Ohrid y los últimos boyardos se rindieron uno a uno. El Estado búlgaro desapareció del mapa durante más de siglo y medio. Pero la gente conservó la lengua, las canciones y su iglesia. Hoy sabemos que un final también puede ser una espera.',
  },
  'kliment-ohridski': {
    abilityBg: '“Enseña a uno y él enseñará a muchos”',
    loreBg:
      'Clemente llegó a Bulgaria sin equipaje, pero con la cabeza llena de libros. El príncipe Boris lo envió a Kutmichevitsa, donde formó a unos tres mil quinientos alumnos. También injertaba frutales con sus manos. La Universidad de Sofía lleva su nombre.',
  },
  'naum-ohridski': {
    abilityBg: '“Quien lleva un oso lleva también alumnos”',
    loreBg:
      'Naum pasó por la cárcel y el destierro a causa de los libros eslavos. Enseñó a los jóvenes en Pliska y después se hizo cargo de los alumnos de Clemente junto al lago de Ohrid. La leyenda cuenta que unció a un oso en lugar del buey que se había comido. ¿Quién mejor para patrón de los maestros pacientes?',
  },
  'boris-pokrastitel': {
    abilityBg: '“Es fuerte quien sabe cuándo dejar la espada”',
    loreBg:
      'Boris perdía batallas, pero ganaba negociaciones. Consiguió una Iglesia búlgara, acogió a los discípulos de Metodio y dejó el trono para hacerse monje. Volvió solo una vez, cuando su obra estaba en peligro. Pocos soberanos han pensado tan lejos.',
  },
  glagolitsata: {
    abilityBg: '“Az, buki, vedi: yo conozco las letras”',
    loreBg:
      'Cirilo no copió letras ajenas: inventó unas nuevas del todo, con circulitos, crucecitas y triángulos. Cada una correspondía a un sonido del habla eslava. Más tarde el cirílico resultó más fácil de escribir. Para nosotros es un código secreto que cualquiera puede aprender.',
  },
  'ohridska-shkola': {
    abilityBg: '“Aquí hasta el lago aprende a leer”',
    loreBg:
      'En Ohrid los alumnos copiaban, traducían y cantaban en una lengua que entendían. Clemente les enseñaba a hablar con sencillez, para que los escucharan también los campesinos. De aquí salían sacerdotes y maestros hacia todo el país. Por eso la llamamos una de las primeras universidades eslavas.',
  },
  'bonus-kliment': {
    abilityBg: '“Las letras han encontrado casa”',
    loreBg:
      'Los discípulos perseguidos de Cirilo y Metodio encontraron en Bulgaria no solo refugio, sino escuelas enteras. Preslav y Ohrid competían a ver quién escribía más. De allí los libros llegaron a Serbia y a Rusia. Hoy escriben en cirílico cientos de millones de personas.',
  },
  'asen-petar': {
    abilityBg: '“Pedimos tierra. Tomamos un imperio”',
    loreBg:
      'Asen y Pedro fueron a ver al emperador con una petición y volvieron con un insulto. Reunieron al pueblo en la nueva iglesia de San Demetrio y proclamaron el levantamiento. Uno era impetuoso y el otro paciente, y justo por eso lo lograron. He aquí lo que pueden dos hermanos que se fían uno del otro.',
  },
  kaloyan: {
    abilityBg: '“Quien me llamó pequeño se acordará de mí”',
    loreBg:
      'Kaloyan fue rehén en Constantinopla y conocía de cerca a sus enemigos. Tomó Varna, recibió una corona de Roma y capturó al emperador de los caballeros. Su gente le puso un nombre cariñoso, y sus adversarios, uno terrible. Aún significa mente rápida y golpe valiente.',
  },
  'ivan-asen-ii': {
    abilityBg: '“Capturé al rey y mandé a los soldados a casa”',
    loreBg:
      'Iván Asen II salió contra un enemigo fuerte con un ejército pequeño y el tratado roto en la punta de la lanza. Tras la victoria liberó a los prisioneros corrientes. Las ciudades abrían sus puertas, y Bulgaria llegó a tres mares. Es la prueba de que también la clemencia vence.',
  },
  balduin: {
    abilityBg: '“La armadura pesa cuando el caballo se hunde”',
    loreBg:
      'Balduino llegó a emperador tras una campaña que debía llegar a Jerusalén. Solo un año después sus caballeros galoparon hacia la trampa de Kaloyan. La leyenda lo encierra en una torre de Tsarevets. La torre sigue llevando su nombre, aunque se ha construido de nuevo.',
  },
  'sv-40-muchenitsi': {
    abilityBg: '“Las columnas recuerdan más que los cronistas”',
    loreBg:
      'Iván Asen II construyó la iglesia en honor de la victoria de Klokotnitsa. Reunió en ella columnas más antiguas con inscripciones de kanes. En 1908 se proclamó justo aquí la independencia de Bulgaria. Sus muros son la historia más corta del país.',
  },
  'bonus-asen': {
    abilityBg: '“¡Despierta, Tarnovo!”',
    loreBg:
      'Durante más de siglo y medio Bulgaria fue solo un recuerdo. Luego dos hermanos anunciaron que san Demetrio había venido a ayudar a los búlgaros, y la gente los creyó. El Balcán se convirtió en fortaleza. Quien ha perdido algo querido encuentra ánimos en este levantamiento.',
  },
  'ivan-shishman': {
    abilityBg: '“Mientras yo esté en la muralla, el imperio está en pie”',
    loreBg:
      'Iván Shishman heredó una capital hermosa y muchos vecinos peligrosos. Luchó, negoció y cedió fortaleza tras fortaleza. El pueblo no aceptó su final y lo dejó vivo en las canciones. En una de ellas aún conduce a su ejército “caballo con caballo”.',
  },
  'patriarch-evtimiy': {
    abilityBg: '“El pastor no abandona a su rebaño”',
    loreBg:
      'Eutimio corregía los libros con el cuidado con que cura un médico. Cuando el zar estaba lejos, quedó como único guía de la Tarnovo sitiada. Sus discípulos llevaron el saber a tierras ajenas. Cuando hablamos de fuerza tranquila, pensamos en él.',
  },
  'bayezid-i': {
    abilityBg: '“Para cuando oigas el trueno, ya estoy aquí”',
    loreBg:
      'Bayaceto I movía sus tropas tan deprisa que lo llamaron el Rayo. Tomó Tarnovo y Vidin y amenazó a toda Europa. Al final cayó él mismo prisionero de Tamerlán. Hasta el más rápido encuentra un día a otro más rápido.',
  },
  'padaneto-na-tarnovo': {
    abilityBg: '“Cayeron las puertas, quedó la memoria”',
    loreBg:
      'Durante tres meses los defensores de Tarnovo miraron las tiendas al pie de la colina. En julio de 1393 cayó la ciudad, y muchos boyardos murieron. Los hombres de letras se echaron al camino con manuscritos en las alforjas. Por la noche las luces de Tsarevets vuelven a contar aquellos días.',
  },
  'bonus-ivan-shishman': {
    abilityBg: '“Una a una se apagan las torres”',
    loreBg:
      'Después de Tarnovo cayeron Nikopol y Vidin, y las últimas fortalezas libres callaron. Bulgaria desapareció de los mapas durante casi cinco siglos. Quedaron los monasterios, las canciones y los nombres de los zares. Hoy este ocaso nos recuerda que hay que cuidar la luz mientras se tiene.',
  },
  'bonus-kaloyan': {
    abilityBg: '“Huye hasta que te persigan y entonces date la vuelta”',
    loreBg:
      'La caballería ligera de Kaloyan fingió que huía y atrajo a los caballeros entre hoyos y pantanos. Los guerreros más famosos de Europa perdieron en un día. Entre los prisioneros estaba el propio emperador. Esta batalla aún demuestra que la inteligencia pesa más que la armadura.',
  },
  'bonus-ivan-asen': {
    abilityBg: '“La palabra dada es la lanza más afilada”',
    loreBg:
      'Teodoro Comneno juró guardar la paz y después marchó con un gran ejército hacia Bulgaria. Iván Asen II lo recibió en Klokotnitsa con el tratado atado a una lanza. La victoria llegó en un día. Quien falte a su palabra, que se acuerde de Klokotnitsa.',
  },
  paisiy: {
    abilityBg: '“¡Oh, insensato y necio! ¿Por qué te avergüenzas de llamarte búlgaro?”',
    loreBg:
      'Paisio oía a otros monjes burlarse de los búlgaros y se enfadó tanto que escribió un libro. Lo reunió en bibliotecas polvorientas y luego lo llevó de pueblo en pueblo. A la gente solo le pedía que lo copiara. Cada año, el 1 de noviembre, los búlgaros honran a todos los que, como él, despertaron al pueblo.',
  },
  sofroniy: {
    abilityBg: '“La copié para que no se perdiera”',
    loreBg:
      'Stoyko, de Kotel, vio el libro de Paisio y se sentó enseguida a copiarlo. Más tarde llegó a obispo, huyó de bandidos y publicó el primer libro impreso en búlgaro moderno. Contó sus desventuras con una sonrisa. Fue el primero en pasar la antorcha, y nosotros aún la llevamos.',
  },
  'istoriya-slavyanobulgarska': {
    abilityBg: '“Lee y pásalo”',
    loreBg:
      'El librito habla de zares y santos en una lengua que entendía hasta el pastor. Lo copiaban de noche, lo escondían en el pecho y lo leían en voz alta. Así conoció su pasado también gente que nunca había pisado una escuela. De esta chispa nace el Renacimiento nacional.',
  },
  'neofit-rilski': {
    abilityBg: '“Gira el globo y encontrarás tu casa”',
    loreBg:
      'Neófito escribió una gramática búlgara y dirigió la primera escuela de enseñanza mutua, en Gabrovo. Para sus alumnos hizo un globo terráqueo de madera y cartón. Luego volvió al monasterio de Rila y reunió palabras para un diccionario. Todo buen maestro es un poco pariente suyo.',
  },
  'parvo-kiliyno-uchilishte': {
    abilityBg: '“Primero la letra, luego la palabra, luego el mundo”',
    loreBg:
      'En un cuartito junto a la iglesia, un monje enseñaba a unos pocos niños a leer salmos. No había pupitres, ni láminas, ni recreos. Quien lo aprendía todo se hacía escriba, sacerdote o maestro de los demás. Hoy esas celdas son las bisabuelas de nuestras aulas.',
  },
  'bonus-paisiy': {
    abilityBg: '“Me he despertado búlgaro”',
    loreBg:
      'Un monje escribió un libro, otro lo copió, un tercero abrió una escuela. Unas décadas después, en Gabrovo ya estudiaban de un modo nuevo niños de todo el país. Los pueblos competían en escuelas y casas de lectura. También hoy los grandes cambios empiezan leyendo.',
  },
  rakovski: {
    abilityBg: '“Nuestra libertad depende de nosotros”',
    loreBg:
      'Rakovski escribía versos, publicaba periódicos, trazaba planes y reunía tropas, a veces en el mismo día. Escapó de una condena a muerte y nunca se rindió. Con él aprendió Levski el arte militar. El camino a la libertad empieza en sus planes.',
  },
  'hadji-dimitar': {
    abilityBg: '“¡Está vivo, está vivo! Allá, en el Balcán”',
    loreBg:
      'Hadzhi Dimitar cruzó el Danubio con una partida de ciento veinte valientes. Los guio por duros combates y llegó a Buzludzha con los últimos. Bótev lo dejó vivo para siempre en su balada más famosa. Hoy el pico lleva su nombre, y por la noche salen sobre él las estrellas.',
  },
  'stefan-karadja': {
    abilityBg: '“La cierva no se cuenta hasta que la alcanzas”',
    loreBg:
      'Stefan era ligero como un corzo, y ya de joven tumbó a un luchador famoso. Junto con Hadzhi Dimitar llevó una partida al otro lado del Danubio. Herido y prisionero, no delató a sus compañeros. Recordamos al ágil voivoda, cuyo corazón resultó más fuerte que sus músculos.',
  },
  'filip-totyu': {
    abilityBg: '“Buscadme arriba, yo ya he salido volando”',
    loreBg:
      'Filip Totyu se escapaba tan a menudo de cárceles y cercos que la gente le inventó unas alas. En 1867 llevó una partida al otro lado del Danubio. A diferencia de muchos voivodas, vivió para ver la libertad y para contarla. A veces también las leyendas llegan a tener nietos.',
  },
  'legiya-rakovski': {
    abilityBg: '“Hoy somos una compañía, mañana seremos un pueblo”',
    loreBg:
      'En Belgrado Rakovski reunió a jóvenes de todas las tierras búlgaras y empezó a enseñarles el arte militar. Pronto tuvieron que luchar de verdad. La Legión duró poco, pero de ella salió Levski. Hoy la consideramos la primera escuela de la libertad búlgara.',
  },
  'bonus-rakovski': {
    abilityBg: '“Caminan cien, los oyen miles”',
    loreBg:
      'Pequeñas partidas cruzaban de noche el Danubio y subían por las crestas hacia el Balcán. No podían vencer a todo un imperio, pero demostraban que no era invencible. La gente las alimentaba en secreto y les hacía canciones. Así se dieron los primeros pasos hacia el gran levantamiento.',
  },
  levski: {
    abilityBg: '“Si gano, gana todo un pueblo; si pierdo, solo me pierdo a mí”',
    loreBg:
      'Levski recorría el país disfrazado, con una canción en los labios, y tejía una red de comités secretos. Creía que la libertad llegaría de dentro y no como un regalo. Soñaba con una república en la que todos fueran iguales. Hoy, cuando buscamos una medida de la honradez, decimos su nombre.',
  },
  karavelov: {
    abilityBg: '“Qué hermoso eres, bosque mío, hueles a juventud”',
    loreBg:
      'Karavelov sabía hacer reír al lector y después hacerlo pensar. Dirigía el comité revolucionario de Bucarest, y sus periódicos viajaban escondidos en fardos y cajones. Echaba de menos Koprivshtitsa y la describió con cariño. Su canción del bosque se canta aún en torno a cualquier hoguera.',
  },
  'pop-krastyu': {
    abilityBg: '“Antes de juzgar, pregunta”',
    loreBg:
      'El sacerdote de Lovech trabajaba para el comité secreto y guardaba sus asuntos. Tras la captura de Levski, los rumores lo señalaron como traidor. Él lo negó hasta el final de su vida, y los historiadores aún discuten. Su historia nos hace buscar pruebas antes de acusar.',
  },
  'hristo-ivanov-golemiya': {
    abilityBg: '“El secreto se guarda con hechos y no con palabras”',
    loreBg:
      'El encuadernador de Kakrina llevaba en la bolsa cartas que las autoridades no debían ver. Levski le confió la policía secreta de la organización. Sobrevivió, luchó también por la Unificación y dejó escritos sus recuerdos. Un amigo así lo querría cualquiera.',
  },
  'dimitar-obshti': {
    abilityBg: '“El valor corre, la razón llega tarde”',
    loreBg:
      'Dimitar Obshti luchó con Garibaldi y en Creta, y no sabía lo que era el miedo. Impaciente por tener armas, asaltó el correo otomano en el paso de Arabakonak. El robo descubrió comités enteros y trajo la desgracia. Aún discutimos cuándo su valor se volvió imprudencia.',
  },
  'bonus-levski': {
    abilityBg: '“El pueblo es el escondite más seguro”',
    loreBg:
      'Las cartas viajaban en los forros de la ropa, y los correos solo conocían una puerta cada uno. En cientos de pueblos, maestros, artesanos y sacerdotes reunían dinero y armas. Levski lo ordenó todo con unos estatutos y un sello. Tanto puede la gente corriente cuando confía.',
  },
  botev: {
    abilityBg: '“Quien cae luchando por la libertad no muere”',
    loreBg:
      'Bótev escribió una veintena de poemas, y cada uno arde todavía. Cambió la pluma por el sable de voivoda, subió al vapor Radetzky y desembarcó en la orilla natal. Cayó a los veintiocho años. Cada 2 de junio, toda Bulgaria se detiene durante un minuto.',
  },
  'nikola-voynovksi': {
    abilityBg: '“Mantened la formación y mirad la bandera”',
    loreBg:
      'Nikola, de la comarca de Gabrovo, estudió para oficial en Odesa. Por eso Bótev le confió el orden y el combate en la partida. Muerto el voivoda, él guio a los supervivientes por el Balcán mientras tuvo fuerzas. Lo recordamos como el jefe sereno que cuidó de los demás hasta el final.',
  },
  'georgi-apostolov': {
    abilityBg: '“La cuenta es sencilla: una vida por muchas”',
    loreBg:
      'Georgi, de Stara Zagora, era contable y sabía varios idiomas. Dejó su tranquilo trabajo y se hizo apóstol en la comarca de Vratsa. Fue él quien convenció a Bótev de ponerse al frente de la partida. ¿Qué habrías elegido tú a los veintitrés años?',
  },
  radetski: {
    abilityBg: '“¡Capitán, rumbo a la orilla búlgara!”',
    loreBg:
      'El vapor austríaco llevaba pasajeros, mercancías y a unos supuestos hortelanos. El 17 de mayo los hortelanos sacaron fusiles de los cajones y obligaron al capitán a parar en Kozloduy. Él quedó tan impresionado que les dijo adiós con la mano. Una copia exacta del barco espera visitas en la misma orilla.',
  },
  'bonus-botev': {
    abilityBg: '“La tierra bajo nuestros pies es búlgara”',
    loreBg:
      'Doscientos hombres se arrodillaron en la orilla y besaron la tierra. Después marcharon hacia el Balcán entre trigales, calor y fuego constante. La ayuda que esperaban no llegó. Hoy miles de personas recorren el mismo camino de Kozloduy a Okolchitsa para no dejarlos solos.',
  },
  'bonus-rayna': {
    abilityBg: '“¡Voluntarios, la bandera os mira!”',
    loreBg:
      'Unas monjas de la ciudad rusa de Samara bordaron la bandera para unos búlgaros que aún no tenían Estado. Los voluntarios la defendieron en Stara Zagora y en Shipka, aunque los abanderados caían uno tras otro. El enemigo nunca la capturó. No hay en Bulgaria reliquia de guerra más querida.',
  },
  benkovski: {
    abilityBg: '“En el corazón del tirano he abierto una herida tan cruel que no sanará jamás”',
    loreBg:
      'El sastre Gavril Hlatev tomó un nombre ajeno y con él puso en pie a toda una comarca. Sus jinetes llegaban tan de repente que los llamaron voladores. Tras la derrota se retiró a la montaña y cayó cerca de Teteven. Esculpido en piedra, aún galopa sobre Koprivshtitsa.',
  },
  kableshkov: {
    abilityBg: '“¡Seguid nuestro ejemplo!”',
    loreBg:
      'Kableshkov conocía el telégrafo y sabía lo que pesa un mensaje corto. El 20 de abril envió una carta sellada con sangre, y el levantamiento prendió antes de lo acordado. Tenía solo veinticinco años. Difícil encontrar un relato más breve de un valor más grande.',
  },
  rayna: {
    abilityBg: '“Libertad o muerte”',
    loreBg:
      'La maestra Rayna cosió la bandera en secreto, con un león y letras bordadas. Luego saltó al caballo y la paseó por Panagyurishte. Pasó por la cárcel, y años después ayudaba a los recién nacidos a tomar aire. Hoy toda chica valiente puede verse en ella.',
  },
  volov: {
    abilityBg: '“Guía tú. Yo iré a tu lado”',
    loreBg:
      'Panayot Volov fue elegido apóstol principal, pero vio que Benkovski encendía más corazones. Le cedió el sitio sin rencor. Murió en el Yantra crecido, mientras buscaba camino hacia el Danubio. Es raro encontrar a alguien que piense primero en la causa.',
  },
  'batak-tragedy': {
    abilityBg: '“Soy de Batak, señor. ¿Conoce usted Batak?”',
    loreBg:
      'Los vecinos de Batak se escondieron en la iglesia de piedra de Sveta Nedelya y esperaron ayuda. No llegó, y la mayoría murió. Unos periodistas contaron la verdad y Europa se estremeció. Hoy entramos aquí en silencio y guardamos la memoria de los inocentes.',
  },
  'bonus-april': {
    abilityBg: '“¡Los locos, los locos! ¡Que vivan ellos!”',
    loreBg:
      'Los artesanos vaciaban troncos de cerezo para hacer cañones, y las mujeres fundían balas y cocían galletas. El levantamiento duró unas semanas y acabó en incendios. Pero su voz llegó al mundo entero. Por eso decimos que perdió los combates, pero ganó la libertad.',
  },
  'zahari-stoyanov-hero': {
    abilityBg: '“Lo que no escribamos se lo llevará el viento”',
    loreBg:
      'El pastorcillo de Medven aprendió a leer casi sin ayuda, cabalgó junto a Benkovski y sobrevivió para contarlo. Llegó hasta el sillón de presidente de la Asamblea Nacional.',
  },
  'zapiski-po-vastaniyata': {
    abilityBg: '“Estuve allí. Así fue”',
    loreBg:
      'En este libro los héroes pasan miedo, bromean, tienen hambre y siguen adelante, por eso los creemos desde la primera página.',
  },
  'hvarkovatata-cheta': {
    abilityBg: '“Hoy estamos aquí, esta noche en otra parte”',
    loreBg:
      'Los jinetes de Benkovski volaban de pueblo en pueblo con canciones, bandera y sables. Por donde pasaban prendía el levantamiento.',
  },
  'saedinenieto-1885': {
    abilityBg: '“Yo también soy búlgaro”',
    loreBg:
      'En la noche del 5 al 6 de septiembre, los conspiradores tomaron Plovdiv casi sin un disparo. El gobernador no se resistió, y por la mañana las dos Bulgarias despertaron juntas.',
  },
  'duhat-na-letopiseca': {
    abilityBg: '“Cuéntalo antes de que se olvide”',
    loreBg:
      'Este espíritu se instala al lado de quien pregunta a su abuela cómo era todo antes y luego lo apunta. Le bastan un lápiz, un cuaderno y buen oído.',
  },
  vazov: {
    abilityBg: '“¡Querida patria, qué hermosa eres!”',
    loreBg:
      'El padre de Vázov quería hacerlo comerciante y le salió poeta. Iván describió todo lo que vio y amó: los héroes, las montañas, los ricachones y los niños de Sopot. Su novela “Bajo el yugo” dio la vuelta al mundo. Difícil será hallar un alumno búlgaro que no sepa al menos un verso suyo.',
  },
  smirnenski: {
    abilityBg: '“Dedicado a todos los que dirán: ¡esto no va conmigo!”',
    loreBg:
      'Hristo Smirnenski empezó con bromas y después se fijó en los niños que tiritaban por las calles. Escribía de floristas, limpiabotas y obreros de tal modo que los veías. Vivió solo veinticuatro años. Hoy sus versos nos hacen mirar a la persona que tenemos al lado.',
  },
  debelyanov: {
    abilityBg: '“Volver a la casa paterna, cuando la tarde se apaga humilde”',
    loreBg:
      'Dimcho Debelyánov perdió pronto su hogar y lo buscó toda la vida en los versos. Con los amigos bromeaba, y la tristeza la dejaba para la hoja en blanco. Cayó en el frente antes de publicar un libro. Cuando eches de menos tu casa, sus versos ya están allí.',
  },
  'pencho-slaveykov': {
    abilityBg: '“Ni un soplo alienta en los prados, ni tiembla una hoja en el árbol”',
    loreBg:
      'De joven, Pencho enfermó gravemente por el frío del hielo, y toda la vida caminó con dificultad, con bastón. Pero su mente saltaba fronteras. Inventó una isla entera de poetas y escribió los versos de cada uno. La imaginación, como se ve, no necesita bastón.',
  },
  yavorov: {
    abilityBg: '“Dos bellos ojos. El alma de un niño”',
    loreBg:
      'El telegrafista Peyo enviaba noticias ajenas, y por la noche escribía las suyas. Unas veces se sentaba ante la hoja en blanco y otras agarraba el fusil y se iba con Gotse Delchev a por la libertad de Macedonia. El amor y la gloria no lo hicieron feliz. Hoy sus versos aún queman.',
  },
  'bonus-vazov': {
    abilityBg: '“Una palabra puede iluminar toda una habitación”',
    loreBg:
      'Tras la Liberación, Bulgaria construía caminos a toda prisa, y los poetas levantaban la lengua. Cada uno tenía su voz: uno tronaba, otro susurraba, el tercero se reía. Discutían en revistas y cafés hasta las tantas. Su palabra está en el bolsillo de todo el que ama leer.',
  },
  'aleko-konstantinov': {
    abilityBg: '“¡Conoce tu tierra para quererla!”',
    loreBg:
      'Aleko se quedaba a menudo sin dinero, pero nunca sin una buena broma. Viajó a París y a Chicago y después invitó a los de Sofía a conocer Vitosha. De su pluma salió Bai Ganyo. Todo el que lleva mochila es de su alegre pandilla.',
  },
  'bai-ganyo-konstantinov': {
    abilityBg: '“¡Búlgaro! ¡Búl-ga-a-ro!”',
    loreBg:
      'Bai Ganyo recorre Europa con alforjas, frasquitos de esencia de rosas y un aplomo a prueba de todo. Ahorra en cualquier cosa y se asombra de pocas. Nos reímos de él hasta que de pronto reconocemos a alguien. Un espejo así nos sigue viniendo bien a todos.',
  },
  'cherni-vrah-izkachwane': {
    abilityBg: '“Increíble de verdad, pero cierto: ¡300 personas en el Cherni Vrah!”',
    loreBg:
      'Aleko publicó una invitación en el periódico y se puso a esperar quién vendría. El 27 de agosto se reunieron arriba unas trescientas personas con sombreros, bastones y cestas de comida. Allí decidieron fundar una sociedad excursionista. Desde aquel paseo contamos los años del senderismo en Bulgaria.',
  },
  'do-chicago-i-nazad': {
    abilityBg: '“El mundo es grande. Llévate un cuaderno”',
    loreBg:
      'Aleko cruzó el océano para ver la Exposición Universal de Chicago. Describió rascacielos, trenes y el estruendo del Niágara, sin ocultar cuándo se mareó. Entre la multitud descubrió hasta una tienda búlgara. Su libro es una invitación a viajar con los ojos abiertos.',
  },
  'bonus-konstantinov': {
    abilityBg: '“La sonrisa no pesa en la mochila”',
    loreBg:
      'El espíritu del Afortunado aparece cuando alguien saca un bocadillo en la cumbre y lo parte en cuatro. Le gustan los paseos largos, los discursos cortos y la risa sincera. Solo odia los humos. Lo encontrarás en todo sendero donde los desconocidos se saludan.',
  },
  stambolov: {
    abilityBg: '“No queremos riqueza, no queremos dinero: queremos libertad, derechos humanos”',
    loreBg:
      'El hijo de un posadero de Tarnovo empezó de rebelde y llegó a primer ministro. Gobernó con mano firme, construyó ferrocarriles y defendió la independencia del joven Estado. Se ganó amigos y enemigos. Aún discutimos sobre él, y eso es señal de los grandes.',
  },
  'knyaz-ferdinand': {
    abilityBg: '“Siempre pacífico, mi pueblo ansía hoy su progreso cultural y económico”',
    loreBg:
      'Fernando conocía a los pájaros por las plumas y a los diplomáticos por la sonrisa. En 1908 proclamó la independencia y se hizo zar. Más tarde corrió riesgos que le salieron caros a Bulgaria. Hoy lo recordamos por los hermosos jardines y las lecciones difíciles.',
  },
  saedinenie: {
    abilityBg: '“La unión hace la fuerza”',
    loreBg:
      'El Tratado de Berlín dividió a los búlgaros en dos, pero no les preguntó. El 6 de septiembre, en Plovdiv, lo arreglaron en una noche. En Sofía y en Plovdiv la gente se abrazaba por las calles. El lema ya estaba en el escudo. Ahora se había hecho realidad.',
  },
  'kapitan-petko-voyvoda': {
    abilityBg: '“Quien protege al débil es el señor de la montaña”',
    loreBg:
      'Petko tenía dieciséis años cuando se echó al monte, y allí se quedó como protector de los pueblos del Ródope. Luchó en Creta y recibió el grado de capitán. Castigaba a los violentos sin preguntar de qué fe eran. En el Ródope se canta todavía al voivoda justo.',
  },
  'saedinenie-event': {
    abilityBg: '“No tenemos generales. ¡Nos las apañaremos!”',
    loreBg:
      'Serbia atacó por el oeste mientras el ejército búlgaro guardaba la otra frontera. Los jóvenes capitanes llevaron a su gente en tren y a pie por todo el país. En Slivnitsa detuvieron al enemigo en tres días. Resulta que la determinación no depende del rango.',
  },
  'bonus-stambolov': {
    abilityBg: '“Hoy ponemos los raíles, mañana llegaremos”',
    loreBg:
      'Un Estado joven lo necesitaba todo a la vez: escuelas, bancos, puertos y trenes. Gente con bigote y tinta en los dedos discutía hasta medianoche y por la mañana construía. Se equivocaban, corregían y seguían. Hoy viajamos por las líneas que ellos trazaron.',
  },
  'era-first-kingdom': {
    abilityBg: '“Del caballo al libro”',
    loreBg:
      'En tres siglos y medio los búlgaros pasaron de la tienda al palacio y de la inscripción en piedra al libro manuscrito. Kanes, príncipes y zares cambiaban de capital, pero no de rumbo. Tú has reunido sus historias. Hoy este espíritu guarda el comienzo que nadie puede quitarnos.',
  },
  'era-second-kingdom': {
    abilityBg: '“Levántate y vuelve a intentarlo”',
    loreBg:
      'El Segundo Imperio empezó con un levantamiento y llegó a tres mares. En Tarnovo se acuñaban monedas, se pintaban iglesias y se copiaban libros que hoy están en los grandes museos. Luego llegó el final, pero no el olvido. Este espíritu nos susurra que el segundo comienzo puede ser aún más fuerte.',
  },
  'era-revival': {
    abilityBg: '“Lee, canta, ponte en pie”',
    loreBg:
      'Primero llegaron los libros, luego las escuelas y las campanas y al final los sables. Maestro, monje y voivoda resultaban a veces la misma persona. En un siglo todo un pueblo recordó su nombre. Este espíritu despierta cada vez que aprendes algo y lo compartes.',
  },
  'era-liberation': {
    abilityBg: '“La libertad tiene muchos nombres”',
    loreBg:
      'Insurrectos con cañones de cerezo, voluntarios bajo la Bandera de Samara y soldados rusos, finlandeses y rumanos iban hacia una misma meta. Muchos no llegaron a verla. Durante siglos, las letras de Clemente ayudaron a los búlgaros a no olvidar quiénes eran. Hoy este espíritu nos enseña a dar las gracias.',
  },
  'era-modern': {
    abilityBg: '“Madruga, que hay todo un país por construir”',
    loreBg:
      'La nueva Bulgaria tenía prisa: en unas décadas levantó estaciones, una universidad y un teatro. Sus poetas le daban palabras, y los políticos, leyes y escándalos. A veces tropezaba, pero volvía a levantarse. Hoy este espíritu vive en todo el que empieza algo desde cero.',
  },
  'pazitel-na-bulgaria': {
    abilityBg: '“Yo recuerdo. Yo cuento. Yo guardo”',
    loreBg:
      'Has recorrido fortalezas, has bajado a cuevas y has contestado preguntas que hacen sudar hasta a los mayores. Has reunido kanes, poetas, voivodas y maestros en un puñado. Todos esperaban a que alguien volviera a contarlos. Hoy el guardián de Bulgaria tiene tu cara.',
  },
};
