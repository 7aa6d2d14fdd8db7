import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Malko Tărnovo păstrează amintirea Strandzhei în câteva case din epoca Renașterii naționale, strânse în jurul unei curți comune. În una sunt descoperirile trace de la Mișkova Niva, în alta, costume populare, țesături și cimpoaie, iar în a treia, răscoala de la Preobrajenie din 1903, când muntele are vreo douăzeci de zile republica lui. Muzeografii vorbesc despre răsculați ca despre rude și chiar așa sună.',
    workingHours: 'Vara: 08:00–17:00, Iarna: 08:00–12:00, 13:00–16:00',
    admission: '3–5 leve (1,50–2,50 €)',
  },
  content: {
    heroSubtitle: 'Strandzha, așezată în câteva case',
    fullDescription:
      'Întâi vine pădurea, apoi altă pădure și abia la urmă orașul. La Malko Tărnovo, casele sunt îmbrăcate în scânduri, iar poveștile lor se spun cu voce joasă, lângă sobă. Muzeele te duc de la traci la răsculați și trec pe drum prin tălăngi de oi, inscripții de piatră și costume populare pestrițe ca Strandzha toamna.',
  },
};
