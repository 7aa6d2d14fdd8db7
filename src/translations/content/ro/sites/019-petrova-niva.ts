import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Într-o poiană de lângă râul Veleka, în vara lui 1903, delegați din toată Strandzha hotărăsc să se ridice la luptă. Printre ei sunt Mihail Gherdjikov, Lazar Madjarov și Stamat Ikonomov. Răscoala izbucnește în noaptea dinaintea Schimbării la Față și rămâne în istorie cu numele sărbătorii. Azi, la Petrova Niva sunt un monument, un paraclis și un mic muzeu, iar în fiecare august poiana se umple din nou.',
    workingHours: 'Tot anul',
    admission: '2 leve (1 €)',
  },
  content: {
    heroSubtitle: 'Poiana în care Strandzha hotărăște',
    fullDescription:
      'Drumul spre Petrova Niva trece prin atâta pădure, că înțelegi de ce a fost aleasă. Nu sunt sală, scaune și paznici la ușă, doar stejari și o poiană largă. În vara lui 1903, oameni din sate apropiate și îndepărtate urcă pe ascuns ca să ia o hotărâre din care nu mai e întoarcere. Monumentul e alb și se vede abia când ieși dintre copaci.',
  },
};
