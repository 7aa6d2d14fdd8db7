import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'az-sam-balgarche': {
    excerptBg:
      'Je suis un enfant bulgare, et forte\nest la mère qui m’a donné le jour ;\nriche en beautés, en biens de toute sorte,\nma patrie est mon cher amour.',
    contextBg:
      'Vazov l’écrit pour les enfants quand il a déjà lui-même la moustache blanche. Depuis, il n’est pas d’école en Bulgarie où on ne l’ait dit à voix haute.',
    fullTextBg:
      'Je suis un enfant bulgare, et forte\nest la mère qui m’a donné le jour ;\nriche en beautés, en biens de toute sorte,\nma patrie est mon cher amour.\n\nJe suis un enfant bulgare. J’aime\nnos montagnes verdoyantes ;\nporter le nom de Bulgare même\nest ma joie la plus grande.\n\nJe suis un enfant bulgare et libre,\nje vis dans un libre pays ;\ntout ce qui est bulgare et nôtre,\nje l’aime, l’honore et le chéris.\n\nJe suis un enfant bulgare et grandis\nen de grands jours, un temps de gloire ;\nfils d’une terre magnifique,\nje suis fils d’un peuple de braves.',
  },
  opulchentsite: {
    excerptBg:
      'Portons donc encore la honte à notre front,\nles marques du fouet, les traces du joug ;\nque le dur souvenir de nos jours d’opprobre\npende comme un nuage à notre horizon ;',
    contextBg:
      'En août 1877, quelques milliers de Russes et de volontaires bulgares défendent le col de Chipka trois jours durant contre une armée bien plus nombreuse. Quand les balles manquent, ils se battent avec des pierres. Vazov décrit le combat dans le dernier chant de « L’Épopée des oubliés ». En voici les passages les plus connus.',
    fullTextBg:
      'Portons donc encore la honte à notre front,\nles marques du fouet, les traces du joug ;\nque le dur souvenir de nos jours d’opprobre\npende comme un nuage à notre horizon ;\nque l’histoire nous nie, et que nous nie le siècle,\nque notre nom soit tragique ; que\nla vieille Belassitsa, le nouveau Batak\njettent sur notre passé leur ombre ;\nque l’on nous montre, avec des rires blessants,\nles chaînes brisées et la marque infâme\nque le vieux joug laisse encore à nos cous ;\nque cette liberté nous soit un don !\n\nSoit. Mais nous savons qu’en notre hier tout proche\nluit quelque chose de neuf, de glorieux,\nqui fait fièrement battre nos poitrines\net fait naître en nous de grands sentiments ;\ncar là-bas, au sommet de la montagne\nqui porte le ciel bleu sur ses épaules,\nse dresse une cime sauvage et fameuse,\ncouverte d’os blancs, de mousse sanglante,\nmonument géant d’un exploit immortel ;\ncar il est au Balkan un souvenir,\nil est un nom qui vivra à jamais\net luit dans l’histoire comme une légende,\nun nom nouveau, grand comme l’antique,\ncomme les Thermopyles glorieux, sans bornes,\nqui donne une réponse et lave la honte,\net brise les dents à la calomnie.\n\nÔ Chipka !\nDepuis trois jours, nos jeunes troupes\ndéfendent le col. Les vallons boisés\nrépètent, tremblants, le cri du combat.\nAssauts terribles ! Pour la douzième fois,\ndes hordes épaisses rampent sur la pente,\nles corps la couvrent et le sang l’inonde.\n\n…\n\nAlors Stoletov, notre général,\ntonna comme la foudre : « Jeunes volontaires,\ncouronnez la Bulgarie de lauriers !\nÀ votre force le tsar a confié\nle col, la guerre et jusqu’à lui-même ! »\n\n…\n\n« La Bulgarie entière nous regarde,\ncette cime est haute : elle nous verrait\nsi nous fuyions : mieux vaut mourir ! »\n\n…\n\nNos héros, aussi fermes que des rocs,\nopposent au fer leurs poitrines de fer\net se jettent en chantant au carnage,\nvoyant bien qu’ils vont mourir désormais…\n\n…\n\nUn instant encore, et la colline tombe.\nSoudain, Radetzky surgit comme un tonnerre.\n\nEt aujourd’hui encore, quand l’orage éclate,\nle Balkan se souvient de ce jour, gronde et porte\nsa gloire admirable, ainsi qu’un écho,\nde ravin en ravin et de siècle en siècle !',
  },
  'paisiy-vazov': {
    excerptBg:
      'Cent vingt ans passés… Profondes ténèbres !\nLà-bas, dans les hautes forêts de l’Athos,\nrefuges cachés loin du monde trompeur,\nlieu pour la prière, le repos, la paix,',
    contextBg:
      'Une des douze odes de « L’Épopée des oubliés ». Vazov jette un regard, à travers les siècles, dans une étroite cellule du mont Athos. Un moine pâle y écrit à la plume d’oie le livre par lequel tout va commencer. En voici des extraits.',
    fullTextBg:
      'Cent vingt ans passés… Profondes ténèbres !\nLà-bas, dans les hautes forêts de l’Athos,\nrefuges cachés loin du monde trompeur,\nlieu pour la prière, le repos, la paix,\noù l’on n’entend que le cri de l’Égée\nou l’éternel murmure des forêts\nou le son pieux de la lourde cloche,\ndans une humble cellule au profond sommeil,\nun moine obscur, inconnu et pâle,\nécrivait courbé sous la lampe faible.\n\nQue traçait-il là, pensif, solitaire ?\nUne vie de saint, un nouveau sermonnaire\ncommencé jadis, rompu, délaissé,\net repris la nuit devant la veilleuse ?\nNotait-il là des présages divins ?\nInventait-il seul de pieux discours\nen l’honneur de quelque grand thaumaturge,\négyptien, hellène ou moine d’Athos ?\n\n…\n\nÀ partir d’aujourd’hui, la lignée bulgare\npossède une histoire et devient un peuple !\n\n…\n\nAinsi parlait cet homme, en sa cellule,\nle regard pensif plongé dans l’avenir,\nqui manqua bien des veilles et des matines\nmais ne lâcha jamais sa plume d’oie\net, contre le canon et contre la cloche,\nœuvra sans répit, sans repos ni sommeil.\nAinsi parlait, voilà cent vingt ans,\nce moine farouche, impropre au paradis,\net jetait en secret, à travers la nuit,\nla première étincelle à l’âme du peuple.',
  },
  'ot-batak-sam': {
    excerptBg:
      'Je suis de Batak, monsieur. Vous connaissez Batak ?\nC’est là-bas, derrière les bois… c’est très loin ;\nje n’ai ni père ni mère : je suis orphelin,\net je tremble un peu, car voilà l’hiver.',
    contextBg:
      'En 1876, Batak est brûlé à cause de l’insurrection, et la plupart de ses habitants sont tués. Vazov laisse un enfant raconter ce qu’il a vu. Le titre complet est « Souvenirs de Batak (récit d’un enfant) ». Voici le début de son récit. Il est effrayant. Avec de jeunes enfants, lis-le d’abord seul. Dans ton enregistrement, la mélodie est nouvelle.',
    fullTextBg:
      'Je suis de Batak, monsieur. Vous connaissez Batak ?\nC’est là-bas, derrière les bois… c’est très loin ;\nje n’ai ni père ni mère : je suis orphelin,\net je tremble un peu, car voilà l’hiver.\nVous n’en savez rien, mais moi, je suis de là :\nje me rappelle le massacre et ce temps terrible.\nNous étions neuf frères, je suis resté seul.\nSi je vous racontais, vous auriez bien peur.\n\nQuand on les a tués, monsieur, moi, j’ai vu…\nÀ la hache, tenez, comme ça… sur le billot ;\net moi, je pleurais, et puis j’avais peur.\nMon frère Penio seul a poussé un grand cri…\nEt mon frère est mort… Et puis un brigand\na tué grand-mère sous notre vieux toit,\net le sang a coulé de notre gouttière…\nMoi, j’étais petit, on ne m’a pas tué.\n\nAlors mon papa est sorti de la maison,\nla hache à la main, il a dit quelque chose…\nMais ils étaient beaucoup : ils ont tiré d’un coup,\nil est tombé sur le dos, tué par la balle.\nEt maman a surgi, d’où, je ne sais pas,\net sur mon papa elle criait, pleurait…\nMais ils l’ont tuée avec un grand couteau ;\nc’est pour ça, monsieur, que je suis orphelin.',
  },
  'levski-epopeya': {
    excerptBg:
      'Ce monastère est étroit pour mon âme.\nQuand un homme vient ici faire pénitence,\nil doit oublier le monde et le péché,\nfuir les tentations et chercher la paix.',
    contextBg:
      'Vazov imagine ainsi les pensées du diacre Ignace la nuit avant son départ du monastère. Au matin, la soutane est au clou, et sur la route marche Vassil Levski. Ce sont les premiers vers de l’ode.',
    fullTextBg:
      'Ce monastère est étroit pour mon âme.\nQuand un homme vient ici faire pénitence,\nil doit oublier le monde et le péché,\nfuir les tentations et chercher la paix.\nMa conscience aujourd’hui me parle autrement.\nCette soutane noire que je porte sur moi\nne me réconcilie pas avec ces cieux,\net quand dans le temple j’élève la voix\npour chanter Dieu et gagner le paradis,\nje pense qu’il écoute ceux qui sanglotent\nen ce val de larmes où l’on ne peut vivre.\nEt ma prière se perd comme fumée,\net le Seigneur fâché se bouche l’oreille\nau saint cantique et à l’hymne des chérubins.\n\nJe pense que les portes du paradis,\nnul ne sait de quel côté elles donnent,\nque ce n’est pas cette cellule qui y mène,\nque par le monde bruyant la route est plus courte,\nque les larmes pures, que les pleurs des veuves,\nque l’honnête sueur du simple laboureur,\nque la bonne parole, que l’action droite,\nque la sainte vérité dite avec courage,\nque la main fraternelle, sans orgueil ni bruit,\ntendue en secret à quelque malheureux,\nsont bien plus chères au Seigneur du ciel\nque tous les hymnes et tropaires inutiles.',
  },
  'pod-igoto': {
    excerptBg:
      'Par cette fraîche soirée de mai, le tchorbadji Marko, tête nue, en robe de chambre, soupait avec sa maisonnée dans la cour.',
    contextBg:
      'Le roman commence comme un soir à la maison : une treille, une lanterne, des enfants bruyants et de l’eau froide. Tout à l’heure, quelqu’un sautera la clôture, et de cette tranquillité il ne restera rien. Vazov l’écrit à Odessa, loin de son Sopot natal.',
    fullTextBg:
      'Par cette fraîche soirée de mai, le tchorbadji Marko, tête nue, en robe de chambre, soupait avec sa maisonnée dans la cour.\n\nLa table du maître était mise, comme d’habitude, sous la treille, entre le filet clair et froid du ruisseau, qui chantait jour et nuit comme une hirondelle, et les hauts buis touffus qui faisaient une masse sombre le long du mur, verts hiver comme été. La lanterne éclairait, pendue à une branche de lilas qui penchait amicalement ses grappes parfumées sur les têtes de la famille.\n\nEt celle-ci était nombreuse.\n\nAuprès de Baï Marko, de sa vieille mère et de sa femme, tout un essaim d’enfants, grands et petits, était assis autour de la table ; armés de couteaux et de fourchettes, ils dévastaient en un clin d’œil pains et plats. Ils justifiaient pleinement le dicton turc : « somun düşmanları », ennemis du pain.\n\nLe père jetait de temps en temps un regard débonnaire à ces travailleurs haletants, aux dents aiguës et aux moulins indestructibles, souriait et disait gaiement :\n\n– Mangez, les petits, pour grandir ! Péna, remplis encore le bol !\n\nLa servante allait au filet d’eau où rafraîchissait le vin généreux, versait et apportait un profond bol de porcelaine.',
  },
  'vazov-edna-bulgarka': {
    excerptBg:
      'Sur la rive gauche de l’Iskar, en face de Lioutibrod, se tenait un groupe de femmes du village. Elles attendaient leur tour de passer la rivière en barque.',
    contextBg:
      'Vazov entend cette histoire vraie au village de Tchélopek en 1899. La vieille Iliitsa porte son petit-fils malade au monastère et rencontre dans la forêt un homme affamé de la troupe de Botev. Elle le cache, bien qu’elle sache ce qui l’attend si on la prend. Voici comment le récit commence.',
    fullTextBg:
      'L’après-midi du 20 mai 1876, jour où la troupe de Botev fut battue au Vola, dans la montagne de Vratsa, et où Botev lui-même tomba, percé par la balle de la patrouille circassienne que commandait le féroce chef circassien Djambalaz, sur la rive gauche de l’Iskar, en face de Lioutibrod, se tenait un groupe de femmes du village. Elles attendaient leur tour de passer la rivière en barque.\n\nLa plupart savaient à peine ce qui se passait, et certaines ne s’en souciaient pas. Le va-et-vient des patrouilles bruyantes, depuis deux jours, au-delà de Vratsa, ne les touchait pas, et elles continuaient d’aller à leurs travaux des champs. Il est vrai qu’il n’y avait là que des femmes : les hommes n’osaient pas sortir.',
  },
  'vazov-otechestvo-ljubezno': {
    excerptBg:
      'Chère patrie, comme tu es belle !\nQue ton ciel infini est merveilleusement bleu !\nQue tes tableaux changeants enchantent le regard !',
    contextBg:
      'Écrit à Hissaria en 1882. Vazov parcourt montagnes et vallées et revient chaque fois avec un cahier plein. Il demande ici : pourquoi connaissons-nous si peu, nous-mêmes, notre terre ?',
    fullTextBg:
      'Chère patrie, comme tu es belle !\nQue ton ciel infini est merveilleusement bleu !\nQue tes tableaux changeants enchantent le regard !\nÀ chaque coup d’œil, des beautés nouvelles :\nici de gais vallons, là des monts géants,\nla terre pleine de fleurs, le ciel de diamants…\nChère patrie, comme tu es belle !\n\nQuelle terre est plus variée, plus riche que toi ?\nTu réunis en toi tous les biens, tous les dons :\npain, soie, roses, nectar, fleurs et fruits,\nde l’Orient la lumière, du Midi le parfum ;\ntes forêts sont pleines d’harmonie, de fraîcheur,\ntes vallons de roses, les cœurs de bonté.\nQuelle terre est plus variée, plus riche que toi ?\n\nÔ patrie, n’es-tu donc pas digne d’amour ?\nQuel voyageur a pu te quitter sans soupir ?\nQui donc a la force d’oublier tes tableaux ?\nQue n’as-tu pas ? Que manque-t-il sous ton voile bleu,\nsi Dieu voulait un jour déplacer l’Éden\net poser près de l’Hémus son beau paradis ?\nÔ patrie, n’es-tu donc pas digne d’amour ?\n\nTu es un paradis, oui ; mais qui t’estime à ton prix ?\nTes propres enfants eux-mêmes ne te connaissent pas,\net ton nom sacré leur fait honte bien souvent !\nQuel monde merveilleux reste encore caché en toi ?\nQuels secrets sommeillent, quels trésors, quelles beautés\ndans tes vallons, tes champs et sur tes hauteurs ?\nTu es un paradis, oui ; mais qui t’estime à ton prix ?\n\nAh, nous vivons en toi comme de vrais étrangers,\net ton visage admirable ne nous émeut ni ne nous attire.\nLe cerf dans les montagnes t’aime plus que nous,\nles chanteurs ailés te connaissent bien mieux,\nmais nous ne voyons rien, nous n’avons besoin de rien,\nil suffit que tu donnes le toit et le pain,\net en toi, mère, nous mourrons étrangers !',
  },
  'tih-byal-dunav': {
    excerptBg:
      'Le doux Danube blanc ondule,\nil bruit gaiement,\net le « Radetzky » vogue, fier,\nsur des vagues d’or.',
    contextBg:
      'Vazov écrit le poème en 1876, dès qu’il apprend que Botev a passé le Danube sur le « Radetzky ». Plus tard, ses premières strophes deviennent une marche que connaît toute la Bulgarie. Dans ton enregistrement, la mélodie est nouvelle : de l’eau qui berce un navire.',
    fullTextBg:
      'Le doux Danube blanc ondule,\nil bruit gaiement,\net le « Radetzky » vogue, fier,\nsur des vagues d’or.\n\nMais quand là-bas se laisse voir\nla rive de Kozlodouï,\nun cor sonne sur le vapeur,\nun drapeau se déploie.\n\nDe jeunes braves bulgares\napparaissent là,\ndes lions brillent à leur front\net du feu dans leurs yeux.\n\nFier, Botev s’est dressé là,\nleur jeune chef,\net il dit au capitaine,\nle couteau nu en main :\n\n« Je suis un voïvode bulgare,\nvoici mes hommes ;\nnous volons pour la liberté\nverser notre sang.\n\nNous volons vers la Bulgarie\npour la secourir\net de la dure tyrannie\npour la délivrer. »',
  },
};
