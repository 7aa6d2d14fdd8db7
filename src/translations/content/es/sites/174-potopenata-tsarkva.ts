import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Una iglesia que el agua tan pronto quita como devuelve',
    fullDescription:
      'Cuando sube el agua del embalse de Zhrebchevo, la iglesia está metida en ella hasta las ventanas y mira su reflejo. Cuando baja, alrededor de los muros pastan caballos y crece la menta. No hay techo, no hay campana y tampoco hay pueblo. Se llamaba Zapalnya, y su gente se mudó para que hubiera agua en los campos. Solo la iglesia de San Juan de Rila se negó a hacer la maleta.',
  },
};
