import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Meșteri din ținutul Kostur se așază la Brațigovo în secolul al XVIII-lea și construiesc biserici, poduri și case în toată Tracia. Muzeul le păstrează uneltele și cuvinte din graiul secret după care se recunoșteau pe șantier. Cealaltă jumătate a poveștii e despre aprilie 1876, când Brațigovo rezistă mai bine de o săptămână sub conducerea lui Vasil Petleșkov. El ia asupra lui toată vina, ca să-i salveze pe ceilalți.',
    admission: '4 leve (2 €) / 2 leve (1 €) redus / ghid 10 leve',
  },
  content: {
    heroSubtitle: 'Meșteri cu limbă secretă',
    fullDescription:
      'Meșterii din Brațigovo puteau să ridice un pod, o clopotniță și o casă fără să ridice și vocea, fiindcă vorbeau într-o limbă pe care n-o mai înțelegea nimeni. Muzeul păstrează ferăstraie, planșete și cuvinte din graiul acela. Apoi povestea trece la aprilie 1876, când aceleași mâini ridică întărituri în jurul propriului oraș. Se pare că meșterii știu și când să nu cedeze.',
  },
};
