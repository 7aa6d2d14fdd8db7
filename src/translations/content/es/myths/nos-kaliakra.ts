import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'La fortaleza ardía, y en la misma punta del cabo quedaban cuarenta muchachas. Detrás venían antorchas, delante solo estaba el mar. La mayor se soltó el pelo y lo trenzó con el de la siguiente, para que ninguna se asustara y ninguna se quedara sola. Luego se cogieron de la mano y dieron un paso. Los pescadores dicen que con viento del norte aún se oye su canción. Y que, si cuentas las voces, salen cuarenta y una.',
  historyBg:
    'El cabo se adentra dos kilómetros en el mar y es fortaleza ya desde época tracia. En el siglo XIV gobierna desde aquí Dobrotitsa, señor de Dobruja, y sus naves inquietan hasta a Génova.',
  funFactBg:
    'Kaliakra es una palabra griega y significa “cabo hermoso”. Antes, los tracios tirizos llamaban al lugar Tirizis.',
  folkTaleBg:
    'En una cueva bajo el cabo, un dragón de siete cabezas tenía a dos hijas de un rey. Bajó a buscarlo Sari Saltik, un derviche con espada de madera, y le cortó las cabezas una a una. Pero un listo recogió las lenguas y reclamó el premio. El rey metió a los dos en un caldero de agua hirviendo. El mentiroso se coció; el derviche solo sudó. Los cristianos lo escuchaban, asentían y decían: “Ese era san Nicolás”.',
  beliefsBg:
    'Si vienes por primera vez, deja al viento un hilo de tu ropa, para que no se lleve algo mayor. Las muchachas no se trenzan el pelo en la punta del cabo: allí las trenzas ya están prometidas al mar.',
};
