import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La Skaklia de Vratsa tombe du bord du Balkan juste au-dessus de la ville et, en hautes eaux, se voit déjà depuis les rues. Elle a plus de cent mètres et compte parmi les plus hautes cascades du pays, mais son eau ne vient qu’en visite : à la fonte des neiges et après de fortes pluies. Aux mois secs, il reste un rocher mouillé avec des bandes sombres qui montrent son chemin. Le sentier traverse une hêtraie et des escaliers, le long des à-pics chers aux grimpeurs, et finit sur une plate-forme avec vue sur toute la plaine.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Viens entre mars et mai, c’est là qu’il y a le plus d’eau. Le sentier part de la lisière de la ville, il est raide et prend environ deux heures de montée : prends des bâtons et de quoi te couvrir.',
  },
  content: {
    heroSubtitle: 'Une cascade en visite, pas en location',
    fullDescription:
      'La Skaklia vient quand elle l’a décidé. À la fonte des neiges, son ruban blanc se voit jusque de la place de Vratsa ; en août, il ne reste qu’un souvenir mouillé sur le rocher. Le sentier te mène par une hêtraie jusqu’à des escaliers et une terrasse avec toute une plaine. Si l’eau n’est pas là, la vue, au moins, ne s’évapore pas.',
    history: [
      {
        title: 'Le bord de la montagne',
        year: 'Des millions d’années',
        text: 'Au-dessus de Vratsa, le plateau calcaire finit par un à-pic haut comme un immeuble de trente étages. Le torrent arrive au bord, et il ne lui reste qu’une chose à faire : sauter.',
      },
      {
        title: 'La route des poètes',
        year: 'XIXe siècle',
        text: 'Écrivains et poètes passent sous les rochers de Vratsa et les emportent dans leurs récits de voyage. Mais une rime à « Skaklia » se trouve difficilement.',
      },
      {
        title: 'Des escaliers vers le bord',
        year: 'XXIe siècle',
        text: 'Des escaliers de bois et des rampes rendent la pente accessible, mais pas plate. Il y a des bancs en chemin, et de chacun la ville paraît plus petite.',
      },
    ],
    relatedPeople: [
      {
        name: 'Les alpinistes de Vratsa',
        role: 'Grimpeurs sur calcaire',
        connection:
          'Ils apprennent à grimper sur les à-pics au-dessus de la ville. La cascade est pour eux une voisine qui n’est pas toujours chez elle.',
      },
    ],
    nearbySites: [
      { name: 'La hêtraie', distance: '300 m', description: 'Ombragée jusqu’à midi, dorée en octobre' },
      {
        name: 'La plate-forme du haut',
        distance: '1 km',
        description: 'Toute la plaine du Danube à tes pieds',
      },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'Un trésor d’argent trouvé dans un jardin' },
      { distance: '9 km', description: 'Une grotte à glaçons' },
      { distance: '6 km', description: 'La fin du chemin de Botev' },
    ],
    restaurants: [
      {
        name: 'Auberge « La rivière est en retard »',
        distance: '2 km',
        description: 'Poivrons grillés au fromage et pain rond',
      },
      {
        name: 'Grill « Kébaptché vertical »',
        description: 'Un rouleau de viande grillée qui redonne des forces pour la descente',
      },
      { name: 'Café « Des gouttes sur les lunettes »', description: 'Chocolat chaud' },
      {
        name: 'Hôtel « Une fenêtre sur le saut »',
        distance: '2,5 km',
        description: 'En mars, tu t’endors au bruit de la cascade',
      },
    ],
    mission: {
      title: 'Mission : rendez-vous avec l’inexacte',
      description: 'La cascade ne confirme pas l’heure. Monte quand même.',
      tasks: [
        { text: 'Trouve sur les rochers la trace sombre de l’eau' },
        { text: 'Photographie la cascade ou le chemin par où elle tombe' },
        { text: 'Fais trois pauses et regarde chaque fois de l’autre côté' },
        {
          text: 'Dis quand l’eau est la plus abondante',
          quizQuestion: 'Quand la Skaklia de Vratsa a-t-elle le plus d’eau ?',
          quizAnswer: 'Au printemps',
          quizHint: 'C’est alors que la neige de là-haut se rend.',
        },
      ],
      reward: { badge: 'À l’heure chez l’inexacte', title: 'Un chapeau mouillé' },
    },
    funFact:
      'Par un hiver rigoureux, la cascade gèle de haut en bas, et les grimpeurs la montent au piolet. Il y a peu d’endroits où l’on peut escalader une rivière.',
    quiz: { answers: ['En août', 'À la Saint-Jean', 'Seulement la nuit'] },
  },
  gallery: [
    { caption: 'La Skaklia, mince ruban blanc au-dessus de Vratsa' },
    { caption: 'La hêtraie par où monte le sentier' },
    { caption: 'En automne, l’eau revient avec les premières pluies' },
  ],
};
