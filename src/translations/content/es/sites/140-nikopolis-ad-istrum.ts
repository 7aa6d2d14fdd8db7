import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El emperador Trajano funda Nicópolis ad Istrum tras vencer a los dacios y la llama “ciudad de la victoria junto al Danubio”. Las calles se cruzan en ángulo recto, y en las losas aún se ven las rodadas de los carros. Se conservan la plaza, un pequeño teatro, inscripciones a emperadores y hasta conducciones de agua de piedra. En el siglo IV vive cerca el obispo godo Ulfilas, que tradujo la Biblia al gótico.',
    admission: '4 leva (2 €)',
    tips: 'La ciudad está unos 20 km al norte de Veliko Tarnovo, junto a Nikyup. No hay sombra, así que ven temprano y recórrela con un plano en la mano.',
  },
  content: {
    heroSubtitle: 'Una ciudad del Danubio sin gota de Danubio',
    fullDescription:
      'El nombre promete una ciudad junto al Danubio, pero hasta el río hay más de cuarenta kilómetros. Está claro que los romanos pensaban a lo grande. A cambio, las calles están trazadas con regla, el agua viene de decenas de kilómetros y en la plaza caben todos los chismes de la provincia. Camina por las losas y busca surcos: por ellos pasaban carros hace dieciocho siglos.',
  },
};
