import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'On raconte que le dernier peintre dessina tous les siens : les chasseurs, les femmes aux bras levés, le chien. Il ne resta pas de place pour lui, et il s’ajouta à la fin, tout petit et de dos. Puis il souffla la lumière. Si tu entres avec du feu, les figures frémissent. Le compte n’y est pas toujours. Parfois il manque le petit, celui de dos. Alors ne te retourne pas. Il aime regarder les visiteurs en face.',
  historyBg:
    'Les dessins de la Magoura ont été faits au guano de chauve-souris à différentes époques, les plus anciens il y a des milliers d’années. Des gens vivaient dans la grotte et, bien avant eux, d’énormes ours des cavernes.',
  funFactBg:
    'Dans une des galeries de la Magoura vieillit du vin mousseux. L’obscurité et la fraîcheur n’étaient pas bonnes que pour les dessins.',
  folkTaleBg:
    'Aux Jours sales, un karakondjoul se cacha des coqs dans la grotte et vit sur la paroi des gens qui dansaient. L’envie le prit d’entrer dans la ronde. Il approcha une main, et elle devint plate et noire. Il voulut la retirer, mais il était déjà en mesure. Avant le matin, il y était passé tout entier. C’est pourquoi, te dira-t-on à Rabicha, il n’y a pas de karakondjouls chez eux. Et parmi les dessins, il y a un danseur que les savants ne savent pas expliquer. Il tient très fort les autres, et il a des sabots.',
  beliefsBg:
    'Ton ombre ne doit pas tomber sur un dessin, car on peut lui apprendre à danser, et elle ne rentrera plus avec toi. En sortant, on dit « merci pour la ronde », même si personne n’a bougé.',
};
