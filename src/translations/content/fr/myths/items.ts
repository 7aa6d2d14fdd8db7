import type { ItemTaleTexts } from '../../language';

export const texts: ItemTaleTexts = {
  'lirata-na-orfey': {
    descriptionBg:
      'Sept cordes pour lesquelles les rivières ralentissaient et les pierres se penchaient afin d’entendre.',
    loreBg:
      'Apollon donna la lyre à Orphée, et les Muses lui montrèrent où poser les doigts. Le reste, il l’apprit de la montagne. Quand il se mettait à jouer, le loup se couchait près de l’agneau, et tous deux faisaient semblant de ne pas se connaître. Avec elle il descendit au royaume des morts et avec elle il en sortit, mais sans personne d’autre. Puis les ménades le déchirèrent et jetèrent la lyre dans l’Hèbre, la Maritsa d’aujourd’hui. Elle flotta jusqu’à la mer sans cesser de jouer. Enfin, on la hissa parmi les étoiles, où elle est encore. Mais dans les Rhodopes, on raconte qu’au ciel il n’y a que son reflet. C’est pourquoi, près d’une eau rapide, on entend parfois la nuit sept notes, alors que la rivière n’en sait que six.',
    powerBg: 'Apprivoise les fauves ; endort les gardiens ; ouvre le monde d’en bas',
  },
  'mechut-na-krali-marko': {
    descriptionBg:
      'Masse à six ailettes, lourde comme une meule, que Marko faisait tourner comme un chapelet.',
    loreBg:
      'Une samodiva allaita Krali Marko, et depuis rien ne lui pesait. Seule sa masse pesait, et juste ce qu’il faut. Avec elle, le héros ouvrit les sources fermées, libéra trois chaînes d’esclaves et marcha contre une lamia couchée en travers de la route, longue de trois jours de marche. Un jour, il rencontra un jeune homme avec un fusil. « Que fait cela ? », demanda Marko, et il tendit la main. La balle la traversa. Le héros regarda longtemps le trou. « Désormais, même le plus lâche tuera le plus brave, et de loin », dit-il, et il jeta la masse à la mer. « Quand tu remonteras, je reviendrai aussi. » Depuis, les pêcheurs font attention à ce qui pèse dans leur filet.',
    powerBg: 'Brise les rochers ; ouvre les sources ; pèse au lâche',
  },
  'amulet-madarski-konnik': {
    descriptionBg: 'Petit cheval de bronze, gros comme une noix, qui sait toujours où est la maison.',
    loreBg:
      'Les anciens Bulgares portaient à la ceinture de petits chevaux de bronze. Les archéologues en trouvent encore. On raconte que le khan Asparoukh en donna un à chacun des premiers qui passèrent le Danube et leur recommanda : « Si tu te perds, pose-le dans l’herbe et ferme les yeux. » En les rouvrant, l’homme trouvait le petit cheval tourné vers le camp. Bien plus tard, un tailleur de pierre se suspendit à des cordes au-dessus de Madara pour tailler un grand cavalier dans le rocher. Pour modèle, il prit son petit cheval. Il le fit si vivant que la nuit le cavalier descendait abreuver sa monture. C’est pourquoi l’artisan ajouta un chien. Il ne garde pas le cavalier de ses ennemis. Il le ramène sur le rocher avant l’aube.',
    powerBg: 'Protège le cavalier en chemin ; montre la direction de la maison',
  },
  'chesankov-nozhche': {
    descriptionBg: 'Petit couteau à manche noir, qu’on frotte d’ail la veille de Noël.',
    loreBg:
      'La veille de Noël, la grand-mère tirait le petit couteau de la poutre, le frottait d’ail et en faisait le signe de croix sur le seuil et la cheminée. On n’en coupe pas le pain. Il ne coupe que ce qui n’a pas de visage. À Belogradtchik, on parle d’un garçon parti en pleine nuit chercher la sage-femme pour sa mère. Sur le pont, quelque chose de lourd lui sauta sur le dos. Le garçon tenait une lanterne d’une main et ne pouvait se battre. Il sortit le petit couteau et le tendit par-dessus son épaule : « Tiens-moi ça, je n’ai plus de main. » Le karakondjoul le saisit, hurla et tomba à l’eau. La sage-femme arriva à temps. On donna au bébé le nom de son frère, et depuis la lame sent le poil roussi, on a beau la laver.',
    powerBg: 'Chasse les karakondjouls ; coupe la peur ; protège jusqu’au premier coq',
  },
  'oganyat-na-perperikon': {
    descriptionBg: 'Flamme qui buvait du vin et répondait par les destins des autres.',
    loreBg:
      'On versait le vin sur la braise, et tous levaient les yeux. Plus la flamme montait, plus l’homme irait loin. Devant un menteur, le feu se recroquevillait comme un chien battu. Devant Orphée, dit-on, il s’inclina, car il reconnut l’un des siens. Quand la foi nouvelle arriva dans la montagne, le dernier prêtre n’éteignit pas le feu. On raconte qu’il mit une braise dans une corne et la cacha dans le rocher. Beaucoup l’ont cherchée, et toujours avec des pioches. Mais la braise ne luit pas pour celui qui creuse, elle luit pour celui qui demande. Si tu te tiens au sommet après le coucher du soleil et que la pierre sous ta paume est plus chaude qu’elle ne devrait, ne dis rien. On t’a déjà répondu.',
    powerBg: 'Montre l’avenir ; réchauffe l’honnête homme ; s’éteint devant le mensonge',
  },
  'samodivska-riza': {
    descriptionBg: 'Chemise sans une seule couture, tissée au clair de lune et étendue sur une aubépine.',
    loreBg:
      'Elle n’est pas cousue, car l’aiguille ne passe pas à travers le clair de lune. Les samodivas la tissent quand le brouillard est le plus long et la lavent à une source avant qu’un oiseau y ait bu. Tant qu’elle est sur leurs épaules, elles pèsent le poids d’un souffle. Si tu caches la chemise, la samodiva te suit, mais pas par amour. Tu portes son ciel sous le bras. On parle d’un homme qui l’enferma dans neuf coffres, l’un dans l’autre. La première année, il n’ouvrait que le plus grand, pour voir si elle y était. La neuvième, il les ouvrait chaque nuit jusqu’au dernier, et sa femme regardait du seuil et comptait les serrures. Un matin, les coffres étaient fermés, les clés pendaient à leur place, et la maison paraissait très, très vide.',
    powerBg: 'Rend le corps léger ; cache dans le brouillard ; se souvient de sa maîtresse',
  },
  'zhiva-voda': {
    descriptionBg: 'Trois gouttes d’une source entre deux montagnes qui se heurtent.',
    loreBg:
      'Au bout du monde, deux montagnes se heurtent jour et nuit. À midi seulement elles s’arrêtent, juste le temps de reprendre souffle, et l’on voit alors entre elles une source. Une lamia la garde de ce côté, une lamia la garde de l’autre. Dans le conte, le plus jeune frère galope, puise et bondit dehors, et les montagnes n’arrachent que le bout de la queue de son cheval. Avec trois gouttes, il réveille ses frères, qui l’avaient abandonné. Ils s’assoient, se frottent les yeux et disent : « Que nous avons dormi ! » « Longtemps », répond-il, et il range la petite cruche. Il ne leur raconte rien de plus. Il y a de l’eau pour chacun, mais peu reviennent avec elle. Le difficile n’est pas de passer entre les montagnes. Le difficile est de décider pour qui.',
    powerBg: 'Rend la vie ; réveille les pétrifiés ; ouvre les yeux',
  },
  'martva-voda': {
    descriptionBg: 'Eau sans goût et sans reflet, qui rassemble ce qui fut déchiré.',
    loreBg:
      'Sans elle, l’eau vive n’aide pas. La morte rassemble d’abord ce qui fut tranché et ferme la plaie, et alors seulement la vive rend le souffle. Si tu confonds l’ordre, tu réveilleras une douleur qui n’a pas où aller. On raconte que l’eau morte s’amasse au fond d’un lac de Rila, sous la glace qui attend l’ombre même en août. Une dragonne la garde. Un jour, elle en but elle-même, quand son bien-aimé vieillit et elle non. Depuis, rien ne lui fait mal, et c’est justement ce qu’elle ne peut se pardonner. Qui lui apporte un beau souvenir reçoit une petite cruche pleine. Qui lui apporte un mensonge voit son visage dans l’eau. Et cette eau ne reflète pas les vivants.',
    powerBg: 'Ferme les plaies ; ressoude ce qui fut tranché ; endort la douleur',
  },
  'vampirski-kol': {
    descriptionBg: 'Pieu d’aubépine, coupé sans un mot et taillé en trois coups.',
    loreBg:
      'L’aubépine doit avoir poussé à un carrefour et se couper un samedi, sans que personne parle. Trois coups font la pointe : un pour le nom, un pour la maison et un pour le chemin. Le chasseur de vampires ne le plante pas par méchanceté. Il demande d’abord au mort ce qu’il n’a pas eu le temps de dire aux vivants, et alors seulement le laisse partir. À Sozopol, les archéologues ont découvert un homme du Moyen Âge cloué par un fer à travers la poitrine. Ses voisins voulaient visiblement être sûrs. Ce qu’il avait fait de son vivant, personne ne le sait. Peut-être quelque chose de terrible. Ou peut-être un chat est-il seulement passé par où il ne fallait pas.',
    powerBg: 'Arrête l’obour ; garde le seuil ; ne pourrit pas',
  },
  'yudino-ogledalo': {
    descriptionBg: 'Argent rond sur lequel l’haleine reste du côté intérieur.',
    loreBg:
      'La youda ne s’y mire pas. Elle regarde au travers. À Chiroka Laka, on parle d’une jeune fille qui trouva près du pont un miroir d’argent, froid comme un poisson. Le premier jour, elle s’y vit plus belle. Le deuxième, plus belle encore, mais un pas plus loin à l’intérieur. Le troisième, il n’y avait dans le miroir qu’une pièce, et dans la pièce quelqu’un lui peignait les cheveux. Les koukeri la sauvèrent. Ils entrèrent dans la cour avec leurs cloches et firent un tel vacarme que l’argent transpira et montra un instant tous ceux qui s’y étaient jamais mirés. La jeune fille était tout devant. On la tira dehors par la tresse. Depuis, avant la fête, les miroirs du village se tournent contre le mur.',
    powerBg: 'Montre qui tu attends ; ment dans le brouillard ; ne se brise pas',
  },
  'zduhachov-poyas': {
    descriptionBg: 'Ceinture rouge avec laquelle le zdouhatch s’attache à la terre avant de s’endormir.',
    loreBg:
      'Le zdouhatch ne se reconnaît pas. Il laboure comme les autres, seulement il se tait davantage et se couche dès que le ciel s’assombrit du côté du Balkan. Alors sa femme lui passe la ceinture rouge et en noue le bout à l’arbre de la cour, pour que l’âme sache par où rentrer. Là-haut, il se bat avec la hala pour le blé de tout le village. En bas, son corps transpire et serre les poings. Dans les hameaux de Gabrovo, on raconte qu’un enfant vit la ceinture se tendre vers le haut comme la ficelle d’un cerf-volant et, par bon cœur, la détacha. La grêle ne tomba pas. Les champs furent sauvés. Seul le zdouhatch ne se réveilla pas. Et maintenant encore, quand tous les nuages d’Ouzana partent vers l’est, un petit reste à tourner sur place et cherche le bout de la corde.',
    powerBg: 'Laisse monter l’âme aux nuages ; la ramène ; arrête la grêle',
  },
  'navyashka-lyulka': {
    descriptionBg: 'Berceau de saule qui se balance même quand il n’y a personne dans la pièce.',
    loreBg:
      'Un artisan de Gabrovo le fit pour son premier enfant, mais le berceau resta vide. Il ne le brûla pas et ne le donna pas. Il le mit près de l’âtre et, le soir, en taillant son bois, le poussait du pied. On raconte que pendant les Jours sales un nav se mit à pleurer sous l’avant-toit. Il pleurait comme un oiseau qui ne sait pas qu’il est un oiseau. L’artisan ouvrit la fenêtre, poussa le berceau et dit : « Il n’est pas pris. » Les pleurs entrèrent et se calmèrent. Jusqu’à l’Épiphanie, le berceau se balança tout seul, jour et nuit. Puis il s’arrêta, et il y avait sur le petit oreiller un creux comme une noix. L’année suivante, une fille naquit dans la maison. Elle ne pleurait jamais la nuit. Elle disait qu’elle avait quelqu’un pour la bercer.',
    powerBg: 'Apaise les pleurs ; protège le nouveau-né ; se balance tout seul',
  },
};
