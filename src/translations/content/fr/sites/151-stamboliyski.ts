import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Au milieu des jardins, près de Slavovitsa, se dresse la villa où Alexandre Stamboliyski écrit, discute et se repose de la capitale. Le fils de paysans devient Premier ministre et fait passer sur la terre et le travail des lois dont on parle encore. En juin 1923, après le coup d’État, il est capturé dans son pays natal et tué. La maison garde son bureau, sa bibliothèque et ses affaires, et de la véranda on voit la plaine à laquelle il pensait.',
    workingHours: '08:00–16:30 (lun–ven)',
    admission: '2 leva / 1 lev réduit',
  },
  content: {
    heroSubtitle: 'Un Premier ministre avec une houe',
    fullDescription:
      'Parmi les arbres fruitiers de Slavovitsa se dresse une villa où se décidait la moitié de la politique du pays. Alexandre Stamboliyski venait y écrire, bêcher et se fâcher avec les abeilles. En juin 1923, son dernier chemin repasse par ces lieux. De la véranda, on voit la plaine. Ce fut son plus long discours.',
  },
};
