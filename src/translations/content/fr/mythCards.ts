/*
 * Holds the French stories for the myth cards as a flat map from card id to one paragraph of plain
 * text. A lookup takes a single step: texts['myth-hala'] yields the whole story, with no title,
 * markup or line breaks inside it. Nothing is computed and no entry refers to another, so one
 * story can be reworded without touching the rest. The type import only serves compile-time
 * checking and disappears from the emitted JavaScript.
 */
import type { MythCardTexts } from '../language';

/**
 * Keys are identifiers, not display text: they keep their own Latin spelling even where the French
 * differs, as with 'myth-sharkolia', whose story says Charkolia. Correct a name inside the story
 * and leave the key alone, or lookups by the old id yield undefined. The hyphen is why keys need
 * quotes. Speech runs inline without quotation marks, and apostrophes are the curly ’ since a
 * straight one would close the string. Some tales overlap on purpose of subject, not by
 * duplication: 'myth-stobski' and 'myth-kamenata-svatba' both tell of a petrified wedding but
 * differ in detail, so neither can replace the other.
 */
export const texts: MythCardTexts = {
  'myth-orpheus':
    'Dès qu’Orphée touchait sa lyre, les rivières ralentissaient et les loups se couchaient près des agneaux. Par amour pour Eurydice, il descendit vivant au royaume des morts et émut même Hadès. Il se retourna trop tôt et la perdit pour toujours. Il est aujourd’hui la voix des Rhodopes et de toute chanson qui vient du cœur.',
  'myth-evridika':
    'Eurydice était une nymphe des bois et la mariée la plus heureuse des Rhodopes. Un serpent la mordit dans l’herbe et son rire s’éteignit. Orphée l’avait presque tirée de l’ombre, mais il se retourna et la perdit pour toujours. Depuis, nous savons que l’amour demande aussi la confiance.',
  'myth-dionysus':
    'Dionysos parcourait le monde, couronné de lierre, avec une bruyante bande de satyres. Il apprit aux gens à planter la vigne, à chanter et à oublier un moment leurs soucis. Dans les montagnes de Thrace, ses prêtres lisaient l’avenir dans la flamme vive. Il revit aujourd’hui dans toutes les vendanges joyeuses.',
  'myth-krali-marko':
    'Marko était un petit berger chétif, jusqu’au jour où il vit le bébé d’une samodiva dormir en plein soleil. Il lui fit de l’ombre avec des branches et s’assit pour le garder. En remerciement, la samodiva l’allaita, et il devint le plus fort des héros sous le ciel. Ses pas se voient encore sur les pierres.',
  'myth-sharkolia':
    'Charkolia ne se laissait seller par personne d’autre. Marko avait choisi ce cheval parce que c’était le seul qu’il n’avait pu faire tournoyer par la queue, et depuis il partageait son vin avec lui : une coupe pour le héros, une coupe pour le cheval. Où ils sautaient une montagne, il restait dans la roche l’empreinte d’un sabot, pleine de pluie.',
  'myth-bozdugan':
    'Personne d’autre que Marko ne pouvait décoller cette masse du sol. Quand le monde se remplit de fusils, le héros s’attrista et la lança jusque dans la mer. Il dit : quand la masse remontera, un autre héros comme moi naîtra. Depuis, les pêcheurs regardent deux fois leurs filets.',
  'myth-bonus-marko':
    'Les vieux ne croyaient pas que Marko était mort. Ils disaient qu’il dort dans une grotte profonde et que son sabre est planté dans le rocher au-dessus. Chaque année, la lame sort de la longueur d’un grain. Quand elle sera tout entière dehors, le héros bâillera, s’étirera et cherchera son cheval.',
  'myth-hitar-petar':
    'Hitar Petar n’avait ni or ni sabre, seulement une poche rapiécée et la langue bien pendue. Notables, juges et marchands venaient le battre au jeu des mensonges et repartaient plus légers d’une bourse. Ce qu’il gagnait, il le distribuait en rires et en pain. C’est pourquoi, dans les contes, il vieillit, mais ne perd jamais.',
  'myth-hp-dqvola':
    'Petar et le Diable semèrent un champ ensemble. Le Diable réclama la moitié du haut, et Petar planta des oignons. L’année suivante, le Malin choisit celle du bas, et il poussa du blé. Alors le Diable jeta sa houe et jura de ne plus jamais se mettre au travail avec un Bulgare.',
  'myth-hp-gostilnichar':
    'Un pauvre tenait son pain sec au-dessus de la vapeur du chaudron et le mangeait ainsi. L’aubergiste réclama de l’argent pour l’odeur. Hitar Petar sortit une bourse, la fit tinter à son oreille et dit : il mange du parfum, toi, tu touches du tintement. Toute l’auberge riait, et le chaudron bouillait toujours.',
  'myth-nastardin':
    'Nasreddine Hodja demanda à Hitar Petar de lui raconter un mensonge. J’ai oublié mon sac à mensonges à la maison, répondit Petar ; prête-moi ton âne pour aller le chercher et tiens ce mur, il va tomber. Le hodja le tint jusqu’au soir. Le mur était toujours là ; c’est l’âne qui manquait.',
  'myth-zmej-goryanin':
    'Le dragon vivait haut dans les rochers et gardait le village en dessous. Dès que montait un nuage de grêle, il s’envolait, du feu sous les ailes, et se battait avec les halas jusqu’à ce que les champs soient sauvés. La nuit, il descendait à la fontaine regarder une jeune fille. Elle dépérissait et ne disait à personne pourquoi.',
  'myth-karakondjul':
    'Le karakondjoul ne sort que pendant les Jours sales, de Noël à l’Épiphanie. Il guette les retardataires aux ponts et aux carrefours, saute sur leur dos et se fait porter jusqu’à l’aube. Dès que chante le premier coq, il plonge dans la rivière. C’est pourquoi, ces nuits-là, les gens sages restent chez eux.',
  'myth-lamya':
    'La lamia se coucha sur la source et coupa l’eau à toute la plaine. Les gens priaient, pleuraient et creusaient en vain, jusqu’à ce que vienne saint Georges sur un cheval blanc. De ses têtes tranchées coulèrent trois rivières : l’une de blé, l’autre de vin, la troisième de lait et de miel.',
  'myth-vampir':
    'Le vampire venait dans le noir, silencieux comme la brume sur la mer, et comptait les maisons les yeux fermés. Les vieilles femmes savaient l’arrêter : elles semaient du millet devant le seuil. Il ne pouvait passer sans compter les grains, et il comptait encore quand chantait le premier coq.',
  'myth-madara':
    'Dans la paroi à pic de Madara, raconte-t-on, il y a une porte sans serrure. Elle s’ouvre un instant, quand le premier rayon touche le cavalier de pierre, et qui la franchit entend ses sabots. Personne ne l’a vue deux fois. Mais tous ceux qui se sont tenus en bas à l’aube parlent doucement.',
  'myth-baba-vida':
    'Un seigneur du Danube avait trois filles : Vida, Koula et Gamza. Les deux cadettes se marièrent à la hâte, et leurs maris burent et dépensèrent tout. Vida ne prit personne. Elle éleva une forteresse aux murs épais et recueillit ses sœurs derrière eux. Les gens l’appelèrent Baba Vida, grand-mère Vida.',
  'myth-pliska':
    'L’empereur Nicéphore entra dans Pliska, brisa les sceaux du trésor de Kroum et rit. Il prit le chemin du retour avec des chariots pleins de butin, mais au défilé l’attendaient des murs de bois et des Bulgares éveillés. Depuis, on dit : l’or de Pliska se prend, mais ne s’emporte pas.',
  'myth-magura':
    'Il y a des milliers d’années, quelqu’un entra dans la Magoura avec une torche et se mit à dessiner sur les parois au guano de chauve-souris. Des femmes aux bras levés, des chasseurs, des animaux, le soleil. Ce qu’ils fêtent, personne ne s’en souvient plus. Mais quand la lumière tremble, la danse repart.',
  'myth-sozopol':
    'À Apollonia se dressait un Apollon de bronze, haut comme une maison de quatre étages, et les navires le voyaient de loin. Les Romains l’emportèrent comme butin, et l’on perdit sa trace. Mais les pêcheurs croient que le dieu regarde vers chez lui : c’est pourquoi le soleil se lève ici droit de la mer.',
  'myth-bolata':
    'Les rochers rouges de Bolata cachent si bien la baie que, de la mer, seul la trouve celui qui y est déjà venu. On raconte que des pirates y entraient, lanternes éteintes, et partageaient leur butin sur le sable. Il y a un coffre qu’ils n’eurent pas le temps de partager. Le ressac le roule encore la nuit.',
  'myth-aladja':
    'Le dernier moine d’Aladja, dit-on, fait encore le tour des cellules blanches dans le rocher. S’il rencontre quelqu’un dans la forêt, il demande s’il naît des enfants et si les oiseaux chantent. Quand il entend que tout va bien, il hoche la tête et se fond entre les arbres. C’est qu’il n’est pas encore temps de remettre les clés.',
  'myth-vihren':
    'Au Vihren vivait Péroun, le maître du tonnerre. Quand il se fâchait, il lançait des éclairs sur les sommets voisins, et quand il était gai, il laissait le tourbillon danser sur le marbre. Les montagnards ôtent encore leur chapeau là-haut. Les uns par respect, les autres parce que le vent l’a déjà pris.',
  'myth-rilski-ezera':
    'À Rila vivaient un géant et une géante qui s’aimaient plus que tout. Quand les forces du mal les séparèrent, elle pleura, et ses larmes remplirent sept creux dans la roche. Le plus haut est clair comme une Larme, et dans l’Œil la montagne se voit telle qu’elle fut.',
  'myth-rilski-manastir':
    'Le tsar Pierre envoya à l’ermite Jean une coupe pleine d’or et un plat de fruits. Saint Jean garda les fruits et rendit l’or : moi, je n’en ai pas besoin, et toi, tu as des soldats et des pauvres. Tous deux s’inclinèrent de loin, chacun sur sa colline.',
  'myth-stobski':
    'Une noce passait près de Stob quand le vent souleva le voile de la mariée. Le témoin la vit, oublia qui il était et voulut l’embrasser. Le ciel s’assombrit, et toute la noce fut changée en pierre : la mariée, les invités et jusqu’aux zournas. La pluie leur lave les chapeaux aujourd’hui encore.',
  'myth-melnishki':
    'La pluie tailla, le vent lissa, et du sable de Melnik poussèrent des tours, des champignons et des sabres. Le soir, leurs ombres se mettent à bouger, et l’on jurerait que la ville a une autre ville derrière elle. Des samodivas y vivent, disent les vieux vignerons, et ce sont elles qui boivent aux tonneaux.',
  'myth-vratsata':
    'Deux rochers gardent le chemin du Balkan comme une porte ouverte, et la ville au-delà en a pris son nom. On raconte que la nuit la porte se referme à demi pour que la montagne se repose. Le retardataire doit frapper trois fois à la pierre et dire une bonne parole.',
  'myth-bozhiya-most':
    'Des réfugiés, leurs enfants dans les bras, arrivèrent à une rivière en crue, et derrière eux on entendait déjà les chevaux de leurs poursuivants. Ils prièrent pour un passage, et le rocher se courba au-dessus de l’eau comme un arc-en-ciel. Le dernier passa aussi. Depuis, personne n’a su bâtir un pont qui tienne si solidement.',
  'myth-samodiva':
    'Les samodivas dansent au clair de lune jusqu’à ce que l’herbe se couche en cercle. Un berger cacha la chemise de la plus jeune, et elle le suivit. Elle pétrissait, tissait et se taisait. Au baptême de leur fils, elle demanda sa chemise, le temps d’une danse. Au troisième tour, ses pieds ne touchaient plus terre.',
  'myth-hala':
    'La hala est un nuage noir avec des yeux. Où elle passe, le blé reste debout, mais les épis sont vides. Contre elle sortent les dragons et le zdouhatch : un homme qui s’endort en plein labour pendant que son âme se bat là-haut. Aussi ne déplace-t-on pas un laboureur endormi. Son âme doit retrouver par où entrer.',
  'myth-talasam':
    'Les maçons mesurèrent avec un fil l’ombre d’un passant et emmurèrent le fil, pour que la tour tienne. Quarante jours plus tard, l’homme se coucha et ne se leva plus. Depuis, il fait le tour des murs et les soutient de la paume. Au bon maître, il ne fait pas de mal. Il veut seulement qu’on sache qu’il est là.',
  'myth-yuda':
    'La youda peigne ses cheveux au-dessus de l’eau profonde et les laisse flotter. Qui tend la main vers eux croit avoir saisi des algues. Quand monte la brume, elle appelle avec la voix de quelqu’un qui te manque. Elle ne te connaît pas. Elle connaît celui que tu attends.',
  'myth-zmeyitsa':
    'La dragonne choisit un berger qui chantait quand il se croyait seul. Son troupeau donnait plus de lait, et les chiens cessèrent d’aboyer. Il voulut en épouser une autre, et sur la noce s’amassa un nuage grand comme la ronde des danseurs. On ne retrouva que son bonnet, sec au milieu des flaques.',
  'myth-sura-lamia':
    'La lamia grise exigeait de la ville une personne par jour. On attacha sur le rivage la fille du tsar. Un cavalier inconnu s’endormit sur son genou, et elle le réveilla d’une larme. Il trancha la tête qui mangeait. Il lui reste celle qui écoute. Voilà pourquoi les pêcheurs ne parlent jamais d’elle.',
  'myth-hades':
    'Quand les frères se partagèrent le monde, il resta à Hadès ce dont personne n’avait voulu. À la fin, tout devient sien, et il ne se presse pas. Une seule fois, une lyre résonna dans son royaume. Il l’écouta jusqu’au bout et laissa partir une ombre. On dit qu’il monte parfois jusqu’au seuil et tend l’oreille.',
  'myth-bolyarin':
    'Quand Tarnovo tomba, un boyard resta à son poste. Il n’y avait personne pour lui dire que sa garde était finie. La nuit, il s’incline devant une porte qui n’existe plus et regarde les mains des visiteurs. Qui emporte une pierre du rempart entend des pas dans son propre couloir.',
  'myth-nav':
    'Les navi sont des âmes que personne n’a accompagnées. Elles volent la nuit comme des oiseaux nus et pleurent. Elles ne craignent que le silence, aussi se posent-elles sous le toit où quelqu’un raconte. Si tu entends pleurer dans le ciel, jette de l’eau en l’air et donne-leur un nom. Les pleurs cessent, et une plume reste sur le seuil.',
  'myth-cherniq-starec':
    'La Mort vint chercher un maçon, et il la pria d’attendre qu’il ait posé la dernière pierre. Elle accepta. Depuis, le vieillard en noir veille à ce qu’aucun mur ne soit achevé. Le matin, il manque toujours une pierre à la maçonnerie fraîche.',
  'myth-kamenata-svatba':
    'Le vent souleva le voile, et le beau-père envia son fils, un instant seulement. Il fut pétrifié le premier, puis les invités, en plein rire. La mariée pria qu’on la laisse en vie le temps de finir de pleurer. Devant elle, il y a de l’eau même par la pire sécheresse. Seul le marié n’a pas encore compris.',
  'myth-kamenite-gabi':
    'Des brigands poursuivaient quatre sœurs à travers champs. Elles se mirent dos à dos et prièrent le ciel de ne pas les livrer. Quand la poussière retomba, quatre pierres à chapeau se dressaient là. Le faucon de l’aînée se posa sur la plus haute. On dit que ses arrière-petits-enfants s’y posent encore.',
  'myth-pobiti-kamani':
    'Un jeune homme demanda le secret de l’immortalité. Écris mon nom avec des pierres, lui répondit le ciel. Année après année, il aligna des colonnes, jusqu’au jour où il vit que sa bien-aimée avait blanchi à l’attendre. Il lâcha la dernière pierre dans le sable et alla vers elle. Le nom reste inachevé.',
  'myth-kaliakra':
    'La forteresse brûlait, et il restait quarante jeunes filles à la pointe du cap. Elles tressèrent leurs cheveux ensemble pour qu’aucune ne soit seule, se prirent la main et s’avancèrent vers la mer. Par vent du nord, les pêcheurs entendent encore leur chant. Compte les voix : il y en a quarante et une.',
  'myth-trapezitsa':
    'Quand Tarnovo tomba, une table resta dressée sur la colline. Un maçon surpris là-haut par la nuit vit des boyards au visage pâle et une place vide avec un nom écrit. Ce n’est pas moi, dit-il, bien qu’il ne sût pas lire. Pas encore, fit le plus vieux, et il redressa le couteau près de l’assiette.',
  'myth-patriarshia':
    'Le bourreau leva l’épée sur le patriarche Euthyme, et son bras resta en l’air, comme s’il n’était plus à lui. Le vieillard pria pour ce bras, et l’épée tomba toute seule. On l’envoya en exil. Toute la ville le suivit jusqu’au dernier tournant, et le bourreau marchait derrière tous les autres.',
  'myth-kaleto':
    'Chaque armée qui quittait Kaléto y laissait un garde et lui promettait de revenir. Le Thrace, le Romain et le Bulgare attendent toujours. La nuit, ils partagent un feu. Un garçon s’endormit sur le mur et se réveilla couvert de trois manteaux. Au lever du soleil, ils se changèrent en herbe.',
  'myth-krushunski':
    'Les samodivas se baignaient ici et jetaient leurs chemises sur le rocher. Un jeune homme vint dans le noir en voler une, mais il y en avait des milliers, toutes mouillées. À l’aube, elles se pétrifièrent telles quelles. Il cherche toujours la sienne. Voilà pourquoi ça goutte : il les essore une à une.',
  'myth-raysko-praskalo':
    'Une samodiva aima un berger. Il vieillissait, elle non. Elle monta au sommet et demanda au ciel une eau qui rend les années. Pendant qu’elle descendait, l’eau coula entre ses doigts et tomba du rocher. Elle retourna en chercher. Le berger n’est plus là depuis longtemps, et elle en porte toujours.',
  'myth-nesebar':
    'Les matins calmes, les pêcheurs voient des rues sous leurs barques. L’un d’eux plongea pour son ancre et arriva devant une porte à l’anneau brillant. Il frappa, par politesse, et rien ne se passa. Le soir même, à trois rues du rivage, sa femme entendit une voix sous le plancher : qui est là ?',
  'myth-ropotamo':
    'La lamia grise entrait de la mer dans la rivière et guettait les barques, et un lion la regardait du rocher. Elle tendit la griffe vers un enfant endormi, et le lion bondit. L’eau se referma sur eux deux. Au matin, une tête de pierre regardait du rocher, et des nénuphars blancs flottaient sur la rivière.',
  'myth-begliktash':
    'Le prêtre de Begliktach poussait chaque jour une pierre, et le temps avançait. Une mère avec son enfant malade lui demanda un jour de plus. Il ne poussa pas la pierre, et le soleil s’arrêta sur la forêt. L’enfant ouvrit les yeux. Alors le prêtre bougea la pierre, et ses cheveux blanchirent aussitôt.',
  'myth-troyanski':
    'Un moine portait en Valachie une icône de la Vierge à trois mains. Trois fois il partit de chez l’ermite près de la rivière, et trois fois le cheval fit demi-tour. Il la laissa et pleura. Au tournant, il se retourna : quelqu’un lui faisait signe du seuil, et l’ermite se tenait les bras croisés.',
};
