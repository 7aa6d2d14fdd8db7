import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Des bâtisseurs du pays de Kostour s’installent à Bratsigovo au XVIIIe siècle et construisent églises, ponts et maisons dans toute la Thrace. Le musée garde leurs outils et des mots du parler secret auquel ils se reconnaissaient sur les chantiers. L’autre moitié du récit date d’avril 1876, quand Bratsigovo tient plus d’une semaine sous la conduite de Vassil Petlechkov. Il prend toute la faute sur lui pour sauver les autres.',
    admission: '4 leva (2 €) / 2 leva (1 €) réduit / visite guidée 10 leva (5 €)',
  },
  content: {
    heroSubtitle: 'Des bâtisseurs à la langue secrète',
    fullDescription:
      'Les bâtisseurs de Bratsigovo pouvaient construire un pont, un clocher et une maison sans hausser le ton, car ils parlaient une langue que personne d’autre ne comprenait. Le musée garde des scies, des planches à dessin et des mots de ce parler. Puis le récit passe à avril 1876, quand les mêmes mains fortifient leur propre ville. Il se trouve que les bâtisseurs savent aussi quand ne pas céder.',
    history: [
      {
        title: 'Les arrivants du pays de Kostour',
        year: 'XVIIIe siècle',
        text: 'Des maçons et des charpentiers arrivent de l’actuelle Grèce du Nord avec leurs familles, leurs marteaux et leurs chansons. La pierre et l’eau leur plaisent. Ils restent, et bientôt, en Thrace, on n’élève plus un bâtiment sérieux sans quelqu’un de Bratsigovo.',
      },
      {
        title: 'Comment on chuchote sur un chantier',
        year: 'XIXe siècle',
        text: 'Les bâtisseurs donnent au pain, à l’argent et au patron des noms inventés. Ils peuvent ainsi fixer le prix pendant que le client est entre eux et hoche la tête.',
      },
      {
        title: 'Une ville avec des barricades',
        year: 'Avril–mai 1876',
        text: 'Bratsigovo se soulève et tient plus d’une semaine. Les fortifications sont faites par des gens qui s’y connaissent en murs. Les attaques sont repoussées, jusqu’à ce qu’arrive l’armée régulière.',
      },
      {
        title: 'L’homme qui prit la faute sur lui',
        year: 'Mai 1876',
        text: 'Vassil Petlechkov est torturé pour qu’il livre les conjurés. Il dit qu’il n’y a pas d’autre coupable. Il meurt de ses blessures, et des centaines de gens restent en vie grâce à ce mensonge.',
      },
      {
        title: 'Des marteaux accrochés au mur',
        year: 'Aujourd’hui',
        text: 'Les outils sont polis par l’usage, et sur les manches on voit la place du pouce. Dehors, il reste des maisons aux larges avant-toits, bâties par les mêmes mains. Regarde les angles : ils sont droits, même sans laser.',
      },
    ],
    relatedPeople: [
      {
        name: 'Vassil Petlechkov',
        role: 'Chef de l’insurrection (1845–1876)',
        connection: 'Il dirige la défense de Bratsigovo et prend toute la faute sur lui.',
      },
    ],
    nearbySites: [
      {
        name: 'Les outils des bâtisseurs',
        distance: '0 m',
        description: 'Des scies, des rabots et des manches polis',
      },
      {
        name: 'L’église Saint-Jean-Baptiste',
        distance: '200 m',
        description: 'Du travail solide pour leur propre ville',
      },
    ],
    nearbyAttractions: [
      { distance: '7 km', description: 'Une forteresse qui porte le nom d’une colombe' },
      { distance: '10 km', description: 'Une grotte blanche dont l’habitante sort d’un conte' },
      { distance: '20 km', description: 'Une ville qui, elle aussi, se bat jusqu’au bout' },
    ],
    restaurants: [
      { name: 'Auberge « Fil à plomb et bouillon »', description: 'Une soupe montée par couches' },
      {
        name: 'Mehana « Le maçon mesure à l’œil »',
        description: 'De grosses portions sans unité de mesure',
      },
      { name: 'Pâtisserie « La Scie à gâteau »', description: 'Des parts bien droites, parole d’honneur' },
      {
        name: 'Maison d’hôtes « L’Angle droit »',
        distance: '300 m',
        description: 'Des plafonds de bois et des lits d’aplomb',
      },
    ],
    mission: {
      title: 'Mission : parle comme un bâtisseur',
      description: 'Apprends comment on construit, comment on défend et comment on se tait.',
      tasks: [
        { text: 'Trouve au musée un outil qui sert toujours' },
        { text: 'Photographie une vieille maison ou l’église de Bratsigovo' },
        { text: 'Invente trois mots secrets et essaie de commander ton déjeuner avec' },
        {
          text: 'Réponds : quel est le métier des gens de Bratsigovo ?',
          quizQuestion: 'Par quel métier les artisans de Bratsigovo sont-ils célèbres ?',
          quizAnswer: 'Bâtisseurs',
          quizHint: 'Ils laissent derrière eux des maisons, des ponts et des églises.',
        },
      ],
      reward: { title: 'Gardien du parler secret' },
    },
    funFact:
      'Le parler secret avait environ sept cents mots. Deux bâtisseurs pouvaient discuter de la richesse du client pendant qu’il leur offrait de la rakia.',
    quiz: { answers: ['Pêcheurs', '', 'Orfèvres', 'Bateliers'] },
  },
  gallery: [
    { caption: 'Bratsigovo, la ville des maîtres bâtisseurs' },
    { caption: 'Un clocher élevé par des maçons de Bratsigovo' },
    { caption: 'Une maison au large avant-toit, bâtie pour les arrière-petits-enfants' },
  ],
};
