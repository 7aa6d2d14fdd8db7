import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Cele patru vânturi s-au certat a cui e poiana și au tot tras de ea până s-a făcut netedă, în mijlocul muntelui. Exact atunci a adormit pe ea un copil rătăcit. Vânturile au amuțit și s-au așezat în cele patru colțuri, ca să nu-i fie frig. L-au găsit dimineața uscat, iar zăpada se oprea în jurul lui, în cerc. De aceea, se povestește, mijlocul Bulgariei e aici: acolo de unde patru vânturi aud o singură răsuflare.',
  historyBg:
    'Poienile de la Uzana sunt la vreo 1.200 de metri altitudine, deasupra orașului Gabrovo. Acolo e marcat centrul geografic al Bulgariei, iar locul adună de generații ciobani, schiori și oameni în vacanță.',
  funFactBg:
    'Cei din Gabrovo au o explicație de ce centrul e la ei: așa, toți oaspeții plătesc la fel pentru drum și nu se supără nimeni.',
  folkTaleBg:
    'A venit o hală să mănânce grâul. „Mănâncă”, a zis Hitar Petar, „dar întâi să te trec pe listă, că apoi vă certați a cui a fost.” A scos un caiet. „Cum te cheamă?” „Eu am o mie de gâtlejuri.” „Deci o mie de nume. Zi-le pe rând.” Pe la prânz hala s-a încurcat și a luat-o de la capăt. Spre seară a răgușit. A plecat flămândă, iar Petar a secerat ogorul și, jură cei din Gabrovo, a scris pe ultima foaie: „S-au prezentat, n-au nimic de primit.”',
  beliefsBg:
    'Dacă se rotește un nor deasupra poienii, ciobanii își întorc căciulile pe dos, ca să nu știe hala pe cine caută. Omul adormit înainte de furtună nu se trezește: poate chiar el o ține.',
};
