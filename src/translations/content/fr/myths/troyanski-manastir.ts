import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un moine du mont Athos portait en Valachie une icône de la Vierge à trois mains. Il dormit chez l’ermite près de la rivière, et au matin le cheval fit trois pas et trébucha. Ils revinrent. La troisième fois, le cheval se coucha et regarda le moine comme le regardait l’icône. « Elle est arrivée chez elle », dit l’ermite. Le moine pleura et repartit seul. Du tournant, il se retourna. Quelqu’un lui faisait signe depuis le seuil. Et l’ermite avait les bras croisés.',
  historyBg:
    'Le monastère, près d’Orechak, est fondé vers 1600, et son église est peinte par Zahari Zograf. En 1872, Vassil Levski crée un comité secret parmi les moines eux-mêmes.',
  funFactBg:
    'La troisième main de l’icône rappelle saint Jean Damascène. Sa main tranchée se ressouda et, par reconnaissance, il ajouta à l’icône une main d’argent.',
  folkTaleBg:
    'Les gendarmes ottomans cherchaient Levski dans les cellules. Ils ouvrirent le placard du mur : un habit et des cierges. Mais derrière le placard on entendait des pas. « Qui marche là ? » « Le talassam », dit l’higoumène. « C’est l’un des premiers moines. » Les pas s’arrêtèrent, et du dedans vint un soupir si vieux que les gendarmes sortirent à reculons. On raconte que Levski se glissa hors de la cachette et sourit : « Bien soupiré, mon père. » L’higoumène pâlit : « Ce n’était pas moi. »',
  beliefsBg:
    'Devant les trois mains de la Vierge, on prie pour trois choses : une pour soi, une pour un proche et une pour quelqu’un à qui l’on en veut. La troisième, disent les moines, s’accomplit la première.',
};
