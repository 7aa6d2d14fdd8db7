import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un joven tenía tanto miedo de perder a su amada que pidió a Dios el secreto de la inmortalidad. “Escribe mi nombre con piedras, de modo que pueda leerlo desde arriba”, oyó por respuesta. Puso columnas año tras año. Le faltaba una letra. Entonces alzó los ojos y vio que su amada había encanecido en el umbral, esperándolo. Dejó caer la última piedra en la arena y fue hacia ella. El nombre sigue sin terminar.',
  historyBg:
    'Hace unos cincuenta millones de años esto era el fondo del mar. Las columnas de piedra llegan a varios metros, y el primero en describirlas es el viajero ruso Víktor Tepliakov, durante la guerra de 1828–1829.',
  funFactBg:
    'Muchas de las columnas son huecas y están llenas de arena. Según una de las teorías, por ellas salía antiguamente gas del fondo del mar.',
  folkTaleBg:
    'Una samodiva cerró con llave los doce manantiales de esta tierra, y por un trago de agua se cobraba los ojos del sediento. Llegó Krali Marko, lleno de polvo del camino, y golpeó con la maza la arena seca. Al primer golpe la tierra gimió. Al segundo salieron piedras como dientes. Al tercero la samodiva tiró las llaves y echó a volar. Sharkolia bebió hasta medianoche. Cuentan que la huella de las seis aletas de la maza aún se llena de arena, por mucho que la limpien.',
  beliefsBg:
    'Da tres vueltas a una columna y pide algo, pero no digas qué. El pie descalzo en la arena caliente junta fuerzas para el invierno. A oscuras no se cuentan las piedras: siempre sale una de más.',
};
