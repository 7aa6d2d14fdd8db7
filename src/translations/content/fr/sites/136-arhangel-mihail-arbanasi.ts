import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’église de l’Archange-Michel est l’une des plus vieilles et des plus grandes d’Arbanassi, même si elle ressemble au-dehors à une basse maison de pierre. Les peintures sont l’œuvre de plusieurs générations de maîtres, dont deux ont signé Mihaïl de Salonique et Gueorgui de Bucarest. La partie des hommes et celle des femmes ont des scènes et une lumière différentes, si bien qu’on dirait deux églises.',
    admission: '6 leva (3 €)',
    tips: 'Laisse du temps à tes yeux : les couleurs émergent au bout d’une minute ou deux dans la pénombre. On n’utilise pas de flash.',
  },
  content: {
    heroSubtitle: 'Une porte sombre vers mille visages',
    fullDescription:
      'Dehors : un mur de pierre, un toit bas, rien de spécial. Dedans : des saints du sol au plafond, des rois, des anges, des monstres, des villes entières aux tours roses. Les églises d’Arbanassi savent garder un secret, et celle-ci est parmi les meilleures à ce jeu. Entre, attends que tes yeux s’habituent, et le mur d’en face commencera à se peupler.',
  },
};
