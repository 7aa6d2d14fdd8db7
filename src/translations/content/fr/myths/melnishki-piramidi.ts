import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Une dragonne bâtit une ville de sable pour ses noces avec un homme : des tours, des portes, un trône. « Pourvu qu’il ne pleuve pas avant qu’il vienne », priait-elle. Le jeune homme prit peur et ne vint pas. La pluie tomba. Elle réparait les tours chaque nuit, et lui les regardait de sa fenêtre et vieillissait. Enfin, il se mit en route, avec une canne. On raconte que personne ne vit qui lui ouvrit. Mais au matin, la plus haute tour avait deux pointes, l’une près de l’autre.',
  historyBg:
    'Les pluies taillent les pyramides de sable, d’argile et de gravier, et les plus hautes atteignent une centaine de mètres. Entre elles se sont blottis Melnik, la plus petite ville bulgare, et le monastère de Rojen.',
  funFactBg:
    'Les caves de Melnik sont creusées dans le même sable. Le vin y survivait souvent à celui qui l’avait versé.',
  folkTaleBg:
    'Un vigneron creusait une cave et arriva à une petite porte de sable. Il frappa, et elle s’effondra. Du dedans le regarda une dragonne : « Et maintenant, qui va me la refaire ? » Il promit de lui laisser un tonneau chaque automne. Il tint parole. Son fils laissa un demi-tonneau, et son petit-fils seulement un verre. Au matin, le verre était sur son seuil, lavé et plein de sable. Il le renversa, et le sable coula trois jours. Depuis, dit-on à Melnik, dans cette famille on laisse des tonneaux pleins.',
  beliefsBg:
    'Si quelque chose s’écroule la nuit, les gens de Melnik disent : « Les dragons déplacent leurs meubles. » Le premier verre de vin nouveau se verse sur le sable. S’il est bu vite, l’hiver sera doux. S’il est bu lentement, il faudra encore un verre.',
};
