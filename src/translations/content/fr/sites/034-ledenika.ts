import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En hiver et au printemps, des colonnes de glace poussent à l’entrée de Ledenika, « la glacée », qui mérite bien son nom. Plus loin, il fait moins froid, environ 8 degrés, et se suivent une dizaine de salles où l’on voit depuis longtemps dans la pierre un crocodile, un Père Noël et une tête de géant. L’étroit Passage des pécheurs ne laisse passer que les consciences nettes, et dans le petit lac on trempe la main pour faire un vœu.',
    workingHours: '09:00–18:00 (été), 09:00–17:00 (hiver)',
    admission: '6 leva (3 €) / 3 leva (1,50 €) enfants',
    tips: 'La grotte est à environ 16 km de Vratsa, par une route pleine de virages. Le plus sûr pour la glace, c’est entre février et mai.',
  },
  content: {
    heroSubtitle: 'L’hiver a laissé sa valise ici',
    fullDescription:
      'L’entrée de Ledenika fait tout à l’envers : au printemps, quand dehors fleurissent les hellébores, la glace y est justement la plus belle. Ensuite la grotte devient plus douce et plus étrange. Les lumières dessinent sur les parois, les gouttes comptent les secondes et les pierres se font passer pour des animaux. Lequel tu vois dépend de ta faim.',
  },
};
