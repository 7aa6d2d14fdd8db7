import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description:
    'Morminte, sanctuare și orașe de stâncă vechi de peste două milenii. Tracii nu lasă cărți: vorbesc piatra și aurul.',
  outcome: 'Deblochează artefacte trace',
  stages: [
    {
      title: 'Mormântul din Kazanlâk',
      subtitle: 'Picturi de la sfârșitul sec. IV î.Hr.',
      description:
        'Într-o sală mică și rotundă, un bărbat și o femeie se țin de mână la un ospăț de rămas-bun, iar deasupra lor zboară care. Culorile sunt de acum douăzeci și trei de veacuri. Originalul e păzit cu strășnicie, iar oaspeții intră într-o copie exactă.',
      keyFacts: [
        'E descoperit din întâmplare în 1944, de niște soldați',
        'Din 1979 e în lista UNESCO',
        'Sala rotundă are puțin peste trei metri înălțime',
        'În valea de lângă Kazanlâk sunt peste o mie de tumuli traci',
      ],
      interactiveIdeas: ['Privește cupola în 3D', 'Ascultă tropotul carelor'],
    },
    {
      title: 'Perperikon — orașul zeilor',
      subtitle: 'Orașul săpat în stâncă',
      description:
        'La Perperikon, stânca e și zid, și scară, și tron. Mulți caută aici vestitul sanctuar al lui Dionisos, unde preoții vărsau vin peste foc și citeau viitorul după înălțimea flăcării.',
      keyFacts: [
        'După autorii antici, primește o profeție și Alexandru cel Mare',
        'Printre descoperiri sunt altare și rezervoare de piatră',
        'Săpăturile sunt legate de numele prof. Nikolai Ovciarov',
        'Mai târziu sunt în același loc și o biserică, și o cetate',
      ],
      interactiveIdeas: ['Varsă vin în foc și citește semnul'],
    },
    {
      title: 'Tatul — templul lui Orfeu',
      subtitle: 'Un mormânt sub cerul liber',
      description:
        'În vârful stâncii e tăiat un sarcofag cu fața spre răsărit. Se spune că aici zace Orfeu. Dovadă nu e, dar dacă stai lângă piatră dimineața devreme, înțelegi de ce legenda și-a ales tocmai locul ăsta.',
      keyFacts: [
        'Sanctuarul e lângă satul Tatul',
        'Pe stâncă sunt trepte, nișe și jgheaburi',
        'În epoca elenistică e înconjurat cu ziduri solide',
        'Cele mai vechi descoperiri ajung până în epoca bronzului',
      ],
      interactiveIdeas: ['Cântecul lui Orfeu la răsărit'],
    },
    {
      title: 'Belintaș — harta stelelor',
      subtitle: 'Semne pe un platou de piatră',
      description:
        'Belintaș e o stâncă netedă deasupra hăului, presărată cu gropițe, jgheaburi și cercuri. Unii văd în ele o hartă a stelelor, alții, locuri pentru băuturi de jertfă. Nimeni n-a găsit cheia, așa că fiecare oaspete are dreptul la bănuiala lui.',
      keyFacts: [
        'Platoul are vreo trei sute de metri lungime',
        'E la peste 1.200 m deasupra mării',
        'E legat de zeul trac Sabazios',
        'Sus ajungi pe o potecă prin pădure și pe o scară de metal',
      ],
      interactiveIdeas: ['AR: gropițele și stelele de deasupra lor'],
    },
    {
      title: 'Mormântul tracic de la Strelcea',
      subtitle: 'sec. V–IV î.Hr.',
      description:
        'Pe când lângă Strelcea e îngropat un rege trac, pe mare umblă deja corăbii grecești. De aceea urma te duce la Varna, la descoperirile trace și la cel mai vechi tezaur de aur din lume.',
      keyFacts: [
        'Aurul din necropola de la Varna are peste șase mii de ani',
        'Necropola e descoperită din întâmplare în 1972',
        'Tumulul tracic de lângă Strelcea se numește „Jaba”',
        'Muzeul e într-un fost liceu de fete',
      ],
      interactiveIdeas: ['Aurul Varnei în 3D'],
    },
    {
      subtitle: 'Sec. II — Tracia romană',
      description:
        'Rândurile de marmură privesc spre Rodopi și de aproape nouăsprezece veacuri nimeni n-a născocit un decor mai bun. Azi se cântă aici opere, iar pe bănci încă se citesc numele cartierelor.',
      keyFacts: [
        'În teatru încap câteva mii de spectatori',
        'E descoperit sub straturi de pământ în secolul trecut',
        'Inscripțiile arată cine unde stătea',
      ],
    },
    {
      subtitle: 'Sec. IV–VI',
      description:
        'În mijlocul orașului de azi zac mozaicurile unei biserici episcopale de pe vremea când creștinismul abia ieșise la lumină. Vechii zei nu sunt încă uitați, iar pe podea se plimbă deja păsări din pietricele colorate.',
      keyFacts: [
        'Pe mozaicuri sunt figuri geometrice, păsări și plante',
        'Orașul antic de aici e legat de numele Parthicopolis',
      ],
    },
    {
      subtitle: 'Descoperiri trace',
      description:
        'Muzeul arată cine a trăit pe Struma înaintea noastră: traci, greci, romani. Pietrele de mormânt sunt cele mai apropiate: familii cioplite una lângă alta, cu nume, ca să le poți saluta.',
      keyFacts: [
        'Printre exponate sunt plăcuțe votive ale Cavalerului Trac',
        'O parte din mozaicuri se văd acolo unde au fost găsite',
      ],
    },
    {
      title: 'Mormântul antic cu cupolă — Pomorie',
      subtitle: 'Sec. II–III',
      description:
        'Pe dinafară e doar o movilă, dar înăuntru un coridor lung duce într-o sală rotundă, cu o coloană ca o uriașă ciupercă de piatră. Coloana e goală pe dinăuntru, bolta se îndoaie în ea, iar în Balcani nu mai e alt mormânt la fel.',
      keyFacts: [
        'Coridorul are vreo douăzeci și doi de metri lungime',
        'Sala are nișe pentru urne',
        'E construit din piatră și cărămidă, după model roman',
      ],
    },
  ],
};
