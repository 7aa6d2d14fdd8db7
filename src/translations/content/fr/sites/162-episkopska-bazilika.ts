import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Des oiseaux en petites pierres de couleur couvrent le sol de la Basilique épiscopale de Plovdiv : paons, perdrix, perroquets, plus d’une centaine. L’église est construite au IVe siècle et c’est la plus grande église paléochrétienne découverte en Bulgarie : plus de quatre-vingts mètres de long. Deux couches de mosaïque sont posées l’une sur l’autre, car les goûts changeaient déjà à l’époque. On les regarde aujourd’hui d’en haut, depuis des passerelles qui ne touchent pas le sol.',
    workingHours: 'Été : 10:00–18:00 (mar–dim), Hiver : 09:00–17:00 (mar–dim)',
    admission: '12 leva (6 €) / 5 leva (2,50 €) élèves et étudiants',
    tips: 'Regarde comment deux générations de mosaïstes ont fait les mêmes oiseaux. Compte au moins une heure ; les enfants trouvent sur place des jeux de mosaïque.',
  },
  content: {
    heroSubtitle: 'Cent oiseaux qui ne s’envolent pas',
    fullDescription:
      'Paons, perdrix, colombes, canards : le sol de la Basilique épiscopale est une basse-cour de petites pierres de couleur. Tu marches au-dessus sur des passerelles suspendues et tu choisis ton préféré. L’église était longue de plus de quatre-vingts mètres et se tenait à l’endroit le plus en vue de Philippopolis, pour que tout arrivant sache quelle était la foi de la ville. Les oiseaux étaient là pour l’accueil.',
    history: [
      {
        title: 'La foi nouvelle veut une grande maison',
        year: 'IVe siècle',
        text: 'Il y a peu, les chrétiens se réunissaient en secret. Maintenant, ils élèvent une basilique à trois nefs, avec des colonnes de marbre et une cour. L’évêque a un trône élevé, et les citoyens un endroit où se sentir petits.',
      },
      {
        title: 'Le second tapis',
        year: 'Ve siècle',
        text: 'La première mosaïque n’est plus au goût du jour, et les artisans en posent une neuve directement dessus. Les deux sols reposent ainsi l’un sur l’autre comme les feuilles d’un cahier, et aucun n’est perdu.',
      },
      {
        title: 'De la terre sur les plumes',
        year: 'Depuis le VIe siècle',
        text: 'La ville subit des invasions, et la basilique est abandonnée. Plus tard, il y a ici des tombes, puis des rues et des cours.',
      },
      {
        title: 'Une queue de paon dans la tranchée',
        year: 'Années 1980',
        text: 'Pendant des travaux au centre-ville, des ouvriers tombent sur de petites pierres de couleur. Les archéologues se mettent à nettoyer à la brosse, et le sol n’en finit plus de grandir. À la fin, c’est clair : le pays n’a pas d’autre église paléochrétienne aussi grande.',
      },
      {
        title: 'Les oiseaux ouvrent les yeux',
        text: 'Après des années de travail, les restaurateurs ont levé les mosaïques, les ont nettoyées et remises à leur place. Les visiteurs marchent désormais entre les deux couches et regardent deux siècles à la fois.',
      },
    ],
    relatedPeople: [
      {
        name: 'Elena Kessiakova',
        role: 'Archéologue',
        connection:
          'Elle dirige les premières fouilles de la basilique et consacre de longues années aux mosaïques de Philippopolis.',
      },
    ],
    nearbySites: [
      { distance: '150 m', description: 'Un visage de mosaïque sous le boulevard' },
      {
        name: 'La cathédrale Saint-Louis',
        distance: '100 m',
        description: 'Un clocher et un orgue de l’autre côté de la rue',
      },
    ],
    nearbyAttractions: [
      { distance: '450 m', description: 'Une scène de marbre au-dessus du tunnel' },
      { distance: '500 m', description: 'On courait sous les magasins' },
      { distance: '750 m', description: 'Deux cerfs et un sol plus petit' },
    ],
    restaurants: [
      {
        name: 'Restaurant « La perdrix déjeune »',
        distance: '200 m',
        description: 'Poulet au riz et au citron',
      },
      { name: 'Auberge « Pierre après pierre »', description: 'Grillades variées rangées par couleur' },
      { name: 'Café « Le paon fait le beau »', description: 'Des gâteaux avec beaucoup de queue' },
      { name: 'Buvette « Deux époques avec glaçons »', description: 'De la limonade en couches' },
      { name: 'Hôtel « Un sol sous le sol »', description: 'Des chambres calmes près du jardin public' },
    ],
    mission: {
      title: 'Mission : la chasse aux oiseaux sans filet',
      description: 'Compte des plumes sans effrayer personne.',
      tasks: [
        { text: 'Trouve sur le sol cinq espèces d’oiseaux différentes' },
        { text: 'Photographie une mosaïque avec un oiseau' },
        { text: 'Découvre un endroit où une mosaïque dépasse de sous l’autre' },
        {
          text: 'Réponds : combien de sols de mosaïque sont posés l’un sur l’autre ?',
          quizQuestion: 'Combien de sols de mosaïque se superposent dans la Basilique épiscopale ?',
          quizHint: 'Autant que d’ailes sur chacun des oiseaux.',
        },
      ],
      reward: { badge: 'Oiseau de petites pierres', title: 'Invité de la cour épiscopale' },
    },
    funFact:
      'Les mosaïstes n’ont presque pas représenté de gens ni de saints sur le sol. L’explication est simple et polie : on ne marche pas sur un saint.',
  },
  gallery: [
    { caption: 'Un oiseau de mosaïque du sol de la Basilique épiscopale' },
    { caption: 'Un paon, l’oiseau le plus fier des mosaïques' },
    { caption: 'Les colonnes de marbre qui séparaient les nefs' },
  ],
};
