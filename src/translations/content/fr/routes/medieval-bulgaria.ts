import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Quatorze étapes entre murs, tours et portes : du Danube aux Rhodopes et de Kaliakra à la Belassitsa.',
  outcome: 'Artéfact « Bouclier du Défenseur »',
  stages: [
    {
      title: 'Tsarévets',
      subtitle: 'Capitale de 1185 à 1393',
      description:
        'La Yantra entoure la colline presque de tous les côtés et fait la moitié du travail des gardes. Les murs achèvent le reste. Derrière eux vivent pendant deux siècles des tsars, des patriarches, des artisans et des prisonniers couronnés.',
      keyFacts: [
        'La tour de Baudouin porte le nom d’un empereur latin prisonnier',
        'L’église patriarcale est au point le plus haut',
        'La dernière défense est menée par le patriarche Euthyme',
        'Tarnovo tombe le 17 juillet 1393 après trois mois de siège',
      ],
      interactiveIdeas: ['AR : les murs à leur pleine hauteur', 'La voix du patriarche Euthyme'],
    },
    {
      title: 'Baba Vida',
      subtitle: 'Le château au bord du Danube',
      description:
        'Baba Vida se dresse sur la rive même, avec un fossé, des tours et une cour intérieure, comme on les dessine dans les contes. C’est le château médiéval le mieux conservé de Bulgarie. D’ici, le tsar Ivan Sratsimir gouverne le royaume de Vidin.',
      keyFacts: [
        'Sous les murs se trouvent des restes de la Bononia romaine',
        'Selon la légende, elle est bâtie par Vida, fille d’un boyard',
        'Le fossé se remplissait jadis de l’eau du Danube',
        'On y joue du théâtre en plein air',
      ],
      interactiveIdeas: ['Lève le pont-levis', 'Modèle 3D de la forteresse'],
    },
    {
      subtitle: 'L’église au-dessus du gouffre',
      description:
        'Une église à deux étages s’accroche au bord du rocher, comme si elle allait s’envoler d’un instant à l’autre au-dessus de l’Assenitsa. La forteresse ouvre et ferme la route de la Thrace aux Rhodopes, alors tous la veulent : Byzantins, croisés et Bulgares.',
      keyFacts: [
        'En 1231, Ivan Assen II la renforce et laisse une inscription',
        'L’église s’appelle la Vierge de Petritch',
        'Elle est conservée presque entière depuis le Moyen Âge',
        'Assenovgrad porte le nom du tsar Ivan Assen II',
      ],
      interactiveIdeas: ['Lis l’inscription d’Ivan Assen II'],
    },
    {
      subtitle: 'La tour qui a survécu',
      description:
        'Les méandres du Tcherni Lom gardent toute une ville de pierre, avec des églises, des ateliers, des rues et une tour restée aussi haute qu’elle était. C’est d’elle que les restaurateurs apprennent à quoi ressemble une tour bulgare du XIVe siècle.',
      keyFacts: [
        'La tour de Baudouin a été refaite sur son modèle',
        'La ville est le siège d’un métropolite',
        'Un passage caché mène à l’eau pendant les sièges',
        'Tcherven tombe sous le pouvoir ottoman en 1388',
      ],
      interactiveIdeas: ['AR : les rues de Tcherven pleines de monde'],
    },
    {
      title: 'Ovetch',
      subtitle: 'Un plateau au-dessus de Provadia',
      description:
        'On monte par des marches taillées dans le roc ou par un long pont de bois au-dessus du ravin. Le plateau est si escarpé que la nature a bâti elle-même la plupart des murs.',
      keyFacts: [
        'Le puits de la forteresse a près de 80 m de profondeur',
        'En 1388, Ovetch est prise par les Ottomans',
        'Près de Provadia se trouve aussi la ville préhistorique de Solnitsata',
        'Du bord du plateau, toute la ville est à tes pieds',
      ],
      interactiveIdeas: ['Descends dans le puits avec le seau'],
    },
    {
      subtitle: 'Le bastion de Dobrotitsa',
      description:
        'Le cap s’enfonce dans la mer comme un navire de pierre. Au XIVe siècle règne ici le despote Dobrotitsa, qui a donné son nom à la Dobroudja, et ses navires sortent contre Gênes en personne.',
      keyFacts: [
        'La légende parle de quarante jeunes filles aux cheveux noués ensemble',
        'Au large du cap, l’amiral Ouchakov remporte une bataille en 1791',
        'Les rochers descendent vers la mer presque à pic',
        'Une des grottes abrite un petit musée',
      ],
      interactiveIdeas: ['La légende des quarante jeunes filles'],
    },
    {
      title: 'Tsepina',
      subtitle: 'La forteresse du despote Slav',
      description:
        'Tsepina se dresse seule au-dessus de la plaine de Dorkovo. Au début du XIIIe siècle, le despote Alexis Slav, neveu des Assen, fait bande à part ici et règne sur les Rhodopes presque en tsar, avant de transférer sa capitale à Melnik.',
      keyFacts: [
        'Le sommet est à 1 136 m d’altitude',
        'De grandes citernes maçonnées gardent l’eau pour les sièges',
        'On a découvert des plaques de marbre avec les apôtres Pierre et Paul',
        'Le sentier de montée traverse une pinède',
      ],
      interactiveIdeas: ['Coupe en 3D des citernes'],
    },
    {
      title: 'Peristera',
      subtitle: 'La colombe sur la colline',
      description:
        'Son nom veut dire colombe, et ses murs datent du temps où l’empire se protège des incursions du nord. La forteresse est reconstruite, et de là toute la ville de Péchtera est sous tes yeux.',
      keyFacts: [
        'Elle est bâtie dans l’Antiquité tardive',
        'La colline s’appelle aussi Sveta Petka',
        'Dans la cour subsistent une citerne et une église',
      ],
      interactiveIdeas: ['AR : de garde sur la tour nord'],
    },
    {
      title: 'Oustra',
      subtitle: 'À mille mètres dans les Rhodopes',
      description:
        'On marche vers Oustra par la forêt, jusqu’à ce que surgissent soudain devant toi des murs plus hauts qu’une maison à un étage. D’ici, les gardes voient les routes des Rhodopes orientales et chaque nuage de poussière.',
      keyFacts: [
        'La forteresse est l’une des plus hautes de Bulgarie',
        'Les murs montent par endroits à sept ou huit mètres',
        'Au pied du rocher se trouve le village d’Oustren',
      ],
      interactiveIdeas: ['Panorama depuis le mur d’Oustra'],
    },
    {
      subtitle: '29 juillet 1014',
      description:
        'Ici, au pied de la Belassitsa, les Byzantins contournent l’armée bulgare par la montagne. Basile II ordonne d’aveugler des milliers de prisonniers, et laisse à chaque centaine un borgne pour la guider. Le tsar Samuel ne survit pas à ce spectacle.',
      keyFacts: [
        'Samuel meurt le 6 octobre 1014',
        'Le parc a aujourd’hui un musée et un monument au tsar',
        'Les talus de défense barrent la vallée de la Stroumechnitsa',
        'Basile II reste dans l’histoire comme le Tueur de Bulgares',
      ],
      interactiveIdeas: ['Frise du temps de la bataille', 'Final : l’artéfact « Bouclier du Défenseur »'],
    },
    {
      subtitle: 'Réserve muséale',
      description:
        'Arbanassi regarde Tsarevets d’en face. Après la chute de la capitale, la vie se déplace sur cette colline, derrière des murs épais et de lourdes portes, et la richesse se cache dedans : dans les boiseries et les peintures.',
      keyFacts: [
        'L’église de la Nativité est peinte du sol au plafond',
        'Les marchands d’Arbanassi vont bien au-delà de l’empire',
      ],
    },
    {
      subtitle: 'La capitale des tsars',
      description:
        'Les murs de Tsarevets montrent où était la capitale, et le musée comment on y vivait. Dans les vitrines parlent des sceaux, des monnaies, des parures et des coupes où quelqu’un a vraiment bu.',
      keyFacts: [
        'Le récit commence à la préhistoire',
        'Les trouvailles de la ville romaine de Nicopolis ad Istrum sont riches',
      ],
    },
    {
      title: 'Forteresse de Belogradtchik',
      subtitle: 'Entre les rochers',
      description:
        'Les Romains sont les premiers à remarquer qu’ici les murs sont tout faits : il ne reste qu’à fermer les brèches entre les rochers. Plus tard, le tsar Ivan Sratsimir agrandit la forteresse, et les Ottomans lui donnent son aspect actuel.',
      keyFacts: [
        'La partie la plus haute est entourée de rochers de plusieurs dizaines de mètres',
        'Les rochers ont des noms : la Madone, le Cavalier, l’Ours',
        'Les derniers combats datent ici du XIXe siècle',
      ],
    },
    {
      subtitle: 'La ville taillée dans le roc',
      description:
        'Perperikon est un rocher changé en ville. Rues, marches, salles et autels y sont taillés, et non bâtis. Les Thraces arrivent les premiers, puis Romains, Byzantins et Bulgares continuent simplement de creuser.',
      keyFacts: [
        'Le lieu est habité depuis des millénaires',
        'Une tour médiévale se dresse au sommet',
        'La rivière Perperechka coule tout près',
      ],
    },
  ],
};
