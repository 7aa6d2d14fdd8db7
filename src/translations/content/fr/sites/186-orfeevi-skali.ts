import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Les Rochers d’Orphée sortent de la forêt au-dessus de Pamporovo comme un balcon de pierre sur tout le sud des Rhodopes. Selon la tradition, Orphée chantait ici et les arbres se penchaient pour l’entendre, et le vent répète encore la même mélodie. Le sentier est facile et les pins embaument. Du bord, on voit Smolian, des villages lointains et de longues crêtes bleues qui ne finissent pas, qui pâlissent seulement.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'De Pamporovo, on marche environ 45 minutes par un sentier balisé. La plate-forme n’a pas de garde-corps partout, et le plus beau moment est une heure avant le coucher du soleil.',
  },
  content: {
    heroSubtitle: 'Une salle de concert pour le vent et les pins',
    fullDescription:
      'Après la forêt, soudain plus de forêt, de l’air. Les Rochers d’Orphée se dressent au-dessus de la pente, Smolian est loin en bas, et les crêtes s’alignent jusqu’au dernier bleu. On dit qu’Orphée chantait ici. On n’a pas trouvé l’instrument, mais personne n’a cherché non plus dans les branches. Arrête-toi avant le bord : le public de derrière voit la même chose et tient mieux debout.',
  },
};
