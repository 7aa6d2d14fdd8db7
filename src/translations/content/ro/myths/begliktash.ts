import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Se povestește că preotul de la Begliktaș păzea timpul. În fiecare zi împingea o piatră cu un deget și ziua mergea înainte. A venit o mamă cu un copil bolnav: „Mai dă-i o zi.” Preotul n-a împins piatra. Soarele s-a oprit deasupra pădurii și păsările au răgușit de cântat. Copilul a deschis ochii. Atunci preotul a mișcat piatra și a albit într-o clipă. Cineva trebuia să plătească ziua aceea.',
  historyBg:
    'Sanctuarul de lângă Primorsko e folosit de traci mai bine de o mie de ani. În stâncile uriașe se văd cercuri, trepte și jgheaburi tăiate, iar o crăpătură prinde soarele în anumite zile.',
  funFactBg:
    'Beglik era birul pe oi, iar „taș” înseamnă piatră. Aici se numărau turme peste un sanctuar în care cândva se numărau zilele.',
  folkTaleBg:
    'Un zmeu și un cioban au făcut prinsoare care ghicește când e amiaza. Zmeul se uita la soare, iar ciobanul, la umbra bâtei. Atunci un nor a acoperit totul. „Acum”, a zis ciobanul. „De unde știi?” „Mi s-a făcut foame.” Norul s-a tras, iar raza stătea exact în crăpătura pietrei celei mari. Zmeul l-a învățat să citească după pietre, iar ciobanul l-a învățat pe zmeu să mănânce la timp. De aceea, se spune, în pădurea asta nu se grăbește nimeni.',
  beliefsBg:
    'Printre cele două pietre aplecate se trece o singură dată: cine e curat la inimă se strecoară oricât ar fi de voinic. Cine așteaptă un copil se așază la răsărit pe patul de piatră și tace până îi ajunge soarele la mâini.',
};
