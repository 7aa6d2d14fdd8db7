import type { CreatureTaleTexts } from '../../language';

export const texts: CreatureTaleTexts = {
  zmey: {
    descriptionBg: 'Un paznic înaripat, văzut doar de fata pe care o iubește.',
    loreBg:
      'Zmeul e stăpânul satului lui. Trăiește în stânci sau într-un copac bătrân, iar când hala aduce grindină, zboară împotriva ei și se luptă până picură scântei din nor. Dimineața grâul stă în picioare, iar pădurea miroase a ars.\n\nZiua e vultur, șarpe sau un om voinic cu aripi la subsuori, dar înfățișarea lui adevărată o vede doar fata de care s-a îndrăgostit. Ea pălește, nu mai râde la șezători și se tot uită spre horn, fiindcă de acolo va veni el.\n\nMamele recunoșteau sfârșitul după un singur lucru. Într-o seară, fiica lăsa pe prag un ulcior plin, deși cișmeaua secase de o săptămână. Iar din ulcior se ridica abur.',
    oldTaleBg:
      '„Nu sta singură la cișmea pe întuneric, copilă. Dacă pică scântei și nu le vede nimeni altcineva, nu răspunde și nu te ridica. Zmeul nu răpește. Întreabă de trei ori, iar a treia oară tu singură îi vei spune cum te cheamă.”',
    weaknessBg:
      'Vetrice, sulfină și ghințură, fierte împreună. Dacă fata iubită e stropită cu ele, zmeul îi pierde urma.',
  },
  lamya: {
    descriptionBg: 'Un șarpe nesătul cu capete de câine, care oprește râurile.',
    loreBg:
      'Lamia se naște când un cap tăiat de șarpe găsește un corn de bou și crește în el. Patruzeci de zile stă pe întuneric. Dacă o vede soarele în răstimpul acesta, moare. De aceea își alege mereu o peșteră.\n\nApoi coboară la izvoare, se culcă peste apă și o ține până îi dă satul ce cere: întâi un miel, apoi un vițel, la urmă o tragere la sorți între case. Din cișmeaua uscată adie a mucegai, iar oamenii știu că dinăuntru îi numără cineva.\n\nÎn cântece o taie Sfântul Gheorghe. Din cele trei capete curg trei râuri: grâu galben, lapte proaspăt și vin roșu. Tot ce înghițise s-a întors la oameni. Doar pe cei pe care căzuse sorțul nu i-a mai văzut nimeni.',
    oldTaleBg:
      '„Dacă seacă cișmeaua dintr-odată, nu te uita în țeavă. Lamia stă de partea cealaltă și privește afară. Varsă ultima ta apă pe piatră și întoarce-te de-a-ndăratelea. Ploaie va fi, dar nu întreba cine a plătit-o.”',
    weaknessBg: 'Var nestins ascuns într-o piele de miel și sulița Sfântului Gheorghe.',
  },
  samodiva: {
    descriptionBg: 'O frumoasă a pădurii, cu puterea ascunsă în cămașa ei albă.',
    loreBg:
      'De la Bunavestire până toamna, samodivele stăpânesc izvoarele pădurii. Se scaldă la lună, își întind cămășile pe crengi și joacă o horă după care dimineața iarba e culcată în cerc. În cerc crește frăsinel și nicio vită nu paște.\n\nLe place un caval bun. Dacă întâlnesc un cioban, îl pun să cânte până la cântatul cocoșilor. Dacă rezistă, îi dăruiesc o plantă pentru o boală fără leac. Dacă greșește, melodia îi rămâne, iar numele celor dragi i se șterg unul câte unul.\n\nCine ascunde cămașa unei samodive o va duce la el acasă. Ea va frământa, va țese și va tăcea. Și în fiecare noapte, cât dorm toți, va pipăi pereții.',
    oldTaleBg:
      '„Dacă găsești în pădure o masă pusă și o turtă caldă, nu te așeza. Treci de horă prin dreapta și nu te uita ale cui sunt picioarele care nu scutură roua. Dacă te strigă pe nume, nu te întoarce: cine te iubește te va ajunge din urmă.”',
    weaknessBg: 'Cămașa ei albă. Până n-o găsește, nu poate să zboare.',
  },
  karakondjul: {
    descriptionBg: 'Un călăreț de noapte al zilelor necurate, care îi încalecă pe întârziați.',
    loreBg:
      'Între Crăciun și Bobotează apa nu e încă botezată, iar nopțile n-au stăpân. Atunci ies din bulboanele morilor karakondjulii: păroși, cu copite, cu un singur ochi și cu multe mâini reci.\n\nAșteaptă la răscruce. Cine se întoarce târziu simte o greutate în spate și pornește încotro e mânat: prin spini, prin gheață, de trei ori în jurul propriei case. Ai lui îl aud trecând pe sub fereastră și cred că e vântul.\n\nCum cântă cocoșul, povara dispare. Omul stă desculț pe un câmp străin și nu ține minte nimic. Doar pe umeri i se văd până la primăvară urmele a doi genunchi.',
    oldTaleBg:
      '„Până la Bobotează nu ieși fără un dumicat de pâine și un cățel de usturoi. Dacă te oprește ceva pe drum, dă-i o sită și spune: numără găurile. E prost, va începe. Doar nu sta să vezi până unde ajunge.”',
    weaknessBg:
      'Usturoiul, focul și cântecul cocoșului. Cel mai mult îl încurcă sita: nu poate trece până nu-i numără găurile.',
  },
  talasam: {
    descriptionBg: 'O umbră zidită care păzește casa altora și noaptea caută drumul afară.',
    loreBg:
      'Meșterii bătrâni știau că podul și turnul nu stau fără suflet. Pândeau un trecător, îi măsurau pe ascuns umbra cu o ață și zideau ața. Omul își vedea de drum, iar după patruzeci de zile cădea la pat și nu se mai ridica. Clădirea stătea.\n\nDe atunci e talasam. Noaptea dă ocol zidurilor, bate în grinzi și caută locul în care l-au oprit. Gospodarului bun nu-i face rău. Vrea doar să se știe că și el locuiește aici.\n\nUneori îl văd copiii. Vorbesc despre un om care și-a lipit palma de zid, de parcă l-ar propti. Apoi întreabă de ce e umbra lui mai scurtă decât el cu o ață.',
    oldTaleBg:
      '„Dacă treci pe lângă o casă în lucru, strânge-ți umbra. Nu sta în soare în fața unui meșter cu ața în mână, oricât ți-ar zâmbi. Dacă simți seara că te trage ceva într-acolo, e târziu: zidul îți știe deja înălțimea.”',
    weaknessBg: 'Primii cocoși. Iar dacă îi lași pâine caldă lângă zid, te va păzi și pe tine.',
  },
  vampir: {
    descriptionBg: 'Un mort care n-a înțeles că trebuie să doarmă.',
    loreBg:
      'Dacă sare o pisică peste mort, dacă trece o umbră peste el, în a patruzecea noapte se ridică. La început e doar o umbră: stinge lumânări, risipește făina, se așază pe pieptul celor adormiți și le ia răsuflarea.\n\nApoi începe să semene cu un om viu. Se duce într-un sat îndepărtat, învață o meserie, se însoară. Om bun, doar că sâmbăta nu-l găsește nimeni, iar pâinea la ei e fără sare. Dacă îl atingi pe umăr, sub haină nu e os.\n\nÎl vede doar un om născut sâmbăta, în ziua morților, împreună cu câinele lui. Când pornesc amândoi prin sat, toți stau după uși și ascultă. Câinele nu latră. Se oprește în fața unei porți și se culcă.',
    oldTaleBg:
      '„Mortul nu se lasă singur, fată. Ține pisica afară, acoperă oglinda și spune-i încotro s-o ia. Iar dacă după patruzeci de zile auzi la poartă un glas cunoscut, așteaptă să te strige a treia oară. Ei strigă doar de două ori.”',
    weaknessBg: 'Un spin de păducel. Sâmbăta zace în mormânt și atunci poate fi găsit.',
  },
  yuda: {
    descriptionBg: 'Sora cea rea a samodivelor, cu un păr care te trage la fund.',
    loreBg:
      'Yudele trăiesc acolo unde apa e adâncă, iar stânca se apleacă deasupra ei. Își piaptănă părul peste bulboană și îl lasă să plutească. Cine întinde mâna spre el crede că a prins alge.\n\nÎntr-un cântec vechi, o samodivă ridică un oraș între cer și pământ. În loc de pari înfige voinici, în loc de nuiele împletește mirese, iar pentru ferestre îi trebuie chipuri de copii. Orașul a ieșit frumos. Doar ușă n-avea, fiindcă nu pleca nimeni.\n\nCând se lasă ceața, yuda strigă din ea cu glasul unui om de care ți-e dor. Aici e puterea ei. Pe tine nu te cunoaște. Îl cunoaște pe cel pe care îl aștepți.',
    oldTaleBg:
      '„În ceață nu răspunde de pe mal. Yuda ține minte cuvintele, dar nu ține minte cum răsuflă omul între ele. Și nu lua un pieptene găsit pe piatră, oricât ar fi de frumos. La celălalt capăt al lui mai e păr.”',
    weaknessBg: 'Vetrice și odolean prinse la brâu. Dacă îi spui „yudo”, pierde glasul pe care l-a luat.',
  },
  'sura-lamia': {
    descriptionBg: 'O lamie sură a mării, care ridică valuri fără vânt.',
    loreBg:
      'Sură înseamnă cenușie: culoarea mării înainte să se mânie. Pescarii știu că e pe aproape după pescăruși. Toți stau pe mal și privesc în aceeași parte.\n\nCântecele spun că îi cerea orașului câte un om pe zi. S-a ajuns la fiica țarului. Au legat-o pe nisip, cu o cunună pe cap. A trecut un călăreț necunoscut, atât de obosit, că a adormit pe genunchii ei. Valurile s-au ridicat, iar ei i s-a făcut milă să-l trezească. L-a trezit o lacrimă.\n\nCălărețul a tăiat capul care mânca. Se spune că lamia mai avea două, cu care asculta. De aceea, când vine un val fără vânt, pescarii bătrâni vorbesc despre vreme, despre plase, despre orice. Numai despre ce au la bord nu.',
    oldTaleBg:
      '„Dacă se oprește vântul și plasa se îngreunează, nu trage, băiete. Dă drumul la funie și dă-i mării pâinea ta. Bunicul tău a scos odată o plasă ca asta. Pește nu era în ea. Era un ochi, și îl cunoștea.”',
    weaknessBg: 'Apa dulce. De aceea bărcile se ascund la gurile râurilor.',
  },
  zmeyitsa: {
    descriptionBg: 'Sora zmeului, care îndrăgește ciobani și nu le mai dă drumul.',
    loreBg:
      'Zmeoaica își alege un cioban care cântă când crede că e singur. Întâi, turma lui începe să dea mai mult lapte. Apoi câinii nu mai latră noaptea și se culcă cu boturile spre munte.\n\nOamenilor li se pare bolnav: mănâncă puțin, zâmbește în gol, își încălzește mâinile la un foc pe care nu l-a aprins nimeni. Pentru el însă coliba e palat, iar lângă el stă o femeie cu ochi ca lacurile, care nu clipește.\n\nDacă dă să se însoare cu alta, deasupra nunții se strânge un nor mare exact cât hora. Uneori doar burnițează. Uneori i se găsește apoi căciula, uscată în mijlocul bălților, iar în ea trei solzi de aur pentru mama lui.',
    oldTaleBg:
      '„Băiete, dacă îți zâmbește în munte o femeie și iarba de sub ea nu se apleacă, laudă-i vremea și vezi-ți de drum. Nu-i spune că ești singur. Nu-i spune nici că nu ești. Are răspuns pentru amândouă.”',
    weaknessBg:
      'Nu suferă minciuna. Dacă iubitul o minte de trei ori, pleacă singură, dar ia cu ea și ploaia.',
  },
  hala: {
    descriptionBg:
      'O furtună cu o mie de gâtlejuri, care mănâncă grâul de pe ogor și se întinde până și spre soare.',
    loreBg:
      'Hala n-are un singur trup. E o ceață care mârâie, un vârtej cu coadă, un nor negru cu ochi acolo unde norii n-au ochi. Pe unde trece, grâul rămâne în picioare, dar spicele sunt goale.\n\nÎmpotriva ei ies zmeii, vulturii și zduhacii. Zduhaciul e un om obișnuit care se culcă în mijlocul aratului și adoarme, iar sufletul lui se bate sus. Nimeni nu trebuie să-l miște. Dacă îl întorci, sufletul nu mai știe pe unde să intre.\n\nCea mai mare hală se întinde spre soare. Atunci se întunecă la amiază, cocoșii cântă aiurea, iar oamenii bat clopotele și tăvile, ca s-o sperie. Până acum i-a dat mereu drumul. Nimeni nu e sigur că din cauza zgomotului.',
    oldTaleBg:
      '„Dacă vezi un nor mergând împotriva vântului, înfige în curte un topor cu tăișul în sus și răstoarnă masa. Iar dacă bunicul adoarme pe scaun și strânge pumnii, stinge lampa și lasă-l. Acum are treabă.”',
    weaknessBg: 'Dangătul clopotului, un foc de pușcă și un topor cu tăișul spre cer.',
  },
  bolyarin: {
    descriptionBg: 'Un boier din Tărnovo, rămas de strajă când țaratul nu mai era.',
    loreBg:
      'Se povestește că, atunci când a căzut Tărnovo, un boier nu s-a predat, n-a fugit și n-a murit. Pur și simplu n-a avut cine să-i spună că i s-a terminat schimbul. De atunci păzește.\n\nApare acolo unde a fost o poartă, într-o haină lungă, tivită cu aur. Se înclină și te întreabă în numele cui vii. Răspunsul n-are importanță. Cât vorbești, el se uită la mâinile tale: dacă sunt curate, dacă sunt goale, dacă au spart ceva.\n\nCine își ia o piatră din zid aude chiar în noaptea aceea pași pe propriul coridor. Nici grăbiți, nici mânioși. Pașii unui om care caută unde să pună straja.',
    oldTaleBg:
      '„Pe zidul țarilor se merge încet și din turn nu se strigă nume străine. Dacă te salută cineva ca pe vremuri, răspunde-i și nu-l întreba de când e acolo. Va cădea pe gânduri, va număra și atunci vă va fi frig la amândoi.”',
    weaknessBg: 'Cuvântul de onoare. Dacă i-l dai, îți face loc, dar îl va ține minte mai mult decât tine.',
  },
  hades: {
    descriptionBg: 'Stăpânul umbrelor, care nu minte și nu se grăbește.',
    loreBg:
      'Când cei trei frați au împărțit lumea, Zeus a luat cerul, Poseidon a luat marea, iar lui Hades i-a rămas ce n-a cerut nimeni. De atunci, toate ajung la urmă ale lui. De aceea nu se grăbește.\n\nCoiful îl face nevăzut, caii lui sunt negri. Cei vechi se fereau să-i rostească numele și îi ziceau Bogatul, fiindcă și aurul stă sub pământ. Cine simte că e pe aproape nu se teme. I se pare doar că a spus deja tot.\n\nO singură dată a răsunat în țara lui o liră. Hades a ascultat-o până la capăt și i-a dat drumul unei umbre. În Rodopi se spune că de atunci urcă uneori până la prag. Nu după un suflet. Ca să audă dacă nu cântă iar cineva.',
    oldTaleBg:
      '„Nu striga într-o groapă fără fund. Jos se numără glasurile, iar al tău poate ieși în plus. Aruncă o monedă, spune al cui ești și pleacă încet. Dacă moneda nu sună, nu aștepta. A prins-o cineva.”',
    weaknessBg: 'Un cântec cântat din dragoste. Doar el l-a făcut vreodată să-și schimbe hotărârea.',
  },
  'cherniq-starec': {
    descriptionBg: 'Un pietrar fără umbră, care nu lasă niciun zid să fie terminat.',
    loreBg:
      'Nimeni nu l-a văzut venind. Stă pe treapta cea mai de jos când pornești în sus și pe cea mai de sus când ajungi. Haina îi e neagră, toiagul îi e negru, iar zăpada din jurul lui nu se topește.\n\nSe povestește că a fost pietrar la prima cetate. A venit moartea să-l ia, iar el a rugat-o să aștepte până pune ultima piatră. Ea s-a învoit. De atunci, bătrânul are grijă ca niciun zid să nu fie terminat. Dimineața, din zidăria proaspătă lipsește mereu o piatră.\n\nPune o singură întrebare: „Tu ce ai lăsat pe jumătate?” Cine minte coboară din cetate îmbătrânit. Cine spune adevărul găsește în buzunar o pietricică încă fierbinte.',
    oldTaleBg:
      '„Dacă se așază lângă tine un bătrân necunoscut, fă-i loc, dar nu-l întreba câți ani are. Va începe să numere și vei îmbătrâni tu. Și nu-i da vreo piatră, nici dacă o cere politicos. Poate fi ultima.”',
    weaknessBg:
      'Cuvântul ținut. În fața omului care a dus la capăt ce a început, bătrânul se ridică în picioare.',
  },
  nav: {
    descriptionBg: 'Un suflet fără odihnă, cu glas de pasăre, care dă ocol streșinilor și își caută numele.',
    loreBg:
      'Navii sunt suflete pe care nu le-a petrecut nimeni: copii cărora n-au apucat să le dea nume și oameni pentru care n-a avut cine să aprindă o lumânare. Zboară noaptea ca niște păsări golașe și plâng așa, că pisicile coboară de pe acoperișuri.\n\nNu se tem de oameni. Se tem de liniște. De aceea vin acolo unde cineva leagănă un copil sau povestește lângă foc, se așază sub streașină și ascultă. Dacă povestea se oprește la mijlocul cuvântului, ciocănesc.\n\nUn singur bine li se poate face. Dacă auzi un plâns dinspre cer, aruncă în sus puțină apă și spune: „Îți dau un nume.” Apoi născocește unul. Plânsul se curmă. Dimineața e pe prag o pană mică, iar tu nu mai ții minte ce nume ai dat.',
    oldTaleBg:
      '„Scutecele nu se lasă afară pe întuneric. Dacă găsești dimineața pe ele urme de pasăre, spală-le și aprinde o lumânare pentru cel care a trecut. N-a venit să ia copilul. Voia să vadă cum e când te așteaptă cineva.”',
    weaknessBg: 'Apă și un nume. Dacă le primește pe amândouă, navul pleacă pentru totdeauna.',
  },
};
