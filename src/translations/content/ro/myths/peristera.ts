import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Cei asediați au dat drumul ultimului lor porumbel alb după ajutor, iar el s-a întors cu un spic de grâu. I-au dat iar drumul și iar a adus un spic. O fetiță a semănat boabele în crăpăturile zidului. Încolțeau noaptea, iar dimineața era pâine pentru încă o zi. Dușmanul a ciulit toată vara urechea după plânset și auzea doar gungurit. Pe zid, se povestește, încă răsare grâu. Nu-l rupe. Nu se știe cine așteaptă.',
  historyBg:
    'Peristera e o cetate bizantină timpurie deasupra orașului Peștera. Arheologii au găsit în ea un rezervor de apă, o biserică și magazii cu chiupuri în care s-ar ascunde un om întreg.',
  funFactBg:
    '„Peristera” înseamnă porumbiță în greacă. Dealul are și al doilea nume, al Sfintei Petka, fiindcă unui loc frumos nu-i ajunge unul singur.',
  folkTaleBg:
    'Krali Marko a adormit sub cetate, iar talasamul a coborât să-i fure calul. Toată viața nu dăduse ocol decât acelorași ziduri. Șarkolia s-a uitat peste umăr, a văzut că n-are pe nimeni în spate și a nechezat de râs. Din trei sărituri au trecut Tracia, Rodopii și marea. S-au întors înainte de cocoși. Marko a găsit coama împletită în nouă codițe. Iar talasamul, au băgat de seamă oamenii, multă vreme n-a mai speriat pe nimeni. Avea ce să-și amintească.',
  beliefsBg:
    'Porumbelul de pe zid nu se alungă, fiindcă poate duce o veste altcuiva. Sub cetate, calul nu se leagă cu nod: dimineața are coama împletită și se uită de parcă ar fi văzut marea.',
};
