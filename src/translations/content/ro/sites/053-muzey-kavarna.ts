import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cavarna a fost Bizone, până când, în secolul I înainte de Hristos, un cutremur prăbușește în mare o parte din orașul antic. Muzeul arată ce a scăpat: ancore, amfore, podoabe de la Cirakman și monede ale lui Ivanko, fiul despotului Dobrotici. O parte din colecție, despre Dobrogea și mare, e așezată într-o veche baie turcească, unde lumina intră prin ochiurile mici ale cupolei.',
    workingHours: 'Lun–vin: 09:00–17:00, sâm: 10:00–15:00, dum: închis',
    admission: '3 leve (1,50 €)',
  },
  content: {
    heroSubtitle: 'Orașul care s-a scufundat și a ieșit iar la suprafață',
    fullDescription:
      'Cavarna începe ca port grecesc, cu numele Bizone, pierde o parte din ea în mare și tot rămâne. În vechea baie turcească, muzeul a așezat ancore, amfore și monede în așa fel încât să auzi picături. Orașului de azi îi plac însă chitarele. Da, când ieși, poți da peste statuia unui cântăreț rock.',
  },
};
