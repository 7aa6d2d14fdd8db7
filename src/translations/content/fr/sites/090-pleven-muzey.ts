import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’ancienne caserne de Pleven a vingt-quatre salles, et tout le nord de la Bulgarie y tient, des dents de mammouth à la guerre. Les plus fortes sont celles du siège de 1877, quand Osman Pacha garde la ville près de cinq mois. Près des sabres et des cartes, il y a aussi des choses ordinaires : des lettres, des pipes, des gourdes de soldat. Le long couloir est une promenade à travers dix mille ans.',
    admission: '6 leva (3 €) / 3 leva (1,50 €) élèves',
  },
  content: {
    heroSubtitle: 'Une caserne prise par les mammouths',
    fullDescription:
      'Le bâtiment du musée de Pleven a été construit pour des soldats, et cela se voit au couloir : long, droit et prêt pour l’inspection. Y sont alignés désormais des dents de mammouth, des mosaïques romaines, des fusils de haïdouks et des coffres de trousseau. Vingt-quatre salles, c’est beaucoup, et personne ne te demande de t’en souvenir. Choisis trois choses que tu sauverais d’une inondation et regarde-les bien.',
    history: [
      {
        title: 'Des défenses près du Danube',
        year: 'Ère glaciaire',
        text: 'Dans le pays de Pleven, les mammouths broutent tant que le climat le leur permet. Ensuite, ils laissent des dents grandes comme une chaussure de géant. Les enfants demandent en général comment ils les brossaient. Les conservateurs n’ont pas encore la réponse.',
      },
      {
        title: 'Une comédie sur le sol',
        year: 'IIIe siècle',
        text: 'Dans la riche ville romaine d’Ulpia Oescus, quelqu’un commande une mosaïque avec une scène de théâtre. La pièce de Ménandre est perdue, et les petites pierres du sol sont l’une des rares choses qui en restent.',
      },
      {
        title: 'Des soldats avec des balais',
        year: 'Années 1880',
        text: 'Après la Libération, alors que la ville parle encore du général Skobelev et de son cheval blanc, on élève une grande caserne pour la jeune armée bulgare. Elle se souvient d’ordres, de bottes et d’un couloir qui sent les haricots. Aucun soldat d’alors ne se doutait que la place de son lit deviendrait une vitrine.',
      },
      {
        title: 'Des amateurs avec des pelles',
        text: 'Instituteurs et citadins fondent une société archéologique. Ils fouillent le long de la vieille voie romaine, dessinent, décrivent et se disputent pour chaque anse de poterie. De leur passion naît le musée.',
      },
      {
        title: 'Nouvelle affectation',
        text: 'Le musée s’installe dans la caserne et range pour la première fois tout au même endroit. Les armes reviennent dans le bâtiment, mais plus personne ne les distribue.',
      },
    ],
    relatedPeople: [
      {
        name: 'Anastas Hinov',
        role: 'Marchand et révolutionnaire (XIXe s.)',
        connection:
          'Il est parmi les premiers que Levski fait entrer dans le comité secret de Pleven en 1869.',
      },
      {
        name: 'Ménandre',
        role: 'Auteur de théâtre grec (IVe–IIIe s. av. J.-C.)',
        connection: 'Une scène de sa comédie perdue est restée sur la mosaïque d’Ulpia Oescus.',
      },
    ],
    nearbySites: [
      {
        name: 'La salle du siège',
        distance: '0 m',
        description: 'Des cartes, des sabres et une ville affamée',
      },
      { name: 'La mosaïque d’Oescus', description: 'Une comédie racontée en petites pierres' },
    ],
    nearbyAttractions: [
      { distance: '750 m', description: 'Une église silencieuse à la mémoire des soldats' },
      { distance: '1,5 km', description: 'La bataille qui t’entoure' },
      { name: 'Parc Kaïlaka', distance: '4 km', description: 'Des rochers, des lacs et une ombre fraîche' },
    ],
    restaurants: [
      {
        name: 'Restaurant « Rapport de midi »',
        description: 'Une soupe de haricots comme l’aiment les capitaines',
      },
      { name: 'Auberge « Le mammouth a démissionné »', description: 'Ragoût au vin et grosses portions' },
      { name: 'Café « La Permission »', description: 'Un café sans appel du soir' },
      {
        name: 'Hôtel « La Vingt-cinquième Salle »',
        distance: '450 m',
        description: 'La seule où il soit permis de dormir',
      },
    ],
    mission: {
      title: 'Mission : trois choses d’un même couloir',
      description: 'Choisis ce que tu sauverais de dix mille ans.',
      tasks: [
        { text: 'Trouve une dent de mammouth et compare-la à ta paume à travers la vitrine' },
        { text: 'Photographie le bâtiment du musée de l’extérieur' },
        { text: 'Choisis trois objets et explique pourquoi tu les sauverais' },
        {
          text: 'Réponds : pour qui le bâtiment a-t-il été construit ?',
          quizQuestion: 'Qu’était ce bâtiment avant de devenir un musée ?',
          quizAnswer: 'Une caserne',
          quizHint: 'Des soldats y dorment, s’y exercent et lavent le plancher.',
        },
      ],
      reward: { badge: 'Chroniqueur de Pleven', title: 'Simple soldat du musée' },
    },
    funFact:
      'La mosaïque d’Ulpia Oescus montre une scène d’une pièce dont le texte est perdu. C’est comme garder l’affiche d’un film que plus personne ne peut voir.',
    quiz: { answers: ['Un hôpital', '', 'Une gare', 'Une école'] },
  },
  gallery: [
    { caption: 'L’ancienne caserne devenue musée de Pleven' },
    { caption: 'Des colonnes comme dans la riche ville romaine d’Ulpia Oescus' },
    { caption: 'Des monnaies romaines des villes du Danube' },
  ],
};
