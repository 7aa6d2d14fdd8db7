import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description: 'Pe urmele răsculaților din 1903: din pădurile Strandjei până în orașele de lângă Pirin.',
  outcome:
    'Până în toamna lui 1903, răscoala e zdrobită. Aproape două sute de sate sunt arse, iar vreo treizeci de mii de suflete își caută scăparea în Bulgaria liberă. Dar în Strandja rămâne amintirea celor trei săptămâni în care oamenii își aleg singuri conducerea și împart sarea în părți egale.',
  stages: [
    {
      title: 'Petrova Niva — vatra răscoalei',
      subtitle: '28–30 iunie 1903',
      description:
        'În poiana asta din Strandja, trimișii din ținutul Adrianopolului hotărăsc ca răscoala să izbucnească de Schimbarea la Față. Se adună înarmați, depun jurământ și îi aleg pe Mihail Gherdjikov, Lazar Madjarov și Stamat Ikonomov să-i conducă. În fiecare vară se aprind din nou focuri și lumea ascultă cimpoiul până târziu.',
      keyFacts: [
        'Răscoala din Strandja începe pe 6 august, pe stil vechi',
        'În poiană sunt un paraclis și un osuar',
        'Adunarea se ține în fiecare vară',
        'Imnul Strandjei, „Luna plină iar răsare”, se cântă și azi',
      ],
      interactiveIdeas: [
        'Scenă AR: jurământul de la Petrova Niva',
        'Un cimpoi lângă foc: ascultă imnul Strandjei',
      ],
    },
    {
      title: 'Malko Tărnovo — Republica din Strandja',
      subtitle: 'Trei săptămâni de libertate',
      description:
        'Malko Tărnovo e inima Strandjei bulgărești. În august 1903, satele din jur rămân fără puterea sultanului și aproape trei săptămâni hotărăsc singure cine păzește, cine macină făina și cine îi învață pe copii. Mai târziu, istoricii îi zic acestui timp Republica din Strandja.',
      keyFacts: [
        'Hotărârile importante se iau în adunări ale tuturor',
        'Proviziile de hrană și sare sunt comune',
        'După înfrângere, mii de oameni fug peste graniță',
        'Muzeul arată și sanctuarul trac de la Mișkova Niva',
      ],
      interactiveIdeas: [
        'Linia timpului: douăzeci de zile de republică',
        'Ești în sfat: cum vei împărți sarea?',
      ],
    },
    {
      title: 'Țarevo — țărmul speranței',
      subtitle: 'Fostul Vasiliko',
      description:
        'În 1903, Țarevo se numește Vasiliko și e un orășel de pescari sub stăpânire otomană. Răsculații coboară din munte și îl țin puțină vreme, iar marea le pare o ușă deschisă spre ajutor. Ajutorul nu vine. În muzeu rămân bărcile, plasele și poveștile refugiaților.',
      keyFacts: [
        'Orașul primește mulți bulgari alungați din locurile lor natale',
        'Numele Țarevo îl primește în 1934',
        'Muzeul vorbește și despre viața pescarilor',
        'De la țărm până la Petrova Niva mergi prin păduri seculare de stejar',
      ],
      interactiveIdeas: ['Scrisoarea unui refugiat din Vasiliko'],
    },
    {
      title: 'Goțe Delcev — amintirea apostolului',
      subtitle: 'Goțe Delcev, 1872–1903',
      description:
        'Orașul poartă numele omului care pregătește răscoala și moare cu trei luni înaintea ei. Goțe Delcev e învățător și organizator și crede că lumea e un câmp de întrecere culturală între popoare. Muzeul păstrează și amintirea vechiului Nevrokop, cu meșteșugurile lui.',
      keyFacts: [
        'S-a născut la Kukuș, pe 4 februarie 1872',
        'Moare lângă satul Banița, pe 4 mai 1903',
        'Până în 1951, orașul se numește Nevrokop',
        'Lângă oraș sunt rămășițele orașului roman Nicopolis ad Nestum',
      ],
      interactiveIdeas: ['Vocea lui Goțe Delcev', 'Urmărește drumul curierului'],
    },
    {
      title: 'Sandanski — orașul lui Iane',
      subtitle: 'Fostul Sveti Vraci',
      description:
        'Orașul poartă numele lui Iane Sandanski, voievodul căruia i se zice Țarul Pirinului. În 1903, el și cetașii lui luptă în munții de deasupra văii. Oprirea te duce însă mult mai în urmă: sub picioare ai podeaua de mozaic a unei biserici episcopale din primele veacuri ale creștinismului.',
      keyFacts: [
        'Iane Sandanski s-a născut în satul Vlahi, în 1872',
        'Înainte de 1949, orașul se numește Sveti Vraci',
        'Voievodul e îngropat lângă Mănăstirea Rojen',
        'Bazilica face parte dintr-un complex întreg, cu mai multe clădiri',
      ],
      interactiveIdeas: ['Iane povestește despre Pirin'],
    },
    {
      subtitle: 'Muzeul de peste mozaicuri',
      description:
        'Voievozii trec și se duc, iar pietrele de pe Struma rămân. La muzeu îi întâlnești pe locuitorii orașului antic, ciopliți pe propriile pietre de mormânt: meșteșugari, mame, copii. Și ei aveau griji și sărbători, iar dorința lor era simplă: să-i țină minte cineva pe nume.',
      keyFacts: ['Mozaicurile din muzeu au fost găsite chiar aici', 'Multe dintre inscripții sunt în greacă'],
    },
    {
      subtitle: 'Gorna Djumaia, 1902',
      description:
        'Cu un an înainte de Ilinden, în toamna lui 1902, se răscoală ținutul Gorna Djumaia. Așa se numește pe atunci Blagoevgrad, chiar la granița cu Principatul. Răscoala e înăbușită, dar arată că pământul deja arde. Muzeul așază steaguri, arme și fotografii ale unor cetași cu fețe foarte serioase.',
      keyFacts: [
        'Răscoala din 1902 ține vreo două luni',
        'Gorna Djumaia rămâne în Bulgaria după războiul din 1912',
        'Numele de azi al orașului e din 1950',
        'Muzeul are și o bogată colecție de științe naturale',
      ],
      interactiveIdeas: ['Recunoaște voievodul după fotografie'],
    },
    {
      title: 'Varoșa — Renașterea națională vie',
      subtitle: 'Casele vechi din Gorna Djumaia',
      description:
        'Varoșa e mahalaua bulgărească din Gorna Djumaia. Pe caldarâmul ăsta trec învățători, negustori și conspiratori, iar clopotul Bisericii Intrarea Maicii Domnului în Templu îi cheamă pe aceiași oameni și la rugăciune, și la adunare. Curțile încă păstrează umbră, cișmele și povești, dacă bați politicos la poartă.',
      keyFacts: [
        'Biserica Intrarea Maicii Domnului în Templu e din 1844',
        'De aici e Gheorghi Izmirliev, zis Makedonceto, erou din 1876',
        'O parte din case sunt azi galerii și ateliere',
        'Până în centrul orașului sunt câteva minute de mers',
      ],
      interactiveIdeas: ['Sunetele mahalalei în 1903'],
    },
  ],
};
