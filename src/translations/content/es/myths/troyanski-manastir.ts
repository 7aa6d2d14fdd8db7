import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un monje del monte Athos llevaba a Valaquia un icono de la Virgen con tres manos. Durmió en casa del ermitaño, junto al río, y por la mañana el caballo dio tres pasos y tropezó. Volvieron. La tercera vez el caballo se tumbó y miró al monje como lo miraba el icono. “Ella ha llegado a casa”, dijo el ermitaño. El monje lloró y siguió solo. Desde la curva se volvió. Alguien le decía adiós con la mano desde el umbral. Y el ermitaño estaba con los brazos cruzados.',
  historyBg:
    'El monasterio, junto a Oreshak, se funda hacia 1600, y su iglesia la pinta Zahari Zograf. En 1872 Vasil Levski crea un comité secreto entre los propios monjes.',
  funFactBg:
    'La tercera mano del icono recuerda a san Juan Damasceno. La mano que le habían cortado se le soldó, y en agradecimiento añadió al icono una mano de plata.',
  folkTaleBg:
    'Los gendarmes otomanos buscaban a Levski por las celdas. Abrieron el armario de la pared: un hábito y velas. Pero detrás del armario se oían pasos. “¿Quién anda ahí?”. “El talasam”, dijo el abad. “Es de los primeros monjes”. Los pasos se pararon y dentro se oyó un suspiro tan viejo que los gendarmes salieron andando de espaldas. Cuentan que Levski salió del escondite y sonrió: “Bien suspirado, padre”. El abad palideció: “No he sido yo”.',
  beliefsBg:
    'Ante las tres manos de la Virgen se piden tres cosas: una para ti, otra para alguien cercano y otra para alguien a quien guardes rencor. La tercera, dicen los monjes, se cumple la primera.',
};
