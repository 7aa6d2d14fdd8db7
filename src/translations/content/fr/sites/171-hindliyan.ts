import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stépan Hindlian commerce avec l’Inde et se construit une maison dont les murs racontent les voyages. Venise, Constantinople et d’autres ports lointains sont peints dans les pièces, et au salon une fontaine de marbre faisait jadis jaillir de l’eau de rose. La maison, dans la vieille ville, date de la première moitié du XIXe siècle et c’est l’une des rares à avoir un vrai bain privé. Le plafond du salon est une étoile.',
    admission: '6 leva (3 €)',
    tips: 'Place-toi près de la fontaine et imagine les roses. Le billet combiné pour plusieurs maisons de la vieille ville revient moins cher que des billets séparés.',
  },
  content: {
    heroSubtitle: 'Une fontaine d’eau de rose dans le salon',
    fullDescription:
      'Le marchand Stépan Hindlian avait navigué jusqu’en Inde et voulait s’en souvenir tous les jours. C’est pourquoi il y a chez lui des villes sur les murs, une fontaine de marbre d’où gouttait l’eau de rose et un bain au sol chauffé. Les pièces sentent la cire et le vieux bois. À peine le seuil franchi, on cesse de visiter et on choisit où l’on boirait son thé.',
    history: [
      {
        title: 'La maison d’un homme à valises',
        text: 'Les Hindlian reviennent de marchés lointains et se bâtissent une maison dans le plus beau coin de Plovdiv. La cour est pavée de galets, et la porte se ferme de façon que la rue reste dehors.',
      },
      {
        title: 'Moko, Mavroudi et le monde',
        year: 'XIXe siècle',
        text: 'Deux peintres de Tchirpan décorent les pièces pendant des mois. Sur les murs apparaissent des colonnes, des fleurs et des villes à navires. Ils n’ont jamais vu la plupart d’entre elles. Le voyageur avait bien raconté.',
      },
      {
        title: 'Le luxe à la vapeur',
        text: 'Un bain chez soi est une rareté. Celui-ci a une coupole, du marbre et de la chaleur sous le sol, comme les Romains aussi l’aimaient.',
      },
      {
        title: 'Les pièces attendent des invités',
        text: 'La maison devient musée. Les restaurateurs font revivre les peintures, et les meubles du temps des maîtres reprennent leurs coins.',
      },
    ],
    relatedPeople: [
      {
        name: 'Stépan Hindlian',
        role: 'Marchand (XIXe s.)',
        connection:
          'Il voyage et commerce jusqu’en Inde. Son surnom devient le nom de la maison, et ses voyages le décor des murs.',
      },
      {
        name: 'Moko et Mavroudi',
        role: 'Peintres de Tchirpan',
        connection:
          'Ils couvrent les pièces de villes, de fleurs et de colonnes qui n’existent qu’en peinture.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'Des pavés, des avant-toits et encore de belles portes' },
      {
        name: 'La maison de Balabanov',
        distance: '0 m',
        description: 'Une voisine à expositions et concerts',
      },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'Le toit le plus ondulé de la ville' },
      { distance: '350 m', description: 'Du marbre, des gradins et une vue' },
      { name: 'Nébet Tépé', distance: '400 m', description: 'La colline par où commence la ville' },
    ],
    restaurants: [
      {
        name: 'Restaurant « Un chameau dans l’entrée »',
        description: 'Agneau au riz, aux raisins secs et à la cannelle',
      },
      { name: 'Auberge « La Valise à épices »', description: 'Des plats qui ne demandent pas de visa' },
      {
        name: 'Pâtisserie « Une goutte de la fontaine »',
        description: 'Des loukoums à la rose sur un petit plateau d’argent',
      },
      {
        name: 'Hôtel « Marbre chaud »',
        distance: '300 m',
        description: 'Des pavés sous la fenêtre, des pantoufles sous le lit',
      },
      {
        name: 'Maison d’hôtes « L’Inde est au coin de la rue »',
        distance: '500 m',
        description: 'Des coussins bariolés et une petite cour',
      },
    ],
    mission: {
      title: 'Mission : la valise de Hindlian',
      description: 'Fais le tour du monde sans sortir d’une maison.',
      tasks: [
        { text: 'Trouve une ville peinte avec des navires et invente-lui un nom' },
        { text: 'Photographie la maison côté cour' },
        { text: 'Trouve le bain et découvre par où entre la lumière' },
        {
          text: 'Réponds : quelle eau coulait de la fontaine du salon ?',
          quizQuestion: 'Quelle eau parfumée coulait de la fontaine, dans la maison de Hindlian ?',
          quizAnswer: 'À la rose',
          quizHint: 'Elle sent la fleur qui a rendu célèbre la vallée voisine.',
        },
      ],
      reward: { badge: 'Fontaine de rose', title: 'Invité du voyageur' },
    },
    funFact:
      'Le nom de Hindlian vient du mot turc pour l’Inde. Imagine qu’on t’appelle d’après tes dernières vacances.',
    quiz: { answers: ['À la lavande', 'À la fleur d’oranger', 'Au tilleul'] },
  },
  gallery: [
    { caption: 'La maison de Hindlian dans une rue pavée de Plovdiv' },
    { caption: 'Les banquettes basses du salon du voyageur' },
    { caption: 'La porte qui laisse la rue dehors' },
  ],
};
