import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Deux frères enterrèrent dans la grotte l’or d’un autre et jurèrent de se taire. « Ici, personne ne nous voit », dit l’aîné. Le rocher au-dessus d’eux se fendit à deux endroits, tout doucement. Le cadet leva la tête et vit que le plafond le regardait. Il rendit sa part avant le lever du soleil. L’aîné resta garder l’autre. On raconte que personne ne le revit. Mais après la pluie, les yeux pleurent, et les gouttes tombent toujours au même endroit.',
  historyBg:
    'Prohodna, près de Karloukovo, a deux entrées, dont la plus grande a environ quarante-cinq mètres de haut. Des gens s’y abritaient dès la préhistoire. Les deux ouvertures de la voûte sont l’œuvre de l’eau.',
  funFactBg:
    'Sous les Yeux ont été tournées des scènes du film « Le Temps de la violence ». Et du bord de la grande entrée, des audacieux sautent à l’élastique.',
  folkTaleBg:
    'Un dragon s’installa dans la grotte, mais ne pouvait fermer l’œil : deux yeux le regardaient d’en haut. Il appela Hitar Petar pour les fermer. « Dis-leur une chose honteuse sur eux », dit Petar. Le dragon réfléchit trois jours. Il lui venait bien des choses honteuses, mais c’étaient les siennes. Il eut honte et ferma ses propres yeux. On dit qu’il dort encore quelque part derrière un tournant. Et Petar prit son salaire et se gratta la tête : « C’est la première fois que je trompe quelqu’un avec la vérité. »',
  beliefsBg:
    'Place-toi sous les deux yeux et avoue en toi-même une chose que tu as tue. Si tu fermes les tiens et qu’il fait clair, on te pardonne. Si cela mouille, c’est simplement qu’il a plu.',
};
