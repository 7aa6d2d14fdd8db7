import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La plus petite ville de Bulgarie raconte sa grande époque dans la Maison du Pacha, sous les rochers de grès. De vieilles photos montrent un Melnik aux rangées de maisons serrées, des dizaines d’églises et des marchands qui emportaient leur vin loin vers l’ouest. C’est ici que loge Yané Sandanski à l’automne 1912, quand la ville accueille la liberté.',
    admission: '3 leva (1,50 €)',
    tips: 'Compare les rues des vieilles photos à celles d’aujourd’hui : beaucoup de maisons se reconnaissent encore. La maison Kordopoulov est à une dizaine de minutes en remontant le ravin.',
  },
  content: {
    heroSubtitle: 'Le grand passé d’une toute petite ville',
    fullDescription:
      'Compte les maisons du Melnik d’aujourd’hui, puis regarde les vieilles photos. Là où pousse l’herbe, il y avait des rues avec des boutiques, des églises et des lanternes. Le musée explique où elles sont passées : emportées par une guerre, quelques incendies et beaucoup de charrettes parties vers le sud. Il reste du vin, de la foi et de l’obstination.',
  },
};
