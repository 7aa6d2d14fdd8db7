import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Se povestește că morarul oprea apa, lua cheia și se culca, iar la miezul nopții piatra pornea singură. Dimineața era sub ea cea mai albă făină, iar din hambar nu lipsea niciun bob. Într-o noapte omul a rămas să vadă. O umbră turna în coș pumni de lumină de lună și măcina pe îndelete, ca pentru un drum lung. „Pentru cine e?”, a șoptit el. Umbra i-a întins săculețul. Pe el era cusut numele lui.',
  historyBg:
    'Etăr, de lângă Gabrovo, e primul muzeu în aer liber din Bulgaria și își primește oaspeții din 1964. Moara, piua și strungurile de lemn sunt mișcate doar de apa râului Sivek.',
  funFactBg:
    'Etăr e un nume vechi al râului Iantra. Muzeul însă e pe afluentul lui, Sivek, care învârte toate roțile și nu se supără pentru nume.',
  folkTaleBg:
    'Hitar Petar a făcut prinsoare că doarme o noapte la moară. A intrat talasamul: „Tu cine ești?” „Mă cheamă Anțărț”, a zis Petar, prăjindu-și slănina. Talasamul a întins mâna, iar Petar l-a plesnit cu slănina fierbinte peste degete. S-a pornit ăla pe urlat, au venit ceilalți în fugă: „Cine te-a ars?” „Anțărț!” „Dacă a fost anțărț, ce urli acum?” Și au plecat. Petar a dormit până la prânz, iar slănină a rămas și pentru micul dejun.',
  beliefsBg:
    'Primul pumn de făină de la o piatră nouă se lasă pe prag pentru stăpânul pe care nu l-a văzut nimeni. Pe întuneric, lângă roată, omul nu se strigă pe nume: apa ține minte numele și apoi le macină.',
};
