import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Zece kilometri de drum se strecoară printre stâncile din Cheile Buinovo, cele mai lungi din Rodopi. Râul Buinovska e mai mic decât locul pe care și l-a făcut, iar în partea cea mai îngustă pereții aproape se unesc sus. E Săritura Lupului: tradiția spune că lupii săreau pe aici, ca să ajungă la oi. Vara, pe pietre se încălzesc șopârle, iar umbra ține răcoarea până la prânz.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Condu încet: drumul e îngust și rar ai loc să treci pe lângă altă mașină. Peștera Iagodina e în aceleași chei, iar sus de tot, deasupra ei, e platforma panoramică Ochiul Vulturului.',
  },
  content: {
    heroSubtitle: 'Drumul pe care stâncile își șoptesc',
    fullDescription:
      'Cheile Buinovo încep blând: un râu, o pajiște, o vacă în mijlocul șoselei. Apoi stâncile se apropie din ambele părți, de parcă ar vrea să-și spună un secret, iar șoseaua se face mică între ele. În locul cel mai îngust, Săritura Lupului e deasupra capului tău. Lupul era sigur într-o formă excelentă. Tu rămâi jos, și așa ai la ce te uita.',
  },
};
