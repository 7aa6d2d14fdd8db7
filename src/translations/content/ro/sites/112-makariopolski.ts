import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stoian Mihailovski din Elena ajunge episcop sub numele Ilarion Makariopolski și schimbă istoria cu o tăcere. De Paștele lui 1860, la Constantinopol, sare peste numele patriarhului grec în slujbă și așa anunță bulgarii că își vor biserica lor. Casa în care s-a născut e una dintre cele mai vechi din oraș: de lemn, cu un cerdac larg, o vatră și un dulap care ascunde o cămăruță secretă.',
    admission: '3 leve (1,50 €)',
    tips: 'Întreabă unde e ascunzătoarea. Turnătoria de dascăli e foarte aproape, iar ambele muzee se văd cam într-o oră.',
  },
  content: {
    heroSubtitle: 'Un nume nerostit trezește o capitală',
    fullDescription:
      'Poate că lucrul cel mai curajos pe care l-a făcut cineva într-o biserică a fost să nu spună nimic. Băiatul născut în casa asta de lemn ajunge episcop și, într-o zi de Paște, sare peste un nume străin în fața a mii de oameni. În odăile din Elena e și azi umbră și liniște. Sunt o vatră, un minder și un dulap cu un secret. Un loc bun ca să înveți când se tace.',
  },
};
