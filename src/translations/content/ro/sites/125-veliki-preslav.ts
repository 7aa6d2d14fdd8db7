import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Țarul Simeon mută capitala la Veliki Preslav și își pune în gând să întreacă Constantinopolul. Palatele sunt îmbrăcate în marmură și ceramică pictată, iar cărturarii de aici scriu cu literele în care bulgarii scriu și azi. Prin verdeață se văd porți, ziduri, străzi și biserici, iar în muzeu strălucesc podoabele de aur ale unei femei de la curtea țarului.',
    admission: '5 leve (2,50 €)',
  },
  content: {
    heroSubtitle: 'Orașul în care literele sunt țari',
    fullDescription:
      'Veliki Preslav e construit ca să-i uimească pe oaspeți. Străinul trece din poartă în poartă, vede marmură, aur și ceramică pictată și, la urmă, pe țar, cu colier și brâu de aur. Dar cea mai mare avere e pe mesele cărturarilor. Aici se traduce, se discută și se scrie în bulgara veche. Din zidurile de piatră a mai rămas puțin, dar cu literele bulgarii scriu și azi.',
  },
};
