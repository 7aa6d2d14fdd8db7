import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Peștera Devetașka te întâmpină cu o intrare înaltă cât un bloc cu zece etaje, iar prin șapte găuri din tavan cad mănunchiuri de lumină. În sala mare au trăit oameni încă din epoca de piatră, iar după război armata o folosește drept depozit și platformele de beton încă se văd. Mai înăuntru, peștera se desparte în două brațe, iar prin unul curge un râu. Mii de lilieci iernează și nasc aici, de aceea într-o parte din vară peștera se odihnește de oameni. Când soarele e sus, razele desenează cercuri pe jos și fiecare se trezește pe scenă.',
    workingHours: 'August–mai: 09:00–17:00. În iunie și iulie peștera se odihnește pentru lilieci.',
    admission: '3 leve (1,50 €). Copiii sub 7 ani intră gratuit.',
    tips: 'Vino pe la prânz, pentru lumină, și vorbește încet, pentru lilieci. În iunie și iulie nu plănui vizita: atunci le cresc puii. Cascadele Krușuna sunt la vreo douăzeci de minute cu mașina.',
  },
  content: {
    heroSubtitle: 'Șapte ferestre într-un cer de piatră',
    fullDescription:
      'Peștera Devetașka e atât de înaltă, că înăuntru zboară stoluri întregi și nicio pasăre nu se simte închisă. Lumina vine de sus, prin șapte găuri din tavan, și cade în cercuri pe mușchiul verde. Aici au dormit vânători din epoca de piatră, apoi s-au înșirat depozite ale armatei, iar acum gazdele sunt liliecii. Mergi pe pod, vorbește încet și lasă-le lor partea întunecată.',
  },
};
