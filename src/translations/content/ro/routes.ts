import type { NamesOf } from '../names';

export const routes: NamesOf<'routes'> = {
  routes: {
    'levski-path': { name: 'Drumul lui Levski', badge: { name: 'Apostolul Libertății' } },
    'heroes-revolution': { name: 'Haiduci și revoluționari', badge: { name: 'Rebel' } },
    'medieval-bulgaria': { name: 'Fortărețele Bulgariei', badge: { name: 'Scutul Apărătorului' } },
    monasteries: { name: 'Locurile Sfinte ale Bulgariei', badge: { name: 'Pelerin' } },
    revival: { period: 'sec. XVIII–XIX', badge: { name: 'Om al Renașterii' } },
    'liberation-war': { name: 'Războiul Ruso-Turc 1877–78', badge: { name: 'Eliberator' } },
    'thracian-heritage': { name: 'Lumea Mistică a Tracilor', period: 'sec. XV î.Hr. – sec. I' },
    'nature-wonders': { name: 'Minunile Bulgariei', badge: { name: 'Explorator al Naturii' } },
    'ilinden-preobrazhenie': {
      name: 'Răscoala de la Ilinden-Preobrajenie',
      badge: { name: 'Luptător din Strandja' },
    },
    'bulgarian-tsars': { name: 'Țarii Bulgari', badge: { name: 'Titlu Regal' } },
    'black-sea-odyssey': { name: 'Odiseea Mării Negre', badge: { name: 'Lup de Mare' } },
  },
};
