import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '11-1': {
    text: 'Es el día de quienes despertaron al pueblo. En 1762 el monje Paisio terminó un librito y despertó a una nación entera.',
    cta: 'Conoce a Paisio',
  },
  '11-2': {
    text: 'Neófito de Rila compuso la primera gramática búlgara para la escuela. Nació en Bansko.',
    cta: 'Visita su casa',
  },
  '11-3': {
    text: 'El chucrut se mete en el barril en noviembre. El secreto está en la sal y en la paciencia.',
    cta: 'Busca dónde comer bien',
  },
  '11-4': {
    text: '¿Sabías que en Madara, bajo el Jinete, hay una cueva en la que los tracios veneraban a las ninfas?',
    cta: 'Visita Madara',
  },
  '11-5': {
    text: 'El viento del Danubio tiene nombre: koshava. Cuando sopla, los pescadores toman té y esperan.',
    cta: 'Descubre un sitio junto al Danubio',
  },
  '11-6': {
    text: 'En la sinagoga de Sofía cuelga una lámpara de unas dos toneladas. Debajo se habla bajito.',
    cta: 'Visita la sinagoga',
  },
  '11-7': {
    text: 'Noviembre es tiempo de museos: hace calor, hay silencio y nadie tiene prisa. Hasta el vigilante cuenta cosas.',
    cta: 'Elige un museo',
  },
  '11-8': {
    text: 'Es el día del Arcángel Miguel. En Arbanasi su iglesia espera a todos los que se llaman Miguel, Rangel y Gabriel.',
    cta: 'Visita la iglesia',
  },
  '11-9': {
    text: 'Tal día como hoy, en 1880, nace en Zheravna Yordan Yóvkov. En un cuento suyo una muchacha enferma busca una golondrina blanca.',
    cta: 'Visita Zheravna',
  },
  '11-10': {
    text: 'Tal día como hoy, en 1444, cae cerca de Varna el rey Vladislao, de veinte años. La historia lo llamó “el de Varna”.',
    cta: 'Visita el parque museo',
  },
  '11-11': {
    text: 'Empiezan los días del lobo. No se cose y se atan las tijeras, para que también la boca del lobo siga cerrada.',
    cta: 'Sal sin miedo',
  },
  '11-12': {
    text: '¿Sabías que en Karlovo se guarda un mechón del pelo de Levski? Se lo cortó cuando colgó los hábitos.',
    cta: 'Visita el museo',
  },
  '11-13': {
    text: 'Los mapas antiguos llamaban Hemo al Balcán. El rey Hemo, cuenta un mito, se llamó a sí mismo dios y se volvió montaña.',
    cta: 'Pon rumbo al Balcán',
  },
  '11-14': {
    text: 'El maestro Velyan pintó su casa de Bansko con pájaros y ciudades. Dicen que lo hizo por amor.',
    cta: 'Visita la casa',
  },
  '11-15': {
    text: 'Empieza el ayuno y la mesa se pone verde: alubias, hojas rellenas de arroz, calabaza. Nadie está triste.',
  },
  '11-16': {
    text: '¿Sabías que Bulgaria tiene diez lugares en la lista de la UNESCO? Entre ellos hay montañas y bosques enteros.',
    cta: 'Elige un sitio de fama mundial',
  },
  '11-17': {
    text: 'En la casa museo del viejo Sliven la gente dormía en un cuarto sin camas. Las mantas se recogían por la mañana.',
  },
  '11-18': {
    text: 'El aullido del lobo se oye a kilómetros, pero al lobo se lo oye pocas veces. La mayoría de las noches aúllan las chimeneas.',
    cta: 'Elige un paseo de invierno',
  },
  '11-19': {
    text: 'Tal día como hoy, en 1885, acaba la batalla de Slivnitsa. La llaman la victoria de los capitanes sobre los generales.',
    cta: 'Visita el monumento',
  },
  '11-20': {
    text: '¿Sabías que el viejo Vidin descansa entre sus propias murallas? Sus puertas miran también al Danubio.',
    cta: 'Visita el museo de Vidin',
  },
  '11-21': {
    text: 'Tal día como hoy, en 1912, el torpedero “Drazki” torpedea el crucero “Hamidiye”. Hoy está en tierra, en Varna.',
    cta: 'Visita el “Drazki”',
  },
  '11-22': {
    text: 'La hiedra florece en otoño. Para las abejas es la última pastelería abierta.',
    cta: 'Encuentra un muro viejo',
  },
  '11-23': {
    text: '¿Sabías que la kaba gaida del Ródope es más grave que su prima escocesa? Le bastan una voz y un valle.',
    cta: 'Visita Smolyan',
  },
  '11-24': {
    text: 'El día de Santa Catalina las madres amasan pan con miel por la salud de los niños. Se da un trozo hasta a un desconocido.',
  },
  '11-25': {
    text: 'Hoy es san Clemente de Ohrid. Formó a miles de alumnos, y la Universidad de Sofía lleva su nombre.',
    cta: 'Conoce a san Clemente',
  },
  '11-26': {
    text: 'En la colina de Trapezitsa, al otro lado del río desde Tsarevets, hubo unas veinte iglesias.',
    cta: 'Visita Trapezitsa',
  },
  '11-27': {
    text: 'La estufa crepita, llueve y nadie quiere salir. Justo entonces la montaña está más tranquila que nunca.',
    cta: 'Elige un refugio',
  },
  '11-28': {
    text: '¿Sabías que en el viejo Plovdiv la gente sigue pasando por una puerta medieval? Se llama Hisar Kapia.',
    cta: 'Visita el casco antiguo',
  },
  '11-29': {
    text: 'El oso engorda, el erizo ya duerme y la ardilla hace cuentas. El invierno no espera a nadie.',
    cta: 'Pasea por el bosque',
  },
  '11-30': {
    text: 'El día de San Andrés se cuecen trigo y maíz para el oso. Se echa un puñado a la chimenea: “¡Toma, osito!”.',
    cta: 'Sal con valor',
  },
};
