import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sur de vieilles fondations au bord de l’Arda, à Kardjali, on célèbre de nouveau l’office au monastère Saint-Jean-Baptiste. L’église date du haut Moyen Âge et fut longtemps le siège de l’évêque de la région d’Achridos. Les fouilles y ont mis au jour la tombe d’un ecclésiastique enterré dans un habit brodé de fil d’or, une trouvaille rare. Une partie des anciennes peintures et des murs reste à découvert, pour qu’on voie jusqu’où va le passé.',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Un vieux monastère dans la ville neuve',
    fullDescription:
      'Kardjali grandit autour du monastère, avec ses immeubles, ses voitures et ses magasins. Mais derrière le mur, le pas ralentit de lui-même. Voici quelques-unes des plus vieilles pierres chrétiennes des Rhodopes orientales, et au pied des murs reposent les ecclésiastiques qui prenaient soin de toute la région. L’église d’aujourd’hui se dresse exactement sur leur souvenir.',
  },
};
