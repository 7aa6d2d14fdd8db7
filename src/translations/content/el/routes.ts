import type { NamesOf } from '../names';

export const routes: NamesOf<'routes'> = {
  routes: {
    'levski-path': { name: 'Το Μονοπάτι του Λέφσκι', badge: { name: 'Απόστολος της Ελευθερίας' } },
    'heroes-revolution': { name: 'Χαϊντούκοι και επαναστάτες', badge: { name: 'Επαναστάτης' } },
    'medieval-bulgaria': { name: 'Τα Φρούρια της Βουλγαρίας', badge: { name: 'Ασπίδα του Υπερασπιστή' } },
    monasteries: { name: 'Οι Ιεροί Τόποι της Βουλγαρίας', badge: { name: 'Προσκυνητής' } },
    revival: { period: '18ος–19ος αι.', badge: { name: 'Αναγεννητής' } },
    'liberation-war': { name: 'Ρωσοτουρκικός Πόλεμος 1877–78', badge: { name: 'Ελευθερωτής' } },
    'thracian-heritage': { name: 'Ο Μυστικός Κόσμος των Θρακών', period: '15ος αι. π.Χ. – 1ος αι.' },
    'nature-wonders': { name: 'Τα Θαύματα της Βουλγαρίας', badge: { name: 'Εξερευνητής της Φύσης' } },
    'ilinden-preobrazhenie': {
      name: 'Εξέγερση Ίλιντεν-Μεταμόρφωσης',
      badge: { name: 'Μαχητής της Στράντζας' },
    },
    'bulgarian-tsars': { name: 'Οι Βούλγαροι Τσάροι', badge: { name: 'Βασιλικός Τίτλος' } },
    'black-sea-odyssey': { name: 'Οδύσσεια της Μαύρης Θάλασσας', badge: { name: 'Θαλασσόλυκος' } },
  },
};
