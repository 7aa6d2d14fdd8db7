import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Bajo la colina de Kozhuh duerme una lamia, y su aliento sale de la tierra como vapor. Antes pedía un cantor al año, porque el fuego que llevaba dentro la atormentaba y solo una canción lo calmaba. Al final llegó una anciana ciega. “Yo no canto”, dijo, “pero puedo escuchar”. La lamia habló toda la noche y, en cuanto se desahogó, se durmió. Desde entonces, cuentan, a Rupite no se viene a por un milagro, sino a que te escuchen.',
  historyBg:
    'Kozhuh es lo que queda de un volcán apagado hace mucho, y el agua que lo rodea está a unos 75 grados. Al pie está la ciudad antigua de Heraclea Síntica, y en el siglo XX recibe aquí a la gente la profetisa Vanga.',
  funFactBg:
    'Quien iba a ver a Vanga llevaba un terrón de azúcar que había pasado la noche bajo su almohada. Ella lo cogía en la mano y empezaba a hablar.',
  folkTaleBg:
    'Vanga contaba que bajo Rupite hay una ciudad. Su gente era alta, sus ropas brillaban y la puerta la guardaban fieras aladas. Un día de octubre la colina se abrió, y el fuego los pilló a media palabra. Más tarde los arqueólogos desenterraron, en efecto, junto a la colina calles, tiendas y máscaras de barro con la boca abierta. Los lugareños no se extrañaron. “¿El vapor está caliente?”, preguntan. “Pues ya ves, aún respiran”.',
  beliefsBg:
    'La parte enferma se moja tres veces con agua caliente y después se dan las gracias en voz alta. La hierba de junto al manantial no se arranca, y una piedrecita de aquí solo se toma prestada: quien la devuelve devuelve también sus preocupaciones.',
};
