import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Peruștița luptă până la capăt în primăvara lui 1876, iar muzeul păstrează numele celor care aleg moartea în locul robiei. Kocio Cestimenski e cel mai cunoscut dintre ei, cântat de Vazov în „Epopeea uitaților”. Povestea merge de la școala în care preda Petăr Bonev până la Biserica Arhanghelul Mihail, ale cărei ziduri poartă și azi urmele obuzelor.',
    admission: '2 leve (1 €) / 1 levă (0,50 €) elevi și studenți',
  },
  content: {
    heroSubtitle: 'Orașul unui cizmar neînduplecat',
    fullDescription:
      'În 1876, Peruștița are o școală, o biserică nouă și oameni hotărâți să trăiască liberi măcar câteva zile. Când scăpare nu mai e, apărătorii se închid în Biserica Arhanghelul Mihail. Muzeul vorbește despre ei fără vorbe mari: printr-o haină, o pușcă, un caiet, o scrisoare. Mergi apoi la biserică, la câteva străzi mai sus. Zidurile ei sunt lăsate așa cum au rămas.',
    history: [
      {
        title: 'O școală cu direcție',
        year: 'Secolul al XIX-lea',
        text: 'Învățătorul Petăr Bonev predă citire, istorie și încă ceva, care nu intră în carnet. Seara, elevii lui sunt oameni mari care vor să afle cum se trăiește fără stăpân.',
      },
      {
        title: 'Orașul se ridică',
        year: '23 aprilie 1876',
        text: 'Cei din Peruștița aleg să se răscoale, deși satele vecine încearcă să-i oprească. Sapă tranșee pe deal, toarnă gloanțe și își ascund copiii. Ajutorul pe care se bizuie nu mai vine.',
      },
      {
        title: 'Asediul bisericii',
        year: 'Mai 1876',
        text: 'Întâi vin bașbuzucii, apoi și armata, cu tunuri. În biserică sunt sute de oameni, care rezistă zile la rând. Kocio Cestimenski și soția lui iau o hotărâre despre care se va vorbi mereu în șoaptă.',
      },
      {
        title: 'Odă pentru un cizmar',
        text: 'În „Epopeea uitaților”, Vazov scrie despre Kocio și pune un cizmar obișnuit lângă numele cele mai mari. De atunci, elevii din toată țara știu numele micii Peruștițe.',
      },
      {
        title: 'Tăcere cu ferestre',
        year: 'Azi',
        text: 'Muzeul e aproape de centru, iar biserica distrusă, la câteva minute de mers. Lângă ea e școala veche. După răscoală, o englezoaică, Lady Strangford, face din ea spital pentru supraviețuitori.',
      },
    ],
    relatedPeople: [
      {
        name: 'Petăr Bonev',
        role: 'Învățător și conducător al răscoalei (1839–1876)',
        connection: 'Pregătește Peruștița pentru răscoală și moare apărând-o.',
      },
      {
        name: 'Kocio Cestimenski',
        role: 'Cizmar († 1876)',
        connection: 'Rămâne în biserică împreună cu familia, până în ultimul ceas.',
      },
    ],
    nearbySites: [
      { name: 'Biserica Arhanghelul Mihail', distance: '500 m', description: 'Ziduri cu urmele asediului' },
      {
        name: 'Odaia învățătorului',
        distance: '0 m',
        description: 'Un caiet, o bancă și un plan de răscoală',
      },
    ],
    nearbyAttractions: [
      { distance: '2,5 km', description: 'Arcade roșii din vremea primelor biserici' },
      { distance: '20 km', description: 'Alt oraș care a ținut piept mult timp' },
      {
        name: 'Cetatea de deasupra Peruștiței',
        distance: '3 km',
        description: 'Rămășițe de ziduri și priveliște spre Tracia',
      },
    ],
    restaurants: [
      { name: 'Birtul „Frunză de viță”', description: 'Sarmale și pâine proaspătă din grâu trac' },
      { name: 'Restaurantul „Câmpia Tracă”', description: 'Ardei copți și vin de Peruștița' },
      { name: 'Cafeneaua „Umbră de tei”', description: 'Cafea și apă într-o curte cu viță' },
      {
        name: 'Pensiunea „Curtea primăverii”',
        distance: '400 m',
        description: 'Camere curate și multă verdeață',
      },
    ],
    mission: {
      title: 'Misiune: drumul cizmarului',
      description: 'Străbate distanța dintre un nume și o hotărâre.',
      tasks: [
        { text: 'Găsește în muzeu portretul lui Petăr Bonev sau al lui Kocio Cestimenski' },
        { text: 'Fotografiază pe dinafară Biserica Arhanghelul Mihail' },
        { text: 'Stai un minut în fața zidului cu urme de obuze' },
        {
          text: 'Răspunde: ce meserie are Kocio?',
          quizQuestion: 'Ce meserie are Kocio Cestimenski?',
          quizAnswer: 'Cizmar',
          quizHint: 'Lucrează cu piele, sulă și ață groasă.',
        },
      ],
      reward: { badge: 'Amintirea Peruștiței', title: 'Elevul lui Bonev' },
    },
    funFact:
      'Vazov își numește oda despre Peruștița simplu, „Kocio”. Un singur nume mic ajunge ca un oraș întreg să fie ținut minte.',
    quiz: { answers: ['', 'Fierar', 'Olar', 'Brutar'] },
  },
  gallery: [
    { caption: 'Biserica arsă din Peruștița, orașul celor curajoși' },
    { caption: 'O biserică precum cea în care se închid apărătorii' },
    { caption: 'Lumânări pentru cei care aleg libertatea' },
  ],
};
