import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un serpent mordit Eurydice dans l’herbe, et la chanson d’Orphée se brisa. Il prit sa lyre et la suivit en bas, où la rivière rugit et d’où rien de vivant ne revient. Il joua si bien que les ombres en oublièrent de pleurer. « Emmène-la », dit Hadès, « mais ne regarde pas en arrière. » En haut, il faisait déjà plus clair. Il restait trois marches. Et derrière lui, Orphée n’entendait rien. Il se retourna. Elle était là.',
  historyBg:
    'La rivière de Trigrad se jette sous terre de quarante-deux mètres et disparaît dans le noir. Les Thraces tenaient de tels lieux pour des portes vers le monde d’en bas. On entre aujourd’hui jusqu’à la cascade par un tunnel percé dans le rocher.',
  funFactBg:
    'Les branches et les arbres que la rivière emporte dans la grotte ne sont jamais ressortis de l’autre côté. La teinture lâchée dans l’eau ressort, mais seulement après plus d’une heure.',
  folkTaleBg:
    'Trois ans de suite, la rivière se tarit à la moisson. Les vieux savaient pourquoi : la lamia de la Gorge se roulait en boule et la bouchait jusqu’à ce qu’on lui jette un agneau. La quatrième année, un petit chevrier bourra une peau d’agneau de chaux vive. La lamia l’avala d’un coup, s’enflamma du dedans et but la moitié de la rivière pour s’éteindre. Puis il y eut un coup de tonnerre. On raconte que depuis elle rugit là-dessous, mais plus de faim.',
  beliefsBg:
    'Qui jette une brindille à la rivière ne l’attend pas en face : ce que la Gorge prend, elle ne le rend pas. Les bergers ne jouent pas le dos à l’entrée, et les amoureux montent les marches côte à côte, jamais l’un derrière l’autre.',
};
