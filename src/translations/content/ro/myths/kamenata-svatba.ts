import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Vântul a ridicat vălul și socrul a văzut mireasa. Și-a invidiat fiul doar o clipă, dar clipa a ajuns. El s-a făcut primul de piatră, cu mâna întinsă, apoi nuntașii, așa cum râdeau. Mireasa a rugat s-o mai lase puțin vie, cât să-și termine plânsul. Se povestește că acel puțin încă nu s-a sfârșit: în fața ei e apă și pe cea mai mare secetă. Doar mirele se uită înainte. Încă n-a aflat.',
  historyBg:
    'Stâncile de lângă Zimzelen sunt din cenușă vulcanică, așezată într-o mare puțin adâncă acum zeci de milioane de ani. Vântul și ploaia au cioplit din ea nuntași roz, galbeni și verzui.',
  funFactBg:
    'Dimineața nuntașii sunt palizi, la prânz se fac roz, iar spre seară sunt roșii. Nicio altă nuntă nu se schimbă de haine atât de încet.',
  folkTaleBg:
    'Cimpoierul nunții îi făgăduise ultimul cântec unei samodive. Când s-au făcut toți de piatră, cimpoiul a rămas moale, fiindcă avea cântecul încă în el. Samodiva a venit și a cântat în locul lui. Stâncile s-au legănat și într-o noapte nunta s-a terminat: au jucat, au plâns și s-au iertat. În zori s-au întors la locurile lor. Dimineața, jură ciobanii, iarba din jur era călcată, iar cimpoierul de piatră avea pe cap o cunună proaspătă.',
  beliefsBg:
    'Mirii trec pe lângă mireasa de piatră în tăcere și îi lasă puțină apă, ca să nu-și irosească lacrimile. Cine dă ocol nunții pe dos va întârzia la a lui, și anume cu cât au întârziat și ei.',
};
