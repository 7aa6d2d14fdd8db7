import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Près de neuf cents marches mènent au Monument de la Liberté, et chacun les compte à sa façon. En août 1877, des soldats russes et des volontaires bulgares tiennent le col contre une armée bien plus nombreuse et, quand les cartouches manquent, jettent des pierres et des troncs. La tour de pierre est construite avec les dons de tout le peuple et inaugurée en 1934. Au-dessus de l’entrée se tient un lion de bronze long de huit mètres.',
    admission: '3 leva (1,50 €)',
    tips: 'Monte jusqu’à la terrasse au sommet de la tour : par temps clair, on voit la moitié du pays. Si les marches sont trop nombreuses, une route monte jusqu’en haut. Il y a toujours du vent.',
  },
  content: {
    heroSubtitle: 'Le sommet qui ne s’est pas rendu',
    fullDescription:
      'À Chipka, le vent souffle presque toujours, et cela aide à comprendre le lieu. En août 1877, quelques milliers de soldats russes et de volontaires bulgares y sont couchés derrière des pierres et un talus, sans eau, et savent que s’ils descendent, la guerre peut se retourner. La tour du sommet a été bâtie avec les pièces de tout un peuple. Monte lentement et pense à ceux qui montaient en courant.',
    history: [
      {
        title: 'Des volontaires aux drapeaux neufs',
        year: 'Juillet 1877',
        text: 'Les volontaires bulgares franchissent la montagne avec le détachement russe du général Gourko. Beaucoup sont jardiniers, instituteurs ou marchands et n’avaient, il y a peu, jamais tenu un fusil. À Stara Zagora, ils sauvent le drapeau de Samara, puis se replient vers le col.',
      },
      {
        title: 'Trois jours d’août',
        year: '21–23 août 1877',
        text: 'L’armée de Suleiman Pacha attaque encore et encore. À l’heure la plus dure, les défenseurs n’ont plus de cartouches. C’est alors qu’en bas paraissent les tireurs du général Radetzky, montés à deux sur des chevaux de cosaques.',
      },
      {
        title: 'La mort blanche',
        year: 'Hiver 1877',
        text: 'Après les combats vient le froid. Dans les tranchées du sommet, le gel emporte plus d’hommes que les balles. Vers la capitale, pourtant, part toujours la même brève dépêche : à Chipka, tout est calme.',
      },
      {
        title: 'Pièce après pièce',
        year: 'Années 1920',
        text: 'Des vétérans recueillent l’argent des écoliers, des soldats et des villages. L’architecte Atanas Donkov et le sculpteur Alexandre Andreev gagnent le concours, et la pierre monte jusqu’ici en chars à bœufs. En 1934, les derniers volontaires encore en vie assistent à l’inauguration.',
      },
      {
        title: 'Les marches d’un mois d’août',
        year: 'Aujourd’hui',
        text: 'Chaque mois d’août, des milliers de gens se rassemblent au col et écoutent les noms des régiments résonner dans la vallée. Le reste du temps, il y a ici le vent, quelques vaches et ceux qui s’arrêtent entre deux marches pour reprendre souffle.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikolaï Stoletov',
        role: 'Général russe (1831–1912)',
        connection:
          'Il commande les volontaires bulgares et la défense du sommet durant les premiers jours, les plus durs.',
      },
      {
        name: 'Fiodor Radetzky',
        role: 'Général russe (1820–1890)',
        quote: '« À Chipka, tout est calme. »',
        connection: 'Il amène les renforts à l’heure décisive et reste au col avec ses hommes tout l’hiver.',
      },
      {
        role: 'Écrivain (1850–1921)',
        quote: '« Trois jours que les jeunes bataillons tiennent le col. »',
        connection: 'Il raconte la bataille dans une ode que des générations d’élèves savent par cœur.',
      },
    ],
    nearbySites: [
      {
        name: 'La plate-forme de la tour',
        distance: '0 m',
        description: 'D’un côté la Thrace, de l’autre la plaine du Danube',
      },
      {
        name: 'Les anciennes batteries',
        distance: '400 m',
        description: 'Des canons et des tranchées à leur place de 1877',
      },
    ],
    nearbyAttractions: [
      { distance: '5 km', description: 'Des coupoles dorées au pied du col' },
      { distance: '8 km', description: 'Le cercle de béton sur le sommet voisin' },
      { distance: '9 km', description: 'Des roues à eau et des artisans de l’autre côté de la montagne' },
    ],
    restaurants: [
      {
        name: 'Auberge « Le Quart du soldat »',
        distance: '1 km',
        description: 'Une épaisse soupe de haricots qui se mange avec des gants',
      },
      {
        name: 'Grill « Le vent emporte les serviettes »',
        description: 'Kébaptchés (rouleaux de viande grillée) et lait de bufflonne au col',
      },
      { name: 'Salon de thé « Paumes chaudes »', description: 'Serpolet au miel après la montée' },
      {
        name: 'Hôtel « Une fenêtre de chaque côté »',
        distance: '2 km',
        description: 'Lever de soleil d’un balcon, coucher de l’autre',
      },
    ],
    mission: {
      title: 'Mission : les dernières marches',
      description: 'Monte au sommet que toute une armée n’a pas pu prendre.',
      tasks: [
        { text: 'Monte au moins cent marches en les comptant à voix haute' },
        { text: 'Photographie la tour et son lion de bronze' },
        {
          text: 'Place-toi près du monument, trouve par où passe la route du col et garde une minute de silence',
        },
        {
          text: 'Réponds : que jettent les défenseurs quand les cartouches manquent ?',
          quizQuestion: 'Que jettent les défenseurs de Chipka quand ils n’ont plus de cartouches ?',
          quizAnswer: 'Des pierres',
          quizHint: 'Le sommet en est encore plein.',
        },
      ],
      reward: { badge: 'Volontaire bulgare', title: 'Défenseur du col' },
    },
    funFact:
      'Le sommet a changé de nom. Pendant les combats, il s’appelait Saint-Nicolas, puis on lui a donné le nom du général Stoletov, et à la fin seulement il est devenu Chipka, comme le col.',
    quiz: { answers: ['Des torches', 'Des sacs de sable', '', 'Des tonneaux vides'] },
  },
  gallery: [
    { caption: 'Le Monument de la Liberté au-dessus du col de Chipka' },
    { caption: 'Un vieux canon tourné vers le brouillard au-dessus du col' },
    { caption: 'Un tambour de guerre du temps des batailles du col' },
    { caption: 'L’hiver au sommet : le froid y a été plus terrible que les balles' },
  ],
};
