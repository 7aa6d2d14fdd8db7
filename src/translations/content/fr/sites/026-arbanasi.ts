import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Derrière les hauts murs d’Arbanassi se cachent quelques-unes des plus riches maisons et églises des XVIe–XVIIIe siècles. Les marchands d’ici vendaient bétail, soie et peaux jusqu’à Venise et en Russie, et bâtissaient leurs maisons comme des forteresses, avec grilles, cachettes et portes ferrées. Dehors, l’église de la Nativité ressemble à une grange ; dedans, les peintures couvrent chaque mur et chaque voûte de milliers de figures.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit (maisons et églises payantes)',
    tips: 'Entre au moins dans l’église de la Nativité et dans la maison Konstantsaliev. Le village est à environ 4 km de Véliko Tarnovo, et de sa lisière on voit tout Tsarevets.',
  },
  content: {
    heroSubtitle: 'De hauts murs derrière lesquels embaument les roses',
    fullDescription:
      'Côté rue, Arbanassi se tait : de la pierre, une porte, encore de la pierre. Le vrai village commence à l’intérieur, avec les fontaines, les plafonds sculptés et les jardins. Les marchands d’ici savaient que la richesse est plus sûre quand elle ne se voit pas. Même leurs églises sont basses et simples au-dehors, et dedans on ne sait pas où regarder d’abord.',
  },
};
