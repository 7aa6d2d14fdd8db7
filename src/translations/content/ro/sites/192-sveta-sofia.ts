import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Capitala Bulgariei poartă numele acestei biserici de cărămidă, modestă și mai veche decât aproape tot ce are în jur. Sfânta Sofia e construită în secolul al VI-lea peste lăcașuri și mai vechi, iar sub ea e necropola Serdicăi, cu morminte pictate cu grădini ale raiului. Clopotul ei atârnă de un copac. Lângă zid arde focul Soldatului Necunoscut, iar în grădinița din spate se odihnește Ivan Vazov, sub un bolovan mare de piatră.',
    admission: 'Gratuit (nivelul subteran: 6 leve)',
    tips: 'Coboară la nivelul subteran: cei mai mulți nu știu de el. Catedrala Sfântul Aleksandr Nevski e chiar peste drum.',
  },
  content: {
    heroSubtitle: 'Biserica ce a botezat o capitală',
    fullDescription:
      'N-are cupole de aur, n-are clopotniță înaltă, iar clopotul îi atârnă de un copac. Sfânta Sofia își permite să fie modestă, fiindcă un oraș întreg îi poartă numele. Înăuntru, bolțile de cărămidă sunt înalte și aproape goale. Iar sub podea e altă lume: morminte, mozaicuri și urme de lăcașuri mai vechi. Coboară cu pași ușori, acolo oamenii dorm de mult.',
  },
};
