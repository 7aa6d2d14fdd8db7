import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Les assiégés lâchèrent leur dernière colombe blanche pour chercher du secours, et elle revint avec un épi de blé. On la lâcha de nouveau, et de nouveau elle apporta un épi. Une petite fille sema les grains dans les fentes de la muraille. Ils poussaient la nuit, et au matin il y avait du pain pour un jour de plus. Tout l’été, l’ennemi guetta des pleurs et n’entendit que des roucoulements. Du blé, raconte-t-on, pousse encore sur le mur. Ne l’arrache pas. On ne sait pas qui attend.',
  historyBg:
    'Peristera est une forteresse protobyzantine au-dessus de la ville de Péchtera. Les archéologues y ont découvert une citerne, une église et des entrepôts avec des jarres où un homme entier se cacherait.',
  funFactBg:
    '« Peristera » veut dire colombe en grec. La colline a aussi un second nom, celui de sainte Petka, car à un bel endroit un seul nom ne suffit pas.',
  folkTaleBg:
    'Krali Marko s’endormit au pied de la forteresse, et le talassam descendit lui voler son cheval. Toute sa vie, il n’avait fait le tour que des mêmes murs. Charkolia regarda par-dessus son épaule, vit qu’il n’avait personne sur le dos et hennit de rire. En trois bonds, ils passèrent la Thrace, les Rhodopes et la mer. Ils revinrent avant les coqs. Marko trouva la crinière tressée en deux cents tresses. Et le talassam, remarqua-t-on, n’effraya plus personne avant longtemps. Il avait de quoi se souvenir.',
  beliefsBg:
    'On ne chasse pas une colombe du mur, car elle porte peut-être des nouvelles pour un autre. Au pied de la forteresse, on n’attache pas un cheval d’un nœud : au matin, sa crinière est tressée, et il regarde comme s’il avait vu la mer.',
};
