import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le konak (siège du pouvoir ottoman) de Vidin est construit pour des gouverneurs ottomans, mais ses encorbellements et ses avant-toits courbes rappellent plutôt la Renaissance nationale bulgare. Ses salles réunissent la partie la plus ancienne de l’histoire de la ville : les romaines Bononia et Ratiaria, des statues de marbre, des bijoux et des monnaies d’Ivan Sratsimir. Ratiaria a été la capitale de toute une province, et voici quelques-unes des rares richesses sauvées des pilleurs.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'La maison où Rome porte un fez',
    fullDescription:
      'Le musée de Vidin vit dans un vieux konak (siège du pouvoir ottoman), comme si Rome, le sultan et un bâtisseur bulgare avaient partagé un même toit. Dès l’entrée, c’est le Danube qui t’accueille, avec des ancres, des amphores et des villes que le fleuve a nourries puis mangées. Viennent ensuite les dieux de marbre de Ratiaria et les pièces d’argent du dernier tsar qui a régné ici.',
  },
};
