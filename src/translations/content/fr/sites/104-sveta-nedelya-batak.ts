import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’église Sveta Nédélia, à Batak, est le dernier refuge des habitants en mai 1876. Ses murs de pierre tiennent des jours, et dedans les gens creusent la terre de leurs mains pour trouver de l’eau aux enfants. Les murs portent encore des traces de balles. Elle a été bâtie en 1813 en soixante-quinze jours seulement, et depuis 2011 ceux qui y sont morts sont vénérés comme des saints.',
    admission: 'Avec un billet du Musée d’histoire',
    tips: 'C’est à la fois une tombe et une église, le téléphone reste donc dans la poche. Aux plus jeunes, raconte l’histoire d’avance et avec des mots simples.',
  },
  content: {
    heroSubtitle: 'Là où l’on parle avec les yeux',
    fullDescription:
      'L’église Sveta Nédélia, à Batak, est le tombeau de ceux qui y ont cherché refuge en mai 1876. On entre par une porte basse et on sort lentement. Dedans, pas besoin de conteur : les murs, les trous de balles et l’ossuaire suffisent. Avec des enfants, parle dehors, sur le banc. Dis-leur la vérité avec des mots simples, puis dis-leur qu’on se souvient des morts par leur nom.',
    history: [
      {
        title: 'Une église en soixante-quinze jours',
        text: 'Le délai accordé est court, et tout le village bâtit. Les uns extraient la pierre, d’autres la portent, d’autres encore font du pain pour tous. L’église est basse et solide. Personne alors ne pense à ses murs comme à une forteresse.',
      },
      {
        title: 'Le dernier refuge',
        year: 'Mai 1876',
        text: 'Quand le village est pris, des centaines de gens s’enferment dans l’église. La soif est plus terrible que les balles. Les mères creusent le sol de leurs mains et cherchent de l’eau. Au bout de quelques jours, la porte est enfoncée.',
      },
      {
        title: 'Les témoins',
        year: 'Août 1876',
        text: 'Des mois plus tard arrivent à Batak des journalistes et des diplomates étrangers. Ils entrent dans l’église et en sortent muets. Puis ils écrivent de telle façon que leurs mots se lisent dans les parlements et sur les places.',
      },
      {
        title: 'Une église qui se tait',
        text: 'Les os ont été recueillis avec respect, et l’église ne sert plus aux offices ordinaires. Elle reste vide, avec ses murs nus. La nouvelle église de la petite ville est ailleurs ; ici, les gens viennent garder le silence.',
      },
      {
        title: 'Des saints aux noms d’ici',
        text: 'L’Église orthodoxe bulgare proclame saints les martyrs de Batak. À Batak, ces saints sont les arrière-grands-pères et les grands-mères de quelqu’un. Leur mémoire est célébrée le 17 mai, et l’on donne encore leurs prénoms aux enfants.',
      },
    ],
    relatedPeople: [
      {
        name: 'Trendafil Kérélov',
        role: 'Notable de Batak (XIXe s.)',
        connection: 'Il choisit de rester avec les gens de son village et meurt en martyr en mai 1876.',
      },
      {
        name: 'Januarius MacGahan',
        role: 'Journaliste américain (1844–1878)',
        connection:
          'Il entre dans l’église l’été qui suit le massacre et décrit dans la presse anglaise ce qu’il a vu.',
      },
    ],
    nearbySites: [
      {
        name: 'L’ossuaire',
        distance: '0 m',
        description: 'Ici, on ne photographie pas et on ne parle pas fort',
      },
      { distance: '200 m', description: 'Le récit du village avant et après la tragédie' },
    ],
    nearbyAttractions: [
      { distance: '900 m', description: 'Un monument à ceux qui sont morts pour la liberté' },
      {
        name: 'Lac de barrage de Batak',
        distance: '7 km',
        description: 'De l’eau et des pins, si tu as besoin d’air',
      },
      { distance: '11 km', description: 'Une petite grotte blanche dans la vallée voisine' },
    ],
    restaurants: [
      { name: 'Auberge « La Cour silencieuse »', description: 'Soupe et pain maison, sans hâte' },
      {
        name: 'Restaurant « L’Ombre des pins »',
        distance: '2 km',
        description: 'Truite et pommes de terre au bord de la forêt',
      },
      { name: 'Café « Le Banc sous le tilleul »', description: 'Du thé et un endroit pour parler' },
      {
        name: 'Maison d’hôtes « La Fenêtre sur la montagne »',
        distance: '600 m',
        description: 'Des chambres calmes avec vue sur la forêt',
      },
    ],
    mission: {
      title: 'Mission : les noms restent',
      description: 'Entre sans bruit et emporte un nom avec toi.',
      tasks: [
        { text: 'Entre dans l’église et reste une minute en silence' },
        { text: 'Photographie l’église de l’extérieur' },
        { text: 'Lis un des noms des morts et retiens-le' },
        {
          text: 'Réponds : en combien de jours l’église est-elle bâtie ?',
          quizQuestion: 'En combien de jours les gens de Batak bâtissent-ils l’église en 1813 ?',
          quizHint: 'Le nombre est exactement à mi-chemin entre soixante-dix et quatre-vingts.',
        },
      ],
      reward: { badge: 'Mémoire de Batak', title: 'Gardien des noms' },
    },
    funFact:
      'L’église bâtie en soixante-quinze jours est debout depuis plus de deux siècles. On n’a pas refait l’enduit de ses murs, pour que les traces se voient.',
  },
  gallery: [
    { caption: 'L’église Sveta Nédélia au cœur de Batak' },
    { caption: 'Les murs de pierre qui ont tenu le siège' },
    { caption: 'La porte basse de l’église, côté cour' },
    { caption: 'Le puits creusé à mains nues à l’intérieur de l’église' },
    { caption: 'Des cierges à la mémoire des martyrs de Batak' },
    { caption: 'La cour de l’église par un matin calme de montagne' },
  ],
};
