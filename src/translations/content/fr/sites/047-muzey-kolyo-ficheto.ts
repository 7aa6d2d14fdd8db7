import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Nikola Fitchev, de Drianovo, que tous connaissent sous le nom de Koliou Fitchéto, bâtit des ponts et des églises sans avoir étudié chez un architecte. Le musée montre des maquettes du pont de Biala, d’églises et de clochers, et explique ses astuces avec des modèles animés. La plus célèbre est la colonnette tournante : si elle cesse de tourner, c’est que le mur a bougé. La ville a aussi la maison Laftchiev, assemblée presque entièrement en bois et sans clous.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Le bâtisseur qui apprenait à la pierre à danser',
    fullDescription:
      'Koliou Fitchéto devient tôt orphelin, apprend auprès d’autres bâtisseurs et, à trente ans passés, bâtit déjà seul. Églises, clochers, auberges et ponts, et beaucoup sont toujours à l’ouvrage. Au musée de son Drianovo natal, tu peux toucher les modèles et te dire « ah, voilà ». Ensuite, dehors, tu regarderas les ponts autrement.',
    history: [
      {
        title: 'Le garçon au marteau',
        year: 'v. 1800',
        text: 'Nikola Fitchev naît à Drianovo, ville de maçons. À dix ans, il passe déjà les pierres ; à dix-sept, il les pose mieux que son maître.',
      },
      {
        title: 'Le pont de Biala',
        text: 'Quatorze arches de pierre franchissent la Yantra, ornées d’un cygne, d’un lion, d’un griffon et d’une nymphe. Avant de poser la première pierre, le maître fit le pont en cire pour calculer ce qu’il coûterait.',
      },
      {
        title: 'Des échoppes sur la rivière',
        text: 'À Lovetch, Fitchéto construit un pont couvert, avec des échoppes dessus. La ville peut désormais traverser l’Ossam et faire ses courses en une fois, sans se mouiller.',
      },
    ],
    relatedPeople: [
      {
        name: 'Koliou Fitchéto',
        role: 'Maître bâtisseur (v. 1800–1881)',
        connection:
          'À trente-six ans, il est reconnu maître d’œuvre, et depuis tout le monde l’appelle maître Koliou.',
      },
    ],
    nearbySites: [
      { distance: '6,4 km', description: 'Un monastère où des insurgés ont tenu neuf jours' },
      { name: 'La maison Laftchiev', distance: '200 m', description: 'Du bois assemblé presque sans clous' },
    ],
    nearbyAttractions: [
      { distance: '6,8 km', description: 'Les gens vivaient aussi sous terre' },
      { distance: '16 km', description: 'Des toits de dalles et du silence' },
    ],
    restaurants: [
      {
        name: 'Auberge « Le fil à plomb ne ment pas »',
        description: 'Ragoût en pot de terre, mesuré à l’œil',
      },
      {
        name: 'Mehana « L’Échafaudage et la Feuille farcie »',
        distance: '150 m',
        description: 'Des portions de maçon',
      },
      { name: 'Café « La colonnette tourne »', description: 'Le gâteau aussi' },
      {
        name: 'Maison d’hôtes « La Sieste du maçon »',
        distance: '400 m',
        description: 'Des chambres dont les poutres ont de la mémoire',
      },
    ],
    mission: {
      title: 'Mission : le secret de la colonnette',
      description: 'Le maître n’explique pas. Il montre une fois et attend.',
      tasks: [
        { text: 'Tourne la colonnette d’un modèle et vérifie si le musée tient debout' },
        { text: 'Photographie la maquette d’un pont et compte ses arches' },
        { text: 'Construis une tour avec trois choses qui sont dans tes poches' },
        {
          text: 'Dis ce que fait une colonnette en bonne santé',
          quizQuestion: 'Que fait la célèbre colonnette de Fitchéto tant que le bâtiment est solide ?',
          quizAnswer: 'Elle tourne',
          quizHint: 'La toupie en fait autant.',
        },
      ],
      reward: { badge: 'Apprenti de Fitchéto', title: 'Solide comme un pont' },
    },
    funFact:
      'Quand un fonctionnaire ottoman demanda combien coûterait le pont de Biala, le maître demanda plusieurs fois moins que les ingénieurs étrangers. Et quand on lui demanda ce qu’il donnait en garantie, il répondit : ma tête. Le pont fut bâti, et la tête resta à sa place.',
    quiz: { answers: ['Elle reste immobile', 'Elle grince', '', 'Elle penche'] },
  },
  gallery: [
    { caption: 'Une maison et un pont : deux choses que Fitchéto bâtit pour des siècles' },
    { caption: 'Des arches de pierre sous lesquelles la rivière passe sans se presser' },
    { caption: 'Le pont couvert de Lovetch et ses échoppes au-dessus de l’eau' },
    { caption: 'Un clocher comme Fitchéto en élève dans tout le pays' },
  ],
};
