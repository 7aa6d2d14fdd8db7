import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Apollonia Pontica, cel mai vechi oraș grecesc de pe țărmul bulgăresc, a încăput în câteva săli de lângă portul Sozopol. Aici sunt amfore scoase din mare, vase pictate din necropolă și mărunțișuri pe care oamenii le luau cu ei pe lumea cealaltă. Multe vase s-au scufundat cu încărcături întregi de vin și ulei, de aceea unele poartă și azi scoici pe pereți.',
    workingHours: '09:00–18:00 (vara), 09:00–17:00 (iarna)',
    admission: '6 leve (3 €)',
    tips: 'Leagă muzeul de o plimbare pe zidul cetății și printre casele vechi de lemn. Intră înainte de plajă: după-amiaza sălile sunt cele mai pline.',
  },
  content: {
    heroSubtitle: 'Orașul lui Apollo încape într-o amforă',
    fullDescription:
      'Ce rămâne dintr-un oraș din care marea s-a tot servit mii de ani? Vase cu dansatoare, ancore de piatră, sticluțe de parfum și amfore îmbrăcate în scoici. Muzeul din Sozopol e mic, dar fiecare obiect a călătorit mai mult decât cei mai mulți vizitatori. Intră înainte să te dai cu cremă: vitrinele îți vor fi recunoscătoare.',
  },
};
