import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Les Ponts d’or sont une rivière de pierre qui coule sans bouger au milieu de la Vitocha. D’énormes blocs arrondis descendent la pente sur plus de deux kilomètres, et la vraie rivière, la Vladaïska, s’entend quelque part dessous. Ils ont été polis par une longue érosion, et non par un glacier comme on l’a cru, et les lichens jaunes leur donnent leur couleur d’or. On dit aussi qu’on lavait ici du sable aurifère. De Sofia, on y est en une demi-heure, et c’est pourquoi le dimanche la moitié de la ville est là, avec des banitsas, des thermos et des enfants qui sautent de pierre en pierre.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Viens tôt ou en semaine, les places de parking sont rares. Ne saute que sur des pierres sèches et avec de bonnes chaussures. D’ici partent des sentiers vers le Tcherni Vrah et le refuge Aléko, environ 2–3 heures de marche.',
  },
  content: {
    heroSubtitle: 'Ici, pas de ponts, et l’or pousse',
    fullDescription:
      'Devant toi descend une rivière de pierres grosses comme des réfrigérateurs, des moutons et de petits éléphants. Elle ne bouge pas. La vraie eau coule dessous et s’entend si tout le monde se tait un peu. L’or est dans les lichens qui luisent sur les dos ronds. C’est la Vitocha pour débutants : de la forêt, de la fraîcheur, beaucoup d’enfants et une question : qui les a rangées comme ça ?',
    history: [
      {
        title: 'Une montagne refroidie de l’intérieur',
        year: 'Il y a des millions d’années',
        text: 'Loin sous la surface, du magma refroidit et devient roche dure. Puis tout ce qui est au-dessus est emporté par les eaux, et le cœur de la Vitocha paraît au jour. Du dehors, c’est une montagne, mais elle est née comme une pâte de volcan qui n’a pas réussi à sortir.',
      },
      {
        title: 'Arrondir un éléphant',
        year: 'Des milliers d’hivers',
        text: 'L’eau entre dans les fissures, gèle et les élargit. Les bords s’effritent, et les noyaux deviennent ronds. Les torrents emportent le sable et laissent les pierres. Aucun glacier n’a travaillé ici, même si on l’a longtemps soupçonné.',
      },
      {
        title: 'Des gens avec des plats',
        year: 'Temps anciens',
        text: 'La Vladaïska roulait des paillettes d’or, et les gens les cherchaient avec patience et les pieds mouillés. Les uns font venir le nom de là, les autres des lichens. Personne ne se souvient d’un enrichi, mais des enrhumés, il y en a sûrement eu.',
      },
      {
        title: 'Le parc qui commence au tramway',
        text: 'La Vitocha devient le premier parc naturel des Balkans. Les Sofiotes reçoivent ce que peu de capitales ont : une forêt où l’on arrive avec un ticket de tramway et un sandwich.',
      },
    ],
    relatedPeople: [
      {
        name: 'Le Sofiote au thermos',
        role: 'Montagnard du dimanche',
        connection:
          'Il arrive à dix heures, dit « ah, le bon air » et ouvre la boîte de boulettes. Sans lui, le paysage n’est pas complet.',
      },
    ],
    nearbySites: [
      {
        name: 'La Vladaïska',
        distance: '0 m',
        description: 'Elle s’entend sous les pierres avant de se montrer',
      },
      {
        name: 'La forêt d’épicéas',
        distance: '50 m',
        description: 'De l’ombre, des écureuils et des sentiers moelleux',
      },
    ],
    nearbyAttractions: [
      { distance: '6,9 km', description: 'Le refuge d’un certain Chanceux' },
      { distance: '8 km', description: 'Le point le plus haut au-dessus de la capitale' },
      {
        name: 'L’arboretum',
        distance: '4 km',
        description: 'Des arbres et des fleurs de montagne avec leurs étiquettes',
      },
    ],
    restaurants: [
      {
        name: 'Auberge « Un éléphant dans la forêt »',
        distance: '150 m',
        description: 'Tripes, banitsa et ayran',
      },
      {
        name: 'Grill « La pierre garde la table »',
        description: 'Des saucisses au bord de la rivière de pierre',
      },
      {
        name: 'Salon de thé « Le Lichen jaune »',
        description: 'Thé de Moursala et mekitsi (beignets du matin) au miel',
      },
      {
        name: 'Refuge « Le thermos est encore chaud »',
        distance: '2 km',
        description: 'Une nuit en forêt à portée de main de la ville',
      },
    ],
    mission: {
      title: 'Mission : éléphants, moutons et réfrigérateurs',
      description: 'Trouve un animal qui fait la pierre depuis des milliers d’années.',
      tasks: [
        { text: 'Arrête-toi près de la rivière de pierre et tends l’oreille vers l’eau' },
        { text: 'Photographie la rivière de pierre depuis le sentier' },
        { text: 'Trouve une pierre qui ressemble à un animal et donne-lui un nom' },
        {
          text: 'Réponds : quelle rivière coule sous les pierres ?',
          quizQuestion: 'Quelle rivière coule sous les pierres des Ponts d’or ?',
          quizAnswer: 'La Vladaïska',
          quizHint: 'Elle porte le nom du village de Vladaya.',
        },
      ],
      reward: { badge: 'Éléphant de pierre', title: 'Dompteur de pierres' },
    },
    funFact:
      'Les taches jaune-vert des rochers sont des lichens : un champignon et une algue qui vivent ensemble. Ils poussent de moins d’un millimètre par an, alors pose le pied à côté d’eux et non dessus.',
    quiz: { answers: ['L’Iskar', 'La Perlovska', 'La Maritsa'] },
  },
  gallery: [
    { caption: 'La rivière de pierre des Ponts d’or, dans la Vitocha' },
    { caption: 'Des épicéas près des pierres, qui gardent la fraîcheur même en août' },
    { caption: 'La rivière de pierre au milieu de la neige, immobile en toute saison' },
  ],
};
