import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La Todorka se dresse juste au-dessus de Bansko, et les skieurs descendent ses pentes sans savoir qu’elle a sa légende. On parle d’une jeune fille qui préféra la montagne au malheur et donna son nom au sommet. Haute de 2 746 m, elle est plus calme que son voisin le Vihren, et de la crête on voit des lacs des deux côtés.',
    workingHours: 'Toute l’année (été pour l’ascension)',
    admission: 'Télésiège : 20 leva (10 €) aller-retour',
    tips: 'L’accès le plus court passe par le domaine skiable, quand le télésiège marche. La dernière partie est dans les éboulis, prends donc des chaussures à semelle dure.',
  },
  content: {
    heroSubtitle: 'Une jeune fille en robe de granit',
    fullDescription:
      'Le Vihren est le voisin blanc, la Todorka la grise : ici finit le marbre et commence le granit. Depuis les hôtels de Bansko, c’est elle que tu vois la première, des pistes au bas de la robe et des pierres sur les épaules. Elle a 2 746 mètres. Là-haut, ni télésiège ni buvette, seulement du vent et deux petits lacs que les gens d’ici appellent ses yeux.',
  },
};
