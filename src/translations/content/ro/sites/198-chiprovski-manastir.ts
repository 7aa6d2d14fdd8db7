import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Mănăstirea Ciprovți „Sfântul Ioan de Rila” a ars și a înviat de atâtea ori, că a ajuns ea însăși simbolul orașului. Cel mai greu plătește după răscoala din 1688, când aurarii și minerii din Ciprovți se ridică împotriva imperiului. În curte sunt un turn-osuar cu trei niveluri, o biserică cu catapeteasmă sculptată și o apă care se aude de peste tot. Muntele închide valea și aici chiar e liniște.',
    admission: 'Gratuit',
    tips: 'Mănăstirea e la câțiva kilometri de Ciprovți. În oraș vezi cum se țes chilimurile, o artă înscrisă în lista UNESCO.',
  },
  content: {
    heroSubtitle: 'Mănăstirea care a refuzat să rămână cenușă',
    fullDescription:
      'Mănăstirea Ciprovți a ars de atâtea ori, că oamenii s-au oprit din numărat și au început să care bârne. Acum e albă, tăcută și înconjurată de păduri. În curte râul vorbește tot timpul, iar în turn se odihnesc apărătorii din 1688. Pe aproape, un oraș de aurari țese chilimuri care trăiesc mai mult decât stăpânii lor.',
  },
};
