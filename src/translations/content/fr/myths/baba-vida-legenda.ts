import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'On dit que trois princes demandèrent la main de Vida. Le premier voulait le Danube, le deuxième la plaine, et le troisième elle seule. Lui, elle l’aima presque. « Viendras-tu avec moi ? », demanda-t-il. Vida regarda du haut de la tour. En bas, les gens rentraient leurs enfants derrière son mur, car la nuit tombait. Elle resta. Quand elle se coucha pour mourir, toute la ville se rassembla sous sa fenêtre, et un enfant cria : « Grand-mère Vida ! » Et elle, qui n’avait pas d’enfants, se retourna.',
  historyBg:
    'Baba Vida est le château médiéval le mieux conservé de Bulgarie. Élevé sur les fondations de la Bononia romaine, il fut la demeure du dernier tsar de Vidin, Ivan Sratsimir.',
  funFactBg:
    'Le fossé du château se remplissait directement de l’eau du Danube. Il y passe aujourd’hui plus de chats que d’ennemis en tous ces siècles.',
  folkTaleBg:
    'La tour ouest se fissurait, on avait beau la maçonner. Le maître d’œuvre mesura au crépuscule une ombre avec un fil et emmura le fil. Au matin seulement, il comprit qu’il avait mesuré la sienne. Il acheva la tour, distribua ses marteaux et, le quarantième jour, se coucha. On raconte que la nuit il fait le tour, une truelle à la main, et bouche les fissures avant qu’on les voie. « Bon travail », disent au mur les gens de Vidin. Et lui, si tout est bien silencieux, répond : « On verra. »',
  beliefsBg:
    'Qui doit prendre une décision difficile pose la paume sur la vieille pierre de la porte et dit en lui-même « grand-mère ». On salue le mur le soir, car le jour il y a plein de visiteurs, et elle n’entend pas.',
};
