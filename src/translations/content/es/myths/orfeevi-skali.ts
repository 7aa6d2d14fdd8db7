import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Tras perder a Eurídice por segunda vez, Orfeo subió a las rocas y calló. Los árboles se inclinaron, los lobos se tumbaron, los ríos se aquietaron. Una abuela sorda, que no sabía lo que había pasado, le tiró de la manga: “Muchacho, ¿por qué no cantas un poco?”. Cantó para ella. No oyó ni una palabra, y lloró justo donde había que llorar. Por eso, cuentan, las canciones del Ródope son lentas. Para que lleguen también a quien no oye.',
  historyBg:
    'La corona de rocas se alza sobre Smolyan, cerca del pico Snezhanka, y es lo que queda de antiguos volcanes. Desde aquí las lomas del Ródope se suceden hasta volverse cielo.',
  funFactBg:
    'Según el mito, Ródope era una reina que se proclamó igual a Hera. Los dioses la convirtieron en montaña, a ella y a su marido, Hemo. Hemo es hoy Stara Planina.',
  folkTaleBg:
    'Hades mandó a una sombra a que le llevara la canción de Orfeo. Ella escuchó todo el día y bajó tarareándola para no olvidarla. La oyó un pastor y la repitió. Luego su mujer, luego el pueblo entero. Cuando la sombra llegó a la puerta, la canción ya no estaba en ella. Hades, eso dicen, calló un rato y dijo: “Déjala arriba. Al final todos vienen aquí. Ya me la traerán”.',
  beliefsBg:
    'En las rocas no se canta para presumir: quien espera aplausos solo oye el viento. Si cantas bajito para alguien que está lejos, dicen que él deja lo que está haciendo y sonríe sin saber por qué.',
};
