import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Perperikon e un oraș săpat direct în stâncă: străzi, scări, cisterne, morminte și o sală cu tron de piatră. Lumea vine pe dealul acesta de mii de ani, la început ca să aprindă focuri zeilor, apoi ca să locuiască. Mulți leagă locul de sanctuarul lui Dionisos în care, după autorii antici, i s-a prezis măreția lui Alexandru Macedon. Arheologii sunt aici în fiecare vară și orașul continuă să crească sub ochii lor.',
    workingHours: 'Tot anul (pe lumină)',
    admission: '6 leve (3 €)',
    tips: 'Urcușul ține vreo 20 de minute, pe pietre. Vara pornește înainte de ora 9 sau după ora 17: stânca se încinge, iar în vârf nu e apă.',
  },
  content: {
    heroSubtitle: 'Un oraș întreg tăiat dintr-o stâncă',
    fullDescription:
      'Aici nu s-au cărat pietre ca să se construiască, s-a scos ce era în plus. Odăi, străzi, canale și morminte sunt săpate în deal, iar cine e atent vede și locașurile bârnelor putrezite de mult. Urcă dimineața, când umbrele sunt lungi: atunci scobiturile se fac iar trepte, iar treptele, stradă.',
  },
};
