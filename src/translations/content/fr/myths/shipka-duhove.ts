import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un voyageur passait le col dans le brouillard et entendit des pas, nombreux et lents. Il s’écarta pour les laisser passer. Défilaient des soldats aux sourcils blancs de givre, et aucun ne le regarda. Le dernier était un garçon sans gants. « Tiendrons-nous ? », demanda-t-il. « Vous avez tenu », dit le voyageur. Le garçon rit et courut le dire aux autres. On raconte que le brouillard se leva d’un coup. L’homme avait de la neige sur l’épaule. On était en juillet.',
  historyBg:
    'En août 1877, des soldats russes et des volontaires bulgares défendent le col. L’hiver suivant, le froid prend plus de gens que les balles. Le monument du sommet est inauguré en 1934.',
  funFactBg:
    'Quand les cartouches manquèrent, les défenseurs reçurent l’ennemi avec des pierres et des troncs. Vazov l’a entendu des volontaires eux-mêmes.',
  folkTaleBg:
    'Une grand-mère du village de Chipka tricotait chaque automne des chaussettes et les laissait sur le seuil. Au matin, elles n’y étaient plus. « C’est le chat qui les traîne », grommelait le grand-père. Un jour, elle sema de la farine sur le seuil. Des pas nus venaient du col et y retournaient chaussés. Elle tricota jusqu’à son dernier jour. On l’enterra à la première neige. Au matin, se souvient-on au village, il y avait autour de la tombe des centaines de traces de chaussettes, en rangs droits, comme à la revue.',
  beliefsBg:
    'On passe le col à la nuit sans chanter. Si quelqu’un se devine dans le brouillard, on dit seulement : « Bonsoir, les gars. » On allume aussi un cierge pour celui dont on ne sait pas le nom, car c’est justement lui qui le cherche.',
};
