import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Quatorze étapes sur la côte et tout près : des Thraces, des marins, des mosaïques, des pélicans et du sel à chaque virage.',
  outcome: 'Titre « Loup de Mer »',
  stages: [
    {
      subtitle: 'Sanctuaire thrace',
      description:
        'D’énormes pierres reposent dans la forêt au-dessus de la mer comme si quelqu’un les avait rangées et avait oublié de dire pourquoi. L’une ressemble à un lit, l’autre ne tient que sur deux points, la troisième donne l’heure dès que le soleil se lève.',
      keyFacts: [
        'Les archéologues travaillent ici depuis le début de notre siècle',
        'Les plus grosses pierres pèsent des dizaines de tonnes',
        'Avant cela, le lieu était dans une réserve de chasse fermée',
        'L’embouchure de la Ropotamo est tout près',
      ],
      interactiveIdeas: ['AR : lever du soleil entre les pierres', 'Range les pierres'],
    },
    {
      subtitle: 'La rivière aux nénuphars blancs',
      description:
        'La barque va lentement, car rien ne presse. Des deux côtés pendent des lianes, des tortues se chauffent sur les troncs, et à Arkoutino les nénuphars ouvrent leurs fleurs le matin.',
      keyFacts: [
        'La Ropotamo prend sa source dans la Strandja et se jette dans la mer',
        'Dans les forêts de la rivière, il y a des plantes grimpantes comme dans une jungle',
        'Face à la côte se trouve l’île Saint-Thomas, couverte de cactus',
        'La réserve protège aussi des pygargues',
      ],
      interactiveIdeas: ['Les sons de la rivière', 'Quiz : qui vit à Arkoutino ?'],
    },
    {
      title: 'Musée archéologique — Sozopol',
      subtitle: 'Apollonia du Pont',
      description:
        'Avant Sozopol, il y a ici Apollonia, ville de navigateurs grecs avec une énorme statue de bronze d’Apollon. Les Romains l’emportent en trophée, mais les amphores, les ancres et les vases peints restent au fond et dans la terre, jusqu’à ce que le musée les recueille.',
      keyFacts: [
        'La ville est fondée à la fin du VIIe s. av. J.-C.',
        'La statue d’Apollon avait environ treize mètres de haut',
        'Les ancres de pierre sont parmi les plus vieux objets',
        'Sur l’île voisine, on a trouvé des reliques attribuées à saint Jean-Baptiste',
      ],
      interactiveIdeas: ['Plonge chercher une amphore'],
    },
    {
      subtitle: 'La ville aux quarante églises',
      description:
        'Nessebar est une presqu’île où presque chaque pas mène d’un siècle à l’autre. La tradition lui donne quarante églises. Compte-les, si tu peux : certaines sont sans toit, d’autres sans murs, et l’une est tout au bout, près des vagues.',
      keyFacts: [
        'Son ancien nom est Mésembria',
        'Elle est sur la liste de l’UNESCO depuis 1983',
        'L’église du Christ Pantocrator est décorée de rangs de brique rouge',
        'Un isthme étroit la relie à la côte',
      ],
      interactiveIdeas: ['AR : l’église Sainte-Sophie avec son toit', 'Trouve le vieux moulin à vent'],
    },
    {
      subtitle: 'Le métier blanc de Pomorié',
      description:
        'Le musée est au milieu de vraies salines, et son objet le plus important change chaque été. Au printemps, on lâche l’eau de mer dans les bassins peu profonds ; à l’automne, elle a séché, et il reste du blanc au fond.',
      keyFacts: [
        'Anchialos produit du sel dès l’Antiquité',
        'Les wagonnets devant le musée transportaient le sel',
        'Les sauniers ramassent le sel avec des râteaux de bois',
        'Le musée est le seul de ce genre en Bulgarie',
      ],
      interactiveIdeas: ['Fais du sel en une minute'],
    },
    {
      subtitle: 'Le carrefour des oiseaux',
      description:
        'Le lac est plus salé que la mer, et c’est pourquoi il est plein d’une vie qui aime justement cela : petits crustacés, algues et oiseaux venus les manger. Au-dessus passe la grande route du ciel, la Via Pontica.',
      keyFacts: [
        'Plus de 250 espèces d’oiseaux ont été observées au-dessus du lac',
        'L’échasse marche dans l’eau sur de longues pattes roses',
        'Les sternes caugeks nichent sur des îlots artificiels',
        'La boue noire du lac sert à soigner',
      ],
      interactiveIdeas: ['Reconnais l’oiseau à sa voix'],
    },
    {
      title: 'Poda',
      subtitle: 'Des pélicans près de Bourgas',
      description:
        'Les voitures filent vers la mer, et à quelques mètres de la route des cormorans nichent sur de vieux poteaux électriques et des pélicans frisés somnolent dans les hauts-fonds. De la terrasse, tu les regardes au télescope sans les déranger.',
      keyFacts: [
        'Poda fait partie des lacs de Bourgas',
        'Le centre ouvre en 1998',
        'La spatule niche ici en colonie',
        'C’est à la migration d’automne qu’il y a le plus d’animation',
      ],
      interactiveIdeas: ['Remplis le carnet du jeune ornithologue'],
    },
    {
      subtitle: 'Le torpilleur « Drazki »',
      description:
        'Dans la cour, posé sur la terre ferme, se tient un petit navire de guerre qui a eu beaucoup de chance. En novembre 1912, le « Drazki » se glisse dans le noir et touche un croiseur bien plus grand, le « Hamidiye ».',
      keyFacts: [
        'Le croiseur est touché dans la nuit du 20 au 21 novembre 1912',
        'Le musée garde des ancres, des canons et des cartes marines',
        'Les salles ont des maquettes de navires célèbres',
        'À côté se trouve aussi le yacht « Cor Caroli »',
      ],
      interactiveIdeas: ['Tu es sur la passerelle du « Drazki »', 'Modèle 3D du navire'],
    },
    {
      title: 'Thermes romains — Varna',
      subtitle: 'Les bains d’Odessos',
      description:
        'Qui veut comprendre quelle ville était Odessos n’a qu’à entrer dans ses bains. Les murs sont encore hauts de plusieurs étages, et sous le sol on voit comment l’air chaud chauffait le marbre sous les pieds nus.',
      keyFacts: [
        'Ils sont construits vers la fin du IIe siècle',
        'Ils occupent environ sept mille mètres carrés',
        'Le plus grand bâtiment public antique de Bulgarie',
        'Il y avait des salles d’eau froide, tiède et chaude',
      ],
      interactiveIdeas: ['AR : les thermes pleins de vapeur et de gens'],
    },
    {
      subtitle: 'Des cellules dans le rocher',
      description:
        'Les moines du XIIIe siècle choisissent une chambre avec vue : des cellules creusées dans la roche blanche au-dessus de la forêt. Le nom « Aladja » veut dire bariolé, à cause des peintures, dont il ne reste que des allusions.',
      keyFacts: [
        'Le rocher a une quarantaine de mètres de haut',
        'Les pièces sont sur deux niveaux',
        'Tout près, il y a aussi des habitations rupestres plus anciennes : les catacombes',
        'La tradition parle du fantôme d’un moine gardien',
      ],
      interactiveIdeas: ['Le moine gardien raconte'],
    },
    {
      subtitle: '10 novembre 1444',
      description:
        'Le roi de Pologne et de Hongrie a vingt ans quand il marche contre le sultan près de Varna. La bataille n’est pas encore décidée quand Ladislas se jette sur les janissaires et meurt. Aujourd’hui le parc est calme, et personne n’est pressé.',
      keyFacts: [
        'Son allié est Jean Hunyadi',
        'Après la bataille, on surnomme le roi « celui de Varna »',
        'Le mausolée est symbolique et encastré dans un tumulus thrace',
        'Le musée a des armures et des armes de chevaliers',
      ],
      interactiveIdeas: ['Frise du temps de la bataille'],
    },
    {
      title: 'Musée des mosaïques — Devnia',
      subtitle: 'Le visage de Méduse',
      description:
        'Méduse te regarde droit dans les yeux, et l’on dirait bien que tu te pétrifies une minute. Des milliers de petites pierres composent son visage sur le sol d’une riche demeure de Marcianopolis, juste là où le musée l’a trouvé.',
      keyFacts: [
        'Les mosaïques sont de la fin de l’époque romaine',
        'La ville antique porte le nom de la sœur de l’empereur Trajan',
        'Sur une autre mosaïque, un aigle emporte le jeune Ganymède',
        'De fortes sources karstiques jaillissent près de Devnia',
      ],
      interactiveIdeas: ['Assemble la mosaïque'],
    },
    {
      title: 'Le Palais — Baltchik',
      subtitle: 'Le nid tranquille de la reine Marie',
      description:
        'La reine Marie de Roumanie vient voir la côte, puis y revient pendant des années. Elle bâtit une villa blanche à minaret, une chapelle, des petits ponts et des fontaines, et l’appelle « Le Nid tranquille ». Son banc royal regarde toujours la mer.',
      keyFacts: [
        'Le palais est construit dans les années 1920 et 1930',
        'Des motifs bulgares, mauresques et byzantins s’y rencontrent',
        'La chapelle s’appelle « Stella Maris »',
        'Il y a un trône de pierre dans la cour',
      ],
      interactiveIdeas: ['Une promenade avec la reine Marie'],
    },
    {
      title: 'Jardin botanique — Baltchik',
      subtitle: 'Des cactus avec vue sur la mer',
      description:
        'Entre les murs et les allées du palais poussent plusieurs milliers d’espèces de plantes. Les habitants les plus piquants sont les cactus : si nombreux que leur collection est l’une des plus grandes d’Europe en plein air.',
      keyFacts: [
        'Le jardin est créé en 1955',
        'Son fondateur est l’académicien Daki Yordanov',
        'Parmi les arbres rares se trouve le ginkgo, contemporain des dinosaures',
        'Au printemps, des milliers de tulipes fleurissent ici',
      ],
      interactiveIdeas: ['Quel cactus es-tu ?', 'Final : le titre « Loup de Mer »'],
    },
  ],
};
