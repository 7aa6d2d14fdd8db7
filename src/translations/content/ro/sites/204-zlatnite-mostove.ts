import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Podurile de Aur sunt un râu de piatră care curge fără să se clintească, în mijlocul Vitoșei. Bolovani uriași și rotunjiți coboară pe coastă mai bine de doi kilometri, iar râul adevărat, Vladaiska, se aude undeva sub ei. I-au netezit vânturile și ploile de-a lungul vremii, nu ghețarul, cum se credea cândva, iar lichenii galbeni de pe ei le dau culoarea de aur. Se mai spune că aici se spăla nisip aurifer. De la Sofia ajungi în jumătate de oră și tocmai de aceea duminica jumătate de oraș e aici, cu plăcinte, termosuri și copii care sar din piatră în piatră.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Vino devreme sau într-o zi de lucru: locurile de parcare sunt puține. Sari doar pe pietre uscate și cu încălțări tari. De aici pornesc poteci spre Cerni Vrăh și spre cabana Aleko, cam 2–3 ore de mers.',
  },
  content: {
    heroSubtitle: 'Aici nu sunt poduri, iar aurul crește',
    fullDescription:
      'În fața ta coboară un râu de pietre mari cât frigidere, oi și elefanți mici. Nu se mișcă. Apa adevărată curge dedesubt și se aude, dacă tac toți puțin. Aurul e în lichenii care strălucesc pe spinările rotunde. E Vitoșa pentru începători: pădure, răcoare, mulți copii și o întrebare: cine le-a așezat așa?',
    history: [
      {
        title: 'Un munte răcit pe dinăuntru',
        year: 'Acum milioane de ani',
        text: 'Adânc sub pământ, magma se răcește și se face stâncă tare. Apoi tot ce e deasupra ei se spală, iar inima Vitoșei iese la vedere. Pe dinafară e munte, dar s-a născut ca un aluat de vulcan care n-a apucat să erupă.',
      },
      {
        title: 'Cum rotunjești un elefant',
        year: 'Mii de ierni',
        text: 'Apa intră în crăpături, îngheață și le lărgește. Muchiile se fărâmă, iar miezurile se fac rotunde. Puhoaiele duc nisipul și lasă pietrele. Ghețar n-a lucrat aici, deși multă vreme a fost bănuit.',
      },
      {
        title: 'Oameni cu tăvi',
        year: 'Vremuri de demult',
        text: 'În râul Vladaiska erau solzi de aur, iar oamenii i-au căutat cu răbdare și cu picioarele ude. Unii scot numele de acolo, alții, de la licheni. Îmbogățiți nu se pomenesc, dar răciți au fost sigur.',
      },
      {
        title: 'Parcul care începe de la tramvai',
        text: 'Vitoșa e primul parc natural din Balcani. Sofioții capătă ceva ce puține capitale au: o pădure la care ajungi cu un bilet de autobuz și un sandviș.',
      },
    ],
    relatedPeople: [
      {
        name: 'Sofiotul cu termosul',
        role: 'Drumeț de duminică',
        connection:
          'Vine la zece, zice „ce aer bun” și deschide cutia cu chiftele. Fără el, peisajul nu e întreg.',
      },
    ],
    nearbySites: [
      { name: 'Râul Vladaiska', distance: '0 m', description: 'Se aude pe sub pietre înainte să se vadă' },
      { name: 'Pădurea de molizi', distance: '50 m', description: 'Umbră, veverițe și poteci moi' },
    ],
    nearbyAttractions: [
      { distance: '6,9 km', description: 'Cabana unui Norocos' },
      { distance: '8 km', description: 'Locul cel mai înalt de deasupra capitalei' },
      { name: 'Arboretul', distance: '4 km', description: 'Copaci și flori de munte, cu tăblițe' },
    ],
    restaurants: [
      {
        name: 'Birtul „Elefant în pădure”',
        distance: '150 m',
        description: 'Ciorbă de burtă, plăcintă cu brânză și airan',
      },
      { name: 'Grătarul „Piatra ține masa”', description: 'Cârnați lângă râul de piatră' },
      { name: 'Ceainăria „Lichen galben”', description: 'Ceai de Mursala și gogoși cu miere' },
      {
        name: 'Cabana „Termosul e încă fierbinte”',
        distance: '2 km',
        description: 'O noapte în pădure, la o întindere de mână de oraș',
      },
    ],
    mission: {
      title: 'Misiune: elefanți, oi și frigidere',
      description: 'Găsește un animal care de mii de ani se preface că e piatră.',
      tasks: [
        { text: 'Oprește-te lângă râul de piatră și ascultă dacă se aude apa' },
        { text: 'Fotografiază râul de piatră de pe potecă' },
        { text: 'Găsește o piatră care seamănă cu un animal și dă-i un nume' },
        {
          text: 'Răspunde: ce râu curge pe sub pietre?',
          quizQuestion: 'Ce râu curge pe sub pietrele de la Podurile de Aur?',
          quizAnswer: 'Vladaiska',
          quizHint: 'E botezat după satul Vladaia.',
        },
      ],
      reward: { badge: 'Elefant de piatră', title: 'Îmblânzitor de pietre' },
    },
    funFact:
      'Petele galben-verzui de pe stânci sunt licheni: o ciupercă și o algă care trăiesc împreună. Cresc mai puțin de un milimetru pe an, așa că pășește pe lângă ei, nu pe ei.',
    quiz: { answers: ['Iskăr', 'Perlovska', 'Marița'] },
  },
  gallery: [
    { caption: 'Râul de piatră de la Podurile de Aur, în Vitoșa' },
    { caption: 'Molizi lângă pietrele care țin răcoarea și în august' },
    { caption: 'Râul de piatră în zăpadă, nemișcat pe orice vreme' },
  ],
};
