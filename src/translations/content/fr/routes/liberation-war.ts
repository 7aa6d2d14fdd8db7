import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description: 'Cinq étapes entre Pleven et Chipka racontent la guerre qui remet la Bulgarie sur la carte.',
  outcome: 'Titre « Libérateur »',
  stages: [
    {
      title: 'Mausolée Saint-Georges-le-Victorieux',
      subtitle: 'Pleven, 1907',
      description:
        'Le mausolée est au milieu de Pleven et réunit les os de soldats russes et roumains tombés près de la ville. Dedans, il fait sombre, et la lumière tombe droit sur le sarcophage. Autour de la place, la vie va son train ; ici, on parle bas.',
      keyFacts: [
        'Il est élevé avec des dons au début du XXe siècle',
        'L’architecte est Pentcho Koïtchev',
        'Il est dédié à saint Georges le Victorieux',
        'Sa silhouette figure sur les armoiries de la ville',
      ],
      interactiveIdeas: ['AR : la lettre d’un soldat à la maison'],
    },
    {
      title: 'Panorama « L’Épopée de Pleven »',
      subtitle: 'Le troisième assaut',
      description:
        'Tu entres dans une salle ronde et soudain tu es au milieu du champ de bataille. L’horizon est peint, la terre devant toi est vraie, et la frontière entre les deux est introuvable. Voilà la troisième attaque de Pleven, en septembre 1877.',
      keyFacts: [
        'Il est inauguré en décembre 1977, cent ans après la victoire',
        'La toile principale a 115 m de long et 15 m de haut',
        'Treize peintres bulgares et russes y travaillent',
        'Le siège de Pleven dure environ cinq mois',
      ],
      interactiveIdeas: ['Écoute la bataille des quatre côtés'],
    },
    {
      title: 'Musée régional d’histoire — Pleven',
      subtitle: 'Dans la vieille caserne',
      description:
        'Le bâtiment a été construit pour des soldats, et vingt-quatre salles s’y suivent aujourd’hui. Une de leurs histoires est celle d’Osman Pacha, qui sort blessé de la ville assiégée et remet son sabre. Ses vainqueurs le lui rendent.',
      keyFacts: [
        'Pleven tombe le 10 décembre 1877, selon le nouveau calendrier',
        'Le musée est l’un des plus grands du pays',
        'Il garde des mosaïques de la ville romaine d’Ulpia Oescus',
        'Le parc Skobelev, à quelques minutes d’ici, est sur le champ de bataille même',
      ],
      interactiveIdeas: ['Frise du temps : cinq mois de siège'],
    },
    {
      title: 'Église-mémorial de la Nativité',
      subtitle: 'Les coupoles dorées',
      description:
        'Les coupoles brillent au-dessus de la forêt bien avant que tu n’arrives à l’église. Dessous reposent les morts de Chipka, et les cloches ont été fondues avec les douilles ramassées sur le champ de bataille.',
      keyFacts: [
        'Elle est consacrée le 27 septembre 1902',
        'Il y a dix-sept cloches',
        'La plus lourde pèse près de 12 tonnes',
        'Les noms des régiments et des officiers tombés sont sur des plaques de marbre',
      ],
      interactiveIdeas: ['Sonne la grande cloche'],
    },
    {
      title: 'Monument de la Liberté — pic Chipka',
      subtitle: '1 394 m, 1934',
      description:
        'En août 1877, une poignée de volontaires bulgares et de soldats russes tient le col sans eau et presque sans cartouches. À la fin, ils jettent des pierres. Près de neuf cents marches mènent aujourd’hui au sommet, où attend un énorme lion de bronze.',
      keyFacts: [
        'Le monument est construit avec les dons de tout le peuple',
        'Il est inauguré en août 1934',
        'Le lion est long de huit mètres',
        'Vazov dédie aux défenseurs l’ode « Les volontaires de Chipka »',
      ],
      interactiveIdeas: ['AR : les trois jours d’Orlovo Gnezdo', 'Final : le titre « Libérateur »'],
    },
  ],
};
