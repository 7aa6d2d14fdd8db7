import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Kioustendil est posée sur la Pautalia romaine, ville de bains thermaux qui avait son sanctuaire d’Asclépios, le dieu guérisseur. Une partie du musée est installée dans l’ancienne mosquée Ahmed Bey, sous la coupole de laquelle on trouve des statues de marbre, des autels et des monnaies. Les autres collections racontent les guerres, les métiers et les costumes du Kraïchté. On venait ici pour l’eau chaude il y a deux mille ans, et on vient encore.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Des statues au chaud sous la coupole',
    fullDescription:
      'Avant d’être Kioustendil, la ville est Pautalia : romaine, riche et toujours dans la vapeur. On vient s’y baigner, guérir et remercier Asclépios d’une petite plaque de marbre. Une partie du musée est dans une ancienne mosquée, et c’est un merveilleux mélange : dieux païens, coupole islamique, conservatrice bulgare.',
    history: [
      {
        title: 'Une eau à plus de soixante-dix degrés',
        year: 'Ier–IIe siècle',
        text: 'Les Thraces connaissent les sources, les Romains les mettent en tuyaux. Ils bâtissent de grands bains aux sols chauffés, et tout autour poussent des temples, des rues, un marché et des ateliers.',
      },
      {
        title: 'La ville du guérisseur',
        year: 'IIe–IIIe siècle',
        text: 'Les empereurs accordent à la ville des droits et même sa propre monnaie. On y voit Asclépios, son serpent enroulé au bâton. Les malades lui laissent des offrandes et ceux qui guérissent, un merci gravé dans le marbre.',
      },
      {
        title: 'Une mosquée près des bains',
        year: 'XVIe siècle',
        text: 'Ahmed Bey donne son nom à une mosquée basse à large coupole, faite de brique et de pierre. Dans ses murs épais, on reconnaît des pierres de bâtiments plus anciens. Dans cette ville, personne ne jette un beau bloc.',
      },
      {
        title: 'La collection d’un maître d’école',
        text: 'Yordan Ivanov ramasse de vieilles monnaies, des inscriptions et des objets, au lieu de les laisser au bord du chemin. C’est ainsi que le musée commence dans une école.',
      },
      {
        title: 'De la chaleur sous les rues',
        year: 'Aujourd’hui',
        text: 'Les sources chauffent toujours les bains du centre. Sous les rues se trouvent encore des murs de Pautalia. Quand Kioustendil creuse un égout, l’archéologue arrive avant la pelleteuse.',
      },
    ],
    relatedPeople: [
      {
        name: 'Yordan Ivanov',
        role: 'Savant et enseignant (1872–1947)',
        connection: 'Né à Kioustendil, il commence la collection du musée.',
      },
      {
        name: 'L’empereur Trajan',
        role: 'Souverain romain (53–117)',
        connection: 'De son temps, Pautalia reçoit les droits de cité et son nom de famille à lui, Ulpia.',
      },
    ],
    nearbySites: [
      {
        name: 'La mosquée Ahmed Bey',
        distance: '0 m',
        description: 'Une coupole sous laquelle les dieux se reposent',
      },
      {
        name: 'Les bains romains',
        distance: '100 m',
        description: 'Les murs d’un passé vaste et bien chauffé',
      },
    ],
    nearbyAttractions: [
      { distance: '550 m', description: 'La maison de l’homme qui ne s’est pas tu' },
      { distance: '950 m', description: 'Des pommes, des jeunes filles et beaucoup de rouge' },
      {
        name: 'Hissarlaka',
        distance: '3 km',
        description: 'Une forteresse au-dessus de la ville et des allées parmi les pins',
      },
    ],
    restaurants: [
      { name: 'Restaurant « Vapeur romaine »', description: 'Viande mijotée, légumes et pain blanc' },
      { name: 'Auberge « Asclépios recommande »', description: 'Un bouillon de poulet contre tout' },
      {
        name: 'Pâtisserie « Cerise dans le marbre »',
        description: 'Cake à la crème et aux cerises de Kioustendil',
      },
      {
        name: 'Hôtel « Le Tuyau chaud »',
        distance: '300 m',
        description: 'Eau minérale et matins paresseux',
      },
    ],
    mission: {
      title: 'Mission : l’empereur malade',
      description: 'Trouve un remède qui fait du bien depuis deux mille ans.',
      tasks: [
        { text: 'Trouve une statue ou une plaque d’Asclépios et repère le serpent' },
        { text: 'Photographie de l’extérieur la coupole de la vieille mosquée' },
        { text: 'Trouve dans le mur une pierre qui a l’air plus vieille que les autres' },
        {
          text: 'Réponds : quel est le nom romain de la ville ?',
          quizQuestion: 'Comment les Romains appellent-ils l’actuelle Kioustendil ?',
          quizAnswer: 'Pautalia',
          quizHint: 'Le nom commence par « Pau » et finit comme « Italia ».',
        },
      ],
      reward: { badge: 'Citoyen de Pautalia', title: 'Guérisseur au bâton' },
    },
    funFact:
      'Les Romains savent choisir : leur ville pousse autour de sources minérales brûlantes. L’eau sort toujours à plus de 70 degrés et doit d’abord refroidir.',
    quiz: { answers: ['', 'Serdica', '', 'Augusta Traiana'] },
  },
  gallery: [
    { caption: 'Le musée de Kioustendil et les colonnes de l’antique Pautalia' },
    { caption: 'Les restes des bains romains, bâtis près de l’eau chaude' },
    { caption: 'La mosquée Ahmed Bey et sa large coupole' },
  ],
};
