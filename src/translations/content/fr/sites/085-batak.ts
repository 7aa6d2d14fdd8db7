import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Batak est un nom qu’on entend en 1876 dans toutes les capitales d’Europe. Le musée raconte sans crier : comment un village laborieux des Rhodopes se soulève, comment des milliers de ses habitants sont massacrés, et comment les reportages de l’Américain Januarius MacGahan secouent la conscience du monde. Photos, objets et listes de noms remplissent les salles. Ici, on parle bas, puis on se tait longtemps.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Le nom que le monde a retenu',
    fullDescription:
      'Batak est un bourg de montagne de bûcherons et de bâtisseurs dont le nom passe en 1876 à la première page des journaux d’Europe. Le musée parle des gens avant et après ce printemps : comment ils vivaient, pourquoi ils se sont soulevés et comment les survivants ont tout rebâti. La visite est dure, mais nécessaire. Avec des enfants, va lentement et réponds honnêtement à leurs questions.',
  },
};
