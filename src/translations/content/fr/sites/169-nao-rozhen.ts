import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le plus grand observatoire de Bulgarie regarde le ciel à près de 1 760 mètres d’altitude, loin des lumières des villes. Le télescope de deux mètres de Rojen fonctionne depuis 1981 et a aidé à découvrir des astéroïdes aux noms bulgares. Les visiteurs voient la coupole, le miroir et les gens pour qui la nuit est une journée de travail. Après une heure ici, les étoiles n’ont plus l’air rangées au hasard.',
    workingHours: 'Visites guidées : juin–septembre (tous les jours), octobre–mai (sam–dim)',
    admission: '4 leva (2 €)',
    tips: 'On entre avec une conférence, demande donc d’abord quand est la prochaine. Il fait frais là-haut même en juillet, prends une veste.',
  },
  content: {
    heroSubtitle: 'Des gens qui prennent leur petit-déjeuner le soir',
    fullDescription:
      'À Rojen, le jour est fait pour dormir, et le travail commence dès que se lèvent les étoiles. La coupole s’ouvre, le miroir de deux mètres recueille une lumière partie avant qu’il y ait des téléphones, et parfois avant qu’il y ait des gens. Les visiteurs viennent de jour et voient l’énorme machine au repos. Alors on peut tout demander. Les astronomes ont l’habitude des questions sans fin.',
  },
};
