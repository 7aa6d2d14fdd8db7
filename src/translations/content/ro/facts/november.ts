import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '11-1': {
    text: 'E Ziua deșteptătorilor neamului. În 1762, călugărul Paisie a terminat o carte mică și a trezit un popor întreg.',
    cta: 'Fă cunoștință cu Paisie',
  },
  '11-2': {
    text: 'Neofit Rilski a alcătuit prima gramatică bulgară pentru școală. S-a născut la Bansko.',
    cta: 'Vezi casa lui',
  },
  '11-3': {
    text: 'Varza se pune la murat în butoi, în noiembrie. Secretul stă în sare și în răbdare.',
    cta: 'Descoperă un loc gustos',
  },
  '11-4': {
    text: 'Știai că la Madara, sub Călăreț, e o peșteră în care tracii cinsteau nimfele?',
    cta: 'Vezi Madara',
  },
  '11-5': {
    text: 'Vântul de pe Dunăre are nume: coșava. Când se pornește, pescarii beau ceai și așteaptă.',
    cta: 'Descoperă un loc la Dunăre',
  },
  '11-6': {
    text: 'În Sinagoga din Sofia atârnă un candelabru de aproape două tone. Sub el se vorbește încet.',
    cta: 'Vezi sinagoga',
  },
  '11-7': {
    text: 'Noiembrie e vremea muzeelor: e cald, e liniște și nu se grăbește nimeni. Povestește până și paznicul.',
    cta: 'Alege un muzeu',
  },
  '11-8': {
    text: 'Sunt Sfinții Arhangheli. La Arbanasi, biserica Arhanghelului Mihail îi așteaptă pe toți cei cu numele Mihail, Ranghel și Gavril.',
    cta: 'Vezi biserica',
  },
  '11-9': {
    text: 'În ziua asta, în 1880, se naște la Jeravna Iordan Iovkov. Într-o povestire a lui, o fată bolnavă caută o rândunică albă.',
    cta: 'Vezi Jeravna',
  },
  '11-10': {
    text: 'În ziua asta, în 1444, cade lângă Varna regele Vladislav, de douăzeci de ani. Istoria i-a zis Varnencik.',
    cta: 'Vezi parcul-muzeu',
  },
  '11-11': {
    text: 'Încep zilele lupului. Nu se coase, iar foarfecele se leagă, ca să stea închisă și gura lupului.',
    cta: 'Pornește fără frică',
  },
  '11-12': {
    text: 'Știai că la Karlovo se păstrează o șuviță din părul lui Levski? Și l-a tăiat când a lăsat rasa de călugăr.',
    cta: 'Vezi muzeul',
  },
  '11-13': {
    text: 'Pe hărțile vechi, Balcanul se numea Haemus. Regele Haemus, spune un mit, și-a zis zeu și a fost prefăcut în munte.',
    cta: 'Pornește spre Balcan',
  },
  '11-14': {
    text: 'Meșterul Velian și-a pictat casa din Bansko cu păsări și orașe. Se zice că a făcut-o din dragoste.',
    cta: 'Vezi casa',
  },
  '11-15': {
    text: 'Începe postul și masa se face verde: fasole, sarmale cu orez, dovleac. Nimănui nu-i pare rău.',
  },
  '11-16': {
    text: 'Știai că Bulgaria are zece locuri pe lista UNESCO? Printre ele sunt munți și păduri întregi.',
    cta: 'Alege un loc al lumii întregi',
  },
  '11-17': {
    text: 'În casa-muzeu a vechiului Sliven oamenii dormeau într-o odaie fără paturi. Așternuturile se strângeau dimineața.',
  },
  '11-18': {
    text: 'Urletul lupului se aude la kilometri, dar lupul se aude rar. În cele mai multe nopți urlă hornurile.',
    cta: 'Alege o plimbare de iarnă',
  },
  '11-19': {
    text: 'În ziua asta, în 1885, se încheie bătălia de la Slivnița. I se spune victoria căpitanilor asupra generalilor.',
    cta: 'Vezi monumentul',
  },
  '11-20': {
    text: 'Știai că vechiul Vidin s-a culcat între propriile lui ziduri de cetate? Porțile lui privesc și spre Dunăre.',
    cta: 'Vezi muzeul din Vidin',
  },
  '11-21': {
    text: 'În ziua asta, în 1912, torpilorul „Drăzki” lovește crucișătorul „Hamidiye”. Azi stă pe țărm, la Varna.',
    cta: 'Vezi „Drăzki”',
  },
  '11-22': {
    text: 'Iedera înflorește toamna. Pentru albine e ultima cofetărie deschisă.',
    cta: 'Găsește un zid vechi',
  },
  '11-23': {
    text: 'Știai că în Rodopi cimpoiul kaba gaida cântă mai jos decât verișorul lui scoțian? Îi ajung un glas și o vale.',
    cta: 'Vezi Smolian',
  },
  '11-24': {
    text: 'De Sfânta Ecaterina, mamele frământă o turtă cu miere pentru sănătatea copiilor. Se dă o bucată și unui necunoscut.',
  },
  '11-25': {
    text: 'Azi e Sfântul Clement din Ohrid. A învățat carte mii de ucenici, iar Universitatea din Sofia îi poartă numele.',
    cta: 'Fă cunoștință cu Sfântul Clement',
  },
  '11-26': {
    text: 'Pe dealul Trapezița, peste râu de Țarevets, au fost vreo douăzeci de biserici.',
    cta: 'Vezi Trapezița',
  },
  '11-27': {
    text: 'Soba trosnește, plouă și nimeni nu vrea să iasă. Tocmai atunci e cea mai mare liniște la munte.',
    cta: 'Alege o cabană',
  },
  '11-28': {
    text: 'Știai că în Orașul vechi din Plovdiv lumea trece și azi printr-o poartă medievală? Se numește Hisar Kapia.',
    cta: 'Vezi Orașul vechi',
  },
  '11-29': {
    text: 'Ursul se îngrașă, ariciul doarme deja, iar veverița numără. Iarna nu așteaptă pe nimeni.',
    cta: 'Pornește prin pădure',
  },
  '11-30': {
    text: 'De Sfântul Andrei se fierb grâu și porumb pentru urs. Un pumn se aruncă în horn: „Na, ursule!”',
    cta: 'Pornește cu curaj',
  },
};
