import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Stanislav Dospevski estudia pintura en Rusia y se instala en Pazardzhik para pintar a personas vivas, no solo a santos. En los años sesenta del siglo XIX decora él mismo su casa: en las paredes hay vistas de ciudades y en los techos, guirnaldas. Al lado cuelgan retratos de su hermana Domnika, de amigos y de él mismo. Por sus vínculos con los revolucionarios muere en una cárcel de Constantinopla poco antes de la Liberación.',
    workingHours: '09:00–17:00 (lun–vie)',
    admission: '4 leva (2 €)',
    tips: 'Busca el retrato de Domnika Lambreva y su vestido, que dice mucho de la época. La catedral, con iconos suyos, está a pocos minutos a pie.',
  },
  content: {
    heroSubtitle: 'El pintor que pintó también las paredes',
    fullDescription:
      'Stanislav Dospevski vuelve de San Petersburgo con un diploma y encuentra un cliente que nunca le dice que no: su propia casa. En las paredes hay ciudades, en los techos guirnaldas y, entre unas y otras, te mira gente vestida para su primera foto. Solo que no había foto. Solo estaba él.',
  },
};
