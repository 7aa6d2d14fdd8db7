import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lovetch est la capitale d’un État invisible, imaginé et construit par Vassil Levski. D’ici partent les lettres, les statuts et les courriers des comités, et le musée du quartier Varocha garde son sabre et les documents par lesquels il liait des centaines de gens à une même cause. Ce qui frappe surtout, c’est la jeunesse : l’Apôtre a trente ans passés quand il projette la liberté pour toutes les croyances et tous les peuples.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'La capitale secrète derrière les portes de bois',
    fullDescription:
      'Si un gendarme ottoman avait arrêté un habitant de Lovetch en 1871 pour lui demander « Où est la capitale ? », l’homme aurait dit « À Constantinople » et souri en lui-même. Ici, derrière les portes de Varocha, Vassil Levski organise un État de gens qui n’existe pas encore. Le musée garde son sabre, ses vêtements et son écriture. Regarde l’écriture. Elle est menue, serrée, et pas une lettre n’est là pour la montre.',
  },
};
