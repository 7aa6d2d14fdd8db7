import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'karvavoto-pismo': {
    excerptBg:
      'Ahora, mientras os escribo esta carta, la bandera ondea ante el konak y truenan los fusiles, acompañados por el eco de las campanas de la iglesia.',
    contextBg:
      'Kableshkov la escribe en Koprivshtitsa el 20 de abril de 1876. Un muchacho de diecinueve años la lleva a Panagyurishte al galope. Está firmada con sangre, y por eso la recordamos como la Carta Sangrienta. El texto lo conservó Zahari Stoyanov.',
    fullTextBg:
      '¡Hermanos!\n\nAyer llegó al pueblo, desde Plovdiv, Nedzheb Agá, que quiso encarcelar a varias personas junto conmigo. Como yo conocía vuestra decisión, tomada en la asamblea de Oborishte, llamé a unos cuantos valientes y, una vez armados, nos dirigimos al konak, lo atacamos y matamos al müdür con algunos gendarmes…\n\nAhora, mientras os escribo esta carta, la bandera ondea ante el konak y truenan los fusiles, acompañados por el eco de las campanas de la iglesia, ¡y los valientes se besan unos a otros por las calles!…\n\nSi vosotros, hermanos, habéis sido verdaderos patriotas y apóstoles de la libertad, seguid nuestro ejemplo también en Panagyurishte…\n\nKoprivshtitsa, 20 de abril de 1876\n\nT. Kableshkov',
  },
};
