import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Fosta cazarmă din Pleven are douăzeci și patru de săli, iar în ele încape tot nordul Bulgariei, de la dinții de mamut până la război. Cele mai puternice sunt sălile despre asediul din 1877, când Osman Pașa ține orașul aproape cinci luni. Lângă săbii și hărți sunt și lucruri obișnuite: scrisori, lulele, gamele de soldați. Coridorul lung e o plimbare prin zece mii de ani.',
    admission: '6 leve (3 €) / 3 leve (1,50 €) elevi',
  },
  content: {
    heroSubtitle: 'O cazarmă cucerită de mamuți',
    fullDescription:
      'Clădirea muzeului din Pleven e făcută pentru soldați și se cunoaște după coridor: lung, drept și gata de inspecție. Acum stau aliniați pe el dinți de mamut, mozaicuri romane, puști de haiduci și lăzi de zestre. Douăzeci și patru de săli sunt multe și nimeni nu se așteaptă să le ții minte. Alege trei lucruri pe care le-ai salva de la inundație și privește-le bine.',
  },
};
