import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '9-1': {
    text: 'Las golondrinas se juntan en los cables como notas. Quien las lee conoce la canción del otoño.',
    cta: 'Elige un camino de otoño',
  },
  '9-2': {
    text: 'Zahari Stoyanov fue pastor antes de escribir el libro más vivo sobre el Levantamiento de Abril. Leía junto al rebaño.',
    cta: 'Visita su casa',
  },
  '9-3': {
    text: 'Bajo la calle principal de Plovdiv se esconde un estadio para unos treinta mil espectadores.',
    cta: 'Visita el estadio',
  },
  '9-4': {
    text: 'De las ciruelas salen tres cosas: dulce, ciruelas secas y rakia. El orden depende de quién las coja.',
    cta: 'Busca dónde comer bien',
  },
  '9-5': {
    text: '¿Sabías que en Plovdiv la casa de Hindliyan tiene una fuente de la que un día manaba agua de rosas?',
    cta: 'Visita la casa',
  },
  '9-6': {
    text: 'Tal día como hoy, en 1885, Plovdiv proclama la Unificación. Las dos Bulgarias son una en unas horas.',
    cta: 'Visita el casco antiguo',
  },
  '9-7': {
    text: 'Tal día como hoy, en 1964, abre cerca de Gabrovo Etar, el primer museo búlgaro al aire libre. Su molino sigue moliendo.',
    cta: 'Visita Etar',
  },
  '9-8': {
    text: 'Es la Natividad de la Virgen. Empieza el trajín de la uva, y en los monasterios amasan panes para todo el que venga.',
    cta: 'Elige un monasterio',
  },
  '9-9': {
    text: 'Kolyu Ficheto hacía columnas que giran. Si se paran, es que el edificio se ha movido.',
    cta: 'Visita su museo',
  },
  '9-10': {
    text: 'Las setas se cogen en cesta, no en bolsa: así caen las esporas y el año que viene vuelve a haber. Y solo si las conoces.',
    cta: 'Pasea por el bosque',
  },
  '9-11': {
    text: '¿Sabías que en Perperikon vivió gente durante milenios seguidos? Sus escalones brillan de tan gastados.',
    cta: 'Visita Perperikon',
  },
  '9-12': {
    text: 'La última noche antes de la escuela siempre es la más larga. Mañana y pasado aún se puede ir a alguna parte.',
    cta: 'Elige un sitio para el fin de semana',
  },
  '9-13': {
    text: 'En la iglesia de Sveta Nedelya, en Batak, las paredes se dejaron desnudas. Sus heridas se conservan.',
    cta: 'Visita la iglesia',
  },
  '9-14': {
    text: 'El día de la Santa Cruz empieza la vendimia y se recogen las serpientes. La primera cesta es para quien no se haya quejado.',
    cta: 'Descubre una tierra de vino',
  },
  '9-15': {
    text: 'Es el primer día de clase. Hace dos siglos se aprendía con cajas de arena y punteros, y el timbre era la voz del maestro.',
    cta: 'Visita el Museo de la Educación',
  },
  '9-16': {
    text: '¿Sabías que en Elena estudiaban los futuros maestros? A su escuela de 1843 la gente la llamó la fundición de maestros.',
    cta: 'Visita la fundición de maestros',
  },
  '9-17': {
    text: 'Hoy celebran su santo Fe, Esperanza, Caridad y su madre Sofía, y con ellas la capital, que lleva el nombre de una iglesia.',
    cta: 'Visita Santa Sofía',
  },
  '9-18': {
    text: 'El edificio más antiguo de Sofía está en un patio, entre un hotel y la Presidencia. La rotonda es del siglo IV.',
    cta: 'Visita la rotonda',
  },
  '9-19': {
    text: 'La calabaza madura despacio y espera al horno. El primer hojaldre de calabaza no suele llegar a la noche.',
  },
  '9-20': {
    text: '¿Sabías que el emperador Constantino decía “Sérdica es mi Roma”? Hoy por sus calles se anda debajo de la ciudad, al lado del metro.',
    cta: 'Visita Sérdica',
  },
  '9-21': {
    text: 'Las cabras del Ródope eligen su propio sendero. Si sigues el cencerro, llegarás al agua y a la sombra.',
    cta: 'Sigue el cencerro',
  },
  '9-22': {
    text: 'Tal día como hoy, en 1908, se lee en la iglesia de los Cuarenta Mártires el manifiesto de la independencia.',
    cta: 'Visita el templo',
  },
  '9-23': {
    text: 'El otoño llega a partes iguales: tanta luz como oscuridad. Las hayas del Balcán son las primeras en enterarse.',
  },
  '9-24': {
    text: 'En Filipópolis un ciudadano rico se hizo un suelo con la imagen de Irene, la diosa de la paz.',
    cta: 'Visita la casa de Irene',
  },
  '9-25': {
    text: 'Las nueces caen solas, pero los niños siempre ayudan. Los dedos negros son señal de un día bien aprovechado.',
    cta: 'Elige un patio antiguo',
  },
  '9-26': {
    text: '¿Sabías que en el Danubio, en Belene, los romanos cobraban aduana? El fuerte de Dimum guardaba el río y el tesoro.',
    cta: 'Visita Dimum',
  },
  '9-27': {
    text: 'Hoy es el Día del Turismo. Felicidades: eres de esas personas por las que existe.',
    cta: 'Elige el próximo sitio',
  },
  '9-28': {
    text: 'Las campanas de la iglesia de Shipka se fundieron también con casquillos recogidos en el campo de batalla.',
  },
  '9-29': {
    text: 'El pintor Vladimir Dimitrov – el Maestro regalaba sus cuadros. Para pan y techo le bastaba con poco.',
    cta: 'Mira sus cuadros',
  },
  '9-30': {
    text: 'Pimientos, tomates, berenjenas: en septiembre toda Bulgaria huele a “chushkopek”, el asador de pimientos. Esa palabra no la tiene otro diccionario.',
  },
};
