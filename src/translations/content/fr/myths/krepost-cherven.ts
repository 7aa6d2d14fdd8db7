import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Quand Tcherven tomba, la sentinelle de la tour ne descendit pas. La ville, dessous, brûla, se couvrit d’herbe et fut oubliée, et l’homme criait chaque nuit : « Qui va là ? » Personne ne répondait, et il ne pouvait pas ouvrir. On raconte qu’un berger prit peur de la voix et dit la première chose qui lui vint : « Des tiens ! » En haut, on se tut longtemps. Puis une clé tomba à ses pieds. Elle gardait encore la chaleur d’une main.',
  historyBg:
    'Tcherven est l’une des grandes villes du Second Empire bulgare. Sa tour de défense du XIVe siècle est conservée dans toute sa hauteur, et la tour de Baudouin de Tsarevets a été refaite d’après elle.',
  funFactBg:
    'Sur ce petit plateau, on a découvert les fondations de seize églises. Quand leurs cloches sonnaient ensemble, personne ne devait dormir trop tard.',
  folkTaleBg:
    'Pendant les sièges, les porteurs d’eau descendaient à la rivière par un escalier obscur dans le rocher. Une nuit, ils descendirent vingt et remontèrent vingt et un. Le dernier était trempé jusqu’aux os et ne lâchait pas ses seaux. Il ne mangea pas, ne s’assit pas, ne dit pas à qui il était. Son eau était la plus froide. Il en porta chaque nuit, jusqu’à la chute de la ville. Et longtemps encore après, dit-on, quand il n’y avait plus personne à abreuver là-haut, on entendait des pas dans l’escalier. Lents, pour ne rien renverser.',
  beliefsBg:
    'À la porte, on dit « des tiens », même si l’on vient sans personne. Ce qu’on trouve dans les rues se laisse sur le seuil le plus proche : les maisons n’ont plus de toits, mais leurs maîtres se rappellent où était chaque chose.',
};
