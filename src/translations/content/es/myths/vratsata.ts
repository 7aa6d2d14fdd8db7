import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un dragón se enamoró de una muchacha del otro lado de la montaña. La roca estaba entera, y él volaba sobre las nubes, donde lo acechaba la hala. La muchacha le encendía una vela en la ventana. Una noche la hala se tumbó delante de la luz. El dragón no vio nada y dio un coletazo justo a través de la piedra. Por la grieta pasó primero él, luego el río, luego el viento. Desde entonces, cuentan, Vratsa tiene esa puerta abierta. Por si acaso.',
  historyBg:
    'Vratsata es un desfiladero por el que se entra en la montaña de Vratsa. Lo guardaba una fortaleza, y de la pequeña “puerta” de roca viene también el nombre de la ciudad.',
  funFactBg:
    'Los cortados tienen cientos de metros de altura y son de los mayores de los Balcanes. Para los escaladores es la única puerta que se cruza por arriba.',
  folkTaleBg:
    'Muerto Bótev, uno de los suyos llegó a Vratsata con los perseguidores en los talones. Roca pelada, ningún sitio donde esconderse. “Ábrete”, susurró desesperado. El río bajó lo justo para que pasara un hombre y volvió a crecer a su espalda. Los perseguidores miraron el agua mucho rato. El hombre llegó a tener la barba blanca, y cada primavera, recordaban en Vratsa, venía a dar las gracias. Le preguntaban si hablaba con el río. “Con la puerta”, respondía. “El río solo la sostiene”.',
  beliefsBg:
    'Por la puerta de roca no se pasa con la cabeza gacha: está hecha para un dragón y no le gustan los pasitos. Los que están reñidos pasan uno tras otro, y el primero que se vuelve perdona. Si no, la discusión se queda allí esperando.',
};
