import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Près du village de Klioutch, on distingue encore les fortifications avec lesquelles le tsar Samuel barre la route aux Byzantins le long de la Stroumechnitsa. Le 29 juillet 1014, les troupes de Basile II passent dans son dos par la Belassitsa et la bataille est perdue. Des milliers de prisonniers sont aveuglés et renvoyés à leur tsar, dont le cœur ne résiste pas à ce spectacle. Son monument regarde la même montagne.',
    workingHours: '09:00–17:00 (avril–octobre)',
    admission: '4 leva (2 €)',
    tips: 'De la hauteur, on voit toute la Belassitsa. En été, viens le matin : l’ombre est rare, mais il y a des prairies pour se reposer.',
  },
  content: {
    heroSubtitle: 'La montagne qui se souvient d’un tsar',
    fullDescription:
      'La plaine a l’air paisible : des cerisiers, un peuplier, une cigogne sur un poteau. En 1014, c’est exactement ici que passe la frontière entre l’espoir et le malheur. Les remparts de terre de Samuel se devinent encore dans l’herbe, et le tsar de pierre les regarde depuis la colline. Ici, on ne parle pas fort, mais tout mérite d’être raconté.',
  },
};
