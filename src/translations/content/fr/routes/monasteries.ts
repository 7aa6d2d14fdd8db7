import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Neuf lieux sacrés, avec des murs peints, des icônes miraculeuses et des cours où le temps va plus lentement.',
  outcome: 'Titre « Pèlerin »',
  stages: [
    {
      title: 'Monastère de Rila',
      subtitle: 'Le sanctuaire de Jean de Rila',
      description:
        'L’ermite Jean de Rila fuit la gloire, et elle le suit. Près de sa cellule dans le rocher naît un monastère qui, pendant des siècles, nourrit les Bulgares de livres, d’icônes et de foi. Ses reliques sont dans l’église principale.',
      keyFacts: [
        'Fondé au Xe siècle',
        'La tour de Hrélio, de 1335, est le plus vieux bâtiment de la cour',
        'Après l’incendie de 1833, toute la Bulgarie aide à le relever',
        'La Croix de Raphaël porte des centaines de figurines sculptées dans le bois',
      ],
      interactiveIdeas: ['AR : la cour avant et après l’incendie', 'La Croix de Raphaël en 3D'],
    },
    {
      subtitle: 'XIe s.',
      description:
        'Grégoire Pakourianos, général au service de Byzance, fonde le monastère en 1083 pour des moines géorgiens. Les inscriptions géorgiennes partagent encore les murs avec les grecques et les bulgares.',
      keyFacts: [
        'L’icône de la Vierge a un revêtement d’argent du XIVe siècle',
        'Zahari Zograf se peint lui-même parmi les fresques',
        'L’ossuaire garde des peintures des premiers siècles du monastère',
        'Le réfectoire est entièrement peint au XVIIe siècle',
      ],
      interactiveIdeas: ['Trouve l’autoportrait de Zahari Zograf'],
    },
    {
      subtitle: 'Le troisième de Bulgarie par la taille',
      description:
        'Au-dessus du Tcherni Ossam, Zahari Zograf peint l’église dedans et dehors. Sur le mur extérieur, le diable tire les pécheurs par la manche, et ils ressemblent étrangement aux riches de l’époque.',
      keyFacts: [
        'L’église principale date de 1835',
        'Le monastère garde l’icône miraculeuse de la Vierge aux trois mains',
        'Vassil Levski se cachait dans une des cellules',
      ],
      interactiveIdeas: ['Quel pécheur va où ? Quiz sur la fresque'],
    },
    {
      subtitle: 'Un nid d’aigle au-dessus de Glojené',
      description:
        'Les murs blancs se tiennent au bord d’un rocher et, de la route, paraissent inaccessibles. La tradition parle du prince de Kiev Gueorgui Gloj, qui apporte une icône de saint Georges, et c’est l’icône qui choisit elle-même ce lieu.',
      keyFacts: [
        'On suppose que le monastère date du XIIIe siècle',
        'Un séisme fait tomber la vieille église en 1913',
        'Vassil Levski trouve ici une cachette',
        'De la terrasse, on voit la vallée du Vit et le Balkan',
      ],
      interactiveIdeas: ['Panorama depuis la terrasse du monastère'],
    },
    {
      description:
        'Du monastère au bord de la Strouma a survécu une petite église cubique et, dedans, l’une des merveilles de la peinture bulgare. Les artistes du XIVe siècle peignent les visages sans les embellir, presque durement, comme s’ils connaissaient les gens du marché.',
      keyFacts: [
        'L’église est dédiée à saint Jean le Théologien',
        'Sur le mur est peint le despote Deyan avec sa famille',
        'Sur la fresque, on voit forger les clous de la Crucifixion',
        'Le monastère est aujourd’hui un musée',
      ],
      interactiveIdeas: ['Regarde la fresque à la loupe'],
    },
    {
      subtitle: 'XIIe s.',
      description:
        'Les rochers autour du monastère sont si proches que l’écho répond à la simandre. En avril 1876, la troupe du pope Hariton et de Batcho Kiro s’enferme ici et tient neuf jours contre un ennemi bien plus fort.',
      keyFacts: [
        'La tradition attribue sa fondation à Assen et Pierre',
        'Le monastère a été détruit et relevé plus d’une fois',
        'Un monument dans la cour honore les morts de la troupe',
        'La grotte de Batcho Kiro est à quelques minutes à pied',
      ],
      interactiveIdeas: ['Frise du temps : les neuf jours'],
    },
    {
      title: 'Monastère de Rojen',
      description:
        'Derrière les pyramides de sable de Melnik se cachent une cour avec une treille vieille comme les contes et une église aux vitraux colorés. Les débuts du monastère se perdent vers la fin du XIIe siècle, et ses peintures ont été faites au long de plusieurs siècles.',
      keyFacts: [
        'Il est dédié à la Nativité de la Vierge',
        'L’icône de la Vierge est vénérée comme miraculeuse',
        'La tombe de Yané Sandanski est tout près',
        'L’iconostase sculptée est l’une des plus fines de Bulgarie',
      ],
      interactiveIdeas: ['La lumière à travers les vitraux : vois-la en AR'],
    },
    {
      title: 'Monastère de la Transfiguration',
      subtitle: 'Saint-Jean-Baptiste de Kardjali',
      description:
        'Cette étape te mène à Kardjali, au monastère Saint-Jean-Baptiste. Sous la nouvelle église se trouvent les fondations d’un siège épiscopal du Moyen Âge. En fouillant, les archéologues trouvent la tombe d’un ecclésiastique aux vêtements brodés d’or.',
      keyFacts: [
        'Le monastère existe du IXe au XIVe siècle',
        'Ici se trouvait le siège de l’évêque d’Achridos',
        'L’église a été refaite sur les vieilles fondations',
      ],
      interactiveIdeas: ['3D : l’église au fil des siècles'],
    },
    {
      title: 'Église de la Sainte-Trinité — Bansko',
      subtitle: 'XVIIIe s.',
      description:
        'Au XVIIIe siècle, les gens de Bansko partent en caravanes à travers l’Europe et s’enrichissent. En 1835, ils élèvent une église que même les grandes villes n’ont pas. Leurs artistes apprennent le métier au loin, et Bansko a ensuite sa propre école de peinture.',
      keyFacts: [
        'L’église est bâtie avec les dons et le travail des habitants',
        'La tour de l’horloge a 30 m de haut',
        'L’iconostase est l’œuvre de maître Velian Ognev',
        'Elle est longtemps la plus grande église des terres bulgares',
      ],
      interactiveIdeas: ['Monte au clocher en AR', 'Final : le titre « Pèlerin »'],
    },
  ],
};
