import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Des figures de pierre roses et blanches se tiennent sur la pente de Zimzelen comme un cortège de noces arrêté au milieu de la chanson. C’est du tuf volcanique, déposé sous une mer ancienne et sculpté par le vent et la pluie. La légende est plus courte : un jeune homme, une belle mariée et un beau-père qui envia son fils quand le vent souleva le voile. Le ciel se mit en colère et changea tout le monde en pierre. La flaque près de la mariée serait faite de ses larmes.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'L’endroit est à environ 5 km à l’est de Kardjali, et le sentier est court. Avant le coucher du soleil, la pierre devient presque rouge, et les photos se font toutes seules.',
  },
  content: {
    heroSubtitle: 'Ici, la noce s’est arrêtée en pleine ronde',
    fullDescription:
      'Une mariée voilée, un beau-père, un témoin et toute une file d’invités attendent sur la pente de Zimzelen, et pas un ne s’assoit. La Noce de pierre est rose dans la chaleur et presque rouge le soir. Cherche la mariée : devant elle se forme une flaque. On dit que ce sont des larmes ; les géologues affirment que c’est un creux. De toute façon, elle ne sèche pas vite.',
    history: [
      {
        title: 'Mer et cendre',
        year: 'Il y a environ 40 millions d’années',
        text: 'Les volcans versent leur cendre dans l’eau, et elle se tasse comme une pâte. Puis la mer s’en va sans ranger derrière elle.',
      },
      {
        title: 'Le voile',
        year: 'Légende',
        text: 'Le vent souleva le voile, et un instant le beau-père envia son fils. Le ciel pétrifia tout le monde sauf le marié, et lui demanda à devenir pierre auprès d’elle.',
      },
      {
        title: 'Le vent sculpteur',
        year: 'Aujourd’hui encore',
        text: 'Chaque hiver, la glace détache un grain de sable de la robe. La fête change, mais lentement, et personne ne s’en va.',
      },
    ],
    relatedPeople: [
      {
        name: 'La mariée',
        role: 'Héroïne de pierre',
        connection: 'Les photographes l’aiment, et elle regarde ailleurs.',
      },
    ],
    nearbySites: [
      {
        name: 'La flaque de la mariée',
        distance: '0 m',
        description: 'Goûte d’abord des yeux, ensuite du doigt',
      },
      {
        name: 'Le plateau au-dessus des figures',
        distance: '200 m',
        description: 'D’en haut, les invités ont l’air encore plus perdus',
      },
    ],
    nearbyAttractions: [
      { distance: '2,5 km', description: 'Un monastère trouvé sous des champs' },
      { distance: '3 km', description: 'Des cristaux et des boucles d’oreilles en or' },
      { distance: '11 km', description: 'Une ville dans le roc, avec vue' },
    ],
    restaurants: [
      { name: 'Auberge « Le gâteau a durci »', distance: '4 km', description: 'Soupe de noces' },
      { name: 'Restaurant « Le témoin n’a pas encore payé »', description: 'Agneau de fête' },
      { name: 'Café « Morceau de sucre, morceau de tuf »', description: 'Ne les confonds pas' },
      { name: 'Hôtel « Le marié attendra »', description: 'Des chambres avec balcon face aux collines' },
    ],
    mission: {
      title: 'Mission : en retard à la noce',
      description: 'Entre sans bruit. Personne n’a encore dit « oui ».',
      tasks: [
        { text: 'Trouve la mariée sans demander' },
        { text: 'Photographie le cortège de noces en pierre' },
        { text: 'Prends une place libre et ne bouge plus pendant qu’on te photographie' },
        {
          text: 'Dis ce qui a soulevé le voile',
          quizQuestion: 'Qu’est-ce qui soulève le voile de la mariée dans la légende ?',
          quizAnswer: 'Un vent violent',
          quizHint: 'Il fait bouger aussi les feuilles des arbres.',
        },
      ],
      reward: { badge: 'Témoin de pierre', title: 'Invité sans cadeau' },
    },
    funFact:
      'La roche est une cendre volcanique durcie sous une mer ancienne. Elle est si poreuse qu’un morceau pèse étonnamment peu, et c’est le fer qui la fait rosir.',
    quiz: { answers: ['Une pluie d’orage', '', 'Un invité curieux', 'Un prêtre fâché'] },
  },
  gallery: [
    { caption: 'La Noce de pierre à l’aube, près de Zimzelen' },
    { caption: 'Vers le soir, les invités de la noce prennent des couleurs' },
    { caption: 'Une parure de mariée : c’est ainsi qu’on imagine celle de la Noce' },
  ],
};
