import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'obesvaneto-na-levski': {
    excerptBg:
      'Oh, madre mía, patria querida,\n¿por qué tan triste, tan tierna lloras?\nY tú, cuervo, pájaro maldito,\n¿sobre qué tumba tan fiero graznas?',
    contextBg:
      'El último poema de Bótev, impreso en un calendario para 1876 bajo el retrato de Levski. Los dos eran amigos y compartieron un invierno sin pan y sin fuego.',
    fullTextBg:
      'Oh, madre mía, patria querida,\n¿por qué tan triste, tan tierna lloras?\nY tú, cuervo, pájaro maldito,\n¿sobre qué tumba tan fiero graznas?\n\nAy, ya lo sé, ya sé por qué lloras:\nporque eres, madre, una negra esclava,\nporque tu voz sagrada, madre,\nes voz sin ayuda, voz en el desierto.\n\n¡Llora! Allí, cerca de Sofía,\nse alza, yo la he visto, una horca negra,\ny un hijo tuyo, Bulgaria mía,\ncuelga de ella con terrible fuerza.\n\nEl cuervo grazna fiero, siniestro,\nperros y lobos aúllan en los campos,\nlos viejos rezan a Dios con fervor,\nlloran las mujeres, gritan los niños.\n\nCanta el invierno su canto malo,\nlos vientos barren zarzas por el llano,\ny el frío, el hielo, el llanto sin esperanza\nte amontonan pena en el corazón.',
  },
  'levski-pismo': {
    excerptBg:
      'También nosotros somos personas y queremos vivir como personas: ser del todo libres en nuestra tierra.',
    contextBg:
      'Levski escribe a Karavelov, que publica en Bucarest el periódico “Svoboda”. En unas líneas reúne todo su sueño: un país en el que nadie valga menos que otro. Aquí está el fragmento más conocido.',
    fullTextBg:
      'También nosotros somos personas y queremos vivir como personas: ser del todo libres en nuestra tierra, allí donde vive el búlgaro: en Bulgaria, Tracia y Macedonia.\n\nSean de la nación que sean quienes vivan en este paraíso nuestro, tendrán en todo los mismos derechos que el búlgaro.\n\nTendremos una sola bandera, en la que pondrá: “República sagrada y pura”.',
  },
  'koga-zashumyat': {
    excerptBg:
      'Cuando susurran las hojas, las hayas,\ncuando susurran las hojas, las hayas.\nCuando susurran las hojas,\nlloran por el voivoda, capitán.',
    contextBg:
      'Una canción por un voivoda que no volvió de la montaña. La gente del Pirin y de Macedonia la canta despacio, con la cabeza baja. En tu grabación la melodía es nueva, y la tocan solo un kaval, una gaida y una tambura.',
    fullTextBg:
      'Cuando susurran las hojas, las hayas,\ncuando susurran las hojas, las hayas.\nCuando susurran las hojas,\nlloran por el voivoda, capitán.\n\nLos haiducos salían a la montaña por San Jorge, cuando el bosque echa hojas y hay quien los esconda. Se separaban por San Demetrio, en cuanto las hojas caen. Por eso en tantas canciones primero susurra el follaje, y solo después se oye una voz humana.\n\nLa canción tiene muchas estrofas, y en cada pueblo la cantan un poco distinta. Si conoces a una abuela o a un abuelo búlgaros que la sepan, pídeles que te canten el resto.',
  },
};
