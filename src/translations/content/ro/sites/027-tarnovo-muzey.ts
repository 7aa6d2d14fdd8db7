import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Aici, Tărnovgrad e povestit prin lucrurile celor care au trăit în el. Castroane de lut cu păsări pictate, inele cu pecete, monede ale Asăneștilor și bucăți de pictură din biserici dispărute aduc înapoi zgomotul capitalei mai bine decât orice dată. Povestea pornește din preistorie, trece prin Nicopolis ad Istrum al romanilor și ajunge la țarii, călugării și meșterii de pe cele două dealuri de deasupra Iantrei.',
    workingHours: '10:00–18:00 (mar–dum)',
    admission: '6 leve (3 €), 2 leve (1 €) elevi',
    tips: 'Vezi muzeul înainte de Țarevets și cetatea ți se va părea locuită. Alături e și clădirea Adunării Constituante.',
  },
  content: {
    heroSubtitle: 'Capitala, adunată în vitrine',
    fullDescription:
      'Cetățile arată unde locuiau țarii, iar muzeul, ce aveau prin buzunare. Printre descoperiri sunt chei, zaruri, piepteni, linguri și un vas cu o pasăre pictată, care se uită supărată de șapte sute de ani. După o oră aici, numele Tărnovgrad nu mai e lecție, ci adresă.',
  },
};
