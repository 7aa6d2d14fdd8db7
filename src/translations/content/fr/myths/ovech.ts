import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Deux tailleurs de pierre creusaient le puits dans le rocher : l’un en haut, l’autre en bas, et la corde entre eux était toujours plus longue. « Il y a de l’eau ? », cria un jour celui d’en haut. « Il y en a », répondit une voix du fond. Il remonta un seau plein. Et vit alors son compagnon arriver par le pont, le pain sous le bras. Il avait trop dormi. On raconte que depuis la corde du puits se tend toute seule dès que quelqu’un se penche.',
  historyBg:
    'Ovetch est sur un plateau à pic au-dessus de Provadia, qu’on atteint par un pont sur le gouffre. Le puits est taillé dans le roc sur des dizaines de mètres, pour que la forteresse ait de l’eau pendant les sièges.',
  funFactBg:
    'Le plateau ressemble à un navire de pierre échoué au-dessus de la ville. C’est peut-être le seul navire à bord duquel on garde un puits.',
  folkTaleBg:
    'Krali Marko descendit le seau dans le puits, et le talassam le saisit par en bas. « Lâche ! » « Lâche, toi ! » Ils tirèrent du matin au soir, jusqu’à ce que la corde soit fine comme un cheveu. « Écoute », se lassa Marko, « monte donc boire avec moi, je n’ai pas de plaisir à boire sans compagnie. » Le silence se fit dans le puits. Le seau remonta plein, et dedans flottait aussi une petite écuelle d’argile. Quelqu’un en bas, dit-on à Provadia, attendait depuis cent ans qu’on l’invite.',
  beliefsBg:
    'À midi, on ne regarde pas dans le puits : tu vois ton visage, et parfois il cligne des yeux au mauvais moment. Si quelqu’un lâche un caillou, les vieux comptent. Si l’on entend l’eau avant dix, ils disent : « Le maître est à la maison. »',
};
