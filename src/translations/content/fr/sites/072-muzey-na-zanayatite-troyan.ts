import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La fameuse goutte de Troyan naît quand l’émail coule sur le pot humide et que l’artisan le laisse faire. Le musée de Troyan explique ce métier et une dizaine d’autres : poterie, sculpture sur bois, forge, tissage, tannerie. Les objets sont rangés de façon qu’on voie le chemin de la motte d’argile à la cruche de noces. Certaines vieilles assiettes ont l’air faites la semaine dernière.',
    admission: '3 leva (1,50 €)',
    tips: 'Achète un bol dans un atelier de la ville plutôt qu’à un étal : les potiers signent dessous. Le musée est sur la place principale, au bord de la rivière.',
  },
  content: {
    heroSubtitle: 'La ville qui a laissé tomber la goutte',
    fullDescription:
      'Le décor de Troyan est une erreur que tout le monde a aimée : l’émail coule, le potier ne l’arrête pas, et le bol devient plus beau. Au musée, tu verras l’argile, le bois, la laine et le fer passer par des mains et en sortir objets. Regarde les mains sur les photos. C’est le plus vieil outil d’ici.',
  },
};
