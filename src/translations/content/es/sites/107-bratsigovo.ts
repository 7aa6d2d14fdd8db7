import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Unos maestros de obras de la comarca de Kostur se instalan en Bratsigovo en el siglo XVIII y construyen iglesias, puentes y casas por toda Tracia. El museo guarda sus herramientas y palabras de la jerga secreta con la que se reconocían en las obras. La otra mitad del relato es de abril de 1876, cuando Bratsigovo resiste más de una semana al mando de Vasil Petleshkov. Él carga con toda la culpa para salvar a los demás.',
    admission: '4 leva (2 €) / 2 leva (1 €) reducida / visita guiada 10 leva',
  },
  content: {
    heroSubtitle: 'Maestros con un idioma secreto',
    fullDescription:
      'Los maestros de Bratsigovo podían levantar un puente, un campanario y una casa sin alzar la voz, porque hablaban un idioma que nadie más entendía. El museo guarda sierras, tableros de dibujo y palabras de aquella jerga. Luego el relato pasa a abril de 1876, cuando las mismas manos fortifican su propia ciudad. Resulta que los maestros saben también cuándo no hay que ceder.',
  },
};
