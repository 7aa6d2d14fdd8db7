import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Se spune că pentru Vida au venit pețitori de la trei cneji. Primul voia Dunărea, al doilea câmpul, iar al treilea doar pe ea. Pe el aproape că l-a iubit. „Vii cu mine?”, a întrebat-o. Vida a privit din turn. Jos, oamenii își adunau copiii după zidul ei, fiindcă se întuneca. A rămas. Când s-a culcat să moară, tot orașul s-a strâns sub fereastra ei și un copil a strigat: „Bunico Vida!” Iar ea, care n-avea copii, s-a întors.',
  historyBg:
    'Baba Vida e cel mai bine păstrat castel medieval din Bulgaria. E ridicat pe temeliile Bononiei romane și a fost casa ultimului țar de la Vidin, Ivan Srațimir.',
  funFactBg:
    'Șanțul din jurul castelului se umplea cu apă direct din Dunăre. Azi trec prin el mai multe pisici decât au trecut dușmani în toate veacurile.',
  folkTaleBg:
    'Turnul de apus crăpa oricât l-ar fi zidit. Meșterul a măsurat pe înserat o umbră cu ața și a zidit ața. Abia dimineața a înțeles că și-o măsurase pe a lui. A terminat turnul, și-a împărțit ciocanele și în a patruzecea zi s-a culcat. Se povestește că noaptea umblă cu mistria și astupă crăpăturile înainte să le vadă cineva. „Bună treabă”, îi spun vidinenii zidului. Iar el, dacă e liniște de tot, răspunde: „Mai vedem noi.”',
  beliefsBg:
    'Cine are de luat o hotărâre grea pune palma pe piatra veche de la poartă și spune în gând „bunico”. Zidul se salută seara, fiindcă ziua e plin de oaspeți și nu aude.',
};
