import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Meșterii din Sliven care fac puști și țes dimie au locuit în case ca aceasta. Sub streașina largă sunt un atelier, o cămară, o odaie cu mindere și un cerdac cu vedere spre Sinite Kamăni, Pietrele Albastre. Lucrurile sunt așezate după anotimpuri și obiceiuri, așa că turul trece printr-un an întreg din viața familiei. Se vede bine și cum orașul meșteșugarilor ajunge primul oraș de fabrici din țară.',
    admission: '3 leve / 1,50 leve elevi și studenți',
    tips: 'Fabrica de textile a lui Dobri Jeliazkov e la o scurtă plimbare. La sfârșit lasă telescaunul spre Karandila, dacă e senin.',
  },
  content: {
    heroSubtitle: 'Casa în care se țese și se bate fierul',
    fullDescription:
      'Sliven e un oraș de haiduci și meșteri, iar acasă și unii, și alții se descalță. Casa asta arată cealaltă față a legendelor: cine frământă pâinea, cine leagănă copilul, unde se usucă ierburile și ce se face dacă nu ajunge dimia. Treci din odaia de iarnă în cerdac și simți cum toată casa se învârtea odată cu anul.',
  },
};
