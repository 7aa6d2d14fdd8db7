import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le musée de la Rose embaume dès la porte, et ce n’est pas du parfum, mais des récipients centenaires d’huile essentielle de rose. Pour un kilo d’huile, il faut plus de trois tonnes de fleurs, cueillies à la main avant que le soleil monte. On y montre les alambics de cuivre, les konkoumi, les récipients dans lesquels l’huile voyageait vers Paris, et le laboratoire où l’on démasquait la fausse. Des photos de cueillette montrent des familles entières dans les roseraies, et dans le parc, devant, fleurissent des dizaines de variétés. L’huile de Kazanlak entre encore aujourd’hui dans les parfums les plus chers du monde.',
    workingHours: 'Tous les jours 09:00–17:00. En mai et juin, fermeture plus tardive.',
    admission: '6 leva (3 €). Visite guidée : 10 leva.',
    tips: 'Viens à la fin de mai ou au début de juin : c’est la Fête de la rose, mais aussi la plus grande affluence. Promène-toi dans le Rosarium et goûte la confiture de roses.',
  },
  content: {
    heroSubtitle: 'Trois tonnes de pétales dans un flacon',
    fullDescription:
      'La rose se cueille à l’aube, les doigts froids et des épines dans les manches, car dès que le soleil chauffe, le parfum s’envole. Le musée de Kazanlak raconte ce travail pressé : des paniers, des alambics de cuivre, de petits flacons et des gens qui reconnaissaient la vraie huile au premier nez. Dehors, il y a le Rosarium. Si tu es là en mai, suis ton nez.',
  },
};
