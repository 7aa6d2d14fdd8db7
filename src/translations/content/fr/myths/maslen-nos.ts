import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un navire chargé d’amphores d’huile fuyait la tempête et quelque chose sous la tempête. « Cassez-les ! », cria le capitaine. L’huile se répandit, la mer devint lisse comme du verre, et pour la première fois tous virent ce qui nageait dessous. La chose aussi les vit. Personne ne bougea. Le navire glissa jusqu’au rivage sans un bruit. On raconte que jusqu’à la fin de leur vie les marins mangèrent leur pain sec et ne dirent pas un mot.',
  historyBg:
    'Les rochers immergés du cap, près de Primorsko, ont perdu bien des navires. On relie son nom, Maslen Nos, le cap de l’Huile, aux cargaisons qui se répandaient et calmaient les vagues.',
  funFactBg:
    'L’huile calme vraiment les vagues. Les marins le savaient depuis l’Antiquité, et Benjamin Franklin l’a vérifié avec une cuillerée d’huile dans un étang.',
  folkTaleBg:
    'Un automne, l’huile du phare s’épuisa, et une voile se devinait dans la tempête. La fille du gardien versa dans la lampe la réserve de tout l’hiver. Le navire vira au dernier moment. « Heureusement qu’il y avait deux feux », dit le capitaine, « l’un en haut et l’autre en bas, tout près de l’eau. » « En bas, il n’y a personne », répondit le gardien. Les pêcheurs croient que le second feu s’allume encore quand quelqu’un, sur cette côte, donne ce qui lui reste pour un inconnu.',
  beliefsBg:
    'Avant la tempête, les pêcheurs versent dans l’eau trois gouttes d’huile et disent : « Que cela te soit doux, ma vieille. » Si la tache s’étale en rond, ils sortent. Si elle va contre le vent, ils se rappellent qu’ils ont à faire à la maison.',
};
