import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Iordan Iovkov vine în Dobrogea ca învățător și poartă câmpia în el până la ultima povestire. Casa memorială din Dobrici păstrează manuscrise, scrisori, lucruri dragi și fotografii ale oamenilor din care s-au născut personajele lui. Pe pereți sunt fragmente care se citesc cel mai bine cu voce tare. După vizită, căruța lui Sali Iașar parcă trece pe sub fereastră și roțile ei cântă.',
    admission: '3 leve (1,50 €)',
  },
  content: {
    heroSubtitle: 'Câmpia care a învățat să povestească',
    fullDescription:
      'Iordan Iovkov s-a născut la munte, dar Dobrogea îl vrăjește. Aici ajunge învățător, aici întâlnește hangițe, morari, căruțași și cai cu caracter. În casa memorială intri ca într-o povestire tăcută: scrisori, o călimară, câteva fotografii și multă lumină. Citește un fragment cu voce tare. Nu te sfii, așa se face.',
  },
};
