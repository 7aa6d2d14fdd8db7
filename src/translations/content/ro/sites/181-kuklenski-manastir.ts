import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La Mănăstirea Kuklen „Sfinții Cosma și Damian”, lumea venea cu durerile ei, iar izvorul tămăduitor curge și azi într-un mic paraclis de piatră. Sfinții frați erau medici care nu luau bani. În secolele XVI–XVII lucrează aici o școală de cărturari, din care au rămas cărți copiate, cu însemnări ale unor copiști obosiți. Clădirile stau jos, în verdeață, iar picturile din biserica veche s-au înnegrit de la lumânări.',
    admission: 'Gratuit',
    tips: 'Ia apă din izvorul sfânt și stai puțin în cerdac. De la Plovdiv la mănăstire sunt vreo 15 km, ultimii prin pădurea de deasupra orașului Kuklen.',
  },
  content: {
    heroSubtitle: 'Doctori care nu iau niciun ban',
    fullDescription:
      'Cosma și Damian erau frați și medici și vindecau fără bani. Nu e de mirare că lumea merge prin pădurea de deasupra orașului Kuklen ca să bea din apa lor. Mănăstirea e cuibărită la umbră, cerdacurile sunt din lemn cald, iar biserica veche miroase a ceară. Cândva se copiau aici cărți. Pe margini, copiștii se plângeau uneori de frig și de o pană proastă.',
  },
};
