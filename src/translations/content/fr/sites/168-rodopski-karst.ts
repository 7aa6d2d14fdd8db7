import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Les grottes poussent lentement, et le musée de Tchépélaré les montre d’un coup : cristaux, os d’ours des cavernes, outils et cartes. Il a été créé par Dimitar Raïtchev, un spéléologue descendu là où personne n’était entré avant lui. La collection est unique en son genre dans les Balkans. Les chauves-souris y sont tranquilles, puisqu’elles n’ont pas à voler.',
    workingHours: '09:00–17:00 (mar–sam)',
    admission: '4 leva (2 €)',
    tips: 'Compare les dents de l’ours des cavernes avec ta paume. Mieux vaut téléphoner avant de venir.',
  },
  content: {
    heroSubtitle: 'Un ours, des chauves-souris et pas un genou boueux',
    fullDescription:
      'Le musée de Tchépélaré est pour les gens qui aiment les grottes, mais aussi les pantalons propres. Il réunit des cristaux, des stalactites, de vieilles lanternes et les os d’un ours devant lequel celui d’aujourd’hui demanderait pardon. Les chauves-souris sont immobiles, les scarabées piqués sur des épingles. Plus personne ne peut dire que les grottes sont vides.',
  },
};
