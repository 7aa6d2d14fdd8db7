import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Varocha est le vieux quartier bulgare de Blagoevgrad, avec ses pavés, ses galeries de bois et ses cours tranquilles au bord de la Bistritsa. Au milieu se dresse l’église de la Présentation-de-la-Vierge, de 1844, à la façade colorée et à l’iconostase sculptée. Autour, les maisons de la Renaissance nationale se serrent comme sur une photo de famille et abritent aujourd’hui des collections et des ateliers.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'La vieille ville dans le dos de la neuve',
    fullDescription:
      'Tu passes un pont, tu tournes, et le bruit de Blagoevgrad devient soudain le filet d’eau d’une fontaine. Varocha est l’ancien quartier bulgare : murs blancs, étages en surplomb et portes derrière lesquelles quelqu’un aiguise, peint ou boit simplement son café.',
  },
};
