/*
 * Supplies the Romanian wording for a set of voices, mostly figures from Bulgarian history and
 * literature, as one constant object keyed by voice id. Each entry pairs a short `bio` with a list
 * of four `facts`, and all but `vazov` add a `quote`, so code that shows an entry has to cope with
 * a missing quote. Nothing is computed here: a caller picks an entry by its key and reads finished
 * strings. The import is type-only and is erased on compilation, so it checks the shape of the
 * entries without loading the language module at run time.
 */
import type { VoiceTexts } from '../language';

/**
 * Keys are plain ids and stay untranslated; only the values are Romanian, so `kaloyan` leads to a
 * bio that spells the name Caloian. Because the key type is `string`, the compiler reports neither
 * a missing voice nor a misspelled id: `texts['kaloian']` type-checks yet yields undefined. Ids
 * with a hyphen need quotes here and bracket access, as in `texts['asen-petar']`, since a dot
 * would turn the hyphen into a minus. `Readonly` stops typed code from replacing an entry, but it
 * is shallow and does not freeze the object at run time. A straight apostrophe inside these
 * single-quoted strings must be escaped, while „ and ” need nothing.
 */
export const texts: Readonly<Record<string, VoiceTexts>> = {
  orpheus: {
    bio: 'Orfeu e cântărețul legendar al Traciei antice; se spune că îmblânzea fiarele cu lira și că a coborât viu pe tărâmul celălalt.',
    facts: [
      'Cu cântecul lui oprește râurile și liniștește fiarele sălbatice.',
      'Navighează cu argonauții după lâna de aur și acoperă glasul sirenelor.',
      'Coboară în împărăția lui Hades ca s-o aducă înapoi pe iubita lui, Euridice, dar se întoarce prea devreme.',
      'Lira lui strălucește pe cer ca o constelație, iar steaua ei cea mai vie e Vega.',
    ],
    quote: 'Cântă încet și muntele îți va răspunde.',
  },
  asparuh: {
    bio: 'Hanul Asparuh e conducătorul care, în 681, a așezat statul bulgar la Dunăre.',
    facts: [
      'E fiul hanului Kubrat, stăpânul Bulgariei Mari Vechi.',
      'În 680 învinge armata împăratului Constantin al IV-lea la Onglos.',
      'În 681, Bizanțul face pace cu el și recunoaște Bulgaria.',
      'Se aliază cu triburile slave, care păzesc trecătorile Balcanilor.',
    ],
    quote: 'Cine păzește trecătorile își păzește și vatra.',
  },
  krum: {
    bio: 'Hanul Krum a condus Bulgaria la începutul secolului al IX-lea, i-a dublat pământurile și, după tradiție, a dat primele legi la fel pentru toți.',
    facts: [
      'În 809 cucerește Serdica, Sofia de azi.',
      'La 26 iulie 811 îl învinge pe împăratul Nichifor I în trecătoarea Vărbița.',
      'Tradiția pune pe seama lui legi împotriva furtului, a minciunii și a beției.',
      'În vremea lui, Bulgaria se învecinează cu imperiul lui Carol cel Mare.',
    ],
    quote: 'Legea e una și pentru boier, și pentru cioban.',
  },
  simeon: {
    bio: 'Țarul Simeon cel Mare a domnit între 893 și 927, vremea numită Epoca de aur a literelor bulgare.',
    facts: [
      'Învață la Constantinopol și citește cărțile grecești în original.',
      'Mută capitala la Preslav și ridică acolo Biserica de Aur.',
      'La 20 august 917 învinge armata bizantină lângă râul Aheloi.',
      'Strânge în jurul lui cărturari precum Ioan Exarhul și Cernorizeț Hrabăr.',
    ],
    quote: 'Albina adună miere din multe flori, iar înțeleptul, înțelepciune din multe cărți.',
  },
  samuil: {
    bio: 'Aproape patru decenii, țarul Samuil a apărat Primul Țarat Bulgar de împăratul Vasile al II-lea.',
    facts: [
      'E cel mai mic dintre cei patru fii ai comitului Nikola.',
      'În 986 îl învinge pe Vasile al II-lea în trecătoarea Poarta lui Traian.',
      'După bătălia de la Kliuci, din 1014, împăratul îi orbește ostașii prizonieri.',
      'În 993 lasă o inscripție în piatră în amintirea părinților și a fratelui său.',
    ],
    quote: 'Eu, Samuil, robul lui Dumnezeu, pun această amintire tatălui, mamei și fratelui meu.',
  },
  'asen-petar': {
    bio: 'Frații Asan și Petru au pornit în 1185, la Tărnovo, răscoala care i-a redat Bulgariei țaratul.',
    facts: [
      'Vestesc răscoala la sfințirea bisericii Sfântul Dimitrie din Tărnovo.',
      'În 1190 zdrobesc armata împăratului Isaac al II-lea Anghelos într-o trecătoare din Balcani.',
      'Fac din Tărnovo capitala celui de-al Doilea Țarat Bulgar.',
      'Lupta lor o continuă fratele cel mic, Ioniță Caloian.',
    ],
    quote: 'Sfântul Dimitrie a venit la noi ca să nu fim singuri.',
  },
  kaloyan: {
    bio: 'Țarul Ioniță Caloian a domnit între 1197 și 1207, a recâștigat Varna și l-a luat prizonier pe împăratul latin Balduin.',
    facts: [
      'E cel mai mic frate al lui Asan și Petru; în tinerețe e ostatic la Constantinopol și fuge de acolo.',
      'În 1204, un trimis al papei îl încoronează la Tărnovo.',
      'La 14 aprilie 1205 îi învinge lângă Adrianopol pe cavalerii Cruciadei a Patra.',
      'Își spune Ucigătorul de romei, ca răspuns lui Vasile, Ucigătorul de bulgari.',
    ],
    quote:
      'Eu mi-am luat înapoi pământul strămoșilor, iar voi ați luat un oraș care n-a fost niciodată al vostru.',
  },
  'ivan-asen': {
    bio: 'Țarul Ioan Asan al II-lea a domnit între 1218 și 1241 și a făcut din Bulgaria cel mai puternic stat din Balcani.',
    facts: [
      'La 9 martie 1230 îl învinge pe Teodor Comnen la Klokotnița.',
      'După bătălie îi lasă pe ostașii prizonieri să plece acasă.',
      'În 1235 reînființează Patriarhia Bulgară.',
      'Bate primele monede bulgare de aur.',
    ],
    quote: 'Eu, Ioan Asan, am ridicat din temelii această preacinstită biserică.',
  },
  'ivan-shishman': {
    bio: 'Țarul Ivan Șișman a domnit la Tărnovo între 1371 și 1395 și a fost ultimul stăpân al Țaratului de Tărnovo.',
    facts: [
      'E fiul țarului Ivan Alexandru și al țarinei Sara-Teodora.',
      'În 1393, pe când el e la Nikopol, Tărnovo cade după trei luni de asediu.',
      'Dăruiește Mănăstirii Rila un hrisov care se păstrează și azi.',
      'În cântecele populare, oastea lui pornește în zori spre câmpia Sofiei.',
    ],
    quote: 'Cetatea a căzut, dar numele ei a rămas în cântece.',
  },
  paisiy: {
    bio: 'Paisie de Hilendar e călugărul care a încheiat în 1762 Istoria slavo-bulgară și a trezit mândria unui popor supus.',
    facts: [
      'S-a născut în 1722, în eparhia Samokov.',
      'Adună mărturii timp de doi ani și ajunge până la Sremski Karlovci.',
      'Își încheie cartea la Mănăstirea Zograf, pe Sfântul Munte.',
      'Prima copie cunoscută o face Sofronie de Vrața, la Kotel, în 1765.',
    ],
    quote: 'O, nesocotitule! De ce ți-e rușine să-ți zici bulgar?',
  },
  rakovski: {
    bio: 'Gheorghi Rakovski, născut la Kotel, e revoluționarul, scriitorul și ziaristul care a dat primul luptei un plan, legi și o uniformă.',
    facts: [
      'În 1862 formează la Belgrad Prima Legiune Bulgară.',
      'Publică ziarele Jurnalul bulgar și Lebăda Dunării.',
      'Scrie poemul Călătorul pădurii, unul dintre primele despre haiduci.',
      'Alcătuiește reguli pentru cete, ca lupta să fie comună și cu rânduială.',
    ],
    quote: 'Libertatea cere un plan, un steag și încălțări bune.',
  },
  levski: {
    bio: 'Vasil Levski, născut la Karlovo în 1837, a creat comitetele secrete prin care bulgarii și-au pregătit singuri libertatea.',
    facts: [
      'Construiește Organizația Revoluționară Internă, cu comitete în zeci de orașe și sate.',
      'Visează la o „republică curată și sfântă”, în care toate popoarele sunt egale în fața legii.',
      'Notează într-un carnețel fiecare bănuț cheltuit din banii poporului.',
      'A fost spânzurat lângă Sofia la 18 februarie 1873, fără să-și trădeze tovarășii.',
    ],
    quote: 'Dacă înving, înving pentru un popor întreg; dacă pierd, mă pierd doar pe mine.',
  },
  botev: {
    bio: 'Hristo Botev, născut la Kalofer în 1848, e poetul și conducătorul care a trecut Dunărea cu vreo două sute de oameni în mai 1876.',
    facts: [
      'Scrie doar vreo douăzeci de poezii, dar fiecare e ținută minte.',
      'Publică ziarele Cuvântul emigranților bulgari, Deșteptătorul și Steagul.',
      'La 29 mai 1876 ocupă vaporul austriac Radetzky și debarcă la Kozlodui.',
      'Cade în ultima luptă a cetei sale, în munții de lângă Vrața.',
    ],
    quote: 'Cel ce cade-n luptă pentru libertate, acela nu moare.',
  },
  vazov: {
    bio: 'Ivan Vazov, născut la Sopot în 1850, e autorul romanului Sub jug și patriarhul literaturii bulgare.',
    facts: [
      'Romanul lui, Sub jug, e tradus în zeci de limbi.',
      'În Epopeea uitaților îi readuce la viață pe Levski, pe Paisie și pe voluntarii de la Șipka.',
      'Străbate țara pe jos și descrie Rila, Rodopii și Balcanii.',
      'Între 1897 și 1899 e ministrul Instrucțiunii Publice.',
    ],
  },
  stambolov: {
    bio: 'Stefan Stambolov, născut la Tărnovo în 1854, a fost revoluționar, poet și un prim-ministru care a condus cu mână fermă tânărul stat.',
    facts: [
      'La treizeci de ani e deja președintele Adunării Naționale.',
      'În 1886 conduce rezistența împotriva loviturii de stat și îl readuce pe principele Alexandru de Battenberg.',
      'E prim-ministru între 1887 și 1894.',
      'În vremea lui, în 1892, se deschide la Plovdiv prima expoziție bulgară.',
    ],
    quote: 'Noi nu vrem avere, noi nu vrem bani, ci vrem libertate și drepturi de oameni!',
  },
  kableshkov: {
    bio: 'Todor Kableșkov, născut la Koprivștița în 1851, a proclamat Răscoala din Aprilie și a scris Scrisoarea însângerată.',
    facts: [
      'La 20 aprilie 1876, după calendarul vechi, îi conduce pe răsculații din Koprivștița.',
      'Sub scrisoarea către Panaghiuriște face o cruce cu sânge.',
      'Învață la Constantinopol și vorbește franceza și turca.',
      'E șef de gară la Belovo și își folosește slujba pentru comitet.',
    ],
    quote: 'Dacă voi, fraților, ați fost patrioți adevărați și apostoli ai libertății, urmați-ne pilda!',
  },
  rayna: {
    bio: 'Raina Popgheorghieva, numită Kneaghina, Prințesa, e învățătoarea din Panaghiuriște care a cusut și a purtat steagul Răscoalei din Aprilie.',
    facts: [
      'Coase steagul la douăzeci de ani, în mai puțin de o lună.',
      'Pe pânza verde brodează un leu de aur și cuvintele „Libertate sau moarte”.',
      'După răscoală îndură închisoarea și tortura, dar nu se leapădă de cauză.',
      'Învață la Moscova și apoi lucrează ca moașă la Sofia.',
    ],
    quote: 'Steagul era greu, dar eu l-am ținut sus.',
  },
  kliment: {
    bio: 'Sfântul Clement din Ohrid, ucenic al lui Chiril și Metodiu, a întemeiat la sfârșitul secolului al IX-lea o școală vestită în sud-vestul ținuturilor bulgare.',
    facts: [
      'În șapte ani învață vreo trei mii cinci sute de ucenici.',
      'În 893 devine primul episcop din Bulgaria care slujește în limba slavă.',
      'Scrie predici și cuvinte de laudă pe care le înțelege și omul simplu.',
      'Întemeiază la Ohrid o mănăstire, unde e înmormântat.',
    ],
    quote: 'Învață literele, copile, și nu vei fi niciodată singur.',
  },
  neofit: {
    bio: 'Neofit Rilski, călugăr și învățător, a condus prima școală bulgară modernă, la Gabrovo, și a scris prima gramatică bulgară.',
    facts: [
      'În ianuarie 1835 devine primul învățător al noii școli din Gabrovo.',
      'În același an publică Gramatica bulgară.',
      'Traduce Noul Testament în bulgara vorbită.',
      'Face primul glob școlar cu nume bulgărești.',
    ],
    quote: 'Stai lângă mine. Azi învățăm să citim.',
  },
  konstantinov: {
    bio: 'Aleko Konstantinov, născut la Sviștov în 1863, e autorul lui Bai Ganio și omul de la care a pornit drumeția organizată în Bulgaria.',
    facts: [
      'La 27 august 1895 duce vreo trei sute de oameni pe Cerni Vrăh.',
      'Merge la expoziția din Chicago și descrie drumul în La Chicago și înapoi.',
      'Cu Bai Ganio îi face pe bulgari să râdă de ei înșiși.',
      'Semnează „Norocosul”, deși rareori are bani.',
    ],
    quote: 'Oameni diferiți, idealuri diferite!',
  },
  jovkov: {
    bio: 'Iordan Iovkov, născut la Jeravna în 1880, a scris povestiri liniștite despre oamenii din Dobrogea și din Balcani.',
    facts: [
      'E învățător în sate din Dobrogea, de unde vin mulți dintre eroii lui.',
      'Scrie Legende din Stara Planina, Seri la hanul din Antimovo și Dacă ar putea vorbi.',
      'Scrie și pentru teatru: Albena, Boriana și Milionarul.',
      'Trece prin mai multe războaie și scrie despre soldați fără ură.',
    ],
    quote: 'Doamne, cât amar e pe lumea asta, Doamne!',
  },
  benkovski: {
    bio: 'Gheorghi Benkovski, născut Gavril Hlătev la Koprivștița, a condus Ceata zburătoare în Răscoala din Aprilie.',
    facts: [
      'Își ia numele din pașaportul emigrantului polonez Anton Benkowski.',
      'E ales conducătorul principal al răscoalei în ținutul Panaghiuriște.',
      'Strânge o ceată călare de vreo două sute de oameni și colindă satele răsculate.',
      'Cade în munții Tetevenului în mai 1876, trădat de o călăuză.',
    ],
    quote: 'Ținta mea e deja atinsă! În inima tiranului am deschis o rană adâncă.',
  },
  volov: {
    bio: 'Panaiot Volov, născut la Șumen în 1850, a fost apostolul principal al celui de-al Patrulea District Revoluționar în Răscoala din Aprilie.',
    facts: [
      'Învață la Nikolaev și se întoarce la Șumen ca învățător și președinte al comitetului.',
      'Îi cedează conducerea lui Benkovski, ca să nu fie neînțelegeri.',
      'Ia parte la pregătirea adunării de la Oboriște.',
      'Moare la douăzeci și șase de ani în apele Iantrei, lângă Biala.',
    ],
    quote: 'Contează cauza, nu cine stă în frunte.',
  },
  'zahari-stoyanov': {
    bio: 'Zahari Stoianov, născut la Medven în 1850, a fost cioban, răsculat și scriitorul care a povestit Răscoala din Aprilie.',
    facts: [
      'Paște oile, apoi coase haine la Ruse, unde intră în comitetul revoluționar.',
      'În 1876 e la adunarea de la Oboriște și călărește cu Ceata zburătoare.',
      'Scrie „Însemnări despre răscoalele bulgarilor” și prima carte despre viața lui Levski.',
      'În 1885 conduce comitetul secret care pregătește Unirea.',
    ],
    quote: 'Scrie cât îți amintești. Ce se uită moare a doua oară.',
  },
};
