import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sur de vieilles fondations au bord de l’Arda, à Kardjali, on célèbre de nouveau l’office au monastère Saint-Jean-Baptiste. L’église date du haut Moyen Âge et fut longtemps le siège de l’évêque de la région d’Achridos. Les fouilles y ont mis au jour la tombe d’un ecclésiastique enterré dans un habit brodé de fil d’or, une trouvaille rare. Une partie des anciennes peintures et des murs reste à découvert, pour qu’on voie jusqu’où va le passé.',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Un vieux monastère dans la ville neuve',
    fullDescription:
      'Kardjali grandit autour du monastère, avec ses immeubles, ses voitures et ses magasins. Mais derrière le mur, le pas ralentit de lui-même. Voici quelques-unes des plus vieilles pierres chrétiennes des Rhodopes orientales, et au pied des murs reposent les ecclésiastiques qui prenaient soin de toute la région. L’église d’aujourd’hui se dresse exactement sur leur souvenir.',
    history: [
      {
        title: 'Les premiers murs au bord de l’Arda',
        year: 'IXe–Xe siècle',
        text: 'Sur la rive apparaît une grande église chrétienne. Autour d’elle pousse un monastère, visible pour les voyageurs de la vallée. Ses pierres viennent de la montagne, et une partie de ses maçons sans doute de loin.',
      },
      {
        title: 'La maison de l’évêque',
        year: 'XIe–XIVe siècle',
        text: 'Le monastère devient le centre spirituel de la région d’Achridos. On y écrit des lettres, on y tranche des disputes, on y reçoit des envoyés. Pour les gens d’alentour, l’évêque est à la fois celui qui instruit et celui qui juge.',
      },
      {
        title: 'Le silence après les guerres',
        year: 'XIVe siècle',
        text: 'Dans les années agitées de la conquête ottomane, le monastère se vide. La terre recouvre lentement ses murs. Les gens du pays savent toujours que l’endroit est saint, même quand on ne voit plus pourquoi.',
      },
      {
        title: 'Des fils d’or sous la terre',
        year: 'Années 1980',
        text: 'Des archéologues étudient les tombes près de l’église et trouvent les restes d’un habit liturgique brodé. L’étoffe a survécu à des siècles. Pour les spécialistes, une telle trouvaille est une vraie fête.',
      },
      {
        title: 'La cloche revient',
        text: 'L’église est rebâtie et accueille de nouveau les fidèles. Les vieux murs laissés à découvert aident à voir où finit le Moyen Âge. Le soir, les cierges éclairent l’ancien comme le nouveau.',
      },
    ],
    relatedPeople: [
      {
        name: 'Saint Jean-Baptiste',
        role: 'Prophète biblique',
        connection: 'Le monastère lui est dédié : c’est lui qui baptise le Christ dans le Jourdain.',
      },
      {
        name: 'L’évêque à l’habit brodé',
        role: 'Ecclésiastique (Moyen Âge)',
        connection:
          'Il est enterré ici en habit de fête. Nous ne savons pas son nom, mais nous savons qu’on le respectait.',
      },
    ],
    nearbySites: [
      { name: 'Les vieux murs', distance: '0 m', description: 'Devine quelle partie est d’origine' },
      {
        name: 'La rive de l’Arda',
        distance: '600 m',
        description: 'L’eau se souvient même de la première église',
      },
    ],
    nearbyAttractions: [
      { distance: '1,6 km', description: 'L’histoire de toute la montagne' },
      { distance: '2,5 km', description: 'Une noce de pierre au bord de la route' },
      { distance: '14 km', description: 'La ville taillée dans le rocher' },
    ],
    restaurants: [
      { name: 'Auberge « L’Arda verse à boire »', description: 'Lentilles, poivrons et pain chaud' },
      { name: 'Café « Le Pas lent »', description: 'Du thé et l’ombre de la ville' },
      {
        name: 'Boulangerie « Du sésame pour au revoir »',
        description: 'Le gevrek, l’anneau au sésame de Kardjali',
      },
      {
        name: 'Hôtel « La cloche sonne après huit heures »',
        distance: '800 m',
        description: 'Le matin commence en douceur',
      },
    ],
    mission: {
      title: 'Mission : le fil d’or',
      description: 'Trouve comment l’ancien et le nouveau vivent sous un même toit.',
      tasks: [
        { text: 'Trouve un endroit où un vieux mur devient un mur neuf' },
        { text: 'Photographie l’église du monastère de l’extérieur' },
        { text: 'Reste une minute dans la cour : quel son vient de la ville, et lequel du jardin ?' },
        {
          text: 'Réponds : qui Jean-Baptiste baptise-t-il ?',
          quizQuestion: 'Qui saint Jean-Baptiste baptise-t-il dans le Jourdain ?',
          quizAnswer: 'Le Christ',
          quizHint: 'Le jour de sa naissance, on décore un sapin.',
        },
      ],
      reward: { badge: 'Fil d’or', title: 'Gardien de la cour tranquille' },
    },
    funFact:
      'Les Bulgares appellent saint Jean-Baptiste « le Précurseur » : celui qui marche devant. Il porte ce nom parce qu’il fut le premier à dire aux gens que le Christ arrivait.',
    quiz: { answers: ['Moïse', 'Jean l’Évangéliste', 'Lazare'] },
  },
  gallery: [
    { caption: 'L’église de pierre Saint-Jean-Baptiste au bord de l’Arda' },
    { caption: 'De vieux murs laissés à découvert, où se lit l’ancienne église' },
    { caption: 'Des cierges le soir, dans le silence derrière le mur du monastère' },
  ],
};
