import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sous le pic Okoltchitsa, dans la montagne de Vratsa, finit le chemin de la troupe de Botev. Le soir du 20 mai 1876, selon l’ancien calendrier, le voïvode (chef de troupe) est abattu et meurt à vingt-huit ans. Le monument de pierre au sommet se voit de la plaine à des dizaines de kilomètres, et chaque 2 juin s’y rassemblent des gens venus à pied de Kozlodouï sur les traces de la troupe.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Une route asphaltée mène de Vratsa au monument. En haut, le vent souffle presque toujours, et par temps clair on voit depuis la prairie jusqu’au Danube.',
  },
  content: {
    heroSubtitle: 'Le dernier bivouac de Botev',
    fullDescription:
      'D’ici, la plaine paraît plate jusqu’au Danube. Les hommes de la troupe ont vu la même chose quand ils savaient déjà que l’aide ne viendrait pas. Leur marche n’a duré que quelques jours, et on la refait à pied depuis plus d’un siècle. Place-toi près du monument blanc et regarde en bas : la distance se comprend mieux avec les yeux qu’avec les kilomètres.',
  },
};
