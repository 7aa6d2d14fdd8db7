import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Dos pueblos separados por el río se odiaban tanto que hasta sus perros se ladraban. En primavera el agua arrastró una cuna con un niño. Corrieron desde las dos orillas, pero no había puente. Entonces la montaña se inclinó. Un hombre por la izquierda y una mujer por la derecha llegaron a la vez y sacaron al niño. Discutieron mucho de quién era. No era de ninguno de los dos pueblos. Cuentan que lo criaron entre todos, y que la montaña se quedó inclinada. Quería ver en qué acababa.',
  historyBg:
    'El Puente de Dios está entre Lilyache y Chiren, cerca de Vratsa. Es lo que queda de una cueva cuyo techo se hundió y solo dejó un ancho arco de roca. Cerca se ven huellas de una antigua fortaleza.',
  funFactBg:
    'Bajo el arco hace fresco hasta en el día más caluroso, y la luz reflejada en el agua juega por la bóveda, como si la roca se acordara del río.',
  folkTaleBg:
    'El diablo presumió de que construiría en una noche un puente más bonito. Contrató a un dragón para encender el horno, a unos talasams para levantar muros y a unos karakondjuls para llevar agua. Los karakondjuls se bebieron el agua, los talasams quisieron emparedar al diablo, y el dragón se durmió al calorcito. Al primer gallo había un ladrillo. El diablo lo tiró al río de rabia. Las ranas se subieron a él y, explican en Chiren, desde entonces cuentan lo ocurrido todas las noches, y todas a la vez.',
  beliefsBg:
    'El puente se cruza con algo para la otra orilla: una manzana, una piedrecita o una buena palabra. Quien quiere hacer las paces con alguien lo espera en el centro. Si vienen los dos, es que ya está hecho.',
};
