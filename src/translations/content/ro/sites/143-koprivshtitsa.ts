import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Koprivștița e un oraș întreg în culori: albastru, ocru, cărămiziu și vișiniu, iar printre ziduri curge Topolnița. Aproape patru sute de clădiri sunt monumente de cultură, cele mai multe din secolul al XIX-lea, iar în multe încă se locuiește. Aici sunt casele memoriale Kableșkov, Karavelov, Benkovski, Debelianov, Oslekov și Liutov. Pe podețul de piatră de unde a răsunat prima pușcă, în aprilie 1876, copiii întreabă mereu dacă a fost înfricoșător.',
    workingHours: 'Tot anul',
    admission: 'Gratuit (casele-muzeu cu bilet)',
    tips: 'Un bilet comun iese mai ieftin decât șase separate. Vino într-o zi de lucru sau rămâi peste noapte: seara orașul e aproape singur.',
  },
  content: {
    heroSubtitle: 'Case albastre lângă un râu curajos',
    fullDescription:
      'Koprivștița se poate vizita după culori: albastrul casei Liutov, ocrul zidurilor, vișiniul porților. Se poate și după podurile care sar peste Topolnița și peste pâraiele ei. Sau poți pur și simplu să te iei după o pisică. Mai devreme sau mai târziu, toate drumurile trec pe lângă podul pe care, în aprilie 1876, o pușcă spune că așteptarea s-a terminat.',
    history: [
      {
        title: 'Ciobani cu socoteli de departe',
        year: 'Până în secolul al XVIII-lea',
        text: 'Oamenii din Koprivștița cresc turme uriașe și fac negoț până la Constantinopol și în Egipt. Se întorc cu bani, cu stofe și cu dorința ca și casa lor să se vadă de pe dealul de peste drum.',
      },
      {
        title: 'De trei ori de la capăt',
        text: 'Cete de tâlhari atacă și ard așezarea de câteva ori. Oamenii se întorc, repară cișmelele și ridică iar ziduri. De aceea aproape tot ce vezi e din secolul al XIX-lea.',
      },
      {
        title: 'O pușcă pe pod',
        year: '20 aprilie 1876',
        text: 'Răscoala izbucnește mai devreme decât fusese vorba. Pe podețul de piatră de peste râul Biala, Gheorghi Tihanek trage primul. Clopotele bat, femeile cos steaguri, iar orașul e liber pentru scurtă vreme.',
      },
      {
        title: 'Băiatul care se va întoarce',
        text: 'Se naște Dimcio Debelianov. Trăiește departe de aici și visează la casa părintească, la curtea liniștită și la mama din prag. Poezia lui o știu pe de rost și oameni care n-au venit niciodată.',
      },
      {
        title: 'Cântec până la ultimul deal',
        year: 'Din 1965',
        text: 'O dată la câțiva ani, Koprivștița adună cântăreți și instrumentiști din toată țara. Scenele sunt pe pajiștile de deasupra orașului, iar cimpoaiele se aud încă de la gară, care, fie vorba între noi, e la câțiva kilometri.',
      },
    ],
    relatedPeople: [
      {
        role: 'Scriitor și revoluționar (cca 1834–1879)',
        connection:
          'S-a născut la Koprivștița. În „Bulgari din vremuri vechi” râde de oameni pe care se vede că-i cunoștea bine.',
      },
      {
        role: 'Poet (1887–1916)',
        quote: '„Să te întorci în casa părintească…”',
        connection:
          'Casa lui e muzeu. La mormântul din curtea bisericii, o mamă de piatră îl așteaptă să se întoarcă.',
      },
      {
        role: 'Revoluționar (1843–1876)',
        connection:
          'S-a născut aici și conduce Ceata zburătoare. Monumentul lui, călare, privește orașul de sus.',
      },
    ],
    nearbySites: [
      { distance: '150 m', description: 'Casa omului care a început mai devreme' },
      { name: 'Podul Primei Împușcături', distance: '400 m', description: 'Un pod scurt cu o istorie lungă' },
    ],
    nearbyAttractions: [
      { distance: '13 km', description: 'Vecinul care se răscoală în aceeași zi' },
      { distance: '20 km', description: 'Trandafiri, lei și o movilă veche' },
      {
        name: 'Vârful Bogdan',
        distance: '10 km',
        description: 'Cel mai înalt vârf din Sredna Gora, 1.604 metri',
      },
    ],
    restaurants: [
      {
        name: 'Mehana „Poarta vișinie”',
        distance: '200 m',
        description: 'Plăcintă și tocană ca la Koprivștița',
      },
      { name: 'Birtul „După pisică”', description: 'Fasole, cârnați și ardei iute' },
      { name: 'Grătarul „Topolnița sfârâie”', description: 'Mese chiar lângă apă' },
      { name: 'Cofetăria „Albastru ca la Liutov”', description: 'Tort cu afine pe caldarâm' },
      {
        name: 'Pensiunea „Cele trei mușcate ale Radei”',
        distance: '250 m',
        description: 'Minder, cerdac și plăpumi grele',
      },
      { name: 'Hotel „Lada cu vise”', distance: '500 m', description: 'Lemn vechi și saltele nou-nouțe' },
    ],
    mission: {
      title: 'Misiune: pe culorile unui oraș',
      description: 'Adună o paletă întreagă fără să scoți vopselele.',
      tasks: [
        { text: 'Găsește case în patru culori diferite și alege-o pe a ta' },
        { text: 'Fotografiază Podul Primei Împușcături' },
        { text: 'Citește cu glas tare un vers de Debelianov, se poate și în șoaptă' },
        {
          text: 'Răspunde: ce râu trece prin Koprivștița?',
          quizQuestion: 'Ce râu trece prin Koprivștița?',
          quizAnswer: 'Topolnița',
          quizHint: 'În numele lui se ascunde plopul, pe bulgărește „topola”.',
        },
      ],
      reward: { badge: 'Culorile Koprivștiței', title: 'Koprivștița în inimă' },
    },
    funFact:
      'Fațada Casei Oslekov se sprijină pe coloane de chiparos aduse de departe. O casă care a călătorit înainte să fie construită.',
    quiz: { answers: ['Marița', '', 'Iantra', 'Vit'] },
  },
  gallery: [
    { caption: 'Casele colorate din Koprivștița, lângă podul de piatră' },
    { caption: 'Podul pe care răsună prima împușcătură a răscoalei' },
    { caption: 'O poartă grea într-un zid de piatră: în spatele ei e o lume întreagă' },
    { caption: 'Minder și perne în casa unui negustor din Koprivștița' },
  ],
};
