import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le seul château médiéval entièrement conservé de Bulgarie se mire dans le Danube, à Vidin. Baba Vida repose sur des fondations romaines et devient, sous le tsar Ivan Sratsimir, le cœur du dernier État bulgare libre. Elle est gardée par une double ceinture de murs, des tours et un fossé que le Danube lui-même remplissait jadis. La tradition l’attribue à Vida, la plus sage de trois sœurs, qui ne se maria pas et resta auprès de sa forteresse.',
    workingHours: 'Été : 09:00–18:00 (tous les jours) ; Hiver : 09:00–17:00 (lun–ven), 10:00–17:00 (sam–dim)',
    admission: '6 leva (3 €)',
    tips: 'Monte sur les murs pour voir le fleuve et la Roumanie. En été, on joue du théâtre dans la cour, et le parc du Danube commence au bord même du fossé.',
  },
  content: {
    heroSubtitle: 'Un château qui ne laisse pas entrer le Danube',
    fullDescription:
      'Fossé, pont, porte, tours, cour intérieure : Baba Vida a tout ce qu’un enfant dessinerait au mot « château ». Sauf qu’elle est vraie, et qu’à la place de la princesse, il y a en général sur le mur un pêcheur du quai voisin. Fais le tour en haut des remparts : d’un côté la ville, de l’autre le fleuve, et au-delà, c’est déjà la Roumanie.',
    history: [
      {
        title: 'Bononia surveille le fleuve',
        year: 'Ier–IVe siècle',
        text: 'Les Romains bâtissent une forteresse pour voir qui traverse le Danube. Les fondations sont si solides que, mille ans plus tard, les bâtisseurs bulgares continuent simplement vers le haut.',
      },
      {
        title: 'Un livre pour une tsarine',
        text: 'Pour la tsarine Anna, épouse d’Ivan Sratsimir, on copie un recueil de récits sur des saintes courageuses. Le livre de Vidin voyage beaucoup ; il est aujourd’hui conservé à Gand, en Belgique.',
      },
      {
        title: 'Le dernier royaume',
        text: 'Après la chute de Tarnovo, Vidin reste seule. Ivan Sratsimir essaie de survivre entre des rivaux plus forts que lui, mais après la bataille de Nikopol sa ville est prise. Les tours restent presque intactes.',
      },
      {
        title: 'Le gouverneur désobéissant',
        year: 'Vers 1800',
        text: 'Osman Pazvantoglou décide que Vidin peut se passer du sultan. Les troupes de Constantinople l’assiègent, mais repartent sans victoire. La forteresse lui sert d’entrepôt et de refuge, et la ville y gagne de belles rues et des fontaines.',
      },
      {
        title: 'Les murs deviennent acteurs',
        text: 'Les militaires s’en vont, les caméras arrivent. Dans les cours, on tourne des films historiques où Baba Vida joue toutes sortes de châteaux.',
      },
    ],
    relatedPeople: [
      {
        name: 'Le tsar Ivan Sratsimir',
        role: 'Dernier souverain du royaume de Vidin (XIVe s.)',
        connection: 'Il vit ici et fait de la forteresse une capitale.',
      },
      {
        name: 'La tsarine Anna',
        role: 'Protectrice des lettrés (XIVe s.)',
        connection: 'C’est pour elle que fut écrit le Recueil de Bdin, Bdin étant l’ancien nom de Vidin.',
      },
    ],
    nearbySites: [
      { name: 'Le fossé et le pont', distance: '0 m', description: 'Autrefois, l’eau du Danube entrait ici' },
      { name: 'Le parc du Danube', distance: '100 m', description: 'De l’ombre, des bancs et des bateaux' },
    ],
    nearbyAttractions: [
      { distance: '1,1 km', description: 'Le konak raconte toute la ville' },
      { distance: '51 km', description: 'Des dessins vieux de milliers d’années' },
      { distance: '59 km', description: 'Une forteresse aux tours naturelles' },
    ],
    restaurants: [
      { name: 'Restaurant « Le Silure chevalier »', description: 'Soupe de poisson au caractère piquant' },
      { name: 'Mehana « Le Pont levé »', description: 'Pour les invités, on le baisse' },
      { name: 'Pâtisserie « Trois sœurs et une cuillère »', description: 'Elles se partagent un gâteau' },
      {
        name: 'Hôtel « Le Danube sous la fenêtre »',
        distance: '650 m',
        description: 'Des chambres avec les lumières des bateaux',
      },
    ],
    mission: {
      title: 'Mission : laissez-passer pour le château',
      description: 'Entre en invité, ressors en défenseur.',
      tasks: [
        { text: 'Passe le pont et regarde dans le fossé des deux côtés' },
        { text: 'Photographie les tours de Baba Vida depuis le parc' },
        { text: 'Trouve, du haut du mur, l’endroit où finit la Bulgarie' },
        {
          text: 'Réponds : quel fleuve garde la forteresse ?',
          quizQuestion: 'Au bord de quel fleuve se tient Baba Vida ?',
          quizAnswer: 'Le Danube',
          quizHint: 'Il traverse dix pays, et d’ici on en voit un.',
        },
      ],
      reward: { badge: 'Chevalier du Danube', title: 'Gardien du pont' },
    },
    funFact:
      'Vidin a été assiégée, achetée, trahie et offerte. Le plus patient est l’empereur Basile II : au début du XIe siècle, il attend huit mois entiers devant la ville avant d’y entrer.',
    quiz: { answers: ['', 'La Maritsa', 'L’Iskar', 'Le Timok'] },
  },
  gallery: [
    { caption: 'Les tours de Baba Vida au-dessus des eaux du Danube' },
    { caption: 'Un vieux canon qui regarde encore le fleuve' },
    { caption: 'Une barque de pêche sur le Danube, juste sous la forteresse' },
  ],
};
