import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "„Tăcută, alba Dunăre se-nvolbură” se cântă despre vaporul acesta, deși cel adevărat s-a dus de mult la fier vechi. „Radetzky” de azi e copia lui exactă, construită în anii '60 din mărunțișul a peste un milion de elevi din toată țara. La bord sunt cabinele, puntea căpitanului și salonul unde, pe 17 mai 1876, pasagerii grădinari scot armele și se dovedesc a fi cetașii lui Botev.",
    workingHours: '09:00–17:00 (mar–dum)',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Vaporul cumpărat din mărunțiș de școlari',
    fullDescription:
      '„Radetzky” stă la cheiul din Kozlodui, lustruit și gata, de parcă peste un minut ar da semnalul. Cândva era un vapor obișnuit de pasageri, cu mic dejun, mobilă de pluș și orar. Apoi se urcă un grup de grădinari cu lăzi suspect de grele. Azi la bord se intră cu bilet, iar pe căpitan nu-l mai miră nimic.',
    history: [
      {
        title: 'Poșta de pe Dunăre',
        text: 'Compania austriacă lansează un vapor nou și iute și îl botează după un mareșal vestit. Duce călători, scrisori și știri între orașele de pe fluviu. Nimeni nu bănuiește că, într-o zi, vaporul însuși va fi o știre.',
      },
      {
        title: 'Un semnal și uniforme',
        year: '17 mai 1876',
        text: 'La semnul unui trompetist, grădinarii deschid lăzile și în câteva minute sunt soldați. Botev îi promite căpitanului că pasagerii nu vor păți nimic și se ține de cuvânt. Vaporul se oprește la Kozlodui.',
      },
      {
        title: 'Un cântec mai iute decât vaporul',
        text: 'Ivan Vazov află întâmplarea și scrie o poezie. Învățătorul Ivan Karadjov îi face melodia, și în curând o cântă oameni care n-au văzut niciodată Dunărea. Cântecul trăiește mai mult decât mașinile.',
      },
      {
        title: 'Un milion de mici donatori',
        text: 'Ziarista Liliana Lozanova îi cheamă pe copii să aducă înapoi vaporul „Radetzky”. Ei strâng hârtie, vând plante de leac și își dau banii de buzunar. Vaporul cel nou e gata tocmai la timp pentru cei nouăzeci de ani de la marșul cetei.',
      },
      {
        title: 'O punte de comandă pentru toți',
        year: 'Azi',
        text: 'Înăuntru sunt salonul, cabinele și lucruri ale cetașilor. Scândurile scârțâie ușor, fluviul leagănă ușor și, chiar și pe un vapor legat la chei, fără să vrei te ții de balustradă.',
      },
    ],
    relatedPeople: [
      {
        role: 'Poet și voievod (1848–1876)',
        quote: '„Domnule căpitan! Domnilor pasageri!”',
        connection: 'Cu vorbele acestea începe scrisoarea pe care o înmânează la bord.',
      },
      {
        name: 'Dagobert Engländer',
        role: 'Căpitanul vaporului „Radetzky” (sec. XIX)',
        connection:
          'E silit să oprească la Kozlodui. Mai târziu povestește întâmplarea și nu-și ascunde admirația pentru cetași.',
      },
      {
        name: 'Liliana Lozanova',
        role: 'Ziaristă (sec. XX)',
        connection: 'Pornește inițiativa copiilor pentru vaporul cel nou.',
      },
    ],
    nearbySites: [
      { name: 'Puntea de comandă', distance: '0 m', description: 'Cea mai bună vedere spre fluviu' },
      {
        name: 'Malul de la Kozlodui',
        distance: '100 m',
        description: 'Aici calcă ceata pe pământul de acasă',
      },
    ],
    nearbyAttractions: [
      { distance: '150 m', description: 'Prima oprire din drumul cetei' },
      { distance: '90 km', description: 'Orașul de sub muntele lui Botev' },
    ],
    restaurants: [
      { name: 'Restaurantul „Somnul fără bilet”', description: 'Pește de fluviu la grătar' },
      { name: 'Birtul „Grădinarul cu secret”', description: 'Legume despre care nu întrebăm' },
      { name: 'Cafeneaua „Al doilea semnal”', description: 'O cafea înainte de plecare' },
      { name: 'Hotel „Cabină pe uscat”', distance: '850 m', description: 'Nu se leagănă, s-a verificat' },
    ],
    mission: {
      title: 'Misiune: grădinari la bord',
      description: 'Urcă la bord ca pasager și descoperă cine s-a deghizat.',
      tasks: [
        { text: 'Găsește puntea de comandă și arată încotro curge fluviul' },
        { text: 'Fotografiază vaporul de pe mal' },
        { text: 'Cântă sau citește prima strofă a cântecului despre Radetzky' },
        {
          text: 'Răspunde: cine scrie versurile?',
          quizQuestion: 'Ce poet scrie poezia „Radetzky”?',
          quizHint: 'A scris și „Sub jug”.',
        },
      ],
      reward: { badge: 'Bilet fără întoarcere', title: 'Mus pe Radetzky' },
    },
    funFact:
      'Noul „Radetzky” e construit după desene și fotografii vechi. Donatorii lui sunt peste un milion, așa că, dacă vor să urce toți deodată, au de așteptat câțiva ani.',
    quiz: { answers: ['', '', '', 'Nikola Vapțarov'] },
  },
  gallery: [
    { caption: 'Vaporul „Radetzky” pe alba, tăcuta Dunăre' },
    { caption: 'Un clopot ca acela care petrece vapoarele de la chei' },
    { caption: 'O ancoră pe malul Dunării, gata de o odihnă lungă' },
  ],
};
