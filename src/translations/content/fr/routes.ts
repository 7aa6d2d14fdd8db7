import type { NamesOf } from '../names';

export const routes: NamesOf<'routes'> = {
  routes: {
    'levski-path': { name: 'Le Chemin de Levski', badge: { name: 'Apôtre de la Liberté' } },
    'heroes-revolution': { name: 'Haïdouks et révolutionnaires', badge: { name: 'Rebelle' } },
    'medieval-bulgaria': { name: 'Les Forteresses de Bulgarie', badge: { name: 'Bouclier du Défenseur' } },
    monasteries: { name: 'Les Lieux Saints de Bulgarie', badge: { name: 'Pèlerin' } },
    revival: { period: 'XVIIIe–XIXe s.', badge: { name: 'Homme de la Renaissance' } },
    'liberation-war': { name: 'Guerre russo-turque 1877–78', badge: { name: 'Libérateur' } },
    'thracian-heritage': { name: 'Le Monde Mystique des Thraces', period: 'XVe s. av. J.-C. – Ier s.' },
    'nature-wonders': { name: 'Les Merveilles de Bulgarie', badge: { name: 'Explorateur de la Nature' } },
    'ilinden-preobrazhenie': {
      name: 'Insurrection d’Ilinden-Transfiguration',
      badge: { name: 'Combattant de Strandja' },
    },
    'bulgarian-tsars': { name: 'Les Tsars Bulgares', badge: { name: 'Titre Royal' } },
    'black-sea-odyssey': { name: 'Odyssée de la Mer Noire', badge: { name: 'Loup de Mer' } },
  },
};
