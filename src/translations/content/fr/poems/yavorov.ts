import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'yavorov-dve-hubavi-ochi': {
    excerptBg: 'Deux beaux yeux. L’âme d’un enfant\nen deux beaux yeux ; musique, rayons.',
    contextBg:
      'Yavorov écrit sur des yeux où rien n’est caché. Lis le poème lentement, puis lis-le à l’envers : sa seconde moitié est le miroir de la première.',
    fullTextBg:
      'Deux beaux yeux. L’âme d’un enfant\nen deux beaux yeux ; musique, rayons.\nIls ne demandent ni ne promettent rien…\nMon âme prie,\nenfant,\nmon âme prie !\nPassions et malheurs\njetteront demain sur eux\nle voile de honte et de péché.\nLe voile de honte et de péché,\nils ne le jetteront pas sur eux,\npassions et malheurs.\nMon âme prie,\nenfant,\nmon âme prie…\nIls ne demandent ni ne promettent rien ! –\nDeux beaux yeux. Musique, rayons\nen deux beaux yeux. L’âme d’un enfant…',
  },
  'yavorov-zatochenici': {
    excerptBg:
      'Embrasées du soleil couchant,\nles étendues des mers rougeoient ;\nlasses de leur jeu déchaîné,\nles vagues furieuses reposent…',
    contextBg:
      'Un navire emporte vers l’exil des insurgés captifs. Debout sur le pont, les chaînes aux mains, ils regardent la dernière montagne sombrer dans la nuit. Yavorov est allé lui-même avec une troupe en Macédoine et connaît de tels hommes par leur nom.',
    fullTextBg:
      'Embrasées du soleil couchant,\nles étendues des mers rougeoient ;\nlasses de leur jeu déchaîné,\nles vagues furieuses reposent…\nEt le navire glisse, léger,\nsous un vent doux et favorable,\net vous fuyez au loin dans la brume,\nrivages du pays.\n\nJamais peut-être pour le retour\nl’heure ne sonnera pour nous :\nl’eau, la terre, le monde immense\nne seront pour nous qu’un rêve !\nEt le Vardar, le Danube, la Maritsa,\nle Balkan, la Strandja et le Pirin\nnous luiront jusqu’à la tombe\ndans un seul souvenir.\n\nBriseurs d’un joug séculaire,\nun misérable traître nous vendit ;\nserviteurs d’un devoir de fils,\nl’ennemi juré nous condamna…\nEt nous pouvions, chère patrie,\nnous pouvions, ardents jusqu’au bout,\ncombattre encor, sort enviable !\nprès de ton saint autel.\n\nMais le navire, hélas, ne s’arrête pas ;\nde plus en plus loin, toujours plus loin,\nil vole, il nous emporte… La nuit\nétend son aile, et déjà\nà peine se devinent, tracés\nsur l’azur sombre de l’horizon,\nles géants pensifs\ndu célèbre Athos.\n\nEt à travers les larmes qui montent,\nnous tournons une dernière fois\nen arrière, vers la terre aimée,\nnos yeux éteints ; une dernière fois\nnous tendons nos mains enchaînées\nvers notre paradis perdu…\n\nUn deuil amer nous ronge le cœur.\nAdieu, pays natal !',
  },
};
