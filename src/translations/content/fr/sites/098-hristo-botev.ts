import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Hristo Botev naît à Kalofer, dans la famille du maître d’école Botio, père sévère et l’un des hommes les plus instruits de la ville. Le musée comprend la maison, l’école et le parc avec le monument, où des milliers de gens se rassemblent chaque 2 juin. Parmi les objets, la montre de poche du poète, des photos de l’exil et des feuilles de sa main. Sa mère Ivanka, qui savait des centaines de chansons, a sa place à elle.',
    admission: '5 leva (2,50 €)',
    tips: 'Lis « À ma mère » dans la cour avant d’entrer. Kalofer est aussi une ville de dentelle : demande où on la fait au fuseau.',
  },
  content: {
    heroSubtitle: 'La ville du maître sévère et de son fils indomptable',
    fullDescription:
      'Kalofer est petite et posée au pied des plus hauts rochers du Balkan. Ici, Hristo Botev apprend à lire avec son père, fait les quatre cents coups avec ses amis et écoute les chansons de sa mère. Il part à dix-neuf ans et ne revient plus. La maison est modeste, le monument énorme et, entre les deux, un parc où le 2 juin les sirènes arrêtent tout le monde.',
    history: [
      {
        title: 'L’enfant du maître d’école',
        text: 'Hristo est le premier des nombreux enfants de Botio Petkov et d’Ivanka. Il naît à Noël, selon l’ancien calendrier, quand la maison sent le pain de fête. Son père enseigne à l’école de Kalofer, traduit des livres et ne supporte pas la paresse.',
      },
      {
        title: 'Le premier poème',
        text: 'Petko Slaveïkov imprime « À ma mère » dans son journal. Il n’y a pas de nom dessous. Bientôt, l’auteur non plus n’est plus à Kalofer : après un discours hardi devant ses concitoyens, on l’envoie loin, pour qu’il ne lui arrive rien.',
      },
      {
        title: 'Rédacteur, instituteur, fugitif',
        text: 'En Roumanie, Botev publie des journaux, enseigne, a faim et se dispute avec la moitié des exilés. Il écrit la nuit, à la bougie. Ses poèmes sont peu nombreux, mais il n’y a pas un vers de trop.',
      },
      {
        title: 'Le vapeur et la montagne',
        year: 'Mai 1876',
        text: 'Environ deux cents hommes montent sur le Radetzky en jardiniers et descendent à Kozlodouï en soldats. Quelques jours plus tard, leur voïvode est tué dans la montagne de Vratsa. Il n’a pas encore vingt-neuf ans.',
      },
      {
        title: 'Une ville sur la cendre',
        year: 'De 1877 à aujourd’hui',
        text: 'Pendant la guerre, Kalofer brûle presque entièrement. Les gens reviennent, relèvent les maisons, font de la dentelle pour nourrir leurs enfants et rebâtissent la maison du poète. Le musée rassemble ce que des amis et des parents ont pu cacher.',
      },
    ],
    relatedPeople: [
      {
        role: 'Poète et révolutionnaire (1848–1876)',
        connection: 'Il grandit à Kalofer et voit sa ville natale pour la dernière fois à dix-neuf ans.',
      },
      {
        name: 'Botio Petkov',
        role: 'Maître d’école et lettré (1815–1869)',
        connection:
          'Le père du poète rend célèbre l’école de Kalofer et envoie des élèves étudier à l’étranger.',
      },
      {
        name: 'Ivanka Boteva',
        role: 'Mère du poète (1823–1911)',
        connection:
          'Elle chante des chansons populaires dont son fils se souvient toute sa vie. Elle lui survit trente-cinq ans.',
      },
    ],
    nearbySites: [
      {
        name: 'Le monument à Botev',
        distance: '100 m',
        description: 'Le poète regarde le Balkan, et toi tu lèves la tête',
      },
      {
        name: 'La vieille école',
        distance: '250 m',
        description: 'Des pupitres, un tableau noir et l’esprit sévère de Botio',
      },
    ],
    nearbyAttractions: [
      { distance: '19 km', description: 'La maison d’un ami de la même vallée' },
      { distance: '15 km', description: 'L’eau tombe des rochers au pied du pic Botev' },
      {
        name: 'Biala Réka, la Rivière blanche',
        distance: '5 km',
        description: 'Un sentier avec des passerelles sur une eau de montagne rapide',
      },
    ],
    restaurants: [
      { name: 'Auberge « Deux sur vingt »', description: 'Deux kébaptchés et pas une excuse' },
      { name: 'Mehana « La Portion de Kalifer »', description: 'Un plat de haïdouks pour toute une troupe' },
      { name: 'Café « La Navette et le Sucre »', description: 'Confiture blanche sur une nappe de dentelle' },
      {
        name: 'Maison d’hôtes « Le Cahier taché d’encre »',
        distance: '400 m',
        description: 'Un bureau de bois dans chaque chambre',
      },
      {
        name: 'Hôtel « Le Balkan par la fenêtre »',
        distance: '900 m',
        description: 'Le plus beau tableau est gratuit',
      },
    ],
    mission: {
      title: 'Mission : un vers dans la poche',
      description: 'Fais connaissance avec le garçon avant qu’il soit un monument.',
      tasks: [
        { text: 'Trouve la presse sur laquelle s’imprimait le journal de Botev' },
        { text: 'Photographie le grand monument à Botev' },
        { text: 'Choisis quatre vers de Botev et lis-les à voix haute dans le parc' },
        {
          text: 'Réponds : que fait le père de Botev ?',
          quizQuestion: 'Quel est le métier du père de Hristo Botev ?',
          quizHint: 'Il écrit à la craie toute la journée.',
        },
      ],
      reward: { badge: 'Vers de Kalofer', title: 'Camarade du poète' },
    },
    funFact:
      'Le seul recueil de poèmes de Botev paru de son vivant date de 1875. Il n’en a écrit qu’une vingtaine : juste de quoi les apprendre en un été.',
    quiz: { answers: ['Marchand', 'Haïdouk', 'Prêtre'] },
  },
  gallery: [
    { caption: 'Le musée de Hristo Botev dans sa Kalofer natale' },
    { caption: 'Le monument au poète au-dessus des toits de Kalofer' },
    { caption: 'La maison à la galerie de bois où grandit Botev' },
    { caption: 'La dentelle de Kalofer, fine comme une toile d’araignée' },
    { caption: 'Un pupitre d’école du temps de Botio Petkov' },
    { caption: 'La Stara Planina derrière les dernières maisons de la ville' },
  ],
};
