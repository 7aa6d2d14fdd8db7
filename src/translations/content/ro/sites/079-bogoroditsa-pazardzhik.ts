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
  },
};
