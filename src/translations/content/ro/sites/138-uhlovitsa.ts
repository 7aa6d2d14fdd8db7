import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Mica peșteră Uhlovița, deasupra satului Moghilița, păstrează corali de piatră care cresc în sus, în lături și pe unde le trece prin minte. Peștera e scurtă, dar în fund are o cascadă de piatră albă încremenită și câteva lacuri mici, pline primăvara. Până la intrare urci pe o scară abruptă de metal, care e ea însăși o aventură. Numele îi vine probabil de la bufnițele care locuiau cândva aici.',
    workingHours: '10:00–17:00 (vara), 10:00–15:00 (iarna)',
    admission: '5 leve (2,50 €)',
    tips: 'Nu urca cu genți și cărucioare: scara vrea mâinile libere. La Moghilița e și Konakul Agușev, un conac mare din secolul al XIX-lea.',
  },
  content: {
    heroSubtitle: 'Un recif de corali fără niciun pește',
    fullDescription:
      'La Uhlovița urci pe o scară și apoi cobori la corali. Nu sunt adevărați, dar a uitat cineva să le spună: se împletesc ca un recif peste care în orice clipă va trece un pește. La capăt așteaptă o cascadă albă de piatră, care s-a oprit acum câteva milenii și n-a mai pornit. Peștera e mică, dar nu lasă loc liber pentru plictiseală.',
    history: [
      {
        title: 'Corali din umezeală',
        year: 'Mii de ani',
        text: 'Un strat subțire de apă trece pe piatră și lasă câte puțină calcită. Unele forme cresc fără să țină seama unde e jos și unde e sus.',
      },
      {
        title: 'Cine face „uhu” în întuneric',
        year: 'Vremuri de demult',
        text: 'Oamenii locului spun că numele vine de la o bufniță căreia îi plăcea să se așeze la intrare. Închipuie-ți un cioban care aude seara un sunet dintr-o gaură în stâncă. Bine a făcut că i-a dat locului numele bufniței, nu al stafiilor.',
      },
      {
        title: 'Casca intră prima',
        year: 'Sfârșitul anilor 1960',
        text: 'Dimităr și Gheorghi Raicev cercetează sălile și văd cascada albă. Fac un plan pe foi ude. Apoi povestesc atât de convingător, că trebuie pusă o scară și pentru ceilalți.',
      },
      {
        title: 'O ușă pentru toți genunchii',
        year: 'Anii 1980',
        text: 'Peștera e luminată și deschisă pentru vizitatori. Scara e abruptă și cinstită: încă înainte de casa de bilete afli dacă ai încălțămintea potrivită.',
      },
    ],
    relatedPeople: [
      {
        name: 'Speologii din Smolian',
        role: 'Exploratori cu mâneci ude',
        connection: 'Cercetează Uhlovița și le lasă oaspeților doar plăcerea, fără târâș.',
      },
    ],
    nearbySites: [
      { name: 'Coralii de piatră', distance: '0 m', description: 'Niciunul dintre ei n-a văzut marea' },
      { name: 'Cascada albă', description: 'Apă care a hotărât să rămână piatră' },
    ],
    nearbyAttractions: [
      { name: 'Konakul Agușev', distance: '3 km', description: 'O moșie mare cu multe coșuri' },
      { distance: '11 km', description: 'Un oraș cu muzeu și cu un vecin înstelat' },
      { distance: '16 km', description: 'Un vârf din Rodopi fără sentimente ascuțite' },
    ],
    restaurants: [
      { name: 'Mehana „Coral fără sare”', description: 'Fasole de Smilian și cartofi cu mărar' },
      { name: 'Birtul „Buha a comandat devreme”', description: 'Ciorbă de miel și ardei' },
      { name: 'Ceainăria „Scară până la zaharniță”', description: 'Tei, un biscuit și odihnă pentru gambe' },
      {
        name: 'Pensiunea „Bufnița din tura de noapte”',
        distance: '3,5 km',
        description: 'Noapte întunecată și somn lung',
      },
    ],
    mission: {
      title: 'Misiune: scafandru pe uscat',
      description: 'Vizitează un recif fără să-ți uzi părul.',
      tasks: [
        { text: 'Urcă scara cu amândouă mâinile libere și numără-i treptele' },
        { text: 'Fotografiază intrarea sau scara spre peșteră' },
        { text: 'Găsește un coral care crește într-o parte' },
        {
          text: 'Răspunde: ce pasăre de noapte i-a dat numele peșterii?',
          quizQuestion: 'Ce pasăre de noapte i-a dat, probabil, numele Uhloviței?',
          quizAnswer: 'Bufniță',
          quizHint: 'În povești e înțeleaptă și își întoarce capul aproape de tot.',
        },
      ],
      reward: { badge: 'Coral uscat', title: 'Scafandru din Moghilița' },
    },
    funFact:
      'În Uhlovița, lacurile mici se umplu după zăpada și ploaia de sus. Peștera nu vede vremea, dar o află cu întârziere.',
    quiz: { answers: ['', 'Privighetoare', 'Pescăruș', 'Cuc'] },
  },
  gallery: [
    { caption: 'Bazine de piatră cu apă limpede în peștera Uhlovița' },
    { caption: 'Degete de piatră care cresc în sus, spre picături' },
    { caption: 'Un liliac sub boltă, vecinul de noapte al bufniței' },
  ],
};
