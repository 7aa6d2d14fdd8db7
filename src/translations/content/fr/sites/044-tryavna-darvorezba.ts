import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'À Triavna, deux sculpteurs parient à qui taillera le plus beau plafond, et pendant six mois chacun travaille seul dans sa pièce. Maître Dimitar Ochanetsa et son compagnon Ivan Botchoukovetsa œuvrent dans la maison Daskalov de la Saint-Georges à la Saint-Dimitri de 1808. Leurs soleils brillent encore au-dessus des visiteurs, et chacun décide lequel est le plus beau. À côté, des outils, des iconostases et des icônes des peintres de Triavna.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Des soleils taillés au ciseau fin',
    fullDescription:
      'À Triavna, même le plafond mérite qu’on s’allonge par terre. La maison du marchand Daskalov garde deux soleils de bois et, autour d’eux, l’histoire de la ville qui envoyait des artisans partout. Vois les compas, les ciseaux, les couleurs dans des coquilles de moules, et imagine le silence qu’il faut dans une pièce pour tailler une feuille aussi mince qu’une vraie.',
    history: [
      {
        title: 'Des icônes à dos de cheval',
        year: 'XVIIIe siècle',
        text: 'Les peintres d’icônes de Triavna voyagent avec des icônes toutes prêtes dans leurs besaces et des pinceaux à la ceinture. On marchande dans la cour de l’église, et parfois le saint ressemble étrangement au donateur.',
      },
      {
        title: 'Les artisans s’unissent',
        text: 'Bâtisseurs et sculpteurs sur bois fondent leur corporation, avec ses règles, sa caisse et sa fête. L’apprenti commence par le balai, puis vient le rabot, et des années plus tard seulement le ciseau. Le mauvais travail se paie d’une amende.',
      },
      {
        title: 'Six mois de silence',
        text: 'La maison Daskalov devient l’arène du duel le plus silencieux de Bulgarie. Les deux adversaires n’échangent pas un mot de travers : ils taillent. Le résultat est au-dessus de ta tête, et c’est toi qui arbitres.',
      },
      {
        title: 'Une forêt transportée dans l’église',
        year: 'XIXe siècle',
        text: 'Les iconostases de Triavna, avec leurs roses, leurs oiseaux et leurs raisins, arrivent dans des églises à des centaines de kilomètres. Les grandes pièces s’assemblent sans hâte, et les plus petits oiseaux se cachent là où seuls les enfants les trouvent.',
      },
      {
        title: 'La maison ouvre ses portes',
        text: 'La demeure devient le musée du métier qui fait la gloire de la ville. Triavna a toujours une école où des adolescents apprennent à sculpter, et parfois les copeaux se voient sur leurs chaussures.',
      },
    ],
    relatedPeople: [
      {
        name: 'Dimitar Ochanetsa',
        role: 'Maître sculpteur sur bois (XIXe s.)',
        connection: 'L’un des deux soleils de cette maison est de lui.',
      },
      {
        name: 'Papa Vitan',
        role: 'Peintre d’icônes et prêtre (XVIIIe–XIXe s.)',
        connection: 'De sa famille sortent des générations de peintres d’icônes de Triavna.',
      },
    ],
    nearbySites: [
      { name: 'La tour de l’horloge', distance: '250 m', description: 'Le soir, elle joue une chanson' },
      { name: 'L’ancienne école', description: 'Une salle de classe aux pupitres à sable' },
    ],
    nearbyAttractions: [
      { distance: '7,2 km', description: 'Un village sous de lourds toits de pierre' },
      { distance: '14 km', description: 'Une grotte aux très vieux habitants' },
      { distance: '18 km', description: 'Des métiers que la rivière met en marche' },
    ],
    restaurants: [
      { name: 'Mehana « Un copeau dans la soupe »', description: 'Ce n’est que le nom, c’est promis' },
      { name: 'Auberge « Le Ciseau et la Cuillère »', description: 'Haricots au four en pot de terre' },
      { name: 'Café « Le Soleil de bois »', description: 'Un café sous un plafond sculpté' },
      {
        name: 'Maison d’hôtes « Le Loup en aggloméré »',
        distance: '400 m',
        description: 'Des lits en vrai bois',
      },
    ],
    mission: {
      title: 'Mission : l’arbitre des deux soleils',
      description: 'Tranche une dispute qui attend depuis plus de deux cents ans.',
      tasks: [
        { text: 'Regarde les deux soleils et choisis le tien' },
        { text: 'Photographie de l’extérieur la maison où brillent deux soleils' },
        { text: 'Trouve un oiseau caché dans les boiseries' },
        {
          text: 'Réponds : qu’est-ce qui est sculpté aux deux plafonds ?',
          quizQuestion: 'Qu’ont sculpté les deux artisans aux plafonds de la maison Daskalov ?',
          quizAnswer: 'Un soleil',
          quizHint: 'Lève les yeux, dehors, par temps clair.',
        },
      ],
      reward: { badge: 'Arbitre honnête', title: 'Compagnon du soleil' },
    },
    funFact:
      'Le pari se conclut le jour de la Saint-Georges, pendant que les invités admirent encore la maison neuve. Qui a gagné ? On le raconte de plusieurs façons. Regarde les deux plafonds avant de croire que quelqu’un a perdu.',
    quiz: { answers: ['Un lion', '', 'Une grappe de raisin', 'Un aigle'] },
  },
  gallery: [
    { caption: 'Le soleil sculpté d’un plafond de Triavna' },
    { caption: 'Une iconostase avec des roses, des oiseaux et des raisins de bois' },
    { caption: 'Un placard sculpté dans la chambre du marchand Daskalov' },
  ],
};
