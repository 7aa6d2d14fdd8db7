import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dans une maison du milieu du XIXe siècle, Berkovitsa garde la table, l’âtre, les tapis et le pétrin comme si les maîtres étaient partis au marché. La ville était célèbre pour ses poteries, et la vitrine de vases jaunes, verts et bruns le prouve. On voit aussi les astuces de ce pays froid au pied du Kom : tapis épais, portes basses, coffres lourds. La galerie regarde droit vers le Balkan, qui décide du temps et du caractère des gens.',
    admission: '3 leva (1,50 €)',
    tips: 'Dans une rue voisine se trouve la maison où a vécu Ivan Vazov. Combine les deux musées et achète de la confiture de framboises : le pays est connu pour ses framboises.',
  },
  content: {
    heroSubtitle: 'La maison qui sent la framboise',
    fullDescription:
      'La maison de Berkovitsa est faite pour le froid : tapis épais, portes basses et un âtre autour duquel se rassemble toute l’histoire. Sur les étagères luisent les vases jaunes et verts qui ont fait la réputation de la ville. Les maîtres semblent juste partis au marché. Si tu entends des pas dans la galerie, ce sont sans doute les tiens.',
  },
};
