import type { NamesOf } from '../names';

export const myths: NamesOf<'myths'> = {
  places: {
    'nos-kaliakra': {
      region: 'Dobroudja',
      descriptionBg: 'Le cap où quarante jeunes filles choisirent la mer.',
    },
    begliktash: {
      region: 'Strandja',
      descriptionBg: 'Une horloge de pierre des Thraces, dans la forêt au bord de la mer.',
    },
    'dyavolsko-garlo': {
      descriptionBg: 'La grotte par laquelle Orphée descendit aux enfers.',
    },
    perperikon: {
      descriptionBg: 'La cité de roche où le feu prédisait le destin des rois.',
    },
    belinatash: {
      descriptionBg: 'Un plateau rocheux aux creux ronds tournés vers les étoiles.',
    },
    'pobiti-kamani': {
      descriptionBg: 'Une forêt de colonnes de pierre qu’aucune main humaine n’a dressées.',
    },
    'karadzhov-kamak': {
      descriptionBg: 'Un rocher suspendu au-dessus du vide et la légende d’un trésor.',
    },
    'tsarevets-taen': {
      descriptionBg: 'Sous la colline des tsars erre encore le fantôme d’un boyard.',
    },
    'rupite-vanga': {
      descriptionBg: 'Des sources chaudes dans le cratère d’un volcan endormi depuis longtemps.',
    },
    'madara-portal': {
      descriptionBg: 'Un cavalier de pierre garde un rocher où se devine une porte sans clé.',
    },
    'pliska-proklyatie': {
      descriptionBg: 'La vieille capitale qui se vengea de son incendiaire.',
    },
    'sedemte-rilski-ezera': {
      descriptionBg: 'Les larmes d’une géante amoureuse, réunies en sept lacs.',
    },
    'rila-manastir-chudesa': {
      descriptionBg: 'Un monastère près duquel même les esprits de la forêt marchent sans bruit.',
    },
    'belogradchik-skali': {
      descriptionBg: 'Des rochers où l’on reconnaît une nonne, un cavalier et un ours.',
    },
    'shiroka-laka': {
      descriptionBg: 'Un village de cornemuses et de koukeri que les youdas évitaient.',
    },
    'sozopol-apolionia': {
      descriptionBg: 'Une cité antique où l’on clouait les morts avec du fer.',
    },
    'nesebar-potanali': {
      descriptionBg: 'Une partie de la vieille ville dort sous l’eau avec ses rues.',
    },
    bolata: {
      descriptionBg: 'Une baie rouge où les pêcheurs voyaient un serpent de mer.',
    },
    'etara-legendi': {
      descriptionBg: 'De vieux moulins à eau où un talassam venait moudre à la nuit tombée.',
    },
    'troyanski-manastir': {
      descriptionBg: 'Un monastère dont l’icône miraculeuse a choisi elle-même sa maison.',
    },
    'baba-vida-legenda': {
      descriptionBg: 'La forteresse d’une boyarde qui préféra son peuple au mariage.',
    },
    uzana: {
      descriptionBg: 'Une clairière au cœur de la Bulgarie que les vents se disputent.',
    },
    buzludzha: {
      descriptionBg: 'Un sommet au-dessus duquel les halas luttent contre des nuages noirs.',
    },
    'shipka-duhove': {
      descriptionBg: 'Dans la brume du col résonne encore l’écho de la bataille.',
    },
    tatul: {
      descriptionBg: 'Un tombeau au sommet d’un rocher, qu’on appelle la tombe d’Orphée.',
    },
    'saeva-dupka': {
      descriptionBg: 'Une grotte où deux frères se cachèrent de leurs poursuivants.',
    },
    'krepost-cherven': {
      descriptionBg: 'Une ville morte sur un rocher, dont la tour monte encore la garde.',
    },
    'rayskoto-praskalo': {
      descriptionBg: 'Une cascade qui tombe des rochers comme une eau du ciel.',
    },
    'gluhite-kamani': {
      descriptionBg: 'Des rochers aux niches creusées pour les âmes, d’où l’écho ne revient pas.',
    },
    'kromleh-dolni-glavanak': {
      descriptionBg: 'Un cercle de pierre où les anciens accueillaient le soleil.',
    },
    vratsata: {
      descriptionBg: 'Une porte de roche qu’un dragon ouvrit d’un seul coup.',
    },
    'krushunski-vodopadi': {
      descriptionBg: 'Des terrasses blanches et des bassins verts où se baignent les samodivas.',
    },
    'vihren-duh': {
      descriptionBg: 'Un sommet de marbre où vivait Péroun, le maître du tonnerre.',
    },
    'magura-peshtera': {
      descriptionBg: 'Des chasseurs et des danseuses peints il y a des milliers d’années.',
    },
    prohodna: {
      descriptionBg: 'Deux yeux dans la voûte de la grotte, qui te regardent bien en face.',
    },
    trapezitsa: {
      descriptionBg: 'Une colline de boyards dont les ombres passent encore à table.',
    },
    'patriarshia-tarnovo': {
      descriptionBg: 'C’est d’ici que le dernier patriarche prit le chemin de l’exil.',
    },
    'asenova-krepost': {
      descriptionBg: 'Une forteresse au bord du rocher, gardée par un vieux talassam.',
    },
    ovech: {
      descriptionBg: 'Un navire de roche avec un puits aussi profond que sa légende.',
    },
    peristera: {
      descriptionBg: 'La forteresse des colombes, sous laquelle hennissait Charkolia.',
    },
    'kamenata-svatba': {
      descriptionBg: 'Un cortège de noces changé en pierre en chemin, pour un seul regard.',
    },
    'kamenite-gabi': {
      descriptionBg: 'Quatre champignons de pierre, tout ce qui reste de quatre sœurs.',
    },
    ropotamo: {
      descriptionBg: 'Une rivière aux nénuphars sur laquelle veille un lion de pierre.',
    },
    'maslen-nos': {
      descriptionBg: 'Un cap où se brisaient des navires chargés d’huile.',
    },
    tyulenovo: {
      descriptionBg: 'Des grottes marines où phoques et youdas se partageaient le rivage.',
    },
    'aladja-manastir': {
      descriptionBg: 'Des cellules dans le rocher et un moine qui garde encore la forêt.',
    },
    'melnishki-piramidi': {
      descriptionBg: 'Des tours de sable qui ressemblent à une ville pour dragons.',
    },
    'stobski-piramidi': {
      descriptionBg: 'Un cortège de noces en terre, figé sous ses bonnets de pierre.',
    },
    'chudnite-mostove': {
      descriptionBg: 'Des voûtes de marbre sous lesquelles disparut un dragon.',
    },
    'orfeevi-skali': {
      descriptionBg: 'Les rochers d’où Orphée chantait pour toute la montagne.',
    },
    'kaleto-mezdra': {
      descriptionBg: 'Une forteresse de bien des peuples, où il ne reste qu’un gardien.',
    },
    'bozhiya-most': {
      descriptionBg: 'Un pont de roche qu’aucun bâtisseur n’a construit.',
    },
  },
  creatures: {
    zmey: {
      nameBg: 'Zmeï (dragon)',
    },
    lamya: {
      nameBg: 'Lamia',
    },
    samodiva: {
      nameBg: 'Samodiva (nymphe des bois)',
    },
    karakondjul: {
      nameBg: 'Karakondjoul',
    },
    talasam: {
      nameBg: 'Talassam (spectre)',
    },
    vampir: {
      nameBg: 'Vampire (obour)',
    },
    yuda: {
      nameBg: 'Youda',
    },
    'sura-lamia': {
      nameBg: 'Lamia grise',
    },
    zmeyitsa: {
      nameBg: 'Dragonne',
    },
    hala: {
      nameBg: 'Hala (bête des tempêtes)',
    },
    bolyarin: {
      nameBg: 'Esprit du boyard',
    },
    hades: {
      nameBg: 'Hadès',
    },
    'cherniq-starec': {
      nameBg: 'Le Vieillard en noir',
    },
    nav: {
      nameBg: 'Nav (âme sans repos)',
    },
  },
  items: {
    'lirata-na-orfey': {
      nameBg: 'La lyre d’Orphée',
    },
    'mechut-na-krali-marko': {
      nameBg: 'La masse d’armes de Krali Marko',
    },
    'amulet-madarski-konnik': {
      nameBg: 'L’amulette du Cavalier de Madara',
    },
    'chesankov-nozhche': {
      nameBg: 'Petit couteau frotté d’ail',
    },
    'oganyat-na-perperikon': {
      nameBg: 'Le feu de Perperikon',
    },
    'samodivska-riza': {
      nameBg: 'Chemise de samodiva',
    },
    'zhiva-voda': {
      nameBg: 'Eau vive',
    },
    'martva-voda': {
      nameBg: 'Eau morte',
    },
    'vampirski-kol': {
      nameBg: 'Pieu à vampire',
    },
    'yudino-ogledalo': {
      nameBg: 'Miroir de la youda',
    },
    'zduhachov-poyas': {
      nameBg: 'Ceinture du zdouhatch',
    },
    'navyashka-lyulka': {
      nameBg: 'Berceau du nav',
    },
  },
  cards: {
    'myth-evridika': {
      name: 'Eurydice',
    },
    'myth-dionysus': {
      name: 'Dionysos',
    },
    'myth-krali-marko': {
      name: 'Krali Marko',
    },
    'myth-hitar-petar': {
      name: 'Hitar Petar',
    },
    'myth-nastardin': {
      name: 'Nasreddine Hodja',
    },
  },
  figures: {
    'narodni-prikazki': 'Contes populaires',
  },
};
