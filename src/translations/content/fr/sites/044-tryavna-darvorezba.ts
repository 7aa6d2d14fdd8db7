import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'À Triavna, deux sculpteurs parient à qui taillera le plus beau plafond, et pendant six mois chacun travaille seul dans sa pièce. Maître Dimitar Ochanetsa et son compagnon Ivan Botchoukovetsa œuvrent dans la maison Daskalov de la Saint-Georges à la Saint-Dimitri de 1808. Leurs soleils brillent encore au-dessus des visiteurs, et chacun décide lequel est le plus beau. À côté, des outils, des iconostases et des icônes des peintres de Triavna.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Des soleils taillés au ciseau fin',
    fullDescription:
      'À Triavna, même le plafond mérite qu’on s’allonge par terre. La maison du marchand Daskalov garde deux soleils de bois et, autour d’eux, l’histoire de la ville qui envoyait des artisans partout. Vois les compas, les ciseaux, les couleurs dans des coquilles de moules, et imagine le silence qu’il faut dans une pièce pour tailler une feuille aussi mince qu’une vraie.',
  },
};
