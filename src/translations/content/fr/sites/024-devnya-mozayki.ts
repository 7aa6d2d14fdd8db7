import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La gorgone Méduse te regarde depuis le sol, et les serpents de ses cheveux sont faits de petits cubes pas plus gros qu’un ongle. Le musée de Devnia est construit juste au-dessus de la maison romaine dont il montre les mosaïques. Elle se trouvait à Marcianopolis, ville à laquelle l’empereur Trajan a donné le nom de sa sœur Marciana. Près de Méduse, Zeus et Antiope, Ganymède avec l’aigle, et des entrelacs rouges, blancs et gris où l’œil se perd.',
    workingHours: 'Été : 09:00–17:00 (tous les jours), Hiver : 09:00–17:00 (lun–ven)',
    admission: '6 leva (3 €) / 3 leva (1,50 €) élèves',
    tips: 'Regarde les mosaïques depuis la passerelle du haut : c’est de là que les images s’assemblent le mieux. Les sources karstiques qui nourrissent la Devnia sont tout près.',
  },
  content: {
    heroSubtitle: 'Des tapis qu’on ne bat pas',
    fullDescription:
      'Imagine un sol de centaines de milliers de petites pierres et, dessus, des enfants romains pieds nus qui ne l’ont jamais fait briller avec leurs chaussettes. La maison a disparu, mais le sol est à sa place et raconte encore des mythes. Fais un tour d’en haut, un tour de près : on voit d’abord l’image, puis la patience.',
    history: [
      {
        title: 'Une ville pour une sœur',
        year: 'IIe siècle',
        text: 'L’empereur Trajan fonde Marcianopolis près de sources abondantes. La ville devient vite le carrefour des routes entre le Danube et la mer, avec un amphithéâtre, des entrepôts et beaucoup de gens qui aiment être bien chez eux.',
      },
      {
        title: 'Un riche commande un sol',
        year: 'IIIe–IVe siècle',
        text: 'Le propriétaire engage des artisans qui mêlent marbre, argile et verre coloré. Chaque petit cube est taillé à la main. Une tresse d’angle prenait peut-être plus de temps que tout le toit.',
      },
      {
        title: 'L’empereur hiverne ici',
        text: 'Pendant qu’il fait la guerre aux Goths, Valens passe ses hivers à Marcianopolis. Pour quelques saisons, la ville près de Devnia gouverne de fait la moitié de l’Empire romain.',
      },
      {
        title: 'Un pot pour cent mille pièces',
        text: 'En creusant à Devnia, on découvre l’un des plus grands trésors de monnaies romaines en argent du monde. Le propriétaire comptait visiblement revenir bientôt. Il a environ dix-sept siècles de retard.',
      },
      {
        title: 'Le musée vient à la mosaïque',
        text: 'Les archéologues décident de ne pas déplacer les plus beaux sols, mais de construire un bâtiment au-dessus. Méduse revoit ainsi la lumière sans bouger d’un centimètre.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ulpia Marciana',
        role: 'Sœur de l’empereur Trajan (Ier–IIe s.)',
        connection:
          'La ville porte son nom. Selon la tradition, une de ses servantes laissa tomber un vase d’or dans la source, et il remonta tout seul.',
      },
      {
        name: 'L’empereur Valens',
        role: 'Souverain de l’Empire romain d’Orient (364–378)',
        connection: 'Il passe ici les hivers de sa guerre contre les Goths.',
      },
    ],
    nearbySites: [
      {
        name: 'La gorgone Méduse',
        distance: '0 m',
        description: 'Regarde-la sans crainte, elle ne pétrifie plus',
      },
      {
        name: 'Les sources de Devnia',
        distance: '1 km',
        description: 'L’eau pour laquelle la ville est ici',
      },
    ],
    nearbyAttractions: [
      { distance: '14 km', description: 'Une forteresse avec un pont au-dessus du vide' },
      { distance: '16 km', description: 'Une forêt de pierre dans le sable' },
      { distance: '38 km', description: 'L’or du plus ancien métallurgiste' },
    ],
    restaurants: [
      { name: 'Restaurant « Un caillou dans la chaussure »', description: 'Pizza aux quatre couleurs' },
      { name: 'Auberge « Méduse chez le coiffeur »', description: 'Des spaghettis, naturellement' },
      { name: 'Café « Cent mille petites pièces »', description: 'On rend la monnaie' },
      {
        name: 'Maison d’hôtes « La source glougloute »',
        description: 'Une chambre tranquille au bord de l’eau',
      },
    ],
    mission: {
      title: 'Mission : morceau par morceau',
      description: 'Assemble une histoire avec le sol d’une maison romaine.',
      tasks: [
        { text: 'Place-toi sur la passerelle du haut et trouve un animal dans la mosaïque' },
        { text: 'Photographie une mosaïque sans flash' },
        { text: 'Choisis un carré grand comme ta paume et compte ses couleurs, sans le toucher' },
        {
          text: 'Réponds : qui a des serpents pour cheveux ?',
          quizQuestion: 'Quelle femme aux cheveux de serpents te regarde depuis la mosaïque de Devnia ?',
          quizAnswer: 'Méduse',
          quizHint: 'Un animal marin porte le même nom.',
        },
      ],
      reward: { badge: 'Mille petites pierres', title: 'Invité de Marcianopolis' },
    },
    funFact:
      'Les Anciens croyaient que le visage de Méduse effrayait le mal. Le propriétaire l’a placée dans sa plus belle pièce : une alarme belle, chère et sans abonnement.',
    quiz: { answers: ['', 'Circé', 'Aphrodite', 'Artémis'] },
  },
  gallery: [
    { caption: 'Méduse regarde depuis le sol de la maison romaine de Devnia' },
    { caption: 'Un oiseau de petites pierres posées une à une' },
    { caption: 'Un pot de monnaies romaines que personne n’est revenu chercher' },
  ],
};
