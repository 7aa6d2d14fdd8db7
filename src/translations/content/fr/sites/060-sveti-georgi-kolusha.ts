import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Saint-Georges, dans le quartier de Koloucha, a été bâtie il y a environ mille ans : c’est la plus vieille église de Kioustendil. La coupole est petite, les murs sont de brique et de pierre, et de très anciennes peintures subsistent sous celles de la Renaissance nationale. La tradition affirme qu’ici est enterré le tsar Mihaïl Chichman, tombé à la bataille de Velbajd en 1330. Sa cour est l’un des endroits les plus calmes de la ville.',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Le voisin millénaire de Koloucha',
    fullDescription:
      'Dans le quartier de Koloucha, entre des cours à cerisiers et des voitures garées, il y a une église d’environ mille ans. Saint-Georges est basse et arrondie, avec des voûtes croisées et des briques qui changent de couleur après la pluie. Ses plus vieilles peintures sont si pâles qu’il faut les attendre un peu. On n’y tient pas à plus d’une vingtaine. Juste assez pour entendre quelqu’un soupirer.',
    history: [
      {
        title: 'Une église près des sources chaudes',
        year: 'Xe–XIe siècle',
        text: 'Les bâtisseurs élèvent une croix à coupole, en bandes de brique et de pierre. La ville vit des routes et de l’eau chaude. L’église se tient un peu à l’écart du bruit.',
      },
      {
        title: 'La bataille de Velbajd',
        year: '28 juillet 1330',
        text: 'Le tsar Mihaïl Chichman et le roi de Serbie Stefan Detchanski se rencontrent tout près. Le tsar est mortellement blessé. La tradition le dit enterré dans cette église ; les savants, eux, se disputent avec la tradition et entre eux.',
      },
      {
        title: 'La ville de Constantin',
        year: 'XIVe siècle',
        text: 'La région devient le domaine de Constantin Dragach, dont la fille Hélène sera impératrice de Byzance. L’un de ses fils est le dernier empereur de Constantinople. Ainsi, une ruelle de Koloucha mène jusqu’à la fin de tout un empire.',
      },
      {
        title: 'Une coupole faite par d’autres mains',
        year: 'XIXe siècle',
        text: 'L’église est abandonnée et une partie s’écroule. Après la Libération, les gens de Kioustendil la relèvent, et des peintres couvrent les anciens murs de nouvelles images. Par endroits, les deux époques se regardent l’une à travers l’autre.',
      },
      {
        title: 'Un office à voix basse',
        year: 'Aujourd’hui',
        text: 'L’église est toujours en service et, à la Saint-Georges, la cour se remplit de monde. Le reste du temps, elle est aux chats et à quelques voisins qui connaissent chaque fissure des murs.',
      },
    ],
    relatedPeople: [
      {
        name: 'Le tsar Mihaïl Chichman',
        role: 'Souverain bulgare († 1330)',
        connection: 'Il tombe à la bataille de Velbajd. Selon la tradition, Saint-Georges est son tombeau.',
      },
      {
        name: 'Constantin Dragach',
        role: 'Souverain de la région († 1395)',
        connection: 'Il gouverne depuis Velbajd. C’est de son nom que naîtra plus tard celui de Kioustendil.',
      },
    ],
    nearbySites: [
      {
        name: 'Les vieilles peintures',
        distance: '0 m',
        description: 'De pâles figures sous des couleurs plus récentes',
      },
      { name: 'La cour au banc', description: 'De l’ombre, une fontaine et les nouvelles du quartier' },
    ],
    nearbyAttractions: [
      { distance: '2 km', description: 'Pautalia, ses dieux et ses monnaies' },
      { description: 'Des pommes et des jeunes filles sur la toile' },
      {
        name: 'Hissarlaka',
        distance: '3 km',
        description: 'Une forteresse et une forêt avec vue sur la ville',
      },
    ],
    restaurants: [
      {
        name: 'Auberge « Le diacre fait son marché »',
        description: 'Poulet au riz et cerises de Kioustendil',
      },
      { name: 'Mehana « Le Silence du quartier »', description: 'Fromage au pot et vin de la maison' },
      { name: 'Café « La clé est chez grand-mère »', description: 'Si c’est fermé, demande en face' },
      {
        name: 'Maison d’hôtes « Mille ans et petit-déjeuner »',
        distance: '400 m',
        description: 'Une cour à cerisiers et des oiseaux matinaux',
      },
    ],
    mission: {
      title: 'Mission : des couches de couleur',
      description: 'Découvre trois siècles sur un même mur.',
      tasks: [
        { text: 'Fais le tour de l’église et trouve les rangs de brique et les rangs de pierre' },
        { text: 'Photographie la coupole de l’extérieur' },
        { text: 'Entre sans bruit et trouve un endroit où deux peintures se chevauchent' },
        {
          text: 'Réponds : comment s’appelle la ville au Moyen Âge ?',
          quizQuestion: 'Comment s’appelle Kioustendil au Moyen Âge ?',
          quizAnswer: 'Velbajd',
          quizHint: 'C’est aussi le nom de la bataille où tombe le tsar.',
        },
      ],
      reward: { badge: 'Sentinelle de Velbajd', title: 'Ami de Koloucha' },
    },
    funFact:
      'Le nom actuel de la ville vient de son souverain Constantin Dragach. « Terre de Constantin » se répète si longtemps et si vite que cela finit par donner Kioustendil.',
    quiz: { answers: ['', 'Borouï', 'Sredets', 'Drastar'] },
  },
  gallery: [
    { caption: 'Saint-Georges à Koloucha : mille ans de brique et de pierre' },
    { caption: 'Le saint à cheval dont l’église porte le nom' },
    { caption: 'Un arbre de Koloucha à la fin du printemps' },
  ],
};
