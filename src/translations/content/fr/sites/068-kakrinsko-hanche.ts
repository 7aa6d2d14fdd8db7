import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dans la petite auberge de Kakrina, à la fin de décembre 1872, les gendarmes ottomans arrêtent Vassil Levski. Il y passe la nuit en venant de Lovetch, et à l’aube la maison est cernée. L’auberge a été relevée sur ses vieilles fondations, avec ses plafonds bas et son âtre, et il y a un monument à côté. Y eut-il un traître, et qui, les historiens en discutent encore.',
    admission: '3–4 leva / visite guidée 10 leva',
    tips: 'Place-toi sur le seuil et regarde vers la clôture : c’est par là qu’il a tenté de fuir. Kakrina est à environ 20 minutes en voiture de Lovetch, combine-la avec le musée de Levski.',
  },
  content: {
    heroSubtitle: 'L’hiver où la porte s’est refermée',
    fullDescription:
      'Une petite bâtisse au plafond bas se tient au bord de la route, au village de Kakrina. Un matin d’hiver de 1872, des gendarmes ottomans la cernent, et pour Vassil Levski la liberté finit à quelques pas de la porte. Qui a livré son chemin, on en discute encore, alors entre sans te hâter de montrer un coupable du doigt. Regarde l’âtre, le seuil bas et le champ au-dehors. Tu sentiras combien il s’en est fallu de peu.',
  },
};
