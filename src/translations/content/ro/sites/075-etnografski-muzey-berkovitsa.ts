import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Într-o casă de la mijlocul secolului al XIX-lea, Berkovița păstrează masa, vatra, covoarele și covata, de parcă gazdele au ieșit până la piață. Orașul era vestit pentru oalele lui, iar vitrina cu vase galbene, verzi și cafenii o dovedește. Se văd și șiretlicurile ținutului rece de sub Kom: velințe groase, uși joase, lăzi grele. Cerdacul privește drept spre muntele care hotărăște și vremea, și firea oamenilor.',
    admission: '3 leve (1,50 €)',
    tips: 'La o stradă de aici e casa în care a locuit Ivan Vazov. Vezi ambele muzee și cumpără ceva dulce cu zmeură: ținutul e vestit pentru zmeura lui.',
  },
  content: {
    heroSubtitle: 'Casa în care miroase a zmeură',
    fullDescription:
      'Casa din Berkovița e făcută pentru frig: velințe groase, uși joase și o vatră în jurul căreia se adună toată povestea. Pe rafturi strălucesc vase galbene și verzi, pentru care orașul era vestit. Gazdele parcă au ieșit doar până la piață. Dacă auzi pași în cerdac, probabil sunt ai tăi.',
  },
};
