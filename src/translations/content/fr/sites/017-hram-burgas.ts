import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La plus grande église de Bourgas est dédiée aux saints frères Cyrille et Méthode et construite au tournant des XIXe et XXe siècles. Le plan est de l’architecte italien Ricardo Toscani, qui donne à la jeune ville portuaire une église à haute coupole, visible aussi de la mer. Entre un jour de soleil : les vitraux laissent sur le sol des taches de couleur qui avancent lentement vers l’autel.',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'La coupole que connaissent les marins',
    fullDescription:
      'Au centre de Bourgas, les rues sont droites et l’air sent la mer et le café. Puis tu passes la lourde porte, et la ville reste dehors. Tout en haut, la lumière entre par la coupole, et les colonnes mènent les yeux jusqu’à l’autel. L’église porte le nom de deux frères qui changent les sons en lettres.',
  },
};
