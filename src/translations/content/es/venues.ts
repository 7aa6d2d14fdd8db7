import type { VenueTexts } from '../language';

export const texts: VenueTexts = {
  'kutsata-lamya': {
    name: 'Mehana “La lamia coja”',
    cuisine: 'de Bansko',
    description:
      'Kapama (guiso de carnes y chucrut), katino meze y un gran hogar. La lamia del letrero lleva un cucharón y está de mucho mejor humor que la de los cuentos.',
    address: 'Calle de los Tres Cuentos',
    tags: ['mehana (taberna)', 'chimenea', 'música en vivo', 'vino casero'],
  },
  'zmeyova-lazhitsa': {
    name: 'Mehana “La cuchara del dragón”',
    cuisine: 'búlgara / de Bansko',
    description:
      'Todo se hace despacio en pucheros de barro y llega a la mesa aún borboteando. Pregunta cuál pica menos.',
    address: 'Calle de la Novena Cuna',
    tags: ['', 'guisos en puchero', 'patio', 'apto para niños'],
  },
  'trimata-talasama': {
    name: 'Fonda “Los tres espectros”',
    cuisine: 'búlgara',
    description:
      'Sopas, parrilla y un armario que cruje sin motivo. Las raciones llegan para dos clientes normales.',
    address: 'Calle de la Puerta que Cruje',
    tags: ['fonda', 'sopas', 'parrilla', 'servicio rápido'],
  },
  'spyashtiyat-kalpak': {
    name: 'Hotel “El gorro dormido”',
    cuisine: 'Hotel',
    description:
      'Techos de madera, mantas gruesas y un silencio en el que se oye caer la nieve. El desayuno lleva mermelada casera.',
    address: 'Calle de la Almohada Caliente, 13, 2770 Bansko, Bulgaria',
    tags: ['hotel', '3 estrellas', 'desayuno', 'aparcamiento'],
  },
  'sedemte-odeyala': {
    name: 'Hotel “Las siete mantas”',
    description:
      'Pequeño hotel familiar junto al viejo mercado. Hay una manta para cada huésped y, para los frioleros, las otras seis.',
    address: 'Calle del Calcetín de Lana, 7, 2770 Bansko, Bulgaria',
    tags: ['', '2 estrellas', 'familiar', 'guardaesquís'],
  },
  'mecheshka-prozyavka': {
    name: 'Hotel “El bostezo del oso”',
    description:
      'Aquí nadie tiene prisa: el desayuno dura hasta mediodía, la piscina está caliente y el oso de recepción es de peluche.',
    address: 'Calle del Sueño de Invierno, 4, 2770 Bansko, Bulgaria',
    tags: ['', '4 estrellas', 'spa', 'piscina'],
  },
  'oblak-pod-naem': {
    name: 'Hotel “Nube de alquiler”',
    description:
      'Las habitaciones están en alto y miran a la Todorka. Cuando el tiempo se estropea, la nube entra en la terraza sin recargo.',
    address: 'Calle de la Escalera al Cielo, 21, 2770 Bansko, Bulgaria',
    tags: ['', '', 'vistas', '', 'restaurante'],
  },
  'tihata-hala': {
    name: 'Casa rural “La hala tranquila”',
    description:
      'Tres habitaciones, un patio con nogal y una dueña que sabe cuándo va a llover. La hala, la bestia de las tormentas, solo sopla con reserva previa.',
    address: 'Calle del Nogal Susurrante, 2, 2770 Bansko, Bulgaria',
    tags: ['casa rural', '', 'admite mascotas'],
  },
  'hala-i-polovina': {
    name: 'Restaurante “Tormenta y media”',
    cuisine: 'europea',
    description:
      'Mesas largas para grupos grandes, pasta para los niños y asado para los que bajan del Vihren.',
    address: 'Calle del Viento bajo la Puerta',
    tags: ['', 'para grupos', 'menú infantil', 'terraza'],
  },
  'gladniyat-karakondzhul': {
    name: 'Mehana “El karakondjul hambriento”',
    description:
      'Abre cuando al karakondjul le entra hambre y cierra cuando se harta. Lo más seguro es venir de noche.',
    address: 'Calle de la Duodécima Noche',
    tags: ['', 'asados', 'rakia casera'],
  },
  'snezhniyat-chovek-v-otpusk': {
    name: 'Hotel “El muñeco de nieve de vacaciones”',
    description:
      'Abre todo el año, pero el muñeco de nieve solo viene en verano, a descansar del frío. Las habitaciones son luminosas y sencillas.',
    address: 'Calle de la Zanahoria Olvidada, 1, 2770 Bansko, Bulgaria',
  },
  'dvanadesetata-vazglavnitsa': {
    name: 'Hotel “La duodécima almohada”',
    description:
      'Si con la undécima no te has dormido, con la duodécima lo lograrás. Gran jardín y mesa para desayunar al aire libre.',
    address: 'Calle de las Ovejas Contadas, 12, 2770 Bansko, Bulgaria',
    tags: ['', '', 'jardín'],
  },
  'koncheto-hruska': {
    name: 'Refugio “El caballito mordisquea”',
    cuisine: 'de montaña',
    description:
      'Lentejas, salchicha y té con vistas al pico de mármol. El caballito mordisquea zanahorias y no lleva a nadie.',
    address: 'Calle del Mármol Blanco',
    tags: ['cocina de montaña', 'lentejas', 'té'],
  },
  'viharat-pod-odeyaloto': {
    name: 'Refugio “El torbellino bajo la manta”',
    description:
      'Dormitorios comunes, habitaciones pequeñas y una estufa en torno a la que se cuentan rutas. El torbellino solo entra por la cerradura.',
    address: 'Calle de la Última Señal',
    tags: ['refugio', 'estufa', 'secadero', 'desayuno temprano'],
  },
  'baba-znae-kolko': {
    name: 'Fonda “La abuela sabe cuánto”',
    cuisine: 'de Razlog',
    description:
      'Alubias, banitsa y lo que haya dado el huerto. El menú está en la cabeza de la dueña y cambia mientras lo escuchas.',
    address: 'Calle del Heno y el Tomillo',
    tags: ['', 'cocina casera'],
  },
  'petelat-se-uspa': {
    name: 'Casa “El gallo se quedó dormido”',
    description:
      'Camas de madera, alfombras y un patio con vistas a Rila y al Pirin. El gallo solo despierta a quien se lo pide.',
    address: 'Calle del Quiquiriquí Tardío',
    tags: ['', '', '', 'desayuno casero'],
  },
  'bachvata-filosof': {
    name: 'Bodega “El barril filósofo”',
    cuisine: 'de Melnik',
    description:
      'Carne en plancha de barro, guiso al vino y sitio junto a la misma roca. El barril lleva cien años callado, y por eso lo tienen por sabio.',
    address: 'Calle del Sombrero de Arena',
    tags: ['bodega de vino', 'plancha de barro', 'sala en la roca', 'vino de la zona'],
  },
  'pyasachniyat-kalpak': {
    name: 'Hotel “El gorro de arena”',
    description:
      'Casa blanca con base de piedra, como todas las de alrededor. Las ventanas miran a las pirámides; las almohadas, al techo.',
    address: 'Calle de la Arcilla Callada',
  },
  'fastakat-bez-cherupka': {
    name: 'Fonda “El cacahuete sin cáscara”',
    cuisine: 'macedonia',
    description:
      'Calabaza, pimientos y asado a la brasa, a la manera del sur. Los cacahuetes están en la mesa antes de que te sientes.',
    address: 'Calle de la Sombra del Sur',
    tags: ['', '', 'cocina del sur'],
  },
  'smokinyata-dreme': {
    name: 'Hotel “La higuera dormita”',
    description:
      'Casa blanca con una higuera delante y el Belasitsa detrás. Quien se levanta primero coge primero.',
    address: 'Calle de la Rama Dulce',
  },
  'oktopodat-notarius': {
    name: 'Restaurante “El pulpo notario”',
    cuisine: 'de pescado',
    description:
      'Pescado a la parrilla, mejillones y una mesa desde la que se ve volver las barcas. El pulpo firma la cuenta con ocho brazos.',
    address: 'Calle del Viento Salado',
    tags: ['restaurante de pescado', '', 'vistas al mar'],
  },
  'chayka-pod-naem': {
    name: 'Café “Gaviota de alquiler”',
    cuisine: 'postres',
    description:
      'Café, limonada y crepes entre dos iglesias antiguas. La gaviota se porta con decoro si vigilas tu crepe.',
    address: 'Calle del Banco Mojado',
    tags: ['café', 'crepes', 'helado', 'mesas al aire libre'],
  },
  'sanliviyat-far': {
    name: 'Hotel “El faro soñoliento”',
    description:
      'Pequeño hotel en la parte nueva, a quince minutos a pie del istmo. El faro solo se enciende si no puedes dormir.',
    address: 'Calle de la Última Ola',
    tags: ['', '', 'balcón'],
  },
  'solnitsata-e-palna': {
    name: 'Restaurante “El salero está lleno”',
    cuisine: 'marinera',
    description:
      'Pescado a la plancha, ensalada y vino de Pomorie entre el mar y el lago. Hay sal para todas las generaciones venideras.',
    address: 'Calle del Cristal Blanco',
    tags: ['', 'pescado', 'junto al mar'],
  },
  'na-edin-krak': {
    name: 'Hotel “A la pata coja”',
    description:
      'Al barro, a la sal y a la playa se llega a la pata coja; con las dos es aún más fácil. Las aves se cuentan desde el balcón.',
    address: 'Calle de la Pluma Rosa',
  },
  'chaykata-vika-smetkata': {
    name: 'Restaurante “La gaviota pide la cuenta”',
    description:
      'Espadines fritos, cerveza y puesta de sol sobre la bahía. La gaviota pide la cuenta siempre un poco antes del postre.',
    address: 'Calle de la Brisa en el Cuello',
    tags: ['', 'espadines fritos'],
  },
  'kormoranat-e-ofitsialen': {
    name: 'Hotel “El cormorán va de etiqueta”',
    description:
      'Hotel urbano cerca del Jardín Marítimo. El cormorán viene de negro y se va con los zapatos mojados.',
    address: 'Calle del Frac Negro',
    tags: ['', '', 'céntrico'],
  },
  'manatarkata-v-shapka': {
    name: 'Mehana “El boleto con sombrero”',
    cuisine: 'de Strandzha',
    description:
      'Setas, infusión y miel de mielada del robledal. El boleto no se quita el sombrero ante nadie.',
    address: 'Calle de la Sombra del Roble',
    tags: ['', 'setas', 'miel de mielada'],
  },
  'obuvkite-pred-zharta': {
    name: 'Casa “Los zapatos ante las brasas”',
    description:
      'Casa de madera en Strandzha donde por la noche se habla de nestinari. Los zapatos esperan en el umbral; hay zapatillas para todos.',
    address: 'Calle de la Fiesta Descalza',
    tags: ['', 'casa de Strandzha'],
  },
  'safridat-admiral': {
    name: 'Fonda “El jurel almirante”',
    description:
      'Espadines, jurel y ensalada con queso de cabra en una terraza de piedra sobre las rocas. El almirante es pequeño, pero manda en la cocina.',
    address: 'Calle del Ancla Callada',
    tags: ['', '', '', 'vino blanco'],
  },
  'amfora-s-izgled': {
    name: 'Hotel “Ánfora con vistas”',
    description:
      'Seis habitaciones en una casa de madera de escaleras que crujen. Desde la más alta se ve la isla; desde la más baja, el gato.',
    address: 'Calle de los Postigos Azules',
    tags: ['', 'casa de madera'],
  },
  'dnes-kakvoto-hvana': {
    name: 'Freiduría “Lo que pesqué hoy”',
    description:
      'El pescado es de la barca de la mañana, y el menú, de la suerte. Si la barca vuelve vacía, hay unas lentejas buenísimas.',
    address: 'Calle de la Red Rota',
    tags: ['freiduría', 'pescado fresco', 'puerto'],
  },
  'farat-namiga': {
    name: 'Hotel “El faro guiña el ojo”',
    description:
      'Balcones a la bahía tranquila y toallas que se secan en una hora. El faro guiña el ojo a todos, pero no promete nada.',
    address: 'Calle de los Tres Destellos',
  },
  'midata-iska-dumata': {
    name: 'Restaurante “El mejillón pide la palabra”',
    description:
      'Mejillones, pescado seco y ensalada a la sombra. El mejillón pide la palabra, pero primero tiene que abrirse.',
    address: 'Calle de la Nota Salada',
    tags: ['', 'mejillones'],
  },
  'sladoledat-znae-moreto': {
    name: 'Pastelería “El helado conoce el mar”',
    description:
      'Helado, limonada y un banco hacia la playa. El helado conoce el mar por su nombre, pero solo lo ve un momento.',
    address: 'Calle de la Bola que se Derrite',
    tags: ['pastelería'],
  },
  'kotva-na-chetvartiya-etazh': {
    name: 'Hotel “Un ancla en el cuarto piso”',
    description:
      'Habitaciones con vistas a los barcos que esperan turno. El ancla del cuarto piso sujeta el hotel para que no zarpe.',
    address: 'Calle del Puerto Hondo',
  },
  'plochka-po-plochka': {
    name: 'Fonda “Tesela a tesela”',
    description:
      'Sopa, parrilla y ensalada, colocadas como un mosaico. Los restauradores comen en la mesa del rincón.',
    address: 'Calle de la Piedrecita de Color',
  },
  'meduza-s-rolki': {
    name: 'Hotel “Medusa con rulos”',
    description:
      'Hotel alegre a media hora del mar. Por la mañana el pelo de la dueña parece el mosaico del museo.',
    address: 'Calle de la Mirada de Piedra',
    tags: ['', '', '', 'habitaciones familiares'],
  },
  'tsarskiyat-chehal': {
    name: 'Mehana “La zapatilla del zar”',
    cuisine: 'de Tarnovo',
    description:
      'Asado, ensalada shopska y una terraza desde la que se ve la fortaleza iluminada. Zapatilla solo hay una; la otra se sigue buscando.',
    address: 'Calle de la Corona Perdida',
    tags: ['', 'vistas a la fortaleza'],
  },
  'balduin-ne-plashta': {
    name: 'Café “Balduino no paga”',
    description:
      'Tarta casera, té y mesa con vistas a la torre. El emperador aún tiene una cuenta pendiente de 1205.',
    address: 'Calle del Caballero Olvidado',
    tags: ['', 'dulces caseros', '', 'libros'],
  },
  'koronata-v-shkafa': {
    name: 'Hotel “La corona en el armario”',
    description:
      'Habitaciones posadas una sobre otra en la orilla empinada del Yantra. En el armario de la última hay una corona, pero es de cartón.',
    address: 'Calle del Reino Empinado',
    tags: ['', '', 'vistas al Yantra'],
  },
  'veseliyat-kufar': {
    name: 'Restaurante “La maleta alegre”',
    cuisine: 'del Danubio',
    description:
      'Sopa de pescado, cazuela de barro e historias divertidas de largos viajes. La maleta está en el desván y nunca está llena.',
    address: 'Calle del Billete Olvidado',
    tags: ['', 'sopa de pescado', '', 'junto al Danubio'],
  },
  'pelikan-na-smyana': {
    name: 'Hotel “Pelícano de turno”',
    description:
      'Balcones al Danubio y prismáticos en recepción. El pelícano pasa a su hora; el desayuno, a la nuestra.',
    address: 'Calle del Ala Ancha',
  },
  'somat-advokat': {
    name: 'Freiduría “El siluro abogado”',
    description:
      'Sopa del Danubio y pescado frito en la misma orilla. El siluro defiende a todo el que pide más pan.',
    address: 'Calle del Bigote Mojado',
  },
  'lodkata-ne-barza': {
    name: 'Hotel “La barca no tiene prisa”',
    description:
      'Habitaciones con vistas al río y a los barcos que pasan sin parar. El desayuno, en cambio, para y espera.',
    address: 'Calle de la Corriente Lenta',
  },
  'kamennata-lazhitsa': {
    name: 'Fonda “La cuchara de piedra”',
    cuisine: 'torlaca',
    description:
      'Cocina de los torlacos, la gente de la montaña, con queso, pimiento y alubias blancas. La cuchara de la pared pesa diez kilos y con ella no se come.',
    address: 'Calle del Risco Rojo',
    tags: ['', 'cocina local', 'alubias'],
  },
  'skalata-harka': {
    name: 'Hotel “La roca ronca”',
    description:
      'Unas pocas habitaciones con vistas a las figuras de piedra. Al ponerse el sol las rocas enrojecen, y por la noche alguna, en efecto, ronca un poco.',
    address: 'Calle del Gigante Dormido',
    tags: ['', 'vistas a las rocas'],
  },
  'prilepat-s-papiyonka': {
    name: 'Restaurante “El murciélago con pajarita”',
    cuisine: 'de montaña búlgara',
    description:
      'La sierra de Vratsa en un plato: queso, setas y asado. El murciélago sirve la cena, porque de día duerme.',
    address: 'Calle del Vuelo Callado',
  },
  'palachinkata-sliza-ot-balkana': {
    name: 'Pastelería “La crepe baja del monte”',
    description:
      'Crepes con miel, helado y un capuchino con espuma de montaña. Subir es opcional; bajar, una costumbre.',
    address: 'Calle del Reguero de Miel',
  },
  'ehoto-otgovarya-utre': {
    name: 'Hotel “El eco contesta mañana”',
    description:
      'Las ventanas miran a las rocas de encima de la ciudad. Grita buenos días por la noche y te contestarán a tiempo para desayunar.',
    address: 'Calle de la Voz Lejana',
  },
  'kapitanat-na-chorbata': {
    name: 'Restaurante “El capitán de la sopa”',
    description:
      'Sopa de pescado, carpa a la parrilla y vistas al vapor. No se grita “¡al abordaje!”, sino “¡otra ración!”.',
    address: 'Calle de la Escama de Plata',
  },
  'kayuta-s-gradina': {
    name: 'Hotel “Camarote con jardín”',
    description:
      'Habitaciones pequeñas como camarotes, pero con camas de verdad y un patio con rosas. Solo se balancea la hamaca.',
    address: 'Calle del Dique Seco',
  },
  'simidat-inzhener': {
    name: 'Panadería “El simid ingeniero”',
    cuisine: 'panes y bollos',
    description:
      'Panecillos simid calientes, gallitos de caramelo y boza junto a la rueda hidráulica. La cola avanza más rápido de lo que parece.',
    address: 'Calle de la Rueda Mojada',
    tags: ['panadería', 'panecillos simid'],
  },
  'vodenicharskata-kotka': {
    name: 'Fonda “El gato del molinero”',
    description:
      'Gachas de maíz, setas y trucha bajo un alero por el que corre la acequia. El gato responde de la harina y del humor.',
    address: 'Calle de la Criba y la Harina',
    tags: ['', 'gachas de maíz', 'junto al río', 'rincón infantil'],
  },
  'koleloto-na-sanya': {
    name: 'Hotel “La rueda del sueño”',
    description:
      'Habitaciones de madera sobre el río, donde el agua duerme mejor que un cuento. Por la mañana huele a tabla recién cortada.',
    address: 'Calle del Diente de Madera',
  },
  'posleden-se-smee-gotvachat': {
    name: 'Restaurante “El cocinero ríe el último”',
    cuisine: 'de Gabrovo',
    description:
      'Sopa de escaramujo, albóndigas a la parrilla y raciones nada tacañas. El pan se corta grueso; las bromas, finas.',
    address: 'Calle del Chiste Roto',
  },
  'stotinkata-spi-otdelno': {
    name: 'Hotel “El céntimo duerme aparte”',
    description:
      'Económico, pero con agua caliente, un gran desayuno y una lámpara que se apaga sola. En la cuenta no hay letra pequeña.',
    address: 'Calle de la Media Vela',
  },
  'chasovnikat-zakasnyava': {
    name: 'Mehana “El reloj se retrasa”',
    description:
      'Banitsa de Tryavna, estofado kavarma y un techo tallado bajo el que el tiempo no corre. La cuenta llega puntual.',
    address: 'Calle del Quinto Minuto',
    tags: ['', 'estofado kavarma', 'techo tallado'],
  },
  'halva-za-chiratsi': {
    name: 'Pastelería “Halva para aprendices”',
    description:
      'Halva blanca, dulce de higos y café en la arena. El aprendiz recibe el primer trozo; el maestro, el último.',
    address: 'Calle del Cincel Dulce',
    tags: ['', 'halva', 'café en la arena', 'mermelada casera'],
  },
  'slantseto-na-tavana': {
    name: 'Casa “El sol en el techo”',
    description:
      'Sobre cada cama hay una talla que brilla sin corriente. Quien cuenta los rayos se duerme antes del vigésimo.',
    address: 'Calle de la Viruta de Nogal',
    tags: ['', 'talla en madera'],
  },
  'mravkata-s-ranitsa': {
    name: 'Fonda “La hormiga con mochila”',
    description:
      'Trucha, alubias en puchero y mesas junto al río. La hormiga lleva diez veces su peso; tú, solo el plato.',
    address: 'Calle del Pasito',
    tags: ['', '', 'trucha'],
  },
  'mostat-do-zakuskata': {
    name: 'Casa “El puente al desayuno”',
    description:
      'Habitaciones de madera sobre el río, unidas a la cocina por un puentecito. Aún no se ha caído nadie, y muchos han vuelto a repetir.',
    address: 'Calle del Arco de Piedra',
  },
  'zhitoto-se-usmihna': {
    name: 'Restaurante “El trigo sonrió”',
    cuisine: 'de Dobruja',
    description:
      'Banitsa de Dobruja, pollo con cebolla y pan de harina de la zona. La sonrisa se reconoce en la corteza.',
    address: 'Calle del Grano Tierno',
    tags: ['', 'banitsa', 'pan caliente'],
  },
  'poleto-nyama-kray': {
    name: 'Hotel “El campo no se acaba”',
    description:
      'Ventanas hasta el horizonte y un silencio grande como Dobruja. El final del campo no lo ha visto nadie; el desayuno, todos.',
    address: 'Calle del Horizonte Lejano',
  },
  'kaktusat-v-smoking': {
    name: 'Restaurante “El cactus de esmoquin”',
    cuisine: 'mediterránea',
    description:
      'Mejillones de las granjas de la zona, sopa de pescado y mesas de mantel blanco. Cada uno viste como quiere; de esmoquin solo va el cactus.',
    address: 'Calle del Hilo con Espinas',
  },
  'kralitsata-zakasnyava': {
    name: 'Hotel “La reina se retrasa”',
    description:
      'Edificio blanco en una calle empinada, cerca del jardín botánico. El té se sirve a las cinco, porque nadie quiere esperar a las seis.',
    address: 'Calle de la Segunda Tetera',
    tags: ['', '', '', 'té de la tarde'],
  },
  'delfinat-preporacha-popcheto': {
    name: 'Freiduría “El delfín recomendó el gobio”',
    description:
      'Mejillones de la granja, gobio y patatas fritas sobre las rocas. El delfín no se pide, solo recomienda.',
    address: 'Calle de la Orilla Alta',
    tags: ['', '', 'sobre el mar'],
  },
  'tyulenat-izleze-za-malko': {
    name: 'Casa “La foca ha salido un momento”',
    description:
      'Casa blanca en la costa donde todos esperan a la foca. La nota de su puerta es de hace bastantes años.',
    address: 'Calle de la Cueva Vacía',
    tags: ['', '', 'barbacoa', 'silencio'],
  },
  'chushkata-kaza-da': {
    name: 'Restaurante “El pimiento dijo sí”',
    description:
      'Pimientos rellenos, hojaldre katmer y cordero para invitados de boda y de paso. La novia siempre llega tarde; los pimientos, nunca.',
    address: 'Calle del Segundo Baile',
    tags: ['', 'hojaldre katmer', 'sala grande'],
  },
  'dyavolat-pie-ayryan': {
    name: 'Café “El diablo toma ayran”',
    cuisine: 'café y desayunos',
    description:
      'Börek, ayran y café fuerte antes del largo camino al puente. Las huellas de pezuñas se friegan a diario.',
    address: 'Calle del Puente Jorobado',
    tags: ['', 'börek', 'ayran', 'junto a la carretera'],
  },
  'halmat-pazi-tishina': {
    name: 'Hotel “La colina guarda silencio”',
    description:
      'Habitaciones cómodas para recorrer los santuarios de alrededor. La colina guarda silencio; la recepción, las mochilas.',
    address: 'Calle de la Sandalia Tracia',
    tags: ['', '', '', 'apto para grupos'],
  },
  'vinoto-kaza-drugo': {
    name: 'Fonda “El vino dijo otra cosa”',
    cuisine: 'del Ródope',
    description:
      'Patatnik (pastel de patata), yogur y cordero asado entero los domingos. Solo adivinan lo que te va a gustar, y rara vez fallan.',
    address: 'Calle de la Vid Sabia',
    tags: ['', 'patatnik'],
  },
  'orakulat-spi-do-obyad': {
    name: 'Casa rural “El oráculo duerme hasta mediodía”',
    description:
      'Cuatro habitaciones al pie de la colina. Solo se hacen predicciones del tiempo, y después del café.',
    address: 'Calle del Sacerdote Dormido',
  },
  'chereshata-ministar': {
    name: 'Restaurante “La cereza ministra”',
    description:
      'Cordero, quesos frescos y postre de cerezas en cualquier época del año. La ministra recibe en el patio, bajo el árbol más grande.',
    address: 'Calle de la Segunda Cereza',
  },
  'izvorat-misli': {
    name: 'Café “El manantial piensa”',
    cuisine: 'café y dulces',
    description:
      'Café fuerte, tarta de manzana y un jardín para gente que ha venido cinco minutos. Suelen quedarse hasta mediodía.',
    address: 'Calle del Agua Caliente',
    tags: ['', '', 'tarta', 'sombra'],
  },
  'halatat-na-rimlyanina': {
    name: 'Hotel “El albornoz del romano”',
    description:
      'Habitaciones con vistas a la colina y agua caliente sin esperas. El albornoz de la entrada es blanco y nadie sabe de quién es.',
    address: 'Calle de la Sandalia Mojada',
  },
  'chiniyata-pak-e-prazna': {
    name: 'Mehana “El plato vuelve a estar vacío”',
    description:
      'Parrilla, plancha de barro y ensaladas en una callejuela empedrada. El plato se llena una vez, pero con ganas.',
    address: 'Calle del Empedrado Tranquilo',
  },
  'studentat-i-gevekat': {
    name: 'Panadería “El estudiante y la rosquilla”',
    description:
      'Rosquillas desde primera hora y mesas donde se estudia antes del examen. Por suspender no hay descuento; consuelo, sí.',
    address: 'Calle de la Última Clase',
    tags: ['', 'rosquillas'],
  },
  'vazglavnitsata-piramida': {
    name: 'Hotel “La almohada pirámide”',
    description:
      'Tres almohadas por cama, colocadas como pirámides. Hasta la mañana el viento y el sueño les dan forma a su manera.',
    address: 'Calle de la Arena Blanda',
  },
  'pastarvata-s-ochila': {
    name: 'Fonda “La trucha con gafas”',
    description:
      'Pescado del río frío, alubias en puchero y pan de centeno. El menú es corto, porque la trucha también lo lee.',
    address: 'Calle del Puente con Musgo',
    tags: ['', '', '', 'platos de vigilia'],
  },
  'gluhiyat-potok': {
    name: 'Salón de té “El arroyo sordo”',
    cuisine: 'té y mekitsi',
    description:
      'Té de montaña, mekitsi (buñuelos del desayuno) con miel y bancos bajo los abetos. Habla bajo: el arroyo no oye de todas formas.',
    address: 'Calle de la Vereda Mansa',
    tags: ['salón de té', 'mekitsi', 'miel', 'al aire libre'],
  },
  'elhata-koyato-harka': {
    name: 'Hotel “El abeto que ronca”',
    description:
      'Habitaciones calientes en el bosque, a un corto paseo de la puerta del monasterio. Si oyes roncar, mira a ver si no eres tú.',
    address: 'Calle de la Piña con Resina',
    tags: ['', 'en el bosque'],
  },
  'osmoto-ezero': {
    name: 'Salón de té “El octavo lago”',
    cuisine: 'té y sopas',
    description:
      'Sopa caliente, chocolate y té de tomillo para los que bajan de los lagos. El octavo lago está en la tetera.',
    address: 'Calle del Umbral de las Nubes',
    tags: ['', 'sopa', 'para excursionistas'],
  },
  'nula-metra-nad-oblaka': {
    name: 'Hotel “Cero metros sobre la nube”',
    description:
      'Habitaciones sencillas y secadero para los zapatos mojados. Cuando la nube baja más, el hotel cambia de nombre por un día.',
    address: 'Calle del Zapato Mojado',
  },
  'vodopadat-v-chashata': {
    name: 'Fonda “La cascada en el vaso”',
    description:
      'Trucha, ayran y sombra tras el largo paseo junto al agua. Se sirve desde lo alto, para que haga espuma.',
    address: 'Calle de la Poza Verde',
  },
  'lyulyakat-i-zaharta': {
    name: 'Café “La lila y el azúcar”',
    description:
      'Dulces caseros y limonada en un patio con lilas. El azúcar está en la mesa; el aroma es gratis.',
    address: 'Calle de la Puerta Lila',
    tags: ['', 'limonada', '', 'dulces'],
  },
  'konyat-veche-spi': {
    name: 'Hotel “El caballo ya duerme”',
    description:
      'Habitaciones en torno a un patio antiguo donde solo se oye la fuente. Hay aparcamiento para coches, bicicletas y un caballo paciente.',
    address: 'Calle del Caballo Atado',
  },
  'dve-ochi-i-edna-salata': {
    name: 'Restaurante “Dos ojos y una ensalada”',
    description:
      'Ensaladas, calabacines y asado a la brasa. Los ojos siempre quieren más, por eso hay raciones de dos tamaños.',
    address: 'Calle del Cielo Claro',
    tags: ['', 'ensaladas'],
  },
  'chelnikat-sveti': {
    name: 'Casa “El frontal está encendido”',
    description:
      'Casa para gente que ama las cuevas, pero duerme en camas. Los frontales se cargan hasta la cena.',
    address: 'Calle de la Cuerda Mojada',
  },
  'slivata-vze-dumata': {
    name: 'Mehana “La ciruela tomó la palabra”',
    cuisine: 'de Troyan',
    description:
      'Plancha de barro, queso y ciruelas de todas las maneras. La ciruela habla largo, por eso se bebe a sorbitos.',
    address: 'Calle de la Gota Azul',
  },
  'garneto-sviri-na-uho': {
    name: 'Salón de té “El puchero toca de oído”',
    cuisine: 'té y dulces',
    description:
      'Infusiones en cerámica de Troyan y mekitsi con mermelada de arándanos. El puchero toca cuando hierve el agua.',
    address: 'Calle del Barro Redondo',
    tags: ['', 'infusiones', 'cerámica'],
  },
  'balkanat-pod-yurgana': {
    name: 'Hotel “La montaña bajo el edredón”',
    description:
      'Edredones gruesos, balcones de madera y un río que cuenta historias hasta tarde. La montaña empieza en la puerta de atrás.',
    address: 'Calle del Edredón al Hombro',
  },
  'gabata-s-parashut': {
    name: 'Mehana “La seta con paracaídas”',
    description:
      'Setas en mantequilla, queso a la parrilla y pan de horno de leña. La seta aterrizó aquí y no quiere irse.',
    address: 'Calle del Aterrizaje Suave',
    tags: ['', '', 'pan de horno de leña'],
  },
  'kambanata-ima-shal': {
    name: 'Casa “La campana lleva bufanda”',
    description:
      'Casa tranquila al pie de las rocas, con mantas para la terraza. La campana lleva bufanda para no despertar antes de las ocho.',
    address: 'Calle de la Bufanda de Punto',
  },
  'yagodata-izpusna-avtobusa': {
    name: 'Restaurante “La fresa perdió el autobús”',
    description:
      'Cerdo asado, setas y dulce de fresas para terminar. El autobús pasó, pero en la mesa nadie lo lamenta.',
    address: 'Calle del Lunes que Viene',
  },
  'zapetayata-na-poeta': {
    name: 'Café “La coma del poeta”',
    description:
      'Café tranquilo con un estante de libros y tarta de castañas. Los versos se leen en voz alta solo a cambio de un segundo trozo.',
    address: 'Calle de la Página en Blanco',
    tags: ['', '', 'tarta de la casa'],
  },
  'borat-s-pizhamata': {
    name: 'Hotel “El pino en pijama”',
    description:
      'Hotel a las afueras, donde empieza el camino al Kom. El pino de la ventana solo va vestido en invierno.',
    address: 'Calle de la Rama Cálida',
    tags: ['', 'montaña'],
  },
  'pazarat-doyde-na-kraka': {
    name: 'Restaurante “El mercado vino andando”',
    description:
      'Menú según el mercado de la mañana: se come lo que ha comprado el cocinero. Hasta ahora no ha comprado nada aburrido.',
    address: 'Calle de la Cesta Llena',
    tags: ['', 'menú de temporada'],
  },
  'chetkata-sahne': {
    name: 'Hotel “El pincel se está secando”',
    description:
      'Habitaciones luminosas con cuadros de pintores locales. La pintura de las paredes lleva años seca: está comprobado.',
    address: 'Calle del Triángulo Azul',
  },
  'vilitsa-ot-zlato-nyama': {
    name: 'Restaurante “Tenedor de oro no hay”',
    description:
      'Huevos de Panagyurishte, embutido lukanka y banitsa. Los tenedores son corrientes; el oro se quedó en el museo.',
    address: 'Calle de la Novena Vasija',
    tags: ['', 'huevos de Panagyurishte'],
  },
  'roza-v-kana': {
    name: 'Pastelería “Rosa en jarra”',
    description:
      'Delicias turcas de rosa, merengues y limonada. La jarra está llena hasta la flecha que alguien pintó en broma.',
    address: 'Calle del Merengue Rosa',
    tags: ['', 'delicias turcas'],
  },
  'topat-malchi-do-devet': {
    name: 'Hotel “El cañón calla hasta las nueve”',
    description:
      'Hotel tranquilo en la ciudad de los cañones de cerezo. Hasta las nueve callan todos; después solo truenan las copas.',
    address: 'Calle del Cerezo',
  },
  'stalbata-kam-izbata': {
    name: 'Mehana “La escalera de la bodega”',
    description:
      'Puerros, asado y vino tinto a diez escalones bajo tierra. Se baja deprisa; se sube cantando.',
    address: 'Calle del Décimo Escalón',
    tags: ['', 'bodega'],
  },
  'kapka-po-kapka': {
    name: 'Hotel “Gota a gota”',
    description:
      'Las habitaciones están secas, las gotas solo están en la cueva. En una noche la estalactita no crece, pero los huéspedes descansan.',
    address: 'Calle de la Caliza Lenta',
  },
  'lodkata-koyato-chaka': {
    name: 'Fonda “La barca que espera”',
    description:
      'Pescado, hojaldre klin y patatnik junto al agua tranquila del embalse. La barca está atada al muelle y no mete prisa a nadie.',
    address: 'Calle del Muelle de Cañas',
    tags: ['', '', 'junto al agua'],
  },
  'magla-s-balkon': {
    name: 'Hotel “Niebla con balcón”',
    description:
      'Habitaciones entre pinos con vistas al embalse. Hasta las nueve de la mañana la vista es niebla; después aparece el resto.',
    address: 'Calle de la Bahía Blanca',
    tags: ['', 'junto al embalse'],
  },
  'rakat-varvi-napred': {
    name: 'Mehana “El cangrejo va hacia delante”',
    cuisine: 'del oeste búlgaro',
    description:
      'Callos, ensalada shopska y pescado de agua fría. El cangrejo del letrero es el único que no se vuelve atrás.',
    address: 'Calle del Revés',
  },
  'skalata-razkazva': {
    name: 'Casa “La roca cuenta”',
    description:
      'Habitaciones de paredes de piedra a unas curvas del desfiladero. Por la noche se oye el río y, quien tenga imaginación, también lo demás.',
    address: 'Calle del Arroyo Ruidoso',
  },
  'kaskata-i-susamat': {
    name: 'Restaurante “El casco y el sésamo”',
    description:
      'Raciones de minero, pan caliente y mesitas alumbradas con lámparas de casco. No se baja bajo tierra, salvo a la bodega.',
    address: 'Calle del Segundo Turno',
    tags: ['', 'raciones grandes', 'pan recién hecho'],
  },
  'nosht-bez-budilnik': {
    name: 'Hotel “Noche sin despertador”',
    description:
      'Cortinas gruesas y pasillos silenciosos, como en una galería bien cuidada. El día empieza cuando tú decidas.',
    address: 'Calle de la Lámpara Apagada',
  },
  'lozaryat-s-rogatata-kapa': {
    name: 'Restaurante “El viñador del gorro con cuernos”',
    description:
      'Queso a la teja, pimientos asados y vino de las viñas de alrededor. El gorro cae en cuanto llega el postre.',
    address: 'Calle del Racimo Ácido',
    tags: ['', 'vino'],
  },
  'pette-tihi-stai': {
    name: 'Hotel “Las cinco habitaciones tranquilas”',
    description:
      'Cinco habitaciones y ni una más. Los televisores se han cambiado por estantes de libros, y el ascensor, por escaleras.',
    address: 'Calle de la Fuente Serena',
  },
  'kotkata-arhitekt': {
    name: 'Restaurante “La gata arquitecta”',
    cuisine: 'tracia',
    description:
      'Berenjena, cordero y una terraza sobre los viejos tejados. La gata dibujó el plano y duerme encima.',
    address: 'Calle del Mirador Inclinado',
    tags: ['', '', 'casco antiguo'],
  },
  'aylyak-po-razpisanie': {
    name: 'Café “Sin prisas, según horario”',
    description:
      'Café en la arena, limonada casera y ninguna prisa. El horario cuelga de la pared y no tiene ni una hora.',
    address: 'Calle de la Tarde Larga',
  },
  'kriviyat-prozorets': {
    name: 'Hotel “La ventana torcida”',
    description:
      'Casa del Renacimiento nacional con techos pintados. La ventana está torcida desde 1850, y por eso es la única que enseña la ciudad como es debido.',
    address: 'Calle del Techo de Colores',
    tags: ['', 'casa del Renacimiento nacional'],
  },
  'grozdat-se-kachi-na-tavana': {
    name: 'Bodega “El racimo subió al desván”',
    description:
      'Mavrud, queso y kapama bajo una parra. El racimo subió al desván por su cuenta, porque desde allí se ve quién sirve.',
    address: 'Calle de la Uva Oscura',
    tags: ['', 'mavrud', 'parra', 'kapama'],
  },
  'asmata-e-budna': {
    name: 'Casa “La parra está despierta”',
    description:
      'Casa de piedra entre las viñas de Perushtitsa. Todos duermen; solo la parra cuenta los racimos.',
    address: 'Calle del Zarcillo',
    tags: ['', 'viñedos'],
  },
  'marmaladeniyat-lav': {
    name: 'Fonda “El león de mermelada”',
    description:
      'Guiso de carne de Karlovo, banitsa y confitura de rosas. El león es manso mientras haya rebanadas.',
    address: 'Calle de la Melena Rosa',
  },
  'roza-s-mustatsi': {
    name: 'Café “La rosa con bigote”',
    description:
      'Limonada con agua de rosas, helado y dulce blanco a la sombra. El bigote queda después del capuchino.',
    address: 'Calle de la Espina Tímida',
  },
  'peralnyata-na-oblatsite': {
    name: 'Hotel “La lavandería de las nubes”',
    description:
      'Sábanas limpias, una gran terraza y Stara Planina enfrente. Las nubes se tienden todos los miércoles.',
    address: 'Calle de la Pinza Blanca',
    tags: ['', 'vistas a la montaña'],
  },
  'dantela-po-kraya': {
    name: 'Mehana “Encaje en el borde”',
    description: 'Crepes de borde de encaje, arroz con leche y asado para los que bajan del pico Bótev.',
    address: 'Calle del Ganchillo Blanco',
  },
  'ranitsata-ostava-dolu': {
    name: 'Casa “La mochila se queda abajo”',
    description:
      'La última cama cómoda antes de la gran subida y la primera después. Las mochilas duermen en su propia habitación.',
    address: 'Calle de la Cumbre Afilada',
  },
  'leviyat-sandal': {
    name: 'Restaurante “La sandalia izquierda”',
    description:
      'Pescado, aceitunas y ensaladas verdes en una calle con sombra. La sandalia derecha espera en el restaurante de al lado, que aún no ha abierto.',
    address: 'Calle del Paseo Largo',
  },
  'vazduhat-e-bezplaten': {
    name: 'Hotel “El aire es gratis”',
    description:
      'Balcones grandes y silencio a partir de las diez. Todo lo demás tiene precio, pero está escrito de antemano.',
    address: 'Calle de la Respiración Honda',
    tags: ['', 'balcones'],
  },
  'trima-na-kamak': {
    name: 'Fonda “Tres en una piedra”',
    description:
      'Kebapches (rollitos de carne a la parrilla), guindilla y sombra al pie de las rocas. La tercera silla siempre aparece; la cuarta, a veces.',
    address: 'Calle de la Silla Coja',
  },
  'slaveyat-ima-rezervatsiya': {
    name: 'Hotel “El ruiseñor tiene reserva”',
    description:
      'Hotel junto al parque donde el ruiseñor canta desde mayo. La habitación con vistas al concierto se reserva con tiempo.',
    address: 'Calle del Aria Nocturna',
    tags: ['', '', '', 'junto al parque'],
  },
  'kaldaram-i-polovina': {
    name: 'Mehana “Empedrado y medio”',
    description:
      'Gachas de maíz, sopa de cordero y hogar encendido desde principios de otoño. A la mesa se llega por el empedrado; de vuelta, por otro medio.',
    address: 'Calle del Paso Torcido',
  },
  'topliyat-chorap': {
    name: 'Pastelería “El calcetín caliente”',
    description:
      'Cacao, pastel de nueces y una estufa junto a la que se secan los guantes. El calcetín para calentarse se da con fianza.',
    address: 'Calle de la Aguja de Punto',
    tags: ['', 'cacao'],
  },
  'porta-s-harakter': {
    name: 'Casa rural “Un portón con carácter”',
    description:
      'Casa azul con techo tallado y un portón que solo se abre a la gente educada. El patio está lleno de manzanas.',
    address: 'Calle de la Terquedad y el Cerrojo',
    tags: ['', '', '', 'estilo tradicional'],
  },
  'rozata-preskochi-do-kuhnyata': {
    name: 'Fonda “La rosa se pasó por la cocina”',
    description:
      'Hojas rellenas, yogur y dulce de rosas para terminar. La rosa se pasa por la cocina todas las mañanas, mientras hay rocío.',
    address: 'Calle del Peldaño Rosa',
    tags: ['', 'hojas rellenas', 'mermelada de rosas'],
  },
  'potokat-prepisva': {
    name: 'Casa “El arroyo copia”',
    description:
      'Dos ríos, un patio y habitaciones con postigos de madera. El arroyo repite todo lo que dice la montaña.',
    address: 'Calle del Doble Eco',
  },
  'legionat-spira-tuk': {
    name: 'Mehana “La legión para aquí”',
    description:
      'Parrilla y alubias para la gente que cruza el paso desde hace dos mil años. La tropa paga la cuenta junta.',
    address: 'Calle de la Puerta Ancha',
  },
  'mech-na-zakachalkata': {
    name: 'Hotel “Espada en el perchero”',
    description:
      'Habitaciones tranquilas entre la montaña y la llanura. Las espadas se dejan en el perchero; los paraguas, en el paragüero.',
    address: 'Calle del Bolso Romano',
  },
  'kachamakat-pee': {
    name: 'Mehana “Las gachas cantan”',
    description:
      'Patatnik, alubias de Smilyan y unas gachas de maíz que se remueven cantando. Cuanto más larga es la canción, más finas salen.',
    address: 'Calle de la Voz Alta',
  },
  'zvezdite-sa-s-med': {
    name: 'Salón de té “Las estrellas llevan miel”',
    description:
      'Té de Mursala, hojaldre klin y una ventana al cielo. Si está nublado, las estrellas se sirven en platito.',
    address: 'Calle de la Vía Láctea',
    tags: ['', 'té de Mursala', 'hojaldre klin'],
  },
  'halishteto-komandva': {
    name: 'Hotel “Manda la manta”',
    description:
      'Mantas del Ródope, paredes de madera y un pino junto a la ventana. Quien se mete bajo la manta solo sale para desayunar.',
    address: 'Calle de la Lana Blanca',
  },
  'butat-pomni-vsichko': {
    name: 'Mehana “El jamón lo recuerda todo”',
    description:
      'Jamón de Elena, embutido sudzhuk y vino en una bodega fría. El jamón se cura durante meses, por eso sabe cuánto ha cogido cada uno.',
    address: 'Calle de la Bodega Honda',
    tags: ['', 'delicias de la zona'],
  },
  'zvanetsat-beshe-vchera': {
    name: 'Casa “El timbre fue ayer”',
    description:
      'Habitaciones con pupitres de madera en vez de mesillas. No hay deberes, y el desayuno es el recreo.',
    address: 'Calle de la Tiza Blanca',
  },
  'kapakat-podskochi': {
    name: 'Fonda “La tapa dio un salto”',
    cuisine: 'del Pirin',
    description:
      'Kapama, alubias y pan que se moja en la salsa hasta la última miga. La tapa salta cuando está listo.',
    address: 'Calle de la Tapa Pesada',
  },
  'plocha-i-puh': {
    name: 'Casa “Losa y plumón”',
    description:
      'Losas arriba, plumón abajo y silencio en medio. Al plátano se llega a pie; a la calma, aún más rápido.',
    address: 'Calle del Tejado Gris',
    tags: ['', 'casa de piedra'],
  },
  'samarat-se-kani-na-horo': {
    name: 'Mehana “La albarda se apunta al baile”',
    description:
      'Cordero asado entero, café de Zlatograd en la arena y un empedrado sobre el que los tacones tienen su opinión.',
    address: 'Calle de la Herradura Veloz',
    tags: ['', 'cordero asado entero', 'empedrado'],
  },
  'pyasakat-e-za-kafeto': {
    name: 'Casa “La arena es para el café”',
    description:
      'Arcones viejos, paredes blancas y ventanas a la callejuela de los artesanos. El café de la mañana se hace despacio, a propósito.',
    address: 'Calle de la Arena Caliente',
    tags: ['', 'artesanía'],
  },
  'orfey-se-obarna-za-desert': {
    name: 'Mehana “Orfeo se volvió por el postre”',
    description:
      'Trucha, gachas de maíz y mermelada de arándanos antes o después de las cuevas. Aquí está permitido volverse.',
    address: 'Calle de Un Peldaño Atrás',
  },
  'na-prasti-kray-dyavola': {
    name: 'Casa “De puntillas junto al diablo”',
    description:
      'Habitaciones calientes al lado de la estrecha carretera del desfiladero. El diablo pasa de puntillas, porque al perro no le gusta.',
    address: 'Calle de la Curva Cerrada',
  },
  'gayda-na-dieta': {
    name: 'Mehana “La gaita a dieta”',
    description:
      'Alubias de Smilyan, crepes marudnik y kaba gaida los sábados por la noche. A dieta solo está la gaita.',
    address: 'Calle de la Joroba de Piedra',
    tags: ['', 'cocina del Ródope', 'gaita'],
  },
  'chan-pod-vazglavnitsata': {
    name: 'Casa rural “Un cencerro bajo la almohada”',
    description:
      'Casa antigua con sala de estar tradicional y mantas de lana. El cencerro suena una vez, justo cuando el desayuno está listo.',
    address: 'Calle de la Manta de Lana',
  },
  'konnikat-e-na-obyad': {
    name: 'Mehana “El jinete está comiendo”',
    description:
      'Cordero, tortitas y sombra al pie de las rocas. Por eso a veces parece que allá arriba no se mueve nadie.',
    address: 'Calle de la Pezuña de Piedra',
    tags: ['', 'tortitas'],
  },
  'lavat-spi-otdolu': {
    name: 'Hotel “El león duerme abajo”',
    description:
      'Camas llanas en un campo llano. A Madara y a Pliska se llega rápido; al desayuno, más rápido aún.',
    address: 'Calle de la Melena Tranquila',
  },
  'zlatnata-troha': {
    name: 'Restaurante “La miga de oro”',
    description:
      'Asado, legumbres y un pan del que no queda nada. La miga enmarcada de la pared es del primer día.',
    address: 'Calle del Pan Caliente',
  },
  'bukvata-polegna': {
    name: 'Casa “La letra se recostó”',
    description:
      'Las habitaciones se llaman Az, Buki y Vedi, como las primeras letras. En la última duermen los que han leído hasta tarde.',
    address: 'Calle del Alfabeto Blando',
  },
  'devetstotnoto-stapalo': {
    name: 'Fonda “El peldaño novecientos”',
    description:
      'Sopa de alubias, leche de búfala y un descanso merecido tras la subida. Los peldaños no entran en la cuenta.',
    address: 'Calle del Pan del Día',
    tags: ['', '', 'leche de búfala', 'grupos'],
  },
  'vyatar-po-pizhama': {
    name: 'Hotel “Viento en pijama”',
    description:
      'Habitaciones cuidadas cerca del paso. El viento pasa por la noche a comprobar que todas las ventanas están cerradas.',
    address: 'Calle de la Veleta que Cruje',
  },
  'pastarva-na-kolelo': {
    name: 'Fonda “La trucha en bicicleta”',
    description:
      'Cordero asado entero, trucha y dulce de cerezas blancas de camino al monasterio. La bicicleta está atada; la trucha, no.',
    address: 'Calle de la Castaña Dulce',
  },
  'kambanata-shepne': {
    name: 'Hotel “La campana susurra”',
    description:
      'Habitaciones tranquilas sobre el río. La campana de la mañana apenas se oye, lo justo para darte la vuelta.',
    address: 'Calle del Párpado Quieto',
  },
  'shnitselat-v-opera': {
    name: 'Restaurante “El escalope en la ópera”',
    description:
      'Escalope, tarta y manteles blancos para una ciudad que ha visto vapores de Viena. Los aplausos son para el cocinero.',
    address: 'Calle del Palco Dorado',
    tags: ['', 'cocina europea'],
  },
  'kafe-na-skalata': {
    name: 'Café “Café en la roca”',
    description:
      'Café recién hecho y pastel de manzana de camino a los monasterios rupestres. Las sillas son blandas; solo el nombre es de piedra.',
    address: 'Calle de la Celda Alta',
    tags: ['', 'pastel'],
  },
  'chaykata-ot-viena': {
    name: 'Hotel “La gaviota de Viena”',
    description:
      'Techos altos, habitaciones tranquilas y un paseo de cinco minutos hasta el río. La gaviota habla alemán, pero entiende también a los de Ruse.',
    address: 'Calle del Vapor Blanco',
  },
  'tikvata-s-tsilindar': {
    name: 'Restaurante “La calabaza con chistera”',
    description:
      'Hojaldre de calabaza, asado y pimientos rebozados. En octubre la calabaza se quita la chistera y se hace sopa.',
    address: 'Calle de la Oreja Amarilla',
    tags: ['', 'hojaldre de calabaza'],
  },
  'edin-san-nazaem': {
    name: 'Hotel “Un sueño prestado”',
    description:
      'Habitaciones cuidadas en una calle tranquila. El sueño se devuelve por la mañana, planchado y sin intereses.',
    address: 'Calle del Buen Préstamo',
  },
  'dyado-chaka-na-portata': {
    name: 'Fonda “El abuelo espera en la puerta”',
    description:
      'Gachas de maíz con queso, encurtidos y cuentos que empiezan con la primera copa. El final depende de los invitados.',
    address: 'Calle del Peral Torcido',
    tags: ['', '', 'encurtidos'],
  },
  'plevnikat-v-otpuska': {
    name: 'Casa “El pajar de vacaciones”',
    description:
      'Antes aquí dormía el heno, hoy duermen los huéspedes. Aún huele a verano, y hay tantas estrellas como en los cuentos.',
    address: 'Calle del Campo de Estrellas',
  },
  'vyatarat-vze-porachkata': {
    name: 'Mehana “El viento tomó nota”',
    description:
      'Asado, melocotones y vino al pie de las Piedras Azules. El viento toma nota del pedido y a veces lo confunde con el de otro.',
    address: 'Calle del Sombrero Volado',
  },
  'siniyat-kamak-harka': {
    name: 'Hotel “La piedra azul ronca”',
    description:
      'Ventanas al Balcán y postigos gruesos para las noches de viento. Si oyes roncar, la culpa es de la piedra.',
    address: 'Calle del Rincón Azul',
  },
  'kotelat-pod-varha': {
    name: 'Mehana “El caldero bajo el pico”',
    description:
      'Sopa de setas, gachas de maíz y un té que calienta hasta las orejas. Las raciones están calculadas para gente que ha bajado andando.',
    address: 'Calle del Cordón Mojado',
  },
  'snezhinka-nomer-sedem': {
    name: 'Hotel “Copo de nieve número siete”',
    description:
      'Pinos junto a la ventana, secadero de zapatos y desayuno desde las siete. Los otros seis copos siguen arriba.',
    address: 'Calle del Telesilla Callado',
  },
  'tretiyat-zavoy': {
    name: 'Mehana “La tercera curva”',
    description:
      'Parrilla, alubias y taburetes junto a la estufa. En las dos primeras curvas la gente aún cree que no tiene hambre.',
    address: 'Calle de la Tercera Curva',
  },
  'sanyat-e-na-vtoriya-etazh': {
    name: 'Hotel “El sueño está en el segundo piso”',
    description:
      'En el primero están la recepción y el desayuno; en el segundo, el silencio. No hay ascensor, pero los escalones son solo catorce.',
    address: 'Calle del Decimocuarto Escalón',
  },
  'leshoyadat-na-dieta': {
    name: 'Fonda “El buitre a dieta”',
    description:
      'Tomates del huerto, alubias y patatas fritas. El buitre del letrero solo pide ensalada y mira con pena.',
  },
  'binokalat-zaspa': {
    name: 'Casa “Los prismáticos se durmieron”',
    description:
      'Una terraza al río en la que se cuentan aves hasta el último té. Se prestan prismáticos; y paciencia, también.',
    address: 'Calle de la Pluma Callada',
    tags: ['', 'observación de aves'],
  },
  'manerkata-e-palna': {
    name: 'Fonda “La cantimplora está llena”',
    description:
      'Sopa, parrilla y sombra para todos los que van a la frontera o vuelven de ella. Se bebe agua, y al conductor, doble.',
    address: 'Calle de la Larga Marcha',
  },
  'otboy-v-deset': {
    name: 'Hotel “Silencio a las diez”',
    description:
      'Habitaciones limpias junto a la carretera de Sofía. La diana se toca solo para los que tienen avión.',
    address: 'Calle de la Sábana Planchada',
  },
  'sramezhliviyat-fontan': {
    name: 'Restaurante “La fuente tímida”',
    description:
      'Cerdo con puerros, patatas asadas y mesas junto a la plaza. La fuente solo salpica cuando nadie mira.',
    address: 'Calle de la Servilleta Seca',
  },
  'yazovirat-se-oglezhda': {
    name: 'Hotel “El embalse se mira”',
    description:
      'Habitaciones luminosas no lejos del agua. Por la mañana la montaña se ve dos veces; el desayuno, una.',
    address: 'Calle del Agua Lisa',
  },
  'chaynikat-nad-stolitsata': {
    name: 'Bistró “La tetera sobre la capital”',
    description:
      'Sopa de alubias, crepes y ventanas desde las que Sofía parece muy tranquila. El trineo de la puerta es de adorno.',
    address: 'Calle de la Estación de Arriba',
    tags: ['bistró'],
  },
  'katerichkata-kasier': {
    name: 'Salón de té “La ardilla cajera”',
    description:
      'Té de montaña, miel y nueces. El cambio se da a veces en avellanas, y aún no se ha quejado nadie.',
    address: 'Calle de la Avellana Escondida',
    tags: ['', '', 'junto al bosque'],
  },
  'spalen-chuval-luks': {
    name: 'Hotel “Saco de dormir de lujo”',
    description:
      'Habitaciones calientes en la falda de la montaña, con sitio para zapatos, esquís e historias. Los sacos están en el museo del pasillo.',
    address: 'Calle del Gorro de Lana',
  },
  'gaskata-s-chadar': {
    name: 'Fonda “La oca con paraguas”',
    description:
      'Sopa, pollo con arroz y pan casero. La oca lleva paraguas porque no se fía de la previsión.',
    address: 'Calle del Charco Seco',
  },
  'kaparo-za-san': {
    name: 'Hotel “Un sueño a cuenta”',
    description: 'Sencillo y limpio, a un paseo del museo. La señal se devuelve en buen humor.',
    address: 'Calle de la Moneda Callada',
  },
  'banitsata-profesor': {
    name: 'Restaurante “La banitsa catedrática”',
    description:
      'Doce clases de banitsa y cocina búlgara de hoy. No hay examen, pero la mayoría de los clientes se vuelve a presentar.',
    address: 'Calle de la Corteza Crujiente',
  },
  'tramvay-nomer-nikoy': {
    name: 'Café “Tranvía número Nadie”',
    description:
      'Café en un asiento de tranvía de verdad que no va a ninguna parte. La próxima parada es la tarta de queso.',
    address: 'Calle del Raíl Torcido',
  },
  'lavat-v-asansyora': {
    name: 'Hotel “El león en el ascensor”',
    description:
      'Cómodo hotel urbano a un paseo de la gran catedral. El león es de latón y solo pulsa el cuarto piso.',
    address: 'Calle de la Melena de Latón',
  },
  'ribata-kima': {
    name: 'Freiduría “El pez dice que sí”',
    description:
      'Carpa y trucha junto al embalse. El pez dice que sí a todas las propuestas de cena menos a una.',
    address: 'Calle del Agua Baja',
  },
  'prilivat-nyama-klyuch': {
    name: 'Casa “La marea no tiene llave”',
    description:
      'Habitaciones junto al embalse desde las que se ve el agua ir y venir. La llave está debajo de la maceta.',
    address: 'Calle del Umbral Mojado',
  },
  'mostat-se-chudi': {
    name: 'Fonda “El puente se pregunta”',
    description:
      'Alubias, hojaldre klin y ayran en un claro del bosque. El puente se pregunta adónde va tanto queso.',
    address: 'Calle de la Ceja de Piedra',
  },
  'kamakat-e-mek': {
    name: 'Casa “La piedra es blanda”',
    description:
      'Casa para gente que busca piedras antiguas de día y camas blandas de noche. La piedra de la almohada es de plumón.',
    address: 'Calle de la Roca Blanda',
  },
  'liliyata-yade-riba': {
    name: 'Restaurante “El nenúfar come pescado”',
    description:
      'Pescado, mejillones y mesas a la sombra entre el río y el mar. El nenúfar flota en la ensalada y es de rabanitos.',
    address: 'Calle de la Barca Verde',
  },
  'kamak-za-slantseto': {
    name: 'Hotel “Una piedra para el sol”',
    description:
      'Habitaciones amplias cerca de las dunas. El sol entra a una hora exacta, como lo ajustaron ya los tracios.',
    address: 'Calle de la Duna Caliente',
  },
  'lipata-darzhi-rechi': {
    name: 'Restaurante “El tilo da discursos”',
    description:
      'Asado, ensaladas y vino bajo los tilos. Los discursos solo son largos en junio, cuando florece el tilo.',
    address: 'Calle del Ángulo Recto',
    tags: ['', 'tilos'],
  },
  'lipsva-edno-parche': {
    name: 'Hotel “Falta una pieza”',
    description:
      'Hotel con un puzle en el vestíbulo al que siempre le falta una pieza. Quien la encuentra desayuna dos veces.',
    address: 'Calle de la Piedra Precisa',
  },
  'kilimat-ne-leti': {
    name: 'Mehana “La alfombra no vuela”',
    description:
      'Cordero asado entero, banitsa y mesas bajo alfombras de colores. La alfombra se queda en la pared, a pesar de los muchos ruegos.',
    address: 'Calle del Nudo Rojo',
  },
  'hilyada-i-edin-vazel': {
    name: 'Casa “Mil y un nudos”',
    description:
      'Habitaciones con alfombras tejidas a mano y una dueña que te enseñará el primer nudo. Los otros mil son deberes.',
    address: 'Calle del Hilo Largo',
    tags: ['', 'alfombras'],
  },
  'supata-puska-para': {
    name: 'Restaurante “La sopa echa humo”',
    description:
      'Sopas, setas y cordero asado para los que salen con hambre del agua termal. El vapor es de la olla.',
    address: 'Calle del Lago Caliente',
  },
  'mokra-kniga': {
    name: 'Hotel “El libro mojado”',
    description:
      'Piscina termal, pinar y una biblioteca con libros que aguantan las salpicaduras. El final siempre está un poco corrido.',
    address: 'Calle del Manantial y la Tumbona',
    tags: ['', '', 'piscina termal'],
  },
  'rozata-na-zakuska': {
    name: 'Pastelería “La rosa del desayuno”',
    description:
      'Mermelada de rosas, delicias turcas y bollos calientes. En mayo toda la calle huele como si a alguien se le hubiera derramado un perfume.',
    address: 'Calle de la Flor con Rocío',
    tags: ['', 'dulce de rosas', 'bollos'],
  },
  'kolesnitsata-na-smetka': {
    name: 'Fonda “El carro a cuenta”',
    description:
      'Cazuela de barro, parrilla y un jardín fresco bajo los plátanos. El carro está aparcado delante y no molesta a nadie.',
    address: 'Calle de los Dos Caballos',
  },
  'trakietsat-po-chehli': {
    name: 'Hotel “El tracio en zapatillas”',
    description:
      'Hotel tranquilo junto al parque del túmulo tracio. El único oro está en la yema del desayuno.',
    address: 'Calle del Oro Blando',
  },
  'trapezata-skartsa': {
    name: 'Fonda “La mesa cruje”',
    description:
      'Platos con y sin carne en una larga mesa de madera. Solo cruje cuando alguien se calla que quiere más.',
    address: 'Calle de la Madera Seca',
    tags: ['', '', '', 'pan casero'],
  },
  'vlakat-minava-nasan': {
    name: 'Casa “El tren pasa en sueños”',
    description:
      'Unas pocas habitaciones junto a la vía del desfiladero. Los trenes son pocos y se cuentan en vez de ovejas.',
    address: 'Calle de la Estación Tardía',
  },
  'ovcharyat-rimuva': {
    name: 'Mehana “El pastor rima”',
    description: 'Tortitas, kapama y canciones junto al hogar. Quien rime “oveja” recibe un yogur.',
    address: 'Calle del Alero de Madera',
    tags: ['', '', 'hogar de leña'],
  },
  'kepentsite-shepnat': {
    name: 'Casa “Los postigos susurran”',
    description:
      'Casa de madera con un patio enorme y bancos con cojines junto a la ventana. Por la noche los postigos se cuentan quién ha pasado.',
    address: 'Calle de la Madera que Susurra',
  },
};
