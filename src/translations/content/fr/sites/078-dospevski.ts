import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stanislav Dospevski étudie la peinture en Russie et s’installe à Pazardjik pour peindre des vivants, pas seulement des saints. Dans les années 1860, il décore lui-même sa maison : vues de villes aux murs, guirlandes aux plafonds. À côté pendent les portraits de sa sœur Domnika, de ses amis et de lui-même. À cause de ses liens avec les révolutionnaires, il meurt dans une prison de Constantinople peu avant la Libération.',
    workingHours: '09:00–17:00 (lun–ven)',
    admission: '4 leva (2 €)',
    tips: 'Cherche le portrait de Domnika Lambreva et sa robe, qui dit l’époque. La cathédrale, avec des icônes de lui, est à quelques minutes à pied.',
  },
  content: {
    heroSubtitle: 'Le peintre qui a peint aussi les murs',
    fullDescription:
      'Stanislav Dospevski revient de Saint-Pétersbourg avec un diplôme et trouve un client qui ne refuse jamais : sa propre maison. Aux murs des villes, aux plafonds des guirlandes et, entre les deux, des gens habillés pour leur première photo. Sauf que la photo n’existait pas. Il n’y avait que lui.',
    history: [
      {
        title: 'Samokov, Moscou, Saint-Pétersbourg',
        text: 'Le garçon broie les couleurs chez son père, puis étudie la peinture académique en Russie. Il revient avec un talent nouveau : faire que quelqu’un te regarde depuis la toile.',
      },
      {
        title: 'La maison peinte',
        text: 'Des bâtisseurs de Bratsigovo élèvent la maison d’après son dessin, et il peint les murs lui-même. Constantinople, Odessa et Saint-Pétersbourg emménagent au salon. Elles ne paient pas de loyer.',
      },
      {
        title: 'La prison de Constantinople',
        text: 'Il aide les insurgés et on l’arrête. Il meurt en prison très peu de temps avant la liberté. Ses portraits, eux, la voient arriver.',
      },
    ],
    relatedPeople: [
      {
        name: 'Stanislav Dospevski',
        role: 'Peintre (1823–1878)',
        connection: 'Il montre qu’une institutrice en robe ordinaire mérite elle aussi un cadre doré.',
      },
      {
        name: 'Domnika Lambreva',
        role: 'Sœur du peintre',
        connection:
          'Elle se tient sur le célèbre portrait avec tant de dignité qu’on se redresse malgré soi.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'Des icônes de lui dans un jardin de bois' },
      { distance: '100 m', description: 'Un marché de plusieurs millénaires' },
    ],
    nearbyAttractions: [
      {
        name: 'L’île de la Maritsa',
        distance: '1 km',
        description: 'Un parc où la rivière se sépare en deux par curiosité',
      },
      { distance: '23 km', description: 'La forteresse de la colombe' },
    ],
    restaurants: [
      { name: 'Auberge « La Palette aux poivrons »', description: 'Quatre couleurs dans une assiette' },
      {
        name: 'Bistrot « Pose d’abord, mange ensuite »',
        description: 'De la soupe et une lumière tranquille',
      },
      {
        name: 'Café « Le cadre est en supplément »',
        description: 'Un café devant des portraits un peu tendus',
      },
      {
        name: 'Hôtel « Le Plafond à guirlande »',
        distance: '400 m',
        description: 'Il fait bon être sur le dos',
      },
    ],
    mission: {
      title: 'Mission : ne bouge pas, je peins',
      description: 'Modèle ou peintre ? Il faudra essayer les deux.',
      tasks: [
        { text: 'Prends la pose d’un portrait et reste ainsi vingt secondes' },
        { text: 'Photographie un décor peint au mur ou au plafond' },
        { text: 'Trouve au mur Odessa, Constantinople et Saint-Pétersbourg et décide où tu partirais' },
        {
          text: 'Dis qui il a peint, à part les saints',
          quizQuestion: 'Que peint Dospevski à part les saints, chose rare pour l’époque ?',
          quizAnswer: 'Des portraits de gens vivants',
          quizHint: 'Ils respirent.',
        },
      ],
      reward: { badge: 'Modèle de patience', title: 'Un pinceau dans la famille' },
    },
    funFact:
      'Dospevski vient de toute une famille de peintres. Son père est Dimitar Zograf, et son oncle Zahari Zograf. Les dîners de famille finissaient sûrement avec de la peinture sur la nappe.',
    quiz: { answers: ['Des batailles navales', 'Des caricatures', 'Des animaux'] },
  },
  gallery: [
    { caption: 'La maison de Stanislav Dospevski à Pazardjik' },
    { caption: 'Un portrait sur le chevalet : un visage qui semble respirer' },
    { caption: 'Les couleurs d’un artiste grandi parmi les peintres d’icônes' },
  ],
};
