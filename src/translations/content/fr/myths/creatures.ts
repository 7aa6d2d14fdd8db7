import type { CreatureTaleTexts } from '../../language';

export const texts: CreatureTaleTexts = {
  zmey: {
    descriptionBg: 'Gardien ailé, visible seulement pour la jeune fille qu’il aime.',
    loreBg:
      'Le zmeï est le maître de son village. Il vit dans les rochers ou dans un vieil arbre et, quand la hala amène la grêle, il s’envole contre elle et se bat jusqu’à ce que des étincelles gouttent du nuage. Au matin, le blé est debout, et la forêt sent le brûlé.\n\nDe jour, il est aigle, couleuvre ou grand gaillard avec des ailes sous les bras, mais son vrai visage n’est vu que par la jeune fille dont il s’est épris. Elle pâlit, cesse de rire aux veillées et regarde sans cesse vers la cheminée, car c’est par là qu’il viendra.\n\nLes mères reconnaissaient la fin à une chose. Un soir, leur fille laissait sur le seuil une cruche pleine, alors que la fontaine était à sec depuis une semaine. Et de la cruche montait de la vapeur.',
    oldTaleBg:
      '« Ne t’assieds pas seule près de la fontaine dans le noir, ma fille. Si des étincelles tombent et que personne d’autre ne les voit, ne réponds pas et ne te lève pas. Le zmeï n’enlève pas. Il demande trois fois, et à la troisième c’est toi qui lui diras ton nom. »',
    weaknessBg:
      'Tanaisie, mélilot et gentiane, bouillis ensemble. Si l’on en arrose la jeune fille aimée, le zmeï perd sa trace.',
  },
  lamya: {
    descriptionBg: 'Serpent insatiable à têtes de chien, qui arrête les rivières.',
    loreBg:
      'La lamia naît quand une tête de serpent coupée trouve une corne de bœuf et y prend racine. Elle reste quarante jours dans le noir. Si le soleil la voit pendant ce temps, elle meurt. C’est pourquoi elle choisit toujours une grotte.\n\nPuis elle descend aux sources, se couche sur l’eau et la retient jusqu’à ce que le village lui donne ce qu’elle réclame : d’abord un agneau, puis un veau, enfin un tirage au sort entre les maisons. De la fontaine sèche vient une odeur de moisi, et les gens savent que quelqu’un, dedans, les compte.\n\nDans les chansons, saint Georges la tue. De ses trois têtes coulent trois rivières : blé doré, lait frais et vin rouge. Tout ce qu’elle avait avalé revint aux gens. Seuls ceux que le sort avait désignés, personne ne les revit plus.',
    oldTaleBg:
      '« Si la fontaine se tarit d’un coup, ne regarde pas dans le bec. La lamia est couchée de l’autre côté et regarde dehors. Verse ta dernière eau sur la pierre et reviens à reculons. Il pleuvra, mais ne demande pas qui a payé. »',
    weaknessBg: 'De la chaux vive cachée dans une peau d’agneau, et la lance de saint Georges.',
  },
  samodiva: {
    descriptionBg: 'Beauté des bois dont la force est cachée dans sa chemise blanche.',
    loreBg:
      'De l’Annonciation à l’automne, les samodivas règnent sur les sources des bois. Elles se baignent au clair de lune, étendent leurs chemises sur les branches et dansent une ronde dont l’herbe, au matin, reste couchée en cercle. Dans le cercle pousse la fraxinelle, et aucune bête n’y paît.\n\nElles aiment un bon kaval. Si elles rencontrent un berger, elles le font jouer jusqu’au premier coq. S’il tient, elles lui offrent une herbe contre un mal incurable. S’il se trompe, la mélodie lui reste, et les noms des siens se perdent un à un.\n\nQui cache la chemise d’une samodiva l’emmènera chez lui. Elle pétrira, tissera et se taira. Et chaque nuit, quand tous dorment, elle tâtera les murs.',
    oldTaleBg:
      '« Si tu trouves dans la forêt une table mise et une galette chaude, ne t’assieds pas. Passe la ronde par la droite et ne regarde pas à qui sont les pieds qui ne font pas tomber la rosée. Si l’on t’appelle par ton nom, ne te retourne pas : qui t’aime te rattrapera. »',
    weaknessBg: 'Sa chemise blanche. Tant qu’elle ne l’a pas trouvée, elle ne peut s’envoler.',
  },
  karakondjul: {
    descriptionBg: 'Cavalier nocturne des Jours sales, qui monte sur le dos des retardataires.',
    loreBg:
      'Entre Noël et l’Épiphanie, l’eau n’est pas encore baptisée, et les nuits n’ont pas de maître. Alors, des trous d’eau des moulins, sortent les karakondjouls : velus, avec des sabots, un œil et beaucoup de mains froides.\n\nIls attendent au carrefour. Qui rentre tard sent un poids sur son dos et va où on le mène : à travers les ronces, sur la glace, trois fois autour de sa propre maison. Les siens l’entendent passer sous la fenêtre et croient que c’est le vent.\n\nDès qu’un coq chante, la charge disparaît. L’homme est pieds nus dans un champ étranger et ne se souvient de rien. Seulement, jusqu’au printemps, ses épaules gardent l’empreinte de deux genoux.',
    oldTaleBg:
      '« Jusqu’à l’Épiphanie, ne sors pas sans une bouchée de pain et une gousse d’ail. Si quelque chose t’arrête en chemin, tends-lui un tamis et dis : compte les trous. Il est bête, il commencera. Seulement, ne reste pas voir où il en est. »',
    weaknessBg:
      'L’ail, le feu et le chant du coq. C’est le tamis qui le retarde le plus : il ne peut passer avant d’en avoir compté les trous.',
  },
  talasam: {
    descriptionBg: 'Ombre emmurée qui garde la maison d’un autre et cherche la sortie la nuit.',
    loreBg:
      'Les vieux bâtisseurs savaient qu’un pont ou une tour ne tient pas sans une âme. Ils guettaient un passant, mesuraient en secret son ombre avec un fil et emmuraient le fil. L’homme poursuivait sa route et, quarante jours plus tard, se couchait et ne se relevait pas. Le bâtiment tenait.\n\nDepuis, il est talassam. La nuit, il fait le tour des murs, frappe aux poutres et cherche l’endroit où on l’a arrêté. Au bon maître de maison, il ne fait pas de mal. Il veut seulement qu’on sache que lui aussi vit ici.\n\nParfois, des enfants le voient. Ils décrivent un homme la paume contre le mur, comme s’il le soutenait. Puis ils demandent pourquoi son ombre est plus courte que lui d’un fil.',
    oldTaleBg:
      '« Si tu passes près d’un chantier, rentre ton ombre. Ne reste pas au soleil devant un maçon qui tient un fil, quand même il te sourirait. Si tu sens le soir que quelque chose t’attire là-bas, il est trop tard : le mur connaît déjà ta taille. »',
    weaknessBg: 'Le premier coq. Et si tu lui laisses du pain chaud près du mur, il te gardera aussi.',
  },
  vampir: {
    descriptionBg: 'Défunt qui n’a pas compris qu’il devait dormir.',
    loreBg:
      'Si un chat saute par-dessus le mort, si une ombre passe sur lui, la quarantième nuit il se lève. Au début, il n’est qu’une ombre : il éteint les bougies, renverse la farine, s’assied sur la poitrine des dormeurs et leur prend le souffle.\n\nPuis il se met à ressembler à un vivant. Il part dans un village lointain, prend un métier, se marie. Un brave homme, sauf que le samedi personne ne le trouve, et que chez lui le pain n’a pas de sel. Si l’on touche son épaule, il n’y a pas d’os sous l’habit.\n\nSeul le voit l’homme du samedi, né le jour des morts, avec son chien. Quand tous deux traversent le village, chacun écoute derrière sa porte. Le chien n’aboie pas. Il s’arrête devant un portail et se couche.',
    oldTaleBg:
      '« On ne laisse pas un mort seul, ma fille. Garde le chat dehors, couvre le miroir et dis au mort par où aller. Et si, après quarante jours, tu entends à la porte une voix connue, attends qu’elle appelle une troisième fois. Eux n’appellent que deux fois. »',
    weaknessBg: 'Une épine d’aubépine. Le samedi, il est dans sa tombe, et l’on peut alors l’y trouver.',
  },
  yuda: {
    descriptionBg: 'Méchante sœur des samodivas, dont les cheveux tirent vers le fond.',
    loreBg:
      'Les youdas vivent là où l’eau est profonde et le rocher en surplomb. Elles se peignent au-dessus du trou d’eau et laissent flotter leurs cheveux. Qui tend la main croit avoir saisi des algues.\n\nDans une vieille chanson, une samodiva bâtit une ville entre ciel et terre. Pour pieux elle plante des braves, pour haie elle tresse des mariées, et pour les fenêtres il lui faut des visages d’enfants. La ville fut belle. Il n’y manquait qu’une porte, car personne n’en repartait.\n\nSi le brouillard se lève, la youda y appelle avec la voix de quelqu’un qui te manque. C’est là sa force. Elle ne te connaît pas. Elle connaît celui que tu attends.',
    oldTaleBg:
      '« Dans le brouillard, ne réponds pas de la rive. La youda se souvient des mots, mais pas de la façon dont on reprend son souffle entre eux. Et ne prends pas un peigne trouvé sur une pierre, si beau soit-il. À l’autre bout, il y a encore des cheveux. »',
    weaknessBg:
      'Tanaisie et valériane glissées dans la ceinture. Si tu la nommes « youda », elle perd la voix qu’elle a prise.',
  },
  'sura-lamia': {
    descriptionBg: 'Lamia grise de la mer, qui lève des vagues sans vent.',
    loreBg:
      'Soura veut dire grise : la couleur de la mer avant qu’elle se fâche. C’est aux mouettes que les pêcheurs la savent proche. Elles se tiennent toutes sur la rive et regardent du même côté.\n\nLes chansons racontent qu’elle réclamait à la ville une personne par jour. Vint le tour de la fille du roi. On l’attacha sur le sable, une couronne de fleurs sur la tête. Passa un cavalier inconnu, si las qu’il s’endormit sur son genou. Les vagues se dressèrent, et elle n’eut pas le cœur de le réveiller. C’est une larme qui le réveilla.\n\nLe cavalier trancha la tête qui mangeait. On dit que la lamia en avait deux autres, avec lesquelles elle écoutait. C’est pourquoi, quand vient une vague sans vent, les vieux pêcheurs parlent du temps, des filets, de n’importe quoi. Sauf de ce qu’ils ont à bord.',
    oldTaleBg:
      '« Si le vent tombe et que le filet pèse, ne tire pas, mon fils. Lâche la corde et donne ton pain à la mer. Ton grand-père a remonté une fois un filet pareil. Il n’y avait pas de poisson dedans. Il y avait un œil, et il le connaissait. »',
    weaknessBg: 'L’eau douce. C’est pourquoi les barques se cachent aux embouchures des rivières.',
  },
  zmeyitsa: {
    descriptionBg: 'Sœur du zmeï, qui s’éprend des bergers et ne les lâche plus.',
    loreBg:
      'La dragonne choisit un berger qui chante quand il se croit sans témoin. D’abord son troupeau donne plus de lait. Puis les chiens cessent d’aboyer la nuit et se couchent, le museau vers la montagne.\n\nAux yeux des gens, il a l’air malade : il mange peu, sourit au vide, se chauffe les mains à un feu que personne n’a allumé. Pour lui, la cabane est un palais, et près de lui est assise une femme aux yeux comme des lacs, qui ne cille pas.\n\nS’il va en épouser une autre, un nuage s’amasse sur la noce, grand juste comme la ronde. Parfois il bruine seulement. Parfois on retrouve ensuite son bonnet, sec au milieu des flaques et, dedans, trois écailles d’or pour sa mère.',
    oldTaleBg:
      '« Mon fils, si dans la montagne une femme te sourit et que l’herbe ne plie pas sous elle, fais-lui compliment du beau temps et passe ton chemin. Ne lui dis pas que tu es seul. Ne lui dis pas non plus que tu ne l’es pas. Elle a réponse aux deux. »',
    weaknessBg:
      'Elle ne supporte pas le mensonge. Si son bien-aimé lui ment trois fois, elle s’en va d’elle-même, mais emporte aussi la pluie.',
  },
  hala: {
    descriptionBg: 'Tempête aux mille gosiers, qui dévore le blé du champ et tend la main jusqu’au soleil.',
    loreBg:
      'La hala n’a pas un seul corps. Elle est brouillard qui gronde, tourbillon à queue, nuage noir avec des yeux là où les nuages n’en ont pas. Où elle passe, le blé reste debout, mais les épis sont vides.\n\nContre elle sortent les zmeïs, les aigles et les zdouhatchs. Le zdouhatch est un homme ordinaire qui se couche en plein labour et s’endort, et son âme se bat là-haut. Personne ne doit le déplacer. Si on le retourne, l’âme ne saura plus par où entrer.\n\nLa plus grande hala tend la main vers le soleil. Alors il fait sombre à midi, les coqs chantent hors de l’heure, et les gens battent cloches et poêles pour l’effrayer. Jusqu’ici, elle l’a toujours lâché. Personne n’est sûr que ce soit à cause du bruit.',
    oldTaleBg:
      '« Si tu vois un nuage aller contre le vent, plante une hache dans la cour, le tranchant en l’air, et retourne la table. Et si ton grand-père s’endort sur sa chaise et serre les poings, souffle la lampe et laisse-le. Il est occupé, en ce moment. »',
    weaknessBg: 'Le son des cloches, le tonnerre d’un fusil et une hache au tranchant vers le ciel.',
  },
  bolyarin: {
    descriptionBg: 'Seigneur de Tarnovo resté à son poste quand l’empire n’était plus.',
    loreBg:
      'On raconte que, quand Tarnovo tomba, un boyard ne se rendit pas, ne s’enfuit pas et ne périt pas. Il n’y avait simplement personne pour lui dire que sa garde était finie. Depuis, il veille.\n\nIl paraît là où il y avait une porte, en longue robe bordée d’or. Il s’incline et demande au nom de qui tu viens. La réponse n’a pas d’importance. Pendant que tu parles, il regarde tes mains : sont-elles propres, sont-elles vides, ont-elles cassé quelque chose.\n\nQui emporte une pierre de la muraille entend, la nuit même, des pas dans son propre couloir. Ni pressés, ni fâchés. Les pas d’un homme qui regarde où poster la garde.',
    oldTaleBg:
      '« Sur la muraille du tsar, on marche lentement, et l’on ne crie pas le nom d’un autre depuis la tour. Si quelqu’un te salue à l’ancienne, réponds-lui et ne lui demande pas depuis quand il est là. Il réfléchira, comptera, et alors vous aurez froid tous les deux. »',
    weaknessBg:
      'La parole d’honneur. Si tu la lui donnes, il te fait place, mais s’en souviendra plus longtemps que toi.',
  },
  hades: {
    descriptionBg: 'Maître des ombres, qui ne ment pas et ne se presse pas.',
    loreBg:
      'Quand les trois frères se partagèrent le monde, Zeus prit le ciel, Poséidon la mer, et il resta à Hadès ce que personne n’avait demandé. Depuis, tout finit par être à lui. C’est pourquoi il ne se presse pas.\n\nSon casque le rend invisible, ses chevaux sont noirs. Les anciens évitaient de le nommer et l’appelaient le Riche, car l’or aussi est sous terre. Qui le sent proche n’éprouve pas de peur. Il lui semble seulement avoir déjà tout dit.\n\nUne seule et unique fois, une lyre résonna dans son royaume. Hadès l’écouta jusqu’au bout et laissa partir une ombre. Dans les Rhodopes, on dit que depuis il monte parfois jusqu’au seuil. Pas pour une âme. Pour entendre si quelqu’un ne s’est pas remis à jouer.',
    oldTaleBg:
      '« Ne crie pas dans un trou sans fond. En bas, on compte les voix, et la tienne peut se trouver de trop. Lâche une pièce, dis à qui tu es et va-t’en doucement. Si la pièce ne tinte pas, n’attends pas. Quelqu’un l’a attrapée. »',
    weaknessBg: 'Une chanson chantée par amour. Elle seule l’a fait changer d’avis.',
  },
  'cherniq-starec': {
    descriptionBg: 'Tailleur de pierre sans ombre, qui ne laisse achever aucun mur.',
    loreBg:
      'Personne ne l’a vu venir. Il est assis sur la marche la plus basse quand tu commences à monter, et sur la plus haute quand tu arrives. Son habit est noir, son bâton est noir, et la neige autour de lui ne fond pas.\n\nOn raconte qu’il était tailleur de pierre à la première forteresse. La mort vint le chercher, et il la pria d’attendre qu’il ait posé la dernière pierre. Elle accepta. Depuis, le vieillard veille à ce qu’aucun mur ne soit achevé. Le matin, il manque toujours une pierre à la maçonnerie fraîche.\n\nIl ne pose qu’une question : « Et toi, qu’as-tu laissé à moitié ? » Qui ment redescend vieilli de la forteresse. Qui dit la vérité trouve dans sa poche un petit caillou chaud.',
    oldTaleBg:
      '« Si un vieillard inconnu s’assied près de toi, fais-lui place, mais ne lui demande pas son âge. Il se mettra à compter, et c’est toi qui vieilliras. Et ne lui tends pas de pierre, même s’il la demande poliment. C’est peut-être la dernière. »',
    weaknessBg: 'La parole tenue. Devant qui a fini ce qu’il avait commencé, le vieillard se lève.',
  },
  nav: {
    descriptionBg: 'Âme inquiète à voix d’oiseau, qui rôde autour des toits et cherche son nom.',
    loreBg:
      'Les navs sont des âmes que personne n’a accompagnées : des enfants à qui l’on n’a pas eu le temps de donner un nom, des gens pour qui nul n’était là pour allumer un cierge. Ils volent la nuit comme des oiseaux nus et pleurent de telle sorte que les chats descendent des toits.\n\nIls n’ont pas peur des gens. Ils ont peur du silence. C’est pourquoi ils viennent là où quelqu’un berce un enfant ou raconte près du feu, se posent sous l’avant-toit et écoutent. Si le conte s’arrête au milieu d’un mot, ils frappent de petits coups.\n\nOn peut leur faire un seul bien. Si tu entends pleurer du côté du ciel, jette de l’eau en l’air et dis : « Je te donne un nom. » Puis inventes-en un. Les pleurs cessent. Au matin, il y a une petite plume sur le seuil, et tu ne te rappelles plus quel nom tu as donné.',
    oldTaleBg:
      '« On n’étend pas les langes à la nuit. Si tu y trouves au matin des pas d’oiseau, lave-les et allume un cierge pour celui qui est passé. Il n’était pas venu prendre l’enfant. Il voulait voir à quoi ressemble d’être attendu. »',
    weaknessBg: 'De l’eau et un nom. S’il reçoit les deux, le nav s’en va pour toujours.',
  },
};
