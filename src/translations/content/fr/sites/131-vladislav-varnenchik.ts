import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le 10 novembre 1444, le roi Ladislas III Jagellon, vingt ans, galope vers le camp du sultan près de Varna et ne revient pas. Son mausolée est encastré dans un tumulus thrace au milieu d’un parc paisible, et un chevalier de pierre y repose sur une tombe vide : le corps du roi n’a jamais été retrouvé. Au musée voisin, des armures, des drapeaux et une carte de la bataille, qui explique combien il s’en est fallu de peu.',
    workingHours: '10:00–17:00 (mar–dim)',
    admission: '6 leva (3 €)',
    tips: 'Monte sur les deux tumulus : la bataille se comprend mieux d’en haut. Le parc est ombragé et agréable pour les enfants, et la bataille y est commémorée chaque automne.',
  },
  content: {
    heroSubtitle: 'Le parc garde un chevalier sans tombe',
    fullDescription:
      'Deux souverains, une grande plaine et un jour qui décide du sort des Balkans. Aujourd’hui, des arbres poussent au même endroit, et les enfants grimpent sur les tumulus d’herbe pour voir plus loin. Au musée, les épées semblent trop lourdes pour des humains. Elles étaient portées par des garçons à peine plus âgés que des bacheliers.',
  },
};
