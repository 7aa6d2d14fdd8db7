import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Le vent souleva le voile, et le beau-père vit la mariée. Il envia son fils un instant seulement, mais l’instant suffit. Il fut pétrifié le premier, la main tendue, puis les invités, comme ils riaient. La mariée pria qu’on la laisse vivre encore un peu, juste de quoi finir de pleurer. On raconte que ce peu n’est pas encore fini : devant elle, il y a de l’eau même par la pire sécheresse. Seul le marié regarde devant lui. Il n’a pas encore compris.',
  historyBg:
    'Les rochers de Zimzelen sont faits de cendre volcanique déposée dans une mer peu profonde il y a des dizaines de millions d’années. Le vent et la pluie y ont taillé des invités roses, jaunes et verdâtres.',
  funFactBg:
    'Le matin, les invités sont pâles, à midi ils rosissent, et le soir ils sont rouges. Aucune autre noce ne change de tenue aussi lentement.',
  folkTaleBg:
    'Le joueur de cornemuse de la noce avait promis sa dernière chanson à une samodiva. Quand tous furent pétrifiés, la cornemuse resta souple, car la chanson était encore dedans. La samodiva vint et joua à sa place. Les rochers se balancèrent, et en une nuit la noce s’acheva : on dansa, on pleura et on se pardonna. À l’aube, ils regagnèrent leurs places. Au matin, jurent les bergers, l’herbe alentour était foulée, et le joueur de pierre avait sur la tête une couronne de fleurs fraîches.',
  beliefsBg:
    'Les jeunes mariés passent en silence près de la mariée de pierre et lui laissent un peu d’eau, pour qu’elle ne gaspille pas ses larmes. Qui fait le tour de la noce à l’envers arrivera à la sienne aussi en retard qu’eux.',
};
