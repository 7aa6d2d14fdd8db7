import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Du sable qui se prend pour une cathédrale',
    fullDescription:
      'Les unes ressemblent à des tours, les autres à des champignons géants, et l’une est un chameau, sans aucun doute, pourvu qu’on la regarde de droite. Les pyramides de Melnik sont de sable, d’argile et de gravier, mais s’élèvent jusqu’à cent mètres. Personne ne les a bâties, et chaque pluie les termine. Le plus beau, c’est en fin d’après-midi, quand les pentes s’embrasent de jaune.',
    history: [
      {
        title: 'Le fond d’un lac',
        year: 'Il y a des millions d’années',
        text: 'Les rivières charrient sable et cailloux du Pirin et les entassent dans une large vallée. Couche sur couche, sans se presser. Si tu regardes bien les parois, tu verras les bandes, comme dans un gâteau à étages.',
      },
      {
        title: 'La pluie prend le ciseau',
        text: 'L’eau trouve l’endroit tendre et se met à creuser. Là où repose une couche plus dure, elle protège le sable au-dessous comme un parapluie. Entre les pyramides restent des ravins secs aux parois à pic.',
      },
      {
        title: 'Une forteresse de sable',
        year: 'XIIIe siècle',
        text: 'Le despote Alexis Slav choisit Melnik pour capitale. Les rochers le protègent de trois côtés et lui épargnent bien de la maçonnerie. Sur la colline au-dessus de la ville, on distingue encore les restes de sa place forte.',
      },
      {
        title: 'Protégées de nous',
        text: 'Les pyramides sont classées site naturel remarquable. L’interdiction est simple : ne grimpe pas et ne creuse pas. Le sable s’éboule déjà sous son propre poids.',
      },
    ],
    relatedPeople: [
      {
        name: 'Alexis Slav',
        role: 'Despote et souverain de Melnik (XIIIe s.)',
        connection: 'Neveu du tsar Kaloyan. Il gouverne sa région entre ces murs de sable.',
      },
      {
        name: 'Yané Sandanski',
        role: 'Voïvode (1872–1915)',
        connection: 'Il est tué dans le Pirin et enterré près du monastère de Rojen.',
      },
    ],
    nearbySites: [
      {
        name: 'Le sentier de Rojen à Melnik',
        distance: '100 m',
        description: 'Par la crête, entre les tours de sable, seulement par temps sec',
      },
      { name: 'Le ravin sec', distance: '1 km', description: 'Une rue avec du sable au lieu de pavés' },
    ],
    nearbyAttractions: [
      { distance: '500 m', description: 'Un monastère calme au bord du sable' },
      { distance: '3,4 km', description: 'La plus grande cave de la plus petite ville' },
      { distance: '91 km', description: 'Les autres pyramides, celles à chapeau' },
    ],
    restaurants: [
      {
        name: 'Mehana « Le gravier était croustillant »',
        description: 'Légumes sur plaque de terre, sans vrai gravier',
      },
      { name: 'Auberge « Le Chameau vu de droite »', description: 'Saucisse de Melnik et pain maison' },
      { name: 'Salon de thé « Le Cake de sable »', description: 'Seul le dessert s’effrite' },
      {
        name: 'Maison d’hôtes « La pluie travaille la nuit »',
        distance: '600 m',
        description: 'De ton lit, tu l’entends goutter',
      },
    ],
    mission: {
      title: 'Mission : le sculpteur sans mains',
      description: 'Trouve ce que la pluie a bricolé pendant que personne ne regardait.',
      tasks: [
        { text: 'Découvre une pyramide qui ressemble à un animal et montre-la aux autres' },
        { text: 'Photographie la plus haute pyramide que tu vois' },
        { text: 'Compte les bandes de couleur d’une paroi sans la toucher' },
        {
          text: 'Réponds : de quoi sont faites les pyramides ?',
          quizQuestion: 'Que contiennent les Pyramides de Melnik, en plus d’argile et de gravier ?',
          quizAnswer: 'Du sable',
          quizHint: 'À la plage, tu en fais des tours.',
        },
      ],
      reward: { badge: 'Tour de sable', title: 'Compagnon de la pluie' },
    },
    funFact:
      'Si tu compares une vieille photo avec la vue d’aujourd’hui, des pointes manquent et d’autres sont apparues. L’exposition change toute seule, mais une fois en plusieurs générations.',
    quiz: { answers: ['', 'De la lave', 'Du marbre', 'Du sel'] },
  },
  gallery: [
    { caption: 'Les Pyramides de Melnik au-dessus des vignes, dans l’or de l’après-midi' },
    { caption: 'Un tonneau de Melnik, où le sable garde le vin au frais' },
    { caption: 'Une maison blanche de Melnik, adossée aux murs de sable' },
  ],
};
