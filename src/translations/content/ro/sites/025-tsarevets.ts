import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Deasupra cotiturilor râului Iantra, Țarevets păzește capitala celui de-Al Doilea Țarat Bulgar între 1185 și 1393. Intrarea mare trece pe un pod îngust și prin trei porți, în sus spre palat, spre casele boierilor și spre biserica patriarhală din vârf. Azi zidurile sunt ridicate la loc, iar biserica a fost pictată în anii '80 ai secolului al XX-lea cu figuri aspre și întunecate, de la care vizitatorii se ceartă și acum. Turnul lui Balduin amintește de împăratul latin care și-a sfârșit zilele la Tărnovo.",
    workingHours: '08:00–19:00 (vara), 09:00–17:00 (iarna)',
    admission: '15 leve (7,50 €) / 5 leve (2,50 €) elevi și studenți',
    tips: 'Mergi până la Stânca Osândiților, la capătul de nord: de acolo se vede cel mai bine cât de abrupt e spre râu. În unele seri, cetatea se aprinde în spectacolul „Sunet și lumină”.',
  },
  content: {
    heroSubtitle: 'Dealul de pe care se conduce un țarat',
    fullDescription:
      'Urcă pe jos și vei înțelege de ce Țarevets e o nucă tare: râul îl ține în brațe, iar singurul drum ușor trece prin trei porți. Dincolo de ele sunt cândva un palat, biserici, ateliere și sute de case, așezate pe coastă ca spectatorii la teatru. Azi pe străzi crește iarba, dar temeliile încă arată cine cu cine era vecin.',
  },
};
