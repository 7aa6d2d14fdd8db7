import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Les coupoles dorées de Saint-Alexandre-Nevski sont un merci aux morts pour la liberté de la Bulgarie et le signe auquel tout le monde reconnaît Sofia. Les travaux, sur un projet d’Alexandre Pomerantsev, s’achèvent en 1912, et environ cinq mille personnes tiennent à l’intérieur. Il y a trois autels, de marbre et d’onyx, et la plus grosse cloche pèse près de douze tonnes. La crypte abrite l’une des plus riches collections d’icônes du monde orthodoxe.',
    workingHours: '07:00–19:00, crypte : 10:00–17:30 (mar–dim)',
    admission: 'Gratuit (crypte : 6 leva)',
    tips: 'Entre aux vêpres du samedi, quand chante le chœur. La crypte a son entrée à part, à gauche de la principale, et mérite une visite à elle seule.',
  },
  content: {
    heroSubtitle: 'Les coupoles dorées au-dessus des pavés jaunes',
    fullDescription:
      'La cathédrale Saint-Alexandre-Nevski est faite pour être vue de loin, mais le meilleur commence quand les yeux s’habituent à la pénombre. Du marbre de plusieurs pays, des cierges allumés et une immense coupole d’où te regarde Dieu Sabaoth. L’église est un merci aux morts de la guerre russo-turque, bâtie par un peuple qui venait de réapprendre à être un État.',
  },
};
