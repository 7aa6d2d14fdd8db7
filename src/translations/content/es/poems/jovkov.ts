import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'jovkov-shibil': {
    excerptBg:
      'Shibil, el temible haiduco al que gendarmes y guardias buscaban debajo de cada árbol y cada piedra, bajaba de la montaña e iba a entregarse.',
    contextBg:
      'La primera de las “Leyendas de Stara Planina”. Un haiduco encuentra en la montaña a una muchacha que no se asusta de él. Desde entonces la montaña se le queda estrecha. Yóvkov tomó la historia de una vieja canción popular.',
    fullTextBg:
      'Shibil, el temible haiduco al que gendarmes y guardias buscaban debajo de cada árbol y cada piedra, bajaba de la montaña e iba a entregarse. Al día siguiente la noticia correría por todas partes, ¿y quién la iba a creer? A Shibil eso le importaba poco. Tenía prisa y pensaba en otra cosa.\n\nPensaba en cómo, hacía un mes o dos, desde las altas cumbres de las Piedras Azules, donde entre los nidos de las águilas estaba también su nido de haiduco, vio que abajo, por el camino, venían mujeres. No entraba en las reglas de los haiducos meterse con mujeres, ni había sitio para mujeres en el corazón de un haiduco. Pero Shibil había pisoteado muchas leyes y ya no sabía, ni quería saber, qué era pecado y qué no. “Mujeres, aquí, en medio de los Dzhendemi —pensó—, ¡también es buena presa!” Y se levantó, sin preocuparse lo más mínimo de adónde lo llevaba su curiosidad.',
  },
  'jovkov-po-zhitsata': {
    excerptBg:
      'Ya mientras lo defendía de los perros, Petar Mokanina comprendió que aquel campesino desconocido no se había desviado hasta él porque sí, sino que lo perseguía alguna desgracia.',
    contextBg:
      'Una muchacha enferma ha oído que en un pueblo ha aparecido una golondrina blanca y que quien la ve se cura. Su padre engancha el caballo y salen a buscarla. El camino se lo indica un pastor que nunca ha visto una golondrina blanca.',
    fullTextBg:
      'Ya mientras lo defendía de los perros, Petar Mokanina comprendió que aquel campesino desconocido no se había desviado hasta él porque sí, sino que lo perseguía alguna desgracia. Por eso se enfadó con los perros, les riñó y volvió a mirar al campesino: por el chaleco rojo se veía que era de los torlaks, de la parte del Deliorman. Era un hombre alto, corpulento; pero que era pobre, y que pobre había nacido, también se le notaba: la camisa era todo remiendos, cosidos a puntadas grandes y torpes, la faja deshilachada, los bombachos igual. Iba descalzo. Por lo demás, a la vista, un hombre como una montaña; pero Mokanina lo sopesó deprisa en su cabeza y decidió que era de esos hombres blandos y flojos de los que se dice que ceden el paso hasta a la hormiga.\n\nEl campesino saludó, masculló algo como qué tal, cómo estáis, pero era evidente que pensaba en otra cosa y que otra pena había en sus ojos. Y mirando hacia algún punto delante y señalando con la mano, preguntó si no estaba por aquella parte el pueblo de Mandzhilari y cuánto camino podía quedar hasta allí. Mokanina se lo explicó, y solo entonces se fijó en que en la carretera se había parado un carro con un caballo. Aquel carro lo había dejado el campesino para acercarse a él.',
  },
};
