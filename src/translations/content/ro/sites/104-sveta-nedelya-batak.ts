import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Biserica Sveta Nedelia din Batak e ultimul adăpost al oamenilor din sat, în mai 1876. Zidurile ei de piatră rezistă zile la rând, iar cei dinăuntru sapă pământul cu mâinile, ca să găsească apă pentru copii. Pe pereți se văd și azi urme de gloanțe. E construită în 1813, în doar șaptezeci și cinci de zile, iar din 2011 cei căzuți aici sunt cinstiți ca sfinți.',
    admission: 'Cu bilet de la Muzeul de Istorie',
    tips: 'E mormânt și biserică în același timp, așa că telefoanele rămân în buzunar. Copiilor mai mici spune-le povestea dinainte, în cuvinte simple.',
  },
  content: {
    heroSubtitle: 'Acolo unde se vorbește din ochi',
    fullDescription:
      'Biserica Sveta Nedelia din Batak e mormântul celor care și-au căutat adăpost în ea în mai 1876. Se intră pe o ușă joasă și se iese încet. Înăuntru nu e nevoie de povestitor: pereții, găurile de gloanțe și osuarul ajung. Dacă ai copii cu tine, vorbiți afară, pe bancă. Spune-le adevărul în cuvinte simple, apoi spune-le că morții sunt ținuți minte pe nume.',
    history: [
      {
        title: 'O biserică în șaptezeci și cinci de zile',
        text: 'Aprobarea e pe termen scurt și tot satul construiește. Unii scot piatra, alții o cară, alții coc pâine pentru toți. Biserica e joasă și trainică. Nimeni nu se gândește pe atunci la zidurile ei ca la o cetate.',
      },
      {
        title: 'Ultimul adăpost',
        year: 'Mai 1876',
        text: 'Când satul e cucerit, sute de oameni se încuie în biserică. Setea e mai cumplită decât gloanțele. Mamele sapă podeaua cu mâinile și caută apă. După câteva zile, ușa e spartă.',
      },
      {
        title: 'Martorii',
        year: 'August 1876',
        text: 'Peste câteva luni ajung la Batak ziariști și diplomați străini. Intră în biserică și ies tăcuți. Apoi scriu așa, încât cuvintele lor se citesc în parlamente și în piețe.',
      },
      {
        title: 'O biserică ce tace',
        text: 'Oasele sunt strânse cu respect, iar biserica nu mai e folosită pentru slujbe obișnuite. Rămâne goală, cu pereții dezgoliți. Biserica nouă a orășelului e în altă parte, iar aici oamenii vin să tacă.',
      },
      {
        title: 'Sfinți cu nume de familie din partea locului',
        text: 'Biserica Ortodoxă Bulgară îi trece pe mucenicii din Batak în rândul sfinților. La Batak, sfinții aceștia sunt străbunicii cuiva. Sunt pomeniți pe 17 mai, iar numele lor se dau și azi copiilor.',
      },
    ],
    relatedPeople: [
      {
        name: 'Trendafil Kerelov',
        role: 'Fruntaș din Batak (sec. XIX)',
        connection: 'Alege să rămână cu oamenii din satul lui și moare ca mucenic în mai 1876.',
      },
      {
        name: 'Januarius MacGahan',
        role: 'Ziarist american (1844–1878)',
        connection: 'Intră în biserică în vara de după masacru și descrie în presa engleză ce a văzut.',
      },
    ],
    nearbySites: [
      { name: 'Osuarul', distance: '0 m', description: 'Aici nu se fotografiază și nu se vorbește tare' },
      { distance: '200 m', description: 'Povestea satului dinainte și de după tragedie' },
    ],
    nearbyAttractions: [
      { distance: '900 m', description: 'Monument al celor căzuți pentru libertate' },
      {
        name: 'Lacul de acumulare Batak',
        distance: '7 km',
        description: 'Apă deschisă și pini, dacă ai nevoie de aer',
      },
      { distance: '11 km', description: 'O peșteră mică și albă în valea vecină' },
    ],
    restaurants: [
      { name: 'Birtul „Curtea tăcută”', description: 'Supă și pâine de casă, fără grabă' },
      {
        name: 'Restaurantul „Umbră de pin”',
        distance: '2 km',
        description: 'Păstrăv și cartofi la marginea pădurii',
      },
      { name: 'Cafeneaua „Banca de sub tei”', description: 'Ceai și un loc de vorbă' },
      {
        name: 'Pensiunea „Fereastra spre munte”',
        distance: '600 m',
        description: 'Camere liniștite cu vedere la pădure',
      },
    ],
    mission: {
      title: 'Misiune: numele rămân',
      description: 'Intră încet și ia cu tine un nume.',
      tasks: [
        { text: 'Intră în biserică și stai un minut în tăcere' },
        { text: 'Fotografiază biserica pe dinafară' },
        { text: 'Citește unul dintre numele celor uciși și ține-l minte' },
        {
          text: 'Răspunde: în câte zile a fost construită biserica?',
          quizQuestion: 'În câte zile construiesc oamenii din Batak biserica, în 1813?',
          quizHint: 'Numărul e exact la mijloc între șaptezeci și optzeci.',
        },
      ],
      reward: { badge: 'Amintirea Batakului', title: 'Păstrătorul numelor' },
    },
    funFact:
      'Biserica ridicată în șaptezeci și cinci de zile stă în picioare de mai bine de două veacuri. Zidurile nu i-au mai fost tencuite, ca să se vadă urmele.',
  },
  gallery: [
    { caption: 'Biserica Sveta Nedelia în mijlocul Batakului' },
    { caption: 'Zidurile de piatră care au ținut piept asediului' },
    { caption: 'Ușa joasă a bisericii, dinspre curte' },
    { caption: 'Fântâna săpată cu mâinile goale, în biserică' },
    { caption: 'Lumânări în amintirea mucenicilor din Batak' },
    { caption: 'Curtea bisericii într-o dimineață tăcută de munte' },
  ],
};
