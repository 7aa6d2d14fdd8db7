import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sous la Sandanski d’aujourd’hui, il y a une ville antique avec un évêque, des colonnades et des sols de mosaïque. La basilique épiscopale est construite et transformée entre le IVe et le VIe siècle : une cour avec fontaine, des colonnes de marbre et, sous les pieds, des tapis de pierre faits d’oiseaux, d’entrelacs et de croix. Tout cela en plein centre, entre les immeubles, et c’est justement ce qui surprend.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Des mosaïques entre les immeubles d’aujourd’hui',
    fullDescription:
      'Les colonnes sont au centre de Sandanski, et des serviettes sèchent aux balcons voisins. Voilà à quoi ressemble une ville qui n’est jamais partie. La basilique épiscopale date du temps où le christianisme bâtit déjà sans crainte : une large cour, du marbre, de l’eau et un sol qu’on traverse comme un jardin.',
    history: [
      {
        title: 'Une grande ville au bord de la Strouma',
        year: 'IVe–Ve siècle',
        text: 'La ville antique s’appelait sans doute Parthicopolis. Elle a des sources chaudes, des marchands et assez de chrétiens pour remplir plusieurs églises. L’évêque vit près de la plus imposante.',
      },
      {
        title: 'Une cour en guise de prélude',
        year: 'Ve–VIe siècle',
        text: 'Avant d’entrer dans l’église, on traverse une cour à colonnes. L’eau bruit, le voyageur se lave et s’ôte des épaules un peu de sa journée. Aujourd’hui encore, même les groupes bruyants y baissent la voix.',
      },
      {
        title: 'Un jardin sous les pieds',
        text: 'Des mosaïstes rangent de petites pierres en croix, en cercles, en plantes et en oiseaux. Les couleurs sont plus belles que sur bien des tapis. Il suffit de reculer de quelques pas pour que les morceaux deviennent une image.',
      },
      {
        title: 'La ville se tait',
        year: 'Fin du VIe siècle',
        text: 'Attaques et destructions mettent fin à la grande vie antique. Les gens réemploient les pierres, et sur l’église s’entassent de la terre et de nouvelles maisons. Les mosaïques restent en bas, comme une lettre sans destinataire.',
      },
      {
        title: 'Un travail au pinceau',
        text: 'Les archéologues commencent à dégager l’ensemble au milieu de la ville vivante. Chaque rue cache quelque chose dessous. Creuser pour une conduite d’eau est ici, parfois, un travail très lent.',
      },
    ],
    relatedPeople: [
      {
        name: 'Les saints guérisseurs Côme et Damien',
        role: 'Médecins et saints (IIIe–IVe s.)',
        connection:
          'On les honore comme ceux qui soignent sans argent. C’est à eux que la ville doit d’avoir longtemps porté le nom de Sveti Vratch, « saint médecin ».',
      },
    ],
    nearbySites: [
      { name: 'La cour aux colonnes', distance: '50 m', description: 'Compte les bases encore en place' },
      { name: 'Le sol de mosaïque', description: 'Cherche un oiseau parmi les petites pierres' },
    ],
    nearbyAttractions: [
      { description: 'Spartacus et une autre mosaïque' },
      { distance: '14 km', description: 'Une ville qui a rétréci' },
      { distance: '16 km', description: 'Une terre chaude comme le thé' },
    ],
    restaurants: [
      { name: 'Restaurant « Le carreau est à sa place »', description: 'Une salade en cinq couleurs' },
      { name: 'Pâtisserie « La Croix de cannelle »', description: 'Un cake, pas une pierre antique' },
      { name: 'Café « Le Balcon de l’évêque »', description: 'Un café avec vue sur le centre' },
      {
        name: 'Hôtel « Le Sommeil minéral »',
        distance: '600 m',
        description: 'De l’eau chaude et des chambres calmes',
      },
    ],
    mission: {
      title: 'Mission : un jardin de petites pierres',
      description: 'Trouve la ville antique entre les balcons modernes.',
      tasks: [
        { text: 'Trouve la base d’une colonne et devine quelle était sa grosseur' },
        { text: 'Photographie les colonnes ou les mosaïques de la basilique' },
        { text: 'Choisis une forme de la mosaïque et dessine-la du doigt dans l’air' },
        {
          text: 'Réponds : avec quoi fait-on une mosaïque ?',
          quizQuestion: 'De quoi sont faites les images de couleur sur le sol de la basilique ?',
          quizAnswer: 'De petites pierres',
          quizHint: 'Elles sont minuscules, dures et entrent dans les chaussures.',
        },
      ],
      reward: { badge: 'Carreau de couleur', title: 'Invité de l’évêque' },
    },
    funFact:
      'Les sources chaudes de Sandanski attirent les malades dès l’Antiquité. Sveti Vratch, l’ancien nom de la ville, rappelle deux médecins qui ne prenaient pas d’argent.',
    quiz: { answers: ['De perles de verre', 'De coquillages', '', 'De plaques d’argile'] },
  },
  gallery: [
    { caption: 'La basilique paléochrétienne de Sandanski' },
    { caption: 'Les colonnes entre lesquelles on entrait jadis prier' },
    { caption: 'Une mosaïque aux oiseaux, comme on en voit dans les premières églises' },
  ],
};
