import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le tumulus funéraire près de Pomorié cache une pièce qui ressemble à un énorme champignon de pierre. Au milieu s’élève une colonne creuse, d’où la voûte s’ouvre comme un parapluie et descend jusqu’au mur rond. Le tombeau est d’époque romaine, sans doute des IIe–IIIe siècles, et on n’en connaît pas d’autre semblable dans les Balkans. On y accède par un long couloir maçonné qui te mène du champ au cœur du tumulus.',
    admission: '4 leva (2 €)',
    tips: 'Le tumulus est à quelques kilomètres à l’ouest de la ville, au bord de la route de Bourgas. Il y fait frais et sombre : attends une minute que tes yeux s’habituent.',
  },
  content: {
    heroSubtitle: 'Un arbre de pierre sous un tumulus d’herbe',
    fullDescription:
      'Dehors, c’est une butte au milieu du champ, devant laquelle les voitures passent sans ralentir. Dedans, le couloir te mène à une pièce ronde, et en son centre pousse une colonne qui se répand dans le plafond comme un arbre à une seule couronne. Qui l’a imaginée, nous ne le savons pas. Il a sûrement dû l’expliquer longtemps aux maçons.',
  },
};
