import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Un paradis avec la douche la plus bruyante de la montagne',
    fullDescription:
      'Sous les parois sud du pic Botev, l’eau arrive au bord du rocher et continue, tout simplement. Elle tombe de plus de cent vingt mètres, s’éparpille en arc et éclabousse tous ceux qui se vantaient de ne pas avoir transpiré. Raïsko Praskalo, la Douche du paradis, est la plus haute cascade permanente de Bulgarie. À côté se trouvent le refuge Raï, « Paradis », et la réserve Djendéma, ce qui veut dire « Enfer ». Choisis ta table.',
  },
};
