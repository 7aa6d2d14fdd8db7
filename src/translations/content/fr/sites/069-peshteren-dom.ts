import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Un bâtiment de pierre perché au bord d’une falaise au-dessus de l’Iskar est depuis des décennies la maison des spéléologues bulgares. La Maison nationale des grottes, près de Karloukovo, porte le nom de Petar Tranteev, l’un des pères de la spéléologie dans le pays. Aux alentours, des centaines de grottes et de gouffres, dont le plus connu, Prohodna, regarde le ciel de deux yeux ouverts. Ici apprennent à descendre en corde les enfants comme les professeurs.',
    admission: '2 leva',
  },
  content: {
    heroSubtitle: 'Une maison au bord de l’obscurité',
    fullDescription:
      'La Maison nationale des grottes est sur un rocher au-dessus de l’Iskar et a vu plus de bottes boueuses que toute autre maison du pays. Ici viennent des gens qui, par un beau jour de soleil, préfèrent entrer sous terre. Ils parlent calmement de cordes, de lacs et de gouffres pendant que tu cherches la rambarde. Sors sur la terrasse. Sous toi la rivière et, autour, une montagne trouée comme un fromage.',
  },
};
