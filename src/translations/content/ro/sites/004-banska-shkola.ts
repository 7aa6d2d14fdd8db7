import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bansko are propria școală de pictură, iar povestea ei e adunată în fostul metoc al Mănăstirii Rila. Începutul îl face Toma Vișanov, zis Molera, care aduce de la Viena culori ușoare și chipuri vii. Meșteșugul îl duc mai departe fiul lui, Dimităr, și nepotul, Simeon. Icoanele lor sunt blânde, aproape de casă: sfinții te privesc ca niște vecini.',
    admission: '3 leve (1,50 €)',
    tips: 'Lucrări ale familiei Molerov găsești și în Biserica Sfânta Treime. E foarte aproape, așa că plimbarea continuă de la sine.',
  },
  content: {
    heroSubtitle: 'Trei generații, o singură paletă',
    fullDescription:
      'În vechiul metoc al Mănăstirii Rila sunt adunate icoanele școlii de pictură din Bansko. Sfinții au obraji rumeni, mâini moi și ochi care te urmăresc prietenos. Școala e o treabă de familie: bunicul, fiul și nepotul își dau din mână în mână culorile și, odată cu ele, curajul de a picta în felul lor.',
  },
};
