import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'L’église au-dessus du gouffre s’écroulait chaque nuit. Le maître d’œuvre ne voulait emmurer l’ombre de personne. « J’emmurerai une chanson », dit-il, et il chanta en posant les pierres. Au matin, le mur était debout, et lui était devenu muet. On raconte que dès que le vent souffle des gorges, une voix d’homme chante dedans, sans paroles. Une fois, un chanteur essaya de la suivre. Au passage le plus difficile, la voix s’arrêta et attendit qu’il reprenne son souffle.',
  historyBg:
    'La forteresse garde la route qui va par les Rhodopes à la mer Égée. Le tsar Ivan Assen II la renforce en 1231, et l’église de la Vierge de Petritch se tient toujours au bord du rocher.',
  funFactBg:
    'L’église a deux étages, comme une maison : en bas on entreposait, en haut on priait. Il ne lui manquait que des voisins.',
  folkTaleBg:
    'Le chevalier Renier fut assiégé ici treize mois. Le pain s’épuisa, les histoires aussi. Une nuit, une ombre s’assit en face de lui. « Qui es-tu ? » « Quelqu’un d’ici. » Ils jouèrent aux cailloux, et le chevalier perdit ses éperons, son bouclier et enfin son nom. Quand on vint le libérer et qu’on l’appela, il ne se retourna pas. « Va », chuchota le mur, « je te le rends. » Le talassam ne garda que les éperons. Les vieux muletiers les entendaient la nuit tinter sur les marches.',
  beliefsBg:
    'On ne jette pas de cailloux dans le gouffre : le talassam les remonte, et au matin tu les trouves sur ton seuil. Dans l’église, on chante doucement, pour que celui du mur puisse aussi entendre sa voix.',
};
