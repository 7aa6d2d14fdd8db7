import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Muzeul din Sandanski e construit peste cea mai mare descoperire a lui: o bazilică paleocreștină cu podea de mozaic. Mozaicurile se văd chiar în locul în care le-au așezat meșterii acum cincisprezece veacuri. În jurul lor sunt pietre de mormânt din marmură, cu chipuri, nume și familii întregi de pe valea mijlocie a Strumei, țara tribului trac al maedilor, de care e legat și Spartacus.',
    admission: '3 leve (1,50 €)',
  },
  content: {
    heroSubtitle: 'Sub muzeu doarme o biserică întreagă',
    fullDescription:
      'De obicei muzeele caută loc pentru mozaicurile lor. Aici a fost invers: mozaicurile erau deja la locul lor și muzeul a venit la ele. În timp ce le privești de sus, te privesc de pe plăci de marmură familii de pe Struma. Numele le sunt săpate cu grijă, de parcă ar fi vrut ca tocmai tu să le citești.',
  },
};
