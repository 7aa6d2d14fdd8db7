import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Peșterile cresc încet, dar muzeul din Cepelare le arată dintr-odată: cristale, oase de urs de peșteră, unelte și hărți. L-a făcut Dimităr Raicev, un speolog care a coborât în locuri unde nu mai intrase nimeni înaintea lui. Colecția e singura de felul ei din Balcani. Liliecii de aici sunt liniștiți, fiindcă nu trebuie să zboare.',
    workingHours: '09:00–17:00 (mar–sâm)',
    admission: '4 leve (2 €)',
    tips: 'Compară dinții ursului de peșteră cu palma ta. Înainte de vizită e bine să suni.',
  },
  content: {
    heroSubtitle: 'Un urs, lilieci și niciun genunchi noroios',
    fullDescription:
      'Muzeul din Cepelare e pentru cei cărora le plac peșterile, dar le plac și pantalonii curați. Înăuntru sunt adunate cristale, stalactite, felinare vechi și oasele unui urs căruia cel de azi i-ar cere scuze. Liliecii sunt nemișcați, gândacii sunt în ace. Nimeni nu mai poate spune că peșterile sunt goale.',
  },
};
