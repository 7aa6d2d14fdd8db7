import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un jeune homme craignait tant de perdre sa bien-aimée qu’il demanda à Dieu le secret de l’immortalité. « Écris mon nom avec des pierres, pour que je puisse le lire d’en haut », entendit-il en réponse. Il aligna des colonnes année après année. Il lui restait une lettre. Alors il leva les yeux et vit que sa bien-aimée avait blanchi sur le seuil à l’attendre. Il lâcha la dernière pierre dans le sable et alla vers elle. Le nom n’est toujours pas fini.',
  historyBg:
    'Il y a environ cinquante millions d’années, c’était ici un fond de mer. Les colonnes de pierre atteignent plusieurs mètres, et le premier à les décrire est le voyageur russe Viktor Tepliakov, pendant la guerre de 1828–1829.',
  funFactBg:
    'Beaucoup de colonnes sont creuses et pleines de sable. Selon une des théories, du gaz s’en échappait jadis du fond de la mer.',
  folkTaleBg:
    'Une samodiva ferma à clé les douze sources de ce pays et, pour une gorgée d’eau, prenait les yeux de l’assoiffé. Vint Krali Marko, couvert de la poussière du chemin, et il frappa de sa masse le sable sec. Au premier coup, la terre gémit. Au deuxième jaillirent des pierres comme des dents. Au troisième, la samodiva jeta les clés et s’envola. Charkolia but jusqu’à minuit. On raconte que la trace des six ailettes de la masse se remplit encore de sable, on a beau la nettoyer.',
  beliefsBg:
    'Fais trois fois le tour d’une colonne et pense à un vœu, mais ne le dis pas. Le pied nu sur le sable chaud amasse de la force pour l’hiver. À la nuit, on ne compte pas les pierres : il y en a toujours une de trop.',
};
