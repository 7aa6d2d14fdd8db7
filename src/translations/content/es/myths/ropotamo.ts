import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Una lamia gris entraba del mar al río y acechaba las barcas. Desde la roca la miraba un león, venido de quién sabe dónde. Tres noches solo se miraron. A la cuarta ella alargó la garra hacia un niño dormido en una barca, y el león saltó. El agua se cerró sobre los dos. Por la mañana miraba desde la roca una cabeza de piedra, y por el río flotaban flores blancas. Los nenúfares, cuentan, se cierran por la noche para no ver si ella vuelve.',
  historyBg:
    'La reserva protege el curso bajo del río, con su bosque inundable, sus dunas y un pantano de nenúfares blancos. Los antiguos marineros conocían la desembocadura y se refugiaban en ella de las tormentas.',
  funFactBg:
    'En el nombre Ropotamo se oye la palabra griega “potamos”, río. Si dices “el río Ropotamo”, lo llamas dos veces, y él sigue sin correr.',
  folkTaleBg:
    'Una barquera pasaba a todo el mundo de una orilla a otra y no preguntaba quién era. Una noche había en la orilla una anciana con la falda mojada, tan pesada que a la barca le entró agua. “¿Qué te debo?”, preguntó al otro lado. “Una palabra bonita”. La anciana pensó mucho rato y no encontró ninguna. “Te la traeré”, dijo, y se deslizó al río. Por la mañana la barca estaba rodeada de nenúfares blancos. La lamia, dicen los barqueros, no sabía palabras y trajo lo que encontró.',
  beliefsBg:
    'Un nenúfar del Ropotamo no se arranca, porque guarda el sueño de alguien. Bajo el león de piedra se mete la mano en el agua y se saca deprisa. Así él entiende que no eres la que espera.',
};
