import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Un ours, un loup, un grand tétras et un aigle se retrouvent ici face au visiteur sans que personne s’enfuie. Le petit musée de Tcherni Ossam réunit des centaines d’animaux du Balkan central et les place dans une forêt, une prairie et au bord d’un ruisseau, avec leurs voix. Il a été créé par un professeur de biologie et ses élèves. Les enfants font en général deux tours : un en courant et un sur la pointe des pieds.',
    workingHours: 'Mer–dim 09:00–17:00 (lun–mar fermé)',
    admission: '2 leva (1 €) / 1 lev (0,50 €) enfants',
  },
  content: {
    heroSubtitle: 'Une forêt où personne ne fuit',
    fullDescription:
      'Un grand tétras en plein chant. Un ours à un pas de toi. Un loup qui t’a vu le premier. Au musée de Tcherni Ossam, les animaux du Balkan central se tiennent comme si quelqu’un venait de dire « on ne bouge plus ». Marche doucement et, en sortant, tends l’oreille. Les vrais sont tout près.',
    history: [
      {
        title: 'Un couloir plein d’oiseaux',
        text: 'Le professeur Ilia Hristov réunit un club d’enfants qui aiment la forêt. Les oiseaux et les bêtes naturalisés deviennent si nombreux qu’ils encombrent les couloirs de l’école et reçoivent enfin leur propre bâtiment.',
      },
      {
        title: 'La forêt entre à l’intérieur',
        text: 'Au lieu d’étagères, on fabrique des clairières, des arbres creux et des ruisseaux. On y ajoute le son. Aussitôt, les enfants se mettent à chuchoter.',
      },
      {
        title: 'Au seuil du parc',
        year: 'Depuis 1991',
        text: 'Tout autour s’étend le parc national du Balkan central. Les forêts y poussent presque sans aide, et les vieux arbres tombés sont un hôtel pour des milliers de scarabées.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ilia Hristov',
        role: 'Professeur de biologie (XXe s.)',
        connection:
          'Il commence par un club d’élèves et quelques oiseaux naturalisés, et finit par un musée.',
      },
    ],
    nearbySites: [
      { name: 'La salle des oiseaux', distance: '0 m', description: 'Plus d’ailes qu’à l’aéroport' },
      { name: 'La rivière Tcherni Ossam', distance: '200 m', description: 'Froide, claire et bavarde' },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'Le monastère où Zahari Zograf s’est peint lui-même' },
      { distance: '9 km', description: 'De l’argile qui a appris à couler en gouttes' },
    ],
    restaurants: [
      { name: 'Auberge « L’ours a commandé du miel »', description: 'Truite et banitsa au lait' },
      {
        name: 'Mehana « Le coq de bruyère n’a pas entendu sonner »',
        distance: '400 m',
        description: 'Haricots à la menthe',
      },
      { name: 'Salon de thé « La Patte dans le bocal »', description: 'Confiture de myrtilles' },
      {
        name: 'Maison d’hôtes « Un hérisson sous l’escalier »',
        distance: '600 m',
        description: 'La nuit, on entend la rivière',
      },
    ],
    mission: {
      title: 'Mission : des pas sans bruit',
      description: 'En forêt, le gagnant est celui que personne n’a entendu.',
      tasks: [
        { text: 'Traverse une salle sans faire grincer le plancher' },
        { text: 'Photographie un oiseau aux ailes déployées' },
        { text: 'Imite la voix d’un animal jusqu’à ce que quelqu’un le reconnaisse' },
        {
          text: 'Devine quelle empreinte ressemble à la tienne',
          quizQuestion: 'Quel gros animal laisse des traces semblables à celles d’un pied nu ?',
          quizAnswer: 'L’ours',
          quizHint: 'Il dort en hiver.',
        },
      ],
      reward: { badge: 'Silence de lynx', title: 'Ami du Balkan' },
    },
    funFact:
      'L’ours pose tout le talon, comme nous. Voilà pourquoi ses traces dans la boue ressemblent à celles d’un enfant, avec des griffes et moins de peur.',
    quiz: { answers: ['Le cerf', 'Le sanglier', 'Le lièvre'] },
  },
  gallery: [
    { caption: 'L’ours et le cerf, voisins dans les forêts du Balkan' },
    { caption: 'Un rapace aux ailes déployées au-dessus de la forêt' },
    { caption: 'L’ours du musée : aussi près qu’on peut l’être sans danger' },
  ],
};
