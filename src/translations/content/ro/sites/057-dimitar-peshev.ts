import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'O scrisoare scrisă în Adunarea Națională, în martie 1943, ajută la salvarea a aproape cincizeci de mii de evrei din Bulgaria. Autorul ei e Dimităr Peșev din Kiustendil, vicepreședintele parlamentului, care își pierde funcția din cauza ei. Pentru evreii de pe țărmul egeean, din Macedonia Vardarului și din Pirot salvarea nu vine. Casa refăcută a lui Peșev păstrează puține lucruri și multe documente, iar de aici pleci cu întrebarea ce ai fi făcut tu.',
    workingHours: '09:00–17:00 (mar–sâm)',
    admission: '3 leve (1,50 €)',
    tips: 'Citește textul scrisorii până la capăt: sub el sunt 43 de semnături. Muzeul e mic și o jumătate de oră ajunge, dar nu te grăbi.',
  },
  content: {
    heroSubtitle: 'O scrisoare mai tare decât un ordin',
    fullDescription:
      'Dimităr Peșev putea să tacă. În martie 1943, trenurile sunt gata, listele sunt scrise, iar el e vicepreședintele parlamentului și are ce pierde. În loc să tacă, scrie. Muzeul din Kiustendil, unde s-a născut, e mic: fotografii, documente, un text de câteva pagini. Citește-l încet. Cei mai mulți oameni nu ajung niciodată în fața unei asemenea alegeri, dar e bine să știe că și un singur glas cântărește.',
  },
};
