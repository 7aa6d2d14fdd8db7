import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Trei arce de piatră sar peste Arda, lângă Ardino, de la începutul secolului al XVI-lea și nu s-au clintit încă. Podul are 56 m, iar arcul cel mai înalt se ridică la aproape doisprezece metri peste apă. Se spune că meșterul a terminat lucrarea tatălui zidind în ea umbra iubitei, iar altă poveste vede în piatră urma pasului diavolului. La prânz, oglindirea închide arcul într-un cerc întreg.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'De la Ardino sunt vreo 10 km, ultimii pe un drum îngust de pământ. Lângă pod râul e mic și bun de bălăcit: ia încălțări de schimb.',
  },
  content: {
    heroSubtitle: 'Un arc care la prânz se face cerc',
    fullDescription:
      'Podul de peste Arda are o jumătate de mie de ani și nu folosește balustradă. Râul îi ține loc de oglindă: când apa e liniștită, cele trei arce se închid în cercuri. Unii jură că în piatră e urma pasului diavolului. Alții caută umbra zidită de meșter. Toți coboară să se bălăcească.',
  },
};
