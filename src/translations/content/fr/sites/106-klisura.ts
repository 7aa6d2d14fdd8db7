import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Klissoura brûle dans les derniers jours d’avril 1876, et c’est pourquoi presque tout, dans son musée, a été sauvé des cendres ou rendu par des gens qui le gardaient en secret. On y raconte Borimetchka, l’homme qui lutta avec un ours, le canon en bois de cerisier et la longue colonne de réfugiés vers Koprivchtitsa. Dans les salles se trouve aussi la cloche qui annonça l’insurrection, le 20 avril. Autour s’étend la vallée des Roses, et en mai toute la ville embaume.',
    admission: '3 leva (1,50 €)',
    tips: 'Monte au lieu-dit Zli Dol, d’où se défendaient les insurgés. La cueillette des roses va de la fin mai à la mi-juin, viens tôt le matin.',
  },
  content: {
    heroSubtitle: 'Un canon de cerisier et un parfum de rose',
    fullDescription:
      'À Klissoura, deux choses se font avec patience : l’huile essentielle de rose et l’histoire. Au printemps 1876, la ville échange ses alambics contre des tranchées et hisse sur la colline de Zli Dol des canons creusés dans des troncs de cerisier. La liberté dure quelques jours, et l’incendie emporte presque tout. Le musée garde ce qui est resté dans la terre, dans les coffres des autres et dans les récits. Du haut de la colline, tu vois les deux : les vieilles tranchées et les rangs de rosiers.',
    history: [
      {
        title: 'Distillateurs de roses et tisserands',
        year: 'XIXe siècle',
        text: 'À Klissoura, on distille la rose, on tisse et on fait commerce. Dans les ruelles tortueuses, il y a de belles maisons et une école, et dans les tavernes on lit le journal à voix haute. À première vue, personne n’a de raison de prendre des risques.',
      },
      {
        title: 'Une ville avec des postes de garde',
        year: 'Avril 1876',
        text: 'À la nouvelle venue de Koprivchtitsa, Klissoura se soulève. On hisse un drapeau, on creuse des tranchées, on choisit qui montera la garde. Le premier coup du canon en cerisier fait plus de bruit que de dégâts, mais les gens respirent : il tire !',
      },
      {
        title: 'Le jour du feu',
        year: '26 avril 1876',
        text: 'Tossoun Bey attaque avec des milliers de bachi-bouzouks, et la défense cède. Les habitants fuient vers Koprivchtitsa par la froide Sredna Gora. Ils marchent la nuit, les enfants dans les bras.',
      },
      {
        title: 'Un roman en guise de monument',
        text: 'Dans « Sous le joug », Vazov envoie ses héros justement sur cette colline. Le Borimetchka du livre a un vrai modèle de Klissoura. Les lecteurs le connaissent mieux que bien des généraux.',
      },
      {
        title: 'Des roses, de nouveau',
        year: 'Aujourd’hui',
        text: 'Les survivants reviennent, bâtissent et replantent les rosiers. Le musée est parmi des maisons plus jeunes que leurs récits. En mai, de bon matin, les cueilleurs longent les mêmes collines, le tablier plein.',
      },
    ],
    relatedPeople: [
      {
        name: 'Nikola Karadjov',
        role: 'Chef de l’insurrection à Klissoura',
        connection: 'Il dirige le comité secret et la défense de la ville.',
      },
      {
        name: 'Ivan Tankov, dit Borimetchka',
        role: 'Insurgé de Klissoura',
        connection: 'Un homme très fort de Klissoura, dont Vazov fait un héros de « Sous le joug ».',
      },
    ],
    nearbySites: [
      { name: 'Le canon en cerisier', distance: '0 m', description: 'Du bois, du fer et beaucoup d’espoir' },
      {
        name: 'La colline de Zli Dol',
        distance: '1,5 km',
        description: 'Les tranchées des défenseurs et la vue sur la ville',
      },
    ],
    nearbyAttractions: [
      { distance: '13 km', description: 'La route par où fuient les gens de Klissoura finit ici' },
      { distance: '34 km', description: 'La ville de l’écrivain qui parle d’eux' },
      {
        name: 'Les champs de roses',
        distance: '2 km',
        description: 'Des rangs roses en mai, verts le reste du temps',
      },
    ],
    restaurants: [
      { name: 'Auberge « Une rose dans la poche »', description: 'Soupe d’agneau et riz au lait' },
      {
        name: 'Mehana « La Portion de l’ours »',
        description: 'Pour les gens qui ont l’appétit de Borimetchka',
      },
      {
        name: 'Pâtisserie « Dix gouttes d’essence »',
        description: 'Confiture de roses et gaufrettes croustillantes',
      },
      {
        name: 'Maison d’hôtes « L’alambic a refroidi »',
        distance: '300 m',
        description: 'Une cour avec des roses et une vieille balançoire',
      },
    ],
    mission: {
      title: 'Mission : les gardiens de Zli Dol',
      description: 'Regarde la ville depuis la colline d’où on l’a défendue.',
      tasks: [
        { text: 'Trouve le canon en cerisier et compte ses cercles de fer' },
        { text: 'Photographie le musée ou un monument à l’insurrection de Klissoura' },
        { text: 'Trouve la cloche qui appela Klissoura le 20 avril' },
        {
          text: 'Réponds : de quel arbre viennent les canons ?',
          quizQuestion: 'Dans quel arbre sont taillés les canons des insurgés de Klissoura ?',
          quizAnswer: 'Le cerisier',
          quizHint: 'Les enfants se font des boucles d’oreilles avec ses fruits.',
        },
      ],
      reward: { badge: 'Sentinelle de Zli Dol', title: 'Rose de Klissoura' },
    },
    funFact:
      'Pour un kilo d’huile essentielle de rose, il faut plus de trois tonnes de fleurs. Voilà pourquoi les cueilleurs se lèvent avant le soleil : avec la chaleur, le parfum s’en va.',
    quiz: { answers: ['', 'Le chêne', 'Le pin', 'Le noyer'] },
  },
  gallery: [
    { caption: 'Le musée de Klissoura, la ville des roses' },
    { caption: 'L’alambic où les roses deviennent essence' },
    { caption: 'Une rose au petit matin, avant la cueillette' },
  ],
};
