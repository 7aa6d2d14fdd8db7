import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Deux frères, Sayou et Seyo, se cachaient dans cette grotte de ceux qui les poursuivaient, et elle porte leurs noms. Ses cinq salles se sont formées pendant des millions d’années et sont pleines de colonnes, de rideaux et de fleurs de pierre. La grotte n’est pas longue, mais n’a pas un coin vide, et dans la plus grande salle on chante pour l’écho. La température est entre 7 et 11 degrés, quoi que fasse l’été dehors.',
    workingHours: '10:00–18:00 (été), 10:00–16:00 (hiver)',
    admission: '5 leva (2,50 €) / gratuit pour les moins de 7 ans',
    tips: 'La bifurcation est près de l’autoroute, à Brestnitsa, et fait une bonne pause sur un long trajet. Prends une veste, la visite dure environ 40 minutes.',
  },
  content: {
    heroSubtitle: 'Le théâtre souterrain de deux frères',
    fullDescription:
      'Saeva Doupka est une grotte courte avec beaucoup de caractère. En quarante minutes, tu traverses cinq salles et tu vois des colonnes, des rideaux, des cascades et une chose que chacun nomme autrement. Les noms des frères Sayou et Seyo sont restés à l’entrée, et dedans le temps goutte. Littéralement : une goutte, un peu de pierre, encore une goutte. Prends une veste et ne te presse pas, la pierre non plus ne se presse pas.',
    history: [
      {
        title: 'La goutte architecte',
        year: 'Des millions d’années',
        text: 'L’eau transporte du calcaire dissous et en laisse un peu, si peu que cela ne se voit pas. Une stalactite met un siècle ou davantage à pousser d’un centimètre. Si tu en casses un morceau, tu détruis un travail commencé avant les pyramides.',
      },
      {
        title: 'Un refuge avec des monnaies',
        year: 'Antiquité',
        text: 'Des gens entraient ici pour se cacher, se reposer ou mettre à l’abri quelque chose d’important. On a trouvé des vases et des monnaies romaines. Celui qui les a perdues a dû tâter le sol un bon moment.',
      },
      {
        title: 'Sayou et Seyo',
        year: 'Légende',
        text: 'Deux frères fuient leurs poursuivants et trouvent l’ouverture de la grotte. Les poursuivants passent, eux restent, et les gens du pays se mettent à dire « le trou de Sayou et Seyo ».',
      },
      {
        title: 'De la lumière, s’il vous plaît',
        text: 'La grotte est préparée pour les visiteurs : sentier, rambarde, lampes. Derrière, les vrais décors sont restés. Quand le guide éteint un instant, tu comprends ce que veut dire le mot « noir ».',
      },
      {
        title: 'Un chœur dans le noir',
        year: 'Aujourd’hui',
        text: 'Dans la plus grande salle, l’écho est si doux que des chœurs y ont chanté. Chaque note fait le tour des colonnes et rentre chez elle.',
      },
    ],
    relatedPeople: [
      {
        role: 'Frères de la tradition',
        connection: 'Ils trouvent une cachette sous terre et donnent leurs noms à la grotte.',
      },
    ],
    nearbySites: [
      {
        name: 'La salle Cosmos',
        distance: '0 m',
        description: 'La dernière, celle où tout le monde lève la tête',
      },
      { name: 'La salle Harmana', description: 'Ronde et sonore comme un grand tambour' },
    ],
    nearbyAttractions: [
      { distance: '10 km', description: 'Un monastère perché au bord du rocher' },
      { distance: '23 km', description: 'Un plafond de roche à deux yeux' },
      { distance: '24 km', description: 'Une maison de pierre où vivent des récits de gouffres' },
    ],
    restaurants: [
      {
        name: 'Auberge « Seyo mange pour deux »',
        distance: '3 km',
        description: 'Soupe de tripes et poivrons grillés',
      },
      { name: 'Grill « Sous la stalactite »', description: 'Un kébaptché suspendu à la fourchette' },
      { name: 'Café « La Goutte de lait »', description: 'Un café chaud après neuf degrés' },
      {
        name: 'Maison d’hôtes « La Veste sèche »',
        description: 'Une cour, un poêle et un silence sans écho',
      },
    ],
    mission: {
      title: 'Mission : cinq salles sous terre',
      description: 'Va de la première à la dernière sans réveiller la pierre.',
      tasks: [
        { text: 'Traverse les cinq salles et choisis un nom pour l’une d’elles' },
        { text: 'Photographie une colonne ou une stalactite sans flash' },
        { text: 'Fredonne une note dans la grande salle et attends qu’elle revienne' },
        {
          text: 'Réponds : comment s’appellent les deux frères ?',
          quizQuestion: 'Comment s’appellent les frères qui ont donné leur nom à la grotte ?',
          quizHint: 'Mélange leurs noms et tu obtiendras « Saeva ».',
        },
      ],
      reward: { badge: 'Chant souterrain', title: 'De la famille de Sayou et Seyo' },
    },
    funFact:
      'Le temps que tu lises cette phrase, au moins une goutte est tombée dans la grotte. Pour que la stalactite s’épaississe d’un ongle, il faudra la relire encore quelques années.',
    quiz: { answers: ['Cyrille et Méthode', '', '', 'Côme et Damien'] },
  },
  gallery: [
    { caption: 'Des colonnes de pierre dans les salles de Saeva Doupka' },
    { caption: 'Des monnaies romaines cachées dans la grotte il y a des siècles' },
    { caption: 'Un petit lac transparent, rempli goutte à goutte' },
  ],
};
