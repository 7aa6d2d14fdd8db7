import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un dragón robaba las ovejas, y los pastores decidieron ganarle en astucia. Cargaron los burros de yesca, la encendieron y los arrearon hacia la cueva. El dragón se tragó el fuego y echó a volar en busca de agua. Cuanto más rápido volaba, más ardía. Atravesó la montaña como un hierro al rojo atraviesa la cera, y el mármol quedó hecho arcos. Los burros, dicen, se escabulleron a tiempo. El río todavía lo busca para apagarlo.',
  historyBg:
    'Los puentes son restos de una cueva de mármol cuyo techo se hundió. El grande mide unos cuarenta y cinco metros de alto, y bajo sus arcos hace fresco hasta con el peor calor.',
  funFactBg:
    'Antes el lugar se llamaba Erkyupriya, “puente de tierra”. Por el puente grande puedes, en efecto, pasar sin darte cuenta de que debajo no hay tierra.',
  folkTaleBg:
    'Un pastorcillo oyó bailar bajo el puente y se asomó. Las samodivas bailaban, y sus sombras giraban por el mármol. Una sombra no tenía samodiva. Levantó la cabeza y le hizo una seña: ven. “No puedo”, dijo él. “Tengo ovejas”. La sombra se encogió de hombros. Cuentan que por la mañana todas las ovejas estaban en su sitio, y una de más. La nueva no hacía sombra, daba la mejor leche y con luna llena desaparecía bajo el puente.',
  beliefsBg:
    'Bajo la bóveda solo se grita algo bueno, porque la roca lo devuelve doble. En el puente no se habla de dragones: si aquel sigue ardiendo en alguna parte, no hace falta que sepa por dónde cae el agua.',
};
