import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un pêcheur passa la nuit dans la baie et amarra sa barque à un grand tronc noir. Il se réveilla en pleine mer, toujours amarré. Le tronc nageait lentement le long des rochers rouges. Puis il ouvrit un œil grand comme un plateau et regarda d’abord la corde, ensuite le pêcheur. Il ne dit rien. Il attendait, simplement. Le pêcheur défit le nœud et dit : « Pardon, grand-mère. » On raconte que jusqu’à la fin de sa vie ses filets ne se déchirèrent pas une seule fois.',
  historyBg:
    'La baie est à l’embouchure d’un canyon rouge et fait partie de la réserve de Kaliakra. Ses rochers gardent des grottes habitées dans l’Antiquité, et près du marais se reposent des oiseaux de passage.',
  funFactBg:
    'Les rochers sont rouges à cause du fer qu’ils contiennent. Au couchant, l’eau de la baie devient rouge elle aussi, alors que le jour elle est verte comme du verre.',
  folkTaleBg:
    'Deux serpents de mer venaient ici changer de peau. Un soldat trouva une des peaux et s’en fit des bottes qui ne prennent pas l’eau. Il les chaussa, et elles partirent toutes seules vers la mer. Il s’agrippa au rocher et serra jusqu’à ce que la pierre rougisse. Au matin, on trouva les bottes sur le sable, côte à côte, sèches et cirées. Le soldat, assurent les gens d’ici, n’était pas loin, pieds nus et très poli avec tout ce qui rampe.',
  beliefsBg:
    'À Bolata, on entre dans l’eau face au soleil, pour que la mer se souvienne de toi. On ne touche pas à la barque d’un autre amarrée de trois nœuds : l’un est du maître, l’autre porte chance, et le troisième, personne ne l’a fait.',
};
