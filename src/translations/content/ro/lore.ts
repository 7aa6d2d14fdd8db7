import type { LoreTexts } from '../language';

export const texts: LoreTexts = {
  orpheus: {
    abilityBg: '„Când cântă lira, ascultă și piatra”',
    loreBg:
      'Când atingea Orfeu lira, râurile încetineau, iar lupii se culcau lângă miei. De dragul Euridicei a coborât viu în lumea de dincolo și l-a înduioșat până și pe Hades. S-a întors prea devreme și a pierdut-o pentru totdeauna. Azi el e glasul Rodopilor și al oricărui cântec cântat din inimă.',
  },
  evridika: {
    abilityBg: '„Nu privi înapoi, sunt în spatele tău…”',
    loreBg:
      'Euridice era o nimfă a pădurii și cea mai fericită mireasă din Rodopi. Un șarpe a mușcat-o în iarbă și râsul i s-a curmat. Orfeu aproape că a scos-o din întuneric, dar s-a întors și a pierdut-o pentru totdeauna. De atunci știm că dragostea cere și încredere.',
  },
  dionysus: {
    abilityBg: '„Struguri sunt pentru toți, tristețe nu rămâne”',
    loreBg:
      'Dionisos umbla prin lume cu o cunună de iederă și cu o ceată gălăgioasă de satiri. I-a învățat pe oameni să sădească vii, să cânte și să-și uite o vreme grijile. În munții Traciei, preoții lui ghiceau în flacăra aprinsă. Azi prinde viață la orice cules vesel de vie.',
  },
  'sevt-iii': {
    abilityBg: '„Regele trece, orașul îi poartă numele”',
    loreBg:
      'Seuthes al III-lea a construit Seuthopolis — un oraș cu turnuri și palat. Nu s-a temut nici de urmașii lui Alexandru Macedon. L-au îngropat cu o cunună de aur din frunze de stejar. Capul lui de bronz privește și azi cu asprime.',
  },
  'bonus-orpheus': {
    abilityBg: '„Șapte coarde deschid orice ușă”',
    loreBg:
      'Hermes a făcut prima liră dintr-o carapace de broască țestoasă. Cu ea, Orfeu a îmblânzit fiare, furtuni și paznicul morților. După moartea lui, zeii au ridicat-o printre stele. Caut-o sus într-o noapte senină de vară.',
  },
  asparuh: {
    abilityBg: '„Aici va fi Bulgaria”',
    loreBg:
      'Asparuh și-a trecut poporul peste Dunăre și s-a întărit printre mlaștinile de la Onglos. Acolo l-a învins chiar pe împărat, iar în 681 Bizanțul i-a recunoscut statul. Se spune că a căzut în luptă pentru hotarele lui. Cu el începe și lunga istorie a Bulgariei.',
  },
  kubrat: {
    abilityBg: '„Țineți-vă împreună și nimeni nu vă va frânge”',
    loreBg:
      'Kubrat i-a unit pe bulgari în stepele de lângă Marea Neagră. La despărțire le-a arătat fiilor cât de tare e mănunchiul și cât de slabă e o singură nuia. Ei tot s-au risipit. Azi lecția lui e deviza Bulgariei.',
  },
  tervel: {
    abilityBg: '„Când vecinul e la necaz, calul e deja înșeuat”',
    loreBg:
      'Tervel l-a ajutat pe împăratul Iustinian să-și recapete tronul și a primit titlul de cezar. După ani, bulgarii i-au lovit pe arabi în fața Constantinopolului. Orașul asediat a fost salvat. Azi ne amintește că omul mare ajută la timp.',
  },
  'pliska-founding': {
    abilityBg: '„Întâi valul, apoi casa, apoi țara”',
    loreBg:
      'În câmpul de lângă Șumenul de azi, bulgarii și-au împrejmuit prima capitală cu un val lung. După el au crescut palate, băi și ateliere. I se dădea foc, iar ei o construiau din nou. Din leagănul acesta pornește statul.',
  },
  'bonus-asparuh': {
    abilityBg: '„Acasă e acolo unde se opresc carele”',
    loreBg:
      'Un popor întreg a pornit la drum cu cai, turme și leagăne de copii. Unii au ajuns la Volga, iar oamenii lui Asparuh s-au oprit la Dunăre. Acolo au început să trăiască alături de slavi. Bulgarii de azi duc drumul mai departe.',
  },
  krum: {
    abilityBg: '„Legea ajunge și la pragul cel mai înalt”',
    loreBg:
      'Krum a cucerit Serdica și l-a zdrobit pe împăratul Nichifor I într-o trecătoare de munte. Apoi s-a apucat de ceva mai greu și a dat țării legi pentru toți. După ele, hoțul răspundea pentru faptele lui, iar săracul primea ajutor. Azi numele lui înseamnă dreptate aspră.',
  },
  'nikifor-rival': {
    abilityBg: '„Am intrat ușor. Cum se iese?”',
    loreBg:
      'Nichifor I știa să umple vistieria mai bine decât să conducă oști. A jefuit Pliska și n-a vrut să audă vorbele de pace ale lui Krum. La întoarcere a căzut într-o capcană mai cumplită decât se aștepta. Și povestea lui arată cât de scump iese lăcomia.',
  },
  omurtag: {
    abilityBg: '„Omul, și bine de trăiește, moare, iar altul se naște”',
    loreBg:
      'Omurtag a încheiat o pace lungă și s-a apucat să construiască palate, cetăți și temple. A poruncit ca faptele lui să fie săpate pe coloane de piatră. Una dintre ele stă și azi într-o biserică din Tărnovo. Așa ne vorbește și acum, direct din piatră.',
  },
  'krumovi-zakoni': {
    abilityBg: '„Dacă acuzi, dovedește”',
    loreBg:
      'Tradiția ține minte câteva reguli aspre: cine clevetește răspunde, iar cine fură nu rămâne ascuns. Viile au fost scoase din rădăcini din cauza beției. Săracului i se dădea cât să se pună pe picioare. De aceea bulgarii le numesc prima lor lecție de dreptate.',
  },
  'bonus-krum': {
    abilityBg: '„Și cu aripi de-ar fi fost, n-ar fi zburat de aici”',
    loreBg:
      'Cât oastea lui Nichifor se târa cu prada ei, bulgarii au închis trecătoarea cu un zid de lemn. Au atacat în zorii zilei de 26 iulie. Din tabăra împăratului au scăpat puțini. De atunci se știe că muntele e un aliat credincios.',
  },
  simeon: {
    abilityBg: '„Cărțile fac capitala mai înaltă decât turnurile”',
    loreBg:
      'Simeon a învățat la Constantinopol și s-a întors îndrăgostit de cărți. Învingea chiar imperiul ai cărui autori îi citea noaptea. Sub el, Preslavul s-a umplut de biserici, aur și traducători. Așa e ținută minte Bulgaria din vremea lui: și puternică, și învățată.',
  },
  'kiril-metodiy': {
    abilityBg: '„Ascultați, slavi, cuvântul care hrănește sufletele”',
    loreBg:
      'Chiril a născocit literele, iar Metodiu l-a ajutat să le prefacă în cărți. S-au înfruntat cu cei mai învățați oameni din Veneția și Roma și au apărat dreptul fiecărui popor de a citi în limba lui. Ucenicii le-au fost alungați, dar alfabetul nu. În fiecare an, pe 24 mai, bulgarii le mulțumesc cu cântece.',
  },
  'joan-ekzarh': {
    abilityBg: '„Ce-ai văzut nu se poate povesti. Du-te și vezi singur”',
    loreBg:
      'Ioan Exarhul traducea cărți grele în așa fel încât să le înțeleagă orice bulgar. În „Hexaemeron” a descris cum e rânduită lumea, de la stele până la pești. Ne-a lăsat și cea mai vie imagine a Preslavului. De la el învățăm că știința iubește cuvintele limpezi.',
  },
  'chernorizets-hrabar': {
    abilityBg: '„Cu linii și crestături citeam, iar acum avem litere”',
    loreBg:
      'Nimeni nu știe cum se numea de fapt călugărul acesta. S-a ridicat împotriva celor care susțineau că doar greaca e demnă de cărți. Le-a răspuns scurt, deștept și cu umor. Numele lui înseamnă și azi curajul de a-ți apăra ce e al tău.',
  },
  pokrastvane: {
    abilityBg: '„Credință nouă, limbă comună, un singur popor”',
    loreBg:
      'Boris a primit credința cea nouă într-un an de foamete, război și negocieri grele. Nu toți au fost de acord și unii boieri s-au ridicat împotriva lui. Cu timpul, slavii și protobulgarii au început să se roage împreună. Azi vedem în alegerea aceasta nașterea unui popor.',
  },
  'preslavska-kultura': {
    abilityBg: '„Vreo douăzeci de plăcuțe, o privire”',
    loreBg:
      'Un meșter din Patleina l-a pictat pe Sfântul Teodor pe plăcuțe mici de lut și le-a ars în cuptor. O mie de ani au stat sparte în pământ. Arheologii le-au potrivit ca pe un mozaic. Acum sfântul ne privește cu cei mai vestiți ochi din Preslav.',
  },
  'bonus-simeon': {
    abilityBg: '„Scrie, construiește, cântă!”',
    loreBg:
      'În capitală clocoteau șantierele, iar în mănăstiri scârțâiau penele. În câteva decenii, bulgarii au tradus și au scris biblioteci întregi. Meșteșugarii acopereau bisericile cu ceramică colorată și aur. Și azi se spune „epocă de aur” despre orice vreme în care e prețuită știința.',
  },
  samuil: {
    abilityBg: '„Cât mai e o cetate, e și Bulgaria”',
    loreBg:
      'Pământurile din răsărit căzuseră deja, dar Samuil a continuat să lupte din apus. Zeci de ani i-a ținut piept celei mai puternice armate a vremii. Inima nu i-a rezistat când și-a văzut ostașii orbiți. Numele lui a rămas semn de dârzenie și credință.',
  },
  'vasiliy-ii': {
    abilityBg: '„Răbdarea cucerește mai multe cetăți decât sabia”',
    loreBg:
      'Vasile al II-lea a ajuns împărat de copil, iar apoi a domnit aproape o jumătate de veac. Nu-i plăceau ospețele și podoabele, ci taberele de luptă. A învins Bulgaria, dar i-a lăsat biserica și obiceiurile. Povestea lui ne amintește cât de scump plătesc oamenii un război lung.',
  },
  'gavril-radomir': {
    abilityBg: '„Ține-te de mine, tată!”',
    loreBg:
      'La Belasița, Gavril Radomir și-a urcat tatăl pe calul lui și l-a scos din încercuire. Era înalt, puternic și neînfricat. A domnit doar vreun an, înainte să moară de mâna vărului său. Așa e ținut minte: fiul care nu și-a părăsit tatăl.',
  },
  'nikola-kavhan': {
    abilityBg: '„Ușa era deschisă, așa că am ieșit”',
    loreBg:
      'Niculița era mic de statură, dar cetatea lui, Servia, s-a dovedit o nucă tare. Împăratul l-a luat prizonier și l-a copleșit cu onoruri. El a fugit și s-a așezat iar lângă Samuil. Voievodul cel mic dovedește că loialitatea nu se măsoară în centimetri.',
  },
  'bitkata-pri-belasitsa': {
    abilityBg: '„Zidul a rezistat. Poteca l-a trădat”',
    loreBg:
      'Bulgarii au închis defileul de la Kliuci cu șanțuri și valuri. Dușmanii i-au ocolit pe o potecă abruptă și i-au lovit din spate. Vasile al II-lea a poruncit ca prizonierii să fie orbiți. La Kliuci oamenii încă tac puțin și își amintesc cât costă războiul.',
  },
  'bonus-samuil': {
    abilityBg: '„Țaratul a căzut, limba a rămas”',
    loreBg:
      'După războaie lungi, Vasile al II-lea a intrat în Ohrid, iar ultimii boieri s-au predat unul câte unul. Statul bulgar a dispărut de pe hartă pentru mai bine de un veac și jumătate. Oamenii însă și-au păzit limba, cântecele și biserica. Azi știm că sfârșitul poate fi și o așteptare.',
  },
  'kliment-ohridski': {
    abilityBg: '„Învață unul și el va învăța mulți”',
    loreBg:
      'Clement a ajuns în Bulgaria fără bagaj, dar cu capul plin de cărți. Cneazul Boris l-a trimis la Kutmicevița și acolo a învățat vreo trei mii cinci sute de ucenici. Altoia și pomi cu mâna lui. Universitatea din Sofia îi poartă numele.',
  },
  'naum-ohridski': {
    abilityBg: '„Cine duce un urs duce și elevi”',
    loreBg:
      'Naum a trecut prin închisoare și exil pentru cărțile slave. A învățat tineri la Pliska, apoi a preluat ucenicii lui Clement, lângă lacul Ohrid. Legenda spune că a înhămat un urs în locul boului pe care îl mâncase. Cine altcineva să fie ocrotitorul învățătorilor răbdători?',
  },
  'boris-pokrastitel': {
    abilityBg: '„Puternic e cel care știe când să lase sabia”',
    loreBg:
      'Boris pierdea bătălii, dar câștiga negocieri. A obținut o biserică bulgară, i-a adăpostit pe ucenicii lui Metodiu și a lăsat tronul ca să se facă monah. S-a întors o singură dată, când lucrarea lui era în primejdie. Puțini domnitori au gândit atât de departe.',
  },
  glagolitsata: {
    abilityBg: '„Az, buki, vedi: eu literele știu”',
    loreBg:
      'Chiril n-a copiat litere străine, ci a născocit unele cu totul noi, cu cerculețe, cruciulițe și triunghiuri. Fiecare răspundea unui sunet din vorbirea slavă. Mai târziu, alfabetul chirilic s-a dovedit mai ușor de scris. Pentru noi, cel glagolitic e un cifru secret pe care îl poate învăța oricine.',
  },
  'ohridska-shkola': {
    abilityBg: '„Aici și lacul învață să citească”',
    loreBg:
      'La Ohrid, ucenicii copiau, traduceau și cântau într-o limbă pe care o înțelegeau. Clement îi învăța să vorbească simplu, ca să-i asculte și țăranii. De aici porneau preoți și dascăli în toată țara. De aceea i se spune una dintre primele universități slave.',
  },
  'bonus-kliment': {
    abilityBg: '„Literele și-au găsit casa”',
    loreBg:
      'Ucenicii alungați ai lui Chiril și Metodiu au găsit în Bulgaria nu doar adăpost, ci școli întregi. Preslav și Ohrid se întreceau care scrie mai mult. De acolo, cărțile au ajuns în Serbia și în Rusia. Azi scriu cu alfabetul chirilic sute de milioane de oameni.',
  },
  'asen-petar': {
    abilityBg: '„Am cerut pământ. Am luat un țarat”',
    loreBg:
      'Asan și Petru s-au dus la împărat cu o rugăminte și s-au întors cu o jignire. Au strâns poporul în noua Biserică Sfântul Dimitrie și au vestit răscoala. Unul era năvalnic, celălalt răbdător, și tocmai de aceea au reușit. Iată ce pot doi frați care se încred unul în altul.',
  },
  kaloyan: {
    abilityBg: '„Cine mi-a zis mic mă va ține minte”',
    loreBg:
      'Caloian a fost ostatic la Constantinopol și își cunoștea dușmanii de aproape. A cucerit Varna, a primit coroană de la Roma și l-a luat prizonier pe împăratul cavalerilor. Ai lui i-au născocit un nume gingaș, iar dușmanii, unul înfricoșător. Numele lui înseamnă și acum minte iute și lovitură îndrăzneață.',
  },
  'ivan-asen-ii': {
    abilityBg: '„L-am prins pe țar, iar ostașii i-am trimis acasă”',
    loreBg:
      'Ioan Asan al II-lea a pornit împotriva unui dușman puternic cu o oaste mică și cu tratatul călcat în vârful suliței. După victorie a dat drumul prizonierilor de rând. Orașele își deschideau porțile, iar Bulgaria a ajuns la trei mări. El e dovada că și mila învinge.',
  },
  balduin: {
    abilityBg: '„Armura e grea când se împotmolește calul”',
    loreBg:
      'Balduin a ajuns împărat după o cruciadă care trebuia să ajungă la Ierusalim. Doar un an mai târziu, cavalerii lui au galopat în capcana lui Caloian. Legenda îl închide într-un turn din Țarevets. Turnul îi poartă și azi numele, deși e construit din nou.',
  },
  'sv-40-muchenitsi': {
    abilityBg: '„Coloanele țin minte mai mult decât cronicarii”',
    loreBg:
      'Ioan Asan al II-lea a construit biserica în cinstea victoriei de la Klokotnița. A adus în ea și coloane mai vechi, cu inscripții ale hanilor. În 1908, chiar aici a fost proclamată independența Bulgariei. Zidurile ei sunt cea mai scurtă istorie a țării.',
  },
  'bonus-asen': {
    abilityBg: '„Trezește-te, Tărnovo!”',
    loreBg:
      'Mai bine de un veac și jumătate, Bulgaria a fost doar o amintire. Apoi doi frați au dat de veste că Sfântul Dimitrie a venit să-i ajute pe bulgari, iar oamenii i-au crezut. Muntele s-a făcut cetate. Cine a pierdut ceva drag găsește curaj în răscoala aceasta.',
  },
  'ivan-shishman': {
    abilityBg: '„Cât stau eu pe zid, stă și țaratul”',
    loreBg:
      'Ivan Șișman a moștenit o capitală frumoasă și mulți vecini primejdioși. A luptat, a negociat și a cedat cetate după cetate. Poporul nu i-a primit sfârșitul și l-a lăsat viu în cântece. Într-unul dintre ele își duce și acum oastea „cal lângă cal”.',
  },
  'patriarch-evtimiy': {
    abilityBg: '„Păstorul nu-și lasă turma”',
    loreBg:
      'Eftimie îndrepta cărțile cu grija cu care vindecă un doctor. Când țarul era departe, el a rămas singurul conducător al orașului Tărnovo asediat. Ucenicii lui au dus știința în țări străine. Când vorbim despre o putere tăcută, la el ne gândim.',
  },
  'bayezid-i': {
    abilityBg: '„Până auzi tunetul, eu am ajuns”',
    loreBg:
      'Baiazid I își muta oștile atât de repede, că i s-a zis Fulgerul. A cucerit Tărnovo și Vidin și a amenințat toată Europa. La urmă a căzut el însuși prizonier la Tamerlan. Și cel mai iute întâlnește într-o zi pe unul mai iute decât el.',
  },
  'padaneto-na-tarnovo': {
    abilityBg: '„Porțile au căzut, amintirea a rămas”',
    loreBg:
      'Trei luni, apărătorii orașului Tărnovo au privit corturile de sub deal. În iulie 1393 orașul a căzut, iar mulți dintre boieri au murit. Cărturarii au pornit la drum cu manuscrisele în traiste. Seara, luminile de pe Țarevets povestesc din nou despre zilele acelea.',
  },
  'bonus-ivan-shishman': {
    abilityBg: '„Unul câte unul, turnurile se sting”',
    loreBg:
      'După Tărnovo au căzut Nikopol și Vidin, iar ultimele cetăți libere au amuțit. Bulgaria a dispărut de pe hărți pentru aproape cinci veacuri. Au rămas mănăstirile, cântecele și numele țarilor. Azi apusul acesta ne amintește să avem grijă de lumină cât o avem.',
  },
  'bonus-kaloyan': {
    abilityBg: '„Fugi până te urmăresc, apoi întoarce-te”',
    loreBg:
      'Călărimea ușoară a lui Caloian s-a făcut că fuge și i-a atras pe cavaleri printre gropi și mlaștini. Cei mai vestiți războinici ai Europei au pierdut într-o singură zi. Printre prizonieri era însuși împăratul. Bătălia aceasta dovedește și acum că mintea cântărește mai mult decât armura.',
  },
  'bonus-ivan-asen': {
    abilityBg: '„Cuvântul dat e cea mai ascuțită suliță”',
    loreBg:
      'Teodor Comnen a jurat să păzească pacea, apoi a pornit cu o oaste mare spre Bulgaria. Ioan Asan al II-lea l-a întâmpinat lângă Klokotnița cu tratatul legat de suliță. Victoria a venit într-o singură zi. Cine își calcă vorba să-și amintească de Klokotnița.',
  },
  paisiy: {
    abilityBg: '„O, nesocotitule! De ce ți-e rușine să-ți zici bulgar?”',
    loreBg:
      'Paisie îi auzea pe alți călugări râzând de bulgari și s-a mâniat atât de tare, că a scris o carte. A strâns-o din biblioteci prăfuite, apoi a purtat-o din sat în sat. Îi ruga pe oameni doar s-o copieze. În fiecare an, pe 1 noiembrie, bulgarii îi cinstesc pe toți deșteptătorii ca el.',
  },
  sofroniy: {
    abilityBg: '„Am copiat-o, ca să nu se piardă”',
    loreBg:
      'Stoiko din Kotel a văzut cartea lui Paisie și s-a așezat imediat s-o copieze. Mai târziu a ajuns episcop, a fugit de tâlhari și a publicat prima carte tipărită în bulgara modernă. Și-a descris pățaniile cu un zâmbet. El a dat primul torța mai departe, iar noi încă o purtăm.',
  },
  'istoriya-slavyanobulgarska': {
    abilityBg: '„Citește și dă mai departe”',
    loreBg:
      'Cartea cea mică povestește despre țari și sfinți într-o limbă pe care o înțelegea și ciobanul. O copiau noaptea, o ascundeau în sân și o citeau cu voce tare. Așa și-au aflat trecutul și oameni care nu călcaseră niciodată într-o școală. Din scânteia aceasta începe Renașterea națională.',
  },
  'neofit-rilski': {
    abilityBg: '„Învârte globul și îți vei găsi casa”',
    loreBg:
      'Neofit a scris o gramatică bulgară și a condus la Gabrovo prima școală în care copiii se învățau unii pe alții. Pentru elevi a făcut un glob din lemn și carton. Apoi s-a întors la Mănăstirea Rila și a strâns cuvinte pentru un dicționar. Orice dascăl bun îi e puțin rudă.',
  },
  'parvo-kiliyno-uchilishte': {
    abilityBg: '„Întâi litera, apoi cuvântul, apoi lumea”',
    loreBg:
      'Într-o cămăruță de lângă biserică, un călugăr învăța câțiva copii să citească psalmi. Nu erau bănci, poze, nici recreații. Cine învăța tot se făcea scrib, preot sau dascălul celorlalți. Azi chiliile acelea sunt străbunicele sălilor de clasă.',
  },
  'bonus-paisiy': {
    abilityBg: '„M-am trezit bulgar”',
    loreBg:
      'Un călugăr a scris o carte, altul a copiat-o, al treilea a deschis o școală. După câteva decenii, la Gabrovo învățau deja într-un fel nou copii din toată țara. Satele se întreceau în școli și case de lectură. Și acum, schimbările mari încep cu cititul.',
  },
  rakovski: {
    abilityBg: '„Libertatea noastră atârnă de noi”',
    loreBg:
      'Rakovski scria versuri, scotea ziare, desena planuri și strângea oaste, uneori în aceeași zi. A scăpat de o condamnare la moarte și nu s-a lăsat niciodată. La el a învățat Levski meșteșugul armelor. Drumul spre libertate începe de la planurile lui.',
  },
  'hadji-dimitar': {
    abilityBg: '„Trăiește, trăiește! Acolo-n Balcan”',
    loreBg:
      'Hadji Dimitar a trecut Dunărea cu o ceată de o sută douăzeci de voinici. I-a dus prin lupte grele și a ajuns la Buzludja cu ultimii dintre ei. Botev l-a lăsat viu pentru totdeauna în cea mai cunoscută baladă a lui. Azi vârful îi poartă numele, iar seara răsar deasupra lui stele.',
  },
  'stefan-karadja': {
    abilityBg: '„Căprioara nu se pune la socoteală până n-o ajungi”',
    loreBg:
      'Stefan era ușor ca o căprioară și încă din tinerețe a doborât un luptător vestit. A dus o ceată peste Dunăre împreună cu Hadji Dimitar. Rănit și prins, nu și-a trădat tovarășii. E ținut minte voievodul sprinten a cărui inimă s-a dovedit mai tare decât mușchii.',
  },
  'filip-totyu': {
    abilityBg: '„Căutați-mă sus, eu mi-am luat zborul”',
    loreBg:
      'Filip Totiu scăpa din închisori și asedii atât de des, că oamenii i-au născocit aripi. În 1867 a dus o ceată peste Dunăre. Spre deosebire de mulți voievozi, a apucat libertatea și povestea despre ea. Uneori și legendele trăiesc până la nepoți.',
  },
  'legiya-rakovski': {
    abilityBg: '„Azi suntem o companie, mâine vom fi un popor”',
    loreBg:
      'La Belgrad, Rakovski a strâns tineri din toate ținuturile bulgărești și a început să-i învețe meșteșugul armelor. Curând au trebuit să lupte de-adevăratelea. Legiunea a ținut puțin, dar din ea a ieșit Levski. Azi e socotită prima școală a libertății bulgare.',
  },
  'bonus-rakovski': {
    abilityBg: '„O sută merg, mii îi aud”',
    loreBg:
      'Cete mici treceau noaptea Dunărea și porneau pe creste spre munte. Nu puteau învinge un imperiu întreg, dar arătau că nu e de neînvins. Oamenii le hrăneau pe ascuns și cântau despre ele. Așa s-au făcut primii pași spre marea răscoală.',
  },
  levski: {
    abilityBg: '„Dacă înving, înving pentru un popor întreg — dacă pierd, mă pierd doar pe mine”',
    loreBg:
      'Levski colinda țara deghizat, cu un cântec pe buze, și construia o rețea de comitete secrete. Credea că libertatea va veni dinăuntru, nu ca un dar. Visa la o republică în care toți sunt egali. Azi, când bulgarii caută o măsură a cinstei, îi spun numele.',
  },
  karavelov: {
    abilityBg: '„Frumoasă ești, pădurea mea, miroși a tinerețe”',
    loreBg:
      'Karavelov știa cum să-l facă pe cititor să râdă, iar apoi să se gândească. Conducea comitetul revoluționar din București, iar ziarele lui călătoreau ascunse în baloturi și lăzi. Îi era dor de Koprivștița și a descris-o cu drag. Cântecul lui despre pădure se cântă și acum lângă orice foc.',
  },
  'pop-krastyu': {
    abilityBg: '„Înainte să judeci, întreabă”',
    loreBg:
      'Preotul din Loveci lucra pentru comitetul secret și îi păstra hârtiile. După prinderea lui Levski, gura lumii l-a arătat ca trădător. A negat până la sfârșitul vieții, iar istoricii încă discută. Povestea lui ne face să căutăm dovezi înainte să învinuim.',
  },
  'hristo-ivanov-golemiya': {
    abilityBg: '„Taina se păstrează cu fapte, nu cu vorbe”',
    loreBg:
      'Legătorul de cărți din Kăkrina ducea în traistă scrisori pe care stăpânirea nu trebuia să le vadă. Levski i-a încredințat poliția secretă a organizației. A scăpat cu viață, a luptat și pentru Unire, iar amintirile și le-a scris. Un asemenea prieten își dorește oricine.',
  },
  'dimitar-obshti': {
    abilityBg: '„Curajul se grăbește, mintea întârzie”',
    loreBg:
      'Dimităr Obști a luptat alături de Garibaldi și în Creta și nu știa ce e frica. Nerăbdător să aibă arme, a oprit poșta turcească în trecătoarea Arabakonak. Jaful a dat de gol comitete întregi și a adus necaz. Se discută și azi când i s-a făcut curajul nesăbuință.',
  },
  'bonus-levski': {
    abilityBg: '„Poporul e cea mai sigură ascunzătoare”',
    loreBg:
      'Scrisorile călătoreau în căptușeala hainelor, iar curierii știau fiecare o singură ușă. În sute de așezări, învățători, meșteșugari și preoți strângeau bani și arme. Levski a rânduit totul cu un statut și o ștampilă. Iată câte pot oamenii obișnuiți când se încred unii în alții.',
  },
  botev: {
    abilityBg: '„Cel ce cade-n luptă pentru libertate, acela nu moare”',
    loreBg:
      'Botev a scris vreo douăzeci de poezii și fiecare încă arde. Și-a schimbat pana cu sabia de voievod, s-a urcat pe vaporul „Radetzky” și a coborât pe malul natal. A murit la douăzeci și opt de ani. În fiecare an, pe 2 iunie, toată Bulgaria se oprește un minut.',
  },
  'nikola-voynovksi': {
    abilityBg: '„Țineți rândul și priviți steagul”',
    loreBg:
      'Nikola, din ținutul Gabrovo, a învățat la Odessa să fie ofițer. De aceea Botev i-a încredințat ordinea și lupta din ceată. După moartea voievodului i-a dus pe supraviețuitori prin munte cât a avut putere. E ținut minte drept comandantul calm care i-a păzit pe ceilalți până la capăt.',
  },
  'georgi-apostolov': {
    abilityBg: '„Socoteala e simplă: o viață pentru multe”',
    loreBg:
      'Gheorghi din Stara Zagora era contabil și știa câteva limbi. A lăsat munca liniștită și s-a făcut apostol în ținutul Vrața. Tocmai el îl convingea pe Botev să ducă ceata. Tu ce ai alege la douăzeci și trei de ani?',
  },
  radetski: {
    abilityBg: '„Căpitane, cap spre malul bulgăresc!”',
    loreBg:
      'Vaporul austriac ducea călători, mărfuri și niște grădinari chipurile obișnuiți. Pe 17 mai, grădinarii au scos puști din lăzi și l-au pus pe căpitan să oprească lângă Kozlodui. El a fost atât de impresionat, că le-a făcut cu mâna la despărțire. O copie exactă a vaporului își așteaptă oaspeții pe același mal.',
  },
  'bonus-botev': {
    abilityBg: '„Pământul de sub picioarele noastre e bulgăresc”',
    loreBg:
      'Două sute de oameni au îngenuncheat pe mal și au sărutat pământul. Apoi au pornit spre munte prin grâu, arșiță și foc fără oprire. Ajutorul pe care îl așteptau n-a venit. Azi, mii de oameni fac același drum de la Kozlodui la Okolcița, ca să nu-i lase singuri.',
  },
  'bonus-rayna': {
    abilityBg: '„Voluntari, steagul vă privește!”',
    loreBg:
      'Călugărițe din orașul rusesc Samara au cusut steagul pentru niște bulgari care încă nu aveau țară. Voluntarii l-au apărat la Stara Zagora și la Șipka, deși stegarii cădeau unul după altul. Dușmanul nu l-a capturat niciodată. Un odor de luptă mai scump nu are Bulgaria.',
  },
  benkovski: {
    abilityBg: '„În inima tiranului am deschis o rană atât de adâncă, încât nu se va vindeca niciodată”',
    loreBg:
      'Croitorul Gavril Hlătev a luat un nume străin și cu el a ridicat un ținut întreg. Călăreții lui soseau atât de neașteptat, că li s-a zis zburători. După înfrângere s-a retras în munte și a murit lângă Teteven. Cioplit în piatră, galopează și acum deasupra Koprivștiței.',
  },
  kableshkov: {
    abilityBg: '„Urmați-ne pilda!”',
    loreBg:
      'Kableșkov se pricepea la telegraf și știa cât cântărește o veste scurtă. Pe 20 aprilie a trimis o scrisoare pecetluită cu sânge și răscoala a izbucnit mai devreme decât era hotărât. Avea doar douăzeci și cinci de ani. Greu găsești o poveste mai scurtă despre un curaj mai mare.',
  },
  rayna: {
    abilityBg: '„Libertate sau moarte”',
    loreBg:
      'Învățătoarea Raina a cusut steagul pe ascuns, cu un leu și litere brodate. Apoi a sărit pe cal și l-a purtat prin Panaghiuriște. A trecut prin închisoare, iar după ani îi ajuta pe nou-născuți să răsufle prima oară. Azi, orice fată curajoasă se poate vedea pe sine în ea.',
  },
  volov: {
    abilityBg: '„Condu tu. Eu voi merge lângă tine”',
    loreBg:
      'Panaiot Volov a fost ales apostol principal, dar a văzut că Benkovski aprinde mai multe inimi. I-a lăsat locul fără supărare. A murit în apele umflate ale Iantrei, căutând drumul spre Dunăre. Rar întâlnești un om care se gândește întâi la cauză.',
  },
  'batak-tragedy': {
    abilityBg: '„Sunt din Batak, nene. Știi Batakul?”',
    loreBg:
      'Oamenii din Batak s-au ascuns în biserica de piatră Sveta Nedelia și au așteptat ajutor. N-a venit și cei mai mulți au murit. Ziariștii au spus adevărul și Europa s-a cutremurat. Azi intrăm aici încet și păstrăm amintirea celor nevinovați.',
  },
  'bonus-april': {
    abilityBg: '„Nebunii, nebunii — să trăiască!”',
    loreBg:
      'Meșterii găureau cireși pentru tunuri, iar femeile turnau gloanțe și coceau pesmeți. Răscoala a ținut câteva săptămâni și s-a sfârșit în incendii. Glasul ei însă a ajuns în toată lumea. De aceea se spune că a pierdut luptele, dar a câștigat libertatea.',
  },
  'zahari-stoyanov-hero': {
    abilityBg: '„Ce nu scriem va lua vântul”',
    loreBg:
      'Ciobănașul din Medven a învățat să citească aproape singur, a călărit alături de Benkovski și a scăpat cu viață ca să povestească. A ajuns până și pe scaunul de președinte al Adunării Naționale.',
  },
  'zapiski-po-vastaniyata': {
    abilityBg: '„Am fost acolo. Uite cum a fost”',
    loreBg:
      'În cartea aceasta eroii se tem, glumesc, flămânzesc și tot merg înainte, de aceea îi credem de la prima pagină.',
  },
  'hvarkovatata-cheta': {
    abilityBg: '„Azi suntem aici, diseară, în altă parte”',
    loreBg:
      'Călăreții lui Benkovski treceau în zbor din sat în sat, cu cântec, steag și săbii. Pe unde treceau, se aprindea răscoala.',
  },
  'saedinenieto-1885': {
    abilityBg: '„Și eu sunt bulgar”',
    loreBg:
      'În noaptea spre 6 septembrie, conspiratorii au luat Plovdivul aproape fără un foc de armă. Guvernatorul nu s-a împotrivit, iar dimineața cele două Bulgarii s-au trezit împreună.',
  },
  'duhat-na-letopiseca': {
    abilityBg: '„Povestește, înainte să se uite”',
    loreBg:
      'Duhul acesta se așază lângă oricine își întreabă bunica cum era odată și apoi scrie ce a auzit. Îi ajung un creion, un caiet și o ureche bună.',
  },
  vazov: {
    loreBg:
      'Tatăl lui Vazov voia să-l facă negustor și s-a ales cu un poet. Ivan a descris tot ce a văzut și a îndrăgit: eroii, munții, ciorbagiii și copiii din Sopot. Romanul lui „Sub jug” a făcut ocolul lumii. Cu greu găsești în Bulgaria un elev care să nu știe măcar un vers de-al lui.',
  },
  smirnenski: {
    abilityBg: '„Închinat tuturor celor care vor spune: asta nu mă privește!”',
    loreBg:
      'Hristo Smirnenski a început cu glume, iar apoi a văzut copiii care tremură de frig pe străzi. Scria despre florărese, lustragii și muncitori în așa fel, că îi vezi. A trăit doar douăzeci și patru de ani. Azi versurile lui ne fac să-l privim pe omul de lângă noi.',
  },
  debelyanov: {
    abilityBg: '„Să te întorci în casa părintească, când seara se stinge smerită”',
    loreBg:
      'Dimcio Debelianov și-a pierdut devreme casa și a căutat-o toată viața în versuri. Cu prietenii glumea, iar tristețea o păstra pentru foaia albă. A murit pe front, înainte să publice o carte. Când ți se face dor de casă, versurile lui sunt deja acolo.',
  },
  'pencho-slaveykov': {
    abilityBg: '„Nici adiere peste câmp, nici frunză-n pomi nu tremură”',
    loreBg:
      'În tinerețe, Pencio Slaveikov a răcit rău pe gheață și toată viața a mers greu, cu baston. Mintea lui însă trecea peste granițe. A născocit o insulă întreagă de poeți și a scris versurile fiecăruia. Imaginația, după cum se vede, n-are nevoie de baston.',
  },
  yavorov: {
    abilityBg: '„Doi ochi frumoși. Sufletul unui copil”',
    loreBg:
      'Telegrafistul Peio trimitea veștile altora, iar noaptea le scria pe ale lui. Când stătea deasupra foii albe, când apuca pușca și pornea cu Goțe Delcev pentru libertatea Macedoniei. Dragostea și gloria nu l-au făcut fericit. Versurile lui ard și azi.',
  },
  'bonus-vazov': {
    abilityBg: '„Un cuvânt poate lumina o cameră întreagă”',
    loreBg:
      'După Eliberare, Bulgaria construia repede drumuri, iar poeții clădeau limba. Fiecare avea glasul lui: unul tuna, altul șoptea, al treilea râdea. Se certau în reviste și cafenele până târziu. Cuvântul lor e în buzunarul oricui iubește cititul.',
  },
  'aleko-konstantinov': {
    abilityBg: '„Cunoaște-ți țara, ca s-o îndrăgești!”',
    loreBg:
      'Aleko rămânea des fără bani, dar niciodată fără o glumă bună. A călătorit până la Paris și Chicago, iar apoi i-a chemat pe sofioți să cunoască Vitoșa. Din pana lui a ieșit Bai Ganio. Oricine poartă un rucsac în spate e din ceata lui veselă.',
  },
  'bai-ganyo-konstantinov': {
    abilityBg: '„Bulgar! Bulga-a-ar!”',
    loreBg:
      'Bai Ganio pornește prin Europa cu desagi, sticluțe cu ulei de trandafiri și o încredere de neclintit. Face economie la toate și se miră de puține. Râdem de el până când, deodată, recunoaștem pe cineva. O asemenea oglindă ne e de folos tuturor și azi.',
  },
  'cherni-vrah-izkachwane': {
    abilityBg: '„De necrezut, dar adevărat: 300 de oameni pe Cerni Vrăh!”',
    loreBg:
      'Aleko a publicat o invitație în ziar și a așteptat să vadă cine vine. Pe 27 august s-au strâns sus vreo trei sute de oameni, cu pălării, bastoane și coșuri cu mâncare. Acolo au hotărât să întemeieze o societate de turism. De la plimbarea aceasta se numără anii turismului bulgar.',
  },
  'do-chicago-i-nazad': {
    abilityBg: '„Lumea e mare. Ia-ți un caiet!”',
    loreBg:
      'Aleko a trecut oceanul ca să vadă Expoziția Mondială de la Chicago. A descris zgârie-nori, trenuri și vuietul Niagarei, fără să ascundă când i s-a învârtit capul. În mijlocul mulțimii a găsit și o prăvălie bulgărească. Cartea lui e o invitație să călătorești cu ochii deschiși.',
  },
  'bonus-konstantinov': {
    abilityBg: '„Zâmbetul nu cântărește în rucsac”',
    loreBg:
      'Duhul Norocosului apare când cineva scoate un sandviș pe vârf și îl împarte în patru. Îi plac plimbările lungi, discursurile scurte și râsul cinstit. Doar aerele nu le poate suferi. Îl întâlnești pe orice potecă pe care se salută necunoscuții.',
  },
  stambolov: {
    abilityBg: '„Noi nu vrem avere, noi nu vrem bani, ci vrem libertate, drepturi de oameni”',
    loreBg:
      'Fiul hangiului din Tărnovo a început ca răzvrătit și a ajuns prim-ministru. A condus cu mână tare, a construit căi ferate și a apărat independența tinerei țări. Și-a făcut și prieteni, și dușmani. Bulgarii se ceartă și azi pentru el, iar asta e semnul celor mari.',
  },
  'knyaz-ferdinand': {
    abilityBg: '„Mereu iubitor de pace, poporul meu tânjește azi după progresul lui cultural și economic”',
    loreBg:
      'Ferdinand recunoștea păsările după pene și diplomații după zâmbete. În 1908 a proclamat independența și a ajuns țar. Mai târziu și-a asumat riscuri care au costat scump Bulgaria. Azi e ținut minte pentru grădini frumoase și lecții grele.',
  },
  saedinenie: {
    abilityBg: '„Unirea face puterea”',
    loreBg:
      'Tratatul de la Berlin i-a împărțit pe bulgari în două, dar nu i-a întrebat. Pe 6 septembrie, la Plovdiv, au îndreptat asta într-o noapte. La Sofia și la Plovdiv oamenii se îmbrățișau pe străzi. Deviza stătea deja pe stemă. Acum se adeverise.',
  },
  'kapitan-petko-voyvoda': {
    abilityBg: '„Cine îl apără pe cel slab e stăpânul muntelui”',
    loreBg:
      'Petko avea șaisprezece ani când a luat drumul codrului și a rămas acolo ca ocrotitor al satelor din Rodopi. A luptat în Creta și a primit gradul de căpitan. Îi pedepsea pe asupritori fără să întrebe ce credință au. În Rodopi se cântă și azi despre voievodul cel drept.',
  },
  'saedinenie-event': {
    abilityBg: '„N-avem generali. Ne descurcăm!”',
    loreBg:
      'Serbia a atacat dinspre apus, în timp ce armata bulgară păzea cealaltă graniță. Tinerii căpitani și-au dus oamenii cu trenul și pe jos prin toată țara. La Slivnița au oprit dușmanul în trei zile. Se pare că hotărârea nu ține de grad.',
  },
  'bonus-stambolov': {
    abilityBg: '„Azi punem șine, mâine vom ajunge”',
    loreBg:
      'O țară tânără avea nevoie de toate deodată: școli, bănci, porturi și trenuri. Oameni cu mustăți și cu cerneală pe degete se certau până la miezul nopții, iar dimineața construiau. Greșeau, îndreptau și mergeau mai departe. Azi călătorim pe liniile pe care le-au tras ei.',
  },
  'era-first-kingdom': {
    abilityBg: '„De la cal la carte”',
    loreBg:
      'În trei veacuri și jumătate, bulgarii au trecut de la cort la palat și de la inscripția în piatră la cartea scrisă de mână. Hani, cneji și țari schimbau capitalele, dar nu și direcția. Tu le-ai adunat poveștile. Azi, duhul acesta păzește începutul pe care nimeni nu-l poate lua.',
  },
  'era-second-kingdom': {
    abilityBg: '„Ridică-te și mai încearcă”',
    loreBg:
      'Al Doilea Țarat a început cu o răscoală și a ajuns la trei mări. La Tărnovo se băteau monede, se pictau biserici și se copiau cărți care azi stau în marile muzee. Apoi a venit sfârșitul, dar nu și uitarea. Duhul acesta ne șoptește că al doilea început poate fi și mai puternic.',
  },
  'era-revival': {
    abilityBg: '„Citește, cântă, ridică-te”',
    loreBg:
      'Întâi au venit cărțile, apoi școlile și clopotele, iar la urmă și săbiile. Învățătorii, călugării și voievozii erau uneori unul și același om. Într-un singur veac, un popor întreg și-a amintit numele. Duhul acesta se trezește de fiecare dată când înveți ceva și dai mai departe.',
  },
  'era-liberation': {
    abilityBg: '„Libertatea are multe nume”',
    loreBg:
      'Răsculați cu tunuri din lemn de cireș, voluntari sub Steagul de la Samara și ostași ruși, finlandezi și români mergeau spre aceeași țintă. Mulți n-au apucat-o. Veacuri la rând, literele lui Clement i-au ajutat pe bulgari să nu uite cine sunt. Azi, duhul acesta ne învață să spunem mulțumesc.',
  },
  'era-modern': {
    abilityBg: '„Scoală-te devreme, ai o țară întreagă de construit”',
    loreBg:
      'Noua Bulgarie se grăbea: în câteva decenii a construit gări, o universitate și un teatru. Poeții îi dădeau cuvinte, iar politicienii, legi și scandaluri. Uneori se împiedica, dar se ridica iar. Azi, duhul acesta trăiește în oricine începe ceva de la zero.',
  },
  'pazitel-na-bulgaria': {
    abilityBg: '„Eu țin minte. Eu povestesc. Eu păzesc”',
    loreBg:
      'Ai colindat cetăți, ai coborât în peșteri și ai răspuns la întrebări de la care asudă și oamenii mari. Ai strâns într-un pumn hani, poeți, voievozi și învățători. Toți așteptau să-i povestească cineva din nou. Azi, păstrătorul Bulgariei are chipul tău.',
  },
};
