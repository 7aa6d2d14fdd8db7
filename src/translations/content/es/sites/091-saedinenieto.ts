import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El 6 de septiembre de 1885, el Principado de Bulgaria y Rumelia Oriental se unen casi sin un disparo, y Plovdiv está en el centro de todo. El museo histórico cuenta la Unificación en el edificio donde se reunía la Asamblea Regional. Telegramas, banderas y retratos muestran lo valiente y lo arriesgada que fue la decisión. Entre los héroes, casi cada visitante reconoce el nombre de su propia calle.',
    workingHours: '10:00–17:00 (mar–dom)',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'El día en que dos se hacen uno',
    fullDescription:
      'Entre 1878 y 1885 vas de Sofía a Plovdiv y a medio camino cruzas una frontera, aunque a los dos lados las abuelas hacen la misma banitsa (hojaldre de queso). El museo histórico cuenta cómo se acaba aquello: con telegramas, unos cuantos jinetes, un gobernador al que despiertan y muchos sombreros al aire. El edificio se construyó para el parlamento de Rumelia Oriental. Lo último importante que oyó fue que ese Estado ya no existía.',
  },
};
