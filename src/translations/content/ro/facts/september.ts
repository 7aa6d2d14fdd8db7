import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '9-1': {
    text: 'Rândunicile se strâng pe fire ca niște note. Cine le citește știe cântecul toamnei.',
    cta: 'Alege un drum de toamnă',
  },
  '9-2': {
    text: 'Zahari Stoianov a fost cioban înainte să scrie cea mai vie carte despre Răscoala din Aprilie. Citea pe lângă turmă.',
    cta: 'Vezi casa lui',
  },
  '9-3': {
    text: 'Sub strada principală din Plovdiv se ascunde un stadion pentru vreo treizeci de mii de spectatori.',
    cta: 'Vezi stadionul',
  },
  '9-4': {
    text: 'Din prune se fac trei lucruri: dulceață, prune uscate și rachiu. Ordinea depinde de cine culege.',
    cta: 'Descoperă un loc gustos',
  },
  '9-5': {
    text: 'Știai că la Plovdiv Casa Hindliian are o fântână din care curgea cândva apă de trandafiri?',
    cta: 'Vezi casa',
  },
  '9-6': {
    text: 'În ziua asta, în 1885, Plovdivul proclamă Unirea. Cele două Bulgarii devin una în câteva ore.',
    cta: 'Vezi Orașul vechi',
  },
  '9-7': {
    text: 'În ziua asta, în 1964, lângă Gabrovo se deschide Etăr, primul muzeu în aer liber din Bulgaria. Moara lui macină și azi.',
    cta: 'Vezi Etăr',
  },
  '9-8': {
    text: 'E Sfânta Maria Mică. Începe forfota în jurul strugurilor, iar la mănăstiri se frământă turte pentru toți cei care vin.',
    cta: 'Alege o mănăstire',
  },
  '9-9': {
    text: 'Meșterul Kolio Ficeto făcea coloane care se învârt. Dacă se opresc, clădirea s-a mișcat.',
    cta: 'Vezi muzeul lui',
  },
  '9-10': {
    text: 'Ciupercile se strâng în coș, nu în pungă: așa cad sporii, și la anul sunt iar. Și numai dacă le cunoști.',
    cta: 'Pornește prin pădure',
  },
  '9-11': {
    text: 'Știai că Perperikonul a fost locuit mii de ani la rând? Treptele lui sunt tocite până la luciu.',
    cta: 'Vezi Perperikon',
  },
  '9-12': {
    text: 'Ultima noapte dinainte de școală e mereu cea mai lungă. Mâine și poimâine încă se mai poate porni undeva.',
    cta: 'Alege un loc pentru weekend',
  },
  '9-13': {
    text: 'În biserica „Sveta Nedelia” din Batak pereții au fost lăsați goi. Rănile lor se păstrează.',
    cta: 'Vezi biserica',
  },
  '9-14': {
    text: 'De Ziua Crucii începe culesul viilor, iar șerpii se retrag. Primul coș e pentru cine nu s-a plâns.',
    cta: 'Descoperă un ținut cu vii',
  },
  '9-15': {
    text: 'E prima zi de școală. Acum două secole se învăța cu nisip și cu un băț de arătat, iar clopoțelul era glasul dascălului.',
    cta: 'Vezi Muzeul Educației',
  },
  '9-16': {
    text: 'Știai că la Elena învățau viitori învățători? Școlii ei din 1843 lumea i-a zis Daskalolivnița, adică turnătoria de dascăli.',
    cta: 'Vezi școala de dascăli',
  },
  '9-17': {
    text: 'Azi sunt sărbătorite Sfintele Credința, Nădejdea și Dragostea, cu mama lor, Sofia, și odată cu ele capitala, botezată după o biserică.',
    cta: 'Vezi „Sfânta Sofia”',
  },
  '9-18': {
    text: 'Cea mai veche clădire din Sofia stă într-o curte, între un hotel și Președinție. Rotonda e din secolul al IV-lea.',
    cta: 'Vezi rotonda',
  },
  '9-19': {
    text: 'Dovleacul se coace încet și așteaptă cuptorul. Prima plăcintă cu dovleac de obicei nu apucă seara.',
  },
  '9-20': {
    text: 'Știai că împăratul Constantin zicea „Serdica e Roma mea”? Azi, la metrou, mergi chiar pe străzile ei.',
    cta: 'Vezi Serdica',
  },
  '9-21': {
    text: 'Caprele din Rodopi își aleg singure poteca. Dacă te iei după tălangă, ajungi la apă și la umbră.',
    cta: 'Ia-te după tălangă',
  },
  '9-22': {
    text: 'În ziua asta, în 1908, în biserica „Sfinții 40 de Mucenici” se citește manifestul independenței.',
    cta: 'Vezi lăcașul',
  },
  '9-23': { text: 'Toamna vine pe din două: câtă lumină, atâta întuneric. Fagii din Balcan află primii.' },
  '9-24': {
    text: 'La Filipopolis un om bogat și-a făcut o podea cu chipul Eirenei, zeița păcii.',
    cta: 'Vezi „Irina”',
  },
  '9-25': {
    text: 'Nucile cad singure, dar copiii ajută întotdeauna. Degetele negre sunt semnul unei zile bine petrecute.',
    cta: 'Alege o curte veche',
  },
  '9-26': {
    text: 'Știai că pe Dunăre, la Belene, romanii luau vamă? Castelul Dimum păzea și fluviul, și vistieria.',
    cta: 'Vezi Dimum',
  },
  '9-27': {
    text: 'Azi e Ziua Turismului. La mulți ani: există datorită unor oameni ca tine.',
    cta: 'Alege următorul loc',
  },
  '9-28': {
    text: 'În clopotele bisericii de la Șipka sunt topite și tuburi de cartușe adunate de pe câmpul de luptă.',
  },
  '9-29': {
    text: 'Pictorul Vladimir Dimitrov – Maestrul își dăruia tablourile. De pâine și acoperiș îi ajungea puțin.',
    cta: 'Vezi tablourile lui',
  },
  '9-30': {
    text: 'Ardei, roșii, vinete: în septembrie, toată Bulgaria miroase a „ciușkopek”, cuptorașul de copt ardei. Cuvântul nu există în alt dicționar.',
  },
};
