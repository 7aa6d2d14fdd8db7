import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '6-1': {
    text: 'Azi e Ziua Copilului. Regula e simplă: drumul îl alege cel mai mic din mașină.',
    cta: 'Alege un loc cu copii',
  },
  '6-2': {
    text: 'Azi, la ora douăsprezece fix, sirenele sună și toată țara se oprește un minut: pentru Botev și pentru toți cei ca el.',
    cta: 'Vezi Okolcița',
  },
  '6-3': {
    text: 'Pe stil vechi, azi e noaptea nestinarilor. În satul Bălgari, jarul se întinde în piață.',
    cta: 'Vezi Malko Tărnovo',
  },
  '6-4': {
    text: '„Radetzky” de azi e construit cu banii a peste un milion de copii. Au strâns hârtie și plante de leac.',
    cta: 'Vezi vaporul',
  },
  '6-5': {
    text: 'Azi e Ziua Mediului. În pădurile Bulgariei trăiesc și acum urși, lupi și râși, dar ei se feresc de turiști.',
    cta: 'Pornește în liniște',
  },
  '6-6': {
    text: 'Știai că, în august, la cele Șapte Lacuri ale Rilei mii de oameni în alb întâmpină ziua cu un dans în cerc?',
    cta: 'Vezi lacurile',
  },
  '6-7': {
    text: 'Primele cireșe se leagă pereche și se poartă după ureche. Cercei mai frumoși nu găsești la început de iunie.',
    cta: 'Descoperă un loc gustos',
  },
  '6-8': {
    text: 'Vârful Vihren e din marmură. De aceea strălucește și când n-are zăpadă.',
    cta: 'Vezi Vihren',
  },
  '6-9': {
    text: 'Licuricii luminează la început de vară și se sting cum aprinde cineva o lanternă.',
    cta: 'Pornește pe înserat',
  },
  '6-10': {
    text: 'Știai că în trapeza Mănăstirii Bacikovo e o masă de marmură din 1601?',
    cta: 'Vezi Bacikovo',
  },
  '6-11': {
    text: 'De Sfântul Bartolomeu, soarele se întoarce, ziceau bătrânii: pornește spre iarnă și își pune cojocul.',
    cta: 'Prinde soarele',
  },
  '6-12': {
    text: 'Traseele lungi prin Balcan pornesc de la vârful Kom. Până la mare, la Emine, sunt peste șase sute de kilometri.',
    cta: 'Vezi vârful Kom',
  },
  '6-13': {
    text: 'Cosașii pornesc pe răcoare și se opresc când încep greierii. Fânul miroase cel mai frumos la prânz.',
    cta: 'Alege o poiană',
  },
  '6-14': {
    text: 'Știai că în Biserica Boiana, de lângă Sofia, oamenii de pe pereți zâmbesc încă din 1259?',
    cta: 'Descoperă o biserică bătrână',
  },
  '6-15': {
    text: 'De Vidovden, gospodina își scotea hainele din ladă, să le vadă soarele. Moliile nu vin la sărbătoare.',
    cta: 'Vezi o casă din vremea Renașterii',
  },
  '6-16': {
    text: 'Apa cascadei Raisko Prăskalo cade de la peste o sută douăzeci de metri. Mai înaltă cascadă cu apă tot anul nu e în Bulgaria.',
    cta: 'Vezi cascada',
  },
  '6-17': {
    text: 'Lavanda înflorește și aerul bâzâie. Bulgaria e printre cei mai mari producători de ulei de lavandă din lume.',
    cta: 'Găsește un câmp mov',
  },
  '6-18': {
    text: 'Știai că Podurile Minunate din Rodopi au fost o peșteră? Tavanul i-a căzut, dar au rămas două bucăți.',
    cta: 'Vezi podurile',
  },
  '6-19': {
    text: 'Șopii, oamenii din jurul Sofiei, au câte un proverb pentru toate. Despre drumul lung zic: „Mai încet, că ne grăbim.”',
    cta: 'Pornește încet',
  },
  '6-20': {
    text: 'Orhideele nu cresc numai în ghivece. În Strandja și în Rodopii de Est sunt zeci de specii sălbatice.',
    cta: 'Pornește să le cauți',
  },
  '6-21': {
    text: 'A venit cea mai lungă zi. De la răsărit la apus sunt mai bine de cincisprezece ore: ajung pentru un vârf, o cetate și o înghețată.',
    cta: 'Alege trei locuri',
  },
  '6-22': {
    text: 'Știai că la Tatul, în Rodopi, tracii au săpat un mormânt chiar în vârful stâncii, sub cer?',
    cta: 'Vezi Tatul',
  },
  '6-23': {
    text: 'În noaptea asta se culeg ierburi. Cununa de Sânziene are șaptezeci și șapte de flori și jumătate: jumătatea e pentru boala fără nume.',
    cta: 'Găsește ierburi de leac',
  },
  '6-24': {
    text: 'Sunt Sânzienele. Soarele, se zice, joacă la răsărit, iar cine trece prin cununa cea mare e sănătos tot anul.',
    cta: 'Întâmpină răsăritul',
  },
  '6-25': {
    text: 'La Etăr apa învârte o moară, un strung și o spălătorie. Covoarele se spală într-un coș de lemn, fără detergent.',
    cta: 'Vezi Etăr',
  },
  '6-26': {
    text: 'Ardeii sunt încă verzi, iar bunicile numără deja borcanele. În Bulgaria, vara se pune la păstrare în pivniță.',
  },
  '6-27': {
    text: 'În ziua asta, în 1877, trupele ruse trec Dunărea la Sviștov. Înainte de răsărit sunt deja pe malul bulgăresc.',
    cta: 'Descoperă un loc la Dunăre',
  },
  '6-28': {
    text: 'Știai că în peștera Săeva Dupka se dau concerte? Acustica ei e gata de milioane de ani.',
    cta: 'Vezi Săeva Dupka',
  },
  '6-29': {
    text: 'Azi e Sfântul Petru. Pe masă sunt pui tineri și mere timpurii, numite și ele după sfânt.',
  },
  '6-30': {
    text: 'La Sozopol casele vechi sunt de piatră jos și de lemn sus. Jos se țineau vinul și plasele de pescuit.',
    cta: 'Vezi Sozopol',
  },
};
