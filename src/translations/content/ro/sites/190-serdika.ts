import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '„Serdica e Roma mea”: așa spune, după tradiție, împăratul Constantin cel Mare despre orașul de sub centrul Sofiei de azi. Între metrou și ministere mergi pe o stradă romană adevărată, cu lespezi, canale, case, băi și mozaicuri din secolele IV–VI. Se vede și cum au folosit aceleași pietre oamenii din Evul Mediu. Deasupra sunt cupole de sticlă, autobuze și oameni grăbiți.',
    workingHours: 'Tot anul (partea în aer liber)',
    admission: 'Gratuit',
    tips: 'Intră prin pasajul stației de metrou Serdica; partea deschisă se vede la orice oră. Rotonda Sfântul Gheorghe și Biserica Sveta Nedelya sunt la două minute.',
  },
  content: {
    heroSubtitle: 'Roma la două stații de metrou',
    fullDescription:
      'Dacă pierzi trenul în stația Serdica, nu te supăra: te așteaptă un oraș de acum șaisprezece veacuri. Printre scările rulante sunt o stradă cu lespezi uriașe, case cu podele încălzite și un mozaic pe care a călcat cineva cu sandale sigur foarte curate. Sus, clădiri cu coloane păzesc oameni importanți. Jos nu se mai grăbește nimeni.',
  },
};
