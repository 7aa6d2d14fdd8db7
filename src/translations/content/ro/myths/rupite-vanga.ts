import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Sub dealul Kojuh doarme o lamie, iar răsuflarea îi iese din pământ ca abur. Cândva cerea câte un cântăreț pe an, fiindcă o chinuia focul din ea și doar cântecul îl potolea. La urmă a venit o bătrână oarbă. „Eu nu cânt”, a zis ea, „dar pot să ascult.” Lamia a vorbit toată noaptea și, după ce s-a săturat de vorbă, a adormit. De atunci, se povestește, la Rupite nu se vine după o minune, ci ca să te asculte cineva.',
  historyBg:
    'Kojuh e rămășița unui vulcan stins de mult, iar apa de lângă el are vreo 75 de grade. La poale zace orașul antic Heraclea Sintica, iar în secolul al XX-lea îi primește aici pe oameni prorocița Vanga.',
  funFactBg:
    'Cine se ducea la Vanga lua un cub de zahăr ținut sub pernă. Ea îl lua în mână și începea să vorbească.',
  folkTaleBg:
    'Vanga povestea că sub Rupite e un oraș. Oamenii lui erau înalți, hainele le străluceau, iar poarta o păzeau fiare înaripate. Într-o zi de octombrie dealul s-a deschis și focul i-a prins la mijlocul vorbei. Mai târziu, arheologii chiar au dezgropat lângă deal străzi, prăvălii și măști de lut cu gurile deschise. Localnicii nu s-au mirat. „E cald aburul?”, întreabă ei. „Păi uite, încă răsuflă.”',
  beliefsBg:
    'Locul bolnav se stropește de trei ori cu apă caldă, apoi se mulțumește cu voce tare. Lângă izvor nu se rupe iarba, iar o pietricică de aici se ia doar cu împrumut: cine o aduce înapoi își dă înapoi și grijile.',
};
