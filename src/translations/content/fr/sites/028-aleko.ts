import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Baï Ganio est né sur le papier, et son auteur dans cette riche maison de Svichtov, en janvier 1863. Aléko Konstantinov est juriste, voyageur et capable de rire de lui-même, c’est pourquoi il s’appelle le Chanceux. La maison garde des meubles, des manuscrits et des vêtements et, dans une vitrine à part, son cœur transpercé. La balle de mai 1897 était destinée à son compagnon de route.',
    workingHours: 'Été : 08:30–17:00 (lun–ven), 09:00–16:00 (sam–dim) ; Hiver : 08:30–17:00 (lun–ven)',
    admission: '3 leva (1,50 €)',
    tips: 'Lis une chronique d’Aléko avant d’entrer. La rive du Danube est à dix minutes à pied et finit bien la promenade.',
  },
  content: {
    heroSubtitle: 'Le Chanceux qui rit de lui-même',
    fullDescription:
      'Que dirait Aléko de son propre musée ? Il demanderait sans doute d’abord où l’on peut boire un café. Dans sa maison natale, il y a des miroirs coûteux, des livres, des photos de voyage et beaucoup de sourires entre les lignes. Puis vient la vitrine devant laquelle les gens se taisent. Les deux sont à lui : le rire et son prix.',
    history: [
      {
        title: 'Un enfant riche',
        text: 'Aléko naît dans une grande maison de Svichtov, pleine de livres, d’invités et de musique. Son père, marchand, l’envoie étudier en Russie. Le fils devient juriste, mais son cœur reste aux livres.',
      },
      {
        title: 'Chicago, aller et retour',
        text: 'Il traverse l’océan pour l’Exposition universelle, voit le Niagara et des trains plus rapides que ses pensées. Son livre sur ce voyage donne toujours envie de faire son sac avant la dernière page.',
      },
      {
        title: 'Le héros à la besace',
        text: '« Baï Ganio » paraît. Bruyant, rusé, affamé et toujours en visite, le héros ressemble tant à quelqu’un qu’on connaît que les lecteurs rient et regardent autour d’eux. Les plus courageux se reconnaissent eux-mêmes.',
      },
      {
        title: 'Une annonce pour amis de la montagne',
        year: 'Août 1895',
        text: 'Par le journal, Aléko invite les habitants de Sofia à monter à la Vitocha. Il attend une poignée d’amis ; au sommet, ils sont environ trois cents, « une vraie foire ». Depuis, les randonneurs bulgares fêtent ce jour-là leur anniversaire.',
      },
      {
        title: 'La balle qui se trompe',
        year: '11 mai 1897',
        text: 'Sur le chemin du retour de Péchtera, la calèche tombe dans une embuscade. Les agresseurs veulent tuer son compagnon de route, mais ils touchent l’écrivain. Il n’a que trente-quatre ans. Le musée conserve son cœur.',
      },
    ],
    relatedPeople: [
      {
        role: 'Écrivain et voyageur (1863–1897)',
        connection:
          'Il naît dans cette maison. Il signe « le Chanceux », même si l’argent du loyer lui manque souvent.',
      },
    ],
    nearbySites: [
      {
        name: 'Le salon de la famille',
        distance: '0 m',
        description: 'Des miroirs, un piano et des manières de ville',
      },
      {
        name: 'L’église de la Sainte-Trinité',
        distance: '600 m',
        description: 'Son toit ondulé est de Koliou Fitchéto',
      },
    ],
    nearbyAttractions: [
      {
        name: 'La rive du Danube',
        distance: '700 m',
        description: 'L’endroit pour une page et un coucher de soleil',
      },
      { distance: '24 km', description: 'Une douane romaine au bord du fleuve' },
      { distance: '66 km', description: 'La ville d’un vainqueur romain' },
    ],
    restaurants: [
      {
        name: 'Restaurant « La Besace au portemanteau »',
        description: 'Une grosse portion, sans resquiller dans la queue',
      },
      {
        name: 'Auberge « Chronique aux champignons »',
        description: 'Poisson du Danube et langue bien pendue',
      },
      { name: 'Café « La Dernière Pièce »', description: 'Un café pour écrivains et débiteurs honnêtes' },
      {
        name: 'Hôtel « Chicago, c’est à gauche »',
        distance: '450 m',
        description: 'Des chambres calmes près du Danube',
      },
    ],
    mission: {
      title: 'Mission : voyager avec le sourire',
      description: 'Entre chez l’homme qui sait quand rire et quand dire la vérité.',
      tasks: [
        { text: 'Trouve un objet qu’Aléko emporterait en voyage' },
        { text: 'Photographie la maison-musée de l’extérieur' },
        { text: 'Invente une phrase drôle sur toi, sans vexer personne' },
        {
          text: 'Réponds : quel est son personnage le plus connu ?',
          quizQuestion: 'Comment s’appelle le personnage le plus connu d’Aléko Konstantinov ?',
          quizHint: 'Il porte une besace et de l’essence de rose.',
        },
      ],
      reward: { badge: 'Chanceux en chemin', title: 'Compagnon de route d’Aléko' },
    },
    funFact:
      'Aléko traduit Pouchkine et Molière, écrit pour les journaux et entraîne des centaines de gens vers la montagne. La seule chose qu’il n’arrive jamais à réunir, c’est de l’argent.',
    quiz: { answers: ['', 'Grand-père Yotso', 'Le pope Manol'] },
  },
  gallery: [
    { caption: 'La maison natale d’Aléko Konstantinov à Svichtov' },
    { caption: 'Baï Ganio, un personnage en qui beaucoup se reconnaissent' },
    { caption: 'Un livre de l’écrivain qui s’appelle lui-même le Chanceux' },
  ],
};
