import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '10-1': {
    text: 'Es la fiesta del Manto de la Virgen. En las montañas puede haber ya nieve, por eso decían los viejos: “La tierra también se cubre”.',
    cta: 'Elige la próxima parada',
  },
  '10-2': {
    text: '¿Sabías que en el Museo Etnográfico de Plovdiv la casa es tan interesante como la colección? Su techo es todo un cielo tallado.',
    cta: 'Visita el museo',
  },
  '10-3': {
    text: 'El arrendajo esconde bellotas para el invierno y olvida la mitad. Así planta él solo un robledal.',
    cta: 'Pasea por el bosque',
  },
  '10-4': {
    text: 'Los diablos de las pinturas del monasterio de Rila son a cuál más gracioso. Los pintores no se andaban con rodeos con los hechiceros.',
    cta: 'Mira las pinturas',
  },
  '10-5': {
    text: 'El maestro tiene fiesta y la clase tiene un plan: una excursión. La mejor lección es aquella a la que se llega a pie.',
    cta: 'Elige una excursión',
  },
  '10-6': {
    text: 'Tal día como hoy, en 1014, muere el zar Samuel. Dicen que su corazón no soportó ver cegado a su ejército.',
    cta: 'Conoce al zar Samuel',
  },
  '10-7': {
    text: '¿Sabías que los mineros del Ródope encuentran cristales más grandes que una fiambrera? Smolyan los enseña.',
    cta: 'Mira los cristales',
  },
  '10-8': {
    text: 'La boza se bebe con banitsa, y la banitsa se come con boza. Qué va primero no lo sabe nadie.',
    cta: 'Busca dónde comer bien',
  },
  '10-9': {
    text: 'La iglesia de Dobarsko guarda una imagen que algunos han comparado con un hombre en un cohete.',
    cta: 'Visita la iglesia',
  },
  '10-10': {
    text: 'La niebla de otoño llena los valles como leche. Quien sube sale al sol.',
    cta: 'Elige una cumbre',
  },
  '10-11': {
    text: '¿Sabías que en Preslav hacían iconos de cerámica? Uno está montado con veinte azulejos.',
    cta: 'Visita Preslav',
  },
  '10-12': {
    text: 'A la gaita no le gusta la lluvia: la piel se le afloja. Por eso el gaitero la lleva bajo el capote.',
    cta: 'Escucha el Ródope',
  },
  '10-13': {
    text: 'En la cueva de Bacho Kiro se han descubierto huellas de algunos de los primeros humanos modernos de Europa.',
    cta: 'Visita la cueva',
  },
  '10-14': {
    text: 'Es Santa Petka. La santa guarda la casa y a las mujeres, y hoy los dedos no tocan la aguja.',
    cta: 'Descubre una iglesia antigua',
  },
  '10-15': {
    text: '¿Sabías que en 1876 unos doscientos insurrectos defienden el monasterio de Dryanovo nueve días contra miles?',
    cta: 'Visita el monasterio',
  },
  '10-16': {
    text: 'Hoy es la fiesta de la aviación búlgara: en 1912 unos búlgaros sobrevuelan Adrianópolis en uno de los primeros vuelos de guerra.',
    cta: 'Elige un sitio alto',
  },
  '10-17': {
    text: 'Los membrillos se ponen encima del armario para que huelan las chaquetas. Para Navidad el armario ya es un huerto.',
    cta: 'Visita una casa del Renacimiento nacional',
  },
  '10-18': {
    text: 'En 1801 solo quedaron unas pocas casas de Teteven. La gente volvió y lo levantó de nuevo.',
    cta: 'Visita el museo de Teteven',
  },
  '10-19': {
    text: 'Hoy es san Juan de Rila, patrón de Bulgaria. Dicen que devolvió el oro del zar Pedro y se quedó la fruta.',
    cta: 'Visita el monasterio de Rila',
  },
  '10-20': {
    text: '¿Sabías que en Sandanski hubo una ciudad episcopal con todo un barrio de iglesias? Los suelos siguen en su sitio.',
    cta: 'Visita la basílica',
  },
  '10-21': {
    text: 'Tal día como hoy, en 1867, muere Georgi Rakovski. Antes de él los haiducos eran muchos; después de él fueron una partida.',
    cta: 'Conoce a Rakovski',
  },
  '10-22': {
    text: 'Las hojas de las hayas caen en cuanto hiela por la noche. El fin de semana más dorado es uno y no se repite.',
    cta: 'Sal ahora mismo',
  },
  '10-23': {
    text: 'La fortaleza de Tsepina dominaba media montaña. El déspota Slav se sentía allí como un zar.',
    cta: 'Visita Tsepina',
  },
  '10-24': {
    text: 'Las castañas del Belasitsa caen solas y son dulces. Su fiesta huele a asado y a humo.',
    cta: 'Visita la Fortaleza de Samuel',
  },
  '10-25': {
    text: '¿Sabías que Toma Vishanov, de Bansko, se fue hasta Viena a aprender a pintar? Después su familia pintó media comarca.',
    cta: 'Mira los iconos',
  },
  '10-26': {
    text: 'El día de San Demetrio de 1185, Asen y Pedro se alzan en Tarnovo. Empieza el invierno, y el imperio también.',
    cta: 'Conoce a los hermanos',
  },
  '10-27': {
    text: 'El Día de los Ratones no se abren arcones y de ellos no se habla. Si no, venían a ver quién los mencionaba.',
    cta: 'Descubre una casa antigua',
  },
  '10-28': {
    text: 'En la fortaleza de Ovech se entra por un puente de unos ciento cincuenta metros. Debajo hay un precipicio.',
    cta: 'Visita Ovech',
  },
  '10-29': {
    text: 'Cuando el reloj vuelve atrás, las noches son buenas para los cuentos. También a la lamia le gustan los días cortos.',
    cta: 'Encuentra un sitio de cuento',
  },
  '10-30': {
    text: '¿Sabías que el autor de “La cartilla del pez” se hizo después médico? Petar Beron la escribió a los veintitantos.',
    cta: 'Visita el Museo de la Educación',
  },
  '10-31': {
    text: 'Mañana es el día de quienes despertaron al pueblo. Esta noche es buena para un libro que nadie te haya mandado aún.',
    cta: 'Elige un sitio con historia',
  },
};
