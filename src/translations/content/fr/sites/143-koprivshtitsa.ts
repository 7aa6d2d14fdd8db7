import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Koprivchtitsa est toute une ville en couleurs : bleu, ocre, tuile et griotte, et entre les murs coule la Topolnitsa. Près de quatre cents bâtiments sont des monuments culturels, la plupart du XIXe siècle, et beaucoup sont encore habités. Voici les maisons-musées de Kablechkov, Karavelov, Benkovski, Debelianov, Oslekov et Lioutov. Sur le petit pont de pierre où retentit le premier coup de fusil d’avril 1876, les enfants demandent toujours si c’était effrayant.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit (maisons-musées payantes)',
    tips: 'Un billet commun revient moins cher que six billets séparés. Viens en semaine ou reste pour la nuit : le soir, la ville est presque seule.',
  },
  content: {
    heroSubtitle: 'Des maisons bleues au bord d’une rivière brave',
    fullDescription:
      'Koprivchtitsa peut se visiter par couleurs : le bleu des Lioutov, l’ocre des murs, le rouge griotte des portes. Ou bien par les ponts qui enjambent la Topolnitsa et ses ruisseaux. Ou tu peux simplement suivre un chat. Tôt ou tard, tous les chemins passent près du pont où, en avril 1876, un fusil dit que l’attente est finie.',
  },
};
