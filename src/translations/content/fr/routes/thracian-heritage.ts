import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Des tombeaux, des sanctuaires et des villes de pierre de plus de deux millénaires. Les Thraces ne laissent pas de livres : ce sont la pierre et l’or qui parlent.',
  outcome: 'Débloque des artéfacts thraces',
  stages: [
    {
      title: 'Le tombeau de Kazanlak',
      subtitle: 'Peintures de la fin du IVe s. av. J.-C.',
      description:
        'Dans une petite salle ronde, un homme et une femme se tiennent la main à un banquet d’adieu, et des chars volent au-dessus d’eux. Les couleurs ont vingt-trois siècles. L’original est étroitement gardé, et les visiteurs entrent dans une copie exacte.',
      keyFacts: [
        'Des soldats le découvrent par hasard en 1944',
        'Il est sur la liste de l’UNESCO depuis 1979',
        'La salle ronde a un peu plus de trois mètres de haut',
        'Dans la vallée de Kazanlak, il y a plus de mille tumulus thraces',
      ],
      interactiveIdeas: ['Regarde la coupole en 3D', 'Écoute le galop des chars'],
    },
    {
      title: 'Perperikon — la ville des dieux',
      subtitle: 'La ville taillée dans le rocher',
      description:
        'À Perperikon, le rocher est à la fois mur, escalier et trône. Beaucoup cherchent ici le célèbre sanctuaire de Dionysos, où les prêtres jetaient du vin sur le feu et lisaient l’avenir à la hauteur de la flamme.',
      keyFacts: [
        'Selon les auteurs antiques, Alexandre le Grand y reçoit lui aussi une prophétie',
        'Parmi les trouvailles, des autels et des citernes de pierre',
        'Les fouilles sont liées au nom du professeur Nikolaï Ovtcharov',
        'Plus tard, il y a au même endroit une église et une forteresse',
      ],
      interactiveIdeas: ['Jette du vin dans le feu et lis le signe'],
    },
    {
      title: 'Tatoul — le temple d’Orphée',
      subtitle: 'Un tombeau à ciel ouvert',
      description:
        'Au sommet du rocher est taillé un sarcophage tourné vers le soleil levant. On dit qu’Orphée y repose. Il n’y a pas de preuve, mais si tu te tiens près de la pierre tôt le matin, tu comprends pourquoi la légende a choisi justement ce lieu.',
      keyFacts: [
        'Le sanctuaire est près du village de Tatoul',
        'Le rocher porte des marches, des niches et des rigoles',
        'À l’époque hellénistique, de solides murs l’entourent',
        'Les plus vieilles trouvailles remontent à l’âge du bronze',
      ],
      interactiveIdeas: ['La chanson d’Orphée au lever du soleil'],
    },
    {
      title: 'Belintach — la carte des étoiles',
      subtitle: 'Des signes sur un plateau de pierre',
      description:
        'Belintach est un rocher plat au-dessus du gouffre, semé de trous, de rigoles et de cercles. Certains y voient une carte des étoiles, d’autres des creux pour des liquides d’offrande. Personne n’a trouvé la clé, chaque visiteur a donc droit à sa propre hypothèse.',
      keyFacts: [
        'Le plateau est long d’environ trois cents mètres',
        'Il est à plus de 1 200 m d’altitude',
        'On le relie au dieu thrace Sabazios',
        'On monte par un sentier forestier et une échelle de métal',
      ],
      interactiveIdeas: ['AR : les trous et les étoiles au-dessus'],
    },
    {
      title: 'Le tombeau thrace de Streltcha',
      subtitle: 'Ve–IVe s. av. J.-C.',
      description:
        'Au temps où l’on enterre un souverain thrace près de Streltcha, des navires grecs vont et viennent déjà sur la mer. C’est pourquoi la piste te mène à Varna, aux trouvailles thraces et au plus ancien trésor d’or du monde.',
      keyFacts: [
        'L’or de la nécropole de Varna a plus de six mille ans',
        'La nécropole est découverte par hasard en 1972',
        'Le tumulus thrace de Streltcha s’appelle Jaba, « Grenouille »',
        'Le musée est dans un ancien lycée de jeunes filles',
      ],
      interactiveIdeas: ['L’or de Varna en 3D'],
    },
    {
      subtitle: 'IIe s. — La Thrace romaine',
      description:
        'Les gradins de marbre regardent les Rhodopes, et depuis presque dix-neuf siècles personne n’a inventé de meilleur décor. On y chante aujourd’hui des opéras, et sur les sièges se lisent encore les noms des quartiers de la ville.',
      keyFacts: [
        'Le théâtre accueille plusieurs milliers de spectateurs',
        'Il est découvert sous des remblais au siècle dernier',
        'Les inscriptions montrent qui s’asseyait où',
      ],
    },
    {
      subtitle: 'IVe–VIe s.',
      description:
        'Au milieu de la ville d’aujourd’hui se trouvent les mosaïques d’une église épiscopale du temps où le christianisme vient de paraître au grand jour. Les anciens dieux ne sont pas encore oubliés, et sur le sol se promènent déjà des oiseaux en petites pierres de couleur.',
      keyFacts: [
        'Les mosaïques portent des figures géométriques, des oiseaux et des plantes',
        'On identifie la ville antique à Parthicopolis',
      ],
    },
    {
      subtitle: 'Trouvailles thraces',
      description:
        'Le musée montre qui vivait au bord de la Strouma avant nous : des Thraces, des Grecs, des Romains. Les stèles sont les plus proches : des familles sculptées côte à côte, avec leurs noms, pour que tu les salues.',
      keyFacts: [
        'Parmi les objets, des plaques votives du Cavalier thrace',
        'Une partie des mosaïques se voit là où elles ont été découvertes',
      ],
    },
    {
      title: 'Tombeau antique à coupole — Pomorié',
      subtitle: 'IIe–IIIe s.',
      description:
        'Dehors, c’est un simple tumulus, mais dedans un long couloir débouche sur une salle ronde avec une colonne comme un énorme champignon de pierre. La colonne est creuse, la voûte se replie en elle, et il n’y a pas d’autre tombeau pareil dans les Balkans.',
      keyFacts: [
        'Le couloir est long d’environ vingt-deux mètres',
        'La salle a des niches pour les urnes',
        'Il est bâti en pierre et en brique à la manière romaine',
      ],
    },
  ],
};
