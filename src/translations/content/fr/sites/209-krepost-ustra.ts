import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La forteresse d’Oustra se pose sur un pic rocheux pointu, à plus de mille mètres d’altitude, d’où l’on voit la moitié des Rhodopes orientales. Elle gardait la vieille route de la Thrace à la mer Égée, et ses trois tours sont toujours debout, deux carrées et une en demi-cercle. Elle a été bâtie au Moyen Âge en moellons et en mortier qui tiennent encore solidement. Ici, ni caisses, ni clôtures, ni panneaux tous les cinq mètres : seulement du vent, des hêtres centenaires et un mur qui sort de la forêt quand on a déjà renoncé à le chercher.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Le sentier du village d’Oustren, par la forêt, prend environ une heure à l’aller et devient raide à la fin. Pars avec de l’eau, de bonnes chaussures et un téléphone chargé : il n’y a pas de fontaine là-haut.',
  },
  content: {
    heroSubtitle: 'Une tour que la forêt ne veut pas dénoncer',
    fullDescription:
      'Le sentier d’Oustra ne montre longtemps rien. Des hêtres, des pierres, encore des hêtres. Puis, des feuilles, sort un mur de sept mètres, et l’on cherche malgré soi la sentinelle. La forteresse se dresse sur un pic pointu des Rhodopes orientales et garde un chemin où passent surtout des chevreuils. Pas de billet, pas de café, pas de garde-corps non plus. Il y a du vent et la sensation que personne n’est venu ici depuis des siècles.',
    history: [
      {
        title: 'Une garde pour la route de la mer',
        year: 'Xe–XIIIe siècle',
        text: 'De la Thrace à la mer Égée va une dure route de montagne. Au-dessus d’elle, les bâtisseurs choisissent le rocher le plus haut et y apportent la pierre.',
      },
      {
        title: 'Une forteresse dans la chronique',
        year: 'XIIIe siècle',
        text: 'Les chroniqueurs byzantins citent Oustra parmi les places fortes des Rhodopes que Bulgares et Byzantins se disputent. Elle y est notée entre d’autres noms, à un mot chacune. Pour une forteresse sans jardin ni marché, c’est déjà la gloire.',
      },
      {
        title: 'La dernière garde',
        year: 'XIVe siècle',
        text: 'Après la conquête ottomane, la frontière est ailleurs, et il n’y a plus rien à garder. Les soldats descendent. Les tours restent, peut-être parce que c’était trop loin pour emporter les pierres vers de nouvelles maisons.',
      },
      {
        title: 'La forêt prend la maison en main',
        year: 'Aujourd’hui',
        text: 'Les hêtres se sont rangés dans la cour comme une garnison. La mousse pousse sur les murs, et le vent siffle dans les tours. Qui monte ici apporte son eau, laisse les pierres à leur place et redescend avant la nuit.',
      },
    ],
    relatedPeople: [
      {
        name: 'Théodore II Lascaris',
        role: 'Empereur de Nicée (1222–1258)',
        connection:
          'Il fait la guerre pour les forteresses des Rhodopes, et les chroniqueurs rangent Oustra parmi elles.',
      },
    ],
    nearbySites: [
      { name: 'Les trois tours', distance: '0 m', description: 'Deux carrées et une en demi-cercle' },
      { name: 'Les hêtres centenaires', distance: '200 m', description: 'Un couloir frais avant le sommet' },
    ],
    nearbyAttractions: [
      { distance: '26 km', description: 'Un pont de pierre bossu sur l’Arda' },
      { distance: '19 km', description: 'Des métiers et du café sur le sable à Zlatograd' },
      { name: 'Le village d’Oustren', distance: '3 km', description: 'Les dernières maisons avant la forêt' },
    ],
    restaurants: [
      {
        name: 'Auberge « Un hêtre et deux chaises »',
        distance: '4 km',
        description: 'Du patatnik (galette de pommes de terre) cuit dans un lourd plat de fer',
      },
      {
        name: 'Mehana « La garde a fait un détour »',
        distance: '12 km',
        description: 'Ragoût kavarma et yaourt',
      },
      { name: 'Café « Mousse et Cannelle »', description: 'Du café et du baklava avant le sentier' },
      {
        name: 'Maison d’hôtes « La biche frappe à la porte »',
        description: 'Une cour contre la forêt et des nuits noires',
      },
    ],
    mission: {
      title: 'Mission : la dernière garde',
      description: 'Trouve une forteresse que les arbres ont cachée.',
      tasks: [
        { text: 'Va jusqu’à la forteresse et trouve le plus haut mur conservé' },
        { text: 'Photographie une tour parmi les arbres' },
        { text: 'Reste loin du bord et montre de quel côté est la mer' },
        {
          text: 'Réponds : dans quelle montagne se trouve Oustra ?',
          quizQuestion: 'Dans quelle montagne se dresse la forteresse d’Oustra ?',
          quizAnswer: 'Rhodopes',
          quizHint: 'C’est là que naît Orphée.',
        },
      ],
      reward: { title: 'Garde forestière' },
    },
    funFact:
      'D’Oustra à la mer Égée, il n’y a pas soixante kilomètres à vol d’oiseau. Par temps très clair, les sentinelles la voyaient peut-être briller.',
  },
  gallery: [
    { caption: 'Les murs d’Oustra sur leur pic pointu, dans les Rhodopes orientales' },
    { caption: 'Un cerf sur la vieille route qui avait jadis une garde' },
    { caption: 'Les hêtres, alignés dans la cour comme une garnison' },
  ],
};
