import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '„Troerucița” se numește icoana făcătoare de minuni cu trei mâini pentru care lumea vine de veacuri la Mănăstirea Troian. E cea mai mare din Stara Planina și a treia din țară, iar biserica ei e pictată de Zahari Zograf la sfârșitul anilor 1840. Pictorul își dă voie să se picteze și pe el însuși. Într-o cămăruță, călugării îl ascund pe Levski, care întemeiază un comitet revoluționar chiar în chilii.',
    admission: 'Gratuit (parcare: 2 leve, 1 €)',
    tips: 'Găsește autoportretul lui Zahari Zograf, lângă fereastră, și Judecata de Apoi, pe zidul de afară. La Oreșak, în vecini, e o expoziție de meșteșuguri.',
  },
  content: {
    heroSubtitle: 'Mănăstirea cu a treia mână',
    fullDescription:
      'Mănăstirea Troian e veselă la chip și serioasă la suflet. Pe dinafară, zidurile ei sunt pline de picturi colorate: sfinți, animale și draci cu multă treabă. Înăuntru arde o candelă în fața unei icoane în care Maica Domnului are trei mâini. Călugării cresc pruni, primesc oaspeți, iar pe vremuri ascundeau revoluționari.',
    history: [
      {
        title: 'Un dar pe drum',
        year: 'Secolul al XVII-lea',
        text: 'Tradiția vorbește despre un călugăr plecat de la Muntele Athos cu o icoană pentru Țara Românească. A tras peste noapte la pustnicul de lângă râu, iar dimineața calul n-a mai vrut să plece. Icoana a rămas, și în jurul ei a crescut o mănăstire.',
      },
      {
        title: 'O cupolă fără arhitect',
        text: 'Meșterul Konstantin din Peștera ridică biserica mare în fâșii de piatră și de cărămidă. Nu desenează ca la școală, ci măsoară cu sfoara și cu ochiul. Cupola stă exact unde a lăsat-o.',
      },
      {
        title: 'Omul cu pensulele',
        text: 'Zahari Zograf pictează biserica pe dinăuntru și pe dinafară. Face Judecata de Apoi, anii omului ca o roată și, la urmă, pe el însuși. Pe vremea aceea, pictorii rar semnează. El lasă un chip întreg.',
      },
      {
        title: 'Comitet în rasă',
        text: 'Vasil Levski, care a fost și el călugăr, găsește aici oameni de-un gând cu el. Starețul care binecuvântează toată ziua depune seara jurământul într-un comitet secret. Dulapul dintr-una dintre chilii are fund dublu și o ușă pentru urgențe.',
      },
      {
        title: 'Clopote și prune',
        year: 'Azi',
        text: 'În mănăstire trăiesc și azi călugări. În august, de Sfânta Maria Mare, curtea se umple de oameni din toate împrejurimile. În rest te întâmpină pisicile, o cișmea și un călugăr cu o legătură mare de chei.',
      },
    ],
    relatedPeople: [
      {
        name: 'Zahari Zograf',
        role: 'Pictor (1810–1853)',
        connection:
          'Picturile de aici sunt printre cele mai coapte lucrări ale lui. Autoportretul se uită la oamenii care intră.',
      },
      {
        name: 'Starețul Macarie',
        role: 'Călugăr și revoluționar (sec. XIX)',
        connection: 'Conduce comitetul secret al călugărilor și îl ascunde pe Levski.',
      },
      {
        name: 'Patriarhul Maxim',
        role: 'Patriarh al Bulgariei (1914–2012)',
        connection: 'Vine la mănăstire de mic, iar mormântul îi e tot aici, după dorința lui.',
      },
    ],
    nearbySites: [
      {
        name: 'Chilia cu ascunzătoarea',
        distance: '0 m',
        description: 'Un dulap vechi cu o taină în spatele scândurilor',
      },
      {
        name: 'Picturile de pe zidul de afară',
        description: 'O poveste în imagini pentru oameni care nu se grăbesc',
      },
    ],
    nearbyAttractions: [
      { distance: '3 km', description: 'Urs, vultur și fluturi, la câteva minute de drum' },
      { distance: '9 km', description: 'Oale și modele care seamănă cu niște picături' },
      {
        name: 'Oreșak',
        distance: '4 km',
        description: 'Un sat cu o expoziție de meșteșuguri și cu multe prune',
      },
    ],
    restaurants: [
      { name: 'Birtul „Pruna cu statut”', description: 'Păstrăv și prăjitură cu prune, pe malul râului' },
      { name: 'Mehana „Picătura de Troian”', description: 'Friptură în farfurie de lut pestriță' },
      { name: 'Ceainăria „A treia mână ține ceașca”', description: 'Plante din Balcan și miere de casă' },
      {
        name: 'Hotel „Râul vorbește în somn”',
        distance: '1 km',
        description: 'Pături, lemn și vuietul râului Cerni Osăm',
      },
      { name: 'Pensiunea „Curtea cu pruni”', description: 'Un leagăn sub cel mai bătrân pom' },
    ],
    mission: {
      title: 'Misiune: ușa din dulap',
      description: 'Desparte treaba călugărului de treaba conspiratorului, dacă poți.',
      tasks: [
        { text: 'Găsește roata vieții printre picturile de pe zidul de afară și arată pe ea vârsta ta' },
        { text: 'Fotografiază biserica pictată pe dinafară' },
        { text: 'Oprește-te la chilia în care s-a ascuns Levski și găsește ascunzătoarea' },
        {
          text: 'Răspunde: ce pictor a pictat biserica?',
          quizQuestion: 'Ce pictor a pictat biserica mare și s-a pus și pe el în ea?',
          quizHint: 'Al doilea nume al lui e vechiul cuvânt pentru pictor de icoane.',
        },
      ],
      reward: { title: 'Trimis în taină' },
    },
    funFact:
      'Pe unul dintre zidurile de afară, viața e pictată ca o roată. Omul urcă, se așază în vârf, puternic și mândru, apoi coboară, iar ziua și noaptea învârtesc roata fără oprire.',
    quiz: { answers: ['', 'Stanislav Dospevski', 'Hristo Țokev', 'Toma Vișanov'] },
  },
  gallery: [
    { caption: 'Mănăstirea Troian și biserica ei pictată' },
    { caption: 'O cupolă din biserica pictată de Zahari Zograf' },
    { caption: 'Icoana care, după tradiție, nu vrea să mai plece' },
  ],
};
