import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description: 'Onze étapes sur les pas de Vassil Levski : du berceau de Karlovo à l’auberge de Kakrina.',
  outcome:
    'Le 18 février 1873, Levski est pendu près de Sofia. Sa tombe reste inconnue, mais le réseau des comités survit et, trois ans plus tard, donne des hommes à l’Insurrection d’Avril. Botev et Vazov le mettent en vers, et les Bulgares l’appellent encore simplement l’Apôtre.',
  stages: [
    {
      title: 'La naissance de l’Apôtre',
      subtitle: '18 juillet 1837',
      description:
        'Vassil Ivanov Kountchev naît dans cette maison de Karlovo. Son père, teinturier, meurt tôt, et tout repose sur sa mère, Guina. Le garçon chante bien, apprend bien, et ses proches rêvent d’en faire un prêtre. Il devient diacre, en effet, mais choisit ensuite un autre service.',
      keyFacts: [
        'En 1858, il devient moine sous le nom d’Ignace',
        'Le surnom de Levski lui vient de son bond de lion à la Légion',
        'Une mèche de ses cheveux est gardée dans la chapelle près de la maison',
        'Sa mère, Guina Kountcheva, élève cinq enfants',
      ],
      interactiveIdeas: ['Une promenade dans la cour en 1837', 'Un récit avec la voix de grand-mère Guina'],
    },
    {
      title: 'Sopot et le chemin au pied du Balkan',
      subtitle: 'Le moine du monastère du Saint-Sauveur',
      description:
        'Au monastère au-dessus de Sopot, Levski devient moine, et dans le couvent de nonnes, en bas dans la ville, il trouve plus tard une cachette. Le petit Ivan Vazov grandit à quelques rues de là. Des années après, c’est lui qui peindra avec des mots l’Apôtre tel que tous s’en souviennent.',
      keyFacts: [
        'La cachette du couvent se visite encore aujourd’hui',
        'Vazov dédie à l’Apôtre l’ode « Levski »',
        'Karlovo et Sopot sont à quelques kilomètres l’une de l’autre',
        'La maison de Vazov brûle en 1877 et est reconstruite',
      ],
    },
    {
      title: 'Lovetch — la capitale de la révolution',
      subtitle: 'La ville des lettres secrètes',
      description:
        'Lovetch est le cœur de l’État secret que Levski construit à partir de 1869. D’ici partent des lettres chiffrées, des reçus et des sceaux, et le comité de la ville dirige tous les autres. L’Apôtre entre et sort déguisé, parfois sous le nez des gendarmes mêmes qui le cherchent.',
      keyFacts: [
        'Levski loge souvent chez Nikola Sirkov',
        'Vélitchka Hachnova le cache et porte des lettres',
        'On garde au musée des armes de l’Apôtre',
        'Les statuts de l’organisation sont écrits par Levski lui-même',
      ],
      interactiveIdeas: ['Déchiffre une lettre de Levski', 'Modèle 3D du sceau du comité'],
    },
    {
      title: 'Le monastère de Troyan — une cachette',
      subtitle: 'La porte dans le placard',
      description:
        'Au monastère de Troyan, les révolutionnaires portent l’habit. L’higoumène Macaire est à la tête d’un comité secret composé de moines, et dans une des cellules il y a un placard à double fond. Si les poursuivants frappent à la porte, l’Apôtre disparaît entre deux murs.',
      keyFacts: [
        'On ne connaît pas d’autre comité composé seulement de moines',
        'La cellule avec la cachette est ouverte aux visiteurs',
        'L’église a été peinte par Zahari Zograf',
        'Le monastère garde l’icône miraculeuse de la Vierge aux trois mains',
      ],
      interactiveIdeas: ['AR : ouvre le placard secret'],
    },
    {
      title: 'Teteven — un réseau révolutionnaire',
      subtitle: 'Le vol d’Arabakonak',
      description:
        'Le comité de Teteven est parmi les plus actifs de la montagne. En septembre 1872, Dimitar Obchti, sans écouter Levski, attaque le trésor au col d’Arabakonak, et des hommes de Teteven sont avec lui. Les arrestations commencent, et tout le réseau est en danger.',
      keyFacts: [
        'L’attaque a lieu le 22 septembre 1872',
        'Beaucoup de condamnés sont exilés à Diyarbakir',
        'Levski est contre le vol, car il voit ce qui va suivre',
        'La ville est dans la vallée du Beli Vit',
      ],
    },
    {
      title: 'Pleven — le bastion du Nord',
      subtitle: 'Le comité de 1869',
      description:
        'À sa deuxième tournée dans le pays, Levski fonde à Pleven l’un des premiers comités secrets. On se retrouve dans des boutiques et des auberges, et lui-même est tantôt marchand, tantôt moine, tantôt mendiant. Le musée d’histoire range tout ce récit dans les salles d’une ancienne caserne.',
      keyFacts: [
        'Anastas Hinov est parmi les premiers initiés de Pleven',
        'Levski voyage sous des noms et avec des papiers d’emprunt',
        'Huit ans plus tard, toute une guerre se décide à Pleven',
      ],
    },
    {
      title: 'Vratsa — le front de l’Ouest',
      subtitle: 'Vers l’ouest, vers le Danube',
      description:
        'Par Vratsa, Levski tend les fils de l’organisation vers l’ouest. Le comité survit à son fondateur : en mai 1876, ce sont les gens de Vratsa qui attendent la troupe de Hristo Botev. Le musée réunit les deux hommes sous un toit, et dans les salles voisines brille l’argent de Rogozen.',
      keyFacts: [
        'Le trésor de Rogozen compte 165 vases d’argent',
        'Botev tombe dans la montagne au-dessus de la ville',
        'Le musée a aussi la couronne d’or du tumulus de Moguilanska',
        'La montagne de Vratsa s’élève juste au-dessus des rues',
      ],
    },
    {
      title: 'Véliko Tarnovo — la capitale spirituelle',
      subtitle: 'La ville qu’il n’atteint pas',
      description:
        'À la fin de décembre 1872, Levski part de Lovetch pour Tarnovo, mais le voyage finit à Kakrina. L’ancienne capitale ne le voit qu’ensuite, enchaîné et sous escorte. Ici vit aussi l’un de ses hommes les plus fidèles, Hristo Ivanov le Grand, qui écrira plus tard ses souvenirs.',
      keyFacts: [
        'On ne le reconnaît qu’à Tarnovo',
        'De là, on l’emmène à Sofia pour le juger',
        'La ville est la capitale du Second Empire bulgare',
        'En 1879, la Constitution de Tarnovo est adoptée ici',
      ],
    },
    {
      title: 'Plovdiv — le centre du Sud',
      subtitle: 'L’homme dans la foule',
      description:
        'Plovdiv est grande et bruyante, pleine de marchands, et personne ne se retourne sur un voyageur de plus. C’est justement là-dessus que compte Levski : le marché le cache mieux que la forêt. D’ici, les comités gagnent les villages de Thrace. Le musée garde aussi la grande date suivante de la ville : l’Unification de 1885.',
      keyFacts: [
        'L’Unification est proclamée le 6 septembre 1885',
        'Levski parcourt la Thrace à maintes reprises entre 1868 et 1872',
        'Le bâtiment a été construit pour l’Assemblée régionale de la Roumélie orientale',
        'Plovdiv est l’une des plus anciennes villes vivantes d’Europe',
      ],
    },
    {
      title: 'Koprivchtitsa — l’esprit de révolte',
      subtitle: 'Des amis, des disputes et de la poudre',
      description:
        'Lioubène Karavelov, avec qui Levski partage ses plus grands espoirs et ses disputes les plus dures, est de Koprivchtitsa. L’Apôtre vient ici et réunit les premiers conjurés. Plus tard, l’œuvre passe à Todor Kablechkov : c’est dans sa maison que tu entres maintenant. La graine attend jusqu’au 20 avril 1876.',
      keyFacts: [
        'Karavelov est à la tête du comité révolutionnaire de Bucarest',
        'Gueorgui Benkovski est lui aussi né à Koprivchtitsa',
        'La ville conserve des centaines de bâtiments de la Renaissance nationale',
        'Ici retentit le premier coup de fusil de l’Insurrection d’Avril',
      ],
      interactiveIdeas: ['La dispute entre Levski et Karavelov : de quel côté es-tu ?'],
    },
    {
      title: 'L’auberge de Kakrina — la capture',
      subtitle: '27 décembre 1872',
      description:
        'Le soir du 26 décembre, Levski s’arrête à l’auberge de Hristo Tsonev. Au matin, la cour est cernée. Il se jette par-dessus la haie, s’accroche et est blessé, et l’escorte ne sait pas encore qui elle a pris. La petite bâtisse est aujourd’hui un musée où les gens baissent la voix malgré eux.',
      keyFacts: [
        'L’aubergiste Hristo Tsonev est surnommé le Latin',
        'Nikola Tsviatkov voyage aussi avec Levski',
        'L’auberge est à une vingtaine de minutes en voiture de Lovetch',
        'L’Apôtre est pendu à Sofia en février 1873',
      ],
      interactiveIdeas: ['Récit en direct : la dernière nuit à l’auberge'],
    },
  ],
};
