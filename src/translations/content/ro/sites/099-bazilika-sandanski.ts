import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sub Sandanski de azi stă un oraș antic cu episcop, colonade și podele de mozaic. Bazilica episcopală e construită și refăcută între secolele IV și VI: o curte cu fântână, coloane de marmură, iar sub picioare, covoare de piatră cu păsări, împletituri și cruci. Toate sunt în centrul orașului, printre blocuri, și tocmai de aceea te surprind.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Mozaicuri printre blocurile de azi',
    fullDescription:
      'Coloanele stau în centrul orașului Sandanski, iar pe balcoanele vecine se usucă prosoape. Exact așa arată un oraș care n-a plecat niciodată. Bazilica episcopală e de pe vremea când creștinismul construiește deja cu îndrăzneală: o curte largă, marmură, apă și o podea pe care treci ca printr-o grădină.',
  },
};
