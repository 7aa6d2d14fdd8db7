import type { GeneralFactTexts } from '../../language';

export const texts: GeneralFactTexts = [
  {
    text: 'Bulgaria has kept its name since 681. Few countries in Europe can say that.',
    cta: 'Discover the beginning',
  },
  {
    text: "More than a third of Bulgaria is forest. If you get lost, it'll probably be in the shade.",
    cta: 'Pick a forest path',
  },
  {
    text: 'Musala is the highest peak in the Balkans. It beats Olympus by only a few meters.',
    cta: 'See the peaks',
  },
  {
    text: "In Strandzha the nestinari dance barefoot on glowing embers and say that it doesn't burn.",
    cta: 'Discover Strandzha',
  },
  {
    text: 'A martenitsa is worn until you see a stork or a tree in bloom. Then you tie it to a branch.',
    cta: 'Find a blooming tree',
  },
  {
    text: 'You join a horo at its tail. Only the one who knows every step may lead it.',
    cta: 'Discover the next step',
  },
  {
    text: 'Via Pontica runs along the Black Sea coast: one of the great bird roads between Europe and Africa.',
    cta: 'See the seaside',
  },
  {
    text: 'Thousands of caves are known in Bulgaria. In some of them nobody has reached the end yet.',
    cta: 'Discover a cave',
  },
  {
    text: 'Around Kazanlak there are more than a thousand mounds. Thracian rulers still sleep under many of them.',
    cta: 'Follow their traces',
  },
  {
    text: 'Shopska salad was invented for tourists in the middle of the 20th century. Its colors are those of the flag.',
    cta: 'Find good food',
  },
];
