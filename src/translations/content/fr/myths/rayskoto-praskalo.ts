import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Une samodiva s’éprit d’un berger. Il vieillissait, elle non. Elle monta tout au sommet et pria le ciel de lui donner un peu de l’eau qui rend les années. Le ciel lui en versa dans le creux des mains. Tandis qu’elle descendait, l’eau coula entre ses doigts et tomba du rocher. Elle retourna en chercher. Et encore. Le berger n’est plus là depuis longtemps. Mais les samodivas, raconte-t-on, ne savent pas compter les années, et elle continue d’en porter.',
  historyBg:
    'La cascade sous le pic Botev a cent vingt-quatre mètres et demi de haut, plus que toute autre cascade permanente de Bulgarie. Dessous se trouve le refuge Raï, et autour commence la réserve Djendéma.',
  funFactBg:
    '« Djendem » veut dire enfer. Ainsi, dans le Balkan, le paradis et l’enfer sont voisins, et entre eux il y a un sentier balisé.',
  folkTaleBg:
    'Une mère tomba malade, et ses trois enfants partirent chercher de l’eau vive. Le premier remplit sa cruche là où l’eau est la plus vive. Le deuxième la remplit là où elle est la plus claire. Le troisième s’assit et attendit. « Qu’attends-tu ? » « Qu’elle cesse de se presser. » À midi, l’eau resta un instant suspendue en l’air, immobile. Le garçon prit trois gouttes. La mère but, s’assit dans son lit et, rit-on à Kalofer, demanda d’abord pourquoi cet enfant était tout mouillé.',
  beliefsBg:
    'La première poignée d’eau se rend au rocher, la deuxième est pour les yeux, la troisième pour la route. Si tu vois l’arc-en-ciel dans les embruns, ne fais pas de vœu à voix haute : les samodivas aiment exaucer à la lettre.',
};
