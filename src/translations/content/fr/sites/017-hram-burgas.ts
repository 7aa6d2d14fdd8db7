import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La plus grande église de Bourgas est dédiée aux saints frères Cyrille et Méthode et construite au tournant des XIXe et XXe siècles. Le plan est de l’architecte italien Ricardo Toscani, qui donne à la jeune ville portuaire une église à haute coupole, visible aussi de la mer. Entre un jour de soleil : les vitraux laissent sur le sol des taches de couleur qui avancent lentement vers l’autel.',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'La coupole que connaissent les marins',
    fullDescription:
      'Au centre de Bourgas, les rues sont droites et l’air sent la mer et le café. Puis tu passes la lourde porte, et la ville reste dehors. Tout en haut, la lumière entre par la coupole, et les colonnes mènent les yeux jusqu’à l’autel. L’église porte le nom de deux frères qui changent les sons en lettres.',
    history: [
      {
        title: 'Des lettres pour une voix nouvelle',
        year: 'IXe siècle',
        text: 'Cyrille et Méthode créent un alphabet pour que les Slaves puissent lire dans une langue qu’ils comprennent. Leurs disciples trouvent un foyer en Bulgarie. Mille ans plus tard, une jeune ville choisit les deux frères pour patrons.',
      },
      {
        title: 'Le train arrive',
        text: 'Le chemin de fer atteint Bourgas, le commerce grandit et chaque bateau amène du monde. La vieille église ne suffit plus. La ville décide de construire pour elle, mais aussi pour ses petits-enfants.',
      },
      {
        title: 'Douze ans d’échafaudages',
        text: 'Ricardo Toscani, Italien de naissance et homme de Bourgas par le travail, dessine la haute église. L’argent n’arrive pas toujours à temps : le chantier s’arrête, puis repart.',
      },
      {
        title: 'Une fête de fleurs et d’encre',
        year: 'Le 24 mai',
        text: 'Le jour des lettres, élèves, maîtres et musiciens se réunissent ici. On orne de fleurs l’icône des deux frères. Pour une journée, même les élèves de première année peuvent se sentir héritiers de quelque chose de grand.',
      },
      {
        title: 'Le silence à côté de la rue piétonne',
        year: 'Aujourd’hui',
        text: 'Touristes, marins et gens avec leurs sacs de courses entrent une minute. Les cierges brûlent côte à côte, sans demander qui est venu pour combien de temps.',
      },
    ],
    relatedPeople: [
      {
        role: 'Créateurs de l’écriture slave (IXe s.)',
        connection: 'L’église porte leurs noms et les célèbre chaque année le jour de leur fête.',
      },
      {
        name: 'Ricardo Toscani',
        role: 'Architecte (XIXe–XXe s.)',
        connection: 'Un Italien qui laisse ses plus beaux bâtiments à Bourgas. La gare est de lui aussi.',
      },
    ],
    nearbySites: [
      {
        name: 'L’iconostase',
        distance: '0 m',
        description: 'Cherche les deux qui tiennent un livre',
      },
      {
        name: 'La rue piétonne Aleksandrovska',
        distance: '200 m',
        description: 'Du monde, de la musique et des glaces',
      },
    ],
    nearbyAttractions: [
      { name: 'Le Jardin maritime', distance: '1 km', description: 'De l’ombre jusqu’à la plage' },
      { distance: '7,4 km', description: 'Les oiseaux aussi ont leur ville' },
      { distance: '20 km', description: 'Des cristaux blancs au bord du lac' },
    ],
    restaurants: [
      { name: 'Restaurant « Le Sprat du port »', description: 'Croustillant et rangé avec soin' },
      { name: 'Pâtisserie « Glagolitique à la crème »', description: 'Des sablés en forme de lettres' },
      { name: 'Café « Le Coin de Ricardo »', description: 'Café italien, conversations de Bourgas' },
      {
        name: 'Hôtel « La coupole dit bonne nuit »',
        distance: '350 m',
        description: 'Calme, et pourtant en plein centre',
      },
    ],
    mission: {
      title: 'Mission : les frères aux lettres',
      description: 'Trouve deux maîtres d’école dans la lumière de l’église.',
      tasks: [
        { text: 'Trouve une image des deux frères et regarde ce qu’ils tiennent' },
        { text: 'Photographie l’église de l’extérieur, avec sa coupole' },
        { text: 'Invente une lettre pour un son qui n’en a pas et dessine-la dans l’air' },
        {
          text: 'Réponds : comment s’appelle l’alphabet que crée Cyrille ?',
          quizQuestion: 'Comment s’appelle l’alphabet que crée saint Cyrille ?',
          quizAnswer: 'Glagolitique',
          quizHint: 'Le mot commence comme « glace » et finit comme « politique ».',
        },
      ],
      reward: { badge: 'Première lettre', title: 'Élève des deux frères' },
    },
    funFact:
      'L’alphabet cyrillique, dans lequel s’écrit le bulgare, porte le nom de Cyrille, mais il est très probablement l’œuvre de ses disciples en Bulgarie. Ce sont parfois les élèves qui font le plus beau cadeau.',
    quiz: { answers: ['Cyrillique', '', 'Latin', 'Runique'] },
  },
  gallery: [
    { caption: 'L’église des Saints-Cyrille-et-Méthode au centre de Bourgas' },
    { caption: 'Les coupoles de la cathédrale au-dessus des arbres de la ville' },
    { caption: 'Les portes de l’église sur la petite place' },
    { caption: 'Un vitrail de couleur par où entre le matin' },
    { caption: 'Des cierges devant l’icône des saints frères' },
    { caption: 'La cathédrale le soir, sous les lumières de la ville' },
  ],
};
