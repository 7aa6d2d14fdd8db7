import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Rochers, grottes, lacs et sommets : quatorze lieux où la nature travaille depuis des millions d’années.',
  outcome: 'Titre « Explorateur de la Nature »',
  stages: [
    {
      title: 'Les rochers de Belogradtchik',
      subtitle: 'Les géants de pierre',
      description:
        'Le vent et l’eau ont sculpté ces rochers rouges si longtemps que les gens leur donnent des noms comme à des voisins : Adam et Ève, la Madone, le Cavalier. Les plus belles heures sont celles du soir, quand le soleil les allume de côté.',
      keyFacts: [
        'Les rochers ont plus de deux cents millions d’années',
        'La couleur rouge vient des oxydes de fer',
        'La ceinture de rochers est longue d’une trentaine de kilomètres',
        'Une forteresse s’y cache depuis l’époque romaine',
      ],
      interactiveIdeas: ['Quiz : reconnais le rocher à son ombre'],
    },
    {
      subtitle: 'Sept yeux bleus',
      description:
        'Les glaciers s’en vont, et il reste dans le Rila sept lacs rangés comme des marches. Leurs noms disent tout : la Larme est le plus transparent, l’Œil le plus profond, et le Rein ressemble bien à un rein.',
      keyFacts: [
        'Le lac le plus haut est à 2 535 m',
        'L’Œil a plus de trente-sept mètres de profondeur',
        'Le plus étendu est le Jumeau',
        'En août, on danse la paneurythmie près des lacs',
      ],
      interactiveIdeas: ['Panorama des sept lacs'],
    },
    {
      subtitle: 'L’arche de marbre des Rhodopes',
      description:
        'Il y avait ici une grotte. Le plafond tombe, la rivière emporte les débris, et il reste deux ponts de marbre sous lesquels tiendrait un immeuble de plusieurs étages. La tradition parle d’un dragon qui vivait entre eux.',
      keyFacts: [
        'Le grand pont a environ 45 m de haut',
        'Ils sont à environ 1 450 m d’altitude',
        'La rivière coule toujours sous la voûte de pierre',
        'Les rochers font partie du massif de marbre des Rhodopes',
      ],
      interactiveIdeas: ['AR : la grotte avant de s’effondrer'],
    },
    {
      title: 'Grotte de Devetachka',
      subtitle: 'Une cathédrale avec des fenêtres sur le ciel',
      description:
        'Tu entres et tu chuchotes sans que personne te l’ait demandé. Au-dessus de ta tête, il y a sept ouvertures par où la lumière tombe en faisceaux sur le sol, et là-haut, dans le noir, dorment des milliers de chauves-souris.',
      keyFacts: [
        'L’entrée a environ 35 m de large et 30 m de haut',
        'Des gens vivaient ici dès l’âge de pierre',
        'En juin et juillet, la grotte se repose à cause des petits des chauves-souris',
        'Une scène d’« Expendables 2 » a été tournée ici',
      ],
      interactiveIdeas: ['La lumière de la grotte au fil du jour'],
    },
    {
      title: 'Les Pierres plantées',
      subtitle: 'La forêt de pierre de Varna',
      description:
        'Elles se tiennent dans le sable comme les colonnes d’un temple que personne n’a bâti. Les savants discutent depuis longtemps de leur origine, et les enfants règlent la question plus vite : des géants. Le soir, leurs ombres sont deux fois plus longues que les pierres.',
      keyFacts: [
        'Les colonnes ont environ cinquante millions d’années',
        'Les plus hautes atteignent plusieurs mètres',
        'La plupart sont creuses et pleines de sable',
        'Ici poussent des herbes habituées au sable et à la sécheresse',
      ],
      interactiveIdeas: ['Construis-toi un temple de colonnes de pierre'],
    },
    {
      subtitle: '2 914 m — Pirine',
      description:
        'Le Vihren est en marbre, et c’est pourquoi il brille même quand la neige est partie. Du refuge Vihren, on marche environ trois heures, et là-haut le Pirin ressemble à une vague arrêtée juste avant de se briser.',
      keyFacts: [
        'Le deuxième sommet de Bulgarie',
        'Le troisième sommet de la péninsule balkanique',
        'Dans le parc national pousse le pin centenaire de Baïkouchev',
        'Sur les rochers, on rencontre des edelweiss et des chamois',
      ],
      interactiveIdeas: ['Modèle 3D du sommet de marbre'],
    },
    {
      title: 'Les Pyramides de Stob',
      subtitle: 'Une noce de pierre au-dessus de Stob',
      description:
        'La pluie dessine ces pyramides et les corrige chaque printemps. La légende parle d’une noce : le témoin embrassa la mariée, et de honte tous se pétrifièrent, invités, musiciens et chevaux.',
      keyFacts: [
        'Les « chapeaux » de pierre protègent de la pluie l’argile en dessous',
        'Leur couleur va du jaune au rouge',
        'Le sentier part de la lisière du village',
        'Les couleurs sont les plus vives quand le soleil est bas',
      ],
      interactiveIdeas: ['Reconnais les invités à leur silhouette'],
    },
    {
      description:
        'Il y a des milliers d’années, quelqu’un a dessiné sur cette paroi des femmes qui dansent, des chasseurs et des soleils, avec du guano de chauve-souris en guise de peinture. Les dessins se lisent encore comme une bande dessinée à laquelle il ne manque que la dernière page.',
      keyFacts: [
        'Il y a plus de sept cents dessins',
        'Parmi eux, une sorte de calendrier solaire',
        'La grotte est longue d’environ deux kilomètres et demi',
        'Du vin mûrit dans une des galeries',
      ],
      interactiveIdeas: ['Déchiffre le calendrier solaire'],
    },
    {
      subtitle: 'Soixante-dix mètres au-dessus de la mer',
      description:
        'La steppe finit soudain. Sous tes pieds, des rochers rouges et la mer, et à leur base passent parfois des dauphins. Au printemps et en automne, des milliers d’oiseaux volent par ici, pour qui le cap est un panneau de route.',
      keyFacts: [
        'La réserve protège la terre et le fond marin',
        'Le cormoran huppé niche sur les rochers',
        'Les pivoines fleurissent en mai',
        'La baie de Bolata et sa plage de sable sont tout près',
      ],
      interactiveIdeas: ['Écoute la mer sous le cap'],
    },
    {
      subtitle: 'Un petit canyon près de la frontière',
      description:
        'L’Erma est une rivière toute paisible, jusqu’à ce qu’elle arrive aux rochers. Là, elle se faufile par une fente si étroite que le ciel devient ruban. Le sentier passe par des passerelles et un tunnel au-dessus de l’eau.',
      keyFacts: [
        'Les parois des gorges dépassent cent mètres',
        'Les gorges sont classées site naturel remarquable',
        'La rivière naît en Serbie, passe par Tran et y retourne',
      ],
      interactiveIdeas: ['Passe le tunnel en AR'],
    },
    {
      subtitle: 'Le conte de glace',
      description:
        'La première salle de Ledenika se remplit de glace quand tout fleurit déjà dehors. Viennent ensuite la Salle des concerts et le petit lac où l’on trempe la main en faisant un vœu. Un seul.',
      keyFacts: [
        'La glace est la plus belle à la fin de l’hiver et au début du printemps',
        'La grotte est à environ 830 m d’altitude',
        'La grande salle accueille des centaines d’auditeurs',
      ],
    },
    {
      subtitle: 'La plus ancienne d’Europe',
      description:
        'Ici, des savants découvrent les restes de quelques-uns des premiers hommes de notre espèce à avoir mis le pied en Europe, il y a environ 45 000 ans. Ils portaient des colliers de dents d’ours : eux aussi aimaient donc se parer.',
      keyFacts: [
        'Elle porte le nom de Batcho Kiro, participant à l’Insurrection d’Avril',
        'Les galeries dépassent trois kilomètres',
        'Le monastère est à quelques minutes à pied',
      ],
    },
    {
      subtitle: 'Un labyrinthe souterrain',
      description:
        'Les deux frères Sayou et Seyo se cachent ici de leurs poursuivants et donnent leur nom à la grotte. Ses cinq salles sont si riches en stalactites qu’à un endroit les gens chantent rien que pour entendre la pierre leur répondre.',
      keyFacts: [
        'La grotte est longue d’environ 200 m',
        'On a trouvé dans la grotte des monnaies romaines',
        'Elle est habitée dès l’Antiquité',
      ],
    },
    {
      subtitle: '2 016 m — Stara Planina',
      description:
        'Au Kom commence la plus longue traversée de montagne de Bulgarie : par la crête jusqu’au cap Éminé, dans la mer. Ivan Vazov, alors juge à Berkovitsa, monte ici et raconte ensuite la vue en vers.',
      keyFacts: [
        'La traversée Kom–Éminé dépasse six cents kilomètres',
        'Vazov lui dédie le poème « Au Kom »',
        'Par temps clair, on voit le Rila et la plaine du Danube',
      ],
    },
  ],
};
