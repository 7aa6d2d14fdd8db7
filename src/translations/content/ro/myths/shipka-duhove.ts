import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un drumeț mergea prin trecătoare pe ceață și a auzit pași, mulți și înceți. S-a dat la o parte să-i lase să treacă. Treceau soldați cu sprâncenele albe de chiciură și niciunul nu s-a uitat la el. Ultimul era un băiat fără mănuși. „Vom rezista?”, a întrebat. „Ați rezistat”, a zis drumețul. Băiatul a râs și a luat-o la fugă să le spună celorlalți. Se povestește că ceața s-a ridicat dintr-odată. Omul avea zăpadă pe umăr. Era iulie.',
  historyBg:
    'În august 1877, soldați ruși și voluntari bulgari apără trecătoarea. În iarna care urmează, frigul ia mai mulți oameni decât gloanțele. Monumentul din vârf e deschis în 1934.',
  funFactBg:
    'Când s-au terminat gloanțele, apărătorii și-au întâmpinat dușmanul cu pietre și copaci. Vazov a auzit asta chiar de la voluntari.',
  folkTaleBg:
    'O bunică din satul Șipka împletea ciorapi în fiecare toamnă și îi lăsa pe prag. Dimineața nu mai erau. „Îi cară pisica”, bombănea bunicul. Odată, ea a presărat pragul cu făină. Veneau dinspre trecătoare urme de tălpi goale, iar înapoi se întorceau încălțate. A împletit până în ultima zi. Au îngropat-o la prima zăpadă. Dimineața, țin minte cei din sat, în jurul mormântului se vedeau sute de urme de ciorapi, în rânduri drepte, ca la inspecție.',
  beliefsBg:
    'Prin trecătoare se merge pe întuneric fără cântec. Dacă se zărește cineva în ceață, se spune doar: „Bună seara, băieți.” Se aprinde o lumânare și pentru cel căruia nu-i știi numele, fiindcă tocmai el o caută.',
};
