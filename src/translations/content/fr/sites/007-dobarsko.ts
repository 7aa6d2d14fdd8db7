import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La petite église de Dobarsko est peinte en 1614 et dédiée aux saints guerriers Théodore Tiron et Théodore Stratilate. Dehors, elle est basse et modeste ; dedans, pas un pouce de vide : des centaines de visages dans des couleurs qui tiennent depuis quatre siècles. Ce qui intrigue le plus, c’est le halo autour du Christ, qui rappelle une fusée. La tradition relie le village aux soldats aveuglés de Samuel, venus se laver les yeux à sa source.',
    admission: '2 leva (1 €)',
    tips: 'Photographie sans flash, il abîme les peintures. Si la porte est fermée, demande au village : la clé n’est en général pas loin.',
  },
  content: {
    heroSubtitle: 'Un ciel de 1614 dans une église basse',
    fullDescription:
      'Baisse la tête pour entrer, puis relève-la et oublie de la redescendre. Dans cette église, tous les murs parlent : saints à cheval, festins, miracles, tempêtes. Les peintres n’ont pas signé, mais ils ont laissé des centaines de visages. Leurs yeux sont si vivants qu’on a envie, malgré soi, de dire « Bonjour ».',
  },
};
