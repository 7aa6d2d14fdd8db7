import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’église Sveta Nédélia, à Batak, est le dernier refuge des habitants en mai 1876. Ses murs de pierre tiennent des jours, et dedans les gens creusent la terre de leurs mains pour trouver de l’eau aux enfants. Les murs portent encore des traces de balles. Elle a été bâtie en 1813 en soixante-quinze jours seulement, et depuis 2011 ceux qui y sont morts sont vénérés comme des saints.',
    admission: 'Avec un billet du Musée d’histoire',
    tips: 'C’est à la fois une tombe et une église, le téléphone reste donc dans la poche. Aux plus jeunes, raconte l’histoire d’avance et avec des mots simples.',
  },
  content: {
    heroSubtitle: 'Là où l’on parle avec les yeux',
    fullDescription:
      'L’église Sveta Nédélia, à Batak, est le tombeau de ceux qui y ont cherché refuge en mai 1876. On entre par une porte basse et on sort lentement. Dedans, pas besoin de conteur : les murs, les trous de balles et l’ossuaire suffisent. Avec des enfants, parlez dehors, sur le banc. Dis-leur la vérité avec des mots simples, puis dis-leur qu’on se souvient des morts par leur nom.',
  },
};
