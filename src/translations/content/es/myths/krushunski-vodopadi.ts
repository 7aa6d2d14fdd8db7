import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Las samodivas se bañaban aquí y echaban las camisas por la roca. Cuentan que un joven vino a oscuras a robar solo una, la de la más guapa. Alargó la mano, y las camisas eran miles, una sobre otra, todas mojadas. Cogió la primera. Estaba tiesa y fría. Al alba las samodivas se fueron, y las camisas se petrificaron tal como estaban echadas. El joven aún busca la de ella. ¿Oyes gotear? Las está escurriendo una por una.',
  historyBg:
    'Las cascadas de Krushuna son de toba, una caliza que el agua va acumulando ella misma. En las cuevas de encima vivían en el siglo XIV monjes hesicastas que buscaban la luz en el silencio.',
  funFactBg:
    'La toba cubre de piedra todo lo que no se mueve: ramitas, hojas y musgo. Por eso aquí lo mejor es descansar en un banco.',
  folkTaleBg:
    'Un monje callaba en su cueva, sobre el agua. Cada noche una samodiva se sentaba enfrente y le preguntaba algo: su nombre, su madre, las estrellas. Él no contestaba. La noche mil una no preguntó nada. Pasó la medianoche. “¿No vas a preguntar?”, no aguantó el monje. La samodiva se rio y saltó a la poza. De aquella risa, dicen en Krushuna, el agua es verde, y el monje se confesó toda la vida por cuatro palabras.',
  beliefsBg:
    'Quien se lava en la poza de arriba se pone más guapo, y quien se lava en la de abajo duerme bien. Las huellas mojadas del sendero no se pisan: alguien vuelve aún por ellas hacia su camisa.',
};
