import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sub vulcanul stins Kojuh, din pământ iese apă fierbinte de vreo 75 de grade, iar aburul i se vede încă din drum. Aici își petrece Vanga ultimii ani și, la dorința ei, e ridicată biserica Sfânta Petka a Bulgariei. Svetlin Rusev o pictează cu chipuri de la care lumea se ceartă și azi. Casa ei modestă și grădina primesc oaspeți tot anul.',
    workingHours: 'Tot anul (biserica 08:00–19:00)',
    admission: 'Gratuit',
    tips: 'Izvoarele fierbinți sunt de privit; pentru scăldat sunt bazine în apropiere. Orașul antic Heraclea Sintica e de cealaltă parte a dealului.',
  },
  content: {
    heroSubtitle: 'Pământ cald sub un vulcan adormit',
    fullDescription:
      'Iarna, Rupite pare un loc vrăjit: abur peste iarbă, maluri verzi în plin ger și un deal care cândva arunca lavă. Lumea vine cu tot felul de întrebări. Unii caută povestea Vangăi, alții se uită la păsări, alții se așază pur și simplu lângă apă. E loc pentru toți, dacă vorbesc încet.',
  },
};
