import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Deux villages se haïssaient par-dessus la rivière au point que leurs chiens mêmes s’aboyaient dessus. Au printemps, l’eau emporta un berceau avec un enfant. On accourut des deux rives, mais il n’y avait pas de pont. Alors la montagne se pencha. Un homme à gauche et une femme à droite arrivèrent en même temps et sortirent l’enfant. On se disputa longtemps pour savoir à qui il était. Il n’était d’aucun des deux villages. On raconte qu’ils l’élevèrent ensemble, et que la montagne resta penchée. Elle voulait voir ce que cela donnerait.',
  historyBg:
    'Le Pont de Dieu est entre Liliatché et Tchiren, près de Vratsa. C’est le reste d’une grotte dont le plafond s’est effondré, ne laissant qu’une large arche de roche. On distingue tout près les traces d’une vieille forteresse.',
  funFactBg:
    'Sous l’arche, il fait frais même le jour le plus chaud, et la lumière renvoyée par l’eau joue sur la voûte, comme si le rocher se souvenait de la rivière.',
  folkTaleBg:
    'Le diable se vanta de bâtir en une nuit un plus beau pont. Il engagea un dragon pour chauffer le four, des talassams pour maçonner et des karakondjouls pour porter l’eau. Les karakondjouls burent l’eau, les talassams voulurent emmurer le diable, et le dragon s’endormit au chaud. Au premier coq, il y avait une brique. Le diable la lança de rage dans la rivière. Les grenouilles montèrent dessus et, comme on l’explique à Tchiren, racontent depuis l’histoire chaque soir, et toutes à la fois.',
  beliefsBg:
    'On passe le pont avec quelque chose pour la rive d’en face : une pomme, un caillou ou un bon mot. Qui veut se réconcilier avec quelqu’un l’attend au milieu. S’ils viennent tous les deux, c’est que c’est déjà fait.',
};
