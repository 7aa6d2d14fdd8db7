import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’iconostase de l’église de la Vierge, à Pazardjik, ressemble à un jardin découpé au couteau. Des maîtres de Debar ont tiré du noyer des grappes, des oiseaux, des anges et des scènes bibliques entières où les figures sont grandes comme une paume. L’église est achevée en 1837 ; dehors, elle est de pierre sévère et garde toute sa beauté pour l’intérieur. Une partie des icônes est de Stanislav Dospevski.',
    admission: 'Gratuit',
    tips: 'Place-toi de côté pour voir la profondeur de la sculpture. Cherche la danse de Salomé : elle est habillée en fille du pays.',
  },
  content: {
    heroSubtitle: 'Un bosquet de noyer taillé au ciseau',
    fullDescription:
      'Au-dehors, l’église est une maison de pierre réservée, basse et sévère. Ouvre la porte et tu entres dans un jardin de bois. Des grappes pendent, des oiseaux picorent, des anges se penchent et, au milieu de tout cela, une fille de roi danse en habits de la Renaissance nationale bulgare. Les sculpteurs y ont mis des années. Donne-leur au moins un quart d’heure.',
  },
};
