import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'À Pomorié, le sel naît du soleil, du vent et de la patience, et ce musée montre comment. Il est au bord même du lac, où travaillent encore les bassins peu profonds dans lesquels l’eau de mer se concentre à l’ancienne manière d’Anchialos. Dedans, des outils, des documents et des photos de sauniers ; dehors, des wagonnets de bois et de petits tas blancs qu’on peut toucher et goûter.',
    workingHours: '09:00–19:00 (été), 08:00–16:00 (hiver)',
    admission: '5 leva (2,50 €) / 2 leva (1 €) enfants',
  },
  content: {
    heroSubtitle: 'La mer passe, le sel reste',
    fullDescription:
      'Une poignée d’eau de mer a l’air vide. Laisse-la au soleil, et il restera au fond une trace blanche : c’est tout le secret de Pomorié. Le musée montre comment la ville a vécu de ce secret pendant des millénaires : avec des râteaux de bois, des bassins plats, un vent silencieux et des gens qui reconnaissent la pluie à l’odeur.',
  },
};
