import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Deux frères se cachèrent de leurs poursuivants dans la grotte et soufflèrent la bougie. Dehors, on mit le feu à de la paille, et la fumée les suivit. Ils avançaient à tâtons. Quelque part devant, un bâton frappait : une fois pour tout droit, deux fois pour tourner. Ils sortirent vivants le lendemain, quand les poursuivants furent partis. « Heureusement que tu as pensé au bâton », dit le cadet. « Quel bâton ? », demanda l’aîné. « C’est toi qui frappais devant moi. »',
  historyBg:
    'La grotte, près de Brestnitsa, n’a que deux cents mètres environ, mais ses cinq salles comptent plus de stalactites que d’autres bien plus longues. Les monnaies trouvées laissent penser que des gens s’y cachaient dès l’époque romaine.',
  funFactBg:
    'Le son des salles est si beau qu’on a même donné des concerts sous terre. Le public est en manteau, et il y a toujours une goutte qui applaudit au mauvais moment.',
  folkTaleBg:
    'Dans une des salles, la pierre du haut et celle du bas se touchent presque. Là, raconte-t-on, se tient un Vieillard en noir qui demande à chaque goutte : « Tu es pressée ? » La goutte a honte et tombe à côté. Hitar Petar décida d’être plus malin que lui. Il remplit son bonnet de gouttes et les versa toutes à la fois : « Voilà, je te l’ai finie ! » « Très bien », dit le vieillard. « Maintenant assieds-toi un peu, le temps que ça prenne. » Petar resta assis un moment. Puis il s’en alla et ne s’en vanta jamais.',
  beliefsBg:
    'Dans la grotte, on ne se presse pas et on ne casse pas de pierre : autant tu en emportes, autant de temps te manquera ensuite. Une goutte sur le front, c’est la santé ; sur la nuque, la chance ; et dans l’œil, c’est que tu bayais aux corneilles.',
};
