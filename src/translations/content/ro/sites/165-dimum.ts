import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lângă Belene, pe malul Dunării, romanii țineau o cetate mică și o vamă cu numele Dimum. Aici se plăteau taxe pentru tot ce trecea granița, iar funcționarii scriau mărfurile cu nu mai puțin zel decât cei de azi. Săpăturile arată ziduri, peceți și monede ale unor oameni veniți din tot imperiul. Peste ziduri crește iarba, iar peste apă începe insula Persin, cu păsările ei.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Partea dezgropată se vede într-un sfert de oră. Leag-o de parcul natural Persina, unde primăvara cuibăresc pelicani creți.',
  },
  content: {
    heroSubtitle: 'O vamă la care se oprește și azi',
    fullDescription:
      'Pe malul Dunării, la Belene, funcționarul Romei număra amfore, robi, miere și grâu. Fiecare barcă plătea. Acum vama e doar puțină atenție: un zid jos, o podea de piatră, vedere spre o insulă cu pelicani. Într-un sfert de oră ai văzut tot. Apoi tot îți mai vine să privești apa.',
  },
};
