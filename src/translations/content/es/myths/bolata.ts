import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un pescador pasó la noche en la bahía y ató la barca a un gran tronco negro. Despertó en medio del mar, aún atado. El tronco nadaba despacio junto a las rocas rojas. Luego abrió un ojo grande como una bandeja y miró primero la cuerda y después al pescador. No dijo nada. Solo esperaba. El pescador deshizo el nudo y dijo: “Perdona, abuela”. Cuentan que hasta el final de su vida las redes no se le rompieron ni una vez.',
  historyBg:
    'La bahía está en la boca de un cañón rojo y es parte de la reserva de Kaliakra. Sus rocas guardan cuevas habitadas en la Antigüedad, y junto al pantano descansan las aves de paso.',
  funFactBg:
    'Las rocas son rojas por el hierro que llevan. Al atardecer también el agua de la bahía se vuelve roja, aunque de día sea verde como el cristal.',
  folkTaleBg:
    'Dos serpientes de mar venían aquí a mudar la piel. Un soldado encontró una de las pieles y se hizo unas botas que no dejan pasar el agua. Se las puso, y ellas echaron a andar solas hacia el mar. Se agarró a la roca y apretó hasta que la piedra se puso roja. Por la mañana encontraron las botas en la arena, una junto a otra, secas y lustradas. El soldado, aseguran los lugareños, andaba cerca, descalzo y muy educado con todo lo que se arrastra.',
  beliefsBg:
    'En Bolata se entra en el agua de cara al sol, para que el mar te recuerde. Una barca ajena atada con tres nudos no se toca: uno es del dueño, otro da suerte y el tercero no lo ha hecho nadie.',
};
