import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Des bâtisseurs du pays de Kostour s’installent à Bratsigovo au XVIIIe siècle et construisent églises, ponts et maisons dans toute la Thrace. Le musée garde leurs outils et des mots du parler secret auquel ils se reconnaissaient sur les chantiers. L’autre moitié du récit date d’avril 1876, quand Bratsigovo tient plus d’une semaine sous la conduite de Vassil Petlechkov. Il prend toute la faute sur lui pour sauver les autres.',
    admission: '4 leva (2 €) / 2 leva (1 €) réduit / visite guidée 10 leva',
  },
  content: {
    heroSubtitle: 'Des bâtisseurs à la langue secrète',
    fullDescription:
      'Les bâtisseurs de Bratsigovo pouvaient construire un pont, un clocher et une maison sans hausser le ton, car ils parlaient une langue que personne d’autre ne comprenait. Le musée garde des scies, des planches à dessin et des mots de ce parler. Puis le récit passe à avril 1876, quand les mêmes mains fortifient leur propre ville. Il se trouve que les bâtisseurs savent aussi quand ne pas céder.',
  },
};
