import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le torpilleur Drazki est à terre devant le musée, mais en novembre 1912 il se glisse dans le noir jusqu’au croiseur ottoman Hamidiye et le touche d’une torpille. Dans le jardin, des ancres, des canons et le yacht Kor Karoli, avec lequel Gueorgui Gueorguiev fait le tour du monde en solitaire. À l’intérieur, les salles racontent les marins avec des pavillons, des maquettes et des journaux de voyages lointains.',
    workingHours: 'Mer–dim 10:00–18:00 (lun–mar fermé)',
    admission: '10 leva (5 €) / 5 leva (2,50 €) étudiants',
    tips: 'Monte sur le pont du Drazki et vois comme l’équipage était à l’étroit. Le musée est dans le Jardin maritime et se combine avec une promenade au bord de la mer.',
  },
  content: {
    heroSubtitle: 'Les navires qui gardent le Jardin maritime',
    fullDescription:
      'Dans le Jardin maritime, entre les allées et les glaces, un navire de guerre s’est arrêté pour de bon. Autour de lui, des ancres plus lourdes qu’une voiture, des mines à petites cornes et un périscope à travers lequel les mouettes ont l’air très suspectes. Monte sur le pont et baisse la tête : les marins n’étaient pas petits, c’est le bateau qui est étroit.',
  },
};
