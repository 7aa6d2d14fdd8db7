import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'rayna-zname': {
    excerptBg:
      'Se ha sentado Rayna, se ha sentado\nen la galería, Rayna, en lo alto;\ncose una bandera y canta.',
    contextBg:
      'A Rayna Knyaginya, la Princesa, le cantan en Panagyurishte hasta hoy. Esta letra se compuso para tu grabación al modo de las canciones populares: con repeticiones, con una madre que pregunta y una muchacha que responde.',
    fullTextBg:
      'Se ha sentado Rayna, se ha sentado\nen la galería, Rayna, en lo alto;\ncose una bandera y canta.\n\n“¿Qué coses, Rayna, qué bordas?\n¿Son regalos para la boda?\n¿Coses camisa a tu hermano?”\n\n“No coso, madre, regalos,\nni coso camisa a mi hermano.\nCoso un león de melena de oro\nque guíe a los jóvenes bravos”.\n\nAmanece, Rayna, amanece,\nrepican alto las campanas,\nva a caballo Rayna princesa\ny ondea sobre ella la bandera.',
  },
};
