import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Cent pays rangés par tintement',
    fullDescription:
      'Sur une colline près de Sofia pendent des cloches du monde entier : grosses, fines, drôles, solennelles, l’une presque comme une marmite, l’autre comme une tulipe. Elles ont été envoyées par des pays qui ne s’entendent pas toujours entre eux. Mais ici, la conversation prend. Quatre hauts piliers de béton les réunissent, le vent passe au milieu, et les enfants courent du Japon au Brésil en huit secondes.',
  },
};
