import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El 20 de abril de 1876 sale de Koprivshtitsa una carta sellada con sangre, y con ella empieza el Levantamiento de Abril. Todor Kableshkov la escribe a los veinticinco años, y la casa donde creció es una de las más hermosas de la ciudad. La galería redondeada, el salón simétrico y los techos tallados son de 1845. Las armas y los documentos de las vitrinas recuerdan que esta belleza se abandonó por voluntad propia.',
    admission: '6 leva (3 €)',
    tips: 'Lee en voz alta la copia de la Carta Sangrienta. Luego pasa por el Puente del Primer Disparo, a pocos minutos de la casa.',
  },
  content: {
    heroSubtitle: 'La casa donde empieza un abril',
    fullDescription:
      'La casa de Todor Kableshkov es una de las más bonitas de Koprivshtitsa: fachada curva, habitaciones redondas, techos tallados. En una casa así se podría vivir tranquilo. Pero el joven dueño elige otra cosa, y el 20 de abril de 1876 la historia echa a andar desde esta puerta. Dentro verás sus dos mundos: el salón y las armas.',
  },
};
