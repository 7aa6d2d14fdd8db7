import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'De pe vârful Kom pornește cel mai lung drum de mers pe jos prin Stara Planina, iar capătul lui e tocmai la capul Emine, la mare. Vârful are 2.016 metri, e gol, înierbat și darnic cu priveliști spre Serbia, Vitoșa și Câmpia Dunării. Ivan Vazov urcă aici cât lucrează la Berkovița și închină priveliștii o poezie din care lumea recită chiar pe vârf.',
    workingHours: 'Tot anul (mai–octombrie pentru urcare)',
    admission: 'Gratuit',
    tips: 'De la cabana Kom până pe vârf sunt vreo 2 ore. Dacă faci tot traseul până la mare, ia o pietricică de aici și arunc-o în apă la Emine.',
  },
  content: {
    heroSubtitle: 'Primul pas până la mare',
    fullDescription:
      'Pe Kom, lumea face un lucru ciudat: se uită spre răsărit, unde e marea, și pornește pe jos. De aici începe drumul pe creasta munților Stara Planina, până la capul Emine. Dacă ți se pare cam mult, vârful e minunat și ca sfârșit de plimbare. Iarba e moale, vântul e hotărât, iar cu puțin noroc vezi jumătate din nord-vestul Bulgariei și o bucată de Serbie.',
  },
};
