import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dans une clairière près de la Véléka, à l’été 1903, des délégués de toute la Strandja décident de se soulever. Parmi eux, Mihaïl Guerdjikov, Lazar Madjarov et Stamat Ikonomov. L’insurrection éclate la veille de la Transfiguration et entre dans l’histoire sous le nom de la fête. Aujourd’hui, Petrova Niva a un monument, une chapelle et un petit musée, et chaque mois d’août la clairière se remplit de nouveau.',
    workingHours: 'Toute l’année',
    admission: '2 leva (1 €)',
  },
  content: {
    heroSubtitle: 'La clairière où décide la Strandja',
    fullDescription:
      'La route de Petrova Niva traverse tant de forêt que tu comprends pourquoi on l’a choisie. Ici, ni salle, ni chaises, ni gardes à la porte, seulement des chênes et une large clairière. À l’été 1903, des gens de villages proches et lointains y montent en secret prendre une décision sans retour. Le monument est blanc et ne se voit qu’au sortir des arbres.',
  },
};
