import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Si tu cries entre ces rochers, ta voix ne revient pas. On raconte que dans les niches vivent des âmes sans nom, qui prennent de temps en temps un mot à quelqu’un pour avoir quoi se dire la nuit. Un bûcheron appela de la crête sa femme pour le déjeuner. Le soir, elle ne se retourna pas à son nom. Il revint et resta jusqu’au matin devant les rochers, le bonnet à la main. À l’aube, de la plus haute niche, quelqu’un chuchota : « Elena. » Et le lui rendit.',
  historyBg:
    'Glouhité Kamani, les Pierres sourdes, est l’un des grands sanctuaires rupestres des Rhodopes orientales. Dans les à-pics, les Thraces ont taillé des centaines de niches, et alentour il y a des tombes et des citernes creusées dans la pierre.',
  funFactBg:
    'On appelle ces rochers sourds parce qu’il n’y a presque pas d’écho entre eux. Essaie en chuchotant : ils écoutent mieux qu’ils ne répondent.',
  folkTaleBg:
    'Orphée voulut entendre sa chanson du dehors et se mit à jouer devant les rochers. Rien ne revint. Il joua plus bas. Alors, des niches, comme des petits d’hirondelles, se penchèrent des centaines de petites ombres. Elles ne rendaient pas la chanson parce que c’était leur première. En partant, Orphée tendit une corde entre les deux plus hauts rochers et la leur laissa. Le vent la trouve deux ou trois fois l’an. Qui l’a entendu dit qu’alors les moutons cessent de paître et que les bergers ôtent leur bonnet.',
  beliefsBg:
    'Dans une niche vide, on laisse un grain ou une petite fleur, mais jamais un papier avec un nom. On n’appelle pas un enfant à voix haute entre les rochers. On le siffle, car un sifflement est à tout le monde, et il n’y a rien à lui prendre.',
};
