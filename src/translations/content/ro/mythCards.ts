import type { MythCardTexts } from '../language';

export const texts: MythCardTexts = {
  'myth-orpheus':
    'Când atingea Orfeu lira, râurile încetineau, iar lupii se culcau lângă miei. De dragul Euridicei a coborât viu în lumea de dincolo și l-a înduioșat până și pe Hades. S-a întors prea devreme și a pierdut-o pentru totdeauna. Azi el e glasul Rodopilor și al oricărui cântec cântat din inimă.',
  'myth-evridika':
    'Euridice era o nimfă a pădurii și cea mai fericită mireasă din Rodopi. Un șarpe a mușcat-o în iarbă și râsul i s-a curmat. Orfeu aproape că a scos-o din întuneric, dar s-a întors și a pierdut-o pentru totdeauna. De atunci știm că dragostea cere și încredere.',
  'myth-dionysus':
    'Dionisos umbla prin lume cu o cunună de iederă și cu o ceată gălăgioasă de satiri. I-a învățat pe oameni să sădească vii, să cânte și să-și uite o vreme grijile. În munții Traciei, preoții lui ghiceau în flacăra aprinsă. Azi prinde viață la orice cules vesel de vie.',
  'myth-krali-marko':
    'Marko era un ciobănaș plăpând, până când a văzut un prunc de samodivă dormind la soare. I-a făcut umbră din crengi și s-a așezat să-l păzească. Drept mulțumire, samodiva l-a alăptat, iar el a ajuns cel mai puternic voinic de sub cer. Urmele pașilor lui se văd și azi pe pietre.',
  'myth-sharkolia':
    'Șarkolia nu lăsa pe altcineva să-l înșeueze. Marko l-a ales fiindcă era singurul cal pe care nu reușise să-l învârtă de coadă, iar de atunci își împărțea cu el vinul: o cupă pentru voinic, una pentru cal. Pe unde săreau amândoi câte un munte, rămânea în stâncă o urmă de copită plină cu ploaie.',
  'myth-bozdugan':
    'Nimeni în afară de Marko nu putea dezlipi buzduganul acesta de pământ. Când s-a umplut lumea de puști, voinicul s-a întristat și l-a azvârlit tocmai în mare. A zis: când o ieși buzduganul la suprafață, se va naște alt voinic ca mine. De atunci, pescarii se uită de două ori în plase.',
  'myth-bonus-marko':
    'Bătrânii nu credeau că Marko a murit. Spuneau că doarme într-o peșteră adâncă, iar sabia lui e înfiptă în stânca de deasupra. În fiecare an, tăișul iese afară cât un bob de grâu. Când se va vedea toată, voinicul va căsca, se va întinde și își va căuta calul.',
  'myth-hitar-petar':
    'Hitar Petar n-avea nici aur, nici sabie, doar un buzunar cârpit și o limbă iute. Ciorbagii, judecători și negustori veneau să-l întreacă la minciuni și plecau mai ușori cu o pungă. Ce câștiga împărțea în râs și în pâine. De aceea îmbătrânește prin povești, dar nu pierde niciodată.',
  'myth-hp-dqvola':
    'Petar și Diavolul au semănat împreună un ogor. Diavolul a cerut jumătatea de sus, iar Petar a pus ceapă. În anul următor, necuratul a ales-o pe cea de jos, iar pe ogor s-a copt grâul. Atunci Diavolul a aruncat sapa și s-a jurat să nu se mai bage la treabă cu un bulgar.',
  'myth-hp-gostilnichar':
    'Un sărman își ținea dumicatul uscat deasupra aburului din cazan și așa îl mânca. Hangiul a cerut bani pentru miros. Hitar Petar a scos o pungă, i-a zornăit-o la ureche și a zis: el a mâncat miros, tu ai primit sunet. Tot hanul a râs, iar cazanul fierbea înainte.',
  'myth-nastardin':
    'Nastradin Hogea i-a cerut lui Hitar Petar să-l mintă. Mi-am uitat acasă traista cu minciuni, i-a răspuns Petar, dă-mi măgarul s-o aduc, iar tu proptește zidul ăsta, că se dărâmă. Hogea a proptit până seara. Zidul stătea în picioare, doar măgarul nu mai era.',
  'myth-zmej-goryanin':
    'Zmeul trăia sus, în stânci, și păzea satul de sub ele. Când se ivea vreun nor de grindină, zbura cu foc sub aripi și se bătea cu halele până scăpau ogoarele. Noaptea cobora la cișmea, ca să privească o fată. Ea se topea și nu spunea nimănui de ce.',
  'myth-karakondjul':
    'Karakondjulul iese doar în zilele necurate, de la Crăciun la Bobotează. Îi pândește pe întârziați la poduri și la răscruci, îi încalecă și îi pune să-l ducă în spate până în zori. Cum cântă primul cocoș, sare în râu. De aceea, în nopțile acestea, oamenii înțelepți stau acasă.',
  'myth-lamya':
    'Lamia s-a culcat peste izvor și a oprit apa întregului câmp. Oamenii s-au rugat, au plâns și au săpat în zadar, până când a venit Sfântul Gheorghe pe un cal alb. Din capetele ei tăiate au curs trei râuri: unul cu grâu, altul cu vin, al treilea cu lapte și miere.',
  'myth-vampir':
    'Vampirul venea pe întuneric, fără zgomot, ca ceața peste mare, și număra casele cu ochii închiși. Bătrânele știau cum să-l oprească: presărau mei în fața pragului. El nu putea trece fără să numere boabele și încă număra când cânta primul cocoș.',
  'myth-madara':
    'În stânca dreaptă de deasupra Madarei, se povestește, e o ușă fără broască. Se deschide o clipă, când prima rază atinge călărețul de piatră, iar cine trece prin ea îi aude copitele. Nimeni n-a văzut-o de două ori. Dar oricine a stat jos, în zori, vorbește încet.',
  'myth-baba-vida':
    'Un boier mare de lângă Dunăre avea trei fiice: Vida, Kula și Gămza. Cele mai mici s-au grăbit să se mărite, iar bărbații le-au băut și le-au cheltuit tot. Vida n-a luat pe nimeni. A ridicat o cetate cu ziduri groase și și-a adunat surorile după ele. Oamenii i-au zis Baba Vida.',
  'myth-pliska':
    'Împăratul Nichifor a intrat în Pliska, a rupt pecețile de pe vistieria lui Krum și a râs. A luat-o spre casă cu care pline de pradă, dar în trecătoare îl așteptau ziduri de lemn și bulgari treji. De atunci se spune: aurul Pliskăi se poate lua, dar nu se poate duce.',
  'myth-magura':
    'Acum mii de ani, cineva a intrat în Magura cu o torță și a început să deseneze pe pereți cu guano de liliac. Femei cu mâinile ridicate, vânători, animale, un soare. Ce sărbătoresc nu mai ține minte nimeni. Dar când tremură lumina, dansul pornește din nou.',
  'myth-sozopol':
    'La Apollonia stătea un Apollo de bronz, înalt cât o casă cu trei etaje, iar corăbiile îl vedeau de departe. Romanii l-au luat ca pradă și i s-a pierdut urma. Pescarii cred însă că zeul privește spre casa lui: de aceea soarele răsare aici drept din mare.',
  'myth-bolata':
    'Stâncile roșii ale Bolatei ascund golful atât de bine, că de pe mare îl găsește doar cine a mai fost în el. Se povestește că pirații intrau aici cu felinarele stinse și își împărțeau prada pe nisip. Un cufăr n-au apucat să-l împartă. Valurile îl rostogolesc și azi noaptea.',
  'myth-aladja':
    'Ultimul călugăr din Aladja, se spune, încă dă ocol chiliilor albe din stâncă. Dacă întâlnește un om în pădure, îl întreabă dacă se nasc copii și dacă păsările cântă. Când aude că totul e bine, dă din cap și se topește printre copaci. Înseamnă că încă nu e vremea să predea cheile.',
  'myth-vihren':
    'Pe Vihren locuia Perun, stăpânul tunetelor. Când se mânia, azvârlea fulgere în vârfurile vecine, iar când era vesel, lăsa vârtejul să danseze pe marmură. Munțomanii își scot și azi căciula acolo sus. Unii din respect, alții fiindcă le-a luat-o vântul.',
  'myth-rilski-ezera':
    'În Rila trăiau un uriaș și o uriașă care se iubeau mai presus de orice. Când i-au despărțit puterile rele, ea a plâns, iar lacrimile ei au umplut șapte scobituri în stâncă. Cea mai de sus e curată ca o Lacrimă, iar în Ochi muntele se vede așa cum a fost.',
  'myth-rilski-manastir':
    'Țarul Petru i-a trimis pustnicului Ioan o cupă plină cu aur și un blid cu fructe. Sfântul Ioan a oprit fructele, iar aurul l-a dat înapoi: mie nu-mi trebuie, dar tu ai oșteni și săraci. Cei doi s-au închinat unul altuia de departe, fiecare de pe dealul lui.',
  'myth-stobski':
    'O nuntă trecea pe lângă Stob când vântul a ridicat vălul miresei. Nașul a văzut-o, a uitat cine e și a dat s-o sărute. Cerul s-a întunecat și toată nunta s-a făcut de piatră: mireasa, nuntașii, ba și zurnele. Doar căciulile li le spală ploaia până azi.',
  'myth-melnishki':
    'Ploaia tăia, vântul netezea și din nisipul de lângă Melnik au crescut turnuri, ciuperci și săbii. Spre seară umbrele lor se pun în mișcare și ai jura că orașul are un al doilea oraș în spate. În el locuiesc samodive, spun bătrânii vieri, și tocmai ele beau din butoaie.',
  'myth-vratsata':
    'Două stânci păzesc drumul spre munte ca o poartă deschisă, iar orașul de dincolo de ea și-a luat de acolo numele. Se povestește că noaptea poarta se trage puțin, ca să se odihnească muntele. Cine întârzie trebuie să bată de trei ori în piatră și să spună o vorbă bună.',
  'myth-bozhiya-most':
    'Niște fugari cu copii în brațe au ajuns la un râu umflat, iar în urma lor se auzeau deja caii urmăritorilor. S-au rugat pentru un drum și stânca s-a arcuit peste apă ca un curcubeu. A trecut și ultimul. De atunci, nimeni n-a reușit să construiască un pod care să stea atât de trainic.',
  'myth-samodiva':
    'Samodivele joacă la lumina lunii până se culcă iarba în cerc. Un cioban a ascuns cămașa celei mai tinere, iar ea a plecat cu el. Frământa, țesea și tăcea. La botezul fiului lor și-a cerut cămașa, pentru o singură horă. La a treia rotire picioarele ei nu mai atingeau pământul.',
  'myth-hala':
    'Hala e un nor negru cu ochi. Pe unde trece, grâul rămâne în picioare, dar spicele sunt goale. Împotriva ei ies zmeii și zduhaciul: un om care adoarme în mijlocul aratului, iar sufletul lui se bate sus. De aceea plugarul adormit nu se mișcă din loc. Sufletul lui trebuie să găsească pe unde să intre.',
  'myth-talasam':
    'Meșterii au măsurat cu un fir umbra unui trecător și au zidit firul, ca să țină turnul. După patruzeci de zile omul s-a culcat și nu s-a mai sculat. De atunci dă ocol zidurilor și le sprijină cu palma. Stăpânului bun nu-i face rău. Vrea doar să se știe că e acolo.',
  'myth-yuda':
    'Yuda își piaptănă părul deasupra bulboanei adânci și îl lasă să plutească. Cine întinde mâna crede că a prins alge. Când se ridică ceața, ea strigă din ea cu glasul cuiva de care ți-e dor. Pe tine nu te cunoaște. Îl cunoaște pe cel pe care îl aștepți.',
  'myth-zmeyitsa':
    'Zmeoaica și-a ales un cioban care cânta când se credea singur. Turma lui dădea mai mult lapte, iar câinii n-au mai lătrat. A vrut să se însoare cu alta, și deasupra nunții s-a strâns un nor cât hora de mare. I-au găsit doar căciula, uscată printre băltoace.',
  'myth-sura-lamia':
    'Lamia sură cerea de la cetate câte un om pe zi. Au legat pe țărm fiica țarului. Un călăreț necunoscut a adormit pe genunchiul ei, iar ea l-a trezit cu o lacrimă. El a tăiat capul care mânca. I-a rămas cel care ascultă. De aceea pescarii nu-i rostesc numele.',
  'myth-hades':
    'Când frații și-au împărțit lumea, lui Hades i-a rămas ceea ce nu voise nimeni. La sfârșit totul ajunge al lui, așa că nu se grăbește. O singură dată a răsunat o liră în împărăția lui. A ascultat-o până la capăt și a lăsat o umbră să plece. Se zice că uneori urcă până la prag și trage cu urechea.',
  'myth-bolyarin':
    'Când a căzut Târnovo, un boier a rămas la post. N-avea cine să-i spună că i s-a terminat straja. Noaptea se înclină în fața unei porți care nu mai există și se uită la mâinile oaspeților. Cine ia o piatră din zid aude pași pe propriul coridor.',
  'myth-nav':
    'Navii sunt suflete pe care nu le-a petrecut nimeni. Zboară noaptea ca niște păsări golașe și plâng. Se tem doar de tăcere, de aceea se așază sub streașina unde cineva spune povești. Dacă auzi plâns din cer, aruncă apă în sus și dă-le un nume. Plânsul se oprește, iar pe prag rămâne un fulg.',
  'myth-cherniq-starec':
    'Moartea a venit după un pietrar, iar el a rugat-o să aștepte până pune ultima piatră. Ea s-a învoit. De atunci bătrânul în negru are grijă ca niciun zid să nu fie terminat. Dimineața, din zidăria proaspătă lipsește mereu câte o piatră.',
  'myth-kamenata-svatba':
    'Vântul a ridicat vălul, și socrul și-a invidiat fiul doar o clipă. A împietrit primul, apoi nuntașii, așa cum râdeau. Mireasa s-a rugat să mai rămână vie cât să-și termine plânsul. În fața ei e apă și pe cea mai mare secetă. Numai mirele încă n-a înțeles.',
  'myth-kamenite-gabi':
    'Niște tâlhari au fugărit patru surori pe câmp. Ele s-au lipit spate în spate și au rugat cerul să nu le dea. Când s-a așezat praful, acolo stăteau patru pietre cu pălării. Șoimul celei mai mari s-a așezat pe cea mai înaltă. Se zice că strănepoții lui încă se așază acolo.',
  'myth-pobiti-kamani':
    'Un flăcău a cerut taina nemuririi. Scrie-mi numele cu pietre, i-a răspuns cerul. A înșirat stâlpi an după an, până când a văzut că iubita lui albise așteptându-l. A lăsat ultima piatră în nisip și s-a dus la ea. Numele stă și azi neterminat.',
  'myth-kaliakra':
    'Cetatea ardea, iar pe vârful capului rămăseseră patruzeci de fete. Și-au împletit părul una cu alta, ca să nu rămână niciuna singură, s-au luat de mână și au pășit spre mare. Când bate vântul de nord, pescarii încă le aud cântecul. Dacă numeri glasurile, ies patruzeci și unu.',
  'myth-trapezitsa':
    'Când a căzut Târnovo, pe deal a rămas o masă pusă. Un pietrar prins de noapte acolo sus a văzut boieri cu fețe palide și un loc gol cu un nume scris. Nu sunt eu, a zis, deși nu știa să citească. Încă nu ești, a dat din cap cel mai bătrân și a îndreptat cuțitul de lângă farfurie.',
  'myth-patriarshia':
    'Călăul a ridicat sabia deasupra patriarhului Eftimie, iar mâna i-a rămas sus, de parcă nu mai era a lui. Bătrânul s-a rugat pentru ea, și sabia a căzut singură. L-au trimis în exil. Tot orașul a mers după el până la ultima cotitură, iar cel din urmă mergea călăul.',
  'myth-kaleto':
    'Fiecare oaste care pleca din Kaleto lăsa câte un străjer și îi promitea că se întoarce. Tracul, romanul și bulgarul încă așteaptă. Noaptea fac un foc împreună. Un băiat a adormit pe zid și s-a trezit învelit cu trei mantii. La răsărit s-au făcut iarbă.',
  'myth-krushunski':
    'Samodivele se scăldau aici și își aruncau cămășile pe stâncă. Un flăcău a venit pe întuneric să fure una, dar cămășile erau cu miile, toate ude. În zori au împietrit așa cum fuseseră aruncate. El încă o caută pe a ei. De aceea picură: le stoarce una câte una.',
  'myth-raysko-praskalo':
    'O samodivă s-a îndrăgostit de un cioban. El îmbătrânea, ea nu. A urcat pe vârf și a cerut cerului apă care întoarce anii. Pe când cobora, apa i s-a scurs printre degete și a căzut de pe stâncă. S-a întors după alta. Ciobanul nu mai e de mult, iar ea tot cară.',
  'myth-nesebar':
    'În diminețile liniștite pescarii văd străzi sub bărci. Unul s-a scufundat după ancoră și a ajuns la o poartă cu un inel lucios. A bătut, din bună-cuviință, și nu s-a întâmplat nimic. În aceeași seară, la trei străzi de țărm, nevasta lui a auzit de sub podea un glas: cine e?',
  'myth-ropotamo':
    'Lamia sură intra din mare pe râu și pândea bărcile, iar de pe stâncă o privea un leu. A întins gheara spre un copil adormit, și leul a sărit. Apa s-a închis peste amândoi. Dimineața, de pe stâncă privea un cap de piatră, iar pe râu pluteau nuferi albi.',
  'myth-begliktash':
    'Preotul de la Begliktaș împingea în fiecare zi o piatră, și timpul mergea înainte. O mamă cu copilul bolnav i-a cerut încă o zi. El n-a împins piatra, și soarele s-a oprit deasupra pădurii. Copilul a deschis ochii. Atunci preotul a clintit piatra și pe loc a albit.',
  'myth-troyanski':
    'Un călugăr ducea spre Țara Românească o icoană a Maicii Domnului cu trei mâini. De trei ori a plecat de la pustnicul de lângă râu, și de trei ori calul s-a întors. A lăsat-o și a plâns. De la cotitură s-a uitat înapoi: cineva îi făcea cu mâna din prag, iar pustnicul stătea cu brațele încrucișate.',
};
