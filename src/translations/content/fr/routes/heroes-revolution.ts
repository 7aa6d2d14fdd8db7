import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Huit étapes de la forêt des haïdouks à la rive du Danube, sur les traces de Botev, de Levski et des rebelles de 1876.',
  outcome: 'Titre « Rebelle »',
  stages: [
    {
      title: 'Kalofer — le pays natal de Botev',
      subtitle: 'Hristo Botev, 1848',
      description:
        'La tradition raconte que Kalofer fut fondée par un haïdouk, le voïvode Kalifer. Son fils le plus célèbre part lui aussi avec une troupe. Dans la maison où a grandi Hristo Botev, tu comprends comme le chemin fut court du pupitre à la légende.',
      keyFacts: [
        'Botev est né à Noël, selon l’ancien calendrier',
        'Son père, Botio Petkov, est l’un des maîtres d’école les plus connus de son temps',
        'À 19 ans, Botev prononce à Kalofer un discours enflammé',
        'Il part avec sa troupe à 28 ans',
      ],
      interactiveIdeas: ['Botev lit « Adieux »', 'Quiz : quelle strophe est de Botev ?'],
    },
    {
      title: 'Panaguiourichté — l’état-major de l’insurrection',
      subtitle: 'Le lieu où naît l’idée',
      description:
        'L’état-major de l’insurrection est à Panaguiourichté, mais la décision vient de ce vallon boisé. Les délégués voyagent de nuit, et des habitants armés de Panaguiourichté veillent autour d’eux. Aujourd’hui, à Oborichté, seul le ruisseau fait du bruit.',
      keyFacts: [
        'L’assemblée dure trois jours d’avril 1876',
        'Benkovski exige les pleins pouvoirs pour mener l’insurrection, et les obtient',
        'L’un des délégués révèle la décision aux autorités',
        'Le lieu est dans la Sredna Gora, près de Panaguiourichté',
      ],
      interactiveIdeas: ['Panorama en AR : la clairière la nuit de l’assemblée'],
    },
    {
      title: 'Oborichté — la décision de se soulever',
      subtitle: 'Du serment au drapeau',
      description:
        'La décision d’Oborichté a besoin d’un drapeau. Benkovski le commande à la jeune institutrice Raïna, et elle le coud dans cette maison. Quelques jours plus tard, le lion flotte déjà au-dessus de Panaguiourichté, porté par la main même qui l’a cousu.',
      keyFacts: [
        'Près du lion figurent les mots « La liberté ou la mort »',
        'Raïna porte le drapeau à cheval en tête du cortège',
        'Son père, le prêtre Gueorgui Foutékov, périt après la défaite',
        'La maison est aujourd’hui un musée',
      ],
      interactiveIdeas: ['Regarde le drapeau de près en 3D'],
    },
    {
      title: 'Koprivchtitsa — le commencement',
      subtitle: '20 avril 1876',
      description:
        'Les gendarmes ottomans frappent à la porte pour arrêter Todor Kablechkov. Au lieu de fuir, il mène les gens au konak. Avant le soir, Koprivchtitsa est libre, et le courrier avec la « Lettre sanglante » galope depuis longtemps vers Panaguiourichté.',
      keyFacts: [
        'L’insurrection éclate onze jours avant la date fixée',
        'Dans la maison de Kablechkov se trouve aujourd’hui le musée que tu visites',
        'Kablechkov meurt en captivité, sans avoir eu 26 ans',
        'Parmi les chefs de la ville se trouve aussi Naïden Popstoyanov',
      ],
      interactiveIdeas: ['Galope avec la lettre jusqu’à Panaguiourichté'],
    },
    {
      title: 'Sopot — la patrie de Vazov',
      subtitle: 'La maison paternelle de Vazov',
      description:
        'Ivan Vazov est né ici en 1850, au-dessus du marché bruyant de Sopot. Enfant, il écoute des histoires de haïdouks et de révolutionnaires ; écrivain, il nous les rend à tous. La Biala Tcherkva de « Sous le joug » est sa Sopot à lui.',
      keyFacts: [
        '« Sous le joug » est écrit en exil, loin de Sopot',
        'La maison a été reconstruite après l’incendie de la ville',
        'Ses frères, les généraux Gueorgui et Vladimir, y sont nés aussi',
        'Le couvent de nonnes du roman est à quelques minutes à pied',
      ],
      interactiveIdeas: ['Un extrait de « Sous le joug », lu dans la cour'],
    },
    {
      title: 'Karlovo — Levski et Botev',
      subtitle: 'L’hiver dans le vieux moulin',
      description:
        'Levski est né à Karlovo, Botev tout près, à Kalofer, mais c’est loin d’ici qu’ils se lient d’amitié. À l’hiver 1868, ils partagent un moulin abandonné près de Bucarest, affamés, transis et pleins de chansons.',
      keyFacts: [
        'Botev écrit que son ami Levski est « un caractère inouï »',
        'Après la mort de l’Apôtre, il lui dédie un poème',
        'Tous deux vont par des chemins différents vers le même but',
        'Le musée garde la maison natale de Levski',
      ],
      interactiveIdeas: ['La conversation dans le moulin'],
    },
    {
      title: 'Okoltchitsa — la dernière bataille',
      subtitle: '1er juin 1876',
      description:
        'La troupe de Botev tient les rochers au-dessus de Vratsa toute la journée. Le soir, quand le combat s’apaise, une balle atteint le voïvode. Des sommets, des rues et des écoles portent aujourd’hui son nom, et ici les gens viennent pour se taire.',
      keyFacts: [
        'Selon l’ancien calendrier, c’est le 20 mai',
        'Le lieu exact de sa mort est encore discuté',
        'Le 2 juin à midi, des sirènes arrêtent les gens dans tout le pays',
        'Chaque année, une marche va de Kozlodouï jusqu’ici',
      ],
      interactiveIdeas: ['Scène en AR : le dernier camp de la troupe'],
    },
    {
      title: 'Kozlodouï — le débarquement',
      subtitle: '17 (29) mai 1876',
      description:
        'Des jardiniers avec des caisses montent à bord du vapeur « Radetzky ». Près de Kozlodouï, les jardiniers sortent des uniformes et des fusils, et Botev force le capitaine à s’arrêter à la rive bulgare. Ils descendent, embrassent la terre et partent vers le Balkan.',
      keyFacts: [
        'Le capitaine du vapeur est Dagobert Engländer',
        'Les hommes de la troupe sont environ deux cents',
        'Le « Radetzky » d’aujourd’hui a été refait avec des pièces réunies par des écoliers',
        'La chanson « Doux Danube blanc » est sur des vers d’Ivan Vazov',
      ],
      interactiveIdeas: ['Monte sur le pont en 3D', 'Final : le titre « Rebelle »'],
    },
  ],
};
