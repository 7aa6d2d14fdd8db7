import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'On raconte que le meunier coupait l’eau, rangeait la clé et se couchait, et qu’à minuit la meule se mettait en marche toute seule. Au matin, il y avait dessous la farine la plus blanche, et pas un grain ne manquait au grenier. Une nuit, l’homme resta pour voir. Une ombre versait dans la trémie des poignées de clair de lune et moulait doucement, comme pour un long voyage. « C’est pour qui ? », chuchota-t-il. L’ombre lui tendit un petit sac. Son nom y était brodé.',
  historyBg:
    'Etar, près de Gabrovo, est le premier musée en plein air de Bulgarie et reçoit des visiteurs depuis 1964. Le moulin, le foulon et les tours à bois ne sont mus que par l’eau de la Sivek.',
  funFactBg:
    'Etar est un ancien nom de la Yantra. Mais le musée est sur son affluent, la Sivek, qui fait tourner toutes les roues et ne se vexe pas pour le nom.',
  folkTaleBg:
    'Hitar Petar paria de passer la nuit au moulin. Un talassam entra : « Qui es-tu ? » « Je m’appelle Lanpassé », dit Petar, et il faisait griller son lard. Le talassam tendit la main, et Petar lui claqua le lard brûlant sur les doigts. L’autre hurla, ses compagnons accoururent : « Qui t’a brûlé ? » « Lanpassé ! » « Si c’était l’an passé, pourquoi cries-tu maintenant ? » Et ils s’en allèrent. Petar dormit jusqu’à midi, et il lui resta du lard pour le petit-déjeuner.',
  beliefsBg:
    'La première poignée de farine d’une meule neuve se laisse sur le seuil pour le maître que personne n’a vu. À la nuit, près de la roue, on n’appelle personne par son nom : l’eau retient les noms, puis elle les moud.',
};
