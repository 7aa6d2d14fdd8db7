import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Siete siglos de kanes y zares: de los primeros terraplenes de Pliska a la última corte junto al Danubio.',
  outcome: 'Desbloquea “Título Real”',
  stages: [
    {
      title: 'Pliska — la primera capital',
      subtitle: '681 — el kan Asparuh',
      description:
        'Aquí no hay nada entre tú y el horizonte. Es justo lo que gusta a los jinetes de Asparuh: un sitio desde el que se ve quién viene. Después la madera se vuelve piedra, el campamento, capital, y la llanura, Estado.',
      keyFacts: [
        'En 681 Bizancio reconoce el nuevo Estado con un tratado',
        'El terraplén exterior rodea más de veinte kilómetros cuadrados',
        'El palacio tiene baños y pasadizos subterráneos',
        'Pliska es capital hasta 893',
      ],
      interactiveIdeas: ['AR: Pliska con todas sus murallas', 'Cruza el pasadizo secreto'],
    },
    {
      title: 'Pliska — la Gran Basílica',
      subtitle: 'Casi cien metros de largo',
      description:
        'El príncipe Boris bautiza a su pueblo y le construye un templo como no hay otro alrededor. La Gran Basílica mide noventa y nueve metros de largo, y quien entraba en ella seguramente olvidaba lo que iba a decir.',
      keyFacts: [
        'Se construye en la segunda mitad del siglo IX',
        'A su lado estaba el palacio del arzobispo',
        'Debajo se han descubierto huellas de un edificio más antiguo',
        'Parte de los muros está reconstruida',
      ],
      interactiveIdeas: ['3D: la basílica del suelo al tejado'],
    },
    {
      title: 'El Jinete de Madara',
      subtitle: 'A veintitrés metros del suelo',
      description:
        'Un jinete, un león y un perro caminan por el acantilado desde hace unos mil trescientos años. A su alrededor están grabadas en griego las palabras de los soberanos búlgaros: el archivo de piedra de un Estado joven.',
      keyFacts: [
        'El acantilado mide unos cien metros de alto',
        'Las inscripciones mencionan al kan Tervel',
        'Está en la lista de la UNESCO desde 1979',
        'No hay otro relieve rupestre así en la Europa altomedieval',
      ],
      interactiveIdeas: ['Lee las inscripciones de cerca', 'El jinete cobra vida'],
    },
    {
      title: 'Madara — complejo museo',
      description:
        'Al pie del jinete hay toda una ciudad sagrada: un palacio, un templo pagano y más tarde otro cristiano. Aquí apareció una inscripción en la que Omurtag hace un sacrificio al dios Tangra. La inscripción está en griego, pero la fe es de pura estepa.',
      keyFacts: [
        'Omurtag gobierna de 814 a 831',
        'Firma con Bizancio una paz de treinta años',
        'La Gran Cueva es santuario ya con los tracios',
        'Por su acústica se dan hoy conciertos en ella',
      ],
      interactiveIdeas: ['La inscripción de Omurtag en 3D'],
    },
    {
      title: 'Veliki Preslav — la capital',
      subtitle: 'El siglo de oro de Simeón',
      description:
        'Simeón traslada la capital y durante años adorna la ciudad nueva con mármol y cerámica pintada. Por las calles los hombres de letras discuten en búlgaro qué palabra es la más exacta, y escriben libros que después lee todo el mundo eslavo.',
      keyFacts: [
        'Preslav es capital desde 893',
        'El icono de san Teodoro está montado con azulejos de cerámica',
        'El tesoro de oro de Preslav se descubre en 1978',
        'La ciudad interior tiene su propia muralla',
      ],
      interactiveIdeas: ['AR: la sala del trono de Simeón', 'Monta el icono de cerámica'],
    },
    {
      title: 'Veliki Preslav — la Iglesia Redonda',
      subtitle: 'El templo de la cúpula dorada',
      description:
        'Redonda, con doce nichos y un mármol que juega con el sol: la Iglesia Dorada es pequeña, pero deslumbra. Un escritor medieval la menciona de pasada, y gracias a él sabemos casi con exactitud cuándo se construyó.',
      keyFacts: [
        'Se levanta a principios del siglo X',
        'La llaman también la Iglesia de Simeón',
        'Las columnas y parte de los muros vuelven a estar en pie',
      ],
      interactiveIdeas: ['Mira la cúpula que falta'],
    },
    {
      title: 'Tsarevets — el Segundo Imperio',
      subtitle: 'Los hermanos Asen y Pedro',
      description:
        'En 1185 dos hermanos anuncian que san Demetrio ha dejado Salónica y ha venido con los búlgaros. El pueblo los cree y se alza, y Tarnovo es capital durante más de doscientos años.',
      keyFacts: [
        'El levantamiento se proclama en la iglesia de San Demetrio',
        'Kaloyan, el tercer hermano, vence a los cruzados en 1205',
        'Con Iván Asen II el imperio llega a tres mares',
        'El palacio de los zares está en el centro de la colina',
      ],
      interactiveIdeas: ['AR: una recepción del zar en Tsarevets', 'Test: ¿qué zar de los Asen eres tú?'],
    },
    {
      title: 'Arbanasi — residencias de boyardos',
      subtitle: 'La colina de los boyardos',
      description:
        'La tradición dice que aquí estaban las casas de verano de los boyardos del zar. Las casas que verás son posteriores, pero el espíritu es el mismo: muro alto, portón pesado y, detrás, una vida a lo grande.',
      keyFacts: ['La casa de Konstantsaliev es un museo de la vida de antes'],
      interactiveIdeas: ['Abre el pesado portón'],
    },
    {
      title: 'Veliko Tarnovo — Museo Regional de Historia',
      subtitle: 'La memoria de Tarnovgrad',
      description:
        'Un sello, un anillo, una moneda con la efigie del zar: a veces es todo lo que queda de un reinado. El museo los reúne para que cuentes a los zares no por fechas, sino por las cosas que tuvieron en la mano.',
      keyFacts: [
        'Las monedas medievales se acuñaron en la propia Tarnovo',
        'Hay también hallazgos de Trapezitsa, la segunda colina fortificada',
      ],
      interactiveIdeas: ['Acuña tu propia moneda'],
    },
    {
      title: 'Kaliakra — la fortaleza de la costa',
      subtitle: 'El cabo de los déspotas',
      description:
        'Mientras en Tarnovo reinan los Shishman, Dobruja tiene su propio señor y su propia flota. Balik, Dobrotitsa e Ivanko dominan Kaliakra y se enfrentan a Tarnovo, Constantinopla y Génova, a veces a todos a la vez.',
      keyFacts: [
        'Dobruja lleva el nombre del déspota Dobrotitsa',
        'La fortaleza tiene tres líneas de murallas',
        'Ivanko firma un tratado con Génova en 1387',
      ],
      interactiveIdeas: ['Sube al barco de Dobrotitsa'],
    },
    {
      title: 'La fortaleza de Cherven',
      subtitle: 'La ciudad de piedra sobre el Cherni Lom',
      description:
        'Cherven es una de las ciudades más importantes en las tierras del norte del reino de Tarnovo. Por sus calles empinadas apenas se cruzan dos carros, pero cada barrio tiene su iglesia.',
      keyFacts: [
        'Se han descubierto más de diez iglesias',
        'La torre mide unos doce metros',
        'Junto al río trabajan herreros y alfareros',
        'La ciudad vive su mejor época en el siglo XIV',
      ],
      interactiveIdeas: ['3D: la torre de Cherven por dentro'],
    },
    {
      title: 'Baba Vida — la última fortaleza',
      subtitle: '1396 — el zar Iván Sratsimir',
      description:
        'Tarnovo ya ha caído, y en Vidin hay todavía un zar búlgaro. En 1396 Iván Sratsimir abre las puertas a los cruzados. Ellos pierden la batalla de Nikopol, y con ellos se va también el último trono.',
      keyFacts: [
        'Iván Sratsimir es hijo del zar Iván Alejandro',
        'Acuña monedas propias con su efigie',
        'Muere prisionero, lejos de Vidin',
        'El nombre medieval de Vidin es Bdin',
      ],
      interactiveIdeas: ['La última noche del reino de Vidin', 'Final: “Título Real”'],
    },
  ],
};
