import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vassil Levski naît à Karlovo le 18 juillet 1837, dans une petite maison avec une vigne et une galerie de bois. Les pièces sont modestes : un âtre, une table basse, des vases de cuivre et l’atelier où son père, teinturier, mélangeait les couleurs. Dans la chapelle près du musée, on garde une mèche de ses cheveux. L’Apôtre a été absent de ces pièces pendant des années, mais c’est ici qu’on comprend le mieux d’où il tenait sa patience.',
    admission: '6 leva (3 €)',
    tips: 'Entre d’abord dans la maison natale, puis dans la salle des documents. Le musée d’histoire et les vieilles maisons de Karlovo sont à quelques minutes à pied.',
  },
  content: {
    heroSubtitle: 'La maison basse d’un grand homme',
    fullDescription:
      'On s’attend à ce que la maison natale de l’Apôtre soit plus grande. Mais elle est basse, avec une galerie, un atelier de teinture et une cour où cinq enfants auraient du mal à se cacher. Le musée d’à côté raconte tout le chemin, de la soutane du diacre à la potence de Sofia. Et dans la chapelle, on garde une mèche de cheveux, coupée le jour où Levski décide qu’il ne restera pas moine.',
    history: [
      {
        title: 'Le fils du teinturier',
        text: 'Vassil naît le 18 juillet 1837. Son père, Ivan, teint des galons, mais tombe malade et meurt quand les enfants sont encore petits. Le garçon va chez son oncle, étudie pour devenir prêtre, et beaucoup croient son avenir décidé.',
      },
      {
        title: 'De la cellule à la route',
        text: 'Le diacre Ignace part pour Belgrade et entre dans la légion de Rakovski. Un saut dont tout le monde parle lui vaut là-bas le nom de Levski, l’homme au lion. Quelques années plus tard, il arrive à sa grande idée : la liberté doit se préparer de l’intérieur, village par village.',
      },
      {
        title: 'Une république pure et sainte',
        text: 'Levski parcourt le pays seul, déguisé, avec de faux papiers et le compte exact de chaque sou dépensé. Il laisse derrière lui des centaines de gens engagés et le rêve d’un État où tous sont égaux, quels que soient leur foi et leur peuple.',
      },
    ],
    relatedPeople: [
      {
        role: 'Apôtre de la liberté (1837–1873)',
        quote: '« Si je gagne, c’est tout un peuple qui gagne ; si je perds, je ne perds que moi-même. »',
        connection:
          'Il naît dans cette maison et revient en secret à Karlovo pendant qu’on le cherche dans tout le pays.',
      },
      {
        role: 'Poète et révolutionnaire (1848–1876)',
        quote: '« Mon ami Levski, avec qui nous vivons, est un caractère inouï. »',
        connection:
          'Il naît à Kalofer, la ville voisine. Les deux hommes passent un hiver ensemble près de Bucarest.',
      },
    ],
    nearbySites: [
      { distance: '450 m', description: 'La rose, le galon et le vieux Karlovo' },
      {
        name: 'La chapelle de Tous-les-Saints-Bulgares',
        distance: '0 m',
        description: 'On y garde une mèche de cheveux de Levski',
      },
    ],
    nearbyAttractions: [
      {
        name: 'Cascade de Soutchouroum',
        distance: '2 km',
        description: 'De la fraîcheur au bord de la ville',
      },
      { distance: '6 km', description: 'La maison de Vazov à Sopot, tout à côté' },
    ],
    restaurants: [
      {
        name: 'Auberge « Le Lion à la marmelade »',
        distance: '350 m',
        description: 'Cuisine maison sous la vigne',
      },
      { name: 'Mehana « Un galon et demi »', description: 'Ragoût de Karlovo en pot de terre' },
      { name: 'Grill « Le Balkan affamé »', description: 'Des portions d’après randonnée' },
      { name: 'Café « La Rose à moustaches »', description: 'Confiture de roses et citronnade' },
      {
        name: 'Hôtel « La Laverie des nuages »',
        distance: '800 m',
        description: 'Des draps propres et la Stara Planina en face',
      },
      {
        name: 'Maison d’hôtes « Trois noyers et une balançoire »',
        description: 'Une cour pour les enfants, de l’ombre pour les autres',
      },
    ],
    mission: {
      title: 'Mission : le carnet de l’Apôtre',
      description: 'Vérifie de combien peu il a eu besoin pour faire tant de choses.',
      tasks: [
        { text: 'Trouve dans le mur le placard derrière lequel se cachait l’Apôtre' },
        { text: 'Photographie la maison natale de Levski' },
        { text: 'Entre dans la chapelle et trouve où l’on garde la mèche de cheveux' },
        {
          text: 'Réponds : comment s’appelle la mère de Levski ?',
          quizQuestion: 'Comment s’appelle la mère de Vassil Levski ?',
          quizAnswer: 'Guina',
          quizHint: 'Son prénom a cinq lettres et commence par « G ».',
        },
      ],
      reward: { badge: 'Personne de confiance', title: 'Courrier de l’Apôtre' },
    },
    funFact:
      'Levski a une si belle voix que, diacre, il remplit l’église de gens venus seulement pour l’entendre. On a même gardé des chansons copiées de sa main.',
    quiz: { answers: ['Tonka', 'Ivanka', 'Raïna'] },
  },
  gallery: [
    { caption: 'La maison natale de Vassil Levski à Karlovo' },
    { caption: 'Le monument à l’Apôtre, un lion à ses côtés' },
    { caption: 'La galerie sous laquelle ont joué cinq enfants' },
    { caption: 'L’atelier de teinture du père, Ivan Kountchev' },
    { caption: 'La chapelle de Tous-les-Saints-Bulgares près du musée' },
    { caption: 'La pièce à l’âtre, cœur de la petite maison' },
  ],
};
