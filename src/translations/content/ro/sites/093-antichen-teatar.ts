import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Teatrul antic din Plovdiv stă ascuns sub pământ cincisprezece veacuri, până când o alunecare de teren îl dă de gol în anii '70 ai secolului al XX-lea. E construit la hotarul dintre secolele I și al II-lea și avea loc pentru vreo șase mii de spectatori, iar pe băncile de marmură încă se văd numele cartierelor de atunci. În spatele scenei sunt Rodopii. În serile de vară se cântă din nou operă, iar actorii se aud iar până în ultimul rând, fără microfon.",
    admission: '10 leve (5 €) / 4 leve (2 €) elevi și studenți',
    tips: 'Așază-te pe rândul de sus spre apus. Dacă e spectacol, vezi din timp de bilete, iar pentru piatră ia o pernuță.',
  },
  content: {
    heroSubtitle: 'Marmura care aude fiecare cuvânt',
    fullDescription:
      'Așază-te pe rândul de sus și roagă pe cineva să șoptească ceva de pe scenă. Teatrul antic din Plovdiv e construit de oameni care se pricep la sunet, la vânt și la locuri bune pentru oaspeții de seamă. Azi se cântă aici opere și rock, iar ziua, pe rânduri se încălzesc șopârle. Scena e întoarsă spre sud și Rodopii stau în spatele ei ca un decor pe care nu-l plătește nimeni.',
  },
};
