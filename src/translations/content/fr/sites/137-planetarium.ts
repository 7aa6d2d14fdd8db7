import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le plus grand planétarium de Bulgarie est sous une coupole, à Smolian, et un ciel de milliers d’étoiles s’y lève. Le conférencier retourne le temps, montre les constellations que tu verras dehors cette nuit et fait tourner la Terre jusqu’à ce que tous s’agrippent à leur siège. Il a ouvert dans les années 1970, et aujourd’hui encore les enfants en sortent sans un mot. La montagne alentour est sombre, et le vrai ciel fait une digne deuxième séance.',
    workingHours: 'Séances : lun–sam 15:00, dim 11:00 et 15:00',
    admission: '6 leva (3 €)',
    tips: 'Vérifie l’heure de la séance et viens dix minutes plus tôt : après le début, on n’entre plus. Le soir, sors de la ville et cherche les constellations qu’on t’a montrées.',
  },
  content: {
    heroSubtitle: 'La nuit à heure fixe, à trois heures de l’après-midi',
    fullDescription:
      'À Smolian, la nuit commence à l’heure annoncée. La porte se ferme, les lampes s’éteignent, et sous la coupole se lèvent des milliers d’étoiles. Le conférencier montre où est la Polaire, fait tourner le ciel d’un bouton, et en une minute passe toute une nuit. Dehors, il fait encore jour, et tu ressors en plissant les yeux, avec des questions qui ne te venaient pas ce matin.',
    history: [
      {
        title: 'Un ciel pour gens sans montre',
        year: 'Il y a des millénaires',
        text: 'Dans les Rhodopes, les bergers lisent dans les étoiles l’heure de l’aube et la direction de la maison. La Grande Ourse leur sert d’horloge.',
      },
      {
        title: 'Une coupole pour une montagne',
        text: 'Smolian reçoit un planétarium. Pendant près d’un demi-siècle, une machine aux nombreux objectifs, fabriquée à Iéna, en Allemagne, dessine les étoiles au plafond. Elle est aujourd’hui à la retraite et accueille les visiteurs dans le hall.',
      },
      {
        title: 'Des générations la tête en l’air',
        year: 'Les décennies suivantes',
        text: 'Les grands-parents amènent leurs petits-enfants sous les étoiles tournantes qu’ils regardaient enfants. On change les sièges, on renouvelle les récits, seul reste le silence de la première seconde.',
      },
      {
        title: 'Les devoirs se font dehors',
        year: 'Aujourd’hui',
        text: 'Après la séance, le conférencier souffle ce qu’on verra ce soir. Il suffit de sortir de la lumière des lampadaires.',
      },
    ],
    relatedPeople: [
      {
        name: 'Les conférenciers du planétarium',
        role: 'Des astronomes à lampe de poche',
        connection:
          'Ils montrent les constellations en direct et répondent aux enfants, qui demandent toujours ce qu’il y avait avant le début.',
      },
    ],
    nearbySites: [
      {
        name: 'La salle des étoiles',
        distance: '0 m',
        description: 'Des sièges confortables et des milliers de petites lumières',
      },
      { distance: '250 m', description: 'Cornemuses, masques et tapis des Rhodopes' },
    ],
    nearbyAttractions: [
      { distance: '18 km', description: 'Un vrai télescope pour un vrai ciel' },
      { distance: '8 km', description: 'Un balcon pour chanteurs et couchers de soleil' },
      {
        name: 'Les lacs de Smolian',
        distance: '6 km',
        description: 'De l’eau entre les épicéas et les rochers éboulés',
      },
    ],
    restaurants: [
      {
        name: 'Restaurant « Mars est venu pour le patatnik »',
        distance: '200 m',
        description: 'Patatnik (galette de pommes de terre) croustillant et salade',
      },
      { name: 'Auberge « Les Haricots de Persée »', description: 'Haricots de Smilian en pot de terre' },
      {
        name: 'Pâtisserie « Un anneau autour des beignets »',
        description: 'Des beignets chauds qui ne volent pas',
      },
      {
        name: 'Hôtel « Une voie lactée jusqu’à la salle de bains »',
        distance: '400 m',
        description: 'Des chambres calmes avec des étoiles au plafond',
      },
    ],
    mission: {
      title: 'Mission : un devoir de ciel',
      description: 'Trouve une constellation dedans, et encore une fois dehors.',
      tasks: [
        { text: 'Trouve dans le hall la vieille machine à étoiles et compte au moins dix de ses yeux' },
        { text: 'Photographie le bâtiment ou la coupole de l’extérieur' },
        { text: 'Retiens une constellation et dessine-la en points sur une feuille' },
        {
          text: 'Réponds : quelle planète a les anneaux les plus célèbres ?',
          quizQuestion: 'Quelle planète est connue pour ses grands anneaux ?',
          quizAnswer: 'Saturne',
          quizHint: 'En anglais, le samedi porte son nom.',
        },
      ],
      reward: { badge: 'Galaxie de poche', title: 'Guide des étoiles' },
    },
    funFact:
      'L’étoile Polaire n’est pas la plus brillante du ciel. Elle est célèbre parce qu’elle ne bouge presque pas, pendant que les autres tournent autour d’elle.',
    quiz: { answers: ['Mars', 'Vénus', 'Mercure'] },
  },
  gallery: [
    { caption: 'Le planétarium de Smolian sous les vraies étoiles' },
    { caption: 'Un télescope pour le soir, après la séance' },
    { caption: 'Les bergers lisent l’heure à la Grande Ourse, au-dessus du troupeau' },
  ],
};
