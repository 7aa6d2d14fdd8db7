import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’ancienne caserne de Pleven a vingt-quatre salles, et tout le nord de la Bulgarie y tient, des dents de mammouth à la guerre. Les plus fortes sont celles du siège de 1877, quand Osman Pacha garde la ville près de cinq mois. Près des sabres et des cartes, il y a aussi des choses ordinaires : des lettres, des pipes, des gourdes de soldat. Le long couloir est une promenade à travers dix mille ans.',
    admission: '6 leva (3 €) / 3 leva (1,50 €) élèves',
  },
  content: {
    heroSubtitle: 'Une caserne prise par les mammouths',
    fullDescription:
      'Le bâtiment du musée de Pleven a été construit pour des soldats, et cela se voit au couloir : long, droit et prêt pour l’inspection. Y sont alignés désormais des dents de mammouth, des mosaïques romaines, des fusils de haïdouks et des coffres de trousseau. Vingt-quatre salles, c’est beaucoup, et personne ne te demande de t’en souvenir. Choisis trois choses que tu sauverais d’une inondation et regarde-les bien.',
  },
};
