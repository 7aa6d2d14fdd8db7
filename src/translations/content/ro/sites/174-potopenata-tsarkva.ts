import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Biserica pe care apa ba o ia, ba o dă înapoi',
    fullDescription:
      'Când se ridică apa lacului Jrebcevo, biserica stă în ea până la ferestre și își privește oglindirea. Când scade, pe lângă ziduri pasc cai și crește mentă. Nu e acoperiș, nu e clopot, nu e nici sat. Se numea Zapalnia, iar oamenii lui s-au mutat, ca să fie apă pentru câmp. Doar Biserica Sfântul Ioan de Rila a refuzat să-și strângă bagajul.',
  },
};
