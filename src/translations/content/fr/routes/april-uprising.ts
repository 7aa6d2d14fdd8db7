import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  stages: [
    { title: "Oborishté — l'assemblée secrète" },
    { title: 'Koprivchtitsa — le commencement', subtitle: '20 avril 1876' },
    { subtitle: 'IVe district révolutionnaire' },
    { subtitle: "Le drapeau de l'insurrection" },
    {},
    {},
    {},
    {},
    {},
    { title: 'Église Sveta Nédélia' },
    {},
    {},
    {},
    {},
    {},
  ],
};
