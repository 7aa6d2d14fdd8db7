import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Zgomotul Sofiei se oprește la ușa Bisericii Sveta Nedelia și rămâne doar mirosul de ceară. Biserica stă din Evul Mediu la răscrucea vechiului oraș, dar a fost reconstruită de câteva ori. Pe 16 aprilie 1925, o explozie sub cupolă ucide peste două sute de oameni veniți la o înmormântare. E refăcută până în 1933, iar moaștele regelui sârb Milutin, pe care le păstrează, au rămas neatinse.',
    admission: 'Gratuit',
    tips: 'Caută afară placa memorială. La orașul antic Serdica se coboară prin pasajul subteran, la un minut de mers.',
  },
  content: {
    heroSubtitle: 'Biserica învățată s-o ia de la capăt',
    fullDescription:
      'Biserica Sveta Nedelia stă într-un loc prin care Sofia trece de veacuri: sub ea sunt străzile Serdicii, pe lângă ea, tramvaiele, iar înăuntru, lumânările. A fost dărâmată, refăcută și ridicată din nou. Ziua ei cea mai grea e 16 aprilie 1925. De aceea lumea intră aici în felurite chipuri: unii ca să se roage, alții ca să-și amintească, alții doar ca să tacă puțin.',
    history: [
      {
        title: 'O biserică la răscruce',
        year: 'Evul Mediu',
        text: 'Pe locul unde se întâlnesc vechile străzi romane e o biserică încă din Evul Mediu. E mică și joasă, dar toată lumea trece pe lângă ea. Așa a rămas până azi, doar că lumea s-a înmulțit.',
      },
      {
        title: 'Un rege la Sofia',
        year: 'Secolul al XV-lea',
        text: 'În oraș sunt aduse moaștele regelui sârb Ștefan Milutin. Trec prin câteva biserici și până la urmă rămân aici. De aceea, multă vreme oamenii îi spun bisericii „Sfântul Rege”.',
      },
      {
        title: 'O biserică mai mare pentru vremuri mai curajoase',
        year: 'Secolul al XIX-lea',
        text: 'Sofioții înlocuiesc clădirea veche cu o biserică nouă și încăpătoare încă dinainte de Eliberare. Lucrul se lungește, un cutremur îl încurcă, dar până la urmă clopotele răsună peste tot orașul.',
      },
      {
        title: 'Joia Mare',
        year: '16 aprilie 1925',
        text: 'În timpul unei înmormântări explodează o bombă pusă de conspiratori comuniști. Cupola se prăbușește peste oameni. Mor peste două sute, printre ei și copii, iar vreo cinci sute sunt răniți. Urmează alte victime și săptămâni de frică.',
      },
      {
        title: 'Din nou o cupolă',
        text: 'Arhitecții Ivan Vasiliov și Dimităr Țolov fac planul bisericii aproape din nou. Păstrează ce se poate din vechile ziduri și ridică o cupolă mai largă. Sofia își recapătă locul de rugăciune.',
      },
    ],
    relatedPeople: [
      {
        name: 'Ivan Vasiliov',
        role: 'Arhitect (1893–1979)',
        connection:
          'Împreună cu Dimităr Țolov reface biserica după atentat. A lui e și clădirea Bibliotecii Naționale.',
      },
      {
        name: 'Sfântul rege Ștefan Milutin',
        role: 'Domnitor sârb (cca 1253–1321)',
        connection: 'Moaștele lui sunt păstrate în biserică și îi dau vechiul nume, „Sfântul Rege”.',
      },
    ],
    nearbySites: [
      { name: 'Placa memorială', distance: '0 m', description: 'Amintește de cei care au murit în 1925' },
      { distance: '150 m', description: 'O rotondă de cărămidă într-o curte liniștită' },
    ],
    nearbyAttractions: [
      { distance: '200 m', description: 'Străzile orașului roman' },
      { distance: '500 m', description: 'Alt lăcaș, altă cupolă, același cartier' },
      { distance: '1,1 km', description: 'De la ea vine numele Sofiei' },
    ],
    restaurants: [
      { name: 'Restaurantul „Tramvaiul vechi”', description: 'Supă, orez cu ciuperci și pâine de casă' },
      { name: 'Birtul „Fața de masă albă”', description: 'Un prânz liniștit, aproape de piață' },
      { name: 'Cafeneaua „Ploaie în piață”', description: 'Ceai și o fereastră mare' },
      {
        name: 'Hotel „Cele patru străzi”',
        distance: '350 m',
        description: 'Camere în partea veche a orașului',
      },
    ],
    mission: {
      title: 'Misiune: un minut în piață',
      description: 'Intră încet și ține minte un loc care a rămas întreg.',
      tasks: [
        { text: 'Găsește placa memorială și citește ce scrie' },
        { text: 'Fotografiază biserica pe dinafară' },
        { text: 'Rămâi înăuntru un minut fără să vorbești' },
        {
          text: 'Răspunde: sub ce nume vechi era cunoscută biserica?',
          quizQuestion: 'Cum i se spunea bisericii Sveta Nedelia, după moaștele pe care le păstrează?',
          quizAnswer: 'Sfântul Rege',
          quizHint: 'Primul cuvânt îl are orice sfânt, al doilea poartă coroană.',
        },
      ],
      reward: { badge: 'Lumina din piață', title: 'Păstrătorul unui minut' },
    },
    funFact:
      'Nedelia e numele unei mucenițe din primele veacuri creștine. Tot „nedelia” se cheamă pe bulgărește și duminica, după odihnă: „ne dela” însemna cândva „fără treabă”.',
    quiz: { answers: ['Sfântul Duh', '', 'Sfântul Munte', 'Sfântul Cavaler'] },
  },
  gallery: [
    { caption: 'Biserica Sveta Nedelia, în mijlocul orașului însuflețit' },
    { caption: 'Lumânări pentru oamenii uciși în biserică în 1925' },
    { caption: 'Catapeteasma care adună privirile în semiîntuneric' },
  ],
};
