import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Opt opriri de la codrul haiducilor la malul Dunării, pe urmele lui Botev, ale lui Levski și ale răzvrătiților din 1876.',
  outcome: 'Titlu „Rebel”',
  stages: [
    {
      title: 'Kalofer — locul natal al lui Botev',
      subtitle: 'Hristo Botev, 1848',
      description:
        'Tradiția spune că orașul Kalofer a fost întemeiat de un haiduc, voievodul Kalifer. Cel mai vestit fiu al lui pornește și el cu o ceată. În casa în care a crescut Hristo Botev înțelegi cât de scurt a fost drumul de la banca de școală la legendă.',
      keyFacts: [
        'Botev s-a născut de Crăciun, după calendarul vechi',
        'Tatăl lui, Botio Petkov, e unul dintre cei mai cunoscuți dascăli ai vremii',
        'La 19 ani, Botev ține la Kalofer un discurs înflăcărat',
        'Pornește cu ceata la 28 de ani',
      ],
      interactiveIdeas: ['Botev citește „Rămas-bun”', 'Concurs: care strofă e a lui Botev?'],
    },
    {
      title: 'Panaghiuriște — cartierul general al răscoalei',
      subtitle: 'Locul în care se naște ideea',
      description:
        'Cartierul general al răscoalei e la Panaghiuriște, dar hotărârea vine din valea asta împădurită. Trimișii călătoresc noaptea, iar în jurul lor stau de pază oameni înarmați din Panaghiuriște. Azi, la Oboriște se aude doar pârâul.',
      keyFacts: [
        'Adunarea ține trei zile, în aprilie 1876',
        'Benkovski cere putere deplină ca să conducă răscoala și o primește',
        'Unul dintre trimiși trădează hotărârea stăpânirii',
        'Locul e în Sredna Gora, aproape de Panaghiuriște',
      ],
      interactiveIdeas: ['Panoramă AR: poiana în noaptea adunării'],
    },
    {
      title: 'Oboriște — hotărârea de răscoală',
      subtitle: 'De la jurământ la steag',
      description:
        'Hotărârea de la Oboriște are nevoie de un steag. Benkovski i-l cere tinerei învățătoare Raina, iar ea îl coase în casa asta. Peste câteva zile, leul flutură deja deasupra orașului Panaghiuriște, purtat de aceeași mână care l-a cusut.',
      keyFacts: [
        'Lângă leu stau cuvintele „Libertate sau moarte”',
        'Raina poartă steagul călare, în fruntea alaiului',
        'Tatăl ei, preotul Gheorghi Futekov, moare după înfrângere',
        'Casa e azi muzeu',
      ],
      interactiveIdeas: ['Privește steagul de aproape, în 3D'],
    },
    {
      title: 'Koprivștița — începutul',
      subtitle: '20 aprilie 1876',
      description:
        'Jandarmii bat la ușă ca să-l aresteze pe Todor Kableșkov. În loc să fugă, el îi duce pe oameni spre konak, sediul puterii otomane. Până seara Koprivștița e liberă, iar curierul cu „Scrisoarea însângerată” galopează de mult spre Panaghiuriște.',
      keyFacts: [
        'Răscoala izbucnește cu unsprezece zile înainte de data hotărâtă',
        'În casa lui Kableșkov e azi muzeul pe care îl vizitezi',
        'Kableșkov moare în captivitate, înainte să împlinească 26 de ani',
        'Printre conducătorii din oraș e și Naiden Popstoianov',
      ],
      interactiveIdeas: ['Galopează cu scrisoarea până la Panaghiuriște'],
    },
    {
      title: 'Sopot — locul natal al lui Vazov',
      subtitle: 'Casa părintească a lui Vazov',
      description:
        'Ivan Vazov s-a născut aici în 1850, deasupra pieței gălăgioase din Sopot. De copil ascultă povești cu haiduci și răzvrătiți, iar ca scriitor le dă înapoi tuturor. Biala Cerkva din „Sub jug” e Sopotul lui.',
      keyFacts: [
        '„Sub jug” e scris în exil, departe de Sopot',
        'Casa e refăcută după incendierea orașului',
        'În ea s-au născut și frații lui, generalii Gheorghi și Vladimir',
        'Mănăstirea de maici din roman e la câteva minute de mers',
      ],
      interactiveIdeas: ['Fragment din „Sub jug”, citit în curte'],
    },
    {
      title: 'Karlovo — Levski și Botev',
      subtitle: 'Iarna din moara veche',
      description:
        'Levski s-a născut la Karlovo, Botev, în Kaloferul vecin, dar se împrietenesc departe de aici. În iarna lui 1868 împart o moară părăsită de lângă București, flămânzi, înghețați și plini de cântece.',
      keyFacts: [
        'Botev scrie că prietenul lui, Levski, e „un caracter nemaiauzit”',
        'După moartea Apostolului îi închină o poezie',
        'Cei doi merg pe drumuri diferite spre aceeași țintă',
        'Muzeul păstrează casa în care s-a născut Levski',
      ],
      interactiveIdeas: ['Vorba din moară'],
    },
    {
      title: 'Okolcița — ultima luptă',
      subtitle: '1 iunie 1876',
      description:
        'Ceata lui Botev ține o zi întreagă stâncile de deasupra orașului Vrața. Spre seară, când lupta se potolește, un glonț îl lovește pe voievod. Numele lui îl poartă azi vârfuri, străzi și școli, iar aici lumea vine ca să tacă puțin.',
      keyFacts: [
        'După calendarul vechi, ziua e 20 mai',
        'Locul exact al morții lui se discută și azi',
        'Pe 2 iunie, la prânz, sirenele îi opresc pe oameni în toată țara',
        'De la Kozlodui până aici se face în fiecare an un marș',
      ],
      interactiveIdeas: ['Scenă AR: ultima tabără a cetei'],
    },
    {
      title: 'Kozlodui — coborârea pe mal',
      subtitle: '17 (29) mai 1876',
      description:
        'La bordul vaporului „Radetzky” urcă niște grădinari cu lăzi. Lângă Kozlodui, grădinarii scot uniforme și puști, iar Botev îl silește pe căpitan să oprească la malul bulgăresc. Coboară, sărută pământul și pornesc spre munte.',
      keyFacts: [
        'Căpitanul vaporului e Dagobert Engländer',
        'Cetașii sunt vreo două sute',
        '„Radetzky” de azi e refăcut din monede adunate de elevi',
        'Cântecul „Tăcută, alba Dunăre” e pe versuri de Ivan Vazov',
      ],
      interactiveIdeas: ['Urcă pe punte în 3D', 'Final: titlul „Rebel”'],
    },
  ],
};
