import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Kavarna s’est appelée Bizoné jusqu’à ce qu’au Ier siècle avant J.-C., un tremblement de terre fasse tomber une partie de la ville antique dans la mer. Le musée montre ce qui a survécu : ancres, amphores, bijoux de Tchirakman et monnaies d’Ivanko, le fils du despote Dobrotitsa. Une partie de la collection, consacrée à la Dobroudja et à la mer, est installée dans un ancien bain turc, où la lumière entre par de petites ouvertures de la coupole.',
    workingHours: 'Lun–ven : 09:00–17:00, sam : 10:00–15:00, dim : fermé',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Une ville qui a coulé puis refait surface',
    fullDescription:
      'Kavarna commence comme port grec, Bizoné, perd une part d’elle-même dans la mer et reste quand même. Dans l’ancien bain turc, le musée a disposé ancres, amphores et monnaies de telle sorte que tu entends des gouttes. La ville d’aujourd’hui, elle, aime les guitares. Oui, en sortant, tu peux tomber sur la statue d’un chanteur de rock.',
  },
};
