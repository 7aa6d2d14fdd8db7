import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La galerie de Dobritch a une faiblesse rare : le papier. Ici, il ne sert pas seulement à dessiner, il devient sculptures, livres-objets et pièces entières, créés par des artistes de nombreux pays. À côté, des tableaux de Zlatiou Boyadjiev, de Vladimir Dimitrov – le Maître et des peintres de la Dobroudja, qui donnent au ciel les trois quarts de la toile parce que la plaine le permet.',
    workingHours: '09:00–17:00 (lun–ven)',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Quand le papier se fait pierre',
    fullDescription:
      'Ici, une feuille de papier peut peser comme une armoire, briller, respirer ou pendre au plafond. La galerie de Dobritch réunit des œuvres en papier du monde entier et réussit à te surprendre avec une chose que tu tiens tous les jours. À l’autre étage, les peintres de la Dobroudja peignent le ciel. En bas, il leur reste un peu de champ.',
    history: [
      {
        title: 'La ville collectionne les tableaux',
        text: 'La galerie commence en 1963 avec une cinquantaine d’œuvres. En moins de vingt ans, elles sont plus de sept cents, et les deux salles deviennent trop petites. L’ancien tribunal les sauve : il cherchait justement un nouveau travail.',
      },
      {
        title: 'La plaine prend la pose',
        text: 'Les artistes viennent en Dobroudja pour la lumière. Ils peignent des moissons, des chevaux et un horizon qui ne s’arrête pas au cadre.',
      },
      {
        title: 'La salle de papier',
        year: 'Fin du XXe siècle',
        text: 'Des artistes de nombreux pays envoient ici des livres-objets, des vêtements et des paysages de papier. Le musée apprend à les protéger de leur pire ennemi, le jour humide.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vladimir Dimitrov – le Maître',
        role: 'Peintre (1882–1960)',
        connection: 'Un tableau de lui est accroché ici. Le visage y est plus calme que les visiteurs.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'L’écrivain de cette même plaine' },
      {
        name: 'Le parc de la ville',
        distance: '500 m',
        description: 'De l’ombre, des bancs et des joueurs d’échecs',
      },
    ],
    nearbyAttractions: [
      { distance: '40 km', description: 'De vraies fleurs qui prennent la pose aussi' },
      { distance: '65 km', description: 'Là-bas, la plaine finit dans la mer' },
    ],
    restaurants: [
      { name: 'Auberge « Nature morte au fromage »', description: 'Le déjeuner se mange avant d’être peint' },
      { name: 'Bistrot « Feuille blanche, assiette pleine »', description: 'Carte courte, bonne soupe' },
      { name: 'Café « Aquarelle au lait »', description: 'Les taches sur les tables sont voulues' },
      {
        name: 'Hôtel « Signature en bas à droite »',
        distance: '350 m',
        description: 'Des chambres claires dans une rue calme',
      },
    ],
    mission: {
      title: 'Mission : enquête sur papier',
      description: 'Défense de toucher. Permission de s’étonner autant qu’on veut.',
      tasks: [
        { text: 'Trouve une œuvre qui a l’air lourde et qui est en papier' },
        { text: 'Photographie un tableau où le ciel prend plus de la moitié de la place' },
        { text: 'Plie quelque chose dans ton billet et offre-le' },
        {
          text: 'Dis quel matériau les a rendues célèbres',
          quizQuestion: 'En quoi sont faites les sculptures les plus insolites de la galerie ?',
          quizAnswer: 'En papier',
          quizHint: 'Tu en tiens quand tu lis un livre.',
        },
      ],
      reward: { badge: 'Maître du pliage', title: 'Connaisseur de la page blanche' },
    },
    funFact:
      'Le bâtiment a été construit pour un tribunal, et il y a toujours dix cellules au sous-sol. Aujourd’hui, l’art est accroché en haut, et les seuls à rester jusqu’à la fermeture sont les visiteurs, de leur plein gré.',
    quiz: { answers: ['', 'En paille', 'En cire', 'En sel de mer'] },
  },
  gallery: [
    { caption: 'Le bâtiment de la galerie d’art de Dobritch' },
    { caption: 'Une toile avec les collines et la lumière de la Dobroudja' },
    { caption: 'Un livre en papier fait main : un art qui respire' },
  ],
};
