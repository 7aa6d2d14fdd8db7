import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’eau des cascades de Krouchouna est turquoise parce qu’elle coule sur du tuf calcaire, une pierre tendre qu’elle accumule elle-même depuis des siècles. La plus grande chute a une vingtaine de mètres, et dessous s’étagent des dizaines de vasques peu profondes, comme des marches pour géants. Passerelles de bois et sentiers font le tour de la cascade. Dans les rochers au-dessus vivaient jadis des moines ermites, et leurs cellules se voient encore.',
    workingHours: 'Toute l’année (08:00–18:00 en été)',
    admission: 'Droit d’entrée à l’accès du parc',
    tips: 'La baignade est interdite, le tuf est fragile. C’est en mai et juin qu’il y a le plus d’eau, et les sentiers sont glissants : prends des chaussures qui accrochent.',
  },
  content: {
    heroSubtitle: 'Des marches pour géants aux pieds mouillés',
    fullDescription:
      'À Krouchouna, l’eau ne creuse pas la roche, elle la construit. Chaque année, le tuf pousse d’un millimètre, et les vasques turquoise deviennent plus rondes. Des passerelles de bois te mènent de chute en chute. Tiens-toi à la rampe et ne marche pas sur les marches. Elles sont encore en travaux.',
  },
};
