import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sur un pic solitaire et pointu au-dessus de Dorkovo, la forteresse de Tsepina surveillait les passages entre la Thrace et les Rhodopes. Ici règne le despote Alexis Slav, l’indocile parent des Assen, qui épouse la fille de l’empereur latin et se fait sa propre principauté. On a découvert trois églises, des tours et de grandes citernes maçonnées, car il n’y a pas une seule source au sommet. Le sentier de la pinède débouche soudain entre les murs, et de là le bassin de Tchépino se voit comme une carte en relief.',
    workingHours: 'Accès libre de jour.',
    admission: 'Gratuit',
    tips: 'Du parking, on marche environ 30 minutes. À Dorkovo, fais aussi un tour au musée des mastodontes : il y a cinq millions d’années paissaient ici des éléphants aux défenses droites. Pour les enfants, c’est la meilleure récompense.',
  },
  content: {
    heroSubtitle: 'La principauté d’un parent têtu',
    fullDescription:
      'Au-dessus de Dorkovo, il y a un pic en forme d’entonnoir renversé, et c’est justement là que le despote Alexis Slav décide qu’il régnera tout seul. De Tsepina, on voit tout le bassin, et donc aussi quiconque vient lui demander des comptes. Aujourd’hui, il y a sur le sentier des pins, des pommes de pin et des adultes qui disent « encore un peu ». En haut apparaissent des murs, des églises et de profondes citernes. Penche-toi avec prudence : le fond est loin.',
  },
};
