import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'volov-oborishte': {
    excerptBg:
      'Un gran número de correos secretos salió hacia los cuatro costados del distrito para llevar esas cartas.',
    contextBg:
      'El 14 de abril de 1876, en el bosque cercano a Panagyurishte, se reúnen en secreto enviados de decenas de pueblos. No llegan diputados con corbata, sino pastores, sacerdotes y maestros. Zahari Stoyanov los recuerda por su nombre.',
    fullTextBg:
      'Se escribió una circular a todos los pueblos del IV distrito donde ya había un comité organizado; en ella se anunciaba el objeto de la asamblea, se indicaba el día en que se abriría y el modo de elegir a los representantes. Se escribieron un centenar de cartas o más, todas con el mismo contenido. Un gran número de correos secretos salió hacia los cuatro costados del distrito para llevar esas cartas.\n\n…\n\nAdemás de los apóstoles Georgi Benkovski y Panayot Volov, ya muy conocidos de los lectores, hacía un par de días que había llegado también uno de los apóstoles de Sliven, Georgi Ikonomov. Tras los apóstoles venían los diputados de unos sesenta pueblos del IV distrito. Daré los nombres de algunos, porque me halaga creer que la historia acogerá, si no a todos, al menos a una pequeña parte de ellos.',
  },
};
