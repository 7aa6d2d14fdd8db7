import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Mourut le gouverneur de la forteresse, qu’on appelait Krivitch, le Tordu, car il boitait, et sa parole boitait plus encore. La quarantième nuit, on entendit sous les fenêtres la claudication connue. Les hommes prirent un fer et une lanterne. Le plus jeune raconta toute sa vie la même chose. Ce qui les effraya, ce ne fut pas que le visage du mort soit rose. Ce fut qu’il ait l’air mécontent de leur retard.',
  historyBg:
    'Apollonia est fondée par des colons de Milet au VIIe siècle av. J.-C. En 2012, les archéologues découvrent à Sozopol une tombe médiévale où le mort est cloué par un fer à travers la poitrine.',
  funFactBg:
    'Les monnaies d’Apollonia portent une ancre, et son Apollon de bronze avait environ treize mètres de haut. Les Romains le prirent et l’emmenèrent dans leur capitale.',
  folkTaleBg:
    'Sur le quai parut un pêcheur qui ne pêchait que la nuit et ne salait pas son poisson. Il plut à tous, sauf au chat de Despina. Il demanda Despina en mariage. « Bien », dit-elle, et elle lui tendit un vieux filet. « Seulement, compte les nœuds, que je sache combien de fil acheter. » Un vampire ne peut passer devant quelque chose qui n’est pas compté. Les coqs le surprirent au deux mille huitième. On raconte que c’est pour cela que des filets déchirés pendent ici près des seuils.',
  beliefsBg:
    'Au-dessus d’un défunt, rien ne se passe de main en main, et les chats vont en visite chez les voisins. On sème des pelures d’ail sous le seuil, pour que, si quelqu’un revient, il se rappelle qu’il est déjà parti.',
};
