import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Les Ponts d’or sont une rivière de pierre qui coule sans bouger au milieu de la Vitocha. D’énormes blocs arrondis descendent la pente sur plus de deux kilomètres, et la vraie rivière, la Vladaïska, s’entend quelque part dessous. Ils ont été polis par une longue érosion, et non par un glacier comme on l’a cru, et les lichens jaunes leur donnent leur couleur d’or. On dit aussi qu’on lavait ici du sable aurifère. De Sofia, on y est en une demi-heure, et c’est pourquoi le dimanche la moitié de la ville est là, avec des banitsas, des thermos et des enfants qui sautent de pierre en pierre.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Viens tôt ou en semaine, les places de parking sont rares. Ne saute que sur des pierres sèches et avec de bonnes chaussures. D’ici partent des sentiers vers le Tcherni Vrah et le refuge Aléko, environ 2–3 heures de marche.',
  },
  content: {
    heroSubtitle: 'Ici, pas de ponts, et l’or pousse',
    fullDescription:
      'Devant toi descend une rivière de pierres grosses comme des réfrigérateurs, des moutons et de petits éléphants. Elle ne bouge pas. La vraie eau coule dessous et s’entend si tout le monde se tait un peu. L’or est dans les lichens qui luisent sur les dos ronds. C’est la Vitocha pour débutants : de la forêt, de la fraîcheur, beaucoup d’enfants et une question : qui les a rangées comme ça ?',
  },
};
