import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'otkoga-se-e-zora': {
    excerptBg:
      'Desde que ha clareado, madre querida, desde que clarea el alba,\ndesde entonces pasa y pasa un ejército:\ncaballo con caballo, valiente con valiente.',
    contextBg:
      'Una de las canciones heroicas búlgaras más antiguas, anotada por primera vez antes de la Liberación. Cinco siglos después del último zar de Tarnovo, la gente aún veía pasar su ejército al alba. En tu grabación la melodía es nueva: una gaida que va delante del ejército.',
    fullTextBg:
      'Desde que ha clareado, madre querida, desde que clarea el alba,\ndesde entonces pasa y pasa un ejército:\ncaballo con caballo, valiente con valiente.\nSus sables son como el claro sol;\n\nrelumbra el fuego por el bosque verde;\nlos guía el mismo zar Iván Shishman.\nY así habla el mismo zar Iván Shishman:\n“¡Dios poderoso, Dios creador,\n\nayúdame con fuerza y valentía!\nVamos a luchar en el campo de Sofía,\na verter sangre en el nombre de Cristo,\na dar gloria a la fe cristiana”.',
  },
};
