import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La plus petite des grottes célèbres des Rhodopes est aussi la plus délicate : ses concrétions blanches ressemblent à une neige qui ne fond pas. Snejanka, Blanche-Neige, est découverte en 1961 près de la ville de Péchtera et n’a que 145 mètres de long. Dans la Grande Salle se tient Blanche-Neige en personne, et autour l’imagination trouve vite les nains. Plafond et parois scintillent à chaque pas de la lampe.',
    workingHours: '10:00–18:00 (été), 10:00–16:00 (hiver)',
    admission: '4 leva (2 €)',
    tips: 'Du parking à l’entrée, on monte environ 15 minutes par une allée ombragée. Il fait 9 degrés à l’intérieur, prends donc une veste, pour les enfants aussi.',
  },
  content: {
    heroSubtitle: 'Un hiver de cent quarante-cinq mètres',
    fullDescription:
      'Sur les photos, la grotte Snejanka paraît immense ; en vérité, elle est comme un train. En revanche, elle est décorée comme pour une fête : rideaux blancs, fines colonnes, concrétions de sucre et parois entières qui scintillent. L’une d’elles ressemble à une jeune fille en robe longue. Les nains, tu les choisis toi-même. Dehors ce peut être août, dedans c’est toujours le bon moment pour une veste.',
  },
};
