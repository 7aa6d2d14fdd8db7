import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Hadji Dimitar gisait blessé au sommet, et au-dessus de lui se tenait une hala qui attendait son dernier souffle pour le boire comme elle boit le blé. Mais le jour une aigle lui gardait de l’ombre et un loup léchait sa plaie, et la nuit des samodivas lui chantaient. La hala se prit à écouter. Au troisième matin, il n’y avait plus de souffle, et la chanson continuait. On raconte qu’elle se retira. À un endroit, là-haut, même par le vent le plus fort l’herbe ne plie pas.',
  historyBg:
    'En 1868, la troupe de Hadji Dimitar tombe près du sommet. En 1891, le parti socialiste y prend naissance en Bulgarie, et la maison-monument de béton est inaugurée en 1981.',
  funFactBg:
    'Bouzloudja vient du mot turc qui veut dire glace. Depuis 1942, le sommet s’appelle Hadji Dimitar, mais dans la montagne les noms nouveaux montent lentement.',
  folkTaleBg:
    'Un berger courait après une brebis perdue et entra dans un nuage. Dedans, il faisait sec et calme, et au milieu du brouillard une hala était assise et pleurait : un aigle lui avait tari un gosier. « Combien t’en reste-t-il ? » « Neuf cent quatre-vingt-dix-neuf. » « Tu t’en remettras », dit l’homme, et il lui donna son mouchoir. Cet été-là, la grêle contournait de loin sa bergerie. Seule la brebis, jurait-il, revint un peu ailleurs et bêla aux nuages jusqu’à la fin de sa vie.',
  beliefsBg:
    'Au sommet, on ne siffle pas contre le vent, car la hala croit qu’on l’appelle. Pour les morts de la troupe, on laisse un caillou et non une fleur coupée : là, assez de choses sont déjà tombées jeunes.',
};
