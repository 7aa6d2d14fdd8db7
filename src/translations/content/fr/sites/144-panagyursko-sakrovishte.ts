import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Neuf vases d’or pur sortent de l’argile près de Panaguiourichté le 8 décembre 1949. Les frères Deïkov creusaient pour une fabrique de tuiles et prirent d’abord leur trouvaille pour du laiton. C’est le service à vin d’un souverain thrace, avec des rhytons en forme de têtes d’animaux et plus de six kilos au total. Le musée montre le trésor et son histoire et, à côté, le canon en bois de cerisier et les salles des insurgés.',
    admission: '6 leva (3 €) / visite guidée 10 leva',
    tips: 'L’original voyage souvent par le monde : demande s’il est chez lui. Cherche dans les rhytons les petits trous par où coulait le vin.',
  },
  content: {
    heroSubtitle: 'Neuf coupes d’or et un canon de cerisier',
    fullDescription:
      'À Panaguiourichté, les choses les plus précieuses ont été trouvées ou faites par des gens ordinaires. Le service d’or d’un souverain thrace sort de sous les pioches de trois frères. Le canon de cerisier a été creusé par des artisans du lieu qui n’avaient jamais fabriqué d’arme. Le musée les montre presque côte à côte, et l’on commence à se demander lequel des deux brille le plus.',
  },
};
