import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'On mena le patriarche Euthyme sur le rempart pour le décapiter devant tous. Le bourreau leva l’épée, et son bras resta en l’air. Personne ne le tenait. Il n’était simplement plus à lui. Euthyme le regarda et pria pour lui. L’épée tomba toute seule. On envoya le vieillard en exil, et toute la ville le suivit jusqu’au dernier tournant. « À qui nous laisses-tu ? », cria quelqu’un. « À la Sainte Trinité », répondit-il.',
  historyBg:
    'L’église patriarcale se dresse au sommet de Tsarevets. En 1393, le dernier patriarche de Tarnovo, Euthyme, est emmené en exil, et ses élèves emportent les livres dans de lointains monastères.',
  funFactBg:
    'Les peintures de l’église sont de 1985 et ne ressemblent en rien aux anciennes : les figures sont sombres et aiguës, comme si l’on s’en souvenait d’un rêve.',
  folkTaleBg:
    'Un élève du patriarche cacha sous son habit un livre encore humide d’encre. « Que portes-tu ? », l’arrêta le garde. « Du pain », mentit le jeune homme. « Romps-le. » Il sortit le livre, et il sentait la galette chaude. Le garde en détacha un coin, le mâcha et lui fit signe de passer. On raconte que le livre se lit encore. À la dernière feuille manque un petit coin, et à côté une autre main a ajouté : « Bon appétit à lui. »',
  beliefsBg:
    'Au sommet, on allume un cierge à un autre cierge, et non à une allumette. Ainsi, disent les vieux, ont été sauvées les lettres aussi. Qui veut apprendre quelque chose par cœur le chuchote sur le seuil et, en sortant, le sait déjà.',
};
