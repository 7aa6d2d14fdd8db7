import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Jadis, les gens ne savaient pas quand semer ni quand descendre les troupeaux, car il n’y avait personne pour lire le ciel. Un prêtre s’allongea sur le dos sur le rocher et resta ainsi toute une année. Pour chaque étoile qui le regardait, il creusait un petit trou. La dernière nuit se leva une étoile que personne ne connaissait, et elle s’arrêta juste au-dessus de lui. Au matin, le prêtre n’était plus là. On raconte qu’un des trous ne correspond toujours à rien dans notre ciel.',
  historyBg:
    'Le plateau est semé de trous ronds, de rigoles et de deux bassins plus grands. On le relie aux Besses, gardiens du sanctuaire de Dionysos. Les trous sont-ils une carte des étoiles ou des logements de poutres, personne ne l’a prouvé.',
  funFactBg:
    'Le nom s’explique de plusieurs façons : pour les uns, Belintach est « la pierre blanche », pour les autres « la pierre du savoir ». On a trouvé tout près une plaquette d’argent où beaucoup reconnaissent le dieu Sabazios.',
  folkTaleBg:
    'Quand le déluge couvrit les Rhodopes, il ne sortait de l’eau que ce rocher, grand comme un seuil. Noé lança une corde et amarra l’arche à un anneau de fer. Les animaux descendirent deux par deux et, pour finir, une dragonne que personne ne se rappelait avoir vue monter. « Et toi, où te transportions-nous ? », demanda Noé. « Dessous », dit-elle. « Je vous tenais pour que vous ne couliez pas. » C’est pourquoi, disent les vieux, on ne chasse pas les dragonnes de Belintach.',
  beliefsBg:
    'Qui s’allonge ici pour regarder les étoiles ne les compte pas à voix haute : s’il se trompe, il recommencera jusqu’à l’aube. L’eau des trous guérit, disent les vieux, si on la prend dans la main et non dans un récipient.',
};
