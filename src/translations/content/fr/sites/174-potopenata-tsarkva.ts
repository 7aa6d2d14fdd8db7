import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Une église que l’eau prend et rend tour à tour',
    fullDescription:
      'Quand l’eau du barrage de Jrebtchévo monte, l’église y trempe jusqu’aux fenêtres et regarde son reflet. Quand elle baisse, des chevaux paissent autour des murs et la menthe pousse. Pas de toit, pas de cloche, pas de village non plus. Il s’appelait Zapalnia, et ses habitants ont déménagé pour qu’il y ait de l’eau dans les champs. Seule l’église Saint-Jean-de-Rila a refusé de faire ses valises.',
  },
};
