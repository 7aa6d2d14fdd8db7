import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Neuf vases d’or pur sortent de l’argile près de Panaguiourichté le 8 décembre 1949. Les frères Deïkov creusaient pour une fabrique de tuiles et prirent d’abord leur trouvaille pour du laiton. C’est le service à vin d’un souverain thrace, avec des rhytons en forme de têtes d’animaux et plus de six kilos au total. Le musée montre le trésor et son histoire et, à côté, le canon en bois de cerisier et les salles des insurgés.',
    admission: '6 leva (3 €) / visite guidée 10 leva (5 €)',
    tips: 'L’original voyage souvent par le monde : demande s’il est chez lui. Cherche dans les rhytons les petits trous par où coulait le vin.',
  },
  content: {
    heroSubtitle: 'Neuf coupes d’or et un canon de cerisier',
    fullDescription:
      'À Panaguiourichté, les choses les plus précieuses ont été trouvées ou faites par des gens ordinaires. Le service d’or d’un souverain thrace sort de sous les pioches de trois frères. Le canon de cerisier a été creusé par des artisans du lieu qui n’avaient jamais fabriqué d’arme. Le musée les montre presque côte à côte, et l’on commence à se demander lequel des deux brille le plus.',
    history: [
      {
        title: 'Du vin pour un roi et ses invités',
        year: 'IVe–IIIe siècle av. J.-C.',
        text: 'Un orfèvre inconnu fabrique neuf vases : une amphore, une coupe plate, des têtes de femmes et d’animaux où l’on boit. L’amphore a deux trous au fond, pour que deux personnes se jurent fidélité en buvant ensemble.',
      },
      {
        title: 'Dix jours de liberté',
        year: 'Avril–mai 1876',
        text: 'À Panaguiourichté, les cloches sonnent, un gouvernement provisoire siège, et une institutrice brandit un drapeau. Des artisans creusent des canons dans des troncs de cerisier. Puis l’armée arrive, et la ville brûle.',
      },
      {
        title: 'Trois frères à pioches',
        year: '8 décembre 1949',
        text: 'Pavel, Petko et Mihaïl Deïkov extraient de l’argile pour la fabrique. La pioche heurte quelque chose de jaune, et les trois frères croient à un vieil instrument de fanfare en laiton. Ils le lavent dans une flaque. Ils viennent en fait de laver six kilos d’or.',
      },
      {
        title: 'Un trésor à bagages',
        year: 'XXe–XXIe siècle',
        text: 'Les neuf vases font le tour du monde, et des files se forment à Tokyo, à Paris et à New York. Quand ils rentrent, on les garde dans une salle à part, derrière une porte épaisse. Ici, on les accueille comme de la famille de retour de l’étranger.',
      },
      {
        title: 'La mémoire à deux pas',
        year: 'Aujourd’hui',
        text: 'Près de l’or, il y a le récit de l’insurrection : armes, sceaux, vêtements et noms. La première partie impressionne, la seconde reste. Traverse donc les salles dans les deux sens avant de partir.',
      },
    ],
    relatedPeople: [
      {
        name: 'Les frères Deïkov',
        role: 'Ouvriers',
        connection: 'Pavel, Petko et Mihaïl trouvent le trésor et le remettent au lieu de le cacher.',
      },
      {
        name: 'Pavel Bobekov',
        role: 'Chef militaire de l’insurrection (1852–1877)',
        connection:
          'Cet instituteur commande la défense de la ville. Il survit aux combats, mais meurt jeune, en exil.',
      },
    ],
    nearbySites: [
      { name: 'La salle du trésor', distance: '0 m', description: 'Neuf vases dans une pièce obscure' },
      {
        name: 'La maison des Toutev',
        distance: '200 m',
        description: 'C’est ici que l’insurrection est proclamée à voix haute',
      },
    ],
    nearbyAttractions: [
      { description: 'Une aiguille, du fil et un drapeau' },
      { distance: '9 km', description: 'La forêt où tout s’est décidé' },
      { distance: '15 km', description: 'Des roses et de l’eau chaude après beaucoup d’histoire' },
    ],
    restaurants: [
      {
        name: 'Restaurant « La Flaque d’or »',
        description: 'Ragoût de Panaguiourichté dans une assiette toute simple',
      },
      { name: 'Auberge « Le canon se tait »', description: 'Soupe de champignons et cerises au dessert' },
      {
        name: 'Pâtisserie « L’Amphore à deux trous »',
        description: 'Une coupe glacée pour deux, avec des pailles',
      },
      { name: 'Hôtel « Neuf clés »', distance: '300 m', description: 'Huit chambres et une énigme' },
      {
        name: 'Maison d’hôtes « Le Tronc de cerisier »',
        distance: '500 m',
        description: 'Des meubles de bois et pas une arme',
      },
    ],
    mission: {
      title: 'Mission : or et cerisier',
      description: 'Découvre deux trésors nés de deux feux différents.',
      tasks: [
        { text: 'Trouve parmi les vases une tête de bélier et une tête de cerf' },
        { text: 'Photographie le bâtiment du musée ou un monument du centre' },
        { text: 'Trouve le petit canon et explique à quelqu’un pourquoi on l’a cerclé de fer' },
        {
          text: 'Réponds : de combien de vases se compose le trésor ?',
          quizQuestion: 'Combien de vases d’or compte le trésor de Panaguiourichté ?',
          quizAnswer: 'Neuf',
          quizHint: 'Un de moins que les doigts de tes deux mains.',
        },
      ],
      reward: { title: 'Ami des artisans' },
    },
    funFact:
      'Sur le plat d’or sont rangés en cercles vingt-quatre glands et soixante-douze têtes d’hommes. Tout est fait à la main, et plus on approche du centre, plus ils rapetissent.',
    quiz: { answers: ['Trois', 'Douze', '', 'Vingt-sept'] },
  },
  gallery: [
    { caption: 'Un rhyton d’or du trésor de Panaguiourichté' },
    { caption: 'L’amphore d’or où deux personnes boivent en signe de fidélité' },
    { caption: 'Un canon à roues de la salle de l’Insurrection d’Avril' },
    { caption: 'Un drapeau au lion : c’est une institutrice qui le brandit' },
  ],
};
