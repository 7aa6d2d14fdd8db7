import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Figuri de piatră roz și albe stau pe coasta de lângă Zimzelen ca un alai de nuntă oprit la mijlocul cântecului. E tuf vulcanic, așezat sub o mare străveche, iar vântul și ploaia l-au cioplit. Legenda e mai scurtă: un flăcău, o mireasă frumoasă și un socru care a poftit-o când vântul i-a ridicat vălul. Cerul s-a mâniat și i-a făcut pe toți piatră. Despre balta de lângă mireasă se spune că e din lacrimile ei.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Locul e la vreo 5 km la est de Kărdjali, iar poteca e scurtă. Înainte de apus, piatra se face aproape roșie și fotografiile ies de la sine.',
  },
  content: {
    heroSubtitle: 'Aici nunta s-a oprit în toiul horei',
    fullDescription:
      'O mireasă cu văl, un socru, un naș și un șir întreg de oaspeți așteaptă pe coasta de lângă Zimzelen și niciunul nu se așază. Nunta de piatră e roz pe arșiță și aproape roșie spre seară. Caută mireasa: în fața ei se strânge o baltă. Se spune că sunt lacrimi, iar geologii zic că e o scobitură. Niciuna nu seacă repede.',
  },
};
