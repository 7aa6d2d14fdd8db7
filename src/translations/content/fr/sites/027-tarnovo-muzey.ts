import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Ici, l’ancienne Tarnovgrad se raconte par les objets des gens qui y ont vécu. Des bols d’argile aux oiseaux peints, des bagues à sceau, des monnaies des Assen et des morceaux de fresques d’églises disparues rendent le bruit de la capitale mieux que n’importe quelle date. L’histoire part de la préhistoire, passe par la Nicopolis ad Istrum romaine et arrive aux tsars, aux moines et aux artisans des deux collines de la Yantra.',
    workingHours: '10:00–18:00 (mar–dim)',
    admission: '6 leva (3 €), 2 leva (1 €) élèves',
    tips: 'Vois le musée avant Tsarevets, et la forteresse te semblera habitée. Juste à côté se trouve aussi le bâtiment de l’Assemblée constituante.',
  },
  content: {
    heroSubtitle: 'La capitale rangée dans des vitrines',
    fullDescription:
      'Les forteresses montrent où vivaient les tsars ; le musée, ce qu’ils avaient dans les poches. Parmi les trouvailles, des clés, des dés, des peignes, des cuillères et un bol avec un oiseau peint qui a l’air vexé depuis sept cents ans. Après une heure ici, le nom de Tarnovgrad cesse d’être une leçon et devient une adresse.',
    history: [
      {
        title: 'L’or de Hotnitsa',
        year: 'Ve millénaire av. J.-C.',
        text: 'Près du village voisin de Hotnitsa, des archéologues découvrent des spirales et des plaquettes d’or, presque aussi vieilles que celles de Varna. Leur propriétaire vivait dans une maison de boue et de branches, mais il avait du goût.',
      },
      {
        title: 'Trajan fête ses victoires avec une ville',
        year: 'IIe siècle',
        text: 'Vainqueur des Daces, l’empereur Trajan fonde Nicopolis ad Istrum. Les rues sont droites, le théâtre est en pierre et les statues ont de belles boucles. Beaucoup de trouvailles de là-bas sont ici.',
      },
      {
        title: 'Une capitale et ses artisans',
        year: 'XIIe–XIVe siècle',
        text: 'Les potiers de Tarnovo peignent des oiseaux, des fleurs et des bêtes fantastiques sous un vernis brillant. Forgerons, orfèvres et lettrés travaillent pour tout l’Empire, et les marchands apportent les monnaies de la moitié de l’Europe.',
      },
      {
        title: 'Le prisonnier sans nom',
        year: 'Fin 1872',
        text: 'Des gendarmes ottomans amènent à Tarnovo un homme pris près de Kakrina. Ici seulement, ils comprennent que c’est Vassil Levski, qu’on cherche depuis des années. L’Apôtre part d’ici pour Sofia : c’est son dernier voyage.',
      },
      {
        title: 'L’anneau parle',
        text: 'Près de l’église des Quarante-Martyrs, on met au jour la tombe d’un homme de haute taille, un anneau d’or au doigt. On y lit « Anneau de Kaloyan ». Est-ce celui du tsar lui-même ? Les historiens en discutent encore.',
      },
    ],
    relatedPeople: [
      {
        role: 'Souverain de Bulgarie (1197–1207)',
        connection: 'On lui attribue la lourde chevalière d’or trouvée dans la ville.',
      },
      {
        name: 'L’empereur Trajan',
        role: 'Souverain de Rome (98–117)',
        connection: 'Il fonde Nicopolis ad Istrum, d’où viennent beaucoup des pièces romaines du musée.',
      },
    ],
    nearbySites: [
      { name: 'La céramique gravée', distance: '0 m', description: 'Cherche l’oiseau vexé' },
      {
        name: 'La Samovodska Tcharchia',
        distance: '700 m',
        description: 'Des artisans sous de vieux encorbellements',
      },
    ],
    nearbyAttractions: [
      { distance: '100 m', description: 'La salle de la première Constitution bulgare' },
      { distance: '1 km', description: 'Des colonnes de pierre avec des paroles de tsars' },
      { distance: '1,1 km', description: 'Maintenant, tu sais qui vivait là-haut' },
    ],
    restaurants: [
      { name: 'Mehana « La vitrine mange de la moussaka »', description: 'Cuisine maison près du musée' },
      { name: 'Café « L’Anneau du sucrier »', description: 'Un café avec son sceau' },
      { name: 'Pâtisserie « L’Oiseau glacé »', description: 'De petits gâteaux, un décor de maître' },
      {
        name: 'Hôtel « Les Assen au troisième étage »',
        distance: '400 m',
        description: 'Vue sur les maisons en pente',
      },
    ],
    mission: {
      title: 'Mission : une adresse à Tarnovgrad',
      description: 'Fais connaissance avec la ville par les objets que ses gens ont tenus en main.',
      tasks: [
        { text: 'Trouve un vase avec un animal peint et devine lequel c’est' },
        { text: 'Photographie l’entrée du musée' },
        { text: 'Trouve un objet qui ressemble à l’un de ceux de ta maison' },
        {
          text: 'Réponds : de quel métal est l’anneau de Kaloyan ?',
          quizQuestion: 'De quel métal est le célèbre anneau de Kaloyan ?',
          quizAnswer: 'Or',
          quizHint: 'Il brille et ne rouille pas.',
        },
      ],
      reward: { badge: 'Sceau de tsar', title: 'Citoyen de Tarnovgrad' },
    },
    funFact:
      'L’anneau de Kaloyan pèse plus de soixante grammes, autant qu’un œuf de poule. Sceller des lettres était visiblement aussi un exercice physique.',
    quiz: { answers: ['Argent', 'Bronze', '', 'Fer'] },
  },
  gallery: [
    { caption: 'L’anneau d’or au nom de Kaloyan' },
    { caption: 'Une cruche vernissée des potiers de la capitale' },
    { caption: 'Des colonnes de Nicopolis ad Istrum, la ville de Trajan' },
  ],
};
