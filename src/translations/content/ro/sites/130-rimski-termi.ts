import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Locuitorii Varnei trec zilnic pe lângă ziduri înalte cât un bloc cu cinci etaje, rămase din baia orașului Odessos. Construită la sfârșitul secolului al II-lea, era printre cele mai mari băi publice din tot Imperiul Roman. Încă se recunosc vestiarele, bazinele calde și reci, iar sub podele, cuptoarele și canalele prin care trecea aerul fierbinte. Aici lumea se spăla, se certa, încheia afaceri și bârfea.',
    workingHours: '10:00–17:00 (mar–dum)',
    admission: '5 leve (2,50 €)',
  },
  content: {
    heroSubtitle: 'Ziduri vechi, deprinse cu spuma și bârfa',
    fullDescription:
      'Intri, îți lași hainele, treci prin sala răcoroasă, apoi prin cea fierbinte și la urmă sari în cea rece. Așa se făcea baie la Odessos acum optsprezece veacuri și nimeni nu se grăbea acasă, fiindcă acasă nu era baie. Din clădire se înalță ziduri uriașe, dar ce e mai isteț e jos: cuptoarele de unde pornea căldura.',
  },
};
