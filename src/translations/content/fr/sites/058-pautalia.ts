import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Kioustendil est posée sur la romaine Pautalia, ville de bains thermaux qui avait son sanctuaire d’Asclépios, le dieu guérisseur. Une partie du musée est installée dans l’ancienne mosquée Ahmed Bey, sous la coupole de laquelle on trouve des statues de marbre, des autels et des monnaies. Les autres collections racontent les guerres, les métiers et les costumes du Kraïchté. On venait ici pour l’eau chaude il y a deux mille ans, et on vient encore.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Des statues au chaud sous la coupole',
    fullDescription:
      'Avant d’être Kioustendil, la ville est Pautalia : romaine, riche et toujours dans la vapeur. On vient s’y baigner, guérir et remercier Asclépios d’une petite plaque de marbre. Une partie du musée est dans une ancienne mosquée, et c’est un merveilleux mélange : dieux païens, coupole islamique, conservatrice bulgare.',
  },
};
