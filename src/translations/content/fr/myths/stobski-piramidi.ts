import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Le témoin devait veiller sur la mariée jusqu’à l’église. Le vent écarta le voile, et il oublia tout le reste. Il l’embrassa sous les yeux de la noce. Il n’y eut pas de tonnerre. Il se fit seulement un grand silence. Les zournas se turent, les chevaux s’arrêtèrent, une larme s’arrêta au milieu de la joue du marié. Seule la pluie, raconte-t-on, osa bouger. Depuis, elle les lave, et ils gardent leur bonnet, car personne n’a pensé à l’ôter.',
  historyBg:
    'Les pyramides au-dessus du village de Stob sont d’argile rougeâtre et de gravier. Là où une pierre est posée dessus, elle protège de la pluie la terre en dessous, et il reste une haute colonne à chapeau de pierre.',
  funFactBg:
    'Si le chapeau tombe, la pluie fait bientôt fondre la colonne. Ici, le chapeau protège la tête pour de bon.',
  folkTaleBg:
    'Une dragonne entendit la noce de loin et vint, mais tous étaient déjà de pierre. Elle souffla seulement sur le musicien. Il se réveilla et joua, de peur. « Autre chose », dit-elle. Il joua tout ce qu’il savait. À la fin, il ne lui resta que la berceuse de sa mère. Au troisième couplet, la dragonne s’endormit. Le musicien la couvrit de sa pelisse et s’éclipsa sur la pointe des pieds. Elle dort encore, dit-on, sous les pyramides. C’est pourquoi, à Stob, on parle plus bas quand il pleut.',
  beliefsBg:
    'À une noce de Stob, le témoin regarde la route et non la mariée, au moins jusqu’au premier tournant. On ne donne pas de coup de pied à une pierre tombée d’une pyramide : c’est le bonnet de quelqu’un, et un jour son maître voudra saluer.',
};
