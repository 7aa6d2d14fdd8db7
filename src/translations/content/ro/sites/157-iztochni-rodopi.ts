import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vulturi suri cu aripi întinse pe mai bine de doi metri și jumătate se rotesc deasupra meandrelor Ardei, la Madjarovo. Centrul de natură e aici fiindcă stâncile acestea sunt rămășițele unui vulcan străvechi și le dau păsărilor balcoane comode. Înăuntru sunt filme, hărți și machete, iar afară, o platformă cu telescop. Hoitarul vine din Africa în fiecare primăvară și cei din oraș știu exact când.',
    admission: '3 leve (1,50 €)',
    tips: 'Întreabă de observarea păsărilor cu ghid și de zilele în care li se duce hrană. Cele mai active sunt între orele 10 și 13, după ce se încălzește aerul.',
  },
  content: {
    heroSubtitle: 'Vulturi cu orar și maniere alese',
    fullDescription:
      'Deasupra orașului Madjarovo, cerul e al vulturilor. Dimineața așteaptă să se încălzească aerul, își întind cei doi metri și jumătate de aripi și se ridică fără să bată din ele nici măcar o dată. La centru afli cine e cine și de ce are muntele nevoie de ei. Sunt sanitari cu vedere excelentă și fără zi liberă. Frumusețea lor vine treptat, dar apoi nu mai pleacă.',
  },
};
