import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '1-1': {
    text: 'Azi copiii umblă cu sorcova, o nuia de corn. Cornul înflorește primul și de aceea aduce sănătate tot anul.',
    cta: 'Alege primul loc',
  },
  '1-2': {
    text: 'Până la Bobotează țin Zilele Murdare. Bătrânii credeau că atunci umblă noaptea pe drumuri karakondjulii, demonii iernii.',
    cta: 'Descoperă un drum sigur',
  },
  '1-3': {
    text: 'Știai că Turnul lui Hrelio din Mănăstirea Rila e cu cinci secole mai vechi decât biserica de lângă el?',
    cta: 'Vezi Mănăstirea Rila',
  },
  '1-4': {
    text: 'În ziua asta, în 1878, trupele generalului Gurko intră în Sofia și orașul e liber.',
    cta: 'Vezi biserica-memorial',
  },
  '1-5': {
    text: 'În noaptea de Bobotează se deschide cerul, ziceau bătrânii. Cine îl vede își poate pune o dorință.',
    cta: 'Descoperă un loc cu cer',
  },
  '1-6': {
    text: 'În ziua asta, în 1848, se naște Hristo Botev. La Kalofer, bărbații joacă hora în apa înghețată a Tundjei.',
    cta: 'Vezi casa lui Botev',
  },
  '1-7': {
    text: 'Azi e Sfântul Ioan. În multe locuri, cei cu numele ăsta sunt udați cu apă de la cișmea, oricât ar fi de frig.',
    cta: 'Alege următoarea oprire',
  },
  '1-8': {
    text: 'Dansatorii de pe pereții peșterii Magura sunt pictați cu guano de liliac.',
    cta: 'Vezi Peștera Magura',
  },
  '1-9': {
    text: 'În ziua asta, în 1878, la Șeinovo se încheie luptele pentru trecătoarea Șipka.',
    cta: 'Vezi vârful Șipka',
  },
  '1-10': {
    text: 'Bulgarul clatină din cap pentru „da” și dă din cap pentru „nu”. Călătorii se încurcă de secole.',
    cta: 'Descoperă mai multe',
  },
  '1-11': {
    text: 'Cusăturile stau pe marginile cămășii pentru că pe acolo, ziceau bunicile, se poate strecura răul.',
    cta: 'Descoperă un muzeu cu cusături',
  },
  '1-12': {
    text: 'Munților Stara Planina li se mai spune Balcan și de la ei își are numele întreaga peninsulă.',
    cta: 'Vezi locurile de la munte',
  },
  '1-13': {
    text: 'În ziua asta, în 1863, se naște la Sviștov Aleko Konstantinov, tatăl lui Bai Ganio și al drumeției bulgărești.',
    cta: 'Vezi casa lui Aleko',
  },
  '1-14': {
    text: 'Pe stil vechi, azi e Anul Nou. În satele de lângă Pernik, survakarii, mascați cu tălăngi grele, gonesc răul toată noaptea.',
    cta: 'Alege o plimbare de iarnă',
  },
  '1-15': {
    text: 'Știai că cel mai vechi aur prelucrat din lume a fost găsit lângă Varna, la săpături pentru un cablu?',
    cta: 'Vezi aurul din Varna',
  },
  '1-16': {
    text: 'În ziua asta, în 1878, călăreții căpitanului Burago intră în Plovdiv. Erau doar vreo șaizeci de oameni.',
    cta: 'Plimbă-te prin Orașul vechi',
  },
  '1-17': {
    text: 'E Sfântul Antonie: prin unele părți nu se fierbe fasole, ca să nu se supere vărsatul, și se împart turte cu miere.',
    cta: 'Descoperă un loc gustos',
  },
  '1-18': {
    text: 'De Sfântul Atanasie, sfântul iese pe munte în cămașă de mătase și strigă: „Du-te, iarnă, vino, vară!”',
    cta: 'Pornește spre munte',
  },
  '1-19': {
    text: 'În Bulgaria sunt peste șase sute de izvoare minerale. În unele s-au îmbăiat și romanii.',
    cta: 'Descoperă un loc cald',
  },
  '1-20': {
    text: 'Azi Biserica îl cinstește pe patriarhul Eftimie. În 1393 rămâne lângă oamenii lui în orașul Tărnovo, căzut în mâna otomanilor.',
    cta: 'Vezi cetatea Țarevets',
  },
  '1-21': {
    text: 'E ziua moașelor. Odinioară, mamele tinere îi duceau babei care le-a moșit săpun, un prosop și o turtă caldă.',
    cta: 'Alege o plimbare în familie',
  },
  '1-22': {
    text: 'Pentru un kilogram de ulei de trandafiri e nevoie de peste trei tone de flori, culese înainte de prânz.',
    cta: 'Vezi Muzeul Trandafirului',
  },
  '1-23': {
    text: 'Primului abecedar bulgăresc, din 1824, i se spune Abecedarul cu pește, fiindcă pe ultima pagină e o balenă.',
    cta: 'Descoperă o școală veche',
  },
  '1-24': {
    text: 'Știai că în Peștera Devetașka iernează zeci de mii de lilieci? Chiar acum dorm cu capul în jos.',
    cta: 'Vezi Peștera Devetașka',
  },
  '1-25': {
    text: 'În 1895, vreo trei sute de oameni pornesc cu Aleko spre Cerni Vrăh. Așa începe drumeția bulgărească.',
    cta: 'Alege-ți vârful',
  },
  '1-26': {
    text: 'Vestitul Călăreț din Madara e săpat la 23 de metri înălțime și călărește pe stâncă de treisprezece secole.',
    cta: 'Vezi Călărețul din Madara',
  },
  '1-27': {
    text: 'Chirilicul e al treilea alfabet oficial al Uniunii Europene. Îl vezi și pe bancnotele euro.',
    cta: 'Descoperă o carte veche',
  },
  '1-28': {
    text: 'John Atanasoff, unul dintre părinții calculatorului, e fiul unui bulgar din satul Boiadjik, de lângă Iambol.',
    cta: 'Descoperă ceva deștept',
  },
  '1-29': {
    text: 'În Rodopi, cimpoaiele joase, kaba gaida, cântă împreună câte o sută. Se zice că atunci îngână și muntele.',
    cta: 'Ascultă Rodopii',
  },
  '1-30': {
    text: 'În 1905, studentul Stamen Grigorov descoperă cine încheagă iaurtul: o bacterie botezată după Bulgaria.',
  },
  '1-31': {
    text: 'La sfârșitul lui ianuarie, Pernikul se umple de mii de măști și tălăngi. Festivalul „Surva” trezește primăvara.',
    cta: 'Alege o aventură de iarnă',
  },
};
