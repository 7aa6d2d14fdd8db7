import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'À l’ouest de Varna, des centaines de colonnes de pierre sortent du sable jaune, creuses et rondes, certaines hautes comme une maison à un étage. Elles ont environ 50 millions d’années, et leur origine se discute encore : les uns y voient les traces d’une mer ancienne et de coraux, les autres des tuyaux par où le gaz sortait du fond. On les appelle depuis longtemps les Pierres plantées, comme si quelqu’un les avait fichées là exprès. Entre elles poussent des herbes du désert, se chauffent des lézards, et en fin d’après-midi leurs ombres s’entremêlent comme une forêt.',
    workingHours: 'Toute l’année. Été (mai–oct.) : sans jour de fermeture. Hiver : 09:00–17:00.',
    admission: '4 leva (2 €). Prix de mars 2026.',
    tips: 'La plus belle lumière est une heure avant le coucher du soleil. Mets des chaussures fermées à cause du sable et des épines, et prends de l’eau, car il n’y a presque pas d’ombre. De Varna, on arrive en 25 minutes environ en voiture.',
  },
  content: {
    heroSubtitle: 'Une forêt de pierre sans une feuille',
    fullDescription:
      'Du sable, des épines, un vent chaud et des colonnes alignées comme si quelqu’un avait bâti un temple et oublié le toit. Les Pierres plantées sont creuses, rugueuses et assez grandes pour te cacher de la moitié de ta famille. Viens en fin d’après-midi : leurs ombres deviennent plus longues qu’elles-mêmes, et tout le lieu semble se mettre en route.',
  },
};
