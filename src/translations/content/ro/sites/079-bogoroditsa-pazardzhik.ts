import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Catapeteasma catedralei Sfintei Fecioare din Pazardjik seamănă cu o grădină tăiată cu cuțitul. Meșteri din Debăr au scos din lemnul de nuc struguri, păsări, îngeri și scene biblice întregi, în care figurile de oameni sunt cât palma. Biserica e gata în 1837; pe dinafară e o clădire severă de piatră și își ține toată frumusețea înăuntru. O parte din icoane sunt pictate de Stanislav Dospevski.',
    admission: 'Gratuit',
    tips: 'Stai într-o parte, ca să vezi adâncimea sculpturii. Caută dansul Salomeei: e îmbrăcată ca o fată din partea locului.',
  },
  content: {
    heroSubtitle: 'Un crâng de nuc, scobit cu dalta',
    fullDescription:
      'Pe dinafară, biserica e o casă de piatră reținută, joasă și severă. Deschide ușa și intri într-o grădină de lemn. Atârnă struguri, ciugulesc păsări, se apleacă îngeri, iar în mijlocul tuturor o fiică de rege dansează în haine de pe vremea Renașterii naționale. Sculptorii au pus aici ani. Dă-le măcar un sfert de oră.',
    history: [
      {
        title: 'O biserică dintr-o piele de bou',
        year: 'Înainte de 1837',
        text: 'Se spune că guvernatorul a dat voie pentru o biserică cât o piele de bou. Oamenii au tăiat pielea în fâșii subțiri și au împrejmuit cu ele tot locul. Apoi au îngropat biserica în pământ, ca să nu fie mai înaltă decât geamia.',
      },
      {
        title: 'Lumina nucului',
        year: 'Secolul al XIX-lea',
        text: 'Meșteri din ținutul Debăr taie catapeteasma bucată cu bucată. Dacă te așezi într-o parte, lemnul capătă deodată adâncime și figurile se desprind din fundal.',
      },
      {
        title: 'Icoanele cele noi',
        year: 'Mijlocul secolului al XIX-lea',
        text: 'Stanislav Dospevski pictează sfinți cu chipuri de oameni pe care i-ai întâlni la piață. A învățat în Rusia, iar chipurile din icoanele lui au umbre, obraji și caracter.',
      },
    ],
    relatedPeople: [
      {
        name: 'Makri Negriev',
        role: 'Sculptor în lemn din ținutul Debăr (sec. XIX)',
        connection:
          'Numele lui e legat de scenele de lemn de aici. Cuțitul lui povestea mai repede decât o pană.',
      },
    ],
    nearbySites: [
      { distance: '200 m', description: 'Casa pictorului care a făcut chipurile acestea' },
      { distance: '100 m', description: 'Povestea întregului oraș' },
    ],
    nearbyAttractions: [
      { name: 'Parcul Ostrova', distance: '1 km', description: 'Umbră pestriță pe malul Mariței' },
      { distance: '23 km', description: 'Ziduri deasupra orașului Peștera' },
    ],
    restaurants: [
      {
        name: 'Birtul „Lemn de nuc, lingură de lemn”',
        description: 'De post și de dulce, în tigăi separate',
      },
      {
        name: 'Mehana „Strugurele nu se atinge”',
        distance: '250 m',
        description: 'Frigărui și, la desert, struguri',
      },
      { name: 'Cafeneaua „Așchie de vanilie”', description: 'Chec din care nu rămâne nimic' },
      {
        name: 'Hotel „Clopotnița tăcută”',
        distance: '400 m',
        description: 'Nu te trezește mai devreme decât trebuie',
      },
    ],
    mission: {
      title: 'Misiune: grădină fără grădinar',
      description: 'Nu crește nimic și totul e în floare.',
      tasks: [
        { text: 'Descoperă o pasăre care ciugulește un fruct' },
        { text: 'Fotografiază sculptura dintr-o parte, ca să se vadă cât e de adâncă' },
        { text: 'Dacă ai sculpta aici, ce animal ai ascunde? Caută, poate e deja' },
        {
          text: 'Află cine dansează',
          quizQuestion: 'Ce dansatoare din Biblie e îmbrăcată ca o fată din partea locului?',
          quizAnswer: 'Salomeea',
          quizHint: 'Regele Irod regretă mult că a privit-o.',
        },
      ],
      reward: { badge: 'Grădinar în lemn de nuc', title: 'Cunoscător de daltă și frunză' },
    },
    funFact:
      'Grădina de lemn a costat vreo șaptezeci de mii de groși. Atâția bani orașul nu avea, așa că a luat cu împrumut. Datoria e plătită de mult, iar strugurii tot mai atârnă.',
    quiz: { answers: ['', 'Rut', 'Estera', 'Rebeca'] },
  },
  gallery: [
    { caption: 'Catedrala Sfintei Fecioare din Pazardjik' },
    { caption: 'Grădina de lemn a sculptorilor din Debăr' },
    { caption: 'Maica Domnului cu Pruncul, ocrotitoarea bisericii' },
  ],
};
