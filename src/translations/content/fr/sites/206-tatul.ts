import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Au sommet d’un rocher, près du village de Tatoul, est taillée une tombe ouverte au ciel. Un souverain ou un prêtre thrace, honoré comme un demi-dieu, y reposait, et beaucoup reconnaissent dans le lieu les descriptions de la tombe d’Orphée. Autour du rocher, des marches, des niches et des rigoles pour le vin des offrandes et, plus bas, un solide mur de gros blocs élevé aux IVe–IIIe siècles avant J.-C. Le jour le plus long de l’année, les gens viennent encore dans le noir accueillir le soleil près du sarcophage.',
    workingHours: 'Été : tous les jours 09:00–19:00. Hiver : tous les jours 09:00–17:00.',
    admission: '3 leva (1,50 €)',
    tips: 'Du parking, on marche une dizaine de minutes par un sentier plat. Le mieux est tôt le matin, quand il n’y a personne et qu’on n’entend que les alouettes. Momtchilgrad est à environ 15 km.',
  },
  content: {
    heroSubtitle: 'Un lit de pierre ouvert au soleil levant',
    fullDescription:
      'Le rocher de Tatoul a des marches, des niches et, au sommet, un lit pour un homme que les gens voulaient voir plus près du soleil. Son nom manque. Ici on l’appelle Orphée, les savants sont plus prudents, et les alouettes chantent comme si la question était réglée depuis longtemps. Reste en bas et laisse le vent entrer dans la conversation.',
  },
};
