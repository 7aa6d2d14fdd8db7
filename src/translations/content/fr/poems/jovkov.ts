import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'jovkov-shibil': {
    excerptBg:
      'Chibil, le terrible haïdouk que gendarmes et gardes cherchaient sous chaque arbre et chaque pierre, descendait de la montagne et allait se rendre.',
    contextBg:
      'La première des « Légendes de Stara Planina ». Un haïdouk rencontre dans la montagne une jeune fille qui n’a pas peur de lui. Dès lors, la montagne est trop étroite pour lui. Yovkov a pris l’histoire dans une vieille chanson populaire.',
    fullTextBg:
      'Chibil, le terrible haïdouk que gendarmes et gardes cherchaient sous chaque arbre et chaque pierre, descendait de la montagne et allait se rendre. Le lendemain, la nouvelle se répandrait partout, et qui allait la croire ? Chibil s’en souciait peu. Il se hâtait et pensait à autre chose.\n\nIl pensait à ce jour, un mois ou deux plus tôt, où, depuis les hautes cimes des Pierres Bleues, là où parmi les nids des aigles se trouvait aussi son nid de haïdouk, il avait vu des femmes venir en bas, sur la route. Il n’était pas dans les règles des haïdouks de s’en prendre aux femmes, et il n’y avait pas de place pour les femmes dans le cœur d’un haïdouk. Mais Chibil avait foulé aux pieds bien des lois et ne savait plus, ni ne voulait savoir, ce qui était péché et ce qui ne l’était pas. « Des femmes, ici, au milieu des Djendem, pensa-t-il, voilà aussi une bonne prise ! » Et il se leva, sans s’inquiéter le moins du monde de savoir où l’entraînait sa curiosité.',
  },
  'jovkov-po-zhitsata': {
    excerptBg:
      'Déjà, tandis qu’il le défendait contre les chiens, Petar Mokanina comprit que ce paysan inconnu n’avait pas fait le détour par chez lui sans raison, mais qu’un malheur le poursuivait.',
    contextBg:
      'Une jeune fille malade a entendu dire que, dans un village, est apparue une hirondelle blanche, et que celui qui la voit guérit. Son père attelle le cheval, et ils partent la chercher. C’est un berger qui leur montre la route, et il n’a jamais vu d’hirondelle blanche.',
    fullTextBg:
      'Déjà, tandis qu’il le défendait contre les chiens, Petar Mokanina comprit que ce paysan inconnu n’avait pas fait le détour par chez lui sans raison, mais qu’un malheur le poursuivait. Aussi se fâcha-t-il contre les chiens, il les gronda et regarda de nouveau le paysan : à son gilet rouge, on voyait qu’il était des Torlaks, du côté du Déliorman. C’était un homme grand, massif ; mais qu’il était pauvre, et sans doute né pauvre, cela se voyait aussi : sa chemise n’était que pièces, cousues à gros points maladroits, sa ceinture effilochée, son pantalon de même. Il était pieds nus. Sinon, à le voir, un homme comme une montagne ; mais Mokanina le soupesa vite dans sa tête et décida qu’il était de ces gens doux et mous dont on dit qu’ils cèdent le passage même à la fourmi.\n\nLe paysan salua, marmonna quelque chose comme comment ça va, vous allez bien, mais il était clair qu’il pensait à autre chose et qu’il avait un autre souci dans les yeux. Et, regardant quelque part devant lui, la main tendue, il demanda si le village de Mandjilari n’était pas de ce côté et combien de chemin il pouvait rester jusque-là. Mokanina le lui expliqua, et c’est alors seulement qu’il remarqua sur la route une charrette arrêtée, avec un cheval. Cette charrette, le paysan l’avait laissée pour venir à lui.',
  },
};
