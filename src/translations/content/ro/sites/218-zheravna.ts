import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Peste două sute de case de lemn, rumenite ca pâinea, stau la Jeravna, iar între ele caldarâmul e atât de tăcut, că se aude cișmeaua din celălalt capăt. Satul se îmbogățește din oi, lână și lemn sculptat în secolele XVIII–XIX și le lasă moștenitorilor dulapuri, tavane și porți făcute fără niciun gest de prisos. Aici s-a născut Iordan Iovkov, iar personajele lui parcă stau și azi pe bănci. Deschise pentru oaspeți sunt casa lui, casele lui Sava Filaretov și Rusi Ciorbadji și vechea școală. În august, tot satul se îmbracă în costume populare pentru festivalul lui.',
    workingHours: 'Satul se poate vedea oricând. Casele-muzeu: 09:00–17:00.',
    admission: 'Gratuit. Casele-muzeu sunt cu bilet.',
    tips: 'La festival nu e loc pentru haine de azi și telefoane: pregătește-ți un costum popular. În restul timpului vino într-o zi de lucru și cinează în curtea unei case vechi.',
  },
  content: {
    heroSubtitle: 'Case de lemn și o vorbă a lui Iovkov',
    fullDescription:
      'În Jeravna intri pe jos și domol, fiindcă așa vrea caldarâmul. După zidurile înalte sunt case de lemn înnegrit, cu streșini largi care țin umbră pentru doi vecini și un câine. Înăuntru tavanele sunt sculptate, iar dulapurile, atât de frumoase, că hainele sigur s-au simțit invitate. Într-o asemenea casă s-a născut Iordan Iovkov și nu se poate să nu fi ascultat.',
  },
};
