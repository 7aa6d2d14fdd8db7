import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sevlievo își ține istoria în vechea școală a lui Hadji Stoian, construită în anii 1840. Sub bârnele ei groase stau descoperiri din Cetatea Hotalici, unelte de meșteșugari și amintiri din răscoală, când ținutul plătește cu zeci de spânzurați și surghiuniți. Vezi bine și cum un oraș de pielari și cultivatori de dovleci se face un oraș de fabrici.',
    admission: '3 leve / 1,50 leve redus',
    tips: 'Turnul cu ceas al orașului e din secolul al XVIII-lea și e la câteva minute de mers. De Cetatea Hotalici întreabă-l pe muzeograf: știe care drum e uscat.',
  },
  content: {
    heroSubtitle: 'O școală care încă n-a sunat de ieșire',
    fullDescription:
      'Muzeul din Sevlievo stă în vechea școală a lui Hadji Stoian, cu bârne groase cât un bivol. Orașul a fost meșter la piei și dovleci, apoi la robinete și chiuvete, și nu vede nicio contradicție. Aici găsești o podoabă medievală lângă o pușcă de răzvrătit. Întreabă-l pe muzeograf care e mai periculoasă.',
  },
};
