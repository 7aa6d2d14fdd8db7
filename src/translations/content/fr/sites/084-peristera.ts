import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sur la colline Sveta Petka, au-dessus de la ville de Péchtera, se dresse de nouveau Peristera, forteresse des IVe–VIe siècles dont le nom veut dire « colombe ». Elle gardait la route de la Thrace vers les Rhodopes et le blé de tout le pays : on y a trouvé des entrepôts avec d’énormes jarres. Une partie des murs et des tours est reconstruite, et une passerelle de bois fait presque tout le tour. La nuit, la colline est éclairée et la ville s’endort dessous.',
    workingHours: 'Toute l’année',
    admission: 'Le prix actuel figure sur peshtera.bg',
    tips: 'La montée depuis la ville prend environ 15 minutes. Viens en fin d’après-midi pour la vue, et vois d’abord la grotte Snejanka, à quelques kilomètres de là.',
  },
  content: {
    heroSubtitle: 'Une colombe de pierre au-dessus des toits',
    fullDescription:
      'Peristera se voit de toute la ville de Péchtera, et sans doute la surveille aussi. La forteresse est à moitié reconstruite, juste assez pour monter sur le mur et imaginer l’autre moitié. Dedans, des entrepôts à jarres, une église et un réservoir d’eau. Tout enfant comprend aussitôt ce que garde la forteresse : d’abord les gens, ensuite le pain.',
  },
};
