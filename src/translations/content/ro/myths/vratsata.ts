import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un zmeu a îndrăgit o fată de cealaltă parte a muntelui. Stânca era întreagă și el trecea în zbor pe deasupra norilor, unde îl pândea hala. Fata îi aprindea o lumânare la fereastră. Într-o noapte, hala s-a culcat în fața luminii. Zmeul n-a mai văzut nimic și a izbit cu coada drept prin piatră. Prin crăpătură a trecut întâi el, apoi râul, apoi vântul. De atunci, se povestește, Vrața ține ușa asta deschisă. Pentru orice eventualitate.',
  historyBg:
    'Vratțata e defileul prin care intri în munții de deasupra orașului Vrața. Îl păzea o cetate, iar de la mica „ușă” de stâncă vine și numele orașului.',
  funFactBg:
    'Pereții au sute de metri și sunt printre cei mai mari din Balcani. Pentru cățărători e singura ușă prin care se trece pe sus.',
  folkTaleBg:
    'După moartea lui Botev, un cetaș a ajuns la Vratțata cu potera pe urme. Stânci goale, nu era unde să se ascundă. „Deschide”, a șoptit el de disperare. Râul a scăzut cât să treacă un om, iar în urma lui s-a umflat la loc. Potera s-a uitat îndelung la apă. Cetașul a trăit până la barbă albă și în fiecare primăvară, țineau minte cei din Vrața, venea să mulțumească. L-au întrebat dacă râului îi vorbește. „Ușii”, răspundea el. „Râul doar o ține.”',
  beliefsBg:
    'Prin poarta de stâncă nu se trece cu capul plecat: e făcută pentru un zmeu și nu-i plac pașii mici. Cei certați trec unul după altul, iar primul care se întoarce iartă. Altfel cearta rămâne acolo și așteaptă.',
};
