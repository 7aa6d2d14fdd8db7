import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le 7 décembre 1909 naît dans cette maison Nikola Vaptsarov, le poète qui écrit sur les machines, la mer et les gens ordinaires. Les pièces gardent la vie de tous les jours de sa famille ; lettres, photos et objets personnels suivent son chemin jusqu’à son exécution à Sofia, en juillet 1942. Ses derniers vers, écrits dans les heures d’avant la fin, se lisent ici lentement.',
    workingHours: '09:00–13:00, 14:00–17:00 (lun–dim)',
    admission: '3 leva (1,50 €) / 2 leva (1 €) réduit',
    tips: 'Le musée Néophyte de Rila et la maison de Velian sont à quelques minutes à pied : les trois tiennent dans une matinée.',
  },
  content: {
    heroSubtitle: 'Le poète qui croit en l’homme',
    fullDescription:
      'Cette maison de pierre au cœur de Bansko est la maison natale de Nikola Vaptsarov. Un voïvode (chef de troupe) et une institutrice y élèvent un garçon qui, plus tard, travaillera aux machines d’une usine et écrira sur elles comme si elles étaient vivantes. L’âtre, les tapis et la cour tranquille sont ceux qu’il a quittés. On repart en général d’ici avec l’envie d’ouvrir un livre.',
    history: [
      {
        title: 'L’enfant du voïvode et de l’institutrice',
        text: 'Nikola naît le 7 décembre 1909. Son père, Yonko Vaptsarov, ancien voïvode (chef de troupe), lui parle de la montagne ; sa mère, Elena, lit à voix haute le soir près de l’âtre. Parmi les invités de la maison, il y a le poète Peïo Yavorov.',
      },
      {
        title: 'Une école de marine pour un montagnard',
        text: 'Le père veut que son fils ait un métier et l’envoie à l’École des machines de Varna. Nikola apprend la mécanique navale, navigue jusqu’à des ports lointains et glisse dans sa valise, à côté des outils, un cahier de poèmes.',
      },
      {
        title: 'Près du feu des machines',
        year: 'Années 1930',
        text: 'Au lieu d’un bateau, c’est une papeterie qui l’attend, près de Kotchérinovo, où il est chauffeur de chaudière, puis mécanicien. Il y monte une troupe de théâtre avec des ouvriers et écoute parler les moteurs et les gens autour d’eux.',
      },
      {
        title: 'Un seul livre de son vivant',
        text: '« Chansons des moteurs » paraît : un livre mince où l’on entend des leviers, des trains et une foi que les balles ne percent pas. À l’époque, presque personne ne le remarque. Plus tard, tout un pays l’apprendra par cœur.',
      },
      {
        title: 'Les derniers vers',
        year: '23 juillet 1942',
        text: 'Condamné pour sa participation à la résistance, Vaptsarov est fusillé le soir même. Dans ses dernières heures, il écrit quelques vers sur la lutte et un poème d’adieu à sa femme. Les deux sont arrivés jusqu’à nous.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikola Vaptsarov',
        role: 'Poète (1909–1942)',
        quote: '« Tu vois, je respire, je travaille, je vis, et j’écris des vers, comme je sais le faire. »',
        connection: 'Il naît dans cette maison et y passe son enfance.',
      },
      {
        name: 'Elena Vaptsarova',
        role: 'Institutrice, mère du poète',
        connection:
          'Elle lui apprend à lire et veille sur ses manuscrits. Grâce à elle, beaucoup d’objets des pièces sont authentiques.',
      },
    ],
    nearbySites: [
      { distance: '100 m', description: 'Les icônes des peintres de Bansko' },
      { distance: '150 m', description: 'L’église au grand clocher' },
      { distance: '200 m', description: 'La maison natale du lettré' },
      { distance: '300 m', description: 'La maison aux murs peints' },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Le géant de marbre du Pirin' },
      { name: 'Le pin de Baïkouchev', distance: '15 km', description: 'Un arbre de plus de mille ans' },
      {
        name: 'Le petit train à voie étroite',
        distance: '1 km',
        description: 'Il traverse les Rhodopes en soufflant',
      },
    ],
    restaurants: [
      {
        name: 'Mehana « La Lamia boiteuse »',
        description: 'Kapama (viandes et choucroute à l’étouffée) et contes au coin du feu',
      },
      { name: 'Mehana « La Cuillère du dragon »', description: 'Plats de Bansko en pots de terre' },
      {
        name: 'Auberge « Chez les trois spectres »',
        description: 'Une soupe qui réchauffe même les fantômes',
      },
      { name: 'Café « L’Écume des samodivas »', description: 'Café sur sable chaud et confiture blanche' },
      {
        name: 'Pâtisserie « Petit nuage à la cannelle »',
        description: 'Feuilleté à la courge comme à la maison',
      },
      {
        name: 'Hôtel « Le Bonnet endormi »',
        distance: '250 m',
        description: 'Plafonds de bois et grosses couvertures',
      },
      { name: 'Hôtel « Nuage à louer »', distance: '600 m', description: 'Chambres avec vue sur le Pirin' },
    ],
    mission: {
      title: 'Mission : la voix des moteurs',
      description: 'Découvre d’où part le poète et ce qu’il emporte avec lui.',
      tasks: [
        { text: 'Écoute bien une machine et invente un vers où c’est elle qui parle' },
        { text: 'Photographie la façade de pierre de la maison' },
        { text: 'Trouve un poème de Vaptsarov et lis-en au moins quatre vers à voix haute' },
        {
          text: 'Réponds : quel est l’unique recueil du poète ?',
          quizQuestion: 'Comment s’appelle le seul recueil que Nikola Vaptsarov publie de son vivant ?',
          quizAnswer: '« Chansons des moteurs »',
          quizHint: 'Le titre sent l’huile de machine.',
        },
      ],
      reward: { badge: 'Chanson de moteur', title: 'Ami du poète' },
    },
    funFact:
      'Le garçon de Bansko, en pleine montagne, apprend la mécanique navale à Varna. En 1932, il navigue sur le vapeur « Bourgas » jusqu’à Chypre, en Égypte et au Proche-Orient ; plus tard, la mer revient dans ses vers.',
    quiz: {
      answers: ['« Que le jour soit ! »', '', '« Vent de printemps »', '« Derrière l’ombre des nuages »'],
    },
  },
  gallery: [
    { caption: 'La façade de pierre de la maison natale de Nikola Vaptsarov' },
    { caption: 'Une pièce avec son âtre et ses tapis tissés' },
    { caption: 'La galerie au-dessus de la cour : des fleurs, de l’ombre et du silence' },
    { caption: 'La maison côté rue : murs épais et petites fenêtres' },
    { caption: 'Un métier à tisser dans la pièce de travail' },
    { caption: 'Au coin de l’âtre : des cuivres et une table basse' },
  ],
};
