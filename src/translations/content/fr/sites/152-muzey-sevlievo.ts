import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sevlievo tient son histoire dans la vieille école de Hadji Stoyan, construite dans les années 1840. Sous ses grosses poutres sont rangés des trouvailles de la forteresse de Hotalitch, des outils d’artisans et des souvenirs de l’insurrection, que le pays paie de dizaines de pendus et d’exilés. On y voit bien aussi comment une ville de tanneurs et de cultivateurs de courges devient une ville d’usines.',
    admission: '3 leva / 1,50 leva réduit',
    tips: 'La tour de l’horloge date du XVIIIe siècle et est à quelques minutes à pied. Pour la forteresse de Hotalitch, renseigne-toi au musée : on y sait quel chemin est sec.',
  },
  content: {
    heroSubtitle: 'Une école dont la dernière cloche n’a pas sonné',
    fullDescription:
      'Le musée de Sevlievo loge dans la vieille école de Hadji Stoyan, aux poutres grosses comme des buffles. La ville fut maîtresse en peaux et en courges, puis en robinets et en lavabos, et n’y voit aucune contradiction. Tu y trouveras un bijou médiéval à côté d’un fusil de rebelle. Demande au musée lequel des deux est le plus dangereux.',
  },
};
