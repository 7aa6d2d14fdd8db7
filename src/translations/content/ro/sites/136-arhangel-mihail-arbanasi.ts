import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Biserica Arhanghelul Mihail e printre cele mai vechi și mai mari din Arbanasi, deși pe dinafară pare o casă joasă de piatră. Picturile sunt lucrate de câteva generații de meșteri, iar doi dintre ei au semnat Mihail din Salonic și Gheorghi din București. Partea bărbaților și partea femeilor au alte scene și altă lumină, de aceea par două biserici diferite.',
    admission: '6 leve (3 €)',
    tips: 'Dă-le timp ochilor: culorile ies din semiîntuneric după un minut-două. Blițul nu e permis.',
  },
  content: {
    heroSubtitle: 'O ușă întunecată spre o mie de chipuri',
    fullDescription:
      'Pe dinafară: un zid de piatră, un acoperiș jos, nimic deosebit. Pe dinăuntru: sfinți de la podea până la tavan, țari, îngeri, monștri, orașe întregi cu turnuri roz. Bisericile din Arbanasi știu să țină un secret, iar asta e printre cele mai bune la jocul ăsta. Intră, așteaptă să ți se obișnuiască ochii și peretele din fața ta începe să se populeze.',
  },
};
