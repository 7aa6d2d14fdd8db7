import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'O clădire de piatră, cocoțată pe buza unei stânci deasupra Iskărului, e de zeci de ani casa speologilor bulgari. Casa Națională a Peșterilor de lângă Karlukovo poartă numele lui Petăr Tranteev, unul dintre părinții speologiei bulgare. În împrejurimi sunt sute de peșteri și avene, iar cea mai cunoscută, Prohodna, privește cerul cu doi ochi deschiși. Aici învață să coboare pe coardă și copii, și profesori.',
    admission: '2 leve',
  },
  content: {
    heroSubtitle: 'O casă pe marginea întunericului',
    fullDescription:
      'Casa Națională a Peșterilor stă pe o stâncă deasupra Iskărului și a adunat mai multe cizme noroioase decât orice altă casă din țară. Aici vin oameni care într-o zi frumoasă, cu soare, preferă să intre sub pământ. Povestesc liniștit despre corzi, lacuri și hăuri, în timp ce tu cauți balustrada. Ieși pe terasă. Sub tine e râul, iar în jur, un munte găurit ca brânza.',
  },
};
