import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      '« Troéroutchitsa », celle aux trois mains : ainsi s’appelle l’icône miraculeuse pour laquelle on vient depuis des siècles au monastère de Troyan. C’est le plus grand de la Stara Planina et le troisième du pays, et son église est peinte par Zahari Zograf à la fin des années 1840. Le peintre se permet de s’y représenter lui-même. Dans une petite pièce, les moines cachent Levski, qui fonde un comité dans les cellules mêmes.',
    admission: 'Gratuit (parking : 2 leva)',
    tips: 'Trouve l’autoportrait de Zahari Zograf près de la fenêtre, et le Jugement dernier au-dehors. À Orechak, à côté, il y a une exposition d’artisanat.',
  },
  content: {
    heroSubtitle: 'Le monastère à la troisième main',
    fullDescription:
      'Le monastère de Troyan est gai d’aspect et sérieux dans l’âme. Dehors, ses murs sont pleins de peintures colorées : saints, animaux et diables débordés de travail. Dedans, une veilleuse brûle devant une icône où la Vierge a trois mains. Les moines cultivent des pruniers, reçoivent des hôtes et, jadis, cachaient des révolutionnaires.',
  },
};
