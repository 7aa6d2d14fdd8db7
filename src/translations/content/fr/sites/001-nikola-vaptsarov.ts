import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le 7 décembre 1909 naît dans cette maison Nikola Vaptsarov, le poète qui écrit sur les machines, la mer et les gens ordinaires. Les pièces gardent la vie de tous les jours de sa famille ; lettres, photos et objets personnels suivent son chemin jusqu’à son exécution à Sofia, en juillet 1942. Ses derniers vers, écrits dans les heures d’avant la fin, se lisent ici lentement.',
    workingHours: '09:00–13:00, 14:00–17:00 (lun–dim)',
    admission: '3 leva (1,50 €) / 2 leva (1 €) réduit',
    tips: 'Le musée Néophyte de Rila et la maison de Velian sont à quelques minutes à pied : les trois tiennent dans une matinée.',
  },
  content: {
    heroSubtitle: 'Le poète qui croit en l’homme',
    fullDescription:
      'Cette maison de pierre au cœur de Bansko est la maison natale de Nikola Vaptsarov. Un voïvode (chef de troupe) et une institutrice y élèvent un garçon qui, plus tard, travaillera aux machines d’une usine et écrira sur elles comme si elles étaient vivantes. L’âtre, les tapis et la cour tranquille sont ceux qu’il a quittés. On repart en général d’ici avec l’envie d’ouvrir un livre.',
  },
};
