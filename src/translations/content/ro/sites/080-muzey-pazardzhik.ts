import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pazardjik e de veacuri oraș de iarmaroace, iar muzeul lui e așezat ca o piață bună: câte puțin din toate și mereu cu o poveste. Figurinele preistorice din tumulii din jur au mii de ani, iar lângă ele sunt frâie trace, cămăși de zale și mărfuri din prăvălii. Muzeul e întemeiat încă din 1911 și e printre cele mai vechi din țară. Colecția etnografică e într-o casă din apropiere, cu fațada pictată.',
    admission: '4 leve (2 €)',
    tips: 'Nu rata expoziția etnografică din casa lui Nikolaki Hristovici, una dintre cele mai frumoase din oraș.',
  },
  content: {
    heroSubtitle: 'O piață deschisă de opt mii de ani',
    fullDescription:
      'Numele orașului înseamnă „piață mică”, iar muzeul se poartă exact așa. Lângă o zeiță de lut stau un frâu, o balanță, un șorț țesut și o cămașă de zale. Fiecare rând e altă tarabă, doar că nu strigă nimeni și nu te poți tocmi. Alege un singur lucru și rămâi lângă el. Restul îl povestește el.',
  },
};
