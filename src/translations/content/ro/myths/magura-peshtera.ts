import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Se povestește că ultimul pictor i-a desenat pe toți din neamul lui: vânătorii, femeile cu mâinile ridicate, câinele. Pentru el n-a mai rămas loc și s-a adăugat la urmă, mititel și cu spatele. Apoi a stins lumina. Dacă aduci foc înăuntru, figurile tresar. Numărul lor nu iese mereu. Uneori lipsește cel mic, cu spatele. Atunci nu te întoarce. Îi place să se uite la oaspeți în față.',
  historyBg:
    'Desenele din Magura sunt făcute cu guano de liliac în vremuri diferite, cele mai vechi, acum mii de ani. În peșteră au trăit oameni, iar cu mult înaintea lor, și uriași urși de peșteră.',
  funFactBg:
    'Într-una dintre galeriile din Magura se învechește vin spumant. Întunericul și răcoarea s-au dovedit bune nu doar pentru desene.',
  folkTaleBg:
    'În zilele necurate, un karakondjul s-a ascuns de cocoși în peșteră și a văzut pe perete oameni care joacă. I-a venit poftă să se prindă și el. A atins peretele cu mâna și mâna i s-a făcut plată și neagră. A vrut să se tragă, dar intrase deja în ritm. Până dimineața s-a prins cu totul. De aceea, îți vor spune cei din Rabișa, la ei nu sunt karakondjuli. Iar printre desene e un dansator pe care savanții nu-l pot explica. Se ține de ceilalți foarte strâns și are copite.',
  beliefsBg:
    'Umbra ta nu trebuie să cadă pe un desen, fiindcă o pot învăța să joace și apoi nu se mai întoarce cu tine. La ieșire se spune „mulțumesc pentru horă”, chiar dacă nu s-a mișcat nimeni.',
};
