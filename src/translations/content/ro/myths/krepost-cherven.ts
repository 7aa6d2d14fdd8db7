import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Când a căzut Cerven, straja din turn n-a coborât. Orașul de sub el a ars, s-a umplut de iarbă și a fost uitat, iar el striga în fiecare noapte: „Cine vine?” Nu răspundea nimeni și nu putea descuia. Se povestește că un cioban s-a speriat de glas și a zis primul lucru care i-a venit: „Ai noștri!” Sus s-a tăcut îndelung. Apoi i-a căzut la picioare o cheie. Era încă fierbinte de la mână.',
  historyBg:
    'Cerven e printre orașele mari ale celui de-Al Doilea Țarat Bulgar. Turnul lui de apărare din secolul al XIV-lea s-a păstrat la toată înălțimea, iar după el a fost refăcut Turnul lui Balduin din Țarevets.',
  funFactBg:
    'Pe micul platou s-au găsit temeliile a șaisprezece biserici. Când le băteau clopotele împreună, greu de crezut că adormea cineva.',
  folkTaleBg:
    'La asediu, sacagiii coborau la râu pe o scară întunecată din stâncă. Într-o noapte au coborât douăzeci și s-au întors douăzeci și unu. Ultimul era ud până la oase și nu lăsa gălețile din mână. N-a mâncat, nu s-a așezat, n-a spus al cui e. Apa lui era cea mai rece. A cărat în fiecare noapte până a căzut orașul. Și încă mult după aceea, se spune, când sus nu mai era cine să bea, se auzeau pași pe scară. Înceți, ca să nu se verse.',
  beliefsBg:
    'La poartă se spune „ai noștri”, chiar dacă ai venit singur. Ce se găsește pe străzi se lasă pe cel mai apropiat prag: casele nu mai au acoperișuri, dar stăpânii lor țin minte unde a stat fiecare lucru.',
};
