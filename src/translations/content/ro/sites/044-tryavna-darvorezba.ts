import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Doi sculptori în lemn fac pariu la Triavna cine cioplește tavanul mai frumos și șase luni fiecare lucrează singur în odaia lui. Meșterul Dimităr Oșaneța și calfa lui, Ivan Bociukoveța, muncesc în Casa Daskalov de la Sfântul Gheorghe până la Sfântul Dimitrie, în 1808. Sorii lor încă luminează deasupra vizitatorilor, iar care e mai frumos hotărăște fiecare. Lângă ei sunt unelte, catapetesme și icoane ale zugravilor din Triavna.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Sori tăiați cu dalta subțire',
    fullDescription:
      'La Triavna, până și tavanul merită să te întinzi pe jos. Casa negustorului Daskalov păstrează doi sori de lemn, iar în jurul lor, povestea orașului care își trimitea meșterii peste tot. Uită-te la compasuri, la dălți, la culorile din scoici și închipuie-ți ce liniște trebuie să fie în odaie când tai o frunză subțire ca una adevărată.',
  },
};
