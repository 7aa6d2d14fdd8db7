import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le théâtre antique de Plovdiv reste caché sous terre pendant quinze siècles, jusqu’à ce qu’un glissement de terrain le trahisse dans les années 1970. Construit au tournant des Ier et IIe siècles, il accueillait environ six mille spectateurs, et les sièges de marbre portent encore les noms des quartiers antiques. Derrière la scène, on voit les Rhodopes. Les soirs d’été, on y chante de nouveau l’opéra, et les acteurs s’entendent encore jusqu’au dernier rang sans micro.',
    admission: '10 leva (5 €) / 4 leva (2 €) étudiants',
    tips: 'Assieds-toi au rang le plus haut vers le coucher du soleil. S’il y a un spectacle, vérifie les billets à l’avance, et prends un coussin pour la pierre.',
  },
  content: {
    heroSubtitle: 'Le marbre qui entend chaque mot',
    fullDescription:
      'Assieds-toi au tout dernier rang et demande à quelqu’un de chuchoter depuis la scène. Le théâtre antique de Plovdiv a été bâti par des gens qui s’y connaissaient en son, en vent et en places confortables pour les hôtes importants. Aujourd’hui on y chante l’opéra et le rock, et le jour des lézards se chauffent sur les gradins. La scène regarde au sud, et les Rhodopes se tiennent derrière comme un décor que personne ne paie.',
  },
};
