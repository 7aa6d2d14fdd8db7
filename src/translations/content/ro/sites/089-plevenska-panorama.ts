import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pânza cea mare din Panorama Plevnei are 115 metri lungime și îl înconjoară pe vizitator cu al treilea asalt asupra orașului. În fața ei sunt pământ adevărat, tunuri și roți sfărâmate, iar ochiul nu găsește unde se termină lucrul și unde începe vopseaua. E deschisă în decembrie 1977, la o sută de ani după eliberarea orașului. Stai în mijloc și bătălia e peste tot, fără sunet și fără sfârșit.',
    workingHours: 'Vara: 09:00–18:00 (zilnic), Iarna: 09:00–17:00 (mar–dum)',
    admission: '10 leve (5 €), 4 leve (2 €) elevi și studenți',
    tips: 'Stai într-un loc și rotește-te încet, fără să te grăbești spre ieșire. Parcul Skobelev din jur e chiar pe câmpul de luptă.',
  },
  content: {
    heroSubtitle: 'Câmpul de luptă sub un acoperiș',
    fullDescription:
      'Urci niște scări, scoți capul și ești în mijlocul zilei de 11 septembrie 1877. Panorama Plevnei n-are colțuri în care să se odihnească ochiul: peste tot fum, cai și oameni care aleargă. Artiștii n-au pictat victoria, ci una dintre cele mai sângeroase zile de dinaintea ei. Ieși apoi afară, în iarba Parcului Skobelev. Același loc, același cer, și ce liniște.',
  },
};
