import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le vieux Nessebar est une ville entière sur une presqu’île rocheuse, reliée à la terre par une étroite bande. Ménébria thrace, Mésembria grecque, forteresse byzantine, port bulgare : chacun a bâti sur le précédent. Les églises sont si nombreuses que la tradition en compte une quarantaine. Celle du Christ Pantocrator, avec ses briques rouges et les petites coupelles vertes de sa façade, est l’une des plus belles. La ville est inscrite à l’UNESCO depuis 1983.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit (églises et musée payants)',
    tips: 'Viens avant dix heures du matin ou après le coucher du soleil, quand les rues sont vides. Ne manque pas l’ancienne cathédrale Sainte-Sophie : sans toit, mais avec le plus beau ciel.',
  },
  content: {
    heroSubtitle: 'Une presqu’île pleine d’églises et de mouettes',
    fullDescription:
      'Le vieux Nessebar est si petit qu’on en fait le tour en une demi-heure, et si ancien qu’une vie ne suffit pas pour le voir. Il y a une église à chaque coin, rayée comme une chaussette tricotée : un rang de pierre, un rang de brique, un rang de coupelles vertes. Entre elles sèchent des filets et mûrissent des figues, et les chats reconnaissent tous les touristes à leur odeur de poisson.',
    history: [
      {
        title: 'Des marins cherchent un port',
        year: 'VIe siècle av. J.-C.',
        text: 'Des colons grecs arrivent au village thrace sur son rocher et décident qu’il n’y a pas mieux. Ils bâtissent des remparts, des temples et deux ports, pour être à l’abri du vent d’où qu’il souffle.',
      },
      {
        title: 'Le khan Kroum et le feu secret',
        text: 'Les Bulgares prennent la puissante forteresse byzantine. Dans les entrepôts, ils trouvent le célèbre « feu grégeois » et les tubes de cuivre qui le lancent. Mais il manque la recette, et sans elle, même l’arme la plus terrible n’est qu’un tas de tuyaux.',
      },
      {
        title: 'Les maçons du rouge et du blanc',
        year: 'XIIIe–XIVe siècle',
        text: 'La ville s’enrichit du commerce, et chaque famille aisée veut laisser une église. Les maçons font des façades un jeu : arcs, soleils, damiers. Voilà pourquoi même la plus petite église semble ici habillée pour la fête.',
      },
      {
        title: 'Les chevaliers du comte Amédée',
        text: 'Le comte Amédée VI de Savoie arrive avec une flotte et prend Nessebar au tsar Ivan Alexandre. Il ne la garde pas longtemps : il la cède à l’empereur byzantin, qui est son cousin.',
      },
      {
        title: 'Une maison avec place pour la barque',
        text: 'La vieille ville entre au patrimoine mondial. Les maisons de bois des pêcheurs, avec leur rez-de-chaussée de pierre pour les barques et leur étage en surplomb pour les gens, sont protégées avec les églises.',
      },
    ],
    relatedPeople: [
      {
        role: 'Souverain de Bulgarie (803–814)',
        connection: 'Il prend la ville en 812 et la fait entrer pour la première fois dans l’État bulgare.',
      },
      {
        name: 'Le comte Amédée VI de Savoie',
        role: 'Chevalier et chef de guerre (1334–1383)',
        connection:
          'Sa flotte prend Nessebar en 1366, et les comptes de l’expédition racontent encore ce que cela a coûté.',
      },
    ],
    nearbySites: [
      {
        name: 'L’église du Christ Pantocrator',
        distance: '150 m',
        description: 'Cherche les coupelles vertes de la façade',
      },
      {
        name: 'L’ancienne cathédrale',
        distance: '300 m',
        description: 'Au lieu d’une coupole, elle a le ciel',
      },
    ],
    nearbyAttractions: [
      { name: 'Le moulin à vent', description: 'Debout sur l’isthme, il accueille tout le monde' },
      { distance: '18 km', description: 'Des oiseaux roses et blancs dans l’eau salée' },
      { description: 'Là-bas, la mer devient du sel' },
    ],
    restaurants: [
      {
        name: 'Restaurant « Le maquereau se prend pour une mouette »',
        description: 'Du poisson qui n’est pas pressé',
      },
      { name: 'Auberge « La Coupelle du maçon »', description: 'Moules au riz et au citron' },
      { name: 'Pâtisserie « Quarante petites cuillères »', description: 'Une par église' },
      {
        name: 'Maison d’hôtes « Le figuier jette un œil »',
        distance: '250 m',
        description: 'Un étage de bois sur une rue tranquille',
      },
      {
        name: 'Hôtel « La vague au bord de la fenêtre »',
        distance: '1,5 km',
        description: 'Petit-déjeuner avec vue sur la presqu’île',
      },
    ],
    mission: {
      title: 'Mission : la coupelle verte',
      description: 'Lis les murs de la vieille ville comme un livre d’images.',
      tasks: [
        { text: 'Trouve une église où alternent pierre et brique et compte les arcs d’un mur' },
        { text: 'Photographie la façade du Christ Pantocrator' },
        { text: 'Compte les églises devant lesquelles tu passes : arriveras-tu à dix ?' },
        {
          text: 'Réponds : comment les Grecs de l’Antiquité appellent-ils la ville ?',
          quizQuestion: 'Comment s’appelle Nessebar dans l’Antiquité ?',
          quizAnswer: 'Mésembria',
          quizHint: 'Le nom commence par « Mé » et sonne presque comme Nessebar.',
        },
      ],
      reward: { badge: 'Façade bariolée', title: 'Citoyen de Mésembria' },
    },
    funFact:
      'Il y a plus de deux mille ans, la ville frappe déjà sa propre monnaie. Certaines pièces portent un casque de guerre, d’autres une roue à quatre rayons.',
    quiz: { answers: ['', 'Odessos', 'Anchialos'] },
  },
  gallery: [
    { caption: 'Le vieux Nessebar sur sa presqu’île rocheuse' },
    { caption: 'Le moulin à vent de bois, sur la route de la vieille ville' },
    { caption: 'Une maison de pêcheur : la pierre pour les barques, le bois pour les gens' },
    { caption: 'Un rang de pierre, un rang de brique : le mur en fête d’une vieille église' },
  ],
};
