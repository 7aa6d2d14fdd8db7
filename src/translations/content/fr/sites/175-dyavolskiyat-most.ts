import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Trois arcs de pierre enjambent l’Arda près d’Ardino depuis le début du XVIe siècle et n’ont pas encore bougé. Le pont est long de 56 m, et le plus grand arc s’élève à presque douze mètres au-dessus de l’eau. On raconte que le bâtisseur acheva l’œuvre de son père en emmurant l’ombre de sa bien-aimée ; une autre tradition voit dans la pierre l’empreinte du diable en personne. À midi, le reflet referme l’arc en un cercle parfait.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'D’Ardino, il y a environ 10 km, les derniers par une étroite piste de terre. Près du pont, la rivière est peu profonde et bonne pour patauger : prends des chaussures de rechange.',
  },
  content: {
    heroSubtitle: 'Un arc qui devient cercle à midi',
    fullDescription:
      'Le pont sur l’Arda a un demi-millénaire et se passe de parapet. La rivière lui sert de miroir : par eau calme, les trois arcs se ferment en cercles. Les uns assurent qu’il y a dans la pierre une empreinte du diable. D’autres cherchent l’ombre emmurée par le bâtisseur. Tous descendent barboter.',
  },
};
