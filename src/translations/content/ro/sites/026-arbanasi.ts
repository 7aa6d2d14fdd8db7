import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'După zidurile înalte din Arbanasi se ascund unele dintre cele mai bogate case și biserici din secolele XVI–XVIII. Negustorii de aici vindeau vite, mătase și piei până la Veneția și în Rusia și își ridicau casele ca pe niște cetăți: cu zăbrele, ascunzători și porți ferecate. Pe dinafară, Biserica Nașterea Domnului pare o șură, iar înăuntru picturile acoperă fiecare perete și fiecare boltă, cu mii de figuri.',
    workingHours: 'Tot anul',
    admission: 'Gratuit (casele și bisericile cu bilet)',
    tips: 'Intră măcar în Biserica Nașterea Domnului și în casa Konstanțaliev. Satul e la vreo 4 km de Veliko Tărnovo, iar de la marginea lui Țarevets se vede întreg.',
  },
  content: {
    heroSubtitle: 'Ziduri înalte după care miroase a trandafiri',
    fullDescription:
      'Dinspre stradă, Arbanasi tace: piatră, poartă, iar piatră. Satul adevărat începe înăuntru, la cișmele, tavane sculptate și grădini. Negustorii de aici știau că averea e mai în siguranță când nu se vede. Până și bisericile lor sunt joase și simple pe dinafară, iar înăuntru nu știi încotro să te uiți mai întâi.',
  },
};
