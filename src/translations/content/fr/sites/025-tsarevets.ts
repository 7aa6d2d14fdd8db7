import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Au-dessus des méandres de la Yantra, Tsarevets garde la capitale du Second Empire bulgare de 1185 à 1393. L’entrée principale franchit un pont étroit et trois portes, puis monte vers le palais, les maisons des boyards et l’église patriarcale au sommet. Les murailles sont de nouveau debout, et l’église a été peinte dans les années 1980 de figures rudes et sombres dont les visiteurs discutent encore. La tour de Baudouin rappelle l’empereur latin qui a fini ses jours à Tarnovo.',
    workingHours: '08:00–19:00 (été), 09:00–17:00 (hiver)',
    admission: '15 leva (7,50 €) / 5 leva (2,50 €) étudiants',
    tips: 'Va jusqu’au Rocher des exécutions, à la pointe nord : c’est de là qu’on voit le mieux comme la pente tombe raide vers la rivière. Certains soirs, la forteresse s’illumine pour le spectacle Son et lumière.',
  },
  content: {
    heroSubtitle: 'La colline d’où l’on gouverne un empire',
    fullDescription:
      'Monte à pied et tu comprendras pourquoi Tsarevets est un morceau coriace : la rivière le tient dans ses bras, et le seul chemin commode passe par trois portes. Derrière, il y avait un palais, des églises, des ateliers et des centaines de maisons rangées sur la pente comme les spectateurs d’un théâtre. Aujourd’hui l’herbe pousse dans les rues, mais les fondations montrent encore qui était le voisin de qui.',
  },
};
