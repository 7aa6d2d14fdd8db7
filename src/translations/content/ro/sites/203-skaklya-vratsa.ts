import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Skaklia de la Vrața cade de pe marginea Balcanului drept deasupra orașului și, când e plină de apă, se vede chiar de pe străzile lui. Are peste o sută de metri și e printre cele mai înalte cascade din țară, dar apa ei vine doar în vizită: când se topește zăpada și după ploi mari. În lunile uscate rămâne o stâncă udă, cu dungi întunecate după care i se cunoaște drumul. Poteca trece printr-o pădure de fagi și pe scări, pe lângă pereții îndrăgiți de alpiniști, și se termină pe o platformă cu vedere spre toată câmpia.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Vino între martie și mai, când e cea mai multă apă. Poteca începe de la marginea orașului, e abruptă și urcă vreo două ore, așa că ia bețe și o haină în plus.',
  },
  content: {
    heroSubtitle: 'O cascadă în vizită, nu cu chirie',
    fullDescription:
      'Skaklia vine când hotărăște ea. Când se topește zăpada, panglica ei albă se vede tocmai din piața din Vrața, iar în august rămâne doar o amintire udă pe stâncă. Poteca te urcă printr-o pădure de fagi, până la niște scări și o terasă cu o câmpie întreagă. Dacă apa nu-i acasă, priveliștea măcar nu se evaporă.',
  },
};
