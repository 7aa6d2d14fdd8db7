import type { VenueTexts } from '../language';

export const texts: VenueTexts = {
  'kutsata-lamya': {
    name: 'Mehana „Lamia șchioapă”',
    cuisine: 'din Bansko',
    description:
      'Capama, tocănița numită Katino meze și o vatră mare. Lamia de pe firmă ține un polonic și e mult mai bine dispusă decât cea din povești.',
    address: 'str. Trei Povești',
    tags: ['mehana', 'șemineu', 'muzică live', 'vin de casă'],
  },
  'zmeyova-lazhitsa': {
    name: 'Mehana „Lingura zmeului”',
    cuisine: 'bulgărească / din Bansko',
    description:
      'Totul se gătește încet în oale de lut și ajunge la masă cât încă mai fierbe. Întreabă ce e mai puțin iute.',
    address: 'str. Al Nouălea Leagăn',
    tags: ['', 'mâncare la oală', 'curte', 'potrivit pentru copii'],
  },
  'trimata-talasama': {
    name: 'Birtul „La trei stafii”',
    cuisine: 'bulgărească',
    description:
      'Supe, grătar și un dulap care scârțâie fără motiv. Porțiile ajung pentru doi mușterii obișnuiți.',
    address: 'str. Poarta care Scârțâie',
    tags: ['birt', 'supe', 'grătar', 'servire rapidă'],
  },
  'spyashtiyat-kalpak': {
    name: 'Hotel „Căciula adormită”',
    cuisine: 'Hotel',
    description:
      'Tavane de lemn, pături groase și o liniște în care se aude cum cade zăpada. La micul dejun e dulceață de casă.',
    address: 'str. Perna Caldă 13, 2770 Bansko, Bulgaria',
    tags: ['hotel', '3 stele', 'mic dejun', 'parcare'],
  },
  'sedemte-odeyala': {
    name: 'Hotel „Cele șapte pături”',
    description:
      'Un hotel mic, de familie, lângă ulița veche a meșteșugarilor. Pentru fiecare oaspete e câte o pătură, iar pentru cei friguroși, celelalte șase.',
    address: 'str. Ciorapul de Lână 7, 2770 Bansko, Bulgaria',
    tags: ['', '2 stele', 'de familie', 'dulap pentru schiuri'],
  },
  'mecheshka-prozyavka': {
    name: 'Hotel „Căscatul ursului”',
    description:
      'Aici nu se grăbește nimeni: micul dejun ține până la prânz, piscina e caldă, iar ursul de la recepție e de pluș.',
    address: 'str. Somnul de Iarnă 4, 2770 Bansko, Bulgaria',
    tags: ['', '4 stele', 'spa', 'piscină'],
  },
  'oblak-pod-naem': {
    name: 'Hotel „Nor de închiriat”',
    description:
      'Camerele sunt sus și privesc spre Todorka. Când se strică vremea, norul intră pe terasă fără plată în plus.',
    address: 'str. Scara Cerului 21, 2770 Bansko, Bulgaria',
    tags: ['', '', 'priveliște', '', 'restaurant'],
  },
  'tihata-hala': {
    name: 'Pensiunea „Hala tăcută”',
    description:
      'Trei camere, o curte cu nuc și o gazdă care știe când o să plouă. Hala, balaurul furtunii, suflă numai cu programare.',
    address: 'str. Nucul care Șoptește 2, 2770 Bansko, Bulgaria',
    tags: ['pensiune', '', 'animale de companie'],
  },
  'hala-i-polovina': {
    name: 'Restaurantul „O hală și jumătate”',
    cuisine: 'europeană',
    description:
      'Mese lungi pentru grupuri mari, paste pentru copii și friptură pentru cei care au coborât de pe Vihren.',
    address: 'str. Vântul de sub Ușă',
    tags: ['', 'pentru grupuri', 'meniu pentru copii', 'terasă'],
  },
  'gladniyat-karakondzhul': {
    name: 'Mehana „Karakondjulul flămând”',
    description:
      'Se deschide când i se face foame karakondjulului, demonul nopților de iarnă, și se închide când se satură. Cel mai sigur e să vii pe întuneric.',
    address: 'str. A Douăsprezecea Noapte',
    tags: ['', 'friptură', 'rachiu de casă'],
  },
  'snezhniyat-chovek-v-otpusk': {
    name: 'Hotel „Omul de zăpadă în concediu”',
    description:
      'E deschis tot anul, dar omul de zăpadă vine numai vara, să se odihnească de frig. Camerele sunt luminoase și simple.',
    address: 'str. Morcovul Uitat 1, 2770 Bansko, Bulgaria',
  },
  'dvanadesetata-vazglavnitsa': {
    name: 'Hotel „A douăsprezecea pernă”',
    description:
      'Dacă pe a unsprezecea n-ai adormit, pe a douăsprezecea reușești. O grădină mare și o masă de mic dejun în aer liber.',
    address: 'str. Oile Numărate 12, 2770 Bansko, Bulgaria',
    tags: ['', '', 'grădină'],
  },
  'koncheto-hruska': {
    name: 'Refugiul „Căluțul ronțăie”',
    cuisine: 'de munte',
    description:
      'Linte, cârnați și ceai cu vedere spre vârful de marmură. Căluțul ronțăie morcovi și nu duce pe nimeni în spinare.',
    address: 'str. Marmura Albă',
    tags: ['bucătărie de munte', 'linte', 'ceai'],
  },
  'viharat-pod-odeyaloto': {
    name: 'Cabana „Viforul de sub pătură”',
    description:
      'Dormitoare comune, camere mici și o sobă în jurul căreia se povestesc trasee. Viforul intră numai pe gaura cheii.',
    address: 'str. Ultimul Marcaj',
    tags: ['cabană', 'sobă', 'uscătorie', 'mic dejun devreme'],
  },
  'baba-znae-kolko': {
    name: 'Birtul „Baba știe cât”',
    cuisine: 'din Razlog',
    description:
      'Fasole, banița (plăcintă cu brânză) și ce-a dat grădina. Meniul e în capul gazdei și se schimbă în timp ce îl asculți.',
    address: 'str. Fân și Cimbrișor',
    tags: ['', 'mâncare de casă'],
  },
  'petelat-se-uspa': {
    name: 'Casa „Cocoșul a dormit prea mult”',
    description:
      'Paturi de lemn, covoare țesute și o curte cu vedere spre Rila și Pirin. Cocoșul îi trezește numai pe cei care l-au rugat.',
    address: 'str. Cucurigu Târziu',
    tags: ['', '', '', 'mic dejun de casă'],
  },
  'bachvata-filosof': {
    name: 'Crama „Butoiul filosof”',
    cuisine: 'din Melnik',
    description:
      'Sač (carne și legume pe tavă încinsă), tocană cu vin și locuri chiar lângă stâncă. Butoiul tace de o sută de ani și de aceea e socotit înțelept.',
    address: 'str. Pălăria de Nisip',
    tags: ['cramă', 'sač', 'sală în stâncă', 'vin local'],
  },
  'pyasachniyat-kalpak': {
    name: 'Hotel „Căciula de nisip”',
    description:
      'O casă albă pe temelie de piatră, cum sunt toate pe aici. Ferestrele privesc spre piramide, pernele, spre tavan.',
    address: 'str. Lutul Tăcut',
  },
  'fastakat-bez-cherupka': {
    name: 'Birtul „Aluna fără coajă”',
    cuisine: 'macedoneană',
    description:
      'Dovleac, ardei și friptură pe jar, ca în sud. Alunele de pământ sunt pe masă înainte să te așezi.',
    address: 'str. Umbra Sudului',
    tags: ['', '', 'bucătărie sudică'],
  },
  'smokinyata-dreme': {
    name: 'Hotel „Smochinul moțăie”',
    description:
      'O casă albă, cu un smochin în fața intrării și cu Belasița în spate. Cine se scoală primul culege primul.',
    address: 'str. Creanga Dulce',
  },
  'oktopodat-notarius': {
    name: 'Restaurantul „Caracatița notar”',
    cuisine: 'de pește',
    description:
      'Pește la grătar, midii și o masă de la care se vede cum se întorc bărcile. Caracatița semnează nota cu opt mâini.',
    address: 'str. Vântul Sărat',
    tags: ['restaurant pescăresc', '', 'vedere la mare'],
  },
  'chayka-pod-naem': {
    name: 'Cafeneaua „Pescăruș de închiriat”',
    cuisine: 'deserturi',
    description:
      'Cafea, limonadă și clătite între două biserici vechi. Pescărușul se poartă frumos dacă îți păzești clătita.',
    address: 'str. Banca Udă',
    tags: ['cafenea', 'clătite', 'înghețată', 'mese afară'],
  },
  'sanliviyat-far': {
    name: 'Hotel „Farul somnoros”',
    description:
      'Un hotel mic în partea nouă, la cincisprezece minute pe jos de istm. Farul se aprinde numai dacă nu poți să adormi.',
    address: 'str. Ultimul Val',
    tags: ['', '', 'balcon'],
  },
  'solnitsata-e-palna': {
    name: 'Restaurantul „Solnița e plină”',
    cuisine: 'de la mare',
    description:
      'Pește la plită, salată și vin de Pomorie, între mare și lac. Sare e pentru toate generațiile care vin.',
    address: 'str. Cristalul Alb',
    tags: ['', 'pește', 'lângă mare'],
  },
  'na-edin-krak': {
    name: 'Hotel „Într-un picior”',
    description:
      'Până la nămol, la sare și la plajă ajungi și într-un picior, cu două e și mai ușor. Păsările se numără din balcon.',
    address: 'str. Pana Roz',
  },
  'chaykata-vika-smetkata': {
    name: 'Restaurantul „Pescărușul cere nota”',
    description:
      'Șprot, bere și apus deasupra golfului. Pescărușul cere nota întotdeauna cu puțin înainte de desert.',
    address: 'str. Briza la Guler',
    tags: ['', 'șprot'],
  },
  'kormoranat-e-ofitsialen': {
    name: 'Hotel „Cormoranul e elegant”',
    description: 'Un hotel de oraș lângă Grădina Mării. Cormoranul vine în negru și pleacă cu pantofii uzi.',
    address: 'str. Fracul Negru',
    tags: ['', '', 'centru'],
  },
  'manatarkata-v-shapka': {
    name: 'Mehana „Hribul cu pălărie”',
    cuisine: 'din Strandja',
    description:
      'Ciuperci, ceai de ierburi și miere de mană din pădurea de stejar. Hribul nu-și scoate pălăria în fața nimănui.',
    address: 'str. Umbra Stejarului',
    tags: ['', 'ciuperci', 'miere de mană'],
  },
  'obuvkite-pred-zharta': {
    name: 'Casa „Pantofii din fața jarului”',
    description:
      'O casă de lemn în Strandja, unde seara se vorbește despre nestinari. Pantofii așteaptă în prag, papuci sunt pentru toți.',
    address: 'str. Sărbătoarea Desculță',
    tags: ['', 'casă din Strandja'],
  },
  'safridat-admiral': {
    name: 'Birtul „Stavridul amiral”',
    description:
      'Șprot, stavrid și salată cu brânză de capră pe o terasă de piatră deasupra stâncilor. Amiralul e mic, dar comandă bucătăria.',
    address: 'str. Ancora Tăcută',
    tags: ['', '', '', 'vin alb'],
  },
  'amfora-s-izgled': {
    name: 'Hotel „Amforă cu vedere”',
    description:
      'Șase camere într-o casă de lemn cu scări care scârțâie. Din cea de sus se vede insula, iar din cea de jos, pisica.',
    address: 'str. Obloanele Albastre',
    tags: ['', 'casă de lemn'],
  },
  'dnes-kakvoto-hvana': {
    name: 'Pescăria „Azi, ce-am prins”',
    description:
      'Peștele e din barca de dimineață, iar meniul, din noroc. Dacă barca se întoarce goală, e o linte grozavă.',
    address: 'str. Plasa Ruptă',
    tags: ['pescărie', 'pește proaspăt', 'port'],
  },
  'farat-namiga': {
    name: 'Hotel „Farul face cu ochiul”',
    description:
      'Balcoane spre golful liniștit și prosoape care se usucă într-o oră. Farul face cu ochiul oricui, dar nu promite nimic.',
    address: 'str. Trei Licăriri',
  },
  'midata-iska-dumata': {
    name: 'Restaurantul „Midia cere cuvântul”',
    description:
      'Midii, pește uscat și salată, la umbră. Midia cere cuvântul, dar întâi trebuie să se deschidă.',
    address: 'str. Nota Sărată',
    tags: ['', 'midii'],
  },
  'sladoledat-znae-moreto': {
    name: 'Cofetăria „Înghețata cunoaște marea”',
    description:
      'Înghețată, limonadă și o bancă spre plajă. Înghețata știe marea pe nume, dar o vede doar puțin.',
    address: 'str. Cupa care se Topește',
    tags: ['cofetărie'],
  },
  'kotva-na-chetvartiya-etazh': {
    name: 'Hotel „Ancoră la etajul patru”',
    description:
      'Camere cu vedere spre vapoare care își așteaptă rândul. Ancora de la etajul patru ține hotelul să nu plece în larg.',
    address: 'str. Portul Adânc',
  },
  'plochka-po-plochka': {
    name: 'Birtul „Piatră cu piatră”',
    description: 'Supă, grătar și salată, așezate ca un mozaic. Restauratorii iau prânzul la masa din colț.',
    address: 'str. Pietricica Colorată',
  },
  'meduza-s-rolki': {
    name: 'Hotel „Meduza cu bigudiuri”',
    description:
      'Un hotel vesel, la jumătate de oră de mare. Dimineața, părul proprietăresei seamănă cu mozaicul din muzeu.',
    address: 'str. Privirea de Piatră',
    tags: ['', '', '', 'camere de familie'],
  },
  'tsarskiyat-chehal': {
    name: 'Mehana „Papucul țarului”',
    cuisine: 'din Tărnovo',
    description:
      'Friptură, salată șopska și o terasă de pe care cetatea strălucește seara. Papucul e unul, pe al doilea îl mai caută și azi.',
    address: 'str. Coroana Pierdută',
    tags: ['', 'vedere spre cetate'],
  },
  'balduin-ne-plashta': {
    name: 'Cafeneaua „Balduin nu plătește”',
    description:
      'Tort de casă, ceai și o masă cu vedere spre turn. Împăratul are încă o notă neachitată din 1205.',
    address: 'str. Cavalerul Uitat',
    tags: ['', 'prăjituri de casă', '', 'cărți'],
  },
  'koronata-v-shkafa': {
    name: 'Hotel „Coroana din dulap”',
    description:
      'Camere cocoțate una peste alta pe malul abrupt al Iantrei. În dulapul celei din urmă e o coroană, dar de carton.',
    address: 'str. Țaratul Abrupt',
    tags: ['', '', 'vedere spre Iantra'],
  },
  'veseliyat-kufar': {
    name: 'Restaurantul „Cufărul vesel”',
    cuisine: 'dunăreană',
    description:
      'Ciorbă de pește, ghiveci și povești de râs din călătorii lungi. Cufărul e în pod și nu e niciodată plin.',
    address: 'str. Biletul Uitat',
    tags: ['', 'ciorbă de pește', '', 'la Dunăre'],
  },
  'pelikan-na-smyana': {
    name: 'Hotel „Pelican de serviciu”',
    description:
      'Balcoane spre Dunăre și un binoclu la recepție. Pelicanul trece după orarul lui, micul dejun, după al nostru.',
    address: 'str. Aripa Lată',
  },
  'somat-advokat': {
    name: 'Pescăria „Somnul avocat”',
    description: 'Ciorbă dunăreană și pește prăjit, chiar pe mal. Somnul ia apărarea oricui mai vrea pâine.',
    address: 'str. Mustața Udă',
  },
  'lodkata-ne-barza': {
    name: 'Hotel „Barca nu se grăbește”',
    description:
      'Camere cu vedere spre fluviu și spre vapoarele care trec fără oprire. Micul dejun însă se oprește și așteaptă.',
    address: 'str. Curentul Domol',
  },
  'kamennata-lazhitsa': {
    name: 'Birtul „Lingura de piatră”',
    cuisine: 'torlacă',
    description:
      'Bucătărie torlacă, cu brânză, boia și fasole albă. Lingura de pe perete cântărește zece kilograme și cu ea nu se mănâncă.',
    address: 'str. Colțul Roșu',
    tags: ['', 'bucătărie locală', 'fasole'],
  },
  'skalata-harka': {
    name: 'Hotel „Stânca sforăie”',
    description:
      'Câteva camere cu vedere spre figurile de piatră. La apus, stâncile se înroșesc, iar noaptea vreuna dintre ele chiar sforăie puțin.',
    address: 'str. Uriașul Somnoros',
    tags: ['', 'vedere spre stânci'],
  },
  'prilepat-s-papiyonka': {
    name: 'Restaurantul „Liliacul cu papion”',
    cuisine: 'din Balcan',
    description:
      'Balcanul Vraței în farfurie: brânză, ciuperci și friptură. Liliacul servește cina, fiindcă ziua doarme.',
    address: 'str. Zborul Tăcut',
  },
  'palachinkata-sliza-ot-balkana': {
    name: 'Cofetăria „Clătita coboară din Balcan”',
    description:
      'Clătite cu miere, înghețată și cappuccino cu spumă de munte. Urcatul e după plac, coborâtul, după obicei.',
    address: 'str. Jgheabul de Miere',
  },
  'ehoto-otgovarya-utre': {
    name: 'Hotel „Ecoul răspunde mâine”',
    description:
      'Ferestrele privesc spre stâncile de deasupra orașului. Strigă seara „bună dimineața” și ți se răspunde la timp pentru micul dejun.',
    address: 'str. Glasul Îndepărtat',
  },
  'kapitanat-na-chorbata': {
    name: 'Restaurantul „Căpitanul ciorbei”',
    description:
      'Ciorbă de pește, crap la grătar și vedere spre vapor. Nu se strigă „la abordaj”, ci „încă o porție”.',
    address: 'str. Solzul de Argint',
  },
  'kayuta-s-gradina': {
    name: 'Hotel „Cabină cu grădină”',
    description:
      'Camere mici cât niște cabine, dar cu paturi adevărate și o curte cu trandafiri. Se leagănă numai hamacul.',
    address: 'str. Docul Uscat',
  },
  'simidat-inzhener': {
    name: 'Brutăria „Simitul inginer”',
    cuisine: 'de cuptor',
    description:
      'Simituri calde, cocoșei de zahăr și bragă lângă roata de apă. Coada merge mai repede decât pare.',
    address: 'str. Roata Udă',
    tags: ['brutărie', 'simituri'],
  },
  'vodenicharskata-kotka': {
    name: 'Birtul „Pisica morarului”',
    description:
      'Mămăligă, ciuperci și păstrăv, sub o streașină pe lângă care curge iazul morii. Pisica răspunde de făină și de bună dispoziție.',
    address: 'str. Sită și Făină',
    tags: ['', 'mămăligă', 'la râu', 'colț pentru copii'],
  },
  'koleloto-na-sanya': {
    name: 'Hotel „Roata somnului”',
    description:
      'Camere de lemn deasupra râului, în care apa te adoarme mai bine decât o poveste. Dimineața miroase a scânduri proaspăt tăiate.',
    address: 'str. Dintele de Lemn',
  },
  'posleden-se-smee-gotvachat': {
    name: 'Restaurantul „Bucătarul râde la urmă”',
    cuisine: 'din Gabrovo',
    description:
      'Ciorbă de măceșe, chiftele și porții deloc zgârcite. Pâinea se taie gros, glumele, subțire.',
    address: 'str. Bancul Scurtat',
  },
  'stotinkata-spi-otdelno': {
    name: 'Hotel „Bănuțul doarme separat”',
    description:
      'Economic, dar cu apă caldă, un mic dejun mare și o lampă care se stinge singură. Pe notă nu scrie nimic cu litere mici.',
    address: 'str. Jumătate de Lumânare',
  },
  'chasovnikat-zakasnyava': {
    name: 'Mehana „Ceasul întârzie”',
    description:
      'Baniță (plăcintă cu brânză) ca la Triavna, tocană și un tavan sculptat sub care timpul nu se grăbește. Nota vine la fix.',
    address: 'str. Minutul Cinci',
    tags: ['', 'tocană', 'tavan sculptat'],
  },
  'halva-za-chiratsi': {
    name: 'Cofetăria „Halva pentru ucenici”',
    description:
      'Halva albă, dulceață de smochine și cafea la nisip. Ucenicul primește prima bucată, meșterul, ultima.',
    address: 'str. Dalta Dulce',
    tags: ['', 'halva', 'cafea la nisip', 'dulceață de casă'],
  },
  'slantseto-na-tavana': {
    name: 'Casa „Soarele din tavan”',
    description:
      'Deasupra fiecărui pat e o sculptură în lemn care strălucește și fără curent. Cine îi numără razele adoarme până la a douăzecea.',
    address: 'str. Așchia de Nuc',
    tags: ['', 'sculptură în lemn'],
  },
  'mravkata-s-ranitsa': {
    name: 'Birtul „Furnica cu rucsac”',
    description:
      'Păstrăv, fasole la oală și mese lângă râu. Furnica duce de zece ori mai mult decât ea, tu, numai farfuria.',
    address: 'str. Pasul Mic',
    tags: ['', '', 'păstrăv'],
  },
  'mostat-do-zakuskata': {
    name: 'Casa „Podul spre micul dejun”',
    description:
      'Camere de lemn deasupra râului, legate de bucătărie printr-un podeț. Încă n-a căzut nimeni, dar mulți s-au întors pentru a doua porție.',
    address: 'str. Arcul de Piatră',
  },
  'zhitoto-se-usmihna': {
    name: 'Restaurantul „Grâul a zâmbit”',
    cuisine: 'dobrogeană',
    description:
      'Baniță (plăcintă cu brânză) dobrogeană, pui cu ceapă și turtă din făină locală. Zâmbetul se cunoaște după coajă.',
    address: 'str. Bobul Moale',
    tags: ['', 'plăcintă cu brânză', 'turtă caldă'],
  },
  'poleto-nyama-kray': {
    name: 'Hotel „Câmpia n-are capăt”',
    description:
      'Ferestre până la orizont și o liniște cât Dobrogea de mare. Capătul câmpiei nu l-a văzut nimeni, micul dejun, toată lumea.',
    address: 'str. Orizontul Îndepărtat',
  },
  'kaktusat-v-smoking': {
    name: 'Restaurantul „Cactusul în smoching”',
    cuisine: 'mediteraneană',
    description:
      'Midii din fermele locale, ciorbă de pește și mese cu fețe albe. Ținuta e liberă, smoching poartă doar cactusul.',
    address: 'str. Conte de Țepi',
  },
  'kralitsata-zakasnyava': {
    name: 'Hotel „Regina întârzie”',
    description:
      'O clădire albă pe o stradă abruptă, lângă grădina botanică. Ceaiul se servește la cinci, fiindcă nimeni nu vrea să aștepte până la șase.',
    address: 'str. Al Doilea Ceainic',
    tags: ['', '', '', 'ceai de după-amiază'],
  },
  'delfinat-preporacha-popcheto': {
    name: 'Pescăria „Delfinul a recomandat guvidul”',
    description:
      'Midii de la fermă, guvizi și cartofi prăjiți deasupra stâncilor. Delfinul nu se comandă, el doar recomandă.',
    address: 'str. Malul Înalt',
    tags: ['', '', 'deasupra mării'],
  },
  'tyulenat-izleze-za-malko': {
    name: 'Casa „Foca a ieșit puțin”',
    description: 'O casă albă pe țărm, în care toți așteaptă foca. Biletul de pe ușa ei e de acum mulți ani.',
    address: 'str. Peștera Goală',
    tags: ['', '', 'grătar în curte', 'liniște'],
  },
  'chushkata-kaza-da': {
    name: 'Restaurantul „Ardeiul a spus da”',
    description:
      'Ardei umpluți, clătite groase și miel pentru nuntași și oaspeți întâmplători. Mireasa întârzie întotdeauna, ardeii, niciodată.',
    address: 'str. Al Doilea Dans',
    tags: ['', 'clătite groase', 'sală mare'],
  },
  'dyavolat-pie-ayryan': {
    name: 'Cafeneaua „Diavolul bea airan”',
    cuisine: 'cafea și gustări',
    description:
      'Burek, airan și cafea tare înainte de drumul lung spre pod. Urmele de copite se spală zilnic.',
    address: 'str. Podul Cocoșat',
    tags: ['', 'burek', 'airan', 'la drum'],
  },
  'halmat-pazi-tishina': {
    name: 'Hotel „Dealul păstrează liniștea”',
    description:
      'Camere comode pentru ocolul sanctuarelor din jur. Dealul păstrează liniștea, iar recepția, rucsacurile.',
    address: 'str. Sandaua Tracă',
    tags: ['', '', '', 'potrivit pentru grupuri'],
  },
  'vinoto-kaza-drugo': {
    name: 'Birtul „Vinul a spus altceva”',
    cuisine: 'din Rodopi',
    description:
      'Patatnik (plăcintă cu cartofi), iaurt și miel la proțap duminica. Se ghicește numai ce o să-ți placă și rareori se greșește.',
    address: 'str. Vița Înțeleaptă',
    tags: ['', 'patatnik'],
  },
  'orakulat-spi-do-obyad': {
    name: 'Pensiunea „Oracolul doarme până la prânz”',
    description: 'Patru camere la poalele dealului. Preziceri se fac doar despre vreme, și numai după cafea.',
    address: 'str. Preotul Adormit',
  },
  'chereshata-ministar': {
    name: 'Restaurantul „Cireașa ministru”',
    description:
      'Miel, brânzeturi proaspete și desert de cireșe în orice anotimp. Ministrul primește în curte, sub copacul cel mai mare.',
    address: 'str. A Doua Cireașă',
  },
  'izvorat-misli': {
    name: 'Cafeneaua „Izvorul gândește”',
    cuisine: 'cafea și prăjituri',
    description:
      'Cafea tare, plăcintă cu mere și o grădină pentru oameni care au venit pentru cinci minute. De obicei rămân până la prânz.',
    address: 'str. Apa Caldă',
    tags: ['', '', 'plăcintă cu mere', 'umbră'],
  },
  'halatat-na-rimlyanina': {
    name: 'Hotel „Halatul romanului”',
    description:
      'Camere cu vedere spre deal și apă caldă la care nu se așteaptă. Halatul din antreu e alb și nimeni nu știe al cui e.',
    address: 'str. Sandaua Udă',
  },
  'chiniyata-pak-e-prazna': {
    name: 'Mehana „Farfuria e iar goală”',
    description:
      'Grătar, sač (carne pe tavă încinsă) și salate pe o străduță cu caldarâm. Farfuria se umple o dată, dar din plin.',
    address: 'str. Caldarâmul Tăcut',
  },
  'studentat-i-gevekat': {
    name: 'Brutăria „Studentul și covrigul”',
    description:
      'Covrigi din zori și mese la care se învață înainte de examen. Reducere pentru nota doi nu se face, mângâiere se dă.',
    address: 'str. Ultimul Curs',
    tags: ['', 'covrigi'],
  },
  'vazglavnitsata-piramida': {
    name: 'Hotel „Perna piramidă”',
    description:
      'Trei perne pe pat, așezate ca niște piramide. Până dimineață, vântul și somnul le dau forma lor.',
    address: 'str. Nisipul Moale',
  },
  'pastarvata-s-ochila': {
    name: 'Birtul „Păstrăvul cu ochelari”',
    description:
      'Pește din râul rece, fasole la oală și pâine de secară. Meniul e scurt, fiindcă îl citește și păstrăvul.',
    address: 'str. Podul cu Mușchi',
    tags: ['', '', '', 'mâncăruri de post'],
  },
  'gluhiyat-potok': {
    name: 'Ceainăria „Pârâul surd”',
    cuisine: 'ceai și mekițe',
    description:
      'Ceai de munte, mekițe, adică gogoși, cu miere și bănci sub molizi. Vorbește încet, pârâul oricum n-aude.',
    address: 'str. Pârtia Blândă',
    tags: ['ceainărie', 'mekițe', 'miere', 'în aer liber'],
  },
  'elhata-koyato-harka': {
    name: 'Hotel „Bradul care sforăie”',
    description:
      'Camere calde în mijlocul pădurii, la o plimbare scurtă de poarta mănăstirii. Dacă auzi sforăit, vezi să nu fii chiar tu.',
    address: 'str. Conul cu Rășină',
    tags: ['', 'în pădure'],
  },
  'osmoto-ezero': {
    name: 'Ceainăria „Al optulea lac”',
    cuisine: 'ceai și supe',
    description:
      'Ciorbă caldă, ciocolată și ceai de cimbrișor pentru cei care coboară de la lacuri. Al optulea lac e în ceainic.',
    address: 'str. Pragul de Nori',
    tags: ['', 'supă', 'pentru drumeți'],
  },
  'nula-metra-nad-oblaka': {
    name: 'Hotel „Zero metri deasupra norului”',
    description:
      'Camere simple și o uscătorie pentru încălțările ude. Când norul coboară mai jos, hotelul își schimbă numele pentru o zi.',
    address: 'str. Pantoful Ud',
  },
  'vodopadat-v-chashata': {
    name: 'Birtul „Cascada din pahar”',
    description:
      'Păstrăv, airan și umbră după plimbarea lungă pe lângă apă. Se toarnă de sus, ca să aibă spumă.',
    address: 'str. Bulboana Verde',
  },
  'lyulyakat-i-zaharta': {
    name: 'Cafeneaua „Liliacul și zahărul”',
    description: 'Fursecuri de casă și limonadă într-o curte cu liliac. Zahărul e pe masă, mireasma, gratis.',
    address: 'str. Ușa Mov',
    tags: ['', 'limonadă', '', 'fursecuri'],
  },
  'konyat-veche-spi': {
    name: 'Hotel „Calul doarme deja”',
    description:
      'Camere în jurul unei curți vechi în care se aude numai cișmeaua. Parcare e pentru mașini, biciclete și un cal răbdător.',
    address: 'str. Calul Legat',
  },
  'dve-ochi-i-edna-salata': {
    name: 'Restaurantul „Doi ochi și o salată”',
    description:
      'Salate, dovlecei și friptură pe jar. Ochii vor mereu mai mult, de aceea porțiile au două mărimi.',
    address: 'str. Cerul Luminos',
    tags: ['', 'salate'],
  },
  'chelnikat-sveti': {
    name: 'Casa „Frontala luminează”',
    description:
      'O casă pentru oameni cărora le plac peșterile, dar dorm în paturi. Lanternele frontale se încarcă până la cină.',
    address: 'str. Frânghia Udă',
  },
  'slivata-vze-dumata': {
    name: 'Mehana „Pruna a luat cuvântul”',
    cuisine: 'din Troian',
    description:
      'Sač (carne pe tavă încinsă), brânză și prune în toate felurile. Pruna vorbește mult, de aceea se bea cu înghițituri mici.',
    address: 'str. Picătura Albastră',
  },
  'garneto-sviri-na-uho': {
    name: 'Ceainăria „Oala fluieră după ureche”',
    cuisine: 'ceai și prăjituri',
    description:
      'Ceai de ierburi în ceramică de Troian și gogoși cu dulceață de afine. Oala fluieră când fierbe apa.',
    address: 'str. Lutul Rotund',
    tags: ['', 'ceai de ierburi', 'ceramică'],
  },
  'balkanat-pod-yurgana': {
    name: 'Hotel „Balcanul de sub plapumă”',
    description:
      'Plăpumi groase, balcoane de lemn și un râu care povestește până târziu. Muntele începe de la ușa din spate.',
    address: 'str. Plapuma Aruncată',
  },
  'gabata-s-parashut': {
    name: 'Mehana „Ciuperca cu parașută”',
    description:
      'Ciuperci în unt, brânză la grătar și pâine din cuptor cu lemne. Ciuperca a aterizat aici și nu mai vrea să plece.',
    address: 'str. Aterizarea Lină',
    tags: ['', '', 'pâine la cuptor'],
  },
  'kambanata-ima-shal': {
    name: 'Casa „Clopotul are fular”',
    description:
      'O casă liniștită sub stânci, cu pături pentru terasă. Clopotul poartă fular, ca să nu trezească înainte de opt.',
    address: 'str. Fularul Împletit',
  },
  'yagodata-izpusna-avtobusa': {
    name: 'Restaurantul „Căpșuna a pierdut autobuzul”',
    description:
      'Friptură de porc, ciuperci și dulceață de căpșuni la sfârșit. Autobuzul a trecut, dar nimănui de la masă nu-i pare rău.',
    address: 'str. Lunea Viitoare',
  },
  'zapetayata-na-poeta': {
    name: 'Cafeneaua „Virgula poetului”',
    description:
      'O cafenea liniștită, cu un raft de cărți și tort cu castane. Versuri se citesc cu voce tare numai în schimbul celei de-a doua felii.',
    address: 'str. Pagina Albă',
    tags: ['', '', 'tort'],
  },
  'borat-s-pizhamata': {
    name: 'Hotel „Pinul în pijama”',
    description:
      'Un hotel la marginea orașului, unde începe drumul spre Kom. Pinul din fața ferestrei e îmbrăcat numai iarna.',
    address: 'str. Creanga Caldă',
    tags: ['', 'munte'],
  },
  'pazarat-doyde-na-kraka': {
    name: 'Restaurantul „Piața a venit pe picioarele ei”',
    description:
      'Meniul e după piața de dimineață: ce a cumpărat bucătarul, aceea se mănâncă. Până acum n-a cumpărat nimic plictisitor.',
    address: 'str. Coșul Plin',
    tags: ['', 'meniu de sezon'],
  },
  'chetkata-sahne': {
    name: 'Hotel „Pensula se usucă”',
    description:
      'Camere luminoase cu tablouri de pictori locali. Vopseaua de pe pereți e uscată de ani buni, s-a verificat.',
    address: 'str. Triunghiul Albastru',
  },
  'vilitsa-ot-zlato-nyama': {
    name: 'Restaurantul „Furculiță de aur nu e”',
    description:
      'Ouă de Panaghiuriște, salam lukanka și plăcintă cu brânză. Furculițele sunt obișnuite, aurul a rămas la muzeu.',
    address: 'str. Al Nouălea Vas',
    tags: ['', 'ouă de Panaghiuriște'],
  },
  'roza-v-kana': {
    name: 'Cofetăria „Trandafir în cană”',
    description:
      'Rahat cu trandafiri, bezele și limonadă. Cana e plină până la săgeata pe care a desenat-o cineva în glumă.',
    address: 'str. Sărutul Roz',
    tags: ['', 'rahat'],
  },
  'topat-malchi-do-devet': {
    name: 'Hotel „Tunul tace până la nouă”',
    description:
      'Un hotel liniștit în orașul tunurilor de cireș. Până la nouă tace toată lumea, apoi bubuie numai paharele.',
    address: 'str. Cireșul',
  },
  'stalbata-kam-izbata': {
    name: 'Mehana „Scara spre cramă”',
    description:
      'Praz, friptură și vin roșu, la zece trepte sub pământ. În jos se coboară repede, în sus, cu cântec.',
    address: 'str. Treapta a Zecea',
    tags: ['', 'pivniță'],
  },
  'kapka-po-kapka': {
    name: 'Hotel „Picătură cu picătură”',
    description:
      'Camerele sunt uscate, picături sunt numai în peșteră. Într-o noapte stalactita nu crește, dar oaspeții se odihnesc.',
    address: 'str. Calcarul Lent',
  },
  'lodkata-koyato-chaka': {
    name: 'Birtul „Barca care așteaptă”',
    description:
      'Pește, plăcintă rodopeană klin și patatnik (plăcintă cu cartofi) lângă apa liniștită a lacului. Barca e legată la chei și nu grăbește pe nimeni.',
    address: 'str. Cheiul cu Trestii',
    tags: ['', '', 'la apă'],
  },
  'magla-s-balkon': {
    name: 'Hotel „Ceață cu balcon”',
    description:
      'Camere printre pini, cu vedere spre lacul de baraj. Până la nouă dimineața, priveliștea e ceață, apoi apare și restul.',
    address: 'str. Golful Alb',
    tags: ['', 'la lacul de baraj'],
  },
  'rakat-varvi-napred': {
    name: 'Mehana „Racul merge înainte”',
    cuisine: 'din Șopluk',
    description:
      'Ciorbă de burtă, salată șopska și pește de apă rece. Racul de pe firmă e singurul care nu dă înapoi.',
    address: 'str. Pe Dos',
  },
  'skalata-razkazva': {
    name: 'Casa „Stânca povestește”',
    description:
      'Camere cu pereți de piatră, la câteva curbe de chei. Seara se aude râul, iar cine are imaginație aude și restul.',
    address: 'str. Pârâul Gălăgios',
  },
  'kaskata-i-susamat': {
    name: 'Restaurantul „Casca și susanul”',
    description:
      'Porții de miner, pâine caldă și măsuțe luminate cu lămpi de cască. Sub pământ nu se coboară, decât în pivniță.',
    address: 'str. Schimbul Doi',
    tags: ['', 'porții mari', 'pâine caldă'],
  },
  'nosht-bez-budilnik': {
    name: 'Hotel „Noapte fără deșteptător”',
    description:
      'Draperii groase și coridoare tăcute, ca într-o galerie bine întreținută. Ziua începe când hotărăști tu.',
    address: 'str. Lampa Stinsă',
  },
  'lozaryat-s-rogatata-kapa': {
    name: 'Restaurantul „Podgoreanul cu căciulă cu coarne”',
    description: 'Brânză la țiglă, ardei copți și vin din viile din jur. Căciula cade cum sosește desertul.',
    address: 'str. Strugurele Acru',
    tags: ['', 'vin'],
  },
  'pette-tihi-stai': {
    name: 'Hotel „Cele cinci camere tăcute”',
    description:
      'Cinci camere și niciuna în plus. Televizoarele au fost înlocuite cu rafturi de cărți, iar liftul, cu scări.',
    address: 'str. Fântâna Liniștită',
  },
  'kotkata-arhitekt': {
    name: 'Restaurantul „Pisica arhitect”',
    cuisine: 'din Tracia',
    description:
      'Vinete, miel și o terasă deasupra acoperișurilor vechi. Pisica a desenat planul și doarme pe el.',
    address: 'str. Cerdacul Înclinat',
    tags: ['', '', 'Orașul vechi'],
  },
  'aylyak-po-razpisanie': {
    name: 'Cafeneaua „Ailiak după orar”',
    description:
      'Cafea la nisip, limonadă de casă și nicio grabă: „ailiak” înseamnă chiar asta. Orarul e pe perete și nu are nicio oră.',
    address: 'str. După-amiaza Lungă',
  },
  'kriviyat-prozorets': {
    name: 'Hotel „Fereastra strâmbă”',
    description:
      'O casă din epoca Renașterii bulgare, cu tavane pictate. Fereastra e strâmbă din 1850 și de aceea numai ea arată orașul cum trebuie.',
    address: 'str. Tavanul Pestriț',
    tags: ['', 'casă din epoca Renașterii'],
  },
  'grozdat-se-kachi-na-tavana': {
    name: 'Crama „Strugurele s-a urcat în pod”',
    description:
      'Vin mavrud, brânză și capama (carne înăbușită cu varză murată) sub bolta de viță. Strugurele s-a urcat singur în pod, fiindcă de acolo se vede cine toarnă.',
    address: 'str. Boaba Neagră',
    tags: ['', 'mavrud', 'boltă de viță', 'capama'],
  },
  'asmata-e-budna': {
    name: 'Casa „Vița e trează”',
    description: 'O casă de piatră printre viile din Peruștița. Toți dorm, numai vița numără ciorchinii.',
    address: 'str. Cârcelul de Viță',
    tags: ['', 'vii'],
  },
  'marmaladeniyat-lav': {
    name: 'Birtul „Leul de marmeladă”',
    description:
      'Kebap de Karlovo, plăcintă cu brânză și gem de trandafiri. Leul e blând cât timp sunt felii de pâine.',
    address: 'str. Coama Roz',
  },
  'roza-s-mustatsi': {
    name: 'Cafeneaua „Trandafir cu mustață”',
    description:
      'Limonadă cu apă de trandafiri, înghețată și dulceață albă, la umbră. Mustața rămâne după cappuccino.',
    address: 'str. Spinul Rușinat',
  },
  'peralnyata-na-oblatsite': {
    name: 'Hotel „Spălătoria norilor”',
    description:
      'Cearșafuri curate, o terasă mare și Stara Planina în față. Norii se întind la uscat în fiecare miercuri.',
    address: 'str. Cleștele Alb',
    tags: ['', 'vedere spre munte'],
  },
  'dantela-po-kraya': {
    name: 'Mehana „Dantelă pe margine”',
    description:
      'Clătite cu marginea de dantelă, orez cu lapte și friptură pentru cei care coboară de pe vârful Botev.',
    address: 'str. Croșeta Albă',
  },
  'ranitsata-ostava-dolu': {
    name: 'Casa „Rucsacul rămâne jos”',
    description:
      'Ultimul pat comod înainte de marele urcuș și primul după el. Rucsacurile dorm în camera lor.',
    address: 'str. Vârful Ascuțit',
  },
  'leviyat-sandal': {
    name: 'Restaurantul „Sandaua stângă”',
    description:
      'Pește, măsline și salate verzi pe o stradă umbroasă. Sandaua dreaptă așteaptă în restaurantul vecin, care încă nu s-a deschis.',
    address: 'str. Plimbarea Lungă',
  },
  'vazduhat-e-bezplaten': {
    name: 'Hotel „Aerul e gratis”',
    description: 'Balcoane mari și liniște după ora zece. Tot restul are preț, dar e scris dinainte.',
    address: 'str. Respirația Adâncă',
    tags: ['', 'balcoane'],
  },
  'trima-na-kamak': {
    name: 'Birtul „Trei pe o piatră”',
    description:
      'Kebapcete, adică mititei bulgărești, ardei iute și umbră sub stânci. Al treilea scaun se găsește întotdeauna, al patrulea, uneori.',
    address: 'str. Scaunul Șubred',
  },
  'slaveyat-ima-rezervatsiya': {
    name: 'Hotel „Privighetoarea are rezervare”',
    description:
      'Un hotel lângă parc, în care privighetoarea cântă din mai. Camera cu vedere la concert se rezervă din timp.',
    address: 'str. Aria de Noapte',
    tags: ['', '', '', 'lângă parc'],
  },
  'kaldaram-i-polovina': {
    name: 'Mehana „Un caldarâm și jumătate”',
    description:
      'Mămăligă, ciorbă de miel și foc în vatră de la început de toamnă. Până la masă se merge pe caldarâm, înapoi, pe încă jumătate.',
    address: 'str. Pasul Strâmb',
  },
  'topliyat-chorap': {
    name: 'Cofetăria „Ciorapul cald”',
    description:
      'Cacao, prăjitură cu nuci și o sobă lângă care se usucă mănuși. Ciorapul de încălzit se dă cu garanție.',
    address: 'str. Andreaua',
    tags: ['', 'cacao'],
  },
  'porta-s-harakter': {
    name: 'Pensiunea „Poartă cu caracter”',
    description:
      'O casă albastră cu tavan sculptat și o poartă care se deschide numai pentru oameni politicoși. Curtea e plină de mere.',
    address: 'str. Încăpățânare și Zăvor',
    tags: ['', '', '', 'stil tradițional'],
  },
  'rozata-preskochi-do-kuhnyata': {
    name: 'Birtul „Trandafirul a dat o fugă la bucătărie”',
    description:
      'Sarmale, iaurt și dulceață de trandafiri la sfârșit. Trandafirul dă o fugă la bucătărie în fiecare dimineață, cât e rouă.',
    address: 'str. Treapta Roz',
    tags: ['', 'sarmale', 'dulceață de trandafiri'],
  },
  'potokat-prepisva': {
    name: 'Casa „Pârâul copiază”',
    description: 'Două râuri, o curte și camere cu obloane de lemn. Pârâul repetă tot ce spune muntele.',
    address: 'str. Ecoul Dublu',
  },
  'legionat-spira-tuk': {
    name: 'Mehana „Legiunea oprește aici”',
    description:
      'Grătar și fasole pentru oamenii care trec prin trecătoare de două mii de ani încoace. Armata plătește o singură notă.',
    address: 'str. Poarta Largă',
  },
  'mech-na-zakachalkata': {
    name: 'Hotel „Sabie în cuier”',
    description: 'Camere liniștite între munte și câmpie. Săbiile se lasă în cuier, umbrelele, în suport.',
    address: 'str. Traista Romană',
  },
  'kachamakat-pee': {
    name: 'Mehana „Mămăliga cântă”',
    description:
      'Patatnik (plăcintă cu cartofi), fasole de Smilian și o mămăligă care se amestecă pe cântec. Cu cât e cântecul mai lung, cu atât iese mai fină.',
    address: 'str. Glasul Înalt',
  },
  'zvezdite-sa-s-med': {
    name: 'Ceainăria „Stelele sunt cu miere”',
    description:
      'Ceai de Mursala, plăcinta rodopeană klin și o fereastră spre cer. Când e înnorat, stelele se servesc pe farfurioară.',
    address: 'str. Calea Lactee',
    tags: ['', 'ceai de Mursala', 'klin'],
  },
  'halishteto-komandva': {
    name: 'Hotel „Pătura mițoasă comandă”',
    description:
      'Pături mițoase din Rodopi, pereți de lemn și un pin la fereastră. Cine intră sub pătură iese numai pentru micul dejun.',
    address: 'str. Lâna Albă',
  },
  'butat-pomni-vsichko': {
    name: 'Mehana „Jambonul ține minte tot”',
    description:
      'Jambon de Elena, sugiuc și vin într-o pivniță rece. Jambonul se maturează luni de zile, de aceea știe cine cât a luat.',
    address: 'str. Pivnița Adâncă',
    tags: ['', 'delicatese locale'],
  },
  'zvanetsat-beshe-vchera': {
    name: 'Casa „Clopoțelul a fost ieri”',
    description: 'Camere cu bănci de școală în loc de noptiere. Teme nu se dau, iar micul dejun e recreație.',
    address: 'str. Creta Albă',
  },
  'kapakat-podskochi': {
    name: 'Birtul „Capacul a sărit”',
    cuisine: 'din Pirin',
    description:
      'Capama (carne înăbușită cu varză murată), fasole și pâine muiată în sos până la ultima firimitură. Capacul sare când e gata.',
    address: 'str. Capacul Greu',
  },
  'plocha-i-puh': {
    name: 'Casa „Ardezie și puf”',
    description:
      'Ardezie sus, puf jos și liniște la mijloc. Până la platan ajungi pe jos, până la odihnă, și mai repede.',
    address: 'str. Acoperișul Cenușiu',
    tags: ['', 'casă de piatră'],
  },
  'samarat-se-kani-na-horo': {
    name: 'Mehana „Samarul se poftește la horă”',
    description:
      'Miel la proțap, cafea la nisip ca la Zlatograd și un caldarâm despre care tocurile au o părere.',
    address: 'str. Potcoava Iute',
    tags: ['', 'miel la proțap', 'caldarâm'],
  },
  'pyasakat-e-za-kafeto': {
    name: 'Casa „Nisipul e pentru cafea”',
    description:
      'Lăzi vechi, pereți albi și ferestre spre ulița meșteșugarilor. Dimineața, cafeaua se fierbe încet, dinadins.',
    address: 'str. Nisipul Cald',
    tags: ['', 'meșteșuguri'],
  },
  'orfey-se-obarna-za-desert': {
    name: 'Mehana „Orfeu s-a întors după desert”',
    description:
      'Păstrăv, mămăligă și dulceață de afine înainte sau după peșteri. Aici e voie să te întorci.',
    address: 'str. O Treaptă Înapoi',
  },
  'na-prasti-kray-dyavola': {
    name: 'Casa „În vârful picioarelor pe lângă diavol”',
    description:
      'Camere calde lângă șoseaua îngustă prin chei. Diavolul trece în vârful picioarelor, fiindcă nu-l place câinele.',
    address: 'str. Curba Strâmtă',
  },
  'gayda-na-dieta': {
    name: 'Mehana „Cimpoi la dietă”',
    description:
      'Fasole de Smilian, clătite groase de Rodopi și kaba gaida, cimpoiul cu glas adânc, sâmbătă seara. La dietă e numai cimpoiul.',
    address: 'str. Cocoașa de Piatră',
    tags: ['', 'bucătărie din Rodopi', 'cimpoi'],
  },
  'chan-pod-vazglavnitsata': {
    name: 'Pensiunea „Talangă sub pernă”',
    description:
      'O casă veche cu odaie de oaspeți și pături de lână. Talanga sună o singură dată, exact când e gata micul dejun.',
    address: 'str. Pătura de Lână',
  },
  'konnikat-e-na-obyad': {
    name: 'Mehana „Călărețul e la masă”',
    description:
      'Miel, clătite groase și umbră la poalele stâncilor. De aceea, uneori, sus pare că nu se mișcă nimeni.',
    address: 'str. Copita de Piatră',
    tags: ['', 'clătite groase de casă'],
  },
  'lavat-spi-otdolu': {
    name: 'Hotel „Leul doarme dedesubt”',
    description:
      'Paturi drepte într-o câmpie dreaptă. Până la Madara și la Pliska ajungi repede, iar până la micul dejun, și mai repede.',
    address: 'str. Coama Tăcută',
  },
  'zlatnata-troha': {
    name: 'Restaurantul „Firimitura de aur”',
    description:
      'Friptură, mâncare de legume uscate și o turtă din care nu rămâne nimic. Firimitura înrămată de pe perete e din prima zi.',
    address: 'str. Turta Caldă',
  },
  'bukvata-polegna': {
    name: 'Casa „Litera s-a întins puțin”',
    description:
      'Camerele se numesc Az, Buki și Vedi, ca primele litere slave. În ultima dorm cei care au citit până târziu.',
    address: 'str. Alfabetul Moale',
  },
  'devetstotnoto-stapalo': {
    name: 'Birtul „A nouă suta treaptă”',
    description:
      'Ciorbă de fasole, lapte de bivoliță și o odihnă meritată după urcuș. Treptele nu se trec pe notă.',
    address: 'str. Pâinea Caldă',
    tags: ['', '', 'lapte de bivoliță', 'pentru grupuri organizate'],
  },
  'vyatar-po-pizhama': {
    name: 'Hotel „Vânt în pijama”',
    description:
      'Camere îngrijite aproape de trecătoare. Vântul trece noaptea să vadă dacă sunt închise toate ferestrele.',
    address: 'str. Girueta care Scârțâie',
  },
  'pastarva-na-kolelo': {
    name: 'Birtul „Păstrăv pe bicicletă”',
    description:
      'Miel la proțap, păstrăv și dulceață de cireșe albe, în drum spre mănăstire. Bicicleta e legată, păstrăvul, nu.',
    address: 'str. Castana Dulce',
  },
  'kambanata-shepne': {
    name: 'Hotel „Clopotul șoptește”',
    description:
      'Camere liniștite deasupra râului. Clopotul de dimineață abia se aude, cât să te întorci pe partea cealaltă.',
    address: 'str. Pleoapa Tăcută',
  },
  'shnitselat-v-opera': {
    name: 'Restaurantul „Șnițelul la operă”',
    description:
      'Șnițel, tort și fețe de masă albe pentru un oraș care a văzut vapoare de la Viena. Aplauzele sunt pentru bucătar.',
    address: 'str. Balconul de Aur',
    tags: ['', 'bucătărie europeană'],
  },
  'kafe-na-skalata': {
    name: 'Cafeneaua „Cafea pe stâncă”',
    description:
      'Cafea proaspătă și prăjitură cu mere, în drum spre mănăstirile rupestre. Scaunele sunt moi, de piatră e numai numele.',
    address: 'str. Chilia Înaltă',
    tags: ['', 'prăjitură'],
  },
  'chaykata-ot-viena': {
    name: 'Hotel „Pescărușul de la Viena”',
    description:
      'Tavane înalte, camere liniștite și cinci minute de plimbare până la fluviu. Pescărușul vorbește nemțește, dar înțelege și graiul din Ruse.',
    address: 'str. Vaporul Alb',
  },
  'tikvata-s-tsilindar': {
    name: 'Restaurantul „Dovleacul cu joben”',
    description:
      'Plăcintă cu dovleac, friptură și ardei umpluți cu brânză. În octombrie, dovleacul își scoate jobenul și se face supă.',
    address: 'str. Urechea Galbenă',
    tags: ['', 'plăcintă cu dovleac'],
  },
  'edin-san-nazaem': {
    name: 'Hotel „Un somn cu împrumut”',
    description:
      'Camere îngrijite pe o stradă liniștită. Somnul se dă înapoi dimineața, călcat și fără dobândă.',
    address: 'str. Împrumutul Bun',
  },
  'dyado-chaka-na-portata': {
    name: 'Birtul „Bunicul așteaptă la poartă”',
    description:
      'Mămăligă cu brânză, murături și povești care încep de la primul pahar. Sfârșitul lor depinde de oaspeți.',
    address: 'str. Părul Strâmb',
    tags: ['', '', 'murături'],
  },
  'plevnikat-v-otpuska': {
    name: 'Casa „Șura în concediu”',
    description:
      'Odinioară aici dormea fânul, azi dorm oaspeții. Încă miroase a vară, iar stelele sunt atâtea câte în povestiri.',
    address: 'str. Ogorul cu Stele',
  },
  'vyatarat-vze-porachkata': {
    name: 'Mehana „Vântul a luat comanda”',
    description:
      'Friptură, piersici și vin sub Sinite Kamăni, Pietrele Albastre. Vântul ia comanda și uneori o încurcă cu a altuia.',
    address: 'str. Pălăria Luată de Vânt',
  },
  'siniyat-kamak-harka': {
    name: 'Hotel „Piatra albastră sforăie”',
    description:
      'Ferestre spre Balcan și obloane groase pentru nopțile cu vânt. Dacă auzi sforăit, piatra e de vină.',
    address: 'str. Colțul Albastru',
  },
  'kotelat-pod-varha': {
    name: 'Mehana „Ceaunul de sub vârf”',
    description:
      'Supă de ciuperci, mămăligă și un ceai care încălzește și urechile. Porțiile sunt socotite pentru oameni coborâți pe jos.',
    address: 'str. Șiretul Ud',
  },
  'snezhinka-nomer-sedem': {
    name: 'Hotel „Fulgul numărul șapte”',
    description:
      'Pini la fereastră, uscătorie pentru încălțări și mic dejun de la șapte. Ceilalți șase fulgi sunt încă sus.',
    address: 'str. Telefericul Tăcut',
  },
  'tretiyat-zavoy': {
    name: 'Mehana „A treia curbă”',
    description:
      'Grătar, fasole și taburete lângă sobă. La primele două curbe, oamenii încă mai cred că nu le e foame.',
    address: 'str. A Treia Curbă',
  },
  'sanyat-e-na-vtoriya-etazh': {
    name: 'Hotel „Somnul e la etajul doi”',
    description:
      'La primul sunt recepția și micul dejun, la al doilea, liniștea. Lift nu e, dar scările au numai paisprezece trepte.',
    address: 'str. Treapta a Paisprezecea',
  },
  'leshoyadat-na-dieta': {
    name: 'Birtul „Vulturul la dietă”',
    description:
      'Roșii din grădină, fasole și cartofi prăjiți. Vulturul de pe firmă comandă numai salată și se uită trist.',
  },
  'binokalat-zaspa': {
    name: 'Casa „Binoclul a adormit”',
    description:
      'O terasă spre râu, pe care se numără păsări până la ultimul ceai. Binoclurile se dau cu împrumut, răbdarea, la fel.',
    address: 'str. Pana Tăcută',
    tags: ['', 'observarea păsărilor'],
  },
  'manerkata-e-palna': {
    name: 'Birtul „Bidonul e plin”',
    description:
      'Supă, grătar și umbră pentru toți cei care merg spre graniță sau vin de la ea. Se bea apă, iar șoferului i se toarnă dublă.',
    address: 'str. Marșul Lung',
  },
  'otboy-v-deset': {
    name: 'Hotel „Stingerea la zece”',
    description: 'Camere curate lângă drumul spre Sofia. Deșteptarea se sună numai pentru cei care au avion.',
    address: 'str. Cearșaful Călcat',
  },
  'sramezhliviyat-fontan': {
    name: 'Restaurantul „Fântâna rușinoasă”',
    description:
      'Porc cu praz, cartofi copți și mese lângă piață. Fântâna stropește numai când nu se uită nimeni.',
    address: 'str. Șervețelul Uscat',
  },
  'yazovirat-se-oglezhda': {
    name: 'Hotel „Lacul se privește în oglindă”',
    description:
      'Camere luminoase nu departe de apă. Dimineața, muntele se vede de două ori, iar micul dejun, o dată.',
    address: 'str. Apa Netedă',
  },
  'chaynikat-nad-stolitsata': {
    name: 'Bistroul „Ceainicul de deasupra capitalei”',
    description:
      'Ciorbă de fasole, clătite și ferestre din care Sofia pare foarte liniștită. Sania de lângă ușă e de podoabă.',
    address: 'str. Stația de Sus',
    tags: ['bistrou'],
  },
  'katerichkata-kasier': {
    name: 'Ceainăria „Veverița casieră”',
    description: 'Ceai de munte, miere și nuci. Restul se dă uneori în alune și încă nu s-a plâns nimeni.',
    address: 'str. Aluna Ascunsă',
    tags: ['', '', 'lângă pădure'],
  },
  'spalen-chuval-luks': {
    name: 'Hotel „Sac de dormit lux”',
    description:
      'Camere calde la poalele muntelui, cu loc pentru încălțări, schiuri și povești. Sacii sunt în muzeul de pe hol.',
    address: 'str. Căciula de Lână',
  },
  'gaskata-s-chadar': {
    name: 'Birtul „Gâsca cu umbrelă”',
    description: 'Supă, pui cu orez și pâine de casă. Gâsca poartă umbrelă, fiindcă nu crede în prognoză.',
    address: 'str. Balta Uscată',
  },
  'kaparo-za-san': {
    name: 'Hotel „Arvună pentru somn”',
    description: 'Simplu și curat, la câțiva pași de muzeu. Arvuna se dă înapoi în bună dispoziție.',
    address: 'str. Moneda Tăcută',
  },
  'banitsata-profesor': {
    name: 'Restaurantul „Plăcinta profesor”',
    description:
      'Douăsprezece feluri de baniță, plăcinta cu brânză, și bucătărie bulgărească modernă. Examen nu e, dar cei mai mulți oaspeți se prezintă din nou.',
    address: 'str. Coaja Crocantă',
  },
  'tramvay-nomer-nikoy': {
    name: 'Cafeneaua „Tramvaiul numărul Nimeni”',
    description:
      'Cafea pe o banchetă adevărată de tramvai, care nu duce nicăieri. Următoarea stație e cheesecake-ul.',
    address: 'str. Șina Curbată',
  },
  'lavat-v-asansyora': {
    name: 'Hotel „Leul din lift”',
    description:
      'Un hotel de oraș comod, la o plimbare de catedrala cea mare. Leul e de alamă și apasă numai pe etajul patru.',
    address: 'str. Coama de Alamă',
  },
  'ribata-kima': {
    name: 'Pescăria „Peștele dă din cap”',
    description:
      'Crap și păstrăv lângă lacul de baraj. Peștele dă din cap la toate propunerile de cină, în afară de una.',
    address: 'str. Apa Scăzută',
  },
  'prilivat-nyama-klyuch': {
    name: 'Casa „Fluxul n-are cheie”',
    description: 'Camere lângă lacul de baraj, din care se vede cum vine și pleacă apa. Cheia e sub ghiveci.',
    address: 'str. Pragul Ud',
  },
  'mostat-se-chudi': {
    name: 'Birtul „Podul se miră”',
    description:
      'Fasole, plăcinta rodopeană klin și airan într-o poiană din pădure. Podul se miră unde se duce atâta brânză.',
    address: 'str. Sprânceana de Piatră',
  },
  'kamakat-e-mek': {
    name: 'Casa „Piatra e moale”',
    description:
      'O casă pentru oameni care caută ziua pietre străvechi și noaptea paturi moi. Piatra din pernă e de puf.',
    address: 'str. Stânca Moale',
  },
  'liliyata-yade-riba': {
    name: 'Restaurantul „Nufărul mănâncă pește”',
    description:
      'Pește, midii și mese la umbră, între râu și mare. Nufărul plutește în salată și e din ridichi.',
    address: 'str. Barca Verde',
  },
  'kamak-za-slantseto': {
    name: 'Hotel „Piatră pentru soare”',
    description:
      'Camere spațioase aproape de dune. Soarele intră exact la o anumită oră, cum l-au potrivit încă tracii.',
    address: 'str. Duna Caldă',
  },
  'lipata-darzhi-rechi': {
    name: 'Restaurantul „Teiul ține discursuri”',
    description:
      'Friptură, salate și vin sub tei. Discursurile sunt lungi numai în iunie, când teiul înflorește.',
    address: 'str. Unghiul Drept',
    tags: ['', 'tei'],
  },
  'lipsva-edno-parche': {
    name: 'Hotel „Lipsește o piesă”',
    description:
      'Un hotel cu un puzzle în hol, din care lipsește întotdeauna o piesă. Cine o găsește ia micul dejun de două ori.',
    address: 'str. Piatra Precisă',
  },
  'kilimat-ne-leti': {
    name: 'Mehana „Covorul nu zboară”',
    description:
      'Miel la proțap, plăcintă cu brânză și mese sub covoare pestrițe. Covorul rămâne pe perete, în ciuda multelor rugăminți.',
    address: 'str. Nodul Roșu',
  },
  'hilyada-i-edin-vazel': {
    name: 'Casa „O mie și unu de noduri”',
    description:
      'Camere cu chilimuri țesute de mână și o gazdă care o să-ți arate primul nod. Celelalte o mie sunt temă pentru acasă.',
    address: 'str. Firul Lung',
    tags: ['', 'chilimuri'],
  },
  'supata-puska-para': {
    name: 'Restaurantul „Supa scoate aburi”',
    description:
      'Supe, ciuperci și miel la proțap pentru oamenii care ies flămânzi din apa minerală. Aburii sunt din cazan.',
    address: 'str. Lacul Cald',
  },
  'mokra-kniga': {
    name: 'Hotel „Carte udă”',
    description:
      'Piscină cu apă minerală, pădure de pini și o bibliotecă cu cărți care suportă stropii. Sfârșitul e mereu puțin șters.',
    address: 'str. Izvor și Șezlong',
    tags: ['', '', 'piscină cu apă minerală'],
  },
  'rozata-na-zakuska': {
    name: 'Cofetăria „Trandafirul la micul dejun”',
    description:
      'Dulceață de trandafiri, rahat și cornuri calde. În mai, toată strada miroase de parcă a vărsat cineva un parfum.',
    address: 'str. Floarea cu Rouă',
    tags: ['', 'dulceață din petale', 'cornuri'],
  },
  'kolesnitsata-na-smetka': {
    name: 'Birtul „Carul de luptă pe notă”',
    description:
      'Ghiveci, grătar și o grădină răcoroasă sub platani. Carul de luptă e parcat în față și nu încurcă pe nimeni.',
    address: 'str. Doi Cai',
  },
  'trakietsat-po-chehli': {
    name: 'Hotel „Tracul în papuci”',
    description:
      'Un hotel liniștit lângă parcul cu tumulul tracic. Aur e numai în gălbenușul de la micul dejun.',
    address: 'str. Aurul Moale',
  },
  'trapezata-skartsa': {
    name: 'Birtul „Trapeza scârțâie”',
    description:
      'Mâncăruri de post și de dulce pe o masă lungă de lemn. Scârțâie numai când cineva nu spune că mai vrea.',
    address: 'str. Lemnul Uscat',
    tags: ['', '', '', 'pâine de casă'],
  },
  'vlakat-minava-nasan': {
    name: 'Casa „Trenul trece prin vis”',
    description:
      'Câteva camere lângă calea ferată prin defileu. Trenurile sunt rare și se numără în loc de oi.',
    address: 'str. Gara Târzie',
  },
  'ovcharyat-rimuva': {
    name: 'Mehana „Ciobanul face rime”',
    description:
      'Clătite groase, capama (carne înăbușită cu varză murată) și cântece lângă vatră. Cine găsește o rimă la „oaie” primește iaurt.',
    address: 'str. Streașina de Lemn',
    tags: ['', '', 'vatră'],
  },
  'kepentsite-shepnat': {
    name: 'Casa „Obloanele șoptesc”',
    description:
      'O casă de lemn cu o curte uriașă și mindere la fereastră. Seara, obloanele își povestesc cine a trecut.',
    address: 'str. Lemnul care Șoptește',
  },
};
