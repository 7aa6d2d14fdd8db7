import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lovetch est la capitale d’un État invisible, imaginé et construit par Vassil Levski. D’ici partent les lettres, les statuts et les courriers des comités, et le musée du quartier Varocha garde son sabre et les documents par lesquels il liait des centaines de gens à une même cause. Ce qui frappe surtout, c’est la jeunesse : l’Apôtre a trente ans passés quand il projette la liberté pour toutes les croyances et tous les peuples.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'La capitale secrète derrière les portes de bois',
    fullDescription:
      'Si un gendarme ottoman avait arrêté un habitant de Lovetch en 1871 pour lui demander « Où est la capitale ? », l’homme aurait dit « À Constantinople » et souri en lui-même. Ici, derrière les portes de Varocha, Vassil Levski organise un État de gens qui n’existe pas encore. Le musée garde son sabre, ses vêtements et son écriture. Regarde l’écriture. Elle est menue, serrée, et pas une lettre n’est là pour la montre.',
    history: [
      {
        title: 'Un comité sous l’avant-toit',
        text: 'À son deuxième voyage, Levski réunit des gens de Lovetch dans une pièce et leur fait prêter serment. Pas de liste au mur, pas de drapeau. Il y a un homme qui retient les noms, et des gens qui savent se taire.',
      },
      {
        title: 'Des règles pour tous',
        text: 'Levski écrit des statuts : qui paie quoi, qui obéit à qui, ce qui attend celui qui trahit. Il y met aussi des règles pour lui-même. La vraie nouveauté, c’est que le chef peut être puni comme les autres.',
      },
      {
        title: 'Un pont avec un toit',
        text: 'Maître Koliou Fitchéto construit sur l’Ossam un pont de bois avec des échoppes. Sous le même toit, les gens font leurs courses et se chuchotent les nouvelles de l’Apôtre, qui n’est déjà plus. Le pont actuel reprend son idée.',
      },
      {
        title: 'La guerre à la maison',
        text: 'La ville est libérée, perdue et libérée de nouveau, et les habitants le paient cher. Une partie des lettres et des objets de Levski survit, car des gens ordinaires les cachent dans des murs, des édredons et des greniers.',
      },
      {
        title: 'Un musée dans le quartier',
        year: 'Années 1950',
        text: 'À Varocha ouvre un musée consacré à l’Apôtre. Plus tard, il reçoit un bâtiment plus grand, mais l’endroit reste le même : à quelques pas des maisons où il a dormi. Longtemps, leurs maîtres n’ont pu dire à personne qu’il était venu.',
      },
    ],
    relatedPeople: [
      {
        role: 'Apôtre de la liberté (1837–1873)',
        quote: '« Peuple ???? »',
        connection:
          'Il fait de Lovetch le centre de son réseau. Le mot aux quatre points d’interrogation vient de son petit carnet de poche.',
      },
      {
        name: 'Vélitchka Hachnova',
        role: 'Courrière du comité (XIXe s.)',
        connection: 'Elle cache l’Apôtre et porte ses lettres sans éveiller les soupçons.',
      },
      {
        name: 'Nikola Sirkov',
        role: 'Compagnon de Levski (XIXe s.)',
        connection:
          'C’est chez lui que Levski loge le plus souvent. La maison n’est pas grande, mais il s’y trouve de la place pour une cachette.',
      },
    ],
    nearbySites: [
      {
        name: 'Le vieux quartier de Varocha',
        distance: '0 m',
        description: 'Des avant-toits rouges, des cours et des escaliers étroits',
      },
      {
        name: 'La forteresse de Lovetch',
        distance: '400 m',
        description: 'C’est raide, mais chaque virage en vaut la peine',
      },
    ],
    nearbyAttractions: [
      {
        name: 'Le Pont couvert',
        distance: '600 m',
        description: 'La seule rue de Bulgarie au-dessus d’une rivière, avec un toit et des vitrines',
      },
      { distance: '19 km', description: 'L’auberge de la dernière nuit libre' },
      { distance: '24 km', description: 'Une immense grotte au plafond percé' },
    ],
    restaurants: [
      {
        name: 'Auberge « Le Coffre à double fond »',
        description: 'Sous les haricots, il y a encore des haricots',
      },
      {
        name: 'Mehana « Dix sous et une révérence »',
        description: 'Ragoût de Lovetch et une addition qui tombe juste',
      },
      {
        name: 'Pâtisserie « La Signature à la crème »',
        description: 'Des meringues, des éclairs et des sceaux de sucre',
      },
      {
        name: 'Maison d’hôtes « Un nom d’emprunt »',
        distance: '200 m',
        description: 'On peut réserver sous un pseudonyme',
      },
      {
        name: 'Hôtel « L’Avant-toit sur l’Ossam »',
        distance: '700 m',
        description: 'Des chambres calmes côté rivière',
      },
    ],
    mission: {
      title: 'Mission : le code de l’Apôtre',
      description: 'Deviens pour une heure une personne de confiance.',
      tasks: [
        { text: 'Regarde les vitrines et trouve une arme qui a appartenu à Levski' },
        { text: 'Photographie une rue de Varocha ou le monument à Levski' },
        { text: 'Invente-toi un nom de code et chuchote-le à une seule personne' },
        {
          text: 'Réponds : de quel pseudonyme signe Levski ?',
          quizQuestion: 'De quel pseudonyme secret signe Vassil Levski ?',
          quizAnswer: 'Aslan Dervichoglou',
          quizHint: 'En turc, le premier mot veut dire « lion ».',
        },
      ],
      reward: { badge: 'Courrier de Lovetch', title: 'Maillon du réseau' },
    },
    funFact:
      '« Aslan » veut dire « lion » en turc, et Levski, c’est l’homme au lion. L’Apôtre cache son surnom dans son pseudonyme, juste sous le nez de ceux qui le cherchent.',
    quiz: { answers: ['Tchardafon le Grand', '', '', 'Panayot Hitov'] },
  },
  gallery: [
    { caption: 'Le pont couvert par où Lovetch passe la rivière au sec' },
    { caption: 'Le monument à Vassil Levski au-dessus de la ville' },
    { caption: 'Les statuts de l’organisation secrète, écrits pour des gens libres' },
  ],
};
