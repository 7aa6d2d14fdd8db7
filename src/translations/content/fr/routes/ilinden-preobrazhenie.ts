import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description: 'Sur les pas des insurgés de 1903 : des forêts de la Strandja aux villes du Pirin.',
  outcome:
    'À l’automne 1903, l’insurrection est écrasée. Près de deux cents villages sont brûlés, et une trentaine de milliers de gens cherchent refuge en Bulgarie libre. Mais il reste dans la Strandja le souvenir des trois semaines où les gens ont choisi eux-mêmes leur gouvernement et partagé le sel à parts égales.',
  stages: [
    {
      title: 'Petrova Niva — le foyer de l’insurrection',
      subtitle: '28–30 juin 1903',
      description:
        'Dans cette clairière de la Strandja, les délégués du pays d’Andrinople décident que l’insurrection éclatera à la Transfiguration. Ils se réunissent en armes, prêtent serment et choisissent pour chefs Mihaïl Guerdjikov, Lazar Madjarov et Stamat Ikonomov. Chaque été, on rallume ici des feux, et les gens écoutent la cornemuse jusque tard.',
      keyFacts: [
        'L’insurrection de la Strandja commence le 6 août, selon l’ancien calendrier',
        'La clairière a une chapelle et un ossuaire',
        'La fête a lieu chaque été',
        'L’hymne de la Strandja, « La lune claire déjà se lève », se chante encore',
      ],
      interactiveIdeas: [
        'Scène en AR : le serment de Petrova Niva',
        'Une cornemuse près du feu : écoute l’hymne de la Strandja',
      ],
    },
    {
      title: 'Malko Tarnovo — la République de la Strandja',
      subtitle: 'Trois semaines de liberté',
      description:
        'Malko Tarnovo est le cœur de la Strandja bulgare. En août 1903, les villages alentour se retrouvent sans pouvoir du sultan et, pendant presque trois semaines, décident eux-mêmes qui monte la garde, qui moud le grain et qui instruit les enfants. Plus tard, les historiens appellent ce temps la République de la Strandja.',
      keyFacts: [
        'Les décisions importantes se prennent en assemblées générales',
        'Les réserves de nourriture et de sel sont communes',
        'Après la défaite, des milliers de gens fuient par la frontière',
        'Le musée montre aussi le sanctuaire thrace de Michkova Niva',
      ],
      interactiveIdeas: [
        'Frise du temps : vingt jours de république',
        'Tu es au conseil : comment partageras-tu le sel ?',
      ],
    },
    {
      title: 'Tsarevo — la rive de l’espoir',
      subtitle: 'L’ancienne Vassiliko',
      description:
        'En 1903, Tsarevo s’appelle Vassiliko et c’est une petite ville de pêcheurs sous pouvoir ottoman. Les insurgés descendent de la montagne et la tiennent un court moment, et la mer leur paraît une porte ouverte vers l’aide. L’aide ne vient pas. Au musée restent les barques, les filets et les récits des réfugiés.',
      keyFacts: [
        'La ville accueille beaucoup de Bulgares chassés de chez eux',
        'Elle reçoit le nom de Tsarevo en 1934',
        'Le musée raconte aussi la vie des pêcheurs',
        'De la côte à Petrova Niva, on voyage à travers des chênaies centenaires',
      ],
      interactiveIdeas: ['La lettre d’un réfugié de Vassiliko'],
    },
    {
      title: 'Gotsé Deltchev — la mémoire de l’apôtre',
      subtitle: 'Gotsé Deltchev, 1872–1903',
      description:
        'La ville porte le nom de l’homme qui prépare l’insurrection et meurt trois mois avant elle. Gotsé Deltchev est instituteur et organisateur, et croit que le monde est un champ où les peuples rivalisent de culture. Le musée garde aussi le souvenir du vieux Nevrokop et de ses métiers.',
      keyFacts: [
        'Il est né à Koukouch le 4 février 1872',
        'Il meurt près du village de Banitsa le 4 mai 1903',
        'Jusqu’en 1951, la ville s’appelle Nevrokop',
        'Près de la ville se trouvent les restes de la ville romaine de Nicopolis ad Nestum',
      ],
      interactiveIdeas: ['La voix de Gotsé Deltchev', 'Suis le chemin du courrier'],
    },
    {
      title: 'Sandanski — la ville de Yané',
      subtitle: 'L’ancienne Sveti Vratch',
      description:
        'La ville porte le nom de Yané Sandanski, le voïvode qu’on appelle le tsar du Pirin. En 1903, lui et ses hommes agissent dans la montagne au-dessus de la vallée. Mais l’étape te ramène bien plus loin : sous tes pieds se trouve le sol de mosaïque d’une église épiscopale des premiers siècles du christianisme.',
      keyFacts: [
        'Yané Sandanski est né au village de Vlahi en 1872',
        'Avant 1949, la ville s’appelle Sveti Vratch',
        'Le voïvode est enterré près du monastère de Rojen',
        'La basilique fait partie de tout un ensemble de bâtiments',
      ],
      interactiveIdeas: ['Yané raconte le Pirin'],
    },
    {
      subtitle: 'Le musée sur les mosaïques',
      description:
        'Les voïvodes passent et s’en vont, et les pierres de la Strouma restent. Au musée, tu rencontreras les habitants de la ville antique, sculptés sur leurs propres stèles : des artisans, des mères, des enfants. Eux aussi avaient leurs soucis et leurs fêtes, et leur souhait était simple : que quelqu’un se souvienne d’eux par leur nom.',
      keyFacts: [
        'Les mosaïques du musée ont été découvertes sur place',
        'Beaucoup d’inscriptions sont en grec',
      ],
    },
    {
      subtitle: 'Gorna Djoumaya, 1902',
      description:
        'Un an avant Ilinden, à l’automne 1902, le pays de Gorna Djoumaya se soulève. C’est le nom de Blagoevgrad à l’époque, juste à la frontière de la Principauté. L’insurrection est étouffée, mais montre que la terre brûle déjà. Le musée aligne des drapeaux, des armes et des photos de combattants aux visages très sérieux.',
      keyFacts: [
        'L’insurrection de 1902 dure environ deux mois',
        'Gorna Djoumaya reste à la Bulgarie après la guerre de 1912',
        'Le nom actuel de la ville date de 1950',
        'Le musée a aussi une riche collection de sciences naturelles',
      ],
      interactiveIdeas: ['Reconnais le voïvode à sa photo'],
    },
    {
      title: 'Varocha — la Renaissance nationale vivante',
      subtitle: 'Les vieilles maisons de Gorna Djoumaya',
      description:
        'Varocha est le quartier bulgare de Gorna Djoumaya. Sur ces pavés passent des maîtres d’école, des marchands et des conjurés, et la cloche de la Présentation-de-la-Vierge réunit les mêmes gens pour la prière et pour l’assemblée. Les cours gardent encore de l’ombre, des fontaines et des histoires, si tu frappes poliment.',
      keyFacts: [
        'L’église de la Présentation-de-la-Vierge date de 1844',
        'C’est le pays de Gueorgui Izmirliev, le Macédonien, héros de 1876',
        'Une partie des maisons sont aujourd’hui des galeries et des ateliers',
        'On gagne le centre-ville en quelques minutes à pied',
      ],
      interactiveIdeas: ['Les sons du quartier en 1903'],
    },
  ],
};
