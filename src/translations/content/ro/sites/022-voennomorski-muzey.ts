import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Torpilorul „Drăzki” stă pe uscat, în fața muzeului, dar în noiembrie 1912 se strecoară prin întuneric până la crucișătorul turcesc „Hamidie” și îl lovește cu o torpilă. În grădina din jur sunt ancore, tunuri și iahtul „Cor Caroli”, cu care Gheorghi Gheorghiev a făcut singur ocolul lumii. Sălile dinăuntru vorbesc despre marinari: steaguri, machete de corăbii și jurnale din călătorii îndepărtate.',
    workingHours: 'Mie–dum 10:00–18:00 (lun–mar închis)',
    admission: '10 leve (5 €) / 5 leve (2,50 €) elevi și studenți',
    tips: 'Urcă pe puntea torpilorului „Drăzki” și vezi cât de strâmt îi era echipajului. Muzeul e în Grădina Mării și merge bine cu o plimbare pe țărm.',
  },
  content: {
    heroSubtitle: 'Corăbii care păzesc Grădina Mării',
    fullDescription:
      'În Grădina Mării, între alei și înghețată, o navă de război s-a oprit de tot. În jur sunt ancore mai grele decât o mașină, mine cu cornițe și un periscop prin care pescărușii par foarte suspecți. Urcă pe punte și pleacă fruntea: marinarii nu erau scunzi, doar că nava e strâmtă.',
  },
};
