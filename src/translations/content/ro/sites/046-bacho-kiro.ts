import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Prima peșteră din Bulgaria amenajată pentru vizitatori poartă numele învățătorului și răsculatului Bacio Kiro. Are peste trei kilometri și jumătate, iar turul trece prin coridoare strâmte și săli neașteptat de înalte. Faima adevărată vine însă din altă parte: un dinte și niște oase găsite lângă intrare arată că oameni ca noi au trăit aici acum mai bine de 45.000 de ani, printre primii din Europa.',
    workingHours: '09:00–18:00 (vara), 10:00–16:00 (iarna)',
    admission: '5 leve (2,50 €) / copii sub 7 ani gratuit',
    tips: 'Turul scurt e bun și pentru copii mici. Ia ceva pe umeri: înăuntru e răcoare, iar treptele sunt umede.',
  },
  content: {
    heroSubtitle: 'Aici cineva poartă la gât un dinte de urs',
    fullDescription:
      'Acum patruzeci și cinci de mii de ani, intrarea în peștera aceasta era o casă minunată: apă aproape, uscat înăuntru și vedere spre tot vânatul din defileu. Oamenii își făceau lame, piei și podoabe, ca toți cei care vor să arate bine. Restul e un lung labirint de piatră.',
  },
};
