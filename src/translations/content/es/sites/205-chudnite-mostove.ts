import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Hace miles de años un río pasaba por una cueva de mármol, el techo se cayó, y los dos trozos que no se rindieron son hoy los Puentes Maravillosos. El grande mide unos cuarenta y cinco metros de alto y debajo cabría una catedral entera; bajo el pequeño sopla frío hasta en el día más caluroso. La gente de los pueblos cercanos cuenta que ahí abajo vivía un dragón y que lo echaron con burros cargados de yesca ardiendo. Alrededor crece un viejo bosque de abetos, y los refugios ofrecen patatnik (pastel de patata) y arándanos.',
    workingHours: 'Acceso libre a cualquier hora. En invierno la carretera puede estar helada.',
    admission: 'Gratis',
    tips: 'Baja por las escaleras bajo el puente grande: desde arriba parece un prado cualquiera. Está a unos 1.450 m de altitud, así que lleva algo de abrigo. La carretera de Asenovgrad y la de Chepelare tienen muchas curvas.',
  },
  content: {
    heroSubtitle: 'Una cueva a la que se le cayó el techo',
    fullDescription:
      'Arriba hay un prado, abetos y un cartel que dice que por aquí cerca está una de las maravillas del Ródope. Bajas las escaleras y de repente tienes encima una bóveda de mármol bajo la que se podría aparcar un edificio. Los Puentes Maravillosos son restos de una cueva excavada por un río pequeño pero terco. Abajo hace fresco, el eco te corrige y los gorriones y las golondrinas vuelan por el centro del arco.',
  },
};
