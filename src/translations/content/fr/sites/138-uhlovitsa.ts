import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La petite Ouhlovitsa, au-dessus de Moguilitsa, garde des coraux de pierre qui poussent vers le haut, de côté et où bon leur semble. La grotte est courte, mais au fond se trouvent une cascade de pierre blanche figée et quelques petits lacs, pleins au printemps. À l’entrée mène un raide escalier de métal qui est déjà une aventure. Son nom vient sans doute des hiboux qui l’habitaient jadis.',
    workingHours: '10:00–17:00 (été), 10:00–15:00 (hiver)',
    admission: '5 leva (2,50 €)',
    tips: 'Ne monte pas avec des sacs ou une poussette : l’escalier veut des mains libres. À Moguilitsa se trouve aussi le konak d’Agouch, un grand domaine du XIXe siècle.',
  },
  content: {
    heroSubtitle: 'Un récif de corail sans un seul poisson',
    fullDescription:
      'À Ouhlovitsa, tu montes par un escalier, puis tu descends vers les coraux. Ils ne sont pas vrais, mais on a oublié de le leur dire : ils s’entrelacent comme un récif au-dessus duquel va passer un poisson d’un instant à l’autre. Au bout attend une cascade de pierre blanche qui s’est arrêtée il y a des millénaires et n’a toujours pas repris. La grotte est petite, mais ne laisse pas de place libre pour l’ennui.',
  },
};
