import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Zlatograd e cel mai sudic oraș din țară, iar în cartierul lui vechi meșteșugurile lucrează, nu se expun. Vreo douăzeci de case, prăvălii și ateliere sunt refăcute de un donator din partea locului: un croitor de costume populare, un olar, un fierar, un aurar. În cafenea, ibricul se învârte în nisip fierbinte, iar lângă râu moara încă poate măcina făină. Ulicioarele sunt scurte, dar îți iau o după-amiază întreagă.',
    admission: '4 leve (2 €)',
    tips: 'Biletul de o zi e bun pentru toate muzeele din complex. Lasă timp și pentru o cafea la nisip cu dulceață albă.',
  },
  content: {
    heroSubtitle: 'Cafea în nisip fierbinte, chiar la graniță',
    fullDescription:
      'Dimineața la Zlatograd sună așa: un ciocan, o roată de tors, apă și frecușul ușor al unui ibric în nisipul încins. Casele sunt albe, cu cerdacuri de lemn, iar râul trece pe aproape, ca să se audă moara. Cel mai sudic oraș bulgăresc nu se grăbește nicăieri. Mai departe oricum nu sunt decât un deal și Grecia.',
  },
};
