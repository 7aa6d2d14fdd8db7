import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'obesvaneto-na-levski': {
    excerptBg:
      'Ô ma mère, ma chère patrie,\npourquoi pleurer si triste, si tendre ?\nEt toi, corbeau, oiseau maudit,\nsur quelle tombe croasses-tu, sinistre ?',
    contextBg:
      'Le dernier poème de Botev, imprimé dans un calendrier pour 1876 sous le portrait de Levski. Les deux hommes étaient amis et avaient partagé un hiver sans pain et sans feu.',
    fullTextBg:
      'Ô ma mère, ma chère patrie,\npourquoi pleurer si triste, si tendre ?\nEt toi, corbeau, oiseau maudit,\nsur quelle tombe croasses-tu, sinistre ?\n\nAh, je le sais, je sais pourquoi tu pleures :\nc’est que tu es, mère, une noire esclave,\nc’est que ta voix sacrée, ô mère,\nest voix sans aide, voix dans le désert.\n\nPleure ! Là-bas, tout près de Sofia,\nse dresse, je l’ai vu, un gibet noir,\net l’un de tes fils, ô ma Bulgarie,\ny pend avec une force terrible.\n\nLe corbeau croasse, affreux, sinistre,\nchiens et loups hurlent dans les plaines,\nles vieillards prient Dieu avec ferveur,\nles femmes pleurent, les enfants crient.\n\nL’hiver chante sa chanson mauvaise,\nles vents chassent l’épine par les champs,\net froid, et gel, et pleurs sans espérance\nt’amoncellent le deuil au cœur.',
  },
  'levski-pismo': {
    excerptBg:
      'Nous aussi, nous sommes des hommes et voulons vivre en hommes : être tout à fait libres sur notre terre.',
    contextBg:
      'Levski écrit à Karavelov, qui publie à Bucarest le journal « Svoboda ». En quelques lignes, il rassemble tout son rêve : un pays où personne ne vaille moins qu’un autre. Voici le passage le plus connu.',
    fullTextBg:
      'Nous aussi, nous sommes des hommes et voulons vivre en hommes : être tout à fait libres sur notre terre, là où vit le Bulgare, en Bulgarie, en Thrace et en Macédoine.\n\nDe quelque nation que soient ceux qui vivent dans ce paradis qui est le nôtre, ils auront en tout les mêmes droits que le Bulgare.\n\nNous aurons un seul drapeau, où il sera écrit : « République sacrée et pure ».',
  },
  'koga-zashumyat': {
    excerptBg:
      'Quand bruissent les feuilles, les hêtres,\nquand bruissent les feuilles, les hêtres.\nQuand bruissent les feuilles,\non pleure le voïvode, capitaine.',
    contextBg:
      'Une chanson pour un voïvode qui n’est pas revenu de la montagne. Les gens du Pirin et de Macédoine la chantent lentement, tête baissée. Dans ton enregistrement, la mélodie est nouvelle, et seuls la jouent un kaval, une gaïda et une tamboura.',
    fullTextBg:
      'Quand bruissent les feuilles, les hêtres,\nquand bruissent les feuilles, les hêtres.\nQuand bruissent les feuilles,\non pleure le voïvode, capitaine.\n\nLes haïdouks partaient dans la montagne à la Saint-Georges, quand la forêt se couvre de feuilles et qu’elle peut les cacher. Ils se séparaient à la Saint-Dimitri, dès que les feuilles tombent. Voilà pourquoi, dans tant de chansons, c’est d’abord le feuillage qui bruit, et ensuite seulement qu’on entend une voix humaine.\n\nLa chanson a beaucoup de couplets, et chaque village la chante un peu autrement. Si tu connais une grand-mère ou un grand-père bulgare qui la sait, demande-lui de te chanter le reste.',
  },
};
