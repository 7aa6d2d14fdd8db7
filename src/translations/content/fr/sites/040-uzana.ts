import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Il faut bien que le milieu de la Bulgarie soit quelque part, et les mesures le placent à Ouzana, parmi les prairies au-dessus de Gabrovo. Une borne marque le point ; autour, des forêts, des myrtilles et l’un des plus larges espaces ouverts de la Stara Planina. L’hiver on y skie, l’été on s’allonge dans l’herbe et on discute pour savoir si le centre est juste sous les pieds ou un pas plus loin.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Ouzana est à environ 20 km de Gabrovo et à plus de 1 200 m d’altitude, prends donc de quoi te couvrir même en été. Des sentiers balisés partent d’ici vers Chipka.',
  },
  content: {
    heroSubtitle: 'Le milieu de tout ce qui est bulgare',
    fullDescription:
      'Place-toi près de la borne d’Ouzana et, un instant, tu seras au centre de tout un pays. Il n’y a rien de solennel autour, et c’est ce qui est bien : de l’herbe, des myrtilles, du vent et quelques vaches, au centre elles aussi. L’hiver, les prairies deviennent des pistes, et l’été la plus grande couverture de pique-nique du Balkan.',
  },
};
