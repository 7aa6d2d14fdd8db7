import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lângă satul Kliuci încă se văd întăriturile cu care țarul Samuil le închide bizantinilor drumul de-a lungul râului Strumeșnița. Pe 29 iulie 1014, oastea lui Vasile al II-lea îi cade în spate peste Belasița și bătălia e pierdută. Mii de prizonieri sunt orbiți și trimiși înapoi la țarul lor, a cărui inimă nu rezistă când îi vede. Statuia lui privește spre același munte.',
    workingHours: '09:00–17:00 (aprilie–octombrie)',
    admission: '4 leve (2 €)',
    tips: 'De pe înălțime se vede toată Belasița. Vara vino dimineața: umbră e puțină, dar în jur sunt poieni de odihnă.',
  },
  content: {
    heroSubtitle: 'Muntele care ține minte un țar',
    fullDescription:
      'Câmpul pare pașnic: cireși, un plop, o barză pe stâlp. În 1014, exact pe aici trece hotarul dintre nădejde și nenorocire. Valurile lui Samuil încă se ghicesc în iarbă, iar țarul de piatră le privește de pe deal. Aici nu se vorbește tare, dar merită spus tot.',
  },
};
