import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Karlovo ya es rico antes de la Liberación, y su museo está en una vieja escuela construida con el dinero del cordón de lana. Aquí se ve cómo la lana se convertía en un fino cordoncillo negro que ribeteaba la ropa de todo el imperio. Junto a las máquinas hay alambiques de rosas, vasijas de cobre y trajes del Valle de las Rosas. Una sala está dedicada a 1877, el verano más duro de la ciudad.',
    admission: '3 leva (1,50 €)',
    tips: 'El museo de Levski está a unos diez minutos a pie. Pregunta por el cordón de Karlovo y por cómo una máquina sustituyó a decenas de manos.',
  },
  content: {
    heroSubtitle: 'Un cordón negro que viste a un imperio',
    fullDescription:
      'El cordón es fino, negro y a primera vista aburrido, hasta que te enteras de que construyó medio Karlovo. Con él se ribeteaba ropa desde Bosnia hasta Anatolia. Las máquinas traqueteaban junto al río, los comerciantes contaban rollos y con el dinero se levantaban casas y escuelas. El museo reúne el cordón, las rosas y el verano tras el cual la ciudad calla mucho tiempo.',
  },
};
