import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Împăratul bizantin Vasile al II-lea abia scapă cu viață în trecătoarea aceasta, pe 17 august 986, bătut de oastea lui Samuil. Cetatea de deasupra, numită Stenos, păzea hotarul dintre Tracia și Illyricum încă de pe vremea romanilor. Au rămas ziduri groase de cărămidă și piatră, o intrare și turnuri năpădite de verdeață. Autostrada trece chiar pe lângă, dar sus se aude doar pădurea.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Trecătoarea care a speriat un împărat',
    fullDescription:
      'Autostrada trece pe lângă Poarta lui Traian într-un minut, dar cândva armatele pierdeau aici zile, cai și încredere în sine. Cetatea e ascunsă în pădure, puțin deasupra drumului: ziduri groase de cărămidă și piatră, o poartă năpădită de verdeață, câteva trepte. În jur e atâta liniște, că greu îți închipui o întreagă armată imperială în panică. Apoi bate vântul și e mai ușor.',
  },
};
