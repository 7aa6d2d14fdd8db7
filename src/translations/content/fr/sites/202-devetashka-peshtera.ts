import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La grotte de Devetachka t’accueille par une entrée haute comme un immeuble de dix étages, et par sept trous du plafond tombent des faisceaux de lumière du jour. Dans la grande salle, des gens ont vécu depuis l’âge de pierre, et après la guerre l’armée s’en sert d’entrepôt : on distingue encore ses plates-formes de béton. Plus loin, la grotte se divise en deux bras, et une rivière coule dans l’un. Des milliers de chauves-souris hivernent et mettent bas ici, si bien qu’une partie de l’été la grotte se repose des gens. Quand le soleil est haut, les rayons tracent des cercles au sol, et chacun se retrouve sur une scène.',
    workingHours: 'Août–mai : 09:00–17:00. En juin et juillet, la grotte se repose pour les chauves-souris.',
    admission: '3 leva (1,50 €). Gratuit pour les moins de 7 ans.',
    tips: 'Viens vers midi pour la lumière et parle bas pour les chauves-souris. Ne prévois pas de visite en juin et juillet : c’est alors que grandissent leurs petits. Les cascades de Krouchouna sont à une vingtaine de minutes en voiture.',
  },
  content: {
    heroSubtitle: 'Sept fenêtres dans un ciel de pierre',
    fullDescription:
      'La grotte de Devetachka est si haute que des volées entières y circulent et qu’aucun oiseau ne se sent enfermé. La lumière vient d’en haut, par sept trous du plafond, et tombe en cercles sur la mousse verte. Des chasseurs de l’âge de pierre ont dormi ici, puis il y eut des entrepôts militaires, et les hôtes sont maintenant des chauves-souris. Passe par le pont, parle bas et laisse-leur la partie sombre.',
  },
};
