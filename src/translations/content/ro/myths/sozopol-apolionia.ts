import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'A murit mai-marele cetății, căruia i se zicea Strâmbul, fiindcă șchiopăta, iar cuvântul lui șchiopăta și mai tare. În a patruzecea noapte s-a auzit sub ferestre șchiopătatul cunoscut. Bărbații au luat un fier și un felinar. Cel mai tânăr a povestit toată viața același lucru. Nu i-a speriat că chipul mortului era rumen. I-a speriat că părea nemulțumit că au întârziat.',
  historyBg:
    'Apollonia e întemeiată de coloniști din Milet în secolul al VII-lea î.Hr. În 2012, arheologii găsesc la Sozopol un mormânt medieval în care mortul e țintuit prin piept cu un fier.',
  funFactBg:
    'Pe monedele Apolloniei e o ancoră, iar Apollo al ei, de bronz, avea vreo treisprezece metri. Romanii l-au luat și l-au dus în capitala lor.',
  folkTaleBg:
    'Pe chei a apărut un pescar care prindea pește doar noaptea și nu-l săra. Tuturor le-a plăcut, numai pisicii Despinei nu. A cerut-o pe Despina de nevastă. „Bine”, a zis ea și i-a dat o plasă veche. „Numără doar nodurile, ca să știu câtă ață cumpăr.” Un vampir nu poate trece de ceva nenumărat. Cocoșii l-au prins la două mii opt. Se povestește că de aceea atârnă aici la praguri plase rupte.',
  beliefsBg:
    'Peste un mort nu se dă nimic din mână în mână, iar pisicile stau în vizită la vecini. Sub prag se presară foi de usturoi, ca, dacă se întoarce cineva, să-și amintească că a plecat deja.',
};
