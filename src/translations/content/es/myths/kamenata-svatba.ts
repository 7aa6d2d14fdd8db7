import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'El viento levantó el velo, y el suegro vio a la novia. Envidió a su hijo solo un instante, pero el instante bastó. Se petrificó el primero, con la mano tendida, y luego los invitados, tal como se reían. La novia pidió que la dejaran viva un poco más, lo justo para acabar de llorar. Cuentan que ese poco aún no ha terminado: delante de ella hay agua hasta en la peor sequía. Solo el novio mira hacia delante. Él todavía no se ha enterado.',
  historyBg:
    'Las rocas de Zimzelen son de ceniza volcánica depositada en un mar poco profundo hace decenas de millones de años. El viento y la lluvia tallaron en ella invitados rosados, amarillos y verdosos.',
  funFactBg:
    'Por la mañana los invitados están pálidos, a mediodía se sonrosan y al anochecer son rojos. Ninguna otra boda se cambia de ropa tan despacio.',
  folkTaleBg:
    'El gaitero de la boda había prometido su última canción a una samodiva. Cuando todos se petrificaron, la gaita siguió blanda, porque la canción estaba aún dentro. La samodiva vino y se puso a tocar en su lugar. Las rocas se mecieron, y en una noche la boda se terminó: bailaron, lloraron y se perdonaron. Al alba volvieron a sus sitios. Por la mañana, juran los pastores, la hierba de alrededor estaba pisada, y el gaitero de piedra llevaba en la cabeza una corona de flores frescas.',
  beliefsBg:
    'Los recién casados pasan junto a la novia de piedra en silencio y le dejan un poco de agua, para que no gaste sus lágrimas. Quien da la vuelta a la boda al revés llegará tarde a la suya, y tanto como ellos.',
};
