import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'L’empereur Nicéphore mit les scellés au trésor de Kroum et incendia son palais. « Tu as vaincu », lui fit dire le khan. « Prends ce que tu veux et va-t’en. » Nicéphore éclata de rire. Alors, à travers la cendre, vint une femme sur qui il n’y avait pas un grain de poussière. « Puisque tu ne veux pas t’en aller », dit-elle, « tu ne t’en iras pas. » Trois nuits plus tard, le défilé était fermé des deux côtés. Bientôt, Kroum leva son verre. La coupe riait encore.',
  historyBg:
    'Pliska est la première capitale de la Bulgarie du Danube. En 811, Nicéphore Ier l’incendie, mais au retour il périt avec son armée. Sur l’ordre de Kroum, le crâne de l’empereur est doublé d’argent et changé en coupe.',
  funFactBg:
    'Le chroniqueur écrit que Kroum invitait à sa table les princes slaves et buvait avec eux dans cette coupe peu commune. Il ne dit pas si quelqu’un a refusé.',
  folkTaleBg:
    'Dans le passage sous le palais vivait une dragonne. Personne ne la chassait, car l’hiver elle chauffait le sol. Quand la ville s’enflamma, une petite fille se cacha chez elle. « J’attends combien de temps ? » « Que ça refroidisse », dit la dragonne, et elle l’enveloppa de sa queue. La petite s’endormit. On raconte qu’elle sortit au milieu d’un champ de moutons, salua le berger au nom du khan et demanda de quel côté était le palais. Le berger regarda autour de lui. Il n’y avait même plus de cendre.',
  beliefsBg:
    'On ne prend pas une brique de Pliska en souvenir : qui l’emporte chez lui rêve d’un incendie et se réveille avec une odeur de fumée dans les cheveux. S’il la remet à sa place, il trouve bientôt une chose qu’il avait perdue depuis longtemps.',
};
