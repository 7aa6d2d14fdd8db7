import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Hubo un tiempo en que la gente no sabía cuándo sembrar ni cuándo bajar los rebaños, porque no había quien leyera el cielo. Un sacerdote se tumbó de espaldas en la roca y se quedó así un año entero. Por cada estrella que lo miraba tallaba un hoyo. La última noche salió una estrella que nadie conocía y se paró justo encima de él. Por la mañana el sacerdote no estaba. Cuentan que uno de los hoyos sigue sin corresponder a nada de nuestro cielo.',
  historyBg:
    'La meseta está sembrada de hoyos redondos, canales y dos pilas mayores. Se relaciona con los bessi, guardianes del santuario de Dioniso. Si los hoyos son un mapa de estrellas o encajes para vigas de madera, nadie lo ha demostrado.',
  funFactBg:
    'El nombre se explica de varias maneras: para unos Belintash es “la piedra blanca”, para otros, “la piedra del saber”. Cerca apareció una plaquita de plata en la que muchos reconocen al dios Sabacio.',
  folkTaleBg:
    'Cuando el diluvio cubrió el Ródope, del agua solo asomaba esta roca, del tamaño de un umbral. Noé lanzó una cuerda y ató el arca a una argolla de hierro. Bajaron los animales de dos en dos y, al final, una dragona a la que nadie recordaba haber visto subir. “¿Y a ti dónde te llevábamos?”, preguntó Noé. “Debajo”, dijo ella. “Os sujetaba para que no os hundierais”. Por eso, dicen los viejos, a las dragonas no se las echa de Belintash.',
  beliefsBg:
    'Quien se tumba a mirar las estrellas desde aquí no las cuenta en voz alta: si se equivoca, empezará de nuevo hasta el amanecer. El agua de los hoyos cura, dicen los viejos, si la coges con la mano y no con una vasija.',
};
