import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Quand Tarnovo tomba, les vainqueurs invitèrent cent dix boyards dans une église. Aucun n’en sortit. L’un d’eux arriva en retard, car il fermait la porte de sa tour, et trouva le seuil rouge. Il revint pour ouvrir, mais la ville n’avait déjà plus de portes. Depuis, il fait le tour des murailles avec une grande clé de fer. S’il rencontre quelqu’un, il ne demande qu’une chose : « Tu entres ou tu sors ? » Ne te hâte pas de répondre.',
  historyBg:
    'Tsarevets est la colline du trône du Second Empire bulgare jusqu’en 1393. La ville tombe alors après trois mois de siège, et c’est leur contemporain Grigori Tsamblak qui parle des boyards massacrés dans l’église.',
  funFactBg:
    'Le rocher d’où l’on jetait les condamnés pour trahison s’appelle le Rocher des exécutions. En 1300, même un patriarche y finit son chemin.',
  folkTaleBg:
    'Sous le palais, il y avait un passage secret jusqu’à la Yantra. On raconte que la dernière nuit un forgeron y fit passer les enfants du quartier, accrochés à une même corde. Il les compta en haut : trente-deux. Il les compta au milieu : trente-trois. Il n’osa pas allumer de bougie. Près de la rivière, les enfants étaient de nouveau trente-deux, et au dernier nœud de la corde pendait une boucle de boyard comme personne n’en portait plus depuis cent ans.',
  beliefsBg:
    'Si tu entends des pas sur la muraille après le coucher du soleil, laisse le passage du côté du gouffre, car les boyards marchent du côté intérieur. Une pièce trouvée sur la colline ne se ramasse pas avant d’avoir demandé à voix haute à qui elle est.',
};
