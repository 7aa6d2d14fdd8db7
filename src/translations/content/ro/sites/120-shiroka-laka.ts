import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Șiroka Lăka se recunoaște după două lucruri: podețele arcuite de peste râu și cimpoaiele care se aud dinspre școală. Aici învață cântăreți și instrumentiști populari din toată țara. Casele au pereți văruiți, bârne negre și porți grele, iar Biserica Adormirea Maicii Domnului e construită în 1834, în doar treizeci și opt de zile. În prima duminică din martie, kukerii, mascații cu tălăngi, alungă iarna.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Treci peste toate podurile și abate-te pe la biserică. Caută fasole din partea locului, ceai de Mursala și dulceață de casă.',
  },
  content: {
    heroSubtitle: 'Satul cu cimpoi în loc de ceas',
    fullDescription:
      'La Șiroka Lăka sunt și străzi drepte, dar nu sunt lungi. Casele se cațără pe ambele maluri, bârne negre și pereți albi, iar între ele podețele de piatră se arcuiesc de parcă râul i-ar fi luat pe constructori prin surprindere. Din școala de muzică iese un sunet de cimpoi, o greșeală, un râs și iar cimpoi. Vino cu timp de pierdut: satul merge încet și te așteaptă.',
  },
};
