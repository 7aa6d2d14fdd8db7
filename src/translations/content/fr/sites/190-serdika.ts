import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '« Serdica est ma Rome » : ainsi parlait, selon la tradition, l’empereur Constantin le Grand de la ville qui est sous le centre de Sofia. Entre le métro et les ministères, on marche dans une vraie rue romaine, avec des dalles, des canaux, des maisons, des bains et des mosaïques des IVe–VIe siècles. On voit aussi comment les gens du Moyen Âge ont réemployé les mêmes pierres. Au-dessus de tout cela, des coupoles de verre, des autobus et des gens pressés.',
    workingHours: 'Toute l’année (partie en plein air)',
    admission: 'Gratuit',
    tips: 'Entre par le passage souterrain de la station de métro Serdika : la partie à découvert se voit à toute heure. Saint-Georges et Sveta Nédélia sont à deux minutes.',
  },
  content: {
    heroSubtitle: 'Rome à deux stations de métro',
    fullDescription:
      'Si tu rates ton métro à la station Serdika, ne te fâche pas : une ville d’il y a seize siècles t’attend. Entre les escaliers roulants, il y a une rue aux dalles énormes, des maisons aux sols chauffés et une mosaïque où marchait quelqu’un aux sandales sûrement très propres. En haut, des bâtiments à colonnes gardent des gens importants. En bas, plus personne n’est pressé.',
  },
};
