import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Paisprezece opriri printre ziduri, turnuri și porți: de la Dunăre la Rodopi și de la Caliacra la Belasița.',
  outcome: 'Artefact „Scutul Apărătorului”',
  stages: [
    {
      title: 'Țarevets',
      subtitle: 'Capitală între 1185 și 1393',
      description:
        'Iantra cuprinde dealul aproape din toate părțile și face jumătate din treaba străjilor. Restul îl termină zidurile. După ele trăiesc două veacuri țari, patriarhi, meșteșugari și prizonieri cu coroană.',
      keyFacts: [
        'Turnul lui Balduin poartă numele unui împărat latin luat prizonier',
        'Biserica patriarhală stă în locul cel mai înalt',
        'Ultima apărare e condusă de patriarhul Eftimie',
        'Tărnovo cade pe 17 iulie 1393, după un asediu de trei luni',
      ],
      interactiveIdeas: ['AR: zidurile la înălțimea lor întreagă', 'Vocea patriarhului Eftimie'],
    },
    {
      title: 'Baba Vida',
      subtitle: 'Castelul de lângă Dunăre',
      description:
        'Baba Vida stă chiar pe mal, cu șanț, turnuri și o curte interioară cum se desenează în basme. E cel mai bine păstrat castel medieval din Bulgaria. De aici, țarul Ivan Srațimir conduce Țaratul de Vidin.',
      keyFacts: [
        'Sub ziduri zac rămășițele Bononiei romane',
        'După legendă, o construiește Vida, fiica unui boier',
        'Șanțul se umplea cândva cu apă din Dunăre',
        'Înăuntru se joacă teatru sub cerul liber',
      ],
      interactiveIdeas: ['Ridică podul mobil', 'Model 3D al cetății'],
    },
    {
      subtitle: 'Biserica de deasupra hăului',
      description:
        'O biserică cu două niveluri se ține de buza stâncii, de parcă în orice clipă și-ar lua zborul peste Asenița. Cetatea deschide și închide drumul din Tracia spre Rodopi, de aceea o vor toți: și bizantinii, și cruciații, și bulgarii.',
      keyFacts: [
        'În 1231, Ioan Asan al II-lea o întărește și lasă o inscripție',
        'Biserica se numește Sfânta Maică a Domnului din Petrici',
        'S-a păstrat aproape întreagă din Evul Mediu',
        'Asenovgrad poartă numele țarului Ioan Asan al II-lea',
      ],
      interactiveIdeas: ['Citește inscripția lui Ioan Asan al II-lea'],
    },
    {
      subtitle: 'Turnul care a rămas în picioare',
      description:
        'Meandrele râului Cerni Lom păzesc un oraș întreg de piatră, cu biserici, ateliere, străzi și un turn rămas la înălțimea lui de la început. După el învață restauratorii cum arată un turn bulgăresc din secolul al XIV-lea.',
      keyFacts: [
        'După modelul lui a fost refăcut Turnul lui Balduin',
        'Orașul e scaun de mitropolit',
        'O trecere ascunsă duce la apă în caz de asediu',
        'Cerven cade sub stăpânire otomană în 1388',
      ],
      interactiveIdeas: ['AR: străzile din Cerven, pline de oameni'],
    },
    {
      title: 'Oveci',
      subtitle: 'Platoul de deasupra Provadiei',
      description:
        'Sus ajungi pe trepte tăiate în stâncă sau pe un pod lung de lemn peste vâlcea. Platoul e atât de abrupt, că natura a construit singură cele mai multe ziduri.',
      keyFacts: [
        'Fântâna cetății are aproape 80 m adâncime',
        'În 1388, otomanii cuceresc Oveci',
        'Lângă Provadia e și orașul preistoric Solnițata',
        'De pe marginea platoului, tot orașul se vede ca în palmă',
      ],
      interactiveIdeas: ['Coboară cu găleata în fântână'],
    },
    {
      subtitle: 'Cetatea lui Dobrotici',
      description:
        'Capul intră în mare ca o corabie de piatră. În secolul al XIV-lea domnește aici despotul Dobrotici, de la care își are numele Dobrogea, iar corăbiile lui ies chiar împotriva Genovei.',
      keyFacts: [
        'Legenda vorbește despre patruzeci de fete cu cozile împletite una de alta',
        'Lângă cap, amiralul Ușakov câștigă o bătălie în 1791',
        'Stâncile coboară spre mare aproape drept',
        'Într-una dintre peșteri e un mic muzeu',
      ],
      interactiveIdeas: ['Legenda celor patruzeci de fete'],
    },
    {
      title: 'Țepina',
      subtitle: 'Cetatea despotului Slav',
      description:
        'Țepina stă singură deasupra câmpului de la Dorkovo. La începutul secolului al XIII-lea se desprinde aici despotul Alexie Slav, nepot al Asăneștilor, și conduce Rodopii aproape ca un țar, înainte să-și mute capitala la Melnik.',
      keyFacts: [
        'Vârful e la 1.136 m deasupra mării',
        'Rezervoare mari, zidite, păstrează apa pentru asediu',
        'S-au găsit plăci de marmură cu apostolii Petru și Pavel',
        'Poteca spre vârf trece printr-o pădure de pini',
      ],
      interactiveIdeas: ['Secțiune 3D a rezervoarelor'],
    },
    {
      title: 'Peristera',
      subtitle: 'Porumbița de pe deal',
      description:
        'Numele ei înseamnă porumbiță, iar zidurile sunt de pe vremea când imperiul se apăra de năvălirile din nord. Cetatea e refăcută și de pe ea ai tot orașul Peștera în fața ochilor.',
      keyFacts: [
        'E construită în Antichitatea târzie',
        'Dealului i se mai zice Sfânta Petka',
        'În curte s-au păstrat un rezervor de apă și o biserică',
      ],
      interactiveIdeas: ['AR: de strajă în turnul de nord'],
    },
    {
      title: 'Ustra',
      subtitle: 'La o mie de metri, în Rodopi',
      description:
        'Până la Ustra mergi prin pădure, iar dintr-odată îți răsar în față ziduri mai înalte decât o casă cu etaj. De aici străjile văd drumurile din Rodopii de Est și fiecare nor de praf de pe ele.',
      keyFacts: [
        'Cetatea e printre cele mai înalte ca așezare din Bulgaria',
        'Zidurile se ridică pe alocuri până la șapte-opt metri',
        'La poalele stâncii e satul Ustren',
      ],
      interactiveIdeas: ['Panoramă de pe zidul Ustrei'],
    },
    {
      subtitle: '29 iulie 1014',
      description:
        'Aici, sub Belasița, bizantinii ocolesc prin munte oastea bulgară. Vasile al II-lea poruncește să fie orbiți mii de prizonieri, iar la fiecare sută lasă unul cu un ochi, ca să-i ducă. Țarul Samuil nu supraviețuiește priveliștii.',
      keyFacts: [
        'Samuil moare pe 6 octombrie 1014',
        'Azi sunt în parc un muzeu și o statuie a țarului',
        'Valurile de apărare închid valea râului Strumeșnița',
        'Vasile al II-lea rămâne în istorie ca Ucigătorul de bulgari',
      ],
      interactiveIdeas: ['Linia timpului: bătălia', 'Final: artefactul „Scutul Apărătorului”'],
    },
    {
      subtitle: 'Sat-muzeu',
      description:
        'Arbanasi privește Țarevetsul de vizavi. După căderea capitalei, viața se mută pe dealul acesta, după ziduri groase și porți grele, iar bogăția se ascunde înăuntru: în lemnul sculptat și în picturi.',
      keyFacts: [
        'Biserica Nașterea Domnului e pictată de la podea până la tavan',
        'Negustorii din Arbanasi ajung departe, dincolo de imperiu',
      ],
    },
    {
      subtitle: 'Capitala țarilor',
      description:
        'Zidurile din Țarevets arată unde era capitala, iar muzeul, cum se trăia în ea. Din vitrine vorbesc peceți, monede, podoabe și pahare din care chiar a băut cineva.',
      keyFacts: [
        'Povestea începe din preistorie',
        'Bogate sunt descoperirile din orașul roman Nicopolis ad Istrum',
      ],
    },
    {
      title: 'Cetatea Belogradcik',
      subtitle: 'Printre stânci',
      description:
        'Romanii observă primii că aici zidurile sunt gata: rămân de închis doar golurile dintre stânci. Mai târziu, țarul Ivan Srațimir lărgește cetatea, iar otomanii îi dau înfățișarea de azi.',
      keyFacts: [
        'Partea cea mai de sus e înconjurată de stânci înalte de zeci de metri',
        'Stâncile au nume: Madona, Călărețul, Ursul',
        'Ultimele lupte de aici sunt în secolul al XIX-lea',
      ],
    },
    {
      subtitle: 'Orașul de stâncă',
      description:
        'Perperikon e o stâncă făcută oraș. Străzi, trepte, săli și altare sunt tăiate, nu zidite. Tracii vin primii, apoi romanii, bizantinii și bulgarii pur și simplu sapă mai departe.',
      keyFacts: [
        'Locul e locuit de mii de ani',
        'În vârf stă un turn medieval',
        'Pe aproape curge râul Perpereșka',
      ],
    },
  ],
};
