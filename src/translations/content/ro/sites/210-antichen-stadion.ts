import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sub strada principală din Plovdiv zace un stadion pe care treizeci de mii de oameni își încurajau atleții. E construit în secolul al II-lea și are vreo 240 de metri lungime, cât toată strada comercială de deasupra. Se vede doar curba lui, la piața Djumaiata: bănci de marmură cu labe de leu, intrarea concurenților și o parte din pistă. Aici se țineau jocuri după modelul celor pitice de la Delfi, iar învingătorii primeau glorie, cununi și amfore. Printre magazine, în câteva subsoluri, se ascund și alte bucăți din același stadion.',
    workingHours: 'Partea deschisă se vede oricând. Filmul se proiectează ziua.',
    admission: 'Gratuit. Filmul se plătește separat.',
    tips: 'Coboară pe pistă și așază-te pe marmură, apoi intră în magazinele din jur: în unele se văd zidurile antice. Filmul 3D de la fața locului îți arată tot stadionul în câteva minute.',
  },
  content: {
    heroSubtitle: 'Finișul e sub un magazin de pantofi',
    fullDescription:
      'Strada principală din Plovdiv are exact forma unei curse: lungă, dreaptă, cu oameni de ambele părți. Nu e de mirare, fiindcă stă peste un stadion. În piață, deschizătura îi arată doar curba, cu bănci de marmură și labe de leu. Restul merge mai departe pe sub vitrine, tocmai până la celălalt capăt. Cât îți alegi înghețata, sub tine cineva parcă aleargă și acum spre finiș.',
  },
};
