import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'À vingt-trois mètres du sol, un cavalier transperce un lion, et son chien court derrière lui, et cela depuis le début du VIIIe siècle. Le Cavalier de Madara est taillé dans une paroi à pic, très probablement au temps du khan Tervel (beaucoup voient le khan lui-même dans le cavalier), et c’est le seul relief de ce genre dans l’Europe médiévale. Autour, des inscriptions en grec parlent de guerres, d’alliances et de dettes impayées. La pluie et le vent l’effacent lentement, c’est pourquoi l’UNESCO le protège depuis 1979.',
    admission: '5 leva (2,50 €)',
    tips: 'Viens le matin : le soleil éclaire la paroi, et c’est là qu’on voit le mieux les figures. Prends des jumelles pour les inscriptions, puis monte par les marches jusqu’au plateau.',
  },
  content: {
    heroSubtitle: 'Le cavalier de pierre qui ne met pas pied à terre',
    fullDescription:
      'D’abord, tu ne vois que du rocher. Puis quelqu’un à côté de toi tend le doigt, et soudain, à vingt-trois mètres de haut, il y a un cavalier, un lion et un chien qui court. Le Cavalier de Madara a été taillé il y a environ treize siècles, et personne ne sait avec certitude qui il est. Mais nous savons ce qu’il dit à tous ceux qui passent dans la plaine : ici, il y a un État, et il compte rester.',
    history: [
      {
        title: 'Un échafaudage au-dessus du vide',
        year: 'VIIIe siècle',
        text: 'Sans doute sous le khan Tervel, des tailleurs de pierre inconnus sont suspendus, marteau et ciseau en main, à la hauteur d’un immeuble de sept étages. Ils sculptent un cheval, un cavalier, un lion sous les sabots et un lévrier derrière. On a aussi trouvé des traces d’enduit rougeâtre : il semble que jadis le cavalier ait brillé de loin.',
      },
      {
        title: 'Un coup de main pour un empereur',
        text: 'La première inscription mentionne Tervel et l’empereur byzantin au nez coupé. Justinien II veut reprendre son trône, et le souverain bulgare l’aide. La récompense : un titre, des cadeaux et une place dans l’histoire.',
      },
      {
        title: 'Un livre sans couverture',
        year: 'IXe siècle',
        text: 'D’autres khans ajoutent leurs lignes à côté du cheval. Ils écrivent en grec, la langue des traités dans cette partie du monde. Entre les exploits, il y a aussi des comptes : qui doit combien d’or, et ce qui arrive si l’on ne paie pas.',
      },
      {
        title: 'Lecture sur échafaudage',
        year: 'Années 1920',
        text: 'Des savants montent sur des échafaudages, font des moulages et se disputent pour chaque lettre. La pluie a mangé la moitié des signes, si bien qu’une seule ligne prend parfois des années. Une partie du texte n’est toujours pas lue.',
      },
      {
        title: 'Le gel, dernier ennemi',
        text: 'L’UNESCO accueille le Cavalier parmi les premiers monuments bulgares de sa liste. Ingénieurs et géologues surveillent désormais les fissures autour de lui : l’eau y entre, gèle et écarte la pierre de l’épaisseur d’un cheveu.',
      },
    ],
    relatedPeople: [
      {
        role: 'Souverain de Bulgarie (VIIIe s.)',
        connection:
          'Son nom figure dans la plus ancienne inscription près du relief, et beaucoup voient dans le cavalier le khan lui-même.',
      },
      {
        name: 'Géza Fehér',
        role: 'Savant hongrois (1890–1955)',
        connection:
          'Il étudie le relief et les inscriptions depuis un échafaudage et consacre des années aux anciens Bulgares.',
      },
      {
        name: 'Vesséline Bechevliev',
        role: 'Savant (1900–1992)',
        connection:
          'Il déchiffre et interprète les inscriptions des anciens Bulgares, dont celles de Madara.',
      },
    ],
    nearbySites: [
      { distance: '300 m', description: 'Grottes, temples et forteresse autour du même rocher' },
      {
        name: 'L’escalier du plateau',
        description: 'Des centaines de marches et une récompense pour les yeux au bout',
      },
    ],
    nearbyAttractions: [
      { distance: '16 km', description: 'La capitale d’où partent les cavaliers' },
      { distance: '19 km', description: 'La plus grande église de l’État baptisé' },
      {
        name: 'La forteresse au-dessus de Choumen',
        distance: '21 km',
        description: 'De longs murs et des ruelles étroites sur la colline',
      },
    ],
    restaurants: [
      { name: 'Auberge « Le lévrier attend son os »', description: 'Viande rôtie et soupe pour voyageurs' },
      {
        name: 'Mehana « Le lion a cédé »',
        distance: '2 km',
        description: 'Plats de Choumen dans des bols de terre',
      },
      { name: 'Café « Bride et Sucre »', description: 'Une limonade avant la montée' },
      {
        name: 'Hôtel « Le cheval dort déjà »',
        distance: '1,5 km',
        description: 'Des chambres tranquilles face au rocher',
      },
    ],
    mission: {
      title: 'Mission : le regard du cavalier',
      description: 'Déchiffre le rocher comme le faisaient les envoyés des pays étrangers.',
      tasks: [
        { text: 'Trouve sur le rocher le cavalier, le cheval, le lion et le chien' },
        { text: 'Photographie le rocher et le Cavalier de Madara' },
        { text: 'Tourne le dos au rocher et regarde ce que le Cavalier voit de sa place' },
        {
          text: 'Réponds : quel animal court derrière le cheval ?',
          quizQuestion: 'Quel animal court derrière le Cavalier de Madara ?',
          quizAnswer: 'Un chien',
          quizHint: 'Il garde la maison et remue la queue.',
        },
      ],
      reward: { badge: 'Cavalier du rocher', title: 'Émissaire du khan' },
    },
    funFact:
      'Tu as peut-être le Cavalier de Madara dans ta poche. Il galope sur les centimes d’euro bulgares, et avant eux il chevauchait les stotinki.',
    quiz: { answers: ['Un loup', 'Un renard', 'Une lionne'] },
  },
  gallery: [
    { caption: 'Le Cavalier de Madara, taillé haut dans la paroi à pic' },
    { caption: 'Un cheval dans la plaine que le cavalier de pierre regarde depuis des siècles' },
    { caption: 'Le plateau de Madara, un mur de pierre au-dessus des champs' },
    { caption: 'La forteresse de Choumen garde l’horizon d’en face' },
  ],
};
