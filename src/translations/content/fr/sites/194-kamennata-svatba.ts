import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Des figures de pierre roses et blanches se tiennent sur la pente de Zimzelen comme un cortège de noces arrêté au milieu de la chanson. C’est du tuf volcanique, déposé sous une mer ancienne et sculpté par le vent et la pluie. La légende est plus courte : un jeune homme, une belle mariée et un beau-père qui la désira quand le vent souleva son voile. Le ciel se mit en colère et changea tout le monde en pierre. La flaque près de la mariée serait faite de ses larmes.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'L’endroit est à environ 5 km à l’est de Kardjali, et le sentier est court. Avant le coucher du soleil, la pierre devient presque rouge, et les photos se font toutes seules.',
  },
  content: {
    heroSubtitle: 'Ici, la noce s’est arrêtée en pleine ronde',
    fullDescription:
      'Une mariée voilée, un beau-père, un témoin et toute une file d’invités attendent sur la pente de Zimzelen, et pas un ne s’assoit. La Noce de pierre est rose dans la chaleur et presque rouge le soir. Cherche la mariée : devant elle se forme une flaque. On dit que ce sont des larmes ; les géologues affirment que c’est un creux. Ni les unes ni l’autre ne sèchent vite.',
  },
};
