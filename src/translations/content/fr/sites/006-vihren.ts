import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le Vihren, tout en marbre, s’élève à 2 914 mètres : c’est le toit du Pirin et le troisième sommet des Balkans. Ses pentes blanches brillent de loin, et l’edelweiss pousse dans les fentes de la roche. Son ancien nom, Eltépé, veut dire « le sommet du vent », et quiconque est monté là-haut sait pourquoi.',
    workingHours: 'Toute l’année (été pour l’ascension)',
    admission: 'Gratuit',
    tips: 'La montée depuis le refuge Vihren prend 3–4 heures. Pars tôt, prends de l’eau et un coupe-vent, et ne continue vers le Kontchéto qu’avec de l’expérience et par temps clair.',
  },
  content: {
    heroSubtitle: 'Du marbre blanc à 2 914 mètres',
    fullDescription:
      'De loin, le Vihren a l’air enneigé même en août. Ce n’est pas de la neige, c’est du marbre : la pierre dont on fait ailleurs des statues, et dont la nature a fait ici un sommet. Là-haut, ni arbres, ni bruit, ni réseau, seulement du vent et des chèvres qui grimpent mieux que tous les champions. Si un nuage monte vers la cime, redescends ; la montagne t’attendra.',
  },
};
