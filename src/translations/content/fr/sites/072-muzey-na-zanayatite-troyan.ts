import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La fameuse goutte de Troyan naît quand l’émail coule sur le pot humide et que l’artisan le laisse faire. Le musée de Troyan explique ce métier et une dizaine d’autres : poterie, sculpture sur bois, forge, tissage, tannerie. Les objets sont rangés de façon qu’on voie le chemin de la motte d’argile à la cruche de noces. Certaines vieilles assiettes ont l’air faites la semaine dernière.',
    admission: '3 leva (1,50 €)',
    tips: 'Achète un bol dans un atelier de la ville plutôt qu’à un étal : les potiers signent dessous. Le musée est sur la place principale, au bord de la rivière.',
  },
  content: {
    heroSubtitle: 'La ville qui a laissé tomber la goutte',
    fullDescription:
      'Le décor de Troyan est une erreur que tout le monde a aimée : l’émail coule, le potier ne l’arrête pas, et le bol devient plus beau. Au musée, tu verras l’argile, le bois, la laine et le fer passer par des mains et en sortir objets. Regarde les mains sur les photos. C’est le plus vieil outil d’ici.',
    history: [
      {
        title: 'De l’argile au bord de la rivière',
        year: 'XVIIIe siècle',
        text: 'Autour de Troyan, il y a de la bonne terre, des forêts pour les fours et une route vers les marchés. Les potiers deviennent si nombreux que chaque quartier a son motif.',
      },
      {
        title: 'Des assiettes dans la paille',
        year: 'XIXe–XXe siècle',
        text: 'Les artisans partent pour les foires. Leurs pots voyagent en charrette par les routes de montagne et survivent plus souvent qu’on ne croit.',
      },
      {
        title: 'Avant qu’on les jette',
        year: 'Depuis 1962',
        text: 'La ville rassemble fours, métiers à tisser et marteaux avant que quelqu’un les jette. Quelques ateliers continuent encore là où la vitrine s’arrête.',
      },
    ],
    relatedPeople: [
      {
        name: 'Le potier de Troyan',
        role: 'Maître de la goutte',
        connection: 'Il signait dessous, là où personne ne regarde en mangeant.',
      },
    ],
    nearbySites: [
      {
        name: 'Les ateliers de potiers',
        distance: '500 m',
        description: 'On te laisse parfois faire tourner le tour',
      },
      {
        name: 'La rivière Beli Ossam',
        distance: '100 m',
        description: 'Elle donne à la fois l’eau et l’argile',
      },
    ],
    nearbyAttractions: [
      { distance: '9 km', description: 'Boiseries et peintures au pied de la montagne' },
      { description: 'Des ours qui ne mordent pas' },
    ],
    restaurants: [
      { name: 'Auberge « Le Bol signé »', description: 'Kapama en pot de terre' },
      {
        name: 'Mehana « La prune se prend pour une rakia »',
        distance: '200 m',
        description: 'Saucisses de Troyan',
      },
      { name: 'Café « Émail au caramel »', description: 'Ici, la goutte est sucrée' },
      {
        name: 'Hôtel « Le tour s’est arrêté pour dormir »',
        distance: '450 m',
        description: 'Petit, calme et avec de grosses tasses',
      },
    ],
    mission: {
      title: 'Mission : des apprentis au travail',
      description: 'Ici, les erreurs se cuisent et deviennent des motifs.',
      tasks: [
        { text: 'Trouve le plus petit et le plus grand des pots' },
        { text: 'Photographie un décor qui coule' },
        { text: 'Fais avec les mains le geste du tour de potier jusqu’à ce que quelqu’un devine le métier' },
        {
          text: 'Nomme le motif',
          quizQuestion: 'Comment s’appelle le célèbre décor de Troyan ?',
          quizAnswer: 'La goutte',
          quizHint: 'Il en tombe aussi du robinet.',
        },
      ],
      reward: { badge: 'Apprenti aux mains propres', title: 'Ami de l’argile' },
    },
    funFact:
      'L’émail fond à plus de neuf cents degrés. Aucun artisan ne sait exactement où s’arrêtera la goutte. Voilà pourquoi il n’y a pas deux bols de Troyan pareils, même dans un seul service.',
    quiz: { answers: ['', 'Le filet', 'La vague', 'L’arête de poisson'] },
  },
  gallery: [
    { caption: 'Une assiette à la goutte de Troyan au musée des métiers' },
    { caption: 'Une cruche dont l’émail choisit lui-même son chemin' },
    { caption: 'Un métier à tisser qui connaît chaque main de la famille' },
  ],
};
