import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le tumulus funéraire près de Pomorié cache une pièce qui ressemble à un énorme champignon de pierre. Au milieu s’élève une colonne creuse, d’où la voûte s’ouvre comme un parapluie et descend jusqu’au mur rond. Le tombeau est d’époque romaine, sans doute des IIe–IIIe siècles, et on n’en connaît pas d’autre semblable dans les Balkans. On y accède par un long couloir maçonné qui te mène du champ au cœur du tumulus.',
    admission: '4 leva (2 €)',
    tips: 'Le tumulus est à quelques kilomètres à l’ouest de la ville, au bord de la route de Bourgas. Il y fait frais et sombre : attends une minute que tes yeux s’habituent.',
  },
  content: {
    heroSubtitle: 'Un arbre de pierre sous un tumulus d’herbe',
    fullDescription:
      'Dehors, c’est une butte au milieu du champ, devant laquelle les voitures passent sans ralentir. Dedans, le couloir te mène à une pièce ronde, et en son centre pousse une colonne qui se répand dans le plafond comme un arbre à une seule couronne. Qui l’a imaginée, nous ne le savons pas. Il a sûrement dû l’expliquer longtemps aux maçons.',
    history: [
      {
        title: 'La dernière demeure d’une riche famille',
        year: 'IIe–IIIe siècle',
        text: 'Près de la ville romaine d’Anchialos, quelqu’un commande un tombeau différent de tous ceux d’alentour. Pierre, briques et mortier sont rangés en cercle, et par-dessus on élève un tumulus. Le nom de la famille n’est pas arrivé jusqu’à nous.',
      },
      {
        title: 'Le maçon de la brique courbe',
        text: 'La voûte ne se pose pas simplement sur la colonne : elle en jaillit et descend vers le mur. Chaque rang doit tenir le suivant. Si tu as déjà fait une tour de cubes, tu sais combien il est difficile de faire obéir un plafond.',
      },
      {
        title: 'Une pièce où personne n’est seul',
        text: 'Dans le mur rond, il y a cinq niches. Elles abritaient sans doute les urnes des proches et des offrandes pour eux. Au lieu de tombes séparées, la famille s’est fait une chambre commune.',
      },
      {
        title: 'Un abri et un secret',
        year: 'Les siècles suivants',
        text: 'Le tombeau est ouvert, pillé et sert à toutes sortes de choses. Mais la colonne tient bon. Les gens oublient qui l’a bâtie, et l’herbe pousse tranquillement dessus.',
      },
      {
        title: 'De la lumière dans le couloir',
        text: 'Des archéologues étudient et consolident l’ouvrage, puis l’ouvrent aux visiteurs. Tu passes désormais le couloir sans torche et tu vois la voûte jusqu’à la dernière brique.',
      },
    ],
    relatedPeople: [
      {
        name: 'L’architecte inconnu',
        role: 'Bâtisseur d’époque romaine (IIe–IIIe s.)',
        connection: 'Il imagine une voûte que les ingénieurs admirent encore.',
      },
    ],
    nearbySites: [
      {
        name: 'La salle à coupole',
        distance: '25 m',
        description: 'Fais le tour de la colonne et regarde en l’air',
      },
      { name: 'Le tumulus', distance: '0 m', description: 'De dehors, personne ne s’en douterait' },
    ],
    nearbyAttractions: [
      { distance: '3,5 km', description: 'De petits tas blancs faits de soleil et de mer' },
      { distance: '3,7 km', description: 'Des oiseaux dans un miroir salé' },
      { distance: '20 km', description: 'Une ville avec une église à chaque tournant' },
    ],
    restaurants: [
      {
        name: 'Auberge « Le Champignon de pierre »',
        description: 'Il y en a aussi de vrais, cuits au beurre',
      },
      { name: 'Grill « Le tumulus sent le kébaptché »', description: 'Seulement à côté, pas dedans' },
      { name: 'Café « Un parapluie sans pluie »', description: 'Un café glacé au bord de la route' },
      {
        name: 'Hôtel « Anchialos sous la couette »',
        distance: '4 km',
        description: 'L’air de la mer après celui du sous-sol',
      },
    ],
    mission: {
      title: 'Mission : sous le parapluie de pierre',
      description: 'Entre dans la colline et trouve ce qui la tient.',
      tasks: [
        { text: 'Suis le couloir et compte tes pas' },
        { text: 'Photographie l’entrée du tumulus de l’extérieur' },
        { text: 'Fais le tour de la colonne et trouve toutes les niches du mur' },
        {
          text: 'Réponds : qu’est-ce qui tient la voûte au milieu ?',
          quizQuestion: 'Qu’est-ce qui tient la voûte au milieu du tombeau de Pomorié ?',
          quizAnswer: 'Une colonne',
          quizHint: 'Les temples grecs en ont beaucoup.',
        },
      ],
      reward: { badge: 'Parapluie de pierre', title: 'Ami du tumulus' },
    },
    funFact:
      'La colonne centrale est creuse et large comme une petite chambre. À l’intérieur, un escalier de pierre montait en colimaçon jusqu’au sommet du tumulus. Qui l’empruntait et pourquoi, personne ne l’a noté.',
    quiz: { answers: ['', 'La statue d’un dieu', 'Une poutre de bois', 'Quatre arcs'] },
  },
  gallery: [
    { caption: 'La coupole du tombeau antique près de Pomorié' },
    { caption: 'Le tumulus qui cache la salle de pierre à la route' },
    { caption: 'Un vase d’argile comme on en laissait dans les niches, en souvenir' },
  ],
};
