import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Des cactus plus hauts qu’un homme poussent en plein air au-dessus de la mer à Baltchik, comme si quelqu’un s’était trompé de continent. Le jardin appartient à l’Université de Sofia et existe depuis 1955, sur les terrasses autour du palais de la reine Marie. Il compte plus de trois mille espèces, des allées de roses, un jardin d’eau et de vieux arbres venus de pays lointains. En mai fleurissent les tulipes et les iris, et en automne les allées deviennent dorées.',
    workingHours: '08:00–20:00 (été), 08:30–17:00 (hiver)',
    admission: 'Comprise dans le billet du Palais',
  },
  content: {
    heroSubtitle: 'Des cactus avec une plus belle vue que la nôtre',
    fullDescription:
      'Ici, tu peux traverser quatre continents sans montrer ton passeport. Le Mexique est sur la terrasse ensoleillée, la Chine à l’ombre, la Méditerranée embaume dans les escaliers. Les étiquettes sont en latin, mais les plantes ne se fâchent pas si tu les appelles « celle avec la queue ». Seulement, n’interroge pas le cactus du doigt.',
  },
};
