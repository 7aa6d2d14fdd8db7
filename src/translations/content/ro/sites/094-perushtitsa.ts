import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Peruștița luptă până la capăt în primăvara lui 1876, iar muzeul păstrează numele celor care aleg moartea în locul robiei. Kocio Cestimenski e cel mai cunoscut dintre ei, cântat de Vazov în „Epopeea uitaților”. Povestea merge de la școala în care preda Petăr Bonev până la Biserica Arhanghelul Mihail, ale cărei ziduri poartă și azi urmele obuzelor.',
    admission: '2 leve / 1 levă elevi și studenți',
  },
  content: {
    heroSubtitle: 'Orașul unui cizmar neînduplecat',
    fullDescription:
      'În 1876, Peruștița are o școală, o biserică nouă și oameni hotărâți să trăiască liberi măcar câteva zile. Când scăpare nu mai e, apărătorii se închid în Biserica Arhanghelul Mihail. Muzeul vorbește despre ei fără vorbe mari: printr-o haină, o pușcă, un caiet, o scrisoare. Mergi apoi la biserică, la câteva străzi mai sus. Zidurile ei sunt lăsate așa cum au rămas.',
  },
};
