import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pliska est la première capitale de la Bulgarie, et elle est si grande que les archéologues la fouillent depuis plus d’un siècle sans l’avoir épuisée. De la fin du VIIe siècle à 893, les khans gouvernent d’ici, et c’est ici que le prince Boris décide de baptiser son peuple. Les murs de la Ville intérieure, les palais, les bains et les passages secrets sont tracés au milieu de la plaine. Le vent dans l’herbe aide à imaginer les tentes et les chevaux.',
    admission: '5 leva (2,50 €)',
    tips: 'Commence par le musée et sa maquette, puis va voir la Porte de l’Est. La Grande Basilique est à une demi-heure de marche environ, et il n’y a presque pas d’ombre.',
  },
  content: {
    heroSubtitle: 'Une capitale grande comme l’horizon',
    fullDescription:
      'À Pliska, c’est d’abord le ciel qui t’accueille. Il n’y a pas de colline où cacher la capitale, alors les khans la gardent par un fossé, un talus et un mur de pierre haut comme une maison de trois étages. Dans l’herbe se lisent des palais, des bains et des passages souterrains. Ici, un État à cheval apprend à vivre en un seul lieu, adopte une foi nouvelle et ouvre la porte à son alphabet.',
    history: [
      {
        title: 'Le campement qui reste',
        text: 'Asparoukh bat l’armée byzantine près du Danube, et l’empereur signe la paix. Tentes et chevaux se rassemblent dans la vaste plaine. Avant que les enfants des cavaliers ne soient grands, le campement a déjà des rues.',
      },
      {
        title: 'L’incendie de Nicéphore',
        text: 'L’empereur Nicéphore prend Pliska, pille le palais de Kroum et refuse de négocier. Au retour, il trouve les cols de montagne barrés. Il est le premier empereur byzantin tué au combat depuis des siècles.',
      },
      {
        title: 'Le palais de pierre d’Omourtag',
        year: 'IXe siècle',
        text: 'Le fils de Kroum bâtit en lourds blocs de calcaire et ne cache pas que cela lui plaît. Dans une inscription, il déclare que l’homme, même s’il vit bien, meurt, et qu’un autre naît. Il ordonne donc d’écrire : que celui qui viendra après se souvienne.',
      },
      {
        title: 'Un État, une foi',
        text: 'Le prince Boris adopte le christianisme et demande la même chose à tout le monde. Une partie des boyards se révolte et le paie de sa vie. Le changement est dur, mais ensuite Slaves et Bulgares prient et parlent ensemble.',
      },
      {
        title: 'Des visiteurs avec des livres dans leurs besaces',
        text: 'Clément, Naoum et Angelarius arrivent épuisés, chassés de Moravie. Boris les reçoit comme les plus précieux des hôtes. Peu après, leurs lettres partent vers les écoles, puis vers la moitié de l’Europe.',
      },
    ],
    relatedPeople: [
      {
        role: 'Souverain de Bulgarie (VIIe s.)',
        connection: 'Il mène son peuple au sud du Danube. La tradition voit en lui le fondateur de Pliska.',
      },
      {
        role: 'Souverain et saint († 907)',
        connection: 'D’ici, il baptise le pays, puis il échange l’habit de prince contre celui de moine.',
      },
      {
        name: 'Karel Škorpil',
        role: 'Archéologue (1859–1944)',
        connection:
          'Ce Tchèque fouille la première capitale et demande à rester auprès d’elle. Sa tombe est à Pliska.',
      },
    ],
    nearbySites: [
      {
        name: 'La Porte de l’Est',
        distance: '0 m',
        description: 'L’entrée de pierre de la Ville intérieure',
      },
      {
        name: 'Le palais du trône',
        distance: '300 m',
        description: 'Des fondations où l’on reconnaît encore les pièces',
      },
    ],
    nearbyAttractions: [
      { distance: '2,5 km', description: 'Une église immense au milieu de la plaine' },
      { distance: '16 km', description: 'Le cavalier du rocher, au-dessus de la même plaine' },
      { description: 'Des sanctuaires et des grottes sous le plateau' },
    ],
    restaurants: [
      {
        name: 'Auberge « Le khan est en retard pour le déjeuner »',
        distance: '3 km',
        description: 'Agneau et pain frais des champs',
      },
      {
        name: 'Mehana « Une faim de cheval »',
        description: 'Des soupes qui suffisent pour tout un escadron',
      },
      {
        name: 'Café « La Tente et son ombre »',
        description: 'Ayran (lait fermenté) et limonade en plein soleil',
      },
      {
        name: 'Maison d’hôtes « De l’herbe jusqu’à la fenêtre »',
        description: 'Un horizon dans chaque chambre',
      },
    ],
    mission: {
      title: 'Mission : en ambassade chez le khan',
      description: 'Passe la porte comme un étranger qui ne sait pas encore ce qui l’attend.',
      tasks: [
        { text: 'Entre par la Porte de l’Est et regarde l’épaisseur du mur' },
        { text: 'Photographie les vieux murs de pierre' },
        { text: 'Trouve la maquette au musée et montre où tu te tiens' },
        {
          text: 'Réponds : quel prince baptise les Bulgares ?',
          quizQuestion: 'Quel souverain baptise les Bulgares quand Pliska est la capitale ?',
          quizAnswer: 'Boris',
          quizHint: 'Beaucoup de garçons portent encore son nom. Il commence par « B ».',
        },
      ],
      reward: { title: 'Messager du khan' },
    },
    funFact:
      'Le palais de Pliska avait le chauffage par le sol. De l’air chaud passait sous les dalles des bains, tandis que dehors le vent sifflait sur la plaine.',
    quiz: { answers: ['Asparoukh', '', 'Kroum', 'Omourtag'] },
  },
  gallery: [
    { caption: 'La porte de pierre de Pliska au milieu de la plaine' },
    { caption: 'Les fondations du palais se lisent dans l’herbe' },
    { caption: 'Un cheval dans la plaine où les cavaliers ont appris à bâtir' },
    { caption: 'Un livre avec les lettres que les disciples de Méthode apportent ici' },
  ],
};
