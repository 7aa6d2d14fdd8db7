import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pe 6 septembrie 1885, Principatul Bulgariei și Rumelia Orientală se unesc aproape fără un foc de armă, iar Plovdivul e în miezul întâmplării. Muzeul de istorie vorbește despre Unirea din 1885 în clădirea în care se întrunea Adunarea Regională. Telegrame, steaguri și portrete arată cât de curajoasă și cât de riscantă a fost hotărârea. Printre eroi, aproape fiecare bulgar recunoaște numele propriei străzi.',
    workingHours: '10:00–17:00 (mar–dum)',
    admission: '5 leve (2,50 €)',
  },
  content: {
    heroSubtitle: 'Ziua în care două se fac una',
    fullDescription:
      'Între 1878 și 1885, mergi de la Sofia la Plovdiv și pe la mijloc treci o graniță, deși de ambele părți bunicile coc aceeași banitsa (plăcintă cu brânză). Muzeul de istorie povestește cum se termină treaba asta: cu telegrame, câțiva călăreți, un guvernator trezit din somn și multe pălării aruncate în aer. Clădirea e făcută pentru parlamentul Rumeliei Orientale. Ultimul lucru important pe care l-a auzit e că un asemenea stat nu mai există.',
    history: [
      {
        title: 'O graniță pe la mijloc',
        text: 'Marile Puteri îi împart pe bulgarii abia eliberați. Nordul devine principat, iar Tracia, o provincie cu nume ciudat și cu semn străin pe timbre. Oamenii îl rostesc, oftează și se căsătoresc mai departe peste graniță.',
      },
      {
        title: 'Un parlament din Italia',
        year: 'Anii 1880',
        text: 'Arhitectul Pietro Montani proiectează o sală pentru deputații provinciei. În ea se vorbește în bulgară, greacă și turcă. Cele mai lungi certuri sunt însă pentru unul și același lucru: până când o să fim două țări?',
      },
      {
        title: 'Treziți-l pe guvernator!',
        year: '6 septembrie 1885',
        text: 'În zori, răsculații și soldații înconjoară reședința. Guvernatorul Gavril Krăstevici spune că e și el bulgar și nu se împotrivește. Până la prânz, Rumelia e deja trecut.',
      },
      {
        title: 'Un principe în tren',
        year: 'Septembrie 1885',
        text: 'Principele Battenberg primește Unirea cu îndoieli și sosește la Plovdiv printre flori. Puțin mai târziu, Serbia vecină atacă, iar tânăra armată trebuie să apere granița cea nouă. Se descurcă.',
      },
      {
        title: 'O sală de amintiri',
        year: 'Azi',
        text: 'În clădire stau steaguri, fotografii și lucruri ale oamenilor din noaptea aceea. Pe 6 septembrie orașul sărbătorește cu concerte și artificii. Dacă ești aici atunci, ia-ți o pălărie de aruncat.',
      },
    ],
    relatedPeople: [
      {
        role: 'Scriitor și revoluționar (1850–1889)',
        connection: 'Conduce comitetul secret care pregătește Unirea.',
      },
      {
        name: 'Prodan Tișkov, zis Ciardafon cel Mare',
        role: 'Revoluționar (1860–1906)',
        connection: 'Aduce răsculați din Goliamo Konare la Plovdiv. Porecla lui sună deja a titlu.',
      },
      {
        name: 'Gavril Krăstevici',
        role: 'Ultimul guvernator al Rumeliei Orientale (1817–1898)',
        connection: 'Ar putea chema trupe străine, dar nu o face și își lasă locul.',
      },
    ],
    nearbySites: [
      { name: 'Sala Unirii', distance: '0 m', description: 'Steaguri și oameni cu mustăți' },
      { name: 'Piața Săedinenie', distance: '50 m', description: 'Un loc de întâlniri și de salve' },
    ],
    nearbyAttractions: [
      { distance: '350 m', description: 'Caldarâm, streșini și trei coline' },
      { distance: '450 m', description: 'Kukeri și cimpoaie în spatele unei fațade curbate' },
      { distance: '550 m', description: 'Rânduri de marmură sub strada mare' },
    ],
    restaurants: [
      {
        name: 'Restaurantul „Pașaport de Rumelia”',
        description: 'Mâncăruri de ambele părți ale fostei granițe',
      },
      { name: 'Birtul „S-a răcit telegrama”', description: 'Meniul zilei pentru vestitori grăbiți' },
      { name: 'Cofetăria „Două într-una”', description: 'Tort de ciocolată cu cremă de vanilie' },
      { name: 'Hotel „Guvernatorul doarme”', description: 'Dimineți liniștite și perdele groase' },
    ],
    mission: {
      title: 'Misiune: o telegramă la Sofia',
      description: 'Dă vestea înainte să ți-o ia cineva înainte.',
      tasks: [
        { text: 'Găsește pe o hartă granița dintre Principatul Bulgariei și Rumelia Orientală' },
        { text: 'Fotografiază clădirea muzeului' },
        { text: 'Compune o telegramă despre Unire care să n-aibă mai mult de șapte cuvinte' },
        {
          text: 'Răspunde: ce sărbătorim pe 6 septembrie?',
          quizQuestion: 'Ce sărbătoare e pe 6 septembrie?',
          quizAnswer: 'Unirea',
          quizHint: 'Cuvântul înseamnă că două părți se fac una.',
        },
      ],
      reward: { badge: 'Unificator', title: 'Vestitor din Plovdiv' },
    },
    funFact:
      'Împreună cu răsculații intră în Plovdiv și învățătoarea Nedialka Șileva, cu sabia în mână. De atunci i se spune prințesa Unirii.',
    quiz: { answers: ['Independența', 'Eliberarea', '', 'Ziua literelor'] },
  },
  gallery: [
    { caption: 'Clădirea în care se întrunea Adunarea Regională a Rumeliei Orientale' },
    { caption: 'Un steag din zilele în care dispare granița' },
    { caption: 'Un clopot care dă de știre că s-a făcut Unirea' },
  ],
};
