import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La forteresse de Belogradtchik est à moitié bâtie, à moitié inventée par la nature. Des rochers rouges hauts comme des cathédrales servent de murailles, et les hommes n’ont fait que boucher les trous. Romains, Bulgares et Ottomans s’y sont défendus, et les derniers coups de feu datent de la guerre serbo-bulgare de 1885. Autour se dressent les Moines, la Madone, le Cavalier et l’Écolière : chaque rocher a son nom et sa triste histoire.',
    workingHours: '09:00–19:00 (été), 09:00–17:00 (hiver)',
    admission: '6 leva (3 €) / 2 leva (1 €) enfants',
    tips: 'Monte les marches jusqu’à la plus haute plate-forme : de là, les rochers s’alignent jusqu’à l’horizon. Après la pluie, la pierre glisse.',
  },
  content: {
    heroSubtitle: 'Des géants de pierre gardent la porte',
    fullDescription:
      'Un enfant construirait une forteresse exactement ainsi : d’abord trouver d’énormes rochers, puis mettre des portes entre eux. À Belogradtchik, la nature a fait le gros du travail, et les soldats ont ajouté des murs, des meurtrières et des escaliers. Le rouge vient du fer dans la pierre, et au coucher du soleil on dirait que quelqu’un a branché les rochers.',
  },
};
