import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Sacaron al patriarca Eutimio a la muralla para decapitarlo delante de todos. El verdugo alzó la espada, y el brazo se le quedó arriba. Nadie lo sujetaba. Sencillamente ya no era suyo. Eutimio lo miró y rezó por él. La espada cayó sola. Mandaron al anciano al destierro, y toda la ciudad lo siguió hasta la última curva. “¿A quién nos dejas?”, gritó alguien. “A la Santísima Trinidad”, respondió él.',
  historyBg:
    'La iglesia patriarcal se alza en lo más alto de Tsarevets. En 1393 se llevan al destierro al último patriarca de Tarnovo, Eutimio, y sus discípulos llevan los libros a monasterios lejanos.',
  funFactBg:
    'Las pinturas de la iglesia son de 1985 y no se parecen en nada a las antiguas: las figuras son oscuras y afiladas, como si las recordaras de un sueño.',
  folkTaleBg:
    'Un discípulo del patriarca escondió bajo el hábito un libro aún húmedo de tinta. “¿Qué llevas?”, lo paró el guardia. “Pan”, mintió el joven. “Pártelo”. Él sacó el libro, y olía a torta caliente. El guardia arrancó una esquina, la masticó y le hizo una seña para que siguiera. Cuentan que el libro se lee todavía. A la última hoja le falta una esquinita, y al lado otra letra añadió: “Que le aproveche”.',
  beliefsBg:
    'En la cima la vela se enciende con una vela ajena y no con una cerilla. Así, dicen los viejos, salvaron también las letras. Quien quiere aprender algo de memoria lo susurra en el umbral, y al salir ya lo sabe.',
};
