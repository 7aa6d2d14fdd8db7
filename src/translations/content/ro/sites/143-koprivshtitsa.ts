import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Koprivștița e un oraș întreg în culori: albastru, ocru, cărămiziu și vișiniu, iar printre ziduri curge Topolnița. Aproape patru sute de clădiri sunt monumente de cultură, cele mai multe din secolul al XIX-lea, iar în multe încă se locuiește. Aici sunt casele memoriale Kableșkov, Karavelov, Benkovski, Debelianov, Oslekov și Liutov. Pe podețul de piatră de unde a răsunat prima pușcă, în aprilie 1876, copiii întreabă mereu dacă a fost înfricoșător.',
    workingHours: 'Tot anul',
    admission: 'Gratuit (casele-muzeu cu bilet)',
    tips: 'Un bilet comun iese mai ieftin decât șase separate. Vino într-o zi de lucru sau rămâi peste noapte: seara orașul e aproape singur.',
  },
  content: {
    heroSubtitle: 'Case albastre lângă un râu curajos',
    fullDescription:
      'Koprivștița se poate vizita după culori: albastrul casei Liutov, ocrul zidurilor, vișiniul porților. Se poate și după podurile care sar peste Topolnița și peste pâraiele ei. Sau poți pur și simplu să te iei după o pisică. Mai devreme sau mai târziu, toate drumurile trec pe lângă podul pe care, în aprilie 1876, o pușcă spune că așteptarea s-a terminat.',
  },
};
