import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Chaque armée qui quittait Kaléto laissait une sentinelle et lui disait : « Nous revenons. » Le Thrace attendait. Le Romain attendait. Le Bulgare attendait. On raconte que la nuit tous trois allument un même feu et se comprennent sans paroles. Un enfant de Mezdra s’endormit sur le mur et se réveilla couvert de trois manteaux. Au lever du soleil, ils devinrent de l’herbe. Il ne resta qu’une boucle, et personne ne peut dire de quelle armée elle est.',
  historyBg:
    'Sur la colline au-dessus de l’Iskar, des gens vivaient il y a environ sept mille ans déjà. Puis Thraces, Romains et Bulgares la fortifient, et l’on voit aujourd’hui leurs murs les uns sur les autres.',
  funFactBg:
    'À Kaléto, le temps se mesure de haut en bas : plus tu creuses profond, plus vieux sont les voisins que tu trouves.',
  folkTaleBg:
    'À Mezdra, on parle d’un père et de sa fille qui jouaient à cache-cache entre les murs. Il la trouva tout de suite, car elle gloussait. « Et qui est l’autre qui compte ? », demanda-t-il. « Quel autre ? » Derrière le mur, quelqu’un comptait lentement, dans une langue qu’ils ne connaissaient pas, et prenait visiblement soin de ne pas regarder. Tous deux échangèrent un regard et se cachèrent. Il ne les trouva pas. Le lendemain, au même endroit, attendait une couronne de pissenlits, tressée un peu maladroitement. Elle était pour le gagnant.',
  beliefsBg:
    'Qui monte le premier sur la colline au matin dit « la relève ». Alors le vieux gardien peut s’asseoir jusqu’à midi. Un pot cassé se laisse où il est : il les recolle depuis des siècles et a presque fini.',
};
