import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le tsar Ivan Assen II élève l’église des Quarante-Martyrs en l’honneur de sa victoire à Klokotnitsa, remportée le jour de ces saints, le 9 mars 1230. À l’intérieur se dressent des colonnes de pierre avec des inscriptions plus anciennes que l’église : le khan Omourtag y médite que l’homme, même s’il vit bien, meurt et qu’un autre naît. À côté de la sienne, la colonne d’Ivan Assen énumère les terres conquises. Le 22 septembre 1908, l’Indépendance de la Bulgarie est proclamée ici, et sous le sol repose un souverain en qui beaucoup voient le tsar Kaloyan.',
    workingHours: 'Été : 09:00–18:00. Hiver : 09:00–17:00.',
    admission: '6 leva (3 €). Visite guidée : 10 leva.',
    tips: 'Cherche l’inscription d’Omourtag et demande qu’on te la traduise. L’église est au pied de Tsarevets, dans le quartier Assenov, et de la forteresse on y descend à pied en une dizaine de minutes.',
  },
  content: {
    heroSubtitle: 'Des colonnes qui parlent à la première personne',
    fullDescription:
      'D’habitude, les colonnes ne font que tenir le plafond. Celles-ci racontent. L’une a été dressée par le khan Omourtag, l’autre par le tsar Ivan Assen II ; quatre siècles les séparent, mais elles se tiennent comme deux interlocuteurs. Dans la même église, la Bulgarie redevient indépendante. Peu de lieux ont entendu des mots aussi importants sous un toit aussi bas.',
  },
};
