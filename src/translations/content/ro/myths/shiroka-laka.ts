import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'În bulboana de sub pod trăia o yudă și în fiecare an lua câte un glas. Omul rămânea viu, dar nu mai cânta. A venit rândul unui băiat cimpoier. El a umflat burduful și a cântat de la răsărit până la apus fără oprire, fiindcă burduful răsufla în locul lui. Yuda aștepta liniștea, ca să-i ia glasul, și a rămas cu urechea la cântec. Din ziua aceea, se povestește, cimpoaiele din Șiroka Lăka nu amuțesc dintr-odată. La sfârșit mai oftează puțin singure.',
  historyBg:
    'După tradiție, satul e întemeiat de oameni care și-au căutat adăpost adânc în munte. Casele vechi și podurile boltite s-au păstrat, iar la școala din sat copiii învață cântece populare și cimpoi.',
  funFactBg:
    'Ziua kukerilor din sat se numește Pesponedelnik, de la „lunea câinilor”. Azi alaiul iese în prima duminică din martie, dar numele nu l-a mutat nimeni.',
  folkTaleBg:
    'Podul se dărâma în fiecare noapte. „Va sta”, a zis yuda din bulboană, „dacă mi-l dai pe primul care trece.” Dimineața s-a ivit pe drum soția meșterului, cu o pâine caldă. El a înghețat, a înșfăcat pâinea și a rostogolit-o pe pietre. S-a dus pâinea, iar după ea un câine. „Uite-l pe primul!”, a strigat meșterul. Yuda era cinstită și s-a dat la o parte. De aceea, râd cei din Șiroka Lăka, au și câinii sărbătoarea lor.',
  beliefsBg:
    'Kukerul își leagă un număr fără soț de tălăngi, fiindcă răul știe să numere doar perechi. Masca strâmbă nu se îndreaptă în mijlocul străzii: cine se uită dedesubt visează un an întreg un chip străin.',
};
