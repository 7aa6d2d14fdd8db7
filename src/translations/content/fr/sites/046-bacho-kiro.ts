import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La première grotte de Bulgarie aménagée pour les visiteurs porte le nom de l’instituteur et insurgé Batcho Kiro. Elle est longue de plus de trois kilomètres et demi, et la visite passe par des couloirs étroits et des salles d’une hauteur inattendue. Sa vraie gloire est ailleurs : une dent et des os trouvés près de l’entrée montrent que des gens comme nous ont vécu ici il y a plus de 45 000 ans, parmi les tout premiers d’Europe.',
    workingHours: '09:00–18:00 (été), 10:00–16:00 (hiver)',
    admission: '5 leva (2,50 €) / gratuit pour les moins de 7 ans',
    tips: 'Le petit parcours convient aussi aux jeunes enfants. Prends de quoi te couvrir : il fait frais et les marches sont humides.',
  },
  content: {
    heroSubtitle: 'Ici, quelqu’un portait une dent d’ours au cou',
    fullDescription:
      'Il y a quarante-cinq mille ans, l’entrée de cette grotte était un excellent logis : de l’eau tout près, du sec à l’intérieur, vue sur tout le gibier du défilé. On y faisait des lames, des peaux et des parures, comme tous ceux qui veulent avoir belle allure. Le reste est un long labyrinthe de pierre.',
  },
};
