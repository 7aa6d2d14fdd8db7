import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '12-1': {
    text: 'Diciembre entra con los cantores de Navidad, que aún ensayan. Hay una canción para cada uno de la casa, hasta para el bebé.',
    cta: 'Elige un sitio de invierno',
  },
  '12-2': {
    text: 'La cueva Snezhanka lleva el nombre de un cuento. Una figura blanca de dentro parece la propia Blancanieves.',
    cta: 'Visita Snezhanka',
  },
  '12-3': {
    text: 'Los encurtidos se abren en las fiestas y cuando apetece. Apetece todos los días.',
    cta: 'Busca dónde comer bien',
  },
  '12-4': {
    text: 'El día de Santa Bárbara las muchachas iban de casa en casa cantando por la salud. Por eso se llama también la Navidad de las mujeres.',
    cta: 'Descubre una iglesia antigua',
  },
  '12-5': {
    text: '“Bárbara cuece, Sabas amasa, Nicolás convida”. Mañana en la mesa habrá carpa.',
    cta: 'Prepara la fiesta',
  },
  '12-6': {
    text: 'Es San Nicolás, la fiesta de los marineros y del pescado. Una escama de la carpa se guarda en el monedero para la suerte.',
    cta: 'Visita el Museo Naval',
  },
  '12-7': {
    text: 'Tal día como hoy, en 1909, nace en Bansko Nikola Vaptsarov: fogonero, técnico y poeta de la fe en el ser humano.',
    cta: 'Visita su casa',
  },
  '12-8': {
    text: 'Los estudiantes están de fiesta y esta noche no estudia nadie. La primera universidad búlgara arranca en 1888 con unas decenas de jóvenes.',
    cta: 'Elige una ciudad universitaria',
  },
  '12-9': {
    text: '¿Sabías que en Panagyurishte apareció un tesoro tracio de oro puro? Lo encuentran tres hermanos.',
    cta: 'Visita el museo',
  },
  '12-10': {
    text: 'Tal día como hoy, en 1877, Pleven se rinde tras cinco meses de asedio. Cien años después abre el Panorama.',
    cta: 'Visita el Panorama',
  },
  '12-11': {
    text: 'Los copos de nieve tienen seis puntas; los bordados, ocho. Las abuelas no esperaban a que se derritieran.',
    cta: 'Descubre un museo con bordados',
  },
  '12-12': {
    text: 'Hoy es San Espiridón, la fiesta de los artesanos. En Troyan aún gira el torno del alfarero.',
    cta: 'Descubre los oficios',
  },
  '12-13': {
    text: 'Bajo la nieve de Pamporovo la hierba sigue verde. La nieve es su manta más caliente.',
    cta: 'Visita el pico Snezhanka',
  },
  '12-14': {
    text: 'Martenitsa, vara de Año Nuevo, máscara de kuker: los búlgaros reciben cada estación con algo hecho a mano.',
    cta: 'Elige un sitio de artesanos',
  },
  '12-15': {
    text: '¿Sabías que la iglesia de Preslav llamada la Dorada brillaba por dentro con mosaicos y mármol?',
    cta: 'Visita la Iglesia Dorada',
  },
  '12-16': {
    text: 'La cascada Skaklya, en Vratsa, helada, es una pared de hielo. Los escaladores la esperan todo el año.',
    cta: 'Visita Skaklya',
  },
  '12-17': {
    text: 'El fuego de Navidad arde con el badnik: un grueso tronco de roble que entra en casa como un invitado. Si se apagaba, no traía nada bueno.',
    cta: 'Visita una casa del Renacimiento nacional',
  },
  '12-18': {
    text: 'Las Pirámides de Stob llevan sombreros de piedra. Si se cae el sombrero, la lluvia deshace también la pirámide.',
    cta: 'Visita Stob',
  },
  '12-19': {
    text: 'La noche está para un cuento con una lamia, tres hermanos y una manzana de oro. El pequeño siempre se queda despierto.',
    cta: 'Encuentra un sitio de cuento',
  },
  '12-20': {
    text: 'Es San Ignacio. El primero que entre hoy en tu casa trae la suerte del año. Procura que sea alguien alegre.',
    cta: 'Invita a alguien alegre',
  },
  '12-21': {
    text: 'Esta noche es la más larga. Desde mañana el sol avanza un pasito de gallo más cada día.',
    cta: 'Atrapa el sol',
  },
  '12-22': {
    text: '¿Sabías que la cocina del monasterio de Rila tiene una chimenea de más de veinte metros? Atraviesa todos los pisos.',
    cta: 'Visita el monasterio de Rila',
  },
  '12-23': {
    text: 'La vara de Año Nuevo se adorna con palomitas, guindillas y manzanas secas. Lo difícil es conservarlas hasta el primero de enero.',
    cta: 'Descubre un sitio de artesanos',
  },
  '12-24': {
    text: 'Es Nochebuena. En la mesa no hay carne, los platos son impares y en el pan se esconde una moneda.',
    cta: 'Elige el lugar de tus deseos',
  },
  '12-25': {
    text: '¡Feliz Navidad! Los cantores han cantado toda la noche y aún llevan la rosca al hombro.',
    cta: 'Elige un paseo de Navidad',
  },
  '12-26': {
    text: 'El segundo día de Navidad es para las visitas y las sobras. La banitsa está mejor que ayer, todo el mundo lo sabe.',
    cta: 'Elige un paseo corto',
  },
  '12-27': {
    text: 'Es San Esteban, la última gran onomástica del año. Esteban significa “corona”.',
    cta: 'Conoce a Stambolov',
  },
  '12-28': {
    text: 'La esencia de rosas viajaba en vasijas de cobre forjadas a mano. Las vacías aún huelen.',
    cta: 'Visita el Museo de la Rosa',
  },
  '12-29': {
    text: 'Antes de Año Nuevo se pagan las deudas y se friega el umbral. El año nuevo entra por lo limpio.',
    cta: 'Mira qué te queda',
  },
  '12-30': {
    text: 'Quizá tu sitio más cercano aún espera tu sello. Quedan dos días de este año.',
    cta: 'Elige la próxima parada',
  },
  '12-31': {
    text: 'Esta noche en la banitsa hay papelitos de la suerte, y a medianoche toda Bulgaria baila el horo del Danubio.',
    cta: 'Elige tu primer camino',
  },
};
