import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cetatea Oveci ocupă un platou de piatră abrupt deasupra orașului Provadia, la care ajungi pe un pod de lemn peste un hău. Primele ziduri sunt din Antichitatea târzie, dar puterea ei adevărată vine sub Al Doilea Țarat Bulgar, când sunt aici un mitropolit, locuințe și magazii pentru un asediu lung. Fântâna e săpată în stâncă la zeci de metri adâncime, iar o scară îngustă coboară ascuns spre oraș. În 1388, cetatea trece în mâinile lui Ali Pașa; după vorba cronicarilor, prin viclenie, nu prin asalt.',
    workingHours: 'Aprilie–octombrie: zilnic 09:00–18:00. Noiembrie–martie: 09:00–17:00.',
    admission: '4 leve (2 €)',
    tips: 'Urcă pe scara de piatră din oraș, dacă te țin picioarele, sau cu mașina până la intrarea de nord. Pe margine nu e balustradă peste tot: ține copiii de mână.',
  },
  content: {
    heroSubtitle: 'O cetate la care ajungi pe un pod',
    fullDescription:
      'Provadia trăiește jos, iar Oveci o privește de sus, de pe un platou cu pereți atât de drepți, că zidarii aproape n-au avut ce să adauge. Un pod de lemn te trece peste hăul uscat. Dincolo sunt străzi, biserici și o fântână în care privirea se scufundă înainte să găsească fundul.',
  },
};
