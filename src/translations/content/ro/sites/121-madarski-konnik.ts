import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La douăzeci și trei de metri deasupra pământului, un călăreț străpunge un leu, iar câinele aleargă după el, și tot așa de la începutul secolului al VIII-lea. Călărețul din Madara e tăiat într-o stâncă dreaptă, cel mai probabil pe vremea hanului Tervel, și e singurul relief de felul acesta din Europa medievală. În jurul lui sunt inscripții în greacă despre războaie, alianțe și datorii neplătite. Ploaia și vântul îl șterg încet, de aceea UNESCO îl păzește din 1979.',
    admission: '5 leve (2,50 €)',
    tips: 'Vino dimineața, când soarele luminează stânca și figurile se văd cel mai limpede. Ia un binoclu pentru inscripții, apoi urcă scările până pe platou.',
  },
  content: {
    heroSubtitle: 'Călărețul de piatră care nu descalecă',
    fullDescription:
      'Întâi vezi doar o stâncă. Apoi cineva de lângă tine arată cu degetul și dintr-odată, la douăzeci și trei de metri înălțime, sunt un călăreț, un leu și un câine în goană. Călărețul din Madara e cioplit acum vreo treisprezece veacuri și nimeni nu știe sigur cine e. Știm însă ce le spune tuturor celor care trec prin câmpie: aici e o țară și are de gând să rămână.',
  },
};
