import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sous Pernik, il y a une autre ville, de galeries, de rails et d’étais de bois, où des hommes ont travaillé sans soleil pendant plus d’un siècle. Le musée est dans une vraie mine, avec environ 600 mètres de galeries sous la colline. On y voit les outils, les lampes et les signaux de danger, et l’on y parle aussi des chevaux qui tiraient les wagonnets. Quand le guide éteint un instant la lumière, chacun comprend ce que coûtait une pièce chaude.',
    admission: '5 leva (2,50 €) / billet groupé avec le musée 6 leva (3 €)',
    tips: 'Il fait frais et humide toute l’année, prends une veste. La visite est guidée, vérifie l’heure d’avance.',
  },
  content: {
    heroSubtitle: 'Une ville sous la ville, où il fait toujours nuit',
    fullDescription:
      'Tu descends de quelques mètres et l’été s’arrête. Sous Pernik partent des galeries avec des étais de bois, des rails et des wagonnets, et des grains noirs brillent sur les parois. Pendant plus d’un siècle, on a creusé ici de la chaleur pour les poêles des autres. Le guide n’éteint la lampe qu’un instant. C’est cet instant dont tu te souviendras le plus longtemps.',
    history: [
      {
        title: 'La terre noire',
        text: 'L’État ouvre une mine, et dans les villages pauvres du bord de la Strouma cela commence à sentir la machine. En quelques années, Pernik devient un nom que connaît chaque gare.',
      },
      {
        title: 'Les chevaux d’en bas',
        year: 'Première moitié du XXe siècle',
        text: 'Des chevaux tirent les wagonnets et connaissent le chemin dans le noir complet. Leur repos là-haut, dans le vert, était la plus grande fête de la mine.',
      },
      {
        title: 'Un musée en profondeur',
        year: 'Depuis 1986',
        text: 'La mine est arrêtée depuis longtemps quand les galeries se mettent à donner des récits au lieu de charbon. Pas besoin de décors : les rails sont des rails, et le noir est vrai.',
      },
    ],
    relatedPeople: [
      {
        name: 'Le mineur de Pernik',
        role: 'L’homme à la lampe',
        connection: 'Le dimanche, il s’asseyait face au soleil et ne parlait pas. Il regardait, simplement.',
      },
    ],
    nearbySites: [
      {
        name: 'Les lampes et les casques',
        distance: '0 m',
        description: 'Certains se souviennent encore d’un nom',
      },
      {
        name: 'La forteresse de Krakra',
        distance: '3 km',
        description: 'Là-haut, dans le vent, pour rétablir la pression',
      },
    ],
    nearbyAttractions: [
      { distance: '26 km', description: 'Le plus haut, après avoir été au plus bas' },
      { distance: '50 km', description: 'Une rivière qui s’est faufilée entre les rochers' },
    ],
    restaurants: [
      { name: 'Auberge « La Deuxième Équipe »', description: 'Une soupe lourde pour une journée légère' },
      {
        name: 'Grill « Du noir sous les ongles »',
        distance: '300 m',
        description: 'Lave-toi les mains, puis mange',
      },
      { name: 'Café « Le canari se repose »', description: 'Des tasses jaunes et beaucoup de lumière' },
      {
        name: 'Hôtel « Le lever du soleil est en haut »',
        distance: '900 m',
        description: 'Toutes les chambres sont au-dessus du sol. C’est vérifié',
      },
    ],
    mission: {
      title: 'Mission : une journée au fond de la mine',
      description: 'Prends une veste, laisse tes jérémiades en haut.',
      tasks: [
        {
          text: 'Touche l’arbre pétrifié devant l’entrée pour te porter chance, comme faisaient les mineurs',
        },
        { text: 'Photographie les rails qui disparaissent dans le noir' },
        { text: 'Quand les lampes s’éteignent, garde le silence jusqu’au bout' },
        {
          text: 'Dis quel saint descend avec les mineurs',
          quizQuestion: 'Quel saint protège les mineurs de Pernik ?',
          quizAnswer: 'Saint Jean de Rila',
          quizHint: 'Il a vécu dans une grotte et il a un grand monastère.',
        },
      ],
      reward: { badge: 'De la deuxième équipe', title: 'Ami de la lampe' },
    },
    funFact:
      'Les mineurs préféraient les étais de bois aux étais de fer, parce que le bois grince d’abord et ne casse qu’ensuite. Et avant de descendre, ils touchaient un autre bois pour se porter chance : l’arbre pétrifié de l’entrée, vieux de millions d’années.',
    quiz: { answers: ['Saint Nicolas', 'Saint Tryphon', '', 'Saint Ménas'] },
  },
  gallery: [
    { caption: 'L’entrée des galeries souterraines de Pernik' },
    { caption: 'Une lampe de mineur : un petit soleil sous la terre' },
    { caption: 'Un wagonnet plein de charbon de la vieille mine' },
    { caption: 'Un cheval comme ceux qui tiraient les wagonnets dans le noir' },
  ],
};
