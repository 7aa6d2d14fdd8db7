import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Mica peșteră Uhlovița, deasupra satului Moghilița, păstrează corali de piatră care cresc în sus, în lături și pe unde le trece prin minte. Peștera e scurtă, dar în fund are o cascadă de piatră albă încremenită și câteva lacuri mici, pline primăvara. Până la intrare urci pe o scară abruptă de metal, care e ea însăși o aventură. Numele îi vine probabil de la bufnițele care locuiau cândva aici.',
    workingHours: '10:00–17:00 (vara), 10:00–15:00 (iarna)',
    admission: '5 leve (2,50 €)',
    tips: 'Nu urca cu genți și cărucioare: scara vrea mâinile libere. La Moghilița e și Konakul Agușev, un conac mare din secolul al XIX-lea.',
  },
  content: {
    heroSubtitle: 'Un recif de corali fără niciun pește',
    fullDescription:
      'La Uhlovița urci pe o scară și apoi cobori la corali. Nu sunt adevărați, dar a uitat cineva să le spună: se împletesc ca un recif peste care în orice clipă va trece un pește. La capăt așteaptă o cascadă albă de piatră, care s-a oprit acum câteva milenii și n-a mai pornit. Peștera e mică, dar nu lasă loc liber pentru plictiseală.',
  },
};
