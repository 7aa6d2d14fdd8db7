import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le plus ancien trésor d’or du monde est découvert par hasard en 1972, quand une pelleteuse met au jour des tombes près de Varna. Il y a plus de six mille ans, on a enterré là quelqu’un avec un sceptre, des pectoraux et des centaines de perles. Le trésor est dans une salle obscure de l’ancien lycée de jeunes filles ; autour, les tumulus thraces, l’Odessos grecque et romaine et des icônes de tout le Nord-Est de la Bulgarie.',
    workingHours: 'Été : 10:00–17:00 (tous les jours), Hiver : 10:00–17:00 (mar–sam)',
    admission: '10 leva (5 €) / 2 leva (1 €) élèves',
    tips: 'Commence par la salle de l’or, tant que tu as l’esprit frais. Compte au moins une heure et demie : le musée est plus grand qu’il n’en a l’air.',
  },
  content: {
    heroSubtitle: 'Six mille ans et toujours brillant',
    fullDescription:
      'Dans la salle sombre, l’or semble briller tout seul. Il a été parure et signe de pouvoir avant les pyramides, avant l’écriture et même avant la roue dans ces contrées. Mais ne repars pas juste après lui : dans cet immense ancien lycée, il y a des lampes romaines, des dauphins de marbre et des jouets dont les propriétaires n’ont jamais grandi.',
    history: [
      {
        title: 'Quelqu’un d’important se met en route',
        year: 'Ve millénaire av. J.-C.',
        text: 'Près du lac de Varna vivent des métallurgistes, des marchands et des souverains. Dans la tombe d’un homme, on dépose tant d’or que les savants se disputent encore : était-ce un roi, un prêtre ou un très bon forgeron ?',
      },
      {
        title: 'Odessos ouvre un port',
        year: 'VIe siècle av. J.-C.',
        text: 'Des navigateurs grecs fondent la ville que nous appelons aujourd’hui Varna. Ils apportent des olives, des vases et des dieux, et remportent du blé et des peaux. Les inscriptions du musée sont pleines de leurs noms et de leurs remerciements.',
      },
      {
        title: 'Une école haute comme un palais',
        year: 'XIXe siècle',
        text: 'La ville construit un lycée de jeunes filles, avec de larges escaliers et des couloirs clairs. La cloche y sonne pendant des décennies. Les salles de classe sont devenues des salles d’exposition, et la récréation dure toute la journée.',
      },
      {
        title: 'Les frères aux petites pelles',
        text: 'Karel et Hermann Škorpil, venus de Bohême, rassemblent les trouvailles de la ville et posent les bases du musée. Karel dessine, fouille et décrit presque tout ce qui est ancien entre Varna et Pliska.',
      },
      {
        title: 'La pelleteuse s’arrête',
        text: 'Raïtcho Marinov, jeune conducteur de pelleteuse, remarque dans la tranchée des objets jaunes et les range dans une boîte à chaussures. Quelques jours plus tard, il l’ouvre devant un conservateur de musée. Ainsi commence une fouille qui réécrit les manuels.',
      },
    ],
    relatedPeople: [
      {
        name: 'Karel Škorpil',
        role: 'Archéologue (1859–1944)',
        connection:
          'Il crée le musée avec son frère. À sa demande, il est enterré à Pliska, au milieu de ses fouilles.',
      },
      {
        name: 'Ivan Ivanov',
        role: 'Archéologue (XXe s.)',
        connection: 'Il dirige l’étude de la nécropole d’or et montre au monde ce qu’elle cache.',
      },
    ],
    nearbySites: [
      { name: 'La salle de l’or', distance: '0 m', description: 'Trouve la tombe au sceptre' },
      {
        name: 'Le parc devant le musée',
        distance: '50 m',
        description: 'Des bancs et des sarcophages de pierre',
      },
    ],
    nearbyAttractions: [
      { distance: '1,1 km', description: 'Les bains de la ville, grands comme un quartier' },
      { distance: '1,3 km', description: 'Un navire qui a mis pied à terre' },
      { distance: '4,9 km', description: 'La bataille d’un roi de vingt ans' },
    ],
    restaurants: [
      { name: 'Restaurant « Le Maquereau d’or »', description: 'Le seul or qui se mange' },
      { name: 'Café « Le Sceptre à sucre »', description: 'Du thé dans des tasses fines' },
      {
        name: 'Pâtisserie « La pelleteuse a trouvé un gâteau »',
        description: 'On fouille avec précaution, à la cuillère',
      },
      {
        name: 'Hôtel « Odessos ronfle en grec »',
        distance: '450 m',
        description: 'Près de tout, sauf du réveil',
      },
    ],
    mission: {
      title: 'Mission : sur la piste du reflet jaune',
      description: 'Découvre ce qu’aimaient les gens avant les rois.',
      tasks: [
        { text: 'Trouve le sceptre et devine pourquoi il ne servait pas à travailler' },
        { text: 'Photographie le bâtiment du musée de l’extérieur' },
        { text: 'Choisis le plus petit objet d’une vitrine et invente-lui un propriétaire' },
        {
          text: 'Réponds : quelle machine déterre l’or ?',
          quizQuestion: 'Quelle machine tombe sur le trésor d’or de Varna en 1972 ?',
          quizAnswer: 'Une pelleteuse',
          quizHint: 'Elle a un grand godet, et tous les enfants s’arrêtent pour la regarder.',
        },
      ],
      reward: { badge: 'Œil d’or', title: 'Ami d’Odessos' },
    },
    funFact:
      'Les tombes riches de la nécropole n’ont pas toutes leur mort. Dans certaines, on n’a déposé que de l’or et un masque d’argile, comme si celui qu’on enterrait n’était jamais rentré de voyage.',
    quiz: { answers: ['Un bulldozer', 'Un tracteur', 'Une foreuse'] },
  },
  gallery: [
    { caption: 'Des bijoux d’or dans la salle obscure du musée de Varna' },
    { caption: 'Le bâtiment où sonnait autrefois la cloche du lycée' },
    { caption: 'Une amphore du temps de l’Odessos grecque' },
  ],
};
