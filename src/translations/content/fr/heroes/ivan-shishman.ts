import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Ivan Chichman est le fils du tsar Ivan Alexandre et de la belle Théodora. Il grandit dans un palais aux livres dont les images brillent encore d’or, et hérite d’un royaume divisé.\n\nQuand il monte sur le trône en 1371, son frère règne à Vidin, Dobrotitsa au bord de la mer, et du sud arrivent les Ottomans. Le tsar cherche la paix, noue des alliances, s’abrite derrière ses forteresses et ressort se battre. Même sa sœur Kéra Tamara part pour le palais du sultan afin d’épargner la guerre à sa patrie. À l’été 1393, Tarnovo est assiégée. Pendant trois mois, le patriarche Euthyme la défend, car le tsar est à Nikopol, au bord du Danube. Le 17 juillet, la ville tombe.\n\nIvan Chichman périt deux ans plus tard.\n\nLes livres disent peu de chose de sa mort, mais les chansons n’ont pas voulu le laisser partir. Il y mène son armée vers Sofia, se bat près de l’Iskar et à Samokov, et ne se rend jamais.\n\nAlors, quand tu entendras la chanson qui commence par l’aube et une armée en marche, écoute bien. C’est ainsi qu’un peuple s’est rappelé pendant cinq siècles qu’il avait eu un tsar.',
};
