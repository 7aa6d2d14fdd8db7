import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Plus de deux cents maisons de bois, brunies comme du pain, se dressent à Jeravna, et entre elles les pavés sont si calmes qu’on entend la fontaine de l’autre bout. Le village s’enrichit de moutons, de laine et de sculpture sur bois aux XVIIIe et XIXe siècles et laisse à ses héritiers des placards, des plafonds et des portes faits sans un geste de trop. Ici est né Yordan Yovkov, et ses personnages semblent encore assis sur les bancs. On peut visiter sa maison, celles de Sava Filaretov et de Roussi Tchorbadji, et la vieille école. En août, tout le village s’habille en costume traditionnel pour son festival.',
    workingHours: 'Le village se visite à toute heure. Maisons-musées : 09:00–17:00.',
    admission: 'Gratuit. Les maisons-musées sont payantes.',
    tips: 'Pendant le festival, il n’y a pas de place pour les vêtements d’aujourd’hui ni les téléphones : prépare un costume traditionnel. Le reste du temps, viens en semaine et dîne dans la cour d’une vieille maison.',
  },
  content: {
    heroSubtitle: 'Des maisons de bois et un mot de Yovkov',
    fullDescription:
      'À Jeravna, on entre à pied et doucement, car les pavés le veulent ainsi. Derrière les hauts murs, il y a des maisons de bois sombre aux larges avant-toits, qui gardent de l’ombre pour deux voisins et un chien. Dedans, les plafonds sont sculptés, et les placards si beaux que les vêtements devaient s’y sentir invités. C’est dans une telle maison qu’est né Yordan Yovkov, et il ne peut pas ne pas avoir écouté.',
  },
};
