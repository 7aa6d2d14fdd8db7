import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Clopotnița de piatră a Bisericii Sfânta Treime se vede din tot orașul vechi și măsoară orele la Bansko. Biserica e gata în 1835, când stăpânirea rabdă doar lăcașuri joase și modeste, dar oamenii din Bansko o ridică atât de mare, încât multă vreme puține biserici bulgărești se pot măsura cu ea. Sculptura în lemn e a lui Velian Ognev, iar zidul înalt al curții i-a ascuns mărimea de ochii străini.',
    admission: 'Gratuit',
    tips: 'Fă un tur și prin curtea de după zidul înalt, chiar dacă nu e slujbă. Înăuntru se intră cu umerii și genunchii acoperiți.',
  },
  content: {
    heroSubtitle: 'Biserica mare a orașului mic',
    fullDescription:
      'Biserica Sfânta Treime e mai mare decât ar trebui să-și permită un târgușor de munte. Oamenii din Bansko o ridică din bani de negoț, din șiretenie față de stăpânire și din pietre cărate cu mâna. Înăuntru e semiîntuneric și miroase a ceară, iar deasupra curții clopotnița măsoară timpul întregului oraș.',
  },
};
