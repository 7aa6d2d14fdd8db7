import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le sable, l’argile et la pluie ont construit les Pyramides de Stob, et chaque orage poursuit le chantier. Les colonnes pointues au-dessus du village de Stob montent jusqu’à douze mètres, et beaucoup portent un chapeau de pierre qui les protège de l’eau. On les appelle les Tours, les Buttes, les Cheminées des samodivas, et la légende parle des invités d’une noce pétrifiés à cause d’un baiser défendu.',
    workingHours: 'Toute l’année',
    admission: '3 leva (1,50 €)',
    tips: 'Le sentier part de l’église du village et monte pendant 30 minutes environ. L’après-midi, la lumière les rend orange. Ne marche pas sur les colonnes, elles s’effritent.',
  },
  content: {
    heroSubtitle: 'Des tours d’argile à chapeau de pierre',
    fullDescription:
      'Au-dessus du village de Stob, la terre a décidé de bâtir. La pluie emporte la terre tendre, mais là où une pierre la couvre comme un bonnet, il reste une haute colonne. Ainsi naissent les Pyramides de Stob : rouges, jaunes et un peu différentes après chaque pluie. Le sentier est court et raide, et à la fin tu leur fais face. Tiens les enfants par la main, et regarde les pyramides sans les toucher.',
    history: [
      {
        title: 'Recette d’une pyramide',
        year: 'Des milliers d’années',
        text: 'Prends une pente d’argile et de gravier. Ajoute une pluie torrentielle et laisse sécher. La pierre du dessus sert de parapluie, et l’argile reste solide dessous. Que la pierre tombe, et la colonne s’en va aussi.',
      },
      {
        title: 'La noce qui ne part pas',
        year: 'Légende',
        text: 'Au village, on parle d’un témoin qui embrassa la mariée devant tout le monde. La noce se pétrifia sur place, musiciens compris. Voilà pourquoi on cherche ici des visages. Plus tu regardes, plus tu découvres de parents.',
      },
      {
        title: 'Une forteresse sur la colline voisine',
        year: 'XIe siècle',
        text: 'Au Moyen Âge déjà, Stob est le nom d’un bourg fortifié qui garde la route de la rivière Rilska. Il en reste peu de murs. Les pyramides ont un meilleur bâtisseur : il vient avec chaque orage.',
      },
      {
        title: 'Ici, on n’entre pas avec une pelle',
        text: 'Les pyramides sont mises sous protection. Depuis, personne n’y creuse ni n’en retire de pierres. Les seuls à avoir encore le droit de changer le paysage sont l’eau, le vent et le temps.',
      },
      {
        title: 'Retour vers Rila',
        year: 'Aujourd’hui',
        text: 'Le sentier part du village et te mène en une demi-heure au bord. Le plus beau moment est la fin de l’après-midi, quand le soleil descend et que l’argile rouge s’allume. Après la pluie, le chemin glisse : attends qu’il sèche.',
      },
    ],
    relatedPeople: [
      {
        name: 'Konstantin Iretchek',
        role: 'Historien et voyageur (1854–1918)',
        connection:
          'En route vers le monastère, il passe par la vallée de la Rilska et la décrit dans ses récits de voyage.',
      },
    ],
    nearbySites: [
      { name: 'Les Tours', distance: '0 m', description: 'De minces colonnes qui ressemblent à des invités' },
      {
        name: 'Le kiosque face aux pyramides',
        distance: '50 m',
        description: 'De l’ombre et la meilleure vue',
      },
    ],
    nearbyAttractions: [
      { distance: '25 km', description: 'En remontant la même rivière, jusqu’aux arcades rayées' },
      { distance: '12 km', description: 'Des pavés et des maisons à étage à Blagoevgrad' },
      { name: 'La rivière Rilska', distance: '2 km', description: 'Peu profonde, rapide et très froide' },
    ],
    restaurants: [
      {
        name: 'Auberge « Le témoin régale »',
        description: 'Tout le monde est invité, mais sans embrassades',
      },
      {
        name: 'Grill « Le Chapeau grillé »',
        distance: '3 km',
        description: 'Des boulettes sur un grand feu',
      },
      { name: 'Pâtisserie « Le Pot d’argile à la crème »', description: 'Crème caramel couleur de pyramide' },
      {
        name: 'Maison d’hôtes « La noce en chaussettes »',
        description: 'Des chambres pour toute la famille',
      },
    ],
    mission: {
      title: 'Mission : une invitation à la noce',
      description: 'Découvre les parents qui se tiennent ici depuis des temps immémoriaux.',
      tasks: [
        { text: 'Suis le sentier jusqu’au point de vue et reste du côté sûr de la clôture' },
        { text: 'Photographie au moins une colonne à chapeau de pierre' },
        { text: 'Choisis trois colonnes qui ressemblent à des gens et présente-les les unes aux autres' },
        {
          text: 'Réponds : qu’est-ce qui protège les pyramides ?',
          quizQuestion: 'Qu’est-ce qui protège les Pyramides de Stob de la pluie ?',
          quizAnswer: 'Des chapeaux de pierre',
          quizHint: 'Chaque colonne a le sien.',
        },
      ],
      reward: { badge: 'Convive de pierre', title: 'Connaisseur de l’argile' },
    },
    funFact:
      'Les pierres des chapeaux sont des voyageuses. Des rivières nées sous les glaciers de Rila les ont traînées jusqu’ici, et c’est seulement ensuite que la pluie s’est mise à tailler la pente sous elles.',
    quiz: { answers: ['', 'De grosses racines', 'Une couche de cire', 'Une mousse épaisse'] },
  },
  gallery: [
    { caption: 'Les Pyramides de Stob, œuvre de la pluie et du temps' },
    { caption: 'Des bonnets de pierre sur l’argile dans le dernier soleil' },
    { caption: 'Les quelques murs qui restent du Stob médiéval' },
  ],
};
