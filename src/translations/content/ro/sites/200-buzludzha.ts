import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cercul de beton de la Buzludja seamănă cu o farfurie zburătoare așezată pe creastă și uitată de ai ei. E deschis în 1981 drept casă memorială a partidului comunist, construită cu munca a mii de soldați și voluntari. După 1989 e părăsit, iar mozaicurile dinăuntru se năruie de la zăpadă. Pe același vârf piere în 1868 ceata lui Hadji Dimitar, iar amintirea lui e aici mai veche decât betonul.',
    workingHours: 'Tot anul (doar pe dinafară)',
    admission: 'Gratuit',
    tips: 'Înăuntru nu se intră, e periculos. Ocolește turnul pe afară și coboară la monumentul lui Hadji Dimitar. Ceața face fotografii bune, dar drumul îngheață.',
  },
  content: {
    heroSubtitle: 'Un cerc de beton pe o creastă vântoasă',
    fullDescription:
      'De pe șosea vezi un cerc și un turn cu două stele roșii. Cu cât te apropii, cu atât cresc, și ele, și crăpăturile din beton. Buzludja e un loc pentru care bulgarii se ceartă: unii își amintesc construcția, alții, vremea pe care o slăvește. Înăuntru nu se intră. De afară vezi însă cât de repede își ia muntele înapoi ce nu păzește nimeni.',
  },
};
