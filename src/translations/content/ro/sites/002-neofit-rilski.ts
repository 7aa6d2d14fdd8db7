import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Neofit Rilski, dascălul care a scris prima gramatică a limbii bulgare vorbite, crește între zidurile acestea groase de piatră. Casa seamănă cu o mică cetate, cum se construia la Bansko în secolul al XVIII-lea: ascunzătoare, zid și ferestre înguste. Înăuntru afli despre școala din Gabrovo, unde copiii se învățau unii pe alții, despre traducerea Noului Testament și despre dicționarul la care a lucrat zeci de ani.',
    admission: '3 leve (1,50 €)',
    tips: 'Întreabă muzeograful cum putea un copil să-l învețe pe altul: exact așa mergea școala aceea.',
  },
  content: {
    heroSubtitle: 'Aici crește dascălul dascălilor',
    fullDescription:
      'În casa aceasta din Bansko se naște călugărul care îi învață pe copii să citească în limba lor. Neofit Rilski scrie o gramatică, traduce Noul Testament și pune pe picioare o școală în care elevii mari îi ajută pe cei mici. Muzeul adună în câteva odăi o viață petrecută între chilie și sala de clasă.',
  },
};
