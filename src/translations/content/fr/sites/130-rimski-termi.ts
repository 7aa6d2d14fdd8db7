import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Les habitants de Varna passent chaque jour devant des murs hauts comme un immeuble de six étages, restes des thermes d’Odessos. Construits à la fin du IIe siècle, ils comptaient parmi les plus grands bains publics de tout l’Empire romain. On reconnaît encore les vestiaires, les bassins chauds et froids et, sous les sols, les fours et les conduits par où passait l’air chaud. Ici, on se baignait, on discutait, on concluait des affaires et on cancanait.',
    workingHours: '10:00–17:00 (mar–dim)',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'De vieux murs habitués à la mousse et aux commérages',
    fullDescription:
      'Tu entres, tu laisses tes vêtements, tu traverses la salle fraîche, puis la chaude, et enfin tu sautes dans la froide. C’est ainsi qu’on se baignait à Odessos il y a dix-huit siècles, et personne n’était pressé de rentrer, car à la maison il n’y avait pas de bain. Du bâtiment se dressent d’énormes murs, mais le plus intelligent est en bas : les fours d’où partait la chaleur.',
  },
};
