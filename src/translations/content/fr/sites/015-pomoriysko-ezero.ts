import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Seul un étroit cordon de sable sépare le lac de Pomorié de la mer, et son eau est plus salée que celle du large. C’est pourquoi vivent ici les petits crustacés et les algues qui attirent des milliers d’oiseaux sur la route migratoire de la Via Pontica. Échasses et avocettes arpentent les hauts-fonds, et les sternes caugeks nichent sur des îlots artificiels. La boue noire du fond est réputée depuis des siècles pour ses vertus.',
    workingHours: 'Toute l’année',
    admission: 'Centre des visiteurs : 3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Un miroir salé pour des milliers d’oiseaux',
    fullDescription:
      'D’un côté de l’étroite bande grondent les vagues, de l’autre l’eau bouge à peine. Des oiseaux s’y tiennent sur des pattes si longues qu’on les croirait dessinées par un enfant. Ils viennent pour les petits crustacés et pour la tranquillité. Prends des jumelles et reste près du sentier : ici, le plus intéressant commence quand tu t’arrêtes.',
  },
};
