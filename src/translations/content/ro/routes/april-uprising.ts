import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Câteva săptămâni din primăvara lui 1876: de la adunarea secretă din Oboriște la cenușa din Peruștița și Batak.',
  outcome:
    'Răscoala e înăbușită cu cruzime, dar vestea despre Batak face ocolul lumii. Ziariști, savanți și scriitori încep să vorbească despre bulgari, iar un an mai târziu Rusia declară război Imperiului Otoman. Pe 3 martie 1878 se semnează la San Stefano pacea care reface statul bulgar.',
  stages: [
    {
      title: 'Oboriște — adunarea secretă',
      subtitle: '14–16 aprilie 1876',
      description:
        'Peste șaizeci de trimiși se adună într-o vale împădurită de lângă Panaghiuriște. Vin fiecare pe drumul lui, pe poteci ascunse, și trei zile hotărăsc sub cerul liber dacă să ridice poporul. Răspunsul e „da”.',
      keyFacts: [
        'Răscoala e hotărâtă pentru 1 mai 1876',
        'Popa Gruio Banski binecuvântează jurământul',
        'Printre participanți e Zahari Stoianov, viitorul cronicar al răscoalei',
        'Mulți îi spun prima adunare națională bulgară',
      ],
      interactiveIdeas: ['Scenă AR: jurământul de la Oboriște', 'Vocea lui Zahari Stoianov'],
    },
    {
      title: 'Koprivștița — începutul',
      subtitle: '20 aprilie 1876',
      description:
        'Jandarmii otomani vin să-l aresteze pe Todor Kableșkov și răscoala izbucnește înainte de ziua hotărâtă. De aici pleacă „Scrisoarea însângerată”: câteva rânduri spre Panaghiuriște care nu lasă timp de șovăială.',
      keyFacts: [
        'Todor Kableșkov are doar 25 de ani',
        'Scrisoarea e însemnată cu sânge, de aici și numele',
        'Podul Primei Împușcături păstrează amintirea chiar în numele lui',
        'Pe stil nou, ziua se sărbătorește pe 2 mai',
      ],
      interactiveIdeas: [
        '„Scrisoarea însângerată”, citită cu voce tare',
        'Model 3D al Podului Primei Împușcături',
      ],
    },
    {
      title: 'Panaghiuriște — centrul răscoalei',
      subtitle: 'Districtul Revoluționar IV',
      description:
        'Cum ajunge scrisoarea din Koprivștița, Gheorghi Benkovski pune orașul în picioare. Zece zile, Panaghiuriște trăiește ca o capitală a Bulgariei libere, cu propriul guvern provizoriu și cu străji pe înălțimi.',
      keyFacts: [
        'Panaghiuriște e centrul districtului revoluționar IV',
        'Aici își adună Benkovski Ceata zburătoare',
        'Pe 22 aprilie e sfințit steagul răscoalei',
        'Lângă oraș s-a găsit în 1949 Tezaurul de aur de la Panaghiuriște',
      ],
      interactiveIdeas: ['Linia timpului: cele zece zile din Panaghiuriște'],
    },
    {
      description:
        'În casa asta locuiește Raina Popgheorghieva, învățătoare la douăzeci de ani. I se cere un steag, iar ea coase un leu care calcă pe o semilună și cuvintele „Libertate sau moarte”. Apoi îl poartă călare prin oraș și lumea îi zice Kneaghina, Prințesa.',
      keyFacts: [
        'Numele ei întreg e Raina Popgheorghieva Futekova',
        'După răscoală trece prin închisoare și chinuri',
        'Mai târziu învață la Moscova să fie moașă',
        'În 1901 face și copii ale steagului',
      ],
    },
    {
      subtitle: 'Orășelul izvoarelor minerale',
      description:
        'La Strelcea, bulgarii și turcii sunt vecini, de aceea în aprilie 1876 frontul trece chiar printre curți. Muzeul vorbește despre zilele acelea și, odată cu ele, despre tumulii traci de lângă oraș.',
      keyFacts: [
        'În ajutor vin răsculați din Panaghiuriște',
        'După lupte, o mare parte din așezare e cenușă',
        'Lângă oraș e tumulul tracic „Jaba”',
        'Azi Strelcea e cunoscută pentru trandafiri și izvoare calde',
      ],
    },
    {
      title: 'Klisura — orașul ars',
      subtitle: 'Unul dintre centrele răscoalei',
      description:
        'Cei din Klisura sapă tranșee pe dealul Zli Dol și urcă acolo tunuri scobite din lemn de cireș. Pe 26 aprilie orașul deja arde. Ivan Vazov face din zilele acelea unele dintre cele mai puternice pagini din „Sub jug”.',
      keyFacts: [
        '',
        'Tunurile sunt din lemn de cireș, strâns cu cercuri de fier',
        'Borimecikata din „Sub jug” are un model adevărat, din Klisura',
        'Supraviețuitorii refac orașul după Eliberare',
      ],
    },
    {
      title: 'Brațigovo — împotrivirea',
      subtitle: 'Meșteri constructori pe baricadă',
      description:
        'Meșterii din Brațigovo ridică poduri, biserici și case în toată țara. În aprilie 1876 ridică întărituri în jurul propriului oraș și îl apără mai bine de o săptămână.',
      keyFacts: [
        'În frunte stă Vasil Petleșkov',
        'Chinuit, ia totul asupra lui și nu trădează pe nimeni',
        'Strămoșii multor meșteri vin din ținutul Castoriei',
        'Școala de constructori din Brațigovo lasă urme în toată țara',
      ],
    },
    {
      title: 'Peruștița — ultima împotrivire',
      subtitle: 'Lupta pentru biserică',
      description:
        'Oamenii din Peruștița se închid în Biserica Arhanghelul Mihail și resping asalt după asalt. Când tunurile străpung zidurile, Kocio Cestimenski alege să moară cu toată familia, dar nu să se predea.',
      keyFacts: [
        'Apărătorii sunt conduși de învățătorul Petăr Bonev',
        'Biserica stă și azi cu rănile asediului',
        'Vazov închină Peruștiței oda „Kocio”',
        'Lângă oraș e și Biserica Roșie, din Antichitatea târzie',
      ],
      interactiveIdeas: ['Povestea spusă de zidurile bisericii', 'Model 3D al bisericii asediate'],
    },
    {
      title: 'Batak — tragedia',
      subtitle: 'Numele care zguduie Europa',
      description:
        'Muzeul e tăcut și așa trebuie. Aici sunt numele, lucrurile și amintirile unui sat de munte aproape șters în câteva zile. Reportajele despre Batak fac Europa să vorbească despre bulgari.',
      keyFacts: [
        'Americanul Januarius MacGahan descrie ce a văzut în „Daily News”',
        'Morții sunt cu miile, printre ei multe femei și mulți copii',
        'Voievodul răsculaților din Batak e Petăr Goranov',
        'Supraviețuitorii construiesc Batakul din nou',
      ],
      interactiveIdeas: ['Linia timpului: vestea despre Batak face ocolul lumii'],
    },
    {
      title: 'Biserica Sveta Nedelia',
      subtitle: 'Ultimul adăpost',
      description:
        'Oamenii din Batak își construiesc biserica în 1813, în doar 75 de zile. În mai 1876 își caută scăparea în ea sute de oameni. Azi e muzeu și osuar, iar înăuntru se intră în tăcere.',
      keyFacts: [
        'Cei asediați sapă podeaua cu mâinile goale, ca să ajungă la apă',
        'Pe pereți se văd și azi urme de gloanțe',
        'În osuar se odihnesc oamenii uciși la Batak',
        'În 2011, mucenicii din Batak sunt trecuți în rândul sfinților',
      ],
    },
    {
      subtitle: 'Sprijin pentru răsculați',
      description:
        'Orașul Peștera stă între Batak și Brațigovo, iar conspiratorii lui își ajută vecinii răsculați. Oprirea de azi e peștera Snejanka, de lângă oraș: mică, albă și descoperită abia în 1961.',
      keyFacts: [
        '',
        'Numele vine de la o formă albă care seamănă cu Albă-ca-Zăpada',
        'Traseul subteran are vreo 145 m',
        'Înăuntru e răcoare și vara',
      ],
    },
    {
      subtitle: 'Capătul căii ferate',
      description:
        'În 1876, șinele de la Constantinopol se termină la Belovo. Când Ceata zburătoare ajunge aici, i se alătură și niște dalmați veniți să construiască linia. Deasupra orașului așteaptă zidurile unei bazilici paleocreștine.',
      keyFacts: [
        'Printre dalmați sunt Stefo și Ivan Șutici',
        'Bazilica e construită acum vreo cincisprezece veacuri',
        'Arcele ei de cărămidă încă stau, deși acoperișul s-a dus de mult',
      ],
    },
    {
      subtitle: 'Trecătoarea Poarta lui Traian',
      description:
        'Cine ține trecătoarea asta ține drumul dintre Sofia și Plovdiv. O știu romanii, o știe Samuil, care îl bate aici în 986 pe împăratul Vasile al II-lea, o știu și răsculații din 1876.',
      keyFacts: [
        'Cetatea Stenos păzește trecătoarea încă din Antichitatea târzie',
        'Bătălia cu Samuil e pe 17 august 986',
        'Numele trecătorii amintește de împăratul Traian',
      ],
    },
    {
      subtitle: 'Ultimul drum al lui Benkovski',
      description:
        'După înfrângere, Benkovski își caută drum spre nord prin munții de lângă Teteven. Pe 12 mai (24 mai pe stil nou), lângă Ribarița, cade într-o ambuscadă și moare. Muzeul din Teteven vorbește despre oraș și despre anii lui de răzvrătire.',
      keyFacts: [
        'Locul ambuscadei se numește Kostina',
        'Benkovski are doar treizeci și doi de ani',
        'Zahari Stoianov scapă cu viață și scrie totul în „Însemnările” lui',
        'Ciobanul care îi trădează rămâne în amintire ca moș Vălio',
      ],
    },
    {
      title: 'Loveci — centrul revoluționar',
      subtitle: 'Aici își țese Levski plasa',
      description:
        'Rădăcinile răscoalei sunt mai vechi decât 1876. Încă de la începutul deceniului, Levski face din Loveci inima organizației lui secrete. Orașele pe care le colindă de aici dau apoi oamenii lui aprilie.',
      keyFacts: [
        'Muzeul Vasil Levski e în cartierul Varoșa',
        'În el se păstrează arme ale Apostolului',
        'Comitetul din Loveci le conduce pe celelalte din țară',
        'La muzeu duce vechiul caldarâm de sub cetate',
      ],
    },
  ],
};
