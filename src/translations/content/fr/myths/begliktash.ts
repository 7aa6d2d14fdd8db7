import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'On raconte que le prêtre de Begliktach gardait le temps. Chaque jour, il poussait une pierre de la largeur d’un doigt, et le jour avançait. Vint une mère avec un enfant malade : « Donne-lui encore un jour. » Le prêtre ne poussa pas la pierre. Le soleil s’arrêta au-dessus de la forêt, et les oiseaux s’enrouèrent à chanter. L’enfant ouvrit les yeux. Alors le prêtre bougea la pierre et blanchit à l’instant. Il fallait que quelqu’un paie ce jour.',
  historyBg:
    'Le sanctuaire, près de Primorsko, est utilisé par les Thraces pendant plus de mille ans. Dans les énormes rochers, on distingue des cercles taillés, des marches et des rigoles, et une fente capte le soleil à des jours précis.',
  funFactBg:
    'Le « beglik » était un impôt sur les moutons, et « tach » veut dire pierre. Ici, on comptait des troupeaux sur un sanctuaire où l’on comptait jadis les jours.',
  folkTaleBg:
    'Un dragon et un berger parièrent à qui trouverait l’heure de midi. Le dragon regardait le soleil, le berger l’ombre de sa houlette. Alors un nuage cacha tout. « Maintenant », dit le berger. « Comment le sais-tu ? » « J’ai faim. » Le nuage s’écarta, et le rayon était juste dans la fente de la grande pierre. Le dragon lui apprit à lire les pierres, et le berger apprit au dragon à déjeuner à l’heure. C’est pourquoi, dit-on, personne n’est pressé dans cette forêt.',
  beliefsBg:
    'Entre les deux pierres penchées, on passe une fois : le cœur pur se faufile, si grand soit-il. Qui attend un enfant s’assied au lever du soleil sur le lit de pierre et se tait jusqu’à ce que le soleil atteigne ses mains.',
};
