import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La capitale de la Bulgarie porte le nom de cette église de brique, modeste et plus vieille que presque tout ce qui l’entoure. Sainte-Sophie est construite au VIe siècle sur des églises encore plus anciennes, et dessous se trouve la nécropole de Serdica, avec des tombes peintes de jardins du paradis. Sa cloche pend à un arbre. Près du mur brûle la flamme du Soldat inconnu, et dans le petit jardin de derrière Ivan Vazov repose sous un grand bloc de pierre.',
    admission: 'Gratuit (niveau souterrain : 6 leva, 3 €)',
    tips: 'Descends au niveau souterrain, la plupart des gens ne le connaissent pas. La cathédrale Saint-Alexandre-Nevski est juste en face.',
  },
  content: {
    heroSubtitle: 'L’église qui baptise une capitale',
    fullDescription:
      'Pas de coupoles dorées, pas de haut clocher, et sa cloche pend à un arbre. Sainte-Sophie peut se permettre d’être modeste, puisque toute une ville porte son nom. Dedans, les voûtes de brique sont hautes et presque nues. Mais sous le sol, il y a un autre monde : des tombes, des mosaïques et des traces d’églises plus anciennes. Descends à pas feutrés, les gens y dorment depuis longtemps.',
    history: [
      {
        title: 'Une église hors les murs',
        year: 'IVe siècle',
        text: 'Serdica enterre ses morts hors des portes. Parmi les tombes, les chrétiens bâtissent une petite église avec un jardin de mosaïque au sol. Elle ne survit pas, mais l’endroit n’est pas oublié.',
      },
      {
        title: 'Des briques pour des siècles',
        year: 'VIe siècle',
        text: 'Après plusieurs églises plus anciennes s’élève ici une grande basilique en forme de croix. Ses murs sont si épais qu’ils la protégeront plus tard mieux que n’importe quel décret.',
      },
      {
        title: 'Le nom traverse la rue',
        year: 'XIVe siècle',
        text: 'Les gens appellent de plus en plus souvent la ville comme l’église : Sofia. « Sredets » reste peu à peu dans les vieilles chartes. En grec, le nom veut dire « sagesse », ce qui est un bon début et une grande obligation.',
      },
      {
        title: 'Deux séismes décident',
        year: 'XIXe siècle',
        text: 'L’église devient mosquée, mais de fortes secousses abattent le minaret. Les gens abandonnent le bâtiment. Plus tard, de son toit, les pompiers guettent la moindre fumée.',
      },
      {
        title: 'Un feu contre le mur',
        text: 'Du côté sud brûle une flamme éternelle pour le Soldat inconnu. Les deux lions de pierre, à côté d’elle, gardent en silence, même quand la place est pleine.',
      },
    ],
    relatedPeople: [
      {
        role: 'Écrivain (1850–1921)',
        connection:
          'Il est enterré dans le petit jardin derrière l’église. Sur sa tombe est posée une grosse pierre de la Vitocha.',
      },
    ],
    nearbySites: [
      { name: 'La nécropole souterraine', distance: '0 m', description: 'Des tombes peintes sous l’autel' },
      {
        name: 'Le monument au Soldat inconnu',
        distance: '20 m',
        description: 'Une flamme, des lions et un peu de silence',
      },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'La voisine dorée d’en face' },
      { distance: '950 m', description: 'Une église sans coins' },
      { distance: '1 km', description: 'La ville d’avant son nom' },
    ],
    restaurants: [
      {
        name: 'Restaurant « La Sagesse par portions »',
        distance: '300 m',
        description: 'Pot-au-feu de veau et salade de betterave',
      },
      { name: 'Auberge « Sredets et Fils »', description: 'Soupe aux boulettes, sans politique' },
      { name: 'Café « Une cloche sur la branche »', description: 'Chocolat chaud avec vue sur l’arbre' },
      {
        name: 'Hôtel « Sous le marronnier de la place »',
        distance: '500 m',
        description: 'Des murs épais et un portier aimable',
      },
    ],
    mission: {
      title: 'Mission : le nom de la ville',
      description: 'Découvre pourquoi la capitale ne s’appelle pas Sredets.',
      tasks: [
        { text: 'Trouve l’arbre où pend la cloche' },
        { text: 'Photographie la façade de brique' },
        {
          text: 'Découvre les lions de pierre près de la flamme éternelle et reste un moment en silence à côté d’eux',
        },
        {
          text: 'Réponds : que veut dire « Sofia » en grec ?',
          quizQuestion: 'Que signifie le mot grec « Sofia » ?',
          quizAnswer: 'La sagesse',
          quizHint: 'Elle grandit avec l’âge, mais pas chez tout le monde.',
        },
      ],
      reward: { badge: 'Brique sage', title: 'Parrain de la capitale' },
    },
    funFact:
      'Beaucoup pensent que la ville porte le nom de sainte Sophie, mère de trois martyres. Mais l’église est dédiée à la Sagesse divine, c’est-à-dire à un mot et non à une femme.',
    quiz: { answers: ['La foi', 'La lumière', '', 'L’espérance'] },
  },
  gallery: [
    { caption: 'La basilique de brique qui a donné son nom à Sofia' },
    { caption: 'Un lion de pierre près de la flamme du Soldat inconnu' },
    { caption: 'Un tombeau de pierre de la ville des morts, sous l’église' },
  ],
};
