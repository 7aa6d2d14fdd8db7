import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Une lamia grise entrait de la mer dans la rivière et guettait les barques. Du rocher la regardait un lion, venu on ne sait d’où. Trois nuits, ils ne firent que se regarder. La quatrième, elle tendit la patte vers un enfant endormi dans une barque, et le lion bondit. L’eau se referma sur les deux. Au matin, une tête de pierre regardait du rocher, et des fleurs blanches flottaient sur la rivière. Les nénuphars, raconte-t-on, se ferment le soir pour ne pas voir si elle reviendra.',
  historyBg:
    'La réserve protège le cours inférieur de la rivière, avec sa forêt inondable, ses dunes et un marais à nénuphars blancs. Les marins antiques connaissaient l’embouchure et s’y cachaient des tempêtes.',
  funFactBg:
    'Dans le nom de Ropotamo s’entend le mot grec « potamos », rivière. Si tu dis « la rivière Ropotamo », tu l’appelles deux fois, et elle ne se presse toujours pas.',
  folkTaleBg:
    'Une batelière passait tout le monde d’une rive à l’autre et ne demandait pas qui c’était. Une nuit, il y avait sur la rive une vieille à la jupe mouillée, si lourde que la barque embarqua de l’eau. « Que te dois-je ? », demanda-t-elle en face. « Un mot gentil. » La vieille réfléchit longtemps et n’en trouva aucun. « Je te l’apporterai », dit-elle, et elle glissa dans la rivière. Au matin, la barque était entourée de nénuphars blancs. La lamia, disent les bateliers, ne savait pas de mots et apporta ce qu’elle avait trouvé.',
  beliefsBg:
    'On ne cueille pas un nénuphar de la Ropotamo, car il garde le sommeil de quelqu’un. Sous le lion de pierre, on plonge la main dans l’eau et on la retire vite. Il comprend ainsi que tu n’es pas celle qu’il attend.',
};
