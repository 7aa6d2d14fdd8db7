import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El monasterio de Basarbovo es el único monasterio rupestre de Bulgaria donde aún viven monjes. San Demetrio, un simple pastor del pueblo, reza aquí, y sus reliquias viajan después a Bucarest. A la iglesia de la roca llevan cuarenta y ocho escalones. El patio está lleno de flores, y las celdas están excavadas en la propia roca: frescas en agosto y secas en enero.',
    admission: 'Gratis',
    tips: 'Llena la botella en el pozo que, según dicen, cavó el propio santo. De Ruse al monasterio hay un cuarto de hora en coche.',
  },
  content: {
    heroSubtitle: 'Un monasterio donde aún hay quien te abra',
    fullDescription:
      'Los otros monasterios rupestres del Lom llevan mucho tiempo vacíos, pero en Basarbovo alguien riega las flores. El patio está cuidado, el pozo es frío y unos escalones estrechos llevan a una iglesia en la roca. Antes de ser santo, Demetrio cuidaba ganado y le gustaba rezar en silencio.',
  },
};
