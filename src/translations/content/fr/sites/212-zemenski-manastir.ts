import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'À l’écart, près du défilé de la Strouma, le monastère de Zemen cache quelques-unes des peintures les plus humaines des Balkans. La petite église cubique est des XIe–XIIe siècles, les images du XIVe, et leur peintre n’aimait manifestement pas les règles des autres. Sur un mur, un forgeron forge les clous de la crucifixion comme s’il était dans l’atelier du quartier, une scène qu’on ne rencontre presque nulle part ailleurs. Près de la porte se tiennent les donateurs, Deyan et Doya, avec leurs enfants, richement vêtus et l’air un peu gêné.',
    workingHours: 'Avril–octobre : 09:00–18:00. Novembre–mars : 09:00–17:00.',
    admission: '3 leva (1,50 €)',
    tips: 'Cherche le forgeron aux clous. L’église est petite et l’on y entre à quelques-uns, attends sur le banc de la cour. Ici commence aussi le défilé de Zemen, que l’on voit le mieux du train.',
  },
  content: {
    heroSubtitle: 'Le forgeron qui travaille sur le mur',
    fullDescription:
      'L’église de Zemen est presque un cube : une douzaine de pas par ici, une douzaine par là et une coupole au-dessus. Du dehors, on s’attend à deux cierges et un banc. Mais dedans attendent des dizaines de visages aux grands yeux et aux contours sombres, peints il y a plus de six cents ans. Ils ne sourient pas, mais ne font pas semblant non plus. C’est ainsi que regardent les gens qu’on connaît du village.',
    history: [
      {
        title: 'Un petit cube de pierre près de la Strouma',
        year: 'XIe siècle',
        text: 'Les bâtisseurs alignent la pierre lisse et posent une coupole sur des murs épais. Pas d’ornement, pas un recoin de trop. Séismes, guerres et rivières sont passés par ici, et le petit cube est toujours à sa place.',
      },
      {
        title: 'Un peintre au gros pinceau',
        year: 'XIVe siècle',
        text: 'Un artiste inconnu peint les murs par-dessus des images plus anciennes. Ses contours sont épais, ses mains grandes, et les sentiments se lisent du dernier rang. S’il vivait aujourd’hui, il ferait peut-être de la bande dessinée.',
      },
      {
        title: 'Les clous',
        text: 'Dans l’une des scènes, un artisan forge les clous de la crucifixion. Autour de lui, le travail suit son cours : feu, marteau, enclume. Le terrible est justement là : tout a l’air d’un jour ordinaire.',
      },
      {
        title: 'Le train dans le défilé',
        text: 'Les ingénieurs percent des tunnels le long de la Strouma, et le chemin de fer atteint Kioustendil. Soudain, le monastère oublié se trouve près d’une gare. Des savants descendent avec des cahiers et remontent les yeux grands ouverts.',
      },
      {
        title: 'Un musée à la porte discrète',
        year: 'Aujourd’hui',
        text: 'Il n’y a plus de moines. Le gardien fait entrer les visiteurs par petits groupes, car le souffle des gens fatigue aussi les fresques. Dans la cour, de l’herbe, un banc et quelques dalles où des chats se chauffent au soleil.',
      },
    ],
    relatedPeople: [
      {
        name: 'Le despote Deyan',
        role: 'Souverain de la région (XIVe s.)',
        connection: 'Il est peint en donateur de l’église, richement vêtu, les mains jointes pour la prière.',
      },
      {
        name: 'Doya',
        role: 'Épouse du despote Deyan',
        connection:
          'Elle se tient près de son mari sur le mur. Son portrait est l’une des rares images de femme de ce temps-là.',
      },
    ],
    nearbySites: [
      {
        name: 'La fresque du forgeron',
        distance: '0 m',
        description: 'Une petite scène pour laquelle on vient de loin',
      },
      { name: 'Le portrait des donateurs', description: 'Toute une famille en habits de fête' },
    ],
    nearbyAttractions: [
      {
        name: 'Le défilé de Zemen',
        distance: '2 km',
        description: 'La Strouma, des rochers et un train qui file dans les tunnels',
      },
      {
        name: 'La cascade de Polska Skakavitsa',
        distance: '13 km',
        description: 'Un haut jet d’eau près d’un hameau, au-dessus du défilé',
      },
      { distance: '27 km', description: 'Des statues et des monnaies d’une ville aux sources brûlantes' },
    ],
    restaurants: [
      {
        name: 'Auberge « Enclume et Cuillère »',
        distance: '1 km',
        description: 'Une soupe chaude pour artisans affamés',
      },
      {
        name: 'Mehana « Le train attend le dessert »',
        distance: '1,5 km',
        description: 'Banitsa (feuilleté) aux épinards près de la gare',
      },
      { name: 'Café « La Gare des paresseux »', description: 'De la limonade et un horaire au mur' },
      {
        name: 'Maison d’hôtes « Un cube à cheminée »',
        description: 'Petite du dehors, douillette au dedans',
      },
    ],
    mission: {
      title: 'Mission : les visages de Zemen',
      description: 'Cherche le peintre qui a oublié de signer.',
      tasks: [
        { text: 'Entre dans la petite église et trouve le forgeron aux clous' },
        { text: 'Photographie l’église côté cour' },
        { text: 'Choisis un visage des fresques et essaie de faire la même tête' },
        {
          text: 'Réponds : que forge le forgeron ?',
          quizQuestion: 'Que forge le forgeron de la fresque, au monastère de Zemen ?',
          quizAnswer: 'Des clous',
          quizHint: 'Ils sont petits, avec une tête et une pointe, et ils tiennent les planches.',
        },
      ],
      reward: { badge: 'Invité de Zemen', title: 'Observateur de visages' },
    },
    funFact:
      'Le maître de Zemen n’a signé nulle part. Les savants le reconnaissent à ses contours épais, comme toi tu reconnais un camarade de classe à son écriture.',
    quiz: { answers: ['Des fers à cheval', 'Des épées', 'Des clés'] },
  },
  gallery: [
    { caption: 'L’église du monastère de Zemen, un cube presque parfait' },
    { caption: 'Un visage aux contours sombres, sur les murs de l’église de Zemen' },
    { caption: 'La cascade de Polska Skakavitsa, près du défilé de Zemen' },
  ],
};
