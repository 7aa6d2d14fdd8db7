import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Quelques semaines du printemps 1876 : de l’assemblée secrète d’Oborichté aux cendres de Perouchtitsa et de Batak.',
  outcome:
    'L’insurrection est écrasée avec cruauté, mais la nouvelle de Batak fait le tour du monde. Journalistes, savants et écrivains se mettent à parler des Bulgares, et un an plus tard la Russie déclare la guerre à l’Empire ottoman. Le 3 mars 1878 est signée à San Stefano la paix qui rétablit l’État bulgare.',
  stages: [
    {
      title: 'Oborishté — l’assemblée secrète',
      subtitle: '14–16 avril 1876',
      description:
        'Plus de soixante délégués se réunissent dans un vallon boisé près de Panaguiourichté. Ils arrivent séparément, par des sentiers secrets, et décident trois jours durant, à ciel ouvert, s’il faut soulever le peuple. La réponse est « oui ».',
      keyFacts: [
        'L’insurrection est fixée au 1er mai 1876',
        'Le pope Grouïo Banski bénit le serment',
        'Parmi les participants se trouve Zahari Stoyanov, le futur chroniqueur de l’insurrection',
        'Beaucoup appellent cette réunion la première assemblée nationale bulgare',
      ],
      interactiveIdeas: ['Scène en AR : le serment d’Oborichté', 'La voix de Zahari Stoyanov'],
    },
    {
      title: 'Koprivchtitsa — le commencement',
      subtitle: '20 avril 1876',
      description:
        'Les gendarmes ottomans viennent arrêter Todor Kablechkov, et l’insurrection éclate avant le jour convenu. D’ici part la « Lettre sanglante » : quelques lignes pour Panaguiourichté qui ne laissent pas le temps d’hésiter.',
      keyFacts: [
        'Todor Kablechkov n’a que 25 ans',
        'La lettre est marquée de sang, d’où son nom',
        'Le Pont du premier coup de feu garde le souvenir de ce tir',
        'Selon le nouveau calendrier, le jour se fête le 2 mai',
      ],
      interactiveIdeas: [
        'La « Lettre sanglante », lue à voix haute',
        'Modèle 3D du Pont du premier coup de feu',
      ],
    },
    {
      title: 'Panaguiourichté — le centre de l’insurrection',
      subtitle: 'IVe district révolutionnaire',
      description:
        'Dès que la lettre arrive de Koprivchtitsa, Gueorgui Benkovski soulève la ville. Pendant dix jours, Panaguiourichté vit comme la capitale d’une Bulgarie libre, avec son gouvernement provisoire et des gardes sur les hauteurs.',
      keyFacts: [
        'Panaguiourichté est le centre du IVe district révolutionnaire',
        'C’est ici que Benkovski réunit la Bande volante',
        'Le 22 avril, le drapeau de l’insurrection est béni',
        'Près de la ville, on découvre en 1949 le trésor d’or de Panaguiourichté',
      ],
      interactiveIdeas: ['Frise du temps : les dix jours de Panaguiourichté'],
    },
    {
      description:
        'Dans cette maison vit Raïna Popgueorguieva, institutrice de vingt ans. On lui commande un drapeau, et elle coud un lion qui foule un croissant, avec les mots « La liberté ou la mort ». Puis elle le porte à cheval à travers la ville, et les gens l’appellent princesse.',
      keyFacts: [
        'Son nom complet est Raïna Popgueorguieva Foutékova',
        'Après l’insurrection, elle passe par la prison et la torture',
        'Plus tard, elle étudie à Moscou pour devenir sage-femme',
        'En 1901, elle fait aussi des copies du drapeau',
      ],
    },
    {
      subtitle: 'La petite ville aux eaux thermales',
      description:
        'À Streltcha, Bulgares et Turcs sont voisins, et en avril 1876 le front passe entre les cours mêmes. Le musée parle de ces jours, et aussi des tumulus thraces autour de la ville.',
      keyFacts: [
        'Des insurgés de Panaguiourichté viennent à leur aide',
        'Après les combats, une grande partie du bourg est en cendres',
        'Près de la ville se trouve le tumulus thrace de Jaba',
        'Streltcha est aujourd’hui connue pour ses roses et ses sources chaudes',
      ],
    },
    {
      title: 'Klissoura — la ville brûlée',
      subtitle: 'L’un des centres de l’insurrection',
      description:
        'Les habitants de Klissoura creusent des tranchées sur la colline de Zli Dol et y hissent des canons taillés dans du cerisier. Le 26 avril, la ville brûle déjà. Ivan Vazov fait de ces jours quelques-unes des pages les plus fortes de « Sous le joug ».',
      keyFacts: [
        '',
        'Les canons sont en cerisier, serrés de cercles de fer',
        'Le Borimetchka de « Sous le joug » a un vrai modèle, de Klissoura',
        'La ville est rebâtie par les survivants après la Libération',
      ],
    },
    {
      title: 'Bratsigovo — la résistance',
      subtitle: 'Des bâtisseurs sur la barricade',
      description:
        'Les bâtisseurs de Bratsigovo élèvent ponts, églises et maisons dans tout le pays. En avril 1876, ils fortifient leur propre ville et la défendent plus d’une semaine.',
      keyFacts: [
        'À leur tête se trouve Vassil Petlechkov',
        'Sous la torture, il prend tout sur lui et ne livre personne',
        'Les ancêtres de beaucoup de ces bâtisseurs viennent du pays de Kostour',
        'L’école de construction de Bratsigovo laisse sa trace dans tout le pays',
      ],
    },
    {
      title: 'Perouchtitsa — la dernière résistance',
      subtitle: 'Le combat pour l’église',
      description:
        'Les habitants de Perouchtitsa s’enferment dans l’église de l’Archange-Michel et repoussent assaut après assaut. Quand les canons percent les murs, Kotcho Tchestimenski choisit de mourir avec sa famille plutôt que de se rendre.',
      keyFacts: [
        'Les défenseurs sont menés par l’instituteur Petar Bonev',
        'L’église se dresse encore avec les blessures du siège',
        'Vazov dédie à Perouchtitsa l’ode « Kotcho »',
        'Près de la ville se trouve aussi l’Église rouge, de l’Antiquité tardive',
      ],
      interactiveIdeas: ['Un récit depuis les murs de l’église', 'Modèle 3D de l’église assiégée'],
    },
    {
      title: 'Batak — la tragédie',
      subtitle: 'Le nom qui bouleverse l’Europe',
      description:
        'Le musée est silencieux, et il doit l’être. Voici les noms, les objets et les souvenirs d’un village de montagne presque effacé en quelques jours. Les reportages sur Batak font parler l’Europe des Bulgares.',
      keyFacts: [
        'L’Américain Januarius MacGahan décrit ce qu’il a vu dans le « Daily News »',
        'Les morts se comptent par milliers, dont beaucoup de femmes et d’enfants',
        'Le voïvode des insurgés de Batak est Petar Goranov',
        'Batak est rebâtie par les survivants',
      ],
      interactiveIdeas: ['Frise du temps : la nouvelle de Batak fait le tour du monde'],
    },
    {
      title: 'Église Sveta Nédélia',
      subtitle: 'Le dernier refuge',
      description:
        'Les habitants de Batak bâtissent leur église en 1813 en 75 jours seulement. En mai 1876, des centaines de personnes y cherchent le salut. C’est aujourd’hui un musée et un ossuaire, où l’on entre en silence.',
      keyFacts: [
        'Les assiégés creusent le sol à mains nues pour atteindre l’eau',
        'Les murs portent encore des traces de balles',
        'Dans l’ossuaire reposent les morts de Batak',
        'En 2011, les martyrs de Batak sont proclamés saints',
      ],
    },
    {
      subtitle: 'Un soutien aux insurgés',
      description:
        'La ville de Péchtera est entre Batak et Bratsigovo, et ses conjurés aident les voisins soulevés. L’étape d’aujourd’hui est la grotte Snejanka, près de la ville : petite, blanche et découverte seulement en 1961.',
      keyFacts: [
        '',
        'Le nom vient d’une concrétion blanche qui ressemble à Blanche-Neige',
        'Le parcours souterrain est long d’environ 145 m',
        'Il y fait frais même en été',
      ],
    },
    {
      subtitle: 'Le bout du chemin de fer',
      description:
        'En 1876, les rails de Constantinople finissent à Belovo. Quand la Bande volante arrive jusqu’ici, des Dalmates venus construire le chemin de fer se joignent à elle. Au-dessus de la ville attendent les murs d’une basilique paléochrétienne.',
      keyFacts: [
        'Parmi les Dalmates se trouvent Stefo et Ivan Choutitch',
        'La basilique a été construite il y a environ quinze siècles',
        'Ses arcs de brique tiennent encore, même si le toit a disparu depuis longtemps',
      ],
    },
    {
      subtitle: 'Le défilé de la Porte de Trajan',
      description:
        'Qui tient ce défilé tient la route entre Sofia et Plovdiv. Les Romains le savent, Samuel le sait, qui y bat l’empereur Basile II en 986, et les insurgés de 1876 le savent aussi.',
      keyFacts: [
        'La forteresse de Sténos garde le défilé dès l’Antiquité tardive',
        'La bataille de Samuel a lieu le 17 août 986',
        'Le nom du défilé rappelle l’empereur Trajan',
      ],
    },
    {
      subtitle: 'Le dernier chemin de Benkovski',
      description:
        'Après la défaite, Benkovski cherche un passage vers le nord par la montagne de Teteven. Le 12 mai (le 24 mai de notre calendrier), près de Ribaritsa, il tombe dans une embuscade et meurt. Le musée de Teteven parle de la ville et de ses années rebelles.',
      keyFacts: [
        'Le lieu de l’embuscade s’appelle Kostina',
        'Benkovski a à peine trente-deux ans',
        'Zahari Stoyanov survit et décrit tout dans ses « Notes »',
        'Le berger qui les livre reste dans les mémoires sous le nom de père Valio',
      ],
    },
    {
      title: 'Lovetch — le centre révolutionnaire',
      subtitle: 'Ici Levski tisse son réseau',
      description:
        'Les racines de l’insurrection sont plus vieilles que 1876. Dès le début de la décennie, Levski fait de Lovetch le cœur de son organisation secrète. Les villes qu’il parcourt à partir d’ici donneront ensuite les hommes d’avril 1876.',
      keyFacts: [
        'Le musée Vassil Levski est dans le quartier Varocha',
        'On y garde des armes de l’Apôtre',
        'Le comité de Lovetch dirige les autres comités du pays',
        'Les vieux pavés au pied de la forteresse mènent au musée',
      ],
    },
  ],
};
