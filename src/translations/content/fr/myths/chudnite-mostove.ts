import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un dragon volait les moutons, et les bergers décidèrent d’être plus malins que lui. Ils chargèrent les ânes d’amadou, y mirent le feu et les poussèrent vers la grotte. Le dragon avala le feu et s’envola chercher de l’eau. Plus il volait vite, plus il brûlait. Il traversa la montagne comme un fer rouge traverse la cire, et le marbre resta en arches. Les ânes, dit-on, s’éclipsèrent à temps. La rivière le cherche toujours pour l’éteindre.',
  historyBg:
    'Les ponts sont les restes d’une grotte de marbre dont le plafond s’est effondré. Le grand a environ quarante-cinq mètres de haut, et sous ses arches il fait frais même par la pire chaleur.',
  funFactBg:
    'Le lieu s’appelait jadis Erkioupria, « pont de terre ». Sur le grand pont, on peut en effet passer sans remarquer qu’il n’y a pas de terre dessous.',
  folkTaleBg:
    'Un petit berger entendit une ronde sous le pont et se pencha. Les samodivas dansaient, et leurs ombres tournaient sur le marbre. Une ombre n’avait pas de samodiva. Elle leva la tête et lui fit signe : viens. « Je ne peux pas », dit-il. « J’ai des moutons. » L’ombre haussa les épaules. On raconte qu’au matin tous les moutons étaient à leur place, et même un de plus. Le nouveau ne faisait pas d’ombre : c’était une brebis, elle donnait le meilleur lait et disparaissait sous le pont à la pleine lune.',
  beliefsBg:
    'Sous la voûte, on ne crie que de bonnes choses, car le rocher les rend en double. Sur le pont, on ne parle pas de dragons : si celui-là brûle encore quelque part, inutile qu’il apprenne de quel côté est l’eau.',
};
