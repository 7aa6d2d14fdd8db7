import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Când s-a așezat Sfântul Ioan în scorbura unui copac, samodivele au jucat trei nopți în jurul lui, ca să-l alunge. El n-a ridicat capul. În a patra, cea mai mică l-a întrebat: „Nu ți-e frică?” „Mi-e frică”, a zis pustnicul. „Dar copacul e al vostru și mă ține la cald. Vă mulțumesc.” De o mie de ani nu le mai mulțumise nimeni. De atunci, se povestește, umbrele pădurii ocolesc noaptea mănăstirea în vârful picioarelor.',
  historyBg:
    'Mănăstirea e întemeiată în secolul al X-lea de ucenicii Sfântului Ioan de Rila. Turnul lui Hrelio e din 1335, iar înfățișarea de azi vine din marea refacere de după incendiul din 1833.',
  funFactBg:
    'Moaștele Sfântului Ioan au călătorit mai mult decât el însuși: prin Sredeț, prin orașul unguresc Esztergom și prin Tărnovo și abia apoi din nou la Rila.',
  folkTaleBg:
    'Ungurii au dus moaștele Sfântului Ioan la Esztergom. Arhiepiscopul de acolo s-a încruntat: „N-am citit despre un asemenea sfânt.” A spus-o și a amuțit. Voia să cheme un doctor, dar n-avea cu ce. La urmă a îngenuncheat în fața raclei și a rămas așa până au ars lumânările. Glasul i s-a întors cu un singur cuvânt: „Iartă-mă.” Ungurii au ferecat racla și s-au grăbit s-o dea înapoi. De atunci, arhiepiscopul a întrebat toată viața înainte să răspundă.',
  beliefsBg:
    'În peștera sfântului te strecori printr-o deschizătură strâmtă și ieși fără păcate. Umerii lați nu încurcă, spun călugării. Încurcă ce ți-ai ascuns în sân și nu vrei să lași.',
};
