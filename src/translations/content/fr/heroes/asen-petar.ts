import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Les frères Théodore et Assen sont des boyards de Tarnovo. Quand il décide de ressusciter le royaume bulgare, l’aîné prend le nom du saint tsar Pierre.\n\nEn 1185, tous deux vont trouver l’empereur byzantin et lui demandent un peu de terre. On la leur refuse, et Assen est frappé au visage. Les frères rentrent chez eux et rassemblent le peuple dans la nouvelle église Saint-Dimitri. Le bruit court que le saint lui-même a quitté Salonique conquise pour aider les Bulgares. Pierre met une couronne de tsar et des chaussures rouges, et la révolte gagne toute la montagne. L’armée byzantine revient encore et encore. En 1190, dans un défilé étroit près de Triavna, l’empereur Isaac II perd son convoi, sa croix d’or et, de peu, la vie.\n\nAinsi, après plus d’un siècle et demi, la Bulgarie a de nouveau son tsar.\n\nPierre est le patient, Assen le rapide. L’un gouverne, l’autre galope en avant, et le royaume ne fait qu’un.\n\nTous deux tombent de la main de leurs propres boyards. Mais Tarnovo est déjà capitale, et leur plus jeune frère attend son heure. Il s’appelle Kaloyan.',
};
