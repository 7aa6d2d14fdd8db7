import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Péroun vivait au Vihren et comptait chaque soir ses sommets. Une fois, il en manquait un. Une samodiva l’avait couvert de sa chemise, parce que c’était le plus petit et qu’il avait toujours froid. Le maître du tonnerre leva un éclair. « Frappe », dit-elle. « Seulement, il vient de s’endormir. » Péroun resta longtemps le bras levé. Puis il souffla l’éclair comme une bougie. C’est pourquoi, raconte-t-on, il y a parfois des éclairs sans tonnerre au-dessus du Pirin. Quelqu’un, là-haut, fait attention.',
  historyBg:
    'Le Vihren a 2 914 mètres, c’est le plus haut du Pirin et le deuxième de Bulgarie après le Moussala. Le sommet est en marbre, et l’on relie le nom de la montagne au dieu du tonnerre Péroun.',
  funFactBg:
    'À son pied pousse le pin de Baïkouchev. Il a environ mille trois cents ans, l’âge de l’État bulgare.',
  folkTaleBg:
    'Un petit chevrier monta chercher une chèvre et trouva au sommet une samodiva qui tremblait. « Péroun est fâché contre moi », dit-elle. L’enfant lui jeta sur les épaules sa petite pelisse à l’envers, le poil dehors. Alors il tonna de tous côtés, sauf autour d’eux. Péroun, rient les chevriers, chercha la samodiva toute la nuit et ne voyait que deux chèvres, dont une bien sage. Au matin, la petite pelisse était pliée sur le seuil. On l’avait raccommodée avec un fil qui luisait dans le noir.',
  beliefsBg:
    'Au sommet, on ôte soi-même son chapeau avant que le vent ne le réclame. On ne monte pas fâché : Péroun cherche qui est en faute. Parfois, disent les bergers, il trouve les deux.',
};
