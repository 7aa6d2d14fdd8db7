import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description: 'Neuf maisons, écoles et ateliers : les lieux où les Bulgares retrouvent leur voix.',
  outcome: 'Titre « Homme de la Renaissance »',
  stages: [
    {
      subtitle: 'Le poète du moteur et de la foi',
      description:
        'Nikola Vaptsarov naît en 1909 dans cette maison, en plein Bansko. Il devient mécanicien et écrit des vers où les moteurs chantent et où l’homme croit. Huit décennies plus tard, les jeunes les savent encore par cœur.',
      keyFacts: [
        'Le seul recueil publié de son vivant s’appelle « Chansons des moteurs »',
        'Son père, Yonko Vaptsarov, est voïvode',
        'Sa mère, Elena, est institutrice et sa première lectrice',
        'Il est fusillé le 23 juillet 1942',
      ],
      interactiveIdeas: ['Vaptsarov lit « Foi »'],
    },
    {
      subtitle: 'Le patriarche des lettrés bulgares',
      description:
        'Dans cette maison de Bansko naît Néophyte de Rila, un moine qui écrit une grammaire, traduit le Nouveau Testament et apprend aux garçons de Gabrovo à penser en bulgare. Des générations de maîtres d’école passent par ses livres.',
      keyFacts: [
        'Il est né en 1793',
        'À partir de 1835, il enseigne dans la première école mutuelle laïque bulgare',
        'Il publie l’une des premières grammaires bulgares',
        'Il fabrique un globe avec des inscriptions en bulgare',
      ],
      interactiveIdeas: ['Une leçon à l’école mutuelle', 'Fais tourner le globe de Néophyte en 3D'],
    },
    {
      subtitle: 'La Chambre bleue',
      description:
        'Velian Ognev vient à Bansko sculpter l’iconostase de la Sainte-Trinité et reste. La maison où il s’installe, il la couvre de colonnes, de villes et d’oiseaux, si bien que ses murs semblent disparaître.',
      keyFacts: [
        'Le sculpteur vient du pays de Debar',
        'La tradition raconte que la Chambre bleue est un cadeau pour sa femme',
        'Les murs épais et les cachettes protègent des pillages',
        'On l’appelle le père Velian, et la maison, celle de Velian',
      ],
      interactiveIdeas: ['Entre dans la Chambre bleue'],
    },
    {
      title: 'Musée de la sculpture sur bois — Triavna',
      subtitle: 'Les deux soleils des sculpteurs',
      description:
        'Deux sculpteurs de Triavna parient à qui fera le plus beau plafond. Six mois plus tard, deux soleils de bois brillent au-dessus des invités. La victoire va au plus âgé, mais les visiteurs ne sont toujours pas d’accord.',
      keyFacts: [
        'Les plafonds sont dans la maison Daskalov, du début du XIXe siècle',
        'Ils sont l’œuvre de Dimitar Ochanetsa et de son compagnon Ivan Botchoukovetsa',
        'L’école de Triavna donne des générations de sculpteurs et de peintres d’icônes',
        'Le musée a aussi des figures en bois des tsars bulgares',
      ],
      interactiveIdeas: ['Vote pour le soleil du maître ou pour celui du compagnon'],
    },
    {
      title: 'Etar — un musée vivant',
      subtitle: 'Des métiers à la force de l’eau',
      description:
        'Près de Gabrovo, la rivière ne fait pas que murmurer, elle travaille : elle fait tourner meules, foulons et tours. Les artisans font sous tes yeux des clochettes, des couteaux et des cordonnets, et de la boulangerie vient l’odeur du simid.',
      keyFacts: [
        'Le musée en plein air ouvre en 1964',
        'L’idée est de Lazar Donkov',
        'Les machines à eau sont mues par un vrai canal',
        'Les petits coqs en sucre se font sur place',
      ],
      interactiveIdeas: ['Lâche l’eau et fais tourner la roue'],
    },
    {
      title: 'Bojentsi — un village de conte',
      subtitle: 'Réserve architecturale',
      description:
        'À Bojentsi, il n’y a ni rues droites ni choses de trop. Des toits de pierre, des galeries de bois, une fontaine et du silence. Les marchands d’ici vendent de la laine et des peaux jusqu’à Vienne, mais les maisons restent chaleureuses et sages, sans ostentation.',
      keyFacts: [
        'Les toits sont en dalles de pierre',
        'Selon la tradition, le village est fondé par la noble Bojana',
        'L’école et l’église sont élevées avec l’argent des habitants',
        'Les vieilles maisons sont plus d’une centaine',
      ],
      interactiveIdeas: ['Le soir à Bojentsi : les sons de la cour'],
    },
    {
      title: 'Maison-musée d’Ivan Vazov — Sopot',
      subtitle: 'La Biala Tcherkva du roman',
      description:
        'Dans la cour de la maison de Vazov, tu comprends d’où viennent les voix de « Sous le joug ». La boutique, le moulin, le couvent, la côte au-dessus de la ville : tout est à sa place, seuls les noms changent.',
      keyFacts: [
        'Ivan Vazov est né le 9 juillet 1850',
        'Il écrit « Sous le joug » à Odessa',
        'Le roman est traduit dans des dizaines de langues',
        'La maison est brûlée en 1877 et refaite des décennies plus tard',
      ],
      interactiveIdeas: ['Quel personnage es-tu ? Quiz sur « Sous le joug »'],
    },
    {
      description:
        'Ici grandit Aléko Konstantinov, qui donne à la Bulgarie Baï Ganio et la randonnée. Homme de grand humour et de peu de chance, il signe ses chroniques « le Chanceux ».',
      keyFacts: [
        'Le 27 août 1895, il emmène environ trois cents personnes au Tcherni Vrah',
        'Il écrit « À Chicago et retour » après un voyage à l’exposition universelle',
        'Son cœur est gardé au musée',
        'La maison est l’une des plus grandes du vieux Svichtov',
      ],
      interactiveIdeas: ['Pars avec Aléko vers le Tcherni Vrah'],
    },
    {
      title: 'Maison Kordopoulov — Melnik',
      subtitle: 'XVIIIe s.',
      description:
        'Quatre étages, vingt-quatre fenêtres au salon et une cave creusée dans la colline de sable. La maison Kordopoulov a été bâtie pour le vin : il mûrit en bas, on l’achète en haut, et les fenêtres sont en verre vénitien coloré.',
      keyFacts: [
        'Elle est construite en 1754',
        'La cave contient d’énormes tonneaux, dont le plus grand de 12,5 tonnes',
        'Il fait également frais dans les tunnels, hiver comme été',
        'Yané Sandanski a logé lui aussi dans la maison',
      ],
      interactiveIdeas: [
        'Descends à la cave avec une lanterne',
        'Final : le titre « Homme de la Renaissance »',
      ],
    },
  ],
};
