import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Râul intră în Gâtlejul Diavolului cu un urlet, cade patruzeci și doi de metri în beznă și iese abia la câteva sute de metri mai încolo. Nimeni nu i-a urmărit tot drumul, iar lucrurile aruncate în apă nu apar de partea cealaltă. Sala în care cobori e atât de înaltă, că ar ascunde o biserică mare, și se numește Sala Vuietului. După tradiție, pe aici a trecut Orfeu ca s-o caute pe Euridice printre morți.',
    workingHours: '10:00–17:00 (vara), 10:00–16:00 (iarna)',
    admission: '6 leve (3 €)',
    tips: 'Coborârea e ușoară, urcușul e pe vreo trei sute de trepte abrupte. Ia o geacă și nu te grăbi: sunt locuri de popas.',
  },
  content: {
    heroSubtitle: 'Aici râul coboară la Orfeu',
    fullDescription:
      'Gâtlejul Diavolului nu se privește, se ascultă. Intri printr-un tunel lung, simți un suflu rece și într-o clipă nu-ți mai auzi vorba: undeva în întuneric, un râu întreg cade patruzeci și doi de metri. Apa intră pe sus cu spumă, trece pe sub stâncă și iese mai jos, liniștită, de parcă nu s-ar fi întâmplat nimic.',
  },
};
