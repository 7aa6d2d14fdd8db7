import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Două zeități păzesc orașul care azi se numește Montana: Diana și Apollo, al căror sanctuar era lângă izvorul de sub cetate. Muzeul adună pietrele din el, cu rugăminți, mulțumiri și nume de soldați veniți din celălalt capăt al imperiului. O inscripție vorbește chiar despre o vânătoare de urși și bizoni pentru spectacolele de la Roma. După romani vin vechea Kutlovița și orașul cu toate numele lui mai noi.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Scrisori către Diana, săpate în piatră',
    fullDescription:
      'Aici oamenii nu-și șopteau rugămințile, ci le săpau. Soldați, robi și guvernatori le cereau Dianei și lui Apollo sănătate, victorie, vânătoare bună. Pietrele au rămas, cei care se rugau, nu. Plimbă-te printre ele ca printre cutii poștale. Una dintre scrisori povestește cum se prindeau în pădure urși vii.',
  },
};
