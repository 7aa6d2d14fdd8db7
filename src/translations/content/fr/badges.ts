import type { NamesOf } from '../names';

export const badges: NamesOf<'badges'> = {
  badges: {
    'h-orpheus-1': { nameBg: 'Élève d’Orphée', descBg: 'Visite 1 lieu d’Orphée' },
    'h-orpheus-2': { nameBg: 'Chanteur', descBg: 'Visite 3 lieux d’Orphée' },
    'h-orpheus-3': {
      nameBg: 'Mystique',
      descBg: 'Photographie les falaises des gorges de Trigrad (+ visite 4 lieux)',
    },
    'h-orpheus-4': {
      nameBg: 'Prêtre antique',
      descBg: 'Lis la légende d’Orphée et d’Eurydice (+ visite 5 lieux)',
    },
    'h-orpheus-5': {
      nameBg: 'Légende d’Orphée',
      descBg: 'Photographie la cité rupestre de Perperikon (+ visite 6 lieux)',
    },
    'h-levski-1': { nameBg: 'Élève de Levski', descBg: 'Visite 1 lieu de Levski' },
    'h-levski-2': { nameBg: 'Disciple', descBg: 'Visite 4 lieux de Levski' },
    'h-levski-3': {
      nameBg: 'Révolutionnaire',
      descBg: 'Photographie un monument à Levski dans ta ville (+ visite 6 lieux)',
    },
    'h-levski-4': {
      nameBg: 'Apôtre',
      descBg: 'Lis la biographie de Levski dans l’application (+ visite 8 lieux)',
    },
    'h-levski-5': {
      nameBg: 'Légende de Levski',
      descBg: 'Photographie l’auberge de Kakrina, près de Lovetch (+ visite 10 lieux)',
    },
    'h-botev-1': { nameBg: 'Élève de Botev', descBg: 'Visite 1 lieu de Botev' },
    'h-botev-2': { nameBg: 'Poète', descBg: 'Visite 4 lieux de Botev' },
    'h-botev-3': { descBg: 'Photographie un monument à Botev et une fleur à côté (+ visite 5 lieux)' },
    'h-botev-4': { descBg: 'Écoute « Hadji Dimitar » dans la rubrique poésie (+ visite 7 lieux)' },
    'h-botev-5': {
      nameBg: 'Légende de Botev',
      descBg: 'Photographie la croix de pierre du pic Okoltchitsa (+ visite 8 lieux)',
    },
    'h-vazov-1': { nameBg: 'Élève de Vazov', descBg: 'Visite 1 lieu de Vazov' },
    'h-vazov-2': { nameBg: 'Lecteur', descBg: 'Visite 4 lieux de Vazov' },
    'h-vazov-3': {
      nameBg: 'Homme de lettres',
      descBg: 'Photographie la maison natale de Vazov à Sopot (+ visite 6 lieux)',
    },
    'h-vazov-4': {
      nameBg: 'Patriarche',
      descBg: 'Écoute les vers de Vazov sur l’enfant de Batak (+ visite 8 lieux)',
    },
    'h-vazov-5': {
      nameBg: 'Légende de Vazov',
      descBg: 'Photographie un livre de Vazov devant une montagne (+ visite 9 lieux)',
    },
    'h-kableshkov-1': { nameBg: 'Élève de Kablechkov', descBg: 'Visite 1 lieu de Kablechkov' },
    'h-kableshkov-2': { descBg: 'Visite 2 lieux de Kablechkov' },
    'h-kableshkov-3': {
      nameBg: 'Meneur',
      descBg: 'Photographie la maison de Kablechkov à Koprivchtitsa (+ visite 3 lieux)',
    },
    'h-kableshkov-4': { descBg: 'Lis la Lettre sanglante dans la rubrique poésie (+ visite 4 lieux)' },
    'h-kableshkov-5': {
      nameBg: 'Légende de Kablechkov',
      descBg: 'Photographie le Pont du premier coup de feu (+ visite 5 lieux)',
    },
    'h-rayna-1': { nameBg: 'Élève de Raïna', descBg: 'Visite 1 lieu de Raïna Kniaguinia' },
    'h-rayna-2': { nameBg: 'Porte-étendard', descBg: 'Visite 2 lieux de Raïna Kniaguinia' },
    'h-rayna-3': {
      nameBg: 'Héroïne',
      descBg: 'Photographie un drapeau ou un blason au lion (+ visite 3 lieux)',
    },
    'h-rayna-4': {
      nameBg: 'Kniaguinia',
      descBg: 'Écoute la chanson du drapeau de Raïna Kniaguinia (+ visite 4 lieux)',
    },
    'h-rayna-5': {
      nameBg: 'Légende de Raïna',
      descBg: 'Photographie la maison de Raïna Kniaguinia à Panaguiourichté (+ visite 5 lieux)',
    },
    'h-paisiy-1': { nameBg: 'Élève de Paissius', descBg: 'Visite 1 lieu de Paissius' },
    'h-paisiy-2': { nameBg: 'Lettré', descBg: 'Visite 2 lieux de Paissius' },
    'h-paisiy-3': {
      nameBg: 'Éclaireur des esprits',
      descBg: 'Photographie un monument à Paissius de Hilendar (+ visite 3 lieux)',
    },
    'h-paisiy-4': {
      nameBg: 'Éveilleur',
      descBg: 'Lis la préface de Paissius à son histoire (+ visite 4 lieux)',
    },
    'h-paisiy-5': {
      nameBg: 'Légende de Paissius',
      descBg: 'Photographie les mots « Connais ta lignée et ta langue » écrits de ta main (+ visite 5 lieux)',
    },
    'h-stambolov-1': { nameBg: 'Élève de Stambolov', descBg: 'Visite 1 lieu de Stambolov' },
    'h-stambolov-2': { nameBg: 'Homme politique', descBg: 'Visite 2 lieux de Stambolov' },
    'h-stambolov-3': {
      nameBg: 'Premier ministre',
      descBg: 'Photographie le pont Stambolov à Véliko Tarnovo (+ visite 3 lieux)',
    },
    'h-stambolov-4': {
      nameBg: 'Bâtisseur',
      descBg: 'Lis les vers du jeune rebelle Stambolov (+ visite 4 lieux)',
    },
    'h-stambolov-5': {
      nameBg: 'Légende de Stambolov',
      descBg: 'Photographie un train dans une gare bulgare (+ visite 5 lieux)',
    },
    'h-asparuh-1': { nameBg: 'Élève d’Asparoukh', descBg: 'Visite 1 lieu d’Asparoukh' },
    'h-asparuh-2': { nameBg: 'Guerrier', descBg: 'Visite 2 lieux d’Asparoukh' },
    'h-asparuh-3': {
      nameBg: 'Fondateur',
      descBg: 'Photographie les vieux murs de pierre de Pliska (+ visite 3 lieux)',
    },
    'h-asparuh-4': { descBg: 'Lis la biographie d’Asparoukh dans l’application (+ visite 4 lieux)' },
    'h-asparuh-5': {
      nameBg: 'Légende d’Asparoukh',
      descBg: 'Photographie un cheval digne de la cavalerie du khan (+ visite 5 lieux)',
    },
    'h-kaloyan-1': { nameBg: 'Élève de Kaloyan', descBg: 'Visite 1 lieu de Kaloyan' },
    'h-kaloyan-2': { nameBg: 'Tueur de Romains', descBg: 'Visite 2 lieux de Kaloyan' },
    'h-kaloyan-3': { descBg: 'Photographie la tour de Baudouin à Tsarevets (+ visite 3 lieux)' },
    'h-kaloyan-4': {
      nameBg: 'Souverain',
      descBg: 'Découvre pourquoi Kaloyan fut surnommé le Tueur de Romains (+ visite 4 lieux)',
    },
    'h-kaloyan-5': {
      nameBg: 'Légende de Kaloyan',
      descBg: 'Photographie un heaume, un bouclier ou une épée de chevalier (+ visite 5 lieux)',
    },
    'h-ivan-asen-1': { nameBg: 'Élève d’Assen', descBg: 'Visite 1 lieu d’Ivan Assen' },
    'h-ivan-asen-2': { descBg: 'Visite 2 lieux d’Ivan Assen' },
    'h-ivan-asen-3': {
      descBg: 'Photographie l’église des Quarante-Martyrs au bord de la Yantra (+ visite 3 lieux)',
    },
    'h-ivan-asen-4': { descBg: 'Découvre comment Ivan Assen II l’emporta à Klokotnitsa (+ visite 4 lieux)' },
    'h-ivan-asen-5': {
      nameBg: 'Légende d’Assen',
      descBg: 'Photographie la mer : le royaume d’Ivan Assen en touchait trois (+ visite 5 lieux)',
    },
    'h-krum-1': { nameBg: 'Élève de Kroum', descBg: 'Visite 1 lieu de Kroum' },
    'h-krum-2': { descBg: 'Visite 2 lieux de Kroum' },
    'h-krum-3': { nameBg: 'Législateur', descBg: 'Photographie le Cavalier de Madara (+ visite 3 lieux)' },
    'h-krum-4': { descBg: 'Découvre ce qu’interdisaient les lois de Kroum (+ visite 4 lieux)' },
    'h-krum-5': {
      nameBg: 'Légende de Kroum',
      descBg: 'Photographie une vigne rescapée de la loi de Kroum (+ visite 5 lieux)',
    },
    'h-simeon-1': { nameBg: 'Élève de Siméon', descBg: 'Visite 1 lieu de Siméon' },
    'h-simeon-2': { descBg: 'Visite 2 lieux de Siméon' },
    'h-simeon-3': {
      nameBg: 'Diplomate',
      descBg: 'Photographie l’Église ronde de Véliki Preslav (+ visite 3 lieux)',
    },
    'h-simeon-4': { descBg: 'Découvre pourquoi on appelle Âge d’or le temps de Siméon (+ visite 4 lieux)' },
    'h-simeon-5': {
      nameBg: 'Légende de Siméon',
      descBg: 'Photographie une céramique peinte digne d’un palais (+ visite 5 lieux)',
    },
    'h-samuil-1': { nameBg: 'Élève de Samuel', descBg: 'Visite 1 lieu de Samuel' },
    'h-samuil-2': { nameBg: 'Voïvode', descBg: 'Visite 2 lieux de Samuel' },
    'h-samuil-3': {
      nameBg: 'Défenseur',
      descBg: 'Photographie le monument au tsar Samuel près de sa forteresse (+ visite 3 lieux)',
    },
    'h-samuil-4': { descBg: 'Découvre ce qui se passa à la Belassitsa en 1014 (+ visite 4 lieux)' },
    'h-samuil-5': {
      nameBg: 'Légende de Samuel',
      descBg: 'Photographie la Belassitsa avec sa crête (+ visite 5 lieux)',
    },
    'h-asen-petar-1': { nameBg: 'Élève d’Assen et Pierre', descBg: 'Visite 1 lieu d’Assen et Pierre' },
    'h-asen-petar-2': { descBg: 'Visite 2 lieux d’Assen et Pierre' },
    'h-asen-petar-3': {
      descBg: 'Photographie les quatre cavaliers du monument aux Assen (+ visite 3 lieux)',
    },
    'h-asen-petar-4': {
      descBg: 'Découvre comment débuta l’insurrection d’Assen et Pierre (+ visite 4 lieux)',
    },
    'h-asen-petar-5': {
      nameBg: 'Légende d’Assen et Pierre',
      descBg: 'Photographie l’église Saint-Dimitri à Véliko Tarnovo (+ visite 5 lieux)',
    },
    'h-ivan-shishman-1': { nameBg: 'Élève de Chichman', descBg: 'Visite 1 lieu d’Ivan Chichman' },
    'h-ivan-shishman-2': { descBg: 'Visite 2 lieux d’Ivan Chichman' },
    'h-ivan-shishman-3': {
      nameBg: 'Vassal',
      descBg: 'Photographie la porte de Tsarevets (+ visite 3 lieux)',
    },
    'h-ivan-shishman-4': { descBg: 'Écoute la chanson de l’armée d’Ivan Chichman (+ visite 4 lieux)' },
    'h-ivan-shishman-5': {
      nameBg: 'Légende de Chichman',
      descBg: 'Photographie la forteresse de Baba Vida au bord du Danube (+ visite 5 lieux)',
    },
    'h-rakovski-1': { nameBg: 'Élève de Rakovski', descBg: 'Visite 1 lieu de Rakovski' },
    'h-rakovski-2': { nameBg: 'Compagnon d’armes', descBg: 'Visite 2 lieux de Rakovski' },
    'h-rakovski-3': { descBg: 'Photographie un monument à Rakovski (+ visite 3 lieux)' },
    'h-rakovski-4': {
      nameBg: 'Idéologue',
      descBg: 'Lis l’extrait du « Voyageur de la forêt » dans l’application (+ visite 4 lieux)',
    },
    'h-rakovski-5': {
      nameBg: 'Légende de Rakovski',
      descBg: 'Photographie un sentier de forêt digne d’un haïdouk (+ visite 5 lieux)',
    },
    'h-konstantinov-1': { nameBg: 'Élève d’Aléko', descBg: 'Visite 1 lieu d’Aléko' },
    'h-konstantinov-2': { descBg: 'Visite 2 lieux d’Aléko' },
    'h-konstantinov-3': {
      nameBg: 'Satiriste',
      descBg: 'Photographie la maison d’Aléko à Svichtov (+ visite 3 lieux)',
    },
    'h-konstantinov-4': {
      descBg: 'Lis l’extrait de « À Chicago et retour » dans l’application (+ visite 4 lieux)',
    },
    'h-konstantinov-5': {
      nameBg: 'Légende d’Aléko',
      descBg: 'Photographie ton sac à dos là-haut dans la montagne (+ visite 5 lieux)',
    },
    'h-kliment-1': { nameBg: 'Élève de Clément', descBg: 'Visite 1 lieu de Clément' },
    'h-kliment-2': { descBg: 'Visite 2 lieux de Clément' },
    'h-kliment-3': {
      nameBg: 'Instituteur',
      descBg: 'Photographie une lettre glagolitique, où que tu la trouves (+ visite 3 lieux)',
    },
    'h-kliment-4': { descBg: 'Lis l’éloge de Clément dans l’application (+ visite 4 lieux)' },
    'h-kliment-5': {
      nameBg: 'Légende de Clément',
      descBg: 'Photographie ton nom écrit en glagolitique (+ visite 5 lieux)',
    },
    'h-neofit-1': { nameBg: 'Élève de Néophyte', descBg: 'Visite 1 lieu de Néophyte de Rila' },
    'h-neofit-2': { nameBg: 'Grammairien', descBg: 'Visite 2 lieux de Néophyte de Rila' },
    'h-neofit-3': { descBg: 'Photographie le musée Néophyte de Rila à Bansko (+ visite 3 lieux)' },
    'h-neofit-4': {
      descBg: 'Découvre comment Néophyte montrait le monde entier en classe (+ visite 4 lieux)',
    },
    'h-neofit-5': {
      nameBg: 'Légende de Néophyte',
      descBg: 'Photographie un globe, la Bulgarie tournée vers toi (+ visite 5 lieux)',
    },
    'h-jovkov-1': { nameBg: 'Élève de Yovkov', descBg: 'Visite 1 lieu de Yovkov' },
    'h-jovkov-2': { nameBg: 'Conteur', descBg: 'Visite 3 lieux de Yovkov' },
    'h-jovkov-3': {
      nameBg: 'Écrivain',
      descBg: 'Photographie la maison-mémorial de Yovkov à Dobritch (+ visite 4 lieux)',
    },
    'h-jovkov-4': {
      nameBg: 'Maître',
      descBg: 'Lis l’extrait de « Sur le fil » dans l’application (+ visite 5 lieux)',
    },
    'h-jovkov-5': {
      nameBg: 'Légende de Yovkov',
      descBg: 'Photographie des oiseaux posés sur un fil (+ visite 6 lieux)',
    },
    'h-volov-1': { nameBg: 'Élève de Volov', descBg: 'Visite 1 lieu de Volov' },
    'h-volov-2': { descBg: 'Visite 2 lieux de Volov' },
    'h-volov-3': {
      descBg: 'Photographie un monument aux combattants de l’Insurrection d’Avril (+ visite 3 lieux)',
    },
    'h-volov-4': { descBg: 'Découvre à qui Volov céda le commandement (+ visite 4 lieux)' },
    'h-volov-5': {
      nameBg: 'Légende de Volov',
      descBg: 'Photographie la Yantra, la rivière du dernier voyage de Volov (+ visite 5 lieux)',
    },
    'h-benkovski-1': { nameBg: 'Élève de Benkovski', descBg: 'Visite 1 lieu de Benkovski' },
    'h-benkovski-2': { nameBg: 'Cavalier', descBg: 'Visite 2 lieux de Benkovski' },
    'h-benkovski-3': {
      descBg: 'Photographie Benkovski à cheval au-dessus de Koprivchtitsa (+ visite 3 lieux)',
    },
    'h-benkovski-4': {
      nameBg: 'Le Cavalier volant',
      descBg: 'Découvre pourquoi la troupe de Benkovski fut dite volante (+ visite 4 lieux)',
    },
    'h-benkovski-5': {
      nameBg: 'Légende de Benkovski',
      descBg: 'Photographie le monument d’Oborichté (+ visite 5 lieux)',
    },
    'h-zahari-stoyanov-1': { nameBg: 'Élève de Zahari', descBg: 'Visite 1 lieu de Zahari Stoyanov' },
    'h-zahari-stoyanov-2': { descBg: 'Visite 2 lieux de Zahari Stoyanov' },
    'h-zahari-stoyanov-3': {
      nameBg: 'Chroniqueur',
      descBg: 'Photographie un canon en bois de cerisier (+ visite 3 lieux)',
    },
    'h-zahari-stoyanov-4': {
      descBg: 'Lis la biographie de Zahari Stoyanov dans l’application (+ visite 4 lieux)',
    },
    'h-zahari-stoyanov-5': {
      nameBg: 'Légende de Zahari',
      descBg: 'Photographie ton propre récit écrit de ce voyage (+ visite 5 lieux)',
    },
    'v-1': { nameBg: 'Premier tampon', descBg: 'Visite ton premier lieu' },
    'v-10': { nameBg: 'Curieux', descBg: 'Visite 10 lieux' },
    'v-30': { descBg: 'Visite 30 lieux' },
    'v-75': { descBg: 'Visite 75 lieux' },
    'v-100': { nameBg: 'Vétéran', descBg: 'Visite 100 lieux' },
    'v-170': { descBg: 'Visite 170 lieux' },
    'v-200': { nameBg: 'Collection complète', descBg: 'Visite 200 lieux' },
    'r-rodopi': { nameBg: 'Gardien des Rhodopes', descBg: 'Visite les 25 sites des Rhodopes' },
    'r-stara': { nameBg: 'Cœur du Balkan', descBg: 'Visite les 20 sites de la Stara Planina' },
    'r-trakia': { nameBg: 'Héritier de la Thrace', descBg: 'Visite les 47 sites de Thrace' },
    'r-dobrudzha': { nameBg: 'Gardien de la Dobroudja', descBg: 'Visite les 8 sites de la Dobroudja' },
    'r-dunav': { nameBg: 'Explorateur du Danube', descBg: 'Visite les 8 sites du Danube' },
    'r-strandzha': { nameBg: 'Sentinelle de la Strandja', descBg: 'Visite les 13 sites de la Strandja' },
    'r-rila': { nameBg: 'Seigneur du Rila', descBg: 'Visite les 3 sites du Rila' },
    'r-pirin': { nameBg: 'Gardien du Pirin', descBg: 'Visite les 12 sites du Pirin' },
    'r-sofia': { nameBg: 'Chroniqueur de Sofia', descBg: 'Visite les 19 sites de Sofia' },
    'r-makedonia': { nameBg: 'Sentinelle de Macédoine', descBg: 'Visite les 8 sites de Macédoine' },
    'r-cherno': { nameBg: 'Maître de la mer', descBg: 'Visite les 8 sites de la mer Noire' },
    'r-sredna': { nameBg: 'Gardien de la Sredna Gora', descBg: 'Visite les 11 sites de la Sredna Gora' },
    'p-1000': { nameBg: '1 000 points', descBg: 'Rassemble 1 000 points' },
    'p-3500': { nameBg: '3 500 points', descBg: 'Rassemble 3 500 points' },
    'p-7000': { nameBg: '7 000 points', descBg: 'Rassemble 7 000 points' },
    'p-13000': { nameBg: '13 000 points', descBg: 'Rassemble 13 000 points' },
    'p-20000': { nameBg: '20 000 points', descBg: 'Rassemble 20 000 points' },
    'p-50000': { nameBg: '50 000 points', descBg: 'Rassemble 50 000 points' },
    'site-shipka': {
      nameBg: 'Défenseur de Chipka',
      descBg: 'Visite le monument de la Liberté au pic Chipka',
    },
    'site-rila': {
      nameBg: 'Pèlerin de Rila',
      descBg: 'Visite le monastère de Rila — patrimoine de l’UNESCO',
    },
    'site-troyan': {
      nameBg: 'Fidèle de Troyan',
      descBg: 'Visite le monastère de Troyan — le troisième de Bulgarie',
    },
    'site-bachkovo': {
      nameBg: 'Pèlerin de Batchkovo',
      descBg: 'Visite le monastère de Batchkovo — le deuxième de Bulgarie',
    },
    'site-dryanovo': {
      nameBg: 'Défenseur de Drianovo',
      descBg: 'Visite le monastère de Drianovo — forteresse de l’Insurrection d’Avril',
    },
    'site-rozhen': {
      nameBg: 'Errant de Rojen',
      descBg: 'Visite le monastère de Rojen — le plus grand du Pirin',
    },
    'site-preobrazhenski': {
      nameBg: 'Saint Jean-Baptiste',
      descBg: 'Visite le monastère Saint-Jean-Baptiste',
    },
    'site-ivanovo': {
      nameBg: 'Vagabond d’Ivanovo',
      descBg: 'Visite les églises rupestres d’Ivanovo — patrimoine de l’UNESCO',
    },
    'site-basarbovo': {
      nameBg: 'Ermite de Bassarbovo',
      descBg: 'Visite le monastère rupestre Saint-Dimitri de Bassarbovo',
    },
    'site-aladja': {
      nameBg: 'Mystère d’Aladja',
      descBg: 'Visite le monastère rupestre d’Aladja, près de Varna',
    },
    'site-glozhene': {
      nameBg: 'Grimpeur de Glojené',
      descBg: 'Visite le monastère de Glojené Saint-Georges',
    },
    'site-cherepish': {
      nameBg: 'Laïc de Tcherepich',
      descBg: 'Visite le monastère de Tcherepich de la Dormition',
    },
    'site-chiprovtsi': { nameBg: 'Rebelle de Tchiprovtsi', descBg: 'Visite le monastère de Tchiprovtsi' },
    'site-zemen': {
      nameBg: 'Chroniqueur de Zemen',
      descBg: 'Visite le monastère de Zemen Saint-Jean-le-Théologien',
    },
    'site-kuklen': { nameBg: 'Guérisseur de Kouklen', descBg: 'Visite le monastère de Kouklen' },
    'site-nevski': {
      nameBg: 'Pèlerin de Nevski',
      descBg: 'Visite la cathédrale Saint-Alexandre-Nevski à Sofia',
    },
    'site-sv-nedelya': { nameBg: 'Fidèle de Sofia', descBg: 'Visite l’église Sveta Nédélia à Sofia' },
    'site-rotonda': {
      nameBg: 'Pisteur romain',
      descBg: 'Visite la rotonde Saint-Georges — le plus vieil édifice de Sofia',
    },
    'site-sv-sofia': {
      nameBg: 'Protecteur de Serdica',
      descBg: 'Visite l’église Sainte-Sophie — elle a donné son nom à la capitale',
    },
    'site-40-martyrs': {
      nameBg: 'Chroniqueur royal',
      descBg: 'Visite l’église des Quarante-Martyrs — l’indépendance y fut proclamée',
    },
    'site-arbanasi': {
      nameBg: 'Peintre d’icônes d’Arbanassi',
      descBg: 'Visite l’église de l’Archange-Michel à Arbanassi',
    },
    'site-dobarsko': {
      nameBg: 'Mystique de Dobarsko',
      descBg: 'Visite l’église de Dobarsko et ses fresques mystérieuses',
    },
    'site-red-church': {
      nameBg: 'Croisé rouge',
      descBg: 'Visite l’Église rouge — basilique paléochrétienne du Ve s.',
    },
    'site-basilica': {
      nameBg: 'Archéologue de Philippopolis',
      descBg: 'Visite la basilique épiscopale de Philippopolis',
    },
    'site-pliska': { nameBg: 'Lettré de Pliska', descBg: 'Visite la grande basilique de Pliska' },
    'site-golden-church': {
      nameBg: 'Orfèvre de Preslav',
      descBg: 'Visite l’Église ronde (dorée) de Preslav',
    },
    'site-momchilovtsi': {
      nameBg: 'Croyant des Rhodopes',
      descBg: 'Visite l’église Saints-Constantin-et-Hélène à Momtchilovtsi',
    },
    'site-sunken': { nameBg: 'Errant des eaux', descBg: 'Visite l’église engloutie du lac de Jrebtchévo' },
    'monastery-5': { nameBg: 'Pèlerin novice', descBg: 'Visite 5 monastères ou églises' },
    'monastery-10': { nameBg: 'Voyageur pieux', descBg: 'Visite 10 monastères ou églises' },
    'monastery-20': { nameBg: 'Guide spirituel', descBg: 'Visite 20 monastères ou églises' },
    'monastery-master': {
      nameBg: 'Pèlerin sacré',
      descBg: 'Visite les 36 monastères et églises de la carte — un exploit légendaire !',
    },
    'site-batak': {
      nameBg: 'Le massacre de Batak',
      descBg: 'Visite l’église historique Sveta Nédélia à Batak — mémorial des victimes de 1876',
    },
    's-dawn': {
      nameBg: 'L’Éveillé',
      descBg: 'Badge secret',
      hintBg: 'Les voyageurs matinaux en voient plus… Essaie entre 8 et 9 heures du matin.',
    },
    's-rain': {
      nameBg: 'La première étincelle',
      hintBg: 'Chaque voyage commence par un petit pas. Accomplis ta première mission.',
    },
    's-photo': {
      nameBg: 'Chasseur de souvenirs',
      hintBg: 'L’objectif est ton meilleur compagnon. Réussis 5 tâches photo.',
    },
    's-quiz': {
      nameBg: 'Gardien du savoir',
      hintBg: 'Savoir, c’est pouvoir ! Réponds juste à 5 questions des missions de sites.',
    },
    's-speed': {
      nameBg: 'Conquérant des routes',
      hintBg: 'Un jour, bien des lieux… Visite 5 sites en une journée.',
    },
    's-week': {
      nameBg: 'Errant de la semaine',
      hintBg: 'La constance paie. Explore pendant 7 jours différents.',
    },
    's-all-heroes': {
      nameBg: 'La clé de la Bulgarie',
      hintBg: 'Seul un vrai connaisseur de l’histoire trouvera tous les héros…',
    },
    's-easter': {
      nameBg: 'Le trésor caché',
      hintBg: 'Certains secrets attendent patiemment qu’on les trouve…',
    },
  },
  types: {
    hero: { labelBg: 'Héros' },
    visit: { labelBg: 'Sites' },
    region: { labelBg: 'Régions' },
    points: { labelBg: 'Points' },
    secret: { labelBg: 'Secrets' },
  },
  rarities: {
    uncommon: { labelBg: 'Peu commun' },
  },
};
