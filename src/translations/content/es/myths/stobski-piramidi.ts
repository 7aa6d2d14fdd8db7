import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'El padrino tenía que cuidar de la novia hasta la iglesia. El viento apartó el velo, y él olvidó todo lo demás. La besó a la vista de toda la boda. No hubo trueno. Solo se hizo un gran silencio. Callaron las zurnas, se pararon los caballos, una lágrima se paró en mitad de la mejilla del novio. Solo la lluvia, cuentan, se atrevió a moverse. Desde entonces los lava, y ellos siguen con el sombrero puesto, porque a nadie se le ocurrió quitárselo.',
  historyBg:
    'Las pirámides de Stob son de arcilla rojiza y grava. Donde hay una piedra encima, protege de la lluvia la tierra de debajo, y queda una columna alta con sombrero de piedra.',
  funFactBg:
    'Si se cae el sombrero, la lluvia no tarda en deshacer la columna. Aquí el sombrero protege la cabeza muy en serio.',
  folkTaleBg:
    'Una dragona oyó la boda desde lejos y acudió, pero todos eran ya de piedra. Sopló solo sobre el músico. Él despertó y se puso a tocar de miedo. “Otra”, dijo ella. Tocó todo lo que sabía. Al final solo le quedaba la nana de su madre. A la tercera estrofa la dragona se durmió. El músico la tapó con su zamarra y se escabulló de puntillas. Ella, dicen, duerme aún bajo las pirámides. Por eso en Stob hablan más bajo cuando llueve.',
  beliefsBg:
    'En una boda de Stob el padrino mira el camino y no a la novia, al menos hasta la primera curva. A la piedra caída de una pirámide no se le da una patada: es el sombrero de alguien, y un día su dueño querrá saludar.',
};
