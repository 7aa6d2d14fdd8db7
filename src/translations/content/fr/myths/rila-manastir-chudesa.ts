import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Quand saint Jean s’installa dans le creux d’un arbre, les samodivas dansèrent trois nuits autour de lui pour le chasser. Il ne leva pas la tête. La quatrième, la plus jeune demanda : « Tu n’as pas peur ? » « J’ai peur », dit l’ermite. « Mais l’arbre est à vous, et il me tient chaud. Merci. » En mille ans, personne ne leur avait dit merci. Depuis, raconte-t-on, les ombres des bois contournent la nuit le monastère sur la pointe des pieds.',
  historyBg:
    'Le monastère est créé au Xe siècle par les disciples de saint Jean de Rila. La tour de Hrélio est de 1335, et son aspect actuel vient de la grande restauration après l’incendie de 1833.',
  funFactBg:
    'Les reliques de saint Jean ont voyagé plus que lui : par Sredets, la ville hongroise d’Esztergom et Tarnovo, et alors seulement de nouveau jusqu’à Rila.',
  folkTaleBg:
    'Les Hongrois emportèrent les reliques de saint Jean à Esztergom. L’archevêque du lieu fit la moue : « Je n’ai rien lu sur ce saint-là. » Il le dit et devint muet. Il voulut appeler un médecin, mais n’avait plus avec quoi. Enfin, il s’agenouilla devant le cercueil et resta ainsi jusqu’à ce que les cierges aient fini de brûler. La voix lui revint avec un seul mot : « Pardon. » Les Hongrois ferrèrent le cercueil et se hâtèrent de le rendre. L’archevêque, ensuite, demanda toute sa vie avant de répondre.',
  beliefsBg:
    'Dans la grotte du saint, on se faufile par une ouverture étroite et l’on ressort sans ses péchés. Les larges épaules ne gênent pas, disent les moines. Ce qui gêne, c’est ce que tu as caché contre ta poitrine et que tu ne veux pas laisser.',
};
