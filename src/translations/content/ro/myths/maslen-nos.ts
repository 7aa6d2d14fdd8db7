import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'O corabie cu amfore pline de ulei fugea de furtună și de ceva de sub furtună. „Spargeți-le!”, a strigat căpitanul. Uleiul s-a vărsat, marea s-a făcut netedă ca sticla și pentru prima oară au văzut toți ce înoată dedesubt. Și el i-a văzut. Nimeni nu s-a clintit. Corabia a alunecat până la țărm fără un sunet. Se povestește că până la sfârșitul vieții marinarii și-au mâncat pâinea uscată și n-au spus o vorbă.',
  historyBg:
    'Stâncile de sub apă de lângă capul de la Primorsko au pierdut multe corăbii. Numele lui, „uleios”, e legat de încărcăturile de ulei de măsline care se vărsau și domoleau valurile.',
  funFactBg:
    'Uleiul chiar liniștește valurile. Marinarii o știau din Antichitate, iar Benjamin Franklin a verificat-o cu o lingură de ulei, pe un lac.',
  folkTaleBg:
    'Într-o toamnă s-a terminat uleiul farului, iar în furtună se zărea o pânză. Fata paznicului a turnat în lampă rezerva pentru toată iarna. Corabia a cotit în ultima clipă. „Noroc că erau două focuri”, a zis căpitanul, „unul sus și unul jos, chiar lângă apă.” „Jos nu e nimeni”, a răspuns paznicul. Pescarii cred că al doilea foc se aprinde și azi, când cineva de pe țărmul acesta îi dă ultimul lucru unui necunoscut.',
  beliefsBg:
    'Înainte de furtună, pescarii picură în apă trei stropi de ulei și spun: „Să-ți fie moale, bătrâno.” Dacă pata se întinde rotund, ies în larg. Dacă pornește împotriva vântului, își amintesc că au treabă acasă.',
};
