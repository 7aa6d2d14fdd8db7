import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Dos hermanos enterraron en la cueva oro ajeno y juraron callar. “Aquí no nos ve nadie”, dijo el mayor. La roca de encima se agrietó por dos sitios, muy despacio. El menor alzó la cabeza y vio que el techo lo miraba. Devolvió su parte antes del amanecer. El mayor se quedó a guardar la otra. Cuentan que nadie volvió a verlo. Pero después de la lluvia los ojos lloran, y las gotas caen siempre en el mismo sitio.',
  historyBg:
    'Prohodna, en Karlukovo, tiene dos entradas, y la mayor mide unos cuarenta y cinco metros de alto. Aquí se refugiaba gente ya en la prehistoria. Las dos aberturas de la bóveda son obra del agua.',
  funFactBg:
    'Bajo los Ojos se rodaron escenas de la película “Tiempo de violencia”. Y desde el borde de la entrada grande los atrevidos saltan con una cuerda elástica.',
  folkTaleBg:
    'Un dragón se mudó a la cueva, pero no podía pegar ojo: dos ojos lo miraban desde arriba. Llamó a Hitar Petar para que los cerrara. “Diles algo vergonzoso de ellos”, dijo Petar. El dragón pensó tres días. Se le ocurrían cosas vergonzosas, pero todas eran suyas. Le dio vergüenza y cerró sus propios ojos. Dicen que sigue durmiendo en algún recodo. Y Petar cobró y se rascó la cabeza: “Es la primera vez que engaño a alguien con la verdad”.',
  beliefsBg:
    'Ponte bajo los dos ojos y reconoce para ti algo que hayas callado. Si cierras los tuyos y ves luz, te han perdonado. Si te mojas, es que sencillamente ha llovido.',
};
