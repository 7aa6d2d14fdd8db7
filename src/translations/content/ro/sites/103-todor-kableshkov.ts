import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pe 20 aprilie 1876 pleacă din Koprivștița o scrisoare pecetluită cu sânge și cu ea începe Răscoala din Aprilie. Todor Kableșkov o scrie la douăzeci și cinci de ani, iar casa în care a crescut e una dintre cele mai frumoase din oraș. Cerdacul rotunjit, salonul simetric și tavanele sculptate sunt din 1845. Armele și documentele din vitrine îți amintesc că frumusețea asta a fost lăsată de bunăvoie.',
    admission: '6 leve (3 €)',
    tips: 'Citește cu voce tare copia Scrisorii însângerate. Apoi treci pe Podul Primului Foc, la câteva minute de casă.',
  },
  content: {
    heroSubtitle: 'Casa în care începe un aprilie',
    fullDescription:
      'Casa lui Todor Kableșkov e una dintre cele mai frumoase din Koprivștița: fațadă curbată, odăi rotunde, tavane sculptate. Într-o asemenea casă ai putea trăi liniștit. Tânărul stăpân alege însă altceva și pe 20 aprilie 1876 istoria pornește de la poarta asta. Înăuntru îi vezi ambele lumi: salonul și armele.',
  },
};
