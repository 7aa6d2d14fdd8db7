import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '7-1': {
    text: 'Esta mañana la gente espera el amanecer por toda la costa con guitarras. El “July Morning” se inventó en Bulgaria.',
    cta: 'Visita Kaliakra',
  },
  '7-2': {
    text: '¿Sabías que al monasterio de Kuklen llevaban a los enfermos a curarse? Los santos médicos no cobraban.',
    cta: 'Visita el monasterio',
  },
  '7-3': {
    text: 'Las sandías de Lyubimets se abren solas en cuanto las toca el cuchillo. Quien come más de dos duerme a la sombra.',
    cta: 'Busca dónde comer bien',
  },
  '7-4': {
    text: 'En el monasterio de Aladzha los monjes dormían en cuartos excavados en la roca. Con el calor, allí sigue haciendo fresco.',
    cta: 'Visita Aladzha',
  },
  '7-5': {
    text: 'En cada pueblo hay una fuente que “es la más fría”. Las discusiones solo se resuelven con un vaso.',
    cta: 'Elige la próxima parada',
  },
  '7-6': {
    text: '¿Sabías que el pico más alto de los Balcanes es el Musala? Para llegar pasas junto a lagos helados.',
    cta: 'Visita el Musala',
  },
  '7-7': {
    text: 'Tal día como hoy, en 1877, el general Gurko entra en Tarnovo. Los vecinos lo reciben con flores antes incluso de creérselo.',
    cta: 'Visita Tsarevets',
  },
  '7-8': {
    text: 'En julio de 1877 nace en Baylovo Elin Pelin. Él se inventó a Yan Bibiyan, el niño que se hizo amigo de un diablillo.',
    cta: 'Visita su casa',
  },
  '7-9': {
    text: 'Tal día como hoy, en 1850, nace en Sopot Iván Vázov. Escribió “Bajo el yugo” lejos de casa, y por eso con tanto amor.',
    cta: 'Visita la casa de Vázov',
  },
  '7-10': {
    text: 'En Melnik el vino espera en túneles debajo de la casa. La bodega de Kordopulov se mete muy adentro en la colina.',
    cta: 'Visita la casa de Kordopulov',
  },
  '7-11': {
    text: 'El tarator es una sopa que se remueve, no se cuece. Yogur, pepino, eneldo, ajo y nada de más.',
  },
  '7-12': {
    text: '¿Sabías que en Tyulenovo vivieron focas? Los pescadores las recuerdan; sus cuevas siguen allí.',
    cta: 'Visita Tyulenovo',
  },
  '7-13': {
    text: 'Las abejas de Strandzha hacen una miel oscura del roble. No sale de la flor, sino del dulce rocío de las hojas.',
    cta: 'Visita el museo de Tsarevo',
  },
  '7-14': {
    text: 'Las Piedras Clavadas de Varna son huecas. Tienen unos cincuenta millones de años.',
    cta: 'Visita las Piedras Clavadas',
  },
  '7-15': {
    text: 'Empiezan los tres días más calurosos del año. No se trabaja en el campo, para que no arda de rabia.',
    cta: 'Elige un sitio fresco',
  },
  '7-16': {
    text: '¿Sabías que en Ledenika hay carámbanos en invierno y unos ocho grados en verano? El jersey entra primero.',
    cta: 'Visita Ledenika',
  },
  '7-17': {
    text: 'Tal día como hoy, en 1393, tras tres meses de asedio, cae la capital, Tarnovo. La fortaleza sigue en su sitio.',
    cta: 'Visita Trapezitsa',
  },
  '7-18': {
    text: 'Tal día como hoy, en 1837, nace en Karlovo Vasil Levski. Su madre, Gina, teñía lana para sacar adelante a los hijos.',
    cta: 'Visita su casa natal',
  },
  '7-19': {
    text: 'A los halcones les gustan las mismas rocas que a los monjes. Unos y otros buscaban vistas y silencio.',
    cta: 'Elige una roca',
  },
  '7-20': {
    text: 'El día de San Elías los truenos son el carro del santo. Los viejos pescadores dicen: hoy no se entra en el mar.',
    cta: 'Elige la próxima parada',
  },
  '7-21': {
    text: '¿Sabías que en Zlatograd el café se hace en arena caliente? Despacio, en cafetera de cobre, sin que hierva.',
    cta: 'Visita Zlatograd',
  },
  '7-22': {
    text: 'Sobre Rozhen hay tantas estrellas que cuesta encontrar las conocidas. Cuando más oscuro está es sin luna.',
    cta: 'Visita el observatorio',
  },
  '7-23': {
    text: 'En el museo de Pomorie la sal se hace como hace siglos. El mar entra, el sol trabaja, el hombre recoge.',
    cta: 'Visita el museo',
  },
  '7-24': {
    text: 'Los arándanos de Vitosha y Rila maduran ahora. La lengua se queda azul hasta la noche, así que no hay secretos.',
    cta: 'Camina cuesta arriba',
  },
  '7-25': {
    text: '¿Sabías que en el lago de Pomorie vive un ave con zancos? La cigüeñuela anda por el agua sin mojarse la barriga.',
    cta: 'Visita el lago',
  },
  '7-26': {
    text: 'Tal día como hoy, en 811, el kan Krum derrota al emperador Nicéforo en un paso de montaña.',
    cta: 'Conoce al kan Krum',
  },
  '7-27': {
    text: 'El día de San Pantaleón las aves se juntan en bandadas. Las cigüeñas son las primeras en decidir que toca el mapa de África.',
    cta: 'Mira hacia arriba',
  },
  '7-28': {
    text: 'Las pirámides de Melnik no paran de cambiar. Cada chaparrón vuelve a tallarlas.',
    cta: 'Visita las pirámides',
  },
  '7-29': {
    text: 'Tal día como hoy, en 1014, el ejército de Samuel cae en una trampa en Klyuch. Su fortaleza guarda el recuerdo.',
    cta: 'Visita la Fortaleza de Samuel',
  },
  '7-30': {
    text: 'Tal día como hoy, en 1868, Hadzhi Dimitar libra en Buzludzha su último combate. Bótev escribió que un hombre así “no muere”.',
    cta: 'Visita Buzludzha',
  },
  '7-31': {
    text: 'Tal día como hoy, en 1877, los voluntarios búlgaros salvan la Bandera de Samara en Stara Zagora. Tres abanderados caen por ella.',
    cta: 'Visita la ciudad antigua',
  },
};
