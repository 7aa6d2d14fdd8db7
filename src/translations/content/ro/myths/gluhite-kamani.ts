import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Dacă strigi printre stâncile astea, glasul nu ți se întoarce. Se povestește că în nișe trăiesc suflete fără nume și își iau câte un cuvânt străin, ca să aibă ce-și spune noaptea. Un tăietor de lemne și-a chemat de pe deal soția la masă. Seara, ea n-a mai întors capul la numele ei. El s-a dus înapoi și a stat până dimineața în fața stâncilor, cu căciula în mână. În zori, din nișa cea mai înaltă a șoptit cineva: „Elena.” Și i-a dat-o înapoi.',
  historyBg:
    'Pietrele surde sunt unul dintre marile sanctuare de stâncă din Rodopii de Est. Pe pereții drepți, tracii au tăiat sute de nișe, iar în jur sunt morminte și rezervoare de apă săpate în piatră.',
  funFactBg:
    'Stâncilor li se zice surde fiindcă între ele aproape că nu e ecou. Încearcă în șoaptă: ele ascultă mai bine decât răspund.',
  folkTaleBg:
    'Orfeu a vrut să-și audă cântecul din afară și a început să cânte în fața stâncilor. Nu s-a întors nimic. A cântat mai încet. Atunci din nișe s-au ivit, ca niște rândunele, sute de umbre mici. Nu dădeau cântecul înapoi, fiindcă era primul lor. La plecare, Orfeu a întins o coardă între cele două stânci mai înalte și le-a lăsat-o. Vântul o găsește de două-trei ori pe an. Cine a auzit-o spune că atunci oile se opresc din păscut, iar ciobanii își scot căciula.',
  beliefsBg:
    'Într-o nișă goală se lasă un bob sau o floare, dar niciodată o hârtiuță cu un nume. Copilul nu se strigă tare printre stânci. I se fluieră, fiindcă fluieratul e al tuturor și n-au ce să-i ia.',
};
