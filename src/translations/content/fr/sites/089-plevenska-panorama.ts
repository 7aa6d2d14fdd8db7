import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La grande toile du Panorama de Pleven est longue de 115 mètres et t’entoure du troisième assaut contre la ville. Devant elle, de la vraie terre, des canons et des roues brisées, et l’œil ne trouve pas où finit l’objet et où commence la peinture. Il est inauguré en décembre 1977, cent ans après la libération de la ville. On se tient au milieu, et la bataille est partout, sans bruit et sans fin.',
    workingHours: 'Été : 09:00–18:00 (tous les jours), Hiver : 09:00–17:00 (mar–dim)',
    admission: '10 leva (5 €), 4 leva (2 €) étudiants',
    tips: 'Reste à un endroit et tourne lentement, sans te hâter vers la sortie. Le parc Skobelev, autour, est sur le champ de bataille même.',
  },
  content: {
    heroSubtitle: 'Le champ de bataille sous un seul toit',
    fullDescription:
      'Tu montes des marches, tu passes la tête et te voilà en plein 11 septembre 1877. Le Panorama de Pleven n’a pas de coin où reposer ses yeux : partout de la fumée, des chevaux et des hommes qui courent. Les peintres n’ont pas peint la victoire, mais l’un des jours les plus sanglants avant elle. Sors ensuite dans l’herbe du parc Skobelev. Le même lieu, le même ciel, et quel silence.',
  },
};
