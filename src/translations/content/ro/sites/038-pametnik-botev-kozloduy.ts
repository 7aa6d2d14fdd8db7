import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pe malul acesta al Dunării, Hristo Botev și vreo două sute de cetași coboară de pe „Radetzky” și sărută pământul. Monumentul e pus acolo unde ceata se aliniază sub steag și pornește spre munte. În jur e un parc cu alei și copaci bătrâni, iar fluviul e lat și liniștit. De aici începe în fiecare primăvară marșul până la Okolcița, vreo 120 de kilometri în cinci-șase zile.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Aici, două sute de oameni sărută pământul',
    fullDescription:
      'Parcul de lângă Kozlodui ajunge chiar până la Dunăre și ușor l-ai putea lua drept loc de picnic. Apoi vezi monumentul și malul de dedesubt. Pe 17 mai 1876, pe stil vechi, aici coboară Botev și ceata lui, îngenunchează și sărută țărâna. Stai puțin lângă apă și încearcă să auzi mașina cu abur.',
  },
};
