import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La gorgona Medusa te mira desde el suelo, y las serpientes de su pelo están hechas de piedrecitas no más grandes que una uña. El museo de Devnya se construyó justo encima de la casa romana cuyos mosaicos enseña. La casa estaba en Marcianópolis, ciudad a la que el emperador Trajano dio el nombre de su hermana Marciana. Junto a Medusa están Zeus y Antíope, Ganimedes con el águila y unas trenzas en rojo, blanco y gris donde el ojo se pierde.',
    workingHours: 'Verano: 09:00–17:00 (todos los días), Invierno: 09:00–17:00 (lun–vie)',
    admission: '6 leva (3 €) / 3 leva (1,50 €) escolares',
    tips: 'Mira los mosaicos desde la pasarela de arriba: es donde mejor se arman las figuras. Cerca están los manantiales kársticos que alimentan el río Devnya.',
  },
  content: {
    heroSubtitle: 'Alfombras que no se sacuden',
    fullDescription:
      'Imagina un suelo de cientos de miles de piedrecitas y, encima, niños romanos descalzos que jamás lo abrillantaron con los calcetines. La casa ha desaparecido, pero el suelo sigue en su sitio contando mitos. Da una vuelta desde arriba y otra de cerca: primero se ve la imagen, luego la paciencia.',
  },
};
