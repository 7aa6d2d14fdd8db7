import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Mănăstirea Basarabov e singura mănăstire rupestră din Bulgaria în care și azi trăiesc călugări. Sfântul Dimitrie, un păstor obișnuit din sat, se roagă aici, iar moaștele lui pleacă mai târziu la București. Până la biserica din stâncă duc patruzeci și opt de trepte. Curtea e plină de flori, iar chiliile sunt săpate chiar în stâncă: răcoroase în august și uscate în ianuarie.',
    admission: 'Gratuit',
    tips: 'Ia apă din fântâna despre care se spune că a săpat-o chiar sfântul. De la Ruse până la mănăstire e cam un sfert de oră cu mașina.',
  },
  content: {
    heroSubtitle: 'Mănăstirea în care încă are cine să-ți deschidă',
    fullDescription:
      'Celelalte mănăstiri rupestre de pe Rusenski Lom sunt goale de mult, dar la Basarbovo cineva udă florile. Curtea e îngrijită, fântâna e rece, iar niște trepte înguste duc la o biserică în stâncă. Înainte să ajungă sfânt, Dimitrie păștea vitele și îi plăcea să se roage în liniște.',
    history: [
      {
        title: 'Notat de perceptori',
        text: 'Mănăstirea apare într-un registru otoman de dări. Pentru multe locuri medievale, primul martor nu e un poet, ci omul care strânge birurile.',
      },
      {
        title: 'Păstorul de lângă râu',
        text: 'După tradiție, Dimitrie a călcat din greșeală pe un cuib de pasăre și s-a mâhnit atât de tare, că și-a pedepsit piciorul: trei ani l-a lăsat desculț, iarna și vara. Oamenii îi țin minte mila mai mult decât minunile.',
      },
      {
        title: 'Sfântul pleacă la drum',
        text: 'Într-unul dintre războaiele ruso-turce, moaștele lui sunt duse la București. Acolo izbucnește ciuma, iar orașul i se roagă noului venit. De atunci, românii îl cinstesc ca ocrotitor al capitalei lor.',
      },
      {
        title: 'Un călugăr și o mătură',
        text: 'Părintele Hrisant se așază în mănăstirea pustie. Repară trepte, curăță chilii și sădește o grădină. Așa, stânca are din nou o fereastră luminată seara.',
      },
    ],
    relatedPeople: [
      {
        name: 'Sfântul Dimitrie Basarabov',
        role: 'Păstor și pustnic',
        connection:
          'A trăit în stâncile de lângă sat. Moaștele lui sunt la București, iar mănăstirea îi poartă numele.',
      },
      {
        name: 'Părintele Hrisant',
        role: 'Călugăr (sec. XX)',
        connection: 'Redeschide mănăstirea în 1937 și își alege cea mai abruptă grădină din împrejurimi.',
      },
    ],
    nearbySites: [
      { name: 'Fântâna sfântului', distance: '0 m', description: 'Apă rece pentru o zi caldă' },
      {
        name: 'Biserica din stâncă',
        distance: '50 m',
        description: 'Patruzeci și opt de trepte până la liniște',
      },
    ],
    nearbyAttractions: [
      { distance: '11 km', description: 'Figuri care se grăbesc pe tavan' },
      { distance: '12 km', description: 'Masa de scris a unui cronicar cinstit' },
      { distance: '22 km', description: 'O cetate cu străzi pentru umeri înguști' },
    ],
    restaurants: [
      {
        name: 'Birtul „Desculț prin rouă”',
        distance: '1 km',
        description: 'Fasole de post și dovlecei copți',
      },
      { name: 'Mehana „Oaia așteaptă la ușă”', description: 'Miel nu e, e ghiveci' },
      { name: 'Ceainăria „Ghiveciul de pe stâncă”', description: 'Mentă din curte și un biscuit mic' },
      {
        name: 'Pensiunea „Ferestruica luminată”',
        distance: '1,5 km',
        description: 'Pături ușoare și mulți greieri',
      },
    ],
    mission: {
      title: 'Misiune: cu tălpile goale, ca sfântul',
      description: 'Calcă așa încât nici furnica să nu se supere.',
      tasks: [
        { text: 'Numără treptele până la biserica din stâncă' },
        { text: 'Fotografiază stânca cu chiliile' },
        { text: 'Uită-te pe unde calci zece pași încheiați și găsește cea mai mică ființă' },
        {
          text: 'Răspunde: în ce oraș e azi sfântul?',
          quizQuestion: 'În ce oraș sunt azi moaștele Sfântului Dimitrie Basarabov?',
          quizAnswer: 'București',
          quizHint: 'Capitala României.',
        },
      ],
      reward: { badge: 'Pas ușor', title: 'Oaspete în curtea din stâncă' },
    },
    funFact:
      'La București, în fiecare toamnă, mii de oameni stau la rând în fața moaștelor unui păstor dintr-un sat de lângă Ruse. Pesemne că e cel mai blând ambasador bulgar.',
    quiz: { answers: ['Roma', 'Moscova', '', 'Salonic'] },
  },
  gallery: [
    { caption: 'Mănăstirea din stâncă de la Basarbovo, în care se trăiește și azi' },
    { caption: 'Fântâna pe care, după tradiție, a săpat-o chiar sfântul' },
    { caption: 'Oi lângă râu, ca acelea pe care le păștea viitorul sfânt' },
  ],
};
