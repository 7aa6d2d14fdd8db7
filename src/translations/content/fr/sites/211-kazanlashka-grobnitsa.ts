import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Des soldats qui creusent une tranchée près de Kazanlak, en 1944, percent la terre et voient un cavalier peint. C’est ainsi que paraît au jour le tombeau de la fin du IVe siècle avant J.-C., avec la peinture hellénistique la mieux conservée des Balkans. Sur la coupole, un homme et une femme se tiennent la main à leur dernier banquet, et des chars galopent au-dessus de leurs têtes sans atteindre le but. L’original est gardé à température constante et s’ouvre rarement, on a donc construit à côté une copie exacte où l’on entre sans gêne. L’UNESCO l’inscrit sur sa liste en 1979.',
    workingHours: '09:00–17:00 (tous les jours)',
    admission: '6 leva (3 €). L’original ouvre rarement, avec un billet à part.',
    tips: 'Regarde les mains du couple : leur geste est plus beau que l’or. Dans la Vallée des rois thraces, alentour, il y a d’autres tombeaux, dont Goliama Kosmatka, celui de Seuthès III, à environ 10 km.',
  },
  content: {
    heroSubtitle: 'Une noce et un adieu sous la même coupole',
    fullDescription:
      'La pièce la plus célèbre de Kazanlak est plus petite qu’une chambre d’enfant. Sous sa coupole ronde, un noble thrace et sa femme sont assis face à face, main dans la main, et des servantes, des musiciennes et des chevaux viennent vers eux. Le peintre n’a employé que quelques couleurs, mais les visages sont vivants après vingt-trois siècles. Dans la copie exacte, près de l’original, tu peux rester aussi longtemps que tu veux.',
    history: [
      {
        title: 'Une maison pour un dernier voyage',
        year: 'IVe siècle av. J.-C.',
        text: 'Les maçons posent les briques de façon que chaque cercle soit plus étroit que le précédent, jusqu’à ce que le ciel se ferme. Puis vient le peintre. Il travaille sur l’enduit frais et n’a pas droit à l’erreur.',
      },
      {
        title: 'Le tumulus se tait',
        text: 'On couvre le tombeau de terre, et l’herbe pousse dessus. Des voleurs trouvent tout de même le chemin de l’or, mais les couleurs ne se volent pas. Des bergers mènent leurs troupeaux sur la colline sans se douter que des musiciennes jouent sous leurs pieds.',
      },
      {
        title: 'La pelle heurte une brique',
        year: '19 avril 1944',
        text: 'Des soldats creusent pour les besoins de l’armée sur la colline de Tioulbéto. L’un d’eux regarde par le trou avec une lanterne et croise le regard d’un homme peint. En pleine guerre, savants et peintres se hâtent de sauver l’enduit.',
      },
      {
        title: 'Le jumeau',
        text: 'Le souffle des visiteurs abîme les vieilles couleurs, on construit donc tout près une copie de même taille. Les peintres reproduisent chaque figure, et avec elle chaque fissure.',
      },
      {
        title: 'La vallée aux mille tumulus',
        year: 'Aujourd’hui',
        text: 'Autour de Kazanlak s’élèvent tant de tumulus thraces que les gens appellent l’endroit la Vallée des rois. Beaucoup n’ont pas encore été ouvertes. En voiture, regarde les petites buttes rondes au milieu des champs.',
      },
    ],
    relatedPeople: [
      {
        name: 'Seuthès III',
        role: 'Roi thrace (IVe–IIIe siècle av. J.-C.)',
        connection:
          'Il est enterré sous un autre tumulus, à une dizaine de kilomètres. On ne sait pas pour qui ce tombeau a été fait : sans doute des gens de son époque.',
      },
      {
        name: 'Gueorgui Kitov',
        role: 'Archéologue (1943–2008)',
        connection:
          'Pendant des années, il étudie les tumulus de la vallée et, en 2004, il découvre non loin d’ici le tombeau de Seuthès III lui-même.',
      },
    ],
    nearbySites: [
      {
        name: 'La copie du tombeau',
        distance: '50 m',
        description: 'Les mêmes figures, avec le droit de s’émerveiller longtemps',
      },
      {
        name: 'Le parc Tioulbéto',
        distance: '0 m',
        description: 'La colline sous laquelle dormait le secret',
      },
    ],
    nearbyAttractions: [
      {
        distance: '350 m',
        description: 'Des alambics de cuivre, des roses et un parfum qui reste sur les habits',
      },
      {
        name: 'Le tombeau de Goliama Kosmatka',
        distance: '10 km',
        description: 'Des portes de marbre et un long couloir vers un roi',
      },
      {
        name: 'Le lac de barrage de Koprinka',
        distance: '9 km',
        description: 'Sous son eau repose la capitale de Seuthès',
      },
    ],
    restaurants: [
      { name: 'Restaurant « Une grenade pour deux »', description: 'Un repas thrace, sans discours funèbre' },
      { name: 'Auberge « La Roue du char »', description: 'Rôtis et veloutés près du parc' },
      { name: 'Pâtisserie « Poudre de rose »', description: 'De la glace couleur de pétale' },
      {
        name: 'Hôtel « Le Serviteur silencieux »',
        distance: '600 m',
        description: 'Un petit-déjeuner qui arrive juste à l’heure',
      },
      {
        name: 'Maison d’hôtes « Un tumulus à cheminée »',
        distance: '1,5 km',
        description: 'Un toit bas, une grande cour et des grillons',
      },
    ],
    mission: {
      title: 'Mission : invités au banquet',
      description: 'Entre dans un festin qui dure depuis plus de vingt-trois siècles.',
      tasks: [
        { text: 'Place-toi sous la coupole de la copie et trouve les deux qui se tiennent par la main' },
        { text: 'Photographie l’entrée du tombeau ou de sa copie' },
        { text: 'Trouve la femme qui porte des fruits et reconnais-en au moins un' },
        {
          text: 'Réponds : qu’est-ce qui galope tout en haut, sous la coupole ?',
          quizQuestion: 'Qu’est-ce qui fait la course en cercle tout en haut de la coupole du tombeau ?',
          quizAnswer: 'Des chars',
          quizHint: 'Ils ont deux roues et deux chevaux chacun.',
        },
      ],
      reward: { badge: 'Invité du banquet', title: 'Ami des Thraces' },
    },
    funFact:
      'Sous la coupole, les chars se poursuivent en cercle : aucun n’est le premier, aucun n’est le dernier. La course dure depuis le IVe siècle av. J.-C.',
    quiz: { answers: ['Des barques', 'Des coureurs', '', 'Des éléphants'] },
  },
  gallery: [
    { caption: 'La coupole peinte du tombeau de Kazanlak' },
    { caption: 'Un tumulus thrace dans la Vallée des rois' },
    { caption: 'Des chevaux comme ceux qui tournent en cercle sous la coupole' },
  ],
};
