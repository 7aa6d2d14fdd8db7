import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stâncile lui Orfeu ies din pădurea de deasupra stațiunii Pamporovo ca un balcon de piatră spre tot sudul Rodopilor. După tradiție, Orfeu a cântat aici, iar copacii s-au aplecat să-l audă; vântul încă încearcă aceeași melodie. Poteca e ușoară și pinii miros frumos. De la capăt se văd Smolian, sate îndepărtate și creste lungi și albastre care nu se termină, doar pălesc.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'De la Pamporovo mergi vreo 45 de minute pe o potecă marcată. Platforma n-are balustradă peste tot, iar cel mai frumos e cu o oră înainte de apus.',
  },
  content: {
    heroSubtitle: 'Sală de concerte pentru vânt și pini',
    fullDescription:
      'După pădure, dintr-odată nu mai e pădure, ci aer. Stâncile lui Orfeu se ridică deasupra coastei, Smolian e jos, departe, iar dealurile se înșiră până la ultimul albastru. Se spune că Orfeu a cântat aici. Instrumentul nu s-a găsit, dar nici n-a căutat nimeni prin crengi. Oprește-te înainte de margine: publicul din spate vede același lucru și stă mai bine pe picioare.',
  },
};
