import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Todorka se ridică drept deasupra orașului Bansko, iar schiorii trec pe coastele ei fără să știe că are o legendă. Se povestește despre o fată care a ales muntele în locul silniciei și i-a dat vârfului numele. Are 2.746 m și e mai tăcută decât vecinul ei, Vihren, iar de pe creastă se văd lacuri de ambele părți.',
    workingHours: 'Tot anul (vara pentru urcare)',
    admission: 'Telescaun: 20 leve (10 €) dus-întors',
    tips: 'Drumul cel mai scurt e dinspre zona de schi, când merge telescaunul. Ultima parte e pe bolovani, așa că ia încălțări cu talpă tare.',
  },
  content: {
    heroSubtitle: 'O fată cu rochie de granit',
    fullDescription:
      'Vihren e vecinul alb, iar Todorka, cea cenușie: aici se termină marmura și începe granitul. De la hotelurile din Bansko o vezi prima, cu pârtii la poale și pietre pe umeri. Are 2.746 de metri. Sus nu e nici telescaun, nici chioșc, doar vânt și două lacuri mici, cărora localnicii le zic ochii ei.',
  },
};
