import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Le prêtre ne demandait pas qui venait. Il versait du vin dans le feu et regardait jusqu’où sauterait la flamme. La plupart des flammes ne faisaient que soupirer. Devant le jeune Alexandre, le feu passa par-dessus le toit et éclaira la montagne. Pendant presque trois siècles, personne n’en vit de pareille. Puis vint un Romain interroger pour son fils. Le prêtre pencha la coupe, et le ciel rougit de nouveau. « Il tiendra le monde », murmura le vieillard. Plus tard, on appela le garçon Auguste.',
  historyBg:
    'Les gens montent sur cette colline depuis des milliers d’années. Les Thraces taillent dans le rocher des salles, des escaliers et des autels, et plus tard une forteresse pousse au-dessus. Était-ce ici le célèbre oracle de Dionysos, les savants en discutent encore.',
  funFactBg:
    'On relie le nom de Perperikon à l’hyperpère, une monnaie d’or byzantine. Le mot veut dire « passé par le feu », car c’est ainsi qu’on purifiait l’or.',
  folkTaleBg:
    'Un chercheur de trésors creusa trois nuits sous le trône de pierre. La première, il entendit un cheval s’ébrouer sous terre. La deuxième, il vit de la lumière dans les fentes. La troisième, le rocher s’ouvrit, et dedans se tenait un dragon attelé à un char d’or. « Prends-le », dit le dragon, « mais c’est toi qui entres dans le joug à ma place. » On raconte que l’homme redescendit au village les cheveux blancs et ne leva plus jamais une pioche. Le char est toujours là. Le dragon aussi.',
  beliefsBg:
    'La veille de la Saint-Jean, on n’allume pas de feu au sommet, car il en brûle alors un qu’on ne voit pas. Avec l’eau de pluie des creux du rocher, on se lave les yeux pour voir clair, mais personne n’en boit : c’est la coupe d’un autre.',
};
