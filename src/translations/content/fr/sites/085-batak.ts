import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Batak est un nom qu’on entend en 1876 dans toutes les capitales d’Europe. Le musée raconte sans crier : comment un village laborieux des Rhodopes se soulève, comment des milliers de ses habitants sont massacrés, et comment les reportages de l’Américain Januarius MacGahan secouent la conscience du monde. Photos, objets et listes de noms remplissent les salles. Ici, on parle bas, puis on se tait longtemps.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Le nom que le monde a retenu',
    fullDescription:
      'Batak est un bourg de montagne de bûcherons et de bâtisseurs dont le nom passe en 1876 à la première page des journaux d’Europe. Le musée parle des gens avant et après ce printemps : comment ils vivaient, pourquoi ils se sont soulevés et comment les survivants ont tout rebâti. La visite est dure, mais nécessaire. Avec des enfants, va lentement et réponds honnêtement à leurs questions.',
    history: [
      {
        title: 'Un village de bûcherons et de bâtisseurs',
        year: 'XIXe siècle',
        text: 'Les gens de Batak vivent de la forêt. Ils scient des planches, bâtissent des ponts et des maisons et portent leur bois jusqu’en Thrace. Ils ont une belle école, une grande église de pierre et l’assurance de ceux qui savent tout faire de leurs mains.',
      },
      {
        year: 'Avril 1876',
        text: 'Le village se soulève avec les autres de la quatrième région révolutionnaire. Le voïvode Petar Goranov et les notables le mènent. Pendant quelques jours, Batak est libre, poste des gardes sur les collines et attend une aide qui ne vient pas.',
      },
      {
        title: 'Église Sveta Nédélia',
        year: 'Mai 1876',
        text: 'Les bachi-bouzouks encerclent le village. Le dernier refuge de centaines de gens est l’église de pierre, dont les murs tiennent longtemps, mais pas jusqu’au bout. Elle est à quelques minutes du musée, et les mots n’y sont pas nécessaires.',
      },
      {
        title: 'Le monde apprend',
        year: 'Été 1876',
        text: 'Journalistes et diplomates arrivent à Batak et décrivent ce qu’ils voient. Les journaux reprennent leurs récits, des milliers de gens descendent sur les places d’Angleterre, et l’Europe commence à demander pourquoi les Bulgares n’ont pas d’État à eux.',
      },
      {
        title: 'La vie d’après',
        year: 'Aujourd’hui',
        text: 'Les survivants reviennent et rebâtissent. Au musée, à côté des armes et des drapeaux, il y a des scies, des costumes et des berceaux, car la mémoire de Batak est aussi celle des gens qui choisissent de rester et de vivre.',
      },
    ],
    relatedPeople: [
      {
        name: 'Petar Goranov',
        role: 'Voïvode de Batak insurgée',
        connection: 'Il organise la défense du village en avril et mai 1876.',
      },
      {
        name: 'Januarius MacGahan',
        role: 'Journaliste américain (1844–1878)',
        quote: '« Depuis ma lettre d’hier, je me suis rassasié d’horreurs. »',
        connection: 'Il arrive à Batak à l’été 1876, et ses reportages font le tour du monde.',
      },
      {
        name: 'Eugene Schuyler',
        role: 'Diplomate américain (1840–1890)',
        connection: 'Il enquête sur place, et son rapport confirme ce qu’ont écrit les journalistes.',
      },
      {
        role: 'Écrivain (1850–1921)',
        quote: '« Je suis de Batak, monsieur. Vous connaissez Batak ? »',
        connection: 'Il raconte la tragédie avec la voix d’un enfant resté seul.',
      },
    ],
    nearbySites: [
      { distance: '150 m', description: 'Le dernier refuge des gens de Batak' },
      { distance: '900 m', description: 'Un monument aux insurgés et aux partisans' },
    ],
    nearbyAttractions: [
      {
        name: 'Lac de barrage de Batak',
        distance: '7 km',
        description: 'Des baies tranquilles au milieu d’une pinède',
      },
      { distance: '12 km', description: 'Une petite grotte blanche près de Péchtera' },
      { distance: '15 km', description: 'La forteresse qui porte le nom d’une colombe' },
      { distance: '22 km', description: 'La ville des maîtres bâtisseurs' },
      {
        name: 'Lac de barrage de Goliam Beglik',
        distance: '25 km',
        description: 'Un lac de montagne couleur de ciel',
      },
    ],
    restaurants: [
      { name: 'Auberge « La Barque qui attend »', description: 'Poisson et patatnik au bord de l’eau' },
      { name: 'Mehana « Le Bonnet de mousse »', description: 'Klin au riz et champignons de la forêt' },
      { name: 'Grill « De l’ombre pour tous »', description: 'Des tables sous les épicéas' },
      {
        name: 'Pâtisserie « Une poignée de myrtilles et un nuage »',
        description: 'Confiture de fruits des bois',
      },
      {
        name: 'Hôtel « Brouillard avec balcon »',
        distance: '8 km',
        description: 'Vue sur le lac, quand il se lève',
      },
      {
        name: 'Maison d’hôtes « Sept épicéas et une balançoire »',
        distance: '500 m',
        description: 'Une cour avec vue sur la montagne',
      },
      {
        name: 'Hôtel « Pomme de pin et fils »',
        distance: '6 km',
        description: 'Des chambres au milieu d’une pinède',
      },
    ],
    mission: {
      title: 'Mission : la voix de Batak',
      description: 'Écoute l’histoire jusqu’au bout et raconte-la à quelqu’un d’autre.',
      tasks: [
        { text: 'Entre au musée et lis au moins cinq noms de morts' },
        { text: 'Photographie le vieux canon du musée' },
        { text: 'Fais à pied le chemin du musée à l’église Sveta Nédélia' },
        {
          text: 'Réponds : quel journaliste raconte Batak au monde ?',
          quizQuestion: 'Quel journaliste décrit ce qu’il a vu à Batak pour le journal « Daily News » ?',
          quizAnswer: 'MacGahan',
          quizHint: 'Il est américain, et son nom de famille commence par « Mac ».',
        },
      ],
      reward: { badge: 'Une voix pour Batak' },
    },
    funFact:
      'La nouvelle de Batak atteint aussi un étudiant en Angleterre, Oscar Wilde. Il écrit un sonnet sur les chrétiens massacrés en Bulgarie, des années avant d’être célèbre dans le monde entier.',
    quiz: { answers: ['Gladstone', 'Schuyler', 'Garibaldi'] },
  },
  gallery: [
    { caption: 'Un vieux canon du temps de l’insurrection' },
    { caption: 'Le hall du musée : le premier pas vers le récit' },
    { caption: 'Des drapeaux d’insurgés au premier étage' },
    { caption: 'Un panneau sur l’Insurrection d’Avril à Batak' },
    { caption: 'Une statue et une vitrine avec des objets des gens de Batak' },
    { caption: 'Un billot et une hache du temps de l’insurrection' },
  ],
};
