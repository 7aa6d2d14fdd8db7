import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La chapelle du centre de Pleven est un merci de pierre à ceux qui sont tombés pour la ville en 1877. Dans la crypte reposent les os de soldats russes et roumains, la plupart sans nom. Elle est construite entre 1903 et 1907 avec des dons de tout le pays. Les peintures sont chaudes et vives, et en bas, près du sarcophage, il fait frais et tout à fait silencieux.',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Du silence au milieu de la grande place',
    fullDescription:
      'Le mausolée est petit pour sa place, et c’est justement pourquoi on ne peut pas passer sans le voir. Des bandes rouges et blanches, une entrée sombre, quelques marches vers le bas, et soudain la ville se tait. Ici reposent les os de soldats tombés dans les batailles de Pleven en 1877, loin de chez eux. Entre sans hâte, même si tu n’as que cinq minutes.',
  },
};
