import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cetatea Belogradcik e pe jumătate construită și pe jumătate născocită de natură. Stânci roșii, înalte cât catedralele, țin loc de ziduri, iar oamenii doar au astupat golurile dintre ele. Aici s-au apărat romani, bulgari și turci, iar ultimele focuri sunt din războiul sârbo-bulgar din 1885. În jur stau Călugării, Madona, Călărețul și Școlărița: fiecare stâncă are un nume și o poveste tristă.',
    workingHours: '09:00–19:00 (vara), 09:00–17:00 (iarna)',
    admission: '6 leve (3 €) / 2 leve (1 €) copii',
    tips: 'Urcă scările până la platforma cea mai de sus: de acolo stâncile se înșiră până la orizont. După ploaie, piatra alunecă.',
  },
  content: {
    heroSubtitle: 'Uriași de piatră păzesc poarta',
    fullDescription:
      'Un copil ar construi o cetate exact așa: întâi găsești stânci uriașe, apoi pui porți între ele. La Belogradcik, natura a făcut munca grea, iar soldații au adăugat ziduri, metereze și scări. Roșul vine de la fierul din piatră, iar la apus parcă a băgat cineva stâncile în priză.',
  },
};
