import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’église de l’Archange-Michel est l’une des plus vieilles et des plus grandes d’Arbanassi, même si elle ressemble au-dehors à une basse maison de pierre. Les peintures sont l’œuvre de plusieurs générations de peintres, dont deux ont signé Mihaïl de Salonique et Gueorgui de Bucarest. La partie des hommes et celle des femmes ont des scènes et une lumière différentes, si bien qu’on dirait deux églises.',
    admission: '6 leva (3 €)',
    tips: 'Laisse du temps à tes yeux : les couleurs émergent au bout d’une minute ou deux dans la pénombre. On n’utilise pas de flash.',
  },
  content: {
    heroSubtitle: 'Une porte sombre vers mille visages',
    fullDescription:
      'Dehors : un mur de pierre, un toit bas, rien de spécial. Dedans : des saints du sol au plafond, des rois, des anges, des monstres, des villes entières aux tours roses. Les églises d’Arbanassi savent garder un secret, et celle-ci est parmi les meilleures à ce jeu. Entre, attends que tes yeux s’habituent, et le mur d’en face commencera à se peupler.',
    history: [
      {
        title: 'Modestie forcée',
        year: 'XVIe–XVIIe siècle',
        text: 'Sous le pouvoir ottoman, les églises neuves ne doivent pas sauter aux yeux. Les marchands d’Arbanassi respectent la règle. Ils laissent la façade nue et rentrent à l’intérieur l’argent, l’éclat et l’imagination.',
      },
      {
        title: 'Deux peintres, deux villes',
        year: 'XVIIIe siècle',
        text: 'Mihaïl vient de Salonique, Gueorgui de Bucarest. Ils se rencontrent sur un échafaudage d’Arbanassi et peignent côte à côte. Leurs signatures y sont toujours, et c’est rare : la plupart des peintres d’églises restent sans nom.',
      },
      {
        title: 'Des portes séparées',
        text: 'Les hommes prient près de l’autel, les femmes dans la salle de derrière, qui a ses propres fresques. Une seule église réunit ainsi deux expositions.',
      },
      {
        title: 'Le village se vide',
        text: 'Des bandes de brigands attaquent les riches maisons. Beaucoup de familles partent pour la Valachie et la Russie et ne reviennent pas. L’église a moins de monde dehors, et toujours les mêmes foules sur ses murs.',
      },
      {
        title: 'La couleur respire',
        year: 'Aujourd’hui',
        text: 'Des restaurateurs enlèvent, centimètre après centimètre, la suie des cierges de plusieurs siècles. C’est pourquoi on ne photographie pas au flash et on ne touche pas. Un doigt laisse plus de gras que tu ne crois.',
      },
    ],
    relatedPeople: [
      {
        name: 'Mihaïl de Salonique',
        role: 'Peintre d’icônes (XVIIIe s.)',
        connection: 'Il peint une partie de l’église et laisse son nom sur le mur.',
      },
      {
        name: 'Gueorgui de Bucarest',
        connection: 'Il a signé à côté de Mihaïl. Pour venir ici, il a traversé le Danube.',
      },
    ],
    nearbySites: [
      {
        name: 'La chapelle Sainte-Paraskeva',
        distance: '0 m',
        description: 'Une petite voisine sous le même toit',
      },
      {
        name: 'Les fontaines d’Arbanassi',
        distance: '250 m',
        description: 'Des auges de pierre à longue mémoire',
      },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'Les autres portes du village attendent' },
      { distance: '2,9 km', description: 'Une autre église aux secrets dans la pierre' },
      { description: 'La colline des tsars, après le virage' },
    ],
    restaurants: [
      {
        name: 'Mehana « Le peintre goûte son pinceau »',
        description: 'Un ragoût en terrine aux nombreuses couleurs',
      },
      { name: 'Auberge « Seuil bas, haute banitsa »', description: 'Baisse la tête et entre' },
      { name: 'Salon de thé « Les yeux s’habituent »', description: 'Des tisanes à l’ombre de la galerie' },
      {
        name: 'Maison d’hôtes « Le gros mur se tait »',
        distance: '300 m',
        description: 'Tu n’entends pas le voisin, seulement le coq',
      },
    ],
    mission: {
      title: 'Mission : qui regarde depuis le mur ?',
      description: 'Compte jusqu’à soixante dans la pénombre et vois qui apparaît.',
      tasks: [
        { text: 'Reste une minute au même endroit et trouve un visage que tu n’avais pas remarqué' },
        { text: 'Photographie l’église de l’extérieur' },
        { text: 'Découvre une aile, une couronne et un animal sur les fresques' },
        {
          text: 'Réponds : d’où vient le peintre Gueorgui ?',
          quizQuestion: 'De quelle ville d’au-delà du Danube vient le peintre Gueorgui ?',
          quizAnswer: 'Bucarest',
          quizHint: 'C’est aujourd’hui la capitale de la Roumanie.',
        },
      ],
      reward: { badge: 'Yeux habitués', title: 'Invité de l’archange' },
    },
    funFact:
      'Le bleu du ciel était l’une des couleurs les plus chères. Là où le ciel est peint sans compter, c’est que le donateur n’a pas marchandé.',
    quiz: { answers: ['Vienne', 'Belgrade', '', 'Budapest'] },
  },
  gallery: [
    { caption: 'Des saints sur les murs de l’église d’Arbanassi' },
    { caption: 'Dehors, l’église est basse et modeste : le secret est dedans' },
    { caption: 'Des pinceaux et des couleurs, comme ceux de Mihaïl et de Gueorgui' },
    { caption: 'Une scène biblique parmi les centaines qui couvrent les murs' },
  ],
};
