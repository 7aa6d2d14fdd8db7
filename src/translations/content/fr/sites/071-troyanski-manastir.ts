import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '« Troéroutchitsa », celle aux trois mains : ainsi s’appelle l’icône miraculeuse pour laquelle on vient depuis des siècles au monastère de Troyan. C’est le plus grand de la Stara Planina et le troisième du pays, et son église est peinte par Zahari Zograf à la fin des années 1840. Le peintre se permet de s’y représenter lui-même. Dans une petite pièce, les moines cachent Levski, qui fonde un comité dans les cellules mêmes.',
    admission: 'Gratuit (parking : 2 leva, 1 €)',
    tips: 'Trouve l’autoportrait de Zahari Zograf près de la fenêtre, et le Jugement dernier au-dehors. À Orechak, à côté, il y a une exposition d’artisanat.',
  },
  content: {
    heroSubtitle: 'Le monastère à la troisième main',
    fullDescription:
      'Le monastère de Troyan est gai d’aspect et sérieux dans l’âme. Dehors, ses murs sont pleins de peintures colorées : saints, animaux et diables débordés de travail. Dedans, une veilleuse brûle devant une icône où la Vierge a trois mains. Les moines cultivent des pruniers, reçoivent des hôtes et, jadis, cachaient des révolutionnaires.',
    history: [
      {
        title: 'Un cadeau de passage',
        year: 'XVIIe siècle',
        text: 'La tradition parle d’un moine parti du mont Athos avec une icône pour la Valachie. Il s’arrêta pour la nuit chez l’ermite de la rivière, et au matin le cheval refusa de repartir. L’icône resta, et un monastère poussa autour d’elle.',
      },
      {
        title: 'Une coupole sans architecte',
        text: 'Maître Konstantin, de Péchtera, élève l’église principale en bandes de pierre et de brique alternées. Il ne dessine pas comme à l’école, il mesure à la corde et à l’œil. La coupole est exactement là où il l’a laissée.',
      },
      {
        title: 'L’homme aux pinceaux',
        text: 'Zahari Zograf peint l’église au-dedans et au-dehors. Il représente le Jugement dernier, les âges de l’homme en forme de roue et, pour finir, lui-même. En ce temps-là, les artistes signent rarement. Lui laisse tout un visage.',
      },
      {
        title: 'Un comité en soutane',
        text: 'Vassil Levski, qui a été moine lui-même, trouve ici des gens sûrs. L’higoumène, qui bénit toute la journée, prête serment le soir à un comité secret. Dans l’une des cellules, le placard a un double fond et une porte pour les urgences.',
      },
      {
        title: 'Des cloches et des prunes',
        year: 'Aujourd’hui',
        text: 'Le monastère est toujours habité. En août, pour l’Assomption, la cour se remplit de gens de toute la région. Le reste du temps t’accueillent des chats, une fontaine et un moine avec un gros trousseau de clés.',
      },
    ],
    relatedPeople: [
      {
        name: 'Zahari Zograf',
        role: 'Peintre (1810–1853)',
        connection:
          'Ces peintures sont parmi ses œuvres les plus mûres. Son autoportrait regarde les gens qui entrent.',
      },
      {
        name: 'L’higoumène Macaire',
        role: 'Moine et révolutionnaire (XIXe s.)',
        connection: 'Il dirige le comité secret des moines et cache Levski.',
      },
      {
        name: 'Le patriarche Maxime',
        role: 'Patriarche bulgare (1914–2012)',
        connection: 'Il arrive enfant au monastère et, selon son vœu, sa tombe est ici.',
      },
    ],
    nearbySites: [
      {
        name: 'La cellule à la cachette',
        distance: '0 m',
        description: 'Un vieux placard avec un secret derrière les planches',
      },
      {
        name: 'Les peintures extérieures',
        description: 'Un récit en images pour les gens qui ne sont pas pressés',
      },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'Un ours, un aigle et des papillons à quelques minutes de route' },
      { distance: '9 km', description: 'Des pots et des motifs qui ressemblent à des gouttes' },
      {
        name: 'Orechak',
        distance: '4 km',
        description: 'Un village avec une exposition d’artisanat et beaucoup de prunes',
      },
    ],
    restaurants: [
      {
        name: 'Auberge « La Prune aux statuts »',
        description: 'Truite et gâteau aux prunes au bord de la rivière',
      },
      { name: 'Mehana « La Goutte de Troyan »', description: 'Rôti dans un plat de terre bariolé' },
      {
        name: 'Salon de thé « La troisième main tient la tasse »',
        description: 'Herbes du Balkan et miel maison',
      },
      {
        name: 'Hôtel « La rivière parle en dormant »',
        distance: '1 km',
        description: 'Des couvertures, du bois et le bruit du Tcherni Ossam',
      },
      {
        name: 'Maison d’hôtes « La Cour aux pruniers »',
        description: 'Une balançoire sous le plus vieil arbre',
      },
    ],
    mission: {
      title: 'Mission : la porte dans le placard',
      description: 'Sépare le travail du moine de celui du conspirateur, si tu peux.',
      tasks: [
        { text: 'Trouve la roue de la vie parmi les peintures extérieures et montre où se trouve ton âge' },
        { text: 'Photographie l’église aux murs peints' },
        { text: 'Va jusqu’à la cellule où se cachait Levski et trouve la cachette' },
        {
          text: 'Réponds : quel peintre décore l’église ?',
          quizQuestion: 'Quel peintre décore l’église principale et s’y représente lui-même ?',
          quizHint: 'Son second nom est un vieux mot pour « peintre d’icônes ».',
        },
      ],
      reward: { title: 'Messager secret' },
    },
    funFact:
      'Sur l’un des murs extérieurs, la vie est peinte comme une roue. L’homme monte, s’assied tout en haut, fort et fier, puis redescend, et le jour et la nuit font tourner la roue sans s’arrêter.',
    quiz: { answers: ['', 'Stanislav Dospevski', 'Hristo Tsokev', 'Toma Vichanov'] },
  },
  gallery: [
    { caption: 'Le monastère de Troyan et son église peinte' },
    { caption: 'La coupole de l’église peinte par Zahari Zograf' },
    { caption: 'L’icône qui, selon la tradition, ne veut pas repartir' },
  ],
};
