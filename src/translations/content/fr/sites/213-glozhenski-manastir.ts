import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le monastère de Glojené se tient au bord d’un rocher comme une petite forteresse d’où l’on voit le Balkan en vagues. La tradition le relie au prince de Kiev Gueorgui Gloj, qui trouva refuge dans ces lieux au XIIIe siècle avec l’icône de son patron, saint Georges. Deux fois on la porta dans la vallée, et deux fois elle revint toute seule sur le rocher, jusqu’à ce que les gens comprennent où bâtir. Levski s’est caché ici, et l’on montre encore la sortie secrète sous le plancher. Les bâtiments sont bas, en bois et chaleureux, et la cour est grande comme un jardin.',
    admission: 'Gratuit',
    tips: 'La route de Glojené est étroite et raide : roule lentement ou monte à pied par le sentier balisé, environ une heure et demie. Le soir, les nuages passent sous le monastère.',
  },
  content: {
    heroSubtitle: 'Un nid d’aigle avec une veilleuse',
    fullDescription:
      'Le monastère de Glojené est bâti là où une personne normale n’aurait planté qu’un drapeau. Le rocher s’arrête net, les galeries de bois se penchent au-dessus, et les nuages passent parfois sous la cour. L’endroit est petit, donc tout est proche : l’église, la fontaine, le chat, le gouffre. Si tu entends des pas sous le plancher, ne t’inquiète pas. La tradition dit qu’il y a là une sortie secrète.',
    history: [
      {
        title: 'Un prince sans principauté',
        year: 'XIIIe siècle',
        text: 'La tradition raconte que le prince de Kiev Gueorgui Gloj fuit des invasions et arrive jusqu’à cette montagne. Le tsar Ivan Assen II lui donne une terre. Le prince demande peu : un rocher pour une icône et une vallée pour ses gens.',
      },
      {
        title: 'L’icône qui en sait plus long',
        year: 'Légende',
        text: 'Les gens bâtissent une église en bas, mais chaque nuit l’icône de saint Georges disparaît, et le matin on la retrouve en haut. Après la deuxième fois, ils cessent de discuter avec elle. L’architecte du monastère, du moins selon la légende, est donc l’icône elle-même.',
      },
      {
        title: 'Un invité dans les habits d’un autre',
        year: 'Années 1870',
        text: 'Vassil Levski s’arrête au monastère quand il traverse la montagne de Teteven. Le rocher lui plaît : on voit de loin qui arrive. De la cellule à la sortie secrète, il y a quelques pas, juste le temps de se chausser.',
      },
      {
        title: 'La montagne a bougé',
        text: 'Un séisme détruit la vieille église. Les moines rassemblent les icônes rescapées et recommencent. La nouvelle église est encore sur le rocher : l’icône a déjà dit où elle voulait être.',
      },
      {
        title: 'Un soir dans le nuage',
        year: 'Aujourd’hui',
        text: 'Au monastère, on vit sans bruit. Le matin, le soleil vient ici d’abord, puis descend à Glojené. Qui reste jusqu’au soir voit les lumières du village s’allumer sous ses pieds comme un second ciel.',
      },
    ],
    relatedPeople: [
      {
        name: 'Le prince Gueorgui Gloj',
        role: 'Fondateur selon la tradition (XIIIe s.)',
        connection: 'Il apporte l’icône de saint Georges et donne son nom au village et au monastère.',
      },
      {
        role: 'Apôtre de la liberté (1837–1873)',
        connection: 'Il se cache au monastère pendant ses tournées. On montre encore sa cachette.',
      },
    ],
    nearbySites: [
      { name: 'La cachette', distance: '0 m', description: 'Un chemin étroit pour quelqu’un de pressé' },
      {
        name: 'La galerie au-dessus de la vallée',
        description: 'Une vue devant laquelle on parle plus lentement',
      },
    ],
    nearbyAttractions: [
      { distance: '10 km', description: 'Des colonnes souterraines à une demi-heure en voiture' },
      { distance: '14 km', description: 'Des tapis, du bois sculpté et des ours' },
      {
        name: 'La grotte Morovitsa',
        distance: '2 km',
        description: 'Une entrée énorme dans le rocher voisin',
      },
    ],
    restaurants: [
      {
        name: 'Auberge « Soupe au-dessus du nuage »',
        distance: '100 m',
        description: 'Lentilles et pain frais comme au monastère',
      },
      {
        name: 'Mehana « Le prince est descendu au village »',
        distance: '5 km',
        description: 'Ragoût de montagne et pommes de terre au four',
      },
      { name: 'Salon de thé « Le Bord paisible »', description: 'Du thé d’églantier loin du gouffre' },
      { name: 'Maison d’hôtes « La Plume d’aigle »', description: 'Des lits hauts et des prix bas' },
    ],
    mission: {
      title: 'Mission : l’icône connaît le chemin',
      description: 'Va jusqu’à l’endroit qu’une icône a choisi toute seule.',
      tasks: [
        { text: 'Trouve dans la cour un endroit d’où l’on voit le village et reste derrière le garde-fou' },
        { text: 'Photographie le monastère sur son rocher' },
        { text: 'Trouve saint Georges dans l’église et regarde contre qui il se bat' },
        {
          text: 'Réponds : quel saint garde le monastère ?',
          quizQuestion: 'Quel saint est le patron du monastère de Glojené ?',
          quizAnswer: 'Saint Georges',
          quizHint: 'Il monte à cheval et terrasse un dragon.',
        },
      ],
      reward: { badge: 'Pèlerin de Glojené', title: 'Voisin des aigles' },
    },
    funFact:
      'Le nom du village, celui du monastère et le surnom du prince sont un seul et même mot. Un homme, un village et un rocher se partagent « Gloj » depuis des siècles, et personne ne l’a encore réclamé.',
    quiz: { answers: ['', 'Saint Nicolas', 'Saint Élie', 'Saint Dimitri'] },
  },
  gallery: [
    { caption: 'Le monastère de Glojené au bord du rocher' },
    { caption: 'Saint Georges, l’icône qui a choisi sa place toute seule' },
    { caption: 'La nuit, le monastère brille au-dessus du village comme une étoile basse' },
  ],
};
