import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Apa Cascadelor Krușuna e turcoaz, fiindcă curge pe travertin, o piatră moale pe care chiar ea o adună de veacuri. Cea mai mare cădere are vreo douăzeci de metri, iar sub ea se înșiră zeci de bazine mici, ca niște trepte de uriași. Podețe de lemn și poteci ocolesc cascada din toate părțile. În stâncile de deasupra trăiau cândva pustnici, iar chiliile lor se văd și azi.',
    workingHours: 'Tot anul (08:00–18:00 vara)',
    admission: 'Taxă la intrarea în parc',
    tips: 'Scăldatul e interzis: travertinul e fragil. Cea mai multă apă e în mai și iunie, iar potecile alunecă, așa că ia încălțări cu talpă bună.',
  },
  content: {
    heroSubtitle: 'Trepte pentru uriași cu picioarele ude',
    fullDescription:
      'La Krușuna, apa nu sapă stânca, ci o construiește. În fiecare an travertinul crește cu un milimetru și bazinele turcoaz se fac mai rotunde. Poteci de lemn te duc din cădere în cădere. Ține-te de balustradă și nu călca pe trepte. Sunt încă în construcție.',
  },
};
