import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pe un vârf singuratic și ascuțit de deasupra satului Dorkovo, Cetatea Țepina supraveghea trecătorile dintre Tracia și Rodopi. Aici domnește despotul Alexie Slav, ruda nesupusă a Asăneștilor, care se însoară cu fiica împăratului latin și își face propriul principat. S-au găsit trei biserici, turnuri și rezervoare mari, zidite, fiindcă în vârf nu e niciun izvor. Poteca prin pădurea de pini iese deodată printre ziduri, iar de acolo depresiunea Cepino se vede ca o hartă în relief.',
    workingHours: 'Acces liber pe lumină.',
    admission: 'Gratuit',
    tips: 'De la parcare mergi vreo 30 de minute. La Dorkovo abate-te și pe la muzeul mastodonților: acum cinci milioane de ani pășteau aici elefanți cu colți drepți. Pentru copii e cea mai bună răsplată.',
  },
  content: {
    heroSubtitle: 'Principatul unei rude încăpățânate',
    fullDescription:
      'Deasupra satului Dorkovo e un vârf care seamănă cu o pâlnie întoarsă, iar exact pe el despotul Alexie Slav hotărăște să domnească singur. De la Țepina se vede toată depresiunea, deci și oricine vine să-i ceară socoteală. Azi sunt pe potecă pini, conuri și oameni mari care zic „încă puțin”. Sus se ivesc ziduri, biserici și cisterne adânci. Aruncă o privire cu grijă: fundul e departe.',
  },
};
