import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '„Troerucița” se numește icoana făcătoare de minuni cu trei mâini pentru care lumea vine de veacuri la Mănăstirea Troian. E cea mai mare din Stara Planina și a treia din țară, iar biserica ei e pictată de Zahari Zograf la sfârșitul anilor 1840. Pictorul își dă voie să se picteze și pe el însuși. Într-o cămăruță, călugării îl ascund pe Levski, care întemeiază un comitet revoluționar chiar în chilii.',
    admission: 'Gratuit (parcare: 2 leve)',
    tips: 'Găsește autoportretul lui Zahari Zograf, lângă fereastră, și Judecata de Apoi, pe zidul de afară. La Oreșak, în vecini, e o expoziție de meșteșuguri.',
  },
  content: {
    heroSubtitle: 'Mănăstirea cu a treia mână',
    fullDescription:
      'Mănăstirea Troian e veselă la chip și serioasă la suflet. Pe dinafară, zidurile ei sunt pline de picturi colorate: sfinți, animale și draci cu multă treabă. Înăuntru arde o candelă în fața unei icoane în care Maica Domnului are trei mâini. Călugării cresc pruni, primesc oaspeți, iar pe vremuri ascundeau revoluționari.',
  },
};
