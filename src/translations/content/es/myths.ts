import type { NamesOf } from '../names';

export const myths: NamesOf<'myths'> = {
  places: {
    'nos-kaliakra': {
      region: 'Dobruja',
      descriptionBg: 'El cabo donde cuarenta doncellas eligieron el mar.',
    },
    begliktash: {
      region: 'Strandzha',
      descriptionBg: 'Un reloj de piedra de los tracios en el bosque, junto al mar.',
    },
    'dyavolsko-garlo': {
      descriptionBg: 'La cueva por la que Orfeo bajó al inframundo.',
    },
    perperikon: {
      descriptionBg: 'La ciudad de roca donde el fuego predecía el destino de los reyes.',
    },
    belinatash: {
      descriptionBg: 'Una meseta rocosa con hoyos redondos que miran a las estrellas.',
    },
    'pobiti-kamani': {
      descriptionBg: 'Un bosque de columnas de piedra que ninguna mano humana ha levantado.',
    },
    'karadzhov-kamak': {
      descriptionBg: 'Una roca colgada sobre el abismo y la leyenda de un tesoro.',
    },
    'tsarevets-taen': {
      descriptionBg: 'Bajo la colina de los zares aún vaga el fantasma de un boyardo.',
    },
    'rupite-vanga': {
      descriptionBg: 'Aguas termales en el cráter de un volcán dormido hace mucho.',
    },
    'madara-portal': {
      descriptionBg: 'Un jinete de piedra guarda una roca con una puerta sin llave.',
    },
    'pliska-proklyatie': {
      descriptionBg: 'La vieja capital que se vengó de quien la incendió.',
    },
    'sedemte-rilski-ezera': {
      descriptionBg: 'Las lágrimas de una giganta enamorada, reunidas en siete lagos.',
    },
    'rila-manastir-chudesa': {
      descriptionBg: 'Un monasterio junto al que hasta los espíritus del bosque pisan sin ruido.',
    },
    'belogradchik-skali': {
      descriptionBg: 'Rocas en las que se distinguen una monja, un jinete y un oso.',
    },
    'shiroka-laka': {
      descriptionBg: 'Un pueblo de gaitas y kukeri que las yudas evitaban.',
    },
    'sozopol-apolionia': {
      descriptionBg: 'Una ciudad antigua donde clavaban a los muertos con hierro.',
    },
    'nesebar-potanali': {
      descriptionBg: 'Parte de la ciudad vieja duerme bajo el agua con sus calles.',
    },
    bolata: {
      descriptionBg: 'Una bahía roja donde los pescadores veían una serpiente marina.',
    },
    'etara-legendi': {
      descriptionBg: 'Viejos molinos de agua donde un talasam molía al caer la noche.',
    },
    'troyanski-manastir': {
      descriptionBg: 'Un monasterio con un icono milagroso que eligió su propia casa.',
    },
    'baba-vida-legenda': {
      descriptionBg: 'La fortaleza de una boyarda que prefirió su pueblo a la boda.',
    },
    uzana: {
      descriptionBg: 'Un prado en el corazón de Bulgaria por el que se pelean los vientos.',
    },
    buzludzha: {
      descriptionBg: 'Una cumbre sobre la que las halas luchan con nubes negras.',
    },
    'shipka-duhove': {
      descriptionBg: 'En la niebla del paso aún se oye el eco de la batalla.',
    },
    tatul: {
      descriptionBg: 'Una tumba en lo alto de una roca que llaman la tumba de Orfeo.',
    },
    'saeva-dupka': {
      descriptionBg: 'Una cueva donde dos hermanos se escondieron de sus perseguidores.',
    },
    'krepost-cherven': {
      descriptionBg: 'Una ciudad muerta sobre la roca, con una torre que sigue de guardia.',
    },
    'rayskoto-praskalo': {
      descriptionBg: 'Una cascada que cae de las rocas como agua del cielo.',
    },
    'gluhite-kamani': {
      descriptionBg: 'Rocas con nichos para las almas, de las que el eco no vuelve.',
    },
    'kromleh-dolni-glavanak': {
      descriptionBg: 'Un círculo de piedra donde los antiguos recibían al sol.',
    },
    vratsata: {
      descriptionBg: 'Una puerta de roca que un dragón abrió de un solo golpe.',
    },
    'krushunski-vodopadi': {
      descriptionBg: 'Terrazas blancas y pozas verdes donde se bañan las samodivas.',
    },
    'vihren-duh': {
      descriptionBg: 'Una cumbre de mármol donde vivía Perun, el señor del trueno.',
    },
    'magura-peshtera': {
      descriptionBg: 'Cazadores y bailarinas pintados hace miles de años.',
    },
    prohodna: {
      descriptionBg: 'Dos ojos en la bóveda de la cueva que te miran de frente.',
    },
    trapezitsa: {
      descriptionBg: 'Una colina de boyardos cuyas sombras aún se sientan a la mesa.',
    },
    'patriarshia-tarnovo': {
      descriptionBg: 'De aquí salió el último patriarca camino del exilio.',
    },
    'asenova-krepost': {
      descriptionBg: 'Una fortaleza al borde de la roca, guardada por un viejo talasam.',
    },
    ovech: {
      descriptionBg: 'Un barco de roca con un pozo tan hondo como su leyenda.',
    },
    peristera: {
      descriptionBg: 'La fortaleza de las palomas, bajo la que relinchaba Sharkolia.',
    },
    'kamenata-svatba': {
      descriptionBg: 'Un cortejo de boda convertido en piedra a medio camino por una mirada.',
    },
    'kamenite-gabi': {
      descriptionBg: 'Cuatro setas de piedra, lo que queda de cuatro hermanas.',
    },
    ropotamo: {
      descriptionBg: 'Un río con nenúfares sobre el que vela un león de piedra.',
    },
    'maslen-nos': {
      descriptionBg: 'Un cabo donde naufragaban barcos cargados de aceite.',
    },
    tyulenovo: {
      descriptionBg: 'Cuevas en la roca donde focas y yudas compartían la orilla.',
    },
    'aladja-manastir': {
      descriptionBg: 'Celdas en la roca y un monje que aún guarda el bosque.',
    },
    'melnishki-piramidi': {
      descriptionBg: 'Torres de arena que parecen una ciudad para dragones.',
    },
    'stobski-piramidi': {
      descriptionBg: 'Un cortejo de boda de tierra, inmóvil bajo sus gorros de piedra.',
    },
    'chudnite-mostove': {
      descriptionBg: 'Arcos de mármol bajo los que desapareció un dragón.',
    },
    'orfeevi-skali': {
      descriptionBg: 'Rocas desde las que Orfeo cantaba a toda la montaña.',
    },
    'kaleto-mezdra': {
      descriptionBg: 'Una fortaleza de muchos pueblos en la que quedó un solo guardián.',
    },
    'bozhiya-most': {
      descriptionBg: 'Un puente de roca que ningún maestro de obra ha construido.',
    },
  },
  creatures: {
    zmey: {
      nameBg: 'Zmey (dragón)',
    },
    lamya: {
      nameBg: 'Lamia',
    },
    samodiva: {
      nameBg: 'Samodiva (ninfa del bosque)',
    },
    karakondjul: {
      nameBg: 'Karakondjul',
    },
    talasam: {
      nameBg: 'Talasam (espectro)',
    },
    vampir: {
      nameBg: 'Vampiro (obur)',
    },
    yuda: {
      nameBg: 'Yuda',
    },
    'sura-lamia': {
      nameBg: 'Lamia gris',
    },
    zmeyitsa: {
      nameBg: 'Dragona',
    },
    hala: {
      nameBg: 'Hala (bestia de las tormentas)',
    },
    bolyarin: {
      nameBg: 'Espíritu del boyardo',
    },
    hades: {
      nameBg: 'Hades',
    },
    'cherniq-starec': {
      nameBg: 'El anciano de negro',
    },
    nav: {
      nameBg: 'Nav (alma en pena)',
    },
  },
  items: {
    'lirata-na-orfey': {
      nameBg: 'La lira de Orfeo',
    },
    'mechut-na-krali-marko': {
      nameBg: 'La maza de Krali Marko',
    },
    'amulet-madarski-konnik': {
      nameBg: 'El amuleto del Jinete de Madara',
    },
    'chesankov-nozhche': {
      nameBg: 'Cuchillito untado de ajo',
    },
    'oganyat-na-perperikon': {
      nameBg: 'El fuego de Perperikon',
    },
    'samodivska-riza': {
      nameBg: 'Camisa de samodiva',
    },
    'zhiva-voda': {
      nameBg: 'Agua viva',
    },
    'martva-voda': {
      nameBg: 'Agua muerta',
    },
    'vampirski-kol': {
      nameBg: 'Estaca para vampiros',
    },
    'yudino-ogledalo': {
      nameBg: 'Espejo de la yuda',
    },
    'zduhachov-poyas': {
      nameBg: 'Cinturón del zduhach',
    },
    'navyashka-lyulka': {
      nameBg: 'Cuna del nav',
    },
  },
  cards: {
    'myth-evridika': {
      name: 'Eurídice',
    },
    'myth-dionysus': {
      name: 'Dioniso',
    },
    'myth-krali-marko': {
      name: 'Krali Marko',
    },
    'myth-hitar-petar': {
      name: 'Hitar Petar',
    },
    'myth-nastardin': {
      name: 'Nasreddin Hodja',
    },
  },
  figures: {
    'narodni-prikazki': 'Cuentos populares',
  },
};
