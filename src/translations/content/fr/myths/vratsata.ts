import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un dragon s’éprit d’une jeune fille de l’autre côté de la montagne. Le rocher était d’un seul tenant, et il passait au-dessus des nuages, où le guettait la hala. La jeune fille lui allumait une bougie à la fenêtre. Une nuit, la hala se coucha devant la lumière. Le dragon ne vit rien et donna un coup de queue droit à travers la pierre. Par la fente passèrent lui d’abord, puis la rivière, puis le vent. Depuis, raconte-t-on, Vratsa tient cette porte ouverte. Au cas où.',
  historyBg:
    'Vratsata est un défilé par lequel on entre dans la montagne au-dessus de Vratsa. Une forteresse le gardait, et de la petite « porte » de roche vient aussi le nom de la ville.',
  funFactBg:
    'Les à-pics ont des centaines de mètres de haut et comptent parmi les plus grands des Balkans. Pour les grimpeurs, c’est la seule porte qui se passe par le dessus.',
  folkTaleBg:
    'Après la mort de Botev, l’un de ses hommes arriva à Vratsata, les poursuivants sur les talons. Des rochers nus, nulle part où se cacher. « Ouvre-toi », chuchota-t-il de désespoir. La rivière baissa juste assez pour laisser passer un homme et remonta dans son dos. Les poursuivants regardèrent longtemps l’eau. L’homme vécut jusqu’à la barbe blanche et, chaque printemps, se rappelait-on à Vratsa, venait dire merci. On lui demandait s’il parlait à la rivière. « À la porte », répondait-il. « La rivière ne fait que la tenir. »',
  beliefsBg:
    'On ne passe pas la porte de roche la tête basse : elle est faite pour un dragon et n’aime pas les petits pas. Ceux qui sont fâchés passent l’un après l’autre, et le premier qui se retourne pardonne. Sinon, la dispute reste là et attend.',
};
