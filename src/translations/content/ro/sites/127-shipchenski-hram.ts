import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Turlele aurite ale bisericii de la Șipka se văd din toată valea Kazanlâkului, ca niște lumânări aprinse în pădure. E construită în amintirea celor căzuți în Războiul Ruso-Turc și e sfințită în 1902. Clopotele sunt turnate din tuburile de cartușe strânse de pe câmpurile de luptă, iar cel mai greu are aproape douăsprezece tone. În criptă sunt sarcofagele unor ostași ale căror nume stau și pe pereți.',
    admission: '4 leve (2 €)',
    tips: 'Ocolește biserica pe afară: fațada e alta din fiecare parte. Vârful cu Monumentul Libertății e la vreo 20 de minute cu mașina, în sus.',
  },
  content: {
    heroSubtitle: 'Clopote care odinioară au bubuit',
    fullDescription:
      'În pădurile de deasupra orașului Șipka strălucesc cinci turle de aur, de parcă cineva și-ar fi uitat acolo basmul. Biserica Nașterea Domnului nu e făcută însă de podoabă. Păstrează numele miilor de soldați căzuți în Războiul Ruso-Turc și oasele unora dintre ei. Clopotele sunt turnate din tuburi de cartușe adunate de pe câmpul de luptă. Acum același metal îi cheamă pe oameni, în loc să-i alunge.',
  },
};
