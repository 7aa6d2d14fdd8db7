import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Caliacra intră doi kilometri în Marea Neagră și cade spre apă cu stânci roșii, drepte, înalte de vreo 70 de metri. De-a lungul capului se văd porțile și zidurile cetății din care despotul Dobrotici își conduce pământurile în secolul al XIV-lea. Aici se povestește despre patruzeci de fete care și-au împletit cozile una de alta și au sărit împreună, ca să nu ajungă roabe. Dacă marea e liniștită, privește în jos: uneori trec delfini.',
    workingHours: 'Tot anul (muzeul 10:00–18:00)',
    admission: '3 leve (1,50 €)',
    tips: 'În vârful capului bate vântul tare: ține bine căciulile și copiii. În mai înflorește stepa, iar golful Bolata e la câteva minute cu mașina.',
  },
  content: {
    heroSubtitle: 'Unde stepa se termină cu un hău',
    fullDescription:
      'Ultimii pași pe Caliacra sunt cei mai vântoși din Bulgaria. La stânga e mare, la dreapta e mare și în față la fel, iar sub picioare, stânca roșcată, găurită de valuri. Cândva trăia aici un oraș întreg, cu baie, biserici și port; acum chiriașii sunt cormorani, arici și turiști care își țin pălăriile.',
  },
};
