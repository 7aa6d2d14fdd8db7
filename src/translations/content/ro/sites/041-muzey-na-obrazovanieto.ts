import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'În 1835 se deschide la Gabrovo prima școală laică bulgărească, în care copiii se învață unii pe alții. Muzeul e în clădirea Liceului Aprilov, urmașul ei, și începe cu lada de nisip și arătătorul, ca să ajungă la banca cu călimară și la primele calculatoare. Oamenii mari își regăsesc aici propria clasă, iar copiii, dovada că teme au existat dintotdeauna.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Cea mai lungă recreație din țară',
    fullDescription:
      'La Liceul Aprilov, clopoțelul sună acum pentru vizitatori. Începi cu lădița de nisip în care cei din clasa întâi scriau cu degetul și ajungi la bănci cu călimări și la calculatoare mari cât frigiderul. Aici te poate asculta bunica la lecție. Pregătește o scuză pentru temă.',
  },
};
