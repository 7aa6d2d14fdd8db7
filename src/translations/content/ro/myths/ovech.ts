import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Doi pietrari săpau fântâna în stâncă: unul sus, altul jos, iar funia dintre ei se făcea tot mai lungă. „E apă?”, a strigat într-o zi cel de sus. „E”, a răspuns un glas din fund. A tras o găleată plină. Și atunci și-a văzut tovarășul venind pe pod cu pâinea la subsuoară. Adormise. Se povestește că de atunci funia de deasupra fântânii se întinde singură, imediat ce se apleacă cineva.',
  historyBg:
    'Oveci stă pe un platou abrupt deasupra Provadiei, la care ajungi pe un pod peste un hău. Fântâna e tăiată zeci de metri în stâncă, ca să aibă cetatea apă la asediu.',
  funFactBg:
    'Platoul seamănă cu o corabie de piatră eșuată deasupra orașului. E poate singura corabie la bordul căreia se păstrează o fântână.',
  folkTaleBg:
    'Krali Marko a coborât găleata în fântână, iar talasamul a prins-o de jos. „Dă-i drumul!” „Dă-i tu drumul!” Au tras de dimineața până seara, până s-a subțiat funia cât un fir de păr. „Ascultă”, a obosit Marko, „hai sus să bem împreună, că singur n-are gust.” În fântână s-a făcut liniște. Găleata a ieșit plină, iar în ea plutea și un castronaș de lut. Cineva de jos, se spune la Provadia, aștepta de o sută de ani să fie poftit.',
  beliefsBg:
    'La amiază nu se privește în fântână: îți vezi chipul, iar el clipește uneori când nu trebuie. Dacă aruncă cineva o pietricică, bătrânii numără. Dacă se aude apa înainte de zece, spun: „Stăpânul e acasă.”',
};
