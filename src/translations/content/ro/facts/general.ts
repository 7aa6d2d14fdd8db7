import type { GeneralFactTexts } from '../../language';

export const texts: GeneralFactTexts = [
  {
    text: 'Bulgaria poartă același nume din 681. Puține state din Europa pot spune asta despre ele.',
    cta: 'Descoperă începutul',
  },
  {
    text: 'Peste o treime din Bulgaria e pădure. Dacă te rătăcești, aproape sigur vei fi la umbră.',
    cta: 'Alege o potecă de pădure',
  },
  {
    text: 'Musala e cel mai înalt vârf din Balcani. Întrece Olimpul doar cu câțiva metri.',
    cta: 'Vezi vârfurile',
  },
  {
    text: 'În Strandja, nestinarii dansează desculți pe jar și spun că nu-i arde.',
    cta: 'Descoperă Strandja',
  },
  {
    text: 'Martenița, mărțișorul bulgarilor, se poartă până vezi o barză sau un pom înflorit. Apoi se leagă de o crenguță.',
    cta: 'Caută un pom înflorit',
  },
  {
    text: 'La horă te prinzi în coadă. În frunte merge doar cine știe toți pașii.',
    cta: 'Descoperă pasul următor',
  },
  {
    text: 'Pe deasupra litoralului trece Via Pontica, unul dintre marile drumuri ale păsărilor între Europa și Africa.',
    cta: 'Vezi locurile de la mare',
  },
  {
    text: 'În Bulgaria se cunosc mii de peșteri. La capătul unora n-a ajuns încă nimeni.',
    cta: 'Descoperă o peșteră',
  },
  {
    text: 'Lângă Kazanlâk sunt peste o mie de tumuli. Sub mulți dintre ei încă dorm regi traci.',
    cta: 'Pornește pe urmele lor',
  },
  {
    text: 'Salata șopska a fost inventată pentru turiști la mijlocul secolului al XX-lea. Culorile ei sunt ca ale steagului.',
    cta: 'Descoperă un loc gustos',
  },
];
