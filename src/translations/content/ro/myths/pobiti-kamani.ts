import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un flăcău se temea atât de tare să nu-și piardă iubita, că i-a cerut lui Dumnezeu taina nemuririi. „Scrie-mi numele cu pietre, ca să-l citesc de sus”, a auzit drept răspuns. A înșirat stâlpii an după an. Îi mai rămăsese o literă. Atunci a ridicat ochii și a văzut că iubita albise în prag, așteptându-l. A lăsat ultima piatră în nisip și a pornit spre ea. Numele stă și azi neterminat.',
  historyBg:
    'Acum vreo cincizeci de milioane de ani, aici era fund de mare. Stâlpii de piatră ajung la câțiva metri, iar primul care îi descrie e călătorul rus Viktor Tepliakov, în timpul războiului din 1828–1829.',
  funFactBg:
    'Multe dintre coloane sunt goale pe dinăuntru și pline cu nisip. După una dintre teorii, prin ele ieșea cândva gaz de pe fundul mării.',
  folkTaleBg:
    'O samodivă a încuiat cele douăsprezece izvoare ale ținutului și pentru o gură de apă lua ochii celui însetat. A venit Krali Marko, plin de praful drumului, și a izbit cu buzduganul în nisipul uscat. De la prima lovitură pământul a gemut. De la a doua au ieșit pietre ca niște dinți. La a treia, samodiva a aruncat cheile și și-a luat zborul. Șarkolia a băut până la miezul nopții. Se povestește că urma celor șase aripi ale buzduganului se umple și azi cu nisip, oricât ar curăța-o.',
  beliefsBg:
    'Dă ocol unei coloane de trei ori și gândește-te la ceva, dar nu spune la ce. Tălpile goale pe nisipul cald strâng putere pentru iarnă. Pe întuneric pietrele nu se numără: iese mereu una în plus.',
};
