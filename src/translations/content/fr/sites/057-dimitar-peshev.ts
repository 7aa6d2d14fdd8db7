import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Une lettre écrite à l’Assemblée nationale en mars 1943 aide à sauver près de cinquante mille Juifs bulgares. Son auteur est Dimitar Pechev, de Kioustendil, vice-président du Parlement, à qui elle coûte son poste. Pour les Juifs de la côte égéenne, de la Macédoine du Vardar et de Pirot, le salut ne vient pas. La maison reconstruite de Pechev garde peu d’objets et beaucoup de documents, et l’on en sort en se demandant ce qu’on aurait fait soi-même.',
    workingHours: '09:00–17:00 (mar–sam)',
    admission: '3 leva (1,50 €)',
    tips: 'Lis le texte de la lettre jusqu’au bout : il y a 43 signatures en dessous. Le musée est petit et une demi-heure suffit, mais ne te presse pas.',
  },
  content: {
    heroSubtitle: 'Une lettre plus forte qu’un ordre',
    fullDescription:
      'Dimitar Pechev aurait pu se taire. En mars 1943, les trains sont prêts, les listes sont écrites, et lui est vice-président du Parlement, avec beaucoup à perdre. Au lieu de se taire, il écrit. Le musée, dans sa Kioustendil natale, est petit : des photos, des documents, un texte de quelques pages. Lis-le lentement. La plupart des gens ne se trouvent jamais devant un tel choix, mais il est bon de savoir qu’une seule voix aussi pèse.',
  },
};
